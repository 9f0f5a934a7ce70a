/*
 * Holds the sprites that an asset bundle delivers for one race and gender. PortraitComponent takes
 * the body from GetBody and hands the lists to FaceLayers, where style 1 is the entry at index 0.
 * An empty list means that the face has no such feature.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>All layers that the faces of one race and gender are put together from.</summary>
public sealed class PortraitSprites
{
    public Sprite? ScoutSprite { get; set; }
    public Sprite? MageSprite { get; set; }
    public Sprite? WarriorSprite { get; set; }
    public Sprite? AssassinSprite { get; set; }
    public Sprite? BattlemageSprite { get; set; }
    public Sprite? BerserkerSprite { get; set; }
    public Sprite? DemonhunterSprite { get; set; }
    public Sprite? DruidSprite { get; set; }
    public Sprite? BardSprite { get; set; }

    public List<Sprite> MouthSprites { get; set; } = [];
    public List<Sprite> NoseSprites { get; set; } = [];
    public List<Sprite> EarsSprites { get; set; } = [];
    public List<Sprite> EyesSprites { get; set; } = [];

    /// <summary>One entry for each hair colour.</summary>
    public List<HairColorSprites> BrowsSprites { get; set; } = [];
    public List<HairColorSprites> HairSprites { get; set; } = [];
    public List<HairColorSprites> BeardSprites { get; set; } = [];

    public List<Sprite> SpecialSprites { get; set; } = [];
    public List<Sprite> Special2Sprites { get; set; } = [];

    /// <summary>
    /// Takes the first list that is not empty, in the order hair, beard, brows: no hair and 3 beard
    /// colours give 3. The 1 for a set without any keeps FaceLayers.Wrap from dividing by zero. A
    /// list with fewer colours is no problem, as ShowColored clamps the colour to its length.
    /// </summary>
    public int HairColorCount => new[] { HairSprites, BeardSprites, BrowsSprites }.FirstOrDefault(colors => colors.Count > 0)?.Count ?? 1;

    /// <summary>The bust in the clothes of a class; some classes share one.</summary>
    public Sprite? GetBody(Class characterClass) => characterClass switch
    {
        Class.Warrior or Class.Paladin or Class.Bert => WarriorSprite,
        Class.Mage or Class.Necromancer => MageSprite,
        Class.Scout => ScoutSprite,
        Class.Assassin => AssassinSprite,
        Class.Warlock => BattlemageSprite,
        Class.Berserker => BerserkerSprite,
        Class.DemonHunter => DemonhunterSprite,
        Class.Druid => DruidSprite,
        Class.Bard => BardSprite,
        _ => null,
    };
}

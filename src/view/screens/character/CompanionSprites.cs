/*
 * Picks the picture for a companion's class, where Bert shares the warrior's, and falls back to
 * the default sprite for other classes and for pictures that are not set.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The three who come along into the tower, and the doll.</summary>
[LiesIn("companionsprites")]
public sealed class CompanionSprites
{
    public Sprite? Warrior { get; set; }
    public Sprite? Mage { get; set; }
    public Sprite? Scout { get; set; }
    public Sprite? Doll { get; set; }

    public Sprite GetCompanion(Class _class) => _class switch
    {
        Class.Warrior or Class.Bert => Warrior,
        Class.Mage => Mage,
        Class.Scout => Scout,
        _ => null,
    } ?? SpriteProvider.DefaultSprite;

    public Sprite GetDoll() => Doll ?? SpriteProvider.DefaultSprite;
}

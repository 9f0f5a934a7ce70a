/*
 * Keeps one sprite for each rune type it knows and picks among them with a fixed switch. The
 * sprites are plain settable properties that start as null. GetRuneSprite hands such a null on, so
 * its callers must be ready for it.
 */
namespace KestroGames.Varnquist.View.Components;

[LiesIn("runesprites", HasTwin = false)]
public sealed class RuneSprites
{
    public Sprite? AdventureGoldBonusRuneSprite { get; set; }
    public Sprite? FindEpicChanceRuneSprite { get; set; }
    public Sprite? BetterItemQualityRuneSprite { get; set; }
    public Sprite? AdventureXpBonusRuneSprite { get; set; }
    public Sprite? AdventureHealthBonusRuneSprite { get; set; }
    public Sprite? ResistanceFireRuneSprite { get; set; }
    public Sprite? ResistanceIceRuneSprite { get; set; }
    public Sprite? ResistanceThunderRuneSprite { get; set; }
    public Sprite? ResistanceAllRuneSprite { get; set; }
    public Sprite? DamageFireRuneSprite { get; set; }
    public Sprite? DamageIceRuneSprite { get; set; }
    public Sprite? DamageThunderRuneSprite { get; set; }

    /// <summary>
    /// Null means either that the type has no arm here or that its sprite has not been set; the
    /// caller cannot tell which. A new rune type needs a property and an arm, or it falls through
    /// to null. ResistanceAll has a picture of its own and does not fall back on those of the
    /// single elements.
    /// </summary>
    public Sprite? GetRuneSprite(RuneAttributeType rune) => rune switch
    {
        RuneAttributeType.AdventureGoldBonus => AdventureGoldBonusRuneSprite,
        RuneAttributeType.FindEpicChance => FindEpicChanceRuneSprite,
        RuneAttributeType.BetterItemQuality => BetterItemQualityRuneSprite,
        RuneAttributeType.AdventureXpBonus => AdventureXpBonusRuneSprite,
        RuneAttributeType.AdventureHealthBonus => AdventureHealthBonusRuneSprite,
        RuneAttributeType.ResistanceFire => ResistanceFireRuneSprite,
        RuneAttributeType.ResistanceIce => ResistanceIceRuneSprite,
        RuneAttributeType.ResistanceThunder => ResistanceThunderRuneSprite,
        RuneAttributeType.ResistanceAll => ResistanceAllRuneSprite,
        RuneAttributeType.DamageFire => DamageFireRuneSprite,
        RuneAttributeType.DamageIce => DamageIceRuneSprite,
        RuneAttributeType.DamageThunder => DamageThunderRuneSprite,
        _ => null,
    };
}

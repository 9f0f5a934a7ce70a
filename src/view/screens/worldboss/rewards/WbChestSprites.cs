/*
 * Holds a closed and an open picture for each kind of chest. WbChest picks them in pairs, and each
 * may be null.
 */
namespace KestroGames.Varnquist.View.Components;

[LiesIn("worldboss/wbgeneral", "WbChestSprites")]
public sealed class WbChestSprites
{
    public Sprite? FightChestClosed { get; set; }
    public Sprite? FightChestOpen { get; set; }
    public Sprite? ParticipationChestClosed { get; set; }
    public Sprite? ParticipationChestOpen { get; set; }
    public Sprite? LastHitChestClosed { get; set; }
    public Sprite? LastHitChestOpen { get; set; }
    public Sprite? MostDamageChestClosed { get; set; }
    public Sprite? MostDamageChestOpen { get; set; }
}

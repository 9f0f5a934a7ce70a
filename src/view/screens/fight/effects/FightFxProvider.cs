/*
 * Chooses a list of sprays by the weapon's animation class, then finds the entry in it whose
 * picture index and colour both match.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Tells what the attack of a weapon sprays.</summary>
public sealed class FightFxProvider : SingletonBehaviour<FightFxProvider>
{
    public List<FightFx> WarriorFx { get; set; } = [];
    public List<FightFx> MageFx { get; set; } = [];
    public List<FightFx> ScoutFx { get; set; } = [];
    public List<FightFx> SpecialFx { get; set; } = [];

    /// <summary>
    /// Null without a provider or a matching entry. If several match, the first in the list wins.
    /// </summary>
    public static FightFx? GetFightFx(ItemIdentifier identifier) =>
        Instance?.ListOf(identifier).Find(fx => fx != null && fx.ItemIndex == identifier.Index && fx.ItemColor == identifier.Color);

    List<FightFx> ListOf(ItemIdentifier identifier)
    {
        // Druids, and classes without values, skip the animation class and use SpecialFx.
        if (identifier.Class == Class.Druid || !ClassValues.TryGet(identifier.Class, out var values)) return SpecialFx;
        return values.GetAnimationClass(identifier) switch
        {
            Class.Warrior => WarriorFx,
            Class.Mage => MageFx,
            Class.Scout => ScoutFx,
            _ => SpecialFx,
        };
    }
}

/*
 * One effect on a combatant, with the rounds it has left; EffectSubType is another name for Tier,
 * so both change together.
 */
namespace KestroGames.Varnquist.Models;

public sealed class FightStatusEffect
{
    public FightTransition Transition { get; set; }
    public StatusEffectType Type { get; set; }
    public int Tier { get; set; }
    public int Duration { get; set; }
    public int OriginalBuffDuration { get; set; }
    public int EffectSubType => Tier;

    public FightStatusEffect Clone() => (FightStatusEffect)MemberwiseClone();
}

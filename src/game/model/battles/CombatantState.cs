/*
 * Snapshot of one combatant at the end of a round, which the enrichers read from the last round
 * and complete for the current one. Effects are looked up by type, and the first match counts.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>How a combatant stands after a round.</summary>
public sealed class CombatantState
{
    public long Life { get; set; }
    public FightMode Mode { get; set; }
    public FightTransition Transition { get; set; }
    public List<FightStatusEffect> StatusEffects { get; private init; } = [];

    /// <summary>Negative for damage.</summary>
    public long LifeChange { get; set; }

    public bool ResetTriggered { get; set; }

    public bool TryGetStatusEffect(StatusEffectType type, [NotNullWhen(true)] out FightStatusEffect? effect) => TryGetStatusEffect(type, out effect, out _);

    /// <summary>
    /// The index is -1 when no effect has the type, which lets a caller choose between adding and
    /// replacing.
    /// </summary>
    public bool TryGetStatusEffect(StatusEffectType type, [NotNullWhen(true)] out FightStatusEffect? effect, out int index)
    {
        index = StatusEffects.FindIndex(e => e.Type == type);
        effect = index < 0 ? null : StatusEffects[index];
        return effect != null;
    }

    /// <summary>
    /// Effects are cloned one by one, so counting down a duration in the copy leaves the earlier
    /// round as it was.
    /// </summary>
    public CombatantState Clone() => new()
    {
        Life = Life,
        Mode = Mode,
        Transition = Transition,
        StatusEffects = [.. StatusEffects.Select(e => e.Clone())],
        LifeChange = LifeChange,
        ResetTriggered = ResetTriggered,
    };
}

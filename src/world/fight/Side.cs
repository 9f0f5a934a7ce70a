/*
 * Holds what changes for one fighter during a duel. Duel must link Foe on both sides before it
 * calls Style.For, which reads the foe's class.
 */
namespace KestroGames.PracticeWorld;

/// <summary>One side of a running duel.</summary>
sealed class Side(Fighter fighter)
{
    public Fighter Fighter => fighter;
    public long Life { get; set; } = fighter.StartingLife;
    public FightMode Mode { get; set; }

    /// <summary>A song or a minion.</summary>
    public (StatusEffectType Type, int Tier, int Duration) Effect { get; set; }

    public Style Style { get; set; } = null!;
    public Side Foe { get; set; } = null!;

    /// <summary>
    /// Writes a lone 0 or a 1 with three numbers, so rounds differ in length.
    /// </summary>
    public void WriteEffects(List<long> round)
    {
        if (Effect.Type == StatusEffectType.None) round.Add(0);
        else round.AddRange([1, (long)Effect.Type, Effect.Tier, Effect.Duration]);
    }
}

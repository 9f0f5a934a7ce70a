namespace KestroGames.Varnquist.Models;

/// <summary>Two combatants and their rounds.</summary>
public sealed class Fight
{
    FightRound[] rounds = [];

    public FightType FightType { get; set; }
    public FightSubtype FightSubtype { get; set; }
    public long? FightSubtypeLevel { get; set; }

    /// <summary>The picture of the place.</summary>
    public int PicIndex { get; set; }

    /// <summary>The attacker, then the defender.</summary>
    public Combatant?[] Combatants { get; } = new Combatant?[2];

    public long WinnerID { get; set; }

    /// <summary>The form of the rounds; below 2 it is the older one.</summary>
    public int FightVersion { get; set; }

    public bool ShowDefenderLeft { get; set; }

    public Combatant? LeftCombatant => Combatants[ShowDefenderLeft ? 1 : 0];
    public Combatant? RightCombatant => Combatants[ShowDefenderLeft ? 0 : 1];
    public bool HasCombatant(long id) => Combatants.Any(c => c?.ID == id);
    public int RoundAmount => rounds.Length;
    public void SetRounds(FightRound[] newRounds) => rounds = newRounds;
    public bool TryGetRound(int roundNumber, [NotNullWhen(true)] out FightRound? round) => (round = GetRound(roundNumber)) != null;
    public FightRound? GetRound(int n) => rounds.ElementAtOrDefault(n);
    public FightRound? GetPreviousRound(int n) => GetRound(n - 1);
    public FightRound? GetNextRound(int n) => GetRound(n + 1);

    public bool TryGetNextRound(int roundNumber, [NotNullWhen(true)] out FightRound? round, Func<FightRound, bool>? condition = null) =>
        (round = RoundsAfter(roundNumber).FirstOrDefault(condition ?? (_ => true))) != null;

    public bool TryGetPreviousRound(int roundNumber, [NotNullWhen(true)] out FightRound? round, Func<FightRound, bool>? condition = null) =>
        (round = RoundsBefore(roundNumber).FirstOrDefault(condition ?? (_ => true))) != null;

    /// <summary>The round before this one in which the same combatant attacked.</summary>
    /// <param name="attack">An <see cref="AttackType"/> of the older form, or -1 for any.</param>
    /// <param name="maxRoundDelta">How many rounds to look back; 0 for all.</param>
    public FightRound? GetPrevRoundOfAttacker(int roundNumber, long attackerID, int attack = -1, int maxRoundDelta = 0) =>
        FindAttack(RoundsBefore(roundNumber), attackerID, attack, maxRoundDelta);

    public FightRound? GetNextRoundOfAttacker(int roundNumber, long attackerID, int attack = -1, int maxRoundDelta = 0) =>
        FindAttack(RoundsAfter(roundNumber), attackerID, attack, maxRoundDelta);

    /// <summary>The winner's share of life left.</summary>
    public float RemainingLifeWinner
    {
        get
        {
            if (GetRound(RoundAmount - 1) is not { } last) return 0;
            var winner = LeftCombatant?.ID == last.AttackerID ? LeftCombatant : RightCombatant;
            return winner is { LifeMax: not 0 } ? (float)last.AttackerState.Life / winner.LifeMax : 0;
        }
    }

    IEnumerable<FightRound> RoundsAfter(int roundNumber) => rounds.Skip(Math.Max(roundNumber, 0) + 1);

    /// <summary>The nearest first.</summary>
    IEnumerable<FightRound> RoundsBefore(int roundNumber) => rounds.Take(Math.Min(roundNumber, RoundAmount - 1)).Reverse();

    static FightRound? FindAttack(IEnumerable<FightRound> rounds, long attackerID, int attack, int maxRoundDelta) =>
        rounds.Take(maxRoundDelta > 0 ? maxRoundDelta : int.MaxValue)
            .FirstOrDefault(r => r.AttackerID == attackerID && (attack == -1 || (int)r.LegacyRawAttackType == attack));
}

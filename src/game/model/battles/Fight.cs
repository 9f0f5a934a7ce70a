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

    public int WinnerID { get; set; }

    /// <summary>The form of the rounds; below 2 it is the older one.</summary>
    public int FightVersion { get; set; }

    public bool ShowDefenderLeft { get; set; }

    public Combatant? LeftCombatant => Combatants[ShowDefenderLeft ? 1 : 0];
    public Combatant? RightCombatant => Combatants[ShowDefenderLeft ? 0 : 1];
    public int RoundAmount => rounds.Length;
    public void SetRounds(FightRound[] newRounds) => rounds = newRounds;
    public bool TryGetRound(int roundNumber, out FightRound? round) => (round = GetRound(roundNumber)) != null;
    public FightRound? GetRound(int n) => rounds.ElementAtOrDefault(n);
    public FightRound? GetPreviousRound(int n) => GetRound(n - 1);
    public FightRound? GetNextRound(int n) => GetRound(n + 1);

    public bool TryGetNextRound(int roundNumber, out FightRound? round, Func<FightRound, bool>? condition = null)
    {
        round = null;
        return false; // shell
    }

    public bool TryGetPreviousRound(int roundNumber, out FightRound? round, Func<FightRound, bool>? condition = null)
    {
        round = null;
        return false; // shell
    }

    public FightRound? GetPrevRoundOfAttacker(int roundNumber, long attackerID, int attack = -1, int maxRoundDelta = 0) => default; // shell
    public FightRound? GetNextRoundOfAttacker(int roundNumber, long attackerID, int attack = -1, int maxRoundDelta = 0) => default; // shell

    /// <summary>The winner's share of life left.</summary>
    public float RemainingLifeWinner => default; // shell
}

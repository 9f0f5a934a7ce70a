namespace KestroGames.Varnquist.Models;

/// <summary>The daily chests between two levels, and what the guild fights of the day before gave.</summary>
public readonly record struct GuildTournamentDailyReward
{
    public GuildTournamentDailyReward(IReadOnlyList<long> values) { } // shell

    public long StartLevel { get; }
    public long EndLevel { get; }
    public long GoldChests { get; }
    public long FortressChests { get; }
    public long BlackSmithChests { get; }
    public long Gold { get; }
    public long Wood { get; }
    public long Stone { get; }
    public long Arcane { get; }
    public long Metal { get; }

    /// <summary>-1, like the ones below, when the server sent no guild fights.</summary>
    public long RaidsWonYesterday { get; }

    public GuildTournamentRaidCharacterResult CharacterResult { get; }
    public long HelltokensReceived { get; }
    public long GoldReceived { get; }

    public long GetChestCount(int type) => type switch { 0 => GoldChests, 1 => FortressChests, 2 => BlackSmithChests, _ => 0 };
    public List<Reward> ToRewardList() => []; // shell
}

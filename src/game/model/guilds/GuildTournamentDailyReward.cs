/*
 * Turns a flat list of numbers into named values by position: levels, chests, resources, then
 * guild fights. A short list does not fail. ToRewardList offers only the resources as rewards,
 * while chests are asked for by type.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The daily chests between two levels, and what the guild fights of the day before gave.</summary>
public readonly record struct GuildTournamentDailyReward
{
    const int LengthWithoutRaids = 13;

    public GuildTournamentDailyReward(IReadOnlyList<long> values)
    {
        StartLevel = At(0);
        EndLevel = At(1);
        GoldChests = At(2);
        FortressChests = At(3);
        BlackSmithChests = At(4);
        Gold = At(5);
        Wood = At(6);
        Stone = At(7);
        Arcane = At(8);
        Metal = At(9);
        // The last index read is 13, so at least 14 values are needed; with 13 or fewer the whole
        // group becomes -1, to be told from a real 0.
        bool hasRaids = values.Count > LengthWithoutRaids;
        RaidsWonYesterday = hasRaids ? At(10) : -1;
        CharacterResult = (GuildTournamentRaidCharacterResult)(hasRaids ? At(11) : -1);
        HelltokensReceived = hasRaids ? At(12) : -1;
        GoldReceived = hasRaids ? At(13) : -1;

        // Positions past the end read as 0.
        long At(int index) => values.ElementAtOrDefault(index);
    }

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

    /// <summary>
    /// An unknown type counts as no chests.
    /// </summary>
    public long GetChestCount(int type) => type switch { 0 => GoldChests, 1 => FortressChests, 2 => BlackSmithChests, _ => 0 };
    /// <summary>
    /// Amounts of 0 are left out, and gold from guild fights is not included.
    /// </summary>
    public List<Reward> ToRewardList() =>
    [
        .. new Reward[]
        {
            new(RewardType.Gold, Gold), new(RewardType.Wood, Wood), new(RewardType.Stone, Stone), new(RewardType.Arcane, Arcane), new(RewardType.Metal, Metal),
        }.Where(reward => reward.Amount > 0),
    ];
}

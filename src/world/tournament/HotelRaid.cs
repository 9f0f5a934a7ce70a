namespace KestroGames.PracticeWorld;

/// <summary>A guild's nightly fight in one area, against the monsters of its last floors.</summary>
/// <param name="area">From 1.</param>
sealed class HotelRaid(Club guild, int area)
{
    const int PointsPerArea = 100, QuestMinutes = 40;

    string Owner => $"{guild.Clubs.World}:raid:{guild.ID}:{area}";

    /// <summary>The messages of the last one that was fought.</summary>
    public IEnumerable<(string Name, string Value)> Replies => guild.Realm.Ledger.Fetch<Replay>(Owner)?.Replies ?? [];

    public static int PointsOf(int area) => PointsPerArea * area;

    public static long CoinsFor(int level) => (long)(QuestMinutes * Balance.QuestMinuteCoins(level));

    /// <summary>Keeps the battle, and pays the heroes if it is won. Tells whether it is. Their snacks act, and are not used up.</summary>
    public bool Fight(IEnumerable<Raider> raiders)
    {
        Mate[] team = [.. raiders.OrderBy(raider => raider.Level).Select(raider => guild.MateOn(guild.SeatOf(raider.ID)!))];
        int floor = area * GuildTournamentTools.LevelsPerArea;
        int level = (int)team.Average(mate => mate.Level);
        var monsters = HotelCast.RaidedIn(area).Select(guest => Foes.Monster(guest, level, Shaft.StrengthOf(floor)));
        var chain = new Chain([.. team.Select(mate => mate.Hero?.Lift.Fed ?? mate.Fighter)], [.. monsters], guild.Realm.Random);
        var battle = new Battle(FightType.GuildTournamentRaid, chain, new Spoils(chain.LeftWon)) { Place = GuildTournamentTools.GetArea(floor), Level = floor };
        guild.Realm.Ledger.File(Owner, Replay.Of(battle));
        if (!battle.Won) return false;
        foreach (var mate in team) mate.Hero?.Give(new Reward(RewardType.Gold, CoinsFor(mate.Level)));
        return true;
    }
}

using Rules = KestroGames.Varnquist.Models.GuildTournament;

namespace KestroGames.PracticeWorld;

/// <summary>The character's ride in the guild tournament, which begins anew with each of them.</summary>
sealed class Lift : Part
{
    /// <summary>Minutes of questing whose gold a floor pays.</summary>
    const int FloorMinutes = 3;

    const int Trays = 3;

    static readonly Refill ticketMachine = new(Rules.MaxTicketAmount, Rules.TicketGenerationTime * Balance.Minute);

    /// <summary>Of the tournament that all this belongs to.</summary>
    public long RunID { get; set; }

    /// <summary>The one whose monster is next; 0 until he has joined, and one past the last when nobody is left.</summary>
    public int Floor { get; set; }

    public int BestFloor { get; set; }
    public long Points { get; set; }

    /// <summary>From when they count for his guild.</summary>
    public long CountsFrom { get; set; }

    public int Tickets { get; set; }

    /// <summary>0 while there is no room for another.</summary>
    public long NextTicket { get; set; }

    /// <summary>The hotel's day that the following belong to.</summary>
    public long Day { get; set; }

    /// <summary>Where the day began; 0 on the day of joining.</summary>
    public int StartFloor { get; set; }

    public long PointsToday { get; set; }
    public long PointsYesterday { get; set; }
    public int ClaimedChests { get; set; }
    public int ClaimedChestsYesterday { get; set; }

    public Snack[] Offers { get; set; } = [.. Enumerable.Repeat(Snack.None, Trays)];
    public Snack Snack { get; set; } = Snack.None;

    /// <summary>Of the guild that he was in at the end; 0 for none.</summary>
    public int FinalRank { get; set; }

    public bool HasClaimedPrize { get; set; }

    /// <summary>What shines behind his portrait until <see cref="MedalEnd"/>. It outlasts the tournament.</summary>
    public PlayerSpecialFlags Medal { get; set; }

    public long MedalEnd { get; set; }

    public Hotel Hotel => Me.Membership.Clubs.Hotel;
    public bool IsInTown => Me.EventOf(CurrentEventType.Hellevator)?.ID == RunID;
    public bool IsOpen => Me.PhaseOf(CurrentEventType.Hellevator) == EventPhase.Open;
    public bool HasJoined => Floor > 0;

    /// <summary>Null unless he has joined the tournament in town, and has a guild.</summary>
    public Party? Party => IsInTown && HasJoined && Me.Membership.Guild is { } guild ? Hotel.PartyOf(guild) : null;

    public int Rank => Hotel.IsOver ? FinalRank : Party == null ? 0 : Hotel.RankOf(Me.Membership.Guild!);
    public Luggage LuggageToday => new(ClaimedChests, Party?.ChestsToday ?? 0, Me);
    public Luggage LuggageYesterday => new(ClaimedChestsYesterday, Party?.Booking.Yesterday?.Chests ?? 0, Me);

    /// <summary>At the bottom, the last one again.</summary>
    public Fighter Monster => Shaft.MonsterOn(Math.Clamp(Floor, 1, Rules.MaxLevels), Me.Fighter);

    public Fighter Fed => Effects.Aggregate(Me.Fighter, (eater, snack) => snack.Feed(eater));

    /// <summary>For the next win. A floor that he has won before gives its ticket back, or the daily setback would eat a light player's whole day.</summary>
    public IEnumerable<Reward> Prizes
    {
        get
        {
            int level = Me.Character.Level;
            yield return new(RewardType.RankingPoints, Shaft.PointsOf(Floor));
            yield return new(RewardType.Gold, (long)Math.Ceiling(Effects.Aggregate((double)Me.CoinsFor(FloorMinutes), (coins, snack) => snack.Sweeten(coins))));
            if (Floor < BestFloor) yield return new(RewardType.Tickets, 1);
            if (Shaft.HeapOn(Floor, level) is { } heap) yield return heap;
        }
    }

    /// <summary>The day's bonus acts only beside a snack.</summary>
    Snack[] Effects => Snack.Fights > 0 ? [Snack, Hotel.Bonus] : [];

    /// <summary>A hero who has not been here since this tournament began still carries the figures of the one before.</summary>
    public Climber AsClimber(Mate mate) => RunID == Hotel.Run?.ID ? new(mate, Points, Floor, BestFloor) { CountsFrom = CountsFrom } : new(mate, 0, 0, 0);

    /// <summary>He had no share in yesterday's chests.</summary>
    public void Join()
    {
        Floor = 1;
        BestFloor = 1;
        Tickets += Rules.MaxTicketAmount;
        Day = Hotel.Day;
        ClaimedChestsYesterday = Luggage.Levels;
        Restock();
    }

    public void Restock()
    {
        foreach (int tray in Enumerable.Range(0, Trays)) Restock(tray);
    }

    public void Restock(int tray) => Offers[tray] = Snack.Draw(Me.Realm.Random, beside: Offers);

    /// <summary>Charges tickets, or refuses.</summary>
    public void Spend(int tickets)
    {
        if (Tickets < tickets) throw new Refusal(Refusal.NotPossible);
        Tickets -= tickets;
        Me.Report(TaskType.SpendGroupTournamentTickets, tickets);
    }

    /// <summary>For a while his points count for no guild. Going of his own accord also costs a share of them.</summary>
    public void LoseGuild(bool wasKicked)
    {
        if (!IsInTown || !IsOpen || !HasJoined) return;
        if (!wasKicked) Points -= (long)Math.Ceiling(Points * Rules.PointReductionPercentOnLeave / 100.0);
        CountsFrom = Me.Realm.Now + Balance.Hour * (wasKicked ? Rules.NoContributionTimeKick : Rules.NoContributionTimeLeave);
    }

    public override bool Receive(Reward reward)
    {
        switch (reward.Type)
        {
            case RewardType.Tickets: Tickets += (int)reward.Amount; break;
            case RewardType.RankingPoints: Score(reward.Amount); break;
            case RewardType.HellevatorProfileBackgroundGold: Decorate(PlayerSpecialFlags.GuildTournamentGold); break;
            case RewardType.HellevatorProfileBackgroundSilver: Decorate(PlayerSpecialFlags.GuildTournamentSilver); break;
            case RewardType.HellevatorProfileBackgroundBronze: Decorate(PlayerSpecialFlags.GuildTournamentBronze); break;
            default: return false;
        }
        return true;
    }

    public override void Review()
    {
        var hotel = Hotel;
        hotel.Settle(Me.EventOf(CurrentEventType.Hellevator));
        if (hotel.Run is { } run && run.ID != RunID) Begin(run);
        if (!HasJoined) return;
        if (Day < hotel.Day) PassDays(hotel);
        if (!IsOpen) return;
        (Tickets, NextTicket) = ticketMachine.Until(Me.Realm.Now, Tickets, NextTicket);
        if (Me.Membership.Guild is { } guild) hotel.Bookings.TryAdd(guild.ID, new());
    }

    public override void Write(playersaveDataType save) => save.specialflags = (save.specialflags ?? 0) | (Me.Realm.Now < MedalEnd ? (long)Medal : 0);

    void Begin(TimedEvent run)
    {
        RunID = run.ID;
        Floor = 0;
        BestFloor = 0;
        StartFloor = 0;
        Points = 0;
        PointsToday = 0;
        PointsYesterday = 0;
        CountsFrom = 0;
        Tickets = 0;
        NextTicket = 0;
        ClaimedChests = 0;
        FinalRank = 0;
        HasClaimedPrize = false;
        Snack = Snack.None;
    }

    /// <summary>Each night sets the lift back, but the last one, which fixes the rank.</summary>
    void PassDays(Hotel hotel)
    {
        long days = hotel.Day - Day;
        long nights = hotel.IsOver ? days - 1 : days;
        (PointsYesterday, ClaimedChestsYesterday) = days == 1 ? (PointsToday, ClaimedChests) : (0, 0);
        Day = hotel.Day;
        PointsToday = 0;
        ClaimedChests = 0;
        StartFloor = Floor = (int)Math.Max(1, Floor - nights * Rules.DelevelAmount);
        if (hotel.IsOver && Me.Membership.Guild is { } guild) FinalRank = hotel.RankOf(guild);
    }

    void Score(long points)
    {
        Points += points;
        PointsToday += points;
        if (CountsFrom <= Me.Realm.Now) Party?.Booking.PlayersToday += points;
    }

    void Decorate(PlayerSpecialFlags medal) => (Medal, MedalEnd) = (medal, Me.Realm.Now + Rules.PortraitRewardDuration * Balance.Day);
}

partial class Hero
{
    public Lift Lift => Part<Lift>();
}

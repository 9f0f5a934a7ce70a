using Rules = KestroGames.Varnquist.Models.Circus;

namespace KestroGames.PracticeWorld;

/// <summary>The character's part in the circus, which begins anew with each of its visits.</summary>
sealed class Tent : Part
{
    /// <summary>The strangers gather so many coins a day that free tickets on the hard way reach the first ten.</summary>
    const int RivalCount = 120, LeastSilver = 20, MostSilver = 520, SilverPerGolden = 3;

    static readonly Refill freeTickets = new(Rules.MaxTicketAmount, Rules.TicketGenerationTime * Balance.Minute);

    /// <summary>The visit that all this belongs to. It is kept, so that its prizes also reach a player who comes back after it has left.</summary>
    public TimedEvent? Run { get; set; }

    public Rivals? Rivals { get; set; }
    public bool HasJoined { get; set; }
    public bool IsPaidOut { get; set; }
    public int Tickets { get; set; }
    public int GoldenTickets { get; set; }

    /// <summary>0 while there is no room for another.</summary>
    public long NextTicket { get; set; }

    /// <summary>The day of <see cref="SilverCoins"/>, counted from 1970.</summary>
    public long Day { get; set; }

    public long SilverCoins { get; set; }
    public long GoldenCoins { get; set; }
    public Track Artists { get; set; } = new();
    public Track Director { get; set; } = new();

    /// <summary>The artists in the order of this round.</summary>
    public int[] Programme { get; set; } = [.. Enumerable.Range(Troupe.FirstArtist, Troupe.Artists)];

    /// <summary>Of his usual strength; a developer's word changes it.</summary>
    public int DirectorPercent { get; set; } = 100;

    public bool IsInTown => Run != null && Me.EventOf(CurrentEventType.Circus)?.ID == Run.ID;
    public bool IsOpen => Me.PhaseOf(CurrentEventType.Circus) == EventPhase.Open;
    public long DayEnd => Math.Min((Day + 1) * Balance.Day, Run?.End ?? 0);

    public EventRanking DailyRanking() => Ranking(SilverCoins, Rivals!, Day * Balance.Day, DayEnd);

    public EventRanking TotalRanking() =>
        Ranking(GoldenCoins, Rivals! with { Least = LeastSilver / SilverPerGolden, Most = MostSilver / SilverPerGolden }, Run!.Start, Run.End);

    public void Join()
    {
        HasJoined = true;
        Tickets = Rules.MaxTicketAmount;
        Shuffle();
    }

    public void Shuffle() => Me.Realm.Random.Shuffle(Programme);

    public override bool Receive(Reward reward)
    {
        switch (reward.Type)
        {
            case RewardType.CircusTickets: Tickets = UpToTheMost(Tickets + reward.Amount); break;
            case RewardType.CircusGoldenTickets: GoldenTickets = UpToTheMost(GoldenTickets + reward.Amount); break;
            case RewardType.CircusRankingPointsDaily: SilverCoins += reward.Amount; break;
            case RewardType.CircusRankingPointsSuper: GoldenCoins += IsOpen && HasJoined ? reward.Amount : 0; break;
            default: return false;
        }
        return true;
    }

    public override void Review()
    {
        var present = Me.EventOf(CurrentEventType.Circus);
        if (present != null && present.ID == Run?.ID) Run = present;
        PassDays(Me.Realm.Now);
        if (present != null && present.ID != Run?.ID) Begin(present);
        PrintTickets(Me.Realm.Now);
    }

    static int UpToTheMost(long tickets) => (int)Math.Clamp(tickets, 0, Rules.MaxTicketAmount);

    void Begin(TimedEvent run)
    {
        Run = run;
        Rivals = Rivals.Near(Me, run, RivalCount, LeastSilver, MostSilver);
        Day = Me.Realm.Today;
        HasJoined = false;
        IsPaidOut = false;
        Tickets = 0;
        GoldenTickets = 0;
        NextTicket = 0;
        SilverCoins = 0;
        GoldenCoins = 0;
        Artists = new();
        Director = new();
    }

    void PrintTickets(long now)
    {
        if (HasJoined && IsOpen) (Tickets, NextTicket) = freeTickets.Until(now, Tickets, NextTicket);
    }

    /// <summary>Sends the prize of the day that has ended, and after the last day that of the whole show.</summary>
    void PassDays(long now)
    {
        if (Run == null || IsPaidOut || now < DayEnd) return;
        IsPaidOut = now >= Run.End;
        IEnumerable<Reward> prizes = SilverCoins > 0 ? CircusBrackets.Daily.PrizesOf(DailyRanking().OwnRank) : [];
        if (IsPaidOut)
        {
            // By mail the last golden coins would come too late to count.
            GoldenCoins += prizes.Where(IsGolden).Sum(prize => prize.Amount);
            Post(RewardMessageType.CircusDaily, prizes.Where(prize => !IsGolden(prize)));
            if (GoldenCoins > 0) Post(RewardMessageType.CircusFinal, CircusBrackets.Total.PrizesOf(TotalRanking().OwnRank));
            return;
        }
        Post(RewardMessageType.CircusDaily, prizes);
        Day = Me.Realm.Today;
        SilverCoins = 0;
        Artists.CalmDown();
        Director.CalmDown();

        static bool IsGolden(Reward prize) => prize.Type == RewardType.CircusRankingPointsSuper;
    }

    void Post(RewardMessageType type, IEnumerable<Reward> prizes)
    {
        if (prizes.Any()) Me.Mail.Reward(type, prizes);
    }

    EventRanking Ranking(long points, Rivals rivals, long from, long until) =>
        new(new(Me.Character.Name, points, Me.Character.Level), rivals.Standings(Me.Realm.Population(Me.World), from, Math.Min(until, Me.Realm.Now)));
}

partial class Hero
{
    public Tent Tent => Part<Tent>();
}

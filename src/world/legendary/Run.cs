namespace KestroGames.PracticeWorld;

/// <summary>The hero and the legendary dungeon: the descent under way, and what outlasts it.</summary>
sealed class Run : Part, IHoldsItems
{
    /// <summary>The client reckons the time in single precision, and may be this many seconds ahead.</summary>
    const int ClockSlack = 256;

    /// <summary>The opening of the dungeon that the descent belongs to.</summary>
    public long EventID { get; set; }

    public Descent Descent { get; set; } = new();

    /// <summary>The moment from which life comes back after a fall. Refills move it into the past.</summary>
    public long FellAt { get; set; }

    public Dictionary<IADungeonType, RunRecord> Records { get; set; } = [];

    /// <summary>The special rooms that come before any comes again.</summary>
    public List<DungeonStep> Specials { get; set; } = [];

    /// <summary>How a developer's word has loaded the <see cref="RunDice"/>.</summary>
    public int Luck { get; set; }

    public TimedEvent? Event => Me.EventOf(CurrentEventType.LegendaryDungeon);
    public IADungeonType Theme => (IADungeonType)(Event?.Theme ?? 0);

    /// <summary>Open, or closed with time left to finish a run.</summary>
    public bool IsOn => Me.PhaseOf(CurrentEventType.LegendaryDungeon) is EventPhase.Open or EventPhase.Claim;

    /// <summary>What has come back since the fall, from 0 to 1; never less than the client shows.</summary>
    public float RegainedLife => Varnquist.Models.Dungeons.GetLifePercent(Me.Realm.Now + ClockSlack, FellAt);

    /// <summary>Of the present theme.</summary>
    public RunRecord Record => Records.TryGetValue(Theme, out var record) ? record : Records[Theme] = new();

    /// <summary>Between runs a winner rests at his victory, because only from there does the client offer the next.</summary>
    public DungeonStatus Status => Descent.Status == DungeonStatus.None && Record.Victories > 0 ? DungeonStatus.DungeonCompleted : Descent.Status;

    /// <summary>A descent ends with its opening of the dungeon.</summary>
    public override void Review()
    {
        long present = Event?.ID ?? 0;
        if (present == EventID) return;
        ForwardPrizes();
        EventID = present;
        Descent = new();
        FellAt = 0;
    }

    public override void Write(playersaveDataType save) => save.iadungeontries = FellAt;

    public Slot? SlotAt(DragDropArea area, int index) => area == DragDropArea.DOTMultiRewardScreen ? new Slot(area, Descent.Haul.Waiting, index) : null;

    /// <summary>Stands the hero before the first two doors, with all his life.</summary>
    public void Begin(bool isUltimate)
    {
        ForwardPrizes();
        var random = Me.Realm.Random;
        Descent = new() { IsUltimate = isUltimate, Look = random.Next(1, DotCast.SecondLook + 1), Sights = RunSight.Plan(random) };
        Descent.Life.Begin(Me.Figures.Life, Descent.Gems, share: 1);
        new DoorBuilder(Me).OfferNext();
    }

    /// <summary>After a fall the same doors wait; only a challenge does not.</summary>
    /// <param name="share">Of the whole life, from 0 to 1.</param>
    public void Rise(double share)
    {
        Descent.Life.Begin(Me.Figures.Life, Descent.Gems, share);
        Descent.RoomOfLastFall = Descent.Room + 1;
        if (Descent.Doors.Any(door => door.IsChallenge)) new DoorBuilder(Me).OfferNext();
        else Descent.Status = DungeonStatus.Decision;
    }

    /// <summary>What was won and never taken comes by post.</summary>
    void ForwardPrizes()
    {
        if (Descent.Haul.IsWaiting) Me.Mail.Reward(RewardMessageType.GenericReward, [], Descent.Haul.Waiting.OfType<Item>());
    }
}

partial class Hero
{
    public Run Run => Part<Run>();
}

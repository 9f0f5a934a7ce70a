namespace KestroGames.PracticeWorld;

/// <summary>What every floor has, and the room in which one door leads to it.</summary>
sealed record RunSight(DungeonStep Kind, int Room)
{
    /// <summary>Rooms of the floor. The longest challenge is over before the second merchant comes.</summary>
    static readonly (DungeonStep Kind, int First, int Last)[] ofAFloor =
    [
        (DungeonStep.Special_Merchant, 5, 8), (DungeonStep.MiniBoss, 9, 11), (DungeonStep.ChallengeDoor1, 12, 15), (DungeonStep.Special_Merchant, 21, 23),
    ];

    public bool IsVisited { get; set; }

    public int Floor => Descent.FloorOf(Room);
    public DungeonStep Door => Kind == DungeonStep.Special_Merchant ? DungeonStep.DoorMerchant : Kind;

    public static List<RunSight> Plan(Random random) =>
    [
        .. from floor in Enumerable.Range(0, DotCast.Floors)
           from sight in ofAFloor
           select new RunSight(sight.Kind, floor * Descent.RoomsOfAFloor + random.Next(sight.First, sight.Last + 1)),
    ];
}

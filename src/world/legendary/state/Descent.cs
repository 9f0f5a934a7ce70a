namespace KestroGames.PracticeWorld;

/// <summary>One way down through the legendary dungeon: where the hero stands, and what he has with him.</summary>
sealed class Descent
{
    public const int RoomsOfAFloor = 25, Rooms = DotCast.Floors * RoomsOfAFloor;

    public DungeonStatus Status { get; set; }
    public bool IsUltimate { get; set; }
    public int Look { get; set; }

    /// <summary>From 1: the room that he is in. Before doors, and after a fall, the last one that he has left.</summary>
    public int Room { get; set; }

    public int Keys { get; set; }
    public int Falls { get; set; }
    public int RoomOfLastFall { get; set; }

    /// <summary>In the challenge that is under way.</summary>
    public int ChallengeWins { get; set; }

    public RunLife Life { get; set; } = new();
    public RunCharms Charms { get; set; } = new();
    public RunGems Gems { get; set; } = new();
    public RunHaul Haul { get; set; } = new();
    public List<RunSight> Sights { get; set; } = [];

    /// <summary>The left and the right one.</summary>
    public RunDoor[] Doors { get; set; } = [];

    public RunDoor Entered { get; set; } = new(DungeonStep.None);

    /// <summary>Those of the room so far: each is made when it is reached.</summary>
    public List<RunStep> Steps { get; set; } = [];

    /// <summary>Of the merchant who was met last.</summary>
    public List<RunOffer> Offers { get; set; } = [];

    /// <summary>From 0.</summary>
    public int Floor => FloorOf(Status is DungeonStatus.Decision or DungeonStatus.Dead ? Room + 1 : Room);

    public bool IsUnderWay => Status is not (DungeonStatus.None or DungeonStatus.DungeonCompleted);
    public bool IsInLastRoom => Room >= Rooms;

    /// <summary>What he stands before in a room; null anywhere else.</summary>
    public RunStep? Step => Status is >= DungeonStatus.Step1 and <= DungeonStatus.Step3 ? Steps[^1] : null;

    public static int FloorOf(int room) => Math.Clamp((room - 1) / RoomsOfAFloor, 0, DotCast.Floors - 1);

    /// <summary>Forgets what the last command brought, so that the client shows nothing twice.</summary>
    public void BeginTurn()
    {
        Life.Before = Life.Now;
        Charms.BeginTurn();
    }

    /// <summary>Goes on to another step of the room, or without one to the room's end.</summary>
    public void GoOn(RunStep? next = null)
    {
        if (next != null) Steps.Add(next);
        Status = next == null ? DungeonStatus.RoomCompleted : DungeonStatus.Step1 + Steps.Count - 1;
    }
}

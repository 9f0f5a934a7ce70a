namespace KestroGames.PracticeWorld;

/// <summary>The character's way through the traveling dungeon, which begins anew with each of its visits.</summary>
sealed class Wagon : Part
{
    public const int Floors = TravelingDungeonHelper.MaxLevel;

    const double FirstStrength = 0.8, LastStrength = 1.16;

    /// <summary>Who rides along, from the first to the last.</summary>
    public static readonly int[] Passengers = [173, 131, 1120, 177, 1140, 1190, 1240, 181, 1130, 192];

    /// <summary>The visit that the progress belongs to.</summary>
    public long RunID { get; set; }

    public int FloorsWon { get; set; }
    public long NextFight { get; set; }

    public bool IsOpen => Me.PhaseOf(CurrentEventType.TravelingDungeon) == EventPhase.Open && Me.Character.Level >= TravelingDungeonHelper.MinPlayerLevel;

    /// <summary>Of the hero's level; null once all are beaten.</summary>
    public Fighter? Enemy => FloorsWon >= Floors ? null
        : Foes.Monster(Passengers[FloorsWon], Me.Character.Level, double.Lerp(FirstStrength, LastStrength, FloorsWon / (Floors - 1.0)));

    public static bool HasEpic(int floor) => floor == Floors - 1;

    public override void Review()
    {
        if (Me.EventOf(CurrentEventType.TravelingDungeon) is { } run && run.ID != RunID)
        {
            RunID = run.ID;
            FloorsWon = 0;
            NextFight = 0;
        }
    }
}

partial class Hero
{
    public Wagon Wagon => Part<Wagon>();
}

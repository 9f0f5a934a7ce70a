namespace KestroGames.Varnquist.Models;

/// <summary>The pets of every player looked at.</summary>
public sealed class Pets(GameModel root) : AModel<GameModel>(root)
{
    public const int PvPCooldownDuration = 900;
    public const int MaxFeedsPerDay = 3;
    public const int MaxFeedsPerDayEvent = 9;

    public OwnPetsData? Own => default; // shell
    public void AddPets(long playerID, PetsData pets) { } // shell
    public bool HasPets(long playerID) => default; // shell
    public PetsData? GetPets(long playerID) => default; // shell
    public int MaxFruitFeedCount => GetMaxDailyFeeds(Root);
    public static int GetMaxDailyFeeds(GameModel model) => model.Tavern.IsPetEvent ? MaxFeedsPerDayEvent : MaxFeedsPerDay;
    public bool HasHabitatTimer => default; // shell
    public bool HasPvpTimer => default; // shell

    public override void ResetModel() { } // shell
}

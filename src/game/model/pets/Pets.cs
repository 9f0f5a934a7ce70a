namespace KestroGames.Varnquist.Models;

/// <summary>The pets of every player looked at.</summary>
public sealed class Pets(GameModel root) : AModel<GameModel>(root)
{
    public const int PvPCooldownDuration = 900;
    public const int MaxFeedsPerDay = 3;
    public const int MaxFeedsPerDayEvent = 9;

    readonly Dictionary<long, PetsData> petsByID = [];

    /// <summary>Made on first use.</summary>
    public OwnPetsData? Own
    {
        get
        {
            var id = Root.Players.Own.ID;
            if (!HasPets(id)) AddPets(id, new OwnPetsData(Root));
            return GetPets(id) as OwnPetsData;
        }
    }

    public void AddPets(long playerID, PetsData pets) => petsByID[playerID] = pets;
    public bool HasPets(long playerID) => petsByID.ContainsKey(playerID);
    public PetsData? GetPets(long playerID) => petsByID.GetValueOrDefault(playerID);
    public int MaxFruitFeedCount => GetMaxDailyFeeds(Root);
    public static int GetMaxDailyFeeds(GameModel model) => model.Tavern.IsPetEvent ? MaxFeedsPerDayEvent : MaxFeedsPerDay;

    /// <summary>Whether the player waits for the next free fight in a habitat.</summary>
    public bool HasHabitatTimer => !Root.Dungeons.HasFreePetTry && Restrictions.HasPets(Root) && !Restrictions.HasPetNest(Root)
        && Own?.FinishedAllHabitats != true;

    public bool HasPvpTimer => Own is { PvPSecondsLeft: > 0, CanPvPAttack: true };

    public override void ResetModel() => petsByID.Clear();
}

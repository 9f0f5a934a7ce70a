/*
 * Keeps one PetsData for each player, found by ID and world together, because the same ID may
 * occur in several worlds. Own creates the own player's entry when it is missing; GetPets returns
 * null for a player not yet added.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The pets of every player looked at.</summary>
public sealed class Pets(GameModel root) : AModel<GameModel>(root)
{
    public const int PvPCooldownDuration = 900;
    public const int MaxFeedsPerDay = 3;
    public const int MaxFeedsPerDayEvent = 9;

    readonly Dictionary<(long ID, string World), PetsData> petsByID = [];

    /// <summary>Made on first use.</summary>
    public OwnPetsData? Own
    {
        get
        {
            var own = Root.Players.Own.Identity;
            // An entry already stored is kept. If it is not an OwnPetsData, the cast below gives
            // null.
            if (!HasPets(own)) AddPets(own, new OwnPetsData(Root));
            return GetPets(own) as OwnPetsData;
        }
    }

    public void AddPets(WorldIdentity player, PetsData pets) => petsByID[(player.Id, player.World)] = pets;
    public bool HasPets(WorldIdentity player) => petsByID.ContainsKey((player.Id, player.World));
    public PetsData? GetPets(WorldIdentity player) => petsByID.GetValueOrDefault((player.Id, player.World));
    public int MaxFruitFeedCount => GetMaxDailyFeeds(Root);
    public static int GetMaxDailyFeeds(GameModel model) => model.Tavern.IsPetEvent ? MaxFeedsPerDayEvent : MaxFeedsPerDay;

    /// <summary>Whether the player waits for the next free fight in a habitat.</summary>
    public bool HasHabitatTimer => !Root.Dungeons.HasFreePetTry && Restrictions.HasPets(Root) && !Restrictions.HasPetNest(Root)
        && Own?.FinishedAllHabitats != true;

    /// <summary>
    /// Runs only while a duel is left today and the wait is not over; false when Own is null.
    /// </summary>
    public bool HasPvpTimer => Own is { PvPSecondsLeft: > 0, CanPvPAttack: true };

    /// <summary>
    /// Drops the own entry too, so the next read of Own starts with an empty one.
    /// </summary>
    public override void ResetModel() => petsByID.Clear();
}

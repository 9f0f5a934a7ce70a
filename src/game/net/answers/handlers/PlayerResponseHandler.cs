/*
 * Writes what an answer tells about the own player, the two shops and a looked-at player into the
 * model. Handlers for the own player and the shops replace a value under their key, and many then
 * mark the changed model dirty. Unlocks are parsed in one place, which compares them with those
 * the own player already has. HandleOtherPlayer gathers the keys that accompany another player's
 * record and passes on to the equipment and the fortress.
 */
namespace KestroGames.Varnquist.Network.Responses;

public static class PlayerResponseHandler
{
    /// <summary>
    /// Ressources accepts amounts only when their first number equals this ID, so the ID has to be
    /// stored before they are read.
    /// </summary>
    public static void PlayerID(GameModel model, Response response, string type)
    {
        model.Players.Own.ID = response.Number(type);
        response.AddDirtyModel(model.Players.Own);
    }

    public static void OwnPlayerName(GameModel model, Response response, string type)
    {
        // A missing or empty name keeps the old one and marks nothing dirty.
        if (response.Name(type) is not { Length: > 0 } name) return;
        model.Players.Own.Character.Name = name;
        response.AddDirtyModel(model.Players.Own);
    }

    public static void OwnDescription(GameModel model, Response response, string type)
    {
        model.Players.Own.Description = response.Text(type);
        response.AddDirtyModel(model.Players.Own);
    }

    public static void Age(GameModel model, Response response, string type) => model.Players.Own.Age = response.Text(type);

    public static void Sex(GameModel model, Response response, string type) => model.Players.Own.Sex = response.Text(type);

    /// <summary>The step of the tutorial; "max" when it is over.</summary>
    public static void GameEntryTutorial(GameModel model, Response response, string type) =>
        model.Players.Own.TutorialProgress = int.TryParse(response.Text(type), out int step) ? (TutorialStep)step : TutorialStep.NotInTutorial;

    public static void SupportDeskToken(GameModel model, Response response, string type) =>
        model.Players.Own.SupportDeskToken = response.Text(type);

    public static void Backpack(GameModel model, Response response, string type)
    {
        model.Players.Own.OwnInventory.Backpack = response.Items(type);
        response.AddDirtyModel(model.Players.Own.OwnInventory);
    }

    public static void OwnPlayerEquipment(GameModel model, Response response, string type)
    {
        model.Players.Own.OwnInventory.ItemsEquipped = response.Items(type);
        response.AddDirtyModel(model.Players.Own.OwnInventory);
    }

    public static void StoreItemsBrannock(GameModel model, Response response, string type)
    {
        model.WeaponShop.Items = response.Items(type);
        response.AddDirtyModel(model.WeaponShop);
    }

    public static void StoreItemsQuibbet(GameModel model, Response response, string type)
    {
        model.MagicShop.Items = response.Items(type);
        response.AddDirtyModel(model.MagicShop);
    }

    public static void ItemLevelShop(GameModel model, Response response, string type)
    {
        // One number limits both shops, so both are marked dirty.
        model.WeaponShop.MaxItemLevel = model.MagicShop.MaxItemLevel = response.Number(type);
        response.AddDirtyModel(model.WeaponShop);
        response.AddDirtyModel(model.MagicShop);
    }

    /// <summary>The features whose unlocking the player has not confirmed yet.</summary>
    public static void FeatureUnlocks(GameModel model, Response response, string type)
    {
        // Must come before the new list is stored: the comparison uses the player's present
        // unlocks, and afterwards nothing would be found new.
        var (all, fresh) = ParseUnlocks(model, response.Numbers(type));
        model.Players.Own.FeatureUnlocks = all;
        // Both events follow the assignment, so whoever listens already finds the new list in the
        // model. The first is raised only if something is new, the second each time.
        if (fresh.Length > 0) EventBus.Instance.OnNewFeatureUnlocked(fresh);
        EventBus.Instance.OnFeatureUnlocksChanged();
    }

    /// <summary>Pairs of type and id as unlocks, and those among them that the own player does not have, each once.</summary>
    public static (Unlock[] All, Unlock[] New) ParseUnlocks(GameModel model, Numbers values)
    {
        var unlocks = new List<Unlock>();
        // An unknown type costs only its own pair; the rest are still read.
        foreach (var v in values.Groups(2))
            if (v[0].ToUnlockType(out var type)) unlocks.Add(new Unlock(type, v.Int(1)));
            else Log.Warning("Unknown feature unlock type: " + v[0]);
        // Except drops repeats as well as known unlocks. If the answer lists A, A, B and the
        // player has B, All holds three and New holds A once.
        return ([.. unlocks], [.. unlocks.Except(model.Players.Own.FeatureUnlocks)]);
    }

    /// <summary>Of the first unlocks that an answer lists, those that the own player did not have.</summary>
    public static Unlock[] GetNewUnlocks(GameModel model, Response response, int maxAmount, Func<Unlock, bool> filter) =>
        [.. ParseUnlocks(model, response.Numbers("unlockfeature").From(0, 2 * maxAmount)).New.Where(filter)];

    /// <summary>
    /// The id comes from the caller, the name and the world from the answer.
    /// </summary>
    public static WorldIdentity GetPlayerWorldIdentity(GameModel model, Response response, long playerId) =>
        new(playerId, response.Name("otherplayername"), model.Server.GetOtherWorld(response.Text("otherplayerworld")));

    /// <summary>What travels beside the record of a looked-at player.</summary>
    public static void HandleOtherPlayer(GameModel model, Response response)
    {
        // Without a current player the whole addition is ignored. Each value below is written only
        // when its key is present, so an answer with a few keys does not blank the rest.
        if (model.Players.CurrentPlayer is not { } player) return;
        if (response.HasMessage("otherplayername")) player.Character.Name = response.Name("otherplayername");
        if (response.HasMessage("otherdescription")) player.Description = response.Text("otherdescription");
        OtherPlayerEquipment(response, player);
        if (response.HasMessage("otherplayerfriendstatus")) player.FriendStatus = response.Number("otherplayerfriendstatus").ToFriendStatus();
        if (response.HasMessage("otherplayergroupname")) player.GuildName = response.Name("otherplayergroupname");
        // The fortress values need a fortress already known for this player; otherwise even the
        // rank is left alone.
        if (model.Fortresses.TryGetFortress(player.Identity, out var fortress)) OtherFortress(model, response, player, fortress!);
    }

    public static void OtherPlayerEquipment(Response response, Player player)
    {
        // A missing key means unchanged equipment, not empty equipment.
        if (!response.HasMessage("otherplayersaveequipment")) return;
        player.Inventory.ItemsEquipped = response.Items("otherplayersaveequipment");
        response.AddDirtyModel(player.Inventory);
    }

    static void OtherFortress(GameModel model, Response response, Player player, OtherFortress fortress)
    {
        // Returns early so that the fortresses are not marked dirty when none of the three keys
        // came.
        if (!response.HasMessage("otherplayerfortressrank") && !response.HasMessage("soldieradvice") && !response.HasMessage("otherplayerunitlevel")) return;
        if (response.HasMessage("otherplayerfortressrank")) player.FortressRank = response.Number("otherplayerfortressrank");
        if (response.HasMessage("soldieradvice")) fortress.SoldierAdvice = response.Number("soldieradvice");
        if (response.HasMessage("otherplayerunitlevel")) fortress.UnitLevels = response.Numbers("otherplayerunitlevel").ToArray();
        response.AddDirtyModel(model.Fortresses);
    }
}

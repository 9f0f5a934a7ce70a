/*
 * Spreads the record of a looked-at player over several models: the player with character and
 * stats, and the player's fortress. Handle finds or creates the player first, because both
 * SetPlayer and SetFortress write into existing objects and keep the old value for whatever is
 * null. The own player runs through the same code, but has objects of its own in the model. Each
 * changed model is marked as dirty on the answer instead of being announced at once.
 */
namespace KestroGames.Varnquist.Network.Messages;

public sealed partial class playerlookatDataType
{
    /// <summary>Fills the cached player and the fortress, and makes the player the current one for the other messages of the answer.</summary>
    public override void Handle(GameModel model, Response response, string messageName)
    {
        if (playerid is null) Log.Error("Can not handle playerlookatDataType if playerID is missing!");
        long id = playerid ?? 0;
        var identity = PlayerResponseHandler.GetPlayerWorldIdentity(model, response, id);
        var player = model.Players.GetPlayer(identity);
        // Set before the check below, so the identity is current even when a delta is then turned
        // away.
        model.Players.CurrentWorldIdentity = identity;
        // A delta holds changes only, and without a stored player there is nothing to apply them
        // to. A full record may create the player.
        if (player is null && IsDelta)
        {
            Log.Error("Can not handle playerlookatDataType delta if player data is not saved on the model! PlayerID: " + id);
            return;
        }
        if (player is null)
        {
            player = id == model.Players.Own.ID && identity.World == "" ? model.Players.Own : new Player(model) { ID = id, World = identity.World };
            // Only a newly made player is added to the cache; the own one already has its place in
            // the model.
            if (player != model.Players.Own) model.Players.AddPlayer(identity, player);
        }
        SetPlayer(player, model, response);
        SetFortress(player, model, response);
        response.AddDirtyModel(model.Players);
    }

    void SetPlayer(Player player, GameModel model, Response response)
    {
        player.TimeStamp = response.ServerTime(model);
        player.ID = playerid ?? player.ID;
        player.XP = exp ?? player.XP;
        player.XPNext = expnext ?? player.XPNext;
        player.Honor = honor ?? player.Honor;
        player.HeroRank = rank ?? player.HeroRank;
        player.Mount = mount ?? player.Mount;
        player.MountDurationTo = mountdurationto ?? player.MountDurationTo;
        player.Scrapbook = scrapbook ?? player.Scrapbook;
        // The number replaces the whole set of flags, so a flag that is not in it is switched off.
        if (specialflags is { } flags) player.SpecialFlags = (PlayerSpecialFlags)flags;
        player.ActiveFrame = (FrameType?)activeframe ?? player.ActiveFrame;
        player.GladiatorBuildingLevel = gladiatorBuildingLevel ?? player.GladiatorBuildingLevel;
        // Null keeps the setting, 0 clears it and a number above 0 sets it.
        player.NoGroupInvite = nogroupinvite is null ? player.NoGroupInvite : nogroupinvite > 0;
        player.OriginServerID = originserverid ?? player.OriginServerID;
        player.SetPotions(potiontyp, potiontime, potionpower, removes: false);

        var character = player.Character;
        character.Level = level ?? character.Level;
        character.Gender = gender?.ToGender() ?? character.Gender;
        character.Race = race?.ToRace() ?? character.Race;
        character.Class = _class?.ToClass() ?? character.Class;
        character.Portrait = DeltaHelper.AddDelta(character.Portrait, face);
        // The player, the stats and, at the end of Handle, the collection of players are separate
        // models, so each needs its own mark.
        response.AddDirtyModel(player);

        var stats = player.Stats;
        stats.Armor = armor ?? stats.Armor;
        stats.Life = life ?? stats.Life;
        // The bonuses change their names here: lifebonussingle is the player's portal bonus,
        // damagebonusgroup the guild's.
        stats.PlayerPortalBonus = lifebonussingle ?? stats.PlayerPortalBonus;
        stats.GuildPortalBonus = damagebonusgroup ?? stats.GuildPortalBonus;
        stats.SetAttributes(attribut, attributbonus);
        stats.DamageMin = (int?)damagemin ?? stats.DamageMin;
        stats.DamageMax = (int?)damagemax ?? stats.DamageMax;
        response.AddDirtyModel(stats);
    }

    void SetFortress(Player player, GameModel model, Response response)
    {
        // The lookup has to be the first condition, because it also sets other. A foreign player
        // without a fortress gets a new one, and for the own player other may stay null.
        if (!model.Fortresses.TryGetFortress(player.Identity, out var other) && player != model.Players.Own)
            model.Fortresses.AddFortress(other = new OtherFortress(model), player.Identity);
        // Wood and stone are written to a fortress from the collection only. For the own one these
        // two fields are passed over.
        if (other is not null)
        {
            other.Wood = fortresswood ?? other.Wood;
            other.Stone = fortressstone ?? other.Stone;
        }
        // Null can only mean the own player here, as the step above has given everyone else a
        // fortress.
        AFortress fortress = other is null ? model.Fortresses.Own : other;
        if (fortressbuildinglevel is not null) fortress.SetBuildingLevels(fortressbuildinglevel);
        fortress.Soldiers = fortressunits1 ?? fortress.Soldiers;
        // The numbered fields run soldiers, mages, archers, here and in the queue below.
        // fortresspillagerv1DataType has archers before mages, so the order must not be copied
        // from there.
        fortress.Mages = fortressunits2 ?? fortress.Mages;
        fortress.Archers = fortressunits3 ?? fortress.Archers;
        fortress.SoldiersInQueue = fortressunitsinqueue1 ?? fortress.SoldiersInQueue;
        fortress.MagesInQueue = fortressunitsinqueue2 ?? fortress.MagesInQueue;
        fortress.ArchersInQueue = fortressunitsinqueue3 ?? fortress.ArchersInQueue;
        // The two time arrays and the unit upgrades are combined with the old arrays, so the
        // fortress's own values serve as the base.
        fortress.UnitsBuildStartTime = DeltaHelper.AddDelta(fortress.UnitsBuildStartTime, fortressunitsbuildstarttime)!;
        fortress.UnitsBuildFinishTime = DeltaHelper.AddDelta(fortress.UnitsBuildFinishTime, fortressunitsbuildfinishtime)!;
        fortress.WoodInStore = fortresswoodinstore ?? fortress.WoodInStore;
        fortress.StoneInStore = fortressstoneinstore ?? fortress.StoneInStore;
        fortress.WoodInStoreMax = fortresswoodinstoremax ?? fortress.WoodInStoreMax;
        fortress.StoneInStoreMax = fortressstoneinstoremax ?? fortress.StoneInStoreMax;
        fortress.XPInStoreMax = fortressexpinstoremax ?? fortress.XPInStoreMax;
        fortress.BuildIndex = fortressbuildindex?.ToBuildingType() ?? fortress.BuildIndex;
        fortress.BuildFinishTime = fortressbuildfinishtime ?? fortress.BuildFinishTime;
        fortress.BuildStartTime = fortressbuildstarttime ?? fortress.BuildStartTime;
        fortress.Level = fortresslevel ?? fortress.Level;
        fortress.Honor = fortresshonor ?? fortress.Honor;
        fortress.UnitUpgrade = DeltaHelper.AddDelta(fortress.UnitUpgrade, fortressunitupgrade)!;
        // The group bonus of the record is the level of the Hall of Knights in the model.
        fortress.HallOfKnightsLevel = fortressgroupbonus ?? fortress.HallOfKnightsLevel;
        response.AddDirtyModel(model.Fortresses);
    }
}

/*
 * Takes over a tower save in two independent steps, first the own tower and then the underworld.
 * HandleTower gives up when the save belongs to another player, but HandleUnderworld runs even
 * then. The companion records feed both: each is applied to a tower companion and to the
 * underworld unit at the same index. As in the player save, null means not sent and keeps the old
 * value. Adding or resizing a field shifts the offsets behind it and changes LongSize, which is
 * the end offset plus one, divided by four: 1904 / 4 = 476.
 */
namespace KestroGames.Varnquist.Network.Messages;

/// <summary>The own tower with its companions, and most of the underworld.</summary>
public sealed class towersaveDataType : AComplexDataType
{
    public override int LongSize => 476;

    [MessageOrder(0, 3, 1)] public long? playerid;
    [MessageOrder(4, 7, 1)] public long? fileoffset;
    [MessageOrder(8, 11, 1)] public long? towerlevel;
    /// <summary>
    /// Three records share the 1776 offsets from 12 to 1787, which gives 592 each, or 148 numbers
    /// of four.
    /// </summary>
    [MessageOrder(12, 1787, 3)] public companionDataType?[]? companion;
    [MessageOrder(1788, 1791, 1)] public long? lasttrydate;
    [MessageOrder(1792, 1831, 10)] public long?[]? underworldbuildinglevel;
    [MessageOrder(1832, 1835, 1)] public long? underworldsouls;
    [MessageOrder(1836, 1839, 1)] public long? underworldsoulsinstore;
    [MessageOrder(1840, 1843, 1)] public long? underworldsoulsinstoremax;
    [MessageOrder(1844, 1847, 1)] public long? underworldsoulsmax;
    [MessageOrder(1848, 1851, 1)] public long? underworldsoulsmaxnext;
    [MessageOrder(1852, 1855, 1)] public long? underworldsoulsperhour;
    [MessageOrder(1856, 1859, 1)] public long? underworldgoldinstore;
    [MessageOrder(1860, 1863, 1)] public long? underworldgoldinstoremax;
    [MessageOrder(1864, 1867, 1)] public long? underworldgoldperhour;
    [MessageOrder(1868, 1871, 1)] public long? underworldresourcetimestamp;
    [MessageOrder(1872, 1875, 1)] public long? underworldbuildindex;
    [MessageOrder(1876, 1879, 1)] public long? underworldbuildfinishtime;
    [MessageOrder(1880, 1883, 1)] public long? underworldbuildstarttime;
    [MessageOrder(1884, 1887, 1)] public long? underworldenemylevel;
    [MessageOrder(1888, 1891, 1)] public long? underworldbattlestoday;
    [MessageOrder(1892, 1895, 1)] public long? underworldadventuretimeinstore;
    [MessageOrder(1896, 1899, 1)] public long? underworldadventuretimeinstoremax;
    [MessageOrder(1900, 1903, 1)] public long? underworldadventuretimeperdaymax;

    public override void Handle(GameModel model, Response response, string messageName)
    {
        HandleTower(response, model);
        HandleUnderworld(response, model);
    }

    void HandleTower(Response response, GameModel model)
    {
        if (playerid is null) Log.Error("Can not handle towersaveDataType if playerID is missing!");
        // A missing id counts as 0, so after the error above the tower is still skipped unless the
        // own ID is 0 as well. The own ID comes from the player save, which must have been handled
        // before.
        if ((playerid ?? 0) != model.Players.Own.ID) return;
        var tower = model.Towers.Own;
        tower.PlayerID = playerid ?? tower.PlayerID;
        tower.CompletedLevels = towerlevel ?? tower.CompletedLevels;
        // Derived from the stored level, so it is right even when no level was sent: 99 is still
        // Open, 100 is Done.
        tower.State = tower.CompletedLevels > 99 ? DungeonState.Done : DungeonState.Open;
        tower.LastTryDate = lasttrydate ?? tower.LastTryDate;
        if (companion is not null)
        {
            // Grows the array to fit the save but never shrinks it. Companions already there keep
            // their place and identity: with 1 stored and 3 sent, index 0 is reused and 1 and 2
            // are new. Without this the loop below would run past the end.
            if (tower.Companions.Length < companion.Length)
                tower.Companions = [.. companion.Select((_, i) => tower.Companions.ElementAtOrDefault(i) ?? new Companion(model))];
            // A null record means nothing was sent for that companion, which stays as it is.
            for (int i = 0; i < companion.Length; i++) companion[i]?.Apply(tower.Companions[i]);
            // Has to follow the growth above, because it gives out equipment only to companions
            // that exist.
            CompanionEquipment(response, model);
        }
        response.AddDirtyModel(tower);
    }

    /// <summary>The companions' equipment, ten items each, travels in a message of its own.</summary>
    static void CompanionEquipment(Response response, GameModel model)
    {
        if (!response.HasMessage("companionequipment")) return;
        // Cuts the flat item list into sets by position: items 0 to 9 go to the first companion,
        // 10 to 19 to the second. If the count is no multiple of ten, the last set is shorter.
        var sets = response.Items("companionequipment").Chunk(10).ToArray();
        // The smaller count is the limit, so surplus sets are dropped and companions without a set
        // keep their equipment.
        for (int i = 0; i < Math.Min(sets.Length, model.Towers.Own.Companions.Length); i++)
            model.Towers.Own.Companions[i].Inventory.ItemsEquipped = sets[i];
    }

    void HandleUnderworld(Response response, GameModel model)
    {
        var own = model.Underworld;
        // The sent levels are long and the model's are int, hence the converter; the stored array
        // goes in as well, so that Merge can fall back on it.
        own.BuildingLevel = DeltaHelper.Merge(own.BuildingLevel, underworldbuildinglevel, value => (int)value)!;
        own.BuildFinishTime = underworldbuildfinishtime ?? own.BuildFinishTime;
        own.BuildIndex = underworldbuildindex?.ToUnderworldBuildingType() ?? own.BuildIndex;
        own.BuildStartTime = underworldbuildstarttime ?? own.BuildStartTime;
        own.BattlesToday = underworldbattlestoday ?? own.BattlesToday;
        own.EnemyLevel = underworldenemylevel ?? own.EnemyLevel;
        own.AdventureTimeInStoreMax = underworldadventuretimeinstoremax ?? own.AdventureTimeInStoreMax;
        own.AdventureTimeInStore = underworldadventuretimeinstore ?? own.AdventureTimeInStore;
        own.AdventureTimePerDayMax = underworldadventuretimeperdaymax ?? own.AdventureTimePerDayMax;
        own.GoldInStoreMax = underworldgoldinstoremax ?? own.GoldInStoreMax;
        own.GoldInStore = underworldgoldinstore ?? own.GoldInStore;
        own.GoldPerHour = underworldgoldperhour ?? own.GoldPerHour;
        own.ResourceTimestamp = underworldresourcetimestamp ?? own.ResourceTimestamp;
        own.SoulsInStoreMax = underworldsoulsinstoremax ?? own.SoulsInStoreMax;
        own.SoulsInStore = underworldsoulsinstore ?? own.SoulsInStore;
        own.SoulsMaxNext = underworldsoulsmaxnext ?? own.SoulsMaxNext;
        own.SoulsMax = underworldsoulsmax ?? own.SoulsMax;
        own.SoulsPerHour = underworldsoulsperhour ?? own.SoulsPerHour;
        if (companion is not null)
        {
            // The same growth as for the tower's companions: units already there are kept by
            // index, and only the missing places get a new UnderworldUnit.
            if (own.Units.Length < companion.Length) own.Units = [.. companion.Select((_, i) => own.Units.ElementAtOrDefault(i) ?? new UnderworldUnit())];
            for (int i = 0; i < companion.Length; i++) companion[i]?.Apply(own.Units[i]);
        }
        response.AddDirtyModel(own);
    }
}

/*
 * Reads the messages of the legendary dungeon into model.Dungeons: its times, the statistics of
 * runs, merchant, buffs, gems, map and loot. Each handler stands alone and replaces the part of
 * the model it is about. Messages that are too short mostly leave the earlier values in place,
 * while the lists of merchant items and pending items are replaced even by an empty message. Only
 * some handlers mark the model as dirty themselves.
 */
namespace KestroGames.Varnquist.Network.Responses;

public static partial class DungeonResponseHandler
{
    /// <summary>A map cannot announce more extras than a floor has rooms.</summary>
    const int MostExtras = 1000;

    public static void DungeonTimes(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        // A shorter message keeps the known times, yet the model is marked as dirty either way.
        if (v.Count >= 4)
        {
            model.Dungeons.DungeonType = v[0].ToIADungeonType();
            model.Dungeons.OpenTime = v[1];
            model.Dungeons.CloseTime = v[2];
            model.Dungeons.CloseTimeWithGracePeriod = v[3];
        }
        response.AddDirtyModel(model.Dungeons);
    }

    public static void DungeonStats(GameModel model, Response response, string type)
    {
        var run = model.Dungeons;
        var v = response.Numbers(type);
        // All five values or none, so the numbers of two messages never mix.
        if (v.Count < 5) return;
        run.RunItemsFound = v[0];
        run.RunEpicsFound = v[1];
        run.RunKeysFound = v[2];
        run.RunGoldFound = v[3];
        run.Attempts = v[4];
    }

    public static void DungeonStatsTotal(GameModel model, Response response, string type)
    {
        var runs = model.Dungeons;
        var v = response.Numbers(type);
        if (v.Count < 6) return;
        runs.CompleteRuns = v[0];
        runs.AttemptsBest = v[1];
        runs.TotalMonstersKilled = v[2];
        runs.TotalEpicsFound = v[3];
        runs.TotalGoldFound = v[4];
        runs.RunRoomPrev = v[5];
    }

    /// <summary>
    /// An offer of type 0 becomes an empty item instead of being skipped, so the later offers keep
    /// their positions.
    /// </summary>
    public static void MerchantItems(GameModel model, Response response, string type) =>
        model.Dungeons.MerchantItems = [.. response.Numbers(type).Groups(3).Select(v => (byte)v[0] == 0
            ? new DungeonMerchantItem(DungeonBuffType.None, 0, 0)
            : new DungeonMerchantItem((DungeonBuffType)v[0], v.Int(1), v.Int(2)))];

    /// <summary>The buffs (up to 8) and debuffs (from 101) that the last step used; they light up.</summary>
    public static void DungeonUsedBuffs(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        if (!v.Exists) return;
        byte[] used = v.ToArray().Select(number => (byte)number).ToArray();
        // Numbers from 9 to 100 land in neither array: 3, 50, 104 gives the buff 3 and the debuff
        // 104.
        var buffs = model.Dungeons.UsedBuffs = [.. used.Where(number => number <= 8).Select(number => (DungeonBuffType)number)];
        var debuffs = model.Dungeons.UsedDebuffs = [.. used.Where(number => number > 100).Select(number => (DungeonBuffType)number)];
        // Runs after both arrays are stored, and not at all when both are empty.
        if (buffs.Length + debuffs.Length > 0) new HighlightUsedBuffsCommand().Execute();
    }

    public static void DungeonGemsOfFate(GameModel model, Response response, string type)
    {
        var gems = response.Numbers(type).Groups(6).Select(v => new GemOfFateData(
            (DungeonGemOfFate)v[0], (DungeonGemOfFateEffect)v[1], v.Int(2), (DungeonGemOfFateEffect)v[3], v.Int(4),
            (DungeonGemOfFateGenerationEffect)v[5])).ToArray();
        // Six gems of six values are needed: the first three are the ones held, the next three the
        // ones on offer. With fewer, both arrays stay as they were.
        if (gems.Length >= 6)
        {
            model.Dungeons.GemsOfFate = gems[..3];
            model.Dungeons.OfferedGemsOfFate = gems[3..6];
        }
    }

    public static void Dungeon20Cost(GameModel model, Response response, string type) =>
        model.Dungeons.DotPartialLifeMushroomCost = response.Int(type);

    /// <summary>The floors: the number of rooms, the boss, then special rooms, those not yet visited as negative numbers.</summary>
    public static void DungeonMap(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        if (!v.Exists)
        {
            Log.Warning("Failed to convert dungeon map data to array");
            return;
        }
        var floors = new List<DungeonFloorData>();
        int firstRoom = 1;
        for (int at = 0; at < v.Count;)
        {
            // A floor is its room count, boss and number of extras, then the extras themselves.
            int extras = v.Int(at + 2);
            // A negative count must not pass: with -3 the position would never move on, and the
            // loop would not end. The floors read before the broken one are still stored.
            if (at + 2 >= v.Count || extras is < 0 or > MostExtras)
            {
                Log.Error(at + 2 >= v.Count
                    ? "Incomplete map data (floor level)"
                    : $"Broken map data (extra count is {(extras < 0 ? "negative" : "too high")})");
                break;
            }
            // When the message ends early, the missing extras are filled with default entries
            // below, so Extra keeps the announced length.
            long[] extra = v.From(at + 3, extras).ToArray();
            if (extra.Length < extras) Log.Error("Incomplete map data (extra level)");
            // For 10, 7, 2, -3, 4 on the first floor, the rooms are 1 to 10, the boss face is 7,
            // step 3 is not yet visited and step 4 is. The next floor starts at room 11.
            floors.Add(new DungeonFloorData
            {
                StartRoom = firstRoom,
                EndRoom = firstRoom + v.Int(at) - 1,
                BossFaceID = v.Int(at + 1),
                Extra =
                [
                    .. extra.Select(step => new DungeonFloorExtraData((DungeonStep)(step < 0 ? -step : step), step >= 0)),
                    .. new DungeonFloorExtraData[extras - extra.Length],
                ],
            });
            firstRoom += v.Int(at);
            at += 3 + extras;
        }
        // Stored only once reading is over, so the model never holds a half-built list.
        model.Dungeons.Floors = floors;
    }

    public static void IaPendingItems(GameModel model, Response response, string type)
    {
        model.Dungeons.PendingItemRewards.Clear();
        // Each group is one number followed by the values of an item, hence the 1 added to
        // ItemLength here and the From(1) below.
        foreach (var v in response.Numbers(type).Groups(1 + ItemResponseHandler.ItemLength))
            model.Dungeons.PendingItemRewards.Add(new PendingItemReward(v.Int(0), ItemResponseHandler.ParseItem(v.From(1))));
        response.AddDirtyModel(model.Dungeons);
    }

    public static void IaLootItem(GameModel model, Response response, string type)
    {
        // A message without items clears the loot item.
        model.Dungeons.LootItem = response.Items(type).FirstOrDefault();
        response.AddDirtyModel(model.Dungeons);
    }
}

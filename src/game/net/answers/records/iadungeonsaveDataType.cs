/*
 * Brings the model's dungeon run up to date from one record. Single values replace the old ones if
 * they were sent, and the arrays for doors and steps are combined with the old arrays by
 * DeltaHelper. Buffs and debuffs are replaced only as whole sets of three. Handle also keeps the
 * former key count and debuffs beside the new ones, and finally marks the run as dirty on the
 * answer.
 */
namespace KestroGames.Varnquist.Network.Messages;

/// <summary>The state of the own run through the legendary dungeon.</summary>
public sealed class iadungeonsaveDataType : AComplexDataType
{
    public override int LongSize => 50;

    [MessageOrder(0, 3, 1)] public long? seed;
    [MessageOrder(4, 7, 1)] public long? look;
    [MessageOrder(8, 11, 1)] public long? playerhealth;
    [MessageOrder(12, 15, 1)] public long? playerhealthlast;
    [MessageOrder(16, 19, 1)] public long? playerhealthmax;
    [MessageOrder(20, 31, 3)] public long?[]? playerbuff;
    [MessageOrder(32, 43, 3)] public long?[]? playerdebuff;
    [MessageOrder(44, 55, 3)] public long?[]? playerbuffpower;
    /// <summary>
    /// Holds just the first of the three debuff powers; the other two are in playerdebuffpower2, at
    /// byte 160.
    /// </summary>
    [MessageOrder(56, 59, 1)] public long?[]? playerdebuffpower;
    [MessageOrder(60, 63, 1)] public long? status;
    [MessageOrder(64, 67, 1)] public long? level;
    [MessageOrder(68, 71, 1)] public long? room;
    [MessageOrder(72, 75, 1)] public long? roomstotal;
    [MessageOrder(76, 87, 3)] public long?[]? steptype;
    [MessageOrder(88, 99, 3)] public long?[]? stepvalue;
    [MessageOrder(100, 107, 2)] public long?[]? doortrap;
    [MessageOrder(108, 155, 12)] public long[] free = [];
    [MessageOrder(156, 159, 1)] public long? keys;
    [MessageOrder(160, 167, 2)] public long?[]? playerdebuffpower2;
    [MessageOrder(168, 179, 3)] public long?[]? playerbufforigduration;
    [MessageOrder(180, 191, 3)] public long?[]? playerdebufforigduration;
    [MessageOrder(192, 195, 1)] public long? latestbufftype;
    [MessageOrder(196, 199, 1)] public long? dungeonmode;

    public override void Handle(GameModel model, Response response, string messageName)
    {
        var run = model.Dungeons;
        // A mode of 1 means ultimate and another sent value clears the flag, while null leaves it
        // alone.
        run.IsUltimate = dungeonmode is null ? run.IsUltimate : dungeonmode == 1;
        if (keys is not null)
        {
            // The old count must be saved before it is overwritten: going from 2 to 5 keys leaves
            // 2 in KeysLast. A record without keys touches neither.
            run.KeysLast = run.Keys;
            run.Keys = (int)keys;
        }
        run.Level = (int?)level ?? run.Level;
        run.Room = (int?)room ?? run.Room;
        run.RoomsTotal = (int?)roomstotal ?? run.RoomsTotal;
        run.LatestBuffType = (DungeonBuffType?)latestbufftype ?? run.LatestBuffType;
        run.PlayerHealth = playerhealth ?? run.PlayerHealth;
        run.PlayerHealthLast = playerhealthlast ?? run.PlayerHealthLast;
        run.PlayerHealthMax = playerhealthmax ?? run.PlayerHealthMax;
        // Buffs returns null unless three types, three powers and three durations are all there.
        // One gap among the nine values therefore leaves the old set as it is.
        if (Buffs(playerbuff, playerbuffpower, playerbufforigduration) is { } buffs) run.Buffs = buffs;
        // One power and two powers are joined to the three that Buffs demands. If either array is
        // missing, the length is wrong and the old debuffs stay.
        if (Buffs(playerdebuff, [.. playerdebuffpower ?? [], .. playerdebuffpower2 ?? []], playerdebufforigduration) is { } debuffs)
        {
            // An empty set is not remembered, so PreviousDebuffs keeps the last one that had
            // entries.
            if (run.Debuffs.Length > 0) run.PreviousDebuffs = run.Debuffs;
            run.Debuffs = debuffs;
        }
        run.Status = (DungeonStatus?)status ?? run.Status;
        // Merge is given a conversion because the model holds enum values where the record has
        // numbers; the step values need none and go through AddDelta.
        run.DoorTrap = DeltaHelper.Merge(run.DoorTrap, doortrap, value => (DungeonTrap)value)!;
        run.Look = (int?)look ?? run.Look;
        run.StepType = DeltaHelper.Merge(run.StepType, steptype, value => (DungeonStep)value)!;
        run.StepValue = DeltaHelper.AddDelta(run.StepValue, stepvalue)!;
        response.AddDirtyModel(run);
    }

    /// <summary>The three buffs, when all that they consist of was sent.</summary>
    static DungeonBuff[]? Buffs(long?[]? types, long?[]? powers, long?[]? durations) =>
        types is { Length: 3 } && powers is { Length: 3 } && durations is { Length: 3 }
            && types.Concat(powers).Concat(durations).All(value => value is not null)
            ? [.. Enumerable.Range(0, 3).Select(i => new DungeonBuff((DungeonBuffType)types[i]!, (int)powers[i]!, (int)durations[i]!))]
            : null;
}

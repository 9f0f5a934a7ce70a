namespace KestroGames.Varnquist.View.Components;

/// <summary>The narrator: chooses his line for doors and rooms, shows it and lets him speak it. He tries not to repeat himself.</summary>
public static class DotTexts
{
    const int MostDraws = 10, SpecialSteps = 300;

    /// <summary>The lines already said, by the situation that they are for.</summary>
    static readonly Dictionary<string, HashSet<int>> usedSamples = [];

    static bool Heads => Rand.Shared.Value >= 0.5f;

    // ---- what happens to the hero

    public static void Blocked(LocaText text, DotVoiceMapping mapping) => Say(text, Fresh(mapping.BlockedSamples, nameof(Blocked)));

    public static void Locked(LocaText text, DotVoiceMapping mapping) => Say(text, Fresh(mapping.LockedSamples, nameof(Locked)));

    public static DotVoiceInfo? SetEmptyContainerText(LocaText text, DotVoiceMapping mapping) =>
        Say(text, Fresh(mapping.EmptyContainer, nameof(mapping.EmptyContainer)));

    static void Respawn(LocaText text, DotVoiceMapping mapping) => Say(text, Fresh(mapping.RespawnSamples, nameof(Respawn)));

    static void LowHealth(LocaText text, DotVoiceMapping mapping) => Say(text, Fresh(mapping.LowHealthSamples, nameof(LowHealth)));

    static DotVoiceInfo? Say(LocaText text, DotVoiceInfo? line)
    {
        if (line == null) return null;
        text.TextID = line.LocaKey;
        line.Play();
        return line;
    }

    // ---- rooms and doors

    /// <summary>Speaks on entering every other room, and every special or boss room. False where he keeps silent.</summary>
    public static bool SetRoomText(LocaText text, DotVoiceMapping mapping, Dungeons dungeons)
    {
        var step = dungeons.StepType.FirstOrDefault();
        if (dungeons.CurrentStep != 0 || (int.IsOddInteger(dungeons.Room) && !step.IsSpecialRoom() && !DotTools.HasBoss(step))) return false;
        DotSounds.PlayRoomSounds(step, SetRoomTextID(mapping, text, step, Math.Abs(dungeons.StepValue.FirstOrDefault())));
        return true;
    }

    /// <summary>Speaks before two doors, now and then of a trap. False where he keeps silent.</summary>
    public static bool SetDoorRoomText(LocaText text, DotVoiceMapping mapping, Dungeons dungeons, bool isRespawn)
    {
        var left = dungeons.StepType.ElementAtOrDefault(0);
        var right = dungeons.StepType.ElementAtOrDefault(1);
        if (isRespawn)
        {
            Respawn(text, mapping);
            return true;
        }
        if (DotTools.HasBoss(left, right)) return false;
        if (DotSounds.IsLifeLow(dungeons) && Heads)
        {
            LowHealth(text, mapping);
            return true;
        }
        if (left.IsSpecialRoom() || right.IsSpecialRoom() || int.IsOddInteger(dungeons.Room)) return false;

        DungeonTrap[] traps = [.. dungeons.DoorTrap.Take(2).Where(trap => trap > DungeonTrap.None)];
        bool isDarkOrEmpty = DotTools.Any(left, right, DungeonStep.Dark) || DotTools.Any(left, right, DungeonStep.Empty);
        if ((traps.Length == 0 && !isDarkOrEmpty) || !Heads) return Remark(DungeonStep.None, 0);
        return traps.Length > 0 && Remark(DungeonStep.Trap, (int)traps[Rand.Shared.Range(0, traps.Length)]);

        bool Remark(DungeonStep step, int id)
        {
            if (SetRoomTextID(mapping, text, step, id) is not { Id: >= 0 } line) return false;
            DotSounds.PlayRoomSounds(step, line);
            return true;
        }
    }

    /// <summary>Shows the line for a step. A special room has a text and a recording of its own, and yields none.</summary>
    /// <param name="id">The boss, or the kind of trap.</param>
    public static DotVoiceInfo? SetRoomTextID(DotVoiceMapping mapping, LocaText text, DungeonStep step, long id)
    {
        if (step.IsSpecialRoom() && Enum.IsDefined(step))
        {
            bool isFreeShop = step == DungeonStep.Special_Merchant
                && GameModelManager.CurrentGameModel.Dungeons.MerchantItems.Take(2).All(offer => offer.KeyPrice == 0);
            text.TextID = isFreeShop ? "dot_tutorial_shop" : $"dot_special_{(int)step - SpecialSteps}";
            return null;
        }
        var line = step switch
        {
            DungeonStep.Monster or DungeonStep.MonsterWeak or DungeonStep.MonsterStrong => Fresh(mapping.MonsterSamples, nameof(mapping.MonsterSamples)),
            DungeonStep.MiniBoss or DungeonStep.Boss => AboutBoss(mapping, (int)id) ?? GetRandomInfo(mapping.BossGeneralSamples),
            DungeonStep.Trap => GetInfoByID(mapping.TrapSamples, id),
            DungeonStep.Dark => Fresh(mapping.DarkSamples, nameof(mapping.DarkSamples)),
            _ => Fresh(mapping.MiscSamples, nameof(mapping.MiscSamples)),
        };
        text.TextID = line?.LocaKey ?? "";
        return line;
    }

    static DotVoiceInfo? AboutBoss(DotVoiceMapping mapping, int id)
    {
        IReadOnlyList<DotVoiceInfo>[] floors =
            [mapping.FirstLevelBossSamples, mapping.SecondLevelBossSamples, mapping.ThirdLevelBossSamples, mapping.FourthLevelBossSamples];
        return DotCast.PlaceOf(id) is var (floor, isMiniBoss) ? floors[floor].ElementAtOrDefault(isMiniBoss ? 1 : 0) : null;
    }

    // ---- drawing lines

    /// <summary>A line that has not been used, if a few draws find one. Once all have been used, all are new again.</summary>
    public static DotVoiceInfo? GetRandomInfo(IReadOnlyList<DotVoiceInfo> infos, HashSet<int> used)
    {
        if (used.Count >= infos.Count) used.Clear();
        for (int draw = 1; draw < MostDraws && infos.Count > 0; draw++)
        {
            int index = Rand.Shared.Range(0, infos.Count);
            if (used.Add(index)) return infos[index];
        }
        return GetRandomInfo(infos);
    }

    static DotVoiceInfo? GetRandomInfo(IReadOnlyList<DotVoiceInfo> infos) => infos.Count == 0 ? null : infos[Rand.Shared.Range(0, infos.Count)];

    static DotVoiceInfo? GetInfoByID(IEnumerable<DotVoiceInfo> infos, long id) => infos.FirstOrDefault(info => info.Number == id);

    static DotVoiceInfo? Fresh(IReadOnlyList<DotVoiceInfo> infos, string situation)
    {
        usedSamples.TryAdd(situation, []);
        return GetRandomInfo(infos, usedSamples[situation]);
    }

    static void Forget() => usedSamples.Clear();
}

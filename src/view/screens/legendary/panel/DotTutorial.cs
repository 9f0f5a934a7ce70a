/*
 * Picks at most one hint for a pair of doors or for a room, and keeps two lists of hint keys in
 * the stored preferences. Candidate gives each door a hint and a priority, between which
 * TryGetDecisionData chooses; TryGetRoomData judges the current step alone. Both only read the
 * lists, so the caller has to report back through MarkAsSeen and MarkAsNotAgain.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Chooses the hint for a door or a room of the legendary dungeon, and remembers which were seen and which are not wanted again.</summary>
public static class DotTutorial
{
    const string PrefKeyNotAgain = "dott_na", PrefKeySeen = "dott_seen";
    const char Divider = ',';
    const int TrapPrio = 3;

    /// <summary>Hints come as if everything were new.</summary>
    public static bool ShowAll { get; set; }

    /// <summary>Whoever has found a legendary item knows the older doors and rooms.</summary>
    public static bool IsNewbie(GameModel model) => ShowAll || !model.Scrapbooks.HasAnyLegendary;

    /// <summary>The hint before the doors, and the door that it is about.</summary>
    public static bool TryGetDecisionData(GameModel model, [NotNullWhen(true)] out DotHint? hint, out bool isLeft)
    {
        var run = model.Dungeons;
        bool isNewbie = IsNewbie(model);
        var (left, leftPrio) = Candidate(run, side: 0, isNewbie);
        var (right, rightPrio) = Candidate(run, side: 1, isNewbie);
        // With one candidate its side wins, and with two a player who is no newbie gets the left
        // one.
        if (left == null || right == null || !isNewbie) isLeft = left != null;
        else isLeft = WasSeen(left) == WasSeen(right) ? leftPrio < rightPrio : WasSeen(right);
        hint = run.Status != DungeonStatus.Decision ? null : isLeft ? left : right;
        return hint != null;
    }

    public static bool TryGetRoomData(GameModel model, [NotNullWhen(true)] out DotHint? hint)
    {
        var run = model.Dungeons;
        long value = run.CurrentStepValue();
        // Past the newbie stage, only a value above ChestCurse still brings a room hint, which
        // relies on the order of ContainerType.
        bool isNews = IsNewbie(model) || value > (long)ContainerType.ChestCurse;
        hint = run.IsStep && isNews ? IfWanted(DotHint.OfRoom(run.CurrentStepType(), value)) : null;
        return hint != null;
    }

    public static void MarkAsNotAgain(DotHint hint) => Mark(PrefKeyNotAgain, hint);

    public static void MarkAsSeen(DotHint hint) => Mark(PrefKeySeen, hint);

    public static void ResetPrefs()
    {
        Preferences.Delete(PrefKeyNotAgain);
        Preferences.Delete(PrefKeySeen);
        Preferences.Save();
    }

    static (DotHint? Hint, int Prio) Candidate(Dungeons run, int side, bool isNewbie)
    {
        var door = run.StepType.ElementAtOrDefault(side);
        int prio = DoorPrio(door);
        bool isTrapped = run.DoorTrap.ElementAtOrDefault(side) > DungeonTrap.None;
        // The trap takes over only from doors with a number above 3, such as Monster (4) or Dark
        // (5); a Special door keeps its own hint. If the trap hint is unwanted, the door's own is
        // tried below.
        if (isNewbie && isTrapped && prio > TrapPrio && IfWanted(DotHint.Trap) is { } trap) return (trap, TrapPrio);
        return (isNewbie || IsNewDoorType(door) ? IfWanted(DotHint.OfDoor(door)) : null, prio);
    }

    /// <summary>
    /// Relies on the order of DungeonStep: doors from BlessDoor on are explained even to players
    /// who are no newbies.
    /// </summary>
    static bool IsNewDoorType(DungeonStep door) => door >= DungeonStep.BlessDoor;

    /// <summary>The lower number wins.</summary>
    static int DoorPrio(DungeonStep door) => door switch
    {
        DungeonStep.Special => 0,
        (>= DungeonStep.BlessDoor and <= DungeonStep.ChallengeDoor1) or DungeonStep.ChallengeDoorExit => 1,
        (>= DungeonStep.DoorLocked and <= DungeonStep.DoorLockedDouble) or DungeonStep.DoorHP or DungeonStep.DoorCurse => 2,
        DungeonStep.Monster or DungeonStep.MonsterWeak or DungeonStep.MonsterStrong => 4,
        DungeonStep.Dark or DungeonStep.Container => 5,
        _ => 10,
    };

    /// <summary>
    /// ShowAll overrides only the list of unwanted hints; WasSeen goes on reading its own.
    /// </summary>
    static DotHint? IfWanted(DotHint? hint) => hint != null && (ShowAll || !Read(PrefKeyNotAgain).Contains(hint.PrefKey)) ? hint : null;

    static bool WasSeen(DotHint hint) => Read(PrefKeySeen).Contains(hint.PrefKey);

    /// <summary>
    /// Gives whole keys, so that looking for cChst does not find cChstEpic.
    /// </summary>
    static string[] Read(string list) => Preferences.GetText(list).Split(Divider, StringSplitOptions.RemoveEmptyEntries);

    static void Mark(string list, DotHint hint)
    {
        string[] keys = Read(list);
        if (keys.Contains(hint.PrefKey)) return;
        // Each key is followed by the divider, as in "dTrap,dHp,", and Read drops the empty end. A
        // key must therefore not contain a comma itself.
        Preferences.SetText(list, string.Concat(keys.Append(hint.PrefKey).Select(key => key + Divider)));
        Preferences.Save();
    }

    static void Forget() => ShowAll = false;
}

/*
 * Maps a step of the dungeon to the hint that explains it, made of a key for the stored lists and
 * a stem for the two text IDs. OfDoor and OfRoom first settle the steps that read differently in
 * their place and leave the others to OfDoorKind, while a container in a room goes to OfContainer.
 * Null means that there is nothing to explain, and DotTutorial passes it on as no hint.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Explains a door or a room of the legendary dungeon.</summary>
/// <param name="PrefKey">Its name in the stored lists of seen and unwanted hints.</param>
/// <param name="Stem">The middle of its text IDs.</param>
public sealed record DotHint(string PrefKey, string Stem)
{
    /// <summary>
    /// Belongs to no step: DotTutorial offers it in place of a door's own hint.
    /// </summary>
    public static DotHint Trap { get; } = new("dTrap", "door_trap");

    /// <summary>
    /// The stem door_trap gives dot_tutorial_door_trap_title.
    /// </summary>
    public string TitleID => $"dot_tutorial_{Stem}_title";
    public string TextID => $"dot_tutorial_{Stem}_text";

    /// <summary>
    /// Monsters have another key here than in OfRoom, so turning off dMnstr at a door leaves mnstr
    /// in the room wanted.
    /// </summary>
    public static DotHint? OfDoor(DungeonStep door) => door switch
    {
        DungeonStep.Monster or DungeonStep.MonsterWeak or DungeonStep.MonsterStrong => new("dMnstr", "door_monster"),
        DungeonStep.MiniBoss or DungeonStep.Boss => new("dBss", "door_boss"),
        DungeonStep.Dark => new("dDrk", "door_dark"),
        DungeonStep.DoorMerchant => new("dMrchnt", "door_merchant"),
        _ => OfDoorKind(door),
    };

    /// <param name="value">The step's value, which tells the kind of a container.</param>
    public static DotHint? OfRoom(DungeonStep step, long value) => step switch
    {
        DungeonStep.Monster or DungeonStep.MonsterWeak or DungeonStep.MonsterStrong => new("mnstr", "monster"),
        DungeonStep.Container => OfContainer((ContainerType)value),
        _ => OfDoorKind(step),
    };

    /// <summary>
    /// Hungry and challenge doors are matched as ranges, so this relies on the order of
    /// DungeonStep: a value put between two bounds takes on that hint.
    /// </summary>
    static DotHint? OfDoorKind(DungeonStep door) => door switch
    {
        DungeonStep.DoorLocked => new("dLck", "door_locked"),
        DungeonStep.DoorLockedHalf => new("dLckHlf", "door_unlocked"),
        DungeonStep.DoorLockedEpic => new("dLckEpic", "door_locked_epic"),
        DungeonStep.DoorLockedDouble => new("dLckDble", "door_locked_double"),
        DungeonStep.Special => new("dSpcl", "door_special"),
        DungeonStep.DoorHP => new("dHp", "door_hp"),
        DungeonStep.DoorCurse => new("dCrs", "door_curse"),
        DungeonStep.BlessDoor => new("dBles", "door_bless"),
        DungeonStep.WheelOfFortuneDoor => new("dWhelfor", "door_wheeloffortune"),
        >= DungeonStep.HungryDoorWood and <= DungeonStep.HungryDoorHourglass => new("dHungr", "door_hungry"),
        >= DungeonStep.ChallengeDoor1 and <= DungeonStep.ChallengeDoor5 => new("dChall", "door_challenge"),
        DungeonStep.ChallengeDoorExit => new("dChallex", "door_challenge_exit"),
        _ => null,
    };

    /// <summary>
    /// Kinds with one key are turned off together: who no longer wants the hint for ChestBronze
    /// gets none for ChestSilver either.
    /// </summary>
    static DotHint? OfContainer(ContainerType container) => container switch
    {
        ContainerType.ChestBronze or ContainerType.ChestSilver => new("cChst", "container_chest"),
        ContainerType.ChestGold => new("cChstEpic", "container_chest_epic"),
        ContainerType.Box1 or ContainerType.Box2 or ContainerType.Box3 => new("cBx", "container_box"),
        ContainerType.Corpse1 or ContainerType.Corpse2 => new("cCrps", "container_corpse"),
        ContainerType.BuffBarrel => new("cBff", "container_buff"),
        ContainerType.ChestHP => new("cHp", "container_hp"),
        ContainerType.ChestCurse => new("cCrse", "container_curse"),
        ContainerType.ChestChallenge => new("cChall", "container_challenge"),
        ContainerType.ChestFull => new("cFull", "container_full"),
        _ => null,
    };
}

namespace KestroGames.Varnquist.View.Components;

/// <summary>The doors of the legendary dungeon, the same in every theme. They are drawn for the left doorway unless their name says otherwise.</summary>
[LiesIn("dot/doors")]
public sealed class DotDoorSprites
{
    public Sprite? DoorLocked { get; set; }
    public Sprite? DoorLockedDouble { get; set; }
    public Sprite? DoorClosedHalf { get; set; }
    public Sprite? DoorLockedEpic { get; set; }
    public Sprite? DoorHP { get; set; }
    public Sprite? Blocked { get; set; }
    public Sprite? Monster { get; set; }
    public Sprite? DoorCurseLeft { get; set; }
    public Sprite? DoorCurseRight { get; set; }
    public Sprite? UnknownLeft { get; set; }
    public Sprite? UnknownRight { get; set; }
    public Sprite? BossDoor { get; set; }
    public Sprite? ShopSign { get; set; }
    public Sprite? DoorArena { get; set; }
    public Sprite? DoorArenaExit { get; set; }
    public Sprite? DoorBlessLeft { get; set; }
    public Sprite? DoorBlessRight { get; set; }
    public Sprite? DoorFortune { get; set; }
    public Sprite? DoorHungry { get; set; }

    /// <summary>Those that have a picture of their own for the right doorway, which must not be mirrored.</summary>
    public static bool HasRightSprite(DungeonStep step) => step is DungeonStep.Container or DungeonStep.Dark or DungeonStep.DoorCurse or DungeonStep.BlessDoor;

    /// <summary>None for a step that is no door, and for the special door.</summary>
    public Sprite? GetDoorSprite(DungeonStep step, bool isLeft) => step switch
    {
        DungeonStep.Monster or DungeonStep.MonsterWeak or DungeonStep.MonsterStrong => Monster,
        DungeonStep.MiniBoss or DungeonStep.Boss => BossDoor,
        DungeonStep.Container or DungeonStep.Dark => isLeft ? UnknownLeft : UnknownRight,
        DungeonStep.Blocked => Blocked,
        DungeonStep.DoorLocked => DoorLocked,
        DungeonStep.DoorLockedHalf => DoorClosedHalf,
        DungeonStep.DoorLockedEpic => DoorLockedEpic,
        DungeonStep.DoorLockedDouble => DoorLockedDouble,
        DungeonStep.DoorHP => DoorHP,
        DungeonStep.DoorCurse => isLeft ? DoorCurseLeft : DoorCurseRight,
        DungeonStep.DoorMerchant => ShopSign,
        DungeonStep.BlessDoor => isLeft ? DoorBlessLeft : DoorBlessRight,
        DungeonStep.WheelOfFortuneDoor => DoorFortune,
        >= DungeonStep.HungryDoorWood and <= DungeonStep.HungryDoorHourglass => DoorHungry,
        >= DungeonStep.ChallengeDoor1 and <= DungeonStep.ChallengeDoor5 => DoorArena,
        DungeonStep.ChallengeDoorExit => DoorArenaExit,
        _ => null,
    };
}

/*
 * Plays what follows the answer to a choice of door: the way through it, or the rebound from one
 * that stays shut. Enter runs the animated TryEnter or the brief TryEnterShort, and then opens the
 * room or the death dialog. BounceOff ends in InitSwiper, which gives the choice back. Camera
 * moves go through Zoom, which drives the shared camera with a signed value, negative for the left
 * door and positive for the right. The run holds the outcome before these routines start, and they
 * read it to decide what to show.
 */
namespace KestroGames.Varnquist.View.Screens;

// The way through the chosen door, or into it.
public sealed partial class DungeonDoorsScreen
{
    const float WalkSeconds = 0.5f, HalfWalkSeconds = 1 / 6f, UnlockSeconds = 0.75f, BuffSeconds = 1.5f, TollSeconds = 1, PrizeSeconds = 1;
    const float LandscapeWalkScale = 3, PortraitWalkScale = 5;

    /// <summary>Shares of the way: where the player stops at a closed door, and where he meets a trap or the door itself.</summary>
    const float Doorstep = 0.5f, Threshold = 0.6f;

    /// <summary>Upright the camera aims at the middle of a door. Its lock lies nearer to the middle of the room.</summary>
    const float LockPart = 0.65f;

    bool IsAnimated => GameModel.Settings.EventAnimations;
    bool HasLostLife => Dungeons.HealthDiff < 0;
    bool HasReceivedBuff => Dungeons.LatestBuffType != DungeonBuffType.None;

    /// <param name="isLeaning">A swipe has brought the camera part of the way.</param>
    void Enter(DungeonDoorView door, bool wasLocked, bool isLeaning, Action openRoom)
    {
        // The player may have left and come back while the answer was on its way.
        DisallowInteraction();
        // A locked door that opened without costing a key leaves both counts equal, and nothing is
        // shown. With 3 keys before and 2 now, the difference passed on is -1.
        if (wasLocked && Dungeons.Keys != Dungeons.KeysLast)
        {
            DotTools.ShowKeys(center, Dungeons, Info, Dungeons.Keys - Dungeons.KeysLast, Vector2.Zero);
            UI.SetKeyValue(Dungeons.Keys, fx: true);
        }
        // The door views keep the steps they last showed, whatever the run holds by now, so the
        // choice is logged as the player saw it.
        LogSelection(door);
        Run(Steps());

        IEnumerable<Wait> Steps()
        {
            foreach (var wait in IsAnimated ? TryEnter(door, wasLocked, isLeaning) : TryEnterShort(door)) yield return wait;
            if (Dungeons.Status != DungeonStatus.Dead) openRoom();
            else
            {
                UI.SetPlayerDeath(Dungeons);
                DotTools.OpenDeathDialog();
            }
        }
    }

    IEnumerable<Wait> TryEnter(DungeonDoorView door, bool wasLocked, bool isLeaning)
    {
        // Must come before the first Zoom, which starts from the values set here.
        AimAt(door, isLeaning);
        if (wasLocked)
        {
            // Stops at half of the way. Walk later goes on from the same share, so the camera does
            // not jump.
            foreach (var wait in Zoom(door, 0, Doorstep, HalfWalkSeconds)) yield return wait;
            bool usedCrowbar = DotTools.WasBuffUsed(Dungeons, DungeonBuffType.Crowbar);
            if (DotSounds.PlayUnlockDoor(door.Step, usedCrowbar)) yield return Wait.Seconds(UnlockSeconds);
            foreach (var wait in ShowGiftOrToll(door)) yield return wait;
            // A toll that kills ends the way here with the door still shut, and Enter goes on to
            // the death dialog.
            if (door.Step == DungeonStep.DoorHP && Dungeons.Status == DungeonStatus.Dead) yield break;
            if (!usedCrowbar) DotSounds.PlayOpenDoor(door.Step);
            yield return Wait.For(door.Open(HalfWalkSeconds));
        }
        foreach (var wait in ShowWheelPrize(door)) yield return wait;
        var trap = Dungeons.DoorTrap.FirstOrDefault();
        // The fade is waited for, so the walk begins when the trap is gone.
        if (trap > DungeonTrap.None && DotTools.WasBuffUsed(Dungeons, DungeonBuffType.TrapDefuser)) yield return Wait.For(door.Disarm());
        foreach (var wait in Walk(door, fromDoorstep: wasLocked, () => Spring(trap, door))) yield return wait;
    }

    IEnumerable<Wait> TryEnterShort(DungeonDoorView door)
    {
        // This way has no unlocking step, so the sound of a life door that took its toll is played
        // here.
        if (door.Step == DungeonStep.DoorHP && HasLostLife) DotSounds.PlayUnlockDoor(door.Step, false);
        foreach (var wait in ShowGiftOrToll(door).Concat(ShowWheelPrize(door))) yield return wait;
        // ShowGiftOrToll has already shown the loss at a life door, and a second display would
        // repeat it.
        if (door.Step != DungeonStep.DoorHP && HasLostLife) UI.ShowHealthChange(Dungeons, showBorder: true, immediate: true);
    }

    /// <summary>Walks into a door that stays shut, and steps back.</summary>
    IEnumerable<Wait> BounceOff(DungeonDoorView door, bool isLeaning)
    {
        if (IsAnimated)
        {
            AimAt(door, isLeaning);
            if (ScreenManager.IsPortrait && DotTools.IsLockedDoor(door.Step))
            {
                // Comes after AimAt, which takes the unscaled target as the start of a leaning
                // camera. A target of 100 becomes 65, until AllowInteraction sets both anew.
                zoom.TargetLeft *= LockPart;
                zoom.TargetRight *= LockPart;
            }
            foreach (var wait in Walk(door, fromDoorstep: false, () => Refuse(door.Step))) yield return wait;
        }
        else Refuse(door.Step);
        // Needed with and without animation: StartEnterDoor has switched the choice off, and it
        // would stay off.
        InitSwiper(smooth: true);
    }

    // ---- the camera

    void AimAt(DungeonDoorView door, bool isLeaning)
    {
        zoom.TargetScale = ScreenManager.IsPortrait ? PortraitWalkScale : LandscapeWalkScale;
        // Without a swipe the start values from AllowInteraction stand: no start position and a
        // scale of 1.
        if (!isLeaning) return;
        zoom.StartPosition = door.IsLeft ? zoom.TargetLeft : zoom.TargetRight;
        zoom.StartScale = DotCamera.LeaningScale;
        zoom.AlphaCenter = zoom.AlphaEdge;
    }

    /// <summary>
    /// It has no yield of its own, so the sound starts at the call and not at the first step of the
    /// camera.
    /// </summary>
    IEnumerable<Wait> Walk(DungeonDoorView door, bool fromDoorstep, Action atThreshold)
    {
        SoundPlayer.LoadAndPlay("sounds/dot/door/door_walk", volume: Rand.Shared.Range(0.35f, 0.5f), singleInstance: true,
            pitch: Rand.Shared.Range(0.9f, 1.1f));
        return fromDoorstep ? Zoom(door, Doorstep, 1, HalfWalkSeconds, atThreshold) : Zoom(door, 0, 1, WalkSeconds, atThreshold);
    }

    /// <summary>
    /// The eased share is mapped between from and to and then given its sign: half of the stretch
    /// from Doorstep to 1 is 0.75, or -0.75 for the left door. The threshold is compared with the
    /// share before easing, so it counts along this stretch and not along the whole way. The action
    /// is cleared after its first call, since later steps lie beyond the threshold too.
    /// </summary>
    IEnumerable<Wait> Zoom(DungeonDoorView door, float from, float to, float seconds, Action? atThreshold = null) => Stepper.Over(seconds, share =>
    {
        zoom.DoUpdate((door.IsLeft ? -1 : 1) * float.Lerp(from, to, DotAnimations.SmoothStep(share)));
        if (share <= Threshold) return;
        atThreshold?.Invoke();
        atThreshold = null;
    });

    // ---- what a door does to the player

    IEnumerable<Wait> ShowGiftOrToll(DungeonDoorView door)
    {
        // The pattern binds before the &&, so all three doors need a received buff to get in here.
        if (door.Step is DungeonStep.BlessDoor or DungeonStep.WheelOfFortuneDoor or DungeonStep.DoorCurse && HasReceivedBuff)
        {
            UI.Run(UI.ShowReceivedBuff(Dungeons.LatestBuffType, Dungeons));
            UI.SetBuffBorder(Dungeons.LatestBuffType);
            yield return Wait.Seconds(BuffSeconds);
        }
        else if (door.Step == DungeonStep.DoorHP && HasLostLife)
        {
            UI.ShowHealthChange(Dungeons, showBorder: true, immediate: false);
            yield return Wait.Seconds(TollSeconds);
        }
    }

    IEnumerable<Wait> ShowWheelPrize(DungeonDoorView door)
    {
        // A wheel that gave a buff was dealt with in ShowGiftOrToll. A missing reward also ends
        // here, without the wait.
        if (door.Step != DungeonStep.WheelOfFortuneDoor || HasReceivedBuff || Dungeons.Reward is not var (type, amount)) yield break;
        switch (type)
        {
            case RewardType.Mushrooms:
                DotTools.Raise(center, amount.ToMushroomString());
                break;
            case RewardType.Gold:
                DotTools.ShowGold(center, amount);
                break;
            case RewardType.LuckyCoins:
                DotTools.ShowResourceLoot(center, Dungeons, Info, DungeonStep.LootLuckyCoins, amount);
                break;
            case RewardType.Hourglass:
                DotTools.ShowResourceLoot(center, Dungeons, Info, DungeonStep.LootHourglasses, amount);
                break;
        }
        yield return Wait.Seconds(PrizeSeconds);
    }

    /// <summary>A trap that has done nothing makes no sound.</summary>
    void Spring(DungeonTrap trap, DungeonDoorView door)
    {
        if (trap == DungeonTrap.None || (!HasReceivedBuff && !HasLostLife)) return;
        // A life door has shown the whole loss already.
        if (!HasReceivedBuff && door.Step != DungeonStep.DoorHP) UI.ShowHealthChange(Dungeons, showBorder: true, immediate: false);
        // Also reached when the trap gave a buff or stands at a life door. Then no loss is shown
        // here, but the trap is heard.
        SoundPlayer.LoadAndPlay(DotSounds.GetTrapSound(trap), singleInstance: true);
    }

    /// <summary>
    /// A door that is neither blocked nor locked gets the message about resources, with the sound
    /// of a locked door. The panel's text changes for the first two cases, and the warning about
    /// keys is for locked doors.
    /// </summary>
    void Refuse(DungeonStep door)
    {
        bool isBlocked = door == DungeonStep.Blocked;
        bool isLocked = DotTools.IsLockedDoor(door);
        DotTools.ShowRefusal(center, isBlocked ? "dot_enter_blocked" : isLocked ? "dot_enter_locked" : "create_units_insufficient_resources");
        SoundPlayer.LoadAndPlay(isBlocked ? "sounds/dot/door/door_blocked" : "sounds/dot/door/door_locked", singleInstance: true);
        if (isLocked) UI.WarnOfKeys();
        if (isBlocked || isLocked) UI.SetTextAfterDoorTry(Dungeons, isBlocked);
    }
}

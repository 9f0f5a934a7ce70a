/*
 * Shows the two doors, takes the player's choice and sends it as a command. The screen is either
 * choosing or not: InitSwiper brings the camera to rest and leads to AllowInteraction, which opens
 * the choice, and StartEnterDoor closes it before the command goes out. The answer leads on to
 * Enter or BounceOff, a failure back to InitSwiper. Meanwhile CatchUp compares the run with what
 * is shown, and refreshes the view or enters the dungeon anew.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The two doors between the rooms of the legendary dungeon. One is chosen by a click, an arrow key or a swipe.</summary>
public sealed partial class DungeonDoorsScreen : AVQScreen<DungeonDoorsScreenProperties>
{
    [Bound] RectTransform center = null!;
    [Bound] Image background = null!;
    [Bound] SwipeComponent swiper = null!;
    [Bound] DotCamera zoom = null!;
    [Bound] DungeonDoorView leftDoor = null!, rightDoor = null!;
    [Bound] TorchesComponent torches = null!;
    [Bound] DotEffectManager effectManager = null!;

    /// <summary>The cursor for the door under the pointer.</summary>
    DotIconType lastType;

    (IADungeonType Theme, int Room) shownPlace;
    /// <summary>
    /// The life the panel last showed, from which the next change is animated.
    /// </summary>
    long shownLife;

    public override ScreenType Type => ScreenType.DungeonDoors;
    public override NavigationSection NavigationSection => NavigationSection.LegendaryDungeonMain;
    public override bool ScaleUpInPortraitMode => true;
    public override bool DontSkipFloatingTextOnClose => true;
    public override string AmbientSound => DotSounds.GetAmbientSound(GameModel);
    public override float AmbientVolumeFactor => DotSounds.GetAmbientVolume(Dungeons);

    public override ContentIdentifier[] PreloadList
    {
        get
        {
            List<Type> sets = [typeof(DotDoorSprites)];
            // Special doors and traps have sprite sets of their own, loaded only when the run
            // holds one. DungeonDoorView.Show looks up the same sets.
            if (Dungeons.StepType.Contains(DungeonStep.Special)) sets.Add(typeof(DotDoorSpritesSpecial));
            if (Dungeons.DoorTrap.Any(trap => trap > DungeonTrap.None)) sets.Add(typeof(DotDoorTraps));
            return
            [
                RoomIdentifier, ContentIdentifierHelper.GetDOTSkeletonSprites(),
                .. sets.Select(ContentIdentifierHelper.GetIdentifier), .. DungeonUIPanel.PreloadList,
            ];
        }
    }

    Dungeons Dungeons => GameModel.Dungeons;
    ContentIdentifier RoomIdentifier => DotRoomSprites.GetContentIdentifier(Dungeons);
    /// <summary>
    /// The swiper's flag holds this state in landscape too, where the swiper itself is not enabled.
    /// </summary>
    bool IsChoosing => swiper.IsActive;

    static DungeonUIPanel UI => DungeonUIPanel.Instance;
    static DotInfo Info => DotData.Current.Info;

    // ---- opening

    public override void RegisterEvents()
    {
        // Changes may arrive at any moment, even during a walk, so CatchUp checks for itself
        // whether it may act.
        Follow(Dungeons, CatchUp);
        Follow(GameModel.Ressources, CatchUp);
        Follow(Dungeons, DotTools.LeaveIfOver);
    }

    public override void OnOpenScreen()
    {
        // A routine left from an earlier visit would go on moving the camera and could still open
        // its room.
        StopRoutines();
        DotPreloader.Preload(Dungeons.DungeonType);
        // The place, the life and the door graphics must be set before InitSwiper, because
        // AllowInteraction calls CatchUp, which compares them with the run.
        shownPlace = (Dungeons.DungeonType, Dungeons.Room);
        shownLife = Dungeons.SavePlayerHealth;
        OpenPanel();
        background.Sprite = ContentManager.GetContent<DotRoomSprites>(RoomIdentifier)?.DoorRoom;
        torches.Show(Info, Dungeons);
        UpdateDoorGraphics();
        swiper.Enabled = ScreenManager.IsPortrait;
        swiper.LeftAction = OnLeftClicked;
        swiper.RightAction = OnRightClicked;
        InitSwiper(smooth: false);
        // Comes after OpenPanel, which still asks which buffs and debuffs were used.
        Dungeons.ResetUsedBuffs();
        effectManager.ShowEffects(GameModel, Dungeons.DungeonType, Dungeons.Level, Dungeons.Look, DotRoomCategory.Doors);
    }

    public override void OnUnfocusScreen() => OnExit();

    public override void OnCloseScreen()
    {
        if (screenManager.CurrentScreenType is not (ScreenType.DungeonRoom or ScreenType.DotOverview)) SoundPlayer.ForceStopOneShotSounds();
        DisallowInteraction();
        // Clears lastType as well, so that the next opening does not bring back an old arrow.
        OnExit();
        UI.SetDamageBorder(0);
        UI.ClosePanel();
    }

    void OpenPanel()
    {
        UI.OpenPanel();
        UI.Swiper = swiper;
        UI.OnRoomEnter(Dungeons.Room, Dungeons.RoomsTotal, isDoorScreen: true, Dungeons.Keys);
        UI.UpdateBuffs(Dungeons.Buffs, Dungeons.Debuffs);
        UI.SetText(Dungeons, isDoorRoom: true, Properties.IsRespawn);
        UI.UpdateLife(Dungeons, immediate: !Properties.OpenedFromInteraction);
        // What follows shows effects of the room just played, which have no place when the screen
        // is opened in another way.
        if (!Properties.OpenedFromInteraction) return;
        if (DotTools.WasDebuffUsed(Dungeons, DungeonBuffType.Poisoned)) UI.SetPoisonBorder(1, highlightBuff: true);
        if (DotTools.WasBuffUsed(Dungeons, DungeonBuffType.HealOverTime)) UI.ShowHealOverTime();
    }

    void UpdateDoorGraphics()
    {
        var tint = Info.GetDungeonLevelColor(Dungeons.Level, Dungeons.Look);
        leftDoor.Show(Dungeons, tint);
        rightDoor.Show(Dungeons, tint);
    }

    /// <summary>Follows the run if it has changed behind the player's back, as when the answer to his choice was lost.</summary>
    void CatchUp()
    {
        // While a choice is under way the run may already be ahead of the picture. Acting on that
        // would break into the walk, so such changes wait for AllowInteraction.
        if (!IsChoosing || screenManager.CurrentScreen != this || Dungeons.DungeonType == IADungeonType.None) return;
        bool isSamePlace = Dungeons.Status == DungeonStatus.Decision && shownPlace == (Dungeons.DungeonType, Dungeons.Room);
        // If room 4 is shown and the run stands in room 5, or if one door differs, refreshing is
        // not enough and the dungeon is entered again.
        if (!isSamePlace || !leftDoor.Shows(Dungeons) || !rightDoor.Shows(Dungeons))
        {
            new EnterDungeonAction(false, false).TryExecute();
            return;
        }
        UpdateDoorGraphics();
        UI.SetKeyValue(Dungeons.Keys, fx: true);
        UI.UpdateBuffs(Dungeons.Buffs, Dungeons.Debuffs);
        // With 800 shown and 650 in the run, the bar moves from 800 to 650. Equal values leave it
        // alone.
        if (shownLife != Dungeons.SavePlayerHealth) UI.UpdateLife(Dungeons, immediate: false, shownLife, Dungeons.SavePlayerHealth);
        shownLife = Dungeons.SavePlayerHealth;
    }

    // ---- choosing

    public void OnEnterLeft() => PointAt(DotIconType.ArrowLeft);
    public void OnEnterRight() => PointAt(DotIconType.ArrowRight);
    public void OnExit() => PointAt(DotIconType.None);

    public void OnLeftClicked() => StartEnterDoor(leftDoor);
    public void OnRightClicked() => StartEnterDoor(rightDoor);

    public override void HandleKeyInput()
    {
        if (!InputHandler.ListenToKeys(this)) return;
        if (Input.WentUp(Key.Left)) OnLeftClicked();
        else if (Input.WentUp(Key.Right)) OnRightClicked();
    }

    void PointAt(DotIconType icon)
    {
        // Kept even while no choice is possible, so that AllowInteraction can restore the arrow if
        // the pointer still rests on a door.
        lastType = icon;
        UI.Cursor.SetIcon(IsChoosing ? icon : DotIconType.None);
    }

    /// <summary>Brings the camera to rest, and then lets the player choose.</summary>
    void InitSwiper(bool smooth)
    {
        swiper.Reset(smooth);
        // Set before the reset, so that it is in place whenever the camera comes to rest.
        zoom.AfterResetAction = AllowInteraction;
        zoom.Reset(smooth);
    }

    /// <summary>
    /// Undoes what AimAt and BounceOff did to the camera, so a new field changed there must be
    /// restored here.
    /// </summary>
    void AllowInteraction()
    {
        zoom.AlphaCenter = DotCamera.AlphaCenterDefault;
        zoom.AlphaEdge = DotCamera.AlphaEdgeDefault;
        zoom.LeftFade = zoom.RightFade = zoom.Scale = true;
        zoom.StartPosition = null;
        zoom.StartScale = 1;
        zoom.TargetScale = DotCamera.LeaningScale;
        zoom.TargetLeft = Info.DoorRoomLeftZoomPoint;
        zoom.TargetRight = Info.DoorRoomRightZoomPoint;
        swiper.ValueChangedAction = zoom.DoUpdate;
        swiper.IsActive = true;
        UI.SetMapButtonInteractable(true);
        UI.SetOptions(DotIconType.ArrowLeft, DotIconType.ArrowRight);
        PointAt(lastType);
        // Makes up for changes that CatchUp passed over during the walk, and so must follow the
        // switching on of the swiper.
        if (Visible) CatchUp();
    }

    void DisallowInteraction()
    {
        // Detached so that the swiper no longer moves the camera, which the walk is about to take
        // over.
        swiper.ValueChangedAction = null;
        swiper.IsActive = false;
        UI.SetMapButtonInteractable(false);
        UI.SetOptions(DotIconType.None, DotIconType.None);
        // Set directly and not through PointAt, which would forget the door under the pointer.
        UI.Cursor.SetIcon(DotIconType.None);
    }

    void StartEnterDoor(DungeonDoorView door)
    {
        // Where catching up has failed, a click tries it again.
        if (Dungeons.Status != DungeonStatus.Decision) CatchUp();
        if (!IsChoosing || Dungeons.Status != DungeonStatus.Decision) return;
        DisallowInteraction();
        UI.HideTutorial();
        // Read before the swiper is reset below, which ends the swipe.
        bool isLeaning = swiper.Value != 0;
        new EnterDungeonRoomCommand(door.IsLeft ? DungeonDoor.Left : DungeonDoor.Right)
        {
            AfterCommandAction = (wentThrough, wasLocked, _, openRoom) =>
            {
                // An answer that finds the screen closed is dropped, and OnOpenScreen builds the
                // picture from the run.
                if (!Visible) return;
                if (wentThrough) Enter(door, wasLocked, isLeaning, openRoom!);
                else Run(BounceOff(door, isLeaning));
            },
            FailedAction = () =>
            {
                if (Visible) InitSwiper(smooth: true);
            },
        }.Execute();
        swiper.Reset(smooth: false);
    }

    /// <summary>Tells the statistics which door was preferred to which.</summary>
    void LogSelection(DungeonDoorView chosen)
    {
        // Puts the door with the lower step first, so that a pair gets the same name whichever way
        // round it hangs: steps 3 and 7 are logged in that order from either side. Equal steps
        // keep the left one first, as does a pair for which DotTools.Any returns true.
        bool isLeftFirst = DotTools.Any(leftDoor.Step, rightDoor.Step, DungeonStep.Special) || rightDoor.Step >= leftDoor.Step;
        var (first, second) = isLeftFirst ? (leftDoor, rightDoor) : (rightDoor, leftDoor);
        VQAnalytics.NewDesignEvent($"dot:doors:{first.EventName}_{second.EventName}:{chosen.EventName}");
    }
}

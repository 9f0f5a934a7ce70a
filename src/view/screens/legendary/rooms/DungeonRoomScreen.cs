/*
 * Runs a visit to a dungeon room from loading to closing. DoPreloadAssets picks the room for the
 * run's first step, OnOpenScreen dresses the scene while input is shut, and OnAfterOpenedScreen
 * starts the room, which opens the choices or takes up what is pending. EndVisit stops a visit, on
 * closing or on opening anew, and raises the counter by which late answers are told apart. Room
 * objects are reused, so their state has to be cleared at each entry.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>One room of a run through the legendary dungeon. It sets the scene and takes the player's choice; the <see cref="CurrentRoom"/> plays it.</summary>
public sealed partial class DungeonRoomScreen : AVQScreen<DungeonRoomScreenProperties>
{
    /// <summary>
    /// Filled on demand by Room. The objects stay here between visits, so their fields keep what
    /// the last visit left in them.
    /// </summary>
    readonly List<ADungeonRoom> rooms = [];

    [Bound] RectTransform content = null!;
    [Bound] DotEffectManager effectManager = null!;
    [Bound] DungeonRoomFire fire = null!;

    public static Vector2 ContentSizeLandscape => new(3000, 2100);
    public static Vector2 ContentSizePortrait => new(2000, 1400);
    /// <summary>
    /// Both axes come to two thirds, 2000 / 3000 and 1400 / 2100, so points laid out for landscape
    /// shrink without distortion.
    /// </summary>
    public static Vector2 PortraitContentSizeMultiplier => ContentSizePortrait / ContentSizeLandscape;

    /// <summary>Null where the run's first step is no room that the game knows.</summary>
    public ADungeonRoom? CurrentRoom { get; private set; }

    [Bound] public RoomScenery Scenery { get; private set; } = null!;
    [Bound] public DungeonRoomFight Fight { get; private set; } = null!;
    [Bound] public DotCamera Zoom { get; private set; } = null!;
    [Bound] public DungeonMerchantDialog MerchantDialog { get; private set; } = null!;
    [Bound] public DungeonRPSDialog RpsDialog { get; private set; } = null!;

    /// <summary>Where loot floats up.</summary>
    [Bound] public RectTransform Center { get; private set; } = null!;

    public override ScreenType Type => ScreenType.DungeonRoom;
    public override NavigationSection NavigationSection => NavigationSection.LegendaryDungeonMain;
    public override bool ScaleUpInPortraitMode => true;
    public override bool DontSkipFloatingTextOnClose => true;
    public override string AmbientSound => DotSounds.GetAmbientSound(GameModel);
    public override float AmbientVolumeFactor => DotSounds.GetAmbientVolume(Dungeons);

    /// <summary>
    /// Depends on CurrentRoom, so the room must be chosen before this is read. With no known room
    /// only the shared content is named.
    /// </summary>
    public override ContentIdentifier[] PreloadList =>
        [RoomIdentifier, .. DungeonUIPanel.PreloadList, .. CurrentRoom?.Content ?? [], FightSprites.FightSpritesID];

    static DungeonUIPanel Panel => DungeonUIPanel.Instance;

    Dungeons Dungeons => GameModel.Dungeons;

    ContentIdentifier RoomIdentifier => DotRoomSprites.GetContentIdentifier(Dungeons);

    /// <summary>A trap's curse flies into its slot only when the room has opened. Doors that deal in blessings and curses have shown theirs.</summary>
    bool IsCurseStillToShow => Properties.OpenedFromInteraction && Dungeons.LatestBuffType != DungeonBuffType.None
        && Properties.DoorType is not (DungeonStep.DoorCurse or DungeonStep.BlessDoor or DungeonStep.WheelOfFortuneDoor);

    /// <summary>
    /// Goes by the trap on the door, where IsCurseStillToShow goes by the door's kind. This one
    /// decides whether the curse is animated after opening; the other decides whether the panel
    /// first shows the debuffs from before it.
    /// </summary>
    bool WasCursedByTrap => Properties.OpenedFromInteraction && Dungeons.LatestBuffType != DungeonBuffType.None
        && Dungeons.DoorTrap.FirstOrDefault() != DungeonTrap.None && !DotTools.WasBuffUsed(Dungeons, DungeonBuffType.TrapDefuser);

    public override void DoPreloadAssets()
    {
        // The screen may be opened anew while it is shown.
        if (Visible) EndVisit();
        // Must precede the base call: until then PreloadList would name the content of the room
        // before.
        CreateRoom(Dungeons.FirstStep());
        base.DoPreloadAssets();
    }

    public override void RegisterEvents()
    {
        Follow(Dungeons, DotTools.LeaveIfOver);
        // Keeps an open room in step with the run: it may lead out of the room, or catch up when
        // the run no longer matches what was shown.
        Follow(Dungeons, UpdateRoom);
    }

    public override void OnOpenScreen()
    {
        DotPreloader.Preload(Dungeons.DungeonType);
        content.SetSize(ScreenManager.IsPortrait ? ContentSizePortrait : ContentSizeLandscape);
        OpenPanel();
        Fight.Init(GameModel);
        Scenery.Clear();
        // Has to come before Start. A hasEnded left over from the last visit would keep EndRoom
        // from leading on to the next step.
        CurrentRoom?.OnEnterRoom();
        CurrentRoom?.SetBackground(ContentManager.GetContent<DotRoomSprites>(RoomIdentifier)!);
        Scenery.SetInterior(Dungeons);
        // The hole's cellar is the same in every theme, and has torches of its own.
        if (CurrentRoom is HoleRoom) PutOutLights();
        else LightUp();
        // Swipes count in portrait only. OffersChoices reads IsActive and not Enabled, so clicks
        // and keys still work in landscape.
        swiper.Enabled = ScreenManager.IsPortrait;
        swiper.LeftAction = OnInteractionClicked;
        swiper.RightAction = OnNoInteractionClicked;
        // Nothing can be chosen while the screen opens; the room's Start lets the choices in.
        DisallowInteraction();
        Zoom.ResetToSwipeMode();
        // The state the picture was built from. UpdateRoom compares the run with it while choices
        // are offered, and catches up if they differ.
        shown = Situation.Of(Dungeons);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (WasCursedByTrap)
        {
            // The room's Start below does not wait for this to finish.
            Run(Panel.ShowReceivedBuff(Dungeons.LatestBuffType, Dungeons));
            Panel.SetBuffBorder(Dungeons.LatestBuffType);
        }
        CurrentRoom?.Start();
        // Stays after the check of WasCursedByTrap, which asks whether the trap defuser was used.
        Dungeons.ResetUsedBuffs();
    }

    public override void OnRefocusScreen()
    {
        swiper.Reset(true);
        CurrentRoom?.RenewOffer();
    }

    public override void OnCloseScreen()
    {
        // One-shot sounds may ring on into the doors or the overview; any other screen cuts them
        // short.
        if (screenManager.CurrentScreenType is not (ScreenType.DungeonDoors or ScreenType.DotOverview)) SoundPlayer.ForceStopOneShotSounds();
        EndVisit();
        Panel.SetDamageBorder(0);
        Panel.ClosePanel();
        // An answer that is still on its way moves the run on by itself.
        if (!Dungeons.PendingItemsLeft && awaitedAnswers == 0) DotInteractions.FinishRoomInteraction(GameModel, this);
    }

    /// <summary>The torches, and with them their glow and whatever else the theme spreads over the room.</summary>
    public void PutOutLights()
    {
        fire.TurnOff();
        effectManager.ReturnAllEffectsToPool();
    }

    void LightUp()
    {
        fire.Setup(DotData.Current.Info, Dungeons.DungeonType, Dungeons.Level, Dungeons.Look);
        fire.Set(Dungeons.FirstStep(), Dungeons.DungeonType, Dungeons.Level);
        effectManager.ShowEffects(GameModel, Dungeons.DungeonType, Dungeons.Level, Dungeons.Look, DotTools.GetRoomCategory(Dungeons.FirstStep()));
    }

    void OpenPanel()
    {
        Panel.OpenPanel();
        Panel.Swiper = swiper;
        Panel.OnRoomEnter(Dungeons.Room, Dungeons.RoomsTotal, false, Dungeons.Keys);
        Panel.SetText(Dungeons, false, false);
        // The bar may have been counting down a trap's wound when the doors closed.
        Panel.UpdateLife(Dungeons, immediate: true);
        // While a curse waits for its flight, the panel gets the debuffs from before it, or the
        // slot would give it away early.
        Panel.UpdateBuffs(Dungeons.Buffs, IsCurseStillToShow ? Dungeons.PreviousDebuffs : Dungeons.Debuffs);
    }

    /// <summary>Stops whatever the room is playing or waiting for.</summary>
    void EndVisit()
    {
        if (CurrentRoom is not { } room) return;
        // SendInRoom notes this number when it sends. A request sent at visit 3 and answered at
        // visit 4 runs neither callback, though it is still taken off awaitedAnswers.
        visit++;
        // Scenes stop before the messages are released below, so none of them can go on and hold
        // the counters again.
        StopRoutines();
        // A glide begun by ReturnToChoices would otherwise offer choices again when it ended,
        // after the visit was over.
        Zoom.AfterResetAction = null;
        DisallowInteraction();
        room.OnLeft();
        // An interrupted scene no longer reaches its own EndScene, so the counters it held are let
        // go here.
        ReleaseMessages();
    }

    void CreateRoom(DungeonStep step)
    {
        // Named steps are tried before the HasMonster test, so that arm catches only monsters
        // without a room listed above it.
        CurrentRoom = step switch
        {
            DungeonStep.Monster or DungeonStep.MonsterWeak or DungeonStep.MonsterStrong => Room(() => new MonsterRoom(this)),
            DungeonStep.MiniBoss or DungeonStep.Boss => Room(() => new BossRoom(this)),
            DungeonStep.Container => Room(() => new ContainerRoom(this)),
            DungeonStep.Empty => Room(() => new EmptyRoom(this)),
            DungeonStep.Special_Life_Fountain or DungeonStep.Special_Narrator or DungeonStep.Special_Rainbow => Room(() => new HealthRoom(this)),
            DungeonStep.Special_Hole => Room(() => new HoleRoom(this)),
            DungeonStep.Special_Rocks or DungeonStep.Special_Wood or DungeonStep.Special_Souls or DungeonStep.Special_Arcane =>
                Room(() => new ResourceRoom(this)),
            DungeonStep.Special_Lava => Room(() => new LavaRoom(this)),
            DungeonStep.Special_Water => Room(() => new WaterRoom(this)),
            DungeonStep.Special_Wishing_Well or DungeonStep.Special_Sewer or DungeonStep.Special_Changing_Room or DungeonStep.Special_Grave
                or DungeonStep.Special_Auction => Room(() => new LootRoom(this)),
            DungeonStep.Special_Rock_Paper_Scissors => Room(() => new RPSRoom(this)),
            DungeonStep.Special_Merchant or DungeonStep.Special_DebuffMerchant => Room(() => new MerchantRoom(this)),
            DungeonStep.Special_Wheel => Room(() => new WheelRoom(this)),
            DungeonStep.Special_Spider => Room(() => new SpiderRoom(this)),
            _ when DotTools.HasMonster(step) => Room(() => new SpecialMonsterRoom(this)),
            _ => null,
        };
        // One class may serve several kinds, as HealthRoom serves three, so the kind is set anew
        // each time. With null the screen still opens, but AllowInteraction returns at once and no
        // choice is offered.
        if (CurrentRoom != null) CurrentRoom.Type = step;
        else Log.Warning($"CurrentRoom has not been set. CurrentRoomType was: {step}");
    }

    /// <summary>The one room of exactly that class.</summary>
    ADungeonRoom Room<T>(Func<T> make) where T : ADungeonRoom
    {
        // Compares the exact type, since a test with "is" would accept a subclass as well. A
        // MonsterStrong step after a Monster step gets the same MonsterRoom back, and make is not
        // called.
        if (rooms.Find(room => room.GetType() == typeof(T)) is { } known) return known;
        rooms.Add(make());
        return rooms[^1];
    }
}

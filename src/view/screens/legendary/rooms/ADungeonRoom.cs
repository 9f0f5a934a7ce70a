using static KestroGames.Varnquist.View.Components.DungeonRoomZoomPointsHelper;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>A kind of room: it sends the player's choice, plays what the answer brought, and leaves. One object serves every visit.</summary>
public abstract partial class ADungeonRoom(DungeonRoomScreen screen)
{
    /// <summary>The camera's scale and seconds on its way out of a room.</summary>
    protected const float ExitScale = 5, ExitSeconds = 0.5f;

    /// <summary>The time to read a number that has floated up.</summary>
    protected const float Beat = 0.5f;

    const float LeaningSeconds = 0.5f, ShortPause = 0.2f;

    bool hasEnded;

    public DungeonStep Type { get; set; }
    public bool DeathHandled { get; private set; }

    /// <summary>There is only one way on, which every input takes.</summary>
    public virtual bool HasUpArrowInteraction => false;

    /// <summary>What must be loaded before the room shows.</summary>
    public virtual IEnumerable<ContentIdentifier> Content => [SpecialIdentifier];

    // While one of these is set, a scene has still to tell what the run already knows.
    protected bool IsFighting { get; set; }
    protected bool IsFleeing { get; set; }
    protected bool WasOpened { get; set; }
    protected bool DoingPassThrough { get; set; }

    protected static DungeonUIPanel Panel => DungeonUIPanel.Instance;
    protected static DotInfo Info => DotData.Current.Info;

    protected DungeonRoomScreen Screen => screen;
    protected RoomScenery Scenery => screen.Scenery;
    protected DotCamera Camera => screen.Zoom;
    protected Dungeons Dungeons => screen.GameModel.Dungeons;
    protected bool IsAnimated => screen.GameModel.Settings.EventAnimations;

    /// <summary>The first step's value chooses among several sets of pictures.</summary>
    protected virtual bool HasVariants => false;

    protected DotSpecialRoomSprites SpecialSprites => ContentManager.GetContent<DotSpecialRoomSprites>(SpecialIdentifier)!;

    protected ContentIdentifier SpecialIdentifier =>
        DotSpecialRoomSprites.GetContentIdentifier(Type, HasVariants ? Dungeons.FirstStepValue().ToString(CultureInfo.InvariantCulture) : "");

    public abstract void SetBackground(DotRoomSprites roomSprites);

    /// <summary>The left choice, or the only one.</summary>
    public abstract void OnInteract();

    /// <summary>The right choice.</summary>
    public virtual void OnIgnore() { }

    public void OnEnterRoom() => hasEnded = isHandingOut = DeathHandled = IsFighting = IsFleeing = DoingPassThrough = WasOpened = false;

    /// <summary>The room is on the screen, and takes up the run where it stands.</summary>
    public virtual void Start()
    {
        if (Dungeons.PendingItemsLeft && !Dungeons.IsLastRoom) HandOutItems(animate: false);
        else if (!EndRoom(Dungeons.Status)) screen.AllowInteraction();
    }

    /// <summary>The visit is over, finished or not.</summary>
    public virtual void OnLeft() { }

    /// <summary>Leads out of the room if that status means the end of it, and no scene is in the way.</summary>
    public bool EndRoom(DungeonStatus status)
    {
        switch (status)
        {
            case DungeonStatus.Decision when DoingPassThrough:
                return true;
            case DungeonStatus.Decision:
            case DungeonStatus.DungeonCompleted when !IsFighting:
                bool leadsOn = !hasEnded && screen.Visible;
                hasEnded = true;
                if (leadsOn) new EnterDungeonAction(false, status == DungeonStatus.Decision).Execute();
                return true;
            case DungeonStatus.Dead when !IsFighting && !IsFleeing && !WasOpened:
                if (!DeathHandled) HandleDeath();
                return true;
            default:
                return false;
        }
    }

    /// <summary>Nothing is left to tell: the counters and the run's status may have their say.</summary>
    public void EndScene()
    {
        IsFighting = IsFleeing = WasOpened = DoingPassThrough = false;
        screen.ReleaseMessages();
    }

    /// <summary>A request has failed: the player chooses again.</summary>
    public void OnError()
    {
        EndScene();
        screen.ReturnToChoices();
    }

    protected abstract void LeaveRoom();

    protected static void Play(string sound, float volume = 1, bool restart = false, float pitch = 1) =>
        SoundPlayer.LoadAndPlay($"sounds/{sound}", SoundType.Effect, volume, singleInstance: true, restart, pitch);

    /// <summary>Starts a part of a scene, and gives the wait for its end.</summary>
    protected Wait Await(IEnumerable<Wait> steps) => Wait.For(screen.Run(steps));

    protected void Send(DungeonInteractionType interaction, Action succeeded) => screen.SendInRoom(new DungeonInteractRequest(interaction), succeeded);

    /// <summary>Keeps the counters still and a death untold until the scene has led up to them.</summary>
    protected void BeginSuspense()
    {
        IsFighting = true;
        screen.HoldMessages();
    }

    protected void ShowLife() => Panel.ShowHealthChange(Dungeons, true, false);

    /// <summary>Lets the blessing or mishap that the last answer brought, if any, fly into its slot.</summary>
    protected IEnumerable<Wait> ShowLatestBuff() => Panel.ShowReceivedBuff(Dungeons.LatestBuffType, Dungeons);

    /// <summary>Plays a scene after the camera has leant towards it, unless a swipe has done that.</summary>
    protected void PlayAt(Vector2 zoomPoint, IEnumerable<Wait> scene, bool alphaFade = true) =>
        screen.Run(IsAnimated && !screen.WasSwiped ? StartLandscapeZoom(zoomPoint, alphaFade).Concat(scene) : scene);

    /// <summary>Moves the camera between two of its values, gently at both ends.</summary>
    protected IEnumerable<Wait> MoveCamera(float from, float to, float seconds) =>
        Stepper.Over(seconds, share => Camera.DoUpdate(float.Lerp(from, to, DotAnimations.SmoothStep(share))));

    /// <summary>Aims the camera from its rest at a point, which it reaches at the value -1.</summary>
    protected void AimCamera(Vector2 zoomPoint, float scale, bool alphaFade)
    {
        Camera.StartPosition = null;
        Camera.TargetLeft = zoomPoint;
        Camera.Scale = true;
        Camera.StartScale = 1;
        Camera.TargetScale = scale;
        Camera.AlphaCenter = 1;
        Camera.AlphaEdge = alphaFade ? DotCamera.AlphaEdgeDefault : 1;
    }

    /// <summary>Passes by what the room offers.</summary>
    protected void StartIgnore(DungeonInteractionType interaction, Vector2 turn, Vector2 exit) => Send(interaction, () =>
    {
        if (Dungeons.Status == DungeonStatus.RoomCompleted) PlayAt(turn, Ignore(exit, turn));
        else if (!EndRoom(Dungeons.Status)) OnError();
    });

    /// <summary>Walks out of the room, after which the run goes on.</summary>
    protected void StartEndRoomZoom(Vector2 zoomTarget, Vector2? zoomStart, float startScale = DotCamera.LeaningScale,
        float targetScale = ExitScale, float duration = ExitSeconds) =>
        screen.Run(EndRoomZoom(zoomTarget, zoomStart, targetScale, startScale, duration, zoomDelay: 0));

    /// <summary>Walks out of a room with one choice, towards which only a swipe has leant.</summary>
    protected void WalkThrough(Vector2 exit)
    {
        if (screen.WasSwiped) StartEndRoomZoom(exit, exit);
        else StartEndRoomZoom(exit, Center, startScale: 1);
    }

    void HandleDeath()
    {
        DeathHandled = true;
        Panel.SetPlayerDeath(Dungeons);
        DotTools.OpenDeathDialog();
    }

    IEnumerable<Wait> StartLandscapeZoom(Vector2 zoomPoint, bool alphaFade)
    {
        AimCamera(zoomPoint, DotCamera.LeaningScale, alphaFade);
        yield return Await(MoveCamera(0, -1, LeaningSeconds));
        Camera.StartPosition = zoomPoint;
        Camera.StartScale = DotCamera.LeaningScale;
    }

    IEnumerable<Wait> Ignore(Vector2 zoomTarget, Vector2 zoomStart)
    {
        Panel.ShowHealthChange(Dungeons, false, false);
        Play("dot/door/door_walk", Rand.Shared.Range(0.5f, 0.75f), pitch: Rand.Shared.Range(0.9f, 1.1f));
        yield return Await(EndRoomZoom(zoomTarget, zoomStart, ExitScale, DotCamera.LeaningScale, ExitSeconds, ShortPause));
    }

    IEnumerable<Wait> EndRoomZoom(Vector2 zoomTarget, Vector2? zoomStart, float targetScale, float startScale, float duration, float zoomDelay)
    {
        DoingPassThrough = true;
        yield return Wait.Seconds(IsAnimated ? zoomDelay : ShortPause);
        if (IsAnimated) yield return Await(Camera.ZoomTo(zoomTarget, duration, zoomStart, false, targetScale, startScale));
        screen.SendProceed();
    }
}

/*
 * Dresses the town's event portal for its state: locked, nothing running, opening soon or open.
 * Each state method ends in ShowPortal, which sets the pin, the time bar and the timer plate,
 * picks a Look, places the vortex and starts loading the gate's pictures. Load finishes in a
 * callback, and the field shown tells it whether its Look is still wanted. Opening goes through
 * OpenPortalCommand, which leads to the section that overrides the Events button.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The portal of the town: leads to the event that runs, and looks like it.</summary>
public sealed class TownEventButton : TownNavigationButton
{
    /// <summary>How an event's gate is put together. Places are shares of the portal's square, as left, bottom, right and top.</summary>
    /// <param name="Vortex">Where the vortex stands, and in which material.</param>
    sealed record Look(Func<ContentIdentifier> Sprites, Vector4 Gate, Vector4? Special = null,
        (Vector4 Place, Vector3 Angles, Material Material)? Vortex = null);

    const float SoonBarTilt = 16.8f;

    static readonly Vector2 barOnPlate = new(0, -74), barOnGate = new(0, 110);
    static readonly Vector4 platform = new(0.041f, 0.11f, 0.966f, 0.615f), whole = new(0, 0, 1, 1);

    static readonly Look noEvent = new(DefaultTownPortalSprites.GetDefaultPortalIdentifier, platform, new Vector4(0.092f, 0.145f, 0.842f, 0.516f));
    static readonly Look opensSoon = new(EventTownPortalSprites.GetOpenSoonIdentifier, platform, new Vector4(0.176f, 0.139f, 0.825f, 0.859f));

    /// <summary>
    /// The legendary dungeon's identifier stands in a lambda because its theme can differ each time
    /// it is loaded, while the materials are read once, when this table is built.
    /// </summary>
    static readonly Dictionary<NavigationSection, Look> events = new()
    {
        [NavigationSection.GuildTournament] = new(EventTownPortalSprites.GetGTIdentifier, platform, new Vector4(0.249f, 0.282f, 0.789f, 0.828f),
            (new(0.008f, 0.576f, 0.994f, 1.322f), new(120, 0, 0), MaterialProvider.PortalGT)),
        [NavigationSection.LegendaryDungeon] = new(() => EventTownPortalSprites.GetDotIdentifier(GameModel.Dungeons.DungeonType), whole,
            Vortex: (new(0.233f, 0.222f, 0.78f, 0.87f), default, MaterialProvider.PortalDot)),
        [NavigationSection.TravelingDungeon] = new(EventTownPortalSprites.GetTravelingDungeonIdentifier, new(0.063f, 0.125f, 0.938f, 1),
            Vortex: (new(0.292f, 0.351f, 0.706f, 0.861f), new(45, -15, 0), MaterialProvider.PortalTravelingDungeon)),
        [NavigationSection.Circus] = new(EventTownPortalSprites.GetCircusIdentifier, new(0, 0.135f, 0.987f, 0.925f)),
        [NavigationSection.WorldBoss] = new(EventTownPortalSprites.GetWorldBossIdentifier, new(0.005f, 0.095f, 1.025f, 0.923f)),
    };

    [Bound] Image portalSpecialImage = null!;
    [Bound] SpriteFrameAnimation demonPortal = null!;
    [Bound] Image timerImage = null!;

    /// <summary>
    /// The look asked for last; callbacks of Load compare theirs with it.
    /// </summary>
    Look shown = noEvent;

    bool IsOpenSoon => ButtonState.HasFlag(NavigationButtonState.EventOpensSoon);
    bool IsEventRunning => NavigationButtonData.EventOverrideSection != NavigationSection.None;

    /// <summary>What stands on the gate and what swirls in it are parts of it.</summary>
    protected override void OnStart()
    {
        base.OnStart();
        // Pointer events on both parts are sent to the button they belong to. Each needs a
        // PointerEventTransmitter, or this fails at the start.
        foreach (var part in (Component[])[portalSpecialImage, demonPortal]) part.Get<PointerEventTransmitter>()!.FixedTarget = KestroButton.Object;
    }

    [Opens(NavigationSection.Events)]
    static ACommand OpenRunningEvent() => new OpenPortalCommand();

    protected override void StandOnGround() { }

    protected override void ShowLockedState()
    {
        base.ShowLockedState();
        // A locked portal still shows which event runs and, if one does, its time.
        ShowPortal(isClosed: false, hasBar: IsEventRunning);
    }

    /// <summary>Nothing comes through: there is only a ruin to look at.</summary>
    protected override void ShowNormalState()
    {
        Interactable = false;
        SetLockActive(false);
        SetTooltip();
        ShowSubState();
        SetBuildingLocked(false);
        ShowPortal(isClosed: true, hasBar: false);
    }

    protected override void ShowEventOpen()
    {
        base.ShowEventOpen();
        // An event can be open while the building itself is still locked, so the tint follows
        // IsLocked.
        SetBuildingLocked(IsLocked);
        ShowPortal(isClosed: false, hasBar: true);
    }

    protected override void ShowEventOpensSoon()
    {
        base.ShowEventOpensSoon();
        SetBuildingLocked(false);
        ShowPortal(isClosed: false, hasBar: true);
    }

    public override void SetBuildingLocked(bool locked)
    {
        base.SetBuildingLocked(locked);
        // The base class does not know these two images, so they take their tint here.
        portalSpecialImage.Color = timerImage.Color = locked ? DisabledColor : EnabledColor;
    }

    /// <summary>Also when the town's time of day changes.</summary>
    public void ShowPortal(bool isClosed, bool hasBar)
    {
        // A closed portal hides its pin and lets the pointer through, so nothing invisible can be
        // hit.
        pin.Alpha = isClosed ? 0 : 1;
        pin.BlocksPointer = !isClosed;
        SetTitleText();
        ShowBar(hasBar);
        timerImage.Object.Active = hasBar && !IsOpenSoon;
        // An event that opens soon wins over the overriding section. None, like a section without
        // an entry, falls back to noEvent.
        var look = IsOpenSoon ? opensSoon : events.GetValueOrDefault(NavigationButtonData.EventOverrideSection, noEvent);
        ShowVortex(look);
        // The field is set before Load runs, so the check in its callback passes even if the
        // content is there at once.
        Load(shown = look);
    }

    /// <summary>The time until an event opens hangs askew on the gate, on a ground of its own; any other lies on the plate below.</summary>
    void ShowBar(bool hasBar)
    {
        if (eventBar == null) return;
        eventBar.Object.Active = hasBar;
        eventBar.Rect.AnchoredPosition = IsOpenSoon ? barOnGate : barOnPlate;
        eventBar.Rect.LocalAngles = new(0, 0, IsOpenSoon ? SoonBarTilt : 0);
        if (eventBar.Background is { } ground) ground.Object.Active = IsOpenSoon;
    }

    void ShowVortex(Look look)
    {
        bool isOpen = ButtonState.HasFlag(NavigationButtonState.EventOpen) && !IsLocked;
        // Circus and WorldBoss have no vortex in their look, so it stays off for them even when
        // open.
        demonPortal.Object.Active = isOpen && look.Vortex != null;
        if (!isOpen || look.Vortex is not { } vortex) return;
        // Frames that are already there are kept for later looks; only place, angles and material
        // change with each.
        if (!demonPortal.HasAnimationSprites && ContentManager.GetContent<YellowPortalSprites>()?.YellowPortalFrameSprites is { Count: > 0 } frames)
            demonPortal.LoadAnimation(frames, setSpeed: 1);
        demonPortal.Rect.SetAnchors(vortex.Place, clearPadding: true);
        demonPortal.Rect.LocalAngles = vortex.Angles;
        demonPortal.Image!.Material = vortex.Material;
    }

    void Load(Look look)
    {
        var usual = ContentManager.GetContent<DefaultTownPortalSprites>(DefaultTownPortalSprites.GetDefaultPortalIdentifier());
        // If the default sprites are missing, the plate keeps its picture.
        if (usual?.GetTimerSprite(TownScreen.CurrentDaytime) is { } plate) timerImage.Sprite = plate;
        var identifier = look.Sprites();
        ContentManager.LoadContent(identifier, () =>
        {
            // Another event may have come while this one's pictures were on their way.
            if (shown != look || Destroyed || ContentManager.GetContent<EventTownPortalSprites>(identifier) is not { } sprites) return;
            // An event without a gate picture for this time of day gets the default one.
            highlightedImage.Sprite = sprites.GetSprite(TownScreen.CurrentDaytime) ?? usual?.GetSprite(TownScreen.CurrentDaytime);
            highlightedImage.Rect.SetAnchors(look.Gate, clearPadding: true);
            sprites.SetSpecialSprite(TownScreen.CurrentDaytime, portalSpecialImage);
            if (look.Special is { } place) portalSpecialImage.Rect.SetAnchors(place, clearPadding: true);
        });
    }
}

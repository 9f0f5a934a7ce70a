namespace KestroGames.Core.UI;

/// <summary>
/// Base of every screen, dialog and subscreen. Closed ones are hidden and used again, but for dialogs about another thing.
/// <see cref="ScreenHelper"/> runs the hooks in their order.
/// </summary>
public abstract class AScreen : Component
{
    /// <summary>Scale of the screens that grow in portrait.</summary>
    public const float PortraitScaleFactor = 1.242f;

    [Bound] protected RectTransform? innerContentRect;

    readonly Stack<Action> onHiding = [];
    ScreenPosition position;
    /// <summary>Still seen while the next screen fades in, but closed in every other respect.</summary>
    bool leaving;

    /// <summary>What the close button runs.</summary>
    public Action? OnClose { get; set; }
    public bool IsSubscreen { get; set; }
    public PopupType PopupType { get; set; }
    public bool IsDialog => PopupType != PopupType.None;
    public bool StopVoiceOnClose { get; set; } = true;
    public List<AScreen> PopupScreens { get; } = [];
    public List<AScreen> Subscreens { get; } = [];
    public bool HasSubscreens => Subscreens.Count > 0;
    public IGameModel? Model { get; set; }

    /// <summary>Counts the openings: the same screen may show another thing by the time an answer comes.</summary>
    public int Opening { get; protected set; }

    /// <summary>The assets are there.</summary>
    public bool IsLoaded { get; internal set; }
    /// <summary>Continuation after the data step.</summary>
    public Action? OnLoaded { get; set; }
    /// <summary>Continuation after the asset step.</summary>
    public Action? OnPreloaded { get; set; }

    protected static ScreenManager screenManager => ScreenManager.Instance!;

    // ---- what a screen may decide

    public abstract ScreenType Type { get; }

    /// <summary>Where Escape leads once the screen is closed.</summary>
    public virtual ACommand? AfterCloseClickedAction => null;
    public virtual bool AllowsShowingQueuedPopups => true;
    public virtual bool ScaleUpInPortraitMode => false;
    /// <summary>As large as the window, at least.</summary>
    public virtual Vector2 ScaleUpInPortraitModeTo => Vector2.Max(new(1000, 1400), ScreenManager.ScreenContainer.Size / ScaleUpPortraitFactor.X);
    public virtual Vector3 ScaleUpPortraitFactor => new(PortraitScaleFactor);
    public virtual Vector2 ScaleUpPortraitOffset => Vector2.Zero;
    /// <summary>Holds the subscreens that are opened at <see cref="ScreenPosition.Inner"/>.</summary>
    public virtual RectTransform? InnerContentRect => innerContentRect;
    public virtual ScreenTransition Transition => ScreenTransition.None;
    public virtual bool DontSkipFloatingTextOnClose => false;
    public virtual bool CanOpen => true;
    public virtual bool CanClose => true;

    /// <summary>What must be loaded before the screen shows.</summary>
    public virtual ContentIdentifier[] PreloadList => [];

    /// <summary>Fetches the data. Overriders call <see cref="OnLoadedData"/> once everything is there.</summary>
    public virtual void DoLoadData() => OnLoadedData();

    /// <summary>For screens that wait for several answers: called by each.</summary>
    public virtual void CheckPreloadData() => OnLoadedData();

    public virtual void DoPreloadAssets()
    {
        var list = PreloadList;
        if (list.Length == 0) OnPreloadedAssets();
        else ContentManager.LoadContent(list, CheckPreloadAssets);
    }

    public virtual void CheckPreloadAssets()
    {
        if (ContentManager.HasContent(PreloadList)) OnPreloadedAssets();
    }

    public virtual void OpenSubscreens() { }
    public abstract void SetKeyMappings();
    /// <summary>Called when the screen becomes visible: the place to <see cref="Follow"/> the model.</summary>
    public virtual void RegisterEvents() { }
    /// <summary>Called when it is hidden, for what does not end by itself.</summary>
    public virtual void UnregisterEvents() { }
    public virtual void OnStartScreen() { }
    /// <summary>Lays the screen out from its properties and the model.</summary>
    public virtual void OnOpenScreen() { }
    public virtual void OnClosePanels() { }
    /// <summary>The screen has been hidden.</summary>
    public virtual void OnCloseScreen() { }
    /// <summary>This dialog is about to show something else; what it showed has ended without a close.</summary>
    public virtual void OnReplaced() { }
    /// <summary>On top again after a dialog closed.</summary>
    public virtual void OnRefocusScreen() { }
    /// <summary>Something is about to cover the screen.</summary>
    public virtual void OnUnfocusScreen() { }
    public virtual void OnAfterOpenedScreen() { }

    public virtual void OnCloseClicked()
    {
        OnClose?.Invoke();
        OnClosePanels();
    }

    /// <summary>Keeps the screen open when Escape would close it.</summary>
    public virtual bool StopScreenClosing => false;
    public virtual void UpdateNavigation() { }
    /// <summary>Builds again the texts that are not plain text IDs.</summary>
    public virtual void OnLocalize() { }
    public virtual void OnPlayerLogout() { }

    // ---- data, then assets

    public void LoadData(Action then)
    {
        IsLoaded = false;
        OnLoaded = then;
        DoLoadData();
    }

    /// <summary>The data are there. A second call does nothing.</summary>
    public void OnLoadedData()
    {
        if (OnLoaded == null) return;
        OnLoaded.Invoke();
        OpenSubscreens();
    }

    public void PreloadAssets(Action then)
    {
        OnPreloaded = then;
        DoPreloadAssets();
    }

    /// <summary>The assets are there. A main screen still waits for its subscreens, the last of which calls this again.</summary>
    public void OnPreloadedAssets()
    {
        var then = OnPreloaded;
        IsLoaded = true;
        if (then == null) return;
        if (IsSubscreen)
        {
            if (ScreenHelper.GetParentScreen(this) is { IsLoaded: true } parent) parent.OnPreloadedAssets();
        }
        else if (Subscreens.Exists(s => !s.IsLoaded)) return;
        then();
    }

    // ---- place and visibility

    public static ScreenPosition GetPortraitScreenPosition(ScreenPosition position) =>
        position == ScreenPosition.Inner ? ScreenPosition.Inner : ScreenPosition.Default;

    public ScreenPosition Position
    {
        get => position;
        set
        {
            if (value == ScreenPosition.Inner && ScreenHelper.GetParentScreen(this)?.InnerContentRect is { } inner)
                Rect.SetParent(inner, keepWorldPosition: false);
            if (ScreenManager.IsPortrait) PlaceInPortrait(value);
            else if (value != position) PlaceAt(value);
        }
    }

    /// <summary>In shares of the screens' place, which changes with the window.</summary>
    void PlaceAt(ScreenPosition value)
    {
        var shift = new Vector2(ShareOf(value) - ShareOf(position), 0);
        Rect.AnchorMin += shift;
        Rect.AnchorMax += shift;
        Rect.AnchoredPosition = value == ScreenPosition.Inner ? Vector2.Zero : new(0, Rect.AnchoredPosition.Y);
        position = value;

        static float ShareOf(ScreenPosition position) => position == ScreenPosition.Right ? 0.5f : 0;
    }

    void PlaceInPortrait(ScreenPosition value)
    {
        position = GetPortraitScreenPosition(value);
        var size = ScaleUpInPortraitMode ? ScaleUpInPortraitModeTo : ScreenManager.ScreenContainer.Size;
        if (Rect.Size != size) Rect.SetSize(size);
        if (!ScaleUpInPortraitMode || Rect.LocalScale.X == PortraitScaleFactor) return;
        Rect.LocalScale = ScaleUpPortraitFactor;
        Rect.AnchoredPosition = ScaleUpPortraitOffset;
    }

    public bool Visible
    {
        get => Object.Active && !leaving;
        set
        {
            if (Visible == value) return;
            if (value && IsDialog) screenManager.BecomeCurrentDialog(this);
            leaving = false;
            Object.Active = value;
            SpendStrokes();
            if (!value)
            {
                StopListening();
                return;
            }
            Pointer.Rest();
            RegisterEvents();
        }
    }

    /// <summary>
    /// What changes beside a list was asked for by the last stroke, and takes nothing from the next one. Only Return could mean what stood there before.
    /// </summary>
    internal void SpendStrokes(bool clickToo = true)
    {
        if (IsSubscreen) Input.Spend(Key.Return);
        else Input.Spend(clickToo);
    }

    /// <summary>Hides the screen, but leaves its picture until <see cref="EndLeaving"/>.</summary>
    internal void Leave()
    {
        if (!Visible) return;
        leaving = true;
        StopListening();
    }

    internal void EndLeaving()
    {
        if (!leaving) return;
        leaving = false;
        Object.Active = false;
    }

    // ---- while it is shown

    /// <summary>Hears of every change of a model part until the screen is hidden.</summary>
    protected void Follow(IModel? part, Action changed)
    {
        part.Register(changed);
        OnHiding(() => part.Unregister(changed));
    }

    /// <summary>Runs once, when the screen is hidden next.</summary>
    protected void OnHiding(Action undo) => onHiding.Push(undo);

    internal void StopListening()
    {
        UnregisterEvents();
        while (onHiding.TryPop(out var undo)) Main.Guard(this, undo);
    }

    // ---- texts

    public void Localize()
    {
        OnLocalize();
        LocaText.LocalizeBelow(Object);
    }

    // ---- screens inside this one

    public AScreen<T>? OpenSubscreen<T>(ScreenType type, T properties, ScreenPosition position = ScreenPosition.Default)
        where T : class, IScreenProperties
    {
        if (ScreenManager.IsPortrait) position = GetPortraitScreenPosition(position);
        var screen = (Subscreens.Find(s => s.position == position && s.Type == type && s.Visible)
            ?? ScreenManager.ScreenPool.GetScreen(type, ScreenManager.ScreenContainer, position)) as AScreen<T>;
        if (screen == null)
        {
            Log.Error($"Could not open subscreen of type {type}");
            return null;
        }
        screen.IsSubscreen = true;
        screen.PopupType = PopupType.None;
        if (!Subscreens.Contains(screen)) Subscreens.Add(screen);
        screen.Position = position;
        SetUp(screen, properties, position);
        return screen;
    }

    /// <summary>Opens a screen on top of this one, to be closed before it.</summary>
    public AScreen<T>? OpenPopup<T>(ScreenType type, T properties, ScreenPosition position = ScreenPosition.Default)
        where T : class, IScreenProperties
    {
        AScreen? reused = null;
        if (PopupScreens.Count > 0 && PopupScreens[^1].Type == type)
        {
            reused = PopupScreens[^1];
            PopupScreens.RemoveAt(PopupScreens.Count - 1);
        }
        var screen = (reused ?? ScreenManager.ScreenPool.GetScreen(type, ScreenManager.ScreenContainer, position)) as AScreen<T>;
        if (screen == null) return null;
        if (!PopupScreens.Contains(screen)) PopupScreens.Add(screen);
        SetUp(screen, properties, position);
        return screen;
    }

    static void SetUp<T>(AScreen<T> screen, T properties, ScreenPosition position) where T : class, IScreenProperties
    {
        ScreenHelper.PrepareScreen(screen);
        screen.Take(properties);
        ScreenHelper.SetUpScreen(screen, position);
    }

    public T? GetSubScreen<T>(ScreenType type) where T : class => Subscreens.Find(s => s.Type == type) as T;

    public bool HasSubscreen(ScreenType type) => Subscreens.Exists(s => s.Type == type);

    /// <summary>Closes the first subscreen of that type, two levels deep, of the current screen.</summary>
    public void CloseSubscreen(ScreenType type)
    {
        if (ScreenManager.Instance?.CurrentScreen is not { } current) return;
        foreach (var subscreen in current.Subscreens)
        {
            var owner = subscreen.Type == type ? current : subscreen;
            if (owner.Subscreens.Find(s => s.Type == type) is not { } found) continue;
            ScreenHelper.CloseScreen(found);
            owner.Subscreens.Remove(found);
            return;
        }
    }

    public bool ClosePopupscreen()
    {
        if (PopupScreens.Count == 0) return false;
        var top = PopupScreens[^1];
        PopupScreens.RemoveAt(PopupScreens.Count - 1);
        ScreenHelper.CloseScreen(top);
        return true;
    }

    /// <summary>Closes all subscreens, the last opened first.</summary>
    public void CloseSubscreens()
    {
        while (HasSubscreens)
        {
            var last = Subscreens[^1];
            Subscreens.RemoveAt(Subscreens.Count - 1);
            ScreenHelper.CloseScreen(last);
        }
    }

    /// <summary>Closes the subscreens at a place; the first subscreen always stays.</summary>
    public bool CloseSubScreensAtPos(ScreenPosition at)
    {
        bool any = false;
        for (int i = Subscreens.Count - 1; i > 0; i--)
        {
            var subscreen = Subscreens[i];
            if (subscreen.position != at) continue;
            ScreenHelper.CloseScreen(subscreen);
            Subscreens.Remove(subscreen);
            any = true;
        }
        return any;
    }
}

/// <summary>A screen with its opening arguments.</summary>
public abstract class AScreen<T> : AScreen where T : class, IScreenProperties
{
    public T Properties { get; set; } = null!;

    /// <summary>What it is to show from now on. Asked for what it shows already, it goes on waiting for its answers.</summary>
    internal void Take(T properties)
    {
        if (!Visible || !Equals(Properties, properties)) Opening++;
        Properties = properties;
    }

    public void OnOpenScreen(T props)
    {
        Properties = props;
        OnOpenScreen();
    }

    public void OnRefocusScreen(T props)
    {
        Properties = props;
        OnRefocusScreen();
    }
}

namespace KestroGames.Varnquist.View.Screens;

/// <summary>Runs the shortcuts: a general table that stays, and one that every screen fills for itself.</summary>
public sealed class KeyInputHandler : SingletonBehaviour<KeyInputHandler>
{
    static readonly List<(Key Key, ACommand Command)> generalBindings = [], screenBindings = [];

    public static GameModel? GameModel { get; set; }

    static bool returnCameWithAlt;

    /// <summary>Such a Return switches the full screen and confirms nothing, whichever of the two keys comes up first.</summary>
    internal static bool IsReturnWithAlt
    {
        get
        {
            // A slow frame sees both keys go down and up.
            bool isAltHeld = new[] { Key.LeftAlt, Key.RightAlt }.Any(alt => Input.Held(alt) || Input.WentUp(alt));
            if (Input.WentDown(Key.Return)) returnCameWithAlt = isAltHeld;
            return returnCameWithAlt || isAltHeld;
        }
    }

    public static IReadOnlyList<(Key Key, ACommand Command)> GeneralBindings => generalBindings;
    public static IReadOnlyList<(Key Key, ACommand Command)> ScreenBindings => screenBindings;

    public static void BindGeneralKeys(Key key, ACommand command) => Bind(generalBindings, key, command);
    public static void BindScreenKey(Key key, ACommand command) => Bind(screenBindings, key, command);
    public static void ClearGeneralKeys() => generalBindings.Clear();
    public static void ClearScreenKeys() => screenBindings.Clear();

    protected override void OnUpdate()
    {
        if (PracticeSheet.TakesKeys) return;
        if (ToggleFullScreen() || CloseCover() || CloseList()) return;
        var manager = ScreenManager.Instance;
        bool playing = GameModel is { Server.IsConnected: true, Players.Own.ID: not 0 };
        // Asked in every frame, also without a hero: the question counts down the keys that a new screen ignores.
        if (InputHandler.ListenToKeys(manager?.CurrentDialog ?? manager?.CurrentScreen) && playing)
        {
            // Features stay behind a dialog, unless it is one of them, such as the daily tasks; going back does not.
            bool areInReach = manager!.CurrentDialog is null or INavigationSectionHolder { NavigationSection: not NavigationSection.None };
            var general = areInReach ? generalBindings : generalBindings.FindAll(b => b.Command is CloseCurrentScreenAction);
            if (!RunFirst(general)) RunFirst(screenBindings);
        }
        else HandleEsc();
    }

    /// <summary>Alt and Return, on desktops.</summary>
    public static bool ToggleFullScreen()
    {
        if (!DeviceInfo.IsStandalone || !Input.WentDown(Key.Return) || !IsReturnWithAlt) return false;
        FullScreenToggler.Toggle();
        return true;
    }

    /// <summary>Escape does not reach what lies under the cover of a long wait: it closes the cover.</summary>
    static bool CloseCover()
    {
        if (!Input.WentUp(Key.Escape) || LoadingScreen.Instance is not { ForceShow: true } cover) return false;
        cover.OnCloseClicked();
        return true;
    }

    /// <summary>Escape first closes the open list of a chooser.</summary>
    static bool CloseList() => Input.WentUp(Key.Escape) && DropDownMenu.CloseOpenMenu();

    /// <summary>Escape goes back also while no other key acts.</summary>
    public static void HandleEsc()
    {
        if (Input.WentUp(Key.Escape)) RunFirst(generalBindings.FindAll(b => b.Key == Key.Escape));
    }

    static bool RunFirst(List<(Key Key, ACommand Command)> bindings)
    {
        int index = bindings.FindIndex(b => Input.WentUp(b.Key));
        if (index < 0) return false;
        bindings[index].Command.Execute();
        return true;
    }

    /// <summary>A key bound again keeps its place.</summary>
    static void Bind(List<(Key Key, ACommand Command)> bindings, Key key, ACommand command)
    {
        int index = bindings.FindIndex(b => b.Key == key);
        if (index < 0) bindings.Add((key, command));
        else bindings[index] = (key, command);
    }

    static void Forget()
    {
        ClearGeneralKeys();
        ClearScreenKeys();
        GameModel = null;
        returnCameWithAlt = false;
    }
}

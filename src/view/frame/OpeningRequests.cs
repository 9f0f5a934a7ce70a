namespace KestroGames.Varnquist.View.UIActions;

/// <summary>For whatever follows only once a server has answered: the player may have turned to something else meanwhile.</summary>
static class OpeningRequests
{
    /// <summary>The player's last wish, and in landscape the last for each side of the screen; no other opens there.</summary>
    static readonly Dictionary<ScreenPosition, object> latest = [];

    /// <summary>
    /// Sends the request, and opens something once it has ended, unless the player has gone elsewhere by then, or left the game. Whoever asks for the same
    /// again meanwhile gets the first answer.
    /// </summary>
    /// <param name="open">Gets the answer, or null where none came.</param>
    /// <param name="goal">Tells wishes apart that need the same answer.</param>
    public static void SendThenOpen(this ARequest request, Action<Response?> open, object? goal = null)
    {
        var isAwaited = WatchLatest(wish: ($"{request.RequestName}:{request}", goal));
        request.Ended += response =>
        {
            if (!isAwaited() || request.IsIgnored) return;
            if (response is { Success: true }) latest.Remove(ScreenPosition.Default);
            open(response);
        };
        request.IsShared = true;
        request.Execute();
    }

    /// <summary>The same command for later, in the way of <see cref="OnceBack"/>.</summary>
    public static ExecuteActionAction IfStillHere(this ACommand command)
    {
        var onceBack = OnceBack();
        return new(() => onceBack(command.Execute));
    }

    /// <summary>
    /// For what follows later from something asked for now: it waits until nothing more that the player has opened lies over the screen, and is dropped once
    /// he has gone elsewhere. Wide the chat lies beside it, and stays there while he writes.
    /// </summary>
    public static Action<Action> OnceBack()
    {
        var isStillHere = WatchPlace();
        var isStillScreen = Watch(ScreenManager.Instance?.CurrentScreen);
        return then => ScreenManager.Instance?.Run(Await(then));

        IEnumerable<Wait> Await(Action then)
        {
            string hero = Hero;
            // What he has asked for since opens first, and then he has gone there.
            while (!isStillHere() || ARequest.Requests.Any(request => request.IsShared))
            {
                if (!isStillScreen(ScreenManager.Instance?.CurrentScreen)) yield break;
                yield return Wait.Frame;
            }
            if (Hero == hero) then();
        }
    }

    /// <summary>
    /// Tells later whether the player is still where he is now, and has opened nothing over it. What has closed without another in its place counts,
    /// and so does what a notice covers that came by itself.
    /// </summary>
    public static Func<bool> WatchPlace()
    {
        var isStillScreen = Watch(ScreenManager.Instance?.CurrentScreen);
        var isStillDialog = Watch(OwnDialog);
        bool wasTurnedAway = IsTurnedAway;
        return () => isStillScreen(ScreenManager.Instance?.CurrentScreen) && isStillDialog(OwnDialog) && (wasTurnedAway || !IsTurnedAway);
    }

    /// <summary>Tells later whether the player is still here, as above, and has asked for nothing else to open since.</summary>
    /// <param name="side">For what shows beside the screen: there, too, the player has opened nothing else.</param>
    /// <param name="wish">Names what he asks for. To ask for the same again is nothing else.</param>
    public static Func<bool> WatchLatest(ScreenPosition side = ScreenPosition.Default, object? wish = null)
    {
        if (ScreenManager.IsPortrait) side = ScreenPosition.Default;
        var isStillHere = WatchPlace();
        HashSet<(AScreen, int)>? seen = side == ScreenPosition.Default ? null : [.. Beside];
        object asked = latest[side] = wish ?? new object();
        return () => isStillHere() && asked.Equals(latest.GetValueOrDefault(side)) && seen?.IsSupersetOf(Beside) != false;
    }

    /// <summary>The player has turned to another tab: what he asked for before opens nothing there.</summary>
    public static void ForgetWishes() => latest.Clear();

    /// <summary>
    /// Tells later whether the player still waits for what he asks for now: he has closed neither the cover over the wait nor what he asked from,
    /// which shows nothing else, and he plays the same character. A notice that came by itself may have taken its place.
    /// </summary>
    public static Func<bool> WatchWish()
    {
        var patience = LoadingScreen.Patience;
        var asking = OwnDialog ?? ScreenManager.Instance?.CurrentScreen;
        int? opening = asking?.Opening;
        bool wasOpen = asking is { Visible: true };
        string hero = Hero;
        return () => !patience.IsCancellationRequested && Hero == hero && asking?.Opening == opening
            && (!wasOpen || asking is { Visible: true } || IsNoticeOpen);
    }

    public static bool IsNoticeOpen => ScreenManager.Instance?.CurrentDialog is { PopupType: not PopupType.UserTriggered };

    /// <summary>A notice that came by itself is nowhere that the player went.</summary>
    static AScreen? OwnDialog => ScreenManager.Instance?.CurrentDialog is { PopupType: PopupType.UserTriggered } dialog ? dialog : null;

    static IEnumerable<(AScreen, int)> Beside => ScreenManager.Instance?.CurrentScreen?.Subscreens.Select(screen => (screen, screen.Opening)) ?? [];

    static string Hero => GameModelManager.CurrentGameModel.PlayerIDString;

    /// <summary>To the menu, or upright to the chat. Wide the chat lies beside the screen.</summary>
    static bool IsTurnedAway => ScreenManager.IsPortrait
        ? ConsoleController.Instance is { IsShown: true } || PanelManager.Instance?.FramePanel is { ButtonPanelVisible: true }
        : AnchoringSwitcher.Instance?.Folder is { IsOpen: true };

    static Func<AScreen?, bool> Watch(AScreen? seen)
    {
        int? opening = seen?.Opening;
        return now => now == null || (now == seen && now.Opening == opening);
    }

    static void Forget() => ForgetWishes();
}

/*
 * Runs the arena screen: it loads the opponents, shows them with the day's fights and the
 * countdown, and lets pointer or keys choose one. DoLoadData holds the opening back until each
 * opponent has been answered for; OnOpenScreen then fills the view. While the screen is open, a
 * changed reroll time leads to a request for new opponents, whose answer redraws the places. The
 * chosen number is shared by hovering, arrow keys and the return key. The fight dialog calls
 * BeginTalk and EndTalk to take a figure off its plinth and put it back.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Three opponents, each on a plinth of his own. A click on one leads to the question whether it has to be.</summary>
public sealed class ArenaScreen : AVQScreen<NullScreenProperties>
{
    [Bound] Image backgroundImage = null!;
    [Bound] RectTransform bgOverlayContainer = null!;
    [Bound] List<OpponentComponent> opponents = null!;
    /// <summary>The board of the countdown.</summary>
    [Bound] SceneObject premiumBoard = null!;
    [Bound] LocaText premiumText = null!;
    [Bound] LocaText fightsText = null!;
    [Bound] ToolTip fightTextsTooltip = null!;

    int focussedPlayer;
    /// <summary>
    /// The reroll time that belongs to the opponents now shown; a different one in the model means
    /// they are outdated.
    /// </summary>
    long offeredUntil;
    bool isAskingForOpponents;

    public override ScreenType Type => ScreenType.Arena;
    public override NavigationSection NavigationSection => NavigationSection.Arena;
    public override string AmbientSound => "arena";
    public override ScreenTransition Transition => screenManager.PreviousScreenType == ScreenType.IdleGame ? ScreenTransition.Crossfade : ScreenTransition.None;

    public override ContentIdentifier[] PreloadList =>
        [
            .. BgOverlayProvider.WithOverlay(Background), ContentIdentifierHelper.GetIdentifier(typeof(PlayerIconSprites)),
            ContentIdentifierHelper.GetIdentifier(typeof(AnimatedOverlaySprites))
        ];

    ContentIdentifier Background =>
        ContentIdentifierHelper.GetIdentifier(CurrentDaytime == Daytime.Night ? BackgroundType.ArenaNight : BackgroundType.ArenaDay, 0);
    Daytime CurrentDaytime => GameModel.Server.GetDaytime(eventOverride: true);
    Arena Arena => GameModel.Arena;
    Players Players => GameModel.Players;

    /// <summary>The number of the opponent that the pointer or the keys have chosen, from 1; 0 for none.</summary>
    public int FocussedPlayer
    {
        get => focussedPlayer;
        set
        {
            focussedPlayer = value;
            // Numbers start at 1 and the list at 0, so number 2 highlights opponents[1], and 0
            // highlights nobody.
            for (int i = 0; i < opponents.Count; i++) opponents[i].IsHighlighted = value == i + 1;
        }
    }

    // ---- opening and closing

    /// <summary>Waits until it is known who the opponents are. Of whom nothing can be learnt, his place stays empty.</summary>
    public override void DoLoadData()
    {
        // A set, so an opponent listed twice is awaited once. Those already known are struck off
        // at once; if nobody is left, loading ends here.
        var awaited = Arena.Enemies.ToHashSet();
        foreach (long id in Arena.Enemies)
            if (Find(id, _ => Arrived(id)) != null) awaited.Remove(id);
        if (awaited.Count == 0) OnLoadedData();

        void Arrived(long id)
        {
            // A failed lookup counts as an answer too, otherwise one missing player would keep the
            // screen closed. Remove is false for an id already struck off, so a repeated answer
            // cannot report the loading twice.
            if (awaited.Remove(id) && awaited.Count == 0) OnLoadedData();
        }
    }

    public override void RegisterEvents()
    {
        Follow(GameModel.RerollTimes, OnRerollTimesChanged);
        // At midnight the count begins anew.
        Follow(Players.Own, ShowFights);
    }

    public override void OnOpenScreen()
    {
        backgroundImage.Sprite = ContentManager.GetContent<Sprite>(Background);
        BgOverlayProvider.SetupOverlay(Background, bgOverlayContainer);
        ShowOpponents();
        ShowFights();
        FocussedPlayer = 0;
    }

    public override void OnRefocusScreen() => ShowFights();

    public override void OnCloseScreen()
    {
        backgroundImage.Sprite = null;
        BgOverlayProvider.ClearOverlay(bgOverlayContainer);
    }

    /// <summary>Whoever is asked for a fight comes forward.</summary>
    public void BeginTalk(Player enemy)
    {
        // Everybody else is put back in the same pass, so at most the one asked is missing.
        foreach (var opponent in opponents) opponent.IsAway = opponent.Enemy == enemy;
    }

    public void EndTalk()
    {
        foreach (var opponent in opponents) opponent.IsAway = false;
    }

    // ---- what is on offer

    void ShowFights()
    {
        string today = ((int)Arena.XPPvPFightsToday).ToNumberString();
        string most = Arena.MaxDailyPVPFightsXP.ToNumberString();
        fightsText.Text = $"{today}/{most}";
        fightsText.Color = Arena.XPPvPFightsToday >= Arena.MaxDailyPVPFightsXP ? ColorProvider.FontColors.Green : Color.White;
        // The tooltip gets the same two values as the text, and has to be given new ones whenever
        // they change.
        fightTextsTooltip.GetValues = () => [today, most];
        ShowCountdown();
    }

    /// <summary>
    /// Runs every frame, so the board vanishes by itself once a fight is free.
    /// </summary>
    void ShowCountdown()
    {
        premiumBoard.Active = !Arena.HasFreeTry;
        if (!Arena.HasFreeTry) premiumText.SetValues(TimeLocaHelper.LocalizeCountdown(Arena.SecondsLeft));
    }

    void ShowOpponents()
    {
        // Must be noted with each redraw, or the next announcement of the timers would ask for
        // opponents again.
        offeredUntil = GameModel.RerollTimes.ArenaEnemy;
        var icons = ContentManager.GetContent<PlayerIconSprites>();
        for (int i = 0; i < opponents.Count; i++)
        {
            var view = opponents[i];
            // The callbacks below run after the loop has moved on; they need a copy of the number,
            // not the loop variable. A missing opponent yields id 0 and an empty place.
            int index = i;
            long id = Arena.Enemies.ElementAtOrDefault(i);
            view.Hovered = isHovered => OnHovered(index + 1, isHovered);
            Show(id == 0 ? null : Find(id, player =>
            {
                // By now somebody else may stand there.
                if (Visible && Arena.Enemies.ElementAtOrDefault(index) == id) Show(player);
            }));

            void Show(Player? player) => view.SetOpponent(player, icons, ScreenManager.IsPortrait);
        }
    }

    Player? Find(long id, Action<Player?> arrived)
    {
        Players.ClearPlayerRequest(id);
        return Players.TryGetPlayer(id, arrived, out var player, invokeWithNullOnError: true) ? player : null;
    }

    /// <summary>The timers are announced with every save; only a new one for the arena means new opponents.</summary>
    void OnRerollTimesChanged()
    {
        // Further announcements are ignored while a request is under way, and so are those that
        // leave the arena's own time unchanged.
        if (isAskingForOpponents || GameModel.RerollTimes.ArenaEnemy == offeredUntil) return;
        isAskingForOpponents = true;
        new PlayerArenaEnemyRequest { Ended = OnNewOpponents }.Execute();
    }

    void OnNewOpponents(Response? response)
    {
        isAskingForOpponents = false;
        // A closed screen needs no redraw, since opening it shows the opponents afresh. The answer
        // itself is not examined: the places are filled from the model either way.
        if (!Visible) return;
        ShowOpponents();
        ShowCountdown();
    }

    // ---- every frame

    protected override void OnUpdate()
    {
        ShowCountdown();
        HandleInput();
    }

    public override void HandleKeyInput()
    {
        if (!InputHandler.ListenToKeys(this)) return;
        if (Input.WentUp(Key.Left)) PrevFocussed();
        else if (Input.WentUp(Key.Right)) NextFocussed();
    }

    protected override void OnReturn() => OnFocussedPlayerClicked();

    /// <summary>Pointer and keys choose the same one.</summary>
    void OnHovered(int number, bool isHovered)
    {
        if (isHovered) FocussedPlayer = number;
        else if (focussedPlayer == number) FocussedPlayer = 0;
    }

    /// <summary>
    /// With three opponents, adding one and wrapping is a step back: 1 leads to 3, 2 to 1, 3 to 2.
    /// From 0 it goes to 2. Another number of opponents would need another formula.
    /// </summary>
    public void PrevFocussed() => FocussedPlayer = (focussedPlayer + 1) % opponents.Count + 1;
    /// <summary>
    /// From 0 or 3 it goes to 1, otherwise one further.
    /// </summary>
    public void NextFocussed() => FocussedPlayer = focussedPlayer % opponents.Count + 1;

    public void OnFocussedPlayerClicked()
    {
        if (focussedPlayer > 0) opponents[focussedPlayer - 1].OnFightOpponentClicked();
    }
}

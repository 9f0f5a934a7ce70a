/*
 * Shows one of two task lists with its chests and points, and animates points gained since the
 * last look. Setup comes first, then Show fills banner, chests and rows and ends in either
 * FlyPoints or ShowAtRest. Each TaskTab remembers the points seen last, and both share the scroll
 * content, the counter and the single sequence. Hide finishes the animation for a change of tab,
 * while Close cuts it off and marks both lists as seen.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A list of tasks below the bar with its chests. Points that were earned since the last look fly into the counter.</summary>
public sealed class TaskListPanel : Component
{
    const int RowsInSight = 6;
    const double FirstFlightDelay = 0.5, FadeIn = 0.25, Flight = 0.25, Counting = 0.2, FadeOut = 0.2, PulseStep = 0.09;
    const float PulseScale = 1.25f;

    [Bound] Image overlayBackground = null!;
    [Bound] Image overlayIcon = null!;
    [Bound] Image flyingIcon = null!;
    [Bound] KestroText pointsCounter = null!;
    [Bound] ProgressBar progressBar = null!;
    [Bound] ToolTip progressToolTip = null!;
    [Bound] List<ChestEntry> chestEntry = [];
    [Bound] ScrollRect scrollView = null!;
    [Bound] TaskEntry rowTemplate = null!;
    /// <summary>Where the points of a row that is out of sight start.</summary>
    [Bound] RectTransform startMarker = null!;

    readonly TaskTab daily = new(ChestType.DailyChest), events = new(ChestType.EventChest);

    GameModel model = null!;
    TaskTab? shown;
    Sequence? sequence;
    /// <summary>
    /// The last collected chest when the chests were set up. FollowCollectedChests compares it with
    /// the model to notice a claim.
    /// </summary>
    int shownCollected;
    /// <summary>A list has been seen since the login. The first look has no flights.</summary>
    bool isLogged;

    public void Setup(GameModel gameModel)
    {
        model = gameModel;
        // Makes the points held at login count as old, so they are not animated as news.
        if (!isLogged) TakePointsAsSeen();
    }

    public void Show(bool isDaily)
    {
        var tab = shown = isDaily ? daily : events;
        Object.Active = true;
        ShowBanner(tab);
        PlaceChests(tab);
        ShowRows(tab);
        flyingIcon.Object.Active = false;
        if (isLogged && tab.ShownPoints < tab.Points) FlyPoints(tab);
        else ShowAtRest(tab);
        // Only now, as FlyPoints needs the old value to know where the counter starts.
        tab.ShownPoints = tab.Points;
        isLogged = true;
    }

    /// <summary>For another tab.</summary>
    public void Hide()
    {
        // Brings the flights to their end before the sequence is dropped, so that the list is not
        // left halfway.
        sequence?.Complete();
        StopMoving();
        Object.Active = false;
    }

    public void Close()
    {
        StopMoving();
        // Covers the list that was not opened too. Its finished rows may still be in state None,
        // which FlyPoints has to allow for.
        TakePointsAsSeen();
    }

    public void ForgetPlayer() => isLogged = false;

    public void FollowCollectedChests()
    {
        // Leaves the chests alone unless the panel is visible and the number of the last collected
        // chest has changed.
        if (shown != null && Object.Active && shown.LastCollectedChest != shownCollected) CreateChestEntries(shown, shown.Points);
    }

    void TakePointsAsSeen() => (daily.ShownPoints, events.ShownPoints) = (daily.Points, events.Points);

    void StopMoving()
    {
        sequence?.Kill();
        sequence = null;
        // A pulse cut off halfway would leave the icon enlarged.
        overlayIcon.Rect.LocalScale = Vector3.One;
        scrollView.StopMovement();
        scrollView.Content.AnchoredPosition = Vector2.Zero;
    }

    void ShowBanner(TaskTab tab)
    {
        overlayBackground.Sprite = ContentManager.GetContent<DailyTasksEventsSprite>(ContentIdentifierHelper.GetActiveEventSprite(tab.Tier))?.Background;
        overlayIcon.Sprite = flyingIcon.Sprite = tab.Icon;
        progressToolTip.Enabled = tab.Points < tab.MaxPoints;
        // Read when the tooltip asks, so the numbers follow the model without another call of
        // ShowBanner.
        progressToolTip.GetValues = () => [tab.Points.ToNumberString(), tab.PointsToNextChest.ToNumberString()];
    }

    void PlaceChests(TaskTab tab)
    {
        foreach (var (index, chest) in chestEntry.Index())
        {
            chest.Object.Active = index < tab.Chests.Count;
            if (!chest.Object.Active) continue;
            chest.Sprite = DailyTasksChestSprites.Closed(tab.ChestType, index);
            // Both anchors get the same place on the bar: a chest that needs 50 of 200 points
            // stands at 0.25.
            chest.Rect.AnchorMin = chest.Rect.AnchorMax = chest.Rect.AnchorMin with { X = tab.ShareOf(tab.Chests[index].Required) };
        }
    }

    void ShowRows(TaskTab tab)
    {
        // The rows of both lists lie in the same scroll content, so those of the other tab, and
        // surplus ones of this tab, must go first.
        foreach (var row in daily.Rows.Concat(events.Rows)) row.Object.Active = false;
        while (tab.Rows.Count < tab.Tasks.Count) tab.Rows.Add(Templates.Instantiate(rowTemplate, scrollView.Content));
        foreach (var (row, task) in tab.Rows.Zip(tab.Tasks))
        {
            row.Object.Active = true;
            row.SetupEntry(model, task, tab.Icon);
        }
        AllowScrolling(tab);
    }

    void AllowScrolling(TaskTab tab) => scrollView.Vertical = tab.Tasks.Count > RowsInSight;

    void ShowAtRest(TaskTab tab)
    {
        // Has to precede Sort, which moves rows to the bottom by this state.
        foreach (var row in tab.UsedRows) row.State = row.Task.IsDone ? DailyTaskState.DoneAndAnimated : DailyTaskState.None;
        tab.Sort();
        ShowPoints(tab, tab.Points);
        CreateChestEntries(tab, tab.Points);
    }

    void ShowPoints(TaskTab tab, int points)
    {
        progressBar.Value = tab.ShareOf(points);
        pointsCounter.Text = points.ToNumberString();
    }

    void CreateChestEntries(TaskTab tab, int points)
    {
        shownCollected = tab.LastCollectedChest;
        // The claim gets the number of the chest, counted from one, and how many chests that takes
        // in. With chest 1 collected, the third chest gives 3 and 2. The last collected chest is
        // read when the claim is made, not here.
        foreach (var (index, (chest, preview)) in chestEntry.Zip(tab.Chests).Index())
            chest.SetupChestEntry(points, preview, () => new ClaimDailyTaskRewardAction(tab.ChestType, index + 1, index + 1 - tab.LastCollectedChest));
    }

    void FlyPoints(TaskTab tab)
    {
        shownCollected = tab.LastCollectedChest;
        // Newly finished rows are still in state None here, so they keep their place during the
        // flights and sink only at a later Sort.
        tab.Sort();
        foreach (var (chest, preview) in chestEntry.Zip(tab.Chests)) chest.UpdateChestEntry(preview);
        // Runs through the rewards row by row. From 5 seen to 8 now, with rewards of 1 and 2, the
        // flights go from 5 to 6 and from 6 to 8.
        int points = tab.ShownPoints;
        ShowPoints(tab, points);
        flyingIcon.SetAlpha(0);
        if (tab.IsDaily) scrollView.Vertical = false;
        sequence = new Sequence().Interval(FirstFlightDelay).Call(() => flyingIcon.Object.Active = true);
        foreach (var row in tab.UsedRows.Where(row => row.Task.IsDone && row.State == DailyTaskState.None))
        {
            // Set while planning, so an interrupted flight is not repeated.
            row.State = DailyTaskState.DoneAndAnimated;
            // A list that was never looked at has rows whose points are counted already.
            int reached = Math.Min(tab.Points, points + row.Task.Reward);
            if (reached > points) AddFlight(sequence, tab, row, points, reached);
            points = reached;
        }
        // Settles on the model's values, even where the rewards of the rows do not add up to the
        // gain.
        sequence.OnComplete(() =>
        {
            AllowScrolling(tab);
            ShowPoints(tab, tab.Points);
            CreateChestEntries(tab, tab.Points);
        });
    }

    void AddFlight(Sequence flights, TaskTab tab, TaskEntry row, int from, int to)
    {
        // Each flight is planned after everything already in the sequence. The first starts at 0.5
        // and arrives at 1.0. The pulse has two steps per point, out and back, so it ends at the
        // normal size.
        double start = flights.Duration;
        double arrival = start + FadeIn + Flight;
        flights.Call(start, () => Fly(0))
            .Insert(start, flyingIcon.AlphaTo(1, FadeIn))
            .Insert(start + FadeIn, Tween.Float(() => 0, Fly, 1, Flight))
            .Insert(arrival, overlayIcon.Rect.ScaleTo(PulseScale, PulseStep).SetEase(Ease.InOutSine).SetLoops(2 * row.Task.Reward, Loop.Yoyo))
            .Insert(arrival, Tween.Float(() => tab.ShareOf(from), share => progressBar.Value = share, tab.ShareOf(to), Counting).SetEase(Ease.Linear))
            .Insert(arrival, Tween.Int(() => from, count => pointsCounter.Text = count.ToNumberString(), to, Counting).SetEase(Ease.OutCubic))
            .Call(arrival + Counting, () => CreateChestEntries(tab, to))
            .Insert(arrival + Counting, flyingIcon.AlphaTo(0, FadeOut));

        // The rows have no places yet when the flights are planned.
        void Fly(float way) => flyingIcon.Rect.Position = Vector3.Lerp((IsInSight(row) ? row.IconRect : startMarker).Position, overlayIcon.Rect.Position, way);
    }

    /// <summary>
    /// The icon's position alone decides, so a row that is partly visible can still count as out of
    /// sight.
    /// </summary>
    bool IsInSight(TaskEntry row) => scrollView.Viewport.ContainsScreenPoint(row.IconRect.ToScreen(Vector2.Zero));
}

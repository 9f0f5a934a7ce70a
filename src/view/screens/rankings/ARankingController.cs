namespace KestroGames.Varnquist.View.Components;

/// <summary>Shows a ranking whose entries arrive page by page.</summary>
public abstract class ARankingController<T> : AListController where T : class, IRankItem
{
    [Bound] ARankView<T> itemTemplate = null!;

    readonly HashSet<ARankView<T>> rows = [];

    /// <summary>Counts what the player asked for: only the answer to his last wish moves the list.</summary>
    int wishes;

    /// <summary>The rank of that wish. The ranking keeps one callback for each rank, so its row must not ask as well.</summary>
    long awaitedRank;

    protected abstract IRanking<T> Ranking { get; }
    protected abstract RankingType RankingType { get; }

    /// <summary>Upright the entry would cover the list, so it opens only for a tap.</summary>
    protected virtual bool ShowsEntriesBeside => !ScreenManager.IsPortrait;

    protected override float TemplateHeight => itemTemplate.Rect.Size.Y;

    /// <summary>What shows an entry; null if nothing may.</summary>
    protected abstract ACommand? CreateShowEntryCommand(T entry, VQSourceScreenInfo source);

    protected override void OnWake() => scroller.Snapped.AddListener(_ => scroller.RefreshVisible());

    // ---- rows

    public override int GetNumberOfCells(RecyclingList list) => (int)Ranking.MaxRank;

    public override SceneObject GetCellView(RecyclingList list, int index)
    {
        var row = list.TakeRow(itemTemplate.Object).Get<ARankView<T>>()!;
        rows.Add(row);
        row.Bind(this, index + 1, isGlobal: RankingType is RankingType.GlobalHeroes or RankingType.GlobalGuilds);
        return row.Object;
    }

    /// <summary>Shows in a row what is known of its rank, and asks for it if that is nothing or old.</summary>
    public void Fill(ARankView<T> row)
    {
        if (row.Rank != awaitedRank) Ranking.TryGetRank(row.Rank, _ => Show(row), out _);
        Show(row);
    }

    void Show(ARankView<T> row)
    {
        if (!row.Destroyed) row.Show(Ranking.GetRank(row.Rank), isSelected: row.Rank == SelectedIndex);
    }

    void ShowRows()
    {
        foreach (var row in rows) Show(row);
    }

    // ---- going somewhere

    public override void Init(long startRank)
    {
        scroller.Source = this;
        Fetch(startRank, ScrollTo);
    }

    public override void Search(string searchString)
    {
        if (!int.TryParse(searchString, NumberStyles.Integer, CultureInfo.InvariantCulture, out int rank)) Fetch(searchString, ScrollTo);
        else if (rank >= 1) Fetch(rank, ScrollTo);
    }

    public override void SelectEntry(long index, bool clickedOnEntry)
    {
        SelectedIndex = index;
        ShowRows();
        Fetch(index, entry => ShowEntry(entry, clickedOnEntry));
    }

    void ScrollTo(T entry)
    {
        SelectedIndex = entry.Rank;
        // The list's length comes with the page. Loading it at the entry's place asks for no page on the way.
        scroller.ReloadData((entry.Rank - 1f) / Math.Max(1, Ranking.MaxRank - 1));
        scroller.JumpTo((int)entry.Rank - 1, Middle - TemplateHeight / 2 / scroller.Viewport.Size.Y);
        ShowEntry(entry, clickedOnEntry: false);
    }

    void ShowEntry(T entry, bool clickedOnEntry)
    {
        if (clickedOnEntry || ShowsEntriesBeside) CreateShowEntryCommand(entry, new() { Ranking = RankingType, Rank = (int)entry.Rank })?.Execute();
    }

    void Fetch(long rank, Action<T> then)
    {
        var arrived = Wish(rank, then);
        if (Ranking.TryGetRank(rank, arrived, out var entry)) arrived(entry);
    }

    void Fetch(string name, Action<T> then)
    {
        var arrived = Wish(0, then);
        if (Ranking.TryGetRank(name, arrived, out var entry)) arrived(entry);
    }

    Action<T?> Wish(long rank, Action<T> then)
    {
        int wish = ++wishes;
        awaitedRank = rank;
        return entry =>
        {
            ShowRows();
            if (wish != wishes) return;
            awaitedRank = 0;
            if (entry != null && Running) then(entry);
        };
    }
}

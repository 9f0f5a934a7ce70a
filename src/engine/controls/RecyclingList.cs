namespace KestroGames.Engine;

/// <summary>A long list that keeps only the rows that are seen.</summary>
public class RecyclingList : ScrollRect
{
    /// <summary>Canvas units a second below which a snapping list looks for its row.</summary>
    const float SnapSpeed = 300;
    /// <summary>So far into a row its edge still counts as reached.</summary>
    const float Grain = 1;

    readonly Dictionary<int, SceneObject> rows = [];
    readonly Dictionary<SceneObject, SceneObject> templates = [];
    readonly Dictionary<SceneObject, Stack<SceneObject>> spare = [];
    IListSource? source;
    float[] tops = [0];
    Tween? jump;
    bool stale, snapped;
    /// <summary>The way of the last turn of the wheel, down above 0; none after a drag.</summary>
    float heading;

    /// <summary>A new source is read in the next frame.</summary>
    public IListSource? Source
    {
        get => source;
        set
        {
            source = value;
            stale = true;
        }
    }

    public float Gap { get; set; }
    /// <summary>Comes to rest with a row at the upper edge.</summary>
    public bool Snapping { get; set; }
    public UIEvent<int> Snapped { get; set; } = new();

    int Count => tops.Length - 1;

    /// <summary>Canvas units above the upper edge of the view.</summary>
    float Scrolled
    {
        get => Math.Clamp(1 - VerticalNormalizedPosition, 0, 1) * Hidden;
        set => VerticalNormalizedPosition = Hidden <= 0 ? 1 : 1 - Math.Clamp(value / Hidden, 0, 1);
    }

    float Hidden => MathF.Max(0, content.Size.Y - Viewport.Size.Y);

    /// <param name="position">Where to stand afterwards, 0 at the beginning.</param>
    public void ReloadData(float position = 0)
    {
        stale = false;
        jump?.Kill();
        foreach (int index in rows.Keys.ToArray()) PutAway(index);
        int count = source?.GetNumberOfCells(this) ?? 0;
        tops = new float[count + 1];
        for (int i = 0; i < count; i++) tops[i + 1] = tops[i] + source!.GetCellViewSize(this, i) + Gap;
        content.SetSize(1, MathF.Max(0, tops[count] - Gap));
        StopMovement();
        VerticalNormalizedPosition = 1 - position;
        Fill();
    }

    /// <summary>Fills every row that is seen anew.</summary>
    public void RefreshVisible()
    {
        foreach (int index in rows.Keys.ToArray())
            if (rows[index].Get<IRefreshedRow>() is { } row) row.RefreshCellView();
            else PutAway(index);
        Fill();
    }

    public bool IsVisible(int index) => index >= 0 && index < Count && tops[index] < Scrolled + Viewport.Size.Y && tops[index + 1] - Gap > Scrolled;

    /// <summary>The row of that index, while it is seen.</summary>
    public SceneObject? RowOf(int index) => rows.GetValueOrDefault(index);

    /// <summary>The player's hand ends a jump; then nobody is told.</summary>
    /// <param name="fraction">Where the row's upper edge comes to stand: 0 is the top of the view, 1 its lower end.</param>
    public void JumpTo(int index, float fraction = 0, Ease ease = Ease.OutQuad, double seconds = 0, Action? done = null)
    {
        if (stale) ReloadData();
        jump?.Kill();
        if (Count == 0) return;
        float goal = Math.Clamp(tops[Math.Clamp(index, 0, Count - 1)] - fraction * Viewport.Size.Y, 0, Hidden);
        StopMovement();
        if (seconds > 0)
        {
            jump = Tween.Float(() => Scrolled, v => Scrolled = v, goal, seconds).SetEase(ease).SetTarget(this).OnComplete(() => done?.Invoke());
            return;
        }
        Scrolled = goal;
        Fill();
        done?.Invoke();
    }

    /// <summary>A free copy of a row template, inside the list.</summary>
    public SceneObject TakeRow(SceneObject template)
    {
        var row = spare.TryGetValue(template, out var free) && free.TryPop(out var old) ? old : Templates.Instantiate(template, content);
        templates[row] = template;
        row.Active = true;
        return row;
    }

    public override void OnBeginDrag(PointerEvent e)
    {
        jump?.Kill();
        heading = 0;
        base.OnBeginDrag(e);
    }

    public override void OnScroll(PointerEvent e)
    {
        jump?.Kill();
        snapped = false;
        base.OnScroll(e);
        heading = Owed.Y;
    }

    protected internal override void OnLateUpdate()
    {
        if (stale) ReloadData();
        base.OnLateUpdate();
        Snap();
        Fill();
    }

    /// <summary>
    /// To the nearest row, or to the next one in the way of the wheel, so that every notch counts, however high the rows are. The end is a place to rest,
    /// too: there the last row is whole.
    /// </summary>
    void Snap()
    {
        if (IsHeld) snapped = false;
        if (!Snapping || snapped || IsHeld || Owed != default || Count == 0 || MathF.Abs(Velocity.Y) > SnapSpeed) return;
        snapped = true;
        int row = RowAt(Scrolled + Grain);
        if (Scrolled > Hidden - Grain)
        {
            Snapped.Invoke(row);
            return;
        }
        float inside = Scrolled - tops[row];
        float enough = heading > 0 ? Grain : heading < 0 ? float.MaxValue : (tops[row + 1] - tops[row]) / 2;
        if (row + 1 < Count && inside > enough) row++;
        JumpTo(row, seconds: 0.2, done: () => Snapped.Invoke(row));
    }

    void Fill()
    {
        if (source == null || Count == 0) return;
        int first = RowAt(Scrolled);
        int last = Math.Max(first, RowAt(Scrolled + Viewport.Size.Y - 0.01f));
        foreach (int index in rows.Keys.ToArray())
            if (index < first || index > last) PutAway(index);
        for (int index = first; index <= last; index++)
            if (!rows.ContainsKey(index)) Place(rows[index] = source.GetCellView(this, index), index);
    }

    void Place(SceneObject row, int index)
    {
        var rect = row.Rect;
        rect.Free = true;
        rect.AnchorMin = new(0, 1);
        rect.AnchorMax = Vector2.One;
        rect.Pivot = new(0.5f, 1);
        rect.SizeDelta = new(0, tops[index + 1] - tops[index] - Gap);
        rect.AnchoredPosition = new(0, -tops[index]);
    }

    void PutAway(int index)
    {
        if (!rows.Remove(index, out var row) || row.Destroyed) return;
        row.Active = false;
        if (!templates.Remove(row, out var template)) return;
        if (!spare.TryGetValue(template, out var free)) spare[template] = free = new();
        free.Push(row);
    }

    int RowAt(float y)
    {
        int found = Array.BinarySearch(tops, y);
        return Math.Clamp(found >= 0 ? found : ~found - 1, 0, Count - 1);
    }
}

/*
 * Shows a long list through a small pool of rows that get other entries as it scrolls. Updates
 * call UpdateContent, which does nothing until the scroll position differs from the rendered one,
 * and then sets the height, assigns the rows and updates the handles. ForceUpdateList spoils the
 * remembered position to bring that about. A row may still carry another entry's contents, so
 * UpdateItemAction has to set everything it shows. OnItemSelected and scrolling to an index wait
 * for OnLateUpdate.
 */
namespace KestroGames.Core.UI;

/// <summary>A long list with a few rows that are filled again and again while it scrolls.</summary>
public class KestroScrollList : KestroScrollRect
{
    /// <summary>Rows beyond the visible ones, half of them above.</summary>
    const int ExtraItems = 4;
    /// <summary>So far the extra rows cover a movement.</summary>
    const int UpdateDelta = 2;
    /// <summary>
    /// So far from a real top index that the difference exceeds UpdateDelta and the rows are
    /// filled.
    /// </summary>
    const int NothingRendered = -1000;

    [Bound] KestroListItem listItemTemplate = null!;

    readonly List<KestroListItem> items = [];
    object?[]? data;
    bool hasSelectionChanged;
    int scrollToIndex = -1, renderedTopIndex = NothingRendered, selectedIndex = -1;
    float renderedScrollPercent = -1;

    public UIEvent OnItemSelected { get; set; } = new();
    public bool AddItemsAsFirstSibling { get; set; }
    /// <summary>Rows without an entry are shown too.</summary>
    public bool RenderNullEntries { get; set; }
    public bool HideScrollbarHandle { get; set; }

    /// <summary>Fills a row for an entry.</summary>
    public Action<int, KestroListItem, object?>? UpdateItemAction { get; set; }
    /// <summary>The entries, while there is no <see cref="Data"/>.</summary>
    public Func<int, object?>? GetData { get; set; }
    public Func<int>? GetCount { get; set; }
    /// <summary>Where a row begins, for rows of different heights.</summary>
    public Func<int, float>? GetY { get; set; }
    public Func<float>? GetListHeight { get; set; }

    public object?[]? Data
    {
        get => data;
        set
        {
            data = value;
            ForceUpdateList();
        }
    }

    /// <summary>
    /// Data goes first even when it is empty; only null leads to GetCount, and without that to 0.
    /// </summary>
    public int ItemCount => data?.Length ?? GetCount?.Invoke() ?? 0;
    public float ItemHeight => listItemTemplate.Rect.Size.Y;

    // ---- selection

    public int SelectedIndex
    {
        get => selectedIndex;
        set
        {
            SelectIndexSilently(value);
            // Set even if the index is the same, so choosing a row again is reported too. Several
            // changes before the next OnLateUpdate give one event.
            hasSelectionChanged = true;
        }
    }

    public void SelectIndexSilently(int index)
    {
        selectedIndex = index;
        foreach (var item in items) item.IsSelected = item.Index == index;
    }

    public void Deselect(bool silently = true)
    {
        if (silently) SelectIndexSilently(-1);
        else SelectedIndex = -1;
    }

    /// <summary>
    /// With nothing selected this begins at the last entry and SelectNext at the first. There is no
    /// going round: Step ignores an index beyond either end.
    /// </summary>
    public void SelectPrevious(bool clickOnEntry = true) => Step(selectedIndex < 0 ? ItemCount - 1 : selectedIndex - 1, clickOnEntry);

    public void SelectNext(bool clickOnEntry = true) => Step(selectedIndex + 1, clickOnEntry);

    public void ClickSelected()
    {
        // An entry out of view has no row to click, so it is scrolled in and filled first.
        ScrollToSelection();
        GetItemInstance(selectedIndex)?.OnClick();
    }

    public KestroListItem? GetItemInstance(int index) => items.Find(i => i.Index == index);

    void Step(int index, bool clickOnEntry)
    {
        if (index < 0 || index >= ItemCount) return;
        SelectedIndex = index;
        ScrollToSelection();
        if (clickOnEntry) GetItemInstance(index)?.OnClick();
    }

    // ---- position

    /// <summary>As soon as the list holds that entry.</summary>
    public void ScrollToIndex(int index) => scrollToIndex = index;

    public void ScrollToTop() => ScrollToIndex(0);
    /// <summary>
    /// Takes the count at the time of the call. An empty list gives -1, which asks for nothing.
    /// </summary>
    public void ScrollToBottom() => ScrollToIndex(ItemCount - 1);

    /// <summary>Moves only as far as it takes to see the whole selected row.</summary>
    public void ScrollToSelection()
    {
        if (!Vertical) return;
        if (selectedIndex >= 0 && selectedIndex < ItemCount)
        {
            UpdateListHeight();
            float view = Viewport.Size.Y;
            float top = TopOf(selectedIndex);
            float bottom = BottomOf(selectedIndex);
            float scrolled = Content.AnchoredPosition.Y, hidden = Content.Size.Y - view;
            // With 20 rows of 50, a view of 300 and 100 scrolled, entry 9 ends at 500, below the
            // view's end at 400. The target is 200 of 700 hidden, a position of about 0.71.
            float target = top < scrolled ? top : bottom > scrolled + view ? bottom - view : scrolled;
            if (target != scrolled && hidden > 0) VerticalNormalizedPosition = 1 - Math.Clamp(target / hidden, 0, 1);
        }
        // Fills the rows now, so that GetItemInstance finds the selected one right after.
        ForceUpdateList(immediate: true);
    }

    float TopOf(int index) => GetY?.Invoke(index) ?? index * ItemHeight;

    /// <summary>
    /// With GetY a row reaches to where the next begins. The last one ends at the list's height or,
    /// without GetListHeight, one ItemHeight after its start.
    /// </summary>
    float BottomOf(int index) =>
        GetY == null ? (index + 1) * ItemHeight : index + 1 < ItemCount ? GetY(index + 1) : GetListHeight?.Invoke() ?? GetY(index) + ItemHeight;

    void ScrollToIndexDelayed()
    {
        int count = ItemCount;
        if (scrollToIndex < 0 || scrollToIndex >= count || !Vertical) return;
        float view = Viewport.Size.Y;
        float hidden = Content.Size.Y - view;
        // The first and last entries go to the ends, others to the middle of the view. With 20
        // rows of 50 and a view of 300, entry 10 has its middle at 525, so 375 of 700 are
        // scrolled, a position of about 0.46.
        VerticalNormalizedPosition = scrollToIndex == 0 || hidden <= 0 ? 1
            : scrollToIndex == count - 1 ? 0
            : Math.Clamp(1 - ((TopOf(scrollToIndex) + BottomOf(scrollToIndex)) / 2 - view / 2) / hidden, 0, 1);
        scrollToIndex = -1;
    }

    // ---- rows

    /// <summary>Fills every row again, in the next frame or now.</summary>
    public void ForceUpdateList(bool immediate = false)
    {
        renderedTopIndex = NothingRendered;
        renderedScrollPercent = -1;
        if (immediate) UpdateContent();
    }

    public void SetListItemTemplate(KestroListItem template)
    {
        // The pooled rows are copies of the former template and cannot serve for the new one.
        foreach (var item in items) item.Object.Destroy();
        items.Clear();
        listItemTemplate = template;
        template.Object.Active = false;
    }

    protected override void OnWake()
    {
        base.OnWake();
        listItemTemplate.Object.Active = false;
        ForceUpdateList();
    }

    protected override void OnStart()
    {
        base.OnStart();
        ScrollSensitivity = ItemHeight;
    }

    protected override void OnRectChanged() => ForceUpdateList();

    protected override void OnUpdate()
    {
        base.OnUpdate();
        UpdateContent();
    }

    protected override void OnLateUpdate()
    {
        UpdateContent();
        if (hasSelectionChanged)
        {
            // Cleared before the call, so that a listener which selects another row gets an event
            // for it in the next late update.
            hasSelectionChanged = false;
            OnItemSelected.Invoke();
        }
        base.OnLateUpdate();
        ScrollToIndexDelayed();
        // What has just come into view is filled before it is drawn.
        UpdateContent();
    }

    void UpdateContent()
    {
        if (VerticalNormalizedPosition == renderedScrollPercent) return;
        // The height comes first, because the top index is worked out from the content's size.
        UpdateListHeight();
        UpdateList();
        UpdateHandle();
    }

    void UpdateListHeight()
    {
        float height = GetListHeight?.Invoke() ?? ItemHeight * ItemCount;
        if (!Vertical || Content.Size.Y == height) return;
        Content.SetSize(1, height);
        // A list that became shorter shows its end, not the emptiness behind it.
        if (VerticalNormalizedPosition is < 0 or > 1) VerticalNormalizedPosition = Math.Clamp(VerticalNormalizedPosition, 0, 1);
    }

    void UpdateList()
    {
        renderedScrollPercent = VerticalNormalizedPosition;
        int count = ItemCount;
        int top = Vertical ? CalculateTopIndex(count) : 0;
        // The extra rows cover small steps. With top 10 and 7 visible, rows 8 to 18 are filled,
        // which still suffices at top 12. The rendered top stays at 10 meanwhile, so slow
        // scrolling adds up until it counts.
        if (Math.Abs(top - renderedTopIndex) <= UpdateDelta) return;
        int visible = PrepareItemInstances(count);
        bool known = Vertical && renderedTopIndex != NothingRendered;
        if (!known || !UpdateListPartial(top, count, visible)) UpdateListFull(top, count);
        renderedTopIndex = top;
    }

    /// <summary>The row at the upper edge of the view.</summary>
    int CalculateTopIndex(int count)
    {
        float scrolled = MathF.Max(Content.Size.Y - Viewport.Size.Y, 0) * Math.Clamp(1 - renderedScrollPercent, 0, 1);
        if (GetY == null) return (int)(scrolled / MathF.Max(1, ItemHeight));
        // Halves the range to find the last row that begins before the scrolled distance. With
        // starts 0, 40, 100, 130 and 110 scrolled, low goes to 2 and high to 3, giving row 2. An
        // empty list gives 0.
        int low = 0, high = count;
        while (high - low > 1)
        {
            int middle = (low + high) / 2;
            if (GetY(middle) < scrolled) low = middle;
            else high = middle;
        }
        return low;
    }

    int PrepareItemInstances(int count)
    {
        // One more than fits, since a view that cuts a row at the top cuts one at the bottom as
        // well: 300 / 50 is 6, but 7 can be seen. A list that is not vertical gets a row for each
        // entry.
        int visible = Vertical ? (int)MathF.Ceiling(Viewport.Size.Y / MathF.Max(1, ItemHeight)) + 1 : count;
        int needed = Vertical ? Math.Min(count, visible) + ExtraItems : count;
        while (items.Count < needed) items.Add(SpawnItem());
        return visible;
    }

    KestroListItem SpawnItem()
    {
        var item = Templates.Instantiate(listItemTemplate, Content);
        item.ParentList = this;
        item.Index = -1;
        item.Rect.Free = true;
        if (Vertical) HangFromTop(item.Rect);
        if (AddItemsAsFirstSibling) item.Rect.SetAsFirst();
        return item;
    }

    static void HangFromTop(RectTransform row)
    {
        // Read before the anchors change, as the size depends on them. Afterwards the row hangs by
        // its upper edge, and UpdateItem can place it at minus TopOf.
        float height = row.Size.Y;
        row.AnchorMin = new(0, 1);
        row.AnchorMax = Vector2.One;
        row.Pivot = new(0.5f, 1);
        row.SizeDelta = new(0, height);
    }

    /// <summary>Fills only the rows that came into range. False when there is no free row for one.</summary>
    bool UpdateListPartial(int top, int count, int visible)
    {
        int first = top - ExtraItems / 2, last = top + visible + ExtraItems / 2;
        for (int index = Math.Max(0, first); index < Math.Min(count, last); index++)
        {
            if (items.Exists(i => i.Index == index)) continue;
            // Only rows that are unused or out of range are taken. If none is left, the full fill
            // assigns all rows anew, including those done here.
            if (items.Find(i => i.Index < 0 || i.Index < first || i.Index >= last) is not { } free) return false;
            UpdateItem(free, index, count);
        }
        return true;
    }

    void UpdateListFull(int top, int count)
    {
        // At the top of the list this is -2; UpdateItem puts rows without an entry aside.
        int first = Vertical ? top - ExtraItems / 2 : top;
        for (int k = 0; k < items.Count; k++) UpdateItem(items[k], first + k, count);
    }

    void UpdateItem(KestroListItem item, int index, int count)
    {
        bool exists = index >= 0 && index < count;
        object? entry = !exists ? null : data != null ? data[index] : GetData?.Invoke(index);
        if (!exists || (entry == null && !RenderNullEntries))
        {
            // Marks the row as free for UpdateListPartial.
            item.Index = -1;
            item.Object.Active = false;
            return;
        }
        // One entry that cannot be shown leaves a gap, and the rows after it are filled all the same.
        bool isFilled = false;
        Main.Guard(this, () =>
        {
            UpdateItemAction?.Invoke(index, item, entry);
            isFilled = true;
        });
        // Set even when filling failed, so that the entry counts as taken and is not tried again
        // at each partial update. During UpdateItemAction the row still has its former Index; the
        // action has to go by its argument.
        item.Index = index;
        item.IsSelected = index == selectedIndex;
        if (Vertical) item.Rect.AnchoredPosition = new(0, -TopOf(index));
        item.Object.Active = isFilled;
    }

    void UpdateHandle()
    {
        if (!HideScrollbarHandle || BarVisibility != ScrollbarVisibility.Permanent) return;
        if (Vertical && VerticalBar?.Handle is { } vertical) vertical.Object.Active = Content.Size.Y > Viewport.Size.Y;
        if (Horizontal && HorizontalBar?.Handle is { } horizontal) horizontal.Object.Active = Content.Size.X > Viewport.Size.X;
    }
}

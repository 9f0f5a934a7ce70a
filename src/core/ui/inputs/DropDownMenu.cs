namespace KestroGames.Core.UI;

/// <summary>A chooser of one among several: a header with the chosen text, and a list that opens at it.</summary>
public class DropDownMenu : Component
{
    [Bound] DropDownMenuEntry entryTemplate = null!;
    [Bound] RectTransform methodContainer = null!;
    [Bound] KestroText currentSelectedEntry = null!;
    [Bound] Image arrowImage = null!;

    static DropDownMenu? openMenu;

    readonly List<DropDownMenuEntry> entryInstances = [];
    Action<int>? onSelectionChanged;
    int entryCount;
    bool isOpen, isInitialized;

    public int SelectedIndex { get; private set; } = -1;

    /// <param name="entries">Text ID and tool tip text ID of each.</param>
    public void SetupEntries(IReadOnlyList<(string TextID, string ToolTipTextID)> entries, Action<int> onSelectionChanged, int initialSelection)
    {
        this.onSelectionChanged = onSelectionChanged;
        entryTemplate.Object.Active = false;
        entryCount = entries.Count;
        for (int i = 0; i < Math.Max(entryCount, entryInstances.Count); i++)
        {
            if (i == entryInstances.Count) entryInstances.Add(Templates.Instantiate(entryTemplate, methodContainer));
            entryInstances[i].Object.Active = i < entryCount;
            if (i < entryCount) entryInstances[i].SetupEntry(entries[i].TextID, i, OnSelectionChanged, entries[i].ToolTipTextID);
        }
        SelectedIndex = -1;
        OnSelectionChanged(initialSelection, changeSilent: true);
        isInitialized = true;
    }

    public void OnSelectionChanged(int selection, bool changeSilent)
    {
        if (selection == SelectedIndex || selection < 0 || selection >= entryCount) return;
        SelectedIndex = selection;
        for (int i = 0; i < entryCount; i++) entryInstances[i].SetSelection(i == selection);
        ShowSelected();
        if (changeSilent) return;
        // First, since whoever hears of the choice may hide the menu, or open something over it.
        ForceClose();
        onSelectionChanged?.Invoke(selection);
    }

    /// <summary>After a change of the language.</summary>
    public void UpdateEntries()
    {
        if (!isInitialized) return;
        foreach (var entry in entryInstances) entry.UpdateEntry();
        ForceClose();
        ShowSelected();
    }

    public void OnDropDownButtonClicked() => Open(!isOpen);

    public void ForceClose() => Open(false);

    /// <summary>Returns false when no list was open.</summary>
    public static bool CloseOpenMenu()
    {
        if (openMenu is not { } menu) return false;
        menu.ForceClose();
        return true;
    }

    protected override void OnWake() => Open(false);
    protected override void OnDisabled() => ForceClose();

    protected override void OnUpdate()
    {
        if (isOpen && Pointer.WentDown && !Rect.ContainsScreenPoint(Pointer.Position) && !methodContainer.ContainsScreenPoint(Pointer.Position)) ForceClose();
    }

    protected override void OnLateUpdate()
    {
        if (isOpen) StandAtHeader();
    }

    void Open(bool open)
    {
        isOpen = open;
        if (open) openMenu = this;
        else if (openMenu == this) openMenu = null;
        arrowImage.FlipX = open;
        methodContainer.Object.Active = open;
        // The open list lies over everything that comes after the menu, and outside of any mask.
        if (open && Canvas.Of(Rect) is { } canvas) methodContainer.SetParent(canvas.Rect, keepWorldPosition: false);
        else if (methodContainer.Parent != Rect && !Destroyed) methodContainer.SetParent(Rect, keepWorldPosition: false);
        if (open) StandAtHeader();
    }

    /// <summary>Below it, or above it where the list would end outside of the window.</summary>
    void StandAtHeader()
    {
        var header = Rect.Rect;
        var room = methodContainer.Parent!;
        methodContainer.AnchorMin = methodContainer.AnchorMax = new(0.5f);
        methodContainer.SetSize(0, header.Width);
        methodContainer.Object.Get<Column>()?.Arrange();
        methodContainer.SetAsLast();
        if (!room.ToLocal(Rect.ToScreen(new(header.X, header.Y)), out var below)) return;
        bool fitsBelow = below.Y - methodContainer.Size.Y >= room.Rect.Y;
        methodContainer.Pivot = new(0, fitsBelow ? 1 : 0);
        if (fitsBelow) methodContainer.LocalPosition = new(below, 0);
        else if (room.ToLocal(Rect.ToScreen(new(header.X, header.Y + header.Height)), out var above)) methodContainer.LocalPosition = new(above, 0);
    }

    void ShowSelected()
    {
        if (SelectedIndex >= 0) currentSelectedEntry.Text = LocaProvider.Localize(entryInstances[SelectedIndex].LocaTextID);
    }

    static void Forget() => openMenu = null;
}

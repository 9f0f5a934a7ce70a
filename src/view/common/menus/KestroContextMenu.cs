namespace KestroGames.Varnquist.View.Components;

/// <summary>The small box of actions that opens where the player clicked: a row of small buttons, a row of large ones and a wide one.</summary>
public sealed class KestroContextMenu : SingletonBehaviour<KestroContextMenu>
{
    const float SmallestWidth = 530;

    [Bound] RectTransform box = null!;
    [Bound] ContextMenuButton wideButton = null!;
    [Bound] ContextMenuButtonSmall[] smallButtons = null!;
    [Bound] ContextMenuButtonLarge[] largeButtons = null!;
    [Bound] SceneObject? closeClickZone;

    /// <summary>Kept free inside the menu's area.</summary>
    public Border ParentBorderDistance { get; set; } = new(Left: 50, Top: 50, Right: 75, Bottom: 50);

    public static bool IsOpen => Instance?.box.Object.Active == true;

    IEnumerable<ContextMenuButton> AllButtons => [.. smallButtons, .. largeButtons, wideButton];

    public static void OpenContextMenu(IReadOnlyList<ContextEntry> entries) => Instance?.Open(entries);

    public static void Close() => TryClose();

    /// <summary>Whether there was something to close.</summary>
    public static bool TryClose()
    {
        if (!IsOpen) return false;
        Instance!.Hide();
        return true;
    }

    public void OnCloseClicked() => Close();

    protected override void OnWake()
    {
        base.OnWake();
        foreach (var button in AllButtons) button.Initialize(Close);
        Hide();
    }

    void Open(IReadOnlyList<ContextEntry> entries)
    {
        Hide();
        bool any = Fill(smallButtons, entries, ContextMenuButtonType.Small) | Fill(largeButtons, entries, ContextMenuButtonType.Large) | Fill([wideButton], entries, ContextMenuButtonType.Wide);
        if (!any || !Rect.ToLocal(Pointer.Position, out var place)) return;
        box.Object.Active = true;
        box.SetSize(0, MathF.Max(SmallestWidth, box.Object.Get<Column>()?.Measure(Rect.Size).X ?? 0));
        Layout.Rebuild(box);
        box.AnchoredPosition = Inside(place);
        if (closeClickZone != null) closeClickZone.Active = true;
    }

    void Hide()
    {
        foreach (var button in AllButtons) button.Object.Active = false;
        box.Object.Active = false;
        if (closeClickZone != null) closeClickZone.Active = false;
    }

    /// <summary>Shows the entries of one kind, as many as there are buttons for, and hides their row without any.</summary>
    static bool Fill(IReadOnlyList<ContextMenuButton> buttons, IEnumerable<ContextEntry> entries, ContextMenuButtonType type)
    {
        int used = 0;
        foreach (var entry in entries.Where(entry => entry.ButtonType == type).Take(buttons.Count)) buttons[used++].Setup(entry);
        buttons[0].Rect.Parent!.Object.Active = used > 0;
        return used > 0;
    }

    Vector2 Inside(Vector2 place)
    {
        var free = ParentBorderDistance;
        var (room, half) = (Rect.Size / 2, box.Size / 2);
        var lowest = new Vector2(free.Left, free.Bottom) + half - room;
        var highest = room - half - new Vector2(free.Right, free.Top);
        return Vector2.Max(lowest, Vector2.Min(highest, place));
    }
}

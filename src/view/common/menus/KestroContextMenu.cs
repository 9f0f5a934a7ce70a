namespace KestroGames.Varnquist.View.Components;

/// <summary>The small box of actions that opens where the player clicked: one wide button, a row of large ones and a row of small ones.</summary>
public sealed class KestroContextMenu : SingletonBehaviour<KestroContextMenu>
{
    const float Gap = 20, LargeButtonY = 25, SmallButtonY = -25, WideButtonBelowSmallY = -100;
    const float SmallestWidth = 530, WidthPerSmallButton = 160, WidthPerLargeButton = 310;
    const float LowBox = 130, MiddleBox = 330, HighBox = 475;

    [Bound] RectTransform box = null!;
    [Bound] ContextMenuButton wideButton = null!;
    [Bound] ContextMenuButtonSmall[] smallButtons = null!;
    [Bound] ContextMenuButtonLarge[] largeButtons = null!;
    [Bound] SceneObject? closeClickZone;

    /// <summary>Kept free inside the menu's area.</summary>
    public Border ParentBorderDistance { get; set; } = new(Left: 50, Top: 50, Right: 75, Bottom: 50);

    /// <summary>The box moves half of this toward the middle.</summary>
    public float Y { get; set; }

    public static bool IsOpen => Instance?.box.Object.Active == true;

    IEnumerable<ContextMenuButton> AllButtons => [wideButton, .. smallButtons, .. largeButtons];

    public static void OpenContextMenu(IReadOnlyList<ContextEntry> entries) => Instance?.Open(entries);

    public static void Close()
    {
        if (Instance is not { } menu) return;
        foreach (var button in menu.AllButtons) button.Object.Active = false;
        menu.box.Object.Active = false;
        if (menu.closeClickZone != null) menu.closeClickZone.Active = false;
    }

    public void OnCloseClicked() => Close();

    protected override void OnWake()
    {
        base.OnWake();
        foreach (var button in AllButtons) button.Initialize(Close);
        Close();
    }

    void Open(IReadOnlyList<ContextEntry> entries)
    {
        Close();
        int large = Fill(largeButtons, entries, ContextMenuButtonType.Large, LargeButtonY), small = Fill(smallButtons, entries, ContextMenuButtonType.Small, SmallButtonY);
        var wide = entries.LastOrDefault(entry => entry.ButtonType == ContextMenuButtonType.Wide);
        if (wide != null) wideButton.Setup(wide);
        wideButton.Rect.AnchoredPosition = new(0, small > 0 ? WideButtonBelowSmallY : 0);

        box.SetSize(new Vector2(MathF.Max(SmallestWidth, MathF.Max(WidthPerLargeButton * large, WidthPerSmallButton * small)), HeightFor(large, small, wide != null)));
        if (!Rect.ToLocal(Pointer.Position, out var place)) return;
        box.AnchoredPosition = Inside(place with { Y = place.Y + (place.Y > 0 ? -Y : Y) / 2 });
        box.Object.Active = true;
        if (closeClickZone != null) closeClickZone.Active = true;
    }

    /// <summary>Shows the entries of one kind side by side, as many as there are buttons for.</summary>
    static int Fill(IReadOnlyList<ContextMenuButton> buttons, IEnumerable<ContextEntry> entries, ContextMenuButtonType type, float y)
    {
        var shown = entries.Where(entry => entry.ButtonType == type).Take(buttons.Count).ToArray();
        float step = buttons[0].Rect.Size.X + Gap, first = -step * (shown.Length - 1) / 2;
        for (int i = 0; i < shown.Length; i++)
        {
            buttons[i].Setup(shown[i]);
            buttons[i].Rect.AnchoredPosition = new(first + step * i, y);
        }
        return shown.Length;
    }

    static float HeightFor(int large, int small, bool wide) => (large > 0, small > 0) switch
    {
        (true, true) => wide ? MiddleBox : HighBox,
        (true, false) => MiddleBox,
        (false, true) => wide ? MiddleBox : LowBox,
        _ => LowBox,
    };

    Vector2 Inside(Vector2 place)
    {
        var free = ParentBorderDistance;
        var (room, half) = (Rect.Size / 2, box.Size / 2);
        var lowest = new Vector2(free.Left, free.Bottom) + half - room;
        var highest = room - half - new Vector2(free.Right, free.Top);
        return Vector2.Max(lowest, Vector2.Min(highest, place));
    }
}

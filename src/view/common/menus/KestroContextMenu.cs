namespace KestroGames.Varnquist.View.Components;

/// <summary>The small box of actions that opens where the player clicked: a row of small buttons, a row of large ones and a wide one.</summary>
public sealed class KestroContextMenu : AContextMenu<KestroContextMenu>
{
    const float SmallestWidth = 530;
    /// <summary>Between the pointer and the box, so that the slot below the pointer stays in sight.</summary>
    const float Clearance = 110;

    [Bound] RectTransform box = null!;
    [Bound] SceneObject subject = null!;
    [Bound] Image subjectPicture = null!;
    [Bound] RichText subjectName = null!;
    [Bound] ContextMenuButton wideButton = null!;
    [Bound] ContextMenuButtonSmall[] smallButtons = null!;
    [Bound] ContextMenuButtonLarge[] largeButtons = null!;
    [Bound] SceneObject? closeClickZone;

    /// <summary>Kept free inside the menu's area.</summary>
    public Border ParentBorderDistance { get; set; } = new(Left: 50, Top: 50, Right: 75, Bottom: 50);

    /// <summary>By half of this the box moves towards the middle, so that what was clicked stays in sight.</summary>
    public float Y { get; set; }

    protected override SceneObject Box => box.Object;
    protected override IEnumerable<ContextMenuButton> Buttons => [.. smallButtons, .. largeButtons, wideButton];

    /// <param name="picture">Of what the actions are for.</param>
    /// <param name="name">Its name, with markup.</param>
    public static void OpenContextMenu(IReadOnlyList<ContextEntry> entries, Sprite? picture = null, string name = "")
    {
        ItemCompareMenu.Close();
        Instance?.Open(entries, picture, name);
    }

    void Open(IReadOnlyList<ContextEntry> entries, Sprite? picture, string name)
    {
        Hide();
        subject.Active = picture != null;
        subjectPicture.Sprite = picture;
        subjectName.Markup = name;
        bool any = Fill(smallButtons, Of(ContextMenuButtonType.Small)) | Fill(largeButtons,
            Of(ContextMenuButtonType.Large)) | Fill([wideButton], Of(ContextMenuButtonType.Wide).TakeLast(1));
        if (!any || !Rect.ToLocal(Pointer.Position, out var clicked)) return;
        box.Object.Active = true;
        box.SetSize(0, MathF.Max(SmallestWidth, box.Object.Get<Column>()?.Measure(Rect.Size).X ?? 0));
        Layout.Rebuild(box);
        box.AnchoredPosition = PlaceFor(clicked);
        if (closeClickZone != null) closeClickZone.Active = true;

        IEnumerable<ContextEntry> Of(ContextMenuButtonType type) => entries.Where(entry => entry.ButtonType == type);
    }

    protected override void Hide()
    {
        base.Hide();
        if (closeClickZone != null) closeClickZone.Active = false;
    }

    /// <summary>Shows the entries of one kind, as many as there are buttons for, and hides their row without any.</summary>
    static bool Fill(IReadOnlyList<ContextMenuButton> buttons, IEnumerable<ContextEntry> entries)
    {
        int used = 0;
        foreach (var entry in entries.Take(buttons.Count)) buttons[used++].Setup(entry);
        buttons[0].Rect.Parent!.Object.Active = used > 0;
        return used > 0;
    }

    /// <summary>
    /// Beside what was clicked, towards the middle. Whoever clicks on without looking must not sell something: no action comes to lie under the pointer.
    /// </summary>
    Vector2 PlaceFor(Vector2 clicked)
    {
        var reach = box.Size / 2 + new Vector2(Clearance);
        float height = clicked.Y - (clicked.Y > 0 ? Y : -Y) / 2;
        var place = Inside(new(clicked.X - (clicked.X > 0 ? reach.X : -reach.X), height));
        if (Covers(place)) place = Inside(clicked with { Y = clicked.Y - (clicked.Y > 0 ? reach.Y : -reach.Y) });
        return place;

        bool Covers(Vector2 middle)
        {
            var way = Vector2.Abs(clicked - middle);
            return way.X < box.Size.X / 2 && way.Y < box.Size.Y / 2;
        }
    }

    Vector2 Inside(Vector2 place)
    {
        var free = ParentBorderDistance;
        var room = Rect.Size / 2;
        var half = box.Size / 2;
        var lowest = new Vector2(free.Left, free.Bottom) + half - room;
        var highest = room - half - new Vector2(free.Right, free.Top);
        return Vector2.Max(lowest, Vector2.Min(highest, place));
    }
}

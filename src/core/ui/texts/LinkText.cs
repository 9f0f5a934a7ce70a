/*
 * Follows the pointer over a label: enter and exit only set a flag, and OnLateUpdate then looks up
 * the link under the pointer each frame, tinting it and showing the hand cursor. selectedLink
 * remembers which link is tinted, with -1 for none, so that the tint can be undone later. Clicks
 * go to one static handler shared by all instances.
 */
namespace KestroGames.Core.UI;

/// <summary>Makes the links of the label beside it usable.</summary>
public class LinkText : Component, IHover, IClick
{
    /// <summary>
    /// Nearly reciprocal, 0.75 * 1.34 = 1.005, so the second undoes the first; change them
    /// together.
    /// </summary>
    const float HoverTint = 0.75f, UndoTint = 1.34f;

    /// <summary>Gets ID and visible text of a clicked link.</summary>
    public static Action<string, string>? HandleLinkClick { get; set; }

    RichText? label;
    bool isHoveringObject;
    int selectedLink = -1;

    /// <summary>Darkens the link under the pointer.</summary>
    public bool TintOnHover { get; set; } = true;

    public void OnClick()
    {
        // Looks the link up afresh instead of using selectedLink, so a click also works when
        // nothing is highlighted, as with Shift held.
        if (label?.LinkAt(Pointer.Position) is { } link) HandleLinkClick?.Invoke(link.Id, link.Text);
    }

    public void OnPointerEnter(PointerEvent e) => isHoveringObject = true;
    public void OnPointerExit(PointerEvent e) => isHoveringObject = false;
    public void OnPointerClick(PointerEvent e) => OnClick();

    public void HandleLinks()
    {
        int index = label?.LinkAt(Pointer.Position) is { } link ? label.Links.ToList().IndexOf(link) : -1;
        if (index == selectedLink) return;
        // Must come before the new selection, which overwrites selectedLink; the old link would
        // otherwise stay tinted.
        if (selectedLink >= 0) ClearLinkSelection();
        SetLinkSelection(index);
    }

    public void SetLinkSelection(int linkIndex)
    {
        // Holding Shift blocks a new highlight. selectedLink then stays -1, so HandleLinks tries
        // again each frame until the key is released.
        if (linkIndex < 0 || linkIndex == selectedLink || Input.Held(Key.LeftShift) || Input.Held(Key.RightShift)) return;
        selectedLink = linkIndex;
        SetLinkColors(label!.Links[linkIndex], HoverTint);
        CursorManager.SetHand();
    }

    public void ClearLinkSelection()
    {
        // The text may have changed since the selection and have fewer links now, hence the upper
        // bound.
        if (selectedLink >= 0 && selectedLink < label!.Links.Count) SetLinkColors(label.Links[selectedLink], UndoTint);
        selectedLink = -1;
        CursorManager.SetDefault();
    }

    public void SetLinkColors(TextLink link, float tint)
    {
        if (TintOnHover) label!.TintCharacters(link.First, link.Count, new(tint, tint, tint, tint));
    }

    protected override void OnWake()
    {
        label = Get<RichText>();
        // Only what takes the pointer has links to click.
        if (label != null) label.HitTarget = true;
    }

    protected override void OnDisabled()
    {
        // Without this reset, the component would go on looking for links when enabled again, even
        // with the pointer elsewhere.
        isHoveringObject = false;
        if (selectedLink >= 0) ClearLinkSelection();
    }

    protected override void OnLateUpdate()
    {
        if (isHoveringObject) HandleLinks();
        else if (selectedLink >= 0) ClearLinkSelection();
    }

    static void Forget() => HandleLinkClick = null;
}

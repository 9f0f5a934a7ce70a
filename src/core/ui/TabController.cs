/*
 * Assigning Tab repaints the row, stores the index and then calls OnTabChanged; SetTab does this
 * only if the button is interactable, and SetTabWithoutNotify leaves out the callback.
 * SetTabVisual does the painting, matching texts, buttons and content by index, though the lists
 * may differ in length. The active and inactive colours are static and read while painting, so
 * changing them shows only at the next repaint.
 */
namespace KestroGames.Core.UI;

/// <summary>A row of tabs: a text and a button each, perhaps content, icons and a header picture.</summary>
public class TabController : Component
{
    /// <summary>Shared by every tab bar; the start-up fills them.</summary>
    public static Color ActiveTabTextColor { get; set; } = Color.White;
    public static Color InActiveTabTextColor { get; set; } = Color.White;
    /// <summary>What a blinking tab blends towards.</summary>
    public static Color HighlightedColor { get; set; } = Color.White;

    /// <summary>
    /// Stays -1 until a tab is set; header pictures assigned before that show the first one,
    /// because the index is clamped.
    /// </summary>
    int activeTab = -1;
    List<Sprite> tabSprites = [];

    [Bound] public List<LocaText> TabTexts = [];
    [Bound] public List<KestroButton> TabButtons = [];
    [Bound] public List<SceneObject> TabContent = [];
    [Bound] public Image? TabImage;

    public List<Sprite> TabActiveIcons { get; set; } = [];
    public List<Sprite> TabInactiveIcons { get; set; } = [];
    /// <summary>Hidden content stays active, at scale 0.</summary>
    public bool UseScaleForHiding { get; set; }
    public bool UseColorForButtonIcons { get; set; }
    public bool ChangeButtonIcons { get; set; }
    public Action<int>? OnTabChanged { get; set; }

    /// <summary>
    /// Counts the texts, so a bar that has only buttons reports 0.
    /// </summary>
    public int TabCount => TabTexts.Count;
    public bool HasInteractable => TabButtons.Exists(b => b.Interactable);

    /// <summary>Header pictures.</summary>
    public List<Sprite> TabSprites
    {
        get => tabSprites;
        set
        {
            tabSprites = value;
            ShowHeader(activeTab);
        }
    }

    /// <summary>Setting it tells the owner, also when the tab is active already.</summary>
    public int Tab
    {
        get => activeTab;
        set
        {
            // The index is stored before the callback runs, so a handler that reads Tab already
            // gets the new value.
            SetTabWithoutNotify(value);
            OnTabChanged?.Invoke(value);
        }
    }

    public void SetTab(int n)
    {
        // An index without a button, or with a disabled one, changes nothing and the owner is not
        // told.
        if (IsInteractable(n)) Tab = n;
    }

    public void SetTabWithoutNotify(int n)
    {
        SetTabVisual(n);
        activeTab = n;
    }

    /// <summary>
    /// Leaves the stored index alone. An n that matches no tab, such as -1, paints them all as
    /// inactive.
    /// </summary>
    public void SetTabVisual(int n)
    {
        // The longer of the two lists sets the bound: with 3 texts and 4 buttons, the fourth pass
        // skips the text and still paints the button. Content beyond both lists is not touched.
        for (int a = 0; a < Math.Max(TabTexts.Count, TabButtons.Count); a++)
        {
            bool selected = a == n;
            var color = selected ? ActiveTabTextColor : InActiveTabTextColor;
            if (a < TabTexts.Count) TabTexts[a].Color = color;
            if (a < TabButtons.Count) ShowButton(a, selected, color);
            if (a < TabContent.Count) ShowContent(TabContent[a], selected);
        }
        ShowHeader(n);
    }

    public bool IsInteractable(int n) => n >= 0 && n < TabButtons.Count && TabButtons[n].Interactable;

    public void SetTabInteractable(int n, bool interactable)
    {
        // When the list has no button at n, the one above the tab's text in the hierarchy is used
        // instead.
        var button = n >= 0 && n < TabButtons.Count ? TabButtons[n] : n >= 0 && n < TabTexts.Count ? TabTexts[n].Object.GetAbove<KestroButton>() : null;
        if (button == null) return;
        button.Interactable = interactable;
        button.ForceStateUpdate();
    }

    public void SetTabTextAlpha(int n, float alpha)
    {
        if (n >= 0 && n < TabTexts.Count) TabTexts[n].SetAlpha(alpha);
    }

    /// <summary>
    /// Lasts until the next repaint, which sets the shared active or inactive colour again.
    /// </summary>
    public void SetTabTextColor(int n, Color color)
    {
        if (n >= 0 && n < TabTexts.Count) TabTexts[n].Color = color;
    }

    void ShowButton(int a, bool selected, Color color)
    {
        var button = TabButtons[a];
        // Buttons without a sprite for the selected state keep whatever override they have.
        if (button.Sprites.Selected is { } chosen && button.Image is { } face) face.OverrideSprite = selected ? chosen : null;
        if (button.Icon is not { } icon) return;
        if (UseColorForButtonIcons) icon.Color = color;
        // Both lists need an entry for this tab; otherwise the icon keeps its sprite in either
        // state.
        if (ChangeButtonIcons && a < TabActiveIcons.Count && a < TabInactiveIcons.Count) icon.Sprite = selected ? TabActiveIcons[a] : TabInactiveIcons[a];
    }

    void ShowContent(SceneObject content, bool selected)
    {
        content.Active = selected || UseScaleForHiding;
        if (UseScaleForHiding) content.Rect.LocalScale = selected ? Vector3.One : Vector3.Zero;
    }

    void ShowHeader(int n)
    {
        // With fewer pictures than tabs, the last one serves the rest: given 2 pictures, tab 3
        // shows the one at index 1.
        if (TabImage != null && tabSprites.Count > 0) TabImage.Sprite = tabSprites[Math.Clamp(n, 0, tabSprites.Count - 1)];
    }

    static void Forget() => ActiveTabTextColor = InActiveTabTextColor = HighlightedColor = Color.White;
}

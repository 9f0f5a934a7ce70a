/*
 * Keeps a list of tabs stacked from the top edge down. Each position comes from the bottom of the
 * tab before, so a tab that changes size or leaves makes the menu place the later ones again, then
 * set its own height and raise OnChangeSize. The menu listens to a tab only while it is in the
 * list, and an animated tab runs through this at every step.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Stacks tabs. An open one pushes down those below it, and the menu is as high as all together.</summary>
public class AccordionMenu : Component
{
    protected readonly List<AccordionTab> tabs = [];

    /// <summary>Gets the new height.</summary>
    public event Action<float>? OnChangeSize;

    public RectTransform RectTransform => Rect;

    /// <summary>The menu's own height waits for <see cref="UpdateSize"/>.</summary>
    public void AddTab(AccordionTab tab, bool expanded)
    {
        tab.Rect.SetParent(Rect, keepWorldPosition: false);
        tab.Object.Active = true;
        tabs.Add(tab);
        if (expanded) tab.Expand(instantly: true);
        else tab.Collapse(instantly: true);
        PlaceFrom(tabs.Count - 1);
        // Subscribed last, so that the instant change above does not already resize the menu.
        tab.OnSizeChange += OnTabChangeSize;
    }

    public virtual AccordionTab RemoveTab(int index)
    {
        var tab = tabs[index];
        tabs.RemoveAt(index);
        tab.Object.Active = false;
        tab.OnSizeChange -= OnTabChangeSize;
        PlaceFrom(index);
        UpdateSize();
        return tab;
    }

    /// <summary>
    /// Null if the tab is not in this menu.
    /// </summary>
    public AccordionTab? RemoveTab(AccordionTab tab) => tabs.IndexOf(tab) is >= 0 and var index ? RemoveTab(index) : null;

    /// <summary>The tabs themselves stay as they are.</summary>
    public void RemoveAllTabs()
    {
        // Otherwise a tab that was let go would still resize this menu.
        foreach (var tab in tabs) tab.OnSizeChange -= OnTabChangeSize;
        tabs.Clear();
        UpdateSize();
    }

    public void SetAccordionState(AccordionState state)
    {
        if (state == AccordionState.FirstOpen) OpenOneTabCloseAllOthers(0);
        else SetExpanded(_ => state == AccordionState.AllOpen);
    }

    public void OpenOneTabCloseAllOthers(int index) => SetExpanded(i => i == index);

    public AccordionTab GetTab(int index) => tabs[index];

    public void UpdateSize()
    {
        float height = tabs.Count == 0 ? 0 : BottomOf(tabs[^1]);
        Rect.SetSize(1, height);
        OnChangeSize?.Invoke(height);
    }

    /// <summary>Takes over the tabs that the template put below the menu.</summary>
    protected override void OnWake()
    {
        Rect.AnchorMin = new(0, 1);
        Rect.AnchorMax = Vector2.One;
        // With the pivot at the top, a tab's Y is 0 at the upper edge and negative below it.
        Rect.Pivot = new(0.5f, 1);
        // Tabs added before waking take precedence over those of the template.
        if (tabs.Count > 0) return;
        // Iterates over a copy, since AddTab sets the parent of the children again.
        foreach (var tab in Rect.Children.ToArray().Select(child => child.Object.Get<AccordionTab>()))
            if (tab is { Object.Active: true, Enabled: true }) AddTab(tab, expanded: false);
        if (tabs.Count > 0) UpdateSize();
    }

    void SetExpanded(Func<int, bool> isOpen)
    {
        for (int i = 0; i < tabs.Count; i++)
            if (isOpen(i)) tabs[i].Expand(instantly: true);
            else tabs[i].Collapse(instantly: true);
    }

    void OnTabChangeSize(AccordionTab tab)
    {
        PlaceFrom(tabs.IndexOf(tab) + 1);
        UpdateSize();
    }

    void PlaceFrom(int index)
    {
        // Must run upwards, as each tab reads the position just given to the one before.
        for (int i = index; i < tabs.Count; i++) tabs[i].Rect.AnchoredPosition = new(0, i == 0 ? 0 : -BottomOf(tabs[i - 1]));
    }

    /// <summary>
    /// A tab 45 high at Y -100 ends at 145, so the next one goes to -145.
    /// </summary>
    static float BottomOf(AccordionTab tab) => tab.Rect.Size.Y - tab.Rect.AnchoredPosition.Y;
}

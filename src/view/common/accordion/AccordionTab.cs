/*
 * Adds events, backgrounds and a divider to the basic tab. Expand, Collapse and Toggle change the
 * state and then raise OnExpandedChanged. OnSizeChange is separate: it follows every height step
 * and lets the menu move the tabs below.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A tab of an <see cref="AccordionMenu"/>, which places it.</summary>
public sealed class AccordionTab : AAccordionTab
{
    [Bound] Image icon = null!;
    [Bound] Image background = null!;
    [Bound] SceneObject? divider;

    public event Action<bool>? OnExpandedChanged;
    public event Action<AccordionTab>? OnSizeChange;

    public Image Icon => icon;
    public Sprite? CollapsedBackground { get; set; }
    public Sprite? ExpandedBackground { get; set; }

    public void Expand(bool instantly = false) => ChangeAndTell(true, instantly);
    public void Collapse(bool instantly = false) => ChangeAndTell(false, instantly);
    /// <summary>
    /// Only OnExpandedChanged is left out; OnSizeChange still comes, so the menu keeps its layout.
    /// </summary>
    public void SetExpandedWithoutNotify(bool instantly = false) => Change(true, instantly);
    public void SetCollapsedWithoutNotify(bool instantly = false) => Change(false, instantly);
    public override void Toggle() => ChangeAndTell(!Expanded, instantly: false);

    public void SetToggleButtonInteractable(bool interactable) => arrowButton.Interactable = interactable;

    protected override void Change(bool expand, bool instantly)
    {
        base.Change(expand, instantly);
        // Without a sprite for the new state the present background stays.
        if ((expand ? ExpandedBackground : CollapsedBackground) is { } ground) background.Sprite = ground;
        if (divider != null) divider.Active = expand;
    }

    protected override void OnHeightChanged() => OnSizeChange?.Invoke(this);

    void ChangeAndTell(bool expand, bool instantly)
    {
        Change(expand, instantly);
        // Comes even if the state was the same before, and does not wait for an animated height to
        // arrive.
        OnExpandedChanged?.Invoke(expand);
    }
}

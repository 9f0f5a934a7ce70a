/*
 * Listens to the clicks of the buttons in its groups while enabled. A click first deselects the
 * group chosen last and then selects the first group that contains the button. SelectGroup can
 * also be called directly, and then leaves earlier groups selected.
 */
namespace KestroGames.Core.UI;

/// <summary>Shows one named group of buttons as selected: a tab bar made of buttons.</summary>
public class KestroButtonGroup : Component
{
    public sealed class Group
    {
        public string Name { get; set; } = "";
        public List<KestroButton> KestroButtons { get; set; } = [];
    }

    /// <summary>
    /// Keeps each delegate with its button, because removal needs the same closure that was added.
    /// </summary>
    readonly List<(KestroButton Button, Action Listener)> listeners = [];
    Group? selectedGroup;

    public List<Group> Groups { get; set; } = [];

    /// <summary>Adds to a selection: callers deselect first where only one may stay.</summary>
    public void SelectGroup(string name)
    {
        if (Groups.Find(g => g.Name == name) is { } group) SelectGroup(group);
        else Log.Error("Could not find KestroButtonGroup with name " + name);
    }

    public void SelectGroup(Group group)
    {
        selectedGroup = group;
        group.KestroButtons.ForEach(ActivateSelectionState);
    }

    public void OnButtonClick(KestroButton button)
    {
        // Must come before the selection: if the clicked button is in the group already selected,
        // the reverse order would switch it off again.
        DeselectCurrentGroup();
        if (Groups.Find(g => g.KestroButtons.Contains(button)) is { } group) SelectGroup(group);
        else Log.Error("Could not find KestroButton " + button.Object.Name + " in KestroButtonGroup");
    }

    public void UpdateButtons(KestroButton clickedButton) => OnButtonClick(clickedButton);

    public void DeselectCurrentGroup() => selectedGroup?.KestroButtons.ForEach(DeactivateSelectionState);

    public void ActivateSelectionState(KestroButton button) => Show(button, selected: true);

    public void DeactivateSelectionState(KestroButton button) => Show(button, selected: false);

    protected override void OnEnabled()
    {
        foreach (var button in Groups.SelectMany(g => g.KestroButtons))
        {
            void Listener() => OnButtonClick(button);
            button.Click.AddListener(Listener);
            listeners.Add((button, Listener));
        }
    }

    protected override void OnDisabled()
    {
        foreach (var (button, listener) in listeners) button.Click.RemoveListener(listener);
        listeners.Clear();
    }

    static void Show(KestroButton button, bool selected)
    {
        // Transition.None makes the button ignore state changes, so hovering cannot wipe out the
        // selected sprite. Deselecting sets SpriteSwap whatever the transition was before, so
        // buttons in a group should be sprite-swapping ones.
        button.Transition = selected ? Transition.None : Transition.SpriteSwap;
        if (button.Image != null) button.Image.OverrideSprite = selected ? button.Sprites.Highlighted : null;
        foreach (var image in button.HighlightedImages)
        {
            image.Highlighted = selected;
            image.AllowPointerEvents = !selected;
        }
    }
}

/*
 * Turns clicks on its buttons into one chosen index, which OnOptionSelected stores, reports and
 * shows. Listeners are attached while the component is enabled.
 */
namespace KestroGames.Core.UI;

/// <summary>A row of buttons as a choice of one.</summary>
public class MultiSelectionList : Component, IMultiSelectionButton
{
    readonly List<(KestroButton Button, Action Listener)> listeners = [];

    public List<KestroButton> Buttons { get; set; } = [];
    public UIEvent<int> OptionSelectedEvent { get; set; } = new();
    public bool HighlightSelectedButton { get; set; }
    public bool EnableClickOnSelectedButton { get; set; }
    public int CurrentSelection { get; set; }

    /// <summary>
    /// Too high an index falls to the last button, so 7 with three buttons gives 2. With no buttons
    /// it becomes -1.
    /// </summary>
    public void SetSelectionOption(int index) => OnOptionSelected(Math.Min(index, Buttons.Count - 1), invokeEvent: false);

    public void OnOptionSelected(int index, bool invokeEvent)
    {
        // Stored before the event, so listeners already read the new choice; the buttons change
        // only afterwards.
        CurrentSelection = index;
        if (invokeEvent) OptionSelectedEvent.Invoke(index);
        for (int i = 0; i < Buttons.Count; i++)
        {
            Buttons[i].Interactable = EnableClickOnSelectedButton || i != index;
            if (Buttons[i].Get<HighlightedImage>() is { } image) image.Highlighted = i == index && HighlightSelectedButton;
        }
    }

    protected override void OnEnabled()
    {
        for (int i = 0; i < Buttons.Count; i++)
        {
            // The loop variable is shared by all closures; without this copy each listener would
            // report the final count.
            int index = i;
            void Listener() => OnOptionSelected(index, invokeEvent: true);
            Buttons[i].Click.AddListener(Listener);
            listeners.Add((Buttons[i], Listener));
        }
    }

    /// <summary>Takes away its own listeners only.</summary>
    protected override void OnDisabled()
    {
        foreach (var (button, listener) in listeners) button.Click.RemoveListener(listener);
        listeners.Clear();
    }
}

namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Base of the actions that gather entries and open a context menu with them.</summary>
public abstract class AContextMenuAction : AUIAction
{
    protected readonly List<ContextEntry> entries = [];

    protected void AddEntry(string text, Action? action, bool interactable = true, bool needsConfirmation = false) =>
        AddEntry(text, action, ContextEntry.DefaultColor, interactable, needsConfirmation);

    protected void AddEntry(string text, Action? action, Color color, bool interactable = true, bool needsConfirmation = false) =>
        entries.Add(new ContextEntry(text, action, color) { Interactable = interactable, NeedsConfirmation = needsConfirmation });
}

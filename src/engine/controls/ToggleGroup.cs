/*
 * Keeps the joined toggles and turns off the rest when one goes on; a toggle that joins while on
 * does so too, without notifying.
 */
namespace KestroGames.Engine;

/// <summary>Toggles of which one is on.</summary>
public class ToggleGroup : Component
{
    readonly List<Toggle> toggles = [];

    public bool AllowNone { get; set; }

    internal void Join(Toggle toggle)
    {
        if (toggles.Contains(toggle)) return;
        toggles.Add(toggle);
        if (toggle.IsOn) TurnOffOthers(toggle, notify: false);
    }

    internal void Leave(Toggle toggle) => toggles.Remove(toggle);

    internal void TurnOffOthers(Toggle chosen, bool notify)
    {
        // Loops over a copy, since listeners called by Set may make toggles join or leave.
        foreach (var toggle in toggles.ToArray())
            if (toggle != chosen) toggle.Set(false, notify);
    }
}

/*
 * Looks up the button once on waking and then polls the key each frame, raising the button's Click
 * event itself. Without a button it logs an error and disables itself.
 */
namespace KestroGames.Core.UI;

/// <summary>A key that clicks the button of the same object.</summary>
public class Hotkey : Component
{
    Button? button;

    public Key Key { get; set; }

    protected override void OnWake()
    {
        button = Get<Button>();
        if (button != null) return;
        Log.Error("Hotkey failed to find button component");
        Enabled = false;
    }

    protected override void OnUpdate()
    {
        // The pattern also fails on null. A button that is hidden or not interactable ignores the
        // key, just as it should not react to a click.
        if (button is not { IsInteractable: true, Object.ActiveInHierarchy: true } || !Input.WentDown(Key)) return;
        Log.Warning($"HOTKEY COMPONENT: triggerd click on '{button.Object.Name}' via key {Key}");
        button.Click.Invoke();
    }
}

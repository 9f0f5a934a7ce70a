/*
 * Sets a toggle or slider with notification off; a KestroToggle still gets its OnStateChanged
 * call, so it can follow the new state.
 */
namespace KestroGames.Core.UI;

/// <summary>Sets controls without telling their listeners.</summary>
public static class UIExtensions
{
    public static void SetIsOnSilently(this Toggle toggle, bool isOn)
    {
        toggle.Set(isOn, notify: false);
        (toggle as KestroToggle)?.OnStateChanged(isOn);
    }

    public static void SetValueSilently(this Slider slider, int value) => slider.Set(value, notify: false);
}

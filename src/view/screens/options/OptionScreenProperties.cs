/*
 * Tells OptionsScreen where to start; whatever is not set falls back to value 0, Settings and
 * Gameplay.
 */
namespace KestroGames.Varnquist.View.Screens;

public sealed class OptionScreenProperties : IScreenProperties
{
    public OptionScreenTab Tab { get; init; }
    public SettingsTab SettingsTab { get; init; }
}

/*
 * Opens the options screen at the given tabs by way of OptionScreenProperties; both navigation
 * entries pass Gameplay, which in the case of the help is merely the settings tab kept behind it.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>The way into the options and the help.</summary>
public sealed class OpenOptionsCommand(OptionScreenTab tab, SettingsTab settingsTab) : AUIAction
{
    [Opens(NavigationSection.Options)]
    static ACommand ToSettings() => new OpenOptionsCommand(OptionScreenTab.Settings, SettingsTab.Gameplay);

    [Opens(NavigationSection.Support)]
    static ACommand ToHelp() => new OpenOptionsCommand(OptionScreenTab.HelpSupport, SettingsTab.Gameplay);

    protected override void DoExecute() =>
        new OpenScreenAction<OptionScreenProperties>(ScreenType.Options, new() { Tab = tab, SettingsTab = settingsTab }).Execute();
}

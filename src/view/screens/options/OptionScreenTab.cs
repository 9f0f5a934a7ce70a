/*
 * The values serve as indices into the main tab bar and must follow its buttons.
 */
namespace KestroGames.Varnquist.View.Screens;

public enum OptionScreenTab { Settings = 0, HelpSupport = 1 }

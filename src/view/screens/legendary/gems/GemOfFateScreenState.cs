/*
 * Names the states of the gem of fate screen; None is the default.
 */
namespace KestroGames.Varnquist.View.Screens;

public enum GemOfFateScreenState
{
    None = 0,
    Overview = 1,
    Selection = 2,
}

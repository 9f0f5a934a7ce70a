/*
 * Tells the holiday dialog its mode, which is Default unless set.
 */
namespace KestroGames.Varnquist.View.Screens;

public sealed class VacationModeScreenProperties : IScreenProperties
{
    public VacationModeScreenMode Mode { get; init; }
}

/*
 * Carries the tutorial to show and the step to begin with.
 */
namespace KestroGames.Varnquist.View.Panels;

public sealed record FtaPanelProperties(FtaType FtaType, int StepIndex);

namespace KestroGames.Varnquist.View.Components;

/// <summary>How a fighter stands at one moment. Everything counts toward the opponent.</summary>
/// <param name="Step">Canvas units from his place.</param>
/// <param name="Tilt">Degrees; people bend their bodies instead.</param>
/// <param name="Flash">How white he is, from 0 to 1.</param>
public readonly record struct Stance(string Pose, float Step = 0, float Rise = 0, float Tilt = 0, float Wide = 1, float High = 1, float Flash = 0);

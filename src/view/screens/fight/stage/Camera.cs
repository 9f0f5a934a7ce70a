namespace KestroGames.Varnquist.View.Components;

/// <summary>What the whole picture does at one moment.</summary>
/// <param name="Shake">Canvas units.</param>
/// <param name="Dark">The ground darkens and lines rush in, from 0 to 1.</param>
public readonly record struct Camera(float Shake, float Zoom, float Dark);

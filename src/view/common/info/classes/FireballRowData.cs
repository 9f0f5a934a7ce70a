namespace KestroGames.Varnquist.View.Components;

/// <param name="FireballLifePercentage">Share of the battle mage's own life.</param>
public sealed record FireballRowData(float FireballLifePercentage, IReadOnlyList<Class> Classes);

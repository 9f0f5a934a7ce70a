namespace KestroGames.Varnquist.View.Components;

/// <summary>A place for a fighter on the tower.</summary>
public sealed class WbTowerCharacter : Component
{
    /// <summary>Which of the fighters stands there, from 1.</summary>
    public int ArtWorkNumber { get; set; } = 1;
}

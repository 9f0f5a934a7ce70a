namespace KestroGames.Varnquist.View.Components;

/// <summary>What an event hangs into a place. It darkens with the place at night.</summary>
public sealed class EventOverlay : Component
{
    [Bound] List<Image> overlays = [];

    public Color NightTint { get; set; } = Color.White;

    public void SetOverlayColor(bool isNight)
    {
        foreach (var overlay in overlays) overlay.Color = isNight ? NightTint : Color.White;
    }
}

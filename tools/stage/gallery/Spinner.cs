namespace KestroGames.Varnquist.Stage;

/// <summary>Turns once a second, to show what trails behind.</summary>
public sealed class Spinner : Component
{
    protected override void OnUpdate() => Rect.LocalAngles = new(0, 0, (float)(Time.Now % 1 * 360));
}

namespace KestroGames.Engine;

public enum CanvasKind
{
    /// <summary>Seen by the camera: positions are world units, the camera is 10 high.</summary>
    Camera,
    /// <summary>Directly on the screen: positions are pixels.</summary>
    Overlay,
}

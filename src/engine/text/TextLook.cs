namespace KestroGames.Engine;

public enum TextLook
{
    Default,
    /// <summary>A soft dark edge for busy grounds.</summary>
    Readable,
    /// <summary>A full outline.</summary>
    Outlined,
}

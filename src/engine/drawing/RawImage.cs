namespace KestroGames.Engine;

/// <summary>A picture whose part can be moved and repeated.</summary>
public class RawImage : Image
{
    Area uv = new(0, 0, 1, 1);

    /// <summary>Shown part in fractions of the picture; beyond 0 to 1 it repeats.</summary>
    public Area UVRect
    {
        get => uv;
        set
        {
            if (uv == value) return;
            uv = value;
            MarkDirty();
        }
    }
}

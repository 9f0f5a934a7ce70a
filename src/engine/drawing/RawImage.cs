namespace KestroGames.Engine;

/// <summary>A picture whose part can be moved and repeated.</summary>
public class RawImage : Image
{
    Area uvRect = new(0, 0, 1, 1);

    /// <summary>Shown part in fractions of the picture; beyond 0 to 1 it repeats.</summary>
    public Area UVRect
    {
        get => uvRect;
        set
        {
            if (uvRect == value) return;
            uvRect = value;
            MarkDirty();
        }
    }
}

/*
 * Remembers where the object has been on screen and draws those places as a ribbon that thins and
 * fades with age. OnLateUpdate adds a place when the object has moved and drops those older than
 * Seconds; Draw computes an edge on either side of the line of places and fills each half with a
 * triangle strip. Disabling clears the places, so the ribbon doesn't stretch from an old position
 * when the object returns.
 */
namespace KestroGames.Engine;

/// <summary>A soft ribbon behind a moving object. Its width is given in world units.</summary>
public class Trail : Graphic
{
    static readonly SKPaint paint = new() { IsAntialias = true };

    /// <summary>Where the object was, in pixels, the newest place last.</summary>
    readonly List<(Vector2 Place, double Time)> places = [];

    public float Width { get; set; } = 0.2f;
    /// <summary>After which a place is left behind.</summary>
    public float Seconds { get; set; } = 0.5f;
    public bool Additive { get; set; }

    public void Clear()
    {
        places.Clear();
        MarkDirty();
    }

    internal override bool DrawsBeyond => true;

    protected internal override void OnDisabled() => Clear();

    protected internal override void OnLateUpdate()
    {
        var place = Rect.ToScreen(Rect.Rect.Center);
        bool moved = places.Count == 0 || places[^1].Place != place;
        // A resting object with one place left has no ribbon, so nothing needs drawing again.
        if (!moved && places.Count == 1) return;
        if (moved) places.Add((place, Time.Now));
        // The newest place stays however old it is, as the start of the next stretch.
        places.RemoveAll(p => p.Time < Time.Now - Seconds && p != places[^1]);
        MarkDirty();
    }

    protected internal override void Draw(in Drawing drawing)
    {
        if (places.Count < 2) return;
        float half = Width * Device.WindowSize.Y / Canvas.CameraHeight / 2;
        var color = Color * StateTint;
        var left = new SKPoint[places.Count];
        var middle = new SKPoint[places.Count];
        var right = new SKPoint[places.Count];
        var shades = new SKColor[places.Count];
        for (int i = 0; i < places.Count; i++)
        {
            var way = places[Math.Min(i + 1, places.Count - 1)].Place - places[Math.Max(i - 1, 0)].Place;
            // 1 for a new place, 0 for one Seconds old: with Seconds 0.5, a place 0.2 s old gets
            // 0.6 of the width and alpha.
            float share = (float)Math.Clamp(1 - (Time.Now - places[i].Time) / Seconds, 0, 1);
            // Neighbours at the same place give no direction, and normalising zero would yield
            // NaN.
            var side = way == default ? default : Vector2.Normalize(new(-way.Y, way.X)) * half * share;
            left[i] = Pixel(places[i].Place + side);
            middle[i] = Pixel(places[i].Place);
            right[i] = Pixel(places[i].Place - side);
            shades[i] = color.ToSkia(Math.Clamp(RenderAlpha * drawing.Alpha * share, 0, 1));
        }
        paint.BlendMode = Additive ? SKBlendMode.Plus : SKBlendMode.SrcOver;
        // The places are window pixels already, so the canvas transform must not apply to them.
        drawing.Canvas.ResetMatrix();
        DrawHalf(drawing.Canvas, middle, left, shades);
        DrawHalf(drawing.Canvas, middle, right, shades);
    }

    /// <summary>From the full colour in the middle to nothing at the edge.</summary>
    static void DrawHalf(SKCanvas canvas, SKPoint[] middle, SKPoint[] edge, SKColor[] shades)
    {
        var points = new SKPoint[middle.Length * 2];
        var colors = new SKColor[points.Length];
        for (int i = 0; i < middle.Length; i++)
        {
            points[i * 2] = middle[i];
            points[i * 2 + 1] = edge[i];
            colors[i * 2] = shades[i];
            colors[i * 2 + 1] = shades[i].WithAlpha(0);
        }
        using var strip = SKVertices.CreateCopy(SKVertexMode.TriangleStrip, points, colors);
        // Dst takes the vertex colours and ignores the paint's own colour.
        canvas.DrawVertices(strip, SKBlendMode.Dst, paint);
    }

    static SKPoint Pixel(Vector2 place) => new(place.X, Device.WindowSize.Y - place.Y);
}

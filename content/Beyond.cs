/*
 * Paints the strip that lies outside one edge of a ground, by running the ground's own painter
 * again with the canvas clipped and shifted to that strip.
 */
namespace KestroGames.Content;

/// <summary>What a ground shows beyond one of its edges: "beyond/below/place/fortress". It is empty where the ground's painter has nothing there.</summary>
[Draws("beyond")]
sealed class Beyond : Painter
{
    public override SKSizeI Size(ArtName name) => SKRectI.Round(Part(name)).Size;

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var part = Part(name);
        canvas.ClipRect(new(0, 0, part.Width, part.Height));
        // Moves the strip's corner to the origin: below a ground 1000 high, y 1000 lands on 0. The
        // clip comes first because it is given in the strip's own coordinates.
        canvas.Translate(-part.Left, -part.Top);
        For(WholeOf(name)).Paint(canvas, WholeOf(name));
    }

    static SKRect Part(ArtName name)
    {
        var whole = WholeOf(name);
        var painter = For(whole);
        var size = painter.Size(whole);
        var reach = painter.Further(whole);
        return name[1] switch
        {
            "above" => new(0, -reach.Top, size.Width, 0),
            "below" => new(0, size.Height, size.Width, size.Height + reach.Bottom),
            "left" => new(-reach.Left, 0, 0, size.Height),
            _ => new(size.Width, 0, size.Width + reach.Right, size.Height),
        };
    }

    /// <summary>
    /// "beyond/below/place/fortress" is cut behind its second slash, leaving "place/fortress".
    /// </summary>
    static ArtName WholeOf(ArtName name) => new(name.Full[(name.Full.IndexOf('/', "beyond/".Length) + 1)..]);
}

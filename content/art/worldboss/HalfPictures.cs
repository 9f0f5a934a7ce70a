namespace KestroGames.Content;

/// <summary>
/// One side of another picture, for screens that show two at once: "half/left/siegeground/field". In a wide window there is room between the
/// two: it shows the quieter of the edges that meet there, once as it is and once mirrored, so that both halves still join.
/// </summary>
[Draws("half")]
sealed class HalfPictures : Painter
{
    public override IEnumerable<string> Examples => ["half/left/siegeground/field", "half/right/siegeground/field"];

    public override SKSizeI Size(ArtName name)
    {
        var whole = For(WholeOf(name)).Size(WholeOf(name));
        return new(whole.Width / 2, whole.Height);
    }

    public override SKRect Further(ArtName name) => For(WholeOf(name)).Further(WholeOf(name));

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var size = Size(name);
        var reach = Further(name);
        bool isLeft = name[1] == "left";
        bool isQuietLeft = name[2] != "siegeground";
        var seen = canvas.LocalClipBounds;
        bool isBetween = isLeft ? seen.Left > size.Width / 2 : seen.Right < size.Width / 2;
        canvas.ClipRect(new SKRect(-reach.Left, -reach.Top, size.Width + reach.Right, size.Height + reach.Bottom));
        if (isBetween && isLeft == isQuietLeft) canvas.Scale(-1, 1, isLeft ? size.Width : 0, 0);
        if (!isLeft) canvas.Translate(-size.Width, 0);
        For(WholeOf(name)).Paint(canvas, WholeOf(name));
    }

    static ArtName WholeOf(ArtName name) => new(name.Full[(name.Full.IndexOf('/', "half/".Length) + 1)..]);
}

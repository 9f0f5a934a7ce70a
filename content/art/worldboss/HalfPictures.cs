namespace KestroGames.Content;

/// <summary>One side of another picture, for screens that show two at once: "half/left/siegeground/field".</summary>
[Draws("half")]
sealed class HalfPictures : Painter
{
    public override IEnumerable<string> Examples => ["half/left/siegeground/field", "half/right/siegeground/field"];

    public override SKSizeI Size(ArtName name)
    {
        var whole = For(WholeOf(name)).Size(WholeOf(name));
        return new(whole.Width / 2, whole.Height);
    }

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var size = Size(name);
        canvas.ClipRect(new SKRect(0, 0, size.Width, size.Height));
        if (name[1] == "right") canvas.Translate(-size.Width, 0);
        For(WholeOf(name)).Paint(canvas, WholeOf(name));
    }

    static ArtName WholeOf(ArtName name) => new(name.Full[(name.Full.IndexOf('/', "half/".Length) + 1)..]);
}

namespace KestroGames.Content;

/// <summary>The light behind the figure of the class choice, to be tinted: "registration/highlightsprite".</summary>
[Draws("registration")]
sealed class RegistrationLight : RuledPainter
{
    const int PictureSize = 512;

    public override IEnumerable<string> Examples => ["registration/highlightsprite"];

    public override SKSizeI Size(ArtName name) => new(PictureSize, PictureSize);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var pen = new Pen(canvas);
        pen.Glow(PictureSize / 2.0, PictureSize / 2.0, PictureSize / 2.0, SKColors.White.Fade(.85), blend: SKBlendMode.SrcOver);
    }
}

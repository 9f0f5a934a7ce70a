/*
 * Sizes and paints the frames and backs that go with a portrait, choosing between PortraitFrames
 * and MedalBacks by the name's first word. Paint puts the origin in the middle, lets one of them
 * fill a Figure, and only then draws that figure on the canvas.
 */
namespace KestroGames.Content;

/// <summary>"portraitframe/gold" is laid over a portrait and reaches an eighth beyond its edges; "portraitback/gold" and "portraitback/gold/small" stand behind one.</summary>
[Draws("portraitframe", "portraitback")]
sealed class PortraitSurroundings : RuledPainter
{
    public static readonly string[] Frames = ["gold", "stream", "zen", "silver", "worldbossgold", "worldbosssilver", "worldbossbronze"];
    public static readonly string[] Medals = ["gold", "silver", "bronze"];

    const int Portrait = 512, Reach = 64;

    protected override IEnumerable<string> MoreWords => ["small"];

    public override IEnumerable<string> Examples => Frames.Select(frame => $"portraitframe/{frame}").Concat(Medals.Select(medal => $"portraitback/{medal}"));

    public override SKSizeI Size(ArtName name)
    {
        // A frame is 512 + 2 * 64 = 640 wide, a back 512, and a small back 256.
        int side = name.Word == "portraitframe" ? Portrait + 2 * Reach : name[2] == "small" ? Portrait / 2 : Portrait;
        return new SKSizeI(side, side);
    }

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        float half = name.Word == "portraitframe" ? Portrait / 2f + Reach : Portrait / 2f;
        // The scale is 1 except for the small back, where 256 / 512 gives .5. It precedes the
        // shift, so half is counted in drawing units.
        canvas.Scale(Size(name).Width / (2 * half));
        canvas.Translate(half, half);
        var figure = new Figure(new Dice(name[1])) { InkWidth = 6, ContourWidth = 8, Frame = new SKRect(-half, -half, half, half) };
        if (name.Word == "portraitback") new MedalBacks(figure).Draw(name[1], isRound: name[2] != "small");
        else new PortraitFrames(figure).Draw(name[1]);
        figure.Draw(canvas);
    }
}

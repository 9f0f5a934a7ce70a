namespace KestroGames.Content;

/// <summary>What workers hold: "tool/pickaxe".</summary>
[Draws("tool")]
sealed class Tools : RuledPainter
{
    const int Side = 160;

    static readonly string[] Names = ["axe", "pickaxe", "hammer", "books", "scythe", "wrench"];

    protected override IEnumerable<string> MoreWords => ["defaultsprite"];

    public override IEnumerable<string> Examples => Names.Select(name => $"tool/{name}");

    public override SKSizeI Size(ArtName name) => new(Side, Side);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var figure = new Figure(new Dice(name.Full)) { InkWidth = 7, ContourWidth = 9 };
        new ToolDrawings(figure).Draw(name[1]);
        figure.DrawIn(canvas, new SKRect(6, 6, Side - 6, Side - 6), ground: false, centred: true);
    }
}

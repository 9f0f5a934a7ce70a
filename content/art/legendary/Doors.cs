/*
 * Paints doors and traps on one common canvas size, handing the second part of the name to
 * DoorDrawings or TrapDrawings, which fill a Figure that is drawn at the end.
 */
namespace KestroGames.Content;

/// <summary>Doors of the legendary dungeon, called as the game calls them: "door/doorlockedepic"; and what waits behind them, "trap/pendulum".</summary>
[Draws("door", "trap")]
sealed class Doors : Painter
{
    static readonly string[] Names =
    [
        "doorlocked", "doorlockeddouble", "doorclosedhalf", "doorlockedepic", "doorhp", "blocked", "monster", "doorcurseleft", "doorcurseright", "unknownleft",
            "unknownright", "bossdoor", "shopsign",
        "doorarena", "doorarenaexit", "doorblessleft", "doorblessright", "doorfortune", "doorhungry", "doorspecial",
    ];

    static readonly string[] Traps = ["spear", "pendulum", "bucket", "cleaver", "hammer", "tripwire", "woodspear", "shark", "beartrapleft", "beartrapright"];

    const int Width = 600, Height = 860;

    public override IEnumerable<string> Examples => Names.Select(name => $"door/{name}").Concat(Traps.Select(name => $"trap/{name}"));

    public override SKSizeI Size(ArtName name) => new(Width, Height);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        // The figure's origin is the middle of the floor line, 30 above the lower edge, so the
        // frame runs from -300 to 300 and from -830 to 30. It must agree with the shift below,
        // which moves its upper left corner to (0, 0).
        var figure = new Figure(new Dice(name.Full)) { InkWidth = 8, ContourWidth = 9, Frame = new SKRect(-Width / 2f, -Height + 30, Width / 2f, 30) };
        if (name.Word == "door") new DoorDrawings(figure).Draw(name[1]);
        else new TrapDrawings(figure).Draw(name[1]);
        canvas.Translate(Width / 2f, Height - 30);
        figure.Draw(canvas);
    }
}

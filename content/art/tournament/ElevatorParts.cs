namespace KestroGames.Content;

/// <summary>The lift that the guilds ride down: "elevator/elevatordoorleft".</summary>
[Draws("elevator")]
sealed class ElevatorParts : Painter
{
    const int Width = 1000, Height = 1300;

    static readonly SKColor Iron = Tone.Hex(0x6A7486), Brass = Tone.Hex(0xD8A040);

    public override IEnumerable<string> Examples => ["elevator/elevator", "elevator/elevatordoorleft", "elevator/elevatordoorright", "elevator/elevatorconsole",
        "elevator/elevatorbutton", "elevator/elevatorbuttonselected"];

    public override SKSizeI Size(ArtName name) => name[1] switch
    {
        "elevator" => new(2 * Width, Height),
        "elevatorconsole" => new(300, 900),
        "elevatorbutton" or "elevatorbuttonselected" => new(150, 150),
        _ => new(Width, Height),
    };

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var size = Size(name);
        var pen = new Pen(canvas, new Dice(name.Full));
        switch (name[1])
        {
            case "elevator":
                pen.GradientDown(Forms.RoundBox(0, 0, size.Width, size.Height, 0), Tone.Hex(0x3A1A2A), Tone.Hex(0x7A2A2A), Tone.Hex(0xD85A2A));
                for (var cable = 0; cable < 6; cable++) pen.Stroke(Forms.Curve(false, (200 + cable * 320, 0), (206 + cable * 320, size.Height)), 12, Tone.Ink.Fade(.6));
                pen.Glow(size.Width / 2.0, size.Height, 900, Tone.Hex(0xFFB050).Fade(.8));
                break;
            case "elevatorconsole":
                pen.Cel(Forms.RoundBox(8, 8, size.Width - 16, size.Height - 16, 40), Brass, 8);
                pen.Cel(Forms.RoundBox(44, 44, size.Width - 88, size.Height - 88, 24), Iron.Darker(.3), 6);
                break;
            case "elevatorbutton" or "elevatorbuttonselected":
                bool isLit = name[1].EndsWith("selected");
                if (isLit) pen.Glow(75, 75, 75, Tone.Hex(0xFFC850));
                pen.Cel(Forms.Oval(75, 75, 56, 56), Brass, 6);
                pen.Cel(Forms.Oval(75, 75, 40, 40), Tone.Hex(isLit ? 0xFFE07Au : 0xE8E0D0), 5);
                break;
            default:
                PaintDoor(pen, size, name[1] == "elevatordoorleft" ? size.Width - 60 : 60);
                break;
        }
    }

    static void PaintDoor(Pen pen, SKSizeI size, double handle)
    {
        pen.Cel(Forms.RoundBox(0, 0, size.Width, size.Height, 6), Iron, 10);
        foreach (double y in (double[])[120, 480, 840])
        {
            pen.Cel(Forms.RoundBox(110, y, size.Width - 220, 290, 22), Iron.Lighter(.12), 7);
            for (var rivet = 0; rivet < 5; rivet++) pen.Cel(Forms.Oval(160 + rivet * (size.Width - 320) / 4.0, y + 34, 12, 12), Brass, 4);
        }
        pen.Icon(Things.HornedSkull, size.Width / 2.0, 640, 210);
        pen.Cel(Forms.RoundBox(handle - 18, 500, 36, 260, 18), Brass, 6);
    }
}

namespace KestroGames.Content;

/// <summary>Round settings for gems and for pictures of encounters; the number is their width: "socket/socket141active".</summary>
[Draws("socket")]
sealed class Sockets : ListedPainter
{
    public Sockets()
    {
        Add("socket229", new(229, 229), (pen, size) => Draw(pen, size.Width, isActive: true));
        Add("socket141active", new(141, 141), (pen, size) => Draw(pen, size.Width, isActive: true));
        Add("socket141inactive", new(141, 141), (pen, size) => Draw(pen, size.Width, isActive: false));
    }

    static void Draw(Pen pen, float side, bool isActive)
    {
        var figure = new Figure(new Dice("socket")) { InkWidth = 5, ContourWidth = 7 };
        var metal = Hex(isActive ? 0xD8A040u : 0x8A8078);
        figure.Part(figure.Oval(0, 0, 110), Material.Metal(metal), () => figure.Stroke(figure.Oval(0, 0, 100), 4, metal.Darker(.35)));
        figure.Part(figure.Oval(0, 0, 88), Hex(isActive ? 0x3A2A3Au : 0x4A4444), () => figure.Glow(20, 30, 90, Hex(isActive ? 0x8A5A78u : 0x6A6462).Fade(.5)), cast: 0);
        for (int claw = 0; claw < 4; claw++)
            figure.At(0, 0, 45 + claw * 90, 1, 1, () => figure.Part(figure.Slab(6, (-13, -113), (13, -113), (9, -78), (-9, -78)), Material.Metal(metal.Lighter(.2)), cast: .4));
        figure.DrawIn(pen.Canvas, new SKRect(1, 1, side - 1, side - 1), ground: false, centred: true);
    }
}

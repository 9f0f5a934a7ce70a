namespace KestroGames.Content;

/// <summary>What an element does to the arch in which its monster waits: "elementalarch/fire/1" is the left half, "/2" the right.</summary>
[Draws("elementalarch")]
sealed class ElementalArches : ListedPainter
{
    static readonly SKSizeI HalfArch = new(DungeonRooms.GreatArch.Width / 2, DungeonRooms.GreatArch.Height);

    public ElementalArches()
    {
        foreach (var (name, element) in new[] { ("fire", "fire"), ("ice", "ice"), ("lightning", "thunder") })
            AddFrames(name, 2, HalfArch, (pen, half) => Draw(pen, element, isRight: half == 2));
    }

    static void Draw(Pen pen, string element, bool isRight)
    {
        var figure = new Figure(new Dice(element + isRight)) { InkWidth = 4, ContourWidth = 5, Frame = SKRect.Create(HalfArch) };
        new ElementFrames(figure) { Side = HalfArch.Width }.DrawHalfArch(element, isRight);
        figure.Draw(pen.Canvas);
    }
}

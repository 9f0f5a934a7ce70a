namespace KestroGames.Content;

/// <summary>Doors of the legendary dungeon, called as the game calls them: "door/doorlockedepic"; and what waits before them, "trap/pendulum".</summary>
[Draws("door", "trap")]
sealed class Doors : ListedPainter
{
    const int Width = 600, Height = 860, Sill = 30;

    /// <summary>How much lower than the door's foot a trap lies on the floor.</summary>
    const int FloorLead = 70;

    public Doors()
    {
        foreach (var (name, draw) in DoorDrawings.All) AddInDoorway($"door/{name}", 0, figure => draw(new(figure)));
        foreach (var (name, isOnFloor, draw) in TrapDrawings.All) AddInDoorway($"trap/{name}", isOnFloor ? FloorLead : 0, figure => draw(new(figure)));
    }

    /// <summary>
    /// The pivot is the middle of the room, so that the picture stands in the left doorway, and in the right one when mirrored.
    /// Pictures made for the right doorway are not mirrored.
    /// </summary>
    void AddInDoorway(string name, int lead, Action<Figure> draw)
    {
        float side = name.EndsWith("right", StringComparison.Ordinal) ? -1 : 1;
        var pivot = new SKPoint(.5f + side * ThemeRoom.DoorDistance / Width, (float)(ThemeRoom.Foot + Sill + lead) / Height);
        Add(name, new(Width, Height), pen =>
        {
            var figure = new Figure(pen.Dice) { InkWidth = 8, ContourWidth = 9, Frame = new SKRect(-Width / 2f, Sill - Height, Width / 2f, Sill) };
            draw(figure);
            pen.At(Width / 2.0, Height - Sill, () => figure.Draw(pen.Canvas));
        }, pivot: pivot);
    }
}

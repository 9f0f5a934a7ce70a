namespace KestroGames.Content;

/// <summary>Those who fight in the ring: "artist/act/1" to 10, and their director as 11. They are as large as monsters, and face left like them.</summary>
[Draws("artist")]
sealed class Artists : ListedPainter
{
    public const int Count = 11;

    public Artists() => AddFrames("act", Count, new(900, 900), (pen, number) =>
    {
        var figure = new Figure(pen.Dice);
        new Troupe(figure).Act(number);
        figure.DrawIn(pen.Canvas, new SKRect(20, 20, 880, 880));
    }, overflow: new(0, 0, 0, 60));
}

namespace KestroGames.Content;

/// <summary>The town crier behind the plain dialog, down to where its ribbon covers him: he "tells" or "asks".</summary>
[Draws("crier")]
sealed class Criers : ListedPainter
{
    const float Scale = .78f;

    public Criers()
    {
        foreach (string name in (string[])["tells", "asks"])
            Add(name, new(680, 470), pen => pen.Stand(310, 646, Scale, figure => new TownCrier(figure, name == "asks").Draw()), pivot: OnGround);
    }
}

namespace KestroGames.Content;

/// <summary>One picture of a comic. All are equally high; what is drawn beyond the frame is cut off.</summary>
sealed record ComicPanel(int Width, Action<Pen> Draw)
{
    public const int Height = 588;
}

namespace KestroGames.Varnquist.Models;

/// <summary>The part of a comic that a picture fills, from 0 to 1.</summary>
public sealed class ComicImageData
{
    public Vector2 AnchorsMin { get; set; }
    public Vector2 AnchorsMax { get; set; }
}

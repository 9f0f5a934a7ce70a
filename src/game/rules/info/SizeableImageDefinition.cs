/*
 * Adds a height, 0 until set, to the image definition that a tab's content uses.
 */
namespace KestroGames.Varnquist.Models;

public sealed class SizeableImageDefinition : ImageDefinition
{
    public float Height { get; set; }
}

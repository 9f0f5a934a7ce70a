/*
 * Pairs one Race with two sprites, either possibly null.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class FolkIcons
{
    public Race Folk { get; set; }
    public Sprite? Female { get; set; }
    public Sprite? Male { get; set; }
}

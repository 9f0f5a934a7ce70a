/*
 * Holds the pictures of the open book; AlbumScreen preloads them and shows BookSprite.
 */
namespace KestroGames.Varnquist.View.Components;

[LiesIn("albumbooksprites")]
public sealed class AlbumBookSprites
{
    public Sprite? BookSprite { get; set; }
    public Sprite? PageLeftSprite { get; set; }
    public Sprite? PageRightSprite { get; set; }
}

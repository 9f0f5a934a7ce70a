/*
 * Hands out the egg-opening pictures by list position; an index outside the list throws.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The eggs as they open.</summary>
[LiesIn("petunlocksprites")]
public sealed class PetUnlockSprites
{
    public List<Sprite> UnlockSprites { get; set; } = [];

    public Sprite GetUnlockSprite(int index) => UnlockSprites[index];
}

/*
 * Ties one character class to its pictures, which stay null until set.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class ClassIcons
{
    public Class CharacterClass { get; set; }
    public Sprite? ClassIcon { get; set; }
    public Sprite? ClassIconLarge { get; set; }
    public Sprite? ClassFace { get; set; }
}

namespace KestroGames.Core.Tools;

public static class SpriteArrayExtensions
{
    /// <summary>The first with exactly that name.</summary>
    public static Sprite? GetSprite(this Sprite[] sprites, string name) => Array.Find(sprites, sprite => sprite.Name == name);
}

namespace KestroGames.Varnquist.View.Components;

/// <summary>The frames of the dust that rises from an opened container.</summary>
public static class DotEffectSprites
{
    public static ContentIdentifier GetContentIdentifier() =>
        new(typeof(SpriteArray), "dot/effects" + ContentIdentifierHelper.Suffix, "containerdust" + ContentIdentifierHelper.Suffix);

    /// <summary>Frames that are there already are handed over at once.</summary>
    public static void Load(Action<SpriteArray> loadAction)
    {
        var identifier = GetContentIdentifier();
        ContentManager.LoadContent(identifier, () => loadAction(ContentManager.GetContent<SpriteArray>(identifier)!));
    }
}

namespace KestroGames.Varnquist.View.Components;

/// <summary>Chests, boxes and barrels, each closed, open, and open with nothing in it.</summary>
public static class DotContainerSprites
{
    /// <summary>Of the area that they are painted for.</summary>
    const float ReferenceWidth = 2000, ReferenceHeight = 2100;

    public static ContentIdentifier GetContentIdentifier(ContainerType type)
    {
        string suffix = ContentIdentifierHelper.Suffix;
        string number = ((int)type).ToString(CultureInfo.InvariantCulture);
        return new(typeof(SpriteArray), $"container{suffix}/c{number}{suffix}", $"container{number}{suffix}");
    }

    /// <summary>Places the picture in the image's parent as soon as it is there, unless the image has got another wish by then.</summary>
    public static void Load(Image image, ContainerType type, bool open, bool isEmpty = false)
    {
        var identifier = GetContentIdentifier(type);
        int turn = image.TakeTurn();
        ContentManager.LoadContent(identifier, () =>
        {
            if (!image.IsAlive() || image.Turn != turn) return;
            var sprites = ContentManager.GetContent<SpriteArray>(identifier)?.Sprites ?? [];
            var sprite = (isEmpty ? sprites.ElementAtOrDefault(2) : null) ?? sprites.ElementAtOrDefault(open ? 1 : 0);
            image.AdjustToFitRect(sprite, ReferenceWidth, ReferenceHeight, autoScale: true, customScale: 1);
        });
    }
}

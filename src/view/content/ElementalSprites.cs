namespace KestroGames.Varnquist.View.Components;

/// <summary>The signs of the three elements, and the frames that they put around a portrait.</summary>
public sealed class ElementalSprites
{
    public Sprite? Fire { get; set; }
    public Sprite? Ice { get; set; }
    public Sprite? Lightning { get; set; }
    /// <summary>The lower part, then the upper; of an arch, the left, then the right.</summary>
    public List<Sprite> FireFrame { get; set; } = [];
    public List<Sprite> IceFrame { get; set; } = [];
    public List<Sprite> LightningFrame { get; set; } = [];

    public static ContentIdentifier GetContentIdentifier() =>
        new(typeof(ElementalSprites), "elemental" + ContentIdentifierHelper.Suffix, "Elemental" + ContentIdentifierHelper.Suffix);

    /// <summary>The same signs, with frames that follow a dungeon's arch.</summary>
    public static ContentIdentifier ForArch =>
        new(typeof(ElementalSprites), "elementalarch" + ContentIdentifierHelper.Suffix, "ElementalArch" + ContentIdentifierHelper.Suffix);

    public void SetElementalIcon(Image image, ElementalType type) => image.Sprite = type switch
    {
        ElementalType.Fire => Fire,
        ElementalType.Ice => Ice,
        ElementalType.Lightning => Lightning,
        _ => null,
    } ?? SpriteProvider.DefaultSprite;

    public void SetElementalFrame(Image lowerImage, Image upperImage, ElementalType type)
    {
        var frame = type switch
        {
            ElementalType.Fire => FireFrame,
            ElementalType.Ice => IceFrame,
            ElementalType.Lightning => LightningFrame,
            _ => [],
        };
        lowerImage.Sprite = frame.ElementAtOrDefault(0) ?? SpriteProvider.DefaultSprite;
        upperImage.Sprite = frame.ElementAtOrDefault(1) ?? SpriteProvider.DefaultSprite;
    }

    /// <summary>Shows the icon and the frame of an element, or hides them.</summary>
    public void SetElementalInfos(ElementalType type, Image elementalIcon, IReadOnlyList<Image> frameElementalIcons, SceneObject elementalIconContainer)
    {
        bool hasElement = type != ElementalType.None;
        if (hasElement)
        {
            SetElementalIcon(elementalIcon, type);
            SetElementalFrame(frameElementalIcons[0], frameElementalIcons[1], type);
        }
        foreach (var part in frameElementalIcons.Take(2))
        {
            part.Object.Active = hasElement;
            if (!hasElement) continue;
            part.SetNativeSize();
            // The low-resolution twins are half as big.
            part.Rect.LocalScale = new(ContentIdentifierHelper.UseSdGraphics ? 2 : 1);
        }
        elementalIconContainer.Active = hasElement;
    }
}

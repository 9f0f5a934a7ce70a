namespace KestroGames.Varnquist.View.Components;

/// <summary>The pictures that make a face, one over the other. Less of them is seen under a frame, but the face keeps its size.</summary>
public sealed class FaceLayers : Component
{
    public const float Canvas = 512;

    [Bound] RectTransform faceCanvas = null!;
    [Bound] Image bodyImage = null!;
    [Bound] Image browsImage = null!;
    [Bound] Image earsImage = null!;
    [Bound] Image eyesImage = null!;
    [Bound] Image hairImage = null!;
    [Bound] Image mouthImage = null!;
    [Bound] Image noseImage = null!;
    [Bound] Image specialImage = null!;
    [Bound] Image special2Image = null!;
    [Bound] Image beardImage = null!;

    /// <summary>In the order of <see cref="PortraitLayer"/>.</summary>
    Image[] Layers => field ??= [bodyImage, hairImage, browsImage, beardImage, eyesImage, noseImage, earsImage, mouthImage, specialImage, special2Image];

    public bool AreEnabled => bodyImage.Enabled;

    /// <summary>Only some faces have a second special.</summary>
    public void Enable(bool enabled, bool withSpecial2)
    {
        foreach (var image in Layers) image.Enabled = enabled && (withSpecial2 || image != special2Image);
    }

    public void SetColor(Color color)
    {
        foreach (var image in Layers) image.Color = color;
    }

    public void SetOrder(Race race, Gender gender)
    {
        foreach (var layer in PortraitLayers.Of(race, gender)?.Reverse() ?? []) Layers[(int)layer].Rect.SetAsLast();
    }

    /// <param name="edge">The share of the side that is not seen.</param>
    public void Cover(float edge)
    {
        Rect.AnchorMin = new(edge);
        Rect.AnchorMax = new(1 - edge);
        float beyond = edge / (1 - 2 * edge);
        faceCanvas.AnchorMin = new(-beyond);
        faceCanvas.AnchorMax = new(1 + beyond);
    }

    // ---- pictures

    public void ShowBody(Sprite? body)
    {
        if (body == null) bodyImage.Sprite = null;
        else Fit(bodyImage, body, Canvas);
        bodyImage.Enabled = body != null;
    }

    /// <summary>A portrait that is painted in one piece takes the place of all layers.</summary>
    public void ShowSpecialPortrait(int number)
    {
        SpecialPortraitSprites.Load(bodyImage, number);
        Enable(false, withSpecial2: false);
        bodyImage.Enabled = true;
    }

    /// <returns>What was shown. Without a set it is as asked; where a face has no such feature, what there was.</returns>
    internal int Show(PortraitLayer layer, List<Sprite>? styles, int value, int kept, float canvas = Canvas)
    {
        if (styles == null) return value;
        if (styles.Count == 0) return kept;
        int shown = Wrap(value, styles.Count);
        Fit(Layers[(int)layer], styles[shown - 1], canvas);
        return shown;
    }

    internal int ShowColored(PortraitLayer layer, List<HairColorSprites>? colors, int color, int value, float canvas = Canvas)
    {
        if (colors == null) return value;
        Layers[(int)layer].Object.Active = colors.Count > 0;
        return colors.Count > 0 ? Show(layer, colors[Math.Clamp(color, 1, colors.Count) - 1].Sprites, value, -1, canvas) : -1;
    }

    /// <summary>What lies beyond the last is the first again, and 0 is the last.</summary>
    public static int Wrap(int value, int count) => value > 0 ? (value - 1) % count + 1 : count;

    static void Fit(Image image, Sprite sprite, float canvas) => image.AdjustToFitRect(sprite, canvas, canvas, autoScale: true, 1);
}

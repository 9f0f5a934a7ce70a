/*
 * Keeps a list of images and sets their alpha each frame. A timer alternates between a random lit
 * image and an idle pause, while HoveredImage and PermanentImage are lit whatever the timer says.
 * Lit images rise until they meet a common pulse, the others fade to 0 and are then disabled.
 * Images come from StaticImages on start or from AddImage, which LightFxHover calls.
 */
namespace KestroGames.Core.UI;

/// <summary>Lights some of many images: now and then a random one, and those that are hovered or to stay lit.</summary>
public class LightFxController : Component
{
    readonly List<Image> lightFxImages = [];
    int lightFxImageIndex = -1;
    double nextLightFxAnimation;

    /// <summary>Alpha a second.</summary>
    public float FadeSpeed { get; set; } = 1;
    public float BlinkFrequency { get; set; } = 2;
    /// <summary>Lowest point of the pulse, as a share of the intensity.</summary>
    public float BlinkMinAlpha { get; set; } = 0.5f;
    public float BlinkIntensity { get; set; } = 1;
    public float HoverFadeInBoost { get; set; } = 2;
    public float BlinkDurationMin { get; set; } = 3;
    public float BlinkDurationMax { get; set; } = 6;
    public float IdleDurationMin { get; set; } = 0.5f;
    public float IdleDurationMax { get; set; } = 3;
    public bool NoRandom { get; set; }
    public List<Image> StaticImages { get; set; } = [];

    public Image? HoveredImage { get; set; }
    public Image? PermanentImage { get; set; }

    public void AddImage(Image image)
    {
        if (!lightFxImages.Contains(image)) lightFxImages.Add(image);
    }

    public void HideLightFx()
    {
        foreach (var image in lightFxImages)
        {
            image.Enabled = false;
            image.SetAlpha(0);
        }
    }

    public void UpdateLightFx()
    {
        // When the time is up but no image can be chosen, only this frame is skipped, because
        // ChangeRandomLight has already set the next time.
        if (Time.Real >= nextLightFxAnimation && !ChangeRandomLight()) return;
        // With a minimum of 0.5 the pulse runs between 0.5 and 1: a sine of 0 gives 0.5, a sine of
        // 1 or -1 gives 1.
        float pulse = BlinkMinAlpha + (1 - BlinkMinAlpha) * MathF.Abs(MathF.Sin((float)(Time.Real * BlinkFrequency % MathF.Tau)));
        for (int i = 0; i < lightFxImages.Count; i++)
        {
            var image = lightFxImages[i];
            bool wanted = image == HoveredImage || image == PermanentImage;
            if (wanted || (i == lightFxImageIndex && !NoRandom))
            {
                image.Enabled = true;
                float risen = image.Color.A + Time.SmoothDelta * (wanted ? HoverFadeInBoost : 1) * FadeSpeed;
                // The pulse is a ceiling: a dark image climbs at its fade speed, and once it has
                // reached the pulse it follows it down as well.
                image.SetAlpha(MathF.Min(risen, BlinkIntensity * pulse));
            }
            else if (image.Color.A > 0)
            {
                image.SetAlpha(MathF.Max(0, image.Color.A - Time.SmoothDelta * FadeSpeed));
                if (image.Color.A <= 0) image.Enabled = false;
            }
        }
    }

    public bool TryGetNextRandomImageToHighlight(out int index)
    {
        // ToArray runs the filter before index is written. ChangeRandomLight passes
        // lightFxImageIndex itself as the out argument, so the filter still sees the old choice.
        int[] candidates = Enumerable.Range(0, lightFxImages.Count).Where(i => i != lightFxImageIndex && lightFxImages[i].Object.Active).ToArray();
        index = candidates.Length == 0 ? -1 : candidates[Rand.Shared.Range(0, candidates.Length)];
        return index >= 0;
    }

    protected override void OnStart()
    {
        StaticImages.ForEach(AddImage);
        HideLightFx();
    }

    protected override void OnUpdate() => UpdateLightFx();

    /// <summary>False when there is no light to choose.</summary>
    bool ChangeRandomLight()
    {
        // A lit image is followed by a pause with index -1, and a pause by a new image, each with
        // its own range of durations.
        if (lightFxImageIndex >= 0)
        {
            nextLightFxAnimation = Time.Real + Rand.Shared.Range(IdleDurationMin, IdleDurationMax);
            lightFxImageIndex = -1;
            return true;
        }
        nextLightFxAnimation = Time.Real + Rand.Shared.Range(BlinkDurationMin, BlinkDurationMax);
        return TryGetNextRandomImageToHighlight(out lightFxImageIndex);
    }
}

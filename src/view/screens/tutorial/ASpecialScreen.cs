namespace KestroGames.Varnquist.View.Screens;

/// <summary>A celebration over everything else: its content grows in before rays of light, among twinkling and flying stars.</summary>
public abstract class ASpecialScreen<T> : AVQScreen<T> where T : class, IScreenProperties
{
    const int Waves = 20;
    const float CurveSpeed = 0.75f, PortraitScale = 1.5f;
    static readonly Vector2 portraitButton = new(0, -670);

    [Bound] protected RectTransform rayTransform = null!;
    [Bound] protected List<Image> star = [];
    [Bound] protected RectTransform particleSpawn = null!;
    [Bound] protected RectTransform contentContainer = null!;
    [Bound] protected RectTransform continueButton = null!;

    int spawnWaves;
    double openTime;
    float scaleFactor;

    /// <summary>How the content grows in, over four thirds of a second.</summary>
    public Curve ScaleEffectCurve { get; set; } = new((0, 0), (0.45f, 1.08f), (0.6f, 0.97f), (0.75f, 1), (1, 1));

    /// <summary>Off: somebody else scales the content.</summary>
    protected bool ScalingAllowed { get; set; } = true;

    public override void OnOpenScreen()
    {
        Celebrate();
        if (!ScreenManager.IsPortrait) return;
        continueButton.LocalScale = rayTransform.LocalScale;
        continueButton.AnchoredPosition = portraitButton;
    }

    /// <summary>The content grows in anew, under a shower of stars. What still rises from the screen below would run across its text.</summary>
    protected void Celebrate()
    {
        FloatingTextManager.HideAll();
        GrowIn();
        SpawnWaves();
    }

    protected void GrowIn()
    {
        ScaleAccordingToScreenSize();
        openTime = Time.Now;
    }

    protected void SpawnWaves() => spawnWaves = Waves;

    protected static void PlayJingle() => SoundPlayer.LoadAndPlay("sounds/misc/jingle", singleInstance: true, restartExisting: true);

    protected void ScaleAccordingToScreenSize()
    {
        scaleFactor = ScreenManager.IsPortrait ? PortraitScale : 1;
        rayTransform.LocalScale = new(scaleFactor, scaleFactor, 1);
    }

    protected override void OnUpdate()
    {
        if (ScalingAllowed)
        {
            float scale = ScaleEffectCurve.At((float)(Time.Now - openTime) * CurveSpeed) * scaleFactor;
            contentContainer.LocalScale = new(scale, scale, 1);
        }
        star.AnimateStars(Time.Wave);
        SpawnStars();
        GlintHelper.UpdateGlint(MaterialProvider.Glint);
        GlintHelper.UpdateGlintAlternativeUVs(MaterialProvider.GlintAlternativeUVs);
        HandleInput();
    }

    void SpawnStars()
    {
        if (spawnWaves <= 0) return;
        spawnWaves--;
        var random = Rand.Shared;
        var origin = particleSpawn.Position + new Vector3(random.Range(-0.3f, 0.3f), random.Range(-0.3f, 0.3f), 0);
        UIParticleManager.SpawnStar(particleSpawn, origin, new(random.Range(-2.5f, 2.5f), random.Range(-2.5f, 2.5f)));
    }
}

public abstract class ASpecialScreen : ASpecialScreen<SpecialScreenProperties>;

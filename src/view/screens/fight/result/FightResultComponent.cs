namespace KestroGames.Varnquist.View.Components;

/// <summary>The banner over a decided battle: won with rays and stars, or lost with what the opponent had left.</summary>
public sealed class FightResultComponent : Component
{
    const float GrowthSpeed = 0.75f, PastTheGrowth = 10;
    const int Stars = 5;

    [Bound] CanvasGroup effectGroup = null!;
    [Bound] Image rayImage = null!;
    [Bound] LocaText resultText = null!;
    [Bound] Image resultImage = null!;
    [Bound] SceneObject starContainer = null!;
    [Bound] List<Image> stars = [];
    [Bound] SceneObject opponent = null!;
    [Bound] Slider lifeBar = null!;
    [Bound] KestroText lifeText = null!;
    [Bound] KestroText nameText = null!;

    double effectStart;
    bool openingAnimationComplete;
    ACommand? pendingTutorial;

    public Sprite? WonSprite { get; set; }
    public Sprite? LostSprite { get; set; }
    public Material? WonRays { get; set; }
    public Material? LostRays { get; set; }

    /// <summary>The banner's size while it drops in.</summary>
    public Curve Growth { get; set; } = new((0, 1));

    static Rand Random => Rand.Shared;

    /// <summary>The banner stands before the fighters, who would hide a word with their weapons. Its rays stay behind them.</summary>
    protected override void OnWake()
    {
        int behind = Rect.SiblingIndex;
        Rect.SetAsLast();
        rayImage.Rect.SetParent(Rect.Parent!, keepWorldPosition: false);
        rayImage.Rect.SiblingIndex = behind;
    }

    public void Hide()
    {
        effectGroup.Alpha = 0;
        effectGroup.Object.Active = rayImage.Object.Active = Object.Active = false;
    }

    /// <param name="maxValue">The opponent's life, whole and left.</param>
    public void ShowEndFX(GameModel model, bool won, long maxValue, long value, string enemyName, FightType fightType)
    {
        openingAnimationComplete = false;
        // A loss is there at once.
        effectStart = Time.Now - (won ? 0 : PastTheGrowth);
        resultText.TextID = won ? "lists_won" : "lists_lost";
        resultImage.Sprite = won ? WonSprite : LostSprite;
        resultImage.Material = won ? MaterialProvider.Glint : null;
        rayImage.Material = won ? WonRays : LostRays;
        Object.Active = effectGroup.Object.Active = rayImage.Object.Active = true;
        starContainer.Active = won;
        opponent.Active = !won;
        if (won) Celebrate();
        else
        {
            nameText.Text = enemyName;
            UpdateLifeBar(maxValue, value);
        }
        pendingTutorial = won && fightType == FightType.Expeditions ? ExpeditionsViewHelper.GetOpenExpeditionsFtaCommand(ScreenType.Fight, model) : null;
        Animate();
    }

    void Celebrate()
    {
        SoundPlayer.LoadAndPlay("sounds/misc/jingle", SoundType.Effect, 1, singleInstance: true, restartExisting: true);
        for (int i = 0; i < Stars; i++)
            UIParticleManager.SpawnStar(Rect, effectGroup.Rect.Position + new Vector3(Random.Range(-0.4f, 0.4f), Random.Range(-0.4f, 0.4f), 0),
                new(Random.Range(-1.5f, 1.5f), Random.Range(-1.5f, 1.5f)), 1, 30, 64);
    }

    public void UpdateLifeBar(long maxValue, long value)
    {
        lifeBar.Max = maxValue;
        lifeBar.Value = value;
        lifeText.Text = $"{value.ToNumberString()} / {maxValue.ToNumberString()}";
    }

    protected override void OnUpdate() => Animate();

    void Animate()
    {
        effectGroup.Alpha = Math.Clamp(effectGroup.Alpha + Time.SmoothDelta, 0, 1);
        float time = (float)(Time.Now - effectStart) * GrowthSpeed;
        if (time <= Growth.Keys[^1].Time + 0.01f) Grow(Growth.At(time));
        else if (!openingAnimationComplete)
        {
            Grow(1);
            openingAnimationComplete = true;
            pendingTutorial?.Execute();
        }
        stars.AnimateStars((float)(Time.Now % 1000));
        GlintHelper.UpdateGlint(resultImage.Material);
    }

    void Grow(float size) => effectGroup.Rect.LocalScale = new(size, size, 1);
}

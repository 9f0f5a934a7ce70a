/*
 * Shows the thirst for adventure as a bar with a candle, particles and a caption. Setting Time
 * drives it all: it moves the particle barriers, fills the bar and rewrites the caption.
 * DisplayCosts and ResetCaption switch between the cost preview and the plain view, and both set
 * Time last, because the bar depends on whether the underlay is showing and the caption on the
 * values chosen before. Init supplies the sprites and particles, and CleanUp clears the particles.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The thirst for adventure on its bar, and how much of it a quest would take.</summary>
public sealed class AdventureTime : Component
{
    /// <summary>
    /// In percent, like time, not a fraction of the bar.
    /// </summary>
    const float EmptyBelow = 0.001f;
    const string Caption = "thirst_for_adventure_caption", CaptionWithCosts = "thirst_for_adventure_caption_selected";

    [Bound] Image bar = null!;
    [Bound] Image? candleImage;
    [Bound] Image? leatherStrapsImage;
    [Bound] Image barUnderlay = null!;
    /// <summary>What the underlay shines through.</summary>
    [Bound] Image costImage = null!;
    [Bound] SceneObject candleFire = null!;
    [Bound] SceneObject candleSmoke = null!;
    [Bound] SceneObject effect = null!;
    [Bound] ParticleEffectManager particleEffects = null!;
    [Bound] RectTransform particleBarrier = null!;
    [Bound] RectTransform? particleBarrier2;
    [Bound] LocaText? progressText;

    float time;
    IReadOnlyList<string>? secondaryValues;

    /// <summary>A number format for the caption; empty for at most two decimals.</summary>
    public string ValueFormat { get; set; } = "";

    /// <summary>The shown value comes first in the caption.</summary>
    public bool UseValueForText { get; set; } = true;

    public LocaText? ProgressText => progressText;

    /// <summary>In percent. Below 0 when a quest takes more than there is.</summary>
    public float Time
    {
        get => time;
        set
        {
            // Needs the old time, so it comes before the assignment. The second barrier goes to
            // the larger of the old and new values: from 60 to 45 it stands at 60, while the first
            // one moves to 45.
            Move(particleBarrier2, MathF.Max(time, value));
            time = value;
            UpdateBar();
            UpdateCaption();
        }
    }

    public IReadOnlyList<string>? SecondaryValues
    {
        // With UseValueForText the current time is put in front on each read, so it isn't stored
        // in the list and can't go stale there.
        get => UseValueForText && secondaryValues != null ? [time.ToNumberStringOptionalDecimals(), .. secondaryValues] : secondaryValues;
        set
        {
            secondaryValues = value;
            UpdateCaption();
        }
    }

    static Tavern Tavern => GameModelManager.CurrentGameModel.Tavern;

    /// <summary>
    /// Share of the maximum in percent: with a maximum of 6000 seconds, 1500 seconds are 25.
    /// </summary>
    public static float ConvertSecondsToThirst(long seconds) => (float)seconds / Tavern.MaximumAdventureTime * 100;

    public void Init(ProgressbarAssets? assets, ProgressbarOverlayAssets? overlays)
    {
        bar.Sprite = assets?.TavernBar;
        if (leatherStrapsImage != null) leatherStrapsImage.Sprite = overlays?.LeatherStraps;
        if (candleImage != null) candleImage.Sprite = overlays?.Candle;
        // Spawned only if there are no effects yet, so repeated calls don't pile them up.
        if (!particleEffects.HasEffects) particleEffects.Spawn(new() { Templates = [effect], SpawnPositions = [effect.Rect], Lifetime = 0 });
    }

    public void CleanUp() => particleEffects.CleanUp();

    /// <param name="value">0 to 1.</param>
    public void SetBarUnderlay(bool visible, float value)
    {
        foreach (var image in new[] { barUnderlay, costImage })
        {
            if (image == null) continue;
            // The fill is left alone when hiding, so value counts only when visible is true.
            if (visible) image.FillAmount = Math.Clamp(value, 0, 1);
            image.Object.Active = visible;
        }
    }

    /// <summary>Shows what would be left after so many seconds, with what there is now behind it.</summary>
    public void DisplayCosts(long costInSeconds)
    {
        // Keeps the time out of the caption, which shows the current value and the cost instead.
        // With 60 percent there and a cost of 25, the underlay fills to 0.6, the caption gets 60
        // and 25, and the bar drops to 35.
        UseValueForText = false;
        float current = Tavern.AdventureTimePercent;
        float cost = ConvertSecondsToThirst(costInSeconds);
        SetBarUnderlay(current > 0, current / 100);
        secondaryValues = [current.ToNumberStringOptionalDecimals(), cost.ToNumberStringOptionalDecimals()];
        ShowCaption(CaptionWithCosts);
        Time = current - cost;
    }

    public void ResetCaption()
    {
        UseValueForText = true;
        secondaryValues = null;
        ShowCaption(Caption);
        // Hidden before Time is set, since UpdateBar counts an active underlay as a reason to keep
        // the candle burning.
        SetBarUnderlay(false, 0);
        Time = Tavern.AdventureTimePercent;
    }

    protected override void OnUpdate()
    {
        // The sine swings the alpha between 0.05 and 0.45.
        if (barUnderlay.Object.Active) barUnderlay.SetAlpha(MathF.Sin(Engine.Time.RealWave * 2) * 0.2f + 0.25f);
    }

    void ShowCaption(string textID)
    {
        UpdateCaption();
        if (progressText != null) progressText.TextID = textID;
    }

    void UpdateBar()
    {
        // The flame burns while there is thirst left or the underlay shows. A quest that takes it
        // all therefore leaves the candle lit during the preview, though the bar itself is at 0.
        bool visible = time > EmptyBelow || barUnderlay.Object.Active;
        bar.Enabled = visible;
        candleFire.Active = visible;
        candleSmoke.Active = !visible;
        particleEffects.Visible = visible;
        bar.FillAmount = Math.Clamp(time / 100, 0, 1);
        Move(particleBarrier, time);
    }

    void Move(RectTransform? barrier, float percent)
    {
        // Places the barrier at the end of the filled part: 45 percent of a bar 400 wide is 180.
        // Negative percentages stop at 0.
        if (barrier != null) barrier.AnchoredPosition = barrier.AnchoredPosition with { X = MathF.Max(0, bar.Rect.Size.X * percent / 100) };
    }

    void UpdateCaption()
    {
        if (progressText == null) return;
        // Listed values win over the plain time, and ValueFormat matters only when there are none.
        if (SecondaryValues is { Count: > 0 } values) progressText.SetValues([.. values]);
        else progressText.SetValues(ValueFormat == "" ? time.ToNumberStringOptionalDecimals() : time.ToString(ValueFormat, LocaProvider.CurrentCultureInfo));
    }
}

/*
 * Shows the life of one part as two fills and a text. ShowLife sets the real fill at once, then
 * either sets the slider and text directly or hands over to ShowDamage, which lets the slider
 * drain slowly behind it. The drain is registered on healthBar and the jolt on this view, so that
 * ShowLife can end them in different ways.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The life of one part of the giant. What a hit has taken stays pale on the bar for a while.</summary>
public sealed class WbEnemyLevelView : Component
{
    const float BarJolt = 40, Punch = 0.3f, Percent = 100;
    const double AwaySeconds = 0.2, BackSeconds = 0.3, DrainSeconds = 5, DyingSeconds = 1, NewTextSeconds = 0.1;
    const float LongestDelay = 0.2f;
    const int LifePos = 200;

    /// <summary>Rests at the origin of this view.</summary>
    [Bound] Slider healthBar = null!;
    [Bound] RectTransform realFill = null!;
    [Bound] KestroText healthBarText = null!;

    /// <summary>
    /// The share last asked for, not where the draining slider stands.
    /// </summary>
    float shownShare;

    public WbTowerLevel Level { get; set; }
    /// <summary>The part itself.</summary>
    public Image Image { get; set; } = null!;

    /// <summary>To the right and back to the origin.</summary>
    public static Sequence Jolt(RectTransform rect, float distance) => new Sequence()
        .Append(rect.MoveAnchoredTo(new(distance, 0), AwaySeconds).SetEase(Ease.OutExpo))
        .Append(rect.MoveAnchoredTo(Vector2.Zero, BackSeconds).SetEase(Ease.OutBack));

    public void ShowLife(WbTowerLevelData part, bool animate)
    {
        float share = part.HpBossTotal > 0 ? part.BossLifePercentage / Percent : 0;
        string text = (share * Percent).ToPercentStringOptionalDecimals(signed: false);
        string life = $"{part.HpBossCurrent.ToNumberString()}/{part.HpBossTotal.ToNumberString()}".ApplyTooltipStylePlain4();
        healthBar.Get<ToolTip>()!.GetText = () => $"{LocaProvider.Localize("life").WithColon()}{VQRichTextHelper.GetPosTag(LifePos)}{life}";
        realFill.SetAnchorMaxX(share);
        // An unchanged share leaves a running drain alone. Without animation the method goes on,
        // so that the slider jumps to its value.
        if (animate && share == shownShare) return;
        shownShare = share;
        // Killing stops the drain where it is, so the next one starts from the pale rest still
        // visible. Completing brings jolt and punch to their end, so that new ones do not start
        // from a shifted or scaled bar.
        Tween.KillAll(healthBar);
        Tween.CompleteAll(this);
        if (animate) ShowDamage(share, text);
        else
        {
            healthBar.Value = share;
            healthBarText.Text = text;
        }
    }

    void ShowDamage(float share, string text)
    {
        // A part with life left drains over 5 seconds, a fallen one over 1.
        Tween.Float(() => (float)healthBar.Value, value => healthBar.Value = value, share, share > 0 ? DrainSeconds : DyingSeconds)
            .SetEase(Ease.Linear).SetTarget(healthBar);
        // A random wait of up to 0.2 seconds keeps parts hit together from jolting in step. The
        // text changes 0.1 seconds into the jolt.
        double delay = Rand.Shared.Range(0, LongestDelay);
        new Sequence().SetTarget(this)
            .Insert(delay, Jolt(healthBar.Rect, BarJolt))
            .Insert(delay, healthBarText.Rect.PunchScale(new(Punch), AwaySeconds + BackSeconds, vibrato: 8))
            .Call(delay + NewTextSeconds, () => healthBarText.Text = text);
    }
}

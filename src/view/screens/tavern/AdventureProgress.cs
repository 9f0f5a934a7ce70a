/*
 * Draws the progress of a journey as a bar, a remaining time and a worm at the tip of the filled
 * part. Init sets the pictures and draws once, even for a journey already over; after that Refresh
 * redraws in each frame until the wait ends. The three virtual members supply the time and have to
 * be overridden consistently, with the length in seconds like the time left.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>How far a journey is, with the worm that crawls along.</summary>
public class AdventureProgress : Component
{
    const float Sway = 2.5f, Stretch = 0.05f;

    [Bound] Image bar = null!;
    [Bound] SceneObject effect = null!;
    [Bound] ParticleEffectManager particleEffects = null!;
    [Bound] RectTransform particleBarrier = null!;
    [Bound] RectTransform worm = null!;
    [Bound] Image? wormImage;
    [Bound] LocaText progressText = null!;

    protected static GameModel GameModel => GameModelManager.CurrentGameModel;

    public virtual double ActionSecondsLeft => GameModel.GameStateMachine.ActionSecondsLeft;
    public virtual long BarMaxValue => GameModel.GameStateMachine.ActionEndTime - GameModel.GameStateMachine.ActionStartTime;

    /// <summary>The wait is over. The name says the opposite, and others rely on it.</summary>
    public virtual bool IsStillWaiting => GameModel.GameStateMachine.ActionHasEnded;

    public void Init(ProgressbarAssets? assets, ProgressbarOverlayAssets? overlays)
    {
        bar.Sprite = assets?.AdventureBar;
        if (wormImage != null) wormImage.Sprite = overlays?.Worm;
        if (!particleEffects.HasEffects) particleEffects.Spawn(new() { Templates = [effect], SpawnPositions = [effect.Rect], Lifetime = 0 });
        Show();
    }

    public void CleanUp() => particleEffects.CleanUp();

    /// <summary>An ended journey keeps its last look.</summary>
    public void Refresh()
    {
        if (!IsStillWaiting) Show();
        else if (bar.FillAmount < 1) ShowBar(1);
    }

    protected override void OnUpdate() => Refresh();

    void Show()
    {
        double left = Math.Max(0, ActionSecondsLeft);
        progressText.Text = TimeLocaHelper.LocalizeDuration(Math.Truncate(left), showMinuteZeros: true, showLeadingMinuteZero: true,
            showReadyText: true, allowSeconds: true);
        long whole = BarMaxValue;
        // A journey without length counts as done, which also avoids dividing by zero. With 600
        // seconds in all and 150 left the share is 0.75; a negative rest gives more than 1, which
        // ShowBar cuts off.
        ShowBar(whole <= 0 ? 1 : (float)(whole - ActionSecondsLeft) / whole);

        float time = Time.Wave;
        // Swings between 1 and 1.05, since the absolute cosine never falls below zero.
        float size = 1 + MathF.Abs(MathF.Cos(2 * time)) * Stretch;
        worm.LocalAngles = worm.LocalAngles with { Z = MathF.Sin(4 * time) * Sway };
        worm.LocalScale = new(size, size, 1);
    }

    void ShowBar(float share)
    {
        bar.FillAmount = Math.Clamp(share, 0, 1);
        // Uses the clamped fill, so barrier and worm never leave the bar: 0.75 of a width of 400
        // puts both at 300.
        particleBarrier.AnchoredPosition = particleBarrier.AnchoredPosition with { X = bar.FillAmount * bar.Rect.Size.X };
        worm.AnchoredPosition = worm.AnchoredPosition with { X = particleBarrier.AnchoredPosition.X };
    }
}

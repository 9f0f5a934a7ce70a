/*
 * Shows one kind of chest with its amount and animates its opening. Setup must come first: it
 * resets the picture and keeps the open sprite, which InsertOpening swaps in midway. InsertOpening
 * only adds steps to the caller's sequence and returns the start for the next chest, so that
 * several open in turn.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>All chests of one kind as one, which hops and springs open.</summary>
public sealed class WbDailyRewardChestView : Component
{
    /// <summary>The hop is counted in beats of so many seconds.</summary>
    const double Beat = 0.055;
    const double FadeBeats = 1.6, HopBeats = 16;
    const float HopHeight = 80, Sunk = -20;

    static readonly Vector3 Squeezed = new(1.1f, 0.8f, 1), Flattened = new(1.2f, 0.8f, 1), Opened = new(1.1f, 1.1f, 1);

    [Bound] Image icon = null!;
    [Bound] KestroText amountText = null!;
    [Bound] List<Image> sparkles = [];

    Sprite? openSprite;

    /// <summary>Closed, and not to be seen yet.</summary>
    public void Setup(WbChest chest, long count)
    {
        (icon.Sprite, openSprite) = chest.Sprites;
        icon.Material = MaterialProvider.Glint;
        // The opening ends with the chest still enlarged, so scale and place are reset for the
        // next showing.
        icon.Rect.LocalScale = Vector3.One;
        icon.Rect.AnchoredPosition = Vector2.Zero;
        amountText.Text = count.ToNumberString();
        chest.SetupChestToolTip(Get<ToolTip>()!);
        icon.SetAlpha(0);
        amountText.SetAlpha(0);
        ShowSparkles(false);
    }

    /// <returns>When the next chest may begin.</returns>
    public double InsertOpening(Sequence sequence, double start)
    {
        // All steps are given in beats after start: the chest rises until beat 6, drops below its
        // place by beat 10, opens at 12 and is back at 16. With a start of 0.7, the sprite changes
        // at 0.7 + 12 * 0.055 = 1.36 seconds.
        var rect = icon.Rect;
        At(0, icon.AlphaTo(1, FadeBeats * Beat));
        At(0, rect.MoveAnchoredTo(new(0, HopHeight), 6 * Beat));
        At(6, rect.ScaleTo(Squeezed, Beat));
        At(8, rect.ScaleTo(1, 2 * Beat));
        At(8, rect.MoveAnchoredTo(new(0, Sunk), 2 * Beat));
        At(10, rect.ScaleTo(Flattened, 2 * Beat));
        Call(10, () => SoundPlayer.LoadAndPlay("sounds/expeditions/chest_open", restartExisting: true));
        Call(12, () => icon.Sprite = openSprite);
        Call(12, () => ShowSparkles(true));
        At(13, rect.ScaleTo(Opened, 2 * Beat));
        At(14, rect.MoveAnchoredTo(Vector2.Zero, 2 * Beat));
        Call(15, () => ShowSparkles(false));
        At(HopBeats, amountText.AlphaTo(1, FadeBeats * Beat));
        // The amount starts to fade in at this same moment, so its fade overlaps the beginning of
        // the next chest.
        return start + HopBeats * Beat;

        void At(double beat, Tween tween) => sequence.Insert(start + beat * Beat, tween.SetEase(Ease.InOutQuad));
        void Call(double beat, Action call) => sequence.Call(start + beat * Beat, call);
    }

    protected override void OnUpdate()
    {
        GlintHelper.UpdateGlint(MaterialProvider.Glint);
        sparkles.AnimateStars(Time.Wave);
    }

    void ShowSparkles(bool shown)
    {
        foreach (var sparkle in sparkles) sparkle.Object.Active = shown;
    }
}

namespace KestroGames.Varnquist.View.Components;

/// <summary>The keeper beside the wheel. Upright he stands before it, and steps aside while it spins.</summary>
public sealed class WheelKeeperView : Component
{
    const float LeavingSpeed = 1000, ReturningSpeed = 2500, Way = 650;

    [Bound] Image fortuneGuyImage = null!;

    /// <summary>How far he has gone to the left and down.</summary>
    float gone;

    public FortuneGuyMood CurrentMood
    {
        get;
        set => (field, fortuneGuyImage.Sprite) = (value, ContentManager.GetContent<WheelSprites>()?.GetFortuneGuy(value));
    }

    /// <summary>Once a frame.</summary>
    public void MakeWay(bool isSpinning)
    {
        gone = Math.Clamp(gone + (isSpinning ? LeavingSpeed : -ReturningSpeed) * Time.SmoothDelta, 0, Way);
        fortuneGuyImage.Rect.AnchoredPosition = new(-gone);
    }
}

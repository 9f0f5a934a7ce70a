/*
 * Shows or hides the prize icon with its count, amount and event multiplier, and makes the icon
 * throb by a strength that Show picks and OnUpdate applies.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The prize that lies on the table. The more dice show it, the harder it throbs.</summary>
public sealed class DiceRewardView : Component
{
    const float PulseSpeed = 5;

    /// <summary>For three, four and five of a kind.</summary>
    static readonly float[] pulses = [0.05f, 0.2f, 0.5f];

    [Bound] public Image RewardImage { get; set; } = null!;
    [Bound] LocaText rewardText = null!;
    [Bound] LocaText rewardAmountText = null!;
    [Bound] LocaText rewardEventMultiplierText = null!;

    float pulse;

    public void Show(DicePrize? prize, long amount)
    {
        Object.Active = prize != null;
        if (prize == null) return;
        // Three of a kind takes index 0, five index 2. A count outside 3 to 5 would throw here.
        pulse = pulses[prize.Count - DicePrize.WinningCount];
        RewardImage.Sprite = prize.Icon;
        rewardText.Text = prize.Count.ToNumberString();
        rewardAmountText.Text = amount > 0 ? prize.Describe(amount) : "";
        int multiplier = DicePrize.MultiplierOf(prize.Face);
        rewardEventMultiplierText.Object.Active = multiplier > 0;
        rewardEventMultiplierText.SetValues(multiplier.ToNumberString());
    }

    protected override void OnUpdate()
    {
        // Swings around 1 by the pulse: five of a kind runs from 0.5 to 1.5, three only from 0.95
        // to 1.05.
        float size = 1 + MathF.Sin(Time.Wave * PulseSpeed) * pulse;
        RewardImage.Rect.LocalScale = new(size, size, 1);
        GlintHelper.UpdateGlint(MaterialProvider.Glint);
    }
}

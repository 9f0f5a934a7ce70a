namespace KestroGames.Varnquist.View.Components;

/// <summary>One thing that a fight brought or cost. Its number counts up.</summary>
public sealed class FightFact : Component
{
    const float CountingTime = 0.6f;

    [Bound] RectTransform iconPlace = null!;
    [Bound] Image icon = null!;
    [Bound] KestroText valueText = null!;
    [Bound] LocaText labelText = null!;
    [Bound] KestroText bonusText = null!;

    /// <param name="bonus">What an event has added, such as "x2".</param>
    public void Show(string picture, long amount, Func<long, string> write, string label, string bonus = "")
    {
        Show(picture, write(amount), label);
        bonusText.Text = bonus;
        Run(Count(amount, write));
    }

    /// <summary>Words in place of a number; without a label they may take several lines.</summary>
    public void Show(string picture, string text, string label = "")
    {
        icon.Picture = picture;
        valueText.Text = text;
        valueText.Wrap = label == "";
        labelText.Object.Active = label != "";
        labelText.TextID = label;
    }

    public void Show(Reward reward)
    {
        RewardHelper.SetupReward(reward, icon, valueText);
        labelText.Text = RewardHelper.GetRewardName(reward.Type, reward.Amount).FirstCharToUpper();
    }

    /// <summary>Among many facts the icon leaves its room to the number.</summary>
    public void ShrinkIcon(float share) => iconPlace.SetSize(iconPlace.Size * share);

    IEnumerable<Wait> Count(long amount, Func<long, string> write)
    {
        for (float t = 0; t < CountingTime; t += Time.Delta)
        {
            valueText.Text = write((long)(amount * (double)t / CountingTime));
            yield return Wait.Frame;
        }
        valueText.Text = write(amount);
    }
}

namespace KestroGames.Varnquist.View.Components;

/// <summary>How one kind of reward or resource looks and reads. Some kinds pack more than a number into the amount.</summary>
public interface IResourceViewData
{
    RewardType RewardType { get; }
    /// <summary>The sign that stands for it in texts.</summary>
    string TextIcon { get; }
    /// <summary>What can raise a reward of this kind.</summary>
    RewardBoni ApplicableBonuses { get; }
    /// <summary>The event that raises it.</summary>
    SpecialSubEvent SubEventToHighlight { get; }

    string GetLocalizedName(long amount);
    string GetLocalizedDescription(long amount);
    void SetRewardIcon(long amount, Image image, float scaleFactor);
    string GetRewardAmountText(long amount, bool shorten);
    string LocalizeAmount(long amount, bool showZero, bool useSpacingTag);
}

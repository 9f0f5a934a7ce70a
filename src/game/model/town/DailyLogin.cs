namespace KestroGames.Varnquist.Models;

/// <summary>The daily login calendar.</summary>
public sealed class DailyLogin(GameModel root) : AModel<GameModel>(root)
{
    public long LastRewardValue { get; set; }

    /// <summary>The calendar's current day.</summary>
    public short Bonus { get; set; }

    /// <summary>When the next reward can be claimed.</summary>
    public long NextDate { get; set; }

    public DailyLoginReward[] RewardInfo { get; set; } = [];

    public bool CanClaimBonus => Root.Server.EstimatedServerTime > NextDate;

    public override void ResetModel()
    {
        Bonus = 0;
        NextDate = LastRewardValue = 0;
        RewardInfo = [];
    }
}

namespace KestroGames.Varnquist.Models;

/// <summary>What the server gave for a vacation, until the player has seen it.</summary>
public sealed class VacationMode(GameModel root) : AModel<GameModel>(root)
{
    public Dictionary<RewardType, long> Rewards { get; } = [];

    /// <summary>Takes the pairs of type and amount that follow the first number.</summary>
    public void ParseRewardData(long[] values) => RewardList.Read(values, Rewards);

    public void UpdateReward(RewardType type, long amount) => RewardList.Add(Rewards, type, amount);

    public void UpdatePetMixedFruits(long amount) => UpdateReward(RewardType.PetMixedFruits, amount);

    public override void ResetModel() => Rewards.Clear();
}

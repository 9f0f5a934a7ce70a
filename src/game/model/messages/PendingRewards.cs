/*
 * Keeps a reward's resource amounts and items until ResetModel empties them. The dictionary is
 * cleared in place, whereas the array is replaced.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>What the opened reward holds.</summary>
public sealed class PendingRewards(GameModel root) : AModel<GameModel>(root)
{
    public Dictionary<RewardType, long> PendingRewardRessources { get; } = [];
    public Item[] RewardItems { get; set; } = [];

    public override void ResetModel()
    {
        PendingRewardRessources.Clear();
        RewardItems = [];
    }
}

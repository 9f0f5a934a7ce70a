/*
 * Recognises item rewards by number, so a type placed between ItemRandom and ItemLegendary counts
 * as an item.
 */
namespace KestroGames.Varnquist.Models;

public static class RewardTypeExtension
{
    public static bool IsItem(this RewardType rewardType) => rewardType is >= RewardType.ItemRandom and <= RewardType.ItemLegendary;
}

/*
 * Picks a chest's picture from the loaded content by its type.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The daily chests, by their type.</summary>
public sealed class GTDailyRewardSprites
{
    public List<Sprite> DailyReward { get; set; } = [];

    public static GTDailyRewardSprites Loaded => ContentManager.GetContent<GTDailyRewardSprites>(ContentIdentifierHelper.GetGTDailyRewardSprites())!;

    /// <summary>
    /// With three sprites, type 7 gives the last and -1 the first; an empty list makes Clamp throw.
    /// </summary>
    public Sprite GetDailyRewardSprite(int chestType) => DailyReward[Math.Clamp(chestType, 0, DailyReward.Count - 1)];
}

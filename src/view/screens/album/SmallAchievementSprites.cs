/*
 * Finds small achievement pictures by id: id 1 reads index 0, while id 0 or one past the list
 * gives null.
 */
namespace KestroGames.Varnquist.View.Components;

[LiesIn("achievements/smallachievementsprites", HasTwin = false)]
public sealed class SmallAchievementSprites
{
    public List<Sprite> Sprites { get; set; } = [];

    /// <param name="achievementId">From 1.</param>
    public Sprite? GetSprite(int achievementId) => Sprites.ElementAtOrDefault(achievementId - 1);
}

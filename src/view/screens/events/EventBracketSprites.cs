namespace KestroGames.Varnquist.View.Components;

/// <summary>An event's cups, the best first.</summary>
public class EventBracketSprites
{
    public List<Sprite> RankingIcon { get; set; } = [];

    /// <summary>The brackets past the last cup share it; below 1 there is nothing to win.</summary>
    public Sprite GetBracketIcon(int bracketNumber) => bracketNumber < 1 ? IconProvider.NoReward : RankingIcon[Math.Min(bracketNumber, RankingIcon.Count) - 1];
}

namespace KestroGames.Varnquist.View.Components;

/// <summary>The sheet behind the offers, once for each tab that is chosen.</summary>
[LiesIn("tavern/taverntabsprites", HasTwin = false)]
public sealed class TavernTabSprites
{
    public List<Sprite> QuestTabSprites { get; set; } = [];

    public Sprite? GetQuestTabContainerSprite(int index) => QuestTabSprites.ElementAtOrDefault(index);
}

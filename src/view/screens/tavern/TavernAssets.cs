namespace KestroGames.Varnquist.View.Components;

/// <summary>What every tavern screen shares: the room's extras, the tabs of the offers and the faces of those who make them.</summary>
[LiesIn("tavern/tavernassets")]
public sealed class TavernAssets
{
    public Sprite? PillarSprite { get; set; }
    public SceneObject? LightsTemplate { get; set; }
    public SceneObject? CandleHolderTemplate { get; set; }
    /// <summary>The chosen tab, then the others.</summary>
    public List<Sprite> QuestButtonSprites { get; set; } = [];
    /// <summary>By quest giver.</summary>
    public List<Sprite> QuestGiverPortraitSprites { get; set; } = [];
    /// <summary>Their faces, for medals.</summary>
    public List<Sprite> QuestGiverHeadSprites { get; set; } = [];

    public Sprite? GetQuestTabButtonSprite(bool isActive) => QuestButtonSprites.ElementAtOrDefault(isActive ? 0 : 1);

    public Sprite GetQuestGiverPortrait(int index) => QuestGiverPortraitSprites.ElementAtOrDefault(index) ?? SpriteProvider.DefaultSprite;

    public Sprite GetQuestGiverHead(int index) => QuestGiverHeadSprites.ElementAtOrDefault(index) ?? SpriteProvider.DefaultSprite;
}

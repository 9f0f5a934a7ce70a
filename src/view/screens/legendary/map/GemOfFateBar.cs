namespace KestroGames.Varnquist.View.Components;

/// <summary>The gems of fate won in this run, side by side. A click tells what they do.</summary>
public sealed class GemOfFateBar : Component
{
    const float Swelling = 1.2f;

    [Bound] Image plateImage = null!;
    [Bound] List<GemOfFate> stones = [];
    [Bound] KestroButton gemOfFateBarButton = null!;

    public void SetAssets(DotOverviewAssets assets) => plateImage.Sprite = assets.GemOfFatePlate;

    /// <param name="hideStone">The place that stays empty until its gem is presented.</param>
    public void SetStones(Dungeons dungeons, int hideStone)
    {
        foreach (var (index, stone) in stones.Index())
            stone.Show(index == hideStone ? DungeonGemOfFate.None : dungeons.GemsOfFate.ElementAtOrDefault(index).Type);
        gemOfFateBarButton.Interactable = dungeons.GemsOfFate.Any(gem => gem.Type != DungeonGemOfFate.None);
    }

    public IEnumerable<Wait> PresentStone(int index, Dungeons dungeons, float duration) =>
        stones.ElementAtOrDefault(index)?.Present(dungeons.GemsOfFate.ElementAtOrDefault(index).Type, Swelling, duration) ?? [];

    public void OnGemOfFateClicked() => GemOfFate.OpenOverview();
}

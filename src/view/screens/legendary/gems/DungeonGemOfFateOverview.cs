/*
 * Fills a fixed number of rows with the kept gems, hides the rows left over and shows a notice if
 * there are none. Open sets everything anew at each call, while Close just hides the object, whose
 * active state is what IsShown reports.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Lists the gems of fate that the player has kept.</summary>
public sealed class DungeonGemOfFateOverview : Component
{
    const float DarkAlpha = 0.65f;

    [Bound] Image background = null!;
    [Bound] GemOfFateDescription[] gemsOfFate = [];
    [Bound] Image[] gemOfFateIcon = [];
    [Bound] SceneObject noGems = null!;

    public bool IsShown => Object.Active;

    public void Open(GemOfFateData[] gems, bool darkBackground)
    {
        var sprites = ContentManager.GetContent<DotGemOfFateSprites>()!;
        for (int i = 0; i < gemsOfFate.Length; i++)
        {
            var gem = gems.ElementAtOrDefault(i);
            gemsOfFate[i].Object.Active = gem.Type != DungeonGemOfFate.None;
            gemsOfFate[i].Show(gem);
            // Icons share the index of the descriptions, so there must be at least as many.
            gemOfFateIcon[i].Sprite = sprites.GetGemOfFateSprites(gem.Type);
        }
        // All is also true of an empty array, so the notice covers that case too.
        noGems.Active = gems.All(gem => gem.Type == DungeonGemOfFate.None);
        background.Color = Color.Black.WithAlpha(darkBackground ? DarkAlpha : 0);
        Object.Active = true;
    }

    public void Close() => Object.Active = false;
}

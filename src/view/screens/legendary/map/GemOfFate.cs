namespace KestroGames.Varnquist.View.Components;

/// <summary>A socket on the floor map for the gem of fate that a boss has left.</summary>
public sealed class GemOfFate : Component
{
    [Bound] Image stone = null!;

    public void Show(DungeonGemOfFate gem)
    {
        stone.Sprite = ContentManager.GetContent<DotGemOfFateSprites>(DotGemOfFateSprites.GemOfFateIdentifier)?.GetGemOfFateSprites(gem);
        stone.Object.Active = gem != DungeonGemOfFate.None;
        stone.Rect.LocalScale = Vector3.One;
    }

    /// <summary>Lets a gem grow into it.</summary>
    /// <param name="swelling">The scale that the gem has halfway.</param>
    public IEnumerable<Wait> Present(DungeonGemOfFate gem, float swelling, float duration)
    {
        Show(gem);
        return DotAnimations.Scale(stone.Rect, Vector3.Zero, new(swelling), Vector3.One, duration);
    }

    /// <summary>Tells what the gems that were won do.</summary>
    public static void OpenOverview() => new OpenDialogAction<DungeonGemOfFateScreenProperties>(
        ScreenType.DungeonGemOfFateScreen, new(GemOfFateScreenState.Overview), hideChat: false).Execute();
}

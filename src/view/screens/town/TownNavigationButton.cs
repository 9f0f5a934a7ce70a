namespace KestroGames.Varnquist.View.Components;

/// <summary>A building of the town that leads into its feature.</summary>
public sealed class TownNavigationButton : Component
{
    [Bound] HighlightedImage highlightedImage = null!;

    public NavigationSection NavigationSection { get; set; }
    public Image Image => highlightedImage;

    /// <summary>The building stands where its picture touches the ground.</summary>
    protected override void OnWake()
    {
        if (Image.Sprite is { } sprite) Image.Rect.Pivot = sprite.Pivot;
    }

    public void OnClicked() => Features.Open(NavigationSection);
}

/*
 * Gives code the frame and background sprites that it swaps at run time. Each property passes its
 * own name to NamedSprites, so CloudBackgroundDefault becomes "panel/cloudbackgrounddefault"; a
 * property's name is therefore part of the asset path.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Frames and backgrounds that code swaps.</summary>
public static class UIAssetProvider
{
    /// <summary>
    /// The tab pictures are numbered 1 to 5 while the list counts from 0, so the third tab's
    /// picture is at index 2. The list is built anew on each read.
    /// </summary>
    const int Tabs = 5;

    static readonly NamedSprites frames = new("panel");

    public static Sprite CloudBackgroundDefault => frames.Get();
    public static Sprite CloudBackgroundHighlighted => frames.Get();
    public static Sprite CloudBackgroundInactive => frames.Get();
    public static Sprite SlicedButtonDefault => frames.Get();
    public static Sprite SlicedButtonHighlight => frames.Get();
    public static Sprite UiContainerStraightSmall => frames.Get();
    public static Sprite UiContainerStraightSmallInactive => frames.Get();
    public static Sprite UiContainerDefault => frames.Get();
    public static Sprite UiContainerHighlight => frames.Get();
    public static Sprite UiContainerSmallDefault => frames.Get();

    /// <summary>A box with five tabs, once for each that is open.</summary>
    public static IReadOnlyList<Sprite> TabsFiveSections => [.. Enumerable.Range(1, Tabs).Select(tab => frames.Get($"TabsFiveSections/{tab}"))];
}

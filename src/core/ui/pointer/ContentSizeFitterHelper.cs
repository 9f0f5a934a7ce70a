/*
 * Pushes its own size plus ParentSizeOffset to targetParent, or to the direct parent if none is
 * bound, whenever its rectangle changes.
 */
namespace KestroGames.Core.UI;

/// <summary>Another rectangle follows the size of this one.</summary>
public class ContentSizeFitterHelper : Component
{
    [Bound] RectTransform? targetParent;

    public bool MaintainParentSize { get; set; }
    public Vector2 ParentSizeOffset { get; set; }
    public Vector2 MinSizeToStartMaintain { get; set; }

    protected override void OnRectChanged()
    {
        var size = Rect.Size;
        // Skips only if both axes are below the minimum: with a minimum of 100 x 50, a size of 120
        // x 10 is still passed on.
        if (!MaintainParentSize || (size.X < MinSizeToStartMaintain.X && size.Y < MinSizeToStartMaintain.Y)) return;
        (targetParent ?? Rect.Parent)?.SetSize(size + ParentSizeOffset);
    }
}

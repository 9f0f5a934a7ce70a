/*
 * Replaces the system's cursor with an image that follows the pointer. SetIcon chooses the picture
 * and its direction, and OnUpdate then keeps the image at the pointer. Both share currentIconType:
 * None hides the image, stops the following and gives the system's cursor back.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Shows what a click would do, in place of the system's cursor.</summary>
public sealed class CursorComponent : Component
{
    const float QuarterTurn = -90;

    static readonly Vector2 mapShift = new(25, -90);

    [Bound] Image cursorImage = null!;
    [Bound] Sprite coin = null!;
    [Bound] Sprite flee = null!;
    [Bound] Sprite interact = null!;
    [Bound] Sprite mapInteract = null!;
    [Bound] Sprite fight = null!;

    /// <summary>Points to the left.</summary>
    [Bound] Sprite arrow = null!;

    DotIconType currentIconType;

    public void SetIcon(DotIconType type)
    {
        currentIconType = type;
        // One arrow picture serves three directions: left as drawn, right mirrored, forward turned
        // by a quarter. Turn and mirroring are set for each type, so that nothing of the former
        // icon lingers.
        cursorImage.Rect.LocalAngles = new(0, 0, type == DotIconType.ArrowForward ? QuarterTurn : 0);
        cursorImage.FlipX = type == DotIconType.ArrowRight;
        cursorImage.Sprite = SpriteOf(type);
        cursorImage.Object.Active = type != DotIconType.None;
        // On mobile devices only the image changes, and the system's cursor is left alone.
        if (!DeviceInfo.IsMobile)
        {
            Cursor.Visible = type == DotIconType.None;
            if (Cursor.Visible) CursorManager.SetDefault();
        }
        // Without this the image would show at its old place until the next update.
        SetCursorPosition();
    }

    public void SetCursorPosition()
    {
        // If the pointer cannot be converted to the parent's coordinates, the image stays where it
        // was.
        if (currentIconType == DotIconType.None || !cursorImage.Rect.Parent!.ToLocal(Pointer.Position, out var point)) return;
        cursorImage.Rect.LocalPosition = new(currentIconType == DotIconType.MapInteract ? point + mapShift : point, 0);
    }

    protected override void OnUpdate() => SetCursorPosition();

    /// <summary>However the dungeon is left, the system's cursor comes back.</summary>
    protected override void OnDisabled()
    {
        if (currentIconType != DotIconType.None) SetIcon(DotIconType.None);
    }

    /// <summary>
    /// None falls to the default sprite too, which is not seen because SetIcon deactivates the
    /// image.
    /// </summary>
    Sprite SpriteOf(DotIconType type) => type switch
    {
        DotIconType.ArrowLeft or DotIconType.ArrowRight or DotIconType.ArrowForward => arrow,
        DotIconType.Interact => interact,
        DotIconType.MapInteract => mapInteract,
        DotIconType.Fight => fight,
        DotIconType.Flee => flee,
        DotIconType.Coin => coin,
        _ => SpriteProvider.DefaultSprite,
    };
}

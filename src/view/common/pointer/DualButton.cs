/*
 * Pointer events set flags here, and each late update turns them into the sprite laid over the
 * image, taking the half from where the pointer is at that moment. A release runs the action of
 * the half under the release point, whichever half the press began on.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A button of two halves, each with its own action.</summary>
public sealed class DualButton : Component, IPress, IHover
{
    const float ClickVolume = 0.45f;
    /// <summary>Frames after a release in which no half is lit.</summary>
    const int DarkFrames = 3;

    [Bound] Image leftIcon = null!;
    [Bound] Image rightIcon = null!;

    Image? image;
    KestroSelectableCursorHelper<DualButton>? cursor;
    bool hovered, pressed;
    int darkFrames;

    public Sprite? LeftHoverSprite { get; set; }
    public Sprite? RightHoverSprite { get; set; }
    public UIEvent ClickLeftSideAction { get; set; } = new();
    public UIEvent ClickRightSideAction { get; set; } = new();
    public Image LeftIcon => leftIcon;
    public Image RightIcon => rightIcon;

    public bool IsLeftHovered => IsLeft(Pointer.Position);

    public void OnPointerEnter(PointerEvent e)
    {
        hovered = true;
        cursor?.OnPointerEnter();
    }

    public void OnPointerExit(PointerEvent e)
    {
        hovered = false;
        cursor?.OnPointerExit();
    }

    public void OnPointerDown(PointerEvent e) => pressed = true;

    public void OnPointerUp(PointerEvent e)
    {
        pressed = false;
        // The late update counts down before it tests, so a 3 keeps two late updates dark and the
        // third may light a half again.
        darkFrames = DarkFrames;
        SoundPlayer.Play(KestroButton.ClickSound, SoundType.Effect, ClickVolume);
        (IsLeft(e.Position) ? ClickLeftSideAction : ClickRightSideAction).Invoke();
    }

    protected override void OnWake()
    {
        image = Get<Image>();
        cursor = new(this);
    }

    /// <summary>
    /// A hover or press left standing would decide the sprite once the button is enabled again.
    /// </summary>
    protected override void OnDisabled() => hovered = pressed = false;

    protected override void OnLateUpdate()
    {
        if (darkFrames > 0) darkFrames--;
        if (image == null) return;
        bool isLit = hovered && !pressed && darkFrames == 0;
        image.OverrideSprite = !isLit ? null : IsLeftHovered ? LeftHoverSprite : RightHoverSprite;
    }

    /// <summary>
    /// The centre line itself belongs to the left half. A point that cannot be converted counts as
    /// right.
    /// </summary>
    bool IsLeft(Vector2 screenPoint) => Rect.ToLocal(screenPoint, out var point) && point.X <= Rect.Rect.Center.X;
}

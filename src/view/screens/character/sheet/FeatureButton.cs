namespace KestroGames.Varnquist.View.Components;

/// <summary>
/// Beside a <see cref="DualButton"/> that shows the former and the next style of one feature: its name, and a light on the half under the pointer.
/// </summary>
public sealed class FeatureButton : Component, IHover
{
    [Bound] LocaText featureLabel = null!;
    [Bound] SceneObject leftHover = null!;
    [Bound] SceneObject rightHover = null!;

    DualButton? button;
    bool isHovered;

    public FaceFeature Feature { get; set; }

    public LocaText Label => featureLabel;

    public void OnPointerEnter(PointerEvent e) => isHovered = true;
    public void OnPointerExit(PointerEvent e) => isHovered = false;

    protected override void OnWake() => button = Get<DualButton>();
    protected override void OnDisabled() => isHovered = false;

    protected override void OnLateUpdate()
    {
        bool isLeft = button?.IsLeftHovered == true;
        bool isLit = isHovered && !Pointer.AnyHeld;
        leftHover.Active = isLit && isLeft;
        rightHover.Active = isLit && !isLeft;
    }
}

namespace KestroGames.Core.UI;

/// <summary>A page of a <see cref="Carousel"/>.</summary>
public class CarouselElement : Component
{
    [Bound] SceneObject elementContent = null!;

    Image? image;
    bool selected;

    /// <summary>Survives <see cref="Carousel.ClearElements"/>.</summary>
    public bool IsStatic { get; set; }
    public int Index { get; set; }
    public Carousel? Carousel { get; set; }
    public Image? Image => image ??= Get<Image>();
    public NestedCanvas Canvas => Get<NestedCanvas>() ?? Object.Add<NestedCanvas>();
    public RectTransform RectTransform => Rect;

    /// <summary>Its content is seen only while it is chosen.</summary>
    public bool Selected
    {
        get => selected;
        set
        {
            selected = value;
            elementContent.Active = value;
        }
    }

    public void OnElementClicked() => Carousel?.ElementClicked(this);
}

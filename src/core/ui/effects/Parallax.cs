/*
 * Moves its layers sideways with the sine of the real time. The local Z of a layer scales its way,
 * so a layer at Z 0 rests at X 0.
 */
namespace KestroGames.Core.UI;

/// <summary>Layers sway sideways, each by its depth.</summary>
public class Parallax : Component
{
    float currentParallax;

    public Slider? Slider { get; set; }
    public List<RectTransform> Layer { get; set; } = [];
    public float MaxChange { get; set; } = 10;

    public void OnSliderChanged(float value) => currentParallax = value;

    public void ChangeParallax(float value)
    {
        // X is set outright and does not add up: Z 2, the default 10 and a value of 0.5 give 10.
        foreach (var layer in Layer) layer.LocalPosition = layer.LocalPosition with { X = layer.LocalPosition.Z * MaxChange * value };
    }

    protected override void OnUpdate()
    {
        currentParallax = (float)Math.Sin(Time.Real);
        ChangeParallax(currentParallax);
    }
}

/*
 * Places ticks evenly over the container's width, from Min to Max. Setting Ticks changes Max and
 * rebuilds them; CreateTicks alone only adds, so ClearTicks has to come first.
 */
namespace KestroGames.Core.UI;

/// <summary>A slider with a tick for every whole value, both ends included.</summary>
public class TickSlider : Slider
{
    [Bound] SceneObject tickTemplate = null!;
    [Bound] RectTransform tickContainer = null!;
    [Bound] Image? gradientImage;

    readonly List<SceneObject> tickObjects = [];

    /// <summary>
    /// The upper limit, not the number of ticks: with Min 0, setting 4 creates five.
    /// </summary>
    public int Ticks
    {
        get => (int)Max;
        set
        {
            Max = value;
            ClearTicks();
            CreateTicks();
        }
    }

    public Material? GradientMaterial => gradientImage?.Material;

    public void ClearTicks()
    {
        foreach (var tick in tickObjects) tick.Destroy();
        tickObjects.Clear();
    }

    public void CreateTicks()
    {
        int max = (int)Max;
        int count = max + 1 - (int)Min;
        for (int i = 0; i < count; i++)
        {
            var tick = Templates.Instantiate(tickTemplate, tickContainer);
            tick.Active = true;
            // With limits 0 to 4 and a width of 100, ticks land at 0, 25, 50, 75 and 100. A lone
            // tick stands at 0, as equal limits would divide by zero.
            tick.Rect.AnchoredPosition = new(count == 1 ? 0 : tickContainer.Size.X / (max - (float)Min) * i, 0);
            tickObjects.Add(tick);
        }
    }
}

namespace KestroGames.Core.UI;

/// <summary>Centres its active children in a row, when its owner asks for it.</summary>
public class AlignCenterLayoutGroup : Component
{
    public float Spacing { get; set; } = 20;

    public void ApplyLayout()
    {
        var children = Rect.Children.Where(c => c.Object.Active).ToArray();
        float x = -(children.Sum(c => c.Size.X + Spacing) - Spacing) / 2;
        foreach (var child in children)
        {
            child.AnchoredPosition = new(x + child.Size.X / 2, 0);
            x += child.Size.X + Spacing;
        }
    }
}

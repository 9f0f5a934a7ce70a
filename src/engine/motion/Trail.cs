namespace KestroGames.Engine;

/// <summary>A ribbon behind a moving object.</summary>
public class Trail : Graphic
{
    public float Width { get; set; } = 0.2f;
    public float Seconds { get; set; } = 0.5f;
    public void Clear() { }
    protected internal override void Draw(in Drawing drawing) { }
}

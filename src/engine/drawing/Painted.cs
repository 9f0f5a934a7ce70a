namespace KestroGames.Engine;

/// <summary>A graphic drawn by a function.</summary>
public class Painted : Graphic
{
    Action<SKCanvas, Vector2>? paint;

    /// <summary>Gets a canvas whose origin is the upper left corner, and the size.</summary>
    public Action<SKCanvas, Vector2>? Paint
    {
        get => paint;
        set
        {
            paint = value;
            MarkDirty();
        }
    }

    protected internal override void Draw(in Drawing drawing) => paint?.Invoke(drawing.Canvas, drawing.Size);
}

namespace KestroGames.Content;

/// <summary>Single strokes and fills that shine by themselves, whatever the time of day.</summary>
partial class Pen
{
    public void FillUnlit(Shape shape, SKColor colour) => Unlit(() => Fill(shape, colour));

    public void StrokeUnlit(Shape shape, double width, SKColor colour) => Unlit(() => Stroke(shape.Path, width, colour));
}

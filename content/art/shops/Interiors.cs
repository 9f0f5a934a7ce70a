namespace KestroGames.Content;

/// <summary>Rooms with a counter on the left, behind which somebody can stand; as large as a screen leaves room for.</summary>
static class Interiors
{
    public const double Width = 2276, Height = 1328, Floor = 960, CounterTop = 850;

    public static readonly SKSizeI Size = new((int)Width, (int)Height);

    public static void Corners(this Pen pen, SKColor dark)
    {
        using var shader = SKShader.CreateRadialGradient(new SKPoint((float)Width * .4f, (float)Height * .46f), (float)Width * .74f,
            [dark.Fade(0), dark.Fade(.12), dark.Fade(.62)], [0, .5f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        pen.Canvas.DrawRect(0, 0, (float)Width, (float)Height, paint);
    }
}

/*
 * Paints five pictures that lie over the town. The constructor registers each with its name, size
 * and painting method, and DrawGlow, DrawRays, DrawSnow and DrawFog paint in coordinates that have
 * to agree with that size. DrawSnow takes extra copies of its flakes from Around and DrawFog makes
 * its own, so that neighbouring tiles join without a seam.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Veils and lights over the town. Snow repeats on all sides, fog sideways.</summary>
[Draws("weather")]
sealed class Weather : ListedPainter
{
    const int SnowSide = 1024, FogWidth = 2048, FogHeight = 720;

    public Weather()
    {
        Add("night", new(1280, 720), DrawNight);
        Add("snow", new(SnowSide, SnowSide), DrawSnow);
        Add("fog", new(FogWidth, FogHeight), DrawFog);
        Add("glow", new(400, 400), DrawGlow);
        Add("rays", new(640, 640), DrawRays);
    }

    /// <summary>Darkens the edges.</summary>
    static void DrawNight(Pen pen, SKSizeI size)
    {
        SKColor[] colours = [Hex(0x0E1440).Fade(0), Hex(0x0E1440).Fade(.10), Hex(0x070A24).Fade(.55)];
        // For 1280 by 720 the centre is (640, 331.2) and the radius 793.6. A bottom corner lies
        // about 749 away, at 94 percent of the radius, so its fade comes to about .50.
        using var shader = SKShader.CreateRadialGradient(new(size.Width / 2f, size.Height * .46f), size.Width * .62f, colours, [0, .5f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        pen.Canvas.DrawRect(0, 0, size.Width, size.Height, paint);
    }

    /// <summary>The light that flies to a lock.</summary>
    static void DrawGlow(Pen pen)
    {
        pen.Glow(200, 200, 196, Hex(0xFFD45A).Fade(.8));
        pen.Glow(200, 200, 110, Hex(0xFFFBE4).Fade(.95));
        pen.Spark(200, 200, 150, SKColors.White);
    }

    /// <summary>Behind a building that has just opened.</summary>
    static void DrawRays(Pen pen)
    {
        Festivity.DrawRays(pen, 320, Hex(0xFFE9A0), .95);
        pen.Glow(320, 320, 250, Hex(0xFFF3C0).Fade(.9));
    }

    static void DrawSnow(Pen pen)
    {
        var dice = new Dice(5);
        for (int i = 0; i < 150; i++)
        {
            double x = dice.Between(0, SnowSide);
            double y = dice.Between(0, SnowSide);
            double size = dice.Between(1.6, i % 12 == 0 ? 11 : 5.5);
            var flake = SKColors.White.Fade(dice.Between(.45, .95));
            foreach (var (left, top) in Around(x, y, size)) pen.FillUnlit(Oval(left, top, size, size * .94), flake);
        }
    }

    /// <summary>
    /// Yields the flake and those copies, one tile away, that still reach into the tile. With x =
    /// 1020, y = 500 and size 6 the lefts are -4, 1020 and 2044. The first two pass, so what the
    /// right edge cuts off returns on the left.
    /// </summary>
    static IEnumerable<(double X, double Y)> Around(double x, double y, double size)
    {
        foreach (double left in new[] { x - SnowSide, x, x + SnowSide })
            foreach (double top in new[] { y - SnowSide, y, y + SnowSide })
                if (left > -size && left < SnowSide + size && top > -size && top < SnowSide + size) yield return (left, top);
    }

    static void DrawFog(Pen pen)
    {
        var dice = new Dice(9);
        for (int i = 0; i < 34; i++)
        {
            double x = dice.Between(0, FogWidth);
            double y = FogHeight * (.30 + .62 * dice.Next());
            double radius = dice.Between(220, 460);
            var mist = Hex(0xDCE4F0).Fade(dice.Between(.10, .22));
            // Three copies suffice because the radius stays far below the tile's width of 2048.
            // Nothing is copied up or down, so the top and bottom edges don't join.
            foreach (double left in new[] { x - FogWidth, x, x + FogWidth }) pen.Glow(left, y, radius, mist, .30, SKBlendMode.SrcOver);
        }
    }
}

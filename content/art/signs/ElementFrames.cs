namespace KestroGames.Content;

/// <summary>Flames, icicles or bolts along two sides of a frame that meet in a corner; strongest there.</summary>
sealed class ElementFrames(Figure figure) : Sketch(figure)
{
    /// <summary>How far the frame's edge lies within the picture.</summary>
    const double Depth = 84;
    const double Step = 40;

    public required double Side { get; init; }

    /// <summary>Flames rise everywhere; ice and lightning point away from the frame.</summary>
    public void Draw(string element, bool isUpper)
    {
        bool rises = element == "fire";
        double upright = isUpper ? Depth : Side - Depth;
        double level = isUpper ? Side - Depth : Depth;
        for (double distance = Side - Depth - 50; distance >= Step / 2; distance -= Step)
        {
            double along = isUpper ? Depth + distance : Side - Depth - distance;
            double share = distance / Side;
            Tooth(element, level, along, (isUpper ? 1 : -1) * (rises ? 28 : 90), share);
            Tooth(element, Side - along, upright, rises || isUpper ? 0 : 180, share);
        }
        Tooth(element, level, upright, isUpper ? 45 : rises ? -20 : 225, -.25);
    }

    /// <summary>From the keystone down to the foot of one post. The arch's middle is the picture's inner edge; ice and lightning point to it.</summary>
    public void DrawHalfArch(string element, bool isRight)
    {
        const double Radius = 336, Spring = 400, Foot = 730;
        double middle = isRight ? 0 : Side, side = isRight ? 1 : -1;
        bool rises = element == "fire";
        for (int degrees = 16; degrees <= 80; degrees += 9)
        {
            var (sin, cos) = Math.SinCos(double.DegreesToRadians(degrees));
            Tooth(element, middle + side * sin * Radius, Spring - cos * Radius, rises ? side * 8 : 180 + side * degrees * .6, degrees % 2 * .5 + .3);
        }
        for (double y = Spring + 170; y <= Foot; y += Step) Tooth(element, middle + side * (Radius + Dice.Swing(22)), y, -side * (rises ? 8 : 40), (Foot - y) / 300 - .3);
    }

    void Tooth(string element, double x, double y, double turn, double distance)
    {
        double size = .95 - .5 * distance + Dice.Swing(.1);
        At(x, y, turn + Dice.Swing(10), size, size, () =>
        {
            var colour = ElementSigns.ColourOf(element);
            switch (element)
            {
                case "fire":
                    Part(Smooth((-30, 32), (-36, -6), Sharp(-26, -40), (-8, -16), Sharp(8, -78), (30, -18), (32, 30), (0, 44)), colour,
                        () => Fill(Smooth((-18, 44), (-16, 10), Sharp(4, -30), (18, 14), (18, 44)), Hex(0xFFDC5A)));
                    break;
                case "ice":
                    Part(Polygon((-26, 40), (-30, -10), (-6, -80), (22, -14), (28, 40)), Shiny(colour.Lighter(.2), .9), () =>
                        Fill(Polygon((-6, -80), (2, -8), (-6, 40), (-30, 40), (-30, -10)), SKColors.White.Fade(.5)));
                    break;
                default:
                    Part(Polygon((-12, 42), (-26, -14), (-4, -10), (-14, -52), (12, -84), (10, -34), (32, -38), (18, 42)), Shiny(colour, .5));
                    break;
            }
        });
    }
}

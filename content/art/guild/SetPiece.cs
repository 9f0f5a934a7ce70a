/*
 * Gives scenery painters a common palette, outline builders and ready-made joinery, lamps, coins,
 * floors and walls. The static methods only compute a shape or a knot; the others draw on the pen
 * at once, so what is called later lies on top. Small helpers such as Block, Disc and Rod carry
 * the larger ones. Wide patterns are laid out from the middle, which keeps them symmetrical.
 * Coordinates grow to the right and downwards, within whatever frame At or BothSides has set.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A room or a piece of furniture, with the joinery that the guild's hall and the tournament's hotel share.</summary>
abstract class SetPiece(Pen pen)
{
    protected static readonly SKColor Oak = Hex(0x8A5630), LightOak = Hex(0xB57C46), DarkOak = Hex(0x553019), Brass = Hex(0xE2AA3C), DarkBrass = Hex(0x9C661E);
    protected static readonly SKColor Velvet = Hex(0xB02E38), Linen = Hex(0xF6EACB), Steel = Hex(0xBCC8D8), Iron = Hex(0x555468);
    protected static readonly SKColor Gloom = Hex(0x1A0A1E), Lamplight = Hex(0xFFC060), Glare = Hex(0xFFF6D0);

    /// <summary>
    /// Derived classes draw through this property; using their own constructor parameter in a
    /// method would store the pen a second time.
    /// </summary>
    protected Pen Pen => pen;

    protected void At(double x, double y, Action draw) => pen.At(x, y, draw);

    protected void At(double x, double y, double turn, double size, Action draw) => pen.At(x, y, turn, size, size, draw);

    /// <summary>Draws at the right of x = 0, and once more as its mirror image.</summary>
    protected void BothSides(Action draw)
    {
        // The side serves as the horizontal scale, so -1 flips the drawing. The action runs once
        // per side and must not rely on running only once.
        foreach (int side in Sides) pen.At(0, 0, 0, side, 1, draw);
    }

    /// <summary>
    /// The first number given to Polygon comes from the position: a block at (30, 744) gets 834
    /// each time it is drawn, and another one after it is moved.
    /// </summary>
    protected static Shape Rectangle(double x, double y, double width, double height, double radius = 6) =>
        Polygon((int)(x * 3 + y), 1, (x, y, 0, radius), (x + width, y, 0, radius), (x + width, y + height, 0, radius), (x, y + height, 0, radius));

    /// <summary>An opening with a half circle on top.</summary>
    protected static Shape Archway(double x, double top, double width, double foot) =>
        RoundBox(x - width / 2, top, width, foot - top + width, width / 2) & RoundBox(x - width, top - 1, 2 * width, foot - top + 1, 0);

    /// <summary>
    /// The knots span 100 to either side, so size is half the width: with 50 the heart is about 100
    /// wide and its tip lies 50 below y.
    /// </summary>
    protected static Shape HeartOutline(double x, double y, double size) =>
        Smooth(Sharp(0, 100), (-78, 22), (-100, -38), (-56, -84), Sharp(0, -46), (56, -84), (100, -38), (78, 22)).Moved(x, y, 0, size / 100);

    /// <summary>
    /// As y grows downwards, 0 degrees is to the right of the centre and 90 degrees is below it.
    /// </summary>
    protected static Knot Around(double x, double y, double radius, double degrees) => (x + Figure.Cos(degrees) * radius, y + Figure.Sin(degrees) * radius);

    /// <summary>
    /// One knot halfway between the angles makes the rim bulge. A wedge across 0 degrees must
    /// therefore count on past 360: 350 to 370 has its middle at 360, but 350 to 10 would have it
    /// at 180, on the opposite side.
    /// </summary>
    protected static Shape Wedge(double x, double y, double radius, double from, double to) =>
        Smooth(Sharp(x, y), Around(x, y, radius, from) with { Sharp = true }, Around(x, y, radius, (from + to) / 2),
            Around(x, y, radius, to) with { Sharp = true });

    /// <summary>
    /// The last argument is 14% of the shorter side, kept between 2 and 12: a bar 40 high gets 5.6,
    /// while a board of 620 by 710 would get 86.8 and is held at 12.
    /// </summary>
    protected void Block(double x, double y, double width, double height, SKColor colour, double radius = 6, double ink = 4.5) =>
        pen.Cel(Rectangle(x, y, width, height, radius), colour, ink, Math.Clamp(Math.Min(width, height) * .14, 2, 12));

    protected void Ball(double x, double y, double radius, SKColor colour, double ink = 4) => pen.Cel(Oval(x, y, radius, radius), colour, ink);

    protected void Disc(double x, double y, double radiusX, double radiusY, SKColor colour, double ink = 4) =>
        pen.Cel(Oval(x, y, radiusX, radiusY), colour, ink);

    protected void Angular(SKColor colour, params ReadOnlySpan<Corner> corners) => pen.Cel(Polygon(7, 1, corners), colour, 4.5);

    protected void Rounded(SKColor colour, params ReadOnlySpan<Knot> knots) => pen.Cel(Smooth(knots), colour, 4.5);

    protected void Mark(SKColor colour, double width, params ReadOnlySpan<Knot> knots) => pen.Stroke(Curve(false, knots), width, colour);

    /// <summary>An inked bar or rope with a gleam along its lit side.</summary>
    protected void Rod(SKColor colour, double width, params ReadOnlySpan<Knot> knots)
    {
        // Built before the lambda below, because a lambda cannot capture the span of knots.
        var path = Curve(false, knots);
        pen.Cord(path, width + 7, width, colour);
        // The gleam moves up and to the left by .18 of the width and is .3 wide. Even on a
        // slanting rod it stays inside: at most .25 + .15 = .4 of the width from the middle, where
        // the edge is at .5.
        At(-width * .18, -width * .18, () => pen.Stroke(path, width * .3, colour.Light(1.8)));
    }

    /// <summary>A sunken field in wood or metal.</summary>
    protected void Coffer(double x, double y, double width, double height, SKColor colour)
    {
        var field = Rectangle(x, y, width, height);
        pen.Fill(field, colour.Shade(.45));
        // The two bands have offsets of opposite sign, which sets dark against light across the
        // field and makes it look sunken. The stroke comes last, over their outer edges.
        pen.Band(field, 8, 9, colour.Shade(1.5));
        pen.Band(field, -4, -4, colour.Light(.8));
        pen.Stroke(field, 3, Ink.Fade(.75));
    }

    /// <summary>
    /// Call it before drawing the shape itself, or the shadow covers it. A distance of 14 moves it
    /// 11.2 right and 14 down, with a blur of 7.7.
    /// </summary>
    protected void CastShadow(Shape shape, double distance = 14) => pen.Blur(shape.Moved(distance * .8, distance), Gloom.Fade(.5), distance * .55);

    /// <summary>Buttoned upholstery.</summary>
    protected void Quilt(Shape shape, SKColor colour, double step)
    {
        var box = shape.Bounds;
        pen.Cel(shape, colour, 4);
        pen.Clip(shape, () =>
        {
            for (int row = 0; row * step * .7 < box.Height + step; row++)
            {
                // Starts a whole number of steps left of the middle, and half a step more in odd
                // rows. With a width of 200 and a step of 60 that is 120 or 150. It runs past the
                // right edge because a button out there still sends a crease back in. The step
                // must be positive for the loops to end.
                for (double x = box.MidX - step * (Math.Ceiling(box.Width / step / 2) + row % 2 * .5); x < box.Right + step; x += step)
                {
                    double y = box.Top + row * step * .7;
                    pen.Dot(x - step * .05, y + step * .55, step * .2, step * .26, colour.Light(.7).Fade(.5));
                    // Each crease ends where a button of the next row sits, so the creases form
                    // diamonds. Buttons are drawn after the creases that meet them and hide the
                    // ends.
                    foreach (int side in Sides) Mark(colour.Shade(1.3), 3, (x, y), (x + side * step / 2, y + step * .7));
                    pen.Dot(x, y, 5.5, 5.5, Brass);
                }
            }
        });
    }

    /// <summary>A floor of two colours whose joints meet at x = 0 on the horizon.</summary>
    protected void Chequers(double reach, double horizon, double top, double bottom, double tile, SKColor first, SKColor second)
    {
        const double Growth = 1.15;
        pen.Box(-reach, top, 2 * reach, bottom - top, first);
        int row = 0;
        // Far is the depth of a row as a multiple of the first one's. With the horizon at 400 and
        // top at 500, rows begin at 500, 515 and 532.25. Top must lie below the horizon. The last
        // row may reach past bottom, as only its far edge is tested.
        for (double far = 1; horizon + (top - horizon) * far < bottom; far *= Growth, row++)
        {
            double near = far * Growth;
            double y = horizon + (top - horizon) * far;
            double nearY = horizon + (top - horizon) * near;
            // Fewer flags fill the width as they grow: with a reach of 800 and a tile of 100,
            // count is 9 at depth 1 and 5 at depth 2.
            int count = (int)(reach / tile / far) + 1;
            for (int i = -count; i <= count; i++)
            {
                double left = (i - .5) * tile;
                double right = left + tile;
                var flag = Polygon(i, .8, (left * far, y, 0, 3), (right * far, y, 0, 3), (right * near, nearY, 0, 3), (left * near, nearY, 0, 3));
                // The remainder of a negative odd sum is -1, so comparing with 0 keeps the
                // chequers regular left of the middle too.
                pen.Fill(flag, ((i + row) % 2 == 0 ? first : second).Times(.95 + .1 * Dice.At(row, i)));
                pen.Stroke(flag, 2.5, Ink.Fade(.35));
            }
        }
        pen.GradientDown(RoundBox(-reach, top, 2 * reach, 70, 0), Gloom.Fade(.5), Gloom.Fade(0));
    }

    /// <summary>Stripes with a small lily between them.</summary>
    protected void Wallpaper(SKRect wall, SKColor colour, double step = 96)
    {
        pen.GradientDown(RoundBox(wall.Left, wall.Top, wall.Width, wall.Height, 0), colour.Shade(.8), colour, colour.Shade(.2));
        var lily = Smooth(Sharp(0, -20), (7, -4), Sharp(17, -8), (10, 7), Sharp(0, 19), (-10, 7), Sharp(-17, -8), (-7, -4));
        int count = (int)(wall.Width / step / 2) + 1;
        for (int i = -count; i <= count; i++)
        {
            double x = wall.MidX + i * step;
            pen.Box(x + step / 2 - 9, wall.Top, 18, wall.Height, colour.Shade(1.2).Fade(.3));
            // Odd columns start 50 lower, half the distance between lilies. Without Abs the odd
            // columns left of the middle would start 50 higher instead, since -1 % 2 is -1.
            for (double y = wall.Top + 30 + Math.Abs(i % 2) * 50; y < wall.Bottom - 20; y += 100) pen.Fill(lily.Moved(x, y), colour.Light(1).Fade(.34));
        }
    }

    protected void Panelling(double reach, double top, double foot, SKColor wood, double step = 150)
    {
        pen.GradientDown(RoundBox(-reach, top, 2 * reach, foot - top, 0), wood, wood.Shade(.5));
        // Starts at a multiple of the step, so a joint falls on x = 0: a reach of 800 starts at
        // -900. Each field is 32 narrower than the step, 16 on either side.
        for (double x = -Math.Ceiling(reach / step) * step; x < reach; x += step) Coffer(x + 16, top + 42, step - 32, foot - top - 88, wood);
        // The rails are drawn after the fields and run 20 past the reach at both ends.
        Block(-reach - 20, top - 6, 2 * reach + 40, 26, wood.Light(.7));
        Block(-reach - 20, foot - 28, 2 * reach + 40, 28, wood.Shade(.5));
    }

    /// <summary>A chain that hangs straight down.</summary>
    protected void Chain(double x, double top, double bottom, SKColor metal, double link = 40)
    {
        for (double y = top; y < bottom; y += link * 1.5)
            pen.Cord(RoundBox(x - link * .28, y, link * .56, link, link * .28).Path, link * .3, link * .15, metal);
        // These links, seen edge-on, bridge the gaps and lie over the open ones. With a link of 40
        // the open ones cover 0 to 40 and 60 to 100, and the first bridge runs from 32 to 68. The
        // earlier stop avoids a bridge with nothing below it.
        for (double y = top + link * .8; y < bottom - link * .6; y += link * 1.5)
            pen.Cord(link * .32, link * .17, metal.Light(.6), (x, y), (x, y + link * .9));
    }

    protected void Coin(double x, double y, double radius)
    {
        Disc(x, y + radius * .2, radius, radius * .42, DarkGold, 2.6);
        pen.Dot(x, y, radius, radius * .4, Gold.Light(.6));
        pen.Stroke(Oval(x, y, radius * .62, radius * .22), 2, DarkGold);
    }

    protected void CoinStack(double x, double foot, double radius, int count)
    {
        // Stacked from the bottom, so each coin covers part of the one beneath. The whole part of
        // x goes into the noise, so moving a stack can change its lean. A count of 0 draws
        // nothing.
        for (int i = 0; i < count; i++) Coin(x + Dice.Noise((int)x, i * .3) * radius * .35, foot - i * radius * .36, radius);
    }

    /// <summary>A glass globe on a brass arm.</summary>
    protected void WallLamp(double x, double y, SKColor light) => At(x, y, () =>
    {
        pen.Glow(0, -30, 230, light.Fade(.42));
        Disc(0, 44, 15, 30, DarkBrass);
        Angular(Brass, (-26, 0), (26, 0), (9, 34), (-9, 34));
        var globe = Smooth(Sharp(-20, 0), (-34, -34), (-18, -66), Sharp(0, -84), (18, -66), (34, -34), Sharp(20, 0));
        // Inked before it is filled, so the fill covers any ink inside the outline.
        pen.Ink(globe, 3.5);
        pen.GradientDown(globe, light.Light(1), Glare, Glare);
    });

    /// <summary>A mouse that looks to the right.</summary>
    protected void Mouse()
    {
        var fur = Hex(0xA9A0A8);
        var pink = Hex(0xF0A0A0);
        // The tail comes first so that the body hides its root.
        Rod(pink, 3, (-24, -6), (-48, -4), (-58, -22), (-48, -36));
        Rounded(fur, (-28, -2), (-24, -28), (2, -36), (22, -30), Sharp(44, -16), (20, -4), (0, 0));
        Ball(8, -40, 12, fur, 3);
        pen.Dot(9, -40, 6, 7, pink);
        pen.Dot(25, -22, 3.2, 3.8, Ink);
        pen.Dot(44, -16, 4.5, 4.5, pink.Shade());
    }

    /// <param name="beyond">How much farther than the area it reaches.</param>
    protected void DarkCorners(SKRect area, double strength, double beyond = 0)
    {
        SKColor[] colours = [Gloom.Fade(0), Gloom.Fade(strength * .14), Gloom.Fade(strength)];
        // Half the diagonal would be .5, so the corners lie at about .94 of the radius and get
        // some nine tenths of the full strength. Clamp keeps full strength outside it, which the
        // extra area needs; the gradient itself ignores beyond.
        float radius = MathF.Sqrt(area.Width * area.Width + area.Height * area.Height) * .53f;
        using var shader = SKShader.CreateRadialGradient(new SKPoint(area.MidX, area.MidY), radius, colours, [0, .5f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        pen.Canvas.DrawRect(SKRect.Inflate(area, (float)beyond, (float)beyond), paint);
    }

    /// <summary>Somebody with his feet at the point.</summary>
    protected void Stand(double x, double y, double size, Action<Figure> draw)
    {
        // The dice take the name of the concrete class, so renaming it can change its figures.
        // Line widths are divided by the root of the size: at .25 the ink is set to 8.4 and scales
        // down to 2.1, so small figures keep readable lines. Size must be above 0.
        var figure = new Figure(new Dice(GetType().Name)) { InkWidth = 4.2 / Math.Sqrt(size), ContourWidth = 6 / Math.Sqrt(size) };
        draw(figure);
        pen.Figure(figure, x, y, size);
    }
}

/*
 * Draws the boards, gem sockets, round choice signs, fire, key and banners that a caller puts in
 * place. Showcase builds on Board, GemDisplay on Sockets and Socket, and Flight, Grasp and the
 * public Choice on the private Choice, which lays the gold and cream discs before the sign. Nails
 * and MarqueeLamps are painted apart from the banners they belong to, so their positions have to
 * match Bedsheet and Marquee.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What the panel over the rooms and the mode choice are fitted with. Everything is drawn around the origin.</summary>
sealed class PanelFittings(Pen pen) : Stagecraft(pen)
{
    static readonly SKColor Oak = Wood, Hollow = Hex(0x33211A), Velvet = Hex(0x4A2270);

    /// <summary>Where the display's component puts its three gems, and the middle of their arc.</summary>
    static readonly Knot[] WideSockets = [(-85, -90), (42.5, -36), (67, 99.5)], UprightSockets = [(-73, -91.5), (37, -19.5), (63.8, 105)];
    /// <summary>
    /// The sockets lie some 140 to 156 from here, so moving the dial means moving both sets of
    /// sockets too.
    /// </summary>
    static readonly Knot Dial = (-76, 64);

    public void Board(double width, double height, bool isUltimate)
    {
        // Half sizes, less a margin of 8: a board of 400 by 200 gets 192 and 92. The field lies 18
        // further in, so width and height have to exceed 52.
        double x = width / 2 - 8, y = height / 2 - 8;
        Pen.Cel(RoundBox(-x, -y, x * 2, y * 2, 26), isUltimate ? DarkGold : Timber, 5, 6);
        var field = RoundBox(18 - x, 18 - y, x * 2 - 36, y * 2 - 36, 14);
        var ground = isUltimate ? Velvet : Hollow;
        Plane(field, ground, () =>
        {
            Pen.GradientDown(field, ground.Mix(isUltimate ? Violet : Timber, .3), ground, ground.Darker(.2));
            Pen.Stroke(field, 14, Pitch.Fade(.35));
        });
        foreach (int side in Sides)
            foreach (int end in Sides) Bit(Disc(side * (x - 15), end * (y - 15), 15), isUltimate ? Glossy(Violet.Lighter(.2)) : Steel);
    }

    /// <summary>A card that stretches, lit from above like a showcase.</summary>
    public void Showcase(double half)
    {
        Board(half * 2, half * 2, isUltimate: false);
        // Covers the board's field but for a rim of 6, as the field starts 26 from the edge and
        // this 32.
        Pen.GradientDown(RoundBox(32 - half, 32 - half, half * 2 - 64, half * 2 - 64, 10), Brick.Darker(.2), Throat, Throat.Darker(.55));
        Pen.Stroke(RoundBox(32 - half, 32 - half, half * 2 - 64, half * 2 - 64, 10), 3, Gold);
    }

    /// <summary>A room counter with three sockets in an arc around it.</summary>
    public void GemDisplay(bool isUltimate, bool isPortrait)
    {
        var wood = isUltimate ? Velvet.Lighter(.15) : Timber;
        Part(Disc(Dial.X + 34, Dial.Y - 32, 140, 148), wood);
        Sockets(isPortrait);
        // After the sockets, as they overlap: the radii of 102 and 60 make 162, more than the
        // distance between the middles.
        Pen.Cel(Disc(Dial.X, Dial.Y, 102), Gold, 5, 6);
        Plane(Disc(Dial.X, Dial.Y, 84), isUltimate ? Velvet : Hollow);
        Pen.Thing(Things.Gate, Dial.X, Dial.Y - 42, 56);
    }

    public void Sockets(bool isPortrait)
    {
        foreach (var (x, y, _) in isPortrait ? UprightSockets : WideSockets) Socket(x, y, 60);
    }

    public void Socket(double x, double y, double radius)
    {
        Pen.Cel(Disc(x, y, radius), Gold, 4.5, 5);
        // The dot sits 6 right and 10 down, which leaves a hollow edge at the upper left and makes
        // the socket look deep.
        Plane(Disc(x, y, radius * .78), Hollow, () => Pen.Dot(x + 6, y + 10, radius * .74, radius * .72, Oak.Shade(.6)));
    }

    public void NarratorMedal()
    {
        Pen.Cel(Disc(0, 0, 93), Gold, 4.5, 5);
        Plane(Disc(0, 0, 80), Teal, () =>
        {
            Pen.Glow(0, 0, 100, Warm.Fade(.6));
            // The figure stands on its origin, so at 222 its feet are far below the medal and only
            // the upper part falls within the disc.
            Pen.Figure(Hosts.Narrator(), 4, 222, .5);
        });
    }

    /// <summary>The flames for a fire basket whose rim lies on the origin, with the light that they throw.</summary>
    public void Fire()
    {
        Pen.Glow(0, -30, 230, Hex(0xFFA030).Fade(.62));
        // Cuts the flames off at -8, just above the rim, although their outline goes down to 10.
        Pen.Clip(RoundBox(-200, -260, 400, 252, 0), () =>
        {
            // From large to small, so that the paler flames lie inside the darker: the tips reach
            // -170, -122 and -71.
            foreach (var (colour, size) in new[] { (Hex(0xF0582A), 1), (Hex(0xFFB030), .72), (Hex(0xFFF4B8), .42) })
                Fill(Smooth((-44, 10), (-54, -40), Sharp(-44, -104), Sharp(-22, -72), (-14, -122), Sharp(12, -170), (20, -118), Sharp(30, -84),
                    Sharp(48, -116), (54, -44), (44, 10))
                    .Moved(0, 0, 0, size), colour);
        });
        foreach (var (x, y) in new[] { (-30, -150), (40, -176), (-6, -206) }) Dot(x, y, 4.5, Yellow);
    }

    public void Key() => At(0, 0, -40, 1, () =>
    {
        foreach (int x in (int[])[40, 64]) Part(Box(x - 8, 0, x + 9, 36, 4), Brass);
        Part(Box(-24, -11, 78, 11), Brass);
        Part(new Shape((Puff(-44, 0, 40, 40, 1, 4, .6) - Disc(-46, 0, 15)).Path, 34), Brass);
    });

    public void Choice(Action<Pen> thing, bool mirrored) => Choice(() => Pen.Icon(thing, 0, 0, 116, mirrored: mirrored));

    void Choice(Action sign)
    {
        Pen.Cel(Disc(0, 0, 92), Gold, 4.5, 5);
        Part(Disc(0, 0, 77), new Material(Cream) { IsHatched = false, Shading = .5 });
        sign();
    }

    /// <summary>A running boot with a cloud behind it.</summary>
    public void Flight() => Choice(() =>
    {
        Bit(Puff(36, 28, 26, 20, 3), White);
        foreach (int y in (int[])[-30, -8]) Line(6, (26, y), (58, y));
        Pen.Icon(Things.Boot, -12, 0, 108, mirrored: true);
    });

    /// <summary>An open hand that reaches for something.</summary>
    public void Grasp() => Choice(() =>
    {
        var hand = Box(-30, -6, 34, 50, 22) + Tube((-20, 34, 12), (-50, 2, 10));
        // The tips fan out from -28 to 41 over roots from -20 to 25, and the middle two are
        // longer. Adding them to the palm gives one outline for the whole hand.
        for (int finger = 0; finger < 4; finger++) hand += Tube((-20 + finger * 15, 6, 9), (-28 + finger * 23, finger is 1 or 2 ? -52 : -38, 8.5));
        Part(new Shape(hand.Path, 40), Skin);
        Bit(Box(-28, 44, 32, 62), Teal);
    });

    public void Dash() => Fill(RoundBox(-10, -3, 20, 6, 3), Gold);

    public void Confetti()
    {
        for (int i = 0; i < 16; i++)
            At(Dice.Swing(80), Dice.Swing(80), Dice.Swing(90), 1, () => Pen.Cel(RoundBox(-9, -5, 18, 10, 2), Dice.Pick<SKColor>(Gaudy), 2));
    }

    /// <summary>The tradesmen's banner has seen other service.</summary>
    public void Bedsheet()
    {
        var sheet = Poly((-310, -90, 22), (310, -98, 14), (314, 92, -16), (-310, 98, 14));
        Pen.Cel(sheet, Cream, 5.5, 12);
        Pen.Clip(sheet, () =>
        {
            foreach (int side in Sides) Line(Rope, 8, (side * 290, -66), (side * 200, -46), (side * 90, -42));
            // Follows the sagging hem: 74 at x = 300 and about 84 near the middle.
            for (int x = -300; x < 320; x += 40) Fill(Puff(x, 84 - x * x / 9000.0, 11, 11, 1, 5, .5), Pink);
        });
        At(236, 70, -8, 1, () => Bit(Box(-28, -20, 28, 20, 3), Teal.Lighter(.3)));
    }

    public void Nails()
    {
        // Close to the points where the creases of Bedsheet begin, so that the sheet seems to hang
        // from them.
        foreach (var (x, y) in new[] { (-290, -64), (288, -72) }) Bit(Disc(x, y, 13), Steel);
    }

    public void Marquee()
    {
        Part(Poly((-324, -92, -22, 30), (324, -92, 0, 30), (324, 100, 0, 30), (-324, 100, 0, 30)), new Material(Gold) { IsHatched = false, Shading = .5 });
        Plane(Poly((-292, -62, -20, 16), (292, -62, 0, 16), (292, 70, 0, 16), (-292, 70, 0, 16)), Pitch.Darker(.7));
    }

    public void MarqueeLamps()
    {
        for (int i = -5; i <= 5; i++)
        {
            // The upper row follows the curved top of the frame, from -99 in the middle to -76.5
            // at the ends; the lower stays straight.
            foreach (double y in (double[])[-99 + i * i * .9, 86])
            {
                Bit(Disc(i * 60, y, 10), White);
                Pen.Glow(i * 60, y, 38, Lamplight.Fade(.6));
            }
        }
    }
}

/*
 * Paints the boxing gym of the hotel in three layers. Room lays down the wall, the hole in it, the
 * floor and the ring with its ropes; Middle adds the punch bag, gloves and stool; Wings fills the
 * sides. The remaining methods draw single props around their own origin, and the layers place,
 * turn and scale them, so a prop can be used in more than one place.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A ring under one lamp. The last challenger left through the wall.</summary>
sealed class BoxingGym(Pen pen) : HotelFloor(pen)
{
    static readonly SKColor Wall = Hex(0x8A6A58), Canvas = Hex(0x5A86B0), Leather = Hex(0xB8743A), Bruise = Hex(0x6A3A8A), Glove = Hex(0xD8382F);

    protected override SKColor Light => Hex(0xFFF0C0);

    protected override void Room()
    {
        Bricks(Wall);
        At(0, 250, -18, 1.05, Exit);
        Boards(Oak);
        Pen.Cel(Polygon(2, 2, (-620, Floor + 20), (620, Floor + 20), (1180, Bottom + 40), (-1180, Bottom + 40)), Canvas, 6, 10);
        Pen.Stroke(Oval(0, 1040, 400, 116), 14, Linen.Fade(.7));
        // The side ropes drop more steeply the lower they start, as if seen from y = 380. At x =
        // 1320 the heights 560, 650 and 740 have become 794, 1001 and 1208, so gaps of 90 have
        // grown to 207.
        foreach (var (y, colour) in new[] { (560, Glove), (650, Linen), (740, Canvas.Light(.6)) })
        {
            Rod(colour, 13, (-600, y), (0, y + 22), (600, y));
            BothSides(() => Rod(colour, 17, (600, y), (1320, y + (y - 380) * 1.3)));
        }
        // The posts come after the ropes and hide the joints at x = 600.
        Pair(600, Floor + 40, 1, () => Block(-26, -340, 52, 340, Glove, 18), 60);
        BothSides(() => Pen.Shaft(560, -80, 1.85, 2.25, 1400, Light, .26, 60));
    }

    protected override void Middle()
    {
        // The bag ends near y = 820 and its shadow lies at 990; that gap makes it hang clear of
        // the canvas.
        Pen.GroundShadow(-420, 990, 110, 22, .6);
        At(-400, -10, 2, 1, PunchBag);
        At(420, 130, Gloves);
        Put(430, 1000, 1, Stool, 110);
    }

    protected override void Wings()
    {
        foreach (int side in Sides) At(side * 880, 300, side * 4, 1, Poster);
        BothSides(() => At(1150, 150, Gloves));
        Put(-860, 1330, 1.5, Dumbbell, 150);
        Put(900, 1360, 1.5, Stool, 110);
    }

    void Exit()
    {
        // Head, trunk and limbs are joined into one shape before anything is painted, so that the
        // outline runs round the whole figure and not round its parts. The wide pale stroke goes
        // first, and the fill then covers its inner half.
        var hole = Oval(0, -130, 58, 58) + Tube((0, -70, 56), (0, 50, 60));
        foreach (int side in Sides)
            hole += Tube((0, -50, 30), (side * 120, -70, 27), (side * 170, -140, 32)) + Tube((0, 50, 36), (side * 90, 110, 30), (side * 140, 180, 34));
        Pen.Stroke(hole, 34, Wall.Light(1));
        Pen.Ink(hole, 5);
        Pen.GradientDown(hole, Night, Hex(0xB03A4A), Hex(0xFF9A3A));
        Pen.Band(hole, 12, 14, Wall.Shade(1.4));
        for (int i = 0; i < 3; i++) At(-70 + i * 70, -214 + i % 2 * -18, () => Pen.Star(20, Gold, 3));
    }

    void PunchBag()
    {
        Chain(0, 0, 440, Steel);
        Block(-88, 430, 176, 400, Leather, 56, 5);
        foreach (int y in (int[])[470, 760]) Block(-90, y, 180, 24, Glove);
        Pen.Dot(34, 574, 44, 46, Bruise);
        Pen.Cel(Oval(-32, 570, 25, 29), SKColors.White, 3, 0);
        Pen.Dot(-22, 572, 10, 11, Ink);
        Pen.Line(8, (12, 578), (34, 570), (58, 580));
        Pen.Line(7, (-40, 664), (-18, 648), (4, 662), (24, 648), (42, 662));
        Plaster(-36, 716, .8);
    }

    void Gloves()
    {
        BothSides(() =>
        {
            Mark(Linen, 5, (0, 0), (44, 110));
            At(50, 110, -12, 1, () =>
            {
                Disc(4, 100, 56, 70, Glove);
                Disc(-38, 86, 20, 34, Glove);
                Block(-34, 0, 72, 44, Linen, 9);
            });
        });
        Ball(0, 0, 9, Iron);
    }

    /// <summary>
    /// The origin is on the ground between the legs, and y grows more negative upwards.
    /// </summary>
    void Stool()
    {
        BothSides(() => Rod(Oak, 16, (44, -130), (70, -6)));
        Disc(0, -136, 86, 22, LightOak);
        Angular(Steel, (-54, -250), (54, -250), (42, -142), (-42, -142));
        Disc(0, -250, 54, 13, Canvas);
        foreach (var (x, y) in new[] { (-110, 14), (-60, 40) })
            Rounded(Linen, (x - 13, y - 24), (x + 13, y - 24), Sharp(x + 11, y), (x, y - 9), Sharp(x - 11, y));
    }

    void Poster()
    {
        Block(-110, -150, 220, 300, Linen.Shade(.3), 3);
        Pen.Thing(Things.HornedSkull, 0, -40, 150);
        Pen.Text("99 : 0", 0, 104, 54, Glove);
    }

    void Dumbbell()
    {
        // The weights have a radius of 58 and their centres at y = -58, so they rest on y = 0.
        Rod(Steel, 14, (-90, -58), (90, -58));
        BothSides(() => Ball(100, -58, 58, Iron));
    }
}

/*
 * Draws signs about players and guilds, many of them built from a few shared figures. Pawn is the
 * faceless bust behind the player and guild signs, recoloured through its coat argument; Ear,
 * Heart, Hearts and Guild are bases onto which a small badge, a crack or a bar is laid. Base first
 * and addition last is the order these need, since later paint covers earlier paint. DoorIn and
 * DoorOut differ only in the colour and the flag they give DoorArrow.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Signs for players, guilds and what one does with them.</summary>
partial class Things
{
    public static void Person(Pen pen) => Pawn(pen, Hex(0x4F8FB8));

    /// <summary>A head and shoulders without a face.</summary>
    public static void Pawn(Pen pen, SKColor coat)
    {
        pen.Cel(Smooth((-36, 42), (-34, 14), (-16, 2), (16, 2), (34, 14), (36, 42), (0, 46)), coat, 5, 8);
        // The head follows the coat, so that it overlaps the shoulders; callers add stars and
        // crowns on top of both.
        pen.Cel(Blob(0, -18, 22, 23, 2, .02), Hex(0xF2BE92), 5, 7);
    }

    public static void People(Pen pen)
    {
        pen.At(-20, -4, 0, .66, .66, () => Pawn(pen, Hex(0x8A6AA8)));
        pen.At(22, -4, 0, .66, .66, () => Pawn(pen, Hex(0x4E9A3B)));
        // The front figure is larger, lower and drawn last, which sets it before the other two.
        pen.At(0, 10, 0, .78, .78, () => Pawn(pen, Hex(0xC2512E)));
    }

    public static void GuildMember(Pen pen) => Pawn(pen, Hex(0x4F7FA8));

    public static void GuildOfficer(Pen pen)
    {
        Pawn(pen, Hex(0x2F8A84));
        pen.At(0, 24, () => pen.Star(15, Gold, 4));
    }

    public static void GuildLeader(Pen pen)
    {
        Pawn(pen, Hex(0xA83A3A));
        // Crown's foot is at y 34 in its own frame, so here it lands at 34 * .46 - 38, about -22.
        // That is below the top of the head at -41, and the crown sits around the brow instead of
        // floating.
        pen.Sized(0, -38, .46, () => Crown(pen));
    }

    public static void Befriend(Pen pen)
    {
        Heart(pen);
        pen.Sized(24, 24, .44, () => Plus(pen));
    }

    public static void Unfriend(Pen pen)
    {
        Hearts(pen, Hex(0x9A8A86));
        // The crack runs from the notch of the heart, (0, -20), to just above its tip at (0, 42).
        // It must be moved along with the outline in Hearts.
        pen.Cord(11, 5, Cream, new Knot(0, -20), Sharp(-8, -6), Sharp(8, 8), Sharp(-4, 20), new Knot(2, 40));
    }

    public static void Ear(Pen pen)
    {
        pen.Cel(Smooth((-18, 30), (-24, -10), (-10, -40), (18, -40), (32, -16), (24, 8), (10, 18), (6, 38), (-8, 44)), Hex(0xF2BE92), 5, 8);
        pen.Stroke(Curve(false, (-8, -8), (0, -24), (16, -20), (16, -4), (4, 2), (0, 16)), 5, Hex(0xB86A4A));
    }

    public static void Ignore(Pen pen)
    {
        Ear(pen);
        pen.Strike();
    }

    /// <summary>A red bar across whatever was drawn before.</summary>
    static void Strike(this Pen pen)
    {
        using var bar = Curve(false, (-34, 34), (34, -34));
        pen.Cord(bar, 20, 11, Hex(0xD8432C));
    }

    public static void InviteToGuild(Pen pen)
    {
        Guild(pen);
        pen.Sized(26, 24, .46, () => Plus(pen));
    }

    public static void Boot(Pen pen)
    {
        pen.At(6, 4, -28, .9, .9, () => Boots(pen));
        // Three streaks behind the kick, getting shorter downwards: they span 16, 12 and 8 in x.
        foreach (int i in (ReadOnlySpan<int>)[0, 1, 2]) pen.Stroke(Curve(false, (26 + i * 6, -34 + i * 14), (42 + i * 2, -40 + i * 15)), 5, Ink);
    }

    public static void Doll(Pen pen)
    {
        var sack = Hex(0xE8CFA0);
        var straw = Hex(0xF0C850);
        // Post and foot are joined into one shape before painting, so no outline runs between
        // them.
        pen.Cel(RoundBox(-5, 26, 10, 18, 2) + RoundBox(-20, 40, 40, 8, 4), Wood, 4.2, 2);
        // The straw hands and, further down, the hair go on before the sack parts that hide their
        // roots. The hair ends at y -34, inside the head, which reaches up to -39.
        foreach (int side in Sides) pen.Cel(Puff(side * 34, 8, 9, 10, 2), straw, 4, 2);
        pen.Cel(Smooth((-30, 2), (0, -4), (30, 2), (28, 16), Sharp(18, 32), Sharp(-18, 32), (-28, 16)), sack, 5, 6);
        pen.Box(-17, 11, 12, 12, Sea);
        pen.Cel(Polygon(1, 0, (-8, -34), (-13, -47), (-4, -42), (0, -49), (4, -42), (13, -47), (8, -34)), straw, 3.6, 0);
        pen.Cel(Blob(0, -19, 21, 20, 3, .02), sack, 5, 6);
        pen.Dot(-8, -22, 6, 6, Sea);
        pen.Dot(8, -20, 4.5, 4.5, Brick);
        pen.Stroke(Curve(false, (-8, -10), (0, -7), (8, -10)), 3, Ink);
    }

    public static void Palm(Pen pen)
    {
        pen.Cel(Smooth((-44, 42), (-24, 30), (20, 28), (44, 42), (0, 47)), Hex(0xF0D48A), 4.6, 4);
        pen.Cel(Strip(13, 8, (-4, 36), (4, 8), (0, -18)), Hex(0xA8713C), 4.6, 4);
        // A leaf leaves the trunk's top at (0, -18), rises to lift halfway out and drops to its
        // tip, then returns lower down. For (38, -12, -28) it passes (19, -34), the tip and (17.1,
        // -20). Drawn after the trunk, the leaves cover its end.
        foreach (var (x, y, lift) in new[] { (-40, -8, -26), (-26, 14, -8), (38, -12, -28), (28, 14, -8), (4, -46, -30) })
            pen.Cel(Smooth(Sharp(0, -18), (x * .5, lift - 6), Sharp(x, y), (x * .45, lift + 8)), Hex(0x4E9A3B), 4.2, 4);
    }

    public static void BrokenChain(Pen pen)
    {
        pen.At(-22, 14, -45, 1, 1, () => pen.Cord(RoundBox(-22, -12, 40, 24, 12).Path, 17, 8, Steel));
        pen.At(22, -14, -45, 1, 1, () => pen.Cord(RoundBox(-18, -12, 40, 24, 12).Path, 17, 8, Steel));
        // A spark starts at 55 percent of its end point, so it points straight away from the
        // centre: (-22, -30) starts at (-12.1, -16.5).
        foreach (var (x, y) in new[] { (-22, -30), (-8, -36), (24, 30), (10, 36) }) pen.Stroke(Curve(false, (x * .55, y * .55), (x, y)), 5, Hex(0xD8432C));
    }

    public static void DoorIn(Pen pen) => DoorArrow(pen, Hex(0x8CCB4A), false);

    public static void DoorOut(Pen pen) => DoorArrow(pen, Hex(0xE0553A), true);

    static void DoorArrow(Pen pen, SKColor colour, bool leaves)
    {
        pen.Cel(Cut(.6, (-10, 44), (-10, -34, -6, 10), (38, -34, 0, 10), (38, 44)), Timber, 5, 7);
        pen.Fill(Cut(.4, (-2, 44), (-2, -24, -5, 8), (30, -24, 0, 8), (30, 44)), Hex(0x2A1620));
        // A negative x scale mirrors the arrow. Its tip is 42 * .62, about 26, from x -14: at 12
        // inside the opening when entering, at -40 outside when leaving.
        pen.At(-14, 8, 0, leaves ? -.62 : .62, .62,
            () => pen.Cel(Cut(.6, (-42, -12, 0, 4), (4, -12, 0, 3), (4, -32, 0, 4), (42, 0, 0, 5), (4, 32, 0, 4), (4, 12, 0, 3), (-42, 12, 0, 4)), colour, 6, 5));
    }

    public static void House(Pen pen)
    {
        pen.Cel(Cut(.8, (-30, 42), (-30, -4), (30, -4), (30, 42)), Plaster, 5, 7);
        // The roof follows the walls and covers their upper corners at (-30, -4) and (30, -4).
        pen.Cel(Cut(1, (-44, 2, 0, 5), (0, -42, 0, 6), (44, 2, 0, 5), (32, 6, 0, 4), (0, -22, 0, 4), (-32, 6, 0, 4)), Brick, 5, 6);
        pen.Cel(Cut(.5, (-10, 42), (-10, 16, -4, 6), (10, 16, 0, 6), (10, 42)), Timber, 4, 4);
    }

    public static void Globe(Pen pen)
    {
        pen.Cel(Blob(0, 0, 41, 41, 1, .008), Hex(0x4FA3C4), 5, 9);
        // The clip repeats the numbers of the sea's outline, so land that reaches past it, to x
        // -44 for instance, is cut at the globe's edge. Change both together.
        pen.Clip(Blob(0, 0, 41, 41, 1, .008), () =>
        {
            pen.Cel(Smooth((-44, -18), (-16, -34), (2, -24), (-8, -8), (-14, 12), (-34, 10)), Hex(0x8FB450), 3.4, 4);
            pen.Cel(Smooth((10, -6), (34, -16), (44, 4), (30, 28), (16, 20)), Hex(0x8FB450), 3.4, 4);
            pen.Cel(Smooth((-18, 24), (2, 22), (8, 38), (-10, 44)), Hex(0xC9A24A), 3.4, 3);
        });
        pen.Shine(-20, -22, 9, 5, -40);
    }
}

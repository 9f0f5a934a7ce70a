/*
 * Draws a press on the left, a jug on the right and a copper pipe between them, with an imp on a
 * ladder, all in one scaled group. Press and Jug each draw around their own foot and are moved
 * into place by Draw, so the pipe's ends must be matched to both by hand. The bottles stand
 * outside the group and keep their size.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A juice press. The hero goes in at the left; what was good in him is served at the right, with a straw.</summary>
sealed class SoulPress(Pen pen, int level) : Lair(pen, level)
{
    const int StrawFrom = 4, BottlesFrom = 7, UmbrellaFrom = 11;

    public override void Draw()
    {
        Shadow(0, 260);
        Pen.Sized(0, 0, Grown(.72, 1), () =>
        {
            Pen.At(-110, 0, Press);
            // Leaves the tub's right edge and ends at (96, -206). In the jug's frame, shifted by
            // 130, that is x = -34, where Jug starts its stream.
            Pen.Cord(22, 14, Copper, (-34, -34), (6, -40), (22, -90), (24, -190), (56, -222), (96, -206));
            Ball(22, -120, 19, Linen);
            Pen.Line(Scarlet, 4, (22, -120), (33, -130));
            Pen.At(130, 0, Jug);
            Ladder(-282, 4, 190, 40);
            (Manikin.Imp with { Front = (-30, -62), Back = (-20, -58), Stride = 15, IsShouting = true }).Draw(Pen, -258, -186, .95, true);
        });
        // Fills two columns from the floor up: bottle 2 has i % 2 = 0 and i / 2 = 1, so it stands
        // on bottle 0.
        for (int i = 0; i < (Level >= BottlesFrom ? Count(0, 3) : 0); i++) Pen.Thing(Things.Soul, 246 + i % 2 * 38, -24 - i / 2 * 50, 56);
    }

    void Press()
    {
        foreach (int side in Sides) Pole(24, Timber, (side * 104, 4), (side * 98, -214));
        Block(-12, -250, 12, -130, Steel);
        for (int y = -236; y < -134; y += 13) Pen.Line(Iron, 3.6, (-13, y + 5), (13, y));
        Pole(28, Timber.Light(.4), (-124, -202), (124, -204));
        Pole(12, FreshWood, (-122, -244), (84, -258));
        Ball(0, -252, 17, Iron);
        // One offset sets both place and tilt, so the boots differ: -8 gives x = 44 turned by 54,
        // 14 gives x = 66 turned by 76.
        foreach (int x in (ReadOnlySpan<int>)[-8, 14]) Pen.At(52 + x, -104, 62 + x, 1, 1, Boot);
        // The head goes between the plate and the tub, both painted after it, so it looks squeezed
        // from above and sunk in below.
        Pen.Sized(-44, -112, 1.15, () => (Manikin.Soldier with { IsShouting = true, Hat = Headgear.None }).DrawHead(Pen));
        Block(-78, -150, 78, -128, Iron.Light(.5));
        Pen.Planks(Face(-72, -94, 72, 0, 8), Timber, 7);
        foreach (int y in (ReadOnlySpan<int>)[-74, -20]) Pole(9, Iron.Light(.5), (-80, y), (0, y + 4), (80, y));
        foreach (int x in (ReadOnlySpan<int>)[-50, 4, 40]) Pen.Fill(Tube((x, -92, 6), (x + 1, -74, 3), (x, -60 + x * .2, 6)), SoulLight);
    }

    void Boot() => Cel(Cut((-9, 0), (-9, -48), (24, -50), (24, -36), (9, -32), (9, 0)), Steel, 3.4, 4);

    void Jug()
    {
        // One outline serves the ink, the gradient and the clip, so they cannot drift apart. Straw
        // and handle are painted before the gradient, which covers the parts that reach into the
        // glass.
        var glass = Cut((-78, -184, 0, 10), (78, -184, 0, 10), (62, 0, 0, 18), (-62, 0, 0, 18));
        Pen.Glow(0, -90, 190, SoulLight.Fade(.4));
        if (Level >= StrawFrom) Pen.Cord(15, 9, Scarlet, (20, -100), Sharp(52, -240), (98, -256));
        Pen.Cord(20, 12, SoulLight.Light(), (72, -152), (114, -134), (108, -72), (66, -52));
        Pen.Ink(glass, 5);
        Pen.GradientDown(glass, Sea.Light(), SoulLight, Sea);
        // The band is wider than the jug, and the clip trims it to the slanting sides.
        Pen.Clip(glass, () => Pen.Fill(Slab(-90, -190, 90, -160), Sea.Shade().Fade(.6)));
        foreach (var (x, y, size) in new[] { (-26, -116, 1.1), (28, -86, .9), (-14, -42, .8) }) Spirit(x, y, size);
        Pen.Fill(Brush(9, (-62, -160), (-58, -100), (-50, -30)), Linen.Fade(.7));
        Pen.Cord(9, 5, SoulLight, (-34, -204), (-30, -164));
        if (Level >= UmbrellaFrom) Pen.Thing(Things.Lemon, 76, -186, 56, 20);
    }

    void Spirit(double x, double y, double size) => Pen.Sized(x, y, size, () =>
    {
        Pen.Cel(Smooth((-20, 0), (-14, -20), (6, -24), (21, -6), (20, 14), Sharp(32, 30), (0, 24)), Linen.Mix(SoulLight, .2), 1.6, 4);
        foreach (int eye in (ReadOnlySpan<int>)[-8, 6]) Pen.Dot(eye, -6, 3, 4.4, Ink);
        Pen.Dot(-1, 7, 4, 5, Ink);
    });
}

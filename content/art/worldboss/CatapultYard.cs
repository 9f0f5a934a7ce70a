/*
 * Paints a yard with a town wall, a fence, a target, two wrecked catapults and piles of shot, in a
 * wide and a tall format. DrawYard serves both and works from the sky forwards, ending with a
 * gloom over everything. When the pen reaches beyond the picture, DrawMore first continues sky,
 * wall, fence and dust past its edges. Both share heights, colours and the numbering of the
 * boards, so that the pieces meet. Scatter comes from Dice with fixed indices, not from a running
 * sequence.
 */
using static KestroGames.Content.Forms;
using static KestroGames.Content.HalfRoom;

namespace KestroGames.Content;

/// <summary>
/// The engineer's yard under the town wall, with what came back of the catapults he lent: "catapultyard/wide" and "/portrait". The middle
/// of the right half is left quiet for his counter.
/// </summary>
[Draws("catapultyard")]
sealed class CatapultYard : ListedPainter
{
    /// <summary>
    /// Heights shared by yard and surroundings, with y growing downwards: battlements, then the
    /// tips of the fence, then the ground.
    /// </summary>
    const double WallTop = 330, FenceTop = 560, GroundTop = 860;

    static readonly SKColor Masonry = Hex(0xA89A94), Fence = Hex(0x9A6A40), Beam = Hex(0xB98548), Dust = Hex(0xC8A468), Boulder = Hex(0x8E8CA0);
    static readonly SKColor Straw = Hex(0xDDB052), Dusk = Hex(0x2A1838);
    /// <summary>
    /// The sky from top to bottom. The first colour also fills the space above the picture, and the
    /// last two show through the hole in the wall.
    /// </summary>
    static readonly SKColor[] Evening = [Hex(0x4A78B8), Hex(0xE8A890), Hex(0xFFE0A0)];

    public CatapultYard()
    {
        Add("wide", Wide, pen => DrawYard(pen, Wide));
        // Draws the yard at its full wide width and moves it so that its right edge meets that of
        // the portrait.
        Add("portrait", Tall, pen => pen.At(Tall.Width - Wide.Width, 0, () => DrawYard(pen, new(Wide.Width, Tall.Height))));
    }

    public override SKRect Further(ArtName name) => SiegeGrounds.Around;

    static void DrawYard(Pen pen, SKSizeI size)
    {
        // Goes first, so that the yard covers whatever reaches over its edges.
        if (SiegeGrounds.IsBeyond(pen)) DrawMore(pen, size);
        // Runs 20 below the top of the wall, which is painted over it, so no gap can open between
        // them.
        pen.GradientDown(RoundBox(0, 0, size.Width, WallTop + 20, 0), Evening);
        foreach (var (x, y, width) in new[] { (260, 130, 340), (1000, 90, 260), (1560, 150, 380) }) pen.Cloud(x, y, width, x);
        DrawWalls(pen, size.Width);
        pen.GradientDown(RoundBox(0, GroundTop, size.Width, size.Height - GroundTop, 0), Dust, Dust.Shade(1.2));
        pen.Overhang(0, GroundTop, size.Width, 80, .5);
        // Fifty flecks at least 60 below the wall's foot. Fleck 7, for example, is 14 + 2 * 12 =
        // 38 wide and 4 + 3 = 7 high.
        for (int i = 0; i < 50; i++)
            pen.Fill(Blob(Dice.At(i, 1) * size.Width, double.Lerp(GroundTop + 60, size.Height, Dice.At(i, 2)), 14 + i % 5 * 12, 4 + i % 4, i), Dust.Shade(1.6).Fade(.4));
        pen.At(1690, 880, 0, .6, .6, () => DrawTarget(pen));
        pen.At(520, 1060, () => DrawWreck(pen));
        // The same wreck, mirrored by the negative scale and smaller, so that it looks like
        // another one further off.
        pen.At(1310, 960, 0, -.62, .62, () => DrawWreck(pen));
        // Measured from the lower edge, so the piles stay in front in both formats.
        foreach (int x in (int[])[130, 2150]) pen.At(x, size.Height - 50, () => DrawShot(pen));
        pen.Gloom(1500, 600, 1700, Dusk, .6);
    }

    /// <summary>Wall, fence and dust beside the yard, and what lies above and below it.</summary>
    static void DrawMore(Pen pen, SKSizeI size)
    {
        const int Beside = SiegeGrounds.Beside, Beyond = SiegeGrounds.Beyond;
        int width = size.Width + 2 * Beside;
        // Must be the same haze as in DrawWalls, or the wall would change colour at the picture's
        // edge.
        var wall = pen.Haze(Masonry, .25);
        pen.Box(-Beside, -Beyond, width, Beyond, Evening[0]);
        foreach (var (x, y, cloud) in new[] { (500, -190, 320), (1250, -120, 240), (1900, -260, 380) }) pen.Cloud(x, y, cloud, x);
        // The shade in which the yard's ground gradient ends, so the two join without a step.
        pen.Box(-Beside, size.Height, width, Beyond, Dust.Shade(1.2));
        // Uses second indices 3 and 4, where the yard's flecks use 1 and 2, so the pattern is not
        // repeated.
        for (int i = 0; i < 40; i++)
            pen.Fill(Blob(Dice.At(i, 3) * width - Beside, size.Height + 20 + Dice.At(i, 4) * Beyond, 30 + i % 5 * 16, 8 + i % 4, i), Dust.Shade(1.9).Fade(.4));
        foreach (int left in (int[])[-Beside, size.Width])
        {
            pen.GradientDown(RoundBox(left, 0, Beside, WallTop + 20, 0), Evening);
            for (int x = left + 34; x < left + Beside; x += 190) pen.Cel(Board(x, WallTop - 70, 110, 90, 4), wall, 3, 12);
            pen.Box(left, WallTop, Beside, GroundTop - WallTop, wall);
            pen.Stones(new Surface((u, v) => new Knot(left + u * Beside, double.Lerp(GroundTop, WallTop, v)), 8), wall, 9, 2);
            pen.GradientDown(RoundBox(left, GroundTop, Beside, size.Height - GroundTop, 0), Dust, Dust.Shade(1.2));
            pen.Overhang(left, GroundTop, Beside, 80, .5);
        }
        // Continues the yard's numbering on both sides and leaves its own boards to DrawWalls.
        // Board -1 runs from -76 to -4, which keeps the usual gap of 4 before board 0.
        for (int i = -4; i * 76 < size.Width + Beside; i++)
            if (i < 0 || i * 76 > size.Width) DrawBoard(pen, i);
        // The yard's rail sinks from 700 on the left to 712 on the right, so each side rail takes
        // the height at its own end.
        pen.Baulk((-Beside - 20, 700), (0, 700), 34, Fence.Shade(.5));
        pen.Baulk((size.Width, 712), (size.Width + Beside + 20, 712), 34, Fence.Shade(.5));
    }

    /// <summary>The town wall, with a hole from a trial shot, and the yard's fence before it.</summary>
    static void DrawWalls(Pen pen, double width)
    {
        var wall = pen.Haze(Masonry, .25);
        for (int x = 20; x < width; x += 190) pen.Cel(Board(x, WallTop - 70, 110, 90, 4), wall, 3, 12);
        pen.Box(0, WallTop, width, GroundTop - WallTop, wall);
        // Here v is 0 at the ground and 1 at the top of the wall.
        pen.Stones(new Surface((u, v) => new Knot(u * width, double.Lerp(GroundTop, WallTop, v)), 4), wall, 9, 20);
        // Under the battlements, and as far as the wall can be seen.
        pen.Cel(RoundBox(-SiegeGrounds.Beside - 20, WallTop - 6, width + 2 * SiegeGrounds.Beside + 40, 22, 0), wall, 3, 5);
        // The hole ends near y = 500, above the fence, so the boards drawn later do not hide it.
        var breach = Blob(1290, 440, 70, 62, 3, .25, 11);
        pen.Ink(breach, 4);
        pen.GradientDown(breach, Evening[1], Evening[2]);
        pen.Band(breach, 14, 10, wall.Shade(1.6));
        for (int i = 0; i * 76 < width; i++) DrawBoard(pen, i);
        pen.Baulk((-20, 700), (width + 20, 712), 34, Fence.Shade(.5));
    }

    /// <summary>
    /// Height and tint depend on the number alone, so a board looks the same whenever it is drawn.
    /// </summary>
    static void DrawBoard(Pen pen, int number)
    {
        double x = number * 76;
        double top = FenceTop + Dice.SwingAt(4, number) * 26;
        var colour = Fence.Times(.85 + .25 * Dice.At(5, number));
        // A board 72 wide with its tip in the middle, 30 above the shoulders. It reaches 6 below
        // GroundTop, and the yard's ground, painted later, covers that end.
        pen.Cel(Polygon(number, 2, (x, top + 30), (x + 36, top), (x + 72, top + 30), (x + 72, GroundTop + 6), (x, GroundTop + 6)), colour, 4, 10);
    }

    /// <summary>Hit everywhere but in the middle.</summary>
    static void DrawTarget(Pen pen)
    {
        // Measured from the foot of the stand, which is the origin. At the scale of .6 used in
        // DrawYard the centre comes to 880 - 492 = 388.
        const double Middle = -820;
        pen.Footprint(0, 0, 170);
        foreach (int side in Sides) pen.Baulk((side * 40, Middle), (side * 150, 0), 36, Beam);
        var face = Disc(0, Middle, 210) - Blob(176, Middle - 130, 74, 68, 2, .2);
        pen.Cel(face, Straw, 6, 18);
        pen.Clip(face, () =>
        {
            // Radii 178, 141, 104, 67 and 30. Even rings are red, which makes the innermost one
            // red too.
            for (int ring = 0; ring < 5; ring++) pen.Cel(Disc(0, Middle, 178 - ring * 37), ring % 2 == 0 ? Brick : Paper, 3, 5);
            // The holes lie about 136 and 149 from the centre and are some 40 wide each way, so
            // the middle stays whole.
            foreach (var (x, y) in new[] { (96, 96), (-50, -140) }) pen.Cel(Blob(x, Middle + y, 40, 34, x, .2), Straw.Shade(1.8), 4, 12);
        });
        // Outside the clip, so that the boulder stuck in the target is not cut by its edge.
        pen.Cel(Blob(-128, Middle + 60, 56, 52, 5, .1), Boulder, 5, 14);
    }

    /// <summary>A catapult as they are given back: one wheel off, the arm snapped and bandaged.</summary>
    static void DrawWreck(Pen pen)
    {
        pen.Footprint(0, 0, 300);
        pen.Baulk((-30, -110), (40, -360), 44, Beam.Shade(.6));
        pen.Baulk((170, -60), (40, -360), 44, Beam.Shade(.4));
        pen.Baulk((110, -110), (-130, -520), 40, Beam);
        // Starts where the lower half of the arm ends but heads down to the left: that corner is
        // the break, and the three strips of paper below are laid across it.
        pen.Baulk((-130, -520), (-300, -400), 36, Beam);
        // Only what lies below the disc's centre is kept, which makes a bowl.
        pen.Cel(Disc(-330, -384, 66) & RoundBox(-400, -384, 140, 80, 0), Iron, 5, 12);
        for (int turn = -1; turn <= 1; turn++) pen.At(-134 + turn * 16, -514, turn * 36, 1, 1, () => pen.Cel(Board(-13, -36, 26, 72), Paper, 3.4, 4));
        pen.Baulk((-290, -130), (280, -30), 60, Beam);
        pen.TwistedRope(10, (40, -350), (130, -300), (220, -130), (330, -10), (400, 10));
        pen.At(-190, -90, () => DrawWheel(pen));
        // Squeezed to .36 of its height, the same wheel lies flat on the ground.
        pen.At(210, 50, 0, 1.1, .36, () => DrawWheel(pen));
    }

    static void DrawWheel(Pen pen)
    {
        // Three bars through the centre make six spokes. They reach 80 out, so the rim from 68 to
        // 94 hides their ends, and the stud hides the crossing.
        for (int spoke = 0; spoke < 3; spoke++) pen.At(0, 0, spoke * 60 + 14, 1, 1, () => pen.Cel(Board(-80, -9, 160, 18), Beam, 4, 4));
        pen.Cel(Disc(0, 0, 94) - Disc(0, 0, 68), Fence, 5, 8);
        pen.Stud(0, 0, 20, Iron);
    }

    static void DrawShot(Pen pen)
    {
        pen.Footprint(0, 0, 170);
        // One, two and three boulders, listed from the top down so that each row overlaps the one
        // above. The sum x + y differs for all six, which varies their shapes.
        foreach (var (x, y) in new[] { (0, -250), (-58, -156), (58, -156), (-116, -56), (0, -56), (116, -56) }) pen.Cel(Blob(x, y, 62, 60, x + y, .05), Boulder, 6, 16);
    }
}

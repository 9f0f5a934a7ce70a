/*
 * Draws the pictures of the character sheet. The constructor registers each name with its size and
 * painter, and with a border or overflow where one is needed. AddWindow makes two pictures of one
 * size that belong over each other: the land, and a wall whose golden frame is left open above it.
 * Both take the same wallTop, so the land runs on behind the masonry. The remaining painters use
 * fixed numbers that fit their registered size, so size and drawing must change together.
 */
using static KestroGames.Content.Forms;
using static KestroGames.Content.HalfRoom;

namespace KestroGames.Content;

/// <summary>
/// The character sheet's own pictures: "sheet/view" is the land behind the face and "sheet/parapet" the wall and frame before it, each also with
/// "/portrait". "sheet/potionholder" holds one potion, "sheet/ropes" a hanging tab. "sheet/gilding" is a golden rim of any size, "sheet/mirror" a mirror.
/// </summary>
[Draws("sheet")]
sealed class SheetParts : ListedPainter
{
    const int GildingSize = 144, GildingCorner = 44;

    static readonly SKColor Masonry = Hex(0xB8A88E), Meadow = Hex(0x8AB34B), FarMeadow = Hex(0xB4C95E), Road = Hex(0xE8D29C), Strap = Hex(0x8A5230);
    /// <summary>
    /// Runs from top to bottom. DrawMirror takes entries 1 and 2 by index, so a colour put in
    /// before them changes the mirror too.
    /// </summary>
    static readonly SKColor[] Sky = [Hex(0x3F93CF), Hex(0x86C3E4), Hex(0xD3E9DF), Hex(0xFFE7B5)];

    public SheetParts()
    {
        AddWindow("", new(706, 616), wallHeight: 130);
        AddWindow("/portrait", new(738, 804), wallHeight: 180);
        Add("potionholder", new(140, 132), DrawPotionHolder);
        Add("gilding", new(GildingSize, GildingSize), DrawGilding, border: AllRound(GildingCorner));
        Add("noframe", new(140, 140), DrawMissingFrame);
        Add("mirror", new(300, 340), DrawMirror);
        Add("ropes", new(120, 50), DrawRopes);
    }

    void AddWindow(string layout, SKSizeI size, int wallHeight)
    {
        int wallTop = size.Height - wallHeight;
        // The corner radius 26 is also that of the frame in DrawParapet, whose line covers this
        // cut edge; change both together.
        Add($"view{layout}", size, pen => pen.Clip(RoundBox(0, 0, size.Width, size.Height, 26), () => DrawView(pen, size.Width, wallTop)));
        Add($"parapet{layout}", size, pen => DrawParapet(pen, size.Width, size.Height, wallTop), overflow: AllRound(14));
    }

    static void DrawView(Pen pen, double width, double foot)
    {
        // Painted from far to near, each layer over the last. The sky can stop at foot - 90
        // because the far hills start around foot - 112 and hide its lower edge. Hills and road go
        // on below foot, where the wall stands before them.
        pen.GradientDown(RoundBox(0, 0, width, foot - 90, 0), Sky);
        for (int ray = 0; ray < 12; ray++)
            pen.At(width / 2, foot - 210, ray * 30 + 8, 1, 1, () => pen.Fill(Polygon(1, 0, (0, 0), (600, -70), (600, 70)), Glint.Fade(.13)));
        pen.Glow(width / 2, foot - 230, 330, Warm.Fade(.7), 1, SKBlendMode.SrcOver);
        pen.Cloud(96, foot - 300, 190, 4);
        pen.Cloud(width - 70, foot - 330, 160, 9);
        pen.Mountain(width - 90, foot - 100, 330, 190, 3);
        pen.Mountain(190, foot - 100, 320, 130, 6, .5);
        pen.Hill(Ridge(width, foot - 112, 16, 2, 240, foot + 40), FarMeadow, .3);
        pen.Fill(Blob(70, foot - 96, 150, 62, 2), pen.Haze(Meadow, .2));
        pen.At(84, foot - 148, () => DrawCastle(pen));
        pen.Hill(Ridge(width, foot - 56, 14, 5, 260, foot + 40), Meadow, .05);
        // The road starts where the castle stands, at 84 and foot - 148, so the two must move
        // together. It widens from 8 to 46 as it comes nearer.
        pen.Fill(Strip(8, 46, (84, foot - 148), (56, foot - 112), (104, foot - 74), (50, foot + 6)), Road);
        pen.Pine(width - 34, foot + 10, .9, 3);
        pen.Pine(width - 96, foot - 14, .55, 5);
        pen.At(150, foot - 392, () => DrawFarDragon(pen));
    }

    static void DrawCastle(Pen pen)
    {
        var wall = pen.Haze(Plaster, .15);
        pen.Box(-40, -34, 80, 38, wall.Shade(.4));
        // The castle's foot is at 0 and up is negative: the tower of 54 has its top at -54, the
        // tip of its roof at -88 and its window from -44 to -34. The middle tower comes last and
        // so stands in front.
        foreach (var (x, height) in new[] { (-42, 54), (42, 48), (0, 80) })
        {
            pen.Box(x - 13, -height, 26, height + 4, wall);
            pen.Box(x + 4, -height, 9, height + 4, wall.Shade(.7));
            pen.Fill(Polygon(x, .5, (x - 18, -height, 3, 1), (x, -height - 34, 3, 1), (x + 18, -height, 0, 1)), pen.Haze(Brick, .15));
            pen.Box(x - 5, 10 - height, 5, 10, Slate);
        }
        pen.Fill(RoundBox(-7, -16, 14, 22, 7), Slate);
    }

    /// <summary>On its way home with the shopping: a sheep.</summary>
    public static void DrawFarDragon(Pen pen)
    {
        var hide = pen.Haze(Brick, .2);
        pen.Fill(Puff(2, 24, 13, 9, 2), Glint);
        pen.Dot(-12, 24, 4, 4, Slate);
        pen.Fill(Tube((-40, -8, 4), (-28, -8, 5), (-16, 0, 4), (2, 4, 9), (26, 2, 4), (46, -8, 1)), hide);
        pen.Fill(Smooth(Sharp(-8, 0), (-4, -24), Sharp(14, -42), (16, -24), Sharp(30, -22), Sharp(12, 2)), hide.Shade(.4));
        pen.Line(hide, 3, (2, 8), (2, 18));
    }

    static void DrawParapet(Pen pen, double width, double height, double top)
    {
        var frame = RoundBox(0, 0, width, height, 26);
        pen.Clip(frame, () =>
        {
            pen.Box(0, top, width, height - top, Masonry.Shade(1.2));
            // Maps the unit square onto the wall: in the first window v = 0 is the bottom, 616,
            // and v = 1 is top + 16 = 502. The board drawn later reaches down to 506 and covers
            // the upper edge of the stones.
            pen.Stones(new Surface((u, v) => new Knot(u * width, double.Lerp(height, top + 16, v)), 4), Masonry, 3, 8, all: true);
            pen.Overhang(0, top + 16, width, 40, .4);
            pen.Cel(Board(-10, top - 8, width + 20, 28), Masonry.Light(.6), 4.5, 6);
            var cloth = Polygon(2, 1, (width * .25, top - 12), (width * .75, top - 12), (width * .75, height - 26),
                (width / 2, height - 8), (width * .25, height - 26));
            pen.WallShadow(cloth, 7);
            pen.Cel(cloth, Sea.Shade(.3), 4.5, 8);
            pen.Clip(cloth, () => DrawBrocade(pen, cloth.Bounds));
            // Scaling by .95 and .86 pulls the seam towards 0, 0, and the shift puts its centre
            // back: 353 * .95 + 17.65 = 353 across, and likewise downwards, but 1 higher.
            pen.Seam(cloth.Moved(width / 2 * .05, (top + height) / 2 * .14 - 1, 0, .95, .86).Path, Gold, 2.6);
            pen.At(width / 2, height - 102, () => DrawEmbroidery(pen));
        });
        // Drawn outside the clip to keep the outer half of the line, which reaches 9.5 beyond the
        // edge, within the overflow of 14. Each stroke is narrower than the one before and leaves
        // a border of it.
        pen.Stroke(frame, 19, Ink);
        pen.Stroke(frame, 12, DarkGold);
        pen.At(-1, -1.5, () => pen.Stroke(frame, 6, Gold.Light(.6)));
    }

    static void DrawBrocade(Pen pen, SKRect area)
    {
        const int Step = 22;
        // Odd rows start 22 further in, halfway between the diamonds of an even row, which stand
        // 44 apart. Diamonds run over the edges of the area, so the caller must clip.
        for (int row = 0; row < area.Height / Step; row++)
            for (double x = area.Left + row % 2 * Step; x < area.Right; x += 2 * Step)
                pen.At(x, area.Top + row * Step, () => pen.Fill(Polygon(1, 0, (0, -13), (11, 0), (0, 13), (-11, 0)), Sea.Shade(1.2).Fade(.45)));
    }

    /// <summary>Needle and thread, for the doll: on everybody else's cloth the level bar covers them.</summary>
    static void DrawEmbroidery(Pen pen)
    {
        pen.Seam(Curve(false, (-130, 12), (-90, -8), (-50, 14), (-10, -6), (40, 12), (72, 4)), Gold.Light(1), 3.4);
        pen.Cel(Brush(9, (66, 6), (100, -2), (138, -12)), Steel, 2, 0);
    }

    static void DrawPotionHolder(Pen pen)
    {
        var patch = Polygon(2, 1, (6, 6, 0, 16), (132, 6, 0, 16), (132, 124, 0, 30), (6, 124, 0, 30));
        pen.Cel(patch, Strap, 3.6, 6);
        pen.Seam(RoundBox(15, 15, 108, 100, 16).Path, Hemp, 2.4);
        // Belly and neck overlap between 43 and 56 and are joined before filling, so the bottle is
        // one shape.
        pen.Fill(Disc(69, 72, 29) + RoundBox(59, 26, 20, 30, 4), Strap.Shade(1.2));
    }

    static void DrawGilding(Pen pen)
    {
        // The widest line is 14 across and centred 7 in, so it fills 0 to 14 and needs no
        // overflow. The studs, 11 round and centred 13 in, end at 24, well inside the 44 of
        // GildingCorner, so the border holds them whole.
        const int inset = 7, far = GildingSize - inset;
        var rim = RoundBox(inset, inset, far - inset, far - inset, 14);
        pen.Stroke(rim, 14, Ink);
        pen.Stroke(rim, 9, DarkGold);
        pen.At(-.8, -1.2, () => pen.Stroke(rim, 5, Gold.Light(.8)));
        foreach (var (x, y) in new[] { (13, 13), (far - 6, 13), (13, far - 6), (far - 6, far - 6) })
        {
            pen.Cel(Disc(x, y, 11), Gold, 2.4, 3);
            pen.Stud(x, y, 5, Brick);
        }
    }

    /// <summary>The pale patch and the nail that a picture leaves on a wall.</summary>
    static void DrawMissingFrame(Pen pen)
    {
        pen.Fill(RoundBox(12, 12, 116, 116, 8), Road.Fade(.55));
        pen.Seam(RoundBox(12, 12, 116, 116, 8).Path, Ink, 5);
        pen.Stud(70, 42, 10, Iron.Light(1));
    }

    /// <summary>A standing mirror that has cracked at somebody's sight, and been mended with a plaster.</summary>
    static void DrawMirror(Pen pen)
    {
        pen.Cel(Board(70, 302, 160, 26), Strap, 4, 6);
        foreach (int side in Sides)
        {
            pen.Cel(Tube((150 + side * 30, 306, 9), (150 + side * 100, 262, 8), (150 + side * 120, 150, 7)), Strap, 4, 5);
            pen.Stud(150 + side * 116, 146, 11, Brass);
        }
        pen.Cel(RoundBox(44, 12, 212, 268, 106), Gold, 4.5, 8);
        // Lies 18 inside the golden frame, and its radius is 18 less as well, 106 - 18 = 88, which
        // keeps the gold evenly wide round the curve.
        var glass = RoundBox(62, 30, 176, 232, 88);
        pen.GradientDown(glass, Sky[1], Sky[2]);
        pen.Clip(glass, () =>
        {
            pen.Line(Glint.Fade(.7), 26, (60, 150), (170, 20));
            pen.Line(Glint.Fade(.7), 9, (60, 196), (206, 24));
            // Begins and ends just outside the glass, at 240 across and 264 down, so that the clip
            // carries the crack right to the edge.
            pen.Line(Slate, 3, (240, 130), (196, 164), (204, 186), (156, 214), (150, 264));
        });
        pen.Stroke(glass, 4, Ink);
        pen.At(186, 194, 42, 1, 1, () =>
        {
            pen.Cel(RoundBox(-36, -12, 72, 24, 10), Road, 2.6, 3);
            pen.Box(-11, -8, 22, 16, Road.Shade(.6));
        });
    }

    static void DrawRopes(Pen pen)
    {
        foreach (int side in Sides)
        {
            pen.TwistedRope(6, (60 + side * 8, 6), (60 + side * 44, 44));
            pen.Stud(60 + side * 44, 43, 4, Brass);
        }
        // Comes last, to sit over the ropes where their upper ends draw together.
        pen.Stud(60, 9, 7, Iron.Light(1));
    }
}

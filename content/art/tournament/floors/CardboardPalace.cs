/*
 * Paints a stage palace of cardboard. Room builds it from the back: brick wall, painted sheet,
 * hills, sun and clouds on strings, then the towers and the tape. Middle and Wings set out guards,
 * boxes and trees. Most pieces go through Flat, which gives them the thickness of card, and
 * TapeStrip is laid over joints after the pieces that it seems to hold.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A palace of taped cardboard under a sun on a string.</summary>
sealed class CardboardPalace(Pen pen) : HotelFloor(pen)
{
    static readonly SKColor Card = Hex(0xD0A068), Tape = Hex(0xF4E2A8), PaintedSky = Hex(0x7AB8E0), Backstage = Hex(0x54465A), Roof = Hex(0xD85A4A);

    protected override SKColor Light => Hex(0xFFE8B8);

    protected override void Room()
    {
        Bricks(Backstage);
        Boards(Hex(0x9A6A44));
        var sheet = Smooth(Sharp(-760, 30), (-380, 64), Sharp(0, 24), (240, 60), Sharp(420, 40), Sharp(740, 380), Sharp(750, Floor), Sharp(-750, Floor));
        Pen.Cel(sheet, PaintedSky, 5, 10);
        // The sheet's loose corner, folded over. It shares the points (420, 40) and (740, 380)
        // with the sheet's slanting edge, so move them together.
        Angular(Linen.Shade(.6), (420, 40), (740, 380), (470, 330));
        Flat(Smooth(Sharp(-740, Floor), (-600, 620), (-300, 690), (200, 660), (560, 600), Sharp(740, Floor)), Leaf.Light(.5));
        At(-400, 200, PaperSun);
        foreach (var (x, y) in new[] { (250, 130), (-620, 400), (520, 440) })
        {
            Mark(Ink, 3, (x, 0), (x, y));
            Flat(Puff(x, y, 100, 46, x, 8, .6), Linen);
        }
        // Side towers, wall and middle tower are painted in this order, so that each covers the
        // one behind. They end alike at Floor + 10, below the sheet's lower edge.
        BothSides(() => Tower(270, 400, 150));
        Flat(Rectangle(-230, 480, 460, Floor - 470));
        Tower(0, 240, 190);
        Pen.Stroke(Archway(0, 600, 170, Floor), 8, Ink.Fade(.7));
        foreach (var (x, y, turn) in new[] { (-200, 520, 20), (210, 640, -14), (50, 240, 70), (-290, 400, 80) }) At(x, y, turn, 1, TapeStrip);
    }

    protected override void Middle()
    {
        Put(-440, 1000, 1, Sentry, 110);
        Put(440, 1000, 1, Box);
    }

    protected override void Wings()
    {
        Pair(900, 960, 1.2, PaperTree);
        Put(-1130, 1340, 1.6, Box);
        Put(1130, 1380, 1.4, Sentry, 110);
    }

    /// <summary>
    /// The shape is painted twice: first darker and moved by (11, 3) as the cut edge, then as the
    /// face on top. Without a paint the face is bare card.
    /// </summary>
    void Flat(Shape shape, SKColor? paint = null)
    {
        Pen.Cel(shape.Moved(11, 3), Card.Shade(1), 4.5, 0);
        Pen.Cel(shape, paint ?? Card, 2.4, 5);
    }

    void TapeStrip() => Pen.Fill(Polygon(2, 2, (-54, -15), (54, -15), (48, 0), (54, 15), (-54, 15), (-48, 0)), Tape.Fade(.9));

    /// <summary>
    /// The turn follows from the place: a tower at x = 270 leans by 3 degrees, the one at x = 0
    /// stands straight. Within the action y = 0 is the top of the wall, so the height is worked out
    /// from Floor.
    /// </summary>
    void Tower(double x, double top, double width) => At(x, top, x / 90, 1, () =>
    {
        Flat(Rectangle(-width / 2, 0, width, Floor - top + 10));
        Flat(Polygon(3, 3, (-width * .66, 6), (0, -width * .95), (width * .66, 6)), Roof);
        Pen.Stroke(Archway(0, 50, 50, 130), 7, Ink.Fade(.7));
        for (int i = 0; i < 5; i++) Pen.Stroke(Rectangle(-56 + i % 2 * 54, 170 + i * 50, 54, 28), 4, Ink.Fade(.4));
    });

    void PaperSun()
    {
        // The string is 210 long and the sun hangs at y = 200, so it leaves through the top of the
        // picture.
        Mark(Ink, 4, (0, -210), (0, 0));
        for (int i = 0; i < 10; i++) At(0, 0, i * 36, 1, () => Angular(Hex(0xF0902E), (66, -22), (122, 0), (66, 22)));
        Flat(Blob(0, 0, 76, 76), Gold);
        foreach (int side in Sides) Pen.Dot(side * 26, -14, 8, 11, Ink);
        Mark(Ink, 6, (-38, 20), (0, 44), (38, 20));
    }

    /// <summary>A cut-out guard. Whoever holds it up has forgotten his tail.</summary>
    void Sentry()
    {
        // The tail is painted first, so that the board hides its root.
        Rod(Hex(0xF0703E), 13, (40, -90), (110, -70), (140, -120), (124, -170));
        Angular(Hex(0xF0703E), (100, -160), (116, -212), (150, -172));
        Flat(Polygon(4, 2, (-60, 0), (-56, -150), (-90, -160), (-76, -300), (76, -300), (90, -160), (56, -150), (60, 0), (10, 0), (0, -110), (-10, 0)));
        Pen.Fill(Rectangle(-52, -290, 104, 140), Roof);
        At(0, -224, () => Pen.Star(36, Gold, 3));
        Rod(LightOak, 9, (-84, -4), (-92, -470));
        Flat(Polygon(2, 1, (-94, -550), (-70, -470), (-116, -470)), Steel);
        Flat(Smooth(Sharp(-6, -436), (-4, -500), (50, -520), Sharp(92, -470), (40, -470)), Roof);
        Flat(Archway(0, -440, 124, -296), Steel);
        Pen.Fill(RoundBox(-48, -386, 96, 44, 14), Gloom);
        GoggleEyes(0, -364, 15, 1);
        // This strip covers the joint between the helmet, which ends at -296, and the body, which
        // starts at -300.
        At(0, -296, -8, 1, TapeStrip);
    }

    /// <summary>This side up.</summary>
    void Box()
    {
        // Side, lid and front share their corners. The depth is a shift of (50, -36), which takes
        // (70, -170) to (120, -206); a new size has to be carried through all three.
        Angular(Card.Shade(.7), (70, -170), (120, -206), (120, -36), (70, 0));
        Angular(Card.Light(.8), (-110, -170), (-60, -206), (120, -206), (70, -170));
        Block(-110, -170, 180, 170, Card, 3);
        // The shafts start at y = -136 and the tips lie at -34, so both arrows point down.
        foreach (int x in (int[])[-56, 14])
            Pen.Fill(Polygon(1, 1, (x - 9, -136), (x + 9, -136), (x + 9, -76), (x + 27, -76), (x, -34), (x - 27, -76), (x - 9, -76)), Velvet);
        Flat(Polygon(2, 2, (-54, -190), (-66, -280), (-26, -240), (4, -296), (32, -240), (72, -280), (60, -190)), Gold);
    }

    void PaperTree()
    {
        Rod(LightOak, 12, (0, -260), (130, -6));
        Flat(Rectangle(-26, -260, 52, 260));
        Flat(Blob(0, -370, 140, 150, 4, .16, 13), Leaf);
        At(0, -230, 10, 1, TapeStrip);
    }
}

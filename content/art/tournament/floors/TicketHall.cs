/*
 * Paints a waiting room with a number board over an endless row of rooms, and skeletons on benches
 * in front of it. Room lays the wall and floor before the doorway and the board, and
 * HotelFloor.Draw then calls Middle and, for a wide picture, Wings. Guest builds a whole sitter
 * from a number, a hat and a length of beard, so the guests differ only in what is handed to it.
 * Bench serves both the sitters and the far rooms.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Number 3 is being served. The guest on the bench holds 9814.</summary>
sealed class TicketHall(Pen pen) : HotelFloor(pen)
{
    static readonly SKColor Paint = Hex(0x6E9484), Lino = Hex(0xA8B098), Digit = Hex(0xFF6A3A), Beard = Hex(0xD8DCE0), Withered = Hex(0x9A8A42);

    protected override SKColor Light => Hex(0xE4F0C8);

    protected override void Room()
    {
        Wallpaper(WallArea, Paint);
        Panelling(Reach, 620, Floor, Paint.Shade(.8));
        Tiles(Lino, Paint.Shade(.6));
        // The tiles must come first, since Enfilade spills light over the floor. It calls the
        // furniture once for each of its five rooms, already scaled, so one pair of benches fills
        // them all.
        Enfilade(Paint, Lino, () => BothSides(() => At(360, 900, 0, .8, Bench)));
        BothSides(() => Chain(150, -10, 130, Iron));
        Block(-230, 110, 460, 190, Iron, 22, 6);
        for (int i = 0; i < 4; i++)
        {
            // Four coffers, 96 wide at steps of 104, fill -204 to 204 on a board from -230 to 230.
            // Only the last digit is lit, so the board reads 0003.
            Coffer(-204 + i * 104, 134, 96, 142, Gloom);
            Pen.Glow(-156 + i * 104, 205, 90, Digit.Fade(i == 3 ? .7 : .2));
            Pen.Text(i == 3 ? "3" : "0", -156 + i * 104, 246, 120, i == 3 ? Digit.Light(1.6) : Digit.Shade(.6));
        }
        At(-226, 298, 0, .9, Cobweb);
    }

    protected override void Middle()
    {
        Put(-440, 980, 1, () => Guest("9814", Bowler, 200));
        Put(440, 990, 1, Dispenser, 90);
    }

    protected override void Wings()
    {
        BothSides(() => At(820, 330, HandlessClock));
        BothSides(() => WallLamp(1120, 400, Light));
        Put(-830, 980, 1, () => Guest("9815", Bonnet, 0));
        Put(850, 980, 1, () => Guest("4", Helmet, 310));
        Pair(1150, 1330, 1.7, DeadPalm, 70);
    }

    void Bench()
    {
        BothSides(() => Block(100, -250, 20, 250, Iron));
        foreach (int y in (int[])[-250, -200]) Block(-140, y, 280, 36, Oak);
        Block(-150, -124, 300, 30, LightOak);
    }

    void Guest(string number, Action hat, double beard)
    {
        Bench();
        BothSides(() =>
        {
            Rod(Bone, 13, (20, -136), (46, -116), (38, -14));
            Disc(48, -8, 28, 13, Bone);
        });
        Rod(Bone, 12, (0, -130), (0, -280));
        for (int i = 0; i < 4; i++) Rod(Bone, 10, (-48 + i * 5, -240 + i * 24), (0, -254 + i * 24), (48 - i * 5, -240 + i * 24));
        Rod(Bone, 11, (-50, -256), (-84, -190), (-48, -136));
        Rod(Bone, 11, (50, -256), (96, -224), (108, -290));
        At(0, -318, -12, 1, () =>
        {
            // A beard of zero leaves the chin bare. The beard goes under jaw and skull, and a
            // length of 310 ends just above the floor, which is 318 below the head. Its sides bend
            // at .55 of the length, so below about 55 they would rise above its own top edge.
            if (beard > 0) Rounded(Beard, Sharp(-36, 30), Sharp(36, 30), (26, beard * .55), Sharp(-20, beard), (-28, beard * .55));
            Block(-28, 16, 56, 32, Bone, 10);
            Disc(0, -12, 54, 48, Bone);
            foreach (int side in Sides) Pen.Dot(side * 21, -4, 14, 16, Ink);
            Pen.Fill(Polygon(1, 0, (0, 12), (8, 27), (-8, 27)), Ink);
            for (int i = -1; i <= 1; i++) Mark(Ink, 2.5, (i * 13, 36), (i * 13, 46));
            // The hat is drawn in the tilted frame of the head, where the top of the skull is at
            // -60, so a new hat has to be built around that height.
            hat();
        });
        At(112, -322, 10, 1, () =>
        {
            Block(-52, -28, 104, 56, Linen, 3, 3.5);
            Pen.Text(number, 0, 13, 36, Velvet);
        });
    }

    void Bowler()
    {
        Block(-42, -96, 84, 52, Iron, 22);
        Block(-64, -54, 128, 14, Iron);
    }

    void Bonnet()
    {
        Disc(0, -50, 92, 18, Velvet.Light(.6));
        Rounded(Velvet.Light(.6), Sharp(-46, -54), (0, -96), Sharp(46, -54));
        Rod(Withered, 4, (20, -70), (44, -130), (80, -120), (92, -86));
        Ball(94, -78, 13, Gold, 3);
    }

    void Helmet()
    {
        BothSides(() => Pen.Cel(Tube((40, -56, 14), (74, -76, 10), (78, -118, 2)), Bone, 4));
        Rounded(Steel, Sharp(-58, -34), (-40, -76), (0, -90), (40, -76), Sharp(58, -34));
    }

    /// <summary>Tickets that hang together along a curve.</summary>
    void Tickets(params ReadOnlySpan<Knot> knots)
    {
        const int Length = 40;
        // Going by the length of the path, not by its knots, lets tickets centred every 40 meet
        // edge to edge. The last may overhang the end by up to 20. The knots are a span, which the
        // lambda below could not capture, so it uses only the measured point and tangent.
        using var walk = new SKPathMeasure(Curve(false, knots), false);
        for (int way = 0; way < walk.Length; way += Length)
        {
            walk.GetPositionAndTangent(way, out var point, out var tangent);
            At(point.X, point.Y, double.RadiansToDegrees(Math.Atan2(tangent.Y, tangent.X)), 1, () =>
            {
                Block(-Length / 2.0, -17, Length, 34, Linen, 3, 3);
                Pen.Box(-4, -9, 8, 18, Velvet);
            });
        }
    }

    void Dispenser()
    {
        Disc(0, -8, 66, 16, Iron);
        Rod(Steel, 16, (0, -14), (0, -300));
        Tickets((-70, -326), (-104, -270), (-84, -180), (-96, -90), (-50, 6), (40, 36), (110, 30));
        Rounded(Velvet, Sharp(-88, -338), (-60, -410), (10, -436), (72, -380), (50, -304), (-20, -290), Sharp(-82, -312));
        Ball(4, -364, 34, Linen);
        Pen.Text("?", 4, -346, 50, Velvet);
    }

    void HandlessClock()
    {
        Ball(0, 0, 130, DarkOak, 6);
        Ball(0, 0, 108, Linen);
        for (int i = 0; i < 12; i++) Mark(Ink, 6, Around(0, 0, 82, i * 30), Around(0, 0, 96, i * 30));
        Pen.Dot(0, 0, 9, 9, Ink);
        // Both hands lie at the foot of the face. Their farthest end is about 100 from the middle,
        // inside the face's radius of 108.
        Rod(Iron, 5, (-54, 78), (40, 92));
        Rod(Iron, 5, (-14, 96), (52, 68));
    }

    void DeadPalm()
    {
        foreach (int lean in (int[])[-90, 70, -40, 100])
            Pen.Cel(Tube((0, -90, 4), (lean * .4, -250 + lean * .3, 9), (lean, -200, 16), (lean * 1.1, -130, 2)), Withered, 3);
        // The pot comes last, since the fronds start at -90, below its rim at -100.
        Angular(Brick, (-52, -100), (52, -100), (36, 0), (-36, 0));
    }

    void Cobweb()
    {
        for (int i = 0; i < 4; i++) Mark(Linen, 2.5, (0, 0), Around(0, 0, 130, i * 30));
        // Each thread sags toward the hub: halfway between two spokes the outer ring is at 99
        // instead of 114.
        for (int ring = 1; ring < 4; ring++)
            for (int i = 0; i < 3; i++)
                Mark(Linen, 2.5, Around(0, 0, ring * 38, i * 30), Around(0, 0, ring * 33, i * 30 + 15), Around(0, 0, ring * 38, i * 30 + 30));
    }
}

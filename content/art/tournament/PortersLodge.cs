/*
 * Paints the furniture of the ranking screen: the wall with its desk, the key board and keys, the
 * cart, the podium and three kinds of luggage. HotelParts calls one method per picture and sets
 * its size. Besides colours and DeskTop the methods share nothing and can run in any order, but
 * within a method later shapes cover earlier ones. Several hide raw edges that way, so reordering
 * calls would bare them.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The ranking: a board of room keys, and the daily chests as luggage.</summary>
sealed class PortersLodge(Pen pen) : SetPiece(pen)
{
    const double DeskTop = 1120;

    static readonly SKColor Paper = Hex(0x5A2440), Baize = Hex(0x1F4A48), Hide = Hex(0xA85A32), Crystal = Hex(0x8A8AF0);

    public void Wall() => At(ClubRoom.Width / 2.0, 0, () =>
    {
        // The wallpaper runs 80 below the desk's edge, and the desk is painted over its end, so no
        // gap can show between them.
        Wallpaper(new SKRect(-ClubRoom.Width / 2f, 0, ClubRoom.Width / 2f, 1200), Paper, 84);
        Pen.GradientDown(RoundBox(-ClubRoom.Width, DeskTop, 2 * ClubRoom.Width, ClubRoom.Height - DeskTop, 0), Oak.Shade(.6), DarkOak.Shade(.8));
        // Thirty strokes of grain, 17 apart, from y = 1150 down to 1643, shifted sideways by
        // varying amounts.
        for (int i = 0; i < 30; i++) At(Dice.SwingAt(2, i) * 600, DeskTop + 30 + i * 17, () => Pen.Fill(Brush(5, (-170, 0), (0, -4), (170, 2)), Ink.Fade(.2)));
    });

    public void KeyBoard()
    {
        Pen.Cel(RoundBox(6, 6, 386, 386, 22), Oak, 5, 8);
        Pen.Cord(RoundBox(30, 30, 338, 338, 10).Path, 11, 5, Brass);
        Pen.Fill(RoundBox(35, 35, 328, 328, 6), Baize);
        Pen.Band(RoundBox(35, 35, 328, 328, 6), 9, 10, Gloom.Fade(.4));
        // The corner studs reach 47 inward and the baize starts at 35, both well within the border
        // of 90 that HotelParts sets. Ornaments must stay inside that border if the board is to
        // take other sizes.
        foreach (var (x, y) in new[] { (26, 26), (372, 26), (26, 372), (372, 372) }) Pen.Cel(Puff(x, y, 21, 21, 2, 6), Brass, 3.5, 4);
    }

    /// <summary>The rank is written on its fob, around x = 100.</summary>
    public void Key()
    {
        // The key is painted first, then the fob, then the ring that overlaps both and so appears
        // to join them.
        At(30, 20, 12, 1, () =>
        {
            Block(-2, 38, 16, 8, Steel, 2, 2.4);
            Block(-2, 50, 13, 7, Steel, 2, 2.4);
            Rod(Steel, 5, (-3, 16), (-3, 56));
            Pen.Cord(Oval(-3, 8, 11, 11).Path, 11, 5, Steel);
        });
        Rounded(Brass, Sharp(46, 22), (76, 12), (124, 12), (143, 42), (124, 72), (78, 70), (56, 50));
        Pen.Cord(Oval(44, 20, 13, 10).Path, 8, 3.5, Steel);
        Ball(40, 11, 6, DarkBrass, 2.4);
    }

    /// <summary>Rides along the bar with the next chest on its bed at y = 150.</summary>
    public void Cart() => At(95, 0, () =>
    {
        // The rod arches over the space for the chest. Its ends at y = 150 disappear behind the
        // bed, which spans 146 to 166 and is painted next.
        Rod(Brass, 8, (-74, 150), (-74, 70), (-48, 30), (0, 20), (48, 30), (74, 70), (74, 150));
        Ball(0, 14, 9, Brass, 3);
        Block(-86, 146, 172, 20, Velvet, 8);
        BothSides(() => Ball(58, 173, 12, Iron, 3));
    });

    /// <summary>A cushion on a draped stand, for the final chest, whose foot belongs at y = 70.</summary>
    public void Podium() => At(320, 0, () =>
    {
        Pen.GroundShadow(0, 290, 318, 38, .8);
        Block(-280, 250, 560, 48, Brass, 14, 5);
        Block(-240, 120, 480, 134, Baize.Light(.5), 6, 5);
        // The box keeps the lower halves of three ovals, hanging from y = 124. With a radius of 80
        // and 160 between them they touch, and fill the stand's width from -240 to 240. The brass
        // ledge that follows, from 108 to 138, covers their straight tops.
        for (int i = -1; i <= 1; i++) Pen.Cel(Oval(i * 160, 124, 80, 74) & RoundBox(-300, 124, 600, 90, 0), Linen, 4, 12);
        Block(-268, 108, 536, 30, Brass, 10, 5);
        Quilt(Smooth(Sharp(-276, 30), (0, 22), Sharp(276, 30), (266, 66), Sharp(286, 104), (0, 120), Sharp(-286, 104), (-266, 66)), Velvet, 76);
        BothSides(() =>
        {
            Rod(Gold, 5, (284, 104), (292, 124), (292, 146));
            Angular(Gold, (284, 150), (300, 150), (310, 204), (274, 204));
            Ball(292, 148, 12, Gold, 3);
        });
        Ball(0, 200, 42, Gold);
        Pen.Thing(Things.Crown, 0, 198, 52);
    });

    /// <summary>
    /// The three pieces of luggage put their origin at (100, 160), centred and 10 above the
    /// picture's lower edge. They rest on the same line, so one can replace another.
    /// </summary>
    public void MoneyBag() => At(100, 160, () =>
    {
        Rod(Hide.Shade(), 9, (-36, -104), (-24, -142), (24, -142), (36, -104));
        // In C# the remainder keeps the sign of i, so the heights are -106, -101, -106, -111 and
        // -106: the coins lie unevenly, not in a mirrored row. The bag, painted next from y =
        // -100, hides their lower parts.
        for (int i = -2; i <= 2; i++) Ball(i * 25, -106 - i % 2 * 5, 17, Gold, 3);
        Rounded(Velvet, Sharp(-70, -100), Sharp(70, -100), (90, -40), (76, -4), (-76, -4), (-90, -40));
        Block(-76, -106, 152, 16, Brass);
        Ball(0, -48, 26, Gold);
        Pen.Thing(Things.Crown, 0, -49, 30);
    });

    public void Trunk() => At(100, 160, () =>
    {
        // Log and stone precede the trunk, whose top at y = -100 covers their lower parts, so they
        // seem to stick out of it.
        At(-20, -110, -14, 1, () => Block(-62, -16, 104, 32, LightOak, 14));
        Pen.Rock(44, -96, 64, 3, Stone);
        Block(-86, -100, 172, 96, Sea, 12);
        Mark(Ink, 3.5, (-84, -70), (84, -70));
        BothSides(() => Block(46, -102, 20, 100, Hide, 3, 3));
        Block(-14, -84, 28, 32, Brass);
    });

    public void HatBox() => At(100, 160, () =>
    {
        // The outer crystals lean 22 degrees to either side. Their feet at y = -90 end behind the
        // lid, which reaches from -102 to -76.
        for (int i = -1; i <= 1; i++) At(i * 30, -90, i * 22, 1, () => Angular(Crystal, (-14, 0), (-16, -40), (0, -62), (16, -40), (14, 0)));
        Block(-72, -92, 144, 88, Iron.Light(.5), 18);
        Block(-80, -102, 160, 26, Steel, 10);
        for (int i = -2; i <= 2; i++) Pen.Dot(i * 30, -89, 4, 4, Iron);
        Pen.Thing(Things.Anvil, 0, -40, 60);
    });
}

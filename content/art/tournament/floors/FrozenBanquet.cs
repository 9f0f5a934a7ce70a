/*
 * Paints a banquet hall in layers: windows and floor, the snowed-up table, the chandelier, then
 * chairs and a guest in a block of ice. HotelFloor.Draw sets Reach and Bottom before it runs Room,
 * Middle and, for a reach above 600, Wings, and Room relies on Reach for its width. Later shapes
 * cover earlier ones, so the order of the calls is the order of depth. Goblet, Icicles and Knife
 * are small pieces shared by the larger ones.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A dinner among friends, frozen at the toast. Every chair has a knife in its back.</summary>
sealed class FrozenBanquet(Pen pen) : HotelFloor(pen)
{
    static readonly SKColor Frost = Hex(0x3A6AA8), Ice = Hex(0xB4E4F8), Snow = Hex(0xEEF8FF), Upholstery = Hex(0x6A4A9A);

    protected override SKColor Light => Hex(0xB0E8FF);

    protected override void Room()
    {
        Wallpaper(WallArea, Frost);
        for (int i = -2; i <= 2; i++) IceWindow(i * 480, i == 0 ? 400 : 220);
        Tiles(Ice.Shade(.3), Frost.Light(.4), 170);
        for (int i = -6; i <= 6; i++) Pen.Fill(Blob(i * 220, Floor, 150, 34 + Dice.At(i) * 26, i, .1), Snow.Shade(.2));
        LongTable();
        Icicles(-Reach, Reach, 0, 150);
        At(0, 250, Chandelier);
    }

    protected override void Middle() => Pair(430, 1010, 1, Chair, 120);

    protected override void Wings()
    {
        Put(-790, 1020, 1, FrozenGuest, 170);
        Put(790, 1010, 1, Chair, 120);
        Pair(1130, 1360, 1.55, Chair, 120);
    }

    void IceWindow(double x, double width)
    {
        var glass = Archway(x, 130, width, 660);
        Pen.Cord(glass.Path, 34, 24, Ice.Shade(.4));
        Pen.GradientDown(glass, Night, Frost, Ice);
        Mark(Ice.Shade(.5), 8, (x, 130), (x, 660));
        Mark(Ice.Shade(.5), 8, (x - width / 2, 430), (x + width / 2, 430));
        for (int i = 0; i < 14; i++) Pen.Dot(x + Dice.SwingAt((int)x, i) * width * .42, 240 + i * 28, 4, 4, Snow);
    }

    void Icicles(double from, double to, double y, double longest)
    {
        // Only an icicle's start is tested against the end. From -228 to 220 this makes twelve,
        // the last from 190 to 226, which still fits under the chandelier's bar. A new range must
        // leave up to 36 to spare.
        for (double x = from; x < to; x += 38)
            Pen.Cel(Polygon(1, 1, (x, y), (x + 36, y), (x + 18, y + longest * (.3 + .7 * Dice.At((int)x, (int)y)), 0, 2)), Ice, 2.6, 6, false);
    }

    void LongTable()
    {
        Pen.GroundShadow(0, 900, 1100, 50, .6);
        Block(-960, 730, 1920, 160, Snow.Shade(.5), 14);
        // Drawn before the slab, which reaches down to 754 and so hides the roots at 750.
        Icicles(-950, 940, 750, 90);
        Block(-976, 706, 1952, 48, Snow, 22);
        foreach (int x in (int[])[-860, -610, -290, 290, 610, 860]) At(x, 712, Goblet);
    }

    void Goblet()
    {
        Angular(Brass, (-24, 0), (-5, -14), (-5, -44), (5, -44), (5, -14), (24, 0));
        Rounded(Brass, Sharp(-30, -96), Sharp(30, -96), (22, -54), (0, -42), (-22, -54));
        Rounded(Hex(0x7AE070), Sharp(-26, -96), (-14, -132), Sharp(20, -160), (12, -124), Sharp(26, -96));
    }

    void Chandelier()
    {
        Pen.Glow(0, -20, 400, Light.Fade(.5));
        Chain(0, -260, -70, Steel);
        BothSides(() => Rod(Steel, 10, (0, -80), (60, -20), (200, 0)));
        Icicles(-228, 220, 10, 130);
        Block(-240, -8, 480, 30, Snow, 14);
        for (int i = -2; i <= 2; i++)
        {
            Block(i * 100 - 12, -66, 24, 62, Snow);
            Angular(Ice, (i * 100, -66), (i * 100 - 17, -92), (i * 100, -134), (i * 100 + 17, -92));
            Pen.Glow(i * 100, -96, 70, Light.Fade(.7));
        }
    }

    /// <summary>Caught at the toast, with a knife behind his back.</summary>
    void FrozenGuest()
    {
        var ice = Polygon(3, 3, (-150, 0), (-164, -330), (-110, -500), (90, -520), (166, -360), (156, 0));
        Pen.Cel(ice, Frost.Light(1), 5);
        // The inner shift brings the handle, 84 to 140 in Knife, to -46 to 10 around the pivot, so
        // the turn swings the blade about the grip.
        At(92, -150, 100, 1, () => At(-130, 0, Knife));
        At(-10, -30, () => Wraith(Snow));
        At(-104, -200, Goblet);
        // The same outline once more, half clear, puts everything drawn since the first coat
        // inside the ice.
        Pen.Fill(ice, Ice.Fade(.42));
        foreach (int x in (int[])[-110, -70, 100]) Pen.Fill(Brush(16, (x, -300), (x + 20, -390), (x + 44, -470)), Snow.Fade(.8));
    }

    void Chair()
    {
        BothSides(() => Block(62, -180, 26, 180, DarkOak));
        Block(-100, -170, 200, 44, Upholstery, 16);
        Pen.Cel(Archway(0, -480, 184, -150), DarkOak.Light(.6), 5);
        Pen.Cel(Archway(0, -456, 136, -176), Upholstery, 3);
        Rounded(Snow, Sharp(-84, -430), (-56, -484), (0, -502), (56, -484), Sharp(84, -430), (40, -452), (0, -440), (-40, -456));
        foreach (var (y, turn) in new[] { (-360, 200), (-290, -14), (-240, 160) }) At(0, y, turn, 1, Knife);
    }

    /// <summary>
    /// The origin is where the blade goes in, and the handle points along x, so a turn of 200 in
    /// Chair sends it left and slightly up. The guard goes last, from 74 to 88, over the gap
    /// between blade and handle.
    /// </summary>
    void Knife()
    {
        Mark(Ink, 6, (4, -20), (4, 20));
        Angular(Steel.Light(1), (6, -10), (78, -15), (78, 15), (6, 10));
        Block(84, -10, 56, 20, Velvet, 8);
        Block(74, -28, 14, 56, Brass);
    }
}

/*
 * Paints the snack shop. Scene draws the corridor and the trolley, with Links, Jars, Awning and
 * Trolley as its props; Keeper draws the lift boy alone, ChalkBoard the hanging board, and Tray
 * the stand under one snack, with Halo behind it. These public methods don't call one another.
 * They share the pen, and within a call the paint order decides what covers what.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The snack shop: the lift boy's trolley in a corridor, and the trays that the screen sets on it.</summary>
sealed class SnackTrolley(Pen pen) : SetPiece(pen)
{
    /// <summary>
    /// Scene shifts its origin right by Reach, so the picture then runs from -Reach to Reach with x
    /// = 0 in its middle. Top is the trolley's counter edge.
    /// </summary>
    const double Reach = HotelFloors.LandingWidth / 2.0, Floor = 800, Top = 690;

    static readonly SKColor Paper = Hex(0x8A4A5A), Cloth = Hex(0xF8EED6), Slate = Hex(0x2E4440), Epic = Hex(0xA858D8), Sausage = Hex(0xB8502E);

    public void Scene() => At(Reach, 0, () =>
    {
        Wallpaper(new SKRect((float)-Reach, 0, (float)Reach, 600), Paper, 70);
        Panelling(Reach, 560, Floor, DarkOak, 110);
        Chequers(Reach, 480, Floor, HotelFloors.LandingHeight, 84, Linen.Shade(.6), Iron);
        Pen.Glow(0, 380, 430, Lamplight.Fade(.6));
        BothSides(() => Rod(Brass, 12, (346, 100), (346, Top)));
        Links(304, 110, 3);
        Jars(-250, 470);
        Jars(262, 470);
        // The boy is painted before the awning and the trolley, so that they cover him and he
        // stands behind the counter.
        Stand(6, 664, .9, figure => new LiftBoy(figure).Draw(isServing: true));
        Awning();
        Trolley();
        DarkCorners(new SKRect((float)-Reach, 0, (float)Reach, HotelFloors.LandingHeight), .3);
    });

    public void Keeper() => Stand(240, 608, .96, figure => new LiftBoy(figure).Draw(isServing: true));

    void Links(double x, double y, int count)
    {
        for (int i = 0; i < count; i++) At(x + i % 2 * 6, y + i * 56, i % 2 * 16 - 8, 1, () => Block(-13, 0, 26, 56, Sausage, 13, 3.5));
    }

    /// <summary>Sweets behind glass; those in the last jar look back.</summary>
    void Jars(double x, double y) => At(x, y, () =>
    {
        foreach (int side in Sides)
        {
            var glass = Rectangle(side * 38 - 30, -84, 60, 84, 14);
            var sweet = side < 0 ? Leaf : Gold;
            Pen.Cel(glass, Steel.Mix(Paper, .3), 3.5, 4);
            // Two columns and three rows, as i / 2 drops the remainder: i = 3 lands in column 1,
            // row 1. Eyes need x > 0 and the right side, so of Scene's four jars one gets them.
            for (int i = 0; i < 6; i++) Ball(side * 38 - 12 + i % 2 * 24, -15 - i / 2 * 21, 11, x > 0 && side > 0 ? Cloth : sweet, 2);
            for (int i = 0; i < 6 && x > 0 && side > 0; i++) Pen.Dot(side * 38 - 16 + i % 2 * 24, -14 - i / 2 * 21, 4.5, 4.5, Ink);
            Block(side * 38 - 24, -96, 48, 16, Velvet, 5, 3);
        }
        Block(-86, 0, 172, 16, LightOak);
    });

    void Awning()
    {
        // Stripes are 56 wide at the top and 72 at the bottom, yet neighbours meet: stripe 0 ends
        // at 28 and 36, where stripe 1 begins.
        for (int i = -5; i <= 5; i++)
        {
            var stripe = Smooth(Sharp(i * 56 - 28, -10), Sharp(i * 56 + 28, -10), Sharp(i * 72 + 36, 82), (i * 72 + 26, 116), (i * 72, 126),
                (i * 72 - 26, 116),
                Sharp(i * 72 - 36, 82));
            // The remainder of a negative odd i is -1, so the test is against 0; a test against 1
            // would miss stripes -5, -3 and -1.
            Pen.Cel(stripe, i % 2 == 0 ? Velvet : Cloth, 4, 7);
        }
    }

    void Trolley()
    {
        Pen.GroundShadow(0, 900, 400, 44, .8);
        Block(-340, Top, 680, 170, Sea.Shade(.4), 12);
        Block(-352, 836, 704, 26, Brass);
        BothSides(() => Wheel(276, 850));
        Pen.Cel(Polygon(2, 1, (-330, Top - 76), (330, Top - 76), (368, Top), (-368, Top)), Cloth.Light(.5), 4.5, 4);
        // The cloth painted next reaches down to Top + 66 and hides the upper part of these discs,
        // which leaves a scalloped hem.
        for (int i = -4; i <= 4; i++) Disc(i * 82, Top + 62, 42, 34, Cloth, 3.5);
        Pen.GradientDown(RoundBox(-368, Top, 736, 66, 0), Cloth.Mix(LightOak, .4), Cloth);
        Mark(Velvet, 7, (-366, Top + 50), (366, Top + 50));
    }

    void Wheel(double x, double y)
    {
        // Four rods through the hub make eight spokes; the rim and the ball then cover their ends
        // and their crossing.
        for (int i = 0; i < 4; i++) Rod(Brass, 4, Around(x, y, 50, i * 45), Around(x, y, 50, i * 45 + 180));
        Pen.Cord(Oval(x, y, 52, 52).Path, 20, 12, Velvet);
        Ball(x, y, 13, Brass);
    }

    public void ChalkBoard() => At(100, 0, () =>
    {
        Rod(Linen.Shade(), 3, (-60, 60), (0, 6));
        Rod(Linen.Shade(), 3, (60, 60), (0, 6));
        Block(-92, 52, 184, 160, LightOak, 10);
        Coffer(-78, 66, 156, 132, Slate);
        Pen.Fill(Brush(26, (-60, 180), (0, 166), (60, 176)), Linen.Fade(.1));
    });

    /// <summary>A stand for one snack, whose middle lies at y = 120, and a price card at y = 284.</summary>
    public void Tray(TrayLook look, bool isEpic) => At(115, 0, () =>
    {
        var metal = isEpic ? Gold : Steel;
        // The light is changed before the first stroke, so that the whole stand is painted in it.
        // This branch comes first, so an epic snack that is too dear keeps its gold but gets no
        // halo.
        if (look == TrayLook.TooDear) Pen.Light = new LightTable("too dear", .3, .74, .72, .76);
        else if (isEpic || look == TrayLook.PointedAt) Halo(isEpic ? Epic : Lamplight, look == TrayLook.PointedAt);
        Pen.GroundShadow(6, 236, 90, 14, .6);
        Rounded(metal, Sharp(-20, 196), (-14, 218), Sharp(-56, 238), Sharp(56, 238), (14, 218), Sharp(20, 196));
        Disc(0, 184, 106, 27, metal);
        Pen.Cel(Puff(0, 180, 88, 17, 3, 20, .42), isEpic ? Epic : Cloth, 1.6, 0);
        Block(-88, 246, 176, 80, isEpic ? Gold : LightOak, 12);
        Pen.Cel(Rectangle(-79, 254, 158, 63, 8), look == TrayLook.PointedAt ? Glare : Cloth, 2, 3);
    });

    void Halo(SKColor colour, bool isBright)
    {
        Pen.Glow(0, 116, 116, colour, 1, SKBlendMode.SrcOver);
        if (isBright) Pen.Glow(0, 116, 116, Glare, 1, SKBlendMode.SrcOver);
        Pen.Spark(-86, 56, 17, Glare);
        Pen.Spark(92, 120, 12, Glare);
    }
}

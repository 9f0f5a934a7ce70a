/*
 * Paints a dining hall with a towering cake. Room builds the hall, a row of further rooms with
 * laid tables, the cake, and strings of sausages in front. Middle and Wings put out more tables.
 * Table draws the cloth and the plate and then runs the action it was given, so Bird, Pudding and
 * Plates can be served on any table.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Tables without end, and a cake up to the ceiling with one bite gone.</summary>
sealed class EndlessBuffet(Pen pen) : HotelFloor(pen)
{
    static readonly SKColor Mustard = Hex(0xC8822E), Sponge = Hex(0xE8B060), Icing = Hex(0xF8A8B8), Jelly = Hex(0x6AC850), Roast = Hex(0xB8602A);

    protected override SKColor Light => Hex(0xFFE8A0);

    protected override void Room()
    {
        Wallpaper(WallArea, Mustard);
        Panelling(Reach, 620, Floor, Oak);
        Tiles(Linen.Shade(.3), Brick);
        Enfilade(Mustard, Linen.Shade(.5), () => BothSides(() => At(350, 900, 0, .9, () => Table(Bird))));
        Put(0, 870, 1, Cake, 380);
        BothSides(() =>
        {
            // Five sausages make one swag, as i % 5 gives the angles 18, 54, 90, 126 and 162.
            // Their drops are about 26, 68, 84, 68 and 26, and the cosine turns them along the
            // curve: about 30 degrees at the first, 0 at the lowest, -30 at the last.
            for (int i = 0; i < 14; i++) At(130 + i * 84, 40 + Figure.Sin(i % 5 * 36 + 18) * 84, Figure.Cos(i % 5 * 36 + 18) * 32, 1, Sausage);
        });
    }

    protected override void Middle()
    {
        Put(-440, 1000, 1, () => Table(Pudding), 170);
        Put(440, 1000, 1, () => Table(Plates), 170);
    }

    protected override void Wings()
    {
        BothSides(() => WallLamp(720, 400, Light));
        BothSides(() => WallLamp(1080, 400, Light));
        Put(-790, 1110, 1.25, () => Table(Bird), 170);
        Put(790, 1110, 1.25, () => Table(Pudding), 170);
        Put(-1170, 1330, 1.6, () => Table(Plates), 170);
        Put(1170, 1330, 1.6, () => Table(Bird), 170);
    }

    void Sausage() => Block(-44, -18, 88, 36, Roast.Shade(.2), 18);

    void Cake()
    {
        Disc(0, -4, 330, 30, Steel);
        for (int tier = 0; tier < 5; tier++)
        {
            // Tiers are 136 high but only 130 apart, so they overlap by 6. From tier 0 to tier 4
            // the half width shrinks from 290 to 90.
            double half = 290 - tier * 50, top = -136 - tier * 130;
            // Only tier 3 has a real bite. The others get one with radii of 1 beyond their edge,
            // which takes off next to nothing and spares a second path through the code.
            var bite = Puff(half + 6, top + 50, tier == 3 ? 76 : 1, tier == 3 ? 64 : 1, 2, 7);
            Pen.Cel(Rectangle(-half, top, 2 * half, 136, 20) - bite, tier % 2 == 0 ? Sponge : Roast.Shade(.5), 5);
            var icing = RoundBox(-half - 6, top - 4, 2 * half + 12, 36, 16);
            // The drips join the icing before the bite is cut, so that it goes through cake and
            // icing alike.
            for (double x = 20 - half; x < half; x += 44) icing += RoundBox(x - 19, top, 38, 52 + Dice.At(tier, (int)x) * 44, 19);
            Pen.Cel(icing - bite, tier % 2 == 0 ? Icing : Linen, 3.5, 6);
        }
        Rod(Leaf, 5, (0, -700), (10, -750), (34, -770));
        Ball(0, -690, 38, Velvet);
        Pen.Dot(-13, -704, 9, 7, Glare);
    }

    void Table(Action dish)
    {
        Angular(Linen, (-140, -150), (140, -150), (152, -8), (-152, -8));
        for (int i = -2; i <= 2; i++) Pen.Fill(Brush(12, (i * 52, -140), (i * 54, -80), (i * 58, -10)), Linen.Shade(.7));
        BothSides(() => Rod(Velvet, 12, (0, -146), (70, -108), (140, -146)));
        Disc(0, -158, 126, 20, Steel);
        // A dish is drawn with its foot at y = 0 and its body at negative y; this shift sets it on
        // the plate.
        At(0, -164, dish);
    }

    void Bird()
    {
        Rounded(Roast, (-96, -16), (-70, -96), (10, -120), (84, -76), (90, -10), (0, 2));
        Rod(Bone, 13, (50, -90), (108, -150));
        Ball(112, -156, 16, Bone);
        Pen.Cel(Tube((4, -44, 40), (60, -98, 16)), Roast.Light(.4), 4);
        foreach (int x in (int[])[-96, -50, 70]) Pen.Cel(Puff(x, -4, 26, 16, x, 6), Leaf, 3);
    }

    void Pudding()
    {
        Rounded(Jelly, Sharp(-104, 0), (-92, -90), (-66, -110), (-52, -186), (0, -206), (56, -186), (68, -110), (94, -90), Sharp(104, 0));
        for (int i = -1; i <= 1; i++) Pen.Fill(Brush(14, (i * 30, -190), (i * 46, -100), (i * 62, -10)), Glare.Fade(.35));
        GoggleEyes(4, -120, 21, 1);
        Pen.Dot(8, -66, 13, 17, Ink);
        Pen.Cel(Puff(0, -214, 38, 20, 3, 6), Linen, 3);
    }

    void Plates()
    {
        // The pile sways by a sine that is back at 0 for i = 18, the top plate. It lies at y =
        // -350, right under the mouse at (4, -362), so a new count or step means moving the mouse.
        for (int i = 0; i < 19; i++) Disc(Figure.Sin(i * 20) * 22, -8 - i * 19, 78, 15, i % 4 == 2 ? Sea.Light(1.4) : Linen, 3);
        At(4, -362, 0, 1.3, Mouse);
    }
}

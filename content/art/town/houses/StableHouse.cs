/*
 * Paints a long thatched stable with two horses looking out over half doors and a third opening
 * filled with hay. Draw asks house.Front for the foot of each opening and draws there in local
 * coordinates. Posts follow the stalls, and the roof follows the posts. Inside supplies the
 * background for all three openings, so day and night look the same in each.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Thatch, hay and two residents.</summary>
sealed class StableHouse : TownHouse
{
    public override (double X, double Y, double Size) Place => (3080, 1352, 1);

    public override SKRect Box => new(-78, -292, 550, 61);

    public override void Draw(Pen pen)
    {
        var house = new House(61) { Width = 370, Depth = 140, WallHeight = 136, RoofHeight = 132, Flare = .09, Sag = 24, Overhang = 26 };
        pen.Footing(house);
        var wood = Hex(0xA86F3C);
        pen.Planks(house.Side, wood, 6);
        pen.GableWall(house, wood);
        pen.Planks(house.Front, wood, 17);
        pen.UnderEaves(house.Front, .80, .7);
        foreach (double u in new[] { .17, .44 })
        {
            var o = house.Front[u, 0];
            pen.At(o.X, o.Y, () =>
            {
                // This opening is 38 to each side and 104 high; the frame below it in the code is
                // 46 and 112. Painted first, the frame leaves a border of 8.
                var g = Polygon(2, 1, (-38, 0), (-38, -104, 0, 12), (38, -104, 0, 12), (38, 0));
                pen.Cel(Polygon(2, 1, (-46, 2), (-46, -112), (46, -112), (46, 2)), Hex(0x7B4A26), 4, 5);
                Inside(pen, g);
                // The threshold lies between the two places, so the stall at .17 gets the brown
                // horse and the one at .44 the pale one.
                if (u < .3) pen.Horse(4, -62, .86, Hex(0xB4723A), Hex(0x4A2A18));
                else pen.Horse(6, -60, .82, Hex(0xEFE6D6), Hex(0x9C8A74));
                // The half door is a surface of its own, 76 wide and 42 high, with b counted
                // upwards. It is painted after the horse to hide the animal's lower part.
                var d = new Surface((a, b) => new Knot(-38 + a * 76, -b * 42), 7);
                pen.Planks(d, Hex(0xB98048), 5, 4);
                pen.Beam(d, 0, .12, 1, .88, 9, Hex(0xD49A5C));
            });
        }
        foreach (double u in new[] { .02, .30, .59, .98 }) pen.Beam(house.Front, u, 0, u, 1, 17, DarkWood);
        var f = house.Front[.79, .05];
        pen.At(f.X, f.Y, () =>
        {
            var g = Polygon(2, 1, (-46, 4), (-46, -80), (46, -80), (46, 4));
            pen.Ink(g, 4);
            Inside(pen, g);
        });
        // These bales lie outside pen.At, so f is added by hand. The third is about 30 higher and
        // rests on the other two.
        pen.HayBale(f.X - 12, f.Y + 4, .92, 3);
        pen.HayBale(f.X + 20, f.Y + 6, .82, 5);
        pen.HayBale(f.X + 2, f.Y - 30, .78, 8);
        pen.Thatch(house.Roof, Hex(0xDDB052), 5);
        pen.VergeBoards(house, Wood);
        pen.At(182, -222, () =>
        {
            pen.Cel(Polygon(3, 1, (-52, -46, 0, 12), (52, -46, 0, 12), (50, 40, 0, 12), (-50, 40, 0, 12)), Hex(0x7B4A26), 5.5, 7);
            pen.Thing(Things.Shoe, 0, -3, 80);
        });
        pen.HayBale(-36, 14, .9, 9);
        pen.Lantern(114, -112);
        pen.Lantern(222, -112);
        pen.FootGrass(house, 7);
    }

    /// <summary>What shows through an opening: dark by day, lamplight at night.</summary>
    static void Inside(Pen pen, Shape opening) =>
        pen.Unlit(() => pen.GradientDown(opening, pen.Light.IsNight ? Hex(0x5A2A20) : Hex(0x2A1626), pen.Light.IsNight ? Hex(0xE08A3A) : Hex(0x5A3626)));
}

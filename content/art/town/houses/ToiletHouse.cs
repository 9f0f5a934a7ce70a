/*
 * Paints a narrow gabled privy with a toilet on the roof and a halo above. The wide glow comes
 * first and so stays behind everything. As the house is gabled, its shingles are laid before the
 * front wall that overlaps them.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The smallest temple in town, and the quietest.</summary>
sealed class ToiletHouse : TownHouse
{
    public override (double X, double Y, double Size) Place => (90, 1346, 1);

    public override SKRect Box => new(-87, -327, 233, 35);

    public override void Draw(Pen pen)
    {
        var wood = Hex(0x9C7146);
        var house = new House(51) { Width = 104, Depth = 84, WallHeight = 150, RoofHeight = 74, IsGabled = true, Flare = .05, Lean = 5, Overhang = 14, Hollow = 7 };
        // SrcOver is asked for explicitly, and the glow is present by day too, at .34 instead of
        // .42.
        pen.Glow(58, -120, 190, Hex(0xFFF0B0).Fade(pen.Light.IsNight ? .42 : .34), blend: SKBlendMode.SrcOver);
        pen.Footing(house);
        pen.Planks(house.Side, wood, 4);
        pen.Shingles(house.Roof, Hex(0x4E8A7A), 5, 4);
        pen.Planks(house.Front, wood.Light(.25), 5);
        pen.GableWall(house, wood.Light(.25));
        pen.UnderEaves(house.Front, .84);
        pen.Door(house.Front, .5, 66, 118, Hex(0x7C4A26));
        pen.VergeBoards(house, Wood, 12);
        // Asking the front for the point keeps the moon on the wall when the house's measures
        // change. It follows the door so as to lie on it.
        var moon = house.Front[.5, .62];
        pen.At(moon.X, moon.Y, () => pen.Fill(Smooth((4, -13), (-9, -6), (-9, 8), (4, 14), (-1, 5), (-1, -4)), pen.Light.IsNight ? Hex(0xFFE58A) : Ink));
        pen.Thing(Things.Toilet, 50, -246, 92);
        pen.At(50, -302, () =>
        {
            var halo = Blob(0, 0, 40, 11, 1, .01, 12);
            // The same ring is stroked twice: 13 wide in ink, then 7 in yellow, which leaves 3 of
            // dark edge on either side.
            pen.Stroke(halo, 13, Ink);
            pen.Unlit(() => pen.Stroke(halo, 7, Hex(0xFFE07A)));
            pen.Glow(0, 0, 64, Hex(0xFFE89A).Fade(.6), .4);
        });
        pen.Bush(-30, 10, 62, 4);
        pen.Barrel(150, 2, .62, 3);
        pen.FootGrass(house, 3);
    }
}

/*
 * Paints a battlefield before a fortress wall with a gate and two towers. Draw lays out the land
 * as a panorama, hands it the wall, ladders, barrels and arrows, each with a number close to the
 * height of its foot, and closes with Finish. The seeds are fixed, so the scene comes out the same
 * each time.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The wall of a fortress, which others run against.</summary>
sealed class FortressBattle : Place
{
    public override IEnumerable<string> Names => ["fortressbattle"];

    public override SKSizeI Size => Halls.Size;

    public override void Draw(Pen pen, string name)
    {
        double middle = Size.Width / 2.0;
        var stone = Hex(0xC0AE90);
        var view = new Panorama(pen, Size, 95, 520).Sky().Mountains(4, 240).Hills(Hex(0x9CA86C), .4).Earth(Hex(0xC8C068), Hex(0x9AA04C), Hex(0x68743C)).Clearing(1210, 980, Hex(0xC2A068));
        view.Put(900, () =>
        {
            // Here u runs along the wall, 40 past both edges of the picture, and v climbs from 920
            // to 490.
            var face = new Surface((u, v) => new Knot(-40 + u * (Size.Width + 80), 920 - v * 430), 8);
            pen.Wall(face, stone);
            pen.Stones(face, stone.Shade(.35), 9, 26, .4);
            // The battlements are 90 wide with gaps of 50. They reach down to 510, so the ledge
            // painted next, from 494, hides their lower edge.
            for (int i = 0; i < 19; i++) pen.Cel(RoundBox(-30 + i * 140, 420, 90, 90, 6), stone.Light(.35), 6, 9);
            pen.Cel(RoundBox(-30, 494, Size.Width + 60, 26, 4), stone.Light(.5), 5, 6);
            // The arch is 54 wider than the gate on either side, and what the gate leaves
            // uncovered is its stone frame.
            var arch = Polygon(5, 1, (middle - 240, 930), (middle - 240, 700, -20), (middle, 540, -20, 50), (middle + 240, 700), (middle + 240, 930));
            pen.Cel(arch, stone.Light(.6), 7, 16);
            var gate = Polygon(6, 1, (middle - 186, 930), (middle - 186, 720, -16), (middle, 600, -16, 40), (middle + 186, 720), (middle + 186, 930));
            pen.Cel(gate, Hex(0x8A5730), 6, 14);
            pen.Clip(gate, () =>
            {
                for (int i = -3; i <= 3; i++) pen.Stroke(Curve(false, (middle + i * 54, 560), (middle + i * 54 + 3, 940)), 5, Ink.Fade(.6));
                foreach (int y in (ReadOnlySpan<int>)[730, 850]) pen.Cel(RoundBox(middle - 200, y, 400, 26, 3), Hex(0x6A6A78), 5, 5);
            });
            foreach (int side in Sides)
            {
                double x = middle + side * 460;
                pen.Tower(x, 940, 130, 122, 610, stone.Light(.2), side + 5, rows: 11);
                // The crown sits at 330 because the tower rises 610 from 940; change them
                // together.
                pen.Crenels(x, 330, 136, 60, stone.Light(.4), side + 6);
                pen.Flag(x, 300, side < 0 ? Sea : Brick, 2.4);
                pen.Torch(x, 720, 2);
            }
        });
        foreach (var (x, y, size) in new[] { (300, 1230, 1.5), (2250, 1240, 1.5) }) view.Put(y, () => pen.Barrel(x, y, size * 1.3, x));
        view.Put(1000, () => pen.Ladder(560, 990, 620, 90));
        view.Put(1001, () => pen.Ladder(2080, 1000, 640, -110));
        view.Put(1130, () => pen.Arrows(170, 1120, 1.4, 2));
        view.Put(1131, () => pen.Arrows(2400, 1110, 1.5, 6));
        view.Finish(Hex(0x8A9A48), 160);
    }
}

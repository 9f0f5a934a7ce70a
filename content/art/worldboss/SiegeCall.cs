/*
 * Lists the separate pictures of the call to the siege, each with its size and its drawing code.
 * The giant and the town are drawn by methods here, the watch and the recruiter by their own
 * figure classes, the small pieces in place. The town is built from back to front: far wall,
 * towers, two rows of houses, the giant's shadow, then the near wall. DrawWall serves both walls
 * and DrawHouse both rows; what differs comes in as arguments, so that no state is kept between
 * calls.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What calls a hero to the siege: the giant against the sunset, the town in his shadow, its sleeping watch, and the recruiting table.</summary>
[Draws("siegecall")]
sealed class SiegeCall : ListedPainter
{
    const int TownHeight = 760;

    static readonly LightTable Backlit = new("backlit", .55, .40, .30, .52, .06, Hex(0x4A2A6A));
    static readonly SKColor Shadow = Hex(0x241448), Masonry = Hex(0xA89A90);
    static readonly SKColor[] Roofs = [Brick, Sea, Hex(0xC9793A), Hex(0x4A78A8), Hex(0x8A4A6A)];

    public SiegeCall()
    {
        Add("giant", new(860, 1160), DrawGiant);
        Add("town", new(Wide.Width, TownHeight), DrawTown);
        AddFigure("watch", new(640, 860), (320, 826), figure => new SleepingWatch(figure).Draw());
        Add("snore", new(80, 80), pen => pen.Cord(18, 10, SKColors.White, Sharp(18, 18), Sharp(62, 16), Sharp(18, 62), Sharp(62, 60)));
        Add("goose", new(260, 260), pen => pen.Goose(130, 244, 1.3, 1, true));
        AddFigure("recruiter", new(820, 1100), (410, 1066), figure => new Recruiter(figure).Draw());
    }

    /// <summary>Only the brothers' eyes catch the light.</summary>
    static void DrawGiant(Pen pen) => pen.At(430, 1130, () =>
    {
        pen.Light = Backlit;
        pen.Stand(0, 0, 1, figure =>
        {
            foreach (string level in BossParts.Levels) new Giant(figure, strength: 1, kind: 1).Draw(level);
        });
        // Day returns once the figure is done, so that the eyes and whatever this pen draws next
        // do not take the backlit table.
        pen.Light = LightTable.Day;
        // Two pairs of eyes, measured from the giant's foot at (430, 1130): the first, (-99,
        // -850), lands at (331, 280). They are fixed numbers, so they must be moved by hand if the
        // giant's heads move.
        foreach (var (x, y, radius) in new[] { (-99, -850, 30), (9, -857, 30), (-75, -496, 22), (3, -485, 22) })
        {
            pen.Glow(x, y, radius * 2.2, Gold.Fade(.6), 1, SKBlendMode.SrcOver);
            pen.Dot(x, y + 4, radius, radius * .66, Warm);
            pen.Dot(x - radius * .3, y + 8, radius * .36, radius * .42, Ink);
        }
    });

    static void DrawTown(Pen pen)
    {
        DrawWall(pen, top: 250, merlon: 44, pen.Haze(Masonry, .15));
        foreach (var (x, height) in new[] { (150, 220), (700, 170), (2080, 190) })
        {
            pen.Tower(x, 380, 62, 56, height, Masonry, x);
            pen.Hat(x, 380 - height, 76, 110, Roofs[x % 3 + 1], x, 10);
        }
        // The far row comes first. A house takes 280 times its size, 156.8 in the far row and 224
        // in the near one, and row * 17 starts the near row at seed 17.
        foreach (var (row, foot, size) in new[] { (0, 440, .56), (1, 570, .8) })
            for (int i = 0; i * 280 * size < Wide.Width + 100; i++)
                pen.Sized(i * 280 * size - 70, foot + Dice.SwingAt(row, i) * 22, size, () => DrawHouse(pen, i + row * 17));
        pen.Tinge(420, 300, 900, Hex(0xFFB060).Fade(.3));
        var shadow = Smooth(Sharp(900, 200), Sharp(1700, 200), (1900, 380), Sharp(2200, TownHeight), Sharp(260, TownHeight), (520, 480), (800, 380));
        // SrcATop tints only what is painted already, so the shadow leaves the empty air above the
        // roofs clear. The near wall comes later and has to be mixed darker by itself.
        pen.Blur(shadow, Shadow.Fade(.62), 14, SKBlendMode.SrcATop);
        DrawWall(pen, top: 610, merlon: 110, Masonry.Mix(Shadow, .35));
        pen.GradientDown(RoundBox(0, 690, Wide.Width, 70, 0), Masonry.Mix(Shadow, .5), Masonry.Mix(Shadow, .25));
    }

    static void DrawWall(Pen pen, double top, double merlon, SKColor stone)
    {
        // Merlons come before the face, which hides the lowest .4 of each; the step of 1.7 leaves
        // gaps of .7.
        for (double x = 10; x < Wide.Width; x += merlon * 1.7) pen.Cel(RoundBox(x, top - merlon * .6, merlon, merlon, 4), stone, 4);
        var face = new Surface((u, v) => new Knot(u * (Wide.Width + 40) - 20, double.Lerp(TownHeight, top, v)), 5);
        pen.Wall(face, stone);
        pen.Stones(face, stone, (int)((TownHeight - top) / merlon * 2), (int)(Wide.Width / merlon), .3);
    }

    static void DrawHouse(Pen pen, int seed)
    {
        // The remainder runs from 0 to 3, so walls are 120, 142, 164 or 186 high: seed 1 gives 7 %
        // 4 = 3, hence 186.
        var house = new House(seed) { Width = 190, Depth = 120, WallHeight = 120 + seed * 7 % 4 * 22, RoofHeight = 110, IsGabled = seed % 3 != 0, Lean = Dice.SwingAt(seed, 2) * 16 };
        pen.Wall(house.Side, Plaster, stains: 0);
        // A gabled roof goes behind the front wall, the other kind over it, hence the two places
        // for shingles.
        if (house.IsGabled) pen.Shingles(house.Roof, Roofs[seed % Roofs.Length], 4, 4);
        pen.Wall(house.Front, Plaster, stains: 0);
        pen.GableWall(house, Plaster);
        if (!house.IsGabled) pen.Shingles(house.Roof, Roofs[seed % Roofs.Length], 4, 6);
        pen.VergeBoards(house, Wood);
        foreach (double across in (double[])[.28, .72]) pen.Window(house.Front, across, .52, 38, 46, lit: Gold);
    }
}

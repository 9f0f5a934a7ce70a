/*
 * Draws the seven pictures of one comic, from the lad's arrival to his cheer as a hero. Panels
 * pairs a width with a drawing method, and its order is the order of the story; Comics numbers,
 * arranges and frames them from there. The methods paint from back to front and let shapes run
 * past the panel, because the frame cuts them off.
 */
using static KestroGames.Content.ComicKit;
using static KestroGames.Content.Forms;
using static KestroGames.Content.Joinery;

namespace KestroGames.Content;

/// <summary>A farm lad comes to town with his goose, reads that heroes are wanted, and is made one by Brannock.</summary>
static class HeroBoardComic
{
    /// <summary>
    /// The widths are matched to both pages with gaps of 24. On the wide one 880 + 421 + 320 + 307
    /// + 72 makes 2000, and so does the rest. On the upright one the second row, 320 + 307 + 651 +
    /// 48, makes exactly 1326, so a single unit more would push a panel into the next row.
    /// </summary>
    public static readonly ComicPanel[] Panels =
        [new(880, Arrival), new(421, Board), new(320, Resolve), new(307, Slap), new(651, Appraisal), new(520, Outfitting), new(781, Promise)];

    static void Arrival(Pen pen)
    {
        pen.At(-130, -10, 0, .4, .4, () => TownMap.DrawAll(pen));
        // The sharp corners lie at x -20 and y 610, outside the panel, so the hill's outline shows
        // along its slope but not along the frame.
        var hill = Smooth(Sharp(-20, 440), (150, 452), (360, 510), Sharp(560, 610), Sharp(-20, 610));
        pen.Glow(150, 330, 330, Cream.Fade(.6), 1, SKBlendMode.SrcOver);
        pen.Cel(hill, Turf, 6, 18);
        for (int x = 30; x < 440; x += 46) pen.GrassTuft(x, 540 + x % 3 * 14, 26, x, Turf.Darker(.2));
        pen.GroundShadow(200, 540, 110, 18);
        Put(pen, 200, 540, .62, figure => new Greenhorn(figure) { HasBundle = true, Pose = Pose.Walk, Face = Mood.Happy }, mirrored: true);
        pen.Goose(380, 560, .72, 1);
    }

    static void Board(Pen pen)
    {
        Countryside(pen, 400);
        foreach (double x in (double[])[44, 344]) pen.Board(x, 60, 34, Foot, Walnut);
        for (int plank = 0; plank < 5; plank++) pen.Board(24, 96 + plank * 80, 374, 80, Oak);
        pen.Cel(Polygon(2, 2, (0, 108), (50, 34), (372, 34), (421, 108)), Brick, 5, 12);
        pen.Letter(76, 440, -14, .8, Paper.Darker(.1));
        pen.Letter(350, 170, 12, .8, Paper.Darker(.1));
        Notice(pen, 210, 306, 1, -3);
        pen.Spark(326, 388, 26, Cream);
        pen.Pigeon(120, 36, 1.6);
    }

    /// <summary>A hero's shadow with a question mark for a face, over the reward.</summary>
    static void Notice(Pen pen, double x, double y, double size, double turn) => pen.At(x, y, turn, size, size, () =>
    {
        var sheet = Polygon(4, 4, (-126, -176), (124, -180), (130, 176), (-124, 182));
        pen.DropShadow(sheet, 8);
        pen.Sheet(sheet, Paper);
        pen.Fill(Oval(14, -84, 46, 50) + Smooth(Sharp(-66, 36), (-46, -22), (14, -38), (74, -22), Sharp(94, 36)), Sepia);
        foreach (int side in Sides) pen.Fill(Tube((14 + side * 38, -108, 12), (14 + side * 64, -124, 9), (14 + side * 62, -156, 2)), Sepia);
        pen.Text("?", 14, -60, 72, Paper);
        pen.Thing(Things.Sword, -80, -40, 120, -40);
        pen.Line(Sepia, 5, (-96, 52), (0, 54), (100, 50));
        // Coins are stacked from the bottom up, 11 apart, so that the upper ones overlap the
        // lower. The highest pile, with seven, has its top coin at 84 and stays clear of the line
        // above it.
        foreach (var (at, coins) in new[] { (-62, 4), (0, 7), (62, 5) })
            for (int coin = 0; coin < coins; coin++) pen.At(at, 150 - coin * 11, 0, 1.4, 1, () => Coin(pen, 0, 0, 0));
        pen.Stud(0, -164, 10, Wax);
    });

    static void Resolve(Pen pen)
    {
        Rays(pen, (160, 330), Hex(0xF0B23A));
        // His feet are at 790, far below the panel's height of 588, so the frame shows him from
        // close by and cuts off his legs.
        Put(pen, 170, 790, .86, figure => new Greenhorn(figure) { Pose = Pose.Walk, Face = Mood.Silly });
        pen.Cel(Puff(160, 100, 120, 64, 3), Cream, 5, 7, false);
        pen.Cel(Oval(62, 186, 15, 12), Cream, 4, 0, false);
        pen.Thing(Things.CoinPile, 160, 98, 120);
    }

    static void Slap(Pen pen)
    {
        Rays(pen, (150, 420), Alarm);
        Counter(pen, 470);
        Bang(pen, 150, 410, 160, Flash);
        // The notice is turned by 70 first and then pressed to .36 of its height, which makes it
        // lie flat on the counter. Squeezing it before the turn would skew it the wrong way.
        pen.At(150, 470, 0, 1, .36, () => Notice(pen, 0, 0, .8, 70));
        Thump(pen, 150, 400, Greenhorn.Smock, Greenhorn.Complexion);
        foreach (var (x, y) in new[] { (44, 310), (270, 350) }) Coin(pen, x, y, x);
        Noise(pen, "BAM!", 150, 150, 84, -12);
    }

    static void Appraisal(Pen pen)
    {
        Indoors(pen, Slate, (620, 380));
        for (int i = 0; i < 3; i++) pen.Thing(Things.Sword, 70 + i * 76, 170, 170, 135);
        // At a scale of .66, taking off .33 of the width centres the pair on x 430, and taking off
        // .66 of the height puts their lower edge at 500. The counter, painted next from 470,
        // hides that edge.
        pen.At(430 - Shopkeepers.Size.Width * .33, 500 - Shopkeepers.Size.Height * .66, 0, .66, .66, () => Shopkeepers.Draw(pen.Canvas, false, Mood.Sly));
        Counter(pen, 470);
        Put(pen, 130, 800, .68, figure => new Greenhorn(figure) { Face = Mood.Happy }, mirrored: true);
        pen.Goose(560, 476, .62, 2, mirrored: true);
    }

    static void Outfitting(Pen pen)
    {
        Indoors(pen, Slate, (260, 300));
        Streaks(pen, (70, 40), (0, 150), (54, 0), 8);
        Bang(pen, 270, 250, 150, Flash);
        var flailing = Pose.Stand with { Hand = (-200, -380), Other = (200, -360), Bend = -1, OtherBend = -1, Nod = 10 };
        Put(pen, 250, 720, .76, figure => new Greenhorn(figure) { Pose = flailing, Face = Mood.Scared });
        pen.Thing(Things.Helmet, 280, 190, 190, 18);
        pen.Thing(Things.Shield, 440, 300, 170, 20);
        pen.Thing(Things.Sword, 84, 260, 210, -70);
        Noise(pen, "KLONK!", 220, 104, 76, -7);
    }

    static void Promise(Pen pen)
    {
        Rays(pen, (390, 330), Hex(0xF29A3C));
        for (int peak = 0; peak < 4; peak++) pen.Mountain(30 + peak * 250, 520, 420, 150 + peak % 3 * 40, peak);
        pen.Woods(0, Widest, _ => 530, 34, 3, .2);
        pen.Cel(Ridge(Widest, 540, 8, 4, 260, Foot + 40), Turf, 5, 10);
        pen.Cel(Polygon(5, 3, (190, 610), (250, 520, 0, 20), (520, 514, 0, 20), (600, 610)), Stone, 6, 22);
        // Hero puts the warrior's outfit on the same Looks, so the face stays that of the lad in
        // the earlier panels.
        Hero(pen, 390, 530, .62, Pose.Cheer, Mood.Happy);
        foreach (var (x, y, radius) in new[] { (262, 70, 40), (170, 200, 22), (580, 130, 28), (660, 260, 18) }) pen.Spark(x, y, radius, SKColors.White);
        pen.Goose(660, 570, .85, 1, mirrored: true);
        pen.Thing(Things.Helmet, 110, 520, 110, -24);
    }
}

/*
 * Draws the training story, one private method to a scene, reached through Panels in the order
 * listed there. Most scenes begin with Yard, which lays the same backdrop at a different shift,
 * and then add props and figures from back to front. Wenzel and StrawMan place the recurring
 * figures, so a change there shows in several panels. Mallet and Saw are not scenes: they are
 * handed to Wenzel and draw in the space of the figure's hand.
 */
using static KestroGames.Content.ComicKit;
using static KestroGames.Content.Forms;
using static KestroGames.Content.Joinery;

namespace KestroGames.Content;

/// <summary>Wenzel builds the hero an opponent to measure.</summary>
static class TrainingComic
{
    static readonly SKColor Timber = Hex(0xD2A064), Straw = Hex(0xE8C45A);

    public static readonly ComicPanel[] Panels = [new(600, Hammering), new(701, Sawing), new(651, Measuring), new(651, Unveiling), new(480, Opponent), new(821, Bout)];

    /// <param name="shift">How far the view has moved to the right.</param>
    static void Yard(Pen pen, double shift)
    {
        // The landscape and the fence slide left by the shift, while the patch of ground below
        // stays put, so figures can keep their coordinates whatever the view.
        pen.At(-shift, 0, () => Countryside(pen, 340));
        pen.Fence(-shift, 390, Widest, .9);
        pen.Cel(Blob(400, 570, 560, 110), Twine, 3, 8, false);
    }

    /// <summary>
    /// The tool has to draw on the same figure that holds it, so it is called with the figure that
    /// Put supplies. With no tool the InHand action is still set, but does nothing.
    /// </summary>
    static void Wenzel(Pen pen, double x, double y, double size, Pose pose, Mood mood, Action<Figure>? tool = null) =>
        Put(pen, x, y, size, figure => new Groom(figure, 1) { Pose = pose, Face = mood, InHand = () => tool?.Invoke(figure) });

    /// <summary>
    /// The origin moves to the standing point before the turn, so the dummy tips about its foot:
    /// the 18 degrees in Bout leave its base at (520, 550).
    /// </summary>
    static void StrawMan(Pen pen, double x, double y, double size, double turn = 0) =>
        pen.At(x, y, turn, 1, 1, () => pen.Stand(0, 0, size, figure => new EncounterThings(figure).Target(1)));

    static void Hammering(Pen pen)
    {
        Yard(pen, 240);
        pen.GroundShadow(150, 552, 70, 14);
        pen.Board(116, 390, 64, 164, Timber);
        // The flash is centred on the top of the post, 116 + 64 / 2 = 148, and painted before
        // Wenzel so that he stays in front of it.
        Bang(pen, 148, 384, 96, Flash);
        Wenzel(pen, 430, 570, .7, Pose.Stand with { Lean = -8, Hand = (-210, -330), Blade = -90 }, Mood.Angry, Mallet);
        Noise(pen, "TOK!", 130, 130, 70, -14);
        Noise(pen, "TOK!", 170, 214, 56, 6);
    }

    static void Mallet(Figure figure)
    {
        figure.Part(figure.Tube((0, 50, 15), (0, -170, 15)), Brick);
        // The head reaches down to -146 and the handle up to -170, so the head, painted second,
        // hides the handle's end.
        figure.Part(figure.Slab(14, (-76, -240), (76, -240), (76, -146), (-76, -146)), Material.Metal(Steel));
    }

    /// <summary>The goose stands on the end that is about to drop.</summary>
    static void Sawing(Pen pen)
    {
        Yard(pen, 0);
        // Feet and tops lie on opposite sides of x, which crosses the legs: at 330, side 1 runs
        // from 374 up to 316, side -1 from 286 up to 344.
        foreach (double x in (double[])[330, 600])
            foreach (int side in Sides) pen.Cord(24, 15, Oak, (x + side * 44, 560), (x - side * 14, 430));
        Wenzel(pen, 520, 560, .68, Pose.Stand with { Lean = -12, Hand = (-220, -290), Blade = -128 }, Mood.Happy, Saw);
        // The sawn piece runs from -222 to 0, so it turns about its right end, at the cut. Five
        // degrees lower the far end by about 19; under the goose at x 120 the drop is about 12,
        // which is why she stands at 436 and not 420.
        pen.At(262, 420, -5, 1, 1, () => pen.Board(-222, 0, 222, 42, Timber));
        pen.Board(266, 420, 404, 42, Timber);
        // The sawdust widens as it falls, from a spread of 8 at y 470 to about 49 at y 557.
        for (int i = 0; i < 30; i++) pen.Dot(256 + Dice.SwingAt(i, 1) * (8 + i * 1.4), 470 + i * 3, 5, 3.5, Cream);
        pen.Goose(120, 436, .85, 1);
        Noise(pen, "?", 150, 190, 100, 10);
    }

    static void Saw(Figure figure)
    {
        List<Knot> blade = [(-14, -330), (-40, -30), (40, -30)];
        // The toothed edge climbs from y -44 to -329, and odd points jut out by 16: (44, -44),
        // (58.6, -59), (41.2, -74). It must run upwards, because the outline closes at the tip
        // (-14, -330).
        for (int tooth = 0; tooth < 20; tooth++) blade.Add((44 - tooth * 1.4 + tooth % 2 * 16, -44 - tooth * 15));
        // A scale of -1 puts the teeth on the other side. The grip is symmetrical, needs no flip,
        // and covers the blade's lower end.
        figure.At(0, 0, 0, -1, 1, () => figure.Part(figure.Polygon([.. blade]), Material.Metal(Steel)));
        figure.Part(figure.Slab(18, (-48, -54), (48, -54), (40, 44), (-40, 44)), Brick);
    }

    static void Measuring(Pen pen)
    {
        Yard(pen, 150);
        Hero(pen, 160, 560, .62, Pose.Stand, Mood.Smug, mirrored: true);
        pen.Cel(Cut(322, 110, 36, 450, 3), Flash, 4, 5);
        // Marks lie 20 apart from 124 to 544, within the rod's length; the first and every fourth
        // after it are twice as long.
        for (int mark = 0; mark < 22; mark++) pen.Line(3, (324, 124 + mark * 20), (mark % 4 == 0 ? 348 : 336, 124 + mark * 20));
        pen.Board(130, 96, 240, 18, Timber);
        Wenzel(pen, 500, 570, .68, Pose.Stand with { Hand = (-216, -400), Bend = -1, Nod = -6 }, Mood.Sly);
    }

    static void Unveiling(Pen pen)
    {
        Yard(pen, 60);
        pen.HayBale(600, 540, 1.6);
        var sheet = Smooth(Sharp(60, 556), (70, 400), (40, 310), (126, 270), (134, 170), (190, 140), (244, 176), (250, 270), (330, 310), (304, 400), Sharp(320, 556), (190, 548));
        pen.GroundShadow(200, 556, 170, 22);
        pen.Cel(sheet, Cream, 6, 26);
        // The folds spread towards the hem: -70 gives x 148, 120 and 106, while 60 gives 226, 250
        // and 262.
        foreach (int fold in (int[])[-70, -10, 60]) pen.Line(Cream.Darker(.25), 5, (190 + fold * .6, 310), (190 + fold, 430), (190 + fold * 1.2, 540));
        Wenzel(pen, 460, 570, .68, Pose.Stand with { Hand = (-220, -360), Bend = -1, Nod = 6 }, Mood.Happy);
        Noise(pen, "TADAA!", 190, 106, 66, -7);
    }

    static void Opponent(Pen pen)
    {
        Rays(pen, (240, 280), Alarm);
        pen.Cel(Blob(240, 590, 340, 70), Twine, 4, 8, false);
        StrawMan(pen, 240, 556, .86);
        foreach (var (x, y) in new[] { (80, 120), (400, 160), (390, 440) }) pen.Spark(x, y, 28, SKColors.White);
    }

    static void Bout(Pen pen)
    {
        Yard(pen, 40);
        pen.Bunting(0, 30, Widest, 40, 40, 14, 1.6);
        pen.Tent(740, 430, .9, Brick, 1);
        Bang(pen, 530, 330, 130, Flash);
        StrawMan(pen, 520, 550, .72, 18);
        for (int i = 0; i < 14; i++) pen.At(660 + Dice.SwingAt(i, 1) * 110, 250 + Dice.SwingAt(i, 2) * 150, i * 47, 1, 1, () => pen.Cord(9, 5, Straw, (-18, 0), (18, 0)));
        Hero(pen, 250, 556, .64, Pose.Strike, Mood.Angry, mirrored: true);
        pen.Goose(750, 570, .66, 1, mirrored: true);
        Noise(pen, "POW!", 500, 150, 76, -8);
    }
}

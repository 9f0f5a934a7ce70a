/*
 * Paints the post office: the letter rack, the desk, the tabs, envelopes, writing pad and marks,
 * and the pigeon's poses. The constructor registers each picture under a name with its size and a
 * paint method; variants such as tall, lit or sealed pass different arguments to one method.
 * PaintRack and PaintDesk compose whole rooms from smaller painters and both finish with
 * PaintCounter, which hides the lower ends of what was painted before. The small painters draw
 * about a local origin, often the foot or the nail of their object, and callers move the pen there
 * with At, Sized or Stand.
 */
using static KestroGames.Content.Forms;
using static KestroGames.Content.Joinery;

namespace KestroGames.Content;

/// <summary>Both halves of the post office and what lies in them: "post/rack", "post/desk/tall", "post/hole/letters", "post/pigeon/waiting".</summary>
[Draws("post")]
sealed class PostOffice : ListedPainter
{
    /// <summary>The counter that runs along the foot of both halves and carries the buttons.</summary>
    const double CounterHeight = 190;

    static readonly SKColor PostBlue = Hex(0x2F5F78), Blotter = Hex(0x24433E), Cubby = Hex(0x34200F), Rose = Hex(0xF2C2C8), SkyPaper = Hex(0xC4DCEC);

    public PostOffice()
    {
        // The tall pictures reuse the same painters and move only the fixed heights; the rest is
        // worked out from size.
        Add("rack", Half, (pen, size) => PaintRack(pen, size, top: 318));
        Add("rack/tall", Tall, (pen, size) => PaintRack(pen, size, top: 400));
        Add("desk", Half, (pen, size) => PaintDesk(pen, size, window: (944, 70), deskTop: 1050));
        Add("desk/tall", Tall, (pen, size) => PaintDesk(pen, size, window: (300, 90), deskTop: 540));
        (string, Action<Pen>)[] tabs = [("letters", PaintLetters), ("notices", PaintNotices), ("battles", PaintBattles), ("friends", PaintCards)];
        // Each tab gets two pictures, such as hole/letters and hole/letters/chosen. Loop variables
        // are new for each tab, so every lambda keeps its own fill.
        foreach (var (tab, fill) in tabs)
        {
            Add($"hole/{tab}", new(260, 200), pen => PaintHole(pen, fill, isLit: false));
            Add($"hole/{tab}/chosen", new(260, 200), pen => PaintHole(pen, fill, isLit: true));
        }
        Add("envelope/unread", new(1000, 112), pen => PaintEnvelope(pen, Paper.Lighter(.4), isSealed: true), new(150, 54, 40, 54));
        Add("envelope/read", new(1000, 112), pen => PaintEnvelope(pen, Hex(0xDCC79A), isSealed: false), new(150, 54, 40, 54));
        Add("envelope/chosen", new(1000, 112), PaintChosenEnvelope, new(150, 54, 40, 54));
        Add("slat", new(1040, 24), pen => pen.Board(4, 4, 1030, 14, Oak, 3.5));
        Add("seal", new(72, 72), pen => PaintSealed(pen, 35, 34, 30));
        Add("replied", new(64, 56), PaintReplied);
        Add("pad", new(720, 1020), PaintPad);
        Add("pad/tall", new(1190, 1030), PaintPad);
        Add("stamp", new(200, 236), PaintStamp);
        Add("postmark", new(230, 110), PaintPostmark);
        Add("empty", new(900, 560), PaintEmptyRack);
        // The three poses share one size and one origin, so the pigeon keeps his place when one
        // picture replaces another.
        AddFigure("pigeon/waiting", new(600, 720), (310, 690), figure => new Pigeon(figure).Waiting());
        AddFigure("pigeon/walking", new(600, 720), (310, 690), figure => new Pigeon(figure).Walking());
        AddFigure("pigeon/sleeping", new(600, 720), (310, 690), figure => new Pigeon(figure).Sleeping());
    }

    /// <summary>
    /// Top is where the cubbies begin, and foot is the upper edge of the counter. The order
    /// matters: the wall boards run 10 below top and are covered by the cubbies, the posts and the
    /// beam cover the cubbies' edges, and the counter closes the bottom.
    /// </summary>
    static void PaintRack(Pen pen, SKSizeI size, double top)
    {
        const double Plank = 114, Post = 34;
        double foot = size.Height - CounterHeight;
        for (double x = -4; x < size.Width; x += Plank) pen.Board(x, -10, Plank - 3, top + 20, PostBlue.Darker(pen.Dice.Between(0, .14)), 3);
        pen.Dusk(RoundBox(0, 0, size.Width, 120, 0), (0, 0), (0, 120), .5);
        PaintCubbies(pen, size.Width, top, foot);
        // Moves the origin to the counter's edge, so the sacks and parcels stand on y = 0 and rise
        // into negative y.
        pen.At(0, foot, () => PaintUndelivered(pen, size.Width));
        pen.Dusk(RoundBox(0, top, size.Width, 70, 0), (0, top), (0, top + 70), .7);
        foreach (double x in (double[])[0, size.Width - Post]) pen.Board(x, -10, Post, foot + 10, Oak);
        pen.Board(-6, top - 18, size.Width + 12, 30, Oak.Light(.4));
        PaintCounter(pen, size);
    }

    /// <summary>The back of the rack, in half light, so that what lies before it stands out.</summary>
    static void PaintCubbies(Pen pen, double width, double top, double foot)
    {
        const int Columns = 6;
        const double Height = 150, Wall = 16;
        // Leaves 26 at either side and shares the rest among six columns: a width of 1252 gives a
        // step of 200 and holes 184 wide with walls of 16 between them.
        double step = (width - 52) / Columns;
        pen.Box(0, top, width, foot - top, Oak);
        // A row is started as long as its top is above foot, so the last one may run lower. It
        // reaches at most 143 further, which the counter of 190 hides.
        for (double y = top + 24; y < foot; y += Height)
            for (int column = 0; column < Columns; column++)
            {
                var hole = Cut(26 + Wall / 2 + column * step, y, step - Wall, Height - Wall - 8);
                pen.Ink(hole, 3);
                pen.GradientDown(hole, Cubby, Walnut);
                // About three holes in ten hold a letter; the clip cuts off whatever its random
                // turn pushes past the hole.
                if (pen.Dice.Chance(.3))
                    pen.Clip(hole, () => pen.Letter(hole.MiddleX, hole.Bounds.Bottom - 32, pen.Dice.Swing(24), 1, pen.Dice.Pick<SKColor>([Twine, SkyPaper, Rose]).Darker(.3)));
                pen.Band(hole, 10, 14, Gloom.Fade(.4));
                pen.Box(hole.MiddleX - 22, hole.Bounds.Bottom + 7, 44, 10, Brass);
            }
        // This veil dims the holes, letters and brass together, so anything painted after it stays
        // bright.
        pen.Box(0, top, width, foot - top, Cubby.Fade(.45));
    }

    /// <summary>Sacks and parcels that he has not got round to; they stand on the origin.</summary>
    static void PaintUndelivered(Pen pen, double width)
    {
        foreach (var (x, size) in new[] { (140, 1), (300, .76), (width - 140, .9) }) pen.Sized(x, 0, size, () => PaintSack(pen));
        // Y is the parcel's middle and .36 of side its half height: side 150 at -56 has its foot
        // at -2 and its top at -110. The parcel of 96 at -142 ends at about -107 and so rests on
        // it.
        foreach (var (x, y, side, turn) in new[] { (width - 330, -56, 150, 0), (width - 336, -142, 96, -5), (width - 470, -38, 104, 3) })
            pen.At(x, y, turn, 1, 1, () =>
            {
                pen.Cel(Cut(-side / 2.0, -side * .36, side, side * .72), Hex(0xB98A50), 4, 10);
                pen.Cord(8, 4, Twine, (0, -side * .36), (0, side * .36));
                pen.Cord(8, 4, Twine, (-side / 2.0, 0), (side / 2.0, 0));
            });
    }

    static void PaintSack(Pen pen)
    {
        var cloth = Hex(0xB09A6E);
        // The letters go in first, so that the sack and its rim hide their lower ends.
        foreach (var (x, turn, paper) in new[] { (-30, -50, Rose), (34, 40, SkyPaper), (0, -8, Paper) }) pen.Letter(x, -168, turn, .8, paper.Darker(.1));
        var sack = Smooth(Sharp(-62, -146), Sharp(62, -146), (98, -70), (88, 10), (-88, 10), (-98, -70));
        pen.Cel(sack, cloth, 4.5, 18);
        // The stripe is drawn out to 110 on both sides, wider than the sack, and clipped so that
        // it ends exactly at the cloth.
        pen.Clip(sack, () => pen.Line(PostBlue, 24, (-110, -74), (0, -58), (110, -74)));
        pen.Cel(Cut(-76, -162, 152, 30, 14), cloth.Lighter(.15), 4, 6);
    }

    static void PaintEmptyRack(Pen pen)
    {
        pen.Cobweb(0, 0, 330, 0);
        pen.Cobweb(900, 0, 240, 90);
        pen.Stand(450, 330, 1.1, figure => new Spider(figure).Draw());
    }

    /// <summary>
    /// Callers paint this last. It starts 8 above the line at height - CounterHeight and runs 10
    /// past the lower edge, hiding the ends of whatever stands behind it.
    /// </summary>
    static void PaintCounter(Pen pen, SKSizeI size)
    {
        double top = size.Height - CounterHeight;
        pen.Board(-10, top, size.Width + 20, CounterHeight + 10, Walnut);
        pen.Dusk(RoundBox(0, top + 20, size.Width, 60, 0), (0, top + 20), (0, top + 80), .55);
        // The ledge ends at top + 26 and the shadow begins at top + 20, so painting the ledge
        // second hides the shadow's upper edge.
        pen.Board(-10, top - 8, size.Width + 20, 34, Oak.Light(.7), 5);
        for (double x = 60; x < size.Width; x += 170) pen.Stud(x, top + 9, 5, Brass);
    }

    /// <summary>
    /// Lays the wall down to deskTop and the desk from there to the counter. Size also selects the
    /// furnishing: Half gets the drying line, Tall the heap of letters, and the goggles hang in a
    /// different place in each.
    /// </summary>
    static void PaintDesk(Pen pen, SKSizeI size, Knot window, double deskTop)
    {
        pen.GradientDown(RoundBox(0, 0, size.Width, deskTop, 0), Hex(0xC99458), Hex(0xE9C283), Hex(0xC9945A));
        for (int i = 0; i < 22; i++)
            pen.Fill(Blob(pen.Dice.Between(0, size.Width), pen.Dice.Between(0, deskTop), pen.Dice.Between(40, 110), 26, i, .2), Oak.Fade(.08));
        for (double x = -4; x < size.Width; x += 114) pen.Board(x, deskTop - 190, 111, 200, PostBlue.Darker(pen.Dice.Between(0, .14)), 3);
        pen.Board(-10, deskTop - 206, size.Width + 20, 24, Oak);
        pen.At(window.X, window.Y, () => PaintWindow(pen));
        if (size == Tall) pen.At(600, 120, () => PaintGoggles(pen));
        else pen.At(1076, 460, () => PaintGoggles(pen));
        // Darkens just what has been painted so far; the drying line, desk and letters come later
        // and keep their full colour.
        pen.DarkCorners(size, 130, .42);
        if (size == Half) PaintDryingLine(pen);
        // Boards are 108 high every 110. The last may reach into the counter's space, where the
        // counter covers it.
        for (double y = deskTop; y < size.Height - CounterHeight; y += 110) pen.Board(-10, y, size.Width + 20, 108, Oak.Light(.5));
        if (size == Tall) PaintLetterHeap(pen, 170, deskTop + 30);
        PaintCounter(pen, size);
    }

    /// <summary>Outside, his colleagues still fly.</summary>
    static void PaintWindow(Pen pen)
    {
        var glass = Smooth(Sharp(-136, 330), (-136, 130), (-96, 40), (0, 0), (96, 40), (136, 130), Sharp(136, 330));
        // The frame is the glass outline enlarged and laid behind it, so a change to the glass
        // carries over to the frame.
        pen.Cel(glass.Moved(0, -24, 0, 1.18, 1.12), Oak, 5, 10);
        pen.Ink(glass, 4);
        pen.Clip(glass, () =>
        {
            pen.GradientDown(glass, Hex(0x4F9FD8), Hex(0xA8D8EA), Hex(0xFFEBC0));
            pen.Cloud(60, 206, 210, 3);
            // The walls reach below the glass's lower edge at 330, and the clip cuts them off
            // there. Roofs overlap their walls by 10.
            foreach (var (x, ridge) in new[] { (-104, 240), (-30, 266), (40, 252), (112, 272) })
            {
                pen.Box(x - 28, ridge + 30, 56, 90, Plaster.Darker(.06));
                pen.Box(x - 6, ridge + 46, 12, 16, Slate);
                pen.Fill(Polygon(x, 1, (x - 42, ridge + 40), (x, ridge), (x + 42, ridge + 40)), Brick.Lighter(.3));
            }
            PaintFlier(pen, -44, 124, 1.1);
            PaintFlier(pen, 66, 86, .6);
        });
        pen.Board(-180, 326, 360, 30, Oak.Light(.5));
    }

    /// <summary>
    /// Layers the bird from far to near: the darker far wing, the body, the near wing, then the eye
    /// and the letter. Size scales both directions alike. MailBanners uses it too, so changes here
    /// show in its air mail scene.
    /// </summary>
    public static void PaintFlier(Pen pen, double x, double y, double size) => pen.At(x, y, -10, size, size, () =>
    {
        var white = Hex(0xF8F6F2);
        pen.Cel(Smooth(Sharp(4, -4), (24, -40), Sharp(12, -62), (-8, -30)), white.Darker(.12), 3, 3);
        pen.Cel(Smooth(Sharp(-62, -6), Sharp(-58, 14), (-6, 18), (30, 4), (46, -10), (32, -24), (14, -10)), white, 3, 5);
        pen.Cel(Smooth(Sharp(6, 0), (-6, -40), Sharp(-50, -58), (-36, -20), Sharp(-22, 4)), white, 3, 4);
        pen.Dot(34, -14, 3, 3, Ink);
        pen.Letter(58, 8, 24, .34, Paper);
    });

    /// <summary>His flying goggles, on their nail for good.</summary>
    static void PaintGoggles(Pen pen)
    {
        pen.Cord(15, 8, Hide, (-36, 74), (-24, 24), (0, 0), (24, 26), (34, 82));
        foreach (var (x, y) in new[] { (-24, 86), (22, 92) })
        {
            pen.Cel(Oval(x, y, 24, 24), Brass, 3.5, 4);
            pen.Cel(Oval(x, y, 15, 15), Hex(0xA8DCF0), 2, 5);
        }
        pen.Cobweb(0, 2, 84, 45);
        pen.Stud(0, 0, 6, Steel);
    }

    /// <summary>The letters of a rainy round.</summary>
    static void PaintDryingLine(Pen pen)
    {
        SKColor[] papers = [Paper, SkyPaper, Paper, Rose];
        pen.Cord(8, 3.5, Twine, (-10, 2), (380, 24), (790, -4));
        for (int i = 0; i < 6; i++)
        {
            double x = 74 + i * 122;
            // Follows the sag of the cord by a formula of its own: y is 9 for the outer letters
            // and 21 for the two in the middle. If the cord's points change, this has to change
            // with them.
            double y = 24 - Math.Abs(i - 2.5) * 6;
            pen.Letter(x, y + 30, pen.Dice.Swing(9), .8, papers[i % papers.Length]);
            // The peg spans from 10 above to 16 below the line and is painted over the letter, so
            // that it seems to grip both.
            pen.Cel(Cut(x - 4, y - 10, 9, 26, 3), Twine, 2.6, 2);
        }
    }

    static void PaintLetterHeap(Pen pen, double x, double y)
    {
        pen.GroundShadow(x + 90, y + 10, 260, 34, .6);
        SKColor[] papers = [Paper, Rose, Paper.Darker(.08), SkyPaper];
        // Rows hold 3, 4 and 5 letters from the top down. Each higher row shifts 44 to the right,
        // about half the spacing of 84, and 36 up. The top row is painted first, so lower rows lie
        // in front.
        for (int row = 2; row >= 0; row--)
            for (int i = 0; i < 5 - row; i++)
                pen.Letter(x - 70 + row * 44 + i * 84, y - 26 - row * 36, pen.Dice.Swing(28), 1.1, papers[(i + row) % papers.Length]);
    }

    static void PaintHole(Pen pen, Action<Pen> fill, bool isLit)
    {
        var hollow = Smooth(Sharp(22, 150), (22, 70), (56, 28), (130, 16), (204, 28), (238, 70), Sharp(238, 150));
        pen.Board(4, 2, 250, 190, isLit ? Oak.Light(.8) : Oak.Darker(.14));
        pen.Ink(hollow, 3);
        pen.Clip(hollow, () =>
        {
            pen.GradientDown(hollow, isLit ? Hex(0xE79A3A) : Cubby.Darker(.3), isLit ? Hex(0xFFEDB0) : Cubby.Lighter(.1));
            // Fill draws about the middle of the hole's foot, with its contents rising into
            // negative y. The plate begins at y = 136, above this origin at 144, and so hides
            // where they end.
            pen.At(130, 144, () => fill(pen));
            pen.Uncovered(hollow, 9, 13, Gloom.Fade(.35));
            // Unlit holes get a veil over their contents as well, which is why it follows fill.
            if (!isLit) pen.Fill(hollow, Gloom.Fade(.16));
        });
        var plate = Cut(14, 136, 230, 54, 12);
        pen.Cel(plate, isLit ? Sea : Walnut, 4, 6, rim: false);
        if (isLit) pen.Stroke(Cut(18, 140, 222, 46, 10), 4, Gold);
    }

    static void PaintLetters(Pen pen)
    {
        pen.Letter(-46, -52, -24, 1, SkyPaper);
        pen.Letter(48, -54, 20, 1, Rose);
        pen.Letter(0, -44, -4, 1.15, Paper);
    }

    static void PaintNotices(Pen pen)
    {
        foreach (var (x, turn) in new[] { (46, 8), (66, 24) })
            pen.At(x, 0, turn, 1, 1, () =>
            {
                pen.Cel(Cut(-15, -104, 30, 110, 10), Paper, 3.4, 7);
                pen.Box(-15, -62, 30, 12, PostBlue);
            });
        pen.Cel(Cut(-86, -84, 112, 88), Hex(0xD2A05E), 4, 10);
        pen.Cord(10, 5, Wax, (-30, -84), (-30, 0));
        pen.Cord(10, 5, Wax, (-86, -46), (26, -46));
        // The cord passes through (-30, -86) three times, which ties two loops into a bow above
        // the crossing cords.
        pen.Cord(10, 5, Wax, (-30, -86), (-56, -106), (-60, -90), (-30, -86), (0, -92), (-6, -108), (-30, -86));
    }

    static void PaintBattles(Pen pen)
    {
        pen.Letter(0, -50, 7, 1.3, Paper.Darker(.08));
        pen.Fill(Puff(58, -84, 26, 20, 2), Ink.Fade(.8));
        // Each position is where an arrow's point strikes the letter; the shaft rises from there
        // to the feathers, and the turn swings it about that point.
        foreach (var (x, y, turn) in new[] { (-24, -44, -38), (24, -36, 52) })
            pen.At(x, y, turn, 1, 1, () =>
            {
                pen.Cord(10, 5, Twine, (0, 0), (0, -84));
                pen.Cel(Polygon(1, 0, (0, -52), (-15, -68), (-15, -96), (0, -82), (15, -96), (15, -68)), Wax, 3, 3);
            });
    }

    static void PaintCards(Pen pen)
    {
        // The turn also moves the card sideways, to -21, 21 and 0, which makes a fan. The upright
        // card comes last and lies in front.
        foreach (var (turn, paper) in new[] { (-30, SkyPaper), (30, Hex(0xCFE2A8)), (0, Paper) })
            pen.At(turn * .7, 14, turn, 1, 1, () =>
            {
                pen.Cel(Cut(-38, -120, 76, 110), paper, 3.4, 5, rim: false);
                pen.Cel(Smooth(Sharp(0, -48), (-24, -74), (-14, -94), Sharp(0, -84), (14, -94), (24, -74)), Wax, 2.4, 4);
            });
    }

    /// <summary>A row of the list. Its flap lies at the left end; a read one has only the stain of its seal.</summary>
    static void PaintEnvelope(Pen pen, SKColor paper, bool isSealed)
    {
        pen.Sheet(Cut(6, 6, 986, 100, 8, 1), paper, 3.5, 12);
        var flap = Polygon(2, .6, (8, 9), (36, 9), (104, 56, 0, 14), (36, 103), (8, 103));
        pen.Fill(flap.Moved(4, 3), Sepia.Fade(.22));
        pen.Fill(flap, paper.Darker(.05));
        pen.Stroke(Curve(false, (36, 9), Sharp(102, 56), (36, 103)), 3, paper.Darker(.4));
        if (isSealed) PaintSealed(pen, 86, 55, 31);
        else pen.Fill(Blob(80, 56, 19, 19, 3, .2), Wax.Fade(.22));
    }

    static void PaintChosenEnvelope(Pen pen)
    {
        // A chosen letter is drawn without its seal whether or not it has been read; the arrowhead
        // painted below lies over that spot.
        PaintEnvelope(pen, Hex(0xFFE9A0), isSealed: false);
        var edge = Cut(11, 11, 976, 90, 6, 1);
        using var walk = new SKPathMeasure(edge.Path, false);
        // Walks the outline in steps of 44, a dash of 22 and a gap of 22, in alternating colours.
        // The test keeps both ends of a dash on the path: a length of 100 would give dashes at 0
        // to 22 and 44 to 66, then stop, as 110 is too far.
        for (int i = 0; i * 44 + 22 < walk.Length; i++)
            pen.Stroke(Curve(false, walk.GetPosition(i * 44), walk.GetPosition(i * 44 + 22)), 8, i % 2 == 0 ? Wax : PostBlue);
        pen.Cel(Polygon(1, .5, (62, 32), (104, 56), (62, 80)), Sea, 3.5, 5);
    }

    static void PaintSealed(Pen pen, double x, double y, double radius)
    {
        pen.Seal(x, y, radius, Wax);
        // The mark is placed and sized by the radius, so it fits seals of different sizes: radius
        // 30 gives a text size of 34.5, set 12.6 below the centre.
        pen.Text("!", x + 1, y + radius * .42, radius * 1.15, Hex(0xFFE2B8));
    }

    static void PaintReplied(Pen pen)
    {
        var arrow = Smooth(Sharp(6, 24), Sharp(28, 5), Sharp(28, 16), (50, 24), Sharp(56, 50), (44, 36), Sharp(28, 33), Sharp(28, 44));
        pen.Cel(arrow, Sea.Lighter(.15), 3, 4);
    }

    /// <summary>Dark leather with brass corners, for gold and white writing.</summary>
    static void PaintPad(Pen pen, SKSizeI size)
    {
        const double Corner = 84;
        // The pad starts at 8 and keeps 22 free at the right and 24 below, which leaves room for
        // its shadow. Stitching and field are inset by 12 and 24 on each side, so the seam runs
        // midway along the leather border.
        double width = size.Width - 30, height = size.Height - 32;
        var pad = Cut(8, 8, width, height, 22);
        var field = Cut(32, 32, width - 48, height - 48, 12);
        pen.DropShadow(pad, 10, .6);
        pen.Cel(pad, Hide, 5.5, 8, rim: false);
        pen.Dashes(Cut(20, 20, width - 24, height - 24, 16).Path, Twine, 3);
        pen.Ink(field, 2.5);
        pen.Gradient(field, new Knot(0, 0), new Knot(width * .6, height), Blotter.Lighter(.08), Blotter, Blotter.Darker(.28));
        pen.Band(field, 7, 10, Gloom.Fade(.35));
        // The number of specks is fixed, so they lie thinner on the tall pad. Their ranges end
        // inside the field.
        for (int i = 0; i < 500; i++) pen.Dot(pen.Dice.Between(44, width - 30), pen.Dice.Between(44, height - 30), 3, 1.6, Gloom.Fade(.13));
        foreach (int across in Sides)
            foreach (int down in Sides)
                pen.At(8 + (across < 0 ? width : 0), 8 + (down < 0 ? height : 0), 0, across, down, () =>
                {
                    pen.Cel(Polygon(1, .5, (-2, -2, 0, 20), (Corner, -2, 14), (-2, Corner)), Brass, 4, 6);
                    pen.Stud(19, 19, 6, Brass);
                });
    }

    /// <summary>The sender's portrait lies on it, 152 square, 24 from the top; his level stands below.</summary>
    static void PaintStamp(Pen pen)
    {
        var stamp = RoundBox(8, 8, 184, 220, 0);
        // Bites the perforation out of the edges: 8 steps of 23 make the width of 184, 10 steps of
        // 22 the height of 220. The first loop takes the corners too, so the second runs from 1 to
        // 9. The cuts must come before the stamp is inked and filled.
        for (int i = 0; i <= 8; i++) stamp = stamp - Oval(8 + i * 23, 8, 7, 7) - Oval(8 + i * 23, 228, 7, 7);
        for (int i = 1; i < 10; i++) stamp = stamp - Oval(8, 8 + i * 22, 7, 7) - Oval(192, 8 + i * 22, 7, 7);
        pen.Ink(stamp, 2.5);
        pen.Fill(stamp, Paper.Lighter(.5));
        pen.GradientDown(RoundBox(24, 24, 152, 152, 0), Hex(0xF2B46A), Hex(0xD9604A));
    }

    static void PaintPostmark(Pen pen)
    {
        var ink = Gold.Fade(.5);
        pen.Stroke(Oval(176, 55, 48, 48), 4, ink);
        pen.Fill(Polygon(1, 0, (172, 30), (194, 30), (196, 76), (152, 76), (154, 62), (172, 54)), ink);
        // The waves stop at x = 118, short of the ring, which begins near 126, so the half
        // transparent ink does not double up.
        for (int y = 32; y < 90; y += 22) pen.Stroke(Curve(false, (6, y), (34, y - 8), (62, y + 4), (90, y - 8), (118, y)), 4, ink);
    }
}

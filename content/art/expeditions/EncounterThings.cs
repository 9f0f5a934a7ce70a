/*
 * Holds what the encounter objects share, along with the notice, the practice targets, the fires
 * and several single finds. An instance wraps one Figure; its methods add shapes to that figure
 * and return nothing, so the caller draws the figure afterwards. Most objects are built upwards
 * from the ground at y = 0, but the notice is centred on its origin because it hangs on a board or
 * fills a badge. Private helpers add pieces at the point where their caller needs them in the
 * stacking order.
 */
namespace KestroGames.Content;

/// <summary>Objects found on expeditions; they stand on y = 0.</summary>
sealed partial class EncounterThings(Figure figure) : Sketch(figure)
{
    /// <summary>
    /// Callers index this with fixed numbers up to 5 or with % 6, so it has to keep at least six
    /// entries; a shorter list would throw while drawing.
    /// </summary>
    static readonly uint[] Rainbow = [0xE8506A, 0xF0A030, 0xF0D840, 0x6ABF50, 0x4A90E0, 0xA060D0];

    /// <summary>A reward for whoever brings what will be painted into its middle.</summary>
    /// <summary>What a notice is nailed to.</summary>
    public void NoticePost()
    {
        Under(() => Figure.GroundShadow(0, -6, 120, 22, .6));
        Part(Slab(5, (-20, -200), (20, -200), (22, 0), (-22, 0)), Joinery.Walnut);
        Part(Slab(8, (-160, -452), (160, -452), (156, -110), (-156, -110)), Joinery.Oak);
        Part(Slab(6, (-194, -430), (-150, -478), (150, -478), (194, -430)), Brick);
    }

    /// <summary>
    /// Centred on (0, 0), unlike the standing objects. Encounters.PaintNotice moves it by 256,
    /// which takes the framed field to x 140 to 372 and y 138 to 360, and then draws the portrait
    /// into 130 to 382 by 122 to 372. Move the frame and that rectangle together.
    /// </summary>
    public void Notice()
    {
        var paper = Hex(0xF0DCAE);
        Part(Smooth(Sharp(-150, -220), (0, -208), Sharp(152, -222), (144, 0), Sharp(156, 220), (60, 208), (0, 222), (-70, 206), Sharp(-154, 222), (-142, 0)), paper, () =>
        {
            Stroke(Slab(10, (-116, -118), (116, -118), (116, 104), (-116, 104)), 5, paper.Darker(.45));
            for (int line = 0; line < 2; line++) Line(paper.Darker(.6), 13, (-96 + line * 30, -176 + line * 32), (96 - line * 30, -178 + line * 32));
            for (int coin = 0; coin < 3; coin++) Fill(Oval(-54 + coin * 54, 158, 20), Hex(0xD89A2A));
        });
        Part(Oval(0, -206, 15), Metal(0xB4BEC8));
    }

    /// <summary>For practising on.</summary>
    public void Target(int kind)
    {
        var straw = Hex(0xE8C45A);
        // The robe has to come before the post and the straw so that it hangs behind them, while
        // the toy arms and the pitchfork come at the very end to lie over the straw hands. Kind 0
        // gets none of these.
        if (kind == 3) Robe();
        Part(Tube((0, -20, 16), (0, -200, 16)), Hex(0x8A5A34));
        Part(Slab(8, (-90, -22), (90, -22), (100, 0), (-100, 0)), Hex(0x8A5A34));
        Part(Tube((-190, -300, 20), (0, -290, 22), (190, -304, 20)), Hex(0x8A5A34));
        foreach (int side in FarAndNear) Part(Tufts(Oval(side * 190, -302, 34, 30), 16, 24, .3), straw);
        Part(Tufts(Smooth((-96, -360), (96, -360), (110, -240), (86, -120), (-86, -120), (-110, -240)), 30, 20, .6), straw, () =>
        {
            // The largest ring comes first, since each smaller one is painted over the middle of
            // the last; in the opposite order only the outer disc would remain visible.
            foreach (var (radius, colour) in new[] { (72, 0xF8F0E0u), (50, 0xD8402Eu), (28, 0xF8F0E0u), (11, 0xD8402Eu) }) Fill(Oval(-8, -244, radius), Hex(colour));
        });
        Part(Oval(-6, -440, 88, 82), Hex(0xD8B078), () =>
        {
            foreach (int side in NearAndFar)
            {
                Line(6, (side * 34 - 24, -470), (side * 34 - 4, -446));
                Line(6, (side * 34 - 4, -470), (side * 34 - 24, -446));
            }
            Line(6, (-56, -404), (-20, kind == 1 ? -386 : -414), (24, kind == 3 ? -412 : -404), (44, -410));
        });
        if (kind == 1) Part(Smooth((-92, -480), (-66, -548), (0, -566), (66, -548), (88, -480), (0, -496)), Metal(0xA8B4C0));
        else if (kind == 2) Part(Smooth(Sharp(-150, -486), (-60, -510), (-50, -580), (40, -584), (54, -508), Sharp(140, -488), (0, -470)), Hex(0x8A5A34));
        else Part(Smooth(Sharp(-60, -500), Sharp(-76, -570), (-40, -544), Sharp(-16, -590), (8, -546), Sharp(40, -586), (48, -540), Sharp(76, -566), Sharp(58, -498)),
            Hex(0xE8C45A));
        // The shaft ends at (30, -250), about 38 from the rings' centre at (-8, -244), so it
        // sticks in the ring between radius 28 and 50.
        Part(Tube((140, -210, 4), (30, -250, 4)), Hex(0xB07A46), ink: 4);
        Part(Smooth(Sharp(112, -238), Sharp(168, -236), Sharp(186, -196), Sharp(134, -196)), Brick, ink: 4);
        if (kind == 1) ToyArms();
        if (kind == 2) Pitchfork();
    }

    void Robe()
    {
        Part(Smooth(Sharp(-110, -370), Sharp(110, -370), (180, -200), Sharp(214, -50), (0, -64), Sharp(-214, -50), (-180, -200)), Hex(0x8A3A9A));
        Part(Tube((-210, -52, 20), (0, -66, 20), (210, -52, 20)), Joinery.Paper, () =>
        {
            // Runs from -180 in steps of 60 while below 200, which gives seven spots, evenly
            // spread about the middle.
            for (int x = -180; x < 200; x += 60) Fill(Oval(x, -58, 5, 9), Ink);
        });
    }

    /// <summary>A wooden sword and the lid of a barrel.</summary>
    void ToyArms()
    {
        At(-192, -310, -6, 1, 1, () =>
        {
            Part(Polygon((-22, 30), (-24, -200), (0, -244), (24, -200), (22, 30)), Joinery.Twine);
            Part(Tube((-54, -24, 13), (54, -24, 13)), Joinery.Oak);
        });
        var lid = Oval(176, -270, 84, 92);
        Part(lid, Hex(0x3F6FB8), () => Stroke(lid, 26, Joinery.Steel));
        Part(Oval(176, -270, 22), Metal(Joinery.Steel));
    }

    void Pitchfork()
    {
        Part(Tube((-176, -10, 10), (-196, -450, 10)), Joinery.Oak);
        var prongs = Tube((-240, -470, 9), (-196, -446, 11), (-152, -474, 9));
        // Joins the prongs to the crossbar as one shape before painting, so the fork gets a single
        // outline without ink lines at the joints. The cast is needed because a collection
        // expression has no type of its own for foreach to walk through.
        foreach (int x in (int[])[-240, -198, -154]) prongs += Tube((x, -464, 9), (x - 4, -560, 4));
        Part(prongs, Metal(Joinery.Steel));
    }

    public void PaperRoll()
    {
        var paper = Hex(0xFBF6EE);
        // The loose end goes first, so the roll painted next covers its inner edge and the sheet
        // seems to come from behind.
        Part(Smooth(Sharp(100, -200), Sharp(150, -200), (158, -100), (150, -16), Sharp(206, 0), (130, 6), (96, -30)), paper.Darker(.08));
        Part(Smooth((-130, -250), (0, -276), (130, -250), (132, -60), (120, -26), (0, 0), (-120, -26), (-132, -60)), paper, () =>
        {
            // The sine bends each row of dots by up to 5 units up or down, so the print does not
            // look ruled.
            for (int row = 0; row < 3; row++) for (int dot = 0; dot < 9; dot++) Fill(Oval(-116 + dot * 30, -190 + row * 62 + Math.Sin(dot * .7) * 5, 4), Hex(0xB8B0C0));
        });
        Part(Oval(0, -250, 131, 46), paper.Lighter(.2), () => Stroke(Oval(0, -250, 86, 29), 4, Hex(0xC8C0CC)));
        Part(Oval(0, -250, 42, 16), Hex(0x9A7A58), cast: 0);
    }

    /// <summary>Dragons come from far away for one of these.</summary>
    public void Steak()
    {
        Part(Oval(0, -26, 220, 42), Metal(0xC8D0DA));
        Part(Smooth((-150, -70), (-170, -160), (-80, -236), (50, -228), (160, -180), (170, -90), (70, -44), (-60, -36)), Hex(0xF4DCC8));
        Part(Smooth((-128, -80), (-144, -154), (-70, -210), (44, -202), (138, -166), (144, -98), (60, -66), (-56, -58)), Hex(0xB83A34), () =>
        {
            Line(Hex(0xE89A90), 9, (-90, -180), (-30, -150), (-60, -100));
            Line(Hex(0xE89A90), 9, (110, -150), (70, -130), (90, -90));
        }, ink: 4);
        Part(Smooth((-10, -190), (24, -180), (14, -140), (46, -110), (10, -96), (-14, -130), (-34, -150)), Hex(0xF8F0DC), ink: 5);
        for (int wisp = 0; wisp < 3; wisp++) Line(SKColors.White.Fade(.7), 9, (-70 + wisp * 70, -250), (-90 + wisp * 70, -290), (-60 + wisp * 70, -330), (-76 + wisp * 70, -370));
    }

    void Logs()
    {
        var wood = Hex(0x8A5A34);
        // Each log is modelled upright and then turned about its middle. The level one, with a
        // turn of 90, comes last and lies across the two leaning ones.
        foreach (var (x, turn) in new[] { (-70, 66), (70, -66), (0, 90) })
            At(x, -40, turn, 1, 1, () =>
            {
                Part(Tube((0, -130, 26), (0, 120, 28)), wood, () => Line(wood.Darker(.4), 5, (6, -110), (-4, 90)));
                Part(Oval(0, 122, 26, 18), Hex(0xE0B880), () => Stroke(Oval(0, 122, 13, 9), 4, wood));
            });
    }

    /// <summary>
    /// The size stretches the width and the upper heights but leaves the foot at fixed heights of
    /// -30 to -60, so a bigger fire grows upwards without leaving the ground. The tip is at -400
    /// for size 1 and at -800 for size 2, which the phoenix uses.
    /// </summary>
    void Flames(double size)
    {
        Under(() => Glow(0, -160 * size, 260 * size, Hex(0xFF9A30).Fade(.8)));
        Part(Smooth((-110 * size, -60), (-130 * size, -160 * size), Sharp(-104 * size, -280 * size), (-56 * size, -200 * size), Sharp(4, -400 * size),
            (62 * size, -210 * size), Sharp(120 * size, -270 * size), (136 * size, -140 * size), (106 * size, -54), (0, -30)), Hex(0xF0702A),
            () => Fill(Smooth((-62 * size, -40), (-66 * size, -120 * size), Sharp(-20 * size, -210 * size), (10 * size, -150 * size), Sharp(40 * size, -190 * size),
                (68 * size, -110 * size), (60 * size, -40)), Hex(0xFFDC5A)));
    }

    public void Campfire()
    {
        // Flames first, then logs, then stones: the logs hide the foot of the fire and the stones
        // stand in front of both.
        Flames(1);
        Logs();
        foreach (var (x, y, size) in new[] { (-190, -14, 40), (-110, 2, 44), (-14, 8, 46), (90, 4, 44), (184, -12, 38) }) Part(Oval(x, y - size * .4, size, size * .6),
            Hex(0x8E8A92));
    }

    public void Phoenix()
    {
        Flames(2);
        new Bird(Figure) { Mood = Mood.Angry }.Draw();
    }

    public void Ash()
    {
        var ash = Hex(0x8A8690);
        for (int wisp = 0; wisp < 3; wisp++) Line(Hex(0xB8B4C0).Fade(.7), 14, (-70 + wisp * 70, -130), (-96 + wisp * 70, -190), (-56 + wisp * 70, -250), (-80 + wisp * 70, -310));
        Part(Smooth((-220, 0), (-160, -60), (-70, -110), (10, -150), (80, -104), (160, -56), (226, 0), (0, 14)), ash, () =>
        {
            // Every fifth speck glows, which makes six of the 26; the others are ash in a darker
            // shade, and just these throw the dice for it.
            for (int i = 0; i < 26; i++) Fill(Oval(Dice.Swing(190), -Dice.Between(0, 110), Dice.Between(5, 13)), i % 5 == 0 ? Hex(0xFF8A3A) : ash.Darker(Dice.Between(.1, .4)));
        });
        At(70, -96, 28, 1, 1, () => Part(Smooth(Sharp(0, 20), (-24, -50), Sharp(8, -150), (26, -46)), Hex(0xE8502E), () => Line(Hex(0x8A2A1A), 5, (0, 10), (6, -120))));
    }
}

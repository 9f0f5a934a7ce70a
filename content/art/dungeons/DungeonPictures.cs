/*
 * Paints the dungeon buttons, guests, cards and tower pieces, chosen by the first two pieces of
 * the name. Size and Paint each switch on that pair, so a new picture needs an entry in both, and
 * one in Examples to be listed there. Larger scenes are passed on to classes such as DungeonRooms,
 * DungeonPosters and TowerFlats, which also supply their sizes; the rest is drawn by the methods
 * below. Those use fixed coordinates that fit the sizes given here.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// Buttons and guests of the dungeon maps ("dungeon/…"), the cards of the overview ("dungeoncard/…") and the tower as seen from its foot
/// ("towerpart/…").
/// </summary>
[Draws("dungeon", "dungeoncard", "towerpart")]
sealed class DungeonPictures : RuledPainter
{
    public static int CardCount => DungeonPosters.Count;

    /// <summary>
    /// Covers are numbered from 1 and follow CardCount; the other names are written out and have to
    /// be kept in step with Paint by hand.
    /// </summary>
    public override IEnumerable<string> Examples =>
    [
        .. new[] { "buttonsprite", "buttonhoversprite", "buttonselectedsprite", "donesprite", "hellhand", "shiplight", "shipshadow", "varnquistallclosed",
            "varnquistnewkey" }.Select(part => $"dungeon/{part}"),
        .. Enumerable.Range(1, CardCount).Select(card => $"dungeoncard/covers/{card}"), "dungeoncard/closed/1", "dungeoncard/closed/3",
        .. new[] { "singleportalclosedfortoday", "fightwithcompanions", "cardborder", "glowborder", "runningswordsman", "runningman", "dragon", "rabbit",
            "heart", "iwashere" }.Select(part => $"dungeoncard/{part}"),
        "dungeon/wagon", "dungeon/showman", "dungeon/fog", "dungeon/wall", "dungeon/border", "dungeon/arch", "dungeon/smallarch", "dungeon/smallarch/current",
        "dungeoncard/room", "dungeoncard/lodge", "dungeoncard/turnkey", "dungeoncard/plate",
        .. new[] { "background", "towerroof", "windowopen", "windowclosed" }.Select(part => $"towerpart/{part}"),
    ];

    /// <summary>
    /// The entries with a discard catch what the named ones above them leave: the three button
    /// states get 230 by 230, the scribbles 160 by 150 and both windows the size of a window. A
    /// named entry must stand before the discard of its word, or the compiler rejects it as
    /// unreachable.
    /// </summary>
    public override SKSizeI Size(ArtName name) => (name.Word, name[1]) switch
    {
        ("dungeon", "donesprite") => new(156, 156),
        ("dungeon", "hellhand") => new(360, 520),
        ("dungeon", "shiplight" or "shipshadow") => new(420, 400),
        ("dungeon", "varnquistallclosed" or "varnquistnewkey") => new(900, 900),
        ("dungeon", "wagon") => WagonSite.CloseUp,
        ("dungeon", "showman") => SweepingShowman.Size,
        ("dungeon", "fog") => DungeonRooms.Fog,
        ("dungeon", "wall") => DungeonRooms.Wall,
        ("dungeon", "border") => DungeonRooms.Border,
        ("dungeon", "arch") => DungeonRooms.GreatArch,
        ("dungeon", "smallarch") => DungeonRooms.SmallArch,
        ("dungeon", _) => new(230, 230),
        ("dungeoncard", "covers" or "closed" or "singleportalclosedfortoday") => new(DungeonPosters.Width, DungeonPosters.Height),
        ("dungeoncard", "fightwithcompanions") => DungeonRooms.CompanionPlate,
        ("dungeoncard", "plate") => DungeonRooms.Plate,
        ("dungeoncard", "room") => DungeonRooms.WaitingRoom,
        ("dungeoncard", "lodge") => DungeonRooms.Lodge,
        ("dungeoncard", "turnkey") => new(SleepingTurnkey.Width, SleepingTurnkey.Height),
        ("dungeoncard", "cardborder") => new(580, 96),
        ("dungeoncard", "glowborder") => new(680, 940),
        ("dungeoncard", "iwashere") => new(260, 120),
        ("dungeoncard", _) => new(160, 150),
        ("towerpart", "background") => TowerFlats.Size,
        ("towerpart", "towerroof") => TowerFlats.Roof,
        _ => TowerFlats.Window,
    };

    /// <summary>The stones of the arch jut out a little.</summary>
    public override SKRect Overflow(ArtName name) => name.Full == "dungeon/arch" ? new(16, 0, 16, 0) : SKRect.Empty;

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var pen = new Pen(canvas);
        // An unknown "dungeon" name ends at MissingArt, but an unknown "dungeoncard" name becomes
        // a scribble and an unknown "towerpart" name a window that is not open.
        switch (name.Word, name[1])
        {
            case ("dungeon", "buttonsprite"): DrawButton(pen, Hex(0x9A6A3C), DarkGold); break;
            case ("dungeon", "buttonhoversprite"): DrawButton(pen, Hex(0xB98550), Gold); break;
            case ("dungeon", "buttonselectedsprite"): DrawButton(pen, Hex(0x2F8A84), Gold); break;
            case ("dungeon", "donesprite"): pen.Icon(Things.Check, 78, 78, 140); break;
            case ("dungeon", "hellhand"): DrawHand(pen); break;
            case ("dungeon", "shiplight" or "shipshadow"): DrawShip(pen, name[1] == "shipshadow"); break;
            case ("dungeon", "varnquistallclosed" or "varnquistnewkey"): DrawGate(pen, name[1] == "varnquistnewkey"); break;
            case ("dungeon", "wagon"): new WagonSite(pen).DrawCloseUp(); break;
            case ("dungeon", "showman"): SweepingShowman.Draw(pen); break;
            case ("dungeon", "fog"): new DungeonRooms(pen).DrawFog(); break;
            case ("dungeon", "wall"): new DungeonRooms(pen).DrawWall(); break;
            case ("dungeon", "border"): new DungeonRooms(pen).DrawBorder(); break;
            case ("dungeon", "arch"): new DungeonRooms(pen).DrawGreatArch(); break;
            case ("dungeon", "smallarch"): new DungeonRooms(pen).DrawSmallArch(name[2] == "current"); break;
            case ("dungeoncard", "room"): new DungeonRooms(pen).DrawWaitingRoom(); break;
            case ("dungeoncard", "lodge"): new DungeonRooms(pen).DrawLodge(); break;
            case ("dungeoncard", "plate"): new DungeonRooms(pen).DrawPlate(DungeonRooms.Plate.Height); break;
            case ("dungeoncard", "turnkey"): SleepingTurnkey.Draw(pen); break;
            case ("dungeoncard", "covers"): new DungeonPosters(pen).DrawCover(name.Number(2, 1)); break;
            case ("dungeoncard", "closed"): new DungeonPosters(pen).DrawClosed(name.Number(2, 1)); break;
            case ("dungeoncard", "singleportalclosedfortoday"): new DungeonPosters(pen).DrawClosedForToday(); break;
            case ("dungeoncard", "fightwithcompanions"): DrawCompanions(pen); break;
            case ("dungeoncard", "cardborder"): DrawBorder(pen); break;
            case ("dungeoncard", "glowborder"):
                // Three strokes on the same box, each narrower and stronger than the last, add up
                // to a glow that fades outward. The widest reaches 23 past the box, which leaves
                // 27 of the margin of 50.
                pen.Stroke(RoundBox(50, 50, 580, 840, 40), 46, Hex(0xFFD84A).Fade(.35));
                pen.Stroke(RoundBox(50, 50, 580, 840, 40), 26, Hex(0xFFE98A).Fade(.6));
                pen.Stroke(RoundBox(50, 50, 580, 840, 40), 10, SKColors.White.Fade(.9));
                break;
            case ("dungeoncard", _): DrawScribble(pen, name[1]); break;
            case ("towerpart", "background"): new TowerFlats(pen).DrawBackground(); break;
            case ("towerpart", "towerroof"): new TowerFlats(pen).DrawRoof(); break;
            case ("towerpart", _): new TowerFlats(pen).DrawWindow(name[1] == "windowopen"); break;
            default: MissingArt.Painter.Paint(canvas, name); break;
        }
    }

    /// <summary>
    /// The button states share this shape and differ only in colour, so nothing shifts when one
    /// replaces another.
    /// </summary>
    static void DrawButton(Pen pen, SKColor wood, SKColor metal)
    {
        pen.Fill(Oval(120, 126, 100, 98), Hex(0x140A14).Fade(.4));
        pen.Cel(Blob(115, 113, 101, 101, 2, .008, 16), metal, 7, 10);
        pen.Cel(Blob(115, 113, 78, 78, 2, .008, 16), wood, 5, 9);
        // Eight rivets stand 45 degrees apart. The offset of .39, about half a step, keeps them
        // off the axes, and radius 90 is the middle of the metal rim between 78 and 101.
        for (int i = 0; i < 8; i++)
            pen.Cel(Blob(115 + Math.Cos(i * Math.PI / 4 + .39) * 90, 113 + Math.Sin(i * Math.PI / 4 + .39) * 90, 6.5, 6.5), metal.Light(1), 3, 2);
    }

    static void DrawHand(Pen pen)
    {
        var skin = Hex(0xB5342A);
        pen.Glow(180, 460, 180, Hex(0xFF7A2A).Fade(.6), .4);
        // The arm starts at 540, below the picture's edge at 520, so that its cut end stays
        // hidden.
        pen.Cel(Strip(130, 110, (180, 540), (184, 400), (180, 300)), skin, 7, 14);
        // Each entry holds a fingertip and the x of its root. The roots at y 296 are covered by
        // the palm, which therefore has to come after the fingers and the thumb. The middle of the
        // first finger lies at (130 + 62) / 2 + 4 = 100.
        foreach (var (x, y, from) in new[] { (62, 140, 130), (128, 64, 158), (206, 56, 188), (276, 100, 216) })
        {
            pen.Cel(Strip(54, 36, (from, 296), ((from + x) / 2.0 + 4, 190), (x, y)), skin, 7, 10);
            pen.Cel(Polygon(x, .5, (x - 15, y + 6), (x + 4, y - 46, 0, 4), (x + 17, y + 6)), Hex(0x2E2030), 5, 4);
        }
        pen.Cel(Strip(56, 38, (230, 330), (300, 300), (326, 230)), skin, 7, 10);
        pen.Cel(Smooth((108, 330), (112, 262), (180, 246), (246, 262), (252, 330), (220, 372), (140, 372)), skin, 6, 14);
        for (int i = 0; i < 3; i++) pen.Stroke(Curve(false, (140, 300 + i * 20), (180, 308 + i * 20), (222, 298 + i * 20)), 5, skin.Shade(1.4));
        for (int i = 0; i < 5; i++) pen.Flame(90 + i * 46, 520, 1.5 + i % 2 * .5);
    }

    /// <summary>
    /// Both ships share one outline; the flag picks only colours and the emblem on the sail. The
    /// order is the depth: sail over mast, hull over the mast's foot, and the waves last, across
    /// the keel.
    /// </summary>
    static void DrawShip(Pen pen, bool shadow)
    {
        var (hull, sail) = shadow ? (Hex(0x4A3A5A), Hex(0x8A5AA8)) : (Hex(0xA86A3A), Hex(0xF6E9CC));
        pen.Cel(Strip(18, 13, (206, 300), (210, 160), (212, 24)), Hex(0x7A4A28), 6, 5);
        pen.Cel(Smooth(Sharp(92, 70), (200, 52), Sharp(336, 66), (372, 150), Sharp(340, 236), (210, 216), Sharp(96, 240), (130, 150)), sail, 7, 14);
        for (int i = 1; i < 4; i++) pen.Stroke(Curve(false, (114 + i * 8, 66 + i * 44), (220, 54 + i * 44), (352 - i * 3, 66 + i * 44)), 5, sail.Shade(.8));
        pen.Thing(shadow ? Things.Skull : Things.Mushroom, 236, 142, 104);
        pen.Cel(Smooth(Sharp(30, 256), (120, 286), (300, 286), Sharp(400, 244), (360, 350), (300, 380), (110, 380), (60, 336)), hull, 7, 18);
        for (int i = 0; i < 3; i++) pen.Stroke(Curve(false, (56 + i * 10, 298 + i * 22), (210, 314 + i * 20), (382 - i * 14, 288 + i * 24)), 5, Ink.Fade(.5));
        for (int i = 0; i < 4; i++) pen.Cel(Blob(130 + i * 56, 336, 13, 13, i, .02), Hex(0x2A1A24), 4, 2);
        pen.Flag(212, 30, shadow ? Hex(0x8A2A4A) : Brick, 1.5);
        for (int i = 0; i < 5; i++) pen.Fill(Brush(10, (10 + i * 84, 388), (46 + i * 84, 378), (88 + i * 84, 390)), Hex(0xD8F0F4).Fade(.9));
    }

    /// <summary>A large gate with too many locks, or with one that is about to open.</summary>
    static void DrawGate(Pen pen, bool newKey)
    {
        pen.Glow(450, 460, 440, (newKey ? Hex(0xFFE27A) : Hex(0x8A8AC0)).Fade(.6));
        pen.Cel(Polygon(4, 3, (120, 860), (120, 320, -30), (450, 90, -30, 90), (780, 320), (780, 860)), Hex(0x9A92A0), 9, 26);
        var door = Polygon(5, 1, (200, 860), (200, 360, -20), (450, 186, -20, 70), (700, 360), (700, 860));
        pen.Cel(door, Hex(0x8A5730), 8, 20);
        // Planks and iron bands are drawn too long on purpose and the clip cuts them to the arch:
        // the bands run from 180 to 720, while the door spans 200 to 700.
        pen.Clip(door, () =>
        {
            for (int i = -3; i <= 3; i++) pen.Stroke(Curve(false, (450 + i * 76, 150), (450 + i * 76 + 4, 870)), 6, Ink.Fade(.55));
            foreach (int y in (ReadOnlySpan<int>)[420, 720]) pen.Cel(RoundBox(180, y, 540, 40, 5), Hex(0x6A6A78), 6, 8);
        });
        pen.Cel(RoundBox(70, 846, 760, 44, 10), Hex(0x9A92A0), 7, 10);
        foreach (int side in Sides) pen.Torch(450 + side * 292, 520, 2.2);
        if (newKey)
        {
            pen.Thing(Things.LockOpen, 450, 590, 260);
            // Steps of .63 are about a tenth of a full turn, so the ten sparks close the ring
            // around the lock.
            for (int i = 0; i < 10; i++) pen.Spark(450 + Math.Cos(i * .63) * 230, 590 + Math.Sin(i * .63) * 220, 18 + i % 3 * 10, Hex(0xFFF2B0));
            return;
        }
        foreach (int side in Sides)
            for (int link = 0; link < 11; link++)
            {
                // Two chains run from the upper corners down to the opposite lower ones. Halfway,
                // at part .5, both reach 450, 580, and the lock drawn last hides the crossing
                // there. Dividing by 10.0 keeps the fraction; a whole number would give 0 for the
                // first ten links.
                double part = link / 10.0;
                double x = 450 + side * (290 - part * 580);
                double y = 400 + part * 360;
                // A step goes 58 across and 36 down, a slope of about 32 degrees, mirrored for the
                // other chain. Odd links are turned by a further 90, so that they seem to
                // interlock.
                pen.At(x, y, side * -32 + link % 2 * 90, 1, 1, () =>
                {
                    pen.Stroke(Oval(0, 0, 30, 17), 24, Ink);
                    pen.Stroke(Oval(0, 0, 30, 17), 13, Hex(0xA9B6C8));
                });
            }
        pen.Thing(Things.Lock, 450, 580, 250);
    }

    /// <summary>The three companions look over the board with the card's name.</summary>
    static void DrawCompanions(Pen pen)
    {
        // The mage comes last because the middle figure overlaps both neighbours: 147 to 287
        // against 20 to 160 and 275 to 415. The plate is drawn after the clip, in front of the
        // three.
        pen.Clip(RoundBox(0, 0, 435, 150, 0), () =>
        {
            foreach (var (companion, x) in new[] { ("warrior", 20), ("scout", 275), ("mage", 147) })
                PaintOther(pen.Canvas, $"companion/{companion}", SKRect.Create(x, 0, 140, 140));
        });
        new DungeonRooms(pen).DrawPlate(DungeonRooms.CompanionPlate.Height);
    }

    static void DrawBorder(Pen pen)
    {
        pen.Cel(Polygon(3, 1.4, (20, 35, 0, 10), (560, 35, 0, 10), (560, 61, 0, 10), (20, 61, 0, 10)), Hex(0xA8703E), 6, 9);
        // The knobs sit at x 26 and 554, over the ends of the beam, and at 48, halfway between its
        // edges at 35 and 61.
        foreach (int side in Sides) pen.Cel(Blob(290 + side * 264, 48, 18, 20, 3, .01), Gold, 4.5, 6);
    }

    /// <summary>What bored adventurers scratch into walls.</summary>
    static void DrawScribble(Pen pen, string what)
    {
        var chalk = Hex(0xF0E6D0).Fade(.75);
        if (what == "iwashere")
        {
            // Whole-number division adds a gap of 22 after four strokes, so the groups begin at x
            // 20, 110 and 200. The two slanted lines below cross out the first two groups; the
            // last three strokes stay open.
            for (int day = 0; day < 11; day++) Line((20 + day * 17 + day / 4 * 22, 30 + day % 3 * 3), (17 + day * 17 + day / 4 * 22, 92 - day % 2 * 5));
            foreach (int x in (ReadOnlySpan<int>)[8, 98]) Line((x, 78), (x + 74, 44));
            return;
        }
        if (what == "heart")
        {
            // Line draws open curves, so a closed outline has to repeat its first point at the
            // end.
            Line((80, 130), (24, 76), (30, 36), (58, 28), (80, 56), (102, 28), (132, 38), (134, 80), (80, 130));
            return;
        }
        bool animal = what is "rabbit" or "dragon";
        // Rabbit and dragon share body, head and the four legs. Between them come the ears of the
        // one, or the wing and tail of the other.
        if (animal)
        {
            Line((30, 106), (40, 76), (84, 70), (118, 80), (124, 108), (40, 110), (30, 106));
            Line((34, 86), (20, 62), (34, 48), (52, 62), (46, 78));
            if (what == "rabbit")
            {
                Line((28, 50), (20, 14), (34, 48));
                Line((38, 48), (46, 14), (46, 54));
            }
            else
            {
                Line((70, 70), (84, 18), (100, 52), (128, 30), (112, 78));
                Line((124, 100), (150, 88), (144, 70));
            }
            foreach (int x in (ReadOnlySpan<int>)[48, 72, 100, 114]) Line((x, 108), (x - 3, 136));
            return;
        }
        // The runner is also what a name gets that matches none of the cases above. The swordsman
        // is the same figure with a blade added at the hand, at 124, 56.
        Line((80, 44), (76, 92), (50, 134));
        Line((76, 92), (104, 112), (98, 138));
        Line((78, 58), (50, 76), (34, 62));
        Line((78, 58), (106, 72), (124, 56));
        pen.Stroke(Oval(82, 28, 15, 15), 6, chalk);
        if (what == "runningswordsman") Line((124, 56), (148, 12), (118, 50), (134, 62));

        // Sharp knots keep the corners, as in a scratch made with a blade. The knots live on the
        // stack, which suits the handful of points passed here but not long lists.
        void Line(params ReadOnlySpan<(double X, double Y)> points)
        {
            Span<Knot> knots = stackalloc Knot[points.Length];
            for (int i = 0; i < points.Length; i++) knots[i] = Sharp(points[i].X, points[i].Y);
            pen.Stroke(Curve(false, knots), 6, chalk);
        }
    }
}

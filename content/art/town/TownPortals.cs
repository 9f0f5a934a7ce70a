/*
 * Paints the portals of the timed events, together with their signs and time plates, from a name
 * of three parts: "townportal", the event and the kind. Size and Paint choose by the same two
 * parts with the same order of cases, so a new case belongs in both. Paint sets the origin at the
 * middle of the ground line, 8 above the lower edge, and the Draw methods build upwards from there
 * with negative y. Dungeons without a case of their own share DrawArch, which takes stone, trim
 * and emblem from Themes and stands on the same platform as the plain portals.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// The gate of the timed events: "townportal/gt/portalday". The plain ones are only a ruined platform; the gate of an event rises from it.
/// Sizes follow from the places that the town gives to each in a square of 300.
/// </summary>
[Draws("townportal")]
sealed class TownPortals : RuledPainter
{
    /// <summary>What a legendary dungeon puts on its arch.</summary>
    static readonly Dictionary<string, (SKColor Stone, SKColor Trim, Action<Pen> Emblem)> Themes = new()
    {
        ["treat"] = (Hex(0xC98A6A), Hex(0xF0A8C8), Things.Strawberry), ["vevuzu"] = (Hex(0x8A5A3A), Hex(0xC8402F), Things.OneEyed), ["wizard"] = (Hex(0x6E6A9C), Tone.Gold, Things.Wand),
        ["birthday"] = (Hex(0xD8B888), Hex(0xE0578A), Things.Gift), ["cthulhu"] = (Hex(0x4E7A70), Hex(0x8ACB9A), Things.Hydra), ["dragontemple"] = (Hex(0xA8503A), Hex(0xF0B23A), Things.Egg),
        ["holiday"] = (Hex(0x9AB0C8), Hex(0xC8302A), Things.Sparkles),
    };

    /// <summary>
    /// The keys of Themes, so a dungeon added there is listed here and among the Examples without
    /// further work.
    /// </summary>
    public static IEnumerable<string> Dungeons => Themes.Keys;

    /// <summary>
    /// Kinds that Size and Paint handle but that none of the Examples contains.
    /// </summary>
    protected override IEnumerable<string> MoreWords => ["specialnight", "timernight"];

    public override IEnumerable<string> Examples =>
    [
        "townportal/default/portalday", "townportal/default/portalnight", "townportal/default/special", "townportal/default/timer", "townportal/opensoon/special", "townportal/gt/special",
        "townportal/td/portalday", "townportal/circus/portalday", "townportal/wb/portalday",
        .. Themes.Keys.Select(theme => $"townportal/{theme}/portalday"),
    ];

    /// <summary>
    /// The first match wins, so the narrow cases must stay above the wide ones. "gt/special" is 162
    /// by 164, while "td/special" falls through to the general special of 225 by 111, and
    /// "gt/portalday" gets the platform's 278 by 152. Names left over, such as the dungeons'
    /// portals, get the full square.
    /// </summary>
    public override SKSizeI Size(ArtName name) => (name[1], name[2]) switch
    {
        (_, "timer" or "timernight") => new(300, 74),
        ("opensoon", "special" or "specialnight") => new(195, 216),
        ("gt", "special" or "specialnight") => new(162, 164),
        (_, "special" or "specialnight") => new(225, 111),
        ("td", _) => new(262, 262),
        ("circus", _) => new(296, 237),
        ("wb", _) => new(306, 248),
        ("default" or "opensoon" or "gt", _) => new(278, 152),
        _ => new(300, 300),
    };

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var size = Size(name);
        // The ending alone decides the light, so "portalnight", "specialnight" and "timernight"
        // are all painted by night.
        var pen = new Pen(canvas) { Light = name[2].EndsWith("night", StringComparison.Ordinal) ? LightTable.Night : LightTable.Day };
        double middle = size.Width / 2.0, ground = size.Height - 8;
        // Some drawings are made larger than their picture allows. The tent's peak at 204 shrinks
        // to about 175, which leaves some 54 of the 229 above the ground for its flag. The factor
        // goes by the event alone and so applies to its signs as well.
        double fit = name[1] switch { "circus" => .86, "td" or "wb" => .92, _ => 1 };
        pen.At(middle, ground, 0, fit, fit, () =>
        {
            // The cases follow the order in Size; a drawing chosen under another case than its
            // size would be cut off or lost in the picture.
            switch (name[1], name[2])
            {
                case (_, "timer" or "timernight"): DrawPlate(pen); break;
                case ("opensoon", "special" or "specialnight"): DrawNotice(pen); break;
                case ("gt", "special" or "specialnight"): pen.Sized(0, 0, .162, new LiftGate(pen).FromAfar); break;
                case (_, "special" or "specialnight"): DrawSleeper(pen); break;
                case ("td", _): DrawWagon(pen); break;
                case ("circus", _): DrawTent(pen); break;
                case ("wb", _): DrawGiant(pen); break;
                case ("default" or "opensoon" or "gt", _): DrawPlatform(pen, 130, Hex(0xB3A998)); break;
                // A name without a theme is painted as "wizard". That entry is looked up on every
                // call, even when the name has its own theme, so removing it would make all arches
                // throw.
                default: DrawArch(pen, Themes.GetValueOrDefault(name[1], Themes["wizard"])); break;
            }
        });
    }

    /// <summary>Two round steps and the stumps of what once was an arch.</summary>
    static void DrawPlatform(Pen pen, double half, SKColor stone)
    {
        // Half is the half width of the lower step, and the other widths follow from it: 130 for
        // the plain platform, 142 under an arch. The stumps come before the steps, which cover
        // their feet.
        pen.GroundShadow(8, -18, half * 1.06, 24, .5);
        foreach (int side in Sides)
        {
            // The left stump is taller than the right, so the ruin looks uneven. With half 130
            // they stand 98.8 from the middle.
            double x = side * half * .76, height = side < 0 ? 92 : 64;
            pen.Tower(x, -40, 20, 17, height, stone, side + 4, rows: 3);
            // A jagged cap over the tower's top edge makes it look broken off.
            pen.Cel(Polygon(side + 5, 2, (x - 20, -36 - height), (x - 14, -52 - height), (x + 2, -44 - height), (x + 12, -58 - height), (x + 20, -36 - height)), stone.Light(.4), 4.4, 4);
            pen.Crown(x - 10, -50 - height * .4, 17, 12, Leaf, side + 3, 3.6);
        }
        pen.Cel(Blob(0, -30, half, 28, 3, .01, 16), stone.Shade(.3), 5, 8);
        pen.Cel(Blob(0, -42, half * .8, 21, 4, .01, 16), stone, 5, 6);
        var top = Blob(0, -47, half * .74, 17, 4, .01, 16);
        pen.Fill(top, stone.Light(.7));
        pen.Stroke(Blob(0, -47, half * .54, 11, 4, .01, 16), 3, Ink.Fade(.4));
        // Six spots at 1.05 radians, close to a sixth of a turn, go almost evenly around. At .62
        // of half they lie between the ring at .54 and the edge of the top at .74.
        for (int i = 0; i < 6; i++) pen.Fill(Blob(Math.Cos(i * 1.05) * half * .62, -47 + Math.Sin(i * 1.05) * 14, 7, 3.4, i, .1), Hex(0x7A5AC0));
    }

    /// <summary>Nobody has gone through for so long that a cat has moved in.</summary>
    static void DrawSleeper(Pen pen)
    {
        var fur = Hex(0xE8923A);
        pen.Cel(Smooth((-46, -6), (-50, -30), (-24, -44), (16, -42), (42, -24), (44, -6), (0, 0)), fur, 5, 8);
        for (int i = 0; i < 3; i++) pen.Stroke(Curve(false, (-2 + i * 15, -41 + i * 3), (2 + i * 15, -28 + i * 2)), 4, Hex(0xB5642A));
        // The tail lies over the body but comes before the head, which covers its tip at -30.
        pen.Cel(Strip(13, 9, (40, -10), (16, -3), (-14, -5), (-30, -10)), fur, 4.4, 4);
        pen.Cel(Smooth((-64, -10), Sharp(-62, -40), (-48, -32), (-36, -32), Sharp(-22, -40), (-22, -12), (-42, -2)), fur, 5, 6);
        // Closed eyes: each line dips by 3 in its middle, 10 to either side of the face's centre
        // at -43.
        foreach (int side in Sides) pen.Stroke(Curve(false, (-43 + side * 10 - 5, -19), (-43 + side * 10, -16), (-43 + side * 10 + 5, -19)), 3.2, Ink);
        pen.Fill(Polygon(1, 0, (-46, -14), (-40, -14), (-43, -10)), Hex(0x7A2A24));
        foreach (var (x, y, size) in new[] { (-14, -62, 15), (4, -78, 20), (28, -94, 24) }) pen.Text("z", x, y, size, Hex(0xF6F2E8), .5, 4);
    }

    static void DrawNotice(Pen pen)
    {
        pen.Cel(Polygon(3, 1, (-8, 0), (-7, -190), (7, -190), (9, 0)), Wood, 5, 5);
        pen.Cel(Polygon(4, 1.6, (-78, -88), (-82, -172), (78, -180), (82, -94)), Hex(0xC9955A), 6, 8);
        pen.Thing(Things.Hourglass, 0, -133, 74, -4);
    }

    static void DrawPlate(Pen pen)
    {
        // The cords start just below the upper edge of the picture, as the ground is at 66 and
        // they reach up to 62. They end at -46, slightly below the plate's upper edge, so the
        // plate drawn next hides their ends.
        foreach (int side in Sides) pen.Cord(9, 4.5, Hex(0x8E9BB0), (side * 112, -62), (side * 112, -46));
        pen.Cel(Polygon(4, 1.4, (-142, 0), (-144, -48), (144, -50), (142, 2)), Hex(0xA8703E), 6, 7);
        // The dark field is left empty; no time is written here.
        pen.Cel(Polygon(5, 1, (-130, -6), (-131, -42), (131, -43), (130, -5)), Hex(0x4A2E1E), 4, 4);
    }

    static void DrawArch(Pen pen, (SKColor Stone, SKColor Trim, Action<Pen> Emblem) theme)
    {
        DrawPlatform(pen, 142, theme.Stone);
        // The outline climbs the outer edge from the left foot to the right one and returns along
        // the inner edge, which leaves a passage 148 wide at the bottom. At the crown the stone is
        // 276 - 226 = 50 thick.
        var arch = Polygon(4, 2.4, (-112, -44), (-116, -166, -14), (-78, -246, -12, 30), (0, -276, -8, 30), (78, -246, -12, 30), (116, -166, -14), (112, -44), (74, -44), (76, -158, 10),
            (46, -210, 8, 24), (0, -226, 8, 24), (-46, -210, 8, 24), (-76, -158, 10), (-74, -44));
        pen.Cel(arch, theme.Stone.Light(.3), 6, 9);
        pen.Clip(arch, () =>
        {
            for (int i = 0; i < 15; i++)
            {
                // Fifteen joints fan out over half a turn, so the steps are fourteenths. Each runs
                // from an inner to an outer ellipse around (0, -150); at the crown that is -220 to
                // -300, past the stone on both sides, and the clip trims it to the arch.
                double angle = Math.PI * (i / 14.0);
                pen.Stroke(Curve(false, (Math.Cos(angle) * 60, -150 - Math.Sin(angle) * 70), (Math.Cos(angle) * 140, -150 - Math.Sin(angle) * 150)), 4, Ink.Fade(.45));
            }
        });
        foreach (int side in Sides)
        {
            pen.Cel(Blob(side * 95, -110, 12, 12, 3, .03), theme.Trim, 4, 4);
            pen.Cel(Blob(side * 88, -196, 10, 10, 3, .03), theme.Trim, 4, 4);
        }
        pen.Thing(theme.Emblem, 0, -248, 78);
    }

    static void DrawWagon(Pen pen)
    {
        pen.GroundShadow(10, -4, 124, 20, .5);
        // The poles come first: the roof covers their tops and the wagon's body their feet.
        foreach (int side in Sides) pen.Tower(side * 92, -28, 15, 13, 150, Hex(0x8A5730), side + 4);
        pen.Cel(Smooth((-118, -150), (-90, -222), (0, -248), (90, -222), (118, -150), (96, -160), (70, -196), (0, -214), (-70, -196), (-96, -160)), Hex(0x7A4E9A), 6, 10);
        pen.Cel(Polygon(3, 1, (-116, -56), (116, -56), (108, -24), (-108, -24)), Brick, 6, 7);
        foreach (int side in Sides)
        {
            var wheel = Blob(side * 78, -26, 30, 30, 3, .01, 12);
            pen.Cel(wheel, Gold, 5, 5);
            pen.Cel(Blob(side * 78, -26, 20, 20, 3, .01, 12), Hex(0x7A4A28), 4, 4);
            // Each bar passes through the hub, so four bars turned by 45 degrees show as eight
            // spokes. At 19 to either side they stay within the inner disc of 20.
            for (int spoke = 0; spoke < 4; spoke++) pen.At(side * 78, -26, spoke * 45, 1, 1, () => pen.Box(-2.5, -19, 5, 38, Gold));
        }
        pen.Thing(Things.Map, 0, -224, 62);
    }

    static void DrawTent(Pen pen)
    {
        const int Stripes = 9;
        pen.GroundShadow(10, -4, 142, 20, .5);
        for (int i = 0; i < Stripes; i++)
        {
            // Stripes divide the range -1 to 1 into ninths, and each edge is then scaled by 116 at
            // the wall's top, 128 at its foot and 136 at the eaves. Stripe 4 runs from -.11 to .11
            // and so sits in the middle. An odd number gives both outer stripes the same colour.
            double from = -1 + i * 2.0 / Stripes;
            double to = from + 2.0 / Stripes;
            var colour = i % 2 == 0 ? Brick : Hex(0xF8EBCB);
            pen.Cel(Polygon(i, .5, (from * 116, -104), (to * 116, -104), (to * 128, -4), (from * 128, -4)), colour.Shade(.2), 4, 4, false);
            pen.Cel(Polygon(i, .5, (0, -204), (to * 136, -110), (from * 136, -110)), colour, 4, 3, false);
        }
        // The row of scallops closes the gap between the eaves at -110 and the walls, which begin
        // at -104. They are 28 wide and 27 apart, so they just overlap, and together they span the
        // eaves.
        for (int i = 0; i < 10; i++) pen.Cel(Blob(-122 + i * 27, -104, 14, 11, i, .02), i % 2 == 0 ? Gold : Sea, 4, 3);
        pen.Fill(Polygon(4, .5, (-40, -4), (0, -98, 0, 16), (40, -4)), Hex(0x2A1420));
        // The glow follows the dark doorway, so the light seems to come from inside.
        pen.Glow(0, -30, 60, Hex(0xFFC46A).Fade(.6));
        pen.Flag(0, -202, Gold);
        pen.Thing(Things.Mask, 0, -124, 52);
    }

    /// <summary>The eldest of the three brothers shakes his fist over a piece of the town wall.</summary>
    static void DrawGiant(Pen pen)
    {
        pen.GroundShadow(8, -8, 160, 18, .5);
        // The giant is painted before battlements and wall, so that he stands behind them.
        pen.Stand(0, 194, .39, figure => new Giant(figure, strength: 1, kind: 1).Draw("top"));
        // Five battlements from -136 to 136, each 40 wide with gaps of 18. They reach down to -36
        // while the wall rises to -48, so the wall, drawn afterwards, hides their lower edges.
        for (int x = -136; x < 136; x += 58) pen.Cel(RoundBox(x, -66, 40, 30, 3), Stone, 4, 5);
        var wall = new Surface((u, v) => new Knot(u * 280 - 140, -4 - v * 44), 5);
        pen.Wall(wall, Stone);
        pen.Stones(wall, Stone, 2, 7, all: true);
    }
}

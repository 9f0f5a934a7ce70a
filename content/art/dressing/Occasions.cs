/*
 * Paints pictures for tasks, calendars, holidays, accounts and streams, chosen by the second and
 * third part of the name. Size and Paint both match on this pair, and the first fitting case wins,
 * so special names must stand before the general ones. Task scenes are handed to TaskBoard,
 * holidays to Seaside and accounts to RegistryDesk, while chests, doors, numbers and the marquee
 * are drawn here. Framed is also the border of the news strips and takes any drawing as a
 * callback.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// Pictures of tasks, calendars and accounts: "occasion/task/gold", "occasion/chest/daily/2", "occasion/door/closed",
/// "occasion/account/created".
/// </summary>
[Draws("occasion")]
sealed class Occasions : RuledPainter
{
    /// <summary>
    /// Chests must equal the number of entries in Boxes, because a chest number, less one, is the
    /// index there.
    /// </summary>
    public const int Chests = 3, Days = 31;

    /// <summary>From modest to magnificent.</summary>
    static readonly (uint Wood, uint Metal, double Size)[] Boxes = [(0x9A6A3C, 0xA9B6C8, .8), (0xA8503A, 0xF0C042, .92), (0x6A4A9A, 0xF6DC8A, 1.04)];

    protected override IEnumerable<string> MoreWords => Theme.Tasks.Keys;

    public override IEnumerable<string> Examples => new[]
    {
        "task/daily", "task/gold", "task/christmas", "task/witch", "chest/daily/1", "chest/daily/2", "chest/daily/3", "chest/event/3", "chest/dailyopen/2", "chest/eventopen/3", "door/dooropened",
        "door/doorclosed", "door/doorcanopen", "number/7", "number/24",
        "account/created", "account/connected", "account/information", "vacation/vacationisland",
        "vacation/vacationclosedchest", "vacation/vacationopenchest", "stream/background",
    }.Select(name => $"occasion/{name}");

    public override SKSizeI Size(ArtName name) => (name[1], name[2]) switch
    {
        ("task", _) => new(1200, 460),
        ("chest", _) => new(260, 240),
        ("door", _) => new(170, 200),
        ("number", _) => new(96, 80),
        ("stream", "background") => new(430, 150),
        ("vacation", "vacationisland") => new(760, 520),
        ("account", "information") => new(840, 540),
        _ => new(560, 520),
    };

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var pen = new Pen(canvas);
        var size = Size(name);
        double width = size.Width, height = size.Height;
        switch (name[1], name[2])
        {
            case ("task", "daily"): Framed(pen, width, height, () => TaskBoard.PaintDawn(pen, size)); break;
            // A task without a theme gets the daily one. That fallback is read each time, even
            // when the theme is found, so the key "daily" must exist.
            case ("task", _): Framed(pen, width, height, () => TaskBoard.PaintFeast(pen, size, Theme.Tasks.GetValueOrDefault(name[2], Theme.Tasks["daily"]))); break;
            // Kind and state are both read out of one word: "eventopen" is an event chest with its
            // lid up. The number is held within 1 to 3, so a 7 would give the third box.
            case ("chest", _): DrawChest(pen, name[2].Contains("event"), name[2].Contains("open"), Math.Clamp(name.Number(3, 1), 1, Chests)); break;
            case ("door", _): DrawDoor(pen, name[2]); break;
            case ("number", _): pen.Text(name[2], 48, 60, 56, Hex(0xFFF3D0), .5, 11); break;
            case ("vacation", "vacationisland"): new Seaside(pen).DrawIsland(); break;
            case ("vacation", _): new Seaside(pen).DrawTrunk(name[2].Contains("open")); break;
            case ("stream", "background"): DrawMarquee(pen, width, height); break;
            default: RegistryDesk.DrawOccasion(pen, name[2], Size(name)); break;
        }
    }

    public static void Framed(Pen pen, double width, double height, Action draw)
    {
        var frame = RoundBox(5, 5, width - 10, height - 10, 26);
        pen.Clip(frame, draw);
        // Both strokes follow the picture, to cover its cut edge. The narrower gold lies on the
        // middle of the ink and leaves 2.5 dark on either side; with 5 of margin, the outer edge
        // stays .5 inside the canvas.
        pen.Stroke(frame, 9, Ink);
        pen.Stroke(frame, 4, Gold);
    }

    static void DrawChest(Pen pen, bool isEvent, bool open, int number)
    {
        var (woodTone, metalTone, size) = Boxes[number - 1];
        // An event changes only the wood; metal and size still follow the number.
        var wood = Hex(isEvent ? 0x2F7F8Au : woodTone);
        var metal = Hex(metalTone);
        pen.GroundShadow(138, 216, 112 * size, 16);
        // The origin is the middle of the chest's foot and heights are negative, so that a bigger
        // box grows upwards from the same ground.
        pen.Sized(130, 214, size, () =>
        {
            if (open)
            {
                // The raised lid, its lining, the glow and the treasure come before the body,
                // which is painted after them and so stands in front. Every fourth piece, from the
                // second on, is red.
                pen.Cel(Polygon(4, 1, (-92, -118, 0, 10), (-78, -196, -12, 20), (78, -196, 0, 20), (92, -118, 0, 10)), wood.Shade(.5), 6, 9);
                pen.Cel(Polygon(5, .6, (-74, -124), (-64, -180, -8, 14), (64, -180, 0, 14), (74, -124)), Hex(0x4A2A24), 4, 6);
                pen.Glow(0, -126, 120, Hex(0xFFE27A).Fade(.95));
                for (int i = 0; i < 11; i++) pen.Cel(Blob(-74 + i * 15, -112 - i % 3 * 12, 15, 14, i, .02), i % 4 == 1 ? Hex(0xE0475E) : Gold, 4, 3);
            }
            else pen.Cel(Polygon(4, 1, (-100, -92, 0, 8), (-92, -146, -14, 28), (92, -146, 0, 28), (100, -92, 0, 8)), wood.Light(.3), 6, 12);
            pen.Cel(Polygon(3, 1, (-96, -96, 0, 6), (96, -96, 0, 6), (88, 0, 0, 10), (-88, 0, 0, 10)), wood, 6, 13);
            foreach (int side in Sides)
            {
                pen.Cel(Polygon(side + 4, .6, (side * 62 - 11, -98), (side * 62 + 11, -98), (side * 57 + 10, 0), (side * 57 - 10, 0)), metal, 4.6, 4);
                // Only a shut lid carries the bands on; the raised one shows its inside.
                if (!open) pen.Cel(Polygon(side + 5, .6, (side * 60 - 11, -94), (side * 56 - 10, -154), (side * 56 + 10, -154), (side * 60 + 11, -94)), metal, 4.6, 4);
            }
            pen.Cel(RoundBox(-24, -112, 48, 50, 9), metal, 5, 6);
            pen.Dot(0, -90, 7, 8, Ink);
            pen.Fill(Polygon(1, 0, (-4, -88), (4, -88), (7, -70), (-7, -70)), Ink);
            // The crown marks the third chest and sits higher when the lid is up.
            if (number == Chests) pen.Thing(Things.Crown, 0, open ? -206 : -164, 62);
        });
    }

    /// <summary>A little arched door: red while it is shut, ajar and full of light on its day, dark once it is emptied.</summary>
    static void DrawDoor(Pen pen, string state)
    {
        // Three looks from one word: "doorclosed" is shut, "doorcanopen" is due, and any other
        // state is drawn as emptied.
        bool isDue = state == "doorcanopen";
        var paint = Hex(0x84404A);
        pen.Cel(Arch(6), isDue ? Gold : Hex(0xD8C49A), 5, 7);
        // Seven joints fan out from -90° to 90° around 85, 88. They start 60 from there, inside
        // the opening, which is painted later and hides their inner ends.
        for (int joint = 1; joint < 8; joint++) pen.At(85, 88, joint * 30 - 120, 1, 1, () => pen.Line(Ink.Fade(.5), 4, (0, -60), (0, -79)));
        var opening = Arch(21);
        if (state == "doorclosed")
        {
            pen.Cel(opening, paint, 4, 8);
            pen.Clip(opening, () =>
            {
                for (int plank = 1; plank < 4; plank++) pen.Stroke(Curve(false, (21 + plank * 32, 20), (22 + plank * 32, 190)), 3, paint.Shade(1.4));
                foreach (int y in (int[])[78, 150]) pen.Cel(Tube((18, y, 7), (50, y, 4)), DarkGold, 3, 2);
                pen.Glow(85, 104, 66, Warm.Fade(.3));
            });
        }
        else
        {
            pen.Ink(opening, 4);
            pen.GradientDown(opening, isDue ? [Hex(0xFFF6C8), Hex(0xF0A03A)] : [Hex(0x1E1420), Hex(0x4A3A34)]);
            pen.Cel(Polygon(3, 1, (24, 62), (4, 50), (4, 196), (24, 182)), paint, 4, 4);
        }
        pen.Cel(RoundBox(4, 180, 162, 16, 5), Stone, 4, 4);

        // A larger inset moves sides and top inwards but leaves the foot at 186, so stone surround
        // and opening stand on the same line, under the step.
        static Shape Arch(double inset) =>
            Smooth(Sharp(inset, 186), Sharp(inset, 86), (26 + inset * .75, 26 + inset * .75), (85, inset + 2), (144 - inset * .75, 26 + inset * .75), Sharp(170 - inset, 86), Sharp(170 - inset, 186));
    }

    /// <summary>A lit sign that hangs over a stage.</summary>
    static void DrawMarquee(Pen pen, double width, double height)
    {
        const double Top = 42, Inset = 15, LampStep = 29;
        // The hangers reach 8 below the top of the board, which is painted over their ends.
        foreach (int side in Sides) pen.Line(7, (width / 2 + side * 130, 0), (width / 2 + side * 130, Top + 8));
        var board = RoundBox(6, Top, width - 12, height - Top - 8, 20);
        var face = RoundBox(6 + 2 * Inset, Top + 2 * Inset - 4, width - 12 - 4 * Inset, height - Top - 4 * Inset, 8);
        pen.Cel(board, Hex(0x6A4A9A), 5, 6);
        pen.Fill(face, Hex(0x34245A));
        // The step is stretched so that lamps sit exactly at both ends: for a width of 430, 388 /
        // 29 rounds to 13 gaps of about 29.8, which makes 14 lamps a row. The extra 1 in the limit
        // keeps rounding errors in the sum from losing the last lamp.
        for (double x = 6 + Inset; x <= width - 6 - Inset + 1; x += (width - 12 - 2 * Inset) / Math.Round((width - 12 - 2 * Inset) / LampStep))
            foreach (double y in (double[])[Top + Inset - 2, height - 8 - Inset + 2])
            {
                pen.Glow(x, y, 17, Hex(0xFFD66A).Fade(.7));
                pen.Dot(x, y, 6.5, 6.5, Hex(0xFFF3C0));
            }
    }
}

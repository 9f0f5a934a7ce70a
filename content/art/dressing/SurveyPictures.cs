/*
 * Hands ListedPainter a list of named pictures in the constructor, each with its size and the
 * method that draws it. Section and end pictures share DrawInChalk, which draws ordinary coloured
 * things into a layer and keeps only their dark lines. The box, the tick and both slates are drawn
 * directly. Sizes given to Add and coordinates in the drawing methods belong together, so change
 * them as a pair.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A survey's chalk drawings: one for each section and for the end, the box of an answer, and the slate and quill that lead there from the hero selection.</summary>
[Draws("survey")]
sealed class SurveyPictures : ListedPainter
{
    const int Width = 900, Height = 250, PageHeight = 480;

    static readonly SKColor slate = Hex(0x1B3B44), chalk = Hex(0xF5F0DC);

    static readonly Dictionary<string, Action<Pen>[]> subjects = new()
    {
        ["1"] = [Things.Mug, Things.Checklist, Things.Chat],
        ["2"] = [Things.Arena, Things.Castle, Things.Stall],
        ["3"] = [Things.HornedSkull, Things.Gift, Things.MushroomHat],
    };

    /// <summary>Below these nobody has to answer anything, and the slate is theirs.</summary>
    static readonly Dictionary<string, Action<Pen>[]> pages = new()
    {
        ["4"] = [Things.Beer, Things.Hourglass, Things.Boots],
        ["end"] = [Things.Star, Things.Heart, Things.Star],
    };

    public SurveyPictures()
    {
        foreach (var (subject, things) in subjects) Add(subject, new(Width, Height), pen => DrawInChalk(pen, things));
        foreach (var (subject, things) in pages) Add(subject, new(Width, PageHeight), pen => DrawInChalk(pen, things, isPage: true));
        Add("slate", new(1390, 1170), DrawSurface);
        Add("box", new(76, 76), DrawBox);
        Add("tick", new(76, 76), pen => pen.Line(Hex(0xFFE27A), 15, (17, 37), (33, 57), (68, 9)));
        // The frame fills the whole 258 by 104, so its outline and its shadow, moved by 2 and 7,
        // need room outside; the right and lower sides get more of it.
        Add("button", new(258, 104), DrawSlate, overflow: new(8, 8, 10, 14));
        Add("pen", new(110, 130), pen => pen.Icon(Things.Quill, 55, 65, 112, 6));
    }

    /// <summary>Four strokes by hand.</summary>
    static void DrawBox(Pen pen)
    {
        pen.Fill(RoundBox(8, 9, 60, 60, 6), chalk.Fade(.1));
        pen.Line(chalk, 6.5, (6, 10), (38, 8), (69, 11));
        pen.Line(chalk, 6.5, (67, 7), (69, 38), (66, 70));
        pen.Line(chalk, 6.5, (70, 67), (38, 69), (7, 66));
        pen.Line(chalk, 6.5, (9, 69), (7, 38), (10, 7));
    }

    /// <summary>Wiped with a wet sleeve, over games that nobody won.</summary>
    static void DrawSurface(Pen pen, SKSizeI size)
    {
        var board = RoundBox(0, 0, size.Width, size.Height, 0);
        pen.GradientDown(board, slate.Light(.16), slate, slate.Shade(.5));
        pen.Glow(size.Width * .3, size.Height * .25, 760, Hex(0x9FD0C8).Fade(.16), .8, SKBlendMode.SrcOver);
        var dice = new Dice("sleeve");
        for (int i = 0; i < 26; i++)
        {
            double x = dice.Between(0, size.Width);
            double y = dice.Between(0, size.Height);
            double reach = dice.Between(160, 330);
            // A single smear is nearly invisible. Ten on top of each other reach only about a
            // fifth of full chalk, so the cloudiness comes from the overlaps.
            pen.Fill(Brush(dice.Between(50, 110), (x - reach, y + 60), (x, y - 20), (x + reach, y + 30)), chalk.Fade(.022));
        }
        var ghost = chalk.Fade(.13);
        pen.At(size.Width - 150, 150, 8, 1, 1, () =>
        {
            foreach (int side in Sides)
            {
                pen.Line(ghost, 7, (side * 26, -78), (side * 24, 0), (side * 27, 80));
                pen.Line(ghost, 7, (-80, side * 26), (0, side * 24), (80, side * 28));
            }
            // Noughts take both upper corners and the centre, crosses the upper middle and both
            // lower corners, so neither side has three in a line.
            foreach (var (x, y) in new[] { (-52, -52), (2, 0), (52, -50) }) pen.Stroke(Blob(x, y, 16, 17, x, .06), 6, ghost);
            foreach (var (x, y) in new[] { (0, -52), (-52, 52), (54, 54) })
                foreach (int side in Sides) pen.Line(ghost, 7, (x - 15, y - side * 15), (x + 15, y + side * 15));
        });
        for (int day = 0; day < 4; day++) pen.Line(ghost, 7, (46 + day * 22, size.Height - 150), (48 + day * 22, size.Height - 60));
        pen.Line(ghost, 7, (30, size.Height - 78), (130, size.Height - 132));
        pen.Stroke(board, 34, Hex(0x04141E).Fade(.35));
        pen.Stroke(board, 14, Hex(0x04141E).Fade(.45));
    }

    static void DrawSlate(Pen pen)
    {
        var frame = RoundBox(0, 0, 258, 104, 16);
        var inside = RoundBox(11, 11, 236, 82, 8);
        pen.Blur(frame.Moved(2, 7), Hex(0x140A14).Fade(.5), 5);
        pen.Cel(frame, Hex(0xA87242), 4.6, 5);
        pen.Ink(inside, 3.4);
        // Dark above and light below, the reverse of the large slate, makes the surface look sunk
        // into its frame.
        pen.GradientDown(inside, slate.Shade(.5), slate, slate.Light(.2));
    }

    /// <summary>Only the dark lines of the things are left, and they are white.</summary>
    static void DrawInChalk(Pen pen, Action<Pen>[] things, bool isPage = false)
    {
        // The filter gives each pixel the chalk colour and sets its alpha to 1.28 × alpha − 2.9 ×
        // brightness. Opaque black gets 1.28, which is cut to 1; a grey of .3 gets .41; from about
        // .44 upward nothing is left. Darkest multiplies the alpha instead of being a constant,
        // because empty pixels would otherwise turn to chalk too.
        const float Steepness = 2.9f, Darkest = 1.28f;
        using var lines = new SKPaint
        {
            ColorFilter = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, .96f, 0, 0, 0, 0, .94f, 0, 0, 0, 0, .86f, -Steepness * .3f, -Steepness * .59f, -Steepness * .11f, Darkest, 0]),
        };
        pen.Canvas.SaveLayer(lines);
        var (reach, size, beside, y) = isPage ? (300, 400, 250, 230) : (270, 204, 170, 126);
        for (int i = 0; i < things.Length; i++)
        {
            // Three things get −1, 0 and 1, thus x 180, 450 and 720 in a section. An odd count
            // keeps the row centred; with five the outer ones would lie at −90 and 990, outside
            // the picture.
            int side = i - things.Length / 2;
            pen.Icon(things[i], Width / 2 + side * reach, y + Math.Abs(side) * size * .04, side == 0 ? size : beside, side * 5);
        }
        // The filter takes effect as the layer is put back here. The strokes below are bright
        // chalk already and would be wiped out inside it.
        pen.Canvas.Restore();
        foreach (int side in Sides)
            for (int i = 0; i < 3; i++)
            {
                if (isPage) pen.Line(chalk.Fade(.5), 6, (Width / 2 + side * (262 + i * 38), 86 + i * 10), (Width / 2 + side * (280 + i * 54), 34 + i * 18));
                else pen.Line(chalk.Fade(.5), 5, (Width / 2 + side * (372 + i * 18), 96 + i * 26), (Width / 2 + side * (420 + i * 8), 88 + i * 30));
            }
    }
}

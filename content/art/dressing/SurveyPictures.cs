using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A survey's chalk drawings: one for each section and for the end, the box of an answer, and the slate and quill that lead there from the hero selection.</summary>
[Draws("survey")]
sealed class SurveyPictures : ListedPainter
{
    const int Width = 900, Height = 250;

    static readonly SKColor slate = Hex(0x1B3B44), chalk = Hex(0xF5F0DC);

    static readonly Dictionary<string, Action<Pen>[]> subjects = new()
    {
        ["1"] = [Things.Mug, Things.Checklist, Things.Chat],
        ["2"] = [Things.Arena, Things.Castle, Things.Stall],
        ["3"] = [Things.HornedSkull, Things.Gift, Things.MushroomHat],
        ["4"] = [Things.Beer, Things.Hourglass, Things.Boots],
        ["end"] = [Things.Star, Things.Heart, Things.Star],
    };

    public SurveyPictures()
    {
        foreach (var (subject, things) in subjects) Add(subject, new(Width, Height), pen => DrawInChalk(pen, things));
        Add("box", new(76, 76), DrawBox);
        Add("tick", new(76, 76), pen => pen.Line(Hex(0xFFE27A), 15, (17, 37), (33, 57), (68, 9)));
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

    static void DrawSlate(Pen pen)
    {
        var (frame, inside) = (RoundBox(0, 0, 258, 104, 16), RoundBox(11, 11, 236, 82, 8));
        pen.Blur(frame.Moved(2, 7), Hex(0x140A14).Fade(.5), 5);
        pen.Cel(frame, Hex(0xA87242), 4.6, 5);
        pen.Ink(inside, 3.4);
        pen.GradientDown(inside, slate.Shade(.5), slate, slate.Light(.2));
    }

    /// <summary>Only the dark lines of the things are left, and they are white.</summary>
    static void DrawInChalk(Pen pen, Action<Pen>[] things)
    {
        const float Steepness = 2.9f, Darkest = 1.28f;
        using var lines = new SKPaint
        {
            ColorFilter = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, .96f, 0, 0, 0, 0, .94f, 0, 0, 0, 0, .86f, -Steepness * .3f, -Steepness * .59f, -Steepness * .11f, Darkest, 0]),
        };
        pen.Canvas.SaveLayer(lines);
        for (var i = 0; i < things.Length; i++)
        {
            int side = i - things.Length / 2;
            pen.Icon(things[i], Width / 2 + side * 270, 126 + Math.Abs(side) * 8, 204 - Math.Abs(side) * 34, side * 5);
        }
        pen.Canvas.Restore();
        foreach (int side in Sides)
            for (var i = 0; i < 3; i++) pen.Line(chalk.Fade(.5), 5, (Width / 2 + side * (372 + i * 18), 96 + i * 26), (Width / 2 + side * (420 + i * 8), 88 + i * 30));
    }
}

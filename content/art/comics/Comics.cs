using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// The panels of the three comics that open the game: "comic/heroboard/1". They fly, walk and bang into place one after the other, so each
/// must read at a glance and without words.
/// </summary>
[Draws("comic")]
sealed class Comics : Painter
{
    /// <summary>All panels of a comic lie on a page of this size.</summary>
    public const double PageWidth = 2000, PageHeight = 1200;

    const double Margin = 12;

    sealed record Panel(double X, double Y, double Width, double Height, uint Back, Action<Pen, double, double> Draw);

    static readonly Dictionary<string, Panel[]> Pages = new()
    {
        ["heroboard"] =
        [
            new(0, 0, 1180, 560, 0x8FC8E4, DrawTown), new(1204, 0, 380, 560, 0xC9955A, DrawNotice),
            new(1608, 0, 392, 560, 0xF0C86A, (pen, width, height) => Hero(pen, width / 2, height - 24, .86, Pose.Walk)),
            new(0, 584, 420, 616, 0xE8502E, DrawSlap), new(444, 584, 460, 616, 0x8A5632, DrawBrannock), new(928, 584, 440, 616, 0x6FA8C8, DrawGear), new(1392, 584, 608, 616, 0xF0A84A, DrawPromise),
        ],
        ["tavern"] =
        [
            new(0, 0, 820, 560, 0x2E3A78, DrawTavern), new(844, 0, 560, 560, 0x7A4A34, DrawGuests), new(1428, 0, 572, 560, 0xA86A3C, DrawLandlady),
            new(0, 584, 360, 616, 0xF0C86A, (pen, width, height) => pen.Thing(Things.Mug, width / 2, height * .54, 330)), new(384, 584, 400, 616, 0xE8502E, DrawSpill),
            new(808, 584, 480, 616, 0x4A3A6A, DrawWhisper),
            new(1312, 584, 300, 616, 0xFFD84A, (pen, width, height) => pen.Thing(Things.Exclamation, width / 2, height / 2, 300)),
            new(1636, 584, 364, 616, 0x7FB08A, (pen, width, height) => Head(pen, width / 2, height * .62, 1.25, Mood.Silly, 3)),
        ],
        ["training"] =
        [
            new(0, 0, 520, 560, 0xF0B23A, (pen, width, height) => Work(pen, width, height, Things.Hammer, 0)), new(544, 0, 700, 560, 0x8FB64E, DrawSawing),
            new(1268, 0, 732, 560, 0x6FA8C8, DrawMeasuring),
            new(0, 584, 600, 616, 0xC8D87A, DrawForeman), new(624, 584, 560, 616, 0xE2C47A, (pen, width, height) => pen.Thing(Things.Target, width / 2, height * .55, 430)),
            new(1208, 584, 792, 616, 0x8CB04B, DrawCamp),
        ],
    };

    static readonly FaceFeatures Newcomer = new() { Race = Race.Human, Hair = 4, HairColour = 2, Brows = 1, Eyes = 3, Nose = 1, Ears = 1, Mouth = 2, Iris = 1, Mark = 1 };

    /// <summary>The same on an upright page: three centred rows, each as full as it can be.</summary>
    public static IEnumerable<SKRect> UprightPlaces(string comic)
    {
        const double Width = 1560, Height = 1880, RowHeight = Height / 3, Gap = 24;
        List<List<Panel>> rows = [[]];
        foreach (var panel in Pages[comic])
        {
            if (Span(rows[^1]) + Gap + panel.Width > Width) rows.Add([]);
            rows[^1].Add(panel);
        }
        foreach (var (number, row) in rows.Index())
        {
            double x = (Width - Span(row)) / 2, middle = Height - (number + .5) * RowHeight;
            foreach (var panel in row)
            {
                yield return SKRect.Create((float)(x / Width), (float)((middle - panel.Height / 2) / Height), (float)(panel.Width / Width), (float)(panel.Height / Height));
                x += panel.Width + Gap;
            }
        }

        static double Span(List<Panel> row) => row.Sum(panel => panel.Width + Gap) - Gap;
    }

    /// <summary>Where the panels of a comic lie, as parts of the page, growing upward.</summary>
    public static IReadOnlyList<SKRect> Places(string comic) =>
        [
            .. Pages[comic].Select(panel =>
                new SKRect((float)(panel.X / PageWidth), (float)(1 - (panel.Y + panel.Height) / PageHeight), (float)((panel.X + panel.Width) / PageWidth), (float)(1 - panel.Y / PageHeight)))
        ];

    public override IEnumerable<string> Examples => Pages.SelectMany(page => Enumerable.Range(1, page.Value.Length).Select(number => $"comic/{page.Key}/{number}"));

    public override SKSizeI Size(ArtName name) => Find(name) is { } panel ? new((int)panel.Width, (int)panel.Height) : MissingArt.Painter.Size(name);

    static Panel? Find(ArtName name) => Pages.GetValueOrDefault(name[1]) is { } page && name.Number(2, 1) is var number && number >= 1 && number <= page.Length ? page[number - 1] : null;

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        if (Find(name) is not { } panel)
        {
            MissingArt.Painter.Paint(canvas, name);
            return;
        }
        var pen = new Pen(canvas);
        double width = panel.Width, height = panel.Height;
        var frame = Polygon(name.Number(2, 1) + 3, 2, (6, 6, 0, 8), (width - 6, 6, 0, 8), (width - 6, height - 6, 0, 8), (6, height - 6, 0, 8));
        var picture = Polygon(name.Number(2, 1) + 4, 2, (6 + Margin, 6 + Margin, 0, 5), (width - 6 - Margin, 6 + Margin, 0, 5), (width - 6 - Margin, height - 6 - Margin, 0, 5),
            (6 + Margin, height - 6 - Margin, 0, 5));
        pen.Ink(frame, 5);
        pen.Fill(frame, Hex(0xFFFBF0));
        pen.Fill(picture, Hex(panel.Back));
        pen.Clip(picture, () =>
        {
            Rays(pen, width, height, Hex(panel.Back));
            panel.Draw(pen, width, height);
        });
        pen.Stroke(picture, 8, Ink);
    }

    static void Rays(Pen pen, double width, double height, SKColor colour)
    {
        double reach = width + height;
        for (var i = 0; i < 18; i += 2)
        {
            double from = i * Math.Tau / 18, to = from + Math.Tau / 18;
            pen.Fill(Polygon(1, 0, (width / 2, height * .55, 0, 0), (width / 2 + Math.Cos(from) * reach, height * .55 + Math.Sin(from) * reach, 0, 0),
                (width / 2 + Math.Cos(to) * reach, height * .55 + Math.Sin(to) * reach, 0, 0)), colour.Light(.9).Fade(.5));
        }
        pen.Glow(width / 2, height * .55, Math.Min(width, height) * .6, colour.Light(2).Fade(.6), 1, SKBlendMode.SrcOver);
    }

    static void Put(Pen pen, double x, double y, double size, Func<Figure, Somebody> create, bool mirrored = false)
    {
        var figure = new Figure(new Dice("comic"), mirrored);
        create(figure).Draw();
        pen.Figure(figure, x, y, size);
    }

    static void Hero(Pen pen, double x, double y, double size, Pose pose, Mood? mood = null) =>
        Put(pen, x, y, size, figure => new WarriorOutfit(figure, Newcomer) { Pose = pose, Face = mood ?? Mood.Happy });

    static void Head(Pen pen, double x, double y, double size, Mood mood, int mouth)
    {
        var figure = new Figure(new Dice("comic"));
        new PlayerHead(figure, Newcomer with { Mouth = mouth }, mood).Draw();
        pen.Figure(figure, x, y, size);
    }

    /// <summary>A jagged star behind whatever has just hit something.</summary>
    static void Bang(Pen pen, double x, double y, double reach, SKColor colour)
    {
        var corners = new Corner[28];
        for (var i = 0; i < corners.Length; i++)
        {
            double angle = i * Math.Tau / corners.Length, length = reach * (i % 2 == 0 ? 1 + Dice.SwingAt(i) * .16 : .66);
            corners[i] = (x + Math.Cos(angle) * length, y + Math.Sin(angle) * length, 0, 0);
        }
        pen.Cel(Polygon(2, 0, corners), colour, 8, 0, false);
    }

    static void DrawTown(Pen pen, double width, double height)
    {
        pen.At(-420, -130, 0, .5, .5, () => TownMap.DrawAll(pen));
        Hero(pen, width * .80, height + 150, .74, Pose.Stand, Mood.Silly);
    }

    static void DrawNotice(Pen pen, double width, double height)
    {
        for (var plank = 0; plank < 5; plank++) pen.Stroke(Curve(false, (0, plank * 120 + 60), (width, plank * 120 + 64)), 6, Ink.Fade(.5));
        pen.At(width / 2, height / 2, -4, 1, 1, () =>
        {
            pen.Cel(Polygon(4, 4, (-130, -200), (126, -206), (134, 196), (-126, 204)), Hex(0xF6E6C0), 7, 9);
            pen.Thing(Things.Sword, 0, -90, 170);
            pen.Thing(Things.Plus, 0, 24, 50);
            pen.Thing(Things.CoinPile, 0, 116, 140);
            pen.Cel(Blob(0, -186, 13, 13), Brick, 5, 4);
        });
    }

    static void DrawSlap(Pen pen, double width, double height)
    {
        Bang(pen, width / 2, height * .5, 240, Hex(0xFFD84A));
        pen.Cel(Polygon(4, 4, (width / 2 - 120, 220), (width / 2 + 116, 212), (width / 2 + 124, 520), (width / 2 - 116, 526)), Hex(0xF6E6C0), 7, 9);
        var figure = new Figure(new Dice("comic"));
        var skin = Hex(PlayerHead.SkinColours[(int)Race.Human][0]);
        figure.Part(figure.Tube((120, -300, 62), (40, -130, 52), (0, -40, 44)), Material.Metal(0xB4C0CC));
        new PlayerHead(figure, Newcomer).Fist(0, 0, 66, 6, skin, 1);
        pen.Figure(figure, width / 2, height * .56, 1.3);
    }

    static void DrawBrannock(Pen pen, double width, double height) => pen.At(width / 2 - 430 * .72, height - 900 * .72, 0, .72, .72, () => Shopkeepers.Draw(pen.Canvas, false, Mood.Smug));

    static void DrawGear(Pen pen, double width, double height)
    {
        for (var i = 0; i < 9; i++) pen.Fill(Brush(13, (50 + i * 42, 20), (52 + i * 42, 160 + i % 3 * 60), (50 + i * 42, 300 + i % 3 * 70)), SKColors.White.Fade(.6));
        Bang(pen, width / 2, height * .82, 190, Hex(0xFFF3C8));
        pen.Thing(Things.Shield, width * .34, height * .62, 230, -16);
        pen.Thing(Things.Helmet, width * .68, height * .66, 200, 12);
        pen.Thing(Things.Sword, width * .52, height * .36, 280, 30);
    }

    static void DrawPromise(Pen pen, double width, double height)
    {
        pen.Hill(Ridge(width, height * .74, 20, 4, 260, height + 40), Hex(0x8CB04B), .1);
        Hero(pen, width / 2, height + 20, .95, Pose.Cheer, Mood.Smug);
        for (var i = 0; i < 6; i++) pen.Spark(80 + i * 90, 90 + i * 67 % 200, 22, SKColors.White);
    }

    static void DrawTavern(Pen pen, double width, double height)
    {
        pen.Light = LightTable.Night;
        pen.Heaven(width, height, height * .8);
        pen.Fill(Ridge(width, height * .74, 16, 4, 260, height + 40), Hex(0x8CB04B));
        var tavern = TownHouse.All.First(house => house.Name == "tavern");
        pen.Sized(width * .24, height * .86, 1.24, () => tavern.Draw(pen));
        pen.Light = LightTable.Day;
        Hero(pen, width * .13, height + 40, .62, Pose.Walk);
    }

    static void DrawGuests(Pen pen, double width, double height)
    {
        foreach (var (x, y, name) in new[] { (130, 650, "orc"), (430, 650, "elf"), (280, 720, "wizard") })
            Put(pen, x, y, .8, figure => QuestGivers.Create(figure, name, Mood.Scared with { Pupil = .2, LookX = -.6 }));
    }

    static void DrawLandlady(Pen pen, double width, double height) => Put(pen, width / 2, height + 130, 1.02, figure => new Landlady(figure));

    static void DrawSpill(Pen pen, double width, double height)
    {
        Bang(pen, width / 2, height * .62, 230, Hex(0xFFD84A));
        for (var i = 0; i < 9; i++) pen.Cel(Blob(width / 2 + Math.Cos(Math.PI + i * .39) * 170, height * .56 + Math.Sin(Math.PI + i * .39) * 190, 17 + i % 3 * 5, 22, i, .05), Hex(0xFFF6E0), 5, 5);
        pen.Thing(Things.Mug, width / 2, height * .62, 300, 5);
        pen.Cel(RoundBox(-20, height * .82, width + 40, 160, 4), Hex(0x8A5730), 7, 12);
    }

    static void DrawWhisper(Pen pen, double width, double height)
    {
        Put(pen, width * .56, height + 110, .98, figure => QuestGivers.Create(figure, "questgiver", Mood.Sly));
        pen.Thing(Things.Map, width * .24, height * .74, 190, -10);
        pen.Thing(Things.Chat, width * .2, height * .22, 150);
    }

    static void Work(Pen pen, double width, double height, Action<Pen> tool, double turn)
    {
        pen.Cel(Polygon(3, 2, (-20, height * .72), (width + 20, height * .70), (width + 20, height + 20), (-20, height + 20)), Hex(0xB98550), 8, 14);
        pen.Cord(22, 11, Hex(0xA9B6C8), (width * .46, height * .58), (width * .46, height * .74));
        Bang(pen, width * .46, height * .56, 90, Hex(0xFFF3C8));
        pen.Thing(tool, width * .5, height * .36, 330, turn - 30);
    }

    static void DrawSawing(Pen pen, double width, double height)
    {
        pen.Cel(Polygon(3, 2, (-20, height * .62), (width + 20, height * .60), (width + 20, height * .76), (-20, height * .78)), Hex(0xC9955A), 8, 13);
        var teeth = new List<Corner> { (width * .16, height * .42, 0, 6), (width * .82, height * .34, 0, 6), (width * .82, height * .46, 0, 0) };
        for (var i = 0; i <= 22; i++) teeth.Add((width * (.82 - i * .03), height * (.465 + i * .004) + (i % 2 == 0 ? 0 : 26), 0, 0));
        pen.Cel(Polygon(4, 0, [.. teeth]), Hex(0xB9C6D6), 8, 10);
        pen.Cel(RoundBox(width * .78, height * .26, 120, 130, 26), Hex(0xA8503A), 8, 12);
        for (var i = 0; i < 26; i++) pen.Fill(Blob(width * .5 + Dice.SwingAt(i, 1) * 130, height * .86 + Dice.SwingAt(i, 2) * 50, 8, 6, i, .2), Hex(0xF0D8A0));
    }

    static void DrawMeasuring(Pen pen, double width, double height)
    {
        var tape = Polygon(3, 1, (110, height * .52), (width + 20, height * .50), (width + 20, height * .64), (110, height * .66));
        pen.Cel(tape, Hex(0xF0C842), 8, 10);
        for (var mark = 0; mark < 24; mark++) pen.Stroke(Curve(false, (230 + mark * 24, height * .515), (230 + mark * 24, height * (mark % 4 == 0 ? .60 : .56))), 6, Ink);
        pen.Cel(Blob(130, height * .56, 120, 124, 3, .01, 18), Hex(0xC8402F), 9, 18);
        pen.Cel(Blob(130, height * .56, 62, 64, 3, .01, 14), Hex(0xF6E6C4), 7, 9);
        pen.Thing(Things.Target, width * .7, height * .26, 200);
    }

    static void DrawForeman(Pen pen, double width, double height)
    {
        Put(pen, width * .5, height + 60, .98, figure => new Groom(figure, 1));
        pen.Thing(Things.Checklist, width * .84, height * .3, 170, 8);
    }

    static void DrawCamp(Pen pen, double width, double height)
    {
        pen.At(width / 2 - 500 * .8, -250, 0, .8, .8, () => DungeonMap.DrawTraining(pen));
        Hero(pen, width / 2, height + 30, .74, Pose.Cheer);
    }
}

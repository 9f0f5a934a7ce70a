/*
 * Paints an encounter either as a square picture or as a small round badge, chosen by the third
 * part of the art name. Create turns a number into a filled Figure, which is then fitted into a
 * rectangle of the canvas. Numbers from 1000 up go through Wanted to the number of the creature
 * sought, whose figure is drawn onto a notice. A new encounter needs a case in Create, or it shows
 * a closed chest.
 */
namespace KestroGames.Content;

/// <summary>What one meets at a crossroad, by the encounter's number: "encounter/22", and "encounter/22/round" for the log. From 1000 they are rewards on somebody's head.</summary>
[Draws("encounter")]
sealed class Encounters : RuledPainter
{
    const int Side = 512, RoundSide = 200, FirstBounty = 1000;

    /// <summary>Whom the notices are about, by the story's number.</summary>
    static readonly Dictionary<int, int> Wanted = new() { [0] = 1, [2] = 22, [3] = 32, [4] = 44, [7] = 73, [8] = 83, [9] = 91, [10] = 102, [11] = 112, [12] = 124 };

    static readonly uint[] Grounds = [0x6A9A5A, 0x5A86A6, 0xB08850, 0x8A6AA0, 0x5A9A90, 0xB0705A];

    public override IEnumerable<string> Examples => ExpeditionStories.Encounters.SelectMany(encounter => (string[])[$"encounter/{encounter.Number}",
        $"encounter/{encounter.Number}/round"]);

    /// <summary>
    /// Paint tests the same name part, so the two have to agree; otherwise a picture laid out for
    /// 512 would land on a canvas of 200.
    /// </summary>
    public override SKSizeI Size(ArtName name) => name[2] == "round" ? new(RoundSide, RoundSide) : new(Side, Side);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        int number = name.Number(1, 1);
        // Rounds are tested first because PaintRound sorts out bounties itself. For 1004 the story
        // is 4 and Wanted gives encounter 44; a story without an entry makes the lookup throw.
        if (name[2] == "round") PaintRound(canvas, number);
        else if (number >= FirstBounty) PaintPostedNotice(new Pen(canvas), Wanted[number - FirstBounty]);
        else Create(number).DrawIn(canvas, new SKRect(16, 16, Side - 16, Side - 20));
    }

    static void PaintRound(SKCanvas canvas, int number)
    {
        const double Middle = RoundSide / 2.0;
        var pen = new Pen(canvas);
        var circle = Forms.Oval(Middle, Middle, Middle - 2, Middle - 2);
        // Dividing by ten first gives encounters of one story the same ground: 21 and 22 both take
        // entry 2. The remainder keeps higher stories inside the list, so 102 takes 10 % 6 = 4.
        var ground = Tone.Hex(Grounds[number / 10 % Grounds.Length]);
        pen.Clip(circle, () =>
        {
            pen.GradientDown(circle, ground.Mix(Joinery.Paper, .8), ground.Mix(Joinery.Paper, .25));
            if (number >= FirstBounty)
            {
                canvas.Save();
                canvas.Translate(24, 24);
                // Shrinks the notice's 512 units to 152, which with the shift of 24 leaves an
                // equal margin on either side of the 200.
                canvas.Scale(152f / Side);
                PaintNotice(canvas, Wanted[number - FirstBounty]);
                canvas.Restore();
            }
            else Create(number).DrawIn(canvas, new SKRect(22, 16, RoundSide - 22, RoundSide - 24));
        });
        // Stroked after the clip has ended, since the clip would cut away the outer half of the
        // line.
        pen.Stroke(circle, 5, Tone.Ink);
    }

    static void PaintPostedNotice(Pen pen, int wanted)
    {
        const double Shrunk = .8;
        pen.Stand(Side / 2.0, Side - 22, 1, figure => new EncounterThings(figure).NoticePost());
        pen.At(Side * (1 - Shrunk) / 2, 36, 0, Shrunk, Shrunk, () => PaintNotice(pen.Canvas, wanted));
    }

    /// <summary>
    /// Works in the full 512 square whatever the final size; callers scale the canvas beforehand.
    /// The portrait is a second figure, drawn after the paper so that it lies on top, and without a
    /// ground.
    /// </summary>
    static void PaintNotice(SKCanvas canvas, int wanted)
    {
        var notice = new Figure(new Dice($"notice {wanted}")) { InkWidth = 6, Frame = new SKRect(0, 0, Side, Side) };
        notice.At(Side / 2.0, Side / 2.0, () => new EncounterThings(notice).Notice());
        notice.Draw(canvas);
        Create(wanted).DrawIn(canvas, new SKRect(130, 122, 382, 372), ground: false);
    }

    static Figure Create(int number)
    {
        var figure = new Figure(Looks(number)) { InkWidth = 7 };
        var things = new EncounterThings(figure);
        // The switch merely chooses what to run, and draw() below then fills the figure. The first
        // case passes the number on as the target's kind.
        Action draw = number switch
        {
            <= 3 => () => things.Target(number),
            11 => things.PaperRoll,
            21 => things.Steak,
            22 => new Dragon(figure) { Mood = Mood.Angry }.Draw,
            31 => things.Campfire,
            32 => things.Phoenix,
            33 => things.Ash,
            41 => things.HoofPrint,
            42 => things.HairOnThorns,
            43 => things.RainbowPile,
            44 => new Horse(figure, hasHorn: true) { Mood = Mood.Happy }.Draw,
            51 => things.Cupcake,
            61 => things.StrawberryCake,
            71 => things.Hurdle,
            72 => things.Wall,
            73 => things.Podium,
            81 => things.Socks,
            82 => things.Laundry,
            83 => new Noble(figure, isWoman: true) { Pose = Pose.Stand }.Draw,
            91 => () => things.SwordInStone(0),
            92 => () => things.SwordInStone(1),
            93 => () => things.SwordInStone(2),
            101 => () => things.Well(0),
            102 => () => things.Well(1),
            103 => () => things.Well(2),
            111 => new Noble(figure, isWoman: false) { Pose = Pose.Stand }.Draw,
            112 => things.FrogPrince,
            121 => things.SpareArm,
            122 => things.SpareLeg,
            123 => things.SpareHead,
            124 => things.SewnTogether,
            131 => () => figure.At(0, -170, 24, 1, 1, () => new Goods(figure).Key(0xF0C042)),
            _ => new Chests(figure).Closed,
        };
        draw();
        return figure;
    }

    /// <summary>
    /// The listed numbers give their dice named traits for the creature that Create will draw; the
    /// others get dice named after their own number.
    /// </summary>
    static Dice Looks(int number) => number switch
    {
        22 => new("encounter", ("colour", 1, 6), ("heads", 0, 5)),
        32 => new("encounter", ("kind", 0, 5), ("colour", 1, 7), ("armed", 1, 2)),
        112 => new("encounter", ("colour", 1, 4)),
        124 => new("encounter", ("skin", 0, 3), ("colour", 3, 6)),
        _ => new($"encounter {number}"),
    };
}

/*
 * Draws a wheel of fortune with its stand, prizes, birds, candles and keeper, one picture per
 * name. Size and Paint both switch on the second word of the name and have to agree, since the
 * drawing methods use fixed coordinates within the size given there. Names outside the switch are
 * looked up in Prizes and then among the keeper's moods; what neither knows goes to MissingArt.
 * The keeper is a Figure that is filled first and then placed with the pen, while the rest is
 * drawn directly.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Tib, the keeper of the wheel of fortune.</summary>
sealed class WheelKeeper : Somebody
{
    static readonly FaceFeatures Tib = new() { Race = Race.Gnome, Skin = 0, Hair = 5, HairColour = 8, Brows = 4, Beard = 1, Nose = 2, Ears = 3, Iris = 1, Mark = 1 };

    /// <summary>His face, mouth and hands by the name of the mood.</summary>
    static readonly Dictionary<string, (Mood Face, int Mouth, double Lift)> Moods = new()
    {
        ["normalmood"] = (Mood.Happy, 2, 0), ["waitingmood"] = (Mood.Scared with { LookY = -.4 }, 5, 90), ["angrymood"] = (Mood.Angry, 6, 10), ["happymood"] = (Mood.Silly, 3, 190),
        ["superangrymood"] = (Mood.Mad, 8, 150),
    };

    /// <summary>
    /// The mood must be one that Knows accepts, as the lookup throws for any other. The mouth has
    /// to be chosen here because the base constructor takes the finished face.
    /// </summary>
    public WheelKeeper(Figure figure, string mood) : base(figure, Tib with { Mouth = Moods[mood].Mouth })
    {
        var (face, _, lift) = Moods[mood];
        (Coat, Sleeve, Cuff, Trousers, Shoes, HasSkirt) = (0xC8402F, 0xF0C860, 0xC8402F, 0x3F6FA8, 0x7A4A28, true);
        (Shoulder, Belly, Hip) = (98, 96, 80);
        Face = face;
        // Lift raises both hands and spreads them a little. At 190, for "happymood", the first
        // goes from (-182, -216) to (-223.8, -406) and the other from (172, -210) to (210, -381).
        Pose = Pose.Stand with { Hand = (-182 - lift * .22, -216 - lift), Other = (172 + lift * .2, -210 - lift * .9), Nod = face == Mood.Scared ? -6 : 0 };
    }

    public static bool Knows(string mood) => Moods.ContainsKey(mood);

    protected override void Chest()
    {
        // Steps of 2 from -3 to 3 give four stripes with none in the middle, where the buttons go.
        // They widen from 30 to 34 towards the hem.
        for (int stripe = -3; stripe <= 3; stripe += 2) Fill(Polygon((stripe * 34 - 15, -240), (stripe * 34 + 15, -240), (stripe * 38 + 17, 100), (stripe * 38 - 17, 100)), Hex(0xF6E6C4));
        Buttons(0xF0C042, 4, -150, 38);
    }

    protected override void Over()
    {
        foreach (int side in FarAndNear) Part(Smooth(Sharp(0, -198), Sharp(side * 62, -232), Sharp(side * 62, -164)), 0x2F8A84, ink: 4);
        Part(Oval(0, -198, 14), 0xF0C042, ink: 4);
        Belt(94);
    }

    /// <summary>
    /// The whole hat is drawn upright around its brim and tilted by 9 degrees as one. The brim
    /// comes second to cover the lower edge of the crown.
    /// </summary>
    protected override void Hat() => At(16, -128, 9, 1, 1, () =>
    {
        Part(Slab(10, (-58, -100), (58, -100), (52, 0), (-52, 0)), 0x2F8A84, () => Fill(Polygon((-80, -30), (80, -30), (80, -8), (-80, -8)), Hex(0xF0C042)));
        Part(Smooth(Sharp(-98, 6), (0, -8), Sharp(98, 6), (0, 22)), 0x2F8A84);
    });
}

/// <summary>The wheel of fortune with everything that hangs on it: "wheel/wheel", "wheel/happymood", "wheel/goldsmall".</summary>
[Draws("wheel")]
sealed class FortuneWheel : Painter
{
    /// <summary>
    /// The gold disc reaches Rim + 22 = 492 from the middle, which leaves 8 to the edge of the
    /// picture.
    /// </summary>
    const double Side = 1000, Middle = Side / 2, Rim = 470;

    /// <summary>By how many degrees the wheel has turned when a field, from the first to the last, lies below the stopper.</summary>
    static readonly double[] Rest = [346, 307.8, 273.3, 239.7, 204.3, 168.6, 130.7, 95.3, 61.23, 25.8];

    /// <summary>
    /// The flag only chooses the size, 136 or 96 in a square of 150, so a small and a large prize
    /// can share one drawing.
    /// </summary>
    static readonly Dictionary<string, (Action<Pen> Thing, bool IsLarge)> Prizes = new()
    {
        ["goldsmall"] = (Things.Coin, false), ["goldlarge"] = (Things.CoinPile, true), ["woodsmall"] = (Things.Wooden, false), ["woodlarge"] = (Things.Wooden, true),
        ["stonesmall"] = (Things.StoneBlocks, false), ["stonelarge"] = (Things.StoneBlocks, true),
        ["xpsmall"] = (Things.Experience, false), ["xplarge"] = (Things.Experience, true), ["crystal"] = (Things.Splinter, true), ["souls"] = (Things.Soul, true),
        ["fruits"] = (Things.FruitBasket, true), ["item"] = (Things.Gift, true), ["mushroom"] = (Things.Mushroom, true),
    };

    /// <summary>
    /// Prizes are taken from their table, so a new one appears by itself. Moods are listed by hand
    /// and have to be added here as well.
    /// </summary>
    public override IEnumerable<string> Examples =>
        [
            .. new[] { "wheel", "second", "overlay", "chicken", "stopperbird", "candlestopleftoverlaysprite", "normalmood", "waitingmood", "angrymood", "happymood",
                "superangrymood" }.Concat(Prizes.Keys).Select(part => $"wheel/{part}")
        ];

    /// <summary>
    /// The last arm serves prizes and unknown names alike with 150 by 150.
    /// </summary>
    public override SKSizeI Size(ArtName name) => name[1] switch
    {
        "wheel" or "second" => new((int)Side, (int)Side),
        "overlay" => new(1100, 1100),
        "chicken" => new(220, 230),
        "stopperbird" => new(200, 220),
        "candlestopleftoverlaysprite" => new(360, 300),
        _ => WheelKeeper.Knows(name[1]) ? new(700, 860) : new(150, 150),
    };

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var pen = new Pen(canvas);
        switch (name[1])
        {
            // Both wheels share their geometry and differ only in these four colours.
            case "wheel": DrawWheel(pen, [Hex(0xC8402F), Hex(0xF2E4BC), Hex(0x2F8A84), Hex(0xF2E4BC)]); break;
            case "second": DrawWheel(pen, [Hex(0x6A4A9A), Hex(0xF0D890), Hex(0x3F6FA8), Hex(0xF0D890)]); break;
            case "overlay": DrawFrame(pen); break;
            case "chicken": DrawChicken(pen); break;
            case "stopperbird": DrawWoodpecker(pen); break;
            case "candlestopleftoverlaysprite":
                // The middle candle stands 34 lower than its neighbours, at 264 against 230.
                for (var i = 0; i < 3; i++) pen.Candle(80 + i * 100, 230 + i % 2 * 34, 1.9, 150);
                break;
            default:
                if (Prizes.TryGetValue(name[1], out var prize)) pen.Thing(prize.Thing, 75, 75, prize.IsLarge ? 136 : 96);
                else if (WheelKeeper.Knows(name[1])) DrawKeeper(pen, name[1]);
                else MissingArt.Painter.Paint(canvas, name);
                break;
        }
    }

    static void DrawKeeper(Pen pen, string mood)
    {
        // The seed is the same for every mood, so that what the dice decide does not change when
        // the keeper's mood does.
        var figure = new Figure(new Dice("tib"));
        new WheelKeeper(figure, mood).Draw();
        // Placed at half the width of 700, with the origin at 900, below the picture's lower edge
        // at 860.
        pen.Figure(figure, 350, 900, 1.14);
    }

    static void DrawWheel(Pen pen, SKColor[] colours)
    {
        // The fields end at Rim - 26 = 444, so 48 of this disc stays visible as the rim.
        pen.Cel(Blob(Middle, Middle, Rim + 22, Rim + 22, 2, .003, 24), Gold, 9, 16);
        for (var field = 0; field < Rest.Length; field++)
        {
            // The borders fall from 365.9 to 5.9, exactly one turn, so the last field closes
            // against the first. This needs Rest to fall from entry to entry; field 0 runs from
            // 326.9 to 365.9 and is 39 degrees wide.
            double from = Edge(field), to = Edge(field + 1);
            var path = new SKPathBuilder();
            path.MoveTo((float)Middle, (float)Middle);
            // Skia counts angles clockwise from the right, so 90 is taken off to start at the top.
            // Field 0 starts at 236.9 and sweeps 39. With false the arc is joined to the middle by
            // a line, and Close draws the way back.
            path.ArcTo(SKRect.Create((float)(Middle - Rim + 26), (float)(Middle - Rim + 26), (float)(Rim - 26) * 2, (float)(Rim - 26) * 2), (float)(to - 90), (float)(from - to), false);
            path.Close();
            var sector = new Shape(path.Detach());
            // Ten fields over four colours end on the second one, so the last field still differs
            // from the first beside it.
            pen.Fill(sector, colours[field % colours.Length]);
            pen.Band(sector, -10, -10, colours[field % colours.Length].Shade(.8).Fade(.6));
            pen.Stroke(sector, 7, Ink);
        }
        // Bulbs stand 18 degrees apart at 468, midway between the fields' edge at 444 and the
        // disc's at 492. Their number must stay even, or two of one colour would meet.
        for (var i = 0; i < 20; i++)
        {
            double angle = i * Math.Tau / 20;
            pen.Cel(Blob(Middle + Math.Cos(angle) * (Rim - 2), Middle + Math.Sin(angle) * (Rim - 2), 13, 13), i % 2 == 0 ? Hex(0xFFF3B8) : Hex(0xE8502E), 5, 3);
        }
        // The hub hides the point where the sectors' tips and outlines meet.
        pen.Cel(Blob(Middle, Middle, 92, 92, 3, .005, 18), Gold, 8, 13);
        pen.Thing(Things.Clover, Middle, Middle, 116);

        // the border halfway to the neighbour, clockwise from the top
        static double Edge(int field)
        {
            // The last field comes before field 0, so its angle is raised by a full turn: 25.8 +
            // 360 = 385.8, and with 346 the border lies at 365.9.
            double before = Rest[(field + Rest.Length - 1) % Rest.Length] + (field == 0 ? 360 : 0), here = Rest[field % Rest.Length] - (field == Rest.Length ? 360 : 0);
            return field == Rest.Length ? (Rest[^1] + Rest[0] - 360) / 2 : (before + here) / 2;
        }
    }

    /// <summary>The stand before and around the wheel.</summary>
    static void DrawFrame(Pen pen)
    {
        // The picture is 1100 wide, so 550 is its middle. The posts lean inwards from 500 to 470,
        // where the lanterns hang at their tops.
        foreach (int side in Sides)
        {
            pen.Cel(Strip(70, 54, (550 + side * 500, 1090), (550 + side * 520, 620), (550 + side * 470, 180)), Wood, 8, 14);
            pen.Lantern(550 + side * 470, 170);
        }
        pen.Bunting(60, 150, 550, 40, 30, 9, 2.2);
        pen.Bunting(550, 40, 1040, 150, 30, 9, 2.2);
    }

    static void DrawChicken(Pen pen)
    {
        pen.GroundShadow(116, 216, 80, 12);
        // The legs come before the body, which covers their upper ends.
        foreach (int x in (ReadOnlySpan<int>)[96, 136]) pen.Cord(12, 6, Hex(0xF0902A), (x, 176), (x, 210), (x - 16, 216));
        pen.Cel(Smooth((30, 130), (44, 86), (84, 66), (130, 84), Sharp(204, 70), (196, 130), (160, 180), (84, 188)), Hex(0xFBF4E4), 6, 14);
        pen.Cel(Smooth((96, 110), (140, 104), Sharp(176, 128), (130, 156), (98, 146)), Hex(0xEFE0C4), 5, 7);
        pen.Cel(Smooth((34, 120), (30, 60), (54, 28), (86, 32), (98, 70), (92, 116)), Hex(0xFBF4E4), 6, 9);
        pen.Cel(Smooth((46, 34), (44, 8), (60, 18), (70, 2), (80, 18), (94, 12), (88, 38)), Brick, 5, 5);
        pen.Cel(Polygon(2, .5, (36, 56), (4, 70, 0, 4), (36, 80)), Hex(0xF0902A), 5, 4);
        pen.Cel(Blob(40, 94, 9, 14, 2, .02), Brick, 4, 3);
        pen.Dot(58, 58, 10, 12, SKColors.White);
        // The pupil sits 3 left of the white's middle, so the bird looks the way its beak points.
        pen.Dot(55, 59, 5, 7, Ink);
    }

    /// <summary>It stops the wheel with its beak, and has opinions about that.</summary>
    static void DrawWoodpecker(Pen pen)
    {
        pen.Cel(Smooth((40, 60), (64, 18), (110, 6), (156, 30), (168, 86), (140, 132), (84, 134), (46, 108)), Hex(0x3F6FA8), 7, 14);
        pen.Cel(Smooth((60, 24), Sharp(50, -2), (92, 8), Sharp(120, -6), (140, 20), (100, 30)), Brick, 5, 6);
        // The beak points straight down to 212 in a picture 220 high.
        pen.Cel(Polygon(3, .5, (76, 118), (100, 212, 0, 6), (126, 118)), Hex(0xF0B23A), 7, 9);
        foreach (int side in Sides)
        {
            pen.Cel(Blob(102 + side * 30, 70, 25, 28, 2, .01), SKColors.White, 5, 3);
            // The pupils lie 6 nearer the middle and 10 lower than the whites, so the bird squints
            // down at its beak.
            pen.Dot(102 + side * 24, 80, 9, 11, Ink);
            pen.Fill(Brush(12, (102 + side * 54, 34), (102 + side * 30, 38), (102 + side * 8, 50)), Ink);
        }
    }
}

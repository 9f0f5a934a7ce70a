/*
 * Registers the town's moving things, most of them as numbered frames, each with a function that
 * works out its picture from the frame number. The constructor fills the list; frames count from 1
 * there, and the functions get either a frame from 0 or a phase from 0 up to but not including 1.
 * No function keeps anything for the next frame, so one frame can be painted without the others.
 * The guards are posed by TownGuard and tinted here for the night.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// What moves in the town, frame by frame: "townanimation/guard1/idle/3", "townanimation/smoke/1". All frames of one thing share a size
/// and stand on the same point.
/// </summary>
[Draws("townanimation")]
sealed class TownAnimations : ListedPainter
{
    public const int FlagFrames = 8, SmokeFrames = 10;

    const float GuardScale = .212f;

    static readonly SKColor Fire = Hex(0xFF9A3A);

    /// <summary>The guards' night, as strong as the tint that the others get.</summary>
    static readonly float[] Night = [.70f, .05f, .05f, 0, 0, .03f, .72f, .05f, 0, 0, .04f, .06f, .96f, 0, 0, 0, 0, 0, 1, 0];

    public TownAnimations()
    {
        SKSizeI tall = new(120, 220), guard = new(170, 190);
        foreach (int number in (int[])[1, 2, 3])
            foreach (string kind in (string[])["idle", "idlenight", "reaction", "reactionnight"])
            {
                // Only the start of the name decides, so "idlenight" gets the 6 frames of "idle"
                // and "reactionnight" the 8 of "reaction".
                int frames = kind.StartsWith("idle", StringComparison.Ordinal) ? TownGuard.IdleFrames : TownGuard.ReactionFrames;
                AddFrames($"guard{number}/{kind}", frames, guard, (pen, frame) => DrawGuard(pen, number, kind, frame - 1), pivot: OnGround);
            }
        // With 8 frames the phase goes from 0 to 7/8. A phase of 1 would look like 0 and hold the
        // loop still for a frame.
        AddFrames("flag1", FlagFrames, tall, (pen, frame) => DrawFlag(pen, Sea, (frame - 1.0) / FlagFrames), pivot: OnGround);
        AddFrames("flag2", FlagFrames, tall, (pen, frame) => DrawFlag(pen, Brick, (frame - 1.0) / FlagFrames), pivot: OnGround);
        foreach (var (name, fresh) in new[] { ("smoke", Hex(0x6E6470)), ("whitesmoke", SKColors.White) })
            AddFrames(name, SmokeFrames, tall, (pen, frame) => DrawSmoke(pen, fresh, (frame - 1.0) / SmokeFrames), pivot: OnGround);
        Add("floatinggems", new(150, 190), DrawGems, pivot: OnGround);
        Add("fire", new(60, 70), pen => pen.Flame(30, 56, 1), pivot: OnGround);
    }

    static void DrawGuard(Pen pen, int number, string kind, int frame)
    {
        const double Middle = 92, Ground = 178;
        bool isNight = kind.EndsWith("night", StringComparison.Ordinal);
        if (isNight)
        {
            using var filter = SKColorFilter.CreateColorMatrix(Night);
            using var paint = new SKPaint { ColorFilter = filter };
            pen.Canvas.SaveLayer(paint);
        }
        pen.GroundShadow(Middle + 6, Ground, 46, 9);
        if (number == 2) DrawBasket(pen, 30, Ground + 4);
        pen.Canvas.Save();
        pen.Canvas.Translate((float)Middle, (float)Ground);
        TownGuard.Frame(number, kind.StartsWith('r'), frame).Draw(pen.Canvas, GuardScale);
        pen.Canvas.Restore();
        if (!isNight) return;
        // Closes the tinted layer before the fire is drawn, so flame and glow keep their full
        // colour. The Save and Restore around the guard must stay paired, or this would close the
        // wrong level.
        pen.Canvas.Restore();
        // The two remainders repeat together after 6 frames, which is the length of the idle loop,
        // so the flicker closes with it.
        pen.Flame(30, Ground - 34 + frame % 2 * 2, .74 + frame % 3 * .05);
        pen.Glow(34, Ground - 44, 120, Fire.Fade(.42), 1);
    }

    static void DrawBasket(Pen pen, double x, double y) => pen.At(x, y, () =>
    {
        foreach (int leg in (ReadOnlySpan<int>)[-1, 1]) pen.Cord(8, 4, Hex(0x5A5468), (leg * 16, 0), (0, -26));
        pen.Cel(Smooth(Sharp(-21, -40), Sharp(21, -40), (13, -22), (-13, -22)), Hex(0x6A6478), 4, 4);
        foreach (int log in (ReadOnlySpan<int>)[-1, 1]) pen.Cord(10, 6, Hex(0x8A5730), (-log * 12, -40), (log * 12, -48));
    });

    /// <summary>A pole whose cloth runs through one wave in a loop.</summary>
    static void DrawFlag(Pen pen, SKColor colour, double phase)
    {
        const int Steps = 10;
        pen.GroundShadow(26, 214, 20, 5);
        pen.Cord(11, 6, Hex(0xB98550), (20, 212), (20, 14));
        pen.Cel(Blob(20, 11, 8, 8), Gold, 3.6, 2);
        var cloth = new Corner[(Steps + 1) * 2];
        for (int i = 0; i <= Steps; i++)
        {
            double along = i / (double)Steps;
            // The factor along is 0 at the pole, so the cloth stays fastened there and swings by
            // up to 9 units at its free end.
            double wave = Math.Sin((along * 1.1 - phase) * Math.Tau) * along * 9;
            // The upper edge is filled from the front and the lower from the back, which makes one
            // closed outline: i = 0 sets corners 0 and 21, i = 10 sets 10 and 11.
            cloth[i] = (24 + along * 88, 24 + wave);
            cloth[^(i + 1)] = (24 + along * 84, 84 + wave + along * 3);
        }
        var flag = Polygon(3, 0, cloth);
        pen.Cel(flag, colour, 5, 6);
        pen.Clip(flag, () =>
        {
            for (int i = 0; i <= 12; i++)
            {
                double along = i / 12.0;
                double slope = Math.Cos((along * 1.1 - phase) * Math.Tau);
                pen.Box(24 + along * 88, 0, 9, 110, (slope > 0 ? Hex(0x2A1038) : SKColors.White).Fade(Math.Abs(slope) * .16));
            }
        });
        double middle = Math.Sin((.45 * 1.1 - phase) * Math.Tau) * 4;
        pen.Thing(Things.Mushroom, 64, 54 + middle, 40, Math.Cos((.45 * 1.1 - phase) * Math.Tau) * 7);
    }

    /// <summary>Puffs that rise, grow and fade; after the last frame the first follows without a seam.</summary>
    static void DrawSmoke(Pen pen, SKColor fresh, double phase)
    {
        const int Puffs = 5;
        for (int i = 0; i < Puffs; i++)
        {
            // At the end of the loop a puff has come to where the next one begins it: puff 0 has
            // age .18 in the last frame, puff 1 has .2 in the first. As the oldest nears 1, its
            // opacity falls towards 0.
            double age = (phase + i) / Puffs;
            double radius = 9 + age * 26;
            var grey = fresh.Mix(Hex(0xE8E4E0), age);
            pen.Fill(Puff(40 + age * 44 + Math.Sin(age * 9) * 5, 206 - age * 180, radius, radius * .8, i + 3, 7, .6), grey.Fade(.78 * (1 - age * age)));
        }
    }

    static void DrawGems(Pen pen)
    {
        pen.Glow(75, 90, 90, Hex(0xC87AFF).Fade(.5));
        foreach (var (x, y, size, turn) in new[] { (75, 78, 1.0, 4), (36, 118, .5, -14), (114, 126, .56, 16), (52, 34, .34, -8), (108, 42, .3, 12) })
            pen.At(x, y, turn, size, size, () =>
            {
                // Dividing by size undoes the pen's scaling, so small gems get the same outline: 5
                // / .5 is 10, drawn at half scale as 5.
                pen.Cel(Polygon(2, .6, (0, -58, 0, 3), (24, -22, 0, 3), (20, 26, 0, 3), (0, 56, 0, 3), (-22, 24, 0, 3), (-24, -20, 0, 3)), Hex(0x9A5AE0), 5 / size, 8);
                pen.Fill(Polygon(2, 0, (0, -52), (-6, -16), (-2, 48), (-18, 22), (-20, -18)), Hex(0xE0B8FF).Fade(.7));
                pen.Fill(Polygon(2, 0, (2, -50), (20, -20), (8, -14)), SKColors.White.Fade(.6));
            });
        pen.Spark(98, 30, 13, SKColors.White);
        pen.Spark(34, 74, 9, SKColors.White);
    }
}

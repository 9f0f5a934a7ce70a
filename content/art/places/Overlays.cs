/*
 * Registers named drawings with their sizes, some as single pictures and some as numbered frames
 * of a loop. The constructor binds each name to a static method that paints it. Frames count from
 * 1 and become a phase from 0 to just under 1, from which the coin and the vortex work out their
 * whole state, so no frame depends on another. The single pictures vary their parts by fixed seeds
 * and loop indices.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// What lies before a place or runs in a loop on top of it: "overlay/frontrow", "overlay/coin/1". The vortex of a portal has as many arms
/// as there are loops in a turn, so the last frame leads into the first.
/// </summary>
[Draws("overlay")]
sealed class Overlays : ListedPainter
{
    public const int CoinFrames = 12, PortalFrames = 12;

    const int Arms = 4;

    public Overlays()
    {
        SKSizeI vortex = new(400, 400), garland = new(2560, 330);
        // The 1.0 makes this a division of doubles: twelve frames give 0, 1/12 and so on up to
        // 11/12. A phase of 1 would repeat the first frame and make the loop stutter.
        AddFrames("coin", CoinFrames, new(96, 96), (pen, frame) => DrawCoin(pen, (frame - 1.0) / CoinFrames));
        AddFrames("yellowportal", PortalFrames, vortex, (pen, frame) => DrawVortex(pen, (frame - 1.0) / PortalFrames, Hex(0xF0A020)));
        AddFrames("blueportal", PortalFrames, vortex, (pen, frame) => DrawVortex(pen, (frame - 1.0) / PortalFrames, Hex(0x3A6AF0)));
        Add("portalring", new(620, 660), DrawRing);
        Add("frontrow", new(2560, 230), DrawFrontRow);
        Add("streamers", garland, DrawStreamers);
        Add("lanterns", garland, DrawLanterns);
        Add("tavernfeast", new(2000, 1400), DrawFeast);
    }

    static void DrawStreamers(Pen pen)
    {
        // Each string ends where the next begins: the first runs from (-20, 20) to (630, 80), the
        // second from there to (1280, 20). The last ends at 2580, past the right edge.
        for (int i = 0; i < 4; i++) pen.Bunting(-20 + i * 650, 20 + i % 2 * 60, 630 + i * 650, 80 - i % 2 * 60, 150, 13, 2.2);
    }

    static void DrawFeast(Pen pen)
    {
        for (int i = 0; i < 3; i++) pen.Bunting(-10 + i * 675, 40 + i % 2 * 20, 665 + i * 675, 60 - i % 2 * 20, 110, 11, 2.4);
    }

    static void DrawRing(Pen pen)
    {
        const int Stones = 17;
        pen.GroundShadow(330, 636, 240, 24, .6);
        for (int i = 0; i < Stones; i++)
        {
            // Starting half a step past straight down leaves a joint at the foot, and as 17 is
            // odd, stone 8 lands exactly on top: 8.5 / 17 is half a turn.
            double angle = (i + .5) / Stones * Math.Tau + Math.PI / 2;
            double x = 310 + Math.Cos(angle) * 238;
            double y = 320 + Math.Sin(angle) * 262;
            pen.At(x, y, angle * 180 / Math.PI, 1, 1, () =>
            {
                // Once turned, local x points outwards, so the longer edge at 44 faces out and the
                // stones become wedges.
                pen.Cel(Polygon(i + 3, 3, (-40, -50, 0, 16), (44, -58, 0, 16), (44, 58, 0, 16), (-40, 50, 0, 16)), Hex(0x8E88A8).Shade(Dice.At(i, 4) * .5), 7, 12);
                if (i % 3 == 0) pen.Unlit(() => pen.Stroke(Curve(false, (-14, -18), (12, -6), (-10, 6), (14, 20)), 8, Hex(0x8AC8FF)));
            });
        }
        foreach (int side in Sides) pen.Rock(310 + side * 190, 650, 170, 6 + side, Hex(0x8E88A8));
    }

    /// <summary>Backs of heads, hats and raised hands, almost black.</summary>
    static void DrawFrontRow(Pen pen)
    {
        // The whole crowd draws from these dice in turn, so an added or moved draw changes the
        // figures that follow.
        var dice = new Dice(12);
        SKColor[] tones = [Hex(0x3A2438), Hex(0x2E2440), Hex(0x44283A)];
        for (double x = -20; x < 2600; x += dice.Between(96, 150))
        {
            double top = dice.Between(96, 150);
            double size = dice.Between(.85, 1.15);
            double place = x;
            var tone = dice.Pick(tones);
            int kind = dice.Below(5);
            int seed = (int)x;
            pen.Sized(place, top, size, () =>
            {
                if (seed % 4 == 0) foreach (int side in Sides) pen.Cel(Strip(26, 20, (side * 50, 110), (side * 74, 30), (side * 60, -56)), tone, 5, 5);
                // Even the highest and smallest figure reaches 96 + 190 * .85, about 257, below
                // the picture's 230, so no lower edge shows.
                pen.Cel(Smooth((-74, 190), (-70, 84), (-34, 54), (34, 54), (70, 84), (74, 190)), tone, 6, 9);
                pen.Cel(Blob(0, 12, 40, 46, seed, .03), tone.Light(.25), 6, 8);
                switch (kind)
                {
                    case 0:
                        pen.Cel(Smooth((-70, 0), (0, -16), (70, 0), (40, 14), (-40, 14)), tone, 5, 4);
                        pen.Cel(Smooth(Sharp(-38, -4), (-20, -60), (24, -84), Sharp(40, -4)), tone, 5, 6);
                        break;
                    case 1:
                        foreach (int side in Sides) pen.Cel(Smooth((side * 30, -18), (side * 58, -30), Sharp(side * 62, -66), (side * 40, -44)), tone.Light(.6), 5, 4);
                        break;
                    case 2:
                        foreach (int side in Sides) pen.Cel(Smooth((side * 34, 10), Sharp(side * 86, -14), (side * 38, 30)), tone.Light(.25), 5, 4);
                        break;
                }
            });
        }
    }

    static void DrawLanterns(Pen pen)
    {
        for (int line = 0; line < 4; line++)
        {
            double left = -20 + line * 650;
            pen.Cord(9, 4, Hex(0x4A3A52), (left, 20), (left + 325, 170), (left + 650, 20));
            for (int i = 1; i < 6; i++)
            {
                double part = i / 6.0;
                double x = left + part * 650;
                // This parabola meets the cord's three points, 20 at the ends and 170 in the
                // middle. The first lantern, a sixth along, hangs at about 103.
                double y = 20 + 4 * part * (1 - part) * 150;
                var paper = (i % 3) switch { 0 => Hex(0xF0703A), 1 => Gold, _ => Hex(0x5AB0A8) };
                pen.Glow(x, y + 44, 120, paper.Light(1).Fade(.55));
                pen.Cel(Blob(x, y + 42, 31, 36, i, .01, 10), paper, 5, 6);
                pen.Glow(x, y + 46, 30, Hex(0xFFF6C8).Fade(.9), 1, SKBlendMode.SrcOver);
                pen.Cel(RoundBox(x - 14, y + 2, 28, 10, 3), Hex(0x4A3A52), 4, 2);
            }
        }
    }

    static void DrawCoin(Pen pen, double phase)
    {
        double turn = Math.Cos(phase * Math.Tau);
        // The minimum of .12 keeps a coin seen edge-on from vanishing. In frame 4 the phase is
        // .25, so the face is at that minimum and sits 9 left of the rim, which shows the
        // thickness; in the second half of the turn the rim shows on the other side.
        double width = Math.Max(.12, Math.Abs(turn));
        double edge = Math.Sin(phase * Math.Tau) * 9;
        pen.Cel(Blob(48 + edge / 2, 48, 38 * width + 4, 40, 3, .004, 14), DarkGold, 5, 4);
        pen.At(48 - edge / 2, 48, 0, width, 1, () =>
        {
            pen.Fill(Blob(0, 0, 37, 38, 3, .004, 14), Gold);
            pen.Stroke(Blob(0, 0, 28, 29, 3, .004, 14), 3.6, DarkGold);
            pen.Star(19, Hex(0xFFE58A), 0);
            pen.Dot(-18, -20, 7, 5, SKColors.White.Fade(.8));
        });
    }

    static void DrawVortex(Pen pen, double phase, SKColor colour) => pen.At(200, 200, () =>
    {
        const int Steps = 16;
        var disc = Oval(0, 0, 188, 188);
        pen.Glow(0, 0, 200, colour.Fade(.6));
        pen.Fill(disc, colour.Shade(.5));
        pen.Clip(disc, () =>
        {
            pen.Glow(0, 0, 200, colour.Light(1.2).Fade(.9), 1, SKBlendMode.SrcOver);
            // Eight blades alternate between two colours. A full loop turns them by a quarter,
            // which is two blades, so each lands on one of its own colour; a shift by one would
            // swap the colours.
            for (int arm = 0; arm < Arms * 2; arm++)
            {
                var inner = new Corner[Steps * 2];
                for (int i = 0; i < Steps; i++)
                {
                    double part = i / (Steps - 1.0);
                    // Runs from 8 to 198, past the disc's 188, so the clip trims the blades at the
                    // rim.
                    double radius = 8 + part * 190;
                    double angle = (arm / (Arms * 2.0) + phase / Arms) * Math.Tau - part * 3.6;
                    double half = .05 + .20 * part * (1 - part) * 2;
                    inner[i] = (Math.Cos(angle - half) * radius, Math.Sin(angle - half) * radius);
                    // Filling this edge from the back of the array makes the corners run out along
                    // one side and home along the other, so the outline does not cross itself.
                    inner[^(i + 1)] = (Math.Cos(angle + half) * radius, Math.Sin(angle + half) * radius);
                }
                pen.Fill(Polygon(1, 0, inner), (arm % 2 == 0 ? colour.Mix(SKColors.White, .62) : colour.Light(.5)).Fade(.85));
            }
            pen.Glow(0, 0, 120, SKColors.White.Fade(.95), 1, SKBlendMode.SrcOver);
        });
        pen.Stroke(disc, 8, colour.Light(1.6));
    });
}

/*
 * Paints eyes and brows whose expression comes from numbers in a Mood. Eye lays down the socket
 * shade, rim and white, then clips to the eyeball and lets PaintIris, PaintLid and PaintLowerLid
 * work inside it, in that order, so lids cover the iris. The crease comes last, outside the clip.
 * Bead is the simple eye for small faces and takes no mood, while Brow is called separately and
 * uses the same sign for slant as the lids.
 */
namespace KestroGames.Content;

partial class Creature
{
    static readonly SKColor Pupil = Hex(0x160C12);

    /// <summary>An eye that looks and is lidded as the mood says.</summary>
    /// <param name="side">1 for the one on the right.</param>
    /// <param name="lid">The skin around it.</param>
    /// <param name="roundness">1 for a circle, less for a narrow eye.</param>
    /// <param name="pupil">"round", "slit" or "goat".</param>
    /// <param name="rim">A softer line than ink around it, so that a small face does not seem to wear glasses. The lash line stays dark.</param>
    public void Eye(double x, double y, double radius, Mood mood, int side, SKColor iris, SKColor lid, double roundness = 1, string pupil = "round", double line = -1,
        SKColor? rim = null)
    {
        // A negative line asks for one fitted to the eye: radius 30 gives 3.3, radius 10 gives 1.1
        // and is raised to 2.2. InkWidth is the upper limit and must not fall below 2.2, or
        // Math.Clamp throws.
        if (line < 0) line = Math.Clamp(radius * .11, 2.2, InkWidth);
        double height = radius * roundness;
        var ball = Oval(x, y, radius, height);
        Fill(Oval(x + radius * .05, y + radius * .1, radius * 1.2, height * 1.2), lid.Darker(.35).Fade(rim == null ? .5 : .22));
        // The white painted next hides the inner half of this stroke, so the width is doubled to
        // leave about one line showing. A soft rim gets a thinner one.
        Stroke(ball, line * (rim == null ? 2 : 1.3), rim ?? Tone.Ink);
        GradientDown(ball, Hex(0xE9DCC8), Hex(0xFFFBEE));
        // The clip is needed because the lids reach far beyond the eyeball, and an iris of a
        // narrow or sideways-looking eye can cross its edge.
        Clip(ball, () =>
        {
            Uncovered(ball, -radius * .1, -radius * .14, Hex(0xB9A9BC).Fade(.55));
            Uncovered(ball, radius * .02, radius * .2, Hex(0x6B5568).Fade(.45));
            PaintIris(x + mood.LookX * radius * .62, y + mood.LookY * height * .6 + radius * .04, radius, mood, iris, pupil);
            // Multiplying by -side mirrors the slant, so a positive one lowers the end by the nose
            // in both eyes. On the right eye, slant 10 turns the lid by -10 and drops its left
            // end.
            if (mood.Lid > 0) PaintLid(x, y, radius, height, mood, mood.Slant * -side, lid, line);
            if (mood.LowerLid > 0) PaintLowerLid(x, y, radius, height, mood, lid, line, rim ?? Tone.Ink);
        });
        var crease = mood.Lid > .12 && rim is { } soft ? soft : Tone.Ink;
        Line(crease, line * 1.5, (x - radius * .98, y - height * .25), (x - radius * .55, y - height * .88), (x + radius * .1, y - height * 1.04),
            (x + radius * .7, y - height * .78), (x + radius * 1.02, y - height * .2));
    }

    void PaintIris(double x, double y, double eye, Mood mood, SKColor colour, string shape)
    {
        // The iris grows with the pupil up to .78 of the eye. A Pupil of .4 gives an iris of .64
        // and a pupil of .288; .7 would give .94 and is capped, with a pupil of .504.
        double radius = eye * Math.Min(.78, mood.Pupil + .24);
        double pupil = eye * mood.Pupil * .72;
        Fill(Oval(x, y, radius, radius), colour.Darker(.55));
        GradientDown(Oval(x, y, radius * .86), colour.Darker(.25), colour.Lighter(.45));
        // Any other word, misspelt ones included, gives a round pupil.
        Fill(shape switch { "slit" => Oval(x, y, pupil * .38, radius * .8), "goat" => Oval(x, y, radius * .7, pupil * .4), _ => Oval(x, y, pupil) }, Pupil);
        Fill(Oval(x - radius * .36, y - radius * .4, radius * .27, radius * .24), SKColors.White);
        Fill(Oval(x + radius * .36, y + radius * .38, radius * .12), SKColors.White.Fade(.8));
    }

    void PaintLid(double x, double y, double radius, double height, Mood mood, double turn, SKColor skin, double line)
    {
        // Lid runs from open to shut: 0 puts the edge at the top of the eye, .5 at its middle, 1
        // at the bottom.
        double edge = y - height + 2 * height * mood.Lid;
        double sin = Sin(turn);
        double cos = Cos(turn);
        var lid = Smooth(Turned(-radius * 1.5, radius * .12), Turned(0, -radius * .02), Turned(radius * 1.5, radius * .12), Sharp(x + radius * 2.4, y - radius * 3),
            Sharp(x - radius * 2.4, y - radius * 3));
        // The shadow is the lid's own shape moved down and painted first, so only a strip below
        // the edge remains visible.
        Fill(lid.Moved(0, radius * .14), Hex(0x2A1420).Fade(.35));
        Fill(lid, skin.Darker(.1));
        Clip(lid, () => Fill(Oval(x - radius * .25, y - height * .95, radius * .8, radius * .3), skin.Lighter(.3).Fade(.6)));
        Line(line * 1.7, Turned(-radius * 1.3, radius * .12), Turned(0, -radius * .02), Turned(radius * 1.3, radius * .12));

        // Turns a point about the middle of the lid's edge. The lid's far upper corners skip this,
        // since the clip cuts them off anyway.
        Knot Turned(double across, double down) => (x + across * cos - down * sin, edge + across * sin + down * cos);
    }

    void PaintLowerLid(double x, double y, double radius, double height, Mood mood, SKColor skin, double line, SKColor rim)
    {
        // The factor .7 makes this lid rise less than the upper one falls: at .5 the edge is still
        // .3 of the height below the middle, and at 1 it is .4 above.
        double edge = y + height - 2 * height * mood.LowerLid * .7;
        Fill(Smooth(Sharp(x - radius * 1.4, edge + radius * .2), (x, edge - radius * .08), Sharp(x + radius * 1.4, edge + radius * .2),
            Sharp(x + radius * 1.5, y + radius * 2), Sharp(x - radius * 1.5, y + radius * 2)), skin.Darker(.06));
        Line(rim, line * 1.1, (x - radius * 1.2, edge + radius * .16), (x, edge - radius * .08), (x + radius * 1.2, edge + radius * .16));
    }

    /// <summary>A small eye without a white; or a light that looks like one.</summary>
    public void Bead(double x, double y, double radius, SKColor colour, bool glow = false)
    {
        // A glowing bead has no ink ring or white glints, hence the early return.
        if (glow)
        {
            Glow(x, y, radius * 3.2, colour.Fade(.55));
            Fill(Oval(x, y, radius * 1.25), colour.Darker(.4));
            Fill(Oval(x, y, radius), colour);
            Fill(Oval(x - radius * .1, y - radius * .1, radius * .55), colour.Lighter(.75));
            return;
        }
        Fill(Oval(x, y, radius * 1.12), Tone.Ink);
        Fill(Oval(x, y, radius), colour.Darker(.5));
        Fill(Oval(x + radius * .15, y + radius * .3, radius * .6), colour.Lighter(.1).Fade(.8));
        Fill(Oval(x - radius * .35, y - radius * .4, radius * .34, radius * .3), SKColors.White);
        Fill(Oval(x + radius * .35, y + radius * .35, radius * .13), SKColors.White.Fade(.8));
    }

    /// <param name="slant">Positive is angry, whatever the side.</param>
    public void Brow(double x, double y, double width, double slant, int side, SKColor colour, double thickness = .28)
    {
        // Here outward is -side, which points to the nose. The thick end therefore lies by the
        // nose and the thin one outside: for side 1 and width 100 they are at -50 and +55.
        double turn = slant * -side, outward = -side;
        Part(Tube(Hair(-outward * .55, .12, .15), Hair(-outward * .1, -.06, .5), Hair(outward * .5, 0, .62)), colour, ink: InkWidth * .55, cast: .4);

        Bead Hair(double across, double down, double radius)
        {
            // Scaling by width comes before the turn, so the brow keeps its shape at any size,
            // thickness included.
            across *= width;
            down *= width;
            return (x + across * Cos(turn) - down * Sin(turn), y + across * Sin(turn) + down * Cos(turn), width * thickness * radius);
        }
    }
}

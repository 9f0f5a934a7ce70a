/*
 * Paints a slide show with a sleepy audience in front of it. At turns a time into a slide and its
 * progress, and both Paint and IsStill rest on it, so a picture is painted anew only while a slide
 * moves. Each slide is composed once by Develop, when first needed, and then kept by the film for
 * all painting threads.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The legendary dungeon's narrator shows the slides of his holidays. One of them went in upside down.</summary>
sealed class HolidaySlides : Film
{
    const double SecondsPerSlide = 3, Change = 0.4;
    const int UpsideDown = 2;

    static readonly SKRect Sheet = SKRect.Create(36, 34, 1208, 600);
    static readonly SKColor Dark = Hex(0x1C1226), Audience = Hex(0x0C0712), Linen = Hex(0xF6E9CC);

    /// <summary>Where he was, and whom he met there.</summary>
    static readonly (int Place, int Monster)[] Trips = [(54, 172), (58, 146), (61, 179), (57, 135), (76, 1179)];

    /// <summary>
    /// Lazy lets one thread develop a slide while the others wait for it.
    /// </summary>
    readonly Lazy<SKImage>[] slides = [.. Trips.Select(trip => new Lazy<SKImage>(() => Develop(trip.Place, trip.Monster)))];

    protected override double Seconds => Trips.Length * SecondsPerSlide;
    protected override double Poster => SecondsPerSlide / 2;

    /// <summary>The projector clacks, and he has something to say about everything. The third slide gives him pause.</summary>
    protected override IEnumerable<(double At, Synth Sound)> Sounds => Enumerable.Range(0, Trips.Length).SelectMany(slide => new (double, Synth)[]
    {
        (slide * SecondsPerSlide, new Tick(900, 2, 0.3)),
        (slide * SecondsPerSlide + 0.8, slide == UpsideDown ? new Murmur(150, 2, Mood: 1) : new Murmur(105 + 6 * slide, 8)),
    });

    /// <summary>
    /// Progress stops at 1 after 0.4 seconds, so the rest of a slide's three seconds reuses one
    /// picture. Whatever else is to move in Paint has to be compared here too.
    /// </summary>
    protected override bool IsStill(double from, double to) => At(from) == At(to);

    /// <summary>Which slide is in, and how far.</summary>
    static (int Slide, double Share) At(double seconds) => ((int)(seconds / SecondsPerSlide), Math.Min(1, seconds % SecondsPerSlide / Change));

    protected override void Paint(SKCanvas canvas, double seconds)
    {
        // At 6.2 seconds slide 2 is in, and halfway: 0.2 of 0.4 seconds.
        var (slide, share) = At(seconds);
        var pen = new Pen(canvas);
        canvas.Clear(Dark);
        pen.Glow(Sheet.MidX, Sheet.MidY, 700, Linen.Fade(.28));
        pen.Cel(RoundBox(Sheet.Left - 16, Sheet.Top - 16, Sheet.Width + 32, Sheet.Height + 32, 8), Linen, 6, 6);
        canvas.Save();
        canvas.ClipRect(Sheet);
        // The old slide leaves to the left as the new one comes from the right. The clip cuts off
        // what lies outside the sheet, and Restore lifts it before the audience is drawn.
        if (slide > 0) Project(canvas, slide - 1, -share);
        Project(canvas, slide, 1 - share);
        canvas.Restore();
        // Nobody sleeps at slide 0, seats 0 and 5 do at slide 1, and seat 4 stays awake to the
        // end.
        for (int seat = 0; seat < 7; seat++) DrawViewer(pen, 70 + seat * 190, 640 + seat % 3 * 14, isAsleep: seat % 5 < slide);
    }

    void Project(SKCanvas canvas, int slide, double aside)
    {
        canvas.Save();
        canvas.Translate((float)aside * Sheet.Width, 0);
        // After the shift, so that this slide still comes in from the right; about the sheet's
        // middle, so that it fills the same space.
        if (slide == UpsideDown) canvas.RotateDegrees(180, Sheet.MidX, Sheet.MidY);
        canvas.DrawImage(slides[slide].Value, Sheet.Left, Sheet.Top, SKSamplingOptions.Default);
        canvas.Restore();
    }

    /// <summary>With every slide some more of them nod off.</summary>
    static void DrawViewer(Pen pen, double x, double y, bool isAsleep)
    {
        pen.Fill(Oval(x, y + 110, 92, 80), Audience);
        // The origin moves to the neck, about which the head tips over.
        pen.At(x, y + 50, isAsleep ? 38 : 0, 1, 1, () =>
        {
            pen.Fill(Oval(0, -56, 46, 52), Audience);
            foreach (int side in Sides) pen.Fill(Oval(side * 50, -66, 20, 10), Audience);
        });
        if (isAsleep) pen.Text("z Z", x + 80, y - 10, 34, Linen);
    }

    static SKImage Develop(int place, int monster)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)Sheet.Width, (int)Sheet.Height));
        // About 846 high on a sheet of 600, so it loses 130 at the top and some 116 at the bottom.
        // The monster has to come second, to stand in front.
        Expose($"place/{place}", SKRect.Create(0, -130, Sheet.Width, Sheet.Width * 0.7f));
        Expose($"monster/{monster}", SKRect.Create(70, 130, 450, 450));
        return surface.Snapshot();

        void Expose(string name, SKRect where)
        {
            using var picture = ContentSource.Current.Pictures(name, 0.5f);
            surface.Canvas.DrawImage(picture, where, new SKSamplingOptions(SKFilterMode.Linear));
        }
    }
}

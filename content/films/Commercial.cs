using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Six seconds for one of the town's trades: a little scene, its slogan, and a card with a voucher's code.</summary>
public abstract class Commercial(string language) : Film
{
    public const string Stable = "stable", Gambler = "gambler", Toilet = "toilet";
    public const string StableCode = "HOOVES", GamblerCode = "FERRO", ToiletCode = "FLUSH";

    /// <summary>In seconds.</summary>
    public const double Length = 6;

    /// <summary>When the slogan comes, and when the card.</summary>
    private protected const double Punchline = 2.4, CardTime = 4.4;

    const double PicturesPerSecond = 12.5;

    /// <summary>Looked up once: a film is painted by several threads.</summary>
    string Trade => field ??= TextFiles.Find(language, $"commercial_{Name}")!;
    string Slogan => field ??= TextFiles.Find(language, $"commercial_{Name}_slogan")!;

    readonly System.Collections.Concurrent.ConcurrentDictionary<string, Lazy<SKImage>> props = [];

    public static IReadOnlyList<string> Names { get; } = [Stable, Gambler, Toilet];

    protected sealed override double Seconds => Length;
    protected sealed override double Poster => Punchline + 1;
    protected sealed override IEnumerable<(double At, Synth Sound)> Sounds => [.. Noises, (CardTime, new Jingle("5 3 5 8 - 135", 0.13, 330))];

    /// <summary>Its texts begin with it.</summary>
    private protected abstract string Name { get; }
    private protected abstract string Code { get; }
    private protected abstract Theme Colours { get; }
    private protected abstract IEnumerable<(double At, Synth Sound)> Noises { get; }

    private protected abstract void PaintScene(Pen pen, double seconds);

    protected sealed override bool IsStill(double from, double to) => Moment(from) == Moment(to);

    protected sealed override void Paint(SKCanvas canvas, double seconds)
    {
        var pen = new Pen(canvas);
        double moment = Moment(seconds);
        if (moment >= CardTime)
        {
            PaintCard(pen);
            return;
        }
        PaintScene(pen, moment);
        if (moment >= Punchline) Write(pen, Slogan, 680 + 140 * (1 - Share(moment, Punchline, Punchline + .25)), 84, Gold.Light(), 14);
    }

    /// <summary>How far a motion between two moments has come, from 0 to 1, starting and ending gently.</summary>
    private protected static double Share(double seconds, double from, double to) =>
        (1 - Math.Cos(Math.PI * Math.Clamp((seconds - from) / (to - from), 0, 1))) / 2;

    /// <summary>One of the game's pictures, standing on a point.</summary>
    private protected void Show(Pen pen, string picture, double x, double y, double height, double turn = 0, bool mirrored = false)
    {
        var image = props.GetOrAdd(picture, name => new(() => ContentSource.Current.Pictures(name, 1)!)).Value;
        float scale = (float)height / image.Height;
        pen.At(x, y, turn, mirrored ? -scale : scale, scale,
            () => pen.Canvas.DrawImage(image, -image.Width / 2f, -image.Height, new SKSamplingOptions(SKFilterMode.Linear)));
    }

    /// <summary>The scene moves at half the film's rate, and the card not at all.</summary>
    static double Moment(double seconds) => Math.Min(CardTime, Math.Floor(seconds * PicturesPerSecond) / PicturesPerSecond);

    /// <summary>As large as its longest language allows.</summary>
    static void Write(Pen pen, string text, double y, double size, SKColor colour, double outline)
    {
        const double room = Width - 120;
        pen.Text(text, Width / 2, y, size * Math.Min(1, room / Lettering.Measure(text, size)), colour, .5, outline);
    }

    void PaintCard(Pen pen)
    {
        Colours.Draw(pen, Width, Height);
        Write(pen, Trade, 190, 104, SKColors.White, 16);
        pen.Cel(RoundBox(250, 280, 780, 280, 28), Hex(0xF4E4BC), 8, 12);
        pen.Thing(Things.Ticket, 260, 300, 220, -14);
        pen.Text(Code, Width / 2, 470, 140, Brick);
    }
}

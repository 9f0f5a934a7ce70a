/*
 * Answers size, border, overflow and painting for a name by asking Find for its part each time, so
 * the four agree only while Find gives like parts for like names. Find goes through one lookup per
 * subject, and a lookup returns null for a name it does not know. A name unknown to them all is
 * sized and painted by MissingArt and has neither border nor overflow.
 */
namespace KestroGames.Content;

/// <summary>Frames and controls: "panel/dialog", "panel/button/accept/hover" … Each subject has its own file, and finds its parts by name.</summary>
[Draws("panel")]
sealed partial class Panels : Painter
{
    /// <summary>
    /// C# promises no order between static fields set in different files of a partial class, so
    /// these are built from Hex alone and do not read one another.
    /// </summary>
    static readonly SKColor Cream = Hex(0xFFF0CC), Brown = Hex(0x3A2415), Soft = Hex(0x7A5A36), LightGold = Hex(0xFFE58F), Timber = Hex(0x8A5730), Ruby = Hex(0xE0475E);

    /// <summary>
    /// A selection and not the whole: "field/dark/focus", for one, can be drawn but is not listed.
    /// Find decides what exists.
    /// </summary>
    public override IEnumerable<string> Examples => new[]
    {
        "dialog", "panel", "dark", "recess", "recess/dark", "row", "row/odd", "row/chosen", "row/off", "tip", "tip/tail", "paper",
        "button/main", "button/main/hover", "button/main/pressed", "button/main/disabled", "button/accept", "button/mushrooms", "button/neutral", "button/danger",
        "round/main", "round/accept", "round/neutral", "round/neutral/hover", "round/neutral/pressed", "round/neutral/disabled", "round/danger",
        "bar", "bar/red", "bar/blue", "bar/green", "bar/gold", "bar/purple", "bar/grey", "tab", "tab/chosen", "field", "field/focus", "field/dark", "toggle/on", "toggle/off", "check", "check/on",
        "slider/handle", "scroll", "scroll/handle", "badge", "badge/green", "badge/blue", "badge/grey", "slot", "slot/common", "slot/rare", "slot/epic", "slot/off", "slot/chosen",
        "itemslotnoframe", "itemslotsidesonly", "itemslothighlightcandrop", "plank", "plank/hover", "plank/pressed", "plank/disabled", "plank/chosen", "plank/disc", "plank/disc/chosen", "ribbon",
        "ribbon/blue", "ribbon/green",
        "sign", "ring", "level", "crest", "rail", "rail/upright", "timber", "timber/upright", "defaultsprite", "portraitglowsprite", "lineargradientbottom", "gamelogosprite",
        "gamelogowintersprite", "programicon",
        "cloudbackgrounddefault", "infobubble", "speech", "speech/tail", "tabsfivesections/1", "tabsfivesections/4",
    }.Select(part => $"panel/{part}");

    public override SKSizeI Size(ArtName name) => Find(name) is { } part ? new((int)part.Width, (int)part.Height) : MissingArt.Painter.Size(name);

    /// <summary>
    /// The SKRect carries four widths here, not a place. A part with Sides has them only at left
    /// and right, with 0 at top and bottom; the others have the same inset all round.
    /// </summary>
    public override SKRect Border(ArtName name) => Find(name) switch
    {
        { Sides: > 0 } part => new SKRect((float)part.Sides, 0, (float)part.Sides, 0),
        { } part => Even(part.Inset),
        _ => SKRect.Empty,
    };

    public override SKRect Overflow(ArtName name) => Find(name) is { } part ? Even(part.Overflow) : SKRect.Empty;

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        if (Find(name) is { } part) part.Draw(new Pen(canvas));
        else MissingArt.Painter.Paint(canvas, name);
    }

    static SKRect Even(double width) => new((float)width, (float)width, (float)width, (float)width);

    /// <summary>
    /// The first lookup that knows the name wins, so a name taken by two subjects goes to the one
    /// further left.
    /// </summary>
    static PanelPart? Find(ArtName name) => Frame(name) ?? Button(name) ?? Control(name) ?? Slot(name) ?? Board(name) ?? Basic(name);

    // ---- shared

    /// <summary>A soft shadow below a part of this size.</summary>
    static void Drop(Pen pen, double size, double radius, double strength, double blur, double down) =>
        pen.Blur(Forms.RoundBox(2, down, size, size, radius), Hex(0x140A14).Fade(strength), blur);

    static void GoldRim(Pen pen, Shape shape) => pen.GradientDown(shape, LightGold, Gold, DarkGold);
}

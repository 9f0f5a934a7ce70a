/*
 * Draws the small controls, each as a part whose painter works at a fixed size. Control matches
 * the whole rest of the name, so states are spelled out one by one and an unlisted one yields
 * null. Trough, Field and Toggle build from the outside in: ink outline, rim, a smaller inner box,
 * a band, and a line over the seam. Others borrow their look: the scroll trough and the check box
 * are Recess, and the slider handle is a RoundButton with a star.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Bars, tabs, fields, switches, badges.</summary>
partial class Panels
{
    static PanelPart? Control(ArtName name) => name.Rest switch
    {
        "bar" => new(48, 21, 8, Trough),
        "bar/red" => BarFill(Hex(0xC8402F)),
        "bar/blue" => BarFill(Hex(0x3F9BC4)),
        "bar/green" => BarFill(Hex(0x4E9A3B)),
        "bar/gold" => BarFill(Hex(0xE2A02E)),
        "bar/purple" => BarFill(Hex(0x8A5AA8)),
        "bar/grey" => BarFill(Hex(0x9C8F7A)),
        "tab" => new(96, 30, 8, pen => Tab(pen, false)),
        "tab/chosen" => new(96, 30, 8, pen => Tab(pen, true)),
        "field" => new(76, 26, 14, pen => Field(pen, false)),
        "field/focus" => new(76, 26, 14, pen => Field(pen, true)),
        "field/dark" => new(76, 26, 14, pen => Field(pen, false, isDark: true)),
        "field/dark/focus" => new(76, 26, 14, pen => Field(pen, true, isDark: true)),
        "toggle/on" => new(116, 60, 0, 8, pen => Toggle(pen, true)),
        "toggle/off" => new(116, 60, 0, 8, pen => Toggle(pen, false)),
        "check" => new(64, 24, 4, pen => CheckBox(pen, false)),
        "check/on" => new(64, 24, 4, pen => CheckBox(pen, true)),
        "slider/handle" => SliderHandle(""),
        "slider/handle/hover" => SliderHandle("hover"),
        "slider/handle/pressed" => SliderHandle("pressed"),
        "slider/handle/disabled" => SliderHandle("disabled"),
        "slider/tick" => new(12, 24, 0, 2, pen => Tick(pen, Hex(0x6B4A2C))),
        "slider/tick/lit" => new(12, 24, 0, 2, pen => Tick(pen, LightGold)),
        "scroll" => new(26, 60, 12, 4, pen =>
        {
            // Recess draws squares only, so its 60 by 60 is squeezed to 26 by 60 here. Its lines
            // at the sides grow thinner with it, 3.4 becoming about 1.5, and anything drawn later
            // in this lambda is squeezed as well.
            pen.Canvas.Scale(26 / 60f, 1);
            Recess(pen, 60, Hex(0x2B1B12), Hex(0x120905).Fade(.8), Hex(0x120905).Fade(.5), Ink, Hex(0xA06F3E));
        }),
        "scroll/handle" => new(20, 60, 9, 4, pen => pen.Cel(RoundBox(0, 0, 20, 60, 9), Gold, 3, 4)),
        "scroll/grip" => new(14, 18, 0, 0, pen => { for (int i = 0; i < 3; i++) pen.Stroke(Curve(false, (2, 3 + i * 6), (12, 3 + i * 6)), 3, Hex(0x8A5A1A)); }),
        "badge" => Badge(Hex(0xEE6A4C), Hex(0xC4372A)),
        "badge/green" => Badge(Hex(0x4E9A3B).Light(.8), Hex(0x4E9A3B)),
        "badge/blue" => Badge(Hex(0x3F9BC4).Light(.8), Hex(0x2F7CA8)),
        "badge/grey" => Badge(Hex(0xB0A48E), Hex(0x85796A)),
        _ => null,
    };

    static void Trough(Pen pen)
    {
        const double Size = 48;
        var rim = RoundBox(0, 0, Size, Size, 20);
        pen.Ink(rim, 3);
        pen.GradientDown(rim, DarkGold, Gold, LightGold);
        // The hollow begins 4.5 in and BarFill lies 6 in, which leaves 1.5 between them.
        var hollow = RoundBox(4.5, 4.5, Size - 9, Size - 9, 16);
        pen.Fill(hollow, Hex(0x2A1912));
        pen.Band(hollow, 0, 6, Hex(0x0E0705));
        pen.Stroke(hollow, 2.4, Ink);
    }

    /// <summary>Lies 6 inside the trough; a fill shorter than its round ends is clipped by the bar.</summary>
    static PanelPart BarFill(SKColor colour) => new(40, 36, 16, 0, pen =>
    {
        var fill = RoundBox(0, 0, 40, 36, 17);
        // The stops at .38 and .40 fall at 13.7 and 14.4 of 36, less than one unit apart, which
        // makes a hard edge between gloss and colour instead of a soft fade.
        pen.Gradient(fill, SKPoint.Empty, new SKPoint(0, 36), [colour.Light(1.7), colour.Light(.5), colour, colour.Shade(.9)], [0, .38f, .40f, 1]);
        pen.Band(fill, -2.4, 0, Hex(0xFFF6D0).Fade(.45));
    });

    static void Tab(Pen pen, bool chosen)
    {
        const double Size = 96, Below = 30;
        // The chosen colour is the one Sheet fills its parchment with, so tab and page look like
        // one piece; change both together.
        var colour = chosen ? Hex(0xF0E1BB) : Hex(0x9A6536);
        // Cuts off everything below 96. The rim is 126 high and the face reaches 131, so their
        // round lower ends are lost and the tab stands open towards what lies under it. The 8
        // spared on the other sides keeps the outline whole.
        pen.Canvas.ClipRect(SKRect.Create(-8, -8, (float)Size + 16, (float)Size + 8));
        var rim = RoundBox(0, 0, Size, Size + Below, 20);
        pen.Ink(rim, 4);
        pen.Fill(rim, chosen ? Gold : DarkGold);
        var face = RoundBox(5, 5, Size - 10, Size + Below, 16);
        pen.Fill(face, colour);
        pen.Band(face, 3, 5, colour.Light(1.2));
        if (!chosen) pen.Band(face, -4, 0, colour.Shade(.8));
        pen.Stroke(face, 2.6, Ink.Fade(.8));
    }

    static void Field(Pen pen, bool focused, bool isDark = false)
    {
        const double Size = 76;
        if (focused) pen.Blur(RoundBox(-4, -4, Size + 8, Size + 8, 17), Hex(0xFFD45A).Fade(.95), 5);
        var rim = RoundBox(0, 0, Size, Size, 14);
        pen.Ink(rim, 3.4);
        // A dark field has the gold rim in both states, so only the glow tells that it is focused.
        pen.Fill(rim, focused || isDark ? Gold : Hex(0x9A6536));
        var paper = RoundBox(5, 5, Size - 10, Size - 10, 10);
        pen.Fill(paper, isDark ? Hex(0x241610) : Hex(0xFBF1D8));
        pen.Band(paper, 4, 7, isDark ? Hex(0x0E0705) : Hex(0xCDAF78));
        pen.Stroke(paper, 2.4, Ink.Fade(.8));
    }

    static void Toggle(Pen pen, bool on)
    {
        const double Width = 116, Height = 60;
        var ground = on ? Hex(0x4E9A3B) : Hex(0x5B4636);
        var rim = RoundBox(0, 0, Width, Height, Height / 2);
        pen.Ink(rim, 4);
        pen.GradientDown(rim, DarkGold, Gold);
        var groove = RoundBox(5, 5, Width - 10, Height - 10, Height / 2 - 4);
        pen.Fill(groove, ground);
        pen.Band(groove, 0, 8, ground.Shade(1.4));
        pen.Stroke(groove, 2.6, Ink);
        // The knob stands half a height from its end: at 86 of 116 when on, at 30 when off. Its
        // middle is 28, which is 2 above the centre.
        double knob = on ? Width - Height / 2 : Height / 2, middle = Height / 2 - 2;
        pen.Cel(Blob(knob, middle, Height * .46, Height * .46, 1, .01, 12), Hex(0xF2DDAA), 4, 5);
        if (on) pen.Icon(Things.Check, knob, middle, Height * .5);
        else pen.Stroke(Curve(false, (knob - 8, middle), (knob + 8, middle)), 6, Soft);
    }

    static void CheckBox(Pen pen, bool on)
    {
        Recess(pen, 64, Hex(0xFBF1D8), Hex(0xA67C42).Fade(.55), Hex(0xB48A4C).Fade(.45), Hex(0x8F6735), Hex(0xFFF5DA));
        if (on) pen.Icon(Things.Check, 33, 29, 62);
    }

    static PanelPart SliderHandle(string state) => new(62, 62, 0, 18, pen =>
    {
        // The colour skips Stated, so hover and pressed show only through RoundButton's glow and
        // sunken face, while disabled swaps the colour. The radius must stay half of 62. Role
        // lists "main", hence the ! on a nullable result.
        RoundButton(pen, 31, state == "disabled" ? Parchment : Role("main")!.Value, state);
        pen.Icon(Things.Star, 31, 30, 37);
    });

    static void Tick(Pen pen, SKColor colour)
    {
        var peg = RoundBox(2, 2, 8, 20, 4);
        pen.Ink(peg, 2.4);
        pen.Fill(peg, colour);
    }

    static PanelPart Badge(SKColor light, SKColor colour) => new(42, 20, 6, pen =>
    {
        const double Size = 42;
        var rim = RoundBox(0, 0, Size, Size, Size / 2);
        pen.Ink(rim, 3.4);
        pen.Fill(rim, Cream);
        pen.GradientDown(RoundBox(3.5, 3.5, Size - 7, Size - 7, Size / 2 - 3), light, colour);
    });
}

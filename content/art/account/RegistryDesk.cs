/*
 * Paints a registrar, his counter and the small things that pass over it, as a list of named
 * pictures. The constructor pairs each name with a size and a drawing method; DrawOccasion puts
 * some of the same methods together, scaled, into one framed scene. The methods differ in their
 * zero point: counter, mail and registrar count from the top left corner, while the certificate
 * stands on the origin and the key lies around it.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Where accounts are kept: "registrar/waits", stamps and burns; "registrar/counter" to stand before him, "registrar/mail" on it.</summary>
[Draws("registrar")]
sealed class RegistryDesk : ListedPainter
{
    /// <summary>Where the counter's far edge meets the registrar's picture.</summary>
    const double EdgeX = 560, EdgeY = 940;

    static readonly SKColor Oak = Hex(0xA8703E), Gloom = Hex(0x160A1E), Paper = Hex(0xF6ECD0), Snail = Hex(0xE8C890);

    public RegistryDesk()
    {
        // The names come from the enum in lower case, so a new deed gets its picture without a
        // change here.
        foreach (var deed in Enum.GetValues<Registrar.Deed>()) Add(deed.ToString().ToLowerInvariant(), new(1120, 1100), pen => DrawRegistrar(pen, deed));
        Add("counter", new(2400, 420), DrawCounter);
        Add("mail", new(300, 200), DrawExpressMail);
        Add("pass", new(560, 340), DrawPass);
        Add("seal", new(200, 200), pen => pen.At(100, 100, -10, 2, 2, () => DrawSeal(pen, 0, 0)));
        // The key reaches from -64 to 64, the full width of the picture. The turn draws its ends
        // inwards, which leaves room for the outline.
        Add("key", new(128, 128), pen => pen.At(64, 64, -38, 1, 1, () => DrawKey(pen)));
    }

    /// <summary>The counter as a framed picture: an account is "created", a hero "connected", or there is "information" to be had.</summary>
    public static void DrawOccasion(Pen pen, string what, SKSizeI size) => Occasions.Framed(pen, size.Width, size.Height, () =>
    {
        // Left and Edge are where the registrar's point (EdgeX, EdgeY) lands in the frame: his
        // picture begins at 238 - 560 * .46 = -19.6 and 436 - 940 * .46 = 3.6. The counter begins
        // 3 above Edge because its top lies 6 * .62 = 3.7 below its own zero.
        const double Scale = .46, Left = 238, Edge = 436;
        bool isInformation = what == "information";
        pen.GradientDown(RoundBox(0, 0, size.Width, size.Height, 0), Hex(0x3A2434), Hex(0x7A4A34));
        pen.Sized(-40, Edge - 3, .62, () => DrawCounter(pen));
        if (what == "created")
        {
            pen.Sized(274, 470, 1.2, new HeroDrawer(pen).Draw);
            return;
        }
        // "created" has returned by now, so every word other than "information" gets the stamping
        // registrar and the certificate.
        pen.Sized(Left - EdgeX * Scale, Edge - EdgeY * Scale, Scale, () => DrawRegistrar(pen, isInformation ? Registrar.Deed.Waits : Registrar.Deed.Stamps));
        if (isInformation) pen.Sized(626, 500, 1.05, new HeroDrawer(pen).Draw);
        else pen.At(442, 492, 6, .9, .9, () => DrawCertificate(pen));
    });

    /// <summary>A sealed pass, and the snail that has brought it.</summary>
    static void DrawPass(Pen pen)
    {
        pen.At(400, 312, 5, 1.3, 1.3, () => DrawCertificate(pen));
        // Painted last, so that the snail passes in front of the certificate.
        pen.Sized(0, 130, 1, () => DrawExpressMail(pen));
    }

    /// <summary>It stands on the origin.</summary>
    static void DrawCertificate(Pen pen)
    {
        pen.GroundShadow(10, 0, 110, 14, .7);
        pen.Cel(Polygon(6, 1.5, (-84, -226), (84, -226), (86, 0), (-86, 0)), Paper, 4.5, 8);
        pen.Icon(Things.Helmet, 0, -162, 96);
        // Each line ends 20 further left than the one above, at 60, 40 and 20, to make room for
        // the seal in the lower right corner.
        for (int line = 0; line < 3; line++) pen.Line(Wood.Fade(.6), 4, (-60, -88 + line * 26), (60 - line * 20, -89 + line * 26));
        DrawSeal(pen, 44, -42);
    }

    static void DrawKey(Pen pen)
    {
        foreach (int tooth in (ReadOnlySpan<int>)[24, 46]) pen.Cel(RoundBox(tooth, 0, 14, 30, 3), Gold, 5, 3);
        pen.Cel(RoundBox(-20, -9, 84, 18, 6), Gold, 5, 4);
        pen.Cel(Oval(-36, 0, 28, 28), Gold, 5, 6);
        pen.Dot(-38, 0, 10, 10, Ink);
    }

    static void DrawSeal(Pen pen, double x, double y)
    {
        pen.Cel(Puff(x, y, 42, 42, 4, 11, .3), Hex(0xC8382E), 4, 6);
        pen.Line(Warm, 8, (x - 20, y - 2), Sharp(x - 4, y + 16), (x + 22, y - 18));
    }

    static void DrawRegistrar(Pen pen, Registrar.Deed deed)
    {
        var figure = new Figure(new Dice("registrar"));
        // This fills only the figure. It reaches the pen in the last step, so the glow lies behind
        // it, and the clip at EdgeY keeps that glow off the place of the counter.
        new Registrar(figure, deed).Draw();
        pen.Clip(RoundBox(0, 0, 1120, EdgeY, 0), () => pen.Glow(EdgeX, 520, 520, Hex(0xFFC060).Fade(.55), 1, SKBlendMode.SrcOver));
        pen.Figure(figure, EdgeX, EdgeY, 1.2);
    }

    static void DrawCounter(Pen pen)
    {
        pen.GradientDown(RoundBox(0, 180, 2400, 240, 0), Oak.Shade(1.7), Oak.Shade(1), Oak.Shade(1.5));
        // The last panel ends at 30 + 7 * 300 + 250 = 2380, just inside the width of 2400. The
        // panels run down to 436, past the picture's height of 420, so their lower edge is cut
        // off.
        for (int panel = 0; panel < 8; panel++) pen.Cel(RoundBox(30 + panel * 300, 236, 250, 200, 10), Oak.Shade(.7), 4, 10, false);
        var top = RoundBox(-20, 6, 2440, 160, 0);
        pen.Ink(top, 6);
        pen.GradientDown(top, Oak.Shade(.4), Oak.Light(.7));
        for (int grain = 0; grain < 30; grain++)
        {
            // The place hangs on the number of the grain and not on the pen's dice, so drawing the
            // counter does not shift what those dice give to others.
            double x = Dice.At(5, grain) * 2400;
            double y = 20 + Dice.At(6, grain) * 130;
            pen.Line(Oak.Shade(1.3).Fade(.35), 3.5, (x, y), (x + 90, y + 3), (x + 220, y));
        }
        for (int trial = 0; trial < 3; trial++) pen.Stroke(Oval(560 + trial * 56, 84 + trial % 2 * 34, 44, 15), 6, Brick.Fade(.5));
        pen.Cel(RoundBox(-20, 160, 2440, 40, 10), Oak, 6, 9);
    }

    /// <summary>A snail with a letter strapped to its house, at full speed.</summary>
    static void DrawExpressMail(Pen pen)
    {
        pen.Line(Rim.Fade(.6), 12, (6, 184), (70, 180), (140, 184));
        pen.GroundShadow(176, 184, 110, 14, .6);
        // The stalks come before the body, which covers their lower ends; the eyes follow at the
        // very end.
        foreach (int side in Sides) pen.Cord(11, 5, Snail, (248, 112), (250 + side * 16, 70));
        pen.Cel(Smooth(Sharp(70, 182), (150, 156), (214, 146), (230, 104), (264, 104), (272, 150), (244, 182)), Snail, 5, 8);
        pen.Cel(Oval(160, 122, 56, 52), Hex(0xD0683E), 5, 12);
        pen.Line(4.5, (164, 124), (152, 116), (166, 102), (186, 122), (164, 148), (130, 124), (146, 86));
        pen.At(150, 56, -12, 1, 1, () =>
        {
            pen.Cel(RoundBox(-52, -32, 104, 62, 4), Paper, 4.5, 5);
            pen.Line(3, (-50, -30), Sharp(0, 6), (50, -30));
            pen.Cel(Oval(0, 4, 10, 10), Brick, 2.5, 3);
        });
        foreach (int side in Sides)
        {
            pen.Cel(Oval(250 + side * 17, 66, 12, 12), Paper, 3.5, 0);
            // The pupils sit 4 to the right of the middle of each eye, so the snail looks where it
            // is going, away from the streaks on the left.
            pen.Dot(254 + side * 17, 67, 5, 6, Gloom);
        }
        pen.Line(3.5, (248, 132), (258, 136), (268, 130));
        for (int streak = 0; streak < 3; streak++) pen.Line(Paper.Fade(.8), 5, (30 + streak * 10, 96 + streak * 24), (88, 96 + streak * 24));
    }
}

/*
 * Paints the gate from back to front: whatever is drawn later covers the ends and joints of what
 * came before, so the order of calls in Draw is part of the picture. Draw moves the pen to the
 * middle of the foot, and the parts measure upwards in negative y from shared constants such as
 * Eaves and Sill. The wall is cut open at the doorway, and Draw puts only the grilles there.
 * FromAfar fills the hole by painting behind the whole gate before it calls Draw.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The hotel's only storey above ground: a kiosk under a winding wheel. Its doorway is left open for the portal. The origin is the middle of its foot.</summary>
sealed class LiftGate(Pen pen) : SetPiece(pen)
{
    public const int Width = 800, Height = 1000;

    /// <summary>
    /// Heights count from the foot, so what stands above ground is negative. The foot lies at 960
    /// of 1000, which leaves 40 units beneath it; the wheel's teeth reach -770 - 178 = -948, only
    /// 12 short of the top edge.
    /// </summary>
    const double Foot = 960, Half = 290, Eaves = -590, Doorway = 380, Lintel = -490, Sill = -54;

    static readonly SKColor Enamel = Hex(0x1F5E62), Violet = Hex(0xB070F0), Horn = Hex(0xF0DCB0), Flame = Hex(0xFF8A2A);

    public void Draw() => At(Width / 2.0, Foot, () =>
    {
        Pen.GroundShadow(0, 0, 400, 40, .8);
        WindingWheel();
        Front();
        BothSides(Grille);
        BothSides(Pillar);
        Steps();
        Awning();
        Marquee();
        BothSides(Brazier);
        At(236, -300, 7, 1, Notice);
    });

    /// <summary>As the town sees it, with a portal that stands still. The pen is at its foot.</summary>
    public void FromAfar()
    {
        Pen.Ink(RoundBox(-Half, Eaves, 2 * Half, -Eaves, 0), 30);
        Pen.GradientDown(RoundBox(-Half, Eaves, 2 * Half, -Eaves, 0), Violet.Shade(1), Violet, Glare);
        // Cancels the shift that Draw makes itself: -400 + 400 and -960 + 960 leave the pen at the
        // foot.
        At(-Width / 2.0, -Foot, Draw);
    }

    void WindingWheel() => At(0, -770, () =>
    {
        BothSides(() =>
        {
            Chain(166, 0, 170, Steel.Shade(.6), 34);
            Pen.Cel(Tube((200, 120, 44), (290, 76, 34), (334, -10, 20), (304, -100, 3)), Horn, 5, 11);
            for (int i = 0; i < 3; i++) Mark(Horn.Shade(1.2), 4, (250 + i * 22, 56 - i * 26), (276 + i * 20, 76 - i * 34), (290 + i * 25, 108 - i * 44));
        });
        // Twenty teeth at 18 degrees and ten spokes at 36 each close the circle. The rim must
        // follow both: with its outer radius of 156 it hides the inner ends of the teeth at 144
        // and the tips of the spokes at 136.
        for (int i = 0; i < 20; i++) At(0, 0, i * 18, 1, () => Block(-14, -178, 28, 34, DarkBrass, 4, 4));
        for (int i = 0; i < 10; i++) Rod(DarkBrass, 12, (0, 0), Around(0, 0, 136, i * 36));
        Pen.Cel(Oval(0, 0, 156, 156) - Oval(0, 0, 122, 122), Brass, 5, 7);
        Ball(0, -10, 62, Brass, 5);
        Angular(Velvet, (-15, -52), (15, -52), (15, -14), (36, -14), (0, 34), (-36, -14), (-15, -14));
    });

    void Front()
    {
        var opening = Archway(0, Lintel, Doorway, Sill);
        var wall = RoundBox(-Half, Eaves, 2 * Half, Sill - Eaves, 0) - opening;
        Pen.Cel(wall, Enamel, 5, 10);
        Pen.Clip(wall, () =>
        {
            for (int i = 0; i < 15; i++) Pen.Fill(Wedge(0, -280, 520, -222 + i * 18, -213 + i * 18), Sea.Light(.3));
            Pen.Glow(0, -260, 360, Violet.Fade(.5));
        });
        // The inner arch runs down to 0, past the outer one's end at Sill, so the subtraction
        // leaves no brass bar across the threshold.
        Pen.Cel(Archway(0, Lintel - 26, Doorway + 52, Sill) - Archway(0, Lintel, Doorway, 0), Brass, 4.5, 6);
    }

    /// <summary>Folded back against the jamb.</summary>
    void Grille()
    {
        const double Top = -380, Mesh = 64;
        // A cross is started only if it ends above the sill: from -380 in steps of 64 the last
        // begins at -124 and ends at -60, with Sill at -54.
        for (double y = Top; y < Sill - Mesh; y += Mesh)
        {
            Rod(DarkBrass, 5, (142, y), (186, y + Mesh));
            Rod(DarkBrass, 5, (186, y), (142, y + Mesh));
        }
        Rod(Brass, 9, (140, Top - 40), (140, Sill));
    }

    void Pillar()
    {
        Block(Half - 44, Eaves, 58, Sill - Eaves, Brass, 4, 5);
        foreach (int x in (int[])[-26, -6]) Mark(DarkBrass, 5, (Half + x, Eaves + 130), (Half + x, Sill - 80));
        Block(Half - 54, Sill - 60, 78, 62, Brass, 10);
    }

    void Steps()
    {
        // The lower step comes first (i = 1, top at -24); the upper one ends at -22 and so
        // overlaps it by 2.
        for (int i = 1; i >= 0; i--)
        {
            Block(-330 - i * 30, Sill + i * 30, 660 + i * 60, 32, Linen.Shade(.5 + i * .3), 8);
            Block(-150 - i * 12, Sill + i * 30, 300 + i * 24, 32, Velvet.Light(.4 - i * .3), 3, 3.5);
            Rod(Brass, 4, (-166 - i * 12, Sill + 28 + i * 30), (166 + i * 12, Sill + 28 + i * 30));
        }
    }

    void Awning()
    {
        const double Stripe = 64;
        for (int i = -5; i <= 5; i++)
        {
            double x = i * Stripe;
            double top = x * .88;
            Pen.Cel(Smooth(Sharp(top - 28, Eaves - 20), Sharp(top + 28, Eaves - 20), Sharp(x + Stripe / 2, Eaves + 50), (x + 22, Eaves + 76), (x - 22, Eaves + 76),
                Sharp(x - Stripe / 2, Eaves + 50)), i % 2 == 0 ? Velvet : Linen, 4, 7);
        }
    }

    /// <summary>Two letters have gone out, and what is left of HOTEL is also true.</summary>
    void Marquee() => At(0, Eaves - 66, () =>
    {
        const string Word = "HOTEL";
        const int Burning = 3;
        Block(-270, -62, 540, 124, Brass, 26, 5);
        Coffer(-240, -38, 480, 76, Gloom.Mix(Velvet, .3));
        for (int i = -7; i <= 7; i++)
            foreach (int side in Sides) Ball(i * 34, side * 50, 6.5, Glare, 1.6);
        // The glow sits at -84, the middle of the three lit letters at -168, -84 and 0.
        Pen.Glow(-84, 0, 220, Flame.Fade(.6), .5);
        for (int i = 0; i < Word.Length; i++)
            At((i - 2) * 84, 26, i == Word.Length - 1 ? 16 : 0, 1, () => Pen.Text($"{Word[i]}", 0, 0, 76, i < Burning ? Glare : Velvet.Light(.4)));
    });

    void Brazier() => At(350, -20, () =>
    {
        Pen.Glow(0, -230, 50, Flame.Fade(.6), 1.6, SKBlendMode.SrcOver);
        Disc(0, 0, 36, 12, DarkBrass);
        Rod(Brass, 12, (0, -4), (0, -150));
        var tongue = Smooth(Sharp(-28, 0), (-34, -36), (-14, -70), Sharp(6, -122), (16, -74), (34, -40), Sharp(28, 0));
        Pen.Cel(tongue.Moved(0, -176), Flame, 3.5, 6);
        Pen.Fill(tongue.Moved(0, -176, 0, .55), Glare);
        // The bowl comes last because it has to cover the base of both flames.
        Rounded(Brass, Sharp(-42, -182), Sharp(42, -182), (26, -150), (-26, -150));
    });

    void Notice()
    {
        Mark(Ink, 4, (-44, -50), (0, -84), (44, -50));
        Block(-66, -54, 132, 116, Linen, 10);
        Pen.Text("MAX.", 0, -14, 36, Ink);
        Pen.Text("50", 0, 44, 64, Velvet);
    }
}

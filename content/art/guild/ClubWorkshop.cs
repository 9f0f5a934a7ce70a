using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The sign painter's things.</summary>
sealed class ClubWorkshop(Pen pen) : SetPiece(pen)
{
    public const int PotSide = 200;

    /// <summary>Its canvas has room for a coat of arms around (380, 390).</summary>
    public void Easel()
    {
        Pen.GroundShadow(380, 860, 340, 18, .5);
        foreach (int foot in (int[])[110, 380, 650]) Pen.Cel(Strip(30, 38, (380 + (foot - 380) * .3, 14), (foot, 858)), foot == 380 ? DarkOak : Oak, 4.5, 7);
        Block(70, 40, 620, 710, Linen, 10);
        Pen.Glow(380, 380, 300, Lamplight.Fade(.35));
        Block(320, 16, 120, 44, LightOak);
        Block(30, 744, 700, 40, LightOak, 10);
        Rod(Velvet, 9, (520, 738), (660, 726));
        foreach (var (x, colour) in new[] { (120, Velvet), (160, Brass), (470, Cool) }) Disc(x, 760, 14, 9, colour, 2.4);
    }

    public void Pot()
    {
        Pen.GroundShadow(100, 186, 78, 10, .5);
        Rod(LightOak, 11, (116, 66), (164, 12));
        Angular(Steel, (28, 70), (172, 70), (162, 184), (38, 184));
        Disc(100, 70, 76, 24, Steel);
    }

    /// <summary>White, to be tinted: what is in the pot, what has run down its side, and its label.</summary>
    public void Paint()
    {
        Disc(100, 70, 64, 16, SKColors.White, 2.4);
        Rod(SKColors.White, 14, (62, 84), (62, 112));
        Block(56, 122, 88, 46, SKColors.White, 8, 3);
    }
}

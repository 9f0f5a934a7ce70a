/*
 * Composes the portrait of the mole who heads the miners, as parts of the Figure passed in. Draw
 * sets the order from back to front: pickaxe, body, head, arms with the gem, and the hill in
 * front. Head and Gem are drawn around their own origins, which At places and tilts, while Hill
 * uses the coordinates of the whole figure.
 */
namespace KestroGames.Content;

/// <summary>The head of the miners, fresh out of his hill with a find. The worm is not part of the deal.</summary>
sealed class MineMole(Figure figure) : Caricature(figure)
{
    static readonly SKColor Fur = Hex(0x6A5C7A), Snout = Hex(0xF4A0A8), Earth = Hex(0x8A6240), Helmet = Hex(0xF8C62E), Glass = Hex(0xD8F0F8);

    public void Draw()
    {
        // The handle comes first, behind the body, and the paw drawn later closes over it.
        Part(Tube((-170, -60, 9), (-206, -370, 9)), Timber);
        Part(Smooth(Sharp(-290, -300), (-210, -378), Sharp(-110, -346), (-206, -346)), Steel);
        Part(Tufts(Smooth((-134, -50), (-140, -200), (-70, -310), (70, -310), (140, -200), (134, -50)), 30, 9, .2), Fur, () => Fill(Oval(0, -100, 88, 96), Fur.Lighter(.35)));
        Part(Smooth(Sharp(-96, -256), (0, -236), Sharp(96, -256), Sharp(6, -160)), Scarlet);
        At(0, -330, -5, 1, 1, Head);
        Part(Tube((-112, -210, 36), (-180, -170, 28)), Fur);
        Paw(-184, -170, 34, -70, Snout, 4);
        Part(Tube((112, -210, 36), (186, -200, 30), (206, -250, 26)), Fur);
        // The gem comes before the paw that holds it: its lower tip reaches about y -274, where
        // the paw can cover it.
        At(214, -336, 12, 1, 1, Gem);
        Paw(206, -256, 32, 180, Snout, 4);
        // The hill goes last and hides where the body ends at y -50.
        Hill();
    }

    void Head()
    {
        Part(Smooth((-96, -60), (0, -96), (96, -60), (124, 30), (70, 92), (-70, 92), (-124, 30)), Fur, () => Cheeks(0, 34, 34, 84, .4));
        foreach (int side in FarAndNear)
        {
            Part(Oval(side * 48, -22, 45), Brass, ink: 4);
            Fill(Oval(side * 48, -22, 36), Glass);
            Eye(side * 46, -20, 22, Mood.Happy with { LookX = .6, Lid = .3 }, side, Timber, Fur);
        }
        Mouth(0, 56, 100, 30, 14, "two");
        // The two halves of the muzzle overlap in the middle and cover the upper part of the
        // mouth, so they have to follow it. The nose then covers the place where they meet.
        foreach (int side in FarAndNear)
        {
            Part(Oval(side * 28, 38, 38, 21, side * -10), Fur.Lighter(.5), ink: 4);
            // Three whiskers a side, fanning out: they start 6 units apart and end 22 apart.
            for (int hair = -1; hair < 2; hair++) Line(3, (side * 52, 36 + hair * 6), (side * 140, 30 + hair * 22));
        }
        Nose(0, 14, 26, Snout);
        // Helmet, brim and lamp come after the face, so that the brim covers the top of the
        // forehead.
        Part(Smooth(Sharp(-106, -70), (-80, -140), (0, -170), (80, -140), Sharp(106, -70)), Shiny(Helmet));
        Part(Tube((-128, -64, 12), (0, -78, 13), (128, -64, 12)), Helmet);
        Part(Oval(0, -126, 36), Iron);
        Part(Oval(0, -126, 26), Shiny(Linen), ink: 3);
        Glow(0, -126, 80, Helmet.Fade(.5));
    }

    void Gem()
    {
        var blue = Hex(0x48B8F0);
        Part(Polygon((-38, -52), (38, -52), (66, -16), (0, 62), (-66, -16)), Crystal(0x48B8F0), () =>
        {
            // The bright facet shares the lower tip and the middle of the upper edge with the
            // outline, so the two have to be changed together.
            Fill(Polygon((-24, -16), (0, -52), (24, -16), (0, 62)), blue.Lighter(.5));
            Line(Glass, 3, (-66, -16), (66, -16));
        });
        Fill(Star(40, -46, 28, 4, .25), SKColors.White);
    }

    void Hill()
    {
        // The worm is painted before the earth, which hides its lower end and lets it peep out.
        // Its eyes sit on the thick last point at (204, -142).
        Part(Tube((168, -50, 11), (190, -96, 11), (176, -124, 11), (204, -142, 14)), Snout);
        foreach (int x in (ReadOnlySpan<int>)[200, 211]) Fill(Oval(x, -145, 3), Ink);
        Part(Scallops(Smooth(Sharp(-260, 0), (-170, -72), (0, -56), (170, -72), Sharp(260, 0), (0, 16)), 40, 9), Earth);
        // Seven lumps from x -190 to 182, in three heights and two sizes. Even ones are earth, odd
        // ones stone.
        for (int i = 0; i < 7; i++) Part(Oval(i * 62 - 190, -8 - i % 3 * 14, 16 + i % 2 * 9, 12 + i % 2 * 5, i * 20), i % 2 == 0 ? Earth.Lighter(.25) : Stone, ink: 3.4);
    }
}

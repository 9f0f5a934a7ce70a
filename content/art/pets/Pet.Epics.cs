/*
 * Draws the four epic bodies, which Pet's Draw reaches through the same table as the ordinary
 * ones. They are built at fixed sizes and take neither the rolled head size nor the rolled ears,
 * so pets of one form differ by element, colour and the dice used in Surroundings and PetFace.
 * Each paints from back to front: surroundings, then wings, tail or arms, then body, head and
 * face.
 */
namespace KestroGames.Content;

// The bodies that only the two epic pets of each element have.
partial class Pet
{
    /// <summary>
    /// These continue the numbering after the ordinary bodies, so with Forms at 7 they are 7 to 10.
    /// Their order must match the last four entries of the table in Draw.
    /// </summary>
    const int DragonForm = Forms, KrakenForm = Forms + 1, UnicornForm = Forms + 2, LionForm = Forms + 3;

    static readonly int[][] EpicForms = [[DragonForm, KrakenForm], [UnicornForm, LionForm], [UnicornForm, DragonForm], [LionForm, DragonForm], [UnicornForm, KrakenForm]];
    static readonly SKColor Ivory = Hex(0xFFF3D6);

    void Dragon()
    {
        Surroundings(0, -260);
        foreach (int side in FarAndNear) At(side * 70, -250, 0, side, 1, () => BatWing(250, accent));
        Part(Tube((70, -60, 48), (190, -40, 32), (262, -96, 12)), fur);
        ElementShape(element, 258, -90, 120, 22);
        Part(Smooth((-64, -270), (64, -270), (132, -120), (104, -14), (-104, -14), (-132, -120)), fur, () =>
        {
            // Six belly bands, 36 apart, each 3 longer at both ends than the one above: the first
            // spans -56 to 36, the last -71 to 51.
            for (var i = 0; i < 6; i++) Fill(Tube((-56 - i * 3, -220 + i * 36, 15), (36 + i * 3, -220 + i * 36, 15)), pale);
        });
        foreach (int side in FarAndNear)
        {
            Foot(side * 84, 4, 42, fur);
            Part(Tube((side * 92, -196, 24), (side * 66, -136, 21)), fur);
            // The horns' lower corners lie inside the head oval painted further down, which hides
            // where they begin.
            Part(Smooth(Sharp(side * 34, -456), (side * 70, -530), Sharp(side * 128, -572), (side * 108, -500), Sharp(side * 96, -424)), Ivory);
            ElementShape(element, side * 104, -360, 104, side * 72, side);
        }
        Part(Oval(0, -364, 124, 108), fur);
        PetFace(0, -384, 118, element, colour, 3);
        // The muzzle must follow PetFace. It covers the simple mouth drawn there, and the
        // nostrils, lip line and fangs then go on top.
        Part(Oval(-14, -304, 88, 46), pale, () =>
        {
            foreach (int side in FarAndNear) Fill(Oval(-16 + side * 28, -322, 8, 10), Tone.Ink);
            Line(InkWidth, (-72, -300), (-14, -284), (46, -300));
        });
        foreach (int side in FarAndNear) Fang(-14 + side * 38, -292, 18, 28);
    }

    void Kraken()
    {
        Surroundings(0, -250);
        // The longest pair of arms comes first, so the shorter pairs overlap it. With reach 270
        // and lift 300, an arm bends out to x 270 and curls back to a tip at 243, -320.
        foreach (var (reach, lift) in new[] { (270, 300), (240, 120), (120, 70) })
            foreach (int side in FarAndNear)
                Part(Tube((side * reach * .25, -170, 42), (side * reach * .55, -30 - lift * .2, 34), (side * reach, -20 - lift * .5, 22), (side * reach * .9, -20 - lift, 8)), fur, () =>
                {
                    // Suckers follow the arm outward and shrink. On the longest arm they run from
                    // x 151 with radius 11 to x 248 with radius 9.
                    for (var i = 0; i < 3; i++) Fill(Oval(side * reach * (.56 + i * .18), -22 - lift * (.18 + i * .09), 11 - i), pale);
                });
        for (int i = -2; i < 3; i++) ElementShape(element, i * 44, -440 + Math.Abs(i) * 14, 120 - Math.Abs(i) * 16, i * 22);
        Part(Smooth((0, -470), (140, -410), (164, -280), (110, -140), (0, -116), (-110, -140), (-164, -280), (-140, -410)), fur, () =>
        {
            foreach (var (x, y, size) in new[] { (70, -400, 26), (116, -344, 15), (-90, -386, 18) }) Fill(Oval(x, y, size), pale);
        });
        Marks(-12, -380, 28);
        PetFace(0, -256, 146, element, colour, 1);
    }

    void Unicorn()
    {
        Surroundings(0, -250);
        for (var i = 0; i < 3; i++) ElementShape(element, 170, -200, 170, 40 + i * 32);
        // The first two legs, at -16 and 156, are the far pair: darker, and overlapped by the near
        // pair. The body comes later and covers the tops of all four.
        foreach (int x in (ReadOnlySpan<int>)[-16, 156, -70, 104])
        {
            Part(Tube((x, -160, 32), (x + 4, -30, 23)), x is -16 or 156 ? fur.Darker(.16) : fur);
            Part(Oval(x + 2, -16, 31, 20), Metal(0xF0C042));
        }
        Part(Oval(44, -180, 150, 86), fur, () => Fill(Oval(30, -104, 110, 40), pale));
        // The mane steps down the back of the neck, shrinking from 150 to 118 while its turn grows
        // from 30 to 94. Neck and head are painted over its roots.
        for (var i = 0; i < 5; i++) ElementShape(element, -30 + i * 16, -430 + i * 42, 150 - i * 8, 30 + i * 16);
        Part(Tube((-30, -200, 62), (-76, -320, 56)), fur);
        foreach (int side in FarAndNear) Part(Smooth(Sharp(-90 + side * 44, -450), Sharp(-90 + side * 104, -528), Sharp(-90 + side * 100, -412)), fur);
        Part(Oval(-90, -370, 116, 104), fur);
        Part(Smooth(Sharp(-130, -450), Sharp(-128, -620), Sharp(-76, -456)), Metal(0xF0C042), () =>
        {
            for (var i = 0; i < 4; i++) Line(Hex(0xA87420), 5, (-140, -470 - i * 30), (-76, -490 - i * 30));
        });
        PetFace(-88, -384, 112, element, colour, 3);
        Part(Oval(-112, -306, 74, 46), pale, () =>
        {
            foreach (int side in FarAndNear) Fill(Oval(-116 + side * 26, -318, 7, 9), Tone.Ink);
            Line(InkWidth, (-146, -292), (-114, -282), (-80, -292));
        });
    }

    void Lion()
    {
        Surroundings(0, -260);
        foreach (int side in FarAndNear) At(side * 90, -170, 0, side, 1, () => FeatherWing(210, pale));
        Part(Smooth((-70, -230), (70, -230), (128, -100), (104, -10), (-104, -10), (-128, -100)), fur, () => Fill(Oval(-8, -100, 60, 80), pale));
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 52, -150, 32), (side * 56, -30, 30)), fur);
            Foot(side * 60, 4, 42, fur);
        }
        // Thirteen shapes ring the head. Turn is in degrees with 0 at the top, so -150 to 150
        // leaves a gap of 60 under the chin. The tufted mane then covers their roots.
        for (var turn = -150; turn <= 150; turn += 25) ElementShape(element, 104 * Sin(turn), -340 - 100 * Cos(turn), 140, turn);
        Part(Tufts(Oval(0, -336, 156, 146), 44, 24, .8, null, true), colour.Darker(.3));
        foreach (int side in FarAndNear) Part(Oval(side * 88, -426, 34), fur);
        Part(Oval(0, -336, 116, 106), fur, () => Fill(Oval(-12, -280, 64, 46), pale));
        Marks(-10, -408, 19);
        PetFace(0, -338, 116, element, colour, 0);
    }
}

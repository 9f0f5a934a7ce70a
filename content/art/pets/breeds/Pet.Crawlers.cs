/*
 * Draws pets that creep, crawl or flutter, each body being one method that paints from back to
 * front, so a part hides whatever was painted before it. The ground lies near y = 0 and negative y
 * goes up. Each body calls Head or Face, which draws the face and also stores its place for the
 * props that are worn later. Pincer is no body but a claw shared by the scorpion's two arms.
 */
namespace KestroGames.Content;

// Pets with many legs, or none.
partial class Pet
{
    void Spider()
    {
        Line(Ivory, 7, (0, -260), (0, -450));
        Both(0, 0, () =>
        {
            // The legs go from arched to flat as i grows: the first bends at (180, -330) and ends
            // at (260, -190), the fourth bends at (150, -132) and ends at (152, -10), just above
            // the ground.
            for (int i = 0; i < 4; i++) Part(Tube((70, -180 + i * 14, 15), (180 - i * 10, -330 + i * 66, 15), (260 - i * 36, -190 + i * 60, 8)), Dark);
        });
        Part(Tufts(Oval(0, -190, 128, 116), 30, 16), Fur);
        Face(0, -180, 120, Fangs);
        // These extra eyes are given in the body's own measures, not the face's. The -12 repeats
        // the shift that Face makes for a radius of 120, so they sit centred above the large ones.
        foreach (int side in FarAndNear) PetEye(side * 26 - 12, -250, 14, side);
    }

    void Caterpillar()
    {
        // Runs from tail to head, so that each ring overlaps the one behind it. Only the first
        // three lie beyond x = 50 and carry a plume.
        var rings = new[] { (236, -60), (180, -130), (100, -160), (30, -90), (-50, -66), (-104, -140) };
        foreach (var (x, y) in rings)
        {
            if (x > 50) Plume(x, y - 36, 80, (x - 110) * .4);
            Part(Oval(x - 6, y + 58, 20, 13), Cloth);
            Part(Oval(x, y, 60), Fur, () => Spots(Pale, (x + 8, y - 10, 20)));
        }
        Feelers(-110, -360);
        Head(-110, -270, 104, Grin);
    }

    void Bee()
    {
        Float();
        foreach (int turn in (ReadOnlySpan<int>)[46, 10]) At(50, -220, turn, 1, 1, () => Part(Oval(0, -110, 52, 110), Shiny(Foam, .9), () => Line(Tone.Rim, 6, (0, 0), (6, -90), (0, -170))));
        Plume(190, -120, 100, 106);
        foreach (int x in (ReadOnlySpan<int>)[0, 56, 112]) Part(Tube((x, -70, 10), (x - 4, -20, 9), (x + 14, -4, 9)), Soot);
        Part(Oval(70, -146, 140, 100, 12), Fur, () => Bands(Soot, 34, -146, 50, 116, 180));
        Feelers(-80, -280);
        Head(-80, -190, 106, Smile);
    }

    void Beetle()
    {
        foreach (int x in (ReadOnlySpan<int>)[-20, 70, 160]) Part(Tube((x, -90, 13), (x + 36, -56, 12), (x + 14, -8, 10)), Soot);
        Part(Smooth(Sharp(-70, -70), (-40, -220), (90, -266), (210, -190), Sharp(236, -70)), Shiny(Dark, 1), () => Spots(accent, (70, -200, 28), (160, -160, 24), (90, -116, 20), (206, -96, 16)));
        Both(-90, -210, () => Part(Tube((44, 0, 24), (104, -90, 24), (90, -180, 18), (36, -226, 4)) + Tube((100, -100, 16), (44, -130, 3)), Shiny(Horn, .8)));
        Head(-90, -140, 104, Smile);
    }

    /// <summary>
    /// The wedge cut from the oval makes the jaws. It reaches up to y = -150, past the oval's top
    /// at -132, so the claw stands open at the end.
    /// </summary>
    void Pincer(double x, double y, double turn, double size) =>
        Resized(x, y, turn, size, () => Part(Oval(0, -56, 60, 76) - Polygon((0, -50), (-34, -150), (30, -150)), Shiny(colour, .7)));

    void Scorpion()
    {
        Plume(90, -400, 130, -76);
        // Listed from the tip to the root, each joint larger than the last and painted over it.
        foreach (var (x, y, size) in new[] { (100, -396, 34), (160, -366, 36), (200, -306, 39), (210, -236, 42), (186, -166, 46), (130, -116, 54) }) Part(Oval(x, y, size), Shiny(colour, .6));
        foreach (int x in (ReadOnlySpan<int>)[40, 90, 140]) Part(Tube((x, -80, 13), (x + 46, -56, 12), (x + 50, -6, 7)), Dark);
        Part(Oval(40, -100, 100, 66), Fur);
        Head(-50, -160, 106, Fangs);
        Pincer(-140, -60, -64, .9);
        Pincer(20, -46, -84, .8);
    }

    void Moth()
    {
        Float();
        Both(0, -200, () =>
        {
            Part(Smooth(Sharp(20, 10), (130, 20), (190, 100), Sharp(170, 220), (70, 130)), accent.Lighter(.25), () => Spots(colour, (126, 90, 28)));
            Part(Smooth(Sharp(20, 0), (90, -160), (230, -210), (250, -80), (160, 10)), accent, () =>
            {
                Spots(Ivory, (178, -116, 46));
                Spots(Dark, (180, -114, 24));
            });
        });
        Part(Oval(0, -110, 50, 84), Fur);
        Part(Scallops(Oval(0, -156, 76, 32), 34, 12), Ivory);
        Feelers(0, -330);
        Head(0, -246, 98, Smile);
    }

    void Snail()
    {
        Part(Smooth((-170, -160), (-80, -150), (-30, -70), (180, -60), Sharp(270, -6), (160, 2), (-140, 2), (-190, -50)), Fur, () => Fill(Oval(0, 0, 260, 22), Pale));
        Crest(100, -320, 90);
        // The line winds inwards around the shell's middle at (90, -190), from about 137 away down
        // to about 21.
        Part(Oval(90, -190, 140), Shiny(Cloth, .7),
            () => Line(Cloth.Darker(.45), 11, (60, -56), (196, -160), (130, -288), (10, -240), (30, -136), (124, -146), (124, -220), (72, -200)));
        Feelers(-124, -290);
        Head(-124, -210, 96, Grin);
    }
}

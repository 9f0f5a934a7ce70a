/*
 * Draws the bodies of water creatures, one method to a body, as a list of parts given from back to
 * front. The ground lies at y 0 and height counts downwards from there, so a point 200 above the
 * ground has y -200. Fur, Pale and Dark all come from colour, so that field must be set before a
 * body is drawn, as DrawBreed does; accent is set by the constructor. Plumes, crests and tails
 * take the element's shape, so one method looks different for another element. Bodies that hang in
 * the air call Float first, and the others touch the ground.
 */
namespace KestroGames.Content;

// Pets from ponds and seas. Those of other elements swim in the air.
partial class Pet
{
    void Tail(double x, double y, double length)
    {
        // A turn of 0 points up and larger ones lean right, so 44 and 124 open a fork of 80
        // degrees about 84, behind a pet that faces left.
        Plume(x, y, length, 44);
        Plume(x, y, length, 124);
    }

    void Fish()
    {
        Float();
        Tail(130, -170, 190);
        Crest(20, -290, 130);
        // The bands run from y -340 to 0, past the body's points at -310 and -34, so their ends
        // are clipped away.
        Part(Smooth((-20, -310), (100, -260), Sharp(170, -170), (90, -70), (-30, -34), (-170, -110), (-160, -240)), Fur, () => Bands(Ivory, 30, -170, 56, 124));
        Plume(40, -110, 100, 140);
        Face(-56, -186, 112, Pout);
        foreach (var (x, y, size) in new[] { (-214, -220, 13), (-226, -280, 19), (-194, -346, 25) }) Part(Oval(x, y, size), Shiny(Foam, 1), cast: 0);
    }

    void Angler()
    {
        Float();
        Tail(140, -150, 130);
        // The rod comes before the body, because its root at y -280 lies inside the oval that ends
        // at -306 and has to be hidden by it.
        Part(Tube((10, -280, 11), (-30, -410, 9), (-150, -440, 8), (-210, -380, 7)), Dark);
        Glow(-212, -350, 90, Tone.Gold);
        // The rod ends 30 above the lamp's middle, within its radius of 36, so the lamp covers the
        // tip.
        Part(Oval(-212, -350, 36), Shiny(Hex(0xFFF0A0), 1));
        Belly(Oval(0, -160, 170, 146), -30, -30, 150, 70);
        Plume(110, -130, 90, 110);
        Face(-30, -214, 110, () => Mouth(0, 66, 190, 76, 14));
    }

    void Puffer()
    {
        Float();
        var ball = Oval(0, -200, 156);
        // Fifteen spikes, one each 24 degrees. Their bases lie 146 from the middle, inside the
        // ball's radius of 156, and their tips at 206 stand out by 50. The ball must be drawn
        // after them to hide the bases.
        for (int turn = 0; turn < 360; turn += 24) At(0, -200, turn, 1, 1, () => Part(Polygon((-18, -146), (0, -206), (18, -146)), Ivory));
        Both(0, 0, () => Plume(140, -180, 110, 84));
        Part(ball, Fur, () =>
        {
            Fill(Oval(-10, -80, 160, 104), Pale);
            Spots(Dark, (-60, -310, 13), (10, -326, 15), (76, -300, 12));
        });
        Face(4, -220, 140, Pout);
    }

    void Whale()
    {
        Part(Tube((-50, -250, 10), (-50, -350, 17)), Foam);
        Part(Scallops(Oval(-50, -376, 84, 30), 40, 16), Foam);
        Drop(-164, -330, .8);
        Drop(64, -330, .8);
        // The half fluke starts at -4, across the mirror line, so the two halves overlap by 8 and
        // leave no seam. The body comes next and covers the joint.
        Both(206, -250, () => Part(Smooth(Sharp(-4, 20), (20, -50), Sharp(90, -70), (70, 0)), Fur));
        Part(Smooth((-60, -270), (70, -210), (150, -150), Sharp(190, -250), Sharp(222, -250), (210, -90), (80, -8), (-140, -14), (-214, -120), (-180, -230)), Fur,
            () => Fill(Oval(-70, -10, 190, 70), Pale));
        Part(Oval(76, -60, 52, 24, 36), Dark);
        Face(-66, -160, 116, Grin);
    }

    void Shark()
    {
        Float();
        Part(Smooth(Sharp(20, -250), (80, -340), Sharp(150, -380), Sharp(130, -200)), Dark);
        Part(Smooth(Sharp(190, -150), Sharp(290, -290), (262, -160), Sharp(286, -50)), Dark);
        Part(Smooth(Sharp(-230, -190), (-80, -290), (90, -250), Sharp(230, -150), (80, -60), (-110, -56)), Fur, () => Fill(Oval(-70, -70, 210, 100), SKColors.White));
        // This fin follows the body and so lies on its near side, while the back fin and tail come
        // earlier and have their roots covered.
        Part(Smooth(Sharp(30, -100), Sharp(130, 0), Sharp(110, -110)), Dark);
        Face(-60, -206, 100, () => Mouth(-6, 66, 150, 54, 14));
    }

    void Crab()
    {
        Both(0, 0, () =>
        {
            // Each leg is shorter than the last: the foot is at x 226 for i = 0 and at 134 for i =
            // 2. Both mirrors the three to make six.
            for (int i = 0; i < 3; i++) Part(Tube((80, -100, 15), (200 - i * 34, -100 + i * 16, 14), (226 - i * 46, -8, 7)), Dark);
            Part(Tube((110, -150, 20), (190, -190, 18), (190, -250, 18)), Fur);
        });
        // The claws stand outside Both since they are no mirror images: they differ in turn and
        // size, but both sit near the arm ends at x 190.
        Pincer(-190, -240, -10, 1.25);
        Pincer(190, -240, 14, .8);
        Crest(0, -220, 84);
        Belly(Oval(0, -140, 152, 98), -8, -46, 110, 44);
        Face(8, -156, 116, Grin);
    }

    void Jellyfish()
    {
        Float();
        for (int i = -2; i <= 2; i++)
            Part(Tube((i * 44, -220, 20), (i * 56 + 20, -150, 18), (i * 62 - 18, -80, 15), (i * 80 + 14, -10 - Math.Abs(i) * 16, 8)), i % 2 == 0 ? Pale : accent);
        Part(Scallops(Oval(0, -226, 164, 26), 48, 16), Pale);
        Part(Smooth(Sharp(-160, -236), (-130, -380), (0, -444), (130, -380), Sharp(160, -236), (0, -224)), Shiny(colour, 1), () => Spots(Pale, (70, -390, 20), (112, -350, 12)));
        Face(6, -316, 116, Smile);
    }

    void Seahorse()
    {
        Float();
        foreach (int turn in (ReadOnlySpan<int>)[56, 90, 124]) Plume(60, -230, 130, turn);
        Part(Tube((10, -330, 46), (-6, -230, 76), (30, -120, 40), (20, -30, 26), (-56, -14, 20), (-86, -70, 15), (-44, -92, 11), (-32, -60, 7)), Fur, () =>
        {
            for (int i = 0; i < 5; i++) Fill(Tube((-90, -290 + i * 30, 11), (-20, -286 + i * 30, 11)), Pale);
        });
        // The turn both places and points a plume: its root lies on a circle of 80 about (0,
        // -400), so 24 gives (33, -473), and it leans outwards.
        foreach (int turn in (ReadOnlySpan<int>)[84, 54, 24]) Plume(80 * Sin(turn), -400 - 80 * Cos(turn), 90, turn);
        Head(-6, -400, 100, () =>
        {
            Part(Tube((-14, 50, 24), (-116, 62, 18)), Fur);
            Part(Oval(-126, 62, 15, 28), Pale);
        });
    }

    void Starfish()
    {
        var star = Oval(0, -200, 116);
        // The arms are joined to one shape, so that outline and fur run round the whole star. They
        // point to 8, 80, 152, 224 and 296 degrees.
        for (int turn = 8; turn < 360; turn += 72) star += Tube((0, -200, 100), (130 * Sin(turn), -200 - 130 * Cos(turn), 56), (220 * Sin(turn), -200 - 220 * Cos(turn), 20));
        Part(star, Fur, () =>
        {
            // These turns must match those of the arms, or the spots leave their middles.
            for (int turn = 8; turn < 360; turn += 72) Spots(Ivory, (140 * Sin(turn), -200 - 140 * Cos(turn), 14), (190 * Sin(turn), -200 - 190 * Cos(turn), 9));
        });
        Face(10, -210, 112, Grin);
    }

    void Clam()
    {
        Part(Scallops(Smooth(Sharp(-120, -100), (-206, -270), (0, -420), (206, -270), Sharp(120, -100)), 76, 18), Fur, () =>
        {
            // Eight ribs fan out from the hinge. At a length of 400 they pass the shell's edge and
            // are clipped there.
            for (int turn = -56; turn <= 56; turn += 16) Line(Dark, 7, (0, -70), (400 * Sin(turn), -70 - 400 * Cos(turn)));
        });
        Part(Oval(0, -110, 196, 44), Rose);
        Part(Oval(0, -190, 108), Shiny(SKColors.White, 1));
        Face(6, -196, 100, Smile);
        // The front shell comes last, to cover the flesh that reaches down to y -66.
        Part(Smooth(Sharp(-216, -110), (0, -84), Sharp(216, -110), (130, -14), (-130, -14)), Fur, () => Bands(Dark, 7, -50, -140, -80, -20, 40, 100, 160));
    }

    void Newt()
    {
        Plume(214, -170, 150, 0);
        Part(Tube((-20, -90, 64), (110, -74, 54), (200, -100, 32), (216, -180, 16)), Fur, () => Spots(accent, (70, -110, 18), (130, -92, 14), (186, -110, 11)));
        foreach (int x in (ReadOnlySpan<int>)[-110, -10, 120])
        {
            Part(Tube((x, -70, 22), (x - 6, -20, 18)), Fur);
            Foot(x - 4, 4, 26, Fur, 3, false);
        }
        Both(-60, -190, () =>
        {
            // The gills' roots lie on an ellipse of 104 by 84, within the head's 136 by 100, so
            // the head drawn afterwards hides them.
            foreach (int turn in (ReadOnlySpan<int>)[100, 64, 28]) Plume(104 * Sin(turn), -84 * Cos(turn), 110, turn);
        });
        Part(Oval(-60, -180, 136, 100), Fur);
        Face(-52, -186, 122, Grin);
    }

    void Seal()
    {
        Both(200, -110, () => Part(Oval(34, -40, 24, 54, 36), Dark));
        Part(Oval(-120, -24, 62, 22, -16), Dark);
        // The body stands between the dark flippers drawn before it, which it overlaps, and the
        // near one drawn after it.
        Belly(Tube((-50, -210, 84), (-20, -100, 98), (120, -56, 52), (200, -110, 20)), -76, -100, 60, 90);
        Part(Oval(30, -30, 66, 26, 22), Dark);
        Head(-56, -260, 106, Whiskers);
        Part(Oval(-70, -426, 68), Shiny(Ivory, .8), () => Bands(Hex(0xE04050), 28, -426, -116, -52));
    }
}

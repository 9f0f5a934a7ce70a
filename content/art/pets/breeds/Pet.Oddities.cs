/*
 * Draws the pets made of things that are no animals, such as plants, weather and vessels. Each
 * body paints its parts from back to front and gives the object a face by Head or Face, which also
 * stores where props belong. Holes and crescents are made by subtracting one shape from another,
 * and parts that should share a single outline are added together first. Some shapes depend on the
 * pet's element, so a body used by several elements need not look the same in each.
 */
namespace KestroGames.Content;

// Pets that began as plants, weather or household goods.
partial class Pet
{
    void Ghost()
    {
        Float();
        Both(0, 0, () => Part(Tube((100, -210, 34), (176, -240, 28), (200, -200, 14)), Fur));
        Plume(10, -400, 110, 10);
        Part(Smooth((0, -420), (116, -350), (134, -160), Sharp(200, -30), (110, -56), Sharp(66, 0), (16, -50), Sharp(-40, 0), (-80, -54), Sharp(-140, -20), (-130, -180), (-116, -350)), Fur);
        Face(0, -280, 120, Pout);
    }

    void Mushroom()
    {
        Paws(56, Ivory);
        Part(Smooth((-80, -280), (80, -280), (116, -100), (70, -24), (-70, -24), (-116, -100)), Ivory);
        Face(6, -150, 100, Smile);
        // Only Shadow has the tall, crooked cap with a point; other elements get the round one.
        // The cap is painted after the face and overlaps the top of the stalk.
        var cap = element == Element.Shadow
            ? Smooth(Sharp(-190, -220), (-110, -340), (-10, -470), Sharp(120, -490), (90, -390), Sharp(190, -220), (0, -244))
            : Smooth((-220, -250), (-150, -390), (0, -440), (150, -390), (220, -250), (0, -240));
        Part(cap, Shiny(colour, .6), () => Spots(Ivory, (-110, -310, 32), (10, -380, 36), (116, -300, 28), (4, -286, 18)));
    }

    void Cactus()
    {
        Part(Tube((-60, -200, 32), (-166, -210, 34), (-180, -320, 32)), Fur);
        Part(Tube((60, -170, 30), (160, -176, 32), (174, -250, 30)), Fur);
        Part(Tufts(Tube((0, -120, 92), (0, -330, 106)), 34, 12, 0), Fur, () => Bands(Dark.Fade(.5), 6, -260, -70, 64));
        Part(Scallops(Oval(50, -436, 40), 30, 18), Cloth, () => Spots(Tone.Gold, (50, -436, 18)));
        Face(6, -296, 100, Grin);
        // The pot and its rim come after the plant, to hide the round lower end of the trunk.
        Part(Slab(8, (-104, -110), (104, -110), (80, 0), (-80, 0)), Hex(0xC26A3A));
        Part(Slab(8, (-122, -140), (122, -140), (122, -92), (-122, -92)), Hex(0xD07A46));
    }

    void Turnip()
    {
        Crest(0, -310, 240);
        Both(0, 0, () =>
        {
            Part(Tube((40, -90, 20), (60, -20, 14), (96, -10, 8)), Ivory);
            Part(Tube((120, -180, 16), (180, -190, 12), (206, -240, 6)), Ivory);
        });
        // The oval of colour is wider than the root and ends at y = -234, so the shoulders take
        // the pet's colour and the rest stays ivory.
        Part(Smooth((0, -330), (140, -270), (126, -130), Sharp(0, -40), (-126, -130), (-140, -270)), Ivory, () => Fill(Oval(0, -330, 190, 96), colour));
        Face(8, -196, 116, Fangs);
    }

    void Pumpkin()
    {
        Paws(80, Tone.Leaf);
        Plume(60, -290, 150, 26);
        Part(Tube((0, -280, 28), (-8, -350, 19), (-54, -384, 15)), Tone.Leaf);
        // The two side lobes lie behind the middle one painted next, which gives the pumpkin its
        // ribs.
        foreach (int x in (ReadOnlySpan<int>)[116, -116]) Part(Oval(x, -160, 90, 124), Fur.Darker(.1));
        Part(Oval(0, -162, 130, 140), Fur);
        // The carved mouth is written in the face's measures, as one zigzag outline, and grows by
        // 1.3 with this face.
        Face(10, -196, 130, () => Part(Polygon((-70, 36), (-36, 52), (-18, 38), (0, 54), (18, 38), (36, 52), (70, 36), (44, 84), (16, 76), (0, 92), (-16, 76), (-44, 84)), Hex(0xFFE060), cast: 0));
    }

    void Kettle()
    {
        Paws(76, Dark);
        // Taking the smaller oval away leaves a ring for the handle. The body painted later hides
        // the part that reaches into it.
        Part(Oval(156, -180, 84, 92) - Oval(156, -180, 52, 60), Bark);
        Crest(-228, -290, 120);
        Part(Tube((-110, -120, 42), (-190, -170, 28), (-200, -250, 21), (-230, -284, 22)), Fur);
        Part(Oval(0, -330, 24), Gilt);
        Part(Oval(0, -280, 84, 36), Gilt);
        Part(Oval(0, -156, 152, 130), Shiny(colour, 1));
        Face(6, -170, 120, Pout);
    }

    void Candle()
    {
        Part(Oval(170, -74, 54) - Oval(170, -74, 30), Gilt);
        Part(Oval(0, -30, 176, 34), Gilt);
        // The flame is Element.Fire whatever the pet's own element is, and the candle painted over
        // it hides its foot.
        ElementShape(Element.Fire, 0, -350, 170, 0);
        Part(Slab(24, (-96, -320), (96, -330), (104, -36), (-104, -36)), Fur);
        // The pool of wax and its three drips are added up before painting, so no outline crosses
        // where they meet.
        Part(Oval(0, -320, 106, 28) + Tube((-94, -310, 16), (-100, -230, 18)) + Tube((92, -310, 16), (100, -180, 18)) + Tube((30, -310, 16), (32, -276, 15)), SKColors.White);
        Face(6, -196, 96, Smile);
    }

    void Cloud()
    {
        Float();
        // A water cloud rains; any other carries a rainbow. Its bands are rings 30 wide that meet
        // edge to edge, 210 to 180, 180 to 150 and 150 to 120. The polygon keeps only what lies
        // above y = -240, and the cloud painted next covers the cut ends.
        if (element == Element.Water)
            foreach (var (x, y) in new[] { (-120, -70), (-40, -24), (40, -80), (120, -34) }) Drop(x, y, 1.2);
        else
            foreach (var (radius, band) in new[] { (210, 0xE85A6Au), (180, 0xF8C030u), (150, 0x58C8A8u) })
                Part((Oval(0, -300, radius) - Oval(0, -300, radius - 30)) & Polygon((-300, -600), (300, -600), (300, -240), (-300, -240)), band, cast: 0);
        Part(Scallops(Oval(0, -220, 196, 76) + Oval(-10, -270, 106, 90), 84, 26), Fur);
        Face(0, -240, 116, Smile);
    }

    void Volcano()
    {
        Paws(96, Dark);
        Crest(0, -320, 180);
        Part(Smooth(Sharp(-70, -330), Sharp(70, -330), (126, -170), Sharp(216, -26), (0, -18), Sharp(-216, -26), (-126, -170)), Fur);
        // Lava in the crater and its three streams form one shape, painted over the cone's rim.
        Part(Oval(0, -324, 84, 26) + Tube((-66, -320, 18), (-92, -240, 16)) + Tube((64, -320, 18), (116, -190, 18)) + Tube((6, -320, 20), (6, -270, 16)), Shiny(Hex(0xFF7A20), .8));
        Face(6, -156, 108, Fangs);
    }

    void Snowman()
    {
        Both(0, 0, () => Part(Tube((100, -170, 10), (186, -220, 9), (226, -280, 6)) + Tube((186, -220, 8), (240, -216, 5)), Bark));
        Part(Oval(0, -116, 136, 116), Fur, () => Spots(Soot, (-14, -120, 13), (-14, -70, 13)));
        // The nose is drawn together with the mouth because both need the face's measures. It
        // comes after the Smile and tapers to a point on the left.
        Head(0, -300, 108, () =>
        {
            Smile();
            Part(Tube((0, 26, 15), (-116, 40, 3)), Hex(0xF07828));
        });
    }

    void Moon()
    {
        Float();
        Line(Ivory, 5, (140, -400), (150, -300));
        Part(Star(150, -260, 56), Gilt);
        // The circle cut away has the star's place as its centre, so the star hangs in the hollow.
        // At the height of the eyes the crescent reaches from x = -220 to about 5, and the face
        // sits midway, near -106.
        Part(Oval(0, -220, 220) - Oval(150, -260, 150), Fur, () => Spots(Dark.Fade(.4), (-20, -60, 26), (70, -50, 15), (-70, -380, 18)));
        Face(-96, -220, 100, Smile);
    }

    void Casket()
    {
        Paws(110, Gilt);
        Part(Slab(10, (-150, -260), (150, -280), (150, -130), (-150, -130)), Hex(0x4A1830));
        // Six teeth, at x = -120 to 120 in steps of 48, hang from the upper edge of the open
        // inside.
        for (int x = -120; x <= 120; x += 48) Part(Polygon((x - 20, -256), (x + 20, -256), (x, -204)), Ivory, cast: 0);
        Part(Slab(12, (-170, -150), (170, -150), (156, -26), (-156, -26)), Fur, () => Bands(Tone.Gold, 26, -90, -126, 112));
        // The tongue comes after the box, so that it lolls over the front, and before the lid.
        Part(Tube((10, -160, 34), (-20, -130, 40), (-36, -70, 32)), Rose);
        Part(Smooth(Sharp(-176, -244), (-150, -380), (0, -414), (150, -394), Sharp(176, -260)), Fur, () => Bands(Tone.Gold, 26, -320, -134, 120));
        // The mouth is empty because teeth, tongue and the gap under the lid already make one. The
        // face itself goes on the lid.
        Face(10, -326, 116, () => { });
    }
}

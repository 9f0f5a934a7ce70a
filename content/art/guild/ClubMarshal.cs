/*
 * Paints the goose in uniform, standing at the origin with heights negative. Draw fixes the order
 * from back to front: legs, tail, the far arm with its pointer, neck, tunic, near arm, epaulettes
 * and head. Each part relies on a later one to hide its open end, so moving a call uncovers a
 * joint. Epaulette and Head use coordinates of their own, which At places and turns.
 */
namespace KestroGames.Content;

/// <summary>The guild's marshal: a goose, and so afraid of nothing.</summary>
sealed class ClubMarshal(Figure figure) : Creature(figure)
{
    static readonly SKColor Down = Hex(0xF8F4EA), Bill = Hex(0xF29A2E), Tunic = Hex(0xB8303A), Sash = Hex(0x3F6FB8), Felt = Hex(0x2E2C4E);

    public void Draw()
    {
        Legs();
        Part(Smooth(Sharp(-60, -230), (-130, -236), Sharp(-178, -280), (-170, -226), Sharp(-188, -222), (-150, -150), (-60, -110)), Down);
        Pointer();
        // The neck goes down to -300, and the tunic and its collar, painted next, close over it.
        Part(Tube((14, -300, 46), (-4, -390, 29), (4, -480, 32)), Down);
        Body();
        Part(Tube((-84, -290, 30), (-142, -232, 27), (-104, -186, 22)), Tunic);
        Part(Smooth(Sharp(-122, -178), (-92, -206), Sharp(-44, -190), Sharp(-66, -178), Sharp(-50, -162), Sharp(-76, -160), Sharp(-72, -144)), Down);
        Epaulette(-84, -312, -20);
        Epaulette(96, -316, 18);
        At(10, -490, -5, 1, 1, Head);
    }

    void Legs()
    {
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 38, -110, 13), (side * 44, -20, 10)), Bill);
            Part(Smooth(Sharp(side * 30, -32), Sharp(side * 126, -16), (side * 100, -8), Sharp(side * 92, 4), (side * 62, -4), Sharp(side * 26, 4)), Bill);
        }
    }

    void Body()
    {
        Part(Smooth((0, -340), (92, -318), (136, -230), (108, -122), (0, -84), (-104, -122), (-118, -230), (-80, -318)), Tunic, () =>
        {
            // Sash, belt and braid are passed to Part as the tunic's detail, since the belt's ends
            // at -130 and 140 lie beyond the cloth.
            Line(Sash, 40, (-80, -330), (-6, -210), (110, -130));
            Line(Felt, 26, (-130, -150), (0, -124), (140, -146));
            for (int i = 0; i < 3; i++) Line(Gold, 7, (-64 + i * 4, -226 + i * 26), (-34 + i * 14, -222 + i * 26));
        });
        Part(Slab(6, (2, -144), (46, -144), (46, -106), (2, -106)), Metal(Gold));
        Part(Slab(10, (-34, -362), (46, -362), (56, -322), (-40, -322)), Metal(Gold));
        foreach (var (x, y, ribbon) in new[] { (36, -286, Down), (70, -280, Leaf), (102, -264, Sash) })
        {
            Part(Polygon((x - 12, y), (x + 12, y), (x, y + 34)), ribbon, ink: 3);
            // The star's upper point reaches y + 24 and covers the ribbon's tip at y + 34, so it
            // has to follow the ribbon.
            Part(Star(x, y + 42, 18), Metal(Gold), ink: 3);
        }
    }

    void Pointer()
    {
        Part(Tube((92, -290, 28), (166, -262, 25), (200, -310, 24)), Tunic.Darker(.12));
        Part(Tube((194, -280, 8), (286, -530, 5)), Wood);
        Part(Oval(288, -536, 12), Metal(Gold));
        // The hand comes last so that its feathers close over the stick.
        Part(Smooth(Sharp(180, -322), (186, -366), Sharp(240, -384), Sharp(228, -362), Sharp(252, -354), Sharp(232, -340), Sharp(246, -322), (216, -310)), Down);
    }

    void Epaulette(double x, double y, double turn) => At(x, y, turn, 1, 1, () =>
    {
        for (int i = -2; i <= 2; i++) Part(Tube((i * 15, 0, 6), (i * 17, 36, 6)), Gold, ink: 3);
        // Covers the upper ends of the fringe, which spreads from 15 apart to 17.
        Part(Oval(0, 0, 44, 17), Metal(Gold));
    });

    void Head()
    {
        Part(Oval(0, 0, 74, 66), Down);
        Part(Smooth(Sharp(20, 40), (80, 46), Sharp(128, 66), (70, 74), (26, 62)), Bill.Darker(.15));
        Part(Smooth(Sharp(10, 40), (40, 8), (92, 18), Sharp(152, 40), (90, 46)), Shiny(Bill, .6));
        Fill(Oval(70, 24, 7, 4), Ink);
        Eye(-14, -10, 24, Mood.Mad, -1, Sash, Down);
        Line(6, (-40, -58), (44, -16), (72, 0));
        // Lies where the second eye would be, over the strap drawn just before.
        Part(Oval(44, -14, 21, 23), Felt);
        Brow(-16, -34, 58, 22, -1, Felt, .3);
        // The plumes come before the hat, which hides their roots at -130; the middle one, at -36,
        // is white and the others have the tunic's colour.
        foreach (int turn in (int[])[-64, -36, -8]) At(-14, -130, turn, 1, 1, () => Part(Tube((0, 0, 8), (0, -46, 19), (-16, -80, 9)), turn == -36 ? Down : Tunic));
        var hat = Smooth(Sharp(-152, -34), (-84, -92), (-44, -146), (44, -146), (84, -92), Sharp(152, -44), (0, -58));
        Part(hat, Felt, () => Line(Gold, 10, (-150, -42), (0, -68), (150, -52)));
        Part(Oval(0, -108, 25), Down, () => Fill(Oval(0, -108, 14), Tunic));
    }
}

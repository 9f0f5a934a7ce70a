/*
 * Draws the emblems of the expedition screens onto one Figure, around a middle at (0, 0) with y
 * growing downward. Draw is the way in: it takes the bare name, without the "expedition/" before
 * it, and either calls one of the private methods or hands the same Figure to Chests or Weapons.
 * Nothing reaches a canvas here; whoever owns the Figure has it drawn afterwards. Parts are added
 * from back to front, so moving a line changes what covers what.
 */
namespace KestroGames.Content;

sealed class ExpeditionDrawings(Figure figure) : Sketch(figure)
{

    public void Draw(string name)
    {
        switch (name)
        {
            case "heroismbackground": Crest(Hex(0x3F6FB8), Hex(0xB8C4D2)); break;
            case "heroismbackgroundextra": Crest(Hex(0x4F9A46), Gold); break;
            case "heroismbackgroundtotal": Rosette(); break;
            case "limitbackground": Part(Slab(30, (-120, -70), (120, -70), (120, 70), (-120, 70)), Hex(0x6A4A34)); break;
            case "magnifiericon": Magnifier(); break;
            case "chest": new Chests(Figure).Open(); break;
            case "rewardchest": new Chests(Figure).Closed(); break;
            case "successaxe":
                At(0, 0, 24, 1, 1, () => new Weapons(Figure)
                {
                    Style = new ItemStyle(0xC8D2DE, 0xF0C042, 0xB8382C, 0x8A3A2A, 0xE04050),
                    Own = new Dice("success", ("shape", 1, Weapons.Axes))
                }.Axe());
                break;
            case "successtopdecoration": Laurel(); break;
            case "failurecorkscrew": Corkscrew(); break;
            case "failuresword": BrokenSword(); break;
            // "star" becomes shiny gold, while "starinactive" and any name not listed above get
            // the same star in a dull brown, so a misspelt name shows a star instead of failing.
            default: Part(Star(0, 0, 110), name == "star" ? Shiny(Gold, .8) : Hex(0x8A7E74)); break;
        }
    }

    void Crest(SKColor field, SKColor rim)
    {
        var outline = Smooth(Sharp(-110, -84), (0, -104), Sharp(110, -84), (104, 30), Sharp(0, 110), (-104, 30));
        Part(outline, Metal(rim));
        // The same outline at 82 % lies on the metal one: a corner at x 110 comes to about 90,
        // which leaves a rim some 20 wide.
        Part(outline.Moved(0, -2, 0, .82), field);
    }

    void Rosette()
    {
        // The ribbons come first, so that the star hides their upper ends.
        foreach (int side in FarAndNear) Part(Polygon((side * 14, 40), (side * 90, 30), (side * 116, 170), (side * 76, 140), (side * 44, 176)), Hex(0xB8302C));
        Part(Star(0, -10, 126, 14, .84), Metal(Gold));
        Part(Oval(0, -10, 88), Hex(0xB8302C));
    }

    void Magnifier()
    {
        // The handle starts about 90 from the lens's middle, just inside the gold ring's radius of
        // 92, so the ring covers the joint.
        Part(Tube((50, 50, 17), (120, 120, 22)), Hex(0x8A5A34));
        Part(Oval(-14, -14, 92), Metal(Gold));
        Part(Oval(-14, -14, 68), Shiny(Hex(0xA8DCF0), 1), cast: 0);
    }

    void Laurel()
    {
        foreach (int side in FarAndNear)
            for (int i = 0; i < 8; i++)
            {
                double angle = 80 - i * 20;
                // The angle falls from 80 to -60 in steps of 20, so each branch climbs from near
                // the bottom, about (29, 167), to (85, -147). Two leaves spread 30 degrees to
                // either side of it, and side mirrors position, turn and shape together.
                foreach (int leaf in FarAndNear) At(side * 170 * Cos(angle), 170 * Sin(angle), side * (leaf * 30 + angle), side, 1,
                    () => Part(Smooth(Sharp(0, 10), (-15, -22), Sharp(0, -58), (15, -22)), Metal(Gold), cast: .5));
            }
        Part(Smooth(Sharp(-90, 50), Sharp(-116, -70), (-60, -20), Sharp(-34, -100), (0, -30), Sharp(34, -100), (60, -20), Sharp(116, -68), Sharp(90, 50)), Metal(Gold),
            () => Fill(Oval(0, 14, 17), Hex(0xE04050)));
    }

    /// <summary>For the bottle that stays shut.</summary>
    void Corkscrew()
    {
        var steel = Metal(0xB9C4D4);
        // The worm starts at x 0, where the shaft ends, then swings between 28 and -28 while it
        // rises 24 a bend. Its thickness falls from 11 to 3.8 at the ninth point.
        Bead[] worm = [.. Enumerable.Range(0, 9).Select(bend => new Bead(bend == 0 ? 0 : bend % 2 * 56 - 28, -bend * 24, 11 - bend * .9))];
        Part(Tube((0, 110, 12), (0, 0, 11)) + Tube(worm), steel, thickness: 20);
        Part(Tube((-104, 126, 22), (0, 120, 32), (104, 126, 22)), Hex(0xA8683A));
        Part(Slab(6, (-20, 84), (20, 84), (20, 156), (-20, 156)), Metal(Gold));
    }

    void BrokenSword()
    {
        var steel = Metal(0xA8B2BE);
        At(-30, 30, 36, 1, 1, () =>
        {
            Part(Polygon((-28, 0), (-28, -110), (-8, -90), (6, -130), (20, -96), (28, -116), (28, 0)), steel);
            Part(Tube((-84, 0, 13), (0, 6, 15), (84, 0, 13)), Metal(0xB08A4A));
            Part(Tube((0, 22, 13), (0, 90, 14)), Hex(0x6A3A2A));
            Part(Oval(0, 108, 20), Metal(0xB08A4A));
        });
        // The broken edge has the same x values as the stump's, with y 156 to 160 greater, so the
        // halves look as if they fit. Change both outlines together.
        At(110, -90, 58, 1, 1, () => Part(Polygon((-28, 50), (-8, 66), (6, 30), (20, 60), (28, 44), (28, -60), (0, -120), (-28, -60)), steel));
    }
}

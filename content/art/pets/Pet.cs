/*
 * Draws a pet from an element, a form number and traits rolled with dice. The constructor settles
 * colours, ear type and head size; Draw then picks one body method by form. A body method calls
 * Surroundings first, paints its parts from back to front, adds Ears and Marks where it has them,
 * and nearly always leaves the face to PetFace. Y grows downward with the ground near 0, so
 * heights are negative. The side with positive x is drawn slightly smaller in eyes, ears and some
 * wings, which turns the pet a little to the left.
 */
namespace KestroGames.Content;

/// <summary>A small creature of an element: head as large as its body, and the element's own shape for ears, crest, tail or wings.</summary>
sealed partial class Pet : Monster
{
    /// <summary>The ordinary bodies; those of epic pets follow them.</summary>
    public const int Forms = 7;

    /// <summary>Four colours of fur, shell or skin for each element.</summary>
    static readonly uint[][] Bodies =
    [
        [0x8068B8, 0x6466A8, 0xA064AC, 0x767088],
        [0xF6E2B0, 0xFFF0DC, 0xF2D080, 0xF6D8D0],
        [0x9A6E46, 0x7F9A4A, 0xB8905A, 0x8A7E6A],
        [0xE8642E, 0xD8402E, 0xF08C34, 0xB83A3A],
        [0x4FA4D8, 0x3F80C8, 0x58C0BC, 0x7AB8E8],
    ];

    /// <summary>
    /// One colour per element, in the same order as the rows of Bodies, because both are indexed by
    /// the element's number.
    /// </summary>
    static readonly uint[] EyeColours = [0xE0A0FF, 0xE09020, 0x5A8A2A, 0xC83A1E, 0x2070C0];

    /// <summary>
    /// The form is an index into the table in Draw. Ears runs from 0 to 4 and picks a case in Ears;
    /// some bodies also test it to leave something out.
    /// </summary>
    readonly int form, ears;
    readonly Element element;
    readonly SKColor colour, pale, accent;
    readonly Material fur;
    /// <summary>
    /// The measure that most ordinary bodies scale from, often through a local radius such as head
    /// * 1.18. It lies between 122 and 146, so shapes given as multiples of it grow together while
    /// fixed coordinates stay put.
    /// </summary>
    readonly double head;

    public Pet(Figure figure, Element element, int form) : base(figure)
    {
        this.element = element;
        this.form = form;
        // The element picks the row and the dice one of its four colours. A row given a fifth
        // colour would not use it until the bound of 4 is raised too.
        colour = Hex(Bodies[(int)element][Dice.Below("colour", 4)]);
        fur = colour;
        // Shadow pets get a weaker lift, .35 against .55, so their bellies stay darker than those
        // of the other elements.
        pale = colour.Lighter(element == Element.Shadow ? .35 : .55);
        accent = Hex(ElementColours[(int)element]);
        ears = Dice.Below("ears", 5);
        head = Dice.Between("head", 122, 146);
    }

    public override void Draw()
    {
        // The position in this table is the form number: 0 to 6 are ordinary, 7 to 10 epic, so
        // form 8 draws the Kraken. A new ordinary body belongs before Dragon, and Forms must rise
        // by one with it, or the epic constants point at the wrong entries. A form outside the
        // table throws.
        Action[] plans = [Sitter, Chick, Shell, Fish, Serpent, Hopper, Flutterer, Dragon, Kraken, Unicorn, Lion];
        plans[form]();
    }

    void Sitter()
    {
        Surroundings(0, -250);
        Part(Tube((60, -50, 30), (170, -40, 34), (220, -130, 28), (196, -210, 20)), fur);
        // Sits at the tail's tip and is painted over it, with size and turn rolled for each pet.
        ElementShape(element, 196, -196, Dice.Between("tilt", 130, 180), Dice.Between("tr", -14, 24));
        // The body covers the root of the tail; hind feet, front legs and front paws then follow
        // in that order, each over the last.
        Part(Smooth((-70, -230), (70, -230), (122, -110), (104, -16), (0, 0), (-108, -16), (-126, -110)), fur, () =>
        {
            Fill(Oval(-12, -96, 62, 80), pale);
            for (int i = 0; i < 3; i++)
                Line(pale.Darker(.25).Fade(.8), 5, (-40 + i * 22, -140 + i * 22), (-28 + i * 22, -126 + i * 22), (-14 + i * 22, -138 + i * 22));
        });
        foreach (int side in FarAndNear)
            Foot(side * 88 + 12, 2, 36, fur, 3, false);
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 34 - 10, -130, 26), (side * 36 - 12, -26, 25)), fur);
            Weld(side * 34 - 10, -136, 36, colour.Mix(pale, side > 0 ? .3 : .3));
            Foot(side * 36 - 6, 4, 28, fur, 3, false);
        }
        // A larger head is also set higher, so its lower edge stays near -200 and overlaps the
        // body's top at -230. A head of 122 gives a centre of about -318 and a lower edge of about
        // -201.
        double hy = -230 - head * .72;
        // Ears go before the head so that the head hides their roots.
        Ears(0, hy, head);
        // The last function limits the tufts to the cheeks: it gives 1 only below the head's
        // centre and more than .6 of head out to the side. Pets that miss the fluff roll pass 0
        // where the others pass 26.
        Part(Tufts(Oval(0, hy, head * 1.1, head * .96), 46, Dice.Chance("fluff") ? 26 : 0, .8, (x, y) => y > hy && Math.Abs(x) > head * .6 ? 1 : 0),
            fur, () =>
        {
            Fill(Smooth((-head * .5, hy + head * .2), (-10, hy + head * .06), (head * .4, hy + head * .2), (head * .3, hy + head),
                (-head * .4, hy + head)), pale);
        });
        Marks(-10, hy - head * .58, head * .16);
        // Ear type 3 is already made of element shapes, so those pets get no crest. Otherwise the
        // middle shape is the tallest, .66 of head against .5, and the outer two lean 22 to either
        // side.
        if (ears != 3 && Dice.Chance("crest", .5))
            for (int i = -1; i < 2; i++)
                ElementShape(element, i * 26, hy - head * .86, head * (.5 + (i == 0 ? .16 : 0)), i * 22);
        // Mouth 0 is listed twice and so has double weight. Mouth 2, the beak, is left out here
        // and belongs to Chick.
        PetFace(0, hy + head * .06, head, element, colour, Dice.Pick("m", 0, 0, 1, 3));
    }

    void Chick()
    {
        Surroundings(0, -230);
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 44, -40, 9), (side * 46, -8, 8)), Hex(0xF0A030));
            // Toe offsets are centred on -4 rather than 0, so both feet point slightly to the
            // left.
            foreach (double toe in new[] { -34.0, -4, 26 })
                Part(Tube((side * 46, -10, 8), (side * 46 + toe, -3, 7)), Hex(0xF0A030), cast: .3);
        }
        for (int i = 0; i < 3; i++)
            ElementShape(element, 110, -100 + i * 14, 150, 48 + i * 24);
        double radius = head * 1.18;
        // Three feathers a side fan out at turns of 56, 82 and 108, each 10 smaller than the last.
        // The body comes after them and covers their roots.
        foreach (int side in FarAndNear)
            for (int i = 0; i < 3; i++)
                ElementShape(element, side * radius * .8, -190 + i * 18, radius * .9 - i * 10, side * (56 + i * 26), side);
        Part(Tufts(Smooth((0, -40 - radius * 2.1), (radius * .8, -40 - radius * 1.66), (radius * 1.04, -40 - radius * .8),
            (radius * .7, -40 - radius * .1), (0, -30), (-radius * .7, -40 - radius * .1), (-radius * 1.04, -40 - radius * .8),
            (-radius * .8, -40 - radius * 1.66)), 40, 14, .7, null, true), fur, () =>
        {
            Fill(Oval(-12, -60 - radius * .36, radius * .68, radius * .6), pale);
            for (int i = 0; i < 6; i++)
            {
                // The remainder gives the column and the whole-number division the row: i of 4
                // lands in column 1, row 1, at -14, -78.
                double x = -60 + i % 3 * 46, y = -110 + i / 3 * 32;
                Line(pale.Darker(.25), 5, (x - 10, y), (x, y + 10), (x + 10, y));
            }
        });
        // Unlike the wings, the crest is painted after the body and so stands in front of its top
        // edge.
        for (int i = -1; i < 2; i++)
            ElementShape(element, i * 22 - 6, -40 - radius * 2.02, radius * (.5 + (i == 0 ? .2 : 0)), i * 24);
        PetFace(0, -40 - radius * 1.34, radius * .96, element, colour, 2);
    }

    void Shell()
    {
        Surroundings(40, -200);
        double shellWidth = Dice.Between("sw", 170, 200), shellHeight = Dice.Between("sh", 190, 240);
        // This roll splits the form in two. A snail gets a long flat foot, rings on its shell and
        // eyes on stalks; the others get four feet, a tail, shell plates and perhaps ears.
        bool snail = Dice.Chance("snail", .4);
        if (!snail)
        {
            foreach (int side in FarAndNear)
                Foot(60 + side * 110, 2, 40, fur.Darker(.12), 3, false);
            Part(Smooth(Sharp(190, -80), (250, -70), Sharp(290, -40), (220, -30)), fur);
        }
        else
            Part(Smooth((-190, -60), (-60, -84), (200, -70), Sharp(320, -6), (200, 4), (-180, 4), (-220, -20)), fur,
                () => Fill(Oval(0, 0, 260, 22), pale));
        for (int i = 0; i < 4; i++)
        {
            double angle = -118 + i * 26;
            // The angles are -118, -92, -66 and -40 degrees, an arc over the top of the shell, and
            // adding 90 turns each shape outward. Placing them at .9 of the width and .96 of the
            // height keeps their roots under the dome painted next. The middle two are 26 larger.
            ElementShape(element, 60 + shellWidth * .9 * Cos(angle), -70 + shellHeight * .96 * Sin(angle), 90 + (i == 1 || i == 2 ? 26 : 0), angle + 90);
        }
        // The last arm serves Water and would also take in any element added later.
        var shellColour = element switch
        {
            Element.Shadow => Hex(0x8A6AC8),
            Element.Light => Hex(0xF0C050),
            Element.Earth => Hex(0x7A8A5A),
            Element.Fire => Hex(0x5A3A3A),
            _ => Hex(0x3A8A8A),
        };
        var shell = Shiny(shellColour, .7);
        var dome = Smooth(Sharp(60 - shellWidth, -64), (60 - shellWidth * .9, -64 - shellHeight * .6), (60 - shellWidth * .3, -64 - shellHeight),
            (60 + shellWidth * .4, -64 - shellHeight * .98), (60 + shellWidth * .94, -64 - shellHeight * .5), Sharp(60 + shellWidth, -64), (60, -40));
        Part(dome, shell, () =>
        {
            if (snail)
            {
                for (int i = 0; i < 3; i++)
                    Stroke(Oval(60, -64 - shellHeight * .44, shellHeight * (.46 - i * .15)), 9, shell.Colour.Darker(.4));
            }
            else
                foreach (var (x, y) in new[] { (60.0, -.62), (-20, -.3), (140, -.3), (60, -.16), (-60, -.62), (180, -.62) })
                {
                    var plate = Star(x, -64 + y * shellHeight, 46, 6, .86);
                    Fill(plate, element == Element.Fire ? Hex(0xFF9A28) : shell.Colour.Lighter(.3));
                    Stroke(plate, 6, shell.Colour.Darker(.45));
                }
        });
        // The rim runs along the dome's lower edge and covers it, so it has to follow the dome.
        Part(Tube((60 - shellWidth, -62, 17), (60, -36, 18), (60 + shellWidth, -62, 17)), shell.Lighter(.25));
        if (!snail)
            foreach (int side in FarAndNear)
                Foot(20 + side * 90 - 20, 6, 42, fur, 3, false);
        // The head's place is fixed, left of the shell and low. The neck is painted over the
        // shell, and the head then covers the neck's end.
        double hy = -150, hx = -130;
        Part(Tube((-40, -80, 50), (hx + 20, hy + 40, 56)), fur);
        if (snail)
            foreach (int side in FarAndNear)
            {
                Part(Tube((hx + side * 40, hy - 70, 9), (hx + side * 60, hy - 150, 8)), fur);
                Part(Oval(hx + side * 62, hy - 160, 17), accent);
            }
        else if (ears != 4)
            Ears(hx, hy, head * .84);
        Part(Oval(hx, hy, head * .98, head * .86), fur, () => Fill(Oval(hx - 10, hy + head * .56, head * .6, head * .36), pale));
        Marks(hx - 6, hy - head * .54, head * .15);
        PetFace(hx, hy + 6, head * .92, element, colour, Dice.Pick("m", 0, 1, 3));
    }

    void Fish()
    {
        // Fish and Flutterer are the bodies that set Hover and ShadowStrength; the others leave
        // both as they were.
        Hover = 60;
        ShadowStrength = .6;
        Surroundings(0, -240);
        double radius = head * 1.2;
        Part(Tube((radius * .5, -230, radius * .5), (radius * 1.3, -210, radius * .26), (radius * 1.7, -270, radius * .14)), fur);
        // Some wear stripes, some a horn.
        int coat = Dice.Below("coat", 3);
        ElementShape(element, radius * 1.66, -262, radius * 1.05, -4);
        ElementShape(element, radius * 1.66, -256, radius * .9, 84);
        // Back fins get smaller towards the tail, from .66 to .46 of radius, and are painted
        // before the body so that it covers their roots.
        for (int i = 0; i < 3; i++)
            ElementShape(element, -20 + i * 40, -230 - radius * .86 + i * 10, radius * (.66 - i * .1), 8 + i * 16);
        Part(Smooth((0, -230 - radius * .96), (radius * .8, -230 - radius * .6), (radius * 1.12, -220), (radius * .7, -230 + radius * .74),
            (-radius * .1, -230 + radius * .9), (-radius * .9, -230 + radius * .6), (-radius * 1.1, -230), (-radius * .82, -230 - radius * .66)), fur,
            () =>
        {
            // The pale belly reaches past the body's outline, out to 1.3 radii on the left and
            // down to y 0, so where it ends depends on Part holding detail inside the shape.
            Fill(Smooth((-radius * 1.3, -200), (-radius * .3, -180), (radius * .6, -230 + radius * .5), (radius * .4, 0), (-radius * 1.3, 0)), pale);
            if (coat == 1)
                for (var i = 0; i < 3; i++)
                    Line(colour.Darker(.34), 24, (radius * (.2 + i * .3), -250 - radius), (radius * (.34 + i * .3), -240), (radius * (.2 + i * .3), -190 + radius * .3));
            // The coat test sits in the loop condition, so a striped fish skips the whole loop.
            // Otherwise seven marks fill rows of three at -300 and -256, and one is left over at
            // -212.
            for (int i = 0; coat != 1 && i < 7; i++)
            {
                double x = radius * (.3 + i % 3 * .24), y = -300 + i / 3 * 44;
                Line(colour.Darker(.36).Fade(.8), 5, (x - 13, y), (x, y + 13), (x + 13, y));
            }
        });
        // This fin comes after the body and so lies on its flank, while the tail and back fins
        // stand behind it.
        ElementShape(element, radius * .62, -200, radius * .7, 128);
        if (coat == 2) Part(Smooth(Sharp(-radius * .5, -230 - radius * .72), (-radius * .62, -230 - radius * 1.1), Sharp(-radius * .86, -230 - radius * 1.62),
            (-radius * .36, -230 - radius * 1.16), Sharp(-radius * .2, -230 - radius * .84)),
            accent.Lighter(.3), () =>
            {
                for (var i = 0; i < 3; i++) Line(accent.Darker(.3), 6, (-radius * .9, -230 - radius * (.86 + i * .2)), (-radius * .2, -230 - radius * (.98 + i * .2)));
            });
        PetFace(-radius * .2, -240, radius * .92, element, colour, Dice.Pick("m", 1, 3, 0));
    }

    void Serpent()
    {
        Surroundings(0, -220);
        Part(Tube((120, -40, 34), (220, -36, 26), (276, -96, 12)), fur);
        ElementShape(element, 272, -90, 112, 16);
        // The body is a chain of tubes that overlap at their ends. This coil stops at -150, -100,
        // the next starts at -150, -96 and ends by the foot of the neck, so moving one end means
        // moving its neighbour.
        Part(Tube((190, -56, 20), (110, -44, 46), (-60, -44, 50), (-140, -60, 46), (-150, -100, 40)), fur, () =>
        {
            for (int i = 0; i < 9; i++)
                Line(pale, 13, (-150 + i * 38, -4), (-140 + i * 38, -22));
        });
        Part(Tube((-150, -96, 40), (-90, -138, 46), (30, -136, 46), (110, -120, 42), (120, -170, 36)), fur);
        Part(Tube((96, -150, 40), (40, -196, 44), (-14, -230, 46), (-14, -290, 44)), fur, () =>
        {
            for (int i = 0; i < 6; i++)
                Fill(Tube((-110, -166 - i * 26, 11), (-20, -160 - i * 26, 11)), pale);
        });
        double hy = -330;
        // These wings go on after the neck and before the head, so they lie over the neck and
        // under the head.
        if (Dice.Chance("wings", .5))
            foreach (int side in FarAndNear)
                for (int i = 0; i < 2; i++)
                    ElementShape(element, side * 56, -200 + i * 20, 150 - i * 20, side * (50 + i * 30), side);
        // The head's centre is fixed here at -330, so a larger head grows around that point, over
        // the upper end of the neck.
        Ears(-10, hy, head * .96);
        Part(Smooth((-10, hy - head * .9), (head * .8, hy - head * .5), (head * .92, hy + head * .2), (head * .4, hy + head * .74),
            (-head * .5, hy + head * .78), (-head * 1.06, hy + head * .3), (-head * .96, hy - head * .46)), fur,
            () => Fill(Oval(-20, hy + head * .66, head * .7, head * .34), pale));
        // Painted whatever the ear type, unlike Sitter's crest, so a serpent with type 3 ears
        // carries both.
        for (int i = -1; i < 2; i++)
            ElementShape(element, i * 30 - 6, hy - head * .8, head * (.46 + (i == 0 ? .16 : 0)), i * 24);
        Marks(-16, hy - head * .46, head * .14);
        PetFace(-10, hy + 4, head * .96, element, colour, Dice.Pick("m", 3, 1));
    }

    void Hopper()
    {
        Surroundings(0, -190);
        double radius = head * 1.3;
        // The eyes sit on top of the head, so this body places eyes, cheeks and mouth itself
        // instead of calling PetFace. It therefore has to set face, which PetFace does for the
        // other bodies.
        face = (-12, -130 - radius * 1.1, radius * .96);
        // Plain ones with a crest, finned ones and striped ones.
        int coat = Dice.Below("coat", 3);
        if (coat == 1)
            foreach (int side in FarAndNear)
                for (var i = 0; i < 2; i++) ElementShape(element, side * radius * .92, -130 - radius * (.5 - i * .3), radius * (.86 - i * .2), side * (58 + i * 30), side);
        foreach (int side in FarAndNear)
            Part(Smooth((side * radius * .5, -150), (side * radius * 1.2, -150), (side * radius * 1.4, -60), (side * radius * 1.1, -8),
                (side * radius * .6, -10)), fur.Darker(.1));
        foreach (int side in FarAndNear)
        {
            // The eye bumps are centred above the body's top edge, at 1.2 radii against 1.08, and
            // painted before it. The body cuts off their lower part and the rest stands up as
            // domes.
            Part(Oval(side * radius * .52 - 10, -130 - radius * 1.2, radius * .4), fur);
        }
        if (coat != 1)
            for (int i = -1; i < 2; i++)
                ElementShape(element, i * 26 - 8, -120 - radius * 1.0, radius * ((coat == 2 ? .7 : .44) + (i == 0 ? .14 : 0)), i * 26);
        Part(Smooth((-radius * .5, -130 - radius * 1.08), (radius * .5, -130 - radius * 1.08), (radius * 1.02, -130 - radius * .4),
            (radius * 1.0, -80), (radius * .5, -14), (-radius * .5, -14), (-radius * 1.04, -80), (-radius * 1.06, -130 - radius * .4)), fur, () =>
        {
            Fill(Oval(-14, -60, radius * .84, radius * .6), pale);
            if (coat == 2)
                foreach (int side in FarAndNear)
                    for (var i = 0; i < 3; i++)
                        Line(colour.Darker(.34), 20, (side * radius * 1.1, -120 - i * 46), (side * radius * .86, -112 - i * 46), (side * radius * .64, -126 - i * 44));
            // The spots appear on all three coats. Their heights are fixed while x follows radius,
            // so they stay near the flanks of a wide body.
            foreach (var (x, y, r) in new[] { (radius * .7, -210.0, 18.0), (radius * .86, -160, 12), (-radius * .86, -190, 15) })
                Fill(Oval(x, y, r), colour.Darker(.3).Fade(.8));
        });
        foreach (int side in FarAndNear)
        {
            // Drawn after the body at the same height as the bumps, with .27 of radius against the
            // bump's .4, which leaves a rim of fur around the eye.
            PetEye(side * radius * .5 - 12, -130 - radius * 1.2, radius * .27, element, side);
            Glow(side * radius * .66 - 12, -150 - radius * .4, radius * .2, Hex(0xF06070).Fade(.55));
        }
        Mouth(-14, -130 - radius * .42, radius * 1.2, radius * .34, radius * .12, Dice.Pick("teeth", "none", "two"), true);
        foreach (int side in FarAndNear)
        {
            // Front legs follow the mouth and belly, so the pet sits with them in front of
            // everything else.
            Part(Tube((side * radius * .4 - 10, -90, 22), (side * radius * .44 - 14, -24, 21)), fur);
            Weld(side * radius * .4 - 10, -96, 32, pale);
            Foot(side * radius * .44 - 8, 6, 28, fur, 3, false);
        }
    }

    void Flutterer()
    {
        Hover = 80;
        ShadowStrength = .55;
        Surroundings(0, -240);
        double radius = head * 1.06;
        foreach (int side in FarAndNear)
        {
            // Shadow and Fire take bat wings in a colour of their own; the other elements take
            // butterfly wings in the accent colour. Both are drawn once for the left-to-right
            // direction and flipped by the sign of side, with the positive side narrowed to .92.
            if (element == Element.Shadow || element == Element.Fire)
                At(side * radius * .6, -250, 0, side * (side > 0 ? .92 : 1), 1,
                    () => BatWing(230, element == Element.Shadow ? Hex(0x7A5AB8) : Hex(0xD84A28)));
            else
            {
                At(side * radius * .5, -250, side > 0 ? 0 : 0, side * (side > 0 ? .92 : 1), 1, () =>
                {
                    Part(Smooth(Sharp(0, 0), (70, -150), (210, -190), (250, -90), (170, -10), Sharp(60, 20)), accent, () =>
                    {
                        Fill(Oval(170, -110, 42, 36, 20), pale);
                        Fill(Oval(174, -108, 20, 17), colour.Darker(.3));
                    });
                    Part(Smooth(Sharp(0, 10), (90, 10), (170, 60), (140, 140), (60, 110)), accent.Lighter(.25),
                        () => Fill(Oval(112, 80, 24, 28), colour.Fade(.8)));
                });
            }
        }
        // Here the whole body serves as the head, so ears, marks and face all take its radius.
        Ears(0, -260, radius);
        Part(Tufts(Oval(0, -240, radius * 1.02, radius * 1.04), 44, 20, .8, null, true), fur,
            () => Fill(Oval(-12, -190, radius * .66, radius * .56), pale));
        foreach (int side in FarAndNear)
            Part(Oval(side * 40 - 8, -240 + radius * 1.0, 20, 15), fur.Darker(.2));
        Marks(-10, -240 - radius * .62, radius * .16);
        PetFace(0, -246, radius * .98, element, colour, Dice.Pick("m", 3, 0, 1));
    }

    void Surroundings(double x, double y)
    {
        // The element's aura is handed to Under as one callback. The tests inside all look at the
        // same field, so at most one of them paints for a given pet.
        Under(() =>
        {
            if (element == Element.Shadow)
            {
                Glow(x, y, 330, Hex(0x5A3A9A).Fade(.5));
                for (int i = 0; i < 5; i++)
                    Fill(Oval(x + Dice.Swing(210), y + Dice.Swing(200), Dice.Between(12, 30), Dice.Between(10, 24)), Hex(0x6A4AA8).Fade(.32));
            }
            if (element == Element.Light)
            {
                Glow(x, y, 360, Hex(0xFFE060).Fade(.85));
                // Twelve thin rays, 30 degrees apart. Each is a triangle with its base on a circle
                // of 200, 3 degrees to either side, and its tip at 280 or 324 by turns.
                for (int i = 0; i < 12; i++)
                    Fill(Polygon((x + 200 * Cos(i * 30 - 3), y + 200 * Sin(i * 30 - 3)),
                        (x + (280 + i % 2 * 44) * Cos(i * 30), y + (280 + i % 2 * 44) * Sin(i * 30)),
                        (x + 200 * Cos(i * 30 + 3), y + 200 * Sin(i * 30 + 3))), Hex(0xFFF0A0).Fade(.7));
            }
            if (element == Element.Fire)
                Glow(x, y + 60, 330, Hex(0xFF8020).Fade(.5));
            if (element == Element.Water)
                for (int i = 0; i < 7; i++)
                {
                    // The values are kept in locals because the white highlight must use the same
                    // centre and size as its bubble; it sits .3 of the size up and to the left.
                    double mistX = x + Dice.Swing(260), mistY = y + Dice.Swing(220), size = Dice.Between(9, 22);
                    Fill(Oval(mistX, mistY, size), Hex(0xA8E4F8).Fade(.7));
                    Fill(Oval(mistX - size * .3, mistY - size * .3, size * .3), SKColors.White);
                }
            if (element == Element.Earth)
                for (int i = 0; i < 4; i++)
                    At(x + Dice.Swing(250), y + Dice.Swing(180), Dice.Swing(90), 1, 1,
                        () => Fill(Smooth(Sharp(0, 16), (-9, 0), Sharp(0, -18), (9, 0)), Hex(0x7AA848).Fade(.8)));
        });
    }

    void Ears(double x, double y, double radius)
    {
        // Scaling by side mirrors the ear, so in the shapes below positive x points away from the
        // head on both sides. The origin lies .58 of radius out and .66 up, inside the outline,
        // and callers paint the head afterwards to hide the root.
        foreach (int side in FarAndNear)
            At(x + side * radius * .58, y - radius * .66, 0, side * (side > 0 ? .92 : 1), 1, () =>
            {
                switch (ears)
                {
                    case 0:
                        {
                            var ear = Smooth(Sharp(-radius * .38, radius * .2), (-radius * .16, -radius * .46), Sharp(radius * .26, -radius * .98), (radius * .38, -radius * .4),
                                Sharp(radius * .4, radius * .3));
                            // The inner ear is a smaller copy of the same outline, tinted halfway
                            // to pink, so it follows when the outer shape is changed.
                            Part(ear, fur, () => Fill(ear.Moved(radius * .02, 0, 0, .58), pale.Mix(Hex(0xF090A0), .5)));
                            break;
                        }
                    case 1:
                        {
                            var ear = Oval(radius * .2, -radius * .24, radius * .38);
                            Part(ear, fur, () => Fill(ear.Moved(radius * .08, -radius * .06, 0, .62), pale.Mix(Hex(0xF090A0), .5)));
                            break;
                        }
                    case 2:
                        {
                            // The tallest ears: they rise 1.7 radii above their origin, or 221 for
                            // a radius of 130.
                            var ear = Smooth((-radius * .24, radius * .1), (-radius * .3, -radius * .8), (radius * .0, -radius * 1.7), (radius * .3, -radius * 1.5),
                                (radius * .3, -radius * .6),
                                (radius * .2, radius * .14));
                            Part(ear, fur, () => Fill(ear.Moved(radius * .01, -radius * .1, 0, .6, .74), pale.Mix(Hex(0xF090A0), .5)));
                            break;
                        }
                    case 3:
                        ElementShape(element, radius * .1, radius * .06, radius * 1.0, 24);
                        break;
                    default:
                        {
                            // These droop, reaching .76 of radius below their origin, and are a
                            // darker fur with no inner ear.
                            var ear = Smooth(Sharp(-radius * .1, -radius * .1), (radius * .36, -radius * .3), (radius * .7, radius * .1), (radius * .66, radius * .7),
                                (radius * .36, radius * .76),
                                (radius * .2, radius * .3));
                            Part(ear, fur.Darker(.18));
                            break;
                        }
                }
            });
    }

    /// <summary>
    /// Puts the element's sign on the forehead. Callers use it after the head and before PetFace,
    /// so brows and eyes may overlap it.
    /// </summary>
    void Marks(double x, double y, double radius)
    {
        switch (element)
        {
            case Element.Shadow:
                {
                    // Subtracting a second oval leaves a crescent. With radius 20 the cut has
                    // radius 16.8 and sits 8 right and 4.8 up, so the thick part is at the lower
                    // left and the opening at the upper right.
                    var moon = Oval(x, y, radius) - Oval(x + radius * .4, y - radius * .24, radius * .84);
                    Fill(moon, accent.Lighter(.4));
                    break;
                }
            case Element.Light:
                Fill(Star(x, y, radius * 1.1, 8, .5), Hex(0xF0A820));
                break;
            case Element.Earth:
                Fill(Smooth(Sharp(x, y + radius), (x - radius * .6, y), Sharp(x, y - radius), (x + radius * .6, y)), Hex(0x5A8A2E));
                break;
            case Element.Fire:
                Fill(Smooth((x - radius * .6, y + radius * .5), (x - radius * .5, y - radius * .2), Sharp(x, y - radius * 1.2), (x + radius * .5, y - radius * .2),
                    (x + radius * .6, y + radius * .5), (x, y + radius * .9)), Hex(0xFFD050));
                break;
            default:
                Fill(Smooth((x - radius * .6, y + radius * .3), Sharp(x, y - radius), (x + radius * .6, y + radius * .3), (x, y + radius * .8)), Hex(0xD0F6FF));
                break;
        }
    }

    void PetEye(double x, double y, double radius, Element element, int side)
    {
        var glow = Hex(EyeColours[(int)element]);
        var eye = Oval(x, y, radius * .88, radius * 1.06);
        // The outline is stroked first and the eye filled over it, so only the outer half of the
        // line remains, as a dark rim.
        Stroke(eye, InkWidth * 1.3, Tone.Ink);
        GradientDown(eye, Hex(0x1A1020), glow.Darker(.3));
        // The clip is needed because the lower glow reaches 1.12 radii below the centre, past the
        // eye's own edge at 1.06. The pupil comes last and covers the upper part of the glow.
        Clip(eye, () =>
        {
            Fill(Oval(x, y + radius * .62, radius * .7, radius * .5), glow.Fade(.95));
            Fill(Oval(x, y + radius * .8, radius * .46, radius * .28), glow.Lighter(.6));
            Fill(Oval(x, y - radius * .06, radius * .42, radius * .52), Hex(0x140A14));
        });
        // Highlights are painted after the clip, on top of iris and pupil. Their offsets do not
        // depend on side, so both eyes catch the light from the same direction.
        Fill(Oval(x - radius * .3, y - radius * .42, radius * .34, radius * .36), SKColors.White);
        Fill(Oval(x + radius * .34, y + radius * .4, radius * .15), SKColors.White.Fade(.9));
        Fill(Oval(x - radius * .02, y + radius * .62, radius * .08), SKColors.White.Fade(.8));
        // Light pets get two lashes at the outer corner. Side carries them away from the nose, and
        // the upper one rises more steeply than the lower.
        if (element == Element.Light)
            for (int i = 0; i < 2; i++)
                Line(InkWidth * .9, (x + side * radius * .7, y - radius * (.62 - i * .3)), (x + side * radius * 1.25, y - radius * (.9 - i * .36)));
    }

    void PetFace(double x, double y, double radius, Element element, SKColor colour, int mouth, double spread = 1)
    {
        // Despite its name this is a sideways shift: a tenth of radius to the left, so 12 for a
        // radius of 120. Eyes, cheeks, brows and mouth all take it, which makes the pet look left.
        double top = -radius * .1;
        // Records where the face ended up, shift included. Hopper has to write the same field by
        // hand.
        face = (x + top, y, radius);
        foreach (int side in FarAndNear)
        {
            // The eye on the positive side is .25 of radius and the other .28, for a slight turn
            // of the head. Spread scales the distance of eyes, cheeks and brows from the centre
            // but not the mouth.
            PetEye(x + top + side * radius * .44 * spread, y, radius * (side > 0 ? .25 : .28), element, side);
            Glow(x + top + side * radius * .72 * spread, y + radius * .34, radius * .2, Hex(0xF06070).Fade(element == Element.Fire ? .35 : .55));
        }
        double mx = x + top, my = y + radius * .34;
        // About a third of pets get brows, drawn above the eyes as short bent strokes that peak in
        // the middle.
        if (Dice.Chance("brow", .35))
            foreach (int side in FarAndNear)
                Line(InkWidth * 1.3, (mx + side * radius * .28 * spread, y - radius * .36), (mx + side * radius * .5 * spread, y - radius * .44),
                    (mx + side * radius * .62 * spread, y - radius * .36));
        // Mouth 0 is a small nose over a double curve, 1 an open mouth and 2 a beak. Any other
        // number, 3 among the callers, falls to the default, a smile with one tooth.
        switch (mouth)
        {
            case 0:
                // Fire and Shadow have a nearly black nose and the rest a pink one. It is drawn
                // before the lip line, whose middle point touches its lower tip.
                Part(Smooth((mx - radius * .1, my - radius * .1), (mx + radius * .1, my - radius * .1), (mx, my + radius * .02)),
                    Hex(element is Element.Fire or Element.Shadow ? 0x2A1A20u : 0xC8606Au), ink: InkWidth * .7, cast: 0);
                Line(InkWidth, (mx - radius * .2, my + radius * .1), (mx - radius * .1, my + radius * .17), (mx, my + radius * .04), (mx + radius * .1, my + radius * .17),
                    (mx + radius * .2, my + radius * .1));
                break;
            case 1:
                Mouth(mx, my, radius * .46, radius * .26, radius * .05, "two", true);
                break;
            case 2:
                Part(Smooth(Sharp(mx - radius * .2, my - radius * .04), (mx, my - radius * .13), Sharp(mx + radius * .2, my - radius * .04), (mx + radius * .05, my + radius * .14),
                    Sharp(mx - radius * .02, my + radius * .22), (mx - radius * .1, my + radius * .12)), Hex(0xF0A030),
                    () => Line(InkWidth * .8, (mx - radius * .18, my), (mx, my + radius * .05), (mx + radius * .18, my)), ink: InkWidth * .9);
                break;
            default:
                Line(InkWidth * 1.1, (mx - radius * .26, my), (mx, my + radius * .12), (mx + radius * .26, my));
                // The tooth follows the smile so that it covers the line where it hangs, just
                // right of the centre.
                Part(Smooth(Sharp(mx + radius * .06, my + radius * .08), Sharp(mx + radius * .16, my + radius * .05), Sharp(mx + radius * .12, my + radius * .18)), Hex(0xFFF8E8),
                    ink: InkWidth * .5, cast: 0);
                break;
        }
    }
}

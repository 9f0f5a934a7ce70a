/*
 * Draws three magic sticks for the hand: a short wand, the same wand ending in a fist with a
 * raised finger, and a long staff. Parts are laid over one another in call order: aura and shaft,
 * then one head, then the ornament and the metal bands over the joint, so moving a call changes
 * what covers what. Unless the caller brings its own head, a named dice value picks one from a
 * list of local functions. The grip is at the origin and negative y is up.
 */
namespace KestroGames.Content;

partial class Weapons
{
    /// <summary>One arm long, with a head that glows.</summary>
    public void Wand() => Wand(ownHead: null);

    /// <summary>Its owner has one, too, and raises it.</summary>
    public void ValidPoint() => Wand(() =>
    {
        var skin = Hex(0xF0C49A);
        Part(Tube((-6, -150, 17), (-8, -196, 16), (-6, -252, 13)), skin);
        Part(Smooth((-40, -150), (-34, -186), (0, -190), (40, -178), (44, -138), (20, -108), (-22, -108)), skin);
        // Three folded fingers, each starting 15 further right and 4 lower than the last: their
        // tops lie at (6, -178), (21, -174) and (36, -170), and all end at y = -146.
        foreach (int knuckle in (int[])[0, 1, 2]) Part(Tube((6 + knuckle * 15, -178 + knuckle * 4, 9), (8 + knuckle * 14, -146, 9)), skin, ink: 4, cast: .3);
        Part(Tube((-36, -140, 11), (-4, -150, 11), (18, -140, 9)), skin, ink: 4.5);
    });

    void Wand(Action? ownHead)
    {
        // Both wands share everything here but the head, so a change to shaft, glow or collar
        // shows on the pointing hand as well.
        Aura(0, -130, 170);
        Part(Tube((2, 130, 13), (-4, 40, 10), (3, -50, 8), (0, -106, 8)), Hex(Style.Accent).Darker(.1), () =>
        {
            // Five slanted bands, 36 apart: the left ends climb from y = 90 to y = -54, and each
            // right end is 10 higher.
            for (int i = 0; i < 5; i++) Line(Hex(Style.Trim), 6, (-14, 90 - i * 36), (14, 80 - i * 36));
        });
        Part(Oval(2, 132, 16), Metal(Style.Trim));
        Under(() => Glow(0, -150, 90, Hex(Style.Gem).Fade(.7)));
        // Order and length both matter: a value of .5 gives (int)(.5 * 8) = 4, the flower. Adding
        // or moving a head therefore changes the wands that existing ids get. With an own head the
        // dice are not asked.
        Action[] heads = [Star, Crystal, Orb, Moon, Flower, Heart, Lolly, Whisk];
        (ownHead ?? heads[Dice.Below("shape", heads.Length)])();
        Ornament(0, -92, .8);
        // Drawn after the head, because it covers the place near y = -106 where shaft and head
        // meet.
        Part(Smooth(Sharp(-26, -116), (0, -100), Sharp(26, -116), (14, -84), (-14, -84)), Metal(Style.Trim));

        // The local functions hide inherited methods of the same name, so the inherited ones need
        // "this." or the class name in front; a bare Star would mean this function itself.
        void Star() => Part(this.Star(0, -156, 62, 5, .5), Shiny(Gold, .8));

        void Crystal() => Part(Polygon((-24, -106), (-38, -156), (0, -222), (38, -156), (24, -106)), ItemSketch.Crystal(Style.Gem),
            () => Fill(Polygon((0, -222), (10, -150), (24, -106), (60, -106), (60, -222)), Hex(Style.Gem).Darker(.3).Fade(.7)));

        void Orb() => Part(Oval(0, -156, 46), ItemSketch.Crystal(Style.Gem), () => Glow(10, -140, 34, Hex(Style.Gem).Lighter(.8)));

        // The bite's centre is about 25 away from the disc's, more than the 10 between their
        // radii, so it breaks through the rim and leaves a crescent open to the upper right.
        void Moon() => Part(Oval(0, -160, 56) - Oval(22, -172, 46), Shiny(Hex(0xF0E2B0), .5));

        void Heart() => Part(Smooth(Sharp(0, -106), (-52, -160), (-44, -206), (-18, -212), Sharp(0, -190), (18, -212), (44, -206), (52, -160)), ItemSketch.Crystal(Style.Gem));

        void Flower()
        {
            // Each petal is drawn pointing up from a local origin and turned by 0, 60 and so on to
            // 300 degrees. The disc that follows hides their inner ends, which start 10 from the
            // centre.
            for (int petal = 0; petal < 6; petal++) At(0, -156, petal * 60, 1, 1, () => Part(Smooth(Sharp(0, -10), (-22, -40), (0, -62), (22, -40)), Hex(Style.Gem).Lighter(.2)));
            Part(Oval(0, -156, 20), Gold);
        }

        void Lolly()
        {
            Part(Oval(0, -160, 56), Hex(0xFFF2E4), () =>
            {
                for (int turn = 0; turn < 6; turn++) At(0, -160, turn * 60, 1, 1, () => Fill(Smooth(Sharp(0, 0), (22, -16), Sharp(20, -62), Sharp(-14, -62), (2, -26)),
                    Hex(Style.Gem)));
            });
        }

        void Whisk()
        {
            // Two upright rings, one inside the other. The hole is 11 smaller than the ring in
            // both directions, which leaves an even wire: 54 by 62 less 43 by 51.
            foreach (int half in (int[])[54, 30]) Part(Oval(0, -170, half, 62) - Oval(0, -170, half - 11, 51), Metal(Style.Metal), ink: 5, cast: .3, thickness: 14);
            Fill(this.Star(0, -168, 24, 4, .3), Hex(Style.Gem).Lighter(.5));
        }
    }

    /// <summary>As tall as its owner, grown rather than made.</summary>
    public void Staff()
    {
        // Kept in one variable so that shaft, crook and claw share the same colour.
        var wood = Dyed(0x8A5A34);
        Aura(0, -190, 200);
        Part(Tube((6, 200, 10), (-8, 100, 12), (6, 0, 11), (-6, -100, 12), (0, -160, 12)), wood, () => Line(wood.Darker(.4).Fade(.6), 4, (2, 180), (-8, 90), (4, 0), (-6, -100)));
        Under(() => Glow(0, -220, 110, Hex(Style.Gem).Fade(.6)));
        Action[] heads = [Crook, Claw, Skull, Moon, Crystals];
        // Works as for the wand, but under another name and with five heads, so .5 gives index 2,
        // the skull.
        heads[Dice.Below("kind", heads.Length)]();
        Ornament(0, -150, .9);
        Part(Slab(5, (-19, -172), (19, -172), (17, -142), (-17, -142)), Metal(Style.Trim));
        Part(Slab(4, (-15, -90), (12, -90), (12, -74), (-15, -74)), Metal(Style.Trim));

        void Crook()
        {
            // The gem comes before the wood here, so the curling tip laps over its edge; the claw
            // does the reverse and lays the gem over its prongs.
            Jewel(6, -224, 36, Style.Gem);
            Part(Tube((0, -150, 12), (-48, -190, 12), (-50, -250, 11), (0, -286, 10), (48, -256, 8), (44, -222, 3)), wood);
        }

        void Claw()
        {
            foreach (int side in FarAndNear) Part(Tube((0, -150, 11), (side * 46, -186, 10), (side * 58, -240, 8), (side * 34, -284, 1)), wood);
            Jewel(0, -232, 32, Style.Gem);
        }

        void Skull() => Part(Smooth((-20, -160), (-34, -190), (-54, -230), (-34, -276), (0, -288), (34, -276), (54, -230), (34, -190), (20, -160)), Hex(0xF0E2C0), () =>
        {
            foreach (int side in NearAndFar)
            {
                Fill(Oval(side * 21, -226, 15, 18), Hex(0x2A1420));
                Fill(Oval(side * 21, -226, 8, 9), Hex(Style.Gem));
                Glow(side * 21, -226, 20, Hex(Style.Gem));
            }
            Fill(Polygon((-5, -198), (0, -210), (6, -198)), Hex(0x2A1420));
        });

        void Moon()
        {
            // Again the bite is off centre by more than the difference of the radii (27 against
            // 12), so the ring opens; the jewel then sits in the hollow.
            Part(Oval(0, -226, 66) - Oval(18, -246, 54), Metal(Style.Trim));
            Jewel(10, -238, 20, Style.Gem);
        }

        void Crystals()
        {
            Part(Polygon((-26, -160), (-44, -220), (-8, -300), (16, -240), (30, -160)), Crystal(Style.Gem),
                () => Fill(Polygon((-8, -300), (0, -220), (10, -160), (60, -160), (60, -300)), Hex(Style.Gem).Darker(.3).Fade(.7)));
            Part(Polygon((10, -160), (30, -236), (58, -220), (40, -160)), Crystal(Style.Gem));
        }
    }
}

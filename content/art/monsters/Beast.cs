/*
 * Draws one furry or horned animal, whose kind, colours and build come from the dice of its
 * figure. The constructor settles what several methods must agree on, such as kind, coat, iris and
 * stance; Draw then takes either the upright or the four-legged path, and both finish the animal
 * with the shared Head, Tail and Stand. Order matters throughout, because what is drawn later
 * covers what came before. The ground is at y 0 and heights are negative; the animal faces left,
 * so the right side is the far one.
 */
namespace KestroGames.Content;

/// <summary>Fur, horns and bad manners, upright or on four legs.</summary>
sealed class Beast : Monster
{
    readonly string kind;
    readonly Material coat, limbs;
    readonly SKColor colour, pale, dark, iris;
    /// <summary>
    /// isTiger is settled for all kinds but read only for cats, where Ear rounds the ears and Skull
    /// adds cheek stripes. Both have to see the same answer, so it is kept here.
    /// </summary>
    readonly bool stands, isTiger;
    /// <summary>
    /// The x on which eyes, mouth and snout are centred. At -16 it lies left of the skull's own
    /// centre, which turns the face toward the viewer's left.
    /// </summary>
    readonly double middle;

    public Beast(Figure figure) : base(figure)
    {
        kind = Dice.Pick("kind", "wolf", "bear", "boar", "rat", "bull", "cat", "ram", "hare");
        // The last arm serves the hare, the one kind not named above it. A new kind without an arm
        // of its own would get the hare's colours.
        uint[] colours = kind switch
        {
            "wolf" => new uint[] { 0x6E7A90, 0x8A6A52, 0x4E4A66, 0xB8B0A8 },
            "bear" => new uint[] { 0x8A5230, 0x5A4A42, 0xB07A44, 0xD8D4CC },
            "boar" => new uint[] { 0x9A6A4A, 0x7A5A56, 0xC88A78 },
            "rat" => new uint[] { 0x8A8288, 0xA88A6A, 0x6A6070, 0xD8D0C8 },
            "bull" => new uint[] { 0x9A4A30, 0x5A4440, 0xB87A4A, 0xF0E8DC },
            "cat" => new uint[] { 0xE09A3A, 0x6A6A7A, 0xC87A4A, 0x4A4258 },
            "ram" => new uint[] { 0x6A5A58, 0xB89A80 },
            _ => new uint[] { 0xC8B090, 0xA0A0A8, 0xE8DCCC, 0x9A7A5A }
        };
        // The draw is bounded by the length of the list, as the lists differ: the ram has two
        // colours, the boar three, the others four.
        coat = Hex(colours[Dice.Below("colour", colours.Length)]);
        colour = coat.Colour;
        // A little darker than the coat, for the limbs that should recede behind the body.
        limbs = coat.Darker(.14);
        pale = colour.Lighter(.4);
        stands = Dice.Chance("plan", .5);
        isTiger = Dice.Chance("tiger", .3);
        middle = -16;
        dark = Hex(0x2E2026);
        iris = Dice.Pick("iris", Hex(0xE0A020), Hex(0xC8402E), Hex(0x6E9A3A), Hex(0x4A8CC8));
    }

    public override void Draw()
    {
        if (stands) Standing();
        else OnFours();
    }

    /// <summary>
    /// Works in coordinates centred on the skull; the caller places, tilts and scales it. Crown
    /// goes first because its parts belong behind the skull, and Gaze last because the ram's horns
    /// and the scar lie over the face.
    /// </summary>
    void Head()
    {
        Crown();
        Skull();
        Muzzle();
        Gaze();
    }

    /// <summary>
    /// Paints from back to front: tail, feet, both arms, body, belt or scarf, head, and finally the
    /// front hand with whatever it holds. Most positions are shares of width and height, so the
    /// parts stay joined at any size drawn.
    /// </summary>
    void Standing()
    {
        double width = Dice.Between("width", 128, 196);
        double height = Dice.Between("height", 330, 430);
        Tail(width * .7, -120);
        foreach (int side in FarAndNear)
            Stand(side * width * .52 + 16, 56, limbs);
        double armY = -height * .74;
        double rearX = width + Dice.Between("ax", 50, 100);
        // Ranges from 110 below the shoulder to 90 above it. With a height of 400 the shoulder is
        // at -296 and the paw's arm ends between -186 and -386.
        double rearY = armY - Dice.Between("ay", -110, 90);
        Part(Tube((width * .6, armY, 52), (width + 30, armY + 50, 46), (rearX, rearY, 40)), limbs);
        // A hand below the shoulder, that is with the greater y, gets 150 more degrees of turn, so
        // the paw hangs instead of reaching up.
        Paw(rearX + 6, rearY - 8, 48, Dice.Between("rear paw", -10, 40) + (rearY > armY ? 150 : 0), limbs);
        double handX = -width - Dice.Between("bx", 60, 110);
        // The front hand ends at least 10 above the shoulder, so this arm is always raised.
        double handY = armY - Dice.Between("by", 10, 130);
        Part(Tube((-width * .6, armY, 52), (-width - 40, armY + 54, 46), (handX, handY, 40)), coat);
        var body = Smooth((-width * .42, -height), (width * .42, -height), (width * .86, -height * .72), (width * 1.06, -height * .34),
            (width * .78, -40), (0, -20), (-width * .78, -40), (-width * 1.08, -height * .34), (-width * .88, -height * .72));
        // Boar, bull and rat keep a smooth outline, the ram gets woolly scallops and the rest get
        // tufts. The callback paints the markings that belong to this part.
        Part(kind is "boar" or "bull" or "rat" ? body : kind == "ram" ? Scallops(body, 70, 24) : Tufts(body, 52, 30, 1.1, null, true), coat, () =>
        {
            Fill(Tufts(Oval(-16, -height * .36, width * .66, height * .33), 50, 20, 1, null, true), pale);
            for (int i = 0; i < 9; i++)
            {
                double x = Dice.Swing(width * .5) - 16;
                double y = -height * Dice.Between(.14, .62);
                Line(pale.Darker(.3).Fade(.7), 5, (x - 9, y), (x, y + 10), (x + 12, y - 2));
            }
            Line(InkWidth, (-20, -height * .2), (-18, -height * .17));
            // Cats are striped without a roll; the other kinds have a chance of one in four. A
            // stripe starts at 1.2 widths, beyond the outline's widest point of 1.08, and tapers
            // inward to .66.
            if (kind == "cat" || Dice.Chance("stripes", .25))
                foreach (int side in NearAndFar)
                    for (int i = 0; i < 4; i++)
                        Fill(Smooth(Sharp(side * width * 1.2, -height * .72 + i * 60), Sharp(side * width * .66, -height * .66 + i * 60),
                            Sharp(side * width * 1.2, -height * .62 + i * 60)), colour.Darker(.42));
        });
        // 0 is a belt with a buckle and 1 a scarf; 2 and 3 leave the animal without either.
        int accessory = Dice.Below("acc", 4);
        if (accessory == 0)
        {
            Part(Tube((-width * .94, -100, 17), (0, -76, 19), (width * .94, -100, 17)), Wood);
            Part(Slab(7, (-30, -106), (26, -106), (26, -52), (-30, -52)), Metal(0xD9A43A));
        }
        else if (accessory == 1)
            Part(Smooth((-width * .6, -height * .92), (0, -height * .8), (width * .6, -height * .92), (width * .64, -height * .8),
                Sharp(-10, -height * .56), (-width * .66, -height * .8)), Dice.Pick("scarf", Brick, Sea, Hex(0x6B4A9A)));
        // Comes after the body and the scarf to cover the neck. With a height of 400 the head's
        // centre is at -464, and an oval skull reaches down to about -352, well over the body's
        // top at -400.
        At(-10, -height - 64, Dice.Between("tilt", -8, 6), 1.06, 1.06, Head);
        // The weapon is drawn before the fist, so that the fingers close over its shaft. An
        // unarmed beast gets an open paw at the same place.
        if (Dice.Chance("arm", .4))
        {
            At(handX, handY, -20, .95, .95, () =>
            {
                if (Dice.Chance("am"))
                    Weapons.Mace();
                else
                    Weapons.Axe();
            });
            Fist(handX, handY, 46, -14, coat);
        }
        else
            Paw(handX - 6, handY - 6, 50, Dice.Between("paw", -30, 5), coat);
    }

    /// <summary>
    /// Paints from back to front: the far legs and the tail, the body, the near legs, then saddle,
    /// chest and head. The hump lifts the whole back line, so saddle and head have to follow it by
    /// their own shares.
    /// </summary>
    void OnFours()
    {
        double hump = Dice.Between("hu", 0, 110);
        double length = Dice.Between("ln", 150, 240);
        // The far legs are thinner than the near ones, 38 against 44, and darkened a second time,
        // which sets them behind the belly.
        Leg(length * .62 + 56, limbs.Darker(.12), 38);
        Leg(-110, limbs.Darker(.12), 38);
        Tail(length + 62, -300);
        // The back rises by the whole hump at x 0, by .6 of it toward the head and by .3 toward
        // the rump.
        var body = Smooth((-210, -270), (-140, -400 - hump * .6), (0, -410 - hump), (length * .7, -370 - hump * .3), (length + 70, -290),
            (length + 50, -160), (length * .5, -130), (-80, -130), (-190, -170));
        // The function weighs the tufts by place: 1.2 on the back, above -300, and .7 farther
        // down.
        Part(kind is "bull" or "rat" ? body : kind == "ram" ? Scallops(body, 70, 24)
            : Tufts(body, 54, kind is "boar" or "wolf" ? 38 : 24, .9, (x, y) => y < -300 ? 1.2 : .7, true), coat, () =>
        {
            Fill(Oval(0, -116, length + 80, 56), pale.Fade(.75));
            for (int i = 0; i < 12; i++)
            {
                double x = Dice.Between(-60, length);
                double y = Dice.Between(-360, -190);
                Line(colour.Darker(.4).Fade(.6), 5, (x - 12, y), (x, y + 10), (x + 16, y + 2));
            }
            // A cat is striped without a roll, a boar only if the roll succeeds. The stripes start
            // at -520, which is just the height the back reaches with the largest hump: 410 + 110.
            if (kind is "cat" || (kind == "boar" && Dice.Chance("stripes")))
                for (int i = 0; i < 6; i++)
                    Fill(Smooth(Sharp(-80 + i * 58, -520), Sharp(-50 + i * 58, -520), Sharp(-46 + i * 58, -236)), colour.Darker(.55));
            if (kind == "bull" && Dice.Chance("cow"))
            {
                // Patches must stand out from the coat. Of the bull's colours only 0xF0E8DC has a
                // red above 220, namely 240, and it gets brown patches; the others get pale ones.
                var patch = colour.Red > 220 ? Hex(0x6A4636) : pale;
                foreach (var (x, y, r) in new[] { (50, -370, 74), (190, -250, 64), (-70, -210, 56), (-170, -330, 44) }) Fill(Oval(x, y, r, r * .7, 20), patch);
            }
        });
        Leg(length * .72, coat, 44);
        // A patch of coat without ink or shadow. It hides the outline at the top of the near hind
        // leg, so that the thigh runs into the body.
        Part(Oval(length * .8 + 10, -216, 66, 72), coat, ink: 0, cast: 0);
        Leg(-196, coat, 44);
        if (Dice.Chance("saddle", .3))
        {
            var cloth = Dice.Pick("saddle colour", Brick, Sea, Hex(0x6B4A9A));
            // The upper edge lies 30 above the back at x 0 and rises with the hump, so the cloth
            // wraps over the animal.
            Part(Smooth(Sharp(0, -440 - hump), (70, -424 - hump), Sharp(140, -400 - hump * .6), (150, -260), Sharp(130, -200), (60, -214),
                Sharp(10, -206), (-10, -300)), cloth, () => Stroke(Smooth((20, -400 - hump), (120, -380 - hump * .5), (120, -230), (30, -230)), 8,
                    Gold));
        }
        // The pale chest covers the top of the near foreleg and the front of the body, and must
        // therefore come after both, yet before the head.
        if (kind is "wolf" or "bear" or "cat" or "ram")
            Part(Tufts(Oval(-176, -236, 92, 96), 46, 30, 1, (x, y) => y > -250 ? 1 : .1, true), pale, cast: .6);
        // The head is larger here than on the upright figure, 1.36 against 1.06, and takes up
        // about a third of the hump: with 110 its centre is at -388.5.
        At(-214, -350 - hump * .35, Dice.Between("tilt", -8, 8), 1.36, 1.36, Head);
    }

    /// <summary>
    /// Ears, mane, wool and the bull's horns, all partly covered by the skull that follows. The
    /// ram's horns are missing here because Gaze puts them in front.
    /// </summary>
    void Crown()
    {
        // The ears come before the cat's mane, which then covers their roots. The ram's wool works
        // the other way round, so its ears wait until the wool is painted.
        if (kind is not "bull" and not "ram")
        {
            Ear(1);
            Ear(-1);
        }
        if (kind == "cat" && Dice.Chance("mane", .6))
            Part(Tufts(Oval(0, 6, 168, 160), 52, 34, .5), colour.Darker(.32));
        if (kind == "ram")
            Part(Scallops(Oval(4, -10, 128, 122), 56, 22), Hex(0xF4ECDA));
        if (kind is "bull" or "ram")
            Ear(1);
        if (kind is "bull" or "ram")
            Ear(-1);
        if (kind == "bull")
            foreach (int side in FarAndNear)
                Part(Tube((side * 52, -92, 30), (side * 120, -118, 27), (side * 164, -170, 17), (side * 146, -236, 1)), Hex(0xF0E2C0), () =>
                {
                    for (int i = 0; i < 4; i++)
                        Line(Hex(0x8A7A5A), 5, (side * (70 + i * 15), -140), (side * (84 + i * 14), -80));
                });
        if (kind == "boar")
            Part(Tufts(Smooth((-50, -92), (0, -112), (56, -90), (40, -70), (-40, -70)), 26, 52, .3), colour.Darker(.45));
    }

    void Skull()
    {
        var skull = kind switch
        {
            "rat" => Smooth((0, -104), (86, -70), (104, 10), (50, 80), (-20, 112), (-80, 70), (-104, 8), (-84, -70)),
            "ram" => Smooth((0, -84), (60, -60), (76, 10), (46, 100), (0, 128), (-56, 100), (-84, 10), (-66, -60)),
            "bull" => Smooth((0, -104), (84, -88), (102, -10), (74, 86), (0, 116), (-84, 86), (-108, -10), (-88, -88)),
            _ => Oval(0, 0, 116, 106),
        };
        // The function gives full weight to the cheeks, below -16 and more than 52 from the
        // centre, and .04 elsewhere, so the brow stays nearly smooth.
        Part(kind is "wolf" or "cat" or "bear" ? Tufts(skull, 44, kind == "wolf" ? 40 : 22, .9, (x, y) => y > -16 && Math.Abs(x) > 52 ? 1 : .04)
            : skull, coat, () =>
        {
            if (kind is "wolf" or "cat")
            {
                // These pale patches lie under the eyes that Gaze paints later, so they have to
                // move along with them.
                Fill(Oval(middle - 54, -34, 56, 50), pale.Fade(.5));
                Fill(Oval(middle + 56, -34, 50, 46), pale.Fade(.5));
            }
            if (kind == "cat")
            {
                for (int i = -1; i <= 1; i++) Fill(Smooth(Sharp(i * 24 - 8, -120), Sharp(i * 24 + 8, -120), Sharp(i * 16, -70)), colour.Darker(.45));
                if (isTiger)
                    foreach (int side in NearAndFar)
                        for (int i = 0; i < 3; i++) Fill(Smooth(Sharp(side * 134, -26 + i * 36), Sharp(side * 66, 2 + i * 26), Sharp(side * 134, 0 + i * 36)), colour.Darker(.6));
            }
            if (kind == "bull" && Dice.Chance("blaze"))
                Fill(Smooth((0, -90), (30, -40), (10, 40), (-30, 40), (-36, -40)), pale);
        });
    }

    /// <summary>
    /// Sizes are half extents around (middle, muzzleY). The mouth is painted first and the snout
    /// over its upper edge, so the jaw seems to hang from the snout. For a wolf the mouth sits at
    /// 38 + 40 * .45 = 56.
    /// </summary>
    void Muzzle()
    {
        double muzzleY = kind is "ram" ? 50 : kind is "bull" ? 48 : 38;
        double muzzle = kind switch
        {
            "wolf" => 66,
            "bear" => 60,
            "boar" => 54,
            "bull" => 86,
            "rat" => 46,
            "ram" => 50,
            _ => 56
        };
        double muzzleHeight = kind switch
        {
            "boar" => 46,
            "bull" => 46,
            "wolf" => 40,
            _ => 36
        };
        double opening = Dice.Between("mo", 34, 78);
        // Rats and hares get no teeth from Mouth, as their two incisors follow below. For the
        // others "fang" holds two of the four places.
        string teeth = kind is "rat" or "hare" ? "none" : Dice.Pick("teeth", "fang", "fang", "saw", "both");
        Mouth(middle, muzzleY + muzzleHeight * .45, muzzle * 1.55, opening, -6, teeth, true);
        // The incisors begin under the snout, which covers their tops, and hang down by .8 of the
        // opening, so they grow with the mouth.
        if (kind is "rat" or "hare")
            foreach (int side in NearAndFar)
                Part(Slab(5, (middle + side * 1, muzzleY + muzzleHeight * .4), (middle + side * 23, muzzleY + muzzleHeight * .4),
                    (middle + side * 21, muzzleY + muzzleHeight * .4 + opening * .8),
                    (middle + side * 2, muzzleY + muzzleHeight * .4 + opening * .8)), Hex(0xFFF3D6), ink: InkWidth * .8, cast: .3);
        if (kind == "boar")
            Part(Oval(middle, muzzleY, muzzle, muzzleHeight), coat.Lighter(.22), () =>
            {
                foreach (int side in NearAndFar)
                    Fill(Oval(middle + side * 20, muzzleY - 2, 11, 17, side * -8), dark);
            });
        else
        {
            // Two cheeks and a bridge are joined into one shape, so that a single outline runs
            // around all three and no ink crosses the middle.
            var snout = Oval(middle - muzzle * .44, muzzleY + muzzleHeight * .16, muzzle * .62, muzzleHeight * .8)
                + Oval(middle + muzzle * .44, muzzleY + muzzleHeight * .16, muzzle * .6, muzzleHeight * .78)
                + Oval(middle, muzzleY - muzzleHeight * .34, muzzle * .56, muzzleHeight * .8);
            Part(snout, (Material)pale, () =>
            {
                foreach (int side in NearAndFar)
                    for (int i = 0; i < 3; i++)
                        Fill(Oval(middle + side * (muzzle * .5 + i % 2 * 11), muzzleY + muzzleHeight * .1 + i * 9, 3.4), colour.Darker(.45));
            });
            Line(InkWidth, (middle, muzzleY - muzzleHeight * .4), (middle, muzzleY + muzzleHeight * .5));
            if (kind == "bull")
            {
                foreach (int side in NearAndFar)
                    Fill(Oval(middle + side * 36, muzzleY - 10, 14, 11, side * -20), dark);
                // The same oval is stroked twice: 8 of gold over 16 of ink leaves 4 of ink on
                // either side of the ring.
                Stroke(Oval(middle, muzzleY + 26, 24, 26), 16, Tone.Ink);
                Stroke(Oval(middle, muzzleY + 26, 24, 26), 8, Gold);
            }
            else
                Part(Smooth((middle - 24, muzzleY - muzzleHeight * .95), (middle + 22, muzzleY - muzzleHeight * .95),
                    (middle + 26, muzzleY - muzzleHeight * .6), (middle, muzzleY - muzzleHeight * .26), (middle - 28, muzzleY - muzzleHeight * .6)),
                    Shiny(kind is "rat" or "hare" ? Hex(0xE07A80) : dark, 1), cast: .4);
        }
        // The tusks come after the snout, since they rise in front of it from the corners of the
        // mouth.
        if (kind is "boar")
            foreach (int side in NearAndFar)
                Part(Tube((middle + side * 46, muzzleY + 40, 15), (middle + side * 78, muzzleY + 34, 13), (middle + side * 96, muzzleY - 4, 8),
                    (middle + side * 92, muzzleY - 38, 1)), Hex(0xFFF3D6));
        if (kind is "rat" or "cat" or "hare")
            foreach (int side in NearAndFar)
                for (int i = 0; i < 3; i++)
                    Line(3.6, (middle + side * muzzle * .8, muzzleY + i * 10), (middle + side * muzzle * 1.5, muzzleY - 8 + i * 16),
                        (middle + side * muzzle * 2.2, muzzleY - 10 + i * 24));
    }

    /// <summary>
    /// Mood is read here, at the time of drawing, and not stored by the constructor.
    /// </summary>
    void Gaze()
    {
        double eye = Dice.Between("eyes", 28, 37) * (kind is "rat" or "hare" ? 1.15 : 1);
        double eyeY = kind is "ram" or "bull" ? -24 : -28;
        // The far eye is smaller than the near one, .9 against 1.05, and sits 2 higher, which
        // gives the face its slight turn.
        Eye(middle + 52, eyeY, eye * .9, Mood, 1, iris, colour.Darker(.05), 1, kind == "ram" ? "goat" : kind == "cat" ? "slit" : "round");
        Eye(middle - 54, eyeY + 2, eye * 1.05, Mood, -1, iris, colour.Darker(.05), 1, kind == "ram" ? "goat" : kind == "cat" ? "slit" : "round");
        // Brows appear for a mood that slants upward from zero; the bear has them in any mood.
        if (Mood.Slant > 0 || kind is "bear")
            foreach (int side in FarAndNear)
                Brow(middle + side * 54, eyeY - eye * 1.22, eye * 2.1, Mood.Slant * .8 + 4, side, colour.Darker(.34), .25);
        if (kind == "ram")
            foreach (int side in FarAndNear)
                Part(Tube((side * 34, -84, 32), (side * 100, -128, 32), (side * 170, -84, 27), (side * 172, -6, 21), (side * 122, 26, 15),
                    (side * 100, -12, 8), (side * 124, -30, 2)), Hex(0xD8B88A), () =>
                {
                    for (int i = 0; i < 9; i++)
                        Line(Hex(0x7A5A3A), 6, (side * 108 + 70 * Cos(-100 + side * i * 34), -40 + 66 * Sin(-100 + i * 34)),
                            (side * 108 + 10 * Cos(-100 + i * 34), -40 + 10 * Sin(-100 + i * 34)));
                });
        // Two short strokes, one above the far eye and one below it, so that the scar seems to
        // cross the eye without covering it.
        if (Dice.Chance("scar", .3))
        {
            Line(Hex(0x5A2A2A), 6, (middle + 66, -92), (middle + 60, -66));
            Line(Hex(0x5A2A2A), 6, (middle + 58, 12), (middle + 64, 36));
        }
    }

    void Ear(int side)
    {
        double size = side > 0 ? .92 : 1;
        // The shapes below are drawn for the right side. The horizontal scale carries the sign of
        // side, so -1 mirrors them for the left.
        At(side * 74, -70, 0, side * size, size, () =>
        {
            Shape ear;
            switch (kind)
            {
                case "bear":
                // A tiger shares the bear's round ear. Other cats fail the condition and fall
                // through to the pointed ear of the default, together with the wolf.
                case "cat" when isTiger:
                    ear = Oval(16, -26, 42, 42);
                    break;
                case "rat":
                    ear = Oval(34, -44, 70, 74);
                    break;
                case "boar":
                    ear = Smooth(Sharp(-30, 6), (0, -52), (60, -60), Sharp(104, -8), (60, 4), (20, 30));
                    break;
                case "bull":
                    ear = Smooth(Sharp(-10, 0), (40, -40), (100, -34), Sharp(130, 0), (80, 20), (20, 30));
                    break;
                case "ram":
                    ear = Smooth(Sharp(-6, 10), (40, -6), (86, 10), Sharp(104, 44), (56, 48), (14, 40));
                    break;
                case "hare":
                    ear = Smooth((-34, 10), (-40, -100), (-8, -230), Sharp(26, -262), (52, -190), (36, -60), (26, 14));
                    break;
                default:
                    ear = Smooth(Sharp(-44, 14), (-24, -60), Sharp(26, -136), (56, -60), Sharp(54, 30));
                    break;
            }
            // Shrinking a shape to .6 pulls its middle toward the origin; adding .4 of the middle
            // brings it back, and the 4 and 6 shift the inner ear slightly.
            Part(ear, coat, () => Fill(ear.Moved(ear.MiddleX * .4 + 4, ear.MiddleY * .4 + 6, 0, .6), pale.Mix(Hex(0xE08A80), .6)));
        });
    }

    /// <summary>
    /// Both stances call this before painting the body, which covers the root at (x, y). The tail
    /// runs to the right, away from the head.
    /// </summary>
    void Tail(double x, double y)
    {
        switch (kind)
        {
            case "rat":
                Part(Tube((x, y, 14), (x + 90, y + 70, 12), (x + 170, y + 10, 9), (x + 150, y - 100, 6), (x + 200, y - 150, 3)), Hex(0xD88A88));
                break;
            case "bull":
            case "boar":
                Part(Tube((x, y, 9), (x + 60, y - 40, 8), (x + 100, y + 20, 7), (x + 130, y + 10, 6)), coat);
                Part(Tufts(Oval(x + 148, y + 10, 24, 17, 30), 16, 14, .4), colour.Darker(.45));
                break;
            case "bear":
            case "ram":
            case "hare":
                Part(Tufts(Oval(x + 10, y, 38, 34), 20, 10, .3), kind == "ram" ? Hex(0xF4ECDA) : kind == "hare" ? Hex(0xFFF6E8) : coat);
                break;
            case "cat":
                Part(Tube((x, y, 18), (x + 90, y + 10, 18), (x + 140, y - 80, 17), (x + 110, y - 180, 18), (x + 140, y - 220, 12)), coat, () =>
                {
                    for (int i = 0; i < 7; i++)
                        Line(colour.Darker(.4), 14, (x + 80, y - 200 + i * 36), (x + 170, y - 190 + i * 36));
                });
                break;
            default:
                Part(Tufts(Smooth((x - 20, y - 16), (x + 70, y - 80), (x + 170, y - 110), Sharp(x + 240, y - 200), (x + 220, y - 60),
                    (x + 120, y + 20), (x, y + 34)), 56, 26, .8, null, true), coat, () => Fill(Oval(x + 225, y - 150, 56, 70), pale));
                break;
        }
    }

    /// <summary>
    /// The tube tapers from hip to ankle and stops at -40, leaving the last stretch to the foot.
    /// For a radius of 44 it goes from 66 to about 40.5, above a foot of size 49.3.
    /// </summary>
    void Leg(double x, Material skin, double radius)
    {
        Part(Tube((x + 12, -210, radius * 1.5), (x + 20, -110, radius * 1.05), (x + 4, -40, radius * .92)), skin);
        Stand(x + 10, radius * 1.12, skin);
    }

    /// <summary>
    /// Bull, boar and ram get a hoof, the others a Foot. The hoof stands on y 0 and reaches farther
    /// to the left, 1.4 sizes against 1.08, as its toe points the way the animal faces.
    /// </summary>
    void Stand(double x, double size, Material skin)
    {
        if (kind is not "bull" and not "boar" and not "ram")
        {
            Foot(x, 0, size, skin);
            return;
        }
        var hoof = Hex(0x4A3A3A);
        Part(Smooth(Sharp(x - size * .95, -size * .8), Sharp(x + size * .9, -size * .8), (x + size * 1.08, -10), (x + size * .9, 0), (x - size * 1.3, 0),
            (x - size * 1.4, -14)), hoof, () => Line(hoof.Darker(.5), 6, (x - size * .5, -size * .5), (x - size * .62, 0)));
    }
}

/*
 * Draws one picture of a fight, chosen by name, into the Figure it was given. Draw is the way in:
 * it picks a private method, which builds the picture from the bursts, cuts and flames of Effect,
 * or borrows a weapon, spell or monster from another painter on the same figure. Within each
 * method the order of calls is the layering, with glows put underneath through Under. The animated
 * hits hold no state: each frame is worked out from the time alone, so frames can be drawn in any
 * order.
 */
namespace KestroGames.Content;

/// <summary>Everything else that a fight shows: hits, shields, the classes' specials, and the frames of five animated hits.</summary>
sealed class Blows(Figure figure) : Effect(figure)
{
    static readonly SKColor Spark = Hex(0xFFC23A), Holy = Hex(0xFFE890), Grave = Hex(0x58E0A0), Fury = Hex(0xE8402E);

    /// <param name="time">How far an animated hit has run, from 0 to 1.</param>
    public void Draw(string name, int number, double time)
    {
        // There is no default case, so an unknown name adds nothing to the figure. Number picks a
        // variant and time matters only to claws, swoosh, splat, fire and eagle; the other cases
        // ignore it.
        switch (name)
        {
            case "weaponhit": Hit(number); break;
            case "claws": Claws(time); break;
            // The cut turns from -60 to 30 degrees while its width swells and shrinks again. At
            // time .45 it stands at -19.5 degrees and is about 99 wide.
            case "swoosh": Slash(0, 0, 420, 40 + 60 * Math.Sin(Math.PI * time), -60 + 90 * time, Hex(0x9FD4FF)); break;
            case "splat": Splat(time); break;
            case "fire": Fire(time); break;
            case "eagle": Eagle(time); break;
            case "mushroomcatapultsprite": new Goods(Figure).Mushroom(); break;
            case "arrowhit": ArrowHit(); break;
            case "magicshield": Bubble(Hex(0xF080E0), Hex(0xFFD0F8)); break;
            case "magicglove": Glove(); break;
            case "magicfireball": Fireball(); break;
            case "rage": Rage(); break;
            case "note": Note(number); break;
            case "minion": Minion(number); break;
            case "minionweapon": MinionWeapon(number); break;
            case "minionhit": Burst(0, 0, 170, 9 + number, Grave); break;
            case "necromancerhealeffect": Heal(); break;
            case "necromancersummoneffect": Summon(); break;
            case "paladinstancedefensive":
                // The shield is passed as a callback because Stance has to draw the shine before
                // it and the twinkle after it.
                Stance(() => new Weapons(Figure)
                {
                    Style = ItemStyle.Legendary with { Accent = 0x3E78B8, Gem = 0x48B0E8 }, Rank = Rank.Common,
                    Own = new Dice("stance", ("kind", 1, 6))
                }.Shield());
                break;
            case "paladinstanceoffensive":
                Stance(() => At(0, 50, 0, 1, 1, () => new Weapons(Figure)
                {
                    Style = ItemStyle.Legendary,
                    Own = new Dice("stance", ("shape", 2, Weapons.Maces))
                }.Mace()));
                break;
            case "spawnshine": Shine(14, 240, 1); break;
            case "shine": Shine(9, 250, .8); break;
            case "shine2": Under(() => Glow(0, 0, 230, SKColors.White.Fade(.95))); break;
            case "paladinray": Ray(); break;
            case "paladinfire": Fires(); break;
            case "paladinheal": Bubble(Holy, SKColors.White); break;
            case "weapon": Special(number); break;
        }
    }

    /// <summary>
    /// The number varies size, rays, colour and direction together. Number 4 gives radius 170 + 1 *
    /// 16 = 186, 12 rays, the Spark colour because it is even, and a cut turned by -52 + 124 = 72
    /// degrees.
    /// </summary>
    void Hit(int number)
    {
        Burst(0, 0, 170 + number % 3 * 16, 8 + number, number % 2 == 0 ? Spark : Hex(0xFF8A4A));
        Slash(0, 10, 380, 46, -52 + number * 31, Hex(0xFFF0C0));
        Sparks(0, 0, 160, 245, 8, Hex(0xFFE9B0));
    }

    void Claws(double time)
    {
        // Three parallel cuts that start one after another, since each subtracts another .16 from
        // its progress. At time .35 the progress is .84, .68 and .52, which makes them about 319,
        // 258 and 198 long.
        for (int i = 0; i < 3; i++)
        {
            double length = 380 * Math.Clamp(time * 2.4 - i * .16, 0, 1);
            // The cuts keep their full width until time .55 and then thin out; at .95 a fifth is
            // left.
            double thin = 1 - Math.Clamp(time * 2 - 1.1, 0, 1);
            // A cut shorter than 30 is left out, so one that has not started yet leaves no speck.
            if (length > 30 && thin > .05) At(-90 + i * 90, 0, 24, 1, 1, () => Slash(0, 0, length, 26 * thin, 90, Fury));
        }
    }

    void Splat(double time)
    {
        var slime = Hex(0x8FD048);
        // The splash grows from .4 to its full size by about time .45. The sagging below starts at
        // .4, so the slime begins to run just as it stops spreading; at time .55 the sag is 22.5.
        double size = .4 + .6 * Math.Min(1, time * 2.2);
        double sag = Math.Max(0, time - .4) * 150;
        At(0, 0, 0, size, size, () =>
        {
            for (int i = 0; i < 9; i++)
            {
                double angle = i * 40;
                // The lengths come from a fixed seed and the number of the ray, without a draw
                // from the figure's own dice.
                double reach = 130 + 80 * Content.Dice.At(9, i);
                // The tips sink by the whole sag and the middle points by .6 of it, so the arms
                // bend downwards instead of just shifting.
                Part(Tube((60 * Cos(angle), 60 * Sin(angle), 34), (reach * Cos(angle), reach * Sin(angle) + sag * .6, 15),
                    (reach * 1.1 * Cos(angle), reach * 1.1 * Sin(angle) + sag, 20)), slime, cast: 0);
            }
            // Drawn after the arms to cover the places where they start.
            Part(Oval(0, 0, 118, 108), Shiny(slime, .9), cast: 0);
        });
    }

    void Fire(double time)
    {
        for (int i = 0; i < 5; i++)
        {
            // Each flame grows and dies along half a sine wave, .06 later than its left neighbour,
            // and the outer ones stay smaller. At time .45 the middle one has size 1.48 and the
            // leftmost 1.12.
            double size = 1.5 * Math.Sin(Math.PI * Math.Clamp(time * 1.25 - i * .06, 0, 1)) * (1 - .12 * Math.Abs(i - 2));
            // Near the end the clamp holds the leftmost flame at size 0, and the check drops it.
            // The whole row rises by 60 over the full time.
            if (size > .1) Flame((i - 2) * 74, 150 - time * 60, size, Hex(0xF0642A), Hex(0xFFB937), Hex(0xFFF3B0));
        }
    }

    void Eagle(double time)
    {
        // The bird crosses from right to left and swoops: y grows downwards, so it goes from -150
        // down to 110 at half time and back up. The wings beat two and a half times on the way.
        double x = 230 - 460 * time;
        double y = -150 + 260 * Math.Sin(Math.PI * time);
        double flap = 24 * Math.Sin(time * Math.PI * 5);
        Material feathers = 0x7A5232;
        At(x, y, 0, .72, .72, () =>
        {
            // The side is also used as the vertical scale, which mirrors one wing outline into the
            // other. The wings come before the body so that it covers their roots.
            foreach (int side in FarAndNear)
                At(20, -20, side * 30 + flap, 1, side, () => Part(Smooth(Sharp(0, 20), (60, -70), (150, -130), Sharp(250, -150), (210, -70), Sharp(220, -40), (140, -10),
                    Sharp(130, 24), (60, 30)), side > 0 ? feathers.Darker(.2) : feathers));
            Part(Smooth((-90, -20), (0, -50), (110, -20), Sharp(190, 30), (90, 34), (-40, 36)), feathers);
            Part(Oval(-100, -24, 48, 42), 0xF8F0E0);
            Part(Smooth(Sharp(-136, -40), (-170, -20), Sharp(-168, 16), (-136, -4)), 0xF0B030);
            Fill(Oval(-112, -32, 8), Tone.Ink);
            foreach (int side in FarAndNear) Part(Tube((-10 + side * 24, 30, 10), (-34 + side * 24, 84, 9), (-70 + side * 24, 96, 3)), 0xF0B030);
        });
    }

    /// <summary>
    /// The arrow is drawn after the burst and therefore lies on top of it.
    /// </summary>
    void ArrowHit()
    {
        Burst(40, 0, 130, 9, Spark);
        At(-70, 0, 0, .8, .8, () => new Spells(Figure).Arrow(1, 1));
    }

    /// <summary>
    /// Shared by the magic shield and the paladin's healing, which differ only in colours. The ball
    /// is filled at .34 opacity so that whatever stands behind it stays visible; the rim and
    /// highlights are nearly solid to keep its edge readable.
    /// </summary>
    void Bubble(SKColor colour, SKColor light)
    {
        Under(() => Glow(0, 0, 250, colour.Fade(.5)));
        var ball = Oval(0, 0, 206);
        Fill(ball, colour.Fade(.34));
        Stroke(ball, 12, colour);
        Stroke(Oval(0, 0, 192), 5, light.Fade(.9));
        Line(light.Fade(.9), 24, (-150, -40), (-120, -120), (-40, -164));
        Fill(Oval(110, 110, 16, 24, 40), light.Fade(.8));
        Twinkle(-70, 60, 22);
        Twinkle(96, -70, 28);
    }

    void Glove()
    {
        var leather = Hex(0xC24A2A);
        // The roots are drawn in to .9 of x, so the fingers spread, and the outer tips end lower:
        // -100.2 at x -66 against -113.4 at x 22. The palm follows later and hides the roots.
        foreach (double x in new[] { -66.0, -22, 22, 64 }) Part(Tube((x * .9, -10, 26), (x, -120 + Math.Abs(x) * .3, 24)), leather);
        Part(Tube((80, 40, 26), (150, -10, 24), (168, -60, 22)), leather);
        Part(Smooth((-92, -20), (92, -20), (96, 70), (60, 120), (-60, 120), (-96, 70)), leather);
        new Emblems(Figure).Draw(7, 0, 44, 44);
        Part(Smooth(Sharp(-70, 110), (0, 100), Sharp(70, 110), Sharp(96, 210), (0, 226), Sharp(-96, 210)), Metal(0xF0B840));
    }

    void Fireball()
    {
        Under(() => Glow(40, 0, 250, Hex(0xFF8A20).Fade(.8)));
        // Flame draws upright, so the quarter turn lays it on its side with the tip to the left.
        At(0, 0, -90, 1, 1, () => Flame(0, 50, 2.1, Hex(0xF0642A), Hex(0xFFB937), Hex(0xFFF3B0)));
        Twinkle(-90, -70, 22);
    }

    void Rage()
    {
        Under(() => Glow(0, 0, 250, Fury.Fade(.6)));
        // Ten spikes, one every 36 degrees. They start 120 from the middle, inside the disc of
        // radius 128 that is drawn next, so no gap shows between them.
        for (int i = 0; i < 10; i++) At(0, 0, i * 36, 1, 1, () => Part(Smooth(Sharp(-26, -120), (-10, -180), Sharp(6, -244), (16, -170), Sharp(28, -120)), Fury, cast: 0));
        Part(Oval(0, 0, 128), Fury.Darker(.1), cast: 0);
        foreach (int side in FarAndNear)
        {
            Part(Smooth(Sharp(side * 14, 2), (side * 50, -46), Sharp(side * 96, -40), (side * 70, 18)), 0xFFF0A0, cast: 0);
            Fill(Oval(side * 48, -8, 11), Tone.Ink);
        }
        // The teeth are handed to Part as the inside of the mouth instead of being drawn after it.
        Part(Smooth(Sharp(-70, 40), (0, 30), Sharp(70, 40), (40, 88), (-40, 88)), 0x3A1018, () =>
        {
            for (int i = 0; i < 5; i++) Fill(Polygon((-60 + i * 26, 26), (-36 + i * 26, 26), (-48 + i * 26, 62)), Hex(0xFFF3D6));
        }, cast: 0);
    }

    void Note(int number)
    {
        // The number must not be negative, because % keeps the sign and the index would fall
        // before the array. Number 5 takes the second colour, the same as number 1.
        uint colour = new uint[] { 0xD8589A, 0x2F9A9A, 0xF0B030, 0x6A8AE8 }[number % 4];
        At(0, 20, number * 9 - 14, 1.7, 1.7, () =>
        {
            Part(Tube((-34, 40, 9), (-34, -70, 9)), colour);
            // Even numbers become a pair of notes joined by a beam, odd ones a single note with a
            // flag. The left head is common to both and comes last, over the foot of its stem.
            if (number % 2 == 0)
            {
                Part(Tube((46, 20, 9), (46, -90, 9)), colour);
                Part(Smooth(Sharp(-43, -84), Sharp(55, -106), Sharp(55, -66), Sharp(-43, -44)), colour);
                Part(Oval(28, 26, 28, 21, -20), colour);
            }
            else
            {
                Part(Smooth(Sharp(-42, -78), (0, -60), Sharp(24, -16), (-4, -30), (-42, -40)), colour);
            }
            Part(Oval(-52, 46, 28, 21, -20), colour);
        });
    }

    void Minion(int number)
    {
        Under(() => Glow(0, 40, 250, Grave.Fade(.5)));
        At(0, 236, 0, .58, .58, () =>
        {
            // Any number other than 1 or 2 gives the Reaper. The mood is set before Draw, which is
            // where it can take effect.
            Monster minion = number switch { 1 => new BigSkull(Figure), 2 => new Skeleton(Figure), _ => new Reaper(Figure) };
            minion.Mood = Mood.Sly;
            minion.Draw();
        });
    }

    void MinionWeapon(int number) => At(0, 60, 35, 1, 1, () =>
    {
        // One Weapons object carries the style for all three kinds, so they match whichever the
        // number selects; anything but 1 or 2 becomes an axe.
        var weapons = new Weapons(Figure) { Style = new ItemStyle(0xD8D0B8, 0x8AA070, 0x4A3A78, 0x4A4A3A, 0x50F0A8), Own = new Dice("minion", ("shape", 4, Weapons.Maces)) };
        if (number == 1) weapons.Mace();
        else if (number == 2) weapons.Sword();
        else weapons.Axe();
    });

    void Heal()
    {
        Under(() => Glow(0, 0, 250, Grave.Fade(.7)));
        // The large cross comes last so that it lies in front of the two small ones.
        foreach (var (x, y, size) in new[] { (-110.0, 60.0, .7), (100, 90, .6), (0, -30, 1.3) })
            At(x, y, 0, size, size, () => Part(Slab(8, (-26, -90), (26, -90), (26, -26), (90, -26), (90, 26), (26, 26), (26, 90), (-26, 90), (-26, 26), (-90, 26),
                (-90, -26), (-26, -26)), Shiny(Grave, .6), cast: 0));
        Twinkle(90, -110, 26);
    }

    void Summon()
    {
        Under(() => Glow(0, 60, 250, Grave.Fade(.8)));
        // The vertical scale of .42 squashes circles and star together, so they look like a sign
        // lying on the ground. The flames are drawn outside this block and stay upright.
        At(0, 80, 0, 1, .42, () =>
        {
            foreach (double radius in new[] { 226.0, 176 }) Stroke(Oval(0, 0, radius), 10, Grave);
            Stroke(Star(0, 0, 172, 5, .382), 9, Grave.Lighter(.4));
        });
        for (int i = 0; i < 5; i++) Flame(-160 + i * 80, 60 + (i % 2) * 40, .5, Hex(0x28A878), Hex(0x60F0A8), Hex(0xE8FFF0));
    }

    void Stance(Action item)
    {
        Shine(12, 245, .7);
        item();
        Twinkle(-70, -90, 30);
    }

    /// <summary>
    /// Each ray is a thin triangle with its base 30 from the middle. Every second one reaches only
    /// .78 as far: with radius 240 the lengths alternate between 240 and 187.2. The strength scales
    /// the glow and the rays alike.
    /// </summary>
    void Shine(int rays, double radius, double strength) => Under(() =>
    {
        Glow(0, 0, radius, Holy.Fade(strength));
        for (int i = 0; i < rays; i++)
        {
            double angle = i * 360.0 / rays, reach = radius * (i % 2 == 0 ? 1 : .78);
            Fill(Polygon((30 * Cos(angle - 90), 30 * Sin(angle - 90)), (reach * Cos(angle), reach * Sin(angle)), (30 * Cos(angle + 90), 30 * Sin(angle + 90))),
                Hex(0xFFF4C0).Fade(.55 * strength));
        }
    });

    void Ray() => Under(() =>
    {
        // Five beams nested in one another, each narrower, lighter and more opaque than the last.
        // The top half width goes from 120 down to 32 and the opacity from .3 up to .78, which
        // makes the middle brightest.
        for (int i = 0; i < 5; i++) Fill(Smooth(Sharp(-120 + i * 22, -256), Sharp(120 - i * 22, -256), Sharp(84 - i * 17, 256), Sharp(-84 + i * 17, 256)),
            Holy.Lighter(i * .2).Fade(.3 + i * .12));
    });

    void Fires()
    {
        // The middle flame is half as large again as the others, and every second one stands 30
        // lower to break up the row.
        for (int i = 0; i < 5; i++) Flame(-150 + i * 75, 130 + i % 2 * 30, i == 2 ? 1.5 : 1, Hex(0xF0B030), Hex(0xFFE27A), Hex(0xFFFCEC));
    }

    /// <summary>What fighters without a weapon use: fists, a club, a bone, a fist of stone.</summary>
    void Special(int number) => At(0, 80, number is 4 or 5 ? 35 : 0, 1, 1, () =>
    {
        switch (number)
        {
            case 4:
                new Weapons(Figure) { Own = new Dice("club", ("shape", 3, Weapons.Maces)) }.Mace();
                break;
            case 5:
                // Shaft and knobs are joined with + into one shape and passed to a single Part, so
                // they are handled as one piece.
                Part(Tube((0, 110, 17), (0, -200, 17)) + Oval(-18, 118, 25) + Oval(18, 118, 25) + Oval(-20, -208, 28) + Oval(20, -208, 28), 0xF4ECDC, thickness: 56);
                break;
            default:
                new Punch(Figure).Draw(number == 7 ? Hex(0x9A938A) : Hex(0xF2C79A));
                break;
        }
    });

    /// <summary>
    /// Derives from Creature to reach Fist, since Blows itself is an Effect. The forearm is drawn
    /// first and the fist over its end.
    /// </summary>
    sealed class Punch(Figure figure) : Creature(figure)
    {
        public void Draw(SKColor skin)
        {
            Part(Tube((0, 170, 62), (0, 30, 74)), skin);
            Fist(0, -70, 150, 0, skin);
        }
    }
}

/*
 * Paints a sword around a fixed line, Base: the blade rises from it into negative y, while guard,
 * grip and pommel sit on or below it. Sword rolls kind, length and width once and hands the same
 * three to Blade for the outline and to PaintBlade for the surface; if they differed, grooves and
 * runes would miss the blade. The hilt is drawn afterwards and hides the blade's root. Special
 * swords are larger and gain runes, a winged guard and jewels.
 */
namespace KestroGames.Content;

partial class Weapons
{
    const int Wooden = 8, Flamberge = 9;

    /// <summary>Where the blade begins.</summary>
    const double Base = -30;

    public void Sword()
    {
        int kind = Dice.Below("shape", Swords);
        // The special factor comes after the roll, so lengths reach 324 and widths about 45
        // instead of 300 and 37.
        double length = Dice.Between("length", 250, 300) * (IsSpecial ? 1.08 : 1);
        double width = Dice.Between("width", 27, 37) * (IsSpecial ? 1.22 : 1);
        Aura(0, Base - length * .45, length * .75);
        PaintBlade(kind, Blade(kind, width, length), width, length);
        Ornament(0, Base + 4, 1);
        // The guard follows the blade: a width of 30 gives a reach of 77 to each side, well past
        // the blade's root.
        Guard(width * 2.1 + 14);
        Grip(Base + 18, 62, 12, Style.Wrap);
        Pommel();
        if (IsSpecial) Jewel(0, Base, 15, Style.Gem);
    }

    /// <summary>Straight, leaf, sabre, cleaver, wavy, toothed, rapier, split, wooden, flame.</summary>
    Shape Blade(int kind, double width, double length)
    {
        // Knots run up the left edge, over the tip and down the right, in fractions of width and
        // length, so one outline serves all sizes. Kind 7, the split blade, has no arm of its own
        // and takes the last one.
        return kind switch
        {
            0 => Smooth(Corner(-1, 0), Corner(-.9, .84), Corner(0, 1), Corner(.9, .84), Corner(1, 0)),
            1 => Smooth(Corner(-.75, 0), Bend(-.62, .26), Bend(-1.3, .66), Corner(0, 1.02), Bend(1.3, .66), Bend(.62, .26), Corner(.75, 0)),
            2 => Smooth(Corner(-.8, 0), Bend(-1.1, .4), Bend(-.5, .75), Corner(2.1, 1), Bend(1.6, .62), Bend(1, .3), Corner(.8, 0)),
            3 => Smooth(Corner(-.7, 0), Corner(-1.5, .2), Bend(-1.6, .7), Corner(-1.1, .9), Corner(1.1, .98), Bend(.9, .5), Corner(.7, 0)),
            4 => Smooth(Corner(-.8, 0), Bend(-1.2, .18), Bend(-.55, .36), Bend(-1.15, .56), Bend(-.5, .74), Corner(0, 1.02), Bend(.85, .72), Bend(.35, .54),
                Bend(1.05, .36), Bend(.55, .18), Corner(.8, 0)),
            5 => Polygon(Bend(-.8, 0), Bend(-1, .8), Bend(.5, 1), Bend(.9, .86), Bend(.55, .76), Bend(1.1, .66), Bend(.6, .56), Bend(1.15, .45), Bend(.65, .35),
                Bend(1.15, .24), Bend(.8, 0)),
            6 => Smooth(Corner(-.5, 0), Corner(-.36, .6), Corner(0, 1.12), Corner(.36, .6), Corner(.5, 0)),
            Wooden => Smooth(Corner(-.8, 0), Bend(-.95, .5), Bend(-.8, .92), Bend(0, 1), Bend(.8, .92), Bend(.95, .5), Corner(.8, 0)),
            Flamberge => Smooth(Corner(-.9, 0), Corner(-1.7, .16), Bend(-.8, .24), Bend(-1.1, .42), Corner(-1.75, .54), Bend(-.8, .6), Corner(0, 1.04), Bend(.8, .6),
                Corner(1.75, .54), Bend(1.1, .42), Bend(.8, .24), Corner(1.7, .16), Corner(.9, 0)),
            _ => Smooth(Corner(-1, 0), Bend(-1.05, .6), Corner(-1.35, .97), Corner(0, .84), Corner(1.35, .97), Bend(1.05, .6), Corner(1, 0)),
        };

        // With width 30 and length 280, Corner(-.9, .84) lands at x -27, y -265.2. An along above
        // 1 passes the nominal length: 1.12 puts the rapier's tip at y -343.6. Bend does the same
        // sums for a rounded knot.
        Knot Corner(double across, double along) => Sharp(across * width, Base - along * length);
        Knot Bend(double across, double along) => (across * width, Base - along * length);
    }

    void PaintBlade(int kind, Shape blade, double width, double length)
    {
        // A special wooden sword keeps its shape but is painted as metal, so it gets the facet and
        // the runes instead of the grain.
        bool isWooden = kind == Wooden && !IsSpecial;
        var colour = isWooden ? Hex(0xC8925A) : Hex(Style.Metal);
        Part(blade, isWooden ? colour : Metal(colour), () =>
        {
            if (isWooden)
            {
                Line(colour.Darker(.3), 4, (-width * .3, Base), (-width * .2, Base - length * .8));
                Line(colour.Darker(.3), 4, (width * .3, Base - length * .2), (width * .35, Base - length * .7));
            }
            else if (kind is 2 or 3 or 5)
            {
                // These kinds have a lopsided outline, which a facet centred on x 0 would not
                // suit; they get an edge highlight and a groove that leans with the blade.
                Clip(blade, () =>
                {
                    Uncovered(blade, -width * .5, 6, colour.Lighter(.75).Fade(.8));
                    Line(colour.Darker(.4).Fade(.6), 4, (-width * .2, Base), (-width * .3, Base - length * .4), (width * .1, Base - length * .75));
                });
            }
            else Facet(0, Base, Base - length, width * 1.6, colour);
            if (!IsSpecial) return;
            for (int i = 0; i < 4; i++)
            {
                // Runes start 40 above Base and climb by .17 of the length: at length 300 they sit
                // at y -70, -121, -172 and -223, clear of the tip.
                double y = Base - 40 - i * length * .17;
                Glow(0, y, 26, Hex(Style.Gem).Fade(.6));
                Line(Hex(Style.Gem).Lighter(.6), 6, (-8, y + 8), (0, y - 8), (8, y + 8));
            }
        });
    }

    void Guard(double reach)
    {
        var trim = Metal(Style.Trim);
        // A special sword takes the winged guard without rolling for one.
        switch (IsSpecial ? 4 : Dice.Below("guard", 5))
        {
            case 0:
                Part(Tube((-reach, Base - 2, 11), (0, Base + 5, 14), (reach, Base - 2, 11)), trim);
                break;
            case 1:
                Part(Smooth(Sharp(-reach, Base - 34), (-reach * .5, Base - 4), (0, Base - 12), (reach * .5, Base - 4), Sharp(reach, Base - 34), (reach * .7, Base + 14),
                    (0, Base + 22), (-reach * .7, Base + 14)), trim);
                break;
            case 2:
                Part(Smooth((-reach * .9, Base + 4), (-reach * .5, Base - 18), (0, Base - 10), (reach * .5, Base - 18), (reach * .9, Base + 4), (reach * .4, Base + 16),
                    (0, Base + 12), (-reach * .4, Base + 16)), trim);
                break;
            case 3:
                // The one guard that is not mirrored: its left end drops 18 below Base and its
                // right end rises 18 above it.
                Part(Tube((-reach, Base + 18, 7), (-reach * .6, Base, 10), (0, Base, 14), (reach * .6, Base, 10), (reach, Base - 18, 7)), trim);
                break;
            default:
                foreach (int side in NearAndFar)
                {
                    // Each wing is drawn from the middle outwards, and its tip goes to 1.25 times
                    // reach, so 77 becomes about 96.
                    double end = side * reach;
                    Part(Smooth((0, Base - 14), (end * .5, Base - 22), Sharp(end * 1.25, Base - 62), (end * 1.1, Base - 10), Sharp(end * 1.2, Base + 12),
                        (end * .6, Base + 10), (0, Base + 20)), trim,
                        () => Line(Hex(Style.Trim).Darker(.4), 4, (side * 10, Base), (end * .6, Base - 10), (end * 1.1, Base - 38)));
                }
                break;
        }
    }

    void Pommel()
    {
        int kind = Dice.Below("pommel", 3);
        // The jewel grows by 3 for each step of Rank. The kind is rolled for a special sword too,
        // but then makes no difference.
        if (kind == 0 || IsSpecial) Jewel(0, 74, 17 + (int)Rank * 3, Style.Gem);
        else if (kind == 1) Part(Oval(0, 74, 17), Metal(Style.Trim));
        else Part(Polygon((-18, 68), (0, 56), (18, 68), (0, 94)), Metal(Style.Trim));
    }
}

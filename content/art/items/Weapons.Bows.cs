/*
 * Paints bows and crossbows, both mostly from back to front, so that strings and arrows pass
 * behind the limbs. Bow settles kind and bend first, because limbs, grip, spikes and leaves are
 * all placed from them; Blossom, Bundle and Arrow add what some kinds carry. Crossbow takes its
 * kind from Dice.Number alone, and derives the span and height of its bow from that, with Winch
 * for the wound one. Bows stand upright with the string on the right, while crossbows point up.
 */
namespace KestroGames.Content;

partial class Weapons
{
    public void Bow()
    {
        const int Leafy = 4, Bony = 5, BothWays = 6, Travelling = 7, Plain = 8, Blooming = 9;
        // Four picture numbers fix their own kind: number 8, for instance, is Plain. The roll
        // gives only 0 to 5, so those four kinds cannot turn up by chance.
        int kind = Dice.Number switch { 4 => BothWays, 5 => Travelling, 8 => Plain, 10 => Blooming, _ => Dice.Below("shape", 6) };
        // How far the limbs bulge to the left. The tubes below scale with it, while their tips
        // stay put near the fixed ends of the string.
        double bend = Dice.Between("bend", 60, 96);
        (var limbs, double grip) = kind switch
        {
            0 => (Tube((56, -214, 3), (30, -190, 9), (-bend, -90, 13), (-bend * .9, 0, 15), (-bend, 90, 13), (30, 190, 9), (56, 214, 3)), .9),
            1 => (Tube((86, -196, 4), (48, -214, 9), (6, -160, 13), (-bend, -70, 15), (-bend * .4, 0, 14), (-bend, 70, 15), (6, 160, 13), (48, 214, 9), (86, 196, 4)), .4),
            2 or Leafy => (Tube((50, -212, 4), (-20, -160, 14), (-bend * .9, 0, 20), (-20, 160, 14), (50, 212, 4)), .9),
            Blooming => (Tube((58, -214, 5), (-16, -172, 12), (-34, -96, 11), (-bend, -50, 13), (-bend * .8, 0, 15), (-bend, 50, 13), (-34, 96, 11), (-16, 172, 12), (58, 214, 5))
                + Tube((-40, -104, 9), (-92, -136, 7), (-104, -178, 4)) + Tube((-40, 104, 9), (-92, 136, 7), (-104, 178, 4)), .8),
            Plain => (Tube((52, -214, 7), (6, -110, 12), (-bend * .2, 0, 14), (6, 110, 12), (52, 214, 7)), .2),
            _ => (Tube((70, -210, 3), (36, -200, 13), (-10, -130, 16), (-bend * .9, -60, 11), (-bend * .7, 0, 14), (-bend * .9, 60, 11), (-10, 130, 16), (36, 200, 13),
                (70, 210, 3)), .7),
        };
        // The grip value must equal the factor on bend in the tube's middle point, or the handle
        // leaves the limbs. For kind 0 with bend 80 both give x -72. Kind 3, Bony, BothWays and
        // Travelling share the last arm and its .7.
        double gripX = -bend * grip;
        // Rank outweighs kind: a Legendary bow is gold and an Epic one violet even when Bony or
        // Leafy. Below that, one particular accent colour is swapped for brown.
        var wood = Rank switch
        {
            Rank.Legendary => Gold,
            Rank.Epic => Hex(0x7A4AB0),
            _ => kind == Bony ? Hex(0xF0E2C0) : kind is Leafy or Blooming ? Dyed(0x9A5A2E) : Hex(Style.Accent == 0xB5432F ? 0x9A5A2E : Style.Accent),
        };

        Aura(-20, 0, 230);
        // The string goes down twice, first a little wider and without a colour of its own, then
        // in cream, which leaves a thin edge. The limbs come later and cover its ends.
        Line(4, (52, -206), (60, 0), (52, 206));
        Line(Hex(0xF4ECD8), 3.4, (52, -204), (60, 0), (52, 204));
        // Mirroring about 2 * gripX leaves the handle where it is, since 2g - g = g. With bend 80,
        // gripX is -56 and the second string's middle moves from 60 to -172. This kind gets no
        // arrow, nor do Plain and Blooming; Travelling has one without a roll, the rest half the
        // time.
        if (kind == BothWays) At(2 * gripX, 0, 0, -1, 1, () =>
        {
            Line(4, (52, -206), (60, 0), (52, 206));
            Line(Hex(0xF4ECD8), 3.4, (52, -204), (60, 0), (52, 204));
            Part(limbs, wood.Darker(.12), thickness: 34);
        });
        else if (kind is not (Plain or Blooming) && (kind == Travelling || Dice.Chance("arrow", .5))) Arrow();
        foreach (int side in NearAndFar)
        {
            // Each spike's root shifts right by .3 of its distance along the limb, as the limb
            // curves back. With bend 80 and along 60 the roots lie near x -62 and the tip at -120.
            // The limbs are drawn later and cover the roots.
            if (kind == Bony) foreach (int along in (int[])[60, 112, 160]) Part(Polygon((-bend + along * .3 - 8, side * (along - 14)),
                (-bend + along * .3 - 58, side * (along + 8)), (-bend + along * .3 - 2, side * (along + 14))), wood, ink: 5, cast: .3);
            if (kind == Leafy) At(-bend * .5, side * 110, side * -64, 1, 1, () => Part(Smooth(Sharp(0, 0), (-18, -30), Sharp(0, -72), (18, -30)), Hex(0x6AA844), ink: 5, cast: .3));
        }
        Part(limbs, wood, () =>
        {
            foreach (int side in NearAndFar)
                for (int i = 0; i < 3; i++) Line(Hex(Style.Trim), 8, (-bend - 20, side * (70 + i * 16)), (20, side * (62 + i * 16)));
        }, thickness: 34);
        if (kind == Travelling) Bundle(84, -152);
        if (kind == Blooming) foreach (int side in NearAndFar)
        {
            // These places repeat the ends of the side twigs and a knot of the limbs in the
            // Blooming arm; move them together.
            Blossom(-104, side * 180, 15);
            Blossom(-14, side * 172, 12);
        }
        Part(Tube((gripX, -30, 18), (gripX - 2, 0, 19), (gripX, 30, 18)), Hex(Style.Wrap), () =>
        {
            for (int i = -2; i <= 2; i++) Line(Hex(Style.Wrap).Lighter(.4), 5, (gripX - 22, i * 14 + 5), (gripX + 22, i * 14 - 5));
        });
        if (!IsSpecial) return;
        foreach (int side in NearAndFar)
        {
            Jewel(gripX * .9, side * 64, 13, Style.Gem);
            Part(Smooth(Sharp(-30, side * 140), Sharp(-92, side * 176), Sharp(-10, side * 172)), Metal(Style.Trim));
        }
    }

    void Blossom(double x, double y, double petal)
    {
        // Five circles stand 72 degrees apart, the first straight above the centre. Each is as far
        // out as its radius, so neighbours overlap and all meet in the middle.
        var petals = Enumerable.Range(0, 5).Select(i => Oval(x + petal * Math.Sin(i * Math.Tau / 5), y - petal * Math.Cos(i * Math.Tau / 5), petal));
        // Joined into one shape before painting, so the ink follows the whole flower and not each
        // petal.
        Part(petals.Aggregate((flower, next) => flower + next), Hex(0xF4A8C0), ink: 5, cast: .3);
        Fill(Oval(x, y, petal * .6), Hex(0xF8D860));
    }

    /// <summary>All that somebody owns, in a cloth.</summary>
    void Bundle(double x, double y)
    {
        var cloth = Hex(Style.Accent);
        Part(Smooth((x - 56, y + 24), (x - 38, y - 20), (x, y - 34), (x + 38, y - 20), (x + 56, y + 24), (x + 30, y + 62), (x - 30, y + 62)), cloth, () =>
        {
            foreach (var (spotX, spotY) in new[] { (-28, 10), (6, -6), (30, 22), (-4, 38) }) Fill(Oval(x + spotX, y + spotY, 8, 8), Hex(Style.Trim));
        });
        // The two ears of the knot come after the cloth, so they lie on top of it.
        foreach (int side in NearAndFar) Part(Smooth(Sharp(x, y - 30), (x + side * 16, y - 66), Sharp(x + side * 46, y - 62), (x + side * 28, y - 34)), cloth, ink: 5, cast: .3);
    }

    void Arrow()
    {
        // The arrow points left, along y 0, with its feathers on the string's side. Bow calls this
        // before painting limbs and handle, which then cross over the shaft.
        Part(Tube((-150, 0, 5), (70, 0, 5)), Hex(0xB07A46), ink: 4);
        Part(Smooth(Sharp(-146, -15), Sharp(-190, 0), Sharp(-146, 15), (-152, 0)), Metal(Style.Metal), ink: 4);
        foreach (int side in NearAndFar) Part(Smooth(Sharp(34, side * 4), Sharp(58, side * 22), Sharp(92, side * 22), Sharp(72, side * 4)), Hex(Style.Accent), ink: 4, cast: .3);
    }

    public void Crossbow()
    {
        const int Wound = 1, Heavy = 2;
        // Numbers go by threes: 0 to 2 are light, 3 to 5 Wound, 6 to 8 Heavy, then 9 starts over.
        // A negative number counts as 0.
        int kind = Math.Max(0, Dice.Number) / 3 % 3;
        double bend = kind == Heavy ? 176 : kind == Wound ? 138 : 112;
        // Added to y, so a larger value sets the tips lower: the string's ends lie at -54 for
        // Heavy, -90 for Wound and -134 for the light one.
        double lift = kind == Heavy ? 46 : kind == Wound ? 10 : -34;
        var stock = Hex(Dice.Pick("haft", 0x9A6236u, 0x6A4A3Au, 0xB88850u));
        Aura(0, -60, 230);
        Part(Smooth(Sharp(-17, -170), Sharp(17, -170), (19, -20), (20, 60), (36, 150), Sharp(26, 186), Sharp(-30, 186), (-24, 110), (-18, 20)), stock,
            () => Line(stock.Darker(.45).Fade(.6), 5, (-4, -150), (-4, 40), (0, 160)));
        // The string is shown drawn back to y -20, just behind the bolt's end. The metal bow,
        // painted later, covers its two ends.
        Line(8, (-bend, -100 + lift), (0, -20), (bend, -100 + lift));
        Line(Hex(0xF4ECD8), 4, (-bend, -100 + lift), (0, -20), (bend, -100 + lift));
        Part(Tube((0, -196, 6), (0, -30, 6)), Hex(0xD8B070), ink: 4);
        Part(Smooth(Sharp(-17, -190), Sharp(0, -234), Sharp(17, -190)), Metal(Style.Metal), ink: 4);
        Part(Tube((-bend - 6, -96 + lift, 7), (-bend * .55, -146, 13), (0, -150, 18), (bend * .55, -146, 13), (bend + 6, -96 + lift, 7)), Metal(Style.Metal), thickness: 34);
        if (kind == Heavy)
        {
            // A second, smaller bow, without a string, reaching about 130 to each side where the
            // first reaches 182.
            Part(Tube((-bend * .74, -20 + lift, 6), (-bend * .44, -72, 12), (0, -78, 16), (bend * .44, -72, 12), (bend * .74, -20 + lift, 6)), Metal(Style.Metal), thickness: 30);
            Part(Smooth(Sharp(-44, -190), Sharp(44, -190), (44, -130), (0, -92), (-44, -130)), Metal(Style.Trim));
        }
        else Part(Slab(7, (-27, -172), (27, -172), (27, -124), (-27, -124)), Metal(Style.Trim));
        if (kind == Wound) Winch();
        Part(Tube((12, 40, 6), (44, 60, 6), (40, 92, 5)), Metal(Style.Trim));
        if (IsSpecial || Dice.Chance("gem", .4)) Jewel(0, -148, 13, Style.Gem);
    }

    /// <summary>With a crank, and a wheel for each side of the string.</summary>
    void Winch()
    {
        // Wheels first, then the axle across both hubs, then the crank, and last the handle over
        // the crank's end.
        foreach (int side in FarAndNear) Part(Oval(side * 46, 96, 42, 42) - Oval(side * 46, 96, 20, 20), Metal(Style.Trim));
        Part(Tube((-46, 96, 9), (46, 96, 9)), Metal(Style.Metal));
        Part(Tube((46, 96, 8), (112, 70, 8), (118, 22, 8)), Metal(Style.Metal));
        Part(Tube((118, 30, 13), (120, -12, 13)), Hex(Style.Wrap));
    }
}

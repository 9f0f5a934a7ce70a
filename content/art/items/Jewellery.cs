/*
 * Draws necklaces and rings by combining two choices of the item's dice: "shape" picks one of six
 * mounts or tops, "crest" one of four chains or bands. Amulet and Ring both lay down the glow
 * first, then the chain or band, then the piece that sits on it, each covering the joints of the
 * one before.
 */
namespace KestroGames.Content;

/// <summary>Amulets and rings: a chain or band, a mount and an emblem.</summary>
sealed class Jewellery(Figure figure) : ItemSketch(figure)
{
    public void Amulet()
    {
        Aura(0, 60, 190);
        int mount = Dice.Below("shape", 6);
        Chain(Dice.Below("crest", 4));
        var trim = Metal(Style.Trim);
        switch (mount)
        {
            case 0:
                Part(Oval(0, 80, 70), trim);
                Part(Oval(0, 80, 54), Hex(Style.Accent));
                break;
            case 1:
                Part(Star(0, 80, 88, 8, .72), trim);
                break;
            case 2:
                Part(Polygon((0, 2), (74, 80), (0, 158), (-74, 80)), trim);
                break;
            case 3:
                Part(Smooth(Sharp(-62, 20), (0, 8), Sharp(62, 20), (60, 90), Sharp(0, 160), (-60, 90)), trim, () =>
                    Fill(Smooth(Sharp(-46, 32), (0, 22), Sharp(46, 32), (46, 84), Sharp(0, 138), (-46, 84)), Hex(Style.Accent)));
                break;
            case 4:
                foreach (int side in FarAndNear) Part(Smooth(Sharp(side * 44 - 15, 20), Sharp(side * 44 + 15, 20), (side * 56 + 8, 80), Sharp(side * 58, 124),
                    (side * 44 - 10, 80)), Hex(0xF4E8CC));
                break;
        }
        // Mount 5 has no case above: its emblem hangs without a setting. That and the pair of
        // curved shapes in case 4 leave room for a larger emblem.
        Sign(0, 82, mount is 4 or 5 ? 64 : 42);
        Part(Oval(0, 10, 13, 12), trim, ink: 4, cast: .4);
    }

    void Chain(int kind)
    {
        const int Links = 26;
        // A cord instead of links: the ink line is 13 wide and the coloured one 7, which leaves an
        // outline of 3 on either side.
        if (kind == 3)
        {
            foreach (var (colour, width) in new[] { (Tone.Ink, 13.0), (Hex(Style.Wrap).Lighter(.2), 7.0) }) Line(colour, width, (-6, 10), (-96, -70), (-60, -156),
                (0, -172), (60, -156), (96, -70), (6, 10));
            Figure.Cover(Oval(0, -76, 104, 96));
            return;
        }
        for (int i = 0; i <= Links; i++)
        {
            // The links run clockwise from 112 to 428 degrees, y pointing down, and leave 44
            // degrees open at the bottom for the mount. The loop includes its upper bound, so
            // there are 27 links about 12 degrees apart.
            double angle = 112 + i * 316.0 / Links;
            double x = 112 * Cos(angle);
            double y = -60 + 112 * Sin(angle);
            // Kind 0 alternates wide and narrow links, turned to follow the circle; kind 1 is even
            // metal beads, and kind 2 makes every third bead a larger gem.
            if (kind == 0) Part(Oval(x, y, i % 2 == 0 ? 11 : 8, i % 2 == 0 ? 8 : 10, angle + 90), Metal(Style.Trim), ink: 3.4, cast: .3);
            else Part(Oval(x, y, kind == 1 ? 9 : i % 3 == 0 ? 13 : 8), kind == 1 ? Metal(Style.Metal) : Shiny(Hex(i % 3 == 0 ? Style.Gem : 0xF0E6D0), .8), ink: 3.4, cast: .3);
        }
    }

    public void Ring()
    {
        Aura(0, -30, 200);
        int band = Dice.Below("crest", 4);
        int top = Dice.Below("shape", 6);
        var trim = Metal(Style.Trim);
        // Band 3 has a wider hole and thus a thinner hoop without decoration. Band 2 is plain too,
        // though the loop runs.
        Part(Oval(0, 44, 108, 104) - Oval(0, 46, band == 3 ? 84 : 74, band == 3 ? 80 : 70), trim, () =>
        {
            for (int i = 0; i < 9 && band != 3; i++)
            {
                // Marks go from 20 to 156 degrees, the lower half of the hoop. The beads sit
                // midway between hole and rim: (74 + 108) / 2 = 91.
                double angle = 20 + i * 17;
                if (band == 0) Line(Hex(Style.Trim).Darker(.5), 6, (74 * Cos(angle), 44 + 70 * Sin(angle)), (108 * Cos(angle + 6), 44 + 104 * Sin(angle + 6)));
                if (band == 1) Fill(Oval(91 * Cos(angle), 44 + 87 * Sin(angle), 7), Hex(Style.Gem));
            }
        }, thickness: 70);
        switch (top)
        {
            case 0:
                Part(Smooth(Sharp(-58, -34), (0, -54), Sharp(58, -34), (36, -8), (-36, -8)), trim);
                var gem = Hex(Style.Gem);
                Part(Polygon((-70, -76), (-36, -116), (36, -116), (70, -76), (0, -24)), Crystal(Style.Gem), () =>
                {
                    Fill(Polygon((-70, -76), (-30, -76), (0, -24)), gem.Lighter(.4).Fade(.6));
                    Fill(Polygon((70, -76), (30, -76), (0, -24)), gem.Darker(.35).Fade(.6));
                    Fill(Polygon((-30, -76), (-36, -116), (36, -116), (30, -76)), gem.Lighter(.55).Fade(.55));
                });
                break;
            case 1:
                Part(Oval(0, -62, 62, 48), trim);
                Jewel(0, -64, 40, Style.Gem);
                break;
            case 2:
                // The middle stone comes last to overlap its neighbours, and sits 16 higher.
                foreach (int place in new[] { 1, -1, 0 }) Jewel(place * 50, -54 - (place == 0 ? 16 : 0), place == 0 ? 36 : 24, place == 0 ? Style.Gem : Style.Accent);
                break;
            case 3:
                // Here the stone is drawn before its setting, so that the metal laps over its
                // foot; in case 0 the stone covers the metal.
                Part(Slab(12, (-56, -112), (56, -112), (44, -28), (-44, -28)), Crystal(Style.Gem), () => Fill(Slab(4, (-30, -94), (30, -94), (24, -46), (-24, -46)),
                    Hex(Style.Gem).Lighter(.5).Fade(.6)));
                Part(Smooth(Sharp(-56, -40), (0, -26), Sharp(56, -40), (34, -6), (-34, -6)), trim);
                break;
            case 4:
                Part(Oval(0, -66, 58, 54), trim);
                Sign(0, -68, 42);
                break;
            default:
                Sign(0, -74, 66);
                break;
        }
    }
}

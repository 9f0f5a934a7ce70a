/*
 * Paints a shield from one outline used at three sizes: full for the metal plate, .83 for the
 * coloured field and .915 for the rivets between them. All outlines are built around 0, 0, so
 * scaling keeps them concentric. Shield passes Field to Part as the detail of the inner shape, and
 * an Emblems object sharing the same figure, style and rank draws the device last, on top.
 */
namespace KestroGames.Content;

partial class Weapons
{
    public void Shield()
    {
        const int Sun = 1;
        var outline = Dice.Below("kind", 6) switch
        {
            0 => Oval(0, 0, 138),
            1 => Smooth(Sharp(-126, -130), (0, -152), Sharp(126, -130), (120, 10), (70, 104), Sharp(0, 168), (-70, 104), (-120, 10)),
            2 => Smooth((0, -164), (92, -120), (108, -30), Sharp(0, 176), (-108, -30), (-92, -120)),
            3 => Slab(18, (-108, -160), (108, -160), (100, 160), (-100, 160)),
            4 => Smooth(Sharp(-128, -120), Sharp(-60, -142), Sharp(0, -116), Sharp(60, -142), Sharp(128, -120), (104, 0), (118, 70), Sharp(0, 160), (-118, 70), (-104, 0)),
            _ => Polygon((0, -160), (112, -108), (128, 20), (62, 132), (0, 164), (-62, 132), (-128, 20), (-112, -108)),
        };
        Aura(0, 0, 230);
        // Painted before the plate, which covers its middle and leaves only what sticks out beyond
        // the edge.
        Ornament(0, -50, Rank == Rank.Legendary ? 1.9 : 2.2);
        Part(outline, Metal(IsSpecial ? Style.Trim : Style.Metal));
        Part(outline.Moved(0, 0, 0, .83), Hex(Style.Accent), Field, thickness: 170);
        // Halfway between .83 and 1. On the round shield the field ends at about 114.5, the plate
        // at 138, and the rivets sit at about 126.
        var rim = outline.Moved(0, 0, 0, .915);
        for (int i = 0; i < 8; i++)
        {
            // Eight even steps along the outline, from .02 to .895 of the way round.
            var (x, y, _) = rim.At(i / 8.0 + .02);
            Part(Oval(x, y, 7.5), Metal(Style.Trim), ink: 3, cast: .3);
        }
        // A special shield takes Sun at the larger size and skips the roll.
        new Emblems(Figure) { Style = Style, Rank = Rank }.Draw(IsSpecial ? Sun : Dice.Below("emblem", Emblems.Count), 0, -4, IsSpecial ? 78 : 62);
    }

    /// <summary>Halves, a slanting bar, quarters or stripes.</summary>
    void Field()
    {
        // The patterns reach 200 from the middle, further than any outline, so one set serves all
        // shapes.
        var dark = Hex(Style.Accent).Darker(.35);
        switch (Dice.Below("field", 4))
        {
            case 0:
                Fill(Polygon((0, -200), (200, -200), (200, 200), (0, 200)), dark);
                break;
            case 1:
                Fill(Polygon((-200, -60), (200, -140), (200, -50), (-200, 30)), Hex(0xEFE2C4));
                break;
            case 2:
                Fill(Polygon((0, -200), (200, -200), (200, 0), (0, 0)), dark);
                Fill(Polygon((-200, 0), (0, 0), (0, 200), (-200, 200)), dark);
                break;
            default:
                // Steps of 2 leave gaps as wide as the stripes: centres at -96, -32, 32 and 96,
                // each 32 across.
                for (int i = -3; i <= 3; i += 2) Fill(Polygon((i * 32 - 16, -200), (i * 32 + 16, -200), (i * 32 + 16, 200), (i * 32 - 16, 200)), dark);
                break;
        }
    }
}

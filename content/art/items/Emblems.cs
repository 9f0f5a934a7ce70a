/*
 * Draws one of sixteen small signs at a place and size of the caller's choosing. The public Draw
 * sets up position and scale, then calls the private one, which draws around the origin at a
 * radius of about 50. Metal, gems and trim take their colours from the item's style, while signs
 * such as the leaf and the flame bring their own.
 */
namespace KestroGames.Content;

/// <summary>Small signs that sit on buckles, pendants, rings, helmets and shields. Each fits a circle of the given radius.</summary>
sealed class Emblems(Figure figure) : ItemSketch(figure)
{
    /// <summary>
    /// Has to match the switch: cases 0 to 14 and the default make sixteen. A new case needs a
    /// higher count, or the remainder never reaches it.
    /// </summary>
    public const int Count = 16;

    /// <summary>
    /// A radius of 36 gives a scale of .72, so a point drawn at 50 ends up 36 from the centre.
    /// </summary>
    public void Draw(int kind, double x, double y, double radius) => At(x, y, 0, radius / 50, radius / 50, () => Draw(kind));

    void Draw(int kind)
    {
        var metal = Metal(Style.Trim);
        // Kinds beyond the last start over, so 16 is the star again and 17 the one with a jewel.
        // Kind 15 goes to the default, and so does a negative remainder.
        switch (kind % Count)
        {
            case 0:
                Part(Star(0, -2, 52, 5, .5), metal);
                break;
            case 1:
                Part(Star(0, 0, 54, 8, .62), metal);
                Jewel(0, 0, 21, Style.Gem);
                break;
            case 2:
                // The eyes and nose belong to the face's own detail, on top of its bone colour.
                Part(Smooth((0, -50), (34, -32), (40, 4), (20, 24), (18, 44), (-18, 44), (-20, 24), (-40, 4), (-34, -32)), Hex(0xF0E2C0), () =>
                {
                    foreach (int side in FarAndNear) Fill(Oval(side * 15, -4, 10, 12), Tone.Ink);
                    Fill(Polygon((-4, 20), (0, 9), (5, 20)), Tone.Ink);
                });
                break;
            case 3:
                // The four toes leave gaps around the pad, so their order does not matter.
                Part(Oval(0, 15, 29, 24), metal);
                foreach (var (x, y) in new[] { (-36, -12), (-14, -32), (14, -32), (36, -12) }) Part(Oval(x, y, 12, 14), metal);
                break;
            case 4:
                Part(Smooth(Sharp(0, 52), (-50, 0), (-40, -40), (0, -19), (40, -40), (50, 0)), Crystal(Style.Gem));
                break;
            case 5:
                // The disc taken away is smaller and moved up and to the right, which leaves a
                // crescent that is thickest at the lower left. The jewel sits in the hollow.
                Part(Oval(0, 0, 50) - Oval(18, -12, 38), metal);
                Jewel(16, -6, 13, Style.Gem);
                break;
            case 6:
                Part(Smooth(Sharp(0, 52), (-34, 14), (-26, -26), Sharp(4, -54), (32, -20), (30, 18)), Hex(0x7DAA44), () => Line(Hex(0x3F6A26), 5, (0, 44), (0, 0), (4, -44)));
                break;
            case 7:
                Part(Smooth((-30, 44), (-42, 4), Sharp(-30, -26), (-12, -8), Sharp(6, -56), (30, -14), Sharp(44, -22), (42, 22), (26, 46), (0, 52)), Hex(0xF06A20),
                    () => Fill(Smooth((-18, 50), (-16, 10), Sharp(4, -24), (20, 14), (18, 50)), Hex(0xFFC840)));
                break;
            case 8:
                Part(Polygon((-36, -26), (0, -48), (36, -26), (36, 22), (0, 48), (-36, 22)), Crystal(Style.Gem), () =>
                {
                    // Both facets meet at the centre. The upper left is lightened and the lower
                    // right darkened, so the stone seems lit from the upper left.
                    Fill(Polygon((-36, -26), (0, -48), (0, 0)), Hex(Style.Gem).Lighter(.5).Fade(.6));
                    Fill(Polygon((36, 22), (0, 48), (0, 0)), Hex(Style.Gem).Darker(.35).Fade(.6));
                });
                break;
            case 9:
                // Works from the outside in: rim, white, iris, pupil, glint. Each layer is smaller
                // and covers the one before, so the order cannot change.
                Part(Smooth(Sharp(-54, 0), (0, -38), Sharp(54, 0), (0, 38)), metal);
                Part(Oval(0, 0, 25), Hex(0xFFF8E6));
                Fill(Oval(-3, 0, 17), Hex(Style.Gem));
                Fill(Oval(-3, 0, 8), Hex(0x160C12));
                Fill(Oval(-9, -7, 5), SKColors.White);
                break;
            case 10:
                // One leaf is drawn pointing up and turned by 45, 135, 225 and 315 degrees, which
                // leaves the gaps upright and level.
                for (int i = 0; i < 4; i++)
                    At(0, 0, i * 90 + 45, 1, 1, () => Part(Smooth(Sharp(0, 4), (-26, -14), (-24, -44), (0, -36), (24, -44), (26, -14)), Hex(0x5FA03A),
                        () => Line(Hex(0x2E6A2A), 4, (0, 0), (0, -34))));
                break;
            case 11:
                Part(Smooth(Sharp(-46, 34), Sharp(-54, -26), (-26, 0), Sharp(0, -46), (26, 0), Sharp(54, -26), Sharp(46, 34), (0, 44)), metal);
                Jewel(0, 16, 11, Style.Gem);
                break;
            case 12:
                // Twelve corners of a cross. The bar runs from -14 to 12, slightly above the
                // middle, so the lower arm is 36 long and the upper 34.
                Part(Slab(5, (-12, -48), (12, -48), (12, -14), (46, -14), (46, 12), (12, 12), (12, 48), (-12, 48), (-12, 12), (-46, 12), (-46, -14), (-12, -14)), metal);
                break;
            case 13:
                Part(Smooth(Sharp(-52, -22), (-20, -30), (20, -24), (46, 0), (20, 24), (-20, 30), Sharp(-52, 22), (-34, 0)), metal,
                    () => Line(Hex(Style.Trim).Darker(.5), 5, (10, -22), (2, 0), (10, 22)));
                Fill(Oval(26, -6, 5), Tone.Ink);
                break;
            case 14:
                Part(Smooth(Sharp(-30, -40), Sharp(30, -40), (32, 0), (22, 46), (-22, 46), (-32, 0)), Hex(0xA06A3A), () => Line(Hex(Style.Trim), 9, (-40, 10), (0, 16), (40, 10)));
                // The foam follows the mug, because it has to spill over the rim at -40.
                Part(Scallops(Oval(0, -40, 36, 13), 22, 5), Hex(0xFFF8E8));
                break;
            default:
                // The two sharp points at 22 to each side are the ears. The eyes go on afterwards
                // in the gem's colour.
                Part(Smooth((-34, 10), (-50, -22), Sharp(-22, -44), (-24, -18), (0, -26), (24, -18), Sharp(22, -44), (50, -22), (34, 10), (0, 52)), metal);
                foreach (int side in FarAndNear) Fill(Oval(side * 13, 0, 6), Hex(Style.Gem));
                break;
        }
    }
}

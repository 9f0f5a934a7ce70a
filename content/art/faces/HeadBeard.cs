/*
 * Draws a man's facial hair in the style that face.Beard selects. Beard holds the three building
 * blocks as local functions: Full for a beard around the chin, Moustache for the upper lip, and
 * Strokes for the strands that Full and the small chin beard show as their pattern. The switch
 * combines them, drawing a moustache after the full beard so that it lies on top. Sizes follow the
 * mouth, cheek, jaw and chin of the head's measures, so that one style fits heads of different
 * shapes.
 */
namespace KestroGames.Content;

/// <summary>Beards, moustaches and stubble.</summary>
sealed class HeadBeard(Figure figure, HeadMeasures measures) : HeadPart(figure, measures)
{
    public void Beard()
    {
        if (woman) return;
        // The upper lip lies above the mouth, as y grows downwards.
        double lipY = mouthY - 22;
        Material beard = hairColour;
        void Strokes(int count, double y1, double spread)
        {
            for (int i = 0; i < count; i++)
            {
                // Centres the strands around the mouth: two get offsets -.5 and .5, three get -1,
                // 0 and 1. The factors 1.3, 1.1 and .6 below draw them together towards the tip.
                double offset = (i - (count - 1) / 2.0);
                Line(hairColour.Darker(.42).Fade(.65), 4, (mouthX + offset * spread * 1.3, mouthY + 34), (mouthX + offset * spread * 1.1, (mouthY + 40 + y1) / 2),
                    (mouthX + offset * spread * .6, y1 - 12));
            }
        }
        // Each side is one half that starts near the middle of the lip. The tip lies at lipY +
        // height - curl, so a curl greater than the height lifts it above the lip and a negative
        // one lets it droop.
        void Moustache(double width, double height, double curl)
        {
            foreach (int side in FarAndNear)
                Part(Smooth((mouthX, lipY - 3), (mouthX + side * width * .4, lipY - 8), (mouthX + side * width * .8, lipY + height * .5),
                    Sharp(mouthX + side * width, lipY + height - curl), (mouthX + side * width * .55, lipY + height * 1.05), (mouthX + side * 2, lipY + height * .7)),
                    beard, () => Line(hairColour.Darker(.4).Fade(.7), 3.5, (mouthX + side * 8, lipY + 4),
                    (mouthX + side * width * .5, lipY + height * .55), (mouthX + side * width * .85, lipY + height * .8)), ink: 4, cast: .5);
        }
        void Full(double len, double wd, int tips)
        {
            // The outline starts at the left cheek, dips below the mouth to keep it free, climbs
            // to the right cheek and goes down to the right jaw. The tips have to follow from
            // right to left, or the outline would cross itself.
            var outline = new List<Knot> { Sharp(-cheek + 1, 8), (-cheek * .8, mouthY - 26), (mouthX - mouthWidth * .66, mouthY - 20),
                (mouthX - mouthWidth * .5, mouthY + 12), (mouthX, mouthY + 20), (mouthX + mouthWidth * .5, mouthY + 12),
                (mouthX + mouthWidth * .66, mouthY - 20), (cheek * .8, mouthY - 26), Sharp(cheek - 1, 8), (cheek + 4, mouthY - 10),
                (jaw + wd, chinY * .9) };
            for (int i = 0; i < tips; i++)
            {
                // Spreads the tips evenly from right to left within -1 to 1: three lie at .67, 0
                // and -.67, a single one at 0.
                double place = 1 - 2 * (i + .5) / tips;
                // The square makes outer tips shorter: with len 34 and three tips, the middle one
                // hangs 34 below the chin and the others about 26.
                outline.Add(Sharp((jaw + wd) * place * .92 + mouthX * .5, chinY + len * (1 - .55 * place * place)));
                if (i < tips - 1)
                {
                    // A notch lies halfway between two tips and 22 higher than the curve there;
                    // the last tip has none after it.
                    double t2 = 1 - 2 * (i + 1.0) / tips;
                    outline.Add(((jaw + wd) * t2 * .9 + mouthX * .5, chinY + len * (1 - .55 * t2 * t2) - 22));
                }
            }
            // Closes the outline up the left side, mirroring the points of the right.
            outline.Add((-jaw - wd, chinY * .9));
            outline.Add((-cheek - 4, mouthY - 10));
            Part(Smooth(outline.ToArray()), beard, () => Strokes(tips * 2 - 1, chinY + len, (jaw + wd) * 1.6 / (tips * 2)), thickness: 90);
        }
        switch (face.Beard)
        {
            case 0:
                break;
            case 1:
                Part(Smooth((mouthX - 20, mouthY + 20), (mouthX, mouthY + 17), (mouthX + 20, mouthY + 20), (mouthX + 16, chinY + 8),
                    Sharp(mouthX - 4, chinY + 38), (mouthX - 16, chinY + 8)), beard, () => Strokes(2, chinY + 30, 12));
                break;
            case 2:
                Moustache(58, 22, 14);
                break;
            case 3:
                Clip(head, () =>
                {
                    // Stubble is up to 90 short strokes. Those that fall on the mouth or on the
                    // middle of the face above it are dropped and not rolled again. Both
                    // coordinates are rolled before the tests, so the number of rolls stays the
                    // same for any face.
                    for (int i = 0; i < 90; i++)
                    {
                        double x = Dice.Swing(cheek);
                        double y = mouthY + Dice.Swing(46);
                        if (Math.Abs(x - mouthX) < mouthWidth * .55 && Math.Abs(y - mouthY) < 13)
                            continue;
                        if (y < mouthY - 8 && Math.Abs(x) < cheek * .6)
                            continue;
                        Line(hairColour.Darker(.2).Fade(.6), 3, (x, y), (x + 1, y + 6));
                    }
                });
                break;
            case 4:
                // Two separate pieces that run down along the cheeks and leave the chin bare.
                foreach (int side in NearAndFar)
                    Part(Tufts(Smooth(Sharp(side * (cheek + 4), -26), (side * (cheek * .86), 0), (side * cheek * .76, mouthY - 14),
                        (side * jaw * .84, mouthY + 16), (side * (jaw + 12), chinY * .74), (side * (cheek + 12), 20)), 24, 13, .9), beard);
                break;
            case 5:
                Full(34, 8, 3);
                Moustache(54, 20, 4);
                break;
            case 6:
                Full(88, 4, 1);
                Moustache(62, 24, 10);
                break;
            case 7:
                Full(72, 16, 4);
                Moustache(66, 26, -6);
                break;
            case 8:
                Full(26, 4, 3);
                foreach (int side in NearAndFar)
                {
                    // Links of a braid from the lowest up, so that each overlaps the one below.
                    // They shrink from 17 to 12.5 on the way down, and the gold cap goes over the
                    // last.
                    for (int i = 3; i >= 0; i--)
                        Part(Oval(mouthX * .4 + side * (26 + i * 3), chinY + 32 + i * 22, 17 - i * 1.5, 15, side * 15), beard, ink: 4, cast: .5);
                    Part(Oval(mouthX * .4 + side * 38, chinY + 122, 10, 8), Metal(Gold), ink: 3, cast: .4);
                }
                Moustache(60, 24, 6);
                break;
            default:
                // Limits the width by the jaw so that the tips don't stick out far from a narrow
                // face. The curl of 30 against a height of 18 turns them up to 12 above lipY.
                Moustache(Math.Min(84, jaw + 8), 18, 30);
                Part(Smooth((mouthX - 10, mouthY + 22), (mouthX + 10, mouthY + 22), Sharp(mouthX, mouthY + 46)), beard, ink: 4, cast: .4);
                break;
        }
    }
}

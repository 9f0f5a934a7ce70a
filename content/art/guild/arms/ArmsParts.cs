/*
 * Draws the parts of a coat of arms around a shield centred on (0, 0): the shield and its colour
 * mask, a banner and an order below, a helmet above and an emblem on the field. Most methods take
 * a number counted from 1 and use remainders to choose shape, metal, colour or arrangement, so
 * high numbers repeat earlier choices. Shield and Mask must get the same number, as both take
 * their contour from Outline and the mask has to fit the shield.
 */
namespace KestroGames.Content;

/// <summary>Shields with their colour areas, and what hangs on, under and above them.</summary>
sealed class ArmsParts(Figure figure) : ItemSketch(figure)
{
    /// <summary>
    /// These must match the cases in Outline and Divide, where the last case is the default one.
    /// </summary>
    const int Outlines = 7, Partitions = 9;

    /// <summary>Channels of the mask that take the two colours of the field.</summary>
    static readonly SKColor FirstField = new(0, 255, 0), SecondField = new(0, 0, 255);

    /// <summary>
    /// Order picks from these with a fixed remainder of 5, so the list must not become shorter.
    /// </summary>
    static readonly uint[] Metals = [0xF0C042, 0xB4BEC6, 0xC8844A, 0x7A7488, 0x6FA89C];

    /// <summary>
    /// Number 8 gives the same contour as 1. The "is var" test always succeeds and only names the
    /// result, so that it can be scaled about the centre when size is not 1.
    /// </summary>
    Shape Outline(int number, double size) => ((number - 1) % Outlines) switch
    {
        0 => Smooth(Sharp(-126, -130), (0, -152), Sharp(126, -130), (120, 10), (70, 104), Sharp(0, 168), (-70, 104), (-120, 10)),
        1 => Oval(0, 0, 140, 152),
        2 => Smooth((0, -164), (98, -120), (114, -30), Sharp(0, 176), (-114, -30), (-98, -120)),
        3 => Slab(18, (-118, -150), (118, -150), (110, 156), (-110, 156)),
        4 => Smooth(Sharp(-128, -120), Sharp(-60, -142), Sharp(0, -116), Sharp(60, -142), Sharp(128, -120), (104, 0), (118, 70), Sharp(0, 160), (-118, 70), (-104, 0)),
        5 => Polygon((0, -160), (118, -108), (134, 20), (66, 132), (0, 164), (-66, 132), (-134, 20), (-118, -108)),
        _ => Smooth(Sharp(-120, -146), Sharp(120, -146), (128, 20), (84, 120), (0, 150), (-84, 120), (-128, 20)),
    } is var shape && size != 1 ? shape.Moved(0, 0, 0, size) : shape;

    public void Shield(int number)
    {
        uint metal = Metals[number % Metals.Length];
        Part(Outline(number, 1.12), Metal(metal));
        // The face at .96 leaves a rim up to 1.12, and the rivets at 1.04 sit in the middle of
        // that rim.
        Part(Outline(number, .96), Hex(0xD8D0C0), thickness: 170);
        for (int i = 0; i < 8; i++)
        {
            var (x, y, _) = Outline(number, 1.04).At(i / 8.0 + .02);
            Part(Oval(x, y, 8), Metal(metal), ink: 3, cast: .3);
        }
    }

    public void Mask(int number)
    {
        // The mask needs the exact contour. The setting stays at 0 for whatever is drawn on this
        // figure afterwards.
        Figure.Wobble = 0;
        var field = Outline(number, .93);
        Fill(field, FirstField);
        // As 4 and 9 have no common factor, numbers 1 to 9 reach all the partitions, in the order
        // 0, 4, 8, 3, 7, 2, 6, 1, 5. Together with seven outlines that makes 63 different fields.
        Clip(field, () => Divide((number - 1) * 4 % Partitions));
        Clip(field, () =>
        {
            // Translucent black lowers the green or blue without adding to another channel, so the
            // mask carries the shading too: .24 turns 255 into about 194.
            Uncovered(field, -26, -30, SKColors.Black.Fade(.24));
            Uncovered(field, -9, -11, SKColors.Black.Fade(.2));
        });
    }

    /// <summary>
    /// Paints only the second colour, over a field already filled with the first. The polygons
    /// reach well beyond the shield and rely on the caller's clip.
    /// </summary>
    void Divide(int partition)
    {
        void Second(params ReadOnlySpan<Knot> corners) => Fill(Polygon(corners), SecondField);
        switch (partition)
        {
            case 0: Second((0, -200), (200, -200), (200, 200), (0, 200)); break;
            case 1: Second((-200, -60), (200, -140), (200, -20), (-200, 60)); break;
            case 2:
                Second((0, -200), (200, -200), (200, 0), (0, 0));
                Second((-200, 0), (0, 0), (0, 200), (-200, 200));
                break;
            case 3:
                // The steps of 2 leave every other stripe in the first colour: -1 covers -54 to
                // -18 and 1 covers 18 to 54, so the middle stripe stays free.
                for (int i = -3; i < 4; i += 2) Second((i * 36 - 18, -200), (i * 36 + 18, -200), (i * 36 + 18, 200), (i * 36 - 18, 200));
                break;
            case 4: Second((-200, -200), (200, -200), (200, -30), (-200, -30)); break;
            case 5: Second((-200, 200), (0, -40), (200, 200)); break;
            case 6:
                for (int i = -3; i < 4; i += 2) Second((-200, i * 40 - 20), (200, i * 40 - 20), (200, i * 40 + 20), (-200, i * 40 + 20));
                break;
            case 7:
                for (int i = 0; i < 4; i++) Second((0, 0), (260 * Cos(i * 90), 260 * Sin(i * 90)), (260 * Cos(i * 90 + 45), 260 * Sin(i * 90 + 45)));
                break;
            default: Fill(Oval(0, 0, 78), SecondField); break;
        }
    }

    public void Banner(int number)
    {
        var cloth = Hex(new uint[] { 0xB5432F, 0x2F62A0, 0x4F8F3C, 0x7A4AA0, 0xE8D8B0, 0x3A3E48 }[number % 6]);
        // Numbers 7 to 12 repeat the six colours, but their middle bends upwards instead of down.
        double sag = number <= 6 ? 12 : -10;
        // The tails come first so that the cloth covers their inner ends. A middle point at 284
        // cuts a notch into the end; at 310 the end is almost straight.
        foreach (int side in FarAndNear)
            Part(Polygon((side * 200, 176), (side * 308, 156), (side * (number % 3 == 0 ? 310 : 284), 206), (side * 308, 256), (side * 200, 270)),
                cloth.Darker(.2));
        Part(Smooth(Sharp(-264, 180), (0, 180 + sag), Sharp(264, 180), Sharp(264, 300), (0, 300 + sag), Sharp(-264, 300)), cloth, () =>
        {
            Line(Gold, 6, (-260, 188), (0, 188 + sag), (260, 188));
            Line(Gold, 6, (-260, 292), (0, 292 + sag), (260, 292));
        });
    }

    public void Helmet() => At(0, -222, 0, .72, .72, () => new Helmets(Figure) { Style = ItemStyle.Common[Dice.Below("material", 5)] }.Draw(ItemLine.Warrior));

    public void Order(int number)
    {
        var ribbon = Hex(ItemStyle.Common[number % 5].Accent);
        foreach (int side in FarAndNear) Part(Tube((side * 96, 120, 10), (side * 70, 196, 11), (0, 300, 11)), ribbon, () => Line(Hex(0xF8F0DC), 5, (side * 96, 120),
            (side * 70, 196), (0, 300)));
        var metal = Metal(Metals[number % 5]);
        if (number % 3 == 0) Part(Oval(0, 344, 42), metal);
        else if (number % 3 == 1) Part(Star(0, 344, 52, 8, .7), metal);
        else Part(Polygon((0, 292), (50, 344), (0, 396), (-50, 344)), metal);
        // The offset of 2 means the emblem never takes its style from the same entry as the
        // ribbon.
        new Emblems(Figure) { Style = ItemStyle.Common[(number + 2) % 5] }.Draw(number - 1, 0, 344, 26);
    }

    /// <summary>Small signs, items and animals' heads; four arrangements of each.</summary>
    public void Emblem(int number)
    {
        // Numbers 1 to 17 show each kind once and large, and the next groups of 17 use the other
        // arrangements. Number 20 gives kind 2 in a group of three.
        int kind = (number - 1) % 17;
        (double X, double Y, double Size)[] places = ((number - 1) / 17) switch
        {
            0 => [(0, -4, 86)],
            1 => [(-46, -44, 42), (46, -44, 42), (0, 46, 42)],
            2 => [(0, -62, 40), (0, 48, 56)],
            _ => [(-52, 0, 48), (52, 0, 48)],
        };
        foreach (var (x, y, size) in places)
        {
            // The last kind is a sword from Weapons, not one of the Emblems. It is turned by 35
            // degrees, and a size of 86 scales it to about .45.
            if (kind == 16) At(x, y + size * .3, 35, size / 190, size / 190, new Weapons(Figure) { Own = new Dice("arms", ("shape", 0, Weapons.Swords)) }.Sword);
            else new Emblems(Figure) { Style = new ItemStyle(0xE8E8E8, 0xF4F4F4, 0xD0D0D0, 0x909090, 0xFFFFFF) }.Draw(kind, x, y, size);
        }
    }
}

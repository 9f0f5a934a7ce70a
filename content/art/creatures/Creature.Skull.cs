/*
 * Draws a skull around the origin, looking to the left, with its jaw hanging open. The jaw goes
 * down first, so that the cranium covers its upper edge; the sockets and the nose hole then go on
 * top. Dice choose the glow and the jaw's opening, the mood tilts the brows, and kind decides
 * whether the sockets hold eyes or lights.
 */
namespace KestroGames.Content;

partial class Creature
{
    /// <param name="kind">Every third has eyes; the others only lights.</param>
    public void Skull(double radius, Mood mood, Material bone, int kind)
    {
        var light = Dice.Pick("ge", Hex(0x60E0F0), Hex(0x90F050), Hex(0xF08030), Hex(0xE050C0));
        Jaw(radius, Dice.Between("jaw", .14, .42) * radius, bone);
        var colour = bone.Colour;
        Part(Smooth((0, -radius * 1.05), (radius * .74, -radius * .82), (radius * 1.02, -radius * .2), (radius * .8, radius * .3), (radius * .5, radius * .42),
            Sharp(radius * .44, radius * .72),
            Sharp(-radius * .56, radius * .74), (-radius * .62, radius * .4), (-radius * .94, radius * .24), (-radius, -radius * .24), (-radius * .76, -radius * .82)), bone, () =>
        {
            for (int tooth = 0; tooth < 5; tooth++) Line(colour.Darker(.55), 4, (-radius * .36 + tooth * radius * .16, radius * .46),
                (-radius * .37 + tooth * radius * .165, radius * .74));
            Line(colour.Darker(.5), 5, (radius * .3, -radius), (radius * .42, -radius * .72), (radius * .32, -radius * .6), (radius * .46, -radius * .42));
        });
        // Side 1 gives a socket at .3 of the radius with size .27, side -1 one at -.5 with size
        // .31, so the pair sits left of the middle, the way the skull looks. Kinds 2, 5 and 8 have
        // eyes.
        foreach (int side in FarAndNear) Socket(-radius * .1 + side * radius * .4, -radius * .06, radius * (side > 0 ? .27 : .31), side, mood, colour, light,
            hasEye: kind % 3 == 2);
        Fill(Smooth(Sharp(-radius * .14, radius * .4), (-radius * .16, radius * .22), Sharp(-radius * .06, radius * .14), (radius * .06, radius * .24),
            Sharp(radius * .03, radius * .4), (-radius * .05, radius * .34)), Hex(0x1E0E16));
    }

    /// <summary>
    /// The opening is a length, already multiplied by the radius. With radius 100 and opening 40
    /// the dark of the mouth ends at 94 and the lower teeth run from 90.8 to 122, so they overlap
    /// its edge and sink with the chin.
    /// </summary>
    void Jaw(double radius, double opening, Material bone) =>
        Part(Smooth((-radius * .55, radius * .42), (radius * .42, radius * .42), (radius * .46, radius * .8 + opening), (radius * .2, radius + opening),
            (-radius * .36, radius + opening), (-radius * .58, radius * .8 + opening)), bone.Darker(.08), () =>
        {
            Fill(Slab(4, (-radius * .46, radius * .3), (radius * .34, radius * .3), (radius * .34, radius * .66 + opening * .7),
                (-radius * .46, radius * .66 + opening * .7)), Hex(0x2A1218));
            for (int tooth = 0; tooth < 5; tooth++)
            {
                double left = -radius * .42 + tooth * radius * .155;
                double right = left + radius * .12;
                double top = radius * .66 + opening * .62;
                double bottom = radius * .86 + opening * .9;
                Fill(Slab(3, (left, top), (right, top), (right, bottom), (left, bottom)), bone.Colour.Lighter(.3));
            }
        });

    void Socket(double x, double y, double radius, int side, Mood mood, SKColor bone, SKColor light, bool hasEye)
    {
        var socket = Smooth((x - radius, y - radius * .2), (x - radius * .2, y - radius * 1.05), (x + radius, y - radius * .4), (x + radius * .85, y + radius * .8),
            (x - radius * .6, y + radius * .95));
        Fill(socket, Hex(0x1E0E16));
        Clip(socket, () =>
        {
            Uncovered(socket, -3, -5, bone.Darker(.3).Fade(.7));
            if (hasEye)
            {
                Eye(x, y, radius * .82, mood, side, light, bone);
                // Leaves the clipped drawing only; the brow below is still drawn.
                return;
            }
            Glow(x - radius * .15, y + radius * .05, radius * 1.1, light.Fade(.8));
            Fill(Oval(x - radius * .15, y + radius * .05, radius * .38), light);
            Fill(Oval(x - radius * .2, y, radius * .2), SKColors.White);
        });
        // For a slant of 20 and side 1 the turn is -20: the left end sinks to y - .71 radius and
        // the right one rises to y - 1.49 radius, so the brow falls toward the nose. It lies above
        // the socket, where the clip would cut it off.
        double turn = mood.Slant * -side, reach = radius * 1.15;
        Line(InkWidth * 2, (x - reach * Cos(turn), y - radius * 1.1 - reach * Sin(turn)), (x, y - radius * 1.22), (x + reach * Cos(turn), y - radius * 1.1 + reach * Sin(turn)));
    }
}

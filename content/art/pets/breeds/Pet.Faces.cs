/*
 * Builds the face that every kind of body shares, and keeps its place for whatever is drawn on it
 * afterwards. Head paints the skull and hands over to Face, which stores position and size in the
 * face field, then draws eyes, cheeks and the given mouth through OnFace. Mouths are therefore
 * written for a head of radius 100, whatever the real size. Ears use the same scale, but start
 * from their own root.
 */
namespace KestroGames.Content;

// Eyes, mouths and ears.
partial class Pet
{
    /// <summary>
    /// Indexed by the element's number, as Cloths is, so a new element needs an entry in both or
    /// the lookup throws.
    /// </summary>
    static readonly uint[] EyeColours = [0xE0A0FF, 0xE09020, 0x5A8A2A, 0xC83A1E, 0x2070C0];

    /// <summary>Where the eyes are, and how large the head is.</summary>
    (double X, double Y, double Radius) face;

    /// <summary>Draws in the face's own measures: a head of radius 100 with the eyes at the origin.</summary>
    void OnFace(Action draw) => Resized(face.X, face.Y, 0, face.Radius / 100, draw);

    void Head(double x, double y, double radius, Action mouth)
    {
        Belly(Oval(x, y, radius * 1.08, radius * .95), x - radius * .1, y + radius * .66, radius * .6, radius * .44);
        // The face sits a little below the skull's middle. For the snail's Head(-124, -210, 96)
        // the eyes are centred at about (-133.6, -206.2).
        Face(x, y + radius * .04, radius, mouth);
    }

    void Face(double x, double y, double radius, Action mouth)
    {
        // Has to be set before OnFace, which reads it. Each call replaces the last face, so props
        // go to the head drawn most recently.
        face = (x - radius * .1, y, radius);
        OnFace(() =>
        {
            foreach (int side in FarAndNear)
            {
                // The right eye is smaller, which together with the shift to the left makes the
                // head look slightly turned.
                PetEye(side * 44, 0, side > 0 ? 25 : 28, side);
                Glow(side * 70, 34, 20, Hex(0xF06070).Fade(.5));
            }
            mouth();
        });
    }

    /// <summary>
    /// Works in whatever measures are in force, so a body can also add eyes of its own. The outline
    /// is stroked first and half covered by the eye; iris and pupil are clipped to it, and the
    /// highlights lie on top. Side only decides which way the lashes point.
    /// </summary>
    void PetEye(double x, double y, double radius, int side)
    {
        var glow = Hex(EyeColours[(int)element]);
        var eye = Oval(x, y, radius * .88, radius * 1.06);
        Stroke(eye, InkWidth * 1.3, Tone.Ink);
        GradientDown(eye, Hex(0x1A1020), glow.Darker(.3));
        Clip(eye, () =>
        {
            Fill(Oval(x, y + radius * .62, radius * .7, radius * .5), glow.Fade(.95));
            Fill(Oval(x, y + radius * .8, radius * .46, radius * .28), glow.Lighter(.6));
            Fill(Oval(x, y - radius * .06, radius * .42, radius * .52), Hex(0x140A14));
        });
        Fill(Oval(x - radius * .3, y - radius * .42, radius * .34, radius * .36), SKColors.White);
        Fill(Oval(x + radius * .34, y + radius * .4, radius * .15), SKColors.White.Fade(.9));
        Fill(Oval(x - radius * .02, y + radius * .62, radius * .08), SKColors.White.Fade(.8));
        // Light pets get two lashes on the outer side of each eye, the upper one longer.
        if (element == Element.Light)
            for (int i = 0; i < 2; i++)
                Line(InkWidth * .9, (x + side * radius * .7, y - radius * (.62 - i * .3)), (x + side * radius * 1.25, y - radius * (.9 - i * .36)));
    }

    void Smile() => Line(InkWidth * 1.1, (-22, 36), (0, 50), (22, 36));

    void Grin() => Mouth(0, 36, 50, 28, 5, "none");

    void Fangs() => Mouth(0, 38, 64, 30, 6, "two");

    void Pout() => Part(Oval(0, 46, 11, 14), Hex(0x6A2030), cast: 0);

    void Muzzle()
    {
        Part(Smooth((-11, 24), (11, 24), (0, 37)), Hex(0x8A3A4A), ink: InkWidth * .7, cast: 0);
        Line(InkWidth, (-20, 44), (-10, 51), (0, 38), (10, 51), (20, 44));
    }

    void BuckTeeth()
    {
        // The teeth come first, so that the lip line of Muzzle runs over their upper edge.
        Part(Slab(4, (-13, 44), (13, 44), (12, 72), (-12, 72)), Ivory, () => Line(3, (0, 44), (0, 72)), InkWidth * .7, cast: 0);
        Muzzle();
    }

    void Whiskers()
    {
        Muzzle();
        Both(0, 0, () =>
        {
            Line(InkWidth * .7, (52, 40), (84, 32), (116, 32));
            Line(InkWidth * .7, (52, 50), (82, 52), (110, 62));
        });
    }

    void Beak() => Part(Smooth(Sharp(-22, 28), (0, 16), Sharp(22, 28), Sharp(-2, 62)), Horn, ink: InkWidth * .9);

    void Snout() => Part(Oval(-4, 46, 40, 29), Rose, () => Spots(Hex(0x8A3A4A), (-19, 46, 8), (10, 46, 8)));

    /// <summary>Both ears of a head; an ear is drawn as the right one of a head of radius 100, from its root.</summary>
    void Ears(double x, double y, double radius, Action ear) => Resized(x, y, 0, radius / 100, () => Both(0, 0, () => At(58, -66, ear)));

    void Lined(Shape ear) => Part(ear, Fur, () => Fill(ear.Moved(0, 0, 0, .6), Pale.Mix(Rose, .6)));

    void PointedEar() => Lined(Smooth(Sharp(-38, 10), (-12, -40), Sharp(34, -82), (46, -30), Sharp(40, 36)));

    void RoundEar() => Lined(Oval(18, -16, 34));

    void DishEar() => Lined(Oval(50, -30, 70));

    void LongEar() => Lined(Oval(2, -80, 30, 104, 12));

    void SideEar() => Lined(Oval(70, 44, 54, 24, 18));

    void FloppyEar() => Part(Smooth(Sharp(-10, -16), (44, -26), (92, 40), (96, 130), (56, 136), (34, 50)), Dark);
}

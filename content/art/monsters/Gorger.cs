/*
 * Paints a round, horned creature whose body is also its face. One radius, rolled in the
 * constructor, scales the ball and the places where limbs, horns and features attach, so the
 * figure keeps its proportions at different sizes. Draw puts wings and tail down first, then
 * limbs, then horns, and the face last, because the ball has to cover the roots of all the others.
 */
namespace KestroGames.Content;

/// <summary>A horned ball that is mostly mouth.</summary>
sealed class Gorger : Monster
{
    readonly SKColor colour, iris, horns;
    readonly Material skin;
    readonly double radius;

    public Gorger(Figure figure) : base(figure)
    {
        colour = Dice.Pick("colour", Hex(0xC8402E), Hex(0x9A3A6A), Hex(0xE0742E), Hex(0x5A4A9A), Hex(0x4A8A6A));
        skin = colour;
        iris = Dice.Pick("iris", Hex(0xF0C030), Hex(0xF0F0A0), Hex(0x60E0C0));
        radius = Dice.Between("r", 190, 240);
        horns = Dice.Pick("horns", Hex(0xF0E2C0), Hex(0x4A3A3E));
    }

    public override void Draw()
    {
        Behind();
        Arms();
        Horns();
        Face();
    }

    void Behind()
    {
        // The sign of side mirrors the wing through the horizontal scale: side 1 gives 1, and side
        // -1 gives -.9, flipped and a tenth narrower.
        foreach (int side in FarAndNear)
            At(side * radius * .6, -radius * 1.5, 0, side * (side > 0 ? 1 : .9), 1, () => BatWing(Dice.Between("wg", 170, 260), skin.Darker(.25)));
        Part(Tube((radius * .6, -90, 22), (radius * 1.3, -50, 17), (radius * 1.6, -150, 12), (radius * 1.45, -230, 9)), skin);
        // Centred on the tail's last point, (radius * 1.45, -230), and painted after it, so the
        // tip hides the tail's blunt end. Both must move together.
        Part(Smooth(Sharp(radius * 1.45, -300), (radius * 1.45 + 34, -230), (radius * 1.45, -214), (radius * 1.45 - 36, -230)), skin.Darker(.3));
    }

    void Arms()
    {
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * radius * .44, -100, 36), (side * radius * .5, -34, 30)), skin.Darker(.1));
            Foot(side * radius * .5 + 8, 0, 42, skin.Darker(.1));
        }
        Part(Tube((radius * .8, -radius * 1.1, 34), (radius * 1.3, -radius * .8, 30), (radius * 1.36, -radius * .5, 26)), skin.Darker(.06));
        Paw(radius * 1.36, -radius * .44, 34, 170, skin);
        Part(Tube((-radius * .8, -radius * 1.1, 34), (-radius * 1.34, -radius * .9, 30), (-radius * 1.46, -radius * 1.3, 26)), skin.Darker(.04));
        // The weapon goes down before the fist so that the hand closes over its shaft. Without a
        // weapon an open paw takes nearly the same spot at the wrist.
        if (Dice.Chance("armed", .5))
        {
            At(-radius * 1.48, -radius * 1.38, -14, 1, 1, () =>
            {
                if (Dice.Chance("width"))
                    Weapons.Axe();
                else
                    Weapons.Mace();
            });
            Fist(-radius * 1.47, -radius * 1.36, 38, -10, skin);
        }
        else
            Paw(-radius * 1.48, -radius * 1.38, 36, -12, skin);
    }

    void Horns()
    {
        int kind = Dice.Below("horn kind", 3);
        // Three horn shapes, each rooted inside the ball. With radius 200 the first shape starts
        // at (100, -360), where the ball's edge is near y = -392, so the face painted later hides
        // the join.
        foreach (int side in FarAndNear)
            Part(kind == 0 ? Tube((side * radius * .5, -radius * 1.8, 34), (side * radius * .94, -radius * 2.0, 30),
                (side * radius * 1.1, -radius * 2.4, 16), (side * radius * .94, -radius * 2.7, 1)) : kind == 1
                ? Tube((side * radius * .5, -radius * 1.76, 36), (side * radius * 1.0, -radius * 2.1, 32), (side * radius * 1.3, -radius * 1.8, 22),
                (side * radius * 1.16, -radius * 1.54, 2)) : Tube((side * radius * .36, -radius * 1.9, 28), (side * radius * .46, -radius * 2.3, 20),
                (side * radius * .4, -radius * 2.7, 1)), horns, () =>
            {
                for (int i = 0; i < 5; i++)
                    Line(Hex(0x3A2A2A).Fade(.6), 6, (side * radius * (.4 + i * .14), -radius * (1.7 + i * .16)),
                        (side * radius * (.8 + i * .14), -radius * (1.9 + i * .1)));
            }, thickness: 54);
    }

    void Face()
    {
        Part(Oval(0, -radius * 1.06 - 10, radius, radius * .98), skin, () =>
        {
            for (int i = 0; i < 14; i++)
            {
                // The angle is in degrees, and y grows downwards, so 0 points right and 90 points
                // down. The range keeps the spots on the right and lower rim, away from the eyes
                // and mouth: 0 lands at (.8 radius, -radius) and 90 at (0, -.2 radius).
                double angle = Dice.Between(-30, 100);
                Fill(Oval(radius * .8 * Cos(angle), -radius + radius * .8 * Sin(angle), Dice.Between(6, 17)), colour.Darker(.32).Fade(.7));
            }
        });
        if (Dice.Chance("one", .4))
            Eye(-14, -radius * 1.46, 58, Mood, -1, iris, colour, .94, "slit");
        else
        {
            Eye(56, -radius * 1.42, 42, Mood, 1, iris, colour, 1, "slit");
            Eye(-84, -radius * 1.41, 50, Mood, -1, iris, colour, 1, "slit");
        }
        // Sized from the radius: 200 gives a mouth 324 wide and between 100 and 160 high.
        Mouth(-14, -radius * 1.02, radius * 1.62, radius * Dice.Between("mouth", .5, .8), radius * .14, Dice.Pick("teeth", "both", "fang", "saw"));
        if (Dice.Chance("ring", .4))
        {
            // The same oval is stroked twice. The gold line, 7 wide, lies over ink 14 wide and
            // leaves a rim of 3.5 on either side.
            Stroke(Oval(-14, -radius * 1.12, 17, 19), 14, Tone.Ink);
            Stroke(Oval(-14, -radius * 1.12, 17, 19), 7, Gold);
        }
    }
}

/*
 * Draws a huge skull walking on two legs, with a weapon by one fist. The constructor rolls the
 * bone colour and the radius, and both drawing steps build on them so that arms and head grow
 * together. Draw paints the limbs first and the skull over them. The ground is y 0 and up is
 * negative.
 */
namespace KestroGames.Content;

/// <summary>A skull as large as a door, on feet.</summary>
sealed class BigSkull : Monster
{
    readonly SKColor bone;
    readonly Material material;
    readonly double radius;

    public BigSkull(Figure figure) : base(figure)
    {
        bone = Dice.Pick("b", Hex(0xF0E4C4), Hex(0xDCD8D0), Hex(0xE8D0A0), Hex(0xC8D8B0));
        material = bone;
        radius = Dice.Between("r", 190, 230);
    }

    public override void Draw()
    {
        Limbs();
        Head();
    }

    void Limbs()
    {
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 66, -120, 17), (side * 76, -30, 15)), material.Darker(.08));
            if (Dice.Chance("bt"))
                Boot(side * 78, 0, 38, Hex(Style.Wrap), Style.Trim);
            else
                Foot(side * 78, 0, 34, material, 3, false);
            // Only the shoulder scales with the radius; elbow and hand keep fixed distances. At
            // radius 200 they lie at 160, 260 and 290, so the fists and weapon below, at about
            // radius + 90, must move with this line.
            Part(Tube((side * radius * .8, -300, 16), (side * (radius + 60), -250, 14), (side * (radius + 90), -340, 13)), material.Darker(.06));
        }
        At(-radius - 92, -360, -14, 1, 1, () =>
        {
            if (Dice.Chance("width"))
                Weapons.Sword();
            else
                Weapons.Mace();
        });
        Fist(-radius - 90, -352, 32, -10, bone);
        Fist(radius + 92, -356, 30, 0, bone, -1);
    }

    void Head()
    {
        // Everything inside is relative to the skull's centre and tilts with it. Radius 200 puts
        // that centre at y -300.
        At(0, -140 - radius * .8, Dice.Between("tilt", -8, 8), 1, 1, () =>
        {
            Skull(radius, Mood, bone, Dice.Below("sk", 3));
            // A roll of 3 matches no branch and leaves the head bare.
            int top = Dice.Below("height", 4);
            if (top == 0)
                Hat(10, -radius * .9, radius * 1.5, Dice.Below("hat", 5));
            else if (top == 1)
            {
                foreach (int side in FarAndNear)
                    Part(Tube((side * radius * .6, -radius * .7, 32), (side * radius * 1.1, -radius * .9, 26),
                        (side * radius * 1.2, -radius * 1.4, 13), (side * radius * 1.0, -radius * 1.7, 1)), Hex(0x5A4A4A));
            }
            else if (top == 2)
                for (int i = -1; i < 2; i++)
                    At(i * 50, -radius * .98, i * 10, 1, 1, () =>
                    {
                        Part(Tube((0, 0, 17), (0, -70, 17)), Hex(0xFFF0D0));
                        Part(Smooth((-14, -80), Sharp(2, -130), (15, -80), (0, -68)), Hex(0xFFB030));
                        Under(() => Glow(0, -100, 70, Hex(0xFFC040).Fade(.6)));
                    });
        });
    }
}

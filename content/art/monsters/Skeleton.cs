/*
 * Assembles a skeleton from bones, clothes and a weapon, with one rolled kind deciding the outfit.
 * Draw works from back to front: the cloak and the right arm, then legs, ribs and clothes, and
 * last the head and the raised left arm. Each step tests the same kind, so an outfit is spread
 * over several methods. Most of the upper body is placed relative to top, while legs and pelvis
 * have fixed heights.
 */
namespace KestroGames.Content;

/// <summary>A whole skeleton with crown, hood or helmet.</summary>
sealed class Skeleton : Monster
{
    readonly Material bone;
    /// <summary>
    /// The scale of the skull, and the height of the shoulders. Changing top alone moves ribs, arms
    /// and head but leaves the pelvis, so the spine would stretch or shrink.
    /// </summary>
    readonly double head, top;
    /// <summary>
    /// Outfits: 0 hat and mace; 1 hood, cloak and staff; 2 horned helmet, belt, boots, sword and
    /// shield; 3 crown, collar, cloak and sword; 4 a tuft of hair, one boot and an axe.
    /// </summary>
    readonly int kind;
    readonly SKColor cloth;

    public Skeleton(Figure figure) : base(figure)
    {
        bone = Dice.Pick("b", Hex(0xF0E4C4), Hex(0xDCD8D0), Hex(0xE8D0A0), Hex(0xC8D8B0));
        head = Dice.Between("head", 1, 1.3);
        kind = Dice.Below("kind", 5);
        cloth = Hex(Style.Accent);
        top = -430;
    }

    public override void Draw()
    {
        Cloak();
        Legs();
        Ribs();
        Clothes();
        Head();
        Arms();
    }

    void Cloak()
    {
        if (kind is 1 or 3)
            Part(Smooth((-70, top + 20), (80, top + 14), (150, -200), Sharp(190, -50), (120, -80), Sharp(70, -40), (10, -84), Sharp(-60, -44),
                (-110, -84), Sharp(-150, -40), (-120, -220)), cloth.Darker(.15),
                    () => Line(cloth.Darker(.6), 6, (80, top + 90), (120, -200), (130, -60)));
        // These two bones are the right arm. They are drawn here, not in Arms, so that the ribs
        // lie in front; Arms adds the hand or shield at the wrist later.
        Bone(96, top + 34, 170, top + 120, 14, bone);
        Bone(170, top + 120, 138, top + 206, 13, bone);
    }

    void Legs()
    {
        foreach (int side in FarAndNear)
        {
            Bone(side * 42, -196, side * 62, -104, 16, bone);
            Bone(side * 62, -104, side * 56, -22, 15, bone);
            // Kind 4 wears a boot on the right only and shows a bare foot on the left.
            if (kind == 2 || (side > 0 && kind == 4))
                Boot(side * 60, 0, 36, Hex(Style.Wrap), Style.Trim);
            else
                Foot(side * 60, 0, 27, bone, 3, false);
        }
    }

    void Ribs()
    {
        Part(Smooth((-70, -226), (0, -214), (70, -226), (62, -180), (24, -160), (0, -176), (-24, -160), (-62, -180)), bone, () =>
        {
            Fill(Oval(-26, -196, 11, 9), Hex(0x2A1218));
            Fill(Oval(26, -196, 11, 9), Hex(0x2A1218));
        });
        Part(Tube((0, -210, 15), (4, -300, 14), (0, top + 10, 14)), bone, () =>
        {
            for (int i = 0; i < 9; i++)
                Line(bone.Colour.Darker(.5), 4, (-20, -216 - i * 24), (20, -216 - i * 24));
        });
        var cage = Smooth((-84, top + 12), (0, top - 6), (84, top + 12), (100, top + 90), (70, top + 170), (0, top + 150), (-70, top + 170),
            (-100, top + 90));
        // A dark fill behind the ribs makes the gaps between them look hollow, so it has to come
        // first.
        Fill(cage, Hex(0x3A1A22));
        // Counts down so that the lowest pair is drawn first and each higher rib overlaps the one
        // below. The ribs also narrow downwards, from 98 at the top pair to 77 at the bottom.
        for (int i = 3; i >= 0; i--)
            foreach (int side in FarAndNear)
                Part(Tube((0, top + 22 + i * 38, 11), (side * (60 + i % 2 * 4), top + 14 + i * 38, 11), (side * (98 - i * 7), top + 50 + i * 37, 10),
                    (side * (62 - i * 5), top + 70 + i * 36, 7)), bone, cast: .6);
        Part(Tube((0, top + 6, 13), (0, top + 140, 11)), bone);
        Part(Tube((-104, top + 14, 12), (0, top + 2, 13), (104, top + 14, 12)), bone);
    }

    void Clothes()
    {
        if (kind == 3)
            Part(Smooth((-96, top - 8), (0, top + 20), (96, top - 8), (120, top + 40), (0, top + 64), (-120, top + 40)), cloth);
        if (kind == 2)
        {
            Part(Tube((-86, -216, 15), (0, -202, 17), (86, -216, 15)), Hex(Style.Wrap));
            Part(Slab(6, (-24, -226), (24, -226), (24, -180), (-24, -180)), Metal(Style.Trim));
        }
    }

    void Head()
    {
        // The offset grows with the scale so that the jaw stays at the neck: the skull's centre is
        // at -526 for a scale of 1 and about -555 for 1.3.
        At(-6, top - 96 * head, Dice.Between("tilt", -12, 8), head, head, () =>
        {
            Skull(104, Mood, bone, kind);
            if (kind == 0)
                Hat(4, -86, 200, Dice.Below("hat", 5));
            if (kind == 2)
            {
                Part(Smooth(Sharp(-112, -24), (-100, -84), (0, -124), (100, -84), Sharp(112, -24), (0, -50)), Metal(Style.Metal));
                foreach (int side in FarAndNear)
                    Part(Tube((side * 88, -74, 20), (side * 136, -90, 17), (side * 150, -146, 10), (side * 134, -184, 1)), Hex(0xF0E2C0));
            }
            if (kind == 3)
                Part(Smooth(Sharp(-110, -34), Sharp(-116, -130), (-74, -84), Sharp(-40, -154), (0, -96), Sharp(40, -158), (74, -84), Sharp(116, -130),
                    Sharp(110, -34), (0, -60)), Metal(Gold));
            if (kind == 1)
                Part(Smooth((0, -150), (104, -106), (134, 10), Sharp(120, 130), (94, 40), (74, -60), (0, -84), (-74, -60), (-98, 40),
                    Sharp(-120, 130), (-138, 10), (-104, -106)), cloth.Darker(.1));
            if (kind == 4)
            {
                Part(Tufts(Smooth((-60, -98), (0, -112), (60, -98), (40, -84), (-40, -84)), 26, 46, .3), Hex(0xD0561F));
            }
        });
    }

    void Arms()
    {
        Bone(-96, top + 34, -168, top + 110, 14, bone);
        Bone(-168, top + 110, -206, top + 20, 13, bone);
        // Weapon first, then the fist at the same point, so the hand covers the handle.
        At(-212, top + 10, Dice.Between("wr", -28, 0), .95, .95, () =>
        {
            switch (kind)
            {
                case 1:
                    Weapons.Staff();
                    break;
                case 0:
                    Weapons.Mace();
                    break;
                case 4:
                    Weapons.Axe();
                    break;
                // Kinds 2 and 3 both end up here with the sword.
                default:
                    Weapons.Sword();
                    break;
            }
        });
        Fist(-210, top + 10, 30, -10, bone);
        // The shield takes the place of the right hand, so no fist is drawn for this kind.
        if (kind == 2)
            At(150, top + 196, 6, .85, .85, Weapons.Shield);
        else
            Fist(136, top + 212, 28, 90, bone, -1);
    }
}

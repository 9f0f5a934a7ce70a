/*
 * Draws two skeleton guests out of shared bones, clothes and heads, each in a resting pose with a
 * searched variant and in a risen pose. The pose methods place the body, call Breastplate or Shirt
 * and the matching head inside a turned group, and add limbs and carried things around it. Both
 * heads are built on Skull, whose isAwake flag opens the jaw and lights the eyes. Later parts
 * cover earlier ones, so the order inside a pose is also its depth.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Two guests of earlier days, a knight and a tourist: at rest, searched, and up again. They sit or stand on the origin.</summary>
sealed class FormerGuests(Pen pen) : Stagecraft(pen)
{
    static readonly SKColor Straw = Hex(0xE8C470), Ghostlight = Hex(0x90FF80);
    static readonly Material Rusty = Material.Metal(0x98A0B0);

    public void RestingKnight(bool isSearched)
    {
        At(150, -130, 14, 1, () => Carried(Things.Shield, 0, 0, 270));
        // Breastplate, head and far arm share this group and lean together; legs and near arm are
        // drawn outside it, so they stay put when the lean grows from 8 to 22.
        At(20, -50, isSearched ? 22 : 8, 1, () =>
        {
            Limb((70, -170), (130, -90), (150, 20));
            Breastplate();
            // Once searched, the head is left off and a neck bone stands in its place; the same
            // head then lies on the floor at the end of the method.
            if (!isSearched) At(-26, -262, -24, 1, () => KnightsHead(isAwake: false));
            else Part(Tube((0, -200, 13), (0, -236, 12)), Bone);
        });
        Leg((-10, -40), (-110, -120), (-170, -30), Rusty);
        Leg((30, -24), (-90, -24), (-210, -10), Rusty);
        Limb((-30, -220), (-80, -150), (-20, -90));
        if (isSearched) At(190, -70, 70, .9, () => KnightsHead(isAwake: false));
        else Carried(Things.Bag, 10, -70, 130, -10);
    }

    public void RestingTourist(bool isSearched)
    {
        At(120, 0, 5, 1, () =>
        {
            Part(Box(-90, -250, 110, 0, 40), Green.Darker(.2));
            Part(Box(20, -150, 124, -40, 20), Green);
            Striped(Box(-100, -310, 130, -240, 34), Red, Cream, 14);
        });
        At(0, -40, isSearched ? -16 : 10, 1, () =>
        {
            Shirt();
            At(-6, -262, isSearched ? -34 : 16, 1, () => TouristsHead(isAwake: false));
        });
        Leg((-20, -36), (-120, -110), (-190, -26), Timber);
        Leg((20, -20), (-100, -20), (-216, -8), Timber);
        // The hand moves with the search: at rest it is at (-30, -120) near the map, afterwards at
        // (130, -16) on the floor beside the apple.
        Limb((80, -190), (70, -100), isSearched ? (130, -16) : (-30, -120));
        if (isSearched) Carried(Things.Apple, 190, -30, 70, 30);
        else Carried(Things.Map, -84, -160, 190, -14);
    }

    public void RisenKnight()
    {
        // The ankles stand at y = -20, because the shoe's sole lies 20 below the ankle and so
        // meets the floor at 0.
        foreach (int side in Sides) Leg((side * 44, -220), (side * 84 - 14, -130), (side * 84, -20), Rusty);
        At(0, -210, -6, 1, () =>
        {
            Breastplate();
            Limb((84, -170), (170, -120), (190, -30));
            Carried(Things.Bag, 196, 20, 130, 12);
            // The sword comes before its arm, so that the hand closes over it; the bag comes after
            // the other arm and hangs in front of that hand.
            Carried(Things.Sword, -190, -330, 290, -52);
            Limb((-84, -170), (-170, -130), (-180, -216));
            At(-10, -270, -6, 1.15, () => KnightsHead(isAwake: true));
        });
    }

    public void RisenTourist()
    {
        foreach (int side in Sides) Leg((side * 44, -220), (side * 60 + 14, -120), (side * 80, -20), Timber);
        At(0, -210, 5, 1, () =>
        {
            Shirt();
            Limb((84, -160), (180, -190), (200, -290));
            Carried(Things.Ticket, 210, -330, 150, 20);
            Limb((-84, -160), (-170, -110), (-230, -170));
            // The strap is drawn first, and the camera then covers its lowest point at (0, -90).
            Line(Pitch, 7, (-50, -200), (0, -90), (50, -200));
            Carried(Things.Camera, 0, -80, 120);
            At(-6, -270, -10, 1.15, () => TouristsHead(isAwake: true));
        });
    }

    /// <summary>
    /// Two tapering bones meet at the joint, 10 wide against 13. The disc laid over them hides that
    /// step, and the puff at the end serves as hand or foot.
    /// </summary>
    void Limb(Knot from, Knot joint, Knot end)
    {
        Part(Tube((from.X, from.Y, 14), (joint.X, joint.Y, 10)), Bone);
        Part(Tube((joint.X, joint.Y, 13), (end.X, end.Y, 9)), Bone);
        Bit(Disc(joint.X, joint.Y, 18), Bone);
        Bit(Puff(end.X, end.Y, 25, 23, 3, 5, .5), Bone);
    }

    void Leg(Knot hip, Knot knee, Knot ankle, Material shoe)
    {
        Limb(hip, knee, ankle);
        // The toe reaches to -76 and the heel to 32. The shoe is not mirrored, so both feet of a
        // guest point left.
        At(ankle.X, ankle.Y, () => Part(Smooth((28, -40), Sharp(32, 20), Sharp(-76, 20), (-62, -14), (-22, -40)), shoe));
    }

    void Breastplate()
    {
        // The striped cloth goes down first, since the plate has to cover its upper part.
        Striped(Taper(-40, 64, 24, 92), Brick, Cream, 16);
        Part(Smooth(Sharp(-90, -196), (0, -212), Sharp(90, -196), (92, -110), Sharp(62, -24), Sharp(-62, -24), (-92, -110)), Rusty, () =>
        {
            Fill(Puff(44, -70, 40, 30, 3), Orange.Darker(.3).Fade(.7));
            Line(5, (0, -200), (-6, -30));
        });
        Cord(Timber, 7, (40, -140), (150, -206));
        Bit(Poly((130, -194), (150, -238), (186, -226), (176, -190)), Red);
    }

    void Shirt()
    {
        Part(Taper(-30, 70, 36, 84), Rope);
        Part(Smooth(Sharp(-116, -140), (-80, -200), (80, -200), Sharp(116, -140), Sharp(80, -124), Sharp(84, -10), Sharp(-84, -10), Sharp(-80, -124)), Teal, () =>
        {
            // The remainder scatters the blots across the shirt without dice: x runs -70, -17, 36,
            // -61, -8, 45, -52 while y falls in steps of 25.
            for (int i = 0; i < 7; i++) Fill(Puff(-70 + i * 53 % 150, -176 + i * 25, 19, 19, i, 5, .5), i % 2 == 0 ? Pink : Yellow);
        });
    }

    void Skull(bool isAwake)
    {
        // The jaw is drawn before the skull, whose lower block reaches down to y = 56. At rest the
        // throat ends at 56 too and stays hidden, so the mouth is shut; awake it ends at 80 and 24
        // units show.
        Part(Box(-44, 30, 40, isAwake ? 104 : 76, 20), Bone, () => Fill(Box(-34, 40, 30, isAwake ? 80 : 56), Throat));
        Part(new Shape((Disc(0, -14, 76, 66) + Box(-46, 10, 42, 56, 12)).Path, 110), Bone);
        for (int tooth = -1; tooth <= 1; tooth++) Line(4, (tooth * 21 - 2, 36), (tooth * 21 - 2, 56));
        Fill(Poly((-12, 28), (-2, 8), (8, 28)), Pitch);
        foreach (int side in Sides)
        {
            // Awake, the sockets are squeezed to .86 of their height, and a light is set in each.
            Fill(Oval(0, 0, 24, 22).Moved(side * 32 - 2, -10, -side * 20, 1, isAwake ? .86 : 1), Pitch);
            if (isAwake) Dot(side * 30 - 6, -8, 11, Ghostlight);
        }
    }

    void KnightsHead(bool isAwake)
    {
        // The plume is drawn before skull and helmet, so that its root vanishes behind them.
        Part(Tube((0, -90, 10), (40, -136, 24), (96, -112, 18), (112, -56, 4)), Red);
        Skull(isAwake);
        Part(Smooth(Sharp(-84, -34), (-60, -90), (0, -108), (60, -90), Sharp(84, -34)), Rusty);
        Part(Disc(0, -42, 110, 14), Rusty);
    }

    void TouristsHead(bool isAwake)
    {
        Skull(isAwake);
        Part(Disc(0, -56, 130, 24), Straw);
        Part(Smooth(Sharp(-64, -60), (-52, -116), (52, -116), Sharp(64, -60)), Straw, () => Pen.Box(-70, -84, 140, 20, Red));
    }
}

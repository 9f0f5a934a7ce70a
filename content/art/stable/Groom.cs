/*
 * Draws the groom of the stables with his fork, as one figure in one of four moments. The
 * constructor sets colours, build and pose, while Weapon, Over and Hat override what Somebody
 * provides and add the fork, the braces with the belt, and the straw hat. What changes from moment
 * to moment comes from the Moments table alone.
 */
namespace KestroGames.Content;

/// <summary>Wenzel of the stables and his fork, which never keeps still.</summary>
sealed class Groom : Somebody
{
    static readonly FaceFeatures Wenzel = new() { Race = Race.Human, Skin = 1, Hair = 4, HairColour = 1, Brows = 1, Eyes = 3, Nose = 1, Ears = 3, Mouth = 8, Iris = 2, Mark = 1 };

    /// <summary>
    /// Row 0 belongs to moment 1. Stables.Moments must not exceed the number of rows, or the
    /// constructor would read past the end of the table.
    /// </summary>
    static readonly (Knot Hand, double Turn)[] Moments = [((-180, -230), -8), ((-192, -270), -14), ((-166, -190), -18), ((-198, -244), -4)];

    /// <param name="moment">What the fork is up to, 1 to 4.</param>
    public Groom(Figure figure, int moment) : base(figure, Wenzel)
    {
        Coat = 0xC98A3A;
        Sleeve = 0xF0E2C0;
        Cuff = Skin;
        Trousers = 0x5A6A8A;
        Shoes = 0x6A4A34;
        Shoulder = 94;
        Belly = 78;
        Hip = 72;
        Arm = 27;
        var (hand, turn) = Moments[moment - 1];
        // The head follows the fork by a fifth of its turn: -8 gives a nod of -1.6, -18 one of
        // -3.6.
        Pose = Pose.Stand with { Hand = hand, Blade = turn, Other = (136, -170), Nod = turn * .2 };
    }

    protected override void Weapon()
    {
        Part(Tube((0, 200, 10), (0, -200, 10)), 0x9A6A3C);
        Part(Tube((-46, -218, 9), (0, -194, 11), (46, -218, 9)), Metal(0x9AA8BC));
        for (int prong = -1; prong <= 1; prong++) Part(Tube((prong * 44, -214, 8), (prong * 44, -286, 4)), Metal(0xB4C0CC));
    }

    protected override void Over()
    {
        // The braces repeat the colour of Trousers, so the two have to be changed together.
        foreach (int side in FarAndNear) Part(Tube((side * 46, 0, 10), (side * 56, -208, 10)), 0x5A6A8A);
        Belt(76);
    }

    protected override void Hat() => At(0, -92, 6, 1, 1, () =>
    {
        Part(Smooth((-84, 4), (-66, -76), (0, -92), (70, -74), (86, 4)), 0xE0B84E, () =>
        {
            for (int row = 0; row < 5; row++) Line(Hex(0xA8802E), 4, (-90, -12 - row * 18), (0, -18 - row * 18), (90, -12 - row * 18));
        });
        Part(Smooth(Sharp(-170, 12), (-90, -8), (0, 2), (92, -8), Sharp(170, 10), (80, 34), (-80, 34)), 0xE0B84E);
    });
}

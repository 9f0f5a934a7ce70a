/*
 * Dresses the shared Somebody figure as a farm lad: the constructor sets colours and build, and
 * the overrides add patch, rope and bundle. Looks, Smock and Complexion are public so that other
 * drawings can show the same lad.
 */
namespace KestroGames.Content;

/// <summary>The lad of the comics as he comes from the farm: a patched smock, a rope for a belt, and all he owns in a bundle.</summary>
sealed class Greenhorn : Somebody
{
    public static readonly FaceFeatures Looks = new() { Race = Race.Human, Hair = 4, HairColour = 2, Brows = 1, Eyes = 3, Nose = 1, Ears = 1, Mouth = 2, Iris = 1, Mark = 1 };

    /// <summary>
    /// Complexion serves where an arm is drawn without the figure, and has to match the skin that
    /// Looks gives him.
    /// </summary>
    public static readonly SKColor Smock = Hex(0xE2CC98), Complexion = Hex(PlayerHead.SkinColours[(int)Race.Human][0]);

    public Greenhorn(Figure figure) : base(figure, Looks)
    {
        Coat = Smock;
        Cuff = Skin;
        Trousers = 0x5A6A8A;
        Shoulder = 90;
        Belly = 70;
        Hip = 68;
        Arm = 25;
    }

    public bool HasBundle { get; init; }

    protected override void Chest()
    {
        Fill(Slab(4, (6, -110), (56, -116), (60, -64), (10, -60)), Brick);
        // The stitches run from x 0 to 16, across the patch's left edge at about 6 to 10.
        for (int stitch = 0; stitch < 3; stitch++) Line(3, (0, -102 + stitch * 16), (16, -102 + stitch * 16));
    }

    protected override void Over() => Part(Tube((-70, -6, 9), (0, 4, 9), (70, -6, 9)) + Tube((-20, 4, 8), (-30, 56, 6)), Joinery.Twine.Darker(.25));

    protected override void Behind()
    {
        // Without the initializer HasBundle is false, and he carries neither stick nor bundle.
        if (!HasBundle) return;
        Part(Tube((-60, -120, 9), (250, -300, 8)), Joinery.Oak);
        Part(Smooth(Sharp(216, -284), (280, -210), (262, -140), (180, -136), (156, -206)), Joinery.Wax, () =>
        {
            foreach (var (x, y) in new[] { (190, -200), (240, -212), (216, -164), (262, -170), (214, -244) }) Fill(Oval(x, y, 10), Joinery.Paper);
        });
        foreach (int side in FarAndNear) Part(Oval(216 + side * 22, -298, 24, 12, side * -35), Joinery.Wax);
    }
}

/*
 * Describes the barkeeper by setting build, colours and pose on top of Somebody, with the same
 * face as her sitter in the tavern, and by overriding the parts that paint her blouse, her apron
 * and the foaming mug.
 */
namespace KestroGames.Content;

/// <summary>The barkeeper, Mother Oddny, seen from the counter up.</summary>
sealed class Landlady : Somebody
{
    public Landlady(Figure figure) : base(figure, TavernFolk.OddnysFace)
    {
        Coat = 0x9A3B30;
        Sleeve = 0xFFF6E4;
        Cuff = Skin;
        HasRobe = true;
        Shoulder = 112;
        Belly = 104;
        Hip = 92;
        Arm = 34;
        Pose = Pose.Stand with { Hand = (-180, -130), Other = (166, -250), Guard = 4 };
    }

    protected override void Chest() => Fill(Smooth(Sharp(-40, -230), Sharp(40, -230), (26, -166), (0, -140), (-28, -166)), Hex(0xFFF6E4));

    protected override void Over()
    {
        Part(Smooth(Sharp(-62, -116), Sharp(62, -116), (78, -30), (104, 40), Sharp(122, 164), Sharp(-122, 164), (-104, 40), (-78, -30)), 0xF0E4CC, () =>
        {
            // The folds fan out towards the hem: the right one runs from 36.8 through 46 to 55.2,
            // while the middle one stays straight at 0.
            foreach (int fold in new[] { -44, 0, 46 }) Line(Hex(0xC8B48C), 6, (fold * .8, 0), (fold, 80), (fold * 1.2, 160));
        });
        Part(Tube((-94, -14, 13), (0, -2, 14), (94, -14, 13)), 0xF8F0DC);
    }

    protected override void Other()
    {
        // The handle goes first so that the mug's side covers its inner ends, and the foam goes
        // last to hide the rim.
        Part(Tube((52, -34, 10), (92, -16, 11), (84, 34, 11), (48, 38, 10)), Metal(0xA9B6C8));
        Part(Slab(12, (-58, -62), (56, -62), (50, 62), (-52, 62)), 0xA8703E, () =>
        {
            for (int stave = -1; stave <= 1; stave++) Line(Wood, 5, (stave * 28, -70), (stave * 26, 70));
            foreach (int hoop in new[] { -40, 44 }) Fill(Slab(3, (-80, hoop - 8), (80, hoop - 8), (80, hoop + 8), (-80, hoop + 8)), Hex(0xA9B6C8));
        });
        Part(Smooth((-66, -58), (-74, -88), (-44, -104), (-18, -118), (14, -106), (44, -110), (70, -86), (64, -58), (30, -50), (10, -34), (-4, -52), (-34, -48)), 0xFFF6E0);
    }
}

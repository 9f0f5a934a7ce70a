/*
 * Dresses one goblin on the common body of Somebody. The constructor hands the fixed face to the
 * base, then sets colours and measures; Over, Hat and Weapon add the belt, the headdress and the
 * brass horn. Within Hat and Weapon a later piece lies over an earlier one.
 */
namespace KestroGames.Content;

/// <summary>A stout goblin who wears every horn he has found, and carries one more to blow.</summary>
sealed class HornCollector : Somebody
{
    const uint Horn = 0xF0E2C0, Brass = 0xE0A838;

    static readonly FaceFeatures Looks = new() { Race = Race.Goblin, Skin = 3, Hair = 3, HairColour = 4, Mouth = 3, Nose = 5, Eyes = 3, Ears = 2, Iris = 2 };

    public HornCollector(Figure figure) : base(figure, Looks)
    {
        Coat = 0xB5532F;
        // Bare arms: Skin is the base's member, not the index in Looks, and the base constructor
        // has run before this body starts.
        Sleeve = Skin;
        Cuff = Skin;
        Trousers = 0x6A5A3A;
        Shoes = 0x5A3A24;
        Shoulder = 100;
        Belly = 122;
        Hip = 92;
        Trunk = 190;
        Pose = Pose.Stand with { Hand = (-190, -220), Blade = -14, Other = (150, -170) };
    }

    protected override void Over() => Belt(Belly);

    protected override void Hat()
    {
        Part(Tube((-60, -90, 22), (-128, -130, 19), (-150, -210, 10), (-120, -262, 1)), Horn);
        Part(Tube((60, -90, 26), (122, -140, 25), (178, -112, 20), (170, -56, 14), (128, -62, 7)), 0xB8946A);
        foreach (var (x, y) in new[] { (100, -230), (22, -262), (78, -290) }) Part(Tube((46, -190, 9), (x, y, 4)), 0x8A5A34, ink: 4);
        // The stem ends where the three branches start, at (46, -190), and its width of 10 there
        // hides their ends of 9.
        Part(Tube((30, -96, 12), (46, -190, 10)), 0x8A5A34, ink: 4);
        Part(Smooth(Sharp(-44, -96), Sharp(-40, -270), Sharp(4, -100)), Shiny(Hex(0xF4D0E8), .8), () =>
        {
            for (int turn = 0; turn < 5; turn++) Line(Hex(0xB070A0), 5, (-50, -116 - turn * 28), (6, -132 - turn * 28));
        });
        Part(Tube((-100, -62, 13), (-50, -88, 14), (0, -96, 14), (50, -88, 14), (100, -62, 13)), Tone.Wood);
    }

    protected override void Weapon()
    {
        Part(Tube((30, 70, 7), (0, 20, 11), (-14, -70, 17), (-50, -150, 32), (-96, -196, 56)), Metal(Brass));
        Part(Oval(-112, -210, 74, 36, -44), Metal(Brass));
        Fill(Oval(-115, -213, 56, 22, -44), Hex(0x4A2410));
    }
}

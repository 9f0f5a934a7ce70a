/*
 * Draws a crier in one of two states, fixed by asks. The constructor sets clothes, mood and pose,
 * and Weapon and Other pick the props by the same flag when Somebody.Draw calls them. Reading, he
 * has the bell in the weapon hand and the scroll in the other; asking, the scroll changes hands
 * and the trumpet takes its place. Pose and props must therefore change together.
 */
namespace KestroGames.Content;

/// <summary>
/// The town crier, who reads out the news: a bell in one hand, and in the other a scroll that reaches to the ground. When he asks, he lends
/// an ear, and that ear a trumpet.
/// </summary>
sealed class TownCrier : Somebody
{
    const uint Brass = 0xF0C042, Lace = 0xFFF6E4, Felt = 0x2E3A5E;

    static readonly FaceFeatures Looks = new() { Race = Race.Human, Skin = 0, Hair = 6, HairColour = 6, Beard = 2, Nose = 5, Ears = 1, Mouth = 3, Eyes = 3, Iris = 1, Brows = 2 };

    readonly bool asks;

    public TownCrier(Figure figure, bool asks = false) : base(figure, Looks)
    {
        this.asks = asks;
        Coat = 0xB5432F;
        Sleeve = 0xB5432F;
        Cuff = Lace;
        Trousers = Felt;
        Shoes = 0x3A2A24;
        Shoulder = 104;
        Belly = 118;
        Hip = 88;
        Face = Mood.Happy;
        Pose = Pose.Stand with { Hand = (-232, -400), Blade = -20, Other = (176, -290), Guard = 0, Nod = 4 };
        if (!asks) return;
        Face = new Mood(.06, -12, .1, .5, .5, -.2);
        // What isn't named here, such as the feet, stays as in Pose.Stand. Draw negates OtherBend,
        // so -1 reaches the elbow as a Bend of 1.
        Pose = Pose with { Hand = (-196, -300), Blade = 0, Other = (226, -470), Guard = 0, Nod = 9, OtherBend = -1 };
    }

    protected override void Chest()
    {
        Fill(Smooth(Sharp(-40, -230), Sharp(40, -230), Sharp(62, 60), Sharp(-62, 60)), Hex(0xE8B84A));
        Buttons(Felt, 3, -96);
    }

    protected override void Over()
    {
        Belt(Belly);
        // Counts down so that the lowest and narrowest frill, at y = -134, is overlapped by the
        // wider ones above it.
        for (int frill = 2; frill >= 0; frill--) Part(Scallops(Oval(-2, -186 + frill * 26, 46 - frill * 9, 22), 20, 6), Lace, ink: 4, cast: .4);
    }

    protected override void Hat() => At(0, -86, -4, 1, 1, () =>
    {
        Part(Tufts(Smooth((40, -60), (80, -150), (160, -170), (130, -100)), 24, 12), Lace);
        Part(Smooth((-84, -10), (-66, -84), (0, -104), (66, -84), (84, -10)), Felt);
        var brim = Smooth(Sharp(-166, -6), (-110, -70), (-50, -56), Sharp(0, -14), (50, -56), (110, -70), Sharp(166, -6), (80, 10), Sharp(0, 30), (-80, 10));
        Part(brim, Felt, () => Stroke(brim, 16, Hex(Brass)));
    });

    protected override void Weapon()
    {
        if (asks) Scroll();
        else Bell();
    }

    protected override void Other()
    {
        if (asks) Trumpet();
        else Scroll();
    }

    /// <summary>Its narrow end is at the ear, left of the hand.</summary>
    void Trumpet()
    {
        Part(Tube((-96, 30, 11), (-40, 14, 14), (16, -10, 20), (56, -36, 28)), Metal(Brass));
        Part(Smooth(Sharp(38, -64), Sharp(76, -10), (120, -8), Sharp(170, -12), (150, -86), Sharp(88, -148), (72, -98)), Metal(Brass));
        Part(Oval(130, -80, 26, 78, -32), DarkGold.Darker(.4));
    }

    void Bell()
    {
        Part(Tube((0, 46, 14), (0, -70, 10)), Tone.Wood);
        Part(Oval(12, -196, 18), Metal(0x8A7A5A));
        // Comes last to cover the ends of handle and clapper; the mouth points up, and the clapper
        // peeps out of it.
        Part(Smooth((0, -56), (40, -76), (52, -140), Sharp(80, -182), (0, -192), Sharp(-80, -182), (-52, -140), (-40, -76)), Metal(Brass));
    }

    /// <summary>
    /// The turn of the hand that holds it is 0 in both poses, so the sheet hangs straight. From a
    /// hand at -290 the lower roller reaches -290 + 236 + 19 = -35, just above the ground.
    /// </summary>
    void Scroll()
    {
        Part(Smooth(Sharp(-40, -30), Sharp(84, -30), (76, 90), Sharp(92, 230), Sharp(-28, 230), (-44, 90)), 0xF4E6C0, () =>
        {
            // Lines lie 27 apart, from 30 to 192, and their right ends cycle through 62, 48 and 34
            // for a ragged edge.
            for (int line = 0; line < 7; line++) Line(Hex(0x7A5A36), 6, (-22, 30 + line * 27), (20, 27 + line * 27), (62 - line % 3 * 14, 30 + line * 27));
        });
        Part(Tube((-32, 236, 19), (96, 236, 19)), 0xE4D0A0);
        Part(Tube((-50, -30, 17), (94, -30, 17)), 0xE4D0A0);
    }
}

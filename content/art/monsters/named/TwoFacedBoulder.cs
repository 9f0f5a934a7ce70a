/*
 * Builds a rock from two halves that differ in colour, eyes and mouth. Draw puts the smaller rocks
 * down first, then the halves over them, then the faces and a flower. Pits speckles each half from
 * within its Part.
 */
namespace KestroGames.Content;

/// <summary>One round rock with a crack down its middle: one half is delighted, the other is not.</summary>
sealed class TwoFacedBoulder(Figure figure) : Monster(figure)
{
    static readonly SKColor Sunny = Hex(0xD0A870), Grim = Hex(0x7A7690);

    public override void Draw()
    {
        Rock(130, -40, 92, 46, Grim.Darker(.1));
        Rock(-130, -40, 92, 46, Sunny.Darker(.1));
        Rock(330, -250, 50, 46, Grim);
        Rock(388, -156, 72, 66, Grim);
        Rock(-330, -350, 48, 46, Sunny);
        Rock(-384, -452, 66, 62, Sunny);
        // Both halves begin with these same knots and then run up their own side. That makes their
        // edges meet without a gap, so the crack has to be changed here and not in one outline.
        Knot[] crack = [Sharp(10, -600), Sharp(-26, -480), Sharp(24, -390), Sharp(-18, -270), Sharp(22, -170), Sharp(-4, -50)];
        Part(Smooth([.. crack, (170, -78), (286, -190), (310, -360), Sharp(262, -470), Sharp(236, -600), Sharp(170, -548), Sharp(110, -660)]), Grim, () => Pits(150, Grim));
        Part(Smooth([.. crack, (-170, -72), (-290, -190), (-304, -370), (-226, -520), (-110, -590)]), Sunny, () => Pits(-150, Sunny));
        Eye(-96, -392, 40, Mood.Happy, 1, Hex(0x4FA04A), Sunny);
        Eye(-200, -386, 46, Mood.Happy, -1, Hex(0x4FA04A), Sunny);
        Mouth(-150, -270, 190, 84, 40, "gap");
        Eye(208, -372, 38, Mood.Angry, 1, Hex(0xF06030), Grim);
        Eye(108, -374, 44, Mood.Angry, -1, Hex(0xF06030), Grim);
        // For sides of 1 and -1 the brows lie at 210 and 106, above the grim eyes at 208 and 108.
        foreach (int side in FarAndNear) Brow(158 + side * 52, -424, 92, 26, side, Grim.Darker(.4));
        Mouth(158, -240, 180, 50, -28, "saw", tongue: false);
        Flower();
    }

    void Pits(double x, SKColor stone)
    {
        for (int i = 0; i < 12; i++) Fill(Oval(x + Dice.Swing(130), Dice.Between(-560, -90), Dice.Between(8, 20), Dice.Between(6, 12)), stone.Darker(.25).Fade(.6));
    }

    void Flower()
    {
        Part(Tube((-130, -570, 8), (-150, -630, 7), (-142, -680, 7)), 0x5F9A46, ink: 4);
        Part(Tufts(Smooth((-220, -526), (-140, -590), (-50, -596), (-120, -548)), 28, 13), 0x7DAA44);
        // A petal is turned by its own angle and so points outward. Its inner end lies 34 - 22 =
        // 12 from the middle, under the centre of 18 painted last.
        for (int petal = 0; petal < 7; petal++) Part(Oval(-142 + 34 * Cos(petal * 51), -700 + 34 * Sin(petal * 51), 22, 14, petal * 51), 0xF8B8D0, ink: 4, cast: .2);
        Part(Oval(-142, -700, 18), Tone.Gold, ink: 4, cast: .3);
    }
}

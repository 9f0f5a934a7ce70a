/*
 * Paints a pair of gloves as two mirrored copies of one hand. Draw settles the material and the
 * variant numbers once, then runs its local function Hand twice with different placing, so both
 * hands share cuff, fingers, back and finery. A hand is built from back to front: finery, thumb,
 * fingers, palm, badge and cuff, with later shapes covering the roots of earlier ones. Dice
 * decides the variants and Style supplies most of the colours.
 */
namespace KestroGames.Content;

/// <summary>A pair, thumbs outward: steel, leather or cloth, with four kinds of cuffs. Rare ones also differ by what grows from the wrist.</summary>
sealed class Gloves(Figure figure) : ItemSketch(figure)
{
    public void Draw(ItemLine line)
    {
        Aura(0, 0, 220);
        // Special gloves count as steel whatever the line, so the leather colours below are
        // reached only by ordinary Scout gloves.
        bool steel = line == ItemLine.Warrior || IsSpecial;
        var material = steel ? Metal(Style.Metal) : line == ItemLine.Scout ? Hex(new uint[] { 0x9A6236, 0x6E4A32, 0xB8844E }[Dice.Below("material", 3)]) : Hex(Style.Accent);
        int cuff = Dice.Below("crest", 4);
        int back = Dice.Below("front", 5);
        int fingers = Dice.Below("shape", 3);
        // Only the material changes here. The steel flag stays true, so a glossy special glove
        // still gets plate lines and never shows bare fingers.
        if (IsSpecial && Dice.Below("material", 2) == 0) material = Shiny(Hex(Style.Accent).Lighter(.15), .6);
        int finery = Dice.Below("finery", 5);
        // A negative size flips the hand sideways, because At gets the signed value for width and
        // the absolute one for height.
        Hand(70, -26, -.74, 14);
        Hand(-44, 10, .92, -12);

        void Hand(double x, double y, double size, double turn) => At(x, y, turn, size, Math.Abs(size), () =>
        {
            if (IsSpecial) Finery(finery);
            bool open = fingers == 2 && !steel;
            var skin = open ? (Material)Hex(0xE8C8A0) : material;
            Part(Tube((-40, 20, 20), (-84, -6, 19), (-100, -46, 16)), skin);
            // Counting down paints the finger beside the thumb last, on top of its neighbours.
            for (int i = 3; i >= 0; i--)
            {
                // The distance from 1.4 lowers the fingertips: finger 1 gets .4 and ends at y
                // -112.4, finger 3 gets 1.6 and ends at -95.6, so the middle fingers come out
                // longest.
                double bend = Math.Abs(i - 1.4);
                Part(Tube((-34 + i * 25, -20, 17), (-40 + i * 30, -84 + bend * 9, 16), (-42 + i * 32, -118 + bend * 14, 14)), skin, () =>
                {
                    if (steel) for (int j = 0; j < 3; j++) Line(material.Colour.Darker(.5), 4, (-64 + i * 30, -50 - j * 24), (-20 + i * 30, -52 - j * 24));
                });
                if (open) Part(Tube((-34 + i * 25, -20, 19), (-37 + i * 27, -54, 19)), material);
                if (fingers == 1 && steel) Part(Smooth(Sharp(-54 + i * 30, -104 + bend * 12), Sharp(-44 + i * 33, -146 + bend * 14),
                    Sharp(-30 + i * 31, -106 + bend * 12)), Metal(Style.Trim), ink: 4, cast: .2);
            }
            Part(Smooth((-54, -30), (0, -44), (58, -30), (62, 30), (44, 74), (-38, 74), (-56, 30)), material, () =>
            {
                if (steel) Line(material.Colour.Darker(.5), 5, (-50, 10), (0, -2), (56, 10));
            });
            // Value 0 sets a jewel, 1 to 3 a sign, and 4 leaves the back plain.
            if (back == 0) Jewel(4, 14, 14, Style.Gem);
            else if (back < 4) Sign(4, 14, 25);
            Cuff(cuff);
        });
    }

    /// <summary>Crystals or feathers, spikes, ribbons, a flame around the fingers, or nothing.</summary>
    void Finery(int kind)
    {
        // Kind 4 matches no case, which is how a special pair ends up with nothing at the wrist.
        switch (kind)
        {
            case 0:
                Ornament(2, 110, 1.7);
                break;
            case 1:
                foreach (int side in FarAndNear)
                    for (int i = 0; i < 3; i++) Part(Tube((side * 44, 60 + i * 32, 19), (side * (116 + i * 10), 30 + i * 46, 1)), Metal(Style.Trim), ink: 5);
                break;
            case 2:
                foreach (int side in FarAndNear) Part(Tube((side * 40, 90, 10), (side * 106, 110, 19), (side * 96, 170, 16), (side * 136, 216, 3)), Hex(Style.Gem));
                break;
            case 3:
                Part(Smooth((-70, 0), (-96, -90), Sharp(-84, -170), (-46, -140), Sharp(0, -226), (44, -146), Sharp(96, -180), (100, -80), (70, 0)), Crystal(Style.Gem), ink: 4);
                break;
        }
    }

    void Cuff(int kind)
    {
        switch (kind)
        {
            case 0:
                Part(Smooth(Sharp(-46, 64), (0, 54), Sharp(50, 64), Sharp(78, 140), (0, 154), Sharp(-72, 140)), Hex(0xF0E6D0), () =>
                {
                    for (int i = -3; i <= 3; i++) Line(Hex(0x9A8A70), 4, (i * 18, 80), (i * 20, 130));
                });
                break;
            case 1:
                Part(Smooth(Sharp(-46, 64), (0, 54), Sharp(50, 64), Sharp(84, 146), (0, 160), Sharp(-78, 146)), Metal(Style.Trim),
                    () => Line(Hex(Style.Trim).Darker(.4), 5, (-60, 118), (0, 130), (64, 118)));
                break;
            case 2:
                Part(Tufts(Tube((-52, 84, 26), (0, 78, 28), (56, 84, 26)), 22, 10, .6), Hex(0xC8A878));
                break;
            default:
                Part(Smooth(Sharp(-44, 60), (0, 52), Sharp(48, 60), Sharp(56, 110), (0, 118), Sharp(-50, 110)), Hex(Style.Wrap));
                for (int i = 0; i < 2; i++) Part(Tube((-52, 76 + i * 24, 7), (0, 70 + i * 24, 8), (56, 76 + i * 24, 7)), Metal(Style.Trim), ink: 4, cast: .3);
                break;
        }
    }
}

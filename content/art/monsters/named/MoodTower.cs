/*
 * Stacks the storeys of the table Floors on a pair of boots, then adds roof, rain and cloud. Draw
 * works upward, so a storey is painted over the top of the one below. A row of the table sets the
 * wall and temper of its storey, and Bricks marks that wall.
 */
namespace KestroGames.Content;

/// <summary>A crooked brick tower with another temper on every floor, and a cloud of its own.</summary>
sealed class MoodTower(Figure figure) : Monster(figure)
{
    const double Storey = 190;

    static readonly (Mood Mood, uint Wall, double Smile, string Teeth)[] Floors =
        [(Mood.Angry, 0xB5533F, -24, "saw"), (Mood.Scared, 0x7A9AC0, -12, "grid"), (Mood.Happy, 0xE8C070, 34, "gap")];

    public override void Draw()
    {
        foreach (int side in FarAndNear) Boot(side * 92, 0, 62, 0x6A4A34, 0xC98B4B);
        foreach (var (floor, (mood, wall, smile, teeth)) in Floors.Index())
        {
            // The half width shrinks from 176 to 152 and 128, and the middle storey is shifted by
            // 34 and tilted the other way. Walls are 200 high but 190 apart, so they overlap by
            // 10.
            double half = 176 - floor * 24;
            At(floor % 2 * 34, -180 - floor * Storey, floor % 2 == 0 ? -4 : 6, 1, 1, () =>
            {
                Part(Slab(14, (-half + 10, -100), (half - 10, -100), (half, 100), (-half, 100)), wall, () => Bricks(half, Hex(wall)));
                Part(Slab(8, (-half - 14, -116), (half + 14, -116), (half + 8, -88), (-half - 8, -88)), 0xD8CCB8, cast: .5);
                Eye(38, -22, 32, mood, 1, Hex(0x3F6FB8), Hex(wall));
                Eye(-58, -20, 38, mood, -1, Hex(0x3F6FB8), Hex(wall));
                Mouth(-12, 44, half * 1.05, 36, smile, teeth, tongue: smile > 0);
            });
        }
        Part(Smooth(Sharp(-176, -664), (-70, -750), Sharp(-60, -900), (50, -770), Sharp(156, -686), (0, -664)), 0x5644A6, () =>
        {
            for (int row = 1; row < 5; row++) Line(Hex(0x2E2460).Fade(.6), 5, (-180, -664 - row * 38), (0, -660 - row * 40), (160, -690 - row * 38));
        });
        for (int drop = 0; drop < 5; drop++) Line(Hex(0x6FB0E8), 9, (220 + drop * 28, -560 + drop % 2 * 40), (210 + drop * 28, -510 + drop % 2 * 40));
        Part(Scallops(Oval(276, -614, 86, 38), 52, 17), 0x8A8AA0);
    }

    void Bricks(double half, SKColor wall)
    {
        for (int i = 0; i < 12; i++)
        {
            double x = Dice.Swing(half);
            // Two bricks fall in each of six courses: brick 7 has 7 % 6 = 1 and lies at -50.
            // Courses are 30 apart and bricks 22 high, which leaves 8 for mortar.
            double y = -80 + i % 6 * 30;
            Fill(Slab(4, (x - 26, y), (x + 26, y), (x + 26, y + 22), (x - 26, y + 22)), wall.Darker(.2).Fade(.7));
        }
    }
}

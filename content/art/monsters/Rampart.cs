/*
 * Paints a wall with a face whose size and material depend on its level. The constructor turns the
 * level into materials and measurements, and the drawing methods read only those fields and the
 * level. Draw sets the two towers first, then a wall of stakes or masonry across their inner
 * halves, then the eyes, and the gate last as the mouth. Courses adds the joints for towers and
 * masonry alike.
 */
namespace KestroGames.Content;

/// <summary>A fortress's wall as a fighter. From a fence of stakes it grows to a castle's front, in 20 levels.</summary>
sealed class Rampart : Monster
{
    /// <summary>
    /// Both limits are inclusive: timber up to level 5, brick from 6 to 12, stone from 13.
    /// </summary>
    const int LastTimber = 5, LastBrick = 12;

    readonly int level;
    readonly Material wall, roof, trim;
    readonly double half, height, tower;

    public Rampart(Figure figure, int level) : base(figure)
    {
        this.level = level;
        wall = Hex(level <= LastTimber ? 0xA8703Cu : level <= LastBrick ? 0xB08A72u : 0x9AA0AAu);
        trim = level <= LastTimber ? Hex(0x7A4A28) : Metal(level <= LastBrick ? 0xB4BEC8u : 0xF0C042u);
        // The roof colour repeats every four levels. The level must not be negative, since the
        // remainder would then be a negative index and throw.
        roof = Hex(new uint[] { 0xB5432F, 0x2F62A0, 0x4F8F3C, 0x7A4AA0 }[level % 4]);
        half = 170 + level * 4;
        height = 210 + level * 7;
        // Towers outgrow the wall: at level 10 half is 210, height 280 and tower 410, and the lead
        // of 130 widens by 7 with each level.
        tower = height + 60 + level * 7;
    }

    bool IsTimber => level <= LastTimber;

    public override void Draw()
    {
        foreach (int side in FarAndNear) Tower(side * half);
        if (IsTimber) Stakes();
        else Masonry();
        Eye(46, -height * .68, 40, Mood, 1, Hex(0x5A9A3A), wall.Colour);
        Eye(-58, -height * .68, 46, Mood, -1, Hex(0x5A9A3A), wall.Colour);
        Gate();
    }

    void Tower(double x)
    {
        double width = IsTimber ? 40 : 58;
        Part(Slab(10, (x - width, 0), (x - width * .92, -tower), (x + width * .92, -tower), (x + width, 0)), wall.Darker(.08), () => Courses(x - width, x + width, tower));
        Part(Slab(4, (x - 13, -tower * .66), (x + 13, -tower * .66), (x + 13, -tower * .5), (x - 13, -tower * .5)), Hex(0x2A1E2A), ink: 5, cast: 0);
        Part(Smooth(Sharp(x - width - 18, -tower + 8), Sharp(x, -tower - 118), Sharp(x + width + 18, -tower + 8), (x, -tower + 24)), roof, () =>
        {
            for (int i = -2; i <= 2; i++) Line(roof.Colour.Darker(.3), 5, (x + i * 9, -tower - 90), (x + i * 30, -tower + 20));
        });
        // Flags start at level 4. Anything added below this line is missing from the lower levels.
        if (level < 4) return;
        Part(Tube((x, -tower - 108, 5), (x, -tower - 190, 5)), trim, thickness: 10);
        Part(Smooth(Sharp(x - 4, -tower - 186), (x - 40, -tower - 176), Sharp(x - 86, -tower - 158), (x - 40, -tower - 142), Sharp(x - 4, -tower - 134)), roof);
    }

    void Stakes()
    {
        // Stakes are 48 wide at the foot and stand 46 apart, so neighbours overlap by 2 and no gap
        // shows.
        for (double x = -half + 26; x <= half - 20; x += 46)
        {
            double top = -height + Dice.Swing(16);
            Part(Polygon((x - 24, 0), (x - 23, top + 26), (x, top - 18), (x + 23, top + 26), (x + 24, 0)), wall, () => Line(wall.Colour.Darker(.3), 4,
                (x + Dice.Swing(8), top + 40), (x + Dice.Swing(8), -20)));
        }
        Part(Slab(8, (-half, -height * .34), (half, -height * .36), (half, -height * .26), (-half, -height * .24)), trim);
    }

    void Masonry()
    {
        Part(Slab(6, (-half, 0), (-half, -height), (half, -height), (half, 0)), wall, () => Courses(-half, half, height));
        // Battlements 40 wide at steps of 62 leave gaps of 22. They reach 10 below the wall's top,
        // and the trim band painted next covers that seam.
        for (double x = -half + 30; x <= half - 20; x += 62) Part(Slab(6, (x - 20, -height - 40), (x + 20, -height - 40), (x + 20, -height + 10), (x - 20, -height + 10)),
            wall.Lighter(.06));
        Part(Slab(4, (-half, -height + 4), (half, -height + 4), (half, -height + 22), (-half, -height + 22)), trim);
    }

    void Courses(double left, double right, double top)
    {
        var joint = wall.Colour.Darker(.28);
        for (double y = -30; y > -top; y -= 34)
        {
            Line(joint, 4, (left, y), (right, y));
            // Timber towers get only the level lines, as planks; brick and stone also get upright
            // joints.
            if (IsTimber) continue;
            for (double x = left + (y % 68 == 0 ? 20 : 44); x < right; x += 52) Line(joint, 4, (x, y), (x, y - 34));
        }
    }

    /// <summary>The gate is its mouth, the portcullis its teeth.</summary>
    void Gate()
    {
        double width = 84, top = -height * .44;
        Part(Smooth(Sharp(-width, 0), Sharp(-width, top + 30), (0, top - 22), Sharp(width, top + 30), Sharp(width, 0)), trim);
        Part(Smooth(Sharp(-width + 18, 0), Sharp(-width + 18, top + 40), (0, top), Sharp(width - 18, top + 40), Sharp(width - 18, 0)), Hex(0x3A1A24), cast: 0);
        // Teeth hang from the arch, so each starts 10 lower per step from the middle, while all
        // tips end at top + 62. The middle one is 46 long and the outer ones 26.
        for (int i = -2; i <= 2; i++) Part(Polygon((i * 25 - 11, top + 16 + Math.Abs(i) * 10), (i * 25 + 11, top + 16 + Math.Abs(i) * 10), (i * 25, top + 62)),
            Hex(0xF4EBD4), ink: 5, cast: .3);
        Part(Smooth((-34, 0), (-30, -26), (0, -34), (30, -26), (34, 0)), Hex(0xD85A6A), ink: 5, cast: 0);
    }
}

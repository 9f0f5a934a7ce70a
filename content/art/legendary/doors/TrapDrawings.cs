/*
 * Draws the traps that All lists by name, each entry with a flag telling whether it lies on the
 * floor and a call that draws it. Hanging traps put their origin at the point they swing or reach
 * from and extend from there, while floor traps are built around x = 0 just above y = 0. Shafts,
 * ropes and posts are drawn before the blades and wires that cover their ends.
 */
namespace KestroGames.Content;

/// <summary>What hangs in a doorway or lies before it, in the measures of a door.</summary>
sealed class TrapDrawings(Figure figure) : Sketch(figure)
{
    static readonly Material Steel = Material.Metal(0xB4C0CC);
    static readonly SKColor Wood = Hex(0x9A6A3C);

    /// <summary>By the names of the game's sprite fields.</summary>
    public static readonly (string Name, bool IsOnFloor, Action<TrapDrawings> Draw)[] All =
    [
        ("spear", false, trap => trap.Spears(Steel, Hex(0x8A7A6A))), ("woodspear", false, trap => trap.Spears(Hex(0xD8B078), Wood)), ("pendulum", false, trap => trap.Pendulum()),
        ("bucket", false, trap => trap.Bucket()), ("cleaver", false, trap => trap.Cleaver()), ("hammer", false, trap => trap.Hammer()),
        ("tripwire", true, trap => trap.Tripwire()), ("shark", true, trap => trap.Shark()),
        ("beartrapleft", true, trap => trap.BearTrap()), ("beartrapright", true, trap => trap.At(0, 0, 0, -1, 1, trap.BearTrap)),
    ];

    void Spears(Material tip, SKColor shaft)
    {
        // The shafts enter at x = -290, outside the doorway, and end at different depths. A tip
        // adds 130 to the reach, so the longest spear gets to 240, just past the far side at 230.
        foreach (var (y, reach) in new[] { (-560, 40), (-400, 110), (-240, 20), (-90, 90) })
        {
            Part(Tube((-290, y, 13), (reach, y, 13)), shaft, thickness: 24);
            Part(Smooth(Sharp(reach - 6, y - 34), Sharp(reach + 130, y), Sharp(reach - 6, y + 34), (reach + 16, y)), tip);
        }
    }

    /// <summary>
    /// The origin is the suspension point, 50 above the door's top. The blade ends 660 below it,
    /// which at a turn of 10 leaves about 140 free above the floor.
    /// </summary>
    void Pendulum() => At(60, -790, 10, 1, 1, () =>
    {
        Part(Tube((0, 0, 12), (0, 420, 12)), Wood);
        Part(Smooth(Sharp(-60, 400), (0, 420), Sharp(60, 400), (190, 470), Sharp(230, 560), (0, 660), Sharp(-230, 560), (-190, 470)), Steel,
            () => Line(SKColors.White.Fade(.8), 9, (-190, 568), (0, 636), (190, 568)));
    });

    void Bucket()
    {
        Line(8, (0, -800), (0, -640));
        At(0, -560, 24, 1, 1, () =>
        {
            Part(Polygon((-110, -80), (110, -80), (84, 110), (-84, 110)), Wood.Lighter(.15), () =>
            {
                for (int stave = -2; stave <= 2; stave++) Line(Wood.Darker(.3), 6, (stave * 44, -90), (stave * 34, 120));
            });
            Part(Slab(4, (-106, -30), (106, -30), (102, 4), (-102, 4)), Steel);
            // The liquid's oval is drawn last in the bucket and hides the straight upper edge of
            // the wood.
            Part(Oval(0, -80, 110, 26), Hex(0x7AC04A));
        });
        // The spill and its drops stand outside the bucket's turned group, so they fall straight
        // down although the bucket is tipped by 24.
        Part(Smooth(Sharp(60, -620), (130, -560), (126, -470), Sharp(108, -330), (90, -460), (60, -520)), Shiny(Hex(0x8AD050), .8));
        foreach (var (x, y, size) in new[] { (110, -250, 20), (96, -170, 14) }) Part(Oval(x, y, size, size * 1.3), Shiny(Hex(0x8AD050), 1), ink: 5);
    }

    void Cleaver() => At(40, -780, -12, 1, 1, () =>
    {
        Part(Tube((0, 0, 14), (0, 250, 16)), Wood);
        // The hole is cut from the blade itself, so whatever is behind shows through. The bright
        // line follows the sloping edge, 10 to 12 above it.
        Part(Slab(14, (-150, 230), (130, 230), (130, 620), (-150, 600)) - Oval(-100, 290, 26), Steel, () => Line(SKColors.White.Fade(.7), 10, (-140, 590), (120, 608)));
    });

    void Hammer() => At(-250, -600, 0, 1, 1, () =>
    {
        Part(Tube((-40, 0, 18), (260, 90, 18)), Wood);
        // The handle drops 90 over 300, a slope of about 17 degrees, so a turn of 16 sets the head
        // nearly square to it.
        At(290, 100, 16, 1, 1, () => Part(Slab(16, (-80, -160), (80, -160), (80, 160), (-80, 160)), Steel, () =>
            Fill(Slab(2, (-90, -120), (90, -120), (90, -96), (-90, -96)), Hex(0x6A7684))));
    });

    void Tripwire()
    {
        foreach (int side in FarAndNear) Part(Slab(6, (side * 220, -130), (side * 260, -130), (side * 260, 0), (side * 220, 0)), Wood);
        // The wire's ends at -230 and 230 lie within the posts, which span 220 to 260 on either
        // side; its middle sags by 16.
        Part(Tube((-230, -76, 5), (0, -60, 5), (230, -76, 5)), Hex(0xE8E0D0), ink: 5);
        At(210, -76, 0, 1, 1, () => Part(Smooth((-40, 20), (-30, -40), (0, -56), (30, -40), (40, 20)), Metal(Gold)));
    }

    void Shark()
    {
        Part(Smooth(Sharp(-260, -10), (-200, -90), (0, -110), (200, -90), Sharp(260, -10), (0, 20)), Hex(0x3F7FB8), () => Line(SKColors.White.Fade(.7), 9, (-190, -60),
            (-60, -84), (60, -66), (190, -74)));
        // The fin is drawn after the water and rises from its surface; the pale ripples follow, at
        // 190 to either side.
        Part(Smooth(Sharp(-60, -80), (-30, -260), Sharp(120, -380), (104, -220), Sharp(130, -80)), Hex(0x7A8EA4));
        foreach (int side in FarAndNear) Part(Smooth(Sharp(side * 190 - 60, -60), (side * 190, -110), Sharp(side * 190 + 60, -60), (side * 190, -40)), Hex(0xD8F0FF), ink: 5);
    }

    void BearTrap()
    {
        Part(Oval(0, -30, 210, 44), Metal(0x7A8694));
        foreach (int side in FarAndNear)
            for (int tooth = 0; tooth < 4; tooth++)
                At(side * (40 + tooth * 46), -50 - tooth * 16, side * (10 + tooth * 9), 1, 1, () => Part(Polygon((-24, 10), (0, -96), (24, 10)), Steel));
        Part(Oval(0, -42, 60, 18), Hex(0xD8402E));
        // This short line on the right is what makes the trap lopsided; the right-hand entry in
        // All mirrors the drawing, which takes the line to -270.
        Line(9, (200, -20), (270, -40));
    }
}

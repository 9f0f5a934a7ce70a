/*
 * Paints the inside of the tent as a place for fights, in a common and a pink version that differ
 * only in light and cloth. Draw works in the coordinates of Interiors and scales everything to the
 * size of Halls. It takes the tent from BigTop, dims it, and then adds the star, rigging, valance,
 * cannon and hoop, so that these stand out before the darker background. The props are drawn
 * around origins of their own, which Draw places.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The ring seen from its middle, behind fights and their results. The director has it lit in pink.</summary>
sealed class RingPlaces : Place
{
    const double Width = Interiors.Width, Height = Interiors.Height, Middle = Width / 2;

    /// <summary>The seats lie higher than behind the curtains, so that the far fighter of an upright fight stands on sawdust.</summary>
    const double Lift = 170;

    static readonly SKColor Cream = Hex(0xF8EBCB), Velvet = Hex(0xB82A34), Iron = Hex(0x4A5878);

    public override IEnumerable<string> Names => ["circus", "circus/boss"];

    public override SKSizeI Size => Halls.Size;

    public override void Draw(Pen pen, string name) => pen.Sized(0, 0, Size.Width / Width, () =>
    {
        // Whatever is not exactly "circus" gets the pink light, so a further entry in Names would
        // look like the boss's ring until it has a case here.
        var (light, cloth) = name == "circus" ? (Hex(0xFFBE48), Velvet) : (Hex(0xFF9AC8), Hex(0x56307E));
        pen.At(0, -Lift, () => new BigTop(ringX: Middle).Draw(pen));
        pen.Box(0, 0, Width, Height, BigTop.Gloom.Fade(.2));
        pen.At(Middle, 1040, () => DrawStarInSawdust(pen, light));
        // The rigging is drawn for the right side only, and its mirror image makes the left. The
        // pennants begin at the axis, so both strings join there.
        foreach (int side in Sides) pen.Sized(Middle, 0, 1, () => DrawRigging(pen, light, cloth), mirrored: side < 0);
        // Follows the rigging, to hide the upper ends of masts and ropes.
        pen.Valance(-10, Width + 10, -30, 110, 10, cloth);
        pen.Sized(150, 1250, .85, () => DrawCannon(pen, cloth));
        pen.Sized(Width - 150, 1230, 1, () => DrawHoop(pen, cloth));
    });

    static void DrawStarInSawdust(Pen pen, SKColor light)
    {
        pen.Dot(0, 0, 860, 150, light.Fade(.22));
        pen.Dot(0, 0, 760, 126, light.Lighter(.6).Fade(.3));
        var star = Polygon(1, 0, (0, -104), (150, -36), (560, -30), (250, 20), (380, 96), (0, 58), (-380, 96), (-250, 20), (-560, -30), (-150, -36));
        pen.Fill(star, Velvet.Fade(.3));
    }

    /// <summary>The right mast with its spotlight, a trapeze and a string of pennants. The origin is above the ring's middle.</summary>
    static void DrawRigging(Pen pen, SKColor light, SKColor cloth)
    {
        const double Mast = 900, MastFoot = 900, Lamp = 250;
        pen.Bunting(0, 90, Mast, 170, 90, 14, 1.5);
        foreach (int x in (int[])[560, 690]) pen.Cord(8, 3, Cream, (x, 0), (x - 30, 370));
        pen.Cord(20, 11, Gold, (516, 370), (674, 370));
        var mast = Strip(40, 52, (Mast, -10), (Mast, MastFoot));
        pen.GroundShadow(Mast, MastFoot, 80, 16);
        pen.Cel(mast, Cream.Mix(BigTop.Gloom, .25), 5, 12);
        pen.Clip(mast, () =>
        {
            for (int y = 0; y < MastFoot; y += 90) pen.Fill(Strip(36, 36, (Mast - 50, y + 50), (Mast + 50, y)), cloth);
        });
        // The beam falls across the axis, from 560 to -420, so that it overlaps its mirror image
        // in the middle of the ring. It starts at the lens, and the lamp painted next covers that
        // edge.
        pen.GradientDown(Polygon(1, 0, (Mast - 90, Lamp + 10), (Mast - 50, Lamp + 56), (560, 1120), (-420, 1120)), light.Fade(.5), light.Fade(.14), light.Fade(0));
        // The tilt carries the lens from -56, 0 to about 828, 287, which is where the beam begins.
        // Lamp position, angle and beam must be changed together.
        pen.At(Mast - 30, Lamp, -42, 1, 1, () =>
        {
            pen.Cel(Polygon(1, .5, (-56, -42), (40, -26, 0, 12), (40, 26, 0, 12), (-56, 42)), Iron, 5, 9);
            pen.Cel(Oval(-56, 0, 14, 40), light.Lighter(.7), 4, 0);
            pen.Glow(-60, 0, 130, light.Fade(.6));
        });
    }

    static void DrawCannon(Pen pen, SKColor cloth)
    {
        pen.GroundShadow(20, 0, 190, 28);
        pen.At(0, -130, -38, 1, 1, () =>
        {
            pen.Cel(Smooth((-130, 0), (-90, -72), Sharp(200, -54), Sharp(200, 54), (-90, 72)), cloth, 6, 18);
            pen.Cel(RoundBox(186, -68, 38, 136, 14), Gold, 5, 8);
            pen.At(110, 0, () => pen.Star(34, Cream, 3));
        });
        // One oval cut from the other leaves an open rim, through which the barrel can be seen.
        pen.Cel(Oval(0, -78, 80, 80) - Oval(0, -78, 60, 60), Gold, 5, 6);
        for (int spoke = 0; spoke < 4; spoke++) pen.At(0, -78, spoke * 45, 1, 1, () => pen.Cord(15, 8, Gold, (-62, 0), (62, 0)));
        pen.Cel(Oval(0, -78, 18, 18), Iron, 4, 5);
    }

    /// <summary>A burning hoop on a drum.</summary>
    static void DrawHoop(Pen pen, SKColor cloth)
    {
        const double Centre = -300, Radius = 104;
        pen.GroundShadow(0, 0, 160, 26);
        pen.Cord(20, 11, Iron, (0, -110), (0, Centre + Radius));
        pen.Glow(0, Centre, 240, Hex(0xFF9030).Fade(.35));
        // Seven flames, about 31.5 degrees apart, burn on the upper half; the middle one sits at
        // the top, at -404. The hoop is drawn after them and covers their feet.
        for (int i = -3; i <= 3; i++) pen.Flame(Radius * Math.Sin(i * .55), Centre - Radius * Math.Cos(i * .55), .9);
        pen.Cord(Oval(0, Centre, Radius, Radius).Path, 24, 14, Gold);
        pen.Cel(Polygon(1, 1, (-96, -116), (96, -116), (120, 0), (-120, 0)), Cream, 5, 12);
        // Factors 1.1 and .9 make the outer triangles lean with the drum, which widens downwards.
        for (int x = -72; x <= 72; x += 72) pen.Fill(Polygon(1, 0, (x * 1.1 - 38, -4), (x * .9, -108), (x * 1.1 + 38, -4)), cloth);
        foreach (var (y, reach) in new[] { (-116, 98), (0, 122) }) pen.Cord(24, 15, Gold, (-reach, y), (reach, y));
    }
}

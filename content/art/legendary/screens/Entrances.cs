/*
 * Paints the night street with its two doors in one go. Paint is the entry: Street lays sky, wall
 * and cobbles, then doors, bins and tally board go on top, then the two figures, and the light
 * comes last. The doors, bins and board draw around an origin that At has moved, so for a door y 0
 * is the ground and up is negative. Later calls cover earlier ones, so the order of calls is the
 * depth.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Behind the mode choice: two ways into the same dungeon, the tradesmen's entrance and one with a carpet and a doorman.</summary>
sealed class Entrances(Pen pen) : Stagecraft(pen)
{
    public const int Width = 2300, Height = 2040;

    /// <summary>
    /// Foot is the height where the wall meets the ground and Parapet the wall's top edge; Plain
    /// and Grand are the middles of the two doors across.
    /// </summary>
    const int Foot = 230, Plain = -540, Grand = 440, Parapet = -700;

    static readonly SKColor Masonry = Hex(0x8C8898), Marble = Hex(0xEEDCE8), Carpet = Hex(0x8A34B8), Magic = Hex(0xE880FF), Cobble = Hex(0x7C7484);
    static readonly SKColor Rust = Hex(0xA86038);

    public void Paint()
    {
        var scene = new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2);
        Street(scene);
        At(Plain, Foot, TradesmensDoor);
        At(Grand, Foot, GrandGate);
        At(-940, Foot + 70, Bins);
        At(-950, -330, -4, 1, Tally);
        Shadow(-60, Foot + 100, 120);
        Pen.Figure(Hosts.Narrator(), -60, Foot + 104, .76);
        Shadow(850, Foot + 110, 150);
        Pen.Figure(Hosts.Doorman(), 850, Foot + 110, .9);
        // Has to follow the painting, since it lights what is already there. The glows sit between
        // door and figure: -400 between -540 and -60, 640 between 440 and 850.
        Illuminate(scene, Hex(0x565898), light =>
        {
            light.Glow(-400, -40, 1250, Hex(0xF0D090), .8);
            light.Glow(640, -60, 1250, Hex(0xFFD8D0), .8);
        });
    }

    void Street(SKRect scene)
    {
        Pen.GradientDown(RoundBox(scene.Left, scene.Top, Width, 400, 0), Night, Hex(0x5A5CA8));
        for (int i = 0; i < 60; i++) Dot(Dice.Swing(Width / 2.0), Dice.Between(scene.Top, Parapet), 3, White);
        for (double x = scene.Left; x < scene.Right; x += 230) Pen.Cel(Box(x, Parapet - 90, x + 140, Parapet + 20), Masonry, 5, 14);
        Plane(RoundBox(scene.Left, Parapet, Width, Foot - Parapet, 0), Masonry.Shade(.45));
        Courses(new SKRect(scene.Left, Parapet, scene.Right, Foot), 140, 62, Masonry, .72);
        Plane(RoundBox(scene.Left, Foot, Width, Height, 0), Cobble.Shade(.7));
        // Perspective: the step uses the old size before it grows, so the rows lie at 250, 280.8
        // and 314.7 while the stones go 44, 48.4, 53.2. The random start of a row keeps the joints
        // from lining up.
        for (double y = Foot + 20, size = 44; y < scene.Bottom; y += size * .7, size *= 1.1)
            for (double x = scene.Left + Dice.Swing(size); x < scene.Right; x += size * 2.1)
                if (Dice.Chance(.8)) Pen.Cel(Blob(x, y, size, size * .3, Seed, .1), Cobble.Lighter(Dice.Between(0, .16)), 0, 5);
        Cord(Slate, 30, (-20, Parapet), (-20, Foot - 50), (10, Foot - 6));
        foreach (int y in (int[])[-520, -240]) Part(Box(-46, y, 6, y + 26), Iron);
    }

    /// <summary>Low, crooked, and not locked: nobody has ever tried to break in.</summary>
    void TradesmensDoor()
    {
        var arch = new Arch(150, 440);
        Plane(arch.Outline(), Orange, () => Pen.Glow(30, -120, 300, Yellow));
        Pen.Clip(arch.Outline(), Lurker);
        // The leaf stands ajar: cutting it with the outline trims it to the arch on the left, and
        // its slanting right edge, 60 at the top and 34 at the foot, leaves the gap in which the
        // lurker shows.
        Striped(arch.Outline() & Poly((-160, -460), (60, -460), (34, 0), (-160, 0)), Timber, Timber.Darker(.14), 36, 2);
        foreach (int y in (int[])[-320, -110]) At(-60, y, y * .02, 1, () => Part(Box(-92, -14, 84, 14), Iron));
        // Painted after the leaf, so that the claws grip round it: they start at 60 in the gap and
        // end near 2, while the edge at that height is near 42.
        for (int claw = 0; claw < 3; claw++) Part(Tube((60, -150 + claw * 26, 14), (24, -146 + claw * 28, 11), (2, -136 + claw * 28, 3)), Green);
        foreach (var (x, y, turn, _) in arch.Steps(92, 32)) At(x, y, turn + Dice.Swing(6), 1, () => Pen.Cel(Box(-46, -34, 46, 34, 14), Stone, 4.5, 9));
        At(0, -510, -4, 1, () => Striped(Poly((-200, -60), (200, -60), (250, 20, -10), (-250, 20)), Rust, Rust.Darker(.2), 18));
        Fill(Poly((36, 0), (150, 0), (260, 150), (20, 150)), Yellow.Fade(.25));
        Part(Poly((-130, 14), (130, 14), (160, 76), (-160, 76)), Rope, () => Pen.At(0, 46, 0, 1, .5, () => Pen.Thing(Things.Skull, 0, 0, 96)));
        Cord(Iron.Colour, 7, (-190, -400), (-236, -450), (-250, -420));
        Pen.Sized(-250, -376, 3.2, () => Pen.Lantern(0, 0));
        Lamp(-250, -346, 220, Lamplight);
        Lamp(90, -130, 190, Orange);
    }

    void Lurker()
    {
        // The horn goes first, so that the head covers its root.
        Bit(Tube((96, -300, 16), (126, -370, 2)), Bone);
        Part(Tube((62, -250, 74), (30, 0, 84)), Green);
        Eyes(90, -262, 19, (.2, .2), .3, Green, 16, Red);
        Mouth(Smooth(Sharp(30, -216), Sharp(124, -222), (84, -184)), 4);
    }

    /// <summary>Guests in, guests out.</summary>
    void Tally()
    {
        Part(Box(-130, -120, 130, 120), Timber);
        Plane(Box(-112, -102, 112, 102), Hex(0x34484C));
        Pen.Thing(Things.DoorIn, -72, -48, 64);
        Pen.Thing(Things.DoorOut, -72, 54, 64);
        Lamp(0, 0, 130, Warm.Times(.5));
        Pen.Text("0", 40, 80, 76, White);
        // Four strokes and a slash make five, so the four groups beside the way in count 20,
        // against the 0 beside the way out.
        foreach (var (x, y) in new[] { (-22, -70), (44, -72), (-20, -24), (46, -26) })
        {
            for (int stroke = 0; stroke < 4; stroke++) Line(White, 4, (x + stroke * 13, y - 14), (x + stroke * 13 + 2, y + 14));
            Line(White, 4, (x - 6, y + 10), (x + 46, y - 10));
        }
    }

    /// <summary>What the last guests left behind.</summary>
    void Bins()
    {
        Shadow(0, 0, 170);
        // Sword and axe come before the bin, which hides their lower ends; helmet and shield come
        // after it and lie in front.
        Pen.Thing(Things.Sword, -70, -320, 220, -50);
        Pen.Thing(Things.Axe, 50, -310, 200, 4);
        Striped(Taper(-250, 116, 0, 96), Steel, Slate.Fade(.5), 15);
        Part(Box(-126, -266, 126, -236), Steel);
        Pen.Thing(Things.Helmet, -10, -300, 130, -16);
        Pen.Thing(Things.Shield, 130, -60, 160, 16);
        Part(Tube((-120, 24, 7), (-170, 10, 6), (-176, -30, 3)), Pink);
        foreach (int x in (int[])[-66, -30]) Part(Disc(x, -42, 19), Pink);
        Part(Smooth((-130, 10), (-90, -34), (-40, -30), Sharp(20, 4), (-40, 30), (-100, 32)), Stone.Darker(.15));
        Eyes(-34, -12, 10, (.6, -.4));
        Dot(20, 4, 7, Pink);
    }

    void GrandGate()
    {
        var arch = new Arch(190, 540);
        Pen.Cel(Box(-380, -700, 380, 0), Marble.Shade(.5), 6, 14);
        Plane(arch.Outline(), Carpet, () =>
        {
            for (int ray = 0; ray < 12; ray++)
                Fill(Poly((0, -240), (SKPoint)Around(0, -240, 500, ray * 30), (SKPoint)Around(0, -240, 500, ray * 30 + 14)), Magic.Fade(.5));
            Pen.Glow(0, -240, 300, Warm);
            // The outer chests stand at -74 and the middle one at -190, as 1 - |i| is 1 only
            // there.
            for (int i = -1; i <= 1; i++) Pen.Thing(Things.Chest, i * 104, -74 - (1 - Math.Abs(i)) * 116, 160, i * 6);
            foreach (int side in Sides)
                Striped(Poly((0, -550, -side * 60), (side * 160, -250, -side * 10), (side * 176, 0), (side * 200, 0), (side * 200, -550)), Red, Brick, 14);
        });
        Part(arch.Ring(44), Brass);
        foreach (var (x, y, _, _) in arch.Steps(90, 22)) Bit(Disc(x, y, 12), Glossy(Magic));
        foreach (int side in Sides) At(side * 312, 0, Column);
        Pen.Cel(Poly((-420, -690), (0, -900), (420, -690), (420, -650), (-420, -650)), Marble, 6, 14);
        // Runs to 800 below the foot, which is 1030 in the scene, just past its bottom edge at
        // 1020.
        Plane(Poly((-190, -4), (190, -4), (520, 800), (-520, 800)), Carpet, () =>
        {
            foreach (int side in Sides) Pen.Stroke(Curve(false, (side * 164, 0), (side * 466, 800)), 14, Gold);
        });
        RopeFence();
        Lamp(0, -240, 330, Magic);
    }

    void Column()
    {
        Striped(Taper(-600, 44, -40, 52), Marble, Marble.Shade(.4), 11);
        Part(Box(-68, -60, 68, 4), Brass);
        Part(Taper(-656, 74, -590, 48), Brass);
    }

    void RopeFence()
    {
        // Hangs from 20 below the top of the first post to the top of the second, and goes first
        // so that the posts cover its ends.
        Cord(Red, 14, (-250, -110), (-290, -20), (-330, -30));
        foreach (var (x, y) in new[] { (-250, 40), (-330, 140), (250, 40) })
        {
            Shadow(x, y, 40);
            Part(Disc(x, y, 40, 13), Brass);
            Part(Box(x - 10, y - 170, x + 10, y), Brass);
            Part(Disc(x, y - 178, 22), Brass);
        }
    }
}

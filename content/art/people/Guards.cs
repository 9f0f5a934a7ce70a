/*
 * Registers two pictures for each guard, the helmeted head and the hand. The table holds face,
 * mood, colours and tilt; GuardHead turns such an entry into shapes, and Draw sketches them into a
 * figure before placing it on the canvas. Helmet can also be drawn alone, on another head.
 */
namespace KestroGames.Content;

/// <summary>Hob, Nob and Gob of the town's watch, who look over whatever edge there is: "guard/hob", and the hands that hold on to it, "guard/hob/hand".</summary>
[Draws("guard")]
sealed class Guards : ListedPainter
{
    const float HeadMiddle = 270, HeadGround = 290;

    /// <summary>
    /// Named picks entries by position, so a new guard belongs at the end; a number outside the
    /// table throws.
    /// </summary>
    static readonly Dictionary<string, Guard> all = new()
    {
        ["hob"] = new(new() { Race = Race.Goblin, Hair = 3, HairColour = 1, Brows = 3, Beard = 2, Nose = 1, Skin = 3, Iris = 2, Ears = 1 },
            new(.06, -8, 0, .36, .45, .45), 0xB4C850, 0x3F7FB8, -7),
        ["nob"] = new(new() { Race = Race.Orc, Hair = 3, Mouth = 4, Brows = 5, Beard = 2, Skin = 1, Iris = 2, Ears = 1 }, new(.30, 17, .2, .44, 0, .55), 0x86A84C, 0xC8382E, 0),
        ["gob"] = new(new() { Race = Race.Goblin, Hair = 3, HairColour = 4, Mouth = 1, Brows = 0, Nose = 5, Mark = 7, Skin = 3, Iris = 0, Ears = 2 },
            new(.42, -5, .18, .5, -.45, .4), 0x7CB060, 0x6FA03A, 7),
    };

    /// <summary>Hob is 1, Nob 2, Gob 3.</summary>
    public static Guard Named(int number) => all.Values.ElementAt(number - 1);

    public Guards()
    {
        foreach (var (name, guard) in all)
        {
            Add(name, new(540, 430), pen => Draw(pen, name, HeadMiddle, HeadGround, figure => new GuardHead(figure, guard).Draw()));
            Add($"{name}/hand", new(140, 108), pen => Draw(pen, name, 70, 48, figure => new GuardHead(figure, guard).Hand()));
        }
    }

    static void Draw(Pen pen, string name, float x, float y, Action<Figure> sketch)
    {
        // Head and hand start from the same dice text, as both pass the bare name.
        var figure = new Figure(new Dice("guard/" + name));
        sketch(figure);
        pen.Canvas.Translate(x, y);
        figure.Draw(pen.Canvas);
    }
}

/// <param name="Skin">The hands' colour.</param>
/// <param name="Tilt">Degrees by which the head leans.</param>
sealed record Guard(FaceFeatures Face, Mood Mood, uint Skin, uint Plume, double Tilt);

sealed class GuardHead(Figure figure, Guard guard) : Creature(figure)
{
    const uint Steel = 0xB4BEC6, Brass = 0xD9A43A, Seam = 0x5A646A;

    /// <summary>
    /// The tilt turns head and helmet together. Helmet on its own does not lean, so its caller has
    /// to set the angle.
    /// </summary>
    public void Draw() => At(0, 0, guard.Tilt, 1, 1, () =>
    {
        // The face takes the same colour as the fingers in Hand, in place of one chosen by the
        // face's Skin number.
        new PlayerHead(Figure, guard.Face with { SkinColour = Hex(guard.Skin) }, guard.Mood).Draw();
        Helmet();
    });

    /// <summary>On whatever wears the guard's head, in its coordinates.</summary>
    public void Helmet()
    {
        // Plume, cap, brim, star: each covers the joint with the one before, so the order matters.
        Part(Smooth((-14, -160), Sharp(-34, -226), (20, -252), (90, -234), Sharp(130, -180), (66, -186), (16, -154)), Hex(guard.Plume), () =>
        {
            // Each line starts higher and ends lower than the last: with lift 0 it runs from -166
            // to -216, with lift 36 from about -180 to -180.
            foreach (int lift in new[] { 0, 18, 36 }) Line(Hex(guard.Plume).Darker(.3), 6, (0, -166 - lift * .4), (34, -214 + lift * .6), (96, -216 + lift));
        });
        Part(Smooth(Sharp(-120, -38), (-120, -96), (-72, -152), (0, -170), (72, -152), (120, -96), Sharp(120, -38), (60, -62), (0, -70), (-60, -62)), Metal(Steel),
            () => Line(Hex(Seam), 6, (0, -168), (-2, -110), (0, -66)));
        Part(Tube((-158, -34, 11), (-80, -54, 15), (0, -62, 16), (80, -54, 15), (158, -34, 11)), Metal(Brass));
        Part(Star(0, -112, 24, 5, .5), Metal(Brass), ink: 4, cast: .3);
    }

    public void Hand()
    {
        // From right to left, so that each finger overlaps its right neighbour; they lie about 25
        // apart but are some 30 thick.
        for (int finger = 3; finger >= 0; finger--)
            Part(Tube((finger * 25 - 38, -20, 15), (finger * 26 - 40, 14, 16), (finger * 25 - 38, 38, 13)), Hex(guard.Skin));
    }
}

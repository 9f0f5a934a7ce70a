/*
 * Paints two shopkeepers, and defines the figure of one of them. The first Draw turns the time of
 * day and a blink into a mood and passes it to the second, which can also be called with a mood
 * directly. The second builds the figure, lets it draw its parts, and then puts it on the canvas.
 * Armourer supplies the sizes, the pose and the parts that set him apart from Somebody.
 */
namespace KestroGames.Content;

/// <summary>The two who sell what heroes need. They stand behind their counters from the knees up and get tired at night.</summary>
static class Shopkeepers
{
    public static readonly SKSizeI Size = new(860, 900);

    static readonly FaceFeatures Brannock = new() { Race = Race.Human, Skin = 2, Hair = 7, HairColour = 0, Brows = 2, Beard = 6, Nose = 5, Ears = 1, Mouth = 0, Eyes = 0, Iris = 1, Mark = 9 };

    /// <param name="lid">How far the eyes are shut by blinking, at least.</param>
    public static void Draw(SKCanvas canvas, bool isMagician, bool isNight, double lid)
    {
        var mood = isNight ? Mood.Sleepy : isMagician ? Mood.Scared with { LookX = .2, Pupil = .34 } : Mood.Smug with { Lid = .2 };
        // The larger value wins, so a blink never opens eyes that the mood keeps partly shut: with
        // a mood of .2, a blink of 0 leaves .2 and one of .55 gives .55.
        Draw(canvas, isMagician, mood with { Lid = Math.Max(mood.Lid, lid) });
    }

    public static void Draw(SKCanvas canvas, bool isMagician, Mood mood)
    {
        float scale = isMagician ? 1.06f : 1.22f;
        var figure = new Figure(new Dice(isMagician ? "questgiver/quebbet" : "brannock"));
        if (isMagician) QuestGivers.Create(figure, "quebbet", mood).Draw();
        else new Armourer(figure, Brannock with { Mouth = mood == Mood.Happy ? 2 : 0 }) { Face = mood }.Draw();
        canvas.Save();
        // The feet go 100 figure units below the picture's edge, 122 pixels at a scale of 1.22,
        // which cuts the legs off.
        canvas.Translate(Size.Width / 2f, Size.Height + 100 * scale);
        figure.Draw(canvas, scale);
        canvas.Restore();
    }
}

/// <summary>Brannock: calm, huge, and always holding something he could lift with one finger.</summary>
sealed class Armourer : Somebody
{
    public Armourer(Figure figure, FaceFeatures face) : base(figure, face)
    {
        (Coat, Sleeve, Cuff, HasRobe) = (0x6E7A8A, Skin, Metal(0xA9B6C8), true);
        (Shoulder, Belly, Hip, Trunk, Arm, FistSize, HeadSize) = (168, 138, 112, 216, 50, 46, 1.16);
        Pose = Pose.Stand with { Hand = (-196, -224), Blade = -8, Other = (204, -206) };
    }

    protected override void Chest() => Fill(Smooth(Sharp(-50, -230), Sharp(50, -230), (30, -150), (0, -128), (-34, -150)), Skin.Colour);

    protected override void Over()
    {
        // The leather lies over the chest and coat; the pocket, its seam and the stains are drawn
        // as details of this part.
        Part(Smooth(Sharp(-96, -150), (0, -134), Sharp(96, -150), (116, -40), (138, 40), Sharp(150, 176), Sharp(-150, 176), (-138, 40), (-116, -40)), 0x8A5230, () =>
        {
            Fill(Slab(10, (-70, 10), (66, 10), (70, 92), (-74, 92)), Hex(0x7A4628));
            Line(Hex(0x5A3018), 5, (-72, 12), (0, 18), (68, 12));
            foreach (var (x, y) in new[] { (-60, -90), (44, -60), (-20, -30) }) Fill(Oval(x, y, 15, 9), Hex(0x5A3018).Fade(.5));
        });
        foreach (int side in FarAndNear) Part(Tube((side * 84, -146, 12), (side * 104, -214, 12)), 0x8A5230);
    }

    protected override void Weapon()
    {
        // The shaft runs up to -160 and the head down to -150, so they overlap and no gap shows
        // between them.
        Part(Tube((0, 70, 13), (0, -160, 13)), 0x8A5A34);
        Part(Slab(12, (-84, -226), (84, -226), (84, -150), (-84, -150)), Metal(0xA9B6C8), () => Fill(Polygon((-100, -196), (100, -196), (100, -182), (-100, -182)), Hex(0xF0C042)));
    }
}

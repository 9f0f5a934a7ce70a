/*
 * Draws the keeper either standing with all he owns or seated behind a desk. The grade is the only
 * input: Post turns it into a rank that picks cloth and mood, the From constants switch garments
 * on, and Grown stretches belly, horns and stamp in between. Draw and DrawSeated share Trunk, Head
 * and Stamp and must call them from back to front. Trunk in turn chooses Braces or Jacket.
 */
namespace KestroGames.Content;

/// <summary>
/// Has the keys to everything and a stamp for every request. Horns, belly and stamp grow with his grade, and every third grade is a
/// promotion: from shirt sleeves to waistcoat, suit, wings and robe.
/// </summary>
sealed class UnderworldKeeper(Figure figure, int grade) : Caricature(figure)
{
    /// <summary>
    /// Each threshold is the first grade of a post, 1 + 3 * post. If GradesAPost changes, these
    /// must change too, or clothes and cloth colour will no longer turn together.
    /// </summary>
    const int GradesAPost = 3, WaistcoatFrom = 4, SuitFrom = 7, WingsFrom = 10, RobeFrom = 13;

    static readonly SKColor Plum = Hex(0x9A5AC8), Horn = Hex(0xF2E2BC), Amber = Hex(0xFFC22E), Soot = Hex(0x2A2440), Velvet = Hex(0xA82A44);
    static readonly SKColor[] Cloths = [Hex(0x7A6248), Hex(0x3E7A68), Hex(0x3F5490), Hex(0x45405E), Hex(0x2E2A44)];
    static readonly Mood[] Moods = [Mood.Scared, Mood.Sleepy, Mood.Smug, Mood.Sly, Mood.Angry];

    /// <summary>
    /// Counts from zero: grades 1 to 3 give 0 and 13 to 15 give 4. Cloths and Moods have five
    /// entries, so grade 16 would run past their ends.
    /// </summary>
    int Post => (grade - 1) / GradesAPost;
    SKColor Cloth => Cloths[Post];
    /// <summary>
    /// Below the suit the arms stay in shirt sleeves, even when the waistcoat already has the
    /// cloth's colour.
    /// </summary>
    SKColor Sleeve => grade >= SuitFrom ? Cloth : Linen;
    double Belly => Grown(96, 150);

    public void Draw()
    {
        foreach (int side in grade >= WingsFrom ? FarAndNear : []) At(side * 104, -340, side * -16, side, 1, () => BatWing(Grown(150, 190), Hex(0x6A3480)));
        if (grade >= RobeFrom) Part(Smooth(Sharp(-130, -350), Sharp(130, -350), (206, -170), Sharp(236, -14), (0, -30), Sharp(-226, -14), (-200, -170)), Velvet);
        Part(Tube((60, -120, 15), (170, -60, 12), (236, -84, 9), (246, -130, 7)), Plum);
        Part(Polygon((218, -120), (256, -182), (276, -114)), Plum.Darker(.2));
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 48, -130, 44), (side * 66, -44, 30)), Cloth.Darker(.15));
            At(side * 72, 0, 0, -side, 1, () => Boot(0, 0, 34, Shiny(Soot), 0xF8EED6));
        }
        Trunk();
        // Elbow and hand are measured from the belly, so the arm keeps clear of it. At a belly of
        // 150 the hand is at x = 194, and the belonging after it uses the same sum.
        Part(Tube((108, -318, 34), (Belly + 50, -270, 29), (Belly + 44, -226, 25)), Sleeve);
        At(Belly + 44, -208, Belonging);
        At(0, -420, -3, 1.4, 1.4, Head);
        Part(Tube((-108, -318, 34), (-164, -240, 29), (-200, -276, 25)), Sleeve);
        At(-206, -290, -8, 1, 1, () => Stamp(Grown(.62, 1.1)));
    }

    /// <summary>Behind a desk whose top is at y = -140.</summary>
    public void DrawSeated()
    {
        // Leaves out legs, tail, wings, cape and the second arm. What the trunk shows below the
        // desk's top has to be covered by a desk that the caller paints afterwards, as
        // KeepersOffice does.
        Trunk();
        At(0, -404, 0, 1.38, 1.38, Head);
        Part(Tube((-108, -308, 34), (-190, -220, 29), (-226, -256, 25)), Sleeve);
        // Turned by 180, the stamp points its rubber at the desk. Its size is fixed here and does
        // not follow the grade.
        At(-236, -272, 180, 1, 1, () => Stamp(.55));
    }

    /// <summary>Around its middle.</summary>
    public void Head()
    {
        // Drives length, spread and thickness at once. The tip's y is -70 - horns * .85, which is
        // about -75 for 6 and -133 for 74.
        double horns = Grown(6, 74);
        foreach (int side in FarAndNear)
        {
            var horn = Tube((side * 44, -42, 15 + horns * .12), (side * (60 + horns * .7), -52 - horns * .15, 12 + horns * .1), (side * (62 + horns * .8), -70 - horns * .85, 2));
            Part(horn, grade >= RobeFrom ? Brass : Horn, () => Hoops(horn, 20, Wood.Fade(.2), 5));
            Part(Smooth((side * 60, -20), Sharp(side * 108, -22), (side * 66, 14)), Plum);
        }
        Part(Smooth((-56, -42), (0, -64), (56, -42), (80, 30), (46, 72), (-46, 72), (-80, 30)), Plum, () => Cheeks(0, 20, 26, 52, .4));
        for (int hair = 0; hair < 3; hair++) Line(Soot, 3.4, (36, -52 + hair * 3), (4, -70 + hair * 7), (-30, -60 + hair * 7));
        foreach (int side in FarAndNear) Eye(side * 27 - 3, -10, 21, Moods[Post], side, Amber, Plum);
        foreach (int side in FarAndNear) Brow(side * 29 - 3, -36, 48, Moods[Post].Slant, side, Soot);
        // Centred on the eye at 1 * 27 - 3 = 24, so it must move with that eye.
        if (grade >= WingsFrom) Stroke(Oval(24, -9, 26), 4, Amber);
        // The curve rises by 4 with each post, from -6 to 10.
        Mouth(-3, 40, 88, 20, Post * 4 - 6, grade >= WingsFrom ? "both" : "low", false);
        Nose(-6, 16, 14, Plum);
    }

    /// <summary>
    /// Grade 1 gives the first value and the top grade the last. The 1.0 keeps the division from
    /// being cut to a whole number, which would hold the first value until the top grade. Lerp does
    /// not clamp, so higher grades would overshoot.
    /// </summary>
    double Grown(double first, double last) => double.Lerp(first, last, (grade - 1.0) / (Buildings.LairLevels - 1));

    void Trunk()
    {
        // Only the lower points follow the belly; the shoulders stay at 116, where arms and head
        // expect them.
        var trunk = Smooth((-Belly * .8, -104), (-Belly, -190), (-116, -326), (0, -362), (116, -326), (Belly, -190), (Belly * .8, -104), (0, -86));
        Part(trunk, grade >= WaistcoatFrom ? Cloth : Linen, () =>
        {
            if (grade < WaistcoatFrom) Braces();
            else Jacket();
        });
        Part(Polygon((-10, -312), (10, -312), (22, -236), (0, -208), (-20, -236)), grade >= RobeFrom ? Amber : Scarlet, ink: 4);
        // A star on his name plate for each grade within the post.
        Part(Block(40, -272, 104, -240, 5), Linen, ink: 3.4);
        // The remainder starts again with each post: grade 3 shows three stars, grade 4 one. Three
        // is also what the plate holds, at x = 53, 72 and 91.
        for (int star = 0; star <= (grade - 1) % GradesAPost; star++) Fill(Star(53 + star * 19, -256, 10, 5, .5), Scarlet);
        if (grade >= RobeFrom) foreach (int side in FarAndNear) Part(Scallops(Oval(side * 94, -336, 62, 28, side * 20), 22, 7), Linen);
    }

    void Braces()
    {
        // Here the cloth makes the trousers, since the trunk itself is linen. The braces end at
        // -150, a little below the waistband's edge at -156.
        Fill(Block(-200, -156, 200, -60), Cloth);
        foreach (int side in FarAndNear) Line(Velvet, 16, (side * 60, -360), (side * 50, -150));
    }

    void Jacket()
    {
        // The stripes come first, so that lapels and shirt cover them at the chest. The shirt's
        // wedge is narrower than the lapels', 54 against 92, and leaves a strip of them on each
        // side.
        if (grade >= WingsFrom) for (int x = -156; x < 160; x += 24) Line(Linen.Fade(.25), 2.6, (x * .7, -360), (x, -200), (x * .85, -86));
        if (grade >= SuitFrom) Fill(Polygon((-92, -360), (92, -360), (0, -160)), Cloth.Lighter(.25));
        Fill(Polygon((-54, -360), (54, -360), (0, -186)), Linen);
        Line(4, (0, -186), (2, -86));
        foreach (int y in (ReadOnlySpan<int>)[-160, -124]) Fill(Oval(-14, y, 8), Amber);
        Line(Amber, 5, (-14, -160), (-50, -140), (-84, -172));
    }

    /// <summary>Keys, coffee or the rule book, held at the origin.</summary>
    void Belonging()
    {
        // Follows the place within the post: the first grade holds the mug, the second the book
        // and the third the keys. The fist after the switch closes over whichever was painted.
        switch (grade % GradesAPost)
        {
            case 0:
                for (int turn = -34; turn <= 34; turn += 34) At(0, 44, turn, 1, 1, Key);
                Part(Oval(0, 30, 34) - Oval(0, 30, 24), Iron, ink: 3.4);
                break;
            case 1:
                Part(Block(-84, -44, -14, 36, 12), Linen, () => Fill(Oval(-49, -38, 28, 8), Wood));
                Fill(Star(-52, 2, 18, 5, .5), Scarlet);
                break;
            default:
                Part(Block(-44, -6, 62, 124), Linen);
                Part(Block(-52, -10, 48, 120), Velvet, () => Fill(Star(-2, 66, 28, 5, .45), Amber));
                break;
        }
        Fist(0, 0, 30, 0, Plum);
    }

    void Key() => Part(Oval(0, 24, 15) + Block(-6, 30, 6, 100, 3) + Block(0, 70, 22, 80, 2) + Block(0, 88, 22, 98, 2), Brass, ink: 3.4);

    /// <summary>Held by its handle at the origin, the rubber upwards.</summary>
    void Stamp(double size)
    {
        // The scaling holds the stamp alone; the fist is painted outside it, so a larger stamp
        // does not swell the hand.
        At(0, 0, 0, size, size, () =>
        {
            Part(Tube((0, 30, 13), (0, -60, 13), (0, -112, 30)) + Oval(0, 62, 34, 30), Shiny(Timber));
            // Reaches 10 under the block that is painted next, so no gap shows between them.
            Part(Block(-88, -190, 88, -160), Scarlet);
            Part(Block(-98, -170, 98, -104, 12), grade >= WingsFrom ? Brass : Timber.Lighter(.2), () =>
            {
                Fill(Block(-62, -158, 62, -116, 6), Linen);
                // The two sides give opposite slants through (0, -137), which together make a
                // cross.
                foreach (int side in FarAndNear) Line(Scarlet, 9, (-16, -137 - side * 13), (16, -137 + side * 13));
            });
        });
        Fist(0, 0, 30, 0, Plum, -1);
    }
}

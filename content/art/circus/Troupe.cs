/*
 * Paints circus performers as caricatures on the figure handed to the constructor, one method per
 * act. Act picks a performer by number and runs its method, which builds the picture piece by
 * piece; helpers such as StrongwomanHead or Chair draw around an origin of their own and are set
 * in place, turned and scaled by At. Y grows downward and the ground is at 0, so heights are
 * negative. Later pieces lie over earlier ones, so the order of statements decides what hides
 * what. Loops over FarAndNear use side as a sign that mirrors x positions for paired limbs.
 */
namespace KestroGames.Content;

/// <summary>The circus's acts. Each goes a little wrong.</summary>
sealed partial class Troupe(Figure figure) : Caricature(figure)
{
    static readonly SKColor Peach = Hex(0xEFB084), Goblin = Hex(0x8DB44E), Chalk = Hex(0xF6F0EA), Soot = Hex(0x3A3048), Teal = Hex(0x2A9490);
    static readonly SKColor Ginger = Hex(0xD8621E);
    static readonly SKColor Plum = Hex(0x7A3E9E), Rose = Hex(0xF08AB0), Fur = Hex(0x96592E);

    /// <param name="number">From 1; the director is the last.</param>
    public void Act(int number)
    {
        // The order here is the numbering: 1 takes index 0 and 11 takes the director. With eleven
        // entries, 0 or 12 throws an index error before anything is painted. A new act put in the
        // middle shifts the numbers of those behind it.
        Action[] acts = [Strongwoman, Mime, Swallower, Cannonball, Tamer, Bear, Conjurer, Clown, FireEater, Escapist, Director];
        acts[number - 1]();
    }

    /// <summary>It is her tea break. One hand is enough for the weights, and for the bird on them.</summary>
    public void Strongwoman()
    {
        // The barbell comes first so that the raised arm and its fist, painted later, close over
        // the bar.
        Barbell();
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 64, -210, 66), (side * 92, -130, 48), (side * 84, -60, 28)), Peach);
            // The boot is drawn once around its own origin; the horizontal scale of -side flips it
            // for one foot, so the two point opposite ways.
            At(side * 84, 0, 0, -side, 1, () => Boot(0, 0, 40, Shiny(Scarlet, .5), 0xF0C042));
        }
        Part(Tube((120, -420, 62), (214, -468, 70), (246, -530, 48), (186, -620, 48), (124, -690, 32)), Peach,
            () => Fill(Star(220, -466, 30), Teal.Darker(.2)));
        Fist(112, -716, 44, -96, Peach);
        // The outline is kept in a variable because Hoops needs the very shape that Part paints,
        // so that the stripes follow the same curves.
        var leotard = Smooth((-130, -462), (0, -440), (130, -462), (150, -360), (112, -276), (132, -200), (0, -156), (-132, -200), (-116, -276), (-160, -360));
        Part(Oval(0, -436, 150, 62), Peach);
        Part(leotard, Linen, () =>
        {
            Hoops(leotard, 52, Teal, 20);
            Fill(Block(-150, -264, 150, -140), Teal);
        });
        Part(Forms.Strip(44, 44, (-120, -274), (0, -258), (118, -274)), Hex(0x6A3A22), thickness: 44);
        Part(Star(-6, -258, 50, 8, .74), Brass);
        Part(Tube((-136, -424, 58), (-212, -366, 62), (-258, -330, 44)), Peach);
        Part(Tube((-260, -330, 44), (-290, -390, 40), (-276, -450, 28)), Peach);
        At(-30, -536, -6, 1, 1, StrongwomanHead);
        At(-204, -500, -10, 1, 1, Teacup);
        // The lifted little finger goes on before the fist, which then hides its root. The fist
        // also has to come after the teacup to cover the handle.
        Part(Tube((-296, -462, 10), (-326, -480, 9), (-332, -508, 8)), Peach);
        Fist(-272, -476, 35, 0, Peach, -1);
    }

    /// <summary>
    /// Drawn level around the middle of the bar, then tilted as a whole by At, so plates, lettering
    /// and bird stay in line. The bird rests on the left plate: the centre at y 8 less the radius
    /// of 96 gives a top edge at -88, where its belly lies.
    /// </summary>
    void Barbell() => At(70, -724, -4, 1, 1, () =>
    {
        Part(Tube((-300, 0, 11), (-150, -14, 11), (0, -12, 11), (150, -4, 11), (260, 16, 11)), Steel);
        foreach (var (x, y) in new[] { (-320, 8), (262, 22) })
        {
            Part(Oval(x, y, 96), Shiny(Hex(0x4A4866), .9));
            Figure.Text("500", x, y + 24, 68, Linen);
        }
        Part(Smooth((-350, -112), (-330, -142), (-302, -122), Sharp(-272, -130), (-296, -94), (-330, -88)), Gold);
        Part(Polygon((-346, -126), (-370, -116), (-348, -108)), Ginger, ink: 3);
        Bead(-334, -122, 5, Ink);
    });

    /// <summary>
    /// Built from back to front around the middle of the face: bun and loose hair, face, then the
    /// fringe over the forehead. Painting the hair after the face would bury it.
    /// </summary>
    void StrongwomanHead()
    {
        Part(Scallops(Oval(24, -116, 44, 36), 34, 8), Ginger);
        Part(Scallops(Oval(6, -26, 104, 86), 44, 11), Ginger);
        Part(Smooth((-70, -62), (0, -78), (72, -60), (88, 20), (56, 86), (-8, 100), (-68, 82), (-90, 18)), Peach, () => Cheeks(-6, 30, 40, 54, .8));
        Part(Smooth(Sharp(-92, -20), (-72, -80), (0, -102), (76, -80), Sharp(92, -16), (50, -54), Sharp(-4, -76), (-56, -54)), Ginger);
        Eyes(-10, -8, 24, 34, Mood.Smug, Peach.Mix(Teal, .3), Ginger.Darker(.3), .18);
        Part(Smooth(Sharp(-44, 56), (-22, 46), Sharp(-12, 52), (0, 44), Sharp(28, 48), (4, 74), (-24, 74)), Shiny(Scarlet, .6), ink: 3, cast: 0);
        Line(4, (-44, 56), (-12, 61), (30, 47));
        Nose(-16, 24, 16, Peach);
    }

    /// <summary>
    /// The handle is stroked before the cup so that the cup covers its inner half and it seems to
    /// grow out of the side.
    /// </summary>
    void Teacup()
    {
        Under(() => Line(Linen.Fade(.7), 9, (0, -40), (-12, -66), (6, -92), (-6, -120)));
        Stroke(Oval(-34, 0, 15), 9, Ink);
        Part(Smooth(Sharp(-32, -24), Sharp(34, -24), (24, 16), (0, 26), (-22, 16)), Shiny(Chalk), () => Fill(Oval(2, -2, 9), Rose));
    }

    /// <summary>Nobody believes him that the box is real.</summary>
    public void Mime()
    {
        // This pane is used twice: tinted here behind the mime, and further down as the clip for
        // the reflections in front of him. That puts him inside the box, so both uses must share
        // one shape.
        var glass = Block(-200, -700, 200, -30, 4);
        Fill(glass, Hex(0xA8DCF0).Fade(.3));
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 36, -250, 42), (side * 96, -170, 30), (side * 50, -70, 22)), Soot);
            Part(Oval(side * 84, -56, 62, 24), Shiny(Soot));
            Part(Tube((side * 60, -400, 28), (side * 150, -336, 24), (side * 140, -420, 20)), Chalk);
        }
        var shirt = Smooth((-70, -430), (70, -430), (80, -330), Sharp(74, -236), Sharp(-74, -236), (-80, -330));
        Part(shirt, Chalk, () => Hoops(shirt, 38, Soot));
        foreach (int side in FarAndNear) Part(Tube((side * 44, -420, 8), (side * 40, -240, 8)), Scarlet, ink: 3.5);
        Part(Polygon((-50, -440), (50, -440), (-4, -386)), Scarlet);
        At(-4, -530, 5, 1, 1, () =>
        {
            Part(Smooth((-76, -70), (0, -92), (76, -70), (86, 10), (50, 90), (0, 108), (-50, 90), (-86, 10)), Chalk, () => Cheeks(0, 34, 26, 54, 1));
            foreach (int side in FarAndNear) Fill(Polygon((side * 34 - 7, 6), (side * 34 + 7, 6), (side * 34, 46)), Soot);
            Eyes(0, -16, 27, 34, Mood.Scared, Chalk, Soot, .14);
            // The stroke of 14 around a half width of 17 covers 10 to 24. The dark oval then fills
            // up to 15, which leaves lips 9 wide; the vertical radii give the same 9.
            Stroke(Oval(0, 68, 17, 22), 14, Scarlet);
            Fill(Oval(0, 68, 15, 20), Hollow);
            Nose(-4, 22, 13, Chalk);
            Part(Smooth((-104, -76), (-50, -126), (50, -136), (114, -96), (70, -76), (-20, -82)), Scarlet);
        });
        foreach (int side in FarAndNear) OpenHand(side * 138, -450, 36, side * 8, Chalk, -side);
        // The shines start above the pane and slant left by 360 on their way down, so the clip has
        // to trim them. The first runs from x 10 at y -760 and meets the left edge, -200, at about
        // y -317.
        Clip(glass, () =>
        {
            foreach (var (x, width) in new[] { (-120, 56), (-50, 16), (330, 40) })
                Fill(Forms.Strip(width, width, (x + 130, -760), (x - 230, 0)), SKColors.White.Fade(.22));
        });
        foreach (int side in FarAndNear) Part(Block(side * 204 - 14, -710, side * 204 + 14, -20), Timber);
        foreach (int y in (int[])[-730, -40]) Part(Block(-232, y, 232, y + 40), Timber.Lighter(.1));
        // Stroking the same oval at 20 in ink and again at 10 in steel leaves an ink rim 5 wide on
        // either side of the metal. The lock body follows because it must hide the lower half of
        // the shackle.
        Stroke(Oval(-212, -330, 26, 32), 20, Ink);
        Stroke(Oval(-212, -330, 26, 32), 10, Steel.Colour);
        Part(Block(-256, -322, -168, -246, 14), Brass, () => Fill(Tube((-212, -294, 10), (-212, -266, 5)), Ink));
    }

    /// <summary>He has the hiccups, and one blade has come out below.</summary>
    public void Swallower()
    {
        // The blade that has come out goes on first, so the doublet and legs hide the end where it
        // leaves him.
        Part(Polygon((40, -270), (236, -150), (30, -222)), Steel);
        foreach (int side in FarAndNear)
        {
            // Just the leg on the negative side is raised. Its ankle moves from (-54, -36) to
            // (-78, -96), and the shoe below is shifted by the same -24 and -60. Change the factor
            // .4 or the lift in one place alone and the shoe parts from the leg.
            double lift = side < 0 ? 60 : 0;
            var leg = Tube((side * 30, -230, 32), (side * 70 - lift * .7, -140 - lift, 24), (side * 54 - lift * .4, -36 - lift, 17));
            Part(leg, Gold, () => Hoops(leg, 40, Plum));
            At(-lift * .4, -lift, () => Part(Tube((side * 44, -20, 22), (side * 110, -16, 17), (side * 150, -44, 9), (side * 134, -66, 4)), Scarlet));
            Part(Tube((side * 50, -420, 22), (side * 140, -380, 18), (side * 206, -440, 15)), Goblin);
            OpenHand(side * 220, -462, 30, side * 34, Goblin, -side);
        }
        var doublet = Smooth((-62, -450), (62, -450), (70, -364), Sharp(136, -312), (76, -280), Sharp(70, -200), Sharp(-70, -200), (-76, -296),
            Sharp(-140, -330), (-72, -376));
        Part(doublet, Plum, () => Fill(Star(0, -340, 44), Gold));
        Part(Tube((-72, -226, 13), (0, -216, 14), (72, -226, 13)), Scarlet);
        Part(Scallops(Oval(0, -456, 88, 20), 28, 11), Linen);
        Part(Smooth(Sharp(70, -540), (150, -536), Sharp(214, -500), (130, -484), Sharp(60, -490)), Goblin);
        // Throat and swords come before the face, whose upper outline dips to y -552 between the
        // two jaws. Painted after it, they would lie on top of the lips instead of going down
        // behind them.
        Fill(Oval(-22, -590, 56, 48), Hollow);
        // The nearly upright sword is the longest and comes last, so it stands in front of the two
        // slanting ones.
        foreach (int turn in (int[])[-28, 18, -4]) At(-20, -570, turn, 1, 1, () => Hilt(turn == -4 ? 236 : 190));
        Part(Smooth(Sharp(-100, -634), (-56, -574), (-20, -552), (14, -580), Sharp(34, -646), (90, -620), (112, -550), (70, -484), (-10, -466), (-84, -500),
            (-114, -570)),
            Goblin, () => Glow(-6, -516, 46, Blush.Fade(.7)));
        foreach (var (x, y, turn) in new[] { (-82, -606, 60), (26, -618, -76) }) At(x, y, turn, 1, 1, () => Fang(0, 0, 20, -26));
        Part(Tube((68, -622, 22), (94, -670, 19), (112, -706, 15)), Shiny(Goblin.Mix(Blush, .25)));
        // The with expression makes a changed copy, so the shared Scared mood keeps its own gaze
        // for the other acts.
        Eye(66, -568, 33, Mood.Scared with { LookY = -.6, LookX = -.4 }, 1, Ink, Goblin);
        foreach (var (x, y, radius) in new[] { (-160, -600, 16), (-206, -650, 24), (-206, -736, 36) })
            Part(Oval(x, y, radius), Crystal(0xBCE6F8), ink: 3, cast: 0);
    }

    /// <summary>
    /// The origin is the point in the mouth about which the sword is turned, and length reaches
    /// from there to the end of the grip. For 190 the blade stops at -140, the grip runs on to -190
    /// and the pommel sits at -198. The length must exceed 40, or the blade has no height left. The
    /// guard is painted after blade and grip to cover their joint.
    /// </summary>
    void Hilt(double length)
    {
        Part(Block(-13, -length + 50, 13, 10, 3), Steel);
        Part(Tube((0, -length + 50, 10), (0, -length, 10)), Scarlet);
        Part(Tube((-36, -length + 56, 8), (36, -length + 56, 8)), Brass);
        Part(Oval(0, -length - 8, 16), Brass);
    }

    /// <summary>He has put on weight since the cannon was made.</summary>
    public void Cannonball()
    {
        Part(Slab(14, (-40, -200), (90, -210), (320, -30), (310, 0), (200, 0)), Scarlet.Darker(.15));
        // The barrel is drawn lying flat with its muzzle to the left, and the turn of 40 lifts
        // that end: (-246, 0) lands near (-138, -388). The fuse precedes the barrel so that its
        // root is hidden.
        At(50, -230, 40, 1, 1, () =>
        {
            Thread(Linen, (190, 0), (214, -40), (196, -84), (206, -120));
            Part(Star(206, -130, 36, 8, .45), Hex(0xFFD84A), ink: 3);
            Part(Smooth(Sharp(-210, -92), (110, -116), (200, 0), (110, 116), Sharp(-210, 92)), Metal(0x3A68B0), () =>
            {
                foreach (var (x, y) in new[] { (-120, -30), (-40, -56), (60, -50), (130, 10) }) Fill(Star(x, y, 28), Gold);
            });
            Part(Block(-246, -112, -190, 112, 24), Brass);
            // The flyer is drawn upright, so he is turned by -90 to point out along the barrel. He
            // follows the brass ring because his hem has to overlap it.
            At(-246, 0, -90, 1, 1, StuckFlyer);
        });
        Part(Oval(30, -120, 120), Gold);
        // The star reaches 130 on a disc of 96, so its rays run right to the edge as spokes. The
        // wheel is painted after the barrel and thus stands in front of it.
        Part(Oval(30, -120, 96), Scarlet, () => Fill(Star(30, -120, 130, 8, .22), Linen), cast: 0);
        Part(Oval(30, -120, 28), Brass);
    }

    /// <summary>
    /// There is no body below the hem, since the barrel is meant to hold the rest. The origin is
    /// the middle of the muzzle, with the head toward negative y.
    /// </summary>
    void StuckFlyer()
    {
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 100, -70, 32), (side * 180, -100, 26), (side * 214, -156, 22)), Linen);
            Fist(side * 220, -176, 32, 0, Scarlet, side);
        }
        Part(Smooth((-110, 4), (-150, -36), (-100, -104), (100, -104), (150, -36), (110, 4), (0, 10)), Linen, () => Fill(Star(0, -34, 34), Scarlet));
        At(0, -160, 22, 1, 1, () =>
        {
            Part(Smooth(Sharp(-100, 30), (-92, -66), Sharp(0, -150), (92, -66), Sharp(100, 30)), Shiny(Scarlet), () => Fill(Block(-16, -160, 16, 0), Linen));
            Part(Oval(0, 16, 90, 76), Peach, () => Cheeks(0, 34, 40, 56, .9));
            // The goggles are finished before the eyes, in a loop of their own. Their centres are
            // 76 apart and their radii 38, so the rims meet in the middle; eyes of 26 leave 12 of
            // brass around them.
            foreach (int side in FarAndNear) Part(Oval(side * 38 - 4, -20, 38), Brass);
            foreach (int side in FarAndNear) Eye(side * 38 - 4, -20, 26, Mood.Mad, side, Teal, Peach);
            Mouth(-4, 46, 104, 34, 14, "grid", tongue: false, count: 6);
            Nose(-8, 20, 17, Peach);
        });
    }

    /// <summary>Chair and whip against the beast on the stool.</summary>
    public void Tamer()
    {
        Drum(-300, 76, 110, Teal);
        Flea();
        Part(Tube((130, -250, 40), (150, -150, 34), (130, -60, 24)), Linen);
        Boot(130, 0, 40, Shiny(Soot), 0xF0C042);
        Part(Tube((90, -250, 42), (0, -270, 34), (20, -190, 24)), Linen);
        At(26, -130, -20, 1, 1, () => Boot(0, 0, 38, Shiny(Soot), 0xF0C042));
        Part(Tube((190, -440, 30), (270, -470, 26), (286, -560, 22)), Scarlet);
        // The falling thickness, from 9 at the grip to 2 at the tip, makes the whip taper. The
        // fist follows to close over its handle.
        Part(Tube((286, -550, 9), (290, -670, 8), (250, -756, 5), (150, -786, 4), (70, -750, 3), (10, -780, 2)), Timber);
        Fist(286, -580, 30, 0, Chalk);
        Part(Smooth((100, -476), (204, -460), (196, -330), Sharp(262, -190), Sharp(140, -236), Sharp(50, -250), (56, -370)), Scarlet, () =>
        {
            for (int i = 0; i < 4; i++) Part(Tube((70 - i * 3, -420 + i * 40, 6), (140 - i * 6, -410 + i * 40, 6)), Gold, ink: 3, cast: 0);
        });
        // The chair goes before the arm and glove that hold it, so that the hand lies on top of
        // the seat.
        At(-70, -410, -24, 1, 1, Chair);
        Part(Tube((110, -436, 30), (50, -400, 26), (-10, -430, 22)), Scarlet);
        Fist(-24, -436, 30, 0, Chalk);
        At(150, -560, 14, 1, 1, () =>
        {
            // The function gives 1 for points higher than y -50 and 0 for the rest, which keeps
            // the long tufts to the crown. Ears and face then cover the lower hair.
            Part(Tufts(Oval(6, -56, 70, 44), 26, 54, -.3, (_, y) => y < -50 ? 1 : 0), Soot);
            Ears(0, 0, 22, 80, Peach);
            Part(Smooth((-66, -56), (0, -70), (66, -56), (76, 20), (40, 96), (-20, 104), (-70, 50)), Peach);
            Eyes(-12, -14, 26, 30, Mood.Scared with { LookX = -.8, LookY = .4 }, Peach, Soot, .2);
            Mouth(-14, 60, 70, 30, -14, "grid", tongue: false, count: 5);
            Moustache(-16, 42, 104, -16, Soot);
            Nose(-22, 22, 19, Peach);
            Sweat(-104, -70, 11, -50);
        });
    }

    /// <summary>
    /// Its place is written out for the tamer's drum at x -300 with a height of 110, so moving that
    /// drum means moving these numbers too. The legs come before the shell and the eyes after it.
    /// The gaze goes right, toward the tamer.
    /// </summary>
    void Flea()
    {
        var shell = Hex(0xF08A3A);
        foreach (int side in FarAndNear)
        {
            Line(7, (-300 + side * 10, -146), (-300 + side * 48, -164), (-300 + side * 38, -116));
            Line(5, (-300 + side * 8, -186), (-300 + side * 16, -214), (-300 + side * 34, -220));
        }
        Part(Oval(-300, -162, 33, 35), shell);
        foreach (int side in FarAndNear) Eye(-294 + side * 14, -174, 14, Mood.Mad with { LookX = .6 }, side, Ink, shell);
        Mouth(-294, -154, 32, 17, -3, "saw", tongue: false, count: 4);
    }

    /// <summary>
    /// Seen from the side with the legs pointing left. The far pair is darker and shorter; the near
    /// pair is longer and spreads more, from -60 to -72 and from 50 to 60. The seat comes last to
    /// hide where they join.
    /// </summary>
    void Chair()
    {
        foreach (int y in (int[])[-30, 76]) Part(Tube((-30, y, 9), (-130, y * 1.1, 8)), Timber.Darker(.25));
        foreach (int y in (int[])[-60, 50]) Part(Tube((-40, y, 10), (-156, y * 1.2, 8)), Timber);
        Part(Tube((-110, -66, 6), (-110, 56, 6)), Timber);
        Part(Oval(-26, 4, 34, 86), Teal);
    }

    /// <summary>
    /// Here x is the middle, half is half the width of the top, and height is measured up from the
    /// ground. The foot is 1.2 times as wide: a half of 76 gives 91.2. The brass tubes come last to
    /// cover the upper and lower edges.
    /// </summary>
    void Drum(double x, double half, double height, SKColor colour)
    {
        Part(Polygon((x - half * 1.2, -8), (x - half, -height), (x + half, -height), (x + half * 1.2, -8)), Linen, () =>
        {
            // Neighbouring triangles touch at the foot: the middle one ends at .3 of half, where
            // the next begins. The outer ones reach 1.5, past the foot's 1.2, so the stripes fill
            // the drum to its sides.
            for (int i = -2; i <= 2; i++) Fill(Polygon((x + (i - .5) * half * .6, 0), (x + i * half * .5, -height), (x + (i + .5) * half * .6, 0)), colour);
        });
        Part(Tube((x - half * 1.2, -10, 11), (x + half * 1.2, -10, 11)), Brass);
        Part(Tube((x - half, -height, 11), (x + half, -height, 11)), Brass);
    }

    /// <summary>He had other plans for his life.</summary>
    public void Bear()
    {
        // The hub lies as high as the tyre's radius, 56, so the wheel just touches the ground at
        // 0. Change the two together.
        Part(Oval(0, -56, 56), Soot);
        Part(Oval(0, -56, 40), Linen, () => Fill(Star(0, -56, 50, 8, .14), Scarlet), cast: 0);
        Part(Tube((0, -56, 9), (0, -200, 9)), Steel);
        foreach (int side in FarAndNear)
        {
            // Adding side to the heights puts the legs at different points of the pedal stroke:
            // the knees lie at -184 and -156, the feet at -120 and -80.
            Part(Tube((side * 90, -250, 62), (side * 110, -170 + side * 14, 44), (side * 56, -100 + side * 20, 30)), Fur);
            Part(Tube((side * 120, -470, 52), (side * 220, -430, 42), (side * 270, -500, 34)), Fur);
            Paw(side * 276, -520, 40, side * 14, Fur);
        }
        Part(Tufts(Smooth((-110, -520), (110, -520), (176, -350), (130, -220), (-130, -220), (-180, -350)), 44, 14), Fur,
            () => Fill(Oval(-10, -360, 104, 116), Fur.Lighter(.4)));
        Part(Scallops(Smooth((-236, -268), (-150, -300), (0, -280), (150, -300), (236, -268), (130, -212), (-130, -212)), 44, 14), Rose, () =>
        {
            // The pleats are 34 apart at the waist and 52 at the hem, so they fan out with the
            // skirt.
            for (int i = -4; i <= 4; i++) Line(Rose.Darker(.25), 5, (i * 34, -276), (i * 52, -212));
        });
        At(-8, -570, -4, 1, 1, () =>
        {
            Ears(0, -74, 36, 88, Fur);
            Part(Tufts(Oval(0, 0, 114, 96), 36, 13, .4, (_, y) => y > -10 ? 1 : 0), Fur);
            Eyes(-10, -22, 23, 40, Mood.Sleepy with { Slant = 8, LookX = 0 }, Fur, Fur.Darker(.5));
            Part(Oval(-14, 42, 58, 44), Fur.Lighter(.5));
            Line(6, (-46, 66), (-14, 56), (20, 68));
            Part(Oval(-18, 24, 24, 17), Shiny(Soot));
            Part(Polygon((-24, -90), (24, -170), (44, -84)), Teal);
            Part(Oval(24, -172, 13), Gold);
        });
        foreach (var (x, y, colour) in new[] { (-250, -660, Scarlet), (-120, -780, Gold), (250, -670, Teal) }) Part(Oval(x, y, 34), Shiny(colour));
        Part(Smooth((96, -790), (150, -812), Sharp(196, -776), Sharp(232, -790), Sharp(216, -734), Sharp(190, -756), (136, -756)), Shiny(Hex(0x8AB8D0)),
            () => Bead(120, -788, 5, Ink));
    }

    /// <summary>A very small man under a very tall hat, who takes every blow as applause.</summary>
    public void Director()
    {
        // The drum's top lies at -100 and its brass rim adds 11, which is why the boots below
        // stand at -110 and not at 0. A different height means moving the whole director.
        Drum(0, 170, 100, Scarlet);
        foreach (int side in FarAndNear)
        {
            Part(Smooth(Sharp(side * 30, -230), (side * 96, -200), Sharp(side * 136, -128), Sharp(side * 40, -166)), Scarlet.Darker(.2));
            At(side * 32, -110, 0, -side, 1, () => Boot(0, 0, 25, Shiny(Soot), 0xF0C042));
            Part(Tube((side * 56, -256, 24), (side * 130, -250, 21), (side * 196, -300, 18)), Scarlet);
            OpenHand(side * 214, -322, 30, side * 36, Chalk, -side);
        }
        Part(Oval(0, -220, 86, 70), Scarlet, () => Part(Oval(-4, -212, 40, 70), Gold, () => Stitches((-4, -240), (-4, -160), 3, 9, Ink), ink: 4));
        // The enlarged head reaches up to about -372 - 94 * 1.16 = -481, while the brim comes down
        // to about -456. The hat must follow the head so that this overlap hides the crown.
        At(0, -372, -4, 1.16, 1.16, DirectorHead);
        At(0, -474, 4, 1.08, .92, TallHat);
    }

    /// <summary>
    /// The eyes are drawn one by one because they differ: the right one sits on the bruise, is half
    /// shut, and takes Plum in place of Peach so that its lid matches the skin around it. The nose
    /// comes last, over the place where the halves of the moustache meet.
    /// </summary>
    void DirectorHead()
    {
        Ears(0, -10, 26, 100, Peach);
        Part(Oval(0, 0, 100, 94), Peach, () =>
        {
            Cheeks(-4, 14, 40, 66, .8);
            Fill(Oval(36, -30, 42, 40), Plum.Fade(.85));
        });
        Eye(-42, -32, 27, Mood.Happy, -1, Teal, Peach);
        Eye(36, -30, 25, Mood.Happy with { Lid = .5 }, 1, Teal, Plum);
        Mouth(-4, 34, 124, 48, 14, "gap", count: 6);
        foreach (int side in FarAndNear)
            Part(Tube((side * 10 - 6, 14, 11), (side * 60 - 6, 20, 11), (side * 124, 4, 6), (side * 144, -30, 4), (side * 126, -40, 2)), Soot, ink: 3);
        Nose(-8, -2, 20, Peach);
    }

    /// <summary>
    /// The arrow's shaft, head and feathers are painted before the hat, which hides the middle of
    /// the shaft so that it seems to go right through. The origin is the foot of the hat, and the
    /// brim comes last to cover the lower edge.
    /// </summary>
    void TallHat()
    {
        Part(Tube((-210, -226, 6), (190, -270, 6)), Timber);
        Part(Polygon((-250, -222), (-204, -246), (-200, -206)), Steel);
        Part(Polygon((150, -266), (180, -298), (222, -302), (200, -270), (228, -244), (184, -240)), Teal);
        Part(Smooth(Sharp(-90, 0), (-84, -200), Sharp(-122, -440), (0, -456), Sharp(130, -434), (88, -200), Sharp(92, 0)), Hex(0x44346A), () =>
        {
            Fill(Forms.Strip(22, 16, (-76, -430), (-50, -200), (-54, -10)), Hex(0x8A78B8).Fade(.6));
            Fill(Block(-110, -84, 110, -14), Scarlet);
        });
        Part(Star(-4, -52, 34), Brass);
        // A rabbit looks out of this dark opening. Its ears rise above the top edge, and its chin,
        // at -288, disappears behind the golden sill, which starts at -294 and therefore has to be
        // painted after it.
        Part(Block(-40, -376, 56, -286, 30), Hollow, cast: 0);
        foreach (int side in FarAndNear) Part(Oval(8 + side * 17, -372, 11, 34, side * 14), Chalk, ink: 3.5);
        Part(Oval(8, -318, 34, 30), Chalk, ink: 3.5);
        foreach (int side in FarAndNear) Eye(4 + side * 13, -324, 10, Mood.Sleepy, side, Ink, Chalk);
        Fill(Oval(3, -307, 6, 4), Blush);
        Part(Block(-52, -294, 68, -278), Gold, ink: 4);
        Plaster(20, -170, 40, 8);
        Part(Smooth((-172, -24), (-90, -14), (0, -10), (90, -14), (172, -24), (130, 14), (0, 20), (-130, 14)), Hex(0x44346A));
    }
}

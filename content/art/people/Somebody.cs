/*
 * Builds a jointed person from a Pose and an outfit's measures, and paints it from back to front.
 * Draw is the entry: it pairs shoulders with hands, then calls the limb, trunk and head methods
 * and the hooks that outfits override. On carries a point of the body into figure space and
 * Upright does so for whole drawings, so the two must agree. Hands and feet are in figure space
 * already: a new hip or lean moves the trunk but not them, and elbows and knees are worked out to
 * fit.
 */
namespace KestroGames.Content;

/// <summary>
/// A dressed person with joints: the pose moves the limbs, the outfit gives the build and draws what is worn and held. Weapons have their grip
/// at the origin and their head up. The body's origin is the middle of the belt.
/// </summary>
abstract class Somebody(Figure figure, FaceFeatures face) : Creature(figure)
{
    public Pose Pose { get; init; } = Pose.Stand;

    /// <summary>Drawn in place of what the outfit brings along.</summary>
    public Action? InHand { get; init; }
    /// <summary>
    /// As with InHand, null means the outfit's own method, so an empty hand takes an action that
    /// draws nothing.
    /// </summary>
    public Action? InOtherHand { get; init; }

    /// <summary>
    /// Shoulder, Hip and Belly are measured from the body's middle to its side, Trunk from belt to
    /// neck. The defaults are in place before an outfit's constructor replaces them.
    /// </summary>
    protected double Shoulder { get; init; } = 112;
    protected double Hip { get; init; } = 74;
    protected double Belly { get; init; } = 84;
    protected double Trunk { get; init; } = 212;
    protected double Arm { get; init; } = 30;
    protected double HeadSize { get; init; } = 1.24;
    protected double FistSize { get; init; } = 37;
    protected bool HasRobe { get; init; }
    protected bool HasSkirt { get; init; }

    protected Material Skin { get; } = face.SkinColour ?? Hex(PlayerHead.SkinColours[(int)face.Race][face.Skin]);
    protected Material Coat { get; init; } = Tone.Sea;
    /// <summary>
    /// Null makes the sleeve follow Coat; Cuff falls back to Sleeve, then Coat, and Glove to Skin.
    /// </summary>
    protected Material? Sleeve { get; init; }
    protected Material? Cuff { get; init; }
    protected Material? Glove { get; init; }
    protected Material Trousers { get; init; } = 0x5A4A6E;
    protected Material Shoes { get; init; } = 0x7B4A28;
    protected Material? Plate { get; init; }
    protected uint Fold { get; init; } = 0xC98B4B;
    protected SKColor? Cape { get; init; }

    /// <summary>Patterns inside the coat.</summary>
    protected virtual void Chest() { }

    /// <summary>Belts and aprons, over the coat.</summary>
    protected virtual void Over() { }
    protected virtual void Hat() { }
    protected virtual void Behind() { }
    protected virtual void Weapon() { }
    protected virtual void Other() { }

    public void Draw()
    {
        var lead = On(-Shoulder * .80, -Trunk * .80);
        var rear = On(Shoulder * .80, -Trunk * .80);
        // Turning swaps the shoulders here and the paint order below, so the front arm hangs from
        // the lead shoulder either way.
        var (weaponShoulder, otherShoulder) = Pose.IsTurned ? (rear, lead) : (lead, rear);
        var weaponArm = new Limb(weaponShoulder, Pose.Hand, Pose.Bend, Pose.Blade, InHand ?? Weapon, 1);
        var otherArm = new Limb(otherShoulder, Pose.Other, -Pose.OtherBend, Pose.Guard, InOtherHand ?? Other, -1);
        var (front, back) = Pose.IsTurned ? (otherArm, weaponArm) : (weaponArm, otherArm);

        Upright(() =>
        {
            if (Cape is { } cape) DrawCape(cape);
            Behind();
        });
        // The back arm is finished before legs and trunk, which cover it. The front arm is split:
        // its upper part goes under belt and head, its forearm and hand over them.
        UpperArm(back, false);
        LowerArm(back);
        Pauldron(back.Shoulder);
        Legs();
        Upright(Body);
        UpperArm(front, true);
        Upright(Over);
        var neck = On(0, -Trunk);
        // The head turns and grows about the neck, taking a share of the lean. Hat is drawn in the
        // same space, so it follows the head.
        Resized(neck.X + Pose.Head.X, neck.Y + Pose.Head.Y, Pose.Nod + Pose.Lean * .35, HeadSize, () => At(0, -84, () =>
        {
            new PlayerHead(Figure, face, Face).Draw();
            Hat();
        }));
        LowerArm(front);
        Pauldron(front.Shoulder);
    }

    /// <summary>An expression other than the face's own.</summary>
    public Mood? Face { get; init; }

    /// <summary>
    /// Side is 1 for the weapon hand and -1 for the other, not left or right on the figure. The
    /// sign of Bend picks where the elbow goes.
    /// </summary>
    sealed record Limb(Knot Shoulder, Knot Hand, double Bend, double Turn, Action Held, int Side);

    static Knot Turned(Knot point, double degrees) => new(point.X * Cos(degrees) - point.Y * Sin(degrees), point.X * Sin(degrees) + point.Y * Cos(degrees));

    Knot On(double x, double y) => Pose.Hip + Turned(new Knot(x, y), Pose.Lean);

    void Upright(Action draw) => At(Pose.Hip.X, Pose.Hip.Y, Pose.Lean, 1, 1, draw);

    /// <summary>The knee or elbow between two ends that are each a bone's length away.</summary>
    static Knot Joint(Knot from, Knot to, double bone, double side)
    {
        double x = to.X - from.X;
        double y = to.Y - from.Y;
        // The .01 keeps the divisions below defined when both ends coincide.
        double distance = Math.Sqrt(x * x + y * y) + .01;
        // Half the distance and the bone make a right triangle, and this is its third side: bone
        // 82 with ends 100 apart gives sqrt(6724 - 2500), about 65. Ends over two bones apart give
        // 0, which puts the joint on the midpoint. The size of side scales the height, so .8 makes
        // 52 of 65.
        double height = Math.Sqrt(Math.Max(0, bone * bone - distance * distance / 4));
        return new Knot(from.X + x / 2 - y / distance * height * side, from.Y + y / 2 + x / distance * height * side);
    }

    Knot Elbow(Limb arm)
    {
        double distance = (arm.Hand - arm.Shoulder).Length;
        // With a Trunk of 212, a reach beyond 207.76 gives a straight arm. Below that the bone is
        // at least .54 of the distance, more than the half needed to meet: 200 apart gives bone
        // 108 and an elbow about 41 times Bend off the line.
        return distance > Trunk * .98 ? (arm.Shoulder + arm.Hand) * .5 : Joint(arm.Shoulder, arm.Hand, Math.Max(distance * .54, Trunk * .44), arm.Bend);
    }

    void UpperArm(Limb arm, bool grown)
    {
        var from = arm.Shoulder;
        var elbow = Elbow(arm);
        var sleeve = Sleeve ?? Coat;
        Part(Tube((from.X, from.Y, Arm * 1.16), ((from.X + elbow.X) / 2, (from.Y + elbow.Y) / 2, Arm * 1.14), (elbow.X, elbow.Y, Arm * 1.08)), sleeve);
        // The weld covers the join of sleeve and trunk, so it is for the front arm only, without a
        // plate and with both in one colour.
        if (!grown || Plate != null || sleeve.Colour != Coat.Colour) return;
        var seam = from + (On(0, -Trunk * .7) - from) * .16;
        Weld(seam.X, seam.Y, Arm * 1.75, Coat.Colour.Darker(.03));
    }

    void LowerArm(Limb arm)
    {
        var elbow = Elbow(arm);
        var hand = arm.Hand;
        Part(Tube((elbow.X, elbow.Y, Arm * 1.04), ((elbow.X + hand.X) / 2, (elbow.Y + hand.Y) / 2, Arm * .98), (hand.X, hand.Y, Arm * .84)), Cuff ?? Sleeve ?? Coat);
        // The weapon comes before the fist, so the hand closes over its grip; what the other hand
        // holds comes after and covers the fist.
        if (arm.Side > 0) At(hand.X, hand.Y, arm.Turn, 1, 1, arm.Held);
        Fist(hand.X, hand.Y, FistSize, arm.Side > 0 ? arm.Turn * .5 : arm.Turn, Glove ?? Skin, arm.Side);
        if (arm.Side < 0) At(hand.X, hand.Y, arm.Turn, 1, 1, arm.Held);
    }

    void Pauldron(Knot at)
    {
        if (Plate == null) return;
        int side = at.X < On(0, -Trunk).X ? -1 : 1;
        At(at.X, at.Y, Pose.Lean + side * 14, 1, 1, () => Part(Oval(side * 4, -6, Shoulder * .42, Shoulder * .36), Plate,
            () => Line(Plate.Colour.Darker(.5), 5, (-Shoulder * .4, Shoulder * .10), (0, Shoulder * .18), (Shoulder * .4, Shoulder * .08))));
    }

    void Legs()
    {
        const double Bone = 82;
        foreach (int side in FarAndNear)
        {
            var hip = On(side * Hip * .55, -6);
            var foot = side < 0 ? Pose.Front : Pose.Back;
            var knee = Joint(hip, foot - new Knot(0, 26), Bone, side < 0 ? 1 : .8);
            // A robe takes the place of the trousers, while the boots are still drawn.
            if (!HasRobe) Part(Tube((hip.X, hip.Y, Hip * .50), (knee.X, knee.Y, Hip * .44), (foot.X, foot.Y - 30, Hip * .36)), Trousers);
            At(foot.X, foot.Y, side < 0 ? Pose.FrontToe : -Pose.BackHeel, 1, 1, () => Boot(0, 20, Hip * .58, Shoes, Fold));
        }
    }

    void Body()
    {
        // The ground is y = 0 in figure space; this is its height as seen from the belt. A hip at
        // -160 gives 160, and the robe's corners lie at 138 and 136. HasRobe wins if HasSkirt is
        // set too.
        double ground = -Pose.Hip.Y;
        var trunk = HasRobe
            ? Smooth((-Shoulder * .55, -Trunk), (Shoulder * .55, -Trunk), (Shoulder, -Trunk * .82), (Belly * 1.04, -Trunk * .35), (Hip * 1.3, 10),
                Sharp(Hip * 1.9, ground - 22), (Hip * .9, ground - 6),
                (0, ground - 14), (-Hip * .9, ground - 4), Sharp(-Hip * 1.9, ground - 24), (-Hip * 1.3, 10), (-Belly * 1.06, -Trunk * .35), (-Shoulder, -Trunk * .82))
            : HasSkirt
            ? Smooth((-Shoulder * .55, -Trunk), (Shoulder * .55, -Trunk), (Shoulder * 1.02, -Trunk * .80), (Belly, -Trunk * .30), (Hip * 1.02, 2), Sharp(Hip * 1.42, 62),
                (Hip * .6, 74), (0, 66), (-Hip * .6, 76),
                Sharp(-Hip * 1.42, 62), (-Hip * 1.04, 2), (-Belly * 1.04, -Trunk * .30), (-Shoulder * 1.02, -Trunk * .80))
            : Smooth((-Shoulder * .55, -Trunk), (Shoulder * .55, -Trunk), (Shoulder * 1.02, -Trunk * .80), (Belly, -Trunk * .30), (Hip * 1.04, 12), (Hip * .5, 26),
                (-Hip * .5, 26), (-Hip * 1.04, 12),
                (-Belly * 1.04, -Trunk * .30), (-Shoulder * 1.02, -Trunk * .80));
        Part(trunk, Coat, Chest, thickness: 200);
    }

    void DrawCape(SKColor cape)
    {
        // A lean of 10 degrees gives -32, so the cloth trails against the lean. The top edge takes
        // no wind and stays on the shoulders.
        double wind = -Pose.Lean * 3.2;
        Part(Smooth((-Shoulder * .8, -Trunk * .98), (Shoulder * .8, -Trunk * .98), (Shoulder * 1.3 + wind * .3, -Trunk * .3), Sharp(Shoulder * 1.5 + wind, 150),
            (Shoulder * .7 + wind, 128),
            Sharp(Shoulder * .2 + wind * .8, 156), (-Shoulder * .3 + wind * .5, 130), Sharp(-Shoulder * .9 + wind * .3, 146), (-Shoulder * .9, -Trunk * .3)), cape, () =>
        {
            for (int i = -1; i < 3; i++) Line(cape.Darker(.5), 6, (i * Shoulder * .3, -Trunk * .6), (i * Shoulder * .42 + wind * .4, 0), (i * Shoulder * .5 + wind * .8, 130));
        });
    }

    // ---- things several outfits share

    protected void Belt(double width, uint leather = 0x6E4526, uint buckle = 0xF0C042, double y = 0)
    {
        Part(Tube((-width, y - 6, 17), (0, y + 8, 19), (width, y - 6, 17)), leather);
        Part(Slab(7, (-28, y - 14), (24, y - 14), (24, y + 34), (-28, y + 34)), Metal(buckle), () => Fill(Slab(3, (-13, y), (9, y), (9, y + 20), (-13, y + 20)), Hex(leather)));
    }

    protected void Buttons(uint colour, int count = 4, double top = -150, double step = 34)
    {
        // The defaults put buttons at -150, -116, -82 and -48. The larger dark oval goes first and
        // leaves a rim.
        for (int i = 0; i < count; i++)
        {
            Fill(Oval(-6, top + i * step, 9), Tone.Ink.Fade(.7));
            Fill(Oval(-7, top + i * step - 1, 7), Hex(colour));
        }
    }

    protected void WizardHat(SKColor cloth, uint trim) => At(0, -84, 0, 1.16, 1.1, () =>
    {
        Part(Smooth(Sharp(-84, 10), (-56, -90), (-20, -160), (40, -212), Sharp(118, -196), (72, -146), (70, -70), Sharp(86, 10)), cloth, () =>
        {
            foreach (var (x, y) in new[] { (-14, -60), (30, -116), (38, -30) }) Fill(Star(x, y, 15), Hex(trim));
        });
        Part(Smooth((-166, 12), (-80, -18), (0, -12), (80, -18), (168, 8), (84, 36), (-84, 38)), cloth.Darker(.15));
        Part(Tube((-84, -12, 9), (0, 4, 11), (86, -12, 9)), trim);
    });

    protected void FeatherCap(SKColor cloth, uint feather) => At(0, -92, -4, 1.05, 1.0, () =>
    {
        // The feather goes first so that the cap covers its lower end.
        Part(Smooth((30, -40), (80, -120), (150, -150), Sharp(204, -128), (150, -84), (90, -20)), feather, () => Line(Hex(feather).Darker(.4), 5, (50, -40), (110, -104),
            (180, -126)));
        Part(Smooth((-96, 6), (-92, -50), (-20, -84), (70, -66), (104, 6)), cloth);
        Part(Smooth(Sharp(-176, 10), (-96, -12), (0, 2), (100, -10), (122, 12), (30, 34), (-90, 36)), cloth.Darker(.14));
    });
}

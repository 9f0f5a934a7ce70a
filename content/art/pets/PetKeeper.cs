namespace KestroGames.Content;

/// <summary>The landlady of the pets' house, who insists that none of them bites. One of them is hanging from her hand.</summary>
sealed class PetKeeper : Somebody
{
    static readonly FaceFeatures Features = new() { Race = Race.Human, IsWoman = true, Hair = 3, HairColour = 6, Brows = 4, Eyes = 4, Mouth = 2, Iris = 2 };
    static readonly SKColor Gauze = Hex(0xFFF6E4), Sticking = Hex(0xF0D8A0), Biter = Hex(0x8CC43E);

    public PetKeeper(Figure figure) : base(figure, Features)
    {
        Coat = 0x8A56A8;
        Cuff = Gauze;
        HasRobe = true;
        Shoulder = 104;
        Belly = 96;
        Hip = 88;
        Face = Mood.Happy with { Slant = -13, Pupil = .44 };
        Pose = Pose.Stand with { Hand = (-196, -400), Blade = 0, Other = (96, -230), Nod = 5 };
    }

    protected override void Over()
    {
        Part(Smooth(Sharp(-56, -150), Sharp(56, -150), (76, -30), Sharp(110, 164), Sharp(-110, 164), (-76, -30)), Gauze);
        for (int claw = 0; claw < 3; claw++) Line(Wood, 5, (-34 + claw * 16, -120), (-24 + claw * 16, -90), (-24 + claw * 16, -56));
    }

    protected override void Hat()
    {
        Plaster(48, 34, 36);
        Plaster(48, 34, -44);
        Plaster(-26, -62, -14);
    }

    void Plaster(double x, double y, double turn) => At(x, y, turn, 1, 1, () =>
        Part(Slab(8, (-28, -10), (28, -10), (28, 10), (-28, 10)), Sticking, () => Fill(Oval(0, 0, 9, 8), Gauze), ink: 3, cast: .3));

    protected override void Weapon()
    {
        Part(Tube((0, -20, 17), (-2, -96, 21)), Gauze, () => Line(Sticking.Darker(.3), 4, (-24, -52), (24, -62)));
        At(-8, -128, -14, 1, 1, () =>
        {
            Part(Tube((-30, -20, 16), (-66, -34, 10), (-74, -66, 3)), Biter);
            foreach (int side in FarAndNear) Part(Polygon((side * 12, -50), (side * 44, -80), (side * 44, -30)), Biter);
            Part(Oval(0, -12, 52, 46), Biter);
            foreach (int side in FarAndNear) Eye(side * 20, -26, 14, Mood.Mad, side, Gold, Biter);
            Mouth(0, 6, 68, 26, 8, "saw", false);
        });
    }
}

namespace KestroGames.Content;

/// <summary>The foreman, with a pencil behind his ear and a folding rule. When something is in the way, he sucks his teeth and scratches his neck.</summary>
sealed class Foreman : Somebody
{
    static readonly FaceFeatures Features = new() { Race = Race.Dwarf, IsHooded = true, Hair = 6, HairColour = 4, Brows = 2, Eyes = 4, Beard = 5 };
    static readonly SKColor Denim = Hex(0x3F72B4), Yellow = Hex(0xF8C62E), Flannel = Hex(0xC8483A);

    public Foreman(Figure figure, bool isDoubtful) : base(figure, Features with { Mouth = isDoubtful ? 6 : 2 })
    {
        Coat = Flannel;
        Cuff = Skin;
        Trousers = Denim;
        Shoulder = 118;
        Belly = 116;
        Hip = 92;
        Arm = 35;
        Face = isDoubtful ? Mood.Sly with { Slant = -12, LookX = -.6 } : Mood.Happy;
        Pose = Pose.Stand with { Hand = (-200, -270), Blade = -12, Other = isDoubtful ? (150, -450) : (136, -190), Nod = isDoubtful ? 8 : -3 };
    }

    protected override void Chest()
    {
        for (int x = -120; x <= 120; x += 40) Line(Flannel.Darker(.3), 9, (x, -240), (x, 20));
        for (int y = -200; y < 0; y += 40) Line(Flannel.Darker(.3).Fade(.6), 9, (-140, y), (140, y));
    }

    protected override void Over()
    {
        foreach (int side in FarAndNear) Part(Tube((side * 50, -130, 12), (side * 66, -204, 12)), Denim);
        Part(Smooth(Sharp(-66, -136), Sharp(66, -136), (78, -70), Sharp(116, -50), (100, 30), (-100, 30), Sharp(-116, -50), (-78, -70)), Denim);
        Part(Slab(10, (-36, -100), (36, -100), (32, -44), (-32, -44)), Denim.Lighter(.15), ink: 4);
        foreach (int side in FarAndNear) Part(Oval(side * 50, -122, 10), Metal(Gold), ink: 3.4);
    }

    protected override void Hat()
    {
        At(104, -12, 24, 1, 1, () =>
        {
            Part(Polygon((-8, 20), (8, 20), (0, 46)), Parchment, () => Fill(Oval(0, 46, 10), Ink), ink: 3);
            Part(Slab(2, (-8, -52), (8, -52), (8, 22), (-8, 22)), Sea, ink: 3);
        });
        Part(Smooth(Sharp(-100, -74), (-78, -140), (0, -168), (80, -140), Sharp(102, -74)), Shiny(Yellow, .8));
        Part(Slab(10, (-22, -176), (12, -176), (10, -84), (-24, -84)), Yellow.Lighter(.2), ink: 4);
        Part(Tube((-138, -66, 11), (-20, -80, 13), (114, -70, 11)), Yellow);
    }

    protected override void Weapon()
    {
        const int Leg = 130;
        Knot joint = (0, 30);
        foreach (int turn in (ReadOnlySpan<int>)[10, -8, 40])
        {
            At(joint.X, joint.Y, turn, 1, 1, () =>
            {
                Part(Slab(4, (-14, -Leg - 12), (14, -Leg - 12), (14, 12), (-14, 12)), Yellow.Lighter(.3), ink: 4);
                for (int mark = 18; mark < Leg; mark += 14) Line(3, (-12, -mark), (mark % 28 == 18 ? 3 : -4, -mark));
                Fill(Oval(0, 0, 5), Wood);
            });
            joint += new Knot(Sin(turn), -Cos(turn)) * Leg;
        }
    }
}

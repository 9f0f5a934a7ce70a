namespace KestroGames.Content;

/// <summary>
/// A small creature of an element: a head as large as its body, and the element's own shape for crest, tail or wings. No body comes twice
/// in an element. Pets stand on the origin and face left.
/// </summary>
sealed partial class Pet : Creature
{
    static readonly SKColor Ivory = Hex(0xFFF3D6), Horn = Hex(0xF0A030), Soot = Hex(0x342C48), Rose = Hex(0xF090A0), Bark = Hex(0x8A5A34), Foam = Hex(0xD8F4FF);
    static readonly Material Gilt = Metal(Gold), Iron = Metal(0x9AA4B4);
    static readonly uint[] AuraColours = [0x8A5AE0, 0xFFE060, 0xB8E070, 0xFF8020, 0xA8E4F8];

    readonly Element element;
    readonly SKColor accent;
    SKColor colour;

    Pet(Figure figure, Element element) : base(figure)
    {
        this.element = element;
        accent = Hex(ElementColours[(int)element]);
    }

    Material Fur => colour;
    SKColor Pale => colour.Lighter(.55);
    SKColor Dark => colour.Darker(.3);

    /// <param name="place">Within the element, from 0.</param>
    public static void DrawBreed(Figure figure, Element element, int place)
    {
        var pet = new Pet(figure, element);
        var breed = pet.Breeds[place];
        pet.colour = Hex(breed.Coat);
        breed.Body();
        pet.Wear(breed.Props);
        if (place >= PetHaunt.FirstRare) pet.Shine(isEpic: place >= PetHaunt.FirstEpic);
    }

    /// <summary>A green frog that wears nothing, for other pictures.</summary>
    public static void DrawFrog(Figure figure) => new Pet(figure, Element.Earth) { colour = Hex(0x7F9A4A) }.Frog();

    /// <summary>Rare pets sparkle; epic ones also stand before rays.</summary>
    void Shine(bool isEpic)
    {
        var bounds = Figure.Bounds;
        var aura = Hex(AuraColours[(int)element]);
        double x = bounds.MidX;
        double y = bounds.MidY;
        double reach = Math.Max(bounds.Width, bounds.Height) / 2;
        Under(() =>
        {
            Glow(x, y, reach, aura.Fade(.8));
            for (int turn = 0; isEpic && turn < 360; turn += 20)
                At(x, y, turn, reach, reach, () => Fill(Forms.Smooth(Sharp(0, 0), Sharp(.8, -.07), Sharp(1, 0), Sharp(.8, .07)), aura.Lighter(.5).Fade(.6)));
            foreach (var (across, down, size) in new[] { (-.8, -.7, .15), (.82, -.62, .12), (.6, -.86, .07), (-.88, .3, .09), (.88, .2, .08) })
                Fill(Star(x + across * reach, y + down * reach, size * reach, 4, .3), Ivory);
        });
    }

    void Float()
    {
        Hover = 50;
        ShadowStrength = .6;
    }

    /// <summary>Draws the right half, and then its mirror image.</summary>
    void Both(double x, double y, Action half)
    {
        foreach (int side in FarAndNear) At(x, y, 0, side, 1, half);
    }

    /// <summary>A flame, leaf, fin, ray or wisp.</summary>
    void Plume(double x, double y, double length, double turn = 0) => ElementShape(element, x, y, length, turn);

    void Crest(double x, double y, double length)
    {
        foreach (int side in FarAndNear) Plume(x + side * length * .26, y, length * .76, side * 26);
        Plume(x, y, length);
    }

    /// <summary>Two far legs and two near ones, for a body that is seen from the side.</summary>
    void Legs(double front, double back, double length, double radius, Material hoof)
    {
        foreach (var (shift, shade) in new[] { (radius * 1.7, .18), (0, 0) })
            foreach (double x in new[] { back + shift, front + shift })
            {
                Part(Tube((x, -length, radius * 1.2), (x, -radius, radius)), Fur.Darker(shade));
                Part(Oval(x - 3, -radius * .6, radius * 1.2, radius * .7), hoof.Darker(shade), cast: .3);
            }
    }

    void Paws(double spread, Material skin) => Both(0, 0, () => Part(Oval(spread, -16, 44, 22), skin));

    void Belly(Shape body, double x, double y, double width, double height) => Part(body, Fur, () => Fill(Oval(x, y, width, height), Pale));

    void Spots(SKColor tint, params ReadOnlySpan<(double X, double Y, double Radius)> spots)
    {
        foreach (var (x, y, radius) in spots) Fill(Oval(x, y, radius), tint);
    }

    /// <summary>Upright bands, to be clipped by the part that wears them.</summary>
    void Bands(SKColor tint, double width, double y, params ReadOnlySpan<double> places)
    {
        foreach (double x in places) Line(tint, width, (x - 12, y - 170), (x + 12, y), (x - 12, y + 170));
    }

    void Feelers(double x, double y) => Both(x, y, () =>
    {
        Part(Tube((30, 10, 8), (44, -50, 7), (76, -84, 6)), Dark);
        Part(Oval(80, -90, 20), accent);
    });

    void Drop(double x, double y, double size) => At(x, y, 0, size, size, () => Part(Smooth(Sharp(0, -34), (20, 4), (0, 24), (-20, 4)), Shiny(Foam, .8), cast: 0));
}

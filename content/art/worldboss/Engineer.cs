namespace KestroGames.Content;

/// <summary>Lends catapults, and has never had one back whole. His nose and his beard are pictures of their own; they lie at 0 0.</summary>
sealed class Engineer(Figure figure) : Caricature(figure)
{
    public static readonly SKColor Skin = Hex(0xE8A880), Hair = Hex(0xD8702E);

    static readonly SKColor Smock = Hex(0x6A4A8A), Leather = Hex(0x8A5A34), Lens = Hex(0x8AD8E8);

    public void Draw()
    {
        Part(Tube((250, 250, 15), (300, -40, 15)), Steel);
        Part(Oval(308, -84, 60) - Polygon((308, -84), (290, -170), (372, -150)), Steel);
        foreach (int side in FarAndNear) Part(Tube((side * 150, 110, 66), (side * 252, 240, 58), (side * 268, side > 0 ? 160 : 330, 48)), Smock);
        Part(Smooth((-130, 50), (130, 50), (226, 190), Sharp(236, 470), Sharp(-236, 470), (-226, 190)), Smock);
        Part(Block(-160, 150, 160, 470, 24), Leather, () => Patch(96, 400, 34, 12, Leather.Lighter(.3)));
        Fist(270, 130, 54, 8, Skin, 1);
        Fist(-266, 366, 52, 180, Skin, 1);
        Ears(0, -50, 36, 140, Skin);
        Part(Oval(0, -54, 142, 150), Skin);
        Cheeks(0, -4, 40, 88);
        Eyes(0, -72, 30, 56, Mood.Angry with { Slant = -.5, LookX = -.3 }, Skin, Hair, browThickness: .5);
        Part(Smooth(Sharp(-148, -140), (-112, -222), (0, -250), (112, -222), Sharp(148, -140), (0, -156)), Leather);
        foreach (int side in FarAndNear)
        {
            Part(Oval(side * 56, -190, 50), Brass);
            Part(Oval(side * 56, -190, 33), Shiny(Lens), side > 0 ? () => Line(Hollow, 4, (44, -216), (60, -190), (48, -168)) : null, ink: 4, cast: 0);
        }
        Plaster(104, -108, 30, -30);
    }
}

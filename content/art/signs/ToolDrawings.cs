namespace KestroGames.Content;

sealed class ToolDrawings(Figure figure) : Sketch(figure)
{
    static readonly SKColor Steel = Hex(0xA8B4C0), Wood = Hex(0xA8703C);

    public void Draw(string tool)
    {
        if (tool == "books") Books();
        else if (tool == "wrench") At(0, 0, 38, 1, 1, Wrench);
        else At(0, 0, 34, 1, 1, () => Handled(tool));
    }

    void Handled(string tool)
    {
        if (tool == "axe") Part(Smooth(Sharp(10, -108), (64, -128), Sharp(92, -122), (82, -78), Sharp(92, -30), (58, -44), Sharp(10, -60)), Metal(Steel));
        if (tool == "scythe") Part(Smooth(Sharp(12, -124), (-60, -122), (-120, -78), Sharp(-146, -12), (-92, -62), (-40, -86), Sharp(12, -92)), Metal(Steel));
        Part(Tube((0, -126, 12), (3, 0, 12), (0, 126, 14)), Wood, () => Line(Wood.Darker(.3), 4, (3, -60), (5, 90)));
        if (tool == "scythe") Part(Tube((2, 10, 9), (-44, 4, 10)), Wood, thickness: 22);
        if (tool == "pickaxe") Part(Smooth(Sharp(-128, -40), (-70, -104), (0, -122), (70, -104), Sharp(128, -40), (64, -72), (0, -84), (-64, -72)), Metal(Steel));
        if (tool is "hammer" or "defaultsprite") Part(Slab(12, (-66, -134), (66, -134), (66, -66), (-66, -66)), Metal(Steel),
            () => Line(Steel.Darker(.35), 6, (38, -134), (38, -66)));
        if (tool == "axe") Part(Slab(8, (-20, -112), (20, -112), (20, -56), (-20, -56)), Metal(Steel.Darker(.2)));
    }

    void Wrench() =>
        Part(Smooth(Sharp(-20, -126), Sharp(-20, -84), (0, -72), Sharp(20, -84), Sharp(20, -126), (52, -96), (48, -58), (20, -34), (18, 40), (46, 66), (44, 108),
            (0, 130), (-44, 108), (-46, 66), (-18, 40), (-20, -34), (-48, -58), (-52, -96))
            - Oval(0, 90, 17), Metal(Steel));

    void Books()
    {
        foreach (var (x, y, half, colour) in new[] { (0, 70, 104, 0x8A3A3Au), (10, 16, 90, 0x3A6A9Au), (-8, -38, 96, 0x5A8A3Au) })
        {
            Part(Slab(10, (x - half, y - 26), (x + half, y - 26), (x + half, y + 26), (x - half, y + 26)), Hex(colour), () =>
            {
                Fill(Slab(4, (x - half + 26, y - 13), (x + half + 20, y - 13), (x + half + 20, y + 13), (x - half + 26, y + 13)), Hex(0xF4E8CC));
                Line(Hex(0xC0A878), 4, (x - half + 26, y), (x + half + 20, y));
            });
        }
    }
}

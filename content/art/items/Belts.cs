namespace KestroGames.Content;

/// <summary>A closed belt seen slightly from above; strap and buckle change independently.</summary>
sealed class Belts(Figure figure) : ItemSketch(figure)
{
    public void Draw(ItemLine line)
    {
        Aura(0, 0, 210);
        var strap = Hex(line == ItemLine.Scout ? new uint[] { 0x8A5230, 0x6A4A34, 0xA87444 }[Dice.Below("material", 3)] : Style.Accent);
        int kind = Dice.Below("crest", 4), buckle = Dice.Below("shape", 4);
        Part(Smooth((-150, -30), (-90, -82), (0, -98), (90, -82), (150, -30), (100, -50), (0, -62), (-100, -50)), strap.Darker(.35));
        Part(Smooth(Sharp(-172, -40), (-120, 14), (0, 36), (120, 14), Sharp(172, -40), Sharp(170, 22), (110, 78), (0, 98), (-110, 78), Sharp(-170, 22)), strap,
            () => Strap(kind, strap));
        if (kind == 3 || line == ItemLine.Mage)
            foreach (int side in FarAndNear) Part(Smooth(Sharp(side * 84, 60), Sharp(side * 124, 46), Sharp(side * 116, 130), (side * 100, 118), Sharp(side * 84, 138)),
                strap.Darker(.1), () => Line(Hex(Style.Trim), 6, (side * 80, 120), (side * 124, 108)));
        var trim = Metal(Style.Trim);
        if (buckle == 0) Part(Slab(14, (-62, 12), (62, 12), (62, 122), (-62, 122)), trim);
        else if (buckle == 1) Part(Oval(-2, 66, 62, 58), trim);
        else if (buckle == 2) Part(Polygon((0, -2), (70, 66), (0, 134), (-70, 66)), trim);
        Sign(0, 66, buckle == 3 ? 62 : 36);
    }

    void Strap(int kind, SKColor colour)
    {
        switch (kind)
        {
            case 0:
                Line(colour.Lighter(.4), 4, (-160, -14), (-100, 30), (0, 50), (100, 30), (160, -14));
                Line(colour.Lighter(.4), 4, (-160, 14), (-100, 62), (0, 84), (100, 62), (160, 14));
                for (var i = 0; i < 3; i++) Fill(Oval(96 + i * 26, 46 - i * 14, 6), Hex(0x2A1A12));
                break;
            case 1:
                for (int i = -6; i <= 6; i++) Fill(Oval(i * 25, 66 - i * i * 2.1, 8), Hex(Style.Trim));
                break;
            case 2:
                for (int i = -7; i <= 7; i++) Line(colour.Darker(.45), 6, (i * 24 - 8, 96 - i * i * 2), (i * 24 + 8, 30 - i * i * 2));
                break;
            default:
                Line(Hex(Style.Trim), 12, (-170, -4), (-100, 46), (0, 68), (100, 46), (170, -4));
                break;
        }
    }
}

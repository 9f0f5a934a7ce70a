namespace KestroGames.Content;

sealed class RuneStones(Figure figure) : Sketch(figure)
{
    static readonly SKColor Stone = Hex(0x6E6A7C);

    public void Draw(string rune)
    {
        if (rune.StartsWith("resistance", StringComparison.Ordinal)) Resistance(rune["resistance".Length..]);
        else if (rune.StartsWith("damage", StringComparison.Ordinal)) Damage(rune["damage".Length..]);
        else Adventure(rune);
    }

    void Resistance(string element)
    {
        var colour = element == "all" ? Hex(0xB880E8) : ElementSigns.ColourOf(element);
        Part(Smooth(Sharp(0, -92), (50, -72), Sharp(88, -74), (84, 16), Sharp(0, 98), (-84, 16), Sharp(-88, -74), (-50, -72)), Stone, () => Glow(0, 0, 90, colour.Fade(.7)));
        if (element != "all")
        {
            new ElementSigns(Figure).Draw(element);
            return;
        }
        foreach (var (name, x, y) in new[] { ("fire", -32, -28), ("ice", 34, -28), ("thunder", 0, 38) }) At(x, y, 0, .62, .62, () => new ElementSigns(Figure).Draw(name));
    }

    void Damage(string element)
    {
        Part(Star(0, 0, 108, 8, .7, 22), Stone.Darker(.2), () => Glow(0, 0, 96, ElementSigns.ColourOf(element).Fade(.75)));
        new ElementSigns(Figure).Draw(element);
    }

    void Adventure(string rune)
    {
        var goods = new Emblems(Figure) { Style = ItemStyle.Epic };
        var colour = Hex(rune switch
        {
            "adventuregoldbonus" => 0xF4C03A,
            "findepicchance" => 0xC060F0,
            "betteritemquality" => 0x5ED07A,
            "adventurexpbonus" => 0x5AB0F4,
            _ => 0xF0506A
        });
        Part(Smooth((-82, -42), (-30, -88), (44, -80), (88, -28), (78, 46), (26, 88), (-48, 80), (-90, 26)), Stone, () => Glow(0, 0, 90, colour.Fade(.7)));
        switch (rune)
        {
            case "adventuregoldbonus":
                Part(Oval(0, 0, 56), Metal(colour), () => Stroke(Oval(0, 0, 40), 7, colour.Darker(.4)));
                Part(Star(0, 0, 27), colour.Lighter(.3), ink: 4, cast: 0);
                break;
            case "findepicchance":
                Part(Star(0, 2, 56), Shiny(colour, .7));
                break;
            case "betteritemquality":
                Part(Polygon((0, -54), (48, 0), (20, 0), (20, 46), (-20, 46), (-20, 0), (-48, 0)), Shiny(colour, .5));
                break;
            case "adventurexpbonus":
                Part(Smooth(Sharp(0, -26), (-28, -40), Sharp(-58, -32), Sharp(-58, 32), (-28, 26), Sharp(0, 40), (28, 26), Sharp(58, 32), Sharp(58, -32), (28, -40)),
                    Hex(0xF4E8CC), () =>
                {
                    Line(Hex(0x6A4A3A), 6, (0, -26), (0, 40));
                    foreach (int side in FarAndNear)
                        for (int y = -14; y <= 12; y += 13) Line(colour.Darker(.2), 6, (side * 14, y), (side * 46, y - 6));
                });
                break;
            default:
                goods.Draw(4, 0, 0, 50);
                break;
        }
    }
}

namespace KestroGames.Content;

/// <summary>Rooms of the legendary dungeon: "legendaryroom/wizard/3/doorroom" is theme, level and view.</summary>
[Draws("legendaryroom")]
sealed class LegendaryRooms : Painter
{
    public const int Levels = 4;

    const int Width = 1800, Height = 1260, DoorDistance = 430, RightDoor = 620;

    /// <summary>What a theme's walls are made of, and what stands before them.</summary>
    static readonly Dictionary<string, (HallStyle Style, Action<Pen>[] Things)> Looks = new()
    {
        ["treat"] = (new(Tone.Hex(0x6A4A7A), Tone.Hex(0x5A3E4E), Tone.Hex(0xFFB040))
        {
            Stripe = Tone.Hex(0xC8702E), Banner = Tone.Hex(0x2E2436),
            Emblem = Things.HornedSkull
        }, [Things.Mask, Things.Lemon, Things.Cauldron]),
        ["vevuzu"] = (new(Tone.Hex(0x8A5A3A), Tone.Hex(0x6A4A34), Tone.Hex(0xFFD080)) { IsWooden = true, Banner = Tone.Hex(0xA8342E), Emblem = Things.Gear },
            [Things.Gift, Things.Hammer, Things.Gear]),
        ["wizard"] = (new(Tone.Hex(0x5A7AA0), Tone.Hex(0x5A6A7A), Tone.Hex(0xA0F0C0)) { Banner = Tone.Hex(0x3F8A5A), Emblem = Things.Egg },
            [Things.Egg, Things.Potion, Things.Book]),
        ["birthday"] = (new(Tone.Hex(0x8A8A94), Tone.Hex(0x6A6A72), Tone.Hex(0xFFE0A0)) { Banner = Tone.Hex(0xD85A9A), Emblem = Things.Gift },
            [Things.Gift, Things.Mug, Things.Firework]),
        ["mmo"] = (new(Tone.Hex(0x9AC0E0), Tone.Hex(0xA8C4D8), Tone.Hex(0xE0F8FF)) { Banner = Tone.Hex(0x3F6FB8), Emblem = Things.Swords },
            [Things.Splinter, Things.Shield, Things.Chest]),
        ["cthulhu"] = (new(Tone.Hex(0x3E6A68), Tone.Hex(0x3A5450), Tone.Hex(0x70F0C0)) { Banner = Tone.Hex(0x2A3A5A), Emblem = Things.OneEyed },
            [Things.Skull, Things.Drop, Things.Chalice]),
        ["dragontemple"] = (new(Tone.Hex(0x9A4234), Tone.Hex(0x7A4A3A), Tone.Hex(0xFFC050)) { Banner = Tone.Hex(0xB8862A), Emblem = Things.Hydra },
            [Things.Egg, Things.CoinPile, Things.Chalice]),
        ["holiday"] = (new(Tone.Hex(0xD8B070), Tone.Hex(0xC8A060), Tone.Hex(0xC0F0FF)) { IsWooden = true, Banner = Tone.Hex(0x3FA0A8), Emblem = Things.Palm },
            [Things.Palm, Things.Bag, Things.Mug]),
    };

    public static IEnumerable<string> Themes => Looks.Keys;

    public override IEnumerable<string> Examples =>
        from theme in Looks.Keys
        from view in (string[])["doorroom", "interactionroom", "eventroom",
            "rightdoorroom"]
        select $"legendaryroom/{theme}/{view.Length % Levels + 1}/{view}";

    public override SKSizeI Size(ArtName name) => new(Width, Height);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var (style, things) = Looks.GetValueOrDefault(name[1], Looks["treat"]);
        int level = name.Number(2, 1);
        double depth = (level - 1) * .09;
        float scale = Height / (float)Halls.Size.Height;
        canvas.Translate((Width - Halls.Size.Width * scale) / 2, 0);
        canvas.Scale(scale);
        var pen = new Pen(canvas, new Dice(name.Full));
        bool isDoors = name[3] == "doorroom", isDark = isDoors || name[3] == "rightdoorroom";
        pen.Hall(style with
        {
            Wall = style.Wall.Darker(depth),
            Floor = style.Floor.Darker(depth),
            HasColumns = level % 2 == 0 && name[3] is "interactionroom" or "eventroom",
            Light = isDark ? Tone.Hex(0x241C30) : style.Light,
            Banner = isDark ? null : style.Banner,
            Arches = name[3] switch { "doorroom" => [-DoorDistance, DoorDistance], "rightdoorroom" => [RightDoor], "eventroom" => [0], _ => [] },
        }, level * 7 + name[1].Length);
        if (isDoors) foreach (int side in (int[])[-1, 0, 1]) pen.Torch(Halls.Size.Width / 2.0 + side * 860, 520, 1.6);
        for (var i = 0; i < things.Length; i++)
        {
            int side = i % 2 == 0 ? -1 : 1;
            pen.Thing(things[(i + level) % things.Length], Halls.Size.Width / 2.0 + side * (880 - i * 60), 1190 + i * 40, 190 - i * 20);
        }
    }
}

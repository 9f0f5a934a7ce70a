namespace KestroGames.Content;

/// <summary>
/// Around the world boss: "siege/catapult/2", defenders "siege/fighter/5", "siege/sign", "siege/attackdamage", "siege/attackspeed", "siege/criticalchance", "siege/criticaldamage",
/// chests "siege/lasthitchestopen", and the cups of reward brackets "bracket/3".
/// </summary>
[Draws("siege", "bracket")]
sealed class BossThings : Painter
{
    public const int Fighters = 9, Brackets = 10;

    const int Side = 420, BracketSide = 160;

    static readonly string[] Chests = ["fightchest", "participationchest", "lasthitchest", "mostdamagechest"];

    public override IEnumerable<string> Examples =>
    [
        .. Enumerable.Range(1, 3).Select(level => $"siege/catapult/{level}"), .. Enumerable.Range(1, Fighters).Select(number => $"siege/fighter/{number}"), "siege/sign",
            "siege/attackdamage", "siege/attackspeed", "siege/criticalchance", "siege/criticaldamage",
        .. Chests.SelectMany(chest => (string[])[$"siege/{chest}closed", $"siege/{chest}open"]), .. Enumerable.Range(1, Brackets).Select(number => $"bracket/{number}"),
    ];

    public override SKSizeI Size(ArtName name) => name.Word == "bracket" ? new(BracketSide, BracketSide) : new(Side, Side);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var figure = new Figure(new Dice(name.Full)) { InkWidth = name.Word == "bracket" ? 8 : 7 };
        var things = new SiegeThings(figure);
        int number = name.Number(2, 1);
        if (name.Word == "bracket") things.Cup(name.Number(1, 1));
        else if (name[1] == "fighter") Garrison.Create(figure, number % 3 == 0 ? "mage" : "archer", number % 10).Draw();
        else if (name[1] == "catapult") things.Catapult(number);
        else if (name[1] == "sign") things.Sign();
        else if (name[1].StartsWith("attack") || name[1].StartsWith("critical")) things.Upgrade(name[1]);
        else if (name[1].EndsWith("open")) ChestOf(figure, name[1]).Open();
        else ChestOf(figure, name[1]).Closed();
        float side = Size(name).Width;
        figure.DrawIn(canvas, new SKRect(8, 8, side - 8, side - 12), ground: name[1] is "catapult" or "fighter", centred: name.Word == "bracket");
    }

    static Chests ChestOf(Figure figure, string name)
    {
        var (wood, fittings, emblem) = Array.FindIndex(Chests, name.StartsWith) switch
        {
            0 => (0x8A5A3Au, 0xB4BEC8u, 3),
            1 => (0x3F6FA8u, 0xD8E0E8u, 10),
            2 => (0xA8342Eu, 0xF0C042u, 2),
            _ => (0x7A4AA8u, 0xF8DC80u, 11)
        };
        return new Chests(figure) { Wood = Tone.Hex(wood), Fittings = Material.Metal(fittings), Sign = () => new Emblems(figure).Draw(emblem, 0, 0, 60) };
    }
}

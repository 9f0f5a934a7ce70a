namespace KestroGames.Content;

/// <summary>What helps for some rooms, "blessing/1" to 8, and what hinders, "mishap/1" to 5; "blessing/slot" and "mishap/slot" are empty.</summary>
[Draws("blessing", "mishap")]
sealed class Blessings : Painter
{
    public const int Helping = 8, Hindering = 5;

    const int Side = 180;

    public override IEnumerable<string> Examples =>
        Enumerable.Range(1, Helping).Select(number => $"blessing/{number}").Concat(Enumerable.Range(1, Hindering).Select(number => $"mishap/{number}")).Concat(["blessing/slot", "mishap/slot"]);

    public override SKSizeI Size(ArtName name) => new(Side, Side);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        bool helps = name.Word == "blessing", isEmpty = name[2] == "" && name.Number(1) == 0;
        var figure = new Figure(new Dice(name.Full)) { InkWidth = 7, ContourWidth = 8 };
        var field = Tone.Hex(helps ? 0x2F7F8Fu : 0x6A3A78);
        var token = helps ? figure.Oval(0, 0, 112) : figure.Star(0, 0, 124, 9, .84);
        figure.Part(token, Material.Metal(Tone.Hex(isEmpty ? 0x8A8078 : helps ? 0xF0C042u : 0xB080D0)));
        figure.Part(token.Moved(0, 0, 0, .82), isEmpty ? Tone.Hex(0x4A423E) : field, () => figure.Glow(0, 0, 110, isEmpty ? Tone.Hex(0x6A5E58) : field.Lighter(.5)), cast: 0);
        if (!isEmpty) new BlessingSigns(figure).Draw(helps, name.Number(1));
        figure.DrawIn(canvas, new SKRect(4, 4, Side - 4, Side - 4), ground: false, centred: true);
    }
}

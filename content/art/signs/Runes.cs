namespace KestroGames.Content;

/// <summary>
/// Carved stones that sit on items: "rune/damageicerunesprite". Their outline tells the kind even when they are tiny: round for adventures,
/// a shield for resistance, a spiked one for damage.
/// </summary>
[Draws("rune")]
sealed class Runes : RuledPainter
{
    const int Side = 128;
    const string Ending = "runesprite";

    static readonly string[] Adventures = ["adventuregoldbonus", "findepicchance", "betteritemquality", "adventurexpbonus", "adventurehealthbonus"];

    public override IEnumerable<string> Examples =>
        Adventures.Concat(ElementSigns.Names.Append("all").Select(element => $"resistance{element}")).Concat(ElementSigns.Names.Select(element =>
            $"damage{element}")).Select(rune => $"rune/{rune}{Ending}");

    public override SKSizeI Size(ArtName name) => new(Side, Side);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        string rune = name[1].Replace(Ending, "");
        var figure = new Figure(new Dice(rune)) { InkWidth = 7, ContourWidth = 9 };
        new RuneStones(figure).Draw(rune);
        figure.DrawIn(canvas, new SKRect(4, 4, Side - 4, Side - 4), ground: false, centred: true);
    }
}

namespace KestroGames.Content;

/// <summary>Marks of monsters with an element: "elemental/fire", and what grips their frame at the lower left and the upper right, "elemental/fire/1" and "/2".</summary>
[Draws("elemental")]
sealed class Elementals : RuledPainter
{
    const int Icon = 160, Corner = 420;

    static readonly string[] Names = ["fire", "ice", "lightning"];

    public override IEnumerable<string> Examples => Names.SelectMany(name => (string[])[$"elemental/{name}", $"elemental/{name}/1", $"elemental/{name}/2"]);

    public override SKSizeI Size(ArtName name) => name.Number(2) > 0 ? new(Corner, Corner) : new(Icon, Icon);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var figure = new Figure(new Dice(name.Full)) { InkWidth = 6, ContourWidth = 8 };
        string element = name[1] == "lightning" ? "thunder" : name[1];
        if (name.Number(2) is > 0 and var corner)
        {
            figure.Frame = new SKRect(0, 0, Corner, Corner);
            new ElementFrames(figure) { Side = Corner }.Draw(element, isUpper: corner == 2);
            figure.Draw(canvas);
            return;
        }
        var colour = ElementSigns.ColourOf(element);
        figure.Part(figure.Oval(0, 0, 84), Material.Metal(0xD8A83A));
        figure.Part(figure.Oval(0, 0, 68), colour.Darker(.62), () => figure.Glow(0, 0, 74, colour.Fade(.6)));
        new ElementSigns(figure).Draw(element);
        figure.DrawIn(canvas, new SKRect(4, 4, Icon - 4, Icon - 4), ground: false, centred: true);
    }
}

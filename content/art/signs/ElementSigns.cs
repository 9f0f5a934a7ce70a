namespace KestroGames.Content;

/// <summary>The three elements of runes and of enchanted monsters, each within 50 units of the origin.</summary>
sealed class ElementSigns(Figure figure) : Sketch(figure)
{
    public static readonly string[] Names = ["fire", "ice", "thunder"];

    public static SKColor ColourOf(string element) => Hex(element switch { "fire" => 0xF0702A, "ice" => 0x58C4F0, _ => 0xF4D03A });

    public void Draw(string element)
    {
        if (element == "fire") Flame();
        else if (element == "ice") Flake();
        else Bolt();
    }

    void Flame() => Part(Smooth((-34, 34), (-44, 2), Sharp(-34, -30), (-16, -10), Sharp(4, -62), (30, -16), Sharp(42, -28), (46, 8), (32, 38), (0, 52)), ColourOf("fire"),
        () => Fill(Smooth((-20, 52), (-22, 16), Sharp(2, -22), (22, 18), (20, 52)), Hex(0xFFDC5A)));

    void Flake()
    {
        var flake = Oval(0, 0, 17);
        for (int arm = 0; arm < 6; arm++)
        {
            double x = Sin(arm * 60);
            double y = -Cos(arm * 60);
            flake += Tube((0, 0, 8), (x * 52, y * 52, 7));
            foreach (int side in FarAndNear) flake += Tube((x * 24, y * 24, 6), (Sin(arm * 60 + side * 24) * 46, -Cos(arm * 60 + side * 24) * 46, 6));
        }
        Part(flake, ColourOf("ice").Lighter(.25), () => Fill(Oval(0, 0, 12), SKColors.White));
    }

    void Bolt() => Part(Polygon((14, -56), (-34, 8), (-6, 8), (-18, 56), (36, -14), (8, -12), (32, -56)), Shiny(ColourOf("thunder"), .5));
}

namespace KestroGames.Content;

/// <summary>Four tiers of mounts for the good and four for the evil, each faster and odder than the last.</summary>
static class Mounts
{
    static readonly string[] Good = ["hare", "ram", "bear"], Evil = ["rat", "boar", "wolf"];
    static readonly string[] Kinds = ["wolf", "bear", "boar", "rat", "bull", "cat", "ram", "hare"];

    public static Figure Create(bool evil, int tier)
    {
        var cloth = Hex(evil ? 0x8A2A3Au : 0x2F7F79u);
        if (tier > 3)
        {
            var dragon = new Figure(new Dice("mount", ("colour", evil ? 1 : 4, 5), ("horns", evil ? 1 : 0, 2), ("spikes", evil ? 2 : 1, 3)));
            new Drake(dragon) { Mood = evil ? Mood.Mad : Mood.Happy }.Draw();
            Saddle(dragon, 30, -330, cloth);
            return dragon;
        }
        string kind = (evil ? Evil : Good)[tier - 1];
        var figure = new Figure(new Dice($"mount {kind}", ("kind", Array.IndexOf(Kinds, kind), Kinds.Length), ("plan", 1, 2), ("saddle", 1, 2), ("hu", 0, 4)));
        new Beast(figure) { Mood = evil ? Mood.Angry : Mood.Happy }.Draw();
        Saddle(figure, 66, -400, cloth);
        return figure;
    }

    static void Saddle(Figure figure, double x, double y, SKColor cloth) => figure.At(x, y, () =>
    {
        figure.Part(figure.Smooth(Figure.Sharp(-80, -20), (0, -4), Figure.Sharp(80, -24), (92, 90), Figure.Sharp(70, 160), (0, 140), Figure.Sharp(-70, 158), (-90, 80)), cloth,
            () => figure.Line(Hex(0xF0C042), 9, (-72, 140), (0, 122), (72, 142)));
        figure.Part(figure.Smooth((-72, -18), (-60, -62), (-36, -40), (20, -34), (52, -78), (80, -64), (70, 4), (0, 18)), 0x8A5230, () => figure.Line(Hex(0x4A2C17), 5, (-50, -14), (0, -6), (52, -22)));
        figure.Part(figure.Tube((10, 10, 7), (16, 90, 7)), 0x6E4526, ink: 4);
        figure.Part(figure.Oval(16, 112, 22, 24) - figure.Oval(16, 112, 11, 13), Material.Metal(0xD9A43A), ink: 4);
    });
}

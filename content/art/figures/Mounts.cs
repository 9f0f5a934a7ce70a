/*
 * Builds a player's riding animal, already saddled, as a Figure that the caller then paints.
 * Create picks the creature and the saddle's position from side and tier, Draw gives that creature
 * a fresh Figure and runs its drawing, and Saddle adds the tack afterwards so that it lies on the
 * back.
 */
namespace KestroGames.Content;

/// <summary>Cow, horse, tiger and griffin for the good; pig, wolf, raptor and dragon for the evil.</summary>
static class Mounts
{
    const int Kinds = 8, Wolf = 0, Boar = 2, Bull = 4, Cat = 5;

    public static Figure Create(bool evil, int tier)
    {
        var mood = evil ? Mood.Angry : Mood.Happy;
        // The last arm of either side also catches tiers outside 1 to 3, so 4, 0 or 9 gives the
        // Griffin for good and the Drake for evil. The x and y beside a creature place the saddle
        // on that body, so a new creature needs its own pair.
        var (figure, x, y) = (evil, tier) switch
        {
            (false, 1) => (Beast(Bull, 3, 4), 66, -400),
            (false, 2) => (Draw(new Dice("mount", ("colour", 0, 4)), figure => new Horse(figure) { Mood = mood }), 16, -372),
            (false, 3) => (Beast(Cat, 0, 4), 66, -400),
            (false, _) => (Draw(new Dice("mount"), figure => new Griffin(figure) { Mood = mood }), 110, -376),
            (true, 1) => (Beast(Boar, 2, 3), 66, -400),
            (true, 2) => (Beast(Wolf, 2, 4), 66, -400),
            (true, 3) => (Draw(new Dice("mount", ("colour", 1, 3)), figure => new Raptor(figure) { Mood = mood }), 70, -420),
            _ => (Draw(new Dice("mount", ("colour", 1, 5), ("horns", 1, 2), ("spikes", 2, 3)), figure => new Drake(figure) { Mood = Mood.Mad }), 30, -330),
        };
        Saddle(figure, x, y, Hex(evil ? 0x8A2A3Au : 0x2F7F79u));
        return figure;

        Figure Beast(int kind, int colour, int colours) => Draw(new Dice($"mount {kind}", ("kind", kind, Kinds), ("colour", colour, colours), ("plan", 1, 2),
            ("saddle", 1, 2), ("hu", 0, 4), ("mane", 1, 2), ("cow", 0, 2), ("tiger", 0, 4)), figure => new Beast(figure) { Mood = mood });
    }

    static Figure Draw(Dice dice, Func<Figure, Monster> create)
    {
        var figure = new Figure(dice);
        create(figure).Draw();
        return figure;
    }

    static void Saddle(Figure figure, double x, double y, SKColor cloth) => figure.At(x, y, () =>
    {
        figure.Part(figure.Smooth(Figure.Sharp(-80, -20), (0, -4), Figure.Sharp(80, -24), (92, 90), Figure.Sharp(70, 160), (0, 140), Figure.Sharp(-70, 158), (-90, 80)), cloth,
            () => figure.Line(Gold, 9, (-72, 140), (0, 122), (72, 142)));
        figure.Part(figure.Smooth((-72, -18), (-60, -62), (-36, -40), (20, -34), (52, -78), (80, -64), (70, 4), (0, 18)), 0x8A5230,
            () => figure.Line(DarkWood, 5, (-50, -14), (0, -6), (52, -22)));
        figure.Part(figure.Tube((10, 10, 7), (16, 90, 7)), Tone.Wood, ink: 4);
        // Subtracting the 11 by 13 oval from the 22 by 24 one leaves a ring 11 units thick. Its
        // top, at y 88, overlaps the strap's lower end at y 90.
        figure.Part(figure.Oval(16, 112, 22, 24) - figure.Oval(16, 112, 11, 13), Material.Metal(0xD9A43A), ink: 4);
    });
}

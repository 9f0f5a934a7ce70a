/*
 * Paints three strips of news and a portrait of the crier. AddScene gives the strips a common
 * build: a slice of an existing place as ground, the scene's own figures over it, and the frame
 * from Occasions, whose clip cuts off whatever is taller than the strip.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The scenes that stand over the news, by the news' number, and the crier who brings them.</summary>
[Draws("news")]
sealed class NewsPictures : ListedPainter
{
    const int Width = 1000, Height = 260;

    public NewsPictures()
    {
        AddScene("1", "14", top: 520, DrawSurvivor);
        AddScene("2", "arena", top: 480, DrawApplause);
        AddScene("3", "13", top: 470, DrawFeast);
        Add("crier", new(900, 1090), DrawCrier);
    }

    /// <param name="top">The height of the place at which the strip begins.</param>
    void AddScene(string name, string place, double top, Action<Pen> draw) => Add(name, new(Width, Height), pen => Occasions.Framed(pen, Width, Height, () =>
    {
        // Looked up only when the picture is painted. The name must be one that Find knows, since
        // the result is used at once.
        var ground = Place.Find(place)!;
        double scale = Width / (double)ground.Size.Width;
        // Top counts in the place's own units, so it is scaled too: a place 2000 wide gets a scale
        // of .5, and 520 becomes a shift of 260 upwards.
        pen.Sized(0, -top * scale, scale, () => ground.Draw(new Pen(pen.Canvas), place));
        draw(pen);
    }));

    /// <summary>The monsters cannot believe it either.</summary>
    static void DrawSurvivor(Pen pen)
    {
        Show(pen, "monster/62", 130, 30, 270);
        Show(pen, "monster/12", 690, 10, 330);
        Show(pen, "monster/65", 880, 10, 320);
        // Comes last, so that the hero stands in front of the monsters.
        Show(pen, "hero/1", 430, -10, 440);
    }

    static void DrawApplause(Pen pen)
    {
        Show(pen, "hero/6", 500, -90, 480);
        Action<Pen>[] thrown = [Things.Apple, Things.Laurel, Things.Lemon, Things.Plum, Things.Coin, Things.Strawberry];
        foreach (var (i, thing) in thrown.Index())
        {
            int side = Sides[i % 2];
            // Pairs fly in from both sides, each 90 further out: i = 3 lands 320 from the hero, at
            // a height of 66 + 104 + 22 = 192. The streaks lie on the outer side, as if the thing
            // flew inwards.
            double x = 500 + side * (230 + i / 2 * 90);
            double y = 66 + i / 2 % 2 * 104 + i % 2 * 22;
            for (int line = -1; line <= 1; line++) pen.Line(SKColors.White, 6, (x + side * 46, y + line * 16), (x + side * 100, y + line * 20 - 12));
            pen.Thing(thing, x, y, 84, side * 20);
        }
    }

    static void DrawFeast(Pen pen)
    {
        foreach (int left in (ReadOnlySpan<int>)[-10, 500]) pen.Bunting(left, 6, left + 510, 6, 44, 10, 1.2);
        pen.Goose(110, 330, 1.4, 2, mirrored: true);
        pen.Goose(900, 340, 1.5, 4);
        pen.Thing(Things.Gift, 250, 210, 110, -8);
        pen.Thing(Things.CoinPile, 720, 216, 110);
    }

    static void Show(Pen pen, string picture, float x, float top, float side) => PaintOther(pen.Canvas, picture, SKRect.Create(x - side / 2, top, side, side));

    static void DrawCrier(Pen pen, SKSizeI size)
    {
        var figure = new Figure(pen.Dice);
        new TownCrier(figure).Draw();
        figure.DrawIn(pen.Canvas, new SKRect(10, 10, size.Width - 10, size.Height - 30));
    }
}

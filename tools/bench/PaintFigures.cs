using KestroGames.Content;

namespace KestroGames.Varnquist.Bench;

/// <summary>One picture after the other, full size, as a screen meets them for the first time.</summary>
static class PaintFigures
{
    static int number;

    [Figure("paint.item", "ms", Repeat = 20)]
    static void Item() => Paint($"item/{new[] { "weapon", "armor", "helmet", "ring" }[number % 4]}/{number % 3 + 1}/{number / 4 % 10 + 1}/{number % 5 + 1}");

    [Figure("paint.monster", "ms", Repeat = 4)]
    static void Monster() => Paint($"monster/{number * 7 % 170 + 1}");

    [Figure("paint.face", "ms", Repeat = 6)]
    static void Face() => Paint($"face/humanmale/whole/{number}");

    /// <summary>The whole town in one go; the game asks for it in slices and houses.</summary>
    [Figure("paint.town", "ms", IsSlow = true, Repeat = 1)]
    static void Town() => Paint("town/whole");

    static void Paint(string name)
    {
        number++;
        var art = new ArtName(name);
        using var picture = Painter.For(art).Picture(art, 1);
    }
}

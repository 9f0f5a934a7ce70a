using System.Collections.Concurrent;

namespace KestroGames.Content;

/// <summary>A parchment tile with the picture's name; the log and the tests tell of it.</summary>
sealed class MissingArt : Painter
{
    public static readonly MissingArt Painter = new();

    static readonly ConcurrentDictionary<string, bool> told = [];

    [ThreadStatic] static bool asked;

    /// <summary>Whether nobody draws this picture, found out by drawing it tiny.</summary>
    public static bool IsMissing(string name)
    {
        const float Scale = 1 / 32f;
        Picture(new(name), Scale, out bool missing).Dispose();
        return missing;
    }

    /// <summary>The picture of that name, and whether it is only this tile.</summary>
    public static SKImage Picture(ArtName name, float scale, out bool missing)
    {
        asked = false;
        var picture = For(name).Picture(name, scale);
        missing = asked;
        return picture;
    }

    /// <summary>One line a picture, however often it is drawn. Whoever asks for "missing" knows already.</summary>
    public static void Tell(ArtName name)
    {
        if (name.Word != "missing" && told.TryAdd(name.Full, true)) Log.Error($"no picture \"{name.Full}\"");
    }

    public static void Forget() => told.Clear();

    public override SKSizeI Size(ArtName name) => new(256, 256);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        asked = true;
        const float TextSize = 26, LineHeight = 32;
        var pen = new Pen(canvas);
        pen.Cel(Forms.RoundBox(10, 10, 236, 236, 18), Tone.Parchment);
        using var font = new SKFont(SKTypeface.Default, TextSize);
        using var paint = new SKPaint { Color = Tone.Ink, IsAntialias = true };
        string[] lines = name.Full.Split('/', '_');
        for (int i = 0; i < lines.Length; i++)
            canvas.DrawText(lines[i], 128, 138 + (i - (lines.Length - 1) / 2f) * LineHeight, SKTextAlign.Center, font, paint);
    }
}

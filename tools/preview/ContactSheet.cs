/*
 * Draws pictures from the painters onto one PNG sheet, with a caption under each. Save turns the
 * name into a list, through Expand when it has a slash and from the painter's examples otherwise,
 * and Draw lays the pictures out in rows. Places are worked out first, because the height of the
 * surface depends on the last row.
 */
using System.Text.RegularExpressions;
using KestroGames.Content;

namespace KestroGames.Varnquist.Preview;

/// <summary>
/// A painter's examples side by side, each above its name; a full picture name shows that picture alone, and one with ranges, such as
/// "item/helmet/1-3/1-10/1", all of these.
/// </summary>
static partial class ContactSheet
{
    const int Width = 2000, Gap = 12, CaptionHeight = 24;

    static readonly SKColor Ground = new(0x6E, 0x9A, 0x8C);

    public static void Save(string name, float scale, bool grey, string output)
    {
        var names = name.Contains('/') ? Expand(name).ToList() : Painter.ExamplesOf(name).ToList();
        // A word without examples is tried as a picture name itself.
        if (names.Count == 0) names = [name];
        using var sheet = Draw(names, scale, grey);
        using var data = sheet.Encode(SKEncodedImageFormat.Png, 100);
        using var file = File.Create(output);
        data.SaveTo(file);
    }

    static IEnumerable<string> Expand(string name)
    {
        // Only the first range is replaced here, and the recursion takes the rest:
        // "item/helmet/1-3/1-10/1" becomes "item/helmet/1/1-10/1" and so on, 30 names in the end.
        // A range must run upwards.
        var range = Range.Match(name);
        return !range.Success ? [name] : from number in Enumerable.Range(Number(1), Number(2) - Number(1) + 1)
                                         from full in Expand($"{name[..range.Index]}/{number}{name[(range.Index + range.Length)..]}")
                                         select full;

        int Number(int group) => int.Parse(range.Groups[group].Value, CultureInfo.InvariantCulture);
    }

    [GeneratedRegex("/([0-9]+)-([0-9]+)")]
    private static partial Regex Range { get; }

    static SKImage Draw(List<string> names, float scale, bool grey)
    {
        // The pictures are made in parallel, but AsOrdered keeps pictures[i] with names[i], on
        // which both loops below rely.
        var pictures = names.AsParallel().AsOrdered().Select(name => Painter.For(new(name)).Picture(new(name), scale)).ToList();
        var places = new SKPointI[names.Count];
        int x = 0;
        int y = 0;
        int rowHeight = 0;
        // One picture wider than 2000 widens the whole sheet, so that it is not cut off.
        int width = Math.Max(Width, pictures.Max(picture => picture.Width));
        for (int i = 0; i < places.Length; i++)
        {
            // With pictures 700 wide, the third would end at 1424 + 700 = 2124, beyond 2000, and
            // starts a new row. The test for x > 0 keeps a row from staying empty.
            if (x > 0 && x + pictures[i].Width > width)
            {
                x = 0;
                y = y + rowHeight + CaptionHeight + Gap;
                rowHeight = 0;
            }
            places[i] = new(x, y);
            x += pictures[i].Width + Gap;
            rowHeight = Math.Max(rowHeight, pictures[i].Height);
        }
        using var surface = SKSurface.Create(new SKImageInfo(width, y + rowHeight + CaptionHeight));
        surface.Canvas.Clear(Ground);
        // Red, green and blue all get the same weighted sum, whose weights add up to 1, so white
        // stays white; the last row keeps the alpha.
        using var filter = grey ? SKColorFilter.CreateColorMatrix([.3f, .59f, .11f, 0, 0, .3f, .59f, .11f, 0, 0, .3f, .59f, .11f, 0, 0, 0, 0, 0, 1, 0]) : null;
        using var paint = new SKPaint { ColorFilter = filter };
        using var caption = new SKPaint { Color = SKColors.White, IsAntialias = true };
        using var data = SKData.CreateCopy(Tallowby.Regular);
        using var face = SKTypeface.FromData(data);
        using var font = new SKFont(face, 15);
        for (int i = 0; i < places.Length; i++)
        {
            surface.Canvas.DrawImage(pictures[i], places[i].X, places[i].Y, new SKSamplingOptions(SKFilterMode.Nearest), paint);
            // Where names are longer than their pictures, the end tells them apart.
            string name = names[i];
            while (name.Contains('/') && font.MeasureText(name) > pictures[i].Width + Gap) name = name[(name.IndexOf('/') + 1)..];
            surface.Canvas.DrawText(name, places[i].X, places[i].Y + pictures[i].Height + 16, SKTextAlign.Left, font, caption);
        }
        return surface.Snapshot();
    }
}

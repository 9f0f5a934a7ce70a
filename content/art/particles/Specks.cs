using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Small things that fly over the screens: "particle/dust", "particle/dot", "particle/glow", "particle/star/2",
/// "particle/sparkle/1" to 10. White or nearly so, because they are coloured when they are thrown.</summary>
[Draws("particle")]
sealed class Specks : Painter
{
    public const int SparkleFrames = 10;

    static readonly SKColor gold = Hex(0xFFE58F);

    public override SKSizeI Size(ArtName name) => name[1] switch { "dot" => new(32, 32), _ => new(96, 96) };

    public override IEnumerable<string> Examples =>
    [
        "particle/dust", "particle/dot", "particle/glow", "particle/star/1", "particle/star/2", "particle/star/3",
        .. Enumerable.Range(1, SparkleFrames).Select(i => $"particle/sparkle/{i}"),
    ];

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var pen = new Pen(canvas, name.Dice());
        int number = name.Number(2, 1);
        switch (name[1])
        {
            case "dust":
                pen.Blur(Puff(48, 50, 34, 30, 4), SKColors.White.Fade(.5), 6);
                pen.Blur(Puff(44, 44, 22, 18, 7), SKColors.White.Fade(.7), 5);
                break;
            case "dot":
                pen.Fill(Blob(16, 16, 14, 13, 3, .12), SKColors.White);
                pen.Fill(Blob(18, 20, 10, 8, 3, .12), Hex(0x000000).Fade(.16));
                break;
            case "glow":
                pen.Glow(48, 48, 48, SKColors.White, blend: SKBlendMode.SrcOver);
                break;
            case "star":
                pen.Glow(48, 48, 46, gold.Fade(.5), blend: SKBlendMode.SrcOver);
                pen.Fill(Star(number + 3, 34, .46, number * 20), gold);
                pen.Fill(Star(number + 3, 24, .46, number * 20), SKColors.White);
                break;
            case "sparkle":
                // Opens, turns a little, and closes.
                double open = Math.Sin(Math.PI * (number - .5) / SparkleFrames);
                pen.Glow(48, 48, 12 + 34 * open, gold.Fade(.7 * open), blend: SKBlendMode.SrcOver);
                pen.Fill(Star(4, 46 * open, .16, number * 7), SKColors.White);
                pen.Fill(Star(4, 24 * open, .3, 45 + number * 7), gold);
                break;
            default:
                MissingArt.Painter.Paint(canvas, name);
                break;
        }
    }

    static Shape Star(int points, double radius, double inner, double turn)
    {
        var corners = new Corner[points * 2];
        for (int i = 0; i < corners.Length; i++)
        {
            double angle = (turn + 180.0 * i / points - 90) * Math.PI / 180, reach = i % 2 == 0 ? radius : radius * inner;
            corners[i] = (48 + Math.Cos(angle) * reach, 48 + Math.Sin(angle) * reach);
        }
        return Polygon(1, 0, corners);
    }
}

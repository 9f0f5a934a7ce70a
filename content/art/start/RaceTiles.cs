/*
 * Paints the tile behind a face in the choice of races, with a wooden rim, or a glowing gold one
 * when the third part of the name is "chosen". Paint works inwards from the glow over rim and
 * ground to the outline, and the race number picks the colour of the ground.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The grounds on which the faces of the races are offered: "racetile/3", and in gold "racetile/3/chosen". The face lies inside the rim.</summary>
[Draws("racetile")]
sealed class RaceTiles : RuledPainter
{
    const double Width = 228, Height = 196;

    static readonly SKColor[] Grounds = [Hex(0x3E6C96), Hex(0x7E9A5E), Hex(0xA07850), Hex(0x8A5C90), Hex(0x7A8450), Hex(0x5A5490), Hex(0x5E8088), Hex(0x8A4038)];

    public override IEnumerable<string> Examples => Enumerable.Range(1, Grounds.Length).SelectMany(race => (string[])[$"racetile/{race}", $"racetile/{race}/chosen"]);

    public override SKSizeI Size(ArtName name) => new((int)Width, (int)Height);

    /// <summary>
    /// Room for the chosen tile, which grows by 8 beyond its size and has a blur around that.
    /// </summary>
    public override SKRect Overflow(ArtName name) => new(24, 24, 24, 24);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var pen = new Pen(canvas);
        bool chosen = name[2] == "chosen";
        double grow = chosen ? 8 : 0, rim = chosen ? 13 : 8;
        var outside = RoundBox(-grow, -grow, Width + 2 * grow, Height + 2 * grow, 18);
        if (chosen) pen.Blur(outside, Hex(0xFFC832), 12);
        pen.Ink(outside, 4.6);
        if (chosen) pen.Gradient(outside, new SKPoint(0, 0), new SKPoint((float)Width, (float)Height), Hex(0xFFF0A8), Gold, DarkGold);
        else pen.GradientDown(outside, Hex(0xB98550), Hex(0x7A4E2A));
        // The ground starts rim - grow inside the tile: 8 for a plain one, 5 for a chosen one,
        // whose ground is thus 218 wide instead of 212.
        var inside = RoundBox(rim - grow, rim - grow, Width + 2 * (grow - rim), Height + 2 * (grow - rim), 11);
        // Races count from 1 and the table from 0. Clamping keeps other numbers in range: 0 gives
        // the first ground, 99 the last.
        var ground = Grounds[Math.Clamp(name.Number(1, 1), 1, Grounds.Length) - 1];
        pen.GradientDown(inside, ground.Light(1.2), ground, ground.Shade(1.2));
        pen.Band(inside, 4, 6, Hex(0x1A0E18).Fade(.40));
        pen.Stroke(inside, 3.6, Ink);
    }
}

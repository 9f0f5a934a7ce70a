/*
 * Paints the two cards between which the player chooses, registered by CircusParts as the easy and
 * the hard option. OnCard supplies background and frame and runs the given drawing inside a clip,
 * so that Easy and Hard may paint past the edges. Both share DrawRope, and the height they pass to
 * it makes the difference between them.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The two ways of the circus: a rope a hand above a mattress, and one high above crocodiles with napkins.</summary>
static class Tightropes
{
    public static readonly SKSizeI Size = new(476, 520);

    static readonly SKColor Cream = Hex(0xF8EBCB), Red = Hex(0xB82A34), Scales = Hex(0x5E9E44);

    public static void Easy(Pen pen) => OnCard(pen, Hex(0x3F8FB0), () =>
    {
        pen.Cel(RoundBox(-10, 440, 500, 100, 0), Hex(0xC8904E), 5, 8);
        var mattress = RoundBox(70, 392, 336, 78, 30);
        pen.Cel(mattress, Cream, 5, 12);
        pen.Clip(mattress, () =>
        {
            for (int x = 92; x < 400; x += 44) pen.Box(x, 390, 16, 84, Sea.Fade(.55));
        });
        pen.Cel(Blob(126, 388, 50, 22, 3), SKColors.White, 4, 7);
        // Sagging to 352, the rope hangs 40 above the mattress.
        DrawRope(pen, 340);
    });

    public static void Hard(Pen pen) => OnCard(pen, Hex(0x6A2448), () =>
    {
        DrawRope(pen, 226);
        // A crocodile's jaws open to the right, so only the right one is mirrored and both face
        // the middle. The water follows, to cover their lower ends.
        foreach (int side in Sides) pen.Sized(238 + side * 112, 470, 1, () => DrawCrocodile(pen), mirrored: side > 0);
        for (int x = -10; x < 500; x += 62) pen.Cel(Blob(x, 520, 44, 34, x), Hex(0x2F7F9F), 4, 7);
    });

    static void OnCard(Pen pen, SKColor tent, Action draw)
    {
        var card = RoundBox(8, 8, Size.Width - 16, Size.Height - 16, 26);
        pen.Clip(card, () =>
        {
            pen.GradientDown(card, tent.Shade(1.4), tent);
            for (int i = -4; i <= 4; i++) pen.Fill(Polygon(1, 0, (238, -160), (218 + i * 130, 520), (278 + i * 130, 520)), Cream.Fade(.12));
            pen.Glow(238, 220, 230, Hex(0xFFBE48).Fade(.35));
            draw();
        });
        // Stroked outside the clip, which would cut off the outer half. The gold leaves 3.5 of ink
        // on each side, and the margin of 8 holds the 7 that reach outwards.
        pen.Stroke(card, 14, Ink);
        pen.Stroke(card, 7, Gold);
    }

    /// <summary>With the clown on it.</summary>
    static void DrawRope(Pen pen, double height)
    {
        foreach (int side in Sides)
        {
            // Subtracting the height lets the posts end at 456, however high the rope is.
            pen.Cel(RoundBox(227 + side * 196, height - 14, 22, 470 - height, 6), Red, 4, 5);
            pen.Cel(Oval(238 + side * 196, height - 18, 17, 17), Gold, 4, 5);
        }
        pen.Cord(13, 7, Cream, (42, height), (238, height + 12), (434, height));
        var clown = new Figure(new Dice("tightrope"));
        new Troupe(clown).Clown();
        // Shrinks the clown under a high rope: 340 gives 290, 226 gives 214. His top thus stays at
        // 26 or lower on the card.
        float tall = (float)Math.Min(290, height - 12);
        clown.DrawIn(pen.Canvas, SKRect.Create(238 - tall / 2, (float)height + 14 - tall, tall, tall), ground: false);
    }

    static void DrawCrocodile(Pen pen)
    {
        pen.Fill(Polygon(1, 0, (-10, -40), (-6, -160), (80, -120)), Red.Shade());
        for (int i = 0; i < 4; i++)
        {
            pen.Cel(Polygon(i, 0, (-6, -168 + i * 26), (18, -154 + i * 26), (-6, -146 + i * 26)), SKColors.White, 2.5, 2);
            pen.Cel(Polygon(i, 0, (82 - i * 17, -128 + i * 20), (54 - i * 17, -126 + i * 20), (68 - i * 17, -110 + i * 20)), SKColors.White, 2.5, 2);
        }
        // The body covers the roots of the teeth, so they must be drawn before it.
        pen.Cel(Smooth(Sharp(-62, 50), (-60, -60), (-42, -110), (-40, -176), (-8, -184), Sharp(-2, -44), (78, -134), (100, -112), (52, -26), Sharp(50, 50)), Scales, 5, 11);
        pen.Cel(Oval(-50, -78, 18, 20), Hex(0xFFEE9A), 4, 3);
        pen.Dot(-46, -85, 5, 9, Ink);
        pen.Dot(-28, -166, 4, 5, Ink);
        pen.Cel(Polygon(2, 1, (-62, -24), (54, -22), (0, 36)), SKColors.White, 4, 6);
    }
}

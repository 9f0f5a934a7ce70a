/*
 * Turns a button name into a part that can draw itself. Pieces 1 and 2 of the name pick the shape
 * and the role colour, Stated tints that colour for the state, and SquareButton or RoundButton
 * then paints glow or shadow, rim, hole and face in that order. The state travels on to the
 * drawing too, because a pressed button keeps its tint from Stated and differs only in how its
 * face is laid.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// Buttons by role and state: "button/accept/hover", "round/danger". Roles: main, accept, mushrooms (costs some), neutral, danger.
/// States: none, hover, pressed, disabled.
/// </summary>
partial class Panels
{
    /// <summary>
    /// A role unknown to Role gives null, which { } refuses, so the whole lookup yields null and
    /// Find tries the next subject. An unknown state is not refused: it draws as the plain button.
    /// </summary>
    static PanelPart? Button(ArtName name) => (name[1], Role(name[2])) switch
    {
        ("button", { } colour) => new(84, 32, 16, pen => SquareButton(pen, 84, Stated(colour, name[3], 1.14, .16, .86), name[3])),
        ("round", { } colour) => new(92, 92, 0, 26, pen => RoundButton(pen, 46, Stated(colour, name[3], 1, .25, .85), name[3])),
        _ => null,
    };

    static SKColor? Role(string name) => name switch
    {
        "main" => Hex(0x2F8A84),
        "accept" => Hex(0x4E9A3B),
        "mushrooms" => Hex(0xE2A02E),
        "neutral" => Hex(0x9A6536),
        "danger" => Hex(0xBE4631),
        _ => null,
    };

    static SKColor Stated(SKColor colour, string state, double brighter, double golden, double grey) => state switch
    {
        "hover" => colour.Times(brighter).Mix(Hex(0xFFE08A), golden),
        "disabled" => colour.Mix(Hex(0x8D8171), grey),
        _ => colour,
    };

    static void SquareButton(Pen pen, double size, SKColor colour, string state)
    {
        bool pressed = state == "pressed";
        var rim = RoundBox(0, 0, size, size, 23);
        if (state == "hover") pen.Blur(RoundBox(-4, -3, size + 8, size + 8, 26), Hex(0xFFE27A).Fade(.9), 6);
        else if (!pressed) pen.Blur(RoundBox(0, 5, size + 2, size + 1, 23), Hex(0x140A14).Fade(.4), 4);
        pen.Ink(rim, 4.2);
        if (state == "disabled") pen.GradientDown(rim, Hex(0xC9BDA4), Hex(0x8F836E));
        else GoldRim(pen, rim);
        var hole = RoundBox(5, 5, size - 10, size - 10, 18);
        pen.Fill(hole, colour.Shade(1.5));
        // A raised face runs from 5 to 71 of 84 while the hole ends at 79, so 8 of the hole's
        // darker colour show below as the button's side. Pressed, the face runs from 9 to 79 and
        // the dark shows above it instead.
        double top = pressed ? 9 : 5;
        var face = RoundBox(5, top, size - 10, size - top - (pressed ? 5 : 13), 18);
        pen.Fill(face, pressed ? colour.Shade(.55) : colour);
        if (pressed) pen.Band(face, 0, 9, colour.Shade(1.8).Fade(.8));
        else
        {
            pen.Clip(face, () => pen.Fill(RoundBox(5, top, size - 10, (size - 18) * .46, 16), colour.Light().Fade(.55)));
            pen.Band(face, 0, 4, Hex(0xFFF6D8).Fade(.65));
            pen.Band(face, 0, -4, colour.Shade(.7).Fade(.7));
        }
        pen.Stroke(hole, 2.8, Ink.Fade(.85));
    }

    static void RoundButton(Pen pen, double radius, SKColor colour, string state)
    {
        bool pressed = state == "pressed";
        if (state == "hover") pen.Glow(radius, radius, radius * 1.5, Hex(0xFFE27A).Fade(.95), blend: SKBlendMode.SrcOver);
        else if (!pressed) pen.GroundShadow(radius + 2, radius * 1.30, radius * 1.16, radius * 1.1, .5);
        var rim = Disc(1, 0, 1);
        pen.Ink(rim, 4);
        GoldRim(pen, rim);
        var hole = Disc(.86, 0, 2);
        pen.Fill(hole, colour.Shade(1.4));
        // Done only after the hole is filled, so that pressing darkens the face and its bands but
        // not the hole.
        if (pressed) colour = colour.Shade(.9);
        var face = Blob(radius, radius * (pressed ? 1.04 : .95), radius * .84, radius * .79, 2, .006, 12);
        pen.Fill(face, colour);
        pen.Band(face, radius * .05, radius * .09, colour.Light(1.3).Fade(.8));
        pen.Band(face, -radius * .05, -radius * .09, colour.Shade(.8).Fade(.7));
        pen.Stroke(hole, 2.6, Ink.Fade(.85));

        Shape Disc(double part, double down, int seed) => Blob(radius, radius + down, radius * part, radius * part, seed, .006, 12);
    }
}

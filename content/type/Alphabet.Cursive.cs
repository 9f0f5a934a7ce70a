using System.Numerics;

namespace KestroGames.Content;

/// Italics are written, not leaned: letters run on to the next one instead of standing on slabs. Each keeps the
/// width of its upright twin, so accents and kerning fit both.
partial class Alphabet
{
    void Cursive()
    {
        float n = 2 * S + N;
        float b = S + R + N * .98f;
        float drop = 40 + S * .65f;
        float thin = T * 1.15f;

        Write('a', () =>
        {
            Exit(b, X, Plain);
            Mirror(b);
            Belly(b);
        });
        Write('d', () =>
        {
            Exit(b, A, Flag);
            Mirror(b);
            Belly(b);
        });
        Write('f', () =>
        {
            Stroke(Plain, Soft, Lft(0, 0, S), Lft(0, A - 180, S), Top(S + 58, A + O, T * 1.2f), Rgt(S + 74 + drop, A - 112, drop));
            Stroke(Plain, Soft, Rgt(S, 60, S), Rgt(S, -50, S), Bot(-22, D + 12, T * 1.2f), Lft(-38 - drop * .8f, D + 104, drop * .8f));
            Box(-L * .6f, X - F, S + 110, X);
        }, 34);
        Write('h', () =>
        {
            Stem(0, 0, A, Plain, Flag);
            Bend(S, n);
        });
        Write('ı', () => Exit(S, X, Flag));
        Write('l', () => Exit(S, A, Flag));
        Write('m', () =>
        {
            float c = N * .93f;
            Stem(0, 0, X, Plain, Flag);
            Arch(S, 2 * S + c, Plain);
            Bend(2 * S + c, 3 * S + 2 * c);
        });
        Write('n', () =>
        {
            Stem(0, 0, X, Plain, Flag);
            Bend(S, n);
        });
        Write('u', () =>
        {
            Exit(n, X, Flag);
            Turn(n, X);
            Arch(S, n, Plain);
            Frame = Matrix3x2.Identity;
            Stem(0, X - 90, X, Plain, Flag);
        });

        // a stem whose right edge is x, ending in a stroke toward the next letter
        void Exit(float x, float y, StrokeEnd head) => Stroke(head, Plain, Rgt(x, y, S), Rgt(x, 120, S), Bot(x + 38, -O, thin), At(x + 92, 62, 46, T * .88f));

        // an arch whose leg ends the same way
        void Bend(float from, float x) =>
            Stroke(Plain, Plain, At(from - Root, X - 120 - S * .5f, 84, T), Top(from + (x - from) * .5f, X + O, T * 1.25f, -S * .3f), Rgt(x, X - 200, S), Rgt(x, 120, S),
                Bot(x + 38, -O, thin), At(x + 92, 62, 46, T * .88f));
    }

    void Write(int code, Action draw, float shift = 0)
    {
        var upright = Glyphs[code];
        var ink = inks[code];
        upright.Cursive = Draw(code, draw, top: upright.Height);
        GlyphSpacing.Center(upright.Cursive, upright.Advance + shift * 2);
        upright.Cursive.Advance = upright.Advance;
        Glyphs[code] = upright;
        inks[code] = ink;
    }
}

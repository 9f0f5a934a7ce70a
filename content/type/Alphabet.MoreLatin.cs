/*
 * Adds ligatures, barred and slashed letters and further Latin shapes to the alphabet. More hands
 * Draw one callback per character: many place a ready letter with Small and lay a Box or Slash
 * over it, others build the shape from strokes. The capitals go through Cap, which gives them
 * common spacing and height. TwoLobes, Arms and Slash hold shapes needed more than once; the signs
 * use Slash too, and the capital E uses Arms. Row draws nothing itself but joins two finished
 * glyphs.
 */
namespace KestroGames.Content;

/// Latin letters beyond the basic alphabet that are not just letter plus accent.
partial class Alphabet
{
    void More()
    {
        float n = 2 * S + N;
        float o = 2 * R + N * .98f;
        float drop = 40 + S * .65f;
        float thin = T * .92f;
        var f = Large;
        // O2 repeats the width of O in Upper, and h that of H, so the bars and slashes laid over
        // those capitals fit only while the formulas agree.
        float h = f.Wide, O2 = 2 * Q + N * 1.42f;

        Draw('æ', () =>
        {
            float w = n * .9f;
            Stroke(Soft, Plain, Lft(14, X - 128, drop), Top(w * .48f, X + O, T * 1.2f), Rgt(w, X - 170, S), Rgt(w, X * .4f, S));
            Stroke(Plain, Plain, At(w - S * .5f, X * .59f, 183, T), Lft(0, 142, R), Bot(R * .7f + w * .17f, -O, T * 1.2f), At(w - S * .4f, 185, 68, T));
            Small('e', w - S, 0);
        });
        Draw('œ', () =>
        {
            Small('o', 0, 0);
            // The e starts R before the right edge of the o, so that the two bowls share one
            // stroke. In æ the shared width is S.
            Small('e', o - R, 0);
        });
        Draw('ø', () =>
        {
            Small('o', 0, 0);
            Slash(o / 2, X / 2, 305, 60, thin);
        });
        Draw('đ', () =>
        {
            Small('d', 0, 0);
            Box(n * .42f, X + 60, n + L, X + 60 + thin);
        }, 0, -20);
        Draw('ħ', () =>
        {
            Small('h', 0, 0);
            Box(-L, X + 70, n * .6f, X + 70 + thin);
        });
        Draw('ł', () =>
        {
            Small('l', 0, 0);
            Slash(S / 2, X * .72f, S * .6f + 68, 32, thin);
        });
        Draw('ŧ', () =>
        {
            Small('t', 0, 0);
            Box(-L, X * .46f, S + 120, X * .46f + thin);
        });
        Draw('ŋ', () =>
        {
            Stem(0, 0, X, Slab, Flag);
            Arch(S, n, Plain);
            Stroke(Plain, Soft, Rgt(n, 20, S), Rgt(n, -60, S), Bot(n - S - 45, D, T * 1.2f), Lft(n - S - 70 - drop, D + 112, drop));
        });
        Draw('þ', () =>
        {
            Stem(0, D, A, Slab, Flag);
            Belly(S + R + N * .98f);
        });
        Draw('ð', () =>
        {
            Ring(Top(o / 2, X - 20, T * 1.1f), Lft(0, X * .48f, R), Bot(o / 2, -O, T * 1.1f), Rgt(o, X * .48f, R));
            Stroke(Plain, Plain, Rgt(o, X * .44f, R), At(o * .56f, X + 105, 137, S * .85f), At(o * .16f, A - 15, 168, T));
            Slash(o * .56f, X + 122, 125, 28, thin);
        });
        Draw('ß', () => TwoLobes(Little, A, 0, new(L, 0), open: 45));
        Draw('ſ', () =>
        {
            Stroke(Slab, Soft, Lft(0, 0, S), Lft(0, A - 180, S), Top(S + 58, A + O, T * 1.2f), Rgt(S + 74 + drop, A - 112, drop));
            Box(-L, X - F, S * .5f, X);
        });

        void Cap(char c, Action draw) => Draw(c, draw, 17, 17, H);
        Cap('Æ', () =>
        {
            float x = h * .8f;
            Stem(x, 0, H, new(L, 0), Plain, C);
            Stroke(Plain, Slab, Cut(x - 10, H, f.Hair), Cut(f.Hair * .6f, 0, f.Hair));
            Box(h * .26f, H * .29f, x + C / 2, H * .29f + f.T);
            Box(x - 10 - f.Hair / 2, H - f.T, x + C, H);
            Arms(f, x, h * .8f);
        });
        Cap('Œ', () =>
        {
            float x = O2 * .8f;
            // Both ends lie at x + C / 2, the middle of the stem drawn next, which covers the
            // Plain ends.
            Stroke(Plain, Plain, Top(x + C / 2, H, f.T), Top(O2 * .5f, H + O, f.T), Lft(0, H / 2, Q), Bot(O2 * .5f, -O, f.T), Bot(x + C / 2, 0, f.T));
            Stem(x, 0, H, Plain, Plain, C);
            Arms(f, x, h * .8f);
        });
        Cap('Ø', () =>
        {
            Small('O', 0, 0);
            Slash(O2 / 2, H / 2, 430, 59, thin);
        });
        Cap('Đ', () =>
        {
            Small('D', 0, 0);
            Box(-L, H * .48f, C + N * .5f, H * .48f + f.T);
        });
        Same("ÐĐ");
        Cap('Ħ', () =>
        {
            Small('H', 0, 0);
            Box(-L, H * .7f, h + L, H * .7f + f.T);
        });
        Cap('Ł', () =>
        {
            Small('L', 0, 0);
            Slash(C / 2 + 20, H * .46f, C * .6f + 95, 32, f.T);
        });
        Cap('Ŧ', () =>
        {
            Small('T', 0, 0);
            Box(h * .2f, H * .44f, h * .78f, H * .44f + f.T);
        });
        Cap('Ŋ', () =>
        {
            Small('N', 0, 0);
            // The tail starts at right edge h with width f.Slim, just where Upper puts the right
            // stem of N.
            Stroke(Plain, Soft, Rgt(h, 40, f.Slim), Rgt(h, -40, f.Slim), Bot(h - f.Slim - 60, D + 20, T * 1.1f), Lft(h - f.Slim - 85 - drop, D + 120, drop));
        });
        Cap('Þ', () =>
        {
            Stem(0, 0, H, Slab, Slab, C);
            Lobe(f, h * .93f, H * .2f, H * .78f);
        });
        Cap('ẞ', () => TwoLobes(f, H, 0, new(L, 0), open: 55));
    }

    /// ß and β: a stem, an arch over it and two lobes. Open is the gap between the lobes and the stem.
    void TwoLobes(Form f, float y, float low, StrokeEnd foot, float open)
    {
        float w = f.S * 1.6f + f.N;
        float mid = y * .53f;
        float t = f.T * 1.08f;
        float x = f.S + f.N * .45f;
        // With open 45 the inner ends of the lobes lie at f.S + 45 + 36 = f.S + 81, clear of the
        // stem. With open 0 they lie at f.S / 2, inside it.
        float start = open > 0 ? f.S + open : f.S / 2;
        Stroke(foot, Plain, Lft(0, low, f.S), Lft(0, y - 190, f.S), Top(x, y + O, t), Rgt(w - 28, (y + mid) / 2 + 10, f.R * .86f), Bot(x, mid - t * .3f, t), Bot(start + open * .8f, mid - t * .3f, t));
        // This top at mid + .7t and the upper lobe's foot at mid - .3t are t apart, so the two
        // strokes fill the same band and read as one bar.
        Stroke(Plain, Plain, Top(start + open * .8f, mid + t * .7f, t), Top(x, mid + t * .7f, t), Rgt(w, mid * .48f, f.R * .95f), Bot(x, -O, t * 1.1f),
            At(start + open * .3f, open > 0 ? 34 : 70, open > 0 ? 162 : 140, T));
    }

    /// The three arms of E on a stem at x.
    void Arms(Form f, float x, float w)
    {
        // The arms start in the middle of the stem, so that no seam shows. The wedge is negative
        // at the top to hang down and positive at the foot to rise.
        Arm(x + f.S / 2, x + w - 14, f.H, -f.Wedge, f.T);
        Arm(x + f.S / 2, x + w + 8, 0, f.Wedge * 1.1f, f.T);
        Tongue(f, x + f.S / 2, x + w * .74f);
    }

    /// A stroke through a letter: centre, half length, slope in degrees.
    void Slash(float x, float y, float reach, float degrees, float thick)
    {
        // Both ends take the same direction, so the stroke stays straight. A reach of 305 at 60
        // degrees puts them 152.5 to either side and about 264 above and below the centre.
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        Stroke(Plain, Plain, At(x - cos * reach, y - sin * reach, degrees, thick), At(x + cos * reach, y + sin * reach, degrees, thick));
    }

    /// Two glyphs side by side.
    void Row(int code, int a, int b)
    {
        // Both glyphs must exist already. With advances 500 and 450 the second starts at 500, and
        // only 450 is added, which relies on Join having counted the first.
        var first = Glyphs[a];
        var second = Glyphs[b];
        Join(code, (a, 0, 0), (b, first.Advance, 0)).Advance += second.Advance;
    }
}

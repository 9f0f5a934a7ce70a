/*
 * Builds the Cyrillic letters, Ukrainian, Serbian and Macedonian ones among them. Letters that
 * look Latin are joined to their twins through Same; the others are mostly drawn in a loop that
 * runs once with the capital form and once with the small one, so a single set of strokes,
 * measured in that form's own width, height and stroke widths, yields both cases. Local helpers
 * hold the parts that several letters share. After the loop come the small letters that differ
 * from their capitals: ћ, ђ and б.
 */
using System.Numerics;

namespace KestroGames.Content;

/// Capitals and small letters share their shapes; only the form differs.
partial class Alphabet
{
    void Cyrillic()
    {
        Same("АAВBЕEЅSІIЈJКKМMНHОOРPСCТTХXаaеeоoрpсcхxуyѕs");
        float drop = 40 + S * .65f, o = 2 * R + N * .98f;
        // The helpers below capture the values of their own pass. Inside the loop use f, s, t and
        // y rather than S, T and X, or a capital would get the measures of a small letter.
        foreach (bool large in new[] { true, false })
        {
            var f = large ? Large : Little;
            float h = f.Wide;
            float t = f.T;
            float s = f.S;
            float y = f.H;
            float more = large ? 17 : 0;
            float tail = large ? 130 : 105;
            float end = 40 + s * .65f;
            float round = large ? 2 * Q + N * 1.42f : o;
            // A pair is written capital first: the capital pass takes index 0, the small pass
            // index 1. Swapping the two characters would give each code the other's size.
            void Letter(string pair, Action draw) => Draw(pair[large ? 0 : 1], draw, more, more, y);
            void Two()
            {
                Stem(0, 0, y, Slab, Slab, s);
                Stem(h - s, 0, y, Slab, Slab, s);
            }
            // Measured from y = t, a reach of -t - tail ends at -tail: 130 below the baseline for
            // capitals, 105 for small letters.
            void Tail(float x) => Arm(x - s, x + L * .8f, t, -t - tail, t);
            // Within the loop this name hides the stroke end called Soft, so strokes here must
            // write Alphabet.Soft. After the loop the short name works again.
            void Soft(float x0)
            {
                Stem(x0, 0, y, new(L, 0), Slab, s);
                Lobe(f, x0 + h * .86f, 0, y * .56f, x0);
            }

            // Capital В, К, М, Н and Т already come from Same, and so does small у, while small б
            // is drawn after the loop. Each pair in these two branches therefore yields one glyph,
            // not two.
            if (!large)
            {
                Letter("Вв", () => ShapeB(f));
                Letter("Кк", () => ShapeK(f));
                Letter("Мм", () => ShapeM(f));
                Letter("Нн", () => ShapeH(f));
                Letter("Тт", () => ShapeT(f));
            }
            else
            {
                Letter("Бб", () =>
                {
                    float w = h * .92f;
                    Stem(0, 0, y, new(L, 0), new(L, 0), s);
                    Arm(s / 2, w - 20, y, -f.Wedge, t);
                    Lobe(f, w, 0, y * .57f);
                });
                Letter("Уу", () =>
                {
                    float v = h * 1.06f;
                    Vector2 top = new(v - f.Hair / 2, y), low = new(v * .44f, 130);
                    // The angle from top to low, in degrees. It is handed to the section at low so
                    // that the straight limb runs into the curve without a kink; down and to the
                    // left it lies between -180 and -90.
                    float tilt = MathF.Atan2(low.Y - top.Y, low.X - top.X) * 180 / MathF.PI;
                    var left = Cut(f.Fat / 2, y, f.Fat);
                    Stroke(Slab, Plain, left, Onto(left, new(v * .46f - f.Fat * .4f, -y * .8f), top, low));
                    Stroke(Slab, Alphabet.Soft, Cut(top.X, top.Y, f.Hair), At(low.X, low.Y, tilt, t * 1.05f), Bot(end + 18, -O, t), Lft(-10, 112, end));
                });
            }
            Letter("Гг", () =>
            {
                Stem(0, 0, y, Slab, new(L, 0), s);
                Arm(s / 2, h * .8f, y, -f.Wedge * 1.1f, t);
            });
            Letter("Ґґ", () =>
            {
                Stem(0, 0, y, Slab, new(L, 0), s);
                // Starting at y - t, a reach of t + tail * .8 ends at y + tail * .8, so the upturn
                // rises 104 above a capital and 84 above a small letter.
                Arm(s / 2, h * .78f, y - t, t + tail * .8f, t);
            });
            Letter("Дд", () =>
            {
                float w = h * 1.05f;
                Stem(w - s - 20, 0, y, Plain, Plain, s);
                Stroke(Plain, Plain, Cut(w * .36f, y, f.Hair), Cut(w * .36f - 30, y * .45f, f.Hair), Cut(w * .14f, t * .5f, f.Hair));
                Box(w * .2f, y - t, w - 20 + L * .6f, y);
                // The bottom bar is made as two arms from the middle, because each arm carries one
                // downward foot and this letter needs one at both ends.
                Arm(w / 2, -L * .4f, t, -t - tail, t);
                Arm(w / 2, w + L * .4f, t, -t - tail, t);
            });
            Letter("Жж", () =>
            {
                float w = h * 1.5f;
                float x = w / 2;
                Stem(x - s / 2, 0, y, Slab, Slab, s);
                Limbs(f, x);
                // The centre x is w / 2, which mirroring leaves in place, so the second call with
                // the same arguments draws the limbs on the other side of the stem.
                Mirror(w);
                Limbs(f, x);
            });
            Letter("Зз", () =>
            {
                float w = h * .84f, r = f.R * .9f;
                // The upper bowl ends with its underside at y * .52 - t / 2 and the lower one
                // starts with its top at y * .52 + t / 2. Both are t thick, so they share one band
                // in the middle; move them together.
                Stroke(Alphabet.Soft, Plain, Lft(8, y * .77f, end), Top(w * .47f, y + O, t), Rgt(w - 20, y * .745f, r), Bot(w * .5f, y * .52f - t / 2, t), Bot(w * .3f, y * .52f - t / 2, t));
                Stroke(Plain, Alphabet.Soft, Top(w * .3f, y * .52f + t / 2, t), Top(w * .5f, y * .52f + t / 2, t), Rgt(w, y * .265f, r), Bot(w * .46f, -O, t), Lft(0, y * .24f, end));
            });
            Letter("Ии", () =>
            {
                Two();
                // Both ends lie on the centre lines of the stems, which cover them.
                Stroke(Plain, Plain, Cut(h - s * .5f, y * .9f, f.Hair * 1.1f), Cut(s * .5f, y * .1f, f.Hair * 1.1f));
            });
            Letter("Лл", () =>
            {
                float w = h;
                Stem(w - s, 0, y, Slab, new(0, L), s);
                Stroke(Plain, Alphabet.Soft, Cut(w * .34f, y, f.Hair), Cut(w * .34f - 8, y * .42f, f.Hair), At(end - 12, 38, 205, f.Hair), At(end * .3f, 44, 175, end * .7f));
                Box(w * .2f, y - t, w - s / 2, y);
            });
            Letter("Пп", () =>
            {
                Two();
                Box(s / 2, y - t, h - s / 2, y);
            });
            Letter("Фф", () =>
            {
                float w = round * 1.28f;
                // The capital's bowl keeps within 12 to 88 percent of the height, 84 to 616 for a
                // height of 700, so its stem shows above and below. The small bowl fills the whole
                // height, and its stem runs from D to A instead.
                float top = large ? y * .88f : y;
                float foot = large ? y * .12f : 0;
                Ring(Top(w / 2, top + O, t), Lft(0, (top + foot) / 2, f.R), Bot(w / 2, foot - O, t), Rgt(w, (top + foot) / 2, f.R));
                Stem((w - s) / 2, large ? 0 : D, large ? y : A, Slab, large ? Slab : new(L, 0, 16), s);
            });
            Letter("Цц", () =>
            {
                Two();
                Box(s / 2, 0, h - s / 2, t);
                Tail(h);
            });
            Letter("Чч", () =>
            {
                Stem(h - s, 0, y, Slab, Slab, s);
                Stroke(Slab, Plain, Lft(0, y, s), Lft(0, y * .64f, s), Bot(h * .46f, y * .36f, t * 1.15f), At(h - s * .5f, y * .47f, 35, t));
            });
            // Three stems with two gaps. With s = 100 and f.N = 200 a gap is 172, step is 272 and
            // three is 644, which is where the last stem ends: 2 * 272 + 100.
            float three = 3 * s + 2 * f.N * .86f, step = s + f.N * .86f;
            void Three()
            {
                for (int i = 0; i < 3; i++) Stem(i * step, 0, y, Slab, Slab, s);
                Box(s / 2, 0, three - s / 2, t);
            }
            Letter("Шш", Three);
            Letter("Щщ", () =>
            {
                Three();
                Tail(three);
            });
            Letter("Ьь", () => Soft(0));
            Letter("Ъъ", () =>
            {
                Soft(h * .24f);
                Arm(h * .24f + s, -30, y, -f.Wedge, t);
            });
            Letter("Ыы", () =>
            {
                Soft(0);
                // The lobe's right edge is at h * .86, so the second stem stands 70 + L clear of
                // it.
                Stem(h * .86f + 70 + L, 0, y, Slab, Slab, s);
            });
            void Crescent(bool bar)
            {
                float w = round * .92f;
                Stroke(new(Beak: f.Wedge * 1.35f), Plain, Lip(w - 24, y - 6, y * .13f, t), Top(w * .54f, y + O, t), Lft(0, y / 2, f.R), Bot(w * .56f, -O, t * 1.15f),
                    At(w - 8, y * .16f + 40, 57, T * .85f));
                Box(f.R * .5f, y * .5f - t / 2, w * .72f, y * .5f + t / 2);
            }
            Letter("Єє", () => Crescent(true));
            Letter("Ээ", () =>
            {
                // The width must equal w in Crescent. If the two differ, the mirrored letter
                // shifts sideways by the difference.
                Mirror(round * .92f);
                Crescent(true);
            });
            Letter("Юю", () =>
            {
                float x = s + f.N * .42f, w = round * .92f;
                Stem(0, 0, y, Slab, Slab, s);
                Box(s / 2, y * .5f - t / 2, x + f.R * .5f, y * .5f + t / 2);
                Ring(Top(x + w / 2, y + O, t), Lft(x, y / 2, f.R), Bot(x + w / 2, -O, t), Rgt(x + w, y / 2, f.R));
            });
            // Serbian and Macedonian
            void Lobed(float x) => Lobe(f, x + h * .55f + s * .75f, 0, y * .57f, x);
            Letter("Њњ", () =>
            {
                Stem(0, 0, y, Slab, Slab, s);
                Stem(h - s, 0, y, new(L, 0), Slab, s);
                Box(s / 2, y * .5f - t * .2f, h - s / 2, y * .5f + t * .8f);
                Lobed(h - s);
            });
            Letter("Љљ", () =>
            {
                // The right stem of Л starts at h - s, which is where Lobed attaches its bowl.
                Small(large ? 'Л' : 'л', 0, 0);
                Lobed(h - s);
            });
            Letter("Џџ", () =>
            {
                Two();
                Box(s / 2, 0, h - s / 2, t);
                Poly((h / 2 - t * .7f, 0), (h / 2 + t * .7f, 0), (h / 2 + t * .5f, -tail), (h / 2 - t * .5f, -tail));
            });
            // Measured in H and C, not y and s, so it suits the capital pass alone. With hook, the
            // leg gets a plain foot at 0 and a second stroke takes over from 20 above it; that
            // overlap hides the join.
            void Tshe(bool hook)
            {
                float x = h * .2f, w = h * 1.12f;
                Stem(x, 0, H, Slab, Plain, C);
                Arm(x + C / 2, w * .88f, H, -f.Wedge, t);
                Arm(x + C / 2, -20, H, -f.Wedge, t);
                Stroke(Plain, hook ? Plain : Slab, At(x + C - Root, H * .32f, 84, T), Top((x + C + w) / 2, H * .62f, t * 1.1f), Rgt(w, H * .38f, C), Rgt(w, 0, C));
                if (hook) Stroke(Plain, Alphabet.Soft, Rgt(w, 20, C), Rgt(w, -30, C), Bot(w - C - 45, D + 30, t), Lft(w - C - 70 - end, D + 130, end));
            }
            if (large)
            {
                Letter("Ћћ", () => Tshe(false));
                Letter("Ђђ", () => Tshe(true));
            }
            Letter("Яя", () =>
            {
                float w = h * .96f;
                // Comes before any stroke, so the whole letter is laid out like an R, with its
                // stem at 0, and comes out reversed.
                Mirror(w);
                Stem(0, 0, y, Slab, new(L, 0), s);
                Lobe(f, w * .94f, y * .43f, y);
                Stroke(Plain, new(0, L), Cut(w * .52f, y * .48f, f.Fat), Cut(w - f.Fat * .45f, 0, f.Fat));
            });
        }
        Same("ћħ");
        Draw('ђ', () =>
        {
            float n = 2 * S + N;
            Small('ħ', 0, 0);
            // Starts F above the baseline, inside the right leg of ħ, whose right edge is taken to
            // be n, and carries that leg down into the hook.
            Stroke(Plain, Soft, Rgt(n, F, S), Rgt(n, -60, S), Bot(n - S - 45, D, T * 1.2f), Lft(n - S - 70 - drop, D + 112, drop));
        });
        Draw('б', () =>
        {
            Ring(Top(o * .52f, X - 15, T * 1.1f), Lft(0, X * .47f, R), Bot(o / 2, -O, T * 1.1f), Rgt(o, X * .47f, R));
            // The first section is the same as the left side of the ring, so the rising stroke
            // grows out of the bowl without a step.
            Stroke(Plain, Soft, Lft(0, X * .47f, R), Lft(0, X * .58f, R), Top(o * .52f, A - 90, T * 1.25f), At(o - 30, A - 18, 42, T * 1.1f));
        });
    }

    /// Pairs of a new letter and the old one that looks the same.
    void Same(string pairs)
    {
        // New letter first, old one second. The string must have an even length: a lone last
        // character makes a chunk of one, and p[1] then throws.
        foreach (char[] p in pairs.Chunk(2))
            Join(p[0], (p[1], 0, 0));
    }
}

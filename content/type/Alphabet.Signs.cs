/*
 * Draws punctuation, operators, arrows, currency signs, small raised figures and fractions, and
 * sets the widths of the spaces. Signs derives a few common measures from the stroke widths, then
 * works through groups of characters; its local functions hold shapes that several signs share,
 * often turned or mirrored. Sign leaves the width to the shape, while Sum and Coin force the width
 * of a figure. The order matters: Join and Same build on characters drawn earlier, and many
 * callbacks reuse letters and figures or measure them through inks. Money and Fractions come last
 * and finish the set.
 */
namespace KestroGames.Content;

partial class Alphabet
{
    void Signs()
    {
        float r = S * .64f;
        float fig = Weight.Figure;
        float bar = F * 1.18f;
        float mid = H * .46f;
        float thin = T * .95f;
        float drop = 40 + C * .6f;
        // The value of more goes to both sides alike and may be negative, which pulls the
        // neighbours closer.
        void Sign(int c, Action draw, float more = 0) => Draw(c, draw, more, more, H, sign: true);
        // operators are as wide as figures, so that columns stay in line
        void Sum(int c, Action draw) => Draw(c, draw, top: H, width: fig, sign: true);

        float gap = 240 + S * .2f;
        // Spaces get an advance and no shape, so they bypass Draw and its side spacing. The
        // no-break space must keep the width of the plain one, and U+2007 that of a figure. A
        // width of 0 marks characters that only steer line breaks.
        foreach (var (c, width) in new[]
        {
            (' ', gap), ('\u00A0',
                gap), ('\u2002', 500), ('\u2003', 1000), ('\u2007', fig), ('\u2008', 240), ('\u2009', 200), ('\u200A', 90), ('\u200B', 0), ('\u202F', 200), ('\u2060', 0), ('\uFEFF', 0)
        })
            Glyphs[c] = new(c) { Advance = width };

        // A centre at r - O puts the lowest point of the dot at -O, a little under the baseline,
        // like the round letters.
        Sign('.', () => Dot(0, r - O, r));
        Sign(',', () => Comma(0, r - O, r));
        Sign('’', () => Comma(0, H - r, r));
        Sign('‘', () =>
        {
            // Turn comes first because it acts on what is drawn after it. A half turn sends height
            // y to 2H - 2.9r - y: with H 700 and r 60 the centre of the comma's dot moves from 640
            // to 586, leaving room above for the tail.
            Turn(0, 2 * H - r * 2.9f);
            Comma(0, H - r, r);
        });
        Sign('·', () => Dot(0, mid - 40, r));
        Sign('•', () => Dot(0, mid - 30, r * 1.7f));
        Sign(':', () =>
        {
            Dot(0, r - O, r);
            Dot(0, X - r - 20, r);
        });
        Sign(';', () =>
        {
            Comma(0, r - O, r);
            Dot(0, X - r - 20, r);
        });
        // The step is one dot plus 90, so with r 60 the centres lie at 0, 210 and 420.
        Sign('…', () => { for (int i = 0; i < 3; i++) Dot(i * (r * 2 + 90), r - O, r); });
        Sign('\'', () => Wedge(0, H, H - 250));
        Sign('"', () =>
        {
            Wedge(0, H, H - 250);
            Wedge(S + 70, H, H - 250);
        });
        float two = r * 2 + 62;
        // Built from the marks drawn above, which must come first. The second mark is shifted by
        // two, and the advance grows by as much; the single low quote has one part and keeps the
        // comma's advance.
        foreach (var (code, one, y) in new[] { ('”', '’', 0f), ('“', '‘', 0), ('„', ',', 0), ('‚', ',', 0) })
            Join(code, code == '‚' ? [(one, 0, y)] : [(one, 0, y), (one, two, y)]).Advance += code == '‚' ? 0 : two;

        void Shout()
        {
            Wedge(0, H + O, 2 * r + 75);
            Dot(0, r - O, r);
        }
        void Ask()
        {
            float w = 330 + S * .8f;
            // The stroke stops at 2r + 70 and the dot reaches up to 2r - O, which leaves a gap of
            // 70 + O between them.
            Stroke(Soft, Plain, Lft(0, H - 170, drop), Top(w * .5f, H + O, thin * 1.15f), Rgt(w, H * .74f, C * .92f), At(w * .56f, H * .45f, 228, C * .7f), Cut(w * .46f, 2 * r + 70, T * 1.3f));
            Dot(w * .46f, r - O, r);
        }
        Sign('!', Shout);
        Sign('?', Ask);
        Sign('¡', () =>
        {
            // The half turn sends height y to X - y, so the dot ends up at the top, reaching X +
            // O, and the rest hangs down from there.
            Turn(0, X);
            Shout();
        });
        Sign('¿', () =>
        {
            Turn(0, X);
            Ask();
        });

        Sign('-', () => Box(0, X * .47f, 235, X * .47f + bar));
        // Reads as pairs: a new character, then the drawn one whose glyph it takes. The hyphen
        // must therefore be drawn before this call.
        Same("\u2010-\u2011-\u00AD-");
        Sign('–', () => Box(0, X * .47f, 440, X * .47f + bar));
        Sign('—', () => Box(0, X * .47f, 820, X * .47f + bar));
        Same("‒–―—\u0387·ĸк");
        Sign('_', () => Box(0, -110 - bar, 480, -110));
        Sign('/', () => Stroke(Plain, Plain, Cut(330, H + 30, T * 1.5f), Cut(30, -90, T * 1.5f)));
        Sign('\\', () => Stroke(Plain, Plain, Cut(30, H + 30, T * 1.5f), Cut(330, -90, T * 1.5f)));
        // Ends exactly at 0 and H, and the -60 on both sides lets figures move in under the slant.
        Sign('⁄', () => Stroke(Plain, Plain, Cut(330, H, T), Cut(0, 0, T)), -60);
        Sign('|', () => Box(0, -150, T * 1.2f, A + 40), 40);
        // The same bar as | with a gap of 110, from 240 to 350; change the outer ends of both
        // together.
        Sign('¦', () =>
        {
            Box(0, -150, T * 1.2f, 240);
            Box(0, 350, T * 1.2f, A + 40);
        }, 40);

        void Paren() => Stroke(Plain, Plain, At(205, A + 25, 218, T), Lft(0, H * .42f, S * 1.02f), At(205, -145, 322, T));
        void Bracket()
        {
            Box(0, -140, T * 1.4f, A + 20);
            Box(0, -140, 190, -140 + bar);
            Box(0, A + 20 - bar, 190, A + 20);
        }
        void Brace()
        {
            // The two strokes of the brace both end at (0, m), with directions 190 and 170, so
            // they meet in one point. Their outer ends lie half a bar inside A + 20 and -140,
            // which gives the brace the height of the bracket.
            float m = H * .42f, s = S * .85f;
            Stroke(Plain, Plain, At(235, A + 20 - bar / 2, 180, bar), Lft(70, A - 130, s), Lft(70, m + 130, s), At(0, m, 190, T * 1.1f));
            Stroke(Plain, Plain, At(235, -140 + bar / 2, 180, bar), Lft(70, 10, s), Lft(70, m - 130, s), At(0, m, 170, T * 1.1f));
        }
        Sign('(', Paren);
        Sign(')', () =>
        {
            // Must come before Paren, since it flips only what follows. The closing brackets and
            // quotes reuse the opening shapes this way, so an edit to one side changes both.
            Mirror(0);
            Paren();
        });
        Sign('[', Bracket);
        Sign(']', () =>
        {
            Mirror(0);
            Bracket();
        });
        Sign('{', Brace);
        Sign('}', () =>
        {
            Mirror(0);
            Brace();
        });

        void Angle(float x)
        {
            Stroke(Plain, Plain, Cut(x + 170, X - 60, T * 1.7f), Cut(x + T * .8f, X * .46f, T * 1.7f));
            // The lower end works out as 100 - .08X. With X 500 the ends lie at 440 and 60 and the
            // tip at 230.
            Stroke(Plain, Plain, Cut(x + 170, X * .92f - X + 100, T * 1.7f), Cut(x + T * .8f, X * .46f, T * 1.7f));
        }
        Sign('‹', () => Angle(0));
        Sign('›', () =>
        {
            Mirror(0);
            Angle(0);
        });
        Sign('«', () =>
        {
            Angle(0);
            Angle(185);
        });
        Sign('»', () =>
        {
            Mirror(0);
            Angle(0);
            Angle(185);
        });

        // Half the width of the plain operators: a Bar runs from -222 to 222.
        float a = 222;
        void Bar(float y) => Box(-a, y - bar / 2, a, y + bar / 2);
        void Pillar(float y) => Box(-bar / 2, y - a, bar / 2, y + a);
        void Cross()
        {
            // Half length 255 at 45 degrees reaches about 181 to each side, so × is drawn narrower
            // than +.
            Slash(0, mid - 10, a * 1.15f, 45, bar);
            Slash(0, mid - 10, a * 1.15f, 135, bar);
        }
        Sum('+', () =>
        {
            Bar(mid - 10);
            Pillar(mid - 10);
        });
        Sum('−', () => Bar(mid - 10));
        Sum('=', () =>
        {
            // The bars are 170 apart and centred on mid - 10, the axis of + and −, where the slash
            // of ≠ crosses them too.
            Bar(mid + 75);
            Bar(mid - 95);
        });
        Sum('≠', () =>
        {
            Bar(mid + 75);
            Bar(mid - 95);
            Slash(0, mid - 10, 240, 62, thin);
        });
        Sum('±', () =>
        {
            // The plus sits 50 higher than the plain one to make room for the lower bar, which
            // rests on the baseline because its centre is at bar / 2.
            Bar(mid + 40);
            Pillar(mid + 40);
            Bar(bar / 2);
        });
        Sum('×', Cross);
        Sum('÷', () =>
        {
            Bar(mid - 10);
            float d = r * .86f;
            // Leaves 48 clear between bar and dot: with bar 60 and d 50 the centre is 128 away, so
            // the dot begins at 78 and the bar ends at 30. This gap hides the outer one, which is
            // the width of the space.
            float gap = bar / 2 + 48 + d;
            Dot(0, mid - 10 + gap, d);
            Dot(0, mid - 10 - gap, d);
        });
        void Less(float y)
        {
            // Each stroke runs 8 past y at the tip, so the two overlap there and leave no notch.
            Stroke(Plain, Plain, At(a, y + 185, 205, bar), At(-a + 10, y - 8, 205, bar));
            Stroke(Plain, Plain, At(a, y - 185, 155, bar), At(-a + 10, y + 8, 155, bar));
        }
        Sum('<', () => Less(mid - 10));
        Sum('>', () =>
        {
            Mirror(0);
            Less(mid - 10);
        });
        Sum('≤', () =>
        {
            Less(mid + 60);
            Bar(bar / 2);
        });
        Sum('≥', () =>
        {
            Mirror(0);
            Less(mid + 60);
            Mirror(0);
            Bar(bar / 2);
        });
        void Wave(float y) => Stroke(Plain, Plain, At(-a - 5, y - 30, 60, thin), Top(-a * .46f, y + 58, bar), Bot(a * .46f, y - 58, bar), At(a + 5, y + 30, 60, thin));
        // Steep, because it stands before numbers and must not pass for a minus.
        Sum('~', () => Stroke(Plain, Plain, At(-a - 20, mid - 90, 84, thin), Top(-a * .5f, mid + 140, thin), Bot(a * .5f, mid - 120, thin),
            At(a + 20, mid + 110, 84, thin)));
        Sum('≈', () =>
        {
            Wave(mid + 75);
            Wave(mid - 95);
        });
        Sum('¬', () =>
        {
            Bar(mid + 40);
            // The leg starts at the bar's centre line rather than its lower edge, so that the two
            // overlap.
            Box(a - bar, mid - 130, a, mid + 40);
        });
        Sum('^', () =>
        {
            // The half length of 150 brings the upper ends to about x = -4 and x = 4, at H + 4,
            // where they merge into the peak.
            Slash(-88, H - 120, 150, 56, bar * .9f);
            Slash(88, H - 120, 150, 124, bar * .9f);
        });
        Sum('#', () =>
        {
            Slash(-75, H / 2, H / 2, 82, thin);
            Slash(85, H / 2, H / 2, 82, thin);
            // The two boxes are equally long, but the upper one is shifted 20 to the right to
            // follow the slant of the strokes.
            Box(-a - 20, H * .32f, a + 10, H * .32f + bar * .9f);
            Box(-a, H * .6f, a + 30, H * .6f + bar * .9f);
        });

        Sign('∞', () =>
        {
            float w = 320 + S * .3f;
            float y = mid - 20;
            float u = 135 + S * .2f;
            float t = T * 1.15f;
            float s = S * .85f;
            // One stroke passes the centre three times: it starts there, rounds the right loop,
            // crosses at 225 degrees and rounds the left loop. The last section equals the first,
            // which closes the shape.
            Stroke(Plain, Plain, At(w, y, -45, t), Bot(w * 1.55f, y - u, t), Rgt(w * 2, y, s), Top(w * 1.55f, y + u, t), At(w, y, 225, t), Bot(w * .45f, y - u, t), Lft(0, y, s),
                Top(w * .45f, y + u, t), At(w, y, -45, t));
        });
        void Arrow(float turn)
        {
            float y = mid - 20;
            // Frame is set anew, not added to, so ↔ and ↕ can call Arrow twice with independent
            // turns. The arrow is drawn pointing right and turned about (350, y): at 90 degrees
            // its tip moves from (700, y) to (350, y + 350).
            Frame = System.Numerics.Matrix3x2.CreateRotation(turn * MathF.PI / 180, new(350, y));
            Box(20, y - bar * .62f, 520, y + bar * .62f);
            // The notch of the head is at 490 while the shaft goes on to 520, so the two overlap
            // by 30.
            Poly((440, y + 205), (700, y), (440, y - 205), (490, y));
        }
        foreach (var (code, turn) in new[] { ('→', 0f), ('↑', 90), ('←', 180), ('↓', 270) })
            Sign(code, () => Arrow(turn));
        Sign('↔', () =>
        {
            Arrow(0);
            Arrow(180);
        });
        Sign('↕', () =>
        {
            Arrow(90);
            Arrow(270);
        });
        // The point (165, 45) comes twice with different directions, which makes a sharp corner
        // instead of a curve.
        Sign('✓', () => Stroke(Soft, Soft, At(0, 250, -55, S * .7f), At(165, 45, -58, S * 1.25f), At(165, 45, 62, S * .9f), At(480, H - 20, 52, T * .8f)));
        Sign('✗', () =>
        {
            Slash(200, 290, 330, 52, S);
            Slash(200, 290, 330, 128, S);
        });
        Join('✔', ('✓', 0, 0));

        void Star(float inner)
        {
            // Ten corners, 36 degrees apart, alternate between the outer and inner radius,
            // beginning straight up. With inner .5 the first is (0, 675) and the second, at 126
            // degrees, about (-97, 470).
            var p = Enumerable.Range(0, 10).Select(i => (i % 2 == 0 ? 1 : inner, (90 + i * 36) * MathF.PI / 180))
                .Select(q => (330 * q.Item1 * MathF.Cos(q.Item2), 330 + 345 * q.Item1 * MathF.Sin(q.Item2)));
            Poly([.. p]);
        }
        Sign('★', () => Star(.5f));
        // Three strokes at 30, 90 and 150 degrees cross in one centre and so give six arms.
        Sign('*', () => { for (int i = 0; i < 3; i++) Slash(0, H - 150, 160, 30 + i * 60, thin * 1.1f); });

        Sign('%', () => Percent(1));
        Sign('‰', () => Percent(2));
        Sign('&', () =>
        {
            float w = 2 * C + N * 1.55f;
            float x = w * .42f;
            Stroke(Plain, Slab, At(x - 60, H * .73f, -60, T), At(x + 10, H * .5f, -52, C * .95f), Cut(w - C * .4f, 0, C * 1.3f));
            Ring(Top(x, H + O, thin * 1.1f), Lft(x - 150 - C * .25f, H * .78f, C * .82f), Bot(x + 20, H * .52f, thin), Rgt(x + 140 + C * .2f, H * .79f, C * .72f));
            // Starts close to the foot of the loop drawn above, so that the upper loop and the
            // lower bowl join.
            Stroke(Plain, Plain, At(x + 20, H * .56f, 205, thin * 1.1f), Lft(0, H * .25f, Q), Bot(w * .4f, -O, thin * 1.2f), At(w * .8f, H * .3f, 66, T * 1.1f), At(w * .86f, H * .47f, 78, T * 1.1f));
            Box(w * .7f, H * .46f, w + L * .6f, H * .46f + F);
        });
        Sign('@', () =>
        {
            float w = 900, y = 270;
            Small('a', 235, 100, .7f);
            // Starts beside the foot of the small a, then goes up the right side, over the top and
            // round the left to the bottom, where it stays open.
            Stroke(Plain, Plain, At(640, 110, -20, thin), Rgt(w, y + 40, thin * 1.2f), Top(w / 2, H + 20, thin), Lft(0, y, thin * 1.3f), Bot(w / 2, -160, thin), At(w - 160, -85, 28, thin));
        });
        Sign('§', () =>
        {
            float w = 320 + S * .45f, s = 22 + S * .6f;
            Stroke(Soft, Plain, Rgt(w - 15, H - 95, s), Top(w * .5f, H + O, thin), Lft(15, H - 115, s), At(w * .5f, H * .63f, -28, s), Rgt(w, H * .46f, s), At(w * .58f, H * .32f, 215, thin));
            // Nearly the first stroke given a half turn: the heights of matching inner points add
            // up to .83H, as in .63 + .2, .46 + .37 and .32 + .51. Move such points in pairs.
            Stroke(Soft, Plain, Lft(15, -25, s), Bot(w * .5f, -130, thin), Rgt(w - 15, 0, s), At(w * .5f, H * .2f, 152, s), Lft(0, H * .37f, s), At(w * .42f, H * .51f, 35, thin));
        });
        Sign('¶', () =>
        {
            Dot(180, H - 180, 180);
            // Fills the square right half of the bowl; the dot alone would leave its corners round
            // against the stems.
            Box(180, H - 360, 260, H);
            Box(240, -100, 240 + thin, H);
            Box(400, -100, 400 + thin, H);
            Box(200, H - thin, 480, H);
        });
        Sign('†', () =>
        {
            Stroke(Plain, Plain, Cut(150, H + 20, S * 1.15f), Cut(150, -130, T));
            Box(0, H - 230, 300, H - 230 + bar);
        });
        Sign('‡', () =>
        {
            Box(150 - S * .45f, -130, 150 + S * .45f, H + 20);
            Box(0, H - 230, 300, H - 230 + bar);
            Box(0, 80, 300, 80 + bar);
        });
        Sign('°', () => Ring(Top(0, H + O, thin), Lft(-120, H - 110, thin), Bot(0, H - 230, thin), Rgt(120, H - 110, thin)));
        Sign('′', () => Slash(0, H - 120, 125, 74, S * .7f));
        Sign('″', () =>
        {
            Slash(0, H - 120, 125, 74, S * .7f);
            Slash(S + 60, H - 120, 125, 74, S * .7f);
        });
        void Circled(int letter, float scale)
        {
            float w = 740;
            Ring(Top(w / 2, H + O, thin * .8f), Lft(0, H / 2, thin * .8f), Bot(w / 2, -O, thin * .8f), Rgt(w, H / 2, thin * .8f));
            var box = inks[letter].TightBounds;
            // The bounds are those of the unscaled letter, so its middle is scaled before being
            // taken from the ring's centre. With MidX 300 and scale .5 the letter moves by 370 -
            // 150 = 220.
            Small(letter, w / 2 - box.MidX * scale, H / 2 - box.MidY * scale, scale);
        }
        Sign('©', () => Circled('C', .56f));
        Sign('®', () => Circled('R', .5f));
        Sign('™', () =>
        {
            Small('T', 0, H * .45f, .55f);
            Small('M', inks['T'].TightBounds.Right * .55f + 60, H * .45f, .55f);
        });
        Sign('№', () =>
        {
            Small('N', 0, 0);
            float x = inks['N'].TightBounds.Right + 40;
            Small('o', x, H * .38f, .62f);
            Box(x, H * .2f, x + inks['o'].TightBounds.Right * .62f, H * .2f + thin);
        });

        Money(thin, bar, drop);
        Fractions();
    }

    /// <summary>
    /// The upper cut lies S * .55 below top, which is half its own width, to leave room for the
    /// Soft end.
    /// </summary>
    void Wedge(float x, float top, float foot) => Stroke(Soft, Soft, Cut(x, top - S * .55f, S * 1.1f), Cut(x, foot + T * .3f, T * .75f));

    /// <summary>
    /// The argument counts the lower zeros: 1 gives percent and 2 gives per mille.
    /// </summary>
    void Percent(int right)
    {
        float w = 250 + S, t = T * .85f, s = S * .8f, y = H * .46f;
        void Zero(float x, float y0) => Ring(Top(x + w / 2, y0 + y, t), Lft(x, y0 + y / 2, s), Bot(x + w / 2, y0, t), Rgt(x + w, y0 + y / 2, s));
        Zero(0, H + O - y);
        // With S 100, w is 350, so the lower zeros start at 480 and 880.
        for (int i = 0; i < right; i++) Zero(w + 130 + i * (w + 50), -O);
        Stroke(Plain, Plain, Cut(w + 210, H, T * 1.1f), Cut(w - 80, 0, T * 1.1f));
    }

    void Money(float thin, float bar, float drop)
    {
        float fig = Weight.Figure;
        void Coin(char c, Action draw) => Draw(c, draw, top: H, width: fig, sign: true);
        void Bars(float x0, float x1, float y, float gap)
        {
            Box(x0, y, x1, y + bar * .85f);
            Box(x0, y - gap, x1, y - gap + bar * .85f);
        }
        // The same width as in Figures, so coins drawn to it match the figures beside them.
        float w = fig - 94;

        Coin('$', () =>
        {
            Small('S', 0, 0, .94f);
            var b = inks['S'].TightBounds;
            // The bounds belong to the full-size S, so the middle needs the same .94 as the drawn
            // letter.
            float x = b.MidX * .94f;
            Box(x - T * .6f, -95, x + T * .6f, H + 70);
        });
        Coin('¢', () =>
        {
            Small('c', 0, 90);
            float x = inks['c'].TightBounds.MidX + 10;
            // The c is raised by 90, so the bar, from -10 to X + 190, sticks out 100 below 90 and
            // 100 above X + 90.
            Box(x - T * .6f, -10, x + T * .6f, X + 190);
        });
        Coin('€', () =>
        {
            Stroke(new(Beak: 165), Plain, Lip(w, H - 8, 75, thin * 1.1f), Top(w * .6f, H + O, thin * 1.1f), Lft(50, H / 2, C), Bot(w * .62f, -O, thin * 1.2f), At(w + 8, 140, 58, T * .85f));
            Bars(-10, w * .74f, H * .53f, 130);
        });
        Coin('£', () =>
        {
            Stroke(Soft, Plain, Rgt(w - 10, H - 150, drop), Top(w * .6f, H + O, thin * 1.1f), Lft(w * .2f, H * .7f, C * .95f), Rgt(w * .2f + C * 1.1f, H * .3f, C * .95f), At(w * .16f, 45, 220, T));
            Arm(0, w, 0, 170, F * 1.25f);
            Box(0, H * .42f, w * .72f, H * .42f + bar);
        });
        Coin('¥', () =>
        {
            Small('Y', 0, 0, .96f);
            var b = inks['Y'].TightBounds;
            Bars(b.MidX * .96f - 190, b.MidX * .96f + 190, H * .34f, 125);
        });
        Coin('₽', () =>
        {
            // The P is moved right by 60 so that the bars can stick out to the left of its stem.
            Small('P', 60, 0, .96f);
            Box(0, H * .38f, C, H * .38f + bar);
            Box(-10, H * .2f, w * .7f, H * .2f + bar * .85f);
        });
        Coin('₴', () =>
        {
            var b = inks['S'].TightBounds;
            Mirror(b.Right);
            Small('S', 0, 0, .94f);
            Bars(-20, b.Right, H * .53f, 130);
        });
        Coin('₺', () =>
        {
            Stroke(Plain, Plain, Lft(110, H, C), Lft(110, 90, C), Bot(w * .5f, -O, thin * 1.1f), At(w - 10, H * .38f, 80, T * 1.2f));
            Slash(w * .4f, H * .62f, 210, 24, bar * .9f);
            Slash(w * .4f, H * .44f, 210, 24, bar * .9f);
        });
        // Uses Draw rather than Coin, so its width follows the shape and is not held to that of a
        // figure.
        Draw('₩', () =>
        {
            Small('W', 0, 0, .76f);
            var b = inks['W'].TightBounds;
            Bars(0, b.Right * .76f, H * .38f, 110);
        }, top: H, sign: true);
        Coin('₹', () =>
        {
            Box(0, H - bar, w, H);
            Box(0, H * .72f, w, H * .72f + bar * .85f);
            Stroke(Plain, Plain, Top(20, H, thin), Top(w * .3f, H, thin), Rgt(w * .74f, H * .72f, C), Bot(w * .3f, H * .46f, thin), Bot(20, H * .46f, thin));
            Stroke(Plain, Plain, Cut(w * .22f, H * .5f, C * 1.2f), Cut(w * .75f, 0, C * 1.2f));
        });
        Coin('¤', () =>
        {
            Ring(Top(0, H * .68f, bar), Lft(-160, H * .45f, bar), Bot(0, H * .22f, bar), Rgt(160, H * .45f, bar));
            for (int i = 0; i < 4; i++)
            {
                // The ticks are centred 190 from the middle and reach 50 either way, so they start
                // at 140, inside the ring's half width of 160, and join it.
                float d = 45 + i * 90;
                float u = d * MathF.PI / 180;
                Slash(MathF.Cos(u) * 190, H * .45f + MathF.Sin(u) * 190, 50, d, bar);
            }
        });
    }

    /// Small figures and letters are scaled ones: fine for the rare uses they have.
    void Fractions()
    {
        const float scale = .58f;
        // Raising by the share lost in scaling brings the top back to H: with H 700 the figure is
        // 406 high and is raised by 294.
        foreach (var (code, small) in new[] { ('⁰', '0'), ('¹', '1'), ('²', '2'), ('³', '3'), ('⁴', '4'), ('⁵', '5'), ('⁶', '6'), ('⁷', '7'), ('⁸', '8'), ('⁹', '9') })
            Draw(code, () => Small(small, 0, H * (1 - scale), scale), top: H);
        // Small letters are X high, so they are raised by H - .62X to bring their tops to H.
        Draw('ª', () => Small('a', 0, H - X * .62f, .62f), top: H);
        Draw('º', () => Small('o', 0, H - X * .62f, .62f), top: H);
        foreach (var (code, up, down) in new[] { ('½', '1', '2'), ('¼', '1', '4'), ('¾', '3', '4') })
            Draw(code, () =>
            {
                // Positions follow the right edge of the upper figure, so a narrow 1 and a wide 3
                // keep the same distance to the slash. Its middle is at x + 50, between that edge
                // and the lower figure's origin at x + 110.
                float x = inks[up].TightBounds.Right * scale;
                Small(up, 0, H * (1 - scale), scale);
                Stroke(Plain, Plain, Cut(x + 190, H, T), Cut(x - 90, 0, T));
                Small(down, x + 110, 0, scale);
            }, top: H);
    }
}

/*
 * Draws the capitals and figures, and holds the shapes that capitals share with other alphabets. A
 * Form bundles the proportions, so that one shape method can serve a capital through Large or a
 * small letter through Little. Upper passes a callback per letter to Cap, and Figures does the
 * same through Fig, which holds the figures to one width. Most shapes are stems, arms and lobes
 * laid over each other, with Plain ends hidden inside a neighbouring part. Widths and joins
 * therefore depend on each other and must be changed together.
 */
namespace KestroGames.Content;

partial class Alphabet
{
    /// Bowl of B, D, P, R between two heights, w is its right edge.
    void Lobe(Form f, float w, float y0, float y1, float x0 = 0)
    {
        // The straight part ends where a bowl of this height needs to turn, but never left of the
        // stem's right edge. With f.S 100 and w 500, a height of 700 gives 108, while a height of
        // 800 would give 52 and is held at 100.
        float x = Math.Max(x0 + f.S, w - (y1 - y0) * .56f);
        // Starting in the middle of the stem hides the Plain ends of the bowl.
        float start = x0 + f.S / 2;
        Stroke(Plain, Plain, Top(start, y1, f.T), Top(x, y1, f.T), Rgt(w, (y0 + y1) / 2, f.R), Bot(x, y0, f.T), Bot(start, y0, f.T));
    }

    /// Proportions of a capital, or of a small letter drawn like one (Cyrillic).
    readonly record struct Form(float H, float S, float R, float T, float N)
    {
        /// <summary>
        /// Two stems and the space between them: ShapeH puts its second stem at Wide - S.
        /// </summary>
        public float Wide => 2 * S + N;
        public float Fat => S * 1.1f;
        public float Hair => T * 1.23f;
        public float Slim => T * 1.32f;
        public float Wedge => 45 + H * .165f;
    }

    /// <summary>
    /// Capitals take C and Q where Little takes S and R, so a shape method must use the form's
    /// values rather than the class's own to work for both.
    /// </summary>
    Form Large => new(H, C, Q, T * 1.1f, N * 1.13f);
    Form Little => new(X, S, R, T * 1.05f, N * 1.02f);

    void Upper()
    {
        var f = Large;
        float h = f.Wide;
        // More repeats this formula for Œ and Ø; keep the two equal.
        float o = 2 * Q + N * 1.42f;
        float t = f.T;
        float slim = f.Slim;
        float fat = f.Fat;
        float hair = f.Hair;
        float wedge = f.Wedge;
        float drop = 40 + C * .65f;
        StrokeEnd left = new(L, 0);
        void Cap(char c, Action draw) => Draw(c, draw, 17, 17, H);

        Cap('A', () =>
        {
            float w = h * 1.12f;
            float top = w * .5f;
            Stroke(Plain, Slab, Cut(top - fat * .1f, H, fat), Cut(w - fat / 2, 0, fat));
            Stroke(Plain, Slab, Cut(top - fat * .6f + hair / 2, H, hair), Cut(hair * .6f, 0, hair));
            // The bar ends within the two legs, at .22 and .72 of the width, so it must move with
            // them.
            Box(w * .22f, H * .29f, w * .72f, H * .29f + t);
        });
        Cap('B', () => ShapeB(f));
        Cap('C', () =>
        {
            float w = o * .94f;
            Stroke(new(Beak: 225), Plain, Lip(w - 26, H - 6, 125, t), Top(w * .54f, H + O, t), Lft(0, H / 2, Q), Bot(w * .56f, -O, t * 1.15f), At(w - 4, 136, 50, T * .9f));
        });
        Cap('D', () =>
        {
            Stem(0, 0, H, left, left, C);
            Lobe(f, o * .98f, 0, H);
        });
        Cap('E', () =>
        {
            float w = h * .86f;
            Stem(0, 0, H, left, left, C);
            Arms(f, 0, w);
        });
        Cap('F', () =>
        {
            float w = h * .84f;
            Stem(0, 0, H, new(L, L * 1.2f), left, C);
            Arm(C / 2, w, H, -wedge * 1.05f, t);
            // Uses .74 of the width, as Arms does, which keeps the middle arms of E and F alike.
            Tongue(f, C / 2, w * .74f);
        });
        Cap('G', () =>
        {
            float w = o * .95f;
            // The curve ends at height 150 within the short stem drawn next, which spans w - C to
            // w and hides the end.
            Stroke(new(Beak: 210), Plain, Lip(w - 26, H - 6, 125, t), Top(w * .54f, H + O, t), Lft(0, H / 2, Q), Bot(w * .5f, -O, t * 1.15f), At(w - C + Root, 150, 62, T));
            Stem(w - C, 0, H * .45f, Plain, Slab, C);
        });
        Cap('H', () => ShapeH(f));
        Cap('I', () => Stem(0, 0, H, Slab, Slab, C));
        Cap('J', () => Stroke(Slab, Soft, Rgt(C, H, C), Rgt(C, 165, C), Bot(-45, -O, t), Lft(-75 - drop, 118, drop)));
        Cap('K', () => ShapeK(f));
        Cap('L', () =>
        {
            float w = h * .84f;
            Stem(0, 0, H, left, Slab, C);
            Arm(C / 2, w, 0, wedge * 1.25f, t);
        });
        Cap('M', () => ShapeM(f));
        Cap('N', () =>
        {
            // Both stems are slim and the diagonal is fat. The tail of Ŋ continues the right one
            // and relies on its place and width.
            Stem(0, 0, H, Slab, left, slim);
            Stem(h - slim, 0, H, Plain, Slab, slim);
            Stroke(Plain, Plain, Cut(fat * .5f, H, fat), Cut(h - fat * .5f, 0, fat));
        });
        Cap('O', () => Ring(Top(o / 2, H + O, t), Lft(0, H / 2, Q), Bot(o / 2, -O, t), Rgt(o, H / 2, Q)));
        Cap('P', () =>
        {
            Stem(0, 0, H, new(L, L * 1.2f), left, C);
            Lobe(f, h * .93f, H * .43f, H);
        });
        Cap('Q', () =>
        {
            Ring(Top(o / 2, H + O, t), Lft(0, H / 2, Q), Bot(o / 2, -O, t), Rgt(o, H / 2, Q));
            Stroke(Plain, Plain, At(o * .6f, 38, -46, C * .5f), At(o * 1.04f, -84, -14, C * .72f));
        });
        Cap('R', () =>
        {
            float w = h * 1.02f;
            Stem(0, 0, H, Slab, left, C);
            Lobe(f, h * .92f, H * .45f, H);
            // The leg starts at .5H, above the lower edge of the bowl at .45H, so that its Plain
            // end is hidden there.
            Stroke(Plain, new(0, L), Cut(w * .52f, H * .5f, fat), Cut(w - fat * .45f, 0, fat));
        });
        Cap('S', () =>
        {
            float w = o * .8f;
            StrokeEnd beak = new(Beak: 205);
            // The last lip has its size and thickness negated, which turns the lower beak the
            // opposite way to the upper one.
            Stroke(beak, beak, Lip(w - 24, H - 6, 108, t), Top(w * .5f, H + O, t), Lft(8, H * .74f, Q * .88f, 22), At(w * .5f, H * .505f, -24, Q), Rgt(w, H * .265f, Q * .88f, -22),
                Bot(w * .49f, -O, t), Lip(22, 6, -108, -t));
        });
        Cap('T', () => ShapeT(f));
        Cap('U', () =>
        {
            float w = h * 1.0f;
            Stroke(Slab, Slab, Lft(0, H, C), Lft(0, H * .36f, C), Bot(w * .52f, -O, t * 1.2f), Rgt(w, H * .36f, slim), Rgt(w, H, slim));
        });
        float v = h * 1.1f;
        Cap('V', () => Vee(0, v, H, fat, hair, Slab, Slab));
        Cap('W', () =>
        {
            float c = v * .84f;
            Vee(0, c, H, fat, hair, Slab, Plain);
            // The second half starts one hairline before the first ends, so they share a thin
            // stroke at the join. With c 420 and hair 60 it runs from 360 to 780.
            Vee(c - hair, 2 * c - hair, H, fat, hair, Plain, Slab);
        });
        Cap('X', () =>
        {
            Stroke(Slab, Slab, Cut(fat * .6f, H, fat), Cut(v - fat * .5f, 0, fat));
            Stroke(Slab, Slab, Cut(v - 50, H, hair), Cut(44, 0, hair));
        });
        Cap('Y', () =>
        {
            float c = v / 2 + 5;
            // The stem rises to .42H while the branches come down to .36H, so the three overlap at
            // the fork.
            Stem(c - C / 2, 0, H * .42f, new(L * 1.15f, L * 1.15f), Plain, C);
            Stroke(Slab, Plain, Cut(fat * .5f, H, fat), Cut(c, H * .36f, C));
            Stroke(Slab, Plain, Cut(v - hair / 2, H, hair), Cut(c + C / 2 - hair / 2, H * .36f, hair));
        });
        Cap('Z', () =>
        {
            float w = h * .9f, wide = fat * 1.04f;
            Arm(w - 12, 18, H, -wedge * 1.15f, t);
            Arm(0, w, 0, wedge * 1.2f, t);
            Zed(w, w - 12, wide, H, t);
        });
    }

    void ShapeB(Form f)
    {
        float w = f.Wide * .94f, mid = f.H * .5f;
        Stem(0, 0, f.H, new(L, 0), new(L, 0), f.S);
        // The upper lobe ends at mid - .3T and the lower one begins at mid + .7T. They are T
        // apart, so both fill the same band and form one middle bar.
        Lobe(f, w * .94f, mid - f.T * .3f, f.H);
        Lobe(f, w, 0, mid + f.T * .7f);
    }

    void ShapeH(Form f)
    {
        Stem(0, 0, f.H, Slab, Slab, f.S);
        Stem(f.Wide - f.S, 0, f.H, Slab, Slab, f.S);
        Box(f.S / 2, f.H * .49f - f.T / 2, f.Wide - f.S / 2, f.H * .49f + f.T / 2);
    }

    void ShapeK(Form f)
    {
        Stem(0, 0, f.H, Slab, Slab, f.S);
        Limbs(f, f.S * .5f);
    }

    /// Arm and leg of K, from the middle x of its stem.
    void Limbs(Form f, float x)
    {
        float w = x + f.Wide * .8f + f.S * .1f;
        var top = Cut(w - 70, f.H, f.Hair);
        var low = Cut(x, f.H * .33f, f.Hair);
        var toe = Cut(w - f.S * .36f, 0, f.Fat);
        Stroke(Slab, Plain, top, low);
        // The leg starts at the toe and goes up and left until it meets the centre line of the
        // arm, which runs between the middles of top and low. The join is worked out, so it holds
        // when the proportions of the form change.
        Stroke(Slab, Plain, toe, Onto(toe, new(-.68f, 1), (top.A + top.B) / 2, (low.A + low.B) / 2));
    }

    void ShapeM(Form f)
    {
        float w = f.Wide * 1.3f;
        float mid = w * .47f;
        Stem(0, 0, f.H, Slab, new(L, 0), f.Slim);
        Stem(w - f.S, 0, f.H, Slab, new(0, L), f.S);
        Stroke(Plain, Plain, Cut(f.Fat * .5f, f.H, f.Fat), Cut(mid, 0, f.Fat * .9f));
        // Lands .2 of the fat width to the right of the first diagonal's foot, so the two overlap
        // on the baseline in a point.
        Stroke(Plain, Plain, Cut(w - f.Hair * .5f - 4, f.H, f.Hair), Cut(mid + f.Fat * .2f, 0, f.Hair));
    }

    void ShapeT(Form f)
    {
        float w = f.Wide * .98f;
        Stem((w - f.S) / 2, 0, f.H, new(L * 1.15f, L * 1.15f), Plain, f.S);
        // Two arms go out from the middle, the second from right to left, so each outer end gets
        // its own wedge.
        Arm(w / 2, w, f.H, -f.Wedge * 1.1f, f.T);
        Arm(w / 2, 0, f.H, -f.Wedge * 1.1f, f.T);
    }

    /// The short middle arm of E and F.
    void Tongue(Form f, float x0, float x1)
    {
        // Two arms cover the same band of thickness T about half the height. One wedge points up
        // and the other down, which gives the tongue its double tip.
        Arm(x0, x1, f.H * .5f - f.T / 2, f.Wedge * .62f, f.T);
        Arm(x0, x1, f.H * .5f + f.T / 2, -f.Wedge * .62f, f.T);
    }

    void Figures()
    {
        // Leaves 94 of the fixed figure width for the space at the sides.
        float w = Weight.Figure - 94;
        float t = T * 1.1f;
        float drop = 40 + C * .68f;
        float hair = T * 1.3f;
        float r = Q * .96f;
        void Fig(char c, Action draw) => Draw(c, draw, top: H, width: Weight.Figure);

        Fig('0', () => Ring(Top(w / 2, H + O, t), Lft(0, H / 2, r), Bot(w / 2, -O, t), Rgt(w, H / 2, r)));
        Fig('1', () =>
        {
            Stem(0, 0, H, new(L * 1.5f, L * 1.5f), Plain, C);
            Poly((C * .5f, H), (C * .2f, H), (-95, H - 95), (-95, H - 95 - F), (C * .5f, H - 110));
        });
        Fig('2', () =>
        {
            // The stroke ends in a hand-set section no higher than F * 1.3, the thickness of the
            // foot, so the foot drawn next covers it.
            Stroke(Soft, Plain, Lft(8, H - 175, drop), Top(w * .48f, H + O, t), Rgt(w - 14, H * .72f, r), At(w * .42f, H * .27f, 222, C * .7f),
                new CrossSection(new(0, F * 1.3f), new(T * 1.2f, F * .3f), new(-.68f, -.73f)));
            Arm(0, w, 0, 165, F * 1.3f);
        });
        Fig('3', () =>
        {
            Stroke(Soft, Plain, Lft(12, H - 160, drop), Top(w * .47f, H + O, t), Rgt(w - 22, H * .75f, r * .92f), Bot(w * .5f, H * .52f - t / 2, t), Bot(w * .3f, H * .52f - t / 2, t));
            // Its top and the foot of the upper stroke lie half of t above and below .52H, so both
            // strokes fill one middle band.
            Stroke(Plain, Soft, Top(w * .3f, H * .52f + t / 2, t), Top(w * .5f, H * .52f + t / 2, t), Rgt(w, H * .265f, r), Bot(w * .46f, -O, t), Lft(0, 165, drop));
        });
        Fig('4', () =>
        {
            float x = w * .6f;
            Stem(x, 0, H, Slab, Plain, C);
            Stroke(Plain, Plain, Cut(x + hair * .4f, H, hair), Cut(hair * .6f, H * .24f, hair));
            Box(0, H * .24f, w + 10, H * .24f + t);
        });
        Fig('5', () =>
        {
            float x = 40, y = H * .49f;
            Arm(x + 16, w - 25, H, -F * 1.3f - 56, F * 1.3f);
            Stroke(Plain, Plain, Cut(x + 16 + T / 2, H - 5, T), new CrossSection(new(x, y), new(x + T, y + T), default));
            Stroke(Plain, Soft, new CrossSection(new(x + 3, y), new(x + 9, y + T), new(.75f, .66f)), Top(w * .52f, H * .635f, t * 1.1f), Rgt(w, H * .31f, r), Bot(w * .46f, -O, t), Lft(0, 160, drop));
        });
        // Kept in a variable because 9 draws the same shape after a turn.
        Action six = () =>
        {
            Stroke(Soft, Plain, Rgt(w - 14, H - 135, drop), Top(w * .58f, H + O, t), Lft(0, H * .38f, r), Bot(w * .5f, -O, t), Rgt(w, H * .31f, r),
                Top(w * .56f, H * .63f, t * 1.05f), At(r * .5f, H * .46f, 222, T));
        };
        Fig('6', six);
        Fig('7', () =>
        {
            Arm(w - 10, 10, H, -180, F * 1.3f);
            // The directions are set by hand, slanting at the top and almost straight down at the
            // foot, so the stem bends instead of following the line between the cuts.
            Stroke(Plain, Plain, Cut(w - 10 - hair / 2, H - 20, hair) with { Way = new(-.5f, -.87f) }, Cut(w * .38f, 0, C * 1.12f) with { Way = new(-.1f, -.995f) });
        });
        Fig('8', () =>
        {
            Ring(Top(w / 2, H + O, t), Lft(22, H * .75f, r * .88f), Bot(w / 2, H * .52f - t / 2, t), Rgt(w - 22, H * .75f, r * .88f));
            // The rings share a band of thickness t about .52H. The upper one is 22 narrower on
            // each side.
            Ring(Top(w / 2, H * .52f + t / 2, t), Lft(0, H * .265f, r), Bot(w / 2, -O, t), Rgt(w, H * .265f, r));
        });
        Fig('9', () =>
        {
            // The half turn sends (x, y) to (w - x, H - y), so the 6's reach from -O to H + O
            // stays the same for the 9.
            Turn(w, H);
            six();
        });
    }
}

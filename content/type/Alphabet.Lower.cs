/*
 * Draws the small Latin letters, leaving i and j dotless, and holds the strokes they share. Lower
 * first derives common widths from the stem, bowl and counter measures, then hands Draw one action
 * per letter. Stem, Arch and Belly cover most upright and round letters, Vee and Zed the slanted
 * ones. Mirror and Turn change the frame for the strokes after them, so the order of calls inside
 * a letter decides which parts are flipped.
 */
using System.Numerics;

namespace KestroGames.Content;

partial class Alphabet
{
    /// <summary>
    /// The left edge is x and the width w, where 0 stands for the normal stem S. The stroke runs
    /// from top to bottom, so the head goes to Stroke before the foot, the reverse of the order
    /// here.
    /// </summary>
    void Stem(float x, float y0, float y1, StrokeEnd foot, StrokeEnd head, float w = 0)
    {
        if (w == 0) w = S;
        Stroke(head, foot, Cut(x + w / 2, y1, w), Cut(x + w / 2, y0, w));
    }

    /// How deep inside a stem its arches begin: enough to hide their start, little enough to leave a clear notch.
    float Root => 24 + S * .14f;

    /// From a stem ending at x0 over to a leg whose right edge is x1.
    void Arch(float x0, float x1, StrokeEnd foot) =>
        Stroke(Plain, foot, At(x0 - Root, X - 120 - S * .5f, 84, T), Top(x0 + (x1 - x0) * .5f, X + O, T * 1.25f, -S * .3f), Rgt(x1, X - 200, S), Rgt(x1, 0, S));

    /// Bowl of b and p, open toward a stem at 0 to S; w is its right edge.
    void Belly(float w) =>
        Stroke(Plain, Plain, At(S - Root, X - 125 - S * .5f, 82, T), Top(w * .58f, X + O, T * 1.2f, -R * .2f), Rgt(w, X / 2, R),
            Bot(w * .58f, -O, T * 1.2f, -R * .2f), At(S - Root, 125 + S * .5f, 98, T));

    void Lower()
    {
        float n = 2 * S + N;
        float o = 2 * R + N * .98f;
        float b = S + R + N * .98f;
        float v = n * 1.04f;
        float drop = 40 + S * .65f, hair = T * 1.25f, fat = S * 1.12f;

        Draw('a', () =>
        {
            float w = n * .94f;
            Stroke(Soft, new(0, L), Lft(14, X - 128, drop), Top(w * .48f, X + O, T * 1.2f), Rgt(w, X - 170, S), Rgt(w, 0, S));
            // Both ends of the bowl lie within the right stem: one on its centre line, the other
            // Root inside its left edge.
            Stroke(Plain, Plain, At(w - S * .5f, X * .59f, 183, T), Lft(0, 142, R), Bot(R * .7f + w * .17f, -O, T * 1.2f), At(w - S + Root, 185, 70, T));
        });
        Draw('b', () =>
        {
            Stem(0, 0, A, Plain, Flag);
            Belly(b);
        });
        Draw('c', () =>
        {
            float w = o * .9f;
            Stroke(Soft, Plain, Rgt(w - 8, X - 130, drop), Top(w * .54f, X + O, T * 1.1f), Lft(0, X * .49f, R), Bot(w * .56f, -O, T * 1.3f), At(w - 8, 104, 45, T * .88f));
        });
        Draw('d', () =>
        {
            Stem(b - S, 0, A, new(0, L), Flag);
            // After the stem, which is already at the right edge. Mirroring over the width b then
            // turns the bowl of b to face it.
            Mirror(b);
            Belly(b);
        });
        Draw('e', () =>
        {
            float w = o * .96f, bar = X * .47f;
            Stroke(Plain, Plain, Rgt(w, bar, R * .9f), Rgt(w, bar + 30, R * .9f), Top(w * .52f, X + O, T * 1.1f), Lft(0, X * .49f, R), Bot(w * .56f, -O, T * 1.3f), At(w - 14, 104, 45, T * .88f));
            // The bar starts and ends inside the sides of the bowl, and its lower edge is level
            // with the stroke's blunt start at the right.
            Box(R * .6f, bar, w - R * .3f, bar + T * .95f);
        });
        Draw('f', () =>
        {
            Stroke(Slab, Soft, Lft(0, 0, S), Lft(0, A - 180, S), Top(S + 58, A + O, T * 1.2f), Rgt(S + 74 + drop, A - 112, drop));
            Box(-L, X - F, S + 130, X);
        });
        Draw('g', () =>
        {
            float w = o * .86f;
            float c = w / 2 + 12;
            float y = 168;
            // The lower loop starts 40 above the bottom of the upper bowl, so the link between the
            // two is overlapped. Change y and both move.
            Stroke(Plain, Plain, At(105, y + 40, 228, T), Lft(38, 116, T * 1.25f), At(185, 26, -3, R * .72f), Rgt(w + 50, -90, R * .8f), Bot(w * .52f, D - 8, T * 1.1f),
                Lft(-8, -122, R * .62f), At(120, 20, 45, T));
            Ring(Top(c, X + O, T * 1.05f), Lft(12, (X + y) / 2, R * .94f), Bot(c, y, T * 1.05f), Rgt(w + 12, (X + y) / 2, R * .94f));
            Poly((c + w * .1f, X), (c + w * .36f, X - F), (w + 70, X - F), (w + 70, X));
        });
        Draw('h', () =>
        {
            Stem(0, 0, A, Slab, Flag);
            Arch(S, n, Slab);
        });
        // Marks adds the dot to this and to ȷ to make i and j; other accents take the dotless
        // forms, so no dot gets in their way.
        Draw('ı', () => Stem(0, 0, X, Slab, Flag));
        Draw('ȷ', () => Stroke(Flag, Soft, Rgt(S, X, S), Rgt(S, -60, S), Bot(-45, D, T * 1.2f), Lft(-70 - drop, D + 112, drop)));
        Draw('k', () =>
        {
            float w = n * 1.02f;
            var top = Cut(w - 75, X, T * 1.3f);
            var low = Cut(S * .6f, X * .34f, T * 1.3f);
            var toe = Cut(w - S * .5f, 0, S * 1.15f);
            Stem(0, 0, A, Slab, Flag);
            Stroke(Slab, Plain, top, low);
            // The leg starts at toe and goes up along (-.72, 1) until it meets the centre line of
            // the upper limb, so it follows when that limb moves.
            Stroke(Slab, Plain, toe, Onto(toe, new(-.72f, 1), (top.A + top.B) / 2, (low.A + low.B) / 2));
        });
        Draw('l', () => Stem(0, 0, A, Slab, Flag));
        Draw('m', () =>
        {
            float c = N * .93f;
            Stem(0, 0, X, Slab, Flag);
            Arch(S, 2 * S + c, Slab);
            // The second arch springs from the first leg, whose right edge is 2 * S + c, and adds
            // one more gap c and one more stem.
            Arch(2 * S + c, 3 * S + 2 * c, Slab);
        });
        Draw('n', () =>
        {
            Stem(0, 0, X, Slab, Flag);
            Arch(S, n, Slab);
        });
        Draw('o', () => Ring(Top(o / 2, X + O, T * 1.1f), Lft(0, X / 2, R), Bot(o / 2, -O, T * 1.1f), Rgt(o, X / 2, R)));
        Draw('p', () =>
        {
            Stem(0, D, X, Slab, Flag);
            Belly(b);
        });
        Draw('q', () =>
        {
            Stem(b - S, D, X, Slab, Plain);
            Mirror(b);
            Belly(b);
        });
        Draw('r', () =>
        {
            Stem(0, 0, X, Slab, Flag);
            Stroke(Plain, Soft, At(S - Root, X - 120 - S * .5f, 84, T), Top(S + 68, X + O, T * 1.25f), Rgt(S + 88 + drop, X - 112, drop));
        });
        Draw('s', () =>
        {
            float w = o * .8f;
            StrokeEnd beak = new(Beak: 150);
            // The two tips are half-turn images of each other about the centre. The lower bowl
            // reaches w while the upper stops at 10, so the letter is slightly wider at the
            // bottom.
            Stroke(beak, beak, Lip(w - 20, X - 4, 82, T * 1.08f), Top(w * .5f, X + O, T * 1.1f), Lft(10, X * .74f, R * .85f, 18), At(w * .5f, X * .5f, -21, R * .96f),
                Rgt(w, X * .265f, R * .85f, -18), Bot(w * .49f, -O, T * 1.1f), Lip(20, 4, -82, -T * 1.08f));
        });
        Draw('t', () =>
        {
            // This section is built by hand because its top is slanted, 58 higher on the right,
            // while the stroke still heads straight down. Cut would give a level top.
            Stroke(Plain, Plain, new CrossSection(new(0, X + 84), new(S, X + 142), new(0, -1)), Lft(0, 100 + S * .28f, S), Bot(S + 72, -O, T * 1.25f), At(S + 190, 88, 46, T * .88f));
            Box(-L, X - F, S + 130, X);
        });
        Draw('u', () =>
        {
            Stem(n - S, 0, X, new(0, L), Flag);
            // Turns the frame by half, so the arch of n hangs upside down and its leg becomes the
            // left stem. The frame is reset before the last short stem, or the flag would land at
            // the bottom right.
            Turn(n, X);
            Arch(S, n, Plain);
            Frame = Matrix3x2.Identity;
            Stem(0, X - 90, X, Plain, Flag);
        });
        Draw('v', () => Vee(0, v, X, fat, hair, Slab, Slab));
        Draw('w', () =>
        {
            float c = v * .86f;
            Vee(0, c, X, fat, hair, Slab, Plain);
            // Starts at c - hair, so the top of its thick stroke covers the thin top of the first
            // half, and the total width is 2 * c - hair.
            Vee(c - hair, 2 * c - hair, X, fat, hair, Plain, Slab);
        });
        Draw('x', () =>
        {
            Stroke(Slab, Slab, Cut(fat * .6f, X, fat), Cut(v - fat * .5f, 0, fat));
            Stroke(Slab, Slab, Cut(v - 40, X, hair), Cut(34, 0, hair));
        });
        Draw('y', () =>
        {
            Vector2 top = new(v - hair / 2, X), low = new(v * .43f, -70);
            // The direction of the straight limb in degrees, given to the section at low so that
            // the tail leaves it without a kink.
            float tilt = MathF.Atan2(low.Y - top.Y, low.X - top.X) * 180 / MathF.PI;
            var left = Cut(fat / 2, X, fat);
            Stroke(Slab, Plain, left, Onto(left, new(v * .5f - fat * .5f, -X), top, low));
            Stroke(Slab, Soft, Cut(top.X, top.Y, hair), At(low.X, low.Y, tilt, T * 1.12f), Bot(drop + 2, D, T * 1.15f), Lft(-24, D + 112, drop));
        });
        Draw('z', () =>
        {
            float w = n * .88f, wide = fat * 1.06f;
            Arm(w - 10, 14, X, -150, F);
            Arm(0, w, 0, 160, F);
            Zed(w, w - 10, wide, X, F);
        });
    }

    /// The diagonal of Z between two bars of thickness t.
    void Zed(float w, float right, float wide, float y, float t) =>
        Poly((right - wide, y - t / 2), (right, y - t / 2), (right, y - t), (wide, t / 2), (0, t / 2), (0, t));

    /// Two diagonals from height y to a narrow foot on the baseline.
    void Vee(float x0, float x1, float y, float fat, float hair, StrokeEnd left, StrokeEnd right)
    {
        // The foot is .74 of the thick stroke and sits slightly right of centre. With x0 = 0, x1 =
        // 400, fat = 112 and hair = 50 it spans about 171 to 254. The thin stroke narrows to .9 of
        // hair and ends with its right edge flush with the foot's, so the two bottoms read as one.
        float foot = fat * .74f;
        float x = (x0 + x1) / 2 + (fat - hair) * .2f - foot / 2;
        Stroke(left, Plain, Cut(x0 + fat / 2, y, fat), Cut(x + foot / 2, 0, foot));
        Stroke(right, Plain, Cut(x1 - hair / 2, y, hair), Cut(x + foot - hair * .45f, 0, hair * .9f));
    }
}

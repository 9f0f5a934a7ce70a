/*
 * Builds the Greek alphabet. Letters that match a Latin or Cyrillic shape are joined to it through
 * Same; the other capitals are drawn from the Large form, and the small letters from the same S,
 * T, R and N measures as the Latin ones. A few local strokes, such as Roof, Curl, Hook and Cup,
 * are shared between letters. Strokes that continue one another are made to overlap, since a
 * letter is a pile of separate shapes, and moving one end usually means moving its partner.
 */
namespace KestroGames.Content;

partial class Alphabet
{
    void Greek()
    {
        // Γ, Π, Φ and κ take their shapes from the Cyrillic letters, the others from Latin ones.
        Same("ΑAΒBΕEΖZΗHΙIΚKΜMΝNΟOΡPΤTΥYΧXοoΓГΠПΦФκк");
        var f = Large;
        float h = f.Wide, t = f.T, round = 2 * Q + N * 1.42f;
        void Cap(char c, Action draw) => Draw(c, draw, 17, 17, H);

        // Two legs under one apex. The thick leg's left edge at the top is w / 2 - f.Fat * .6, and
        // so is the thin leg's, so the thin top hides in the thick one. With w = 700, Fat = 120
        // and Hair = 50 the centres are 338 and 303, and both edges fall at 278.
        void Roof(float w)
        {
            Stroke(Plain, Plain, Cut(w * .5f - f.Fat * .1f, H, f.Fat), Cut(w - f.Fat * .5f, 0, f.Fat));
            Stroke(Plain, Plain, Cut(w * .5f - f.Fat * .6f + f.Hair / 2, H, f.Hair), Cut(f.Hair * .6f, 0, f.Hair));
        }
        Cap('Δ', () =>
        {
            float w = h * 1.08f;
            Roof(w);
            // The bar stops inside the feet of both legs, so its square ends don't stick out past
            // the slanted sides.
            Box(f.Hair * .4f, 0, w - f.Fat * .3f, t);
        });
        Cap('Λ', () =>
        {
            float w = h * 1.1f;
            // The same two legs as in Roof, but with slabs at the feet. A change to the apex has
            // to be made in both places.
            Stroke(Plain, Slab, Cut(w * .5f - f.Fat * .1f, H, f.Fat), Cut(w - f.Fat * .5f, 0, f.Fat));
            Stroke(Plain, Slab, Cut(w * .5f - f.Fat * .6f + f.Hair / 2, H, f.Hair), Cut(f.Hair * .6f, 0, f.Hair));
        });
        Cap('Θ', () =>
        {
            Small('O', 0, 0);
            Box(round * .3f, H * .5f - t / 2, round * .7f, H * .5f + t / 2);
        });
        Cap('Ξ', () =>
        {
            float w = h * .92f;
            float m = w / 2;
            // Bars are drawn in halves from the middle m, toward 0 for side -1 and toward w for
            // side 1.
            foreach (int side in new[] { -1, 1 })
            {
                Arm(m, m + side * m, H, -f.Wedge, t);
                Arm(m, m + side * m, 0, f.Wedge, t);
                // The middle bar is drawn twice over the same band, once with its beak going up
                // and once going down, so its ends flare both ways. The factor .62 makes it run
                // from .19 to .81 of w.
                Arm(m, m + side * m * .62f, H / 2 - t / 2, t + 45, t);
                Arm(m, m + side * m * .62f, H / 2 + t / 2, -t - 45, t);
            }
        });
        Cap('Σ', () =>
        {
            float w = h * .88f;
            Arm(0, w - 14, H, -f.Wedge, t);
            Arm(0, w, 0, f.Wedge * 1.1f, t);
            // The diagonals start and end at half the thickness of the bars, which cover their
            // ends. The thin one begins f.Fat * .2 left of the thick one's end, so the two overlap
            // at the waist.
            Stroke(Plain, Plain, Cut(f.Fat * .6f, H - t / 2, f.Fat * 1.2f), Cut(w * .5f, H * .5f, f.Fat * 1.2f));
            Stroke(Plain, Plain, Cut(w * .5f - f.Fat * .2f, H * .5f, f.Hair * 1.1f), Cut(f.Hair * .55f, t / 2, f.Hair * 1.1f));
        });
        Cap('Ψ', () =>
        {
            float w = h * 1.2f;
            Stem((w - C) / 2, 0, H, Slab, Slab, C);
            Stroke(Slab, Slab, Lft(0, H, C * .9f), Lft(0, H * .55f, C * .9f), Bot(w / 2, H * .22f, t), Rgt(w, H * .55f, C * .9f), Rgt(w, H, C * .9f));
        });
        Cap('Ω', () =>
        {
            float w = round * 1.02f;
            // Both ends sit at height t / 2, inside the feet drawn below, which reach in to .4 and
            // .6 of w and leave the gap between them open.
            Stroke(Plain, Plain, At(w * .36f, t * .5f, 110, T), Lft(0, H * .56f, Q), Top(w / 2, H + O, t), Rgt(w, H * .56f, Q), At(w * .64f, t * .5f, 250, T));
            Arm(w * .4f, 0, 0, f.Wedge * .8f, t);
            Arm(w * .6f, w, 0, f.Wedge * .8f, t);
        });

        float n = 2 * S + N;
        float o = 2 * R + N * .98f;
        float thin = T * 1.15f;
        float drop = 40 + S * .65f;
        // Not the same as Flag: a shorter head for the slanted strokes of γ and χ. The names
        // differ by case alone.
        StrokeEnd flag = new(L * .8f, 0, 12);
        // the curled foot of ι and τ
        void Curl(float x, float y, StrokeEnd head) => Stroke(head, Plain, Lft(x, y, S), Lft(x, 125, S), Bot(x + S + 56, -O, thin), At(x + S + 158, 84, 46, T * .88f));

        Draw('α', () =>
        {
            Small('o', 0, 0);
            // The right edge leans from o + 18 at the top to o at height 130, where it meets the
            // right side of the bowl, and then runs out along the baseline.
            Stroke(Plain, Plain, Rgt(o + 18, X, S), Rgt(o, 130, S), Bot(o + 44, -O, thin), At(o + 126, 80, 46, T * .88f));
        });
        Draw('β', () => TwoLobes(Little, A, D, Plain, 0));
        Draw('γ', () =>
        {
            float w = n * 1.02f;
            float m = w / 2;
            Stroke(flag, Plain, Cut(S * .5f, X, S * 1.05f), Cut(m, 10, S * .95f));
            Stroke(Plain, Plain, Cut(w - T * .6f, X, T * 1.25f), Cut(m + S * .15f, 10, T * 1.25f));
            // Starts at 50 while the two diagonals end at 10, so the tail overlaps them by 40 and
            // no gap shows at the fork.
            Stroke(Plain, Soft, Cut(m, 50, S * .9f), Cut(m, D + 50, S * .9f));
        });
        Draw('δ', () =>
        {
            Ring(Top(o / 2, X - 30, thin), Lft(0, X * .47f, R), Bot(o / 2, -O, thin), Rgt(o, X * .47f, R));
            // Ends on the right side of the ring, with the same edge and width at nearly the same
            // height, so the upper stroke melts into the bowl.
            Stroke(Soft, Plain, Rgt(o - 25, A - 100, drop * .85f), Top(o * .52f, A + O, thin), Lft(o * .16f, A - 95, S * .78f), At(o * .55f, X * .9f, -35, S * .85f), Rgt(o, X * .45f, R));
        });
        Draw('ε', () =>
        {
            float w = o * .78f, r = R * .85f, y = X * .52f;
            // As in З, the upper part ends and the lower part begins in one shared band around y.
            Stroke(Soft, Plain, Rgt(w - 8, X - 112, drop * .85f), Top(w * .52f, X + O, thin), Lft(18, X * .745f, r), Bot(w * .5f, y - thin / 2, thin), Bot(w * .74f, y - thin / 2, thin));
            Stroke(Plain, Plain, Top(w * .74f, y + thin / 2, thin), Top(w * .5f, y + thin / 2, thin), Lft(0, X * .26f, r), Bot(w * .54f, -O, thin), At(w - 4, 108, 55, T * .85f));
        });
        // ζ and ξ end in the same hook below the line
        void Hook(float w, float y) => Stroke(Plain, Plain, At(w * .62f, y, 215, thin), Lft(0, y * .42f, R * .9f), Bot(w * .5f, -O, thin * 1.2f), Rgt(w, -72, S * .75f), At(w * .74f, D + 26, 222, T));
        Draw('ζ', () =>
        {
            float w = o * .84f;
            Arm(w * .5f, 25, A, -95, thin);
            // Begins at w * .4 although the arm starts at w * .5; the overlap keeps the top bar in
            // one piece.
            Box(w * .4f, A - thin, w * .96f, A);
            Hook(w, A - thin * .45f);
        });
        Draw('η', () =>
        {
            Stem(0, 0, X, Plain, Flag);
            Arch(S, n, Plain);
            // Centred on the leg of the arch, whose right edge is n, and starting 20 above its
            // foot to hide the join.
            Stroke(Plain, Soft, Cut(n - S / 2, 20, S), Cut(n - S / 2, D + 50, S));
        });
        Draw('θ', () =>
        {
            float w = o * .92f;
            Ring(Top(w / 2, A + O, thin), Lft(0, A / 2, R), Bot(w / 2, -O, thin), Rgt(w, A / 2, R));
            Box(R / 2, A / 2 - T / 2, w - R / 2, A / 2 + T / 2);
        });
        Draw('ι', () => Curl(0, X, Flag));
        Draw('λ', () =>
        {
            float w = n * 1.04f;
            Stroke(Plain, new(0, L), Cut(S * .9f, A, S * .9f), Cut(w - S * .5f, 0, S * 1.12f));
            Stroke(Plain, Slab, Cut(w * .43f, X * .72f, T * 1.3f), Cut(T * .7f, 0, T * 1.3f));
        });
        Draw('μ', () =>
        {
            Small('u', 0, 0);
            // Runs down through the left stem of u, from 0 to S, starting well inside it.
            Stroke(Plain, Soft, Cut(S / 2, X - 80, S), Cut(S / 2, D + 50, S));
        });
        Draw('ν', () => Vee(0, n, X, S * 1.12f, T * 1.3f, Slab, new(0, 0)));
        Draw('ξ', () =>
        {
            float w = o * .82f, y = X * .72f;
            Box(w * .1f, A - thin, w * .92f, A);
            Stroke(Plain, Plain, At(w * .5f, A - thin * .5f, 195, thin * .9f), Lft(26, A - 165, S * .8f), Bot(w * .5f, y - thin * .4f, thin), Bot(w * .84f, y - thin * .4f, thin));
            Hook(w, y);
        });
        Draw('π', () =>
        {
            float w = n * 1.06f;
            Box(-12, X - F * 1.15f, w + 12, X);
            // The legs start at X - 10, inside the bar, so their plain ends don't show.
            Stem(w * .17f, 0, X - 10, Slab, Plain);
            Curl(w * .66f, X - 10, Plain);
        });
        Draw('ρ', () =>
        {
            Small('o', 0, 0);
            // Begins with the left side of o at its widest, R, and narrows to the stem width S by
            // height 40.
            Stroke(Plain, Soft, Lft(0, X * .5f, R), Lft(0, 40, S), Cut(S / 2, D + 50, S));
        });
        Draw('σ', () =>
        {
            Small('o', 0, 0);
            // The bar's top is at X + O, level with the overshoot of the bowl rather than with X.
            Box(o * .5f, X + O - F * 1.15f, o + 45, X + O);
        });
        Draw('ς', () =>
        {
            float w = o * .86f;
            Stroke(Soft, Plain, Rgt(w - 4, X - 125, drop), Top(w * .52f, X + O, thin), Lft(0, X * .5f, R), Bot(w * .5f, -O, thin * 1.2f), Rgt(w * .96f, -72, S * .75f), At(w * .7f, D + 26, 222, T));
        });
        Draw('τ', () =>
        {
            float w = n * .92f;
            Box(-12, X - F * 1.15f, w, X);
            Curl(w * .36f, X - 10, Plain);
        });
        void Cup(float x, float w, StrokeEnd head) =>
            Stroke(head, Plain, Lft(x, X, S), Lft(x, X * .42f, S), Bot(x + w * .5f, -O, thin), Rgt(x + w, X * .5f, S * .95f), At(x + w - S * .75f, X - 8, 112, T * 1.2f));
        Draw('υ', () => Cup(0, o, Flag));
        Draw('φ', () =>
        {
            float w = o * 1.25f;
            Ring(Top(w / 2, X + O, thin), Lft(0, X / 2, R), Bot(w / 2, -O, thin), Rgt(w, X / 2, R));
            Stroke(Soft, Soft, Cut(w / 2, A - 50, S), Cut(w / 2, D + 50, S));
        });
        Draw('χ', () =>
        {
            float w = n * 1.02f;
            Stroke(flag, new(0, L), Cut(S * .6f, X, S * 1.1f), Cut(w - S * .5f, D, S * 1.1f));
            Stroke(Plain, Plain, Cut(w - 30, X, T * 1.3f), Cut(24, D, T * 1.3f));
        });
        Draw('ψ', () =>
        {
            float w = o * 1.3f;
            Cup(0, w, Flag);
            Stroke(Soft, Soft, Cut(w / 2, A - 50, S), Cut(w / 2, D + 50, S));
        });
        Draw('ω', () =>
        {
            float w = o * 1.42f;
            float m = w / 2;
            Stroke(Plain, Plain, At(S * .95f, X - 8, 250, T * 1.2f), Lft(0, X * .45f, R), Bot(w * .27f, -O, thin), Rgt(m + S / 2, X * .4f, S), Rgt(m + S / 2, X * .66f, S));
            Mirror(w);
            // The same stroke again in the mirrored frame. Its inner leg has its right edge at m +
            // S / 2 and is S wide, so it is centred on m and both copies fall on each other there.
            Stroke(Plain, Plain, At(S * .95f, X - 8, 250, T * 1.2f), Lft(0, X * .45f, R), Bot(w * .27f, -O, thin), Rgt(m + S / 2, X * .4f, S), Rgt(m + S / 2, X * .66f, S));
        });
        // Stays at the end because μ, which the micro sign copies, is drawn above.
        Same("µμ");
    }
}

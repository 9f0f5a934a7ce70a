/*
 * Draws the accents as glyphs of their own, then joins them to base letters. Marks above a letter
 * are drawn for x-height and lifted for taller bases; those below the line and the apostrophe keep
 * their own height. The base's measures are read from Glyphs, so the Latin, Cyrillic and Greek
 * letters must exist before Marks runs. Inside it the order matters too: marks, then the table of
 * pairs, then letters such as ΐ and ĳ that build on its results.
 */
namespace KestroGames.Content;

partial class Alphabet
{
    const char Grave = '\u0300', Acute = '\u0301', Hat = '\u0302', Tilde = '\u0303', Macron = '\u0304', Breve = '\u0306', Dot1 = '\u0307', Dots = '\u0308',
        RingMark = '\u030A', Acutes = '\u030B', Caron = '\u030C', CommaOver = '\u0312', Apostrophe = '\u0315', CommaUnder = '\u0326', Cedilla = '\u0327', Ogonek = '\u0328';

    /// Pairs of base letter and accented letter.
    static readonly (char mark, string pairs)[] Accented =
    [
        (Grave, "aàeèıìoòuùAÀEÈIÌOÒUÙеѐиѝЕЀИЍ"),
        (Acute, "aáeéıíoóuúyýcćlĺnńrŕsśzźAÁEÉIÍOÓUÚYÝCĆLĹNŃRŔSŚZŹæǽÆǼøǿØǾгѓкќГЃКЌαάεέηήιίοόυύωώ"),
        (Hat, "aâeêıîoôuûcĉgĝhĥȷĵsŝwŵyŷAÂEÊIÎOÔUÛCĈGĜHĤJĴSŜWŴYŶ"),
        (Tilde, "aãnñoõıĩuũAÃNÑOÕIĨUŨ"),
        (Macron, "aāeēıīoōuūAĀEĒIĪOŌUŪ"),
        (Breve, "aăeĕgğıĭoŏuŭAĂEĔGĞIĬOŎUŬийИЙуўУЎ"),
        (Dot1, "ıiȷjıіȷјcċeėgġzżCĊEĖGĠZŻIİ"),
        (Dots, "aäeëıïoöuüyÿAÄEËIÏOÖUÜYŸеёЕЁıїІЇιϊυϋΙΪΥΫ"),
        (RingMark, "aåuůAÅUŮ"),
        (Acutes, "oőuűOŐUŰ"),
        (Caron, "cčeěnňrřsšzžCČDĎEĚNŇRŘSŠTŤZŽ"),
        (CommaOver, "gģ"),
        (Apostrophe, "dďtťlľLĽ"),
        (CommaUnder, "kķlļnņrŗsștțtţGĢKĶLĻNŅRŖSȘTȚTŢ"),
        (Cedilla, "cçsşCÇSŞ"),
        (Ogonek, "aąeęıįuųAĄEĘIĮUŲ"),
    ];

    void Marks()
    {
        // thick parts grow less than stems do, or bold marks would close up
        float y = X + 62, r = 22 + S * .35f, thin = 20 + S * .24f, thick = 32 + S * .57f, bend = 30 + S * .2f;
        void Mark(char c, Action draw) => GlyphSpacing.Rest(Draw(c, draw));
        // Climbs 90 units while moving 2 * lean to the right, growing from thin at the foot to w
        // at the top.
        void Acutely(float x, float lean, float w) => Stroke(Soft, Soft, At(x - lean, y + 6, 46, thin), At(x + lean, y + 96, 48, w));
        void Chevron(float foot, float tip)
        {
            float w = 92 + S * .16f;
            // The sign carries the direction: positive for the hat, whose tip is above its foot,
            // negative for the caron, so the inner edge stays on the hollow side. With S = 100, t
            // is 58 or -58.
            float t = MathF.Sign(tip - foot) * (34 + S * .24f);
            Poly((-w, foot), (-12, tip), (12, tip), (w, foot), (w * .78f, foot - t * .35f), (0, tip - t * 1.15f), (-w * .78f, foot - t * .35f));
        }

        Mark(Acute, () => Acutely(0, 46, thick));
        Mark(Grave, () =>
        {
            // Flips around x = 0, so the acute's stroke leans the other way and stays centred.
            Mirror(0);
            Acutely(0, 46, thick);
        });
        Mark(Acutes, () =>
        {
            float x = 42 + S * .22f;
            Acutely(-x, 30, thick * .8f);
            Acutely(x, 30, thick * .8f);
        });
        Mark(Hat, () => Chevron(y + 12, y + 112));
        Mark(Caron, () => Chevron(y + 100, y));
        Mark(Tilde, () =>
        {
            float w = 112 + S * .22f;
            Stroke(Plain, Plain, At(-w, y + 14, 62, thin), Top(-w * .46f, y + 104, bend), Bot(w * .46f, y, bend), At(w, y + 90, 62, thin));
        });
        Mark(Macron, () => Box(-112, y + 18, 112, y + 18 + F));
        Mark(Breve, () =>
        {
            float w = 86 + S * .16f;
            Stroke(Soft, Soft, At(-w, y + 92, -80, thin), Bot(0, y, bend * 1.15f), At(w, y + 92, 80, thin));
        });
        Mark(Dot1, () => Dot(0, y + 28 + r, r * 1.14f));
        Mark(Dots, () =>
        {
            Dot(-r - 30, y + 44, r);
            Dot(r + 30, y + 44, r);
        });
        Mark(RingMark, () =>
        {
            float s = 72 + S * .16f, t = 27 + S * .14f;
            Ring(Top(0, y + 142, t), Lft(-s, y + 66, t), Bot(0, y - 16, t), Rgt(s, y + 66, t));
        });
        Mark(CommaOver, () =>
        {
            // A half turn that sends the dot's centre from y to y + r * .8. The dot's lower edge
            // then rests on y and the tail points up.
            Turn(0, 2 * y + r * .8f);
            Comma(0, y, r * .8f);
        });
        // Hangs from the ascender: the centre is A - r, so the top of the dot is at A.
        Mark(Apostrophe, () => Comma(0, A - r, r));
        Mark(CommaUnder, () => Comma(0, -84 - S * .1f, r * .76f));
        Mark(Cedilla, () =>
        {
            Poly((-10, 10), (thin, 10), (thin - 12, -62), (-34, -62));
            Stroke(Plain, Plain, Top(-30, -42, thin), Top(0, -42, thin), Rgt(60 + S * .18f, -112, bend * 1.25f), Bot(-10, -188, thin), At(-72, -168, 160, thin));
        });
        Mark(Ogonek, () => Stroke(Plain, Plain, At(20, 14, 232, thin), Lft(-44, -88, bend * 1.25f), Bot(26 + S * .1f, -186, thin), At(88, -152, 40, thin)));

        foreach (var (mark, pairs) in Accented)
            foreach (char[] pair in pairs.Chunk(2))
            {
                var g = Glyphs[pair[0]];
                // How far the base rises above x-height. Taller letters get their mark 14 closer:
                // a height of 700 over an X of 450 lifts it by 236 instead of 250.
                float up = g.Height - X;
                float cap = up > 0 ? -14 : 0;
                // The apostrophe stands beside the letter, over the open arm of L or just past the
                // advance of d, t and l, with t pulled in further. Marks below hang from the
                // letter's foot or heel and are not lifted.
                Join(pair[1], (pair[0], 0, 0), mark switch
                {
                    Apostrophe => (mark, pair[0] == 'L' ? g.Middle + C + 70 : g.Advance + r * .6f - (pair[0] == 't' ? 70 : 14), 0),
                    CommaUnder or Cedilla => (mark, g.Foot, 0),
                    Ogonek => (mark, g.Heel - 70, 0),
                    _ => (mark, g.Middle, up + cap),
                });
                // Makes room for the mark at the right. L keeps its width, as the mark fits above
                // its arm.
                if (mark == Apostrophe) Glyphs[pair[1]].Advance += pair[0] == 'L' ? 0 : r * 1.3f;
            }

        // Greek capitals carry the accent in front
        foreach (char[] pair in "ΑΆΕΈΗΉΙΊΟΌΥΎΩΏ".Chunk(2))
        {
            // The letter moves right by shift and its advance grows by as much. Α needs less,
            // since its left side slopes away from the accent: 65 against 138 for S = 100.
            float shift = pair[0] == 'Α' ? 50 + S * .15f : 105 + S * .33f;
            Join(pair[1], (pair[0], shift, 0), (Acute, 82, 25)).Advance += shift;
        }

        // The base already carries its dots from the table above, so the acute is raised by a
        // further 60 + S * .42 to clear them.
        foreach (var (c, b) in new[] { ('ΐ', 'ϊ'), ('ΰ', 'ϋ') })
            Join(c, (b, 0, 0), (Acute, Glyphs[b].Middle, 60 + S * .42f));

        // the same marks standing alone
        foreach (var (c, mark) in new[]
        {
            ('`', Grave), ('´', Acute), ('΄', Acute), ('¨', Dots), ('¯', Macron), ('¸', Cedilla), ('ˆ', Hat),
            ('ˇ', Caron), ('˘', Breve), ('˙', Dot1), ('˚', RingMark), ('˛', Ogonek), ('˜', Tilde), ('˝', Acutes)
        })
            Join(c, (' ', 0, 0), (mark, 160, 40)).Advance = 320;
        // Needs the ¨ made in the loop just before.
        Join('΅', ('¨', 0, 0), (Acute, 160, 100 + S * .42f));
        Row('ĳ', 'i', 'j');
        Row('Ĳ', 'I', 'J');
        Row('ŀ', 'l', '·');
        Row('Ŀ', 'L', '·');
        Row('ŉ', '’', 'n');
    }

    void Comma(float x, float y, float r)
    {
        Dot(x, y, r);
        // The tail starts at the dot's right edge, x + r, so the two blend. With r = 50 it ends 21
        // left of the centre and 105 below it.
        Stroke(Plain, Soft, Rgt(x + r, y, r * 1.2f), At(x - r * .42f, y - r * 2.1f, 231, T * .6f));
    }
}

/*
 * Maps names to actions that paint the chat's faces on a Pen. A typical entry calls Face while the
 * dictionary is built and gets back an action that paints a round head and then the features over
 * it, with Eye, Wink, Smile and Laugh as shared parts. Painting happens only when a caller runs
 * the action, so colours such as Skin are read at that moment. Names must match in exact case, and
 * the indexer throws on an unknown one. A name entered twice would silently keep the later
 * picture.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The faces of the chat. They stand in texts, so a few bold strokes must tell them apart.</summary>
partial class Things
{
    static readonly SKColor Skin = Hex(0xFFCF4A), Tongue = Hex(0xE8607A), Tear = Hex(0x6CC4F0);

    /// <summary>By their names in texts.</summary>
    public static readonly IReadOnlyDictionary<string, Action<Pen>> Emotes = new Dictionary<string, Action<Pen>>
    {
        ["emote_hearty"] = Face(pen =>
        {
            foreach (int side in Sides) pen.Sized(side * 17, -10, .42, () => Heart(pen));
            Laugh(pen, 22, 10);
        }),
        ["emote_kiss"] = Face(pen =>
        {
            Eye(pen, -17, -8);
            Wink(pen, 17, -8);
            pen.Fill(Blob(-3, 21, 7, 9), Hex(0xC23B2C));
            pen.Sized(29, 23, .38, () => Heart(pen));
        }),
        ["emote_tongue"] = Face(pen =>
        {
            Eye(pen, -17, -9);
            Wink(pen, 17, -9);
            Laugh(pen, 22, 9);
            // Comes after the laugh so that it hangs out over the lip: the mouth ends at y = 35
            // and the tongue at 44.
            pen.Cel(RoundBox(-3, 19, 19, 25, 9), Tongue, 4, 3);
        }),
        ["emote_shock"] = Face(pen =>
        {
            foreach (int side in Sides)
            {
                pen.Fill(Blob(side * 17, -10, 12, 14), Ink);
                pen.Fill(Blob(side * 17, -10, 8.5, 10.5), SKColors.White);
                pen.Dot(side * 17, -9, 4, 4, Ink);
            }
            pen.Fill(Blob(0, 23, 10, 13), Ink);
        }),
        ["emote_angel"] = pen =>
        {
            // The head is shrunk and moved down, which brings its top to about -31 and leaves room
            // for the halo around y = -38. Face only returns an action, so the trailing (pen) is
            // needed to paint it here, while the scale is in force.
            pen.At(0, 8, 0, .88, .88, () => Face(face =>
            {
                foreach (int side in Sides) Wink(face, side * 17, -4);
                Smile(face, 20, 12);
            })(pen));
            pen.Stroke(Oval(0, -38, 27, 8), 11, Ink);
            // The paler ring, 5.5 wide, over the ink of 11 leaves a dark edge of 2.75 on both
            // sides.
            pen.Stroke(Oval(0, -38, 27, 8), 5.5, Hex(0xFFF0A0));
        },
        ["emote_smirk"] = Face(pen =>
        {
            Eye(pen, -17, -8);
            Wink(pen, 17, -8);
            pen.Line(7, (-16, 20), (4, 23), (23, 10));
        }),
        ["emote_sunglasses"] = Face(pen =>
        {
            pen.Line(7, (-42, -14), (42, -14));
            foreach (int side in Sides) pen.Fill(Smooth((side * 3, -17), (side * 35, -17), (side * 33, 2), (side * 18, 8), (side * 6, 1)), Ink);
            // Only the 18 is multiplied by side, so the glints are shifted and not mirrored, and
            // both lean the same way.
            foreach (int side in Sides) pen.Line(Hex(0x7FB6F5), 4, (side * 18 - 8, -3), (side * 18 + 1, -11));
            Smile(pen, 18, 18);
        }),
        ["emote_celebration"] = pen =>
        {
            pen.At(0, 8, 0, .88, .88, () => Face(face =>
            {
                foreach (int side in Sides) Wink(face, side * 17, -6);
                Laugh(face, 24, 8);
            })(pen));
            pen.Cel(Cut(.4, (0, -50, 0, 3), (21, -18, 0, 3), (-21, -18, 0, 3)), Hex(0x4FA3E0), 4.5, 4);
            // The literals fit into an int, so the tuples hold ints and the colour has to be cast
            // for Hex. The dots come last, and the one at (0, -33) lies on the hat.
            foreach (var (x, y, colour) in new[] { (-39, -34, 0xD8432C), (38, -36, 0x5EB03E), (45, 2, 0xA85AD8), (-45, 4, 0x4FA3E0), (0, -33, 0xFFF0A0) }) pen.Dot(x, y, 5.5, 5.5, Hex((uint)colour));
        },
        ["emote_scream"] = Face(pen =>
        {
            foreach (int side in Sides)
            {
                pen.Fill(Blob(side * 16, -14, 8, 10), Ink);
                // The colour passed to Face tints only the head; the hands name Skin themselves.
                pen.Cel(Blob(side * 37, 18, 9, 18), Skin, 4, 3);
            }
            pen.Fill(Blob(0, 19, 14, 20), Ink);
        }, Hex(0xA8D0E8)),
        ["emote_expressionless"] = Face(pen =>
        {
            foreach (int side in Sides) pen.Line(7, (side * 17 - 9, -9), (side * 17 + 9, -9));
            pen.Line(7, (-18, 19), (18, 19));
        }),
        ["emote_face_holding_back_tears"] = Face(pen =>
        {
            foreach (int side in Sides)
            {
                Eye(pen, side * 17, -8, 10);
                pen.Fill(Blob(side * 17, 2, 11, 5), Tear);
                // The inner end is the higher one, at -27 against -20, which gives a worried brow.
                // In emote_sly the inner end is the lower one, which gives a scheming look.
                pen.Line(5, (side * 9, -27), (side * 27, -20));
            }
            pen.Line(7, (-17, 27), (0, 18), (17, 27));
        }),
        ["emote_sly"] = Face(pen =>
        {
            foreach (int side in Sides)
            {
                Eye(pen, side * 17, -5);
                pen.Line(8, (side * 30, -25), (side * 5, -13));
            }
            Smile(pen, 23, 13);
        }, Hex(0xC08AE0)),
        ["emote_grin"] = Face(pen =>
        {
            foreach (int side in Sides) Eye(pen, side * 17, -11);
            Laugh(pen, 27, 5);
        }),
        ["emote_like"] = pen =>
        {
            pen.Cel(RoundBox(-45, -4, 21, 46, 5), Hex(0x4A7AE0), 5, 4);
            pen.Cel(Smooth((-22, 0), (-6, -20), (-3, -43), (13, -39), (11, -10), (37, -9), (42, 3), (35, 35), (24, 43), (-22, 38)), Skin, 5, 6);
            for (int i = 0; i < 3; i++) pen.Line(4, (22, 4 + i * 12), (38, 4 + i * 12));
        },
    };

    /// <summary>
    /// Returns an action and paints nothing itself. A default argument must be a constant, so null
    /// stands for Skin, and the choice is made inside the lambda, when the face is painted. The
    /// head goes first because it would cover the features.
    /// </summary>
    static Action<Pen> Face(Action<Pen> features, SKColor? skin = null) => pen =>
    {
        pen.Cel(Blob(0, 0, 44, 44, 1, .01), skin ?? Skin, 5.5, 7);
        features(pen);
    };

    static void Eye(Pen pen, double x, double y, double size = 7)
    {
        // The eye is 1.3 times as high as wide: the default size of 7 gives radii of 7 and 9.1.
        // The glint's offset does not depend on the side, so both eyes catch the light at the
        // upper left.
        pen.Fill(Blob(x, y, size, size * 1.3), Ink);
        pen.Dot(x - size * .3, y - size * .5, size * .35, size * .35, SKColors.White);
    }

    static void Wink(Pen pen, double x, double y) => pen.Line(7, (x - 10, y + 4), (x, y - 5), (x + 10, y + 4));

    static void Smile(Pen pen, double width, double y) => pen.Line(7, (-width, y), (0, y + 13), (width, y));

    /// <summary>
    /// Here width is half the mouth, which spans -width to width. The teeth are painted over it
    /// with smaller fractions of the same width, and at the middle they start at y + 7 against the
    /// mouth's y + 4, so a dark lip stays visible above them.
    /// </summary>
    static void Laugh(Pen pen, double width, double y)
    {
        pen.Fill(Smooth(Sharp(-width, y), (0, y + 4), Sharp(width, y), (width * .62, y + 20), (0, y + 26), (-width * .62, y + 20)), Ink);
        pen.Fill(Smooth((-width * .8, y + 4), (0, y + 7), (width * .8, y + 4), (width * .66, y + 10), (0, y + 12), (-width * .66, y + 10)), SKColors.White);
    }
}

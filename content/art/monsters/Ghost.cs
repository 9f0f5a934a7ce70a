/*
 * Paints a floating ghost whose outline is settled in the constructor and whose face and held item
 * are rolled while drawing. Draw lays down the arms and sheet first, then the face, then the
 * hands, so that a hand covers the grip of what it holds. Nearly all horizontal positions are
 * multiples of the shared width, which keeps arms, hands and item together when the body is wider
 * or narrower.
 */
namespace KestroGames.Content;

/// <summary>The family of ghosts: a sheet or a wisp that holds something.</summary>
sealed class Ghost : Monster
{
    readonly SKColor colour;
    readonly double width;
    readonly Material sheet;
    readonly bool dark;
    readonly Shape body;

    public Ghost(Figure figure) : base(figure)
    {
        colour = Dice.Pick("colour", Hex(0xE4F0F4), Hex(0xC8E0F8), Hex(0xD8C8F0), Hex(0xC8F0D0), Hex(0xF4D8D0), Hex(0x5A5484));
        int kind = Dice.Below("kind", 4);
        width = Dice.Between("width", 190, 230);
        Hover = 54;
        ShadowStrength = .6;
        sheet = new Material(colour) { Shading = .8 };
        // Only the last colour in the list passes this test: its red is 0x5A, or 90, while the
        // others start at 0xC8, or 200. Face uses the result to choose bright beads in place of
        // ordinary eyes.
        dark = colour.Red < 120;
        Under(() => Glow(0, -320, 420, colour.Lighter(.2).Fade(.5)));
        double tail = Dice.Between("tw", -90, 110);
        // Three of the four kinds share the broad sheet with a ragged hem; the remaining one
        // narrows to a wisp. The tail roll moves only the wisp's tip: width 200 and tail 100 put
        // it at x = 200 * .9 + 100 = 280.
        body = kind < 3 ? Smooth((0, -640), (width * .74, -570), (width * .98, -400), (width * 1.04, -220), Sharp(width * 1.22, -60),
            (width * .86, -90), Sharp(width * .5, -14), (width * .2, -84), Sharp(-width * .14, -18), (-width * .44, -90), Sharp(-width * .86, -30),
            (-width * .92, -110), (-width * 1.02, -230), (-width * .98, -400), (-width * .74, -570))
            : Smooth((0, -640), (width * .74, -570), (width, -400), (width * .9, -240), (width * .7, -120), Sharp(width * .9 + tail, -10),
            (width * .1, -50), (-width * .5, -140), (-width * .94, -260), (-width, -400), (-width * .74, -570));
    }

    public override void Draw()
    {
        Sheet();
        Face();
        Hands();
    }

    void Sheet()
    {
        // This arm goes down before the body, which then hides its shoulder. The other arm follows
        // the body and so lies in front of it.
        Part(Tube((width * .7, -350, 36), (width * 1.2, -330, 36), (width * 1.5, -420, 31), (width * 1.56, -470, 24)), sheet);
        Part(body, sheet, () =>
        {
            Glow(0, -120, 260, colour.Lighter(.7).Fade(.7));
            for (int i = 0; i < 4; i++)
                Line(colour.Darker(.35).Fade(.5), 7, (-width * .7 + i * width * .46, -300), (-width * .8 + i * width * .5, -190),
                    (-width * .78 + i * width * .5, -70));
            if (Dice.Chance("patchy", .5))
            {
                Fill(Slab(6, (width * .3, -250), (width * .68, -264), (width * .7, -180), (width * .32, -168)), Brick);
                // Four stitches, .12 of the width apart, run from .28 to .64 along the top edge of
                // the patch.
                for (int i = 0; i < 4; i++)
                    Line(Hex(0xF0E6D0), 4, (width * .28 + i * width * .12, -258), (width * .28 + i * width * .12, -238));
            }
        });
        Part(Tube((-width * .72, -330, 36), (-width * 1.2, -300, 37), (-width * 1.52, -380, 32), (-width * 1.56, -430, 25)), sheet);
        // An oval without an outline, laid over the near shoulder, blends the start of that arm
        // into the sheet.
        Fill(Oval(-width * .7, -330, 31, 33), colour.Mix(colour.Lighter(.2), .5));
    }

    void Face()
    {
        double eye = Dice.Between("eyes", 50, 66);
        if (dark)
        {
            Bead(-70, -440, 26, Hex(0xF0E060), true);
            Bead(54, -440, 22, Hex(0xF0E060), true);
        }
        else if (Dice.Chance("hollow", .5))
        {
            foreach (int side in FarAndNear)
            {
                // The sockets sit around x = -14: side 1 gives 52 and side -1 gives -80. With eye
                // = 60 the near one has a half-width of 49.2 and the far one 42, while both are 63
                // in half-height.
                var socket = Oval(-14 + side * 66, -446, eye * (side > 0 ? .7 : .82), eye * 1.05, side * -8);
                Fill(socket, Hex(0x2A1E3A));
                Glow(-16 + side * 66, -432, eye * .6, Hex(0x7AE0F0).Fade(.7));
                Fill(Oval(-24 + side * 66, -460, 12, 14), SKColors.White);
            }
        }
        else
        {
            Eye(54, -446, eye * .84, Mood, 1, Hex(0x3E9FB8), colour.Darker(.1));
            Eye(-74, -446, eye, Mood, -1, Hex(0x3E9FB8), colour.Darker(.1));
        }
        Mouth(-14, -330, Dice.Between("mouth width", 110, 180), Dice.Between("mouth", 50, 100), Dice.Between("smile", -10, 30),
            Dice.Pick("teeth", "none", "one", "saw", "two"), true, 0, null, 0, Hex(0x5A2A5A));
        foreach (int side in NearAndFar)
            Glow(-14 + side * 128, -366, 36, Hex(0xF08090).Fade(.45));
    }

    void Hands()
    {
        // Three values bring a lantern, a ball on a chain or an axe; the fourth matches no branch
        // and leaves the hands empty.
        int item = Dice.Below("item", 4);
        if (item == 0)
        {
            At(-width * 1.56, -440, 0, 1, 1, () =>
            {
                Line(7, (0, 0), (0, -40));
                Part(Slab(8, (-36, 20), (36, 20), (44, 120), (-44, 120)), new Material(Hex(0xFFD860)), () => Glow(0, 74, 60, SKColors.White));
                Part(Smooth(Sharp(-44, 24), (0, -26), Sharp(44, 24)), Metal(0x7A6A5A));
                Part(Slab(4, (-48, 112), (48, 112), (48, 132), (-48, 132)), Metal(0x7A6A5A));
                Under(() => Glow(0, 74, 200, Hex(0xFFD040).Fade(.7)));
            });
        }
        else if (item == 1)
        {
            // Links alternate between lying flat and standing upright, each 9 further right and 34
            // lower. The last is centred at y = -230, so the ball, whose top is at -226, overlaps
            // it and the chain looks attached.
            for (int i = 0; i < 6; i++)
                Part(Oval(-width * 1.56 + i * 9, -400 + i * 34, i % 2 == 0 ? 20 : 12, i % 2 == 0 ? 12 : 20, 20), Metal(0x9AA4AA), cast: .4);
            Part(Oval(-width * 1.5 + 40, -168, 58), Metal(0x6A747A));
        }
        else if (item == 2)
        {
            At(-width * 1.58, -450, -18, .95, .95, () => Weapons.Axe());
        }
        // Both hands must follow the items and stay near the arm ends at 1.56 widths; moving an
        // arm means moving its hand and the item too.
        Part(Oval(-width * 1.57, -434, 33, 30), sheet);
        Part(Oval(width * 1.57, -476, 33, 30), sheet);
        if (Dice.Chance("hat", .6))
            Hat(6, -612, 250, Dice.Below("hat", 5));
    }
}

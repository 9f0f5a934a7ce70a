/*
 * Paints a library whose bookcases, flying books and toothed book stand around a blackboard and a
 * doorway into further rooms. Room lays wall and boards before Enfilade, whose light spills over
 * the floor, and HotelFloor.Draw follows with Middle and, for a wide picture, Wings. Bindings is
 * the shared stock of colours, which most of the books pick by index, so its length of six is
 * built into several remainders. Bookcase takes a seed, so that its copies differ.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Shelves that lean, books that have left them, a sum that does not add up and a square world.</summary>
sealed class WrongLibrary(Pen pen) : HotelFloor(pen)
{
    static readonly SKColor Violet = Hex(0x4A3484), Slate = Hex(0x26403C), Ocean = Hex(0x4A98D0);
    static readonly SKColor[] Bindings = [Velvet, Sea, Hex(0xD89A32), Hex(0x8A5AC8), Hex(0x4A78B8), Hex(0xD8C8A0)];

    protected override SKColor Light => Hex(0xC8B0FF);

    protected override void Room()
    {
        Wallpaper(WallArea, Violet);
        Boards(Hex(0x6A4660));
        Enfilade(Violet, Hex(0x6A4660), () => BothSides(FarShelves));
        BothSides(() => At(490, Floor + 20, -6, 1, () => Bookcase(1)));
        BothSides(() => Chain(150, -10, 120, Brass, 32));
        At(0, 200, -4, 1, () =>
        {
            Block(-236, -100, 472, 200, LightOak, 12, 5);
            Coffer(-214, -80, 428, 160, Slate);
            Pen.Text("2 + 2 = 5", -14, 28, 84, Linen);
            Pen.Line(Leaf.Light(1.4), 9, (160, 34), (174, 56), (200, 0));
        });
    }

    protected override void Middle()
    {
        Put(-430, 1000, 1, SquareGlobe, 100);
        Put(430, 1000, 1, BitingBook);
        // The height also picks the binding: 400 gives index 4, while 350 and 470 both give 2.
        // Moving a book up or down can therefore recolour it, and a negative y would fall outside
        // the array.
        foreach (var (x, y, turn) in new[] { (-300, 400, -18), (320, 350, 14), (230, 470, -8) }) At(x, y, turn, .9, () => FlyingBook(Bindings[y % 6]));
    }

    protected override void Wings()
    {
        BothSides(() => At(830, Floor + 20, 5, 1, () => Bookcase(2)));
        BothSides(() => At(1170, Floor + 20, -3, 1, () => Bookcase(3)));
        Put(-1100, 1340, 1.6, Pile);
        Put(1080, 1360, 1.6, BitingBook);
        BothSides(() => At(760, 260, 12, 1.3, () => FlyingBook(Velvet)));
    }

    void Bookcase(int seed)
    {
        Block(-150, -860, 300, 860, DarkOak, 8, 5);
        for (int shelf = 0; shelf < 6; shelf++)
        {
            double foot = -24 - shelf * 138;
            Pen.Box(-132, foot - 120, 264, 120, Gloom.Fade(.75));
            for (int i = 0; i < 8; i++)
            {
                // One roll decides everything about a book: below .12 its place stays empty, above
                // .85 it leans, and height and binding follow from it too. A roll of .5 stands
                // upright, 94 high, in Velvet. Nine rows to a seed keep the six shelves of one
                // case clear of the next.
                double luck = Dice.At(seed * 9 + shelf, i);
                double height = 76 + luck * 36;
                if (luck < .12) continue;
                At(-114 + i * 32, foot, luck > .85 ? 10 : 0, 1, () => Spine(height, Bindings[(int)(luck * 60) % 6].Shade(shelf * .16)));
            }
        }
    }

    void FarShelves() => At(400, Floor + 30, -5, 1, () =>
    {
        Pen.Box(-110, -620, 220, 620, Violet.Shade(1.2));
        // Each shelf starts two bindings further on than the one below, so no book has its own
        // colour directly above it.
        for (int shelf = 0; shelf < 5; shelf++)
            for (int i = 0; i < 5; i++) Pen.Box(-96 + i * 40, -120 - shelf * 120, 32, 96, Bindings[(shelf * 2 + i) % 6].Mix(Violet, .4));
    });

    void Spine(double height, SKColor binding)
    {
        Pen.Fill(RoundBox(-14, -height, 28, height, 4), binding);
        Pen.Box(7, -height, 7, height, binding.Shade());
        foreach (double y in (double[])[14 - height, -22]) Pen.Box(-14, y, 28, 5, Brass);
    }

    void FlyingBook(SKColor binding)
    {
        Pen.Glow(0, -10, 130, Light.Fade(.5));
        BothSides(() =>
        {
            Rounded(binding, Sharp(0, 20), (44, -8), Sharp(96, -14), Sharp(90, -30), Sharp(0, 0));
            Rounded(Linen, Sharp(0, 8), (40, -20), Sharp(88, -28), Sharp(70, -66), (28, -48), Sharp(0, -14));
        });
    }

    void SquareGlobe()
    {
        Angular(Oak, (-76, 0), (-16, -40), (-12, -140), (12, -140), (16, -40), (76, 0));
        Rod(Brass, 12, (40, -392), (-90, -350), (-124, -240), (-60, -146), (20, -134));
        At(6, -264, 16, 1, () =>
        {
            // Top and side are edges of the front face moved by (34, -32), so a change to its 142
            // by 142 has to be carried into both.
            Angular(Ocean.Light(1), (-76, -60), (-42, -92), (100, -92), (66, -60));
            Angular(Ocean.Shade(), (66, -60), (100, -92), (100, 50), (66, 82));
            Block(-76, -60, 142, 142, Ocean, 3);
            Pen.Cel(Blob(-28, -14, 34, 28, 2, .3), Leaf, 2.4);
            Pen.Cel(Blob(26, 44, 26, 24, 5, .3), Leaf, 2.4);
        });
    }

    void Pile()
    {
        for (int i = 0; i < 4; i++)
        {
            At(Dice.SwingAt(8, i) * 18, -22 - i * 44, Dice.SwingAt(9, i) * 4, 1, () =>
            {
                // The books are 44 high and centred 44 apart, so the pile ends at 176, and
                // BitingBook rests its lower cover there. Only the first four bindings are used.
                Block(-104, -22, 208, 44, Bindings[i], 9);
                Pen.Box(-80, -12, 180, 23, Linen);
            });
        }
    }

    void BitingBook()
    {
        Pile();
        Angular(Velvet.Shade(1.6), (90, -204), (-90, -204), (-66, -306));
        Block(-104, -208, 208, 30, Leaf.Shade(.5), 9);
        for (int i = 0; i < 4; i++) Angular(Linen, (-96 + i * 34, -208), (-80 + i * 34, -238), (-64 + i * 34, -208));
        // The upper jaw turns about a hinge at (98, -200), and 32 degrees lift its far end by
        // about 109. Its teeth point down and come before the cover, which hides their roots.
        At(98, -200, 32, 1, () =>
        {
            for (int i = 0; i < 4; i++) Angular(Linen, (-198 + i * 34, -2), (-182 + i * 34, 30), (-166 + i * 34, -2));
            GoggleEyes(-110, -44, 20, -1);
            Block(-206, -30, 208, 30, Leaf.Shade(.5), 9);
        });
    }
}

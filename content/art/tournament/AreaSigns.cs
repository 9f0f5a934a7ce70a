/*
 * Paints the round badge of one area: a brass ring, a disc in a darker tone of that area's colour
 * from LiftCabin.Bands, and a keepsake on top. Draw moves the origin to the middle of the square
 * picture, so the keepsake methods place their shapes around (0, 0) and share no state. What is
 * painted later covers what came before, so the order of calls in a method decides what lies in
 * front.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The signs of the ten raids: a keepsake of the area, on the colour that it has on the lift's dial.</summary>
sealed class AreaSigns(Pen pen) : SetPiece(pen)
{
    public const int Size = 150;

    static readonly SKColor Icing = Hex(0xF8A8C8), Cardboard = Hex(0xC89A5E), Ice = Hex(0xE4F8FF);

    /// <param name="area">From 1.</param>
    public void Draw(int area) => At(Size / 2.0, Size / 2.0, () =>
    {
        // The order must match LiftCabin.Bands, because area - 1 indexes both: area 1 shows the
        // "3" on the first colour, area 10 the "4" on the last. Other numbers throw an index
        // error. HotelParts takes its number of signs from Bands, so a band added there needs a
        // keepsake here.
        Action[] keepsakes = [() => Number("3"), BrokenHeart, Cake, Coins, Bell, Book, Glove, Castle, Snowflake, () => Number("4")];
        Ball(0, 0, 69, Brass, 4.5);
        Ball(0, 0, 57, Hex(LiftCabin.Bands[area - 1]).Shade(.9), 3);
        keepsakes[area - 1]();
    });

    void Number(string served) => At(0, 0, -10, 1, () =>
    {
        Angular(Linen, (-32, -44), (32, -44), (32, 44), (16, 34), (0, 44), (-16, 34), (-32, 44));
        Pen.Text(served, 0, 20, 68, Velvet);
    });

    void BrokenHeart()
    {
        Pen.Cel(HeartOutline(0, -2, 48), Icing, 4.5);
        Mark(Ink, 5, Sharp(0, -24), Sharp(-10, -6), Sharp(9, 8), Sharp(-5, 24), Sharp(0, 44));
    }

    void Cake()
    {
        // The upper tier is 28 narrower and starts 14 further in, which keeps it centred: x runs
        // from -42 to 42, then from -28 to 28.
        for (int tier = 0; tier < 2; tier++)
        {
            Block(-42 + tier * 14, 6 - tier * 32, 84 - tier * 28, 34, Linen);
            Block(-45 + tier * 14, 2 - tier * 32, 90 - tier * 28, 15, Icing, 7, 3);
        }
        Ball(0, -41, 11, Velvet, 3);
    }

    void Coins()
    {
        CoinStack(-17, 22, 26, 7);
        CoinStack(19, 32, 26, 4);
    }

    void Bell()
    {
        Ball(0, -34, 9, Steel, 3);
        Rounded(Gold, Sharp(-40, 20), (-30, -14), (0, -28), (30, -14), Sharp(40, 20));
        Block(-46, 18, 92, 16, Iron);
    }

    void Book()
    {
        Block(-48, -24, 96, 60, Velvet);
        BothSides(() =>
        {
            Rounded(Linen, Sharp(0, -22), (20, -34), Sharp(42, -30), Sharp(42, 24), (20, 20), Sharp(0, 30));
            for (int i = 0; i < 3; i++) Mark(Iron, 3, (9, -13 + i * 12), (33, -18 + i * 12));
        });
    }

    void Glove() => At(0, 0, 20, 1, () =>
    {
        Block(-22, 18, 44, 28, Linen);
        Rounded(Velvet.Light(.6), Sharp(-24, 22), (-34, -14), (-16, -46), (22, -44), (36, -10), Sharp(24, 22));
        Disc(-28, 0, 13, 20, Velvet.Light(.6));
    });

    void Castle()
    {
        Block(-24, -6, 48, 42, Cardboard, 2);
        BothSides(() =>
        {
            Block(16, -16, 24, 52, Cardboard.Light(.6), 2);
            Angular(Velvet, (11, -16), (28, -46), (45, -16));
        });
        Pen.Fill(Archway(0, 12, 18, 36), Ink);
    }

    void Snowflake()
    {
        for (int i = 0; i < 6; i++)
        {
            At(0, 0, i * 60, 1, () =>
            {
                Mark(Ice, 8, (0, 0), (0, -46));
                Mark(Ice, 6, (-13, -40), Sharp(0, -26), (13, -40));
            });
        }
    }
}

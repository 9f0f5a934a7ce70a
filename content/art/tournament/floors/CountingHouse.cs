/*
 * Paints a bank vault full of gold. Room covers the wall with rows of small safe doors and puts
 * the great round door in front of them. Middle and Wings set hoards, sacks and stacks of coins on
 * the floor, along with the mat and its key. Paint order does the burying and hiding: what lies
 * underneath is drawn earlier.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A vault with every lock there is. Its key lies under the mat.</summary>
sealed class CountingHouse(Pen pen) : HotelFloor(pen)
{
    static readonly SKColor Marble = Hex(0x2E6A4E), Door = Hex(0x8A9AA8), Sacking = Hex(0xC8A468);

    protected override SKColor Light => Hex(0xFFE07A);

    protected override void Room()
    {
        Pen.GradientDown(RoundBox(-Reach, 0, 2 * Reach, Floor, 0), Marble.Shade(1.4), Marble);
        for (int row = 0; row < 7; row++)
        {
            // Cells are 130 by 114 and the doors 16 smaller each way, which leaves the gaps. The
            // loop stops only when a cell would start at Reach or beyond, so no strip stays bare
            // at the right.
            for (double x = -1300; x < Reach; x += 130)
            {
                Coffer(x + 8, 16 + row * 114, 114, 98, Marble.Light(row * .1));
                Pen.Dot(x + 65, 68 + row * 114, 9, 9, Brass.Shade(1 - row * .14));
            }
        }
        Tiles(Marble, Linen.Shade(.5), 170);
        At(0, 440, Vault);
    }

    protected override void Middle()
    {
        Put(-470, 930, 1, Hoard, 220);
        Put(480, 900, .9, Sack);
        CoinStack(390, 930, 36, 22);
        Put(420, 1020, 1, Mat, 10);
    }

    protected override void Wings()
    {
        Pair(900, 920, 1.6, Hoard, 220);
        Put(-1120, 1340, 1.6, Sack);
        CoinStack(1160, 1340, 56, 24);
        CoinStack(1030, 1370, 56, 13);
        // The mouse sits on the stack of 13 coins drawn just before; if that stack changes its
        // place or height, move the mouse too.
        At(1030, 1112, 0, 1.5, Mouse);
        BothSides(() => WallLamp(780, 260, Light));
    }

    void Vault()
    {
        Pen.Glow(0, 0, 620, Light.Fade(.7));
        Ball(0, 0, 390, Iron, 6);
        Pen.Stroke(Oval(0, 0, 346, 346), 12, Light);
        Ball(0, 0, 336, Door, 5);
        for (int i = 0; i < 12; i++) At(0, 0, i * 30 + 15, 1, () => Block(270, -20, 108, 40, Brass, 10));
        Ball(0, 0, 236, Door.Shade(.5));
        // The rivets fill the ring between the inner plate, which ends at 236, and the bolts,
        // which start at 270: a radius of 7 around 254 takes up 247 to 261.
        for (int i = 0; i < 24; i++) At(0, 0, i * 15, 1, () => Ball(254, 0, 7, Steel, 2));
        for (int i = 0; i < 6; i++) At(0, -30, i * 60 - 90, 1, () => Pen.Cel(Tube((0, 0, 12), (170, 0, 12), (204, 0, 22)), Brass, 4));
        Pen.Cord(Oval(0, -30, 140, 140).Path, 34, 24, Brass);
        Ball(0, -30, 48, Brass);
    }

    void Hoard()
    {
        var heap = Smooth(Sharp(-210, 0), (-120, -110), (-40, -270), (20, -280), (110, -130), Sharp(210, 0), (0, 20));
        Pen.Cel(heap, DarkGold, 5);
        Rod(Steel, 14, (20, -200), (70, -340));
        Rod(Velvet, 12, (36, -334), (96, -312));
        for (int row = 0; row < 10; row++)
        {
            // Row n holds n + 1 coins, 42 apart. Dividing by 2.0 keeps the half steps that centre
            // a row: row 1 has its coins at -29 and 13 before the random shift. The dice get row +
            // 20 for the turn, so that it doesn't repeat the shift's values.
            for (int i = 0; i <= row; i++)
                At((i - row / 2.0) * 42 - 8 + Dice.SwingAt(row, i) * 9, -268 + row * 30, Dice.SwingAt(row + 20, i) * 34, 1, () => Coin(0, 0, 29));
        }
        Pen.Thing(Things.Gem, -40, -110, 62, -14);
        Pen.Spark(-30, -240, 30, Glare);
        Pen.Spark(80, -90, 20, Glare);
    }

    void Sack()
    {
        Rounded(Sacking, Sharp(-30, -220), Sharp(-66, -290), (0, -276), Sharp(66, -290), Sharp(30, -220), (112, -120), (100, -10), (-100, -10), (-112, -120));
        Block(-42, -232, 84, 20, Velvet, 9);
        Ball(0, -104, 46, Gold);
        Pen.Thing(Things.Crown, 0, -106, 56);
    }

    void Mat()
    {
        // The key goes first, so that the mat covers the end of its shaft and leaves the ring
        // showing.
        Rod(Gold, 12, (-96, 22), (0, -4));
        Pen.Cord(Oval(-116, 28, 26, 16).Path, 19, 11, Gold);
        Angular(Sacking.Shade(.5), (-70, -36), (100, -36), (130, 30), (-56, 30, 0), (-66, -6));
        Pen.Stroke(Polygon(1, 1, (-48, -24), (90, -24), (108, 18), (-38, 18)), 4, Velvet);
    }
}

/*
 * Draws a well with a bucket, heaps of coins and an imp at the crank. The order of the calls makes
 * the depth: the opening and its glow first, then posts, rope and bucket, and the round wall in
 * front of them.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A well from which gold is drawn, and the imp who sees to it that some of it arrives.</summary>
sealed class GoldPit(Pen pen, int level) : Lair(pen, level)
{
    public override void Draw()
    {
        Shadow(0, 140);
        Coins(-84, -8, Grown(30, 90));
        if (Level >= 6) Coins(84, -14, Grown(20, 84));
        Cel(Oval(0, -48, 74, 18), Obsidian.Light());
        Pen.Dot(0, -48, 60, 11, Gold.Light());
        Pen.Shaft(0, -44, -2.1, -1.04, 190, Gold, .9, 110);
        // The feet end at y = -40, below the wall's top, and are covered once the masonry is
        // painted.
        foreach (int side in Sides) Pole(13, Timber, (side * 64, -40), (side * 60, -168));
        Pole(17, FreshWood, (-72, -154), (74, -154));
        Rope((0, -150), (0, -112));
        Coins(0, -98, 27);
        // Follows its coins, so that only those above the rim at y = -98 stay in view.
        Cel(Cut((-27, -98), (27, -98), (20, -62), (-20, -62)), Copper);
        Masonry(Towers.Cylinder(74, 74, 46, 3, flatness: .16), Obsidian.Light(), 2, 5);
        Pen.Cord(10, 5, Steel, (74, -154), Sharp(92, -154), Sharp(94, -76), (108, -76));
        (Manikin.Imp with { Front = (-22, -80), Back = (26, -30) }).Draw(Pen, 126, 10, 1.02);
        if (Level >= 10) Pen.Thing(Things.Chest, -112, -14, 70, -6);
        for (int i = 0; i < Count(2, 7); i++) Pen.Spark(Dice.SwingAt(4, i) * 130, -50 - Dice.At(6, i) * 90, 9, Linen);
    }
}

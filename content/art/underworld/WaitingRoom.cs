/*
 * Draws a waiting room whose bench grows to the left with the level, while the counter stays put
 * on the right. Draw sets the order: counter, bench, sitters, then the plant and the piper once
 * their levels are reached. Counter and Bagpipes are handed over as callbacks and use coordinates
 * of their own, whereas Patient and Plant take an x in the room.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The cruellest room of all: number 3 is being served, the counter is shut, and somebody is practising the bagpipes.</summary>
sealed class WaitingRoom(Pen pen, int level) : Lair(pen, level)
{
    const int PiperFrom = 6, PlantFrom = 3, WebFrom = 9;

    public override void Draw()
    {
        // Every seat gets a sitter from the four in Patient's queue, so there must never be more
        // than four.
        int seats = Count(1, 4);
        Shadow(0, 300);
        Pen.At(214, 0, Counter);
        // The right end stays at 74 and the left moves 84 for each seat: -18 for one, -270 for
        // four.
        Block(66 - seats * 84, -112, 74, -72, Sea);
        for (int i = 0; i <= seats; i++) Pole(10, Iron, (64 - i * 82, 4), (64 - i * 82, -80));
        Block(60 - seats * 84, -42, 80, -24, Sea.Light(.4));
        for (int i = 0; i < seats; i++) Patient(26 - i * 82, i);
        if (Level >= PlantFrom) Plant(26 - seats * 84);
        if (Level >= PiperFrom) (Manikin.Imp with { IsAsleep = true, Front = (-20, -30) }).Draw(Pen, 122, 20, 1.1, holding: Bagpipes);
    }

    void Counter()
    {
        Pen.Planks(Face(-92, -190, 92, 0, 3), Wood.Light(.5), 7);
        Block(-66, -166, 66, -76, Steel.Shade(.4));
        for (int y = -152; y < -80; y += 13) Pen.Line(Iron, 2.6, (-62, y), (0, y), (62, y));
        Pen.Thing(Things.Forbidden, 0, -122, 54);
        Block(-102, -78, 102, -62, FreshWood);
        Block(-68, -268, 68, -196, Hollow, 10);
        Pen.Glow(0, -232, 110, Scarlet.Fade(.6));
        Pen.Text("0003", 0, -215, 46, Lava.Light());
        // Whatever is added below this line appears only from WebFrom on.
        if (Level < WebFrom) return;
        for (int turn = 0; turn <= 90; turn += 30) Pen.Line(Linen, 1.8, (66, -166), (66 - Figure.Cos(turn) * 50, -166 + Figure.Sin(turn) * 50));
        // Factor .62 pulls the middle of each thread towards the corner; a true arc would need
        // about .71.
        foreach (int r in (ReadOnlySpan<int>)[22, 40]) Pen.Line(Linen, 1.8, (66 - r, -166), (66 - r * .62, -166 + r * .62), (66, -166 + r));
    }

    void Patient(double x, int number)
    {
        Manikin[] queue =
        [
            Manikin.Soldier with { IsShouting = true, Front = (-20, -62), Back = (19, -62) },
                Manikin.Skeleton with { Hat = Headgear.Kettle, Front = (-24, -56) },
            Manikin.Mage with { IsAsleep = true }, Manikin.Skeleton with { Hat = Headgear.Hood, Coat = Leaf },
        ];
        queue[number].Draw(Pen, x, -8, 1.45, true);
        // Only the second sitter holds up a ticket, so it takes two seats to see it.
        if (number != 1) return;
        Block(x + 14, -178, x + 84, -144, Linen);
        Pen.Line(Bone, 5, (x + 36, -92), (x + 42, -144));
        Pen.Text("9817", x + 49, -152, 25, Ink);
    }

    void Plant(double x)
    {
        Pen.Cord(9, 4, Wood.Light(), (x, -36), (x + 4, -110), (x - 14, -136), (x - 26, -112));
        Cel(Oval(x - 27, -96, 9, 19), Straw.Shade(.4), 3);
        // The pot follows the stem to cover its root.
        Cel(Cut((x - 24, -40), (x + 24, -40), (x + 17, 4), (x - 17, 4)), Copper);
    }

    void Bagpipes()
    {
        // The pipes fan out from one point, which the bag then covers.
        for (int i = 0; i < 3; i++) Pen.Cord(8, 4, Bone, (-16, -34), (-52 + i * 13, -66 - i * 9));
        Cel(Oval(-16, -30, 20, 15), Leaf.Shade(.4), 3);
        Pen.Thing(Things.Note, -54, -112, 30, -20);
    }
}

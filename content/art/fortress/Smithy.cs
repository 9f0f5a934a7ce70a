/*
 * Paints the forge for one level: a brick house with a fire in its mouth and a huge anvil on top,
 * the smith and a barrel beside it. Draw scales the house as a whole through Pen.Sized, then adds
 * the two figures in front at their own scale. Parts are painted from back to front, so sword and
 * bellows must come before the wall that covers their inner ends.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A forge under the weight of its own sign, an anvil as large as a roof.</summary>
sealed class Smithy(Pen pen, int level) : Site(pen, level)
{
    const int BellowsFrom = 5, SwordFrom = 10, GildedFrom = 16;

    static readonly SKColor Firebrick = Hex(0xB8684A);

    public override void Draw()
    {
        Shadow(0, Grown(120, 180));
        Pen.Sized(0, 0, Grown(.66, 1), () =>
        {
            Pen.Chimney(84, -100, 44, 166, Firebrick, smoking: false);
            if (Level >= SwordFrom) Pen.Thing(Things.Sword, 4, -248, 130, 150);
            if (Level >= BellowsFrom) Bellows();
            Masonry(Face(-104, -112, 104, 0, -8), Firebrick, 6, 8);
            Furnace();
            Anvil();
        });
        var smith = Manikin.Labourer with { Coat = Wood, Hat = Headgear.None, Beard = Iron, Front = (-24, -62) };
        // Smith and barrel stand outside the scaled group, so their places use Grown too and move
        // outwards with the house.
        smith.Draw(Pen, Grown(-96, -136), 18, .84, true, () => Pen.Thing(Things.Hammer, -28, -80, 52));
        Pen.Barrel(Grown(92, 118), 18, .7);
    }

    void Anvil()
    {
        var anvil = Smooth(Sharp(-112, -104), Sharp(-104, -124), (-56, -142), (-62, -168), (-130, -188), Sharp(-196, -226), Sharp(-84, -226), Sharp(-84, -236),
            Sharp(140, -236), Sharp(140, -198), (76, -176), (62, -146), Sharp(106, -124), Sharp(114, -104));
        // The anvil's foot at -104 reaches 8 below the wall's top at -112, which closes the joint.
        Cel(anvil, Iron.Light(.55), 5.5, 14);
        Pen.Fill(Brush(9, (-74, -226), (20, -227), (126, -226)), Steel.Light());
        if (Level >= GildedFrom) Pole(10, Gold, (-106, -112), (108, -112));
        Window(4, -160, 30, 34, Ember);
    }

    void Furnace()
    {
        Cel(Arch(0, 2, 62, 96), Sandstone);
        var mouth = Arch(0, 2, 48, 82);
        Pen.Ink(mouth, 3);
        Pen.Unlit(() => Pen.GradientDown(mouth, Hollow, Brick, Ember));
        for (int i = -1; i <= 1; i++) Pen.Flame(i * 24, -4, i == 0 ? 1.4 : .95);
        // The fire's glow reaches further at night, 190 instead of 110.
        Pen.Glow(0, -20, Pen.Light.IsNight ? 190 : 110, Ember.Fade(.45));
    }

    void Bellows()
    {
        Cel(Smooth(Sharp(96, -50), Sharp(164, -98), (182, -60), Sharp(166, -24)), Copper.Light(.4));
        foreach (int y in (ReadOnlySpan<int>)[-76, -58, -42]) Pen.Line(Wood, 3, (112, -52), (172, y));
        // The two handles start 10 apart at the wall and end 106 apart, which opens the bellows
        // like a wedge.
        Pole(11, FreshWood, (96, -54), (198, -120));
        Pole(11, FreshWood, (96, -44), (196, -14));
    }
}

/*
 * Paints a small scene around the origin from back to front, each later shape covering part of the
 * earlier ones. Draw holds the whole order; DrawSword and DrawSleeper use coordinates of their
 * own, which At moves and turns into place.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What an account is: a drawer of the registry, with a hero tucked up in it and his mushrooms beside it. It stands on the origin.</summary>
sealed class HeroDrawer(Pen pen) : Scenery(pen)
{
    static readonly SKColor Skin = Hex(0xF0B48C), Quilt = Hex(0x3F7FC8), Oak = Hex(0xC08A50);

    public void Draw()
    {
        Shine(0, -170, 280, Lamplight, .5);
        Shadow(0, 0, 150);
        Block(0, -80, 310, 90, Oak.Shade(1.4));
        At(126, -130, 1, 14, DrawSword);
        Solid(Slab(0, 0, 170, 130, 44).Moved(-74, -126, -10), Snow);
        At(-70, -206, 1, -14, DrawSleeper);
        // Comes after the sleeper, whose lower parts it covers, but before the hands, which rest
        // on it, and the drawer's front, which hides its lower edge.
        Solid(Smooth(Sharp(-150, -100), (-120, -156), (-20, -164), (60, -196), (130, -170), Sharp(156, -100)), Quilt, () =>
        {
            for (int star = 0; star < 6; star++) Fill(Burst(star * 46 - 104, -134 - star % 2 * 24, 13, 5, .5), Gold);
        });
        foreach (int x in (int[])[-112, -20]) Ball(x, -158, 17, 13, Skin);
        Block(0, 0, 340, 116, Oak, 10);
        Pen.Stroke(Slab(0, -14, 306, 88), 4, Oak.Shade(1.2));
        Pen.Thing(Things.Lock, 0, -58, 88);
        Snore(16, -262, 36);
        // A larger mushroom gets a smaller y, so that its size does not push its foot down: 84
        // gives -11.8, 70 gives -5.5.
        foreach (var (x, size, turn) in new[] { (-150, 84, -10), (160, 104, 8), (100, 70, -6) }) Pen.Thing(Things.Mushroom, x, 26 - size * .45, size, turn);
    }

    void DrawSword()
    {
        // The hilt is up: y grows downwards, and the pommel lies at -168.
        Block(0, 0, 26, 110, Steel);
        Block(0, -112, 16, 50, Wood);
        Block(0, -104, 80, 16, Gold);
        Ball(0, -168, 13, Gold);
    }

    void DrawSleeper()
    {
        Limb(Crimson, (0, -74, 10), (-16, -108, 18), (-60, -104, 14), (-78, -74, 3));
        Ball(0, 0, 56, 54, Skin);
        Twice(() => Pen.Dot(-34, 18, 12, 8, Crimson.Fade(.35)));
        Twice(() => Trace(Ink, 4, (-36, -2), (-24, 6), (-12, -2)));
        Ball(0, 14, 11, 9, Skin.Shade(.4));
        Trace(Ink, 4, (-14, 30), (0, 37), (14, 30));
        Solid(Arch(0, -22, 118, 58), Steel);
        Block(0, -16, 128, 15, Gold);
    }
}

/*
 * Composes a goblin at his sweeping on a square sheet. Draw has a private instance put its parts
 * into a new Figure, paints glow, floor and shadow straight on the pen, and lays the figure over
 * them last. Inside the figure y = 0 is the floor and up is negative. What is added later covers
 * what came before, so the order of calls in DrawAll is the order of depth.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The owner of the traveling dungeon after closing time: a goblin in a tailcoat who sweeps his staff into a heap.</summary>
sealed class SweepingShowman(Figure figure) : Scenery(figure)
{
    public static readonly SKSizeI Size = new(900, 900);

    static readonly SKColor Skin = Hex(0x8EB852), Trousers = Hex(0x3A3458), Silk = Hex(0x40305A), Straw = Hex(0xE8C060), Dust = Hex(0xB8A8A8);

    public static void Draw(Pen pen)
    {
        var figure = new Figure(new Dice(3));
        new SweepingShowman(figure).DrawAll();
        pen.Glow(450, 470, 440, Lamplight.Fade(.45));
        pen.Cel(Oval(450, 810, 430, 66), Hex(0xC09A68), 6, 10);
        pen.GroundShadow(450, 812, 370, 36, .7);
        // The figure's origin lands on the floor line at y = 810. The heap's right end at x = 570
        // comes to 290 + 570 = 860, still inside the 900 of the sheet.
        pen.Figure(figure, 290, 810, 1);
    }

    void DrawAll()
    {
        DrawHeap();
        Pen.Part(Smooth((-70, -300), (-130, -200), Sharp(-190, -70), (-90, -130), (0, -200)), Crimson.Darker(.25));
        // Hips sit at x * .7, so the legs spread from -35 and 31 to feet at -50 and 44. The shoes
        // are both shifted by +24 and point the same way, which a mirrored pair would not.
        foreach (int x in (int[])[-50, 44])
        {
            Pen.Part(Tube((x * .7, -180, 36), (x, -100, 24), (x, -30, 22)), Trousers);
            Pen.Part(Blob(x + 24, -18, 56, 24, Seed), Material.Shiny(Silk));
        }
        // This arm comes before coat and broom and the other one after them, so the broom passes
        // between the two.
        Pen.Part(Tube((70, -370, 30), (140, -310, 26), (150, -250, 22)), Crimson);
        DrawCoat();
        At(10, -470, 1, 7, DrawHead);
        DrawBroom();
        Pen.Part(Tube((-84, -364, 32), (-70, -270, 28), (70, -330, 22)), Crimson);
        // The gloves follow the shaft from (74, -390) to (196, -110): at x = 96 it is at about
        // -340, at x = 142 about -234. Move them together with DrawBroom.
        foreach (var (x, y) in new[] { (96, -338), (142, -236) }) Pen.Part(Blob(x, y, 31, 28, Seed), Snow);
    }

    void DrawCoat()
    {
        Pen.Part(Blob(0, -280, 116, 132, Seed), Crimson, () =>
        {
            Fill(Oval(20, -270, 56, 140), Gold);
            for (int y = -290; y < -160; y += 44) Dot(26, y, 8, Silk);
        });
        Pen.Part(Blob(-88, -384, 42, 18, Seed), Material.Metal(Gold));
    }

    void DrawHead()
    {
        Twice(() => Pen.Part(Smooth((-80, -30), Sharp(-210, -6), (-150, 34), (-80, 40)), Skin, () => Mark(Tongue, 16, (-176, 2), (-130, 10), (-96, 8))));
        Pen.Part(Blob(0, 0, 108, 94, Seed), Skin);
        Eyes(14, -16, 28, Skin, .45, -12, (.7, .5), 1.4);
        Trace(Ink, 6, (-14, 70), (18, 60), (48, 70));
        // Mirrored about x = 20 and not 0, because the face is turned: the tip at -72 returns at
        // 112.
        Twice(() => Pen.Part(Tube((14, 42, 11), (-36, 48, 13), (-76, 36, 7), (-72, 12, 2)), Silk), 20);
        Pen.Part(Blob(30, 20, 36, 24, Seed), Material.Shiny(Skin.Mix(Crimson, .2)));
        At(-6, -72, 1, -14, () =>
        {
            Pen.Part(Poly((-88, -170, 0, 12), (88, -176, 0, 12), (70, 0), (-70, 0)), Material.Shiny(Silk), () => Fill(RoundBox(-90, -54, 180, 40, 0), Gold));
            Pen.Part(Blob(0, 0, 128, 19, Seed), Material.Shiny(Silk));
        });
    }

    void DrawBroom()
    {
        Pen.Part(Tube((74, -390, 10), (196, -110, 10)), Timber);
        // The turn of -22 nearly continues the slant of the shaft, whose end lies at this origin.
        At(196, -116, 1, -22, () =>
        {
            Pen.Part(Poly((-26, 0), (26, 0), (74, 116), (-58, 100)), Straw, () =>
            {
                for (int straw = -2; straw <= 2; straw++) Trace(Timber, 4, (straw * 8, 20), (straw * 24 + 6, 112));
            });
            Pen.Part(RoundBox(-32, -4, 64, 22, 8), Crimson);
        });
    }

    void DrawHeap()
    {
        // The pole's foot is at -150, just below the heap's outline there, so the heap must be
        // painted after it.
        Pen.Part(Tube((470, -150, 8), (500, -390, 6)), Timber);
        Pen.Part(Smooth(Sharp(498, -386), (540, -396), Sharp(590, -366), (570, -300), Sharp(490, -310)), Snow);
        Pen.Part(Smooth(Sharp(260, 0), (310, -110), (410, -200), (510, -130), Sharp(570, 0), (410, 14)), Dust);
        Bone((330, -90), (284, -186), 20);
        Bone((470, -70), (566, -110), 18);
        Skull(400, -206, 1.15, -14, -8);
        Pen.Part(Arch(346, -14, 120, 84), Material.Metal(Steel), () => Lurker(346, -40, .8, Lamplight));
        Skull(488, -44, .9, 24, -8);
        foreach (var (x, y) in new[] { (330, -290), (392, -316), (450, -288) }) Pen.Part(Burst(x, y, 22, 5, .5), Gold, ink: 3);
    }
}

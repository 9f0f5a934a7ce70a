/*
 * Registers small white specks and two larger pictures of light rays. Specks go through Speck,
 * which puts the origin in the middle of a 128 square, whereas the rays are added directly and
 * count from the upper left corner. Several specks first lay a soft glow and then a solid core
 * over it.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What drifts and gleams in the rooms of the legendary dungeon. White, because it is coloured when it is shown.</summary>
[Draws("legendaryeffect")]
sealed class EffectPictures : ListedPainter
{
    const int Side = 128, Middle = Side / 2, RayLength = 1024, RaysSide = 512;

    static readonly SKColor White = SKColors.White;

    public EffectPictures()
    {
        Speck("snow", DrawFlake);
        Speck("glow", pen => Soft(pen, Middle, 1));
        Speck("bulb", pen => Shining(pen, Oval(0, 0, 13, 17)));
        Speck("ember", pen => Shining(pen, Blob(0, 0, 10, 16, 3, .3)));
        Speck("sparkle", pen => Shining(pen, Smooth(Sharp(0, -60), (8, -8), Sharp(60, 0), (8, 8), Sharp(0, 60), (-8, 8), Sharp(-60, 0), (-8, -8))));
        Speck("crumb", pen => pen.Cel(Blob(0, 0, 44, 36, 5, .3), White, 7));
        Speck("rain", pen => pen.Fill(Strip(1, 6, (0, -60), (0, 60)), White.Fade(.8)));
        Speck("mist", pen => pen.Blur(Puff(0, 0, 40, 22, 4), White.Fade(.8), 8));
        Speck("flare", DrawFlare);
        // The beam widens from 20 at the top to 120 at the bottom and is clear at both ends, so
        // neither end shows a hard edge. Without Centred, x = Middle is what centres it.
        Add("ray", new(Side, RayLength), pen => pen.GradientDown(Strip(20, Side - 8, (Middle, 0), (Middle, RayLength)), White.Fade(0), White.Fade(.7), White.Fade(.35), White.Fade(0)));
        Add("rays", new(RaysSide, RaysSide), pen => Festivity.DrawRays(pen, RaysSide / 2, White, .8));
    }

    void Speck(string name, Action<Pen> draw) => Add(name, new(Side, Side), Stagecraft.Centred(draw));

    static void Soft(Pen pen, double radius, double strength) => pen.Glow(0, 0, radius, White.Fade(strength), blend: SKBlendMode.SrcOver);

    static void Shining(Pen pen, Shape core)
    {
        Soft(pen, Middle, .6);
        pen.Fill(core, White);
    }

    static void DrawFlake(Pen pen)
    {
        Soft(pen, Middle, .4);
        // Six arms, each turned 60 degrees further, close the circle. One arm is drawn pointing
        // up, with a V at its outer part opening away from the middle.
        for (int arm = 0; arm < 6; arm++)
        {
            pen.At(0, 0, arm * 60, 1, 1, () =>
            {
                pen.Stroke(Curve(false, (0, 0), (0, -52)), 8, White);
                pen.Stroke(Curve(false, (-15, -44), Sharp(0, -29), (15, -44)), 7, White);
            });
        }
    }

    static void DrawFlare(Pen pen)
    {
        Soft(pen, Middle, .5);
        pen.Dot(0, 0, 50, 50, White.Fade(.2));
        pen.Stroke(Oval(0, 0, 50, 50), 3, White.Fade(.35));
    }
}

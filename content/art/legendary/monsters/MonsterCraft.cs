using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The feet and teeth of the legendary dungeon's own monsters.</summary>
abstract class MonsterCraft(Pen pen) : Stagecraft(pen)
{
    protected void Claw(double x, double y, SKColor colour)
    {
        Part(Tube((x, y - 130, 44), (x, y - 40, 40)), colour);
        Part(Disc(x - 14, y - 30, 70, 34), colour);
        for (int toe = 0; toe < 3; toe++) Bit(Poly((x - 70 + toe * 36, y - 28), (x - 42 + toe * 36, y - 24), (x - 74 + toe * 36, y + 6)), Bone);
    }

    /// <param name="length">Below 0 they point up.</param>
    protected void Fangs(double left, double right, double y, double length)
    {
        int count = (int)((right - left) / 44);
        double step = (right - left) / count;
        for (int i = 0; i < count; i++) Bit(Poly((left + i * step, y), (left + (i + 1) * step, y), (left + (i + .5) * step, y + length * (i % 2 == 0 ? 1 : .7))), White);
    }

    /// <summary>A grin full of fangs, placed by the middle of its upper lip.</summary>
    protected void Maw(double x, double y, double half, double depth)
    {
        Mouth(Smooth(Sharp(x - half, y - 10), (x, y + 6), Sharp(x + half, y - 10), (x + half * .6, y + depth * .9), (x - half * .6, y + depth * .9)));
        Fangs(x - half * .9, x + half * .9, y - 2, depth * .5);
    }
}

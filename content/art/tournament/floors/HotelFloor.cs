using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// One floor of the hotel that goes downwards. x = 0 is the middle. The lift shows 560 to either side, and its monster covers 280 of them
/// from y = 400 to 1020: the landmark is high up, and the jokes stand around x = 420.
/// </summary>
abstract class HotelFloor(Pen pen) : SetPiece(pen)
{
    protected const double Floor = 820, Horizon = 520;

    protected static readonly SKColor Bone = Hex(0xEFE4C8);

    /// <summary>How far the picture reaches to either side.</summary>
    protected double Reach { get; private set; }

    protected double Bottom { get; private set; }

    protected SKRect WallArea => new((float)-Reach, 0, (float)Reach, (float)Floor);

    /// <summary>The light that falls where the monster stands.</summary>
    protected abstract SKColor Light { get; }

    public void Draw(float reach, float height)
    {
        Reach = reach;
        Bottom = height;
        Room();
        Pen.Glow(0, 1010, 520, Light.Fade(.34), .36);
        Middle();
        if (reach > 600) Wings();
        DarkCorners(new SKRect(-reach, 0, reach, height), .56);
    }

    /// <summary>Walls, floor and the landmark.</summary>
    protected abstract void Room();

    /// <summary>What stands beside the monster.</summary>
    protected abstract void Middle();

    /// <summary>What only the fight shows.</summary>
    protected abstract void Wings();

    /// <summary>The two colours are drawn toward each other, so that the floor stays quieter than whoever stands on it.</summary>
    protected void Tiles(SKColor first, SKColor second, double tile = 130) =>
        Chequers(Reach, Horizon, Floor, Bottom, tile, first.Mix(second, .4), second.Mix(first, .1));

    protected void Boards(SKColor wood)
    {
        double spread = (Bottom - Horizon) / (Floor - Horizon);
        Pen.GradientDown(RoundBox(-Reach, Floor, 2 * Reach, Bottom - Floor, 0), wood.Shade(.8), wood, wood.Shade(.4));
        for (int i = -18; i <= 18; i++)
        {
            double joint = 1 + Dice.At(i) * (spread - 1);
            double y = Horizon + (Floor - Horizon) * joint;
            Mark(Ink.Fade(.5), 4, (i * 74, Floor), (i * 74 * spread, Bottom));
            Mark(Ink.Fade(.4), 3, (i * 74 * joint, y), ((i + 1) * 74 * joint, y));
        }
    }

    protected void Bricks(SKColor colour)
    {
        Pen.GradientDown(RoundBox(-Reach, 0, 2 * Reach, Floor, 0), colour.Shade(1.2), colour.Shade(.3));
        for (int row = 0; row < 16; row++)
        {
            for (int i = -11; i <= 11; i++)
            {
                if (Dice.Noise(row / 2 + 3, i * .7 + 20) < -.25) continue;
                Pen.Fill(RoundBox(i * 120 + row % 2 * 60, row * 51 + 4, 112, 44, 9), colour.Light(Dice.At(row, i)).Fade(.25 + row * .025));
            }
        }
        Block(-Reach - 20, Floor - 30, 2 * Reach + 40, 32, colour.Shade(1));
    }

    /// <summary>A doorway into room after room, each smaller and hazier. The furniture is drawn at the size of the first.</summary>
    protected void Enfilade(SKColor wall, SKColor ground, Action furniture)
    {
        var doorway = Archway(0, 120, 820, Floor);
        Pen.Clip(doorway, () =>
        {
            Pen.Box(-420, 0, 840, Floor, Light);
            Pen.GradientDown(RoundBox(-420, Horizon, 840, Floor - Horizon, 0), Light, ground);
            foreach (double size in (double[])[.2, .29, .41, .57, .78])
            {
                At(0, Horizon * (1 - size), 0, size, () =>
                {
                    Pen.Fill(RoundBox(-2200, -2000, 4400, 2000 + Floor, 0) - doorway, wall.Mix(Light, 1 - size));
                    Pen.Fill(Archway(0, 90, 880, Floor) - doorway, wall.Shade(1.4).Mix(Light, .9 - size));
                    furniture();
                });
                Pen.Box(-420, 0, 840, Floor, Light.Fade(.16));
            }
        });
        var spill = Polygon(1, 0, (-410, Floor - 1, 0, 0), (410, Floor - 1, 0, 0), (820, Floor + 300), (-820, Floor + 300));
        Pen.GradientDown(spill, ground.Mix(Light, .6).Fade(.9), Light.Fade(.14), Light.Fade(0));
        Pen.Cel(Archway(0, 84, 892, Floor) - Archway(0, 120, 820, Floor + 20), wall.Light(.9), 5, 8);
    }

    /// <summary>Something that stands on the floor, with its shadow.</summary>
    protected void Put(double x, double y, double size, Action draw, double shadow = 130) => At(x, y, 0, size, () =>
    {
        Pen.Blur(Oval(12, 0, shadow, shadow * .17), Gloom.Fade(.42), 9);
        draw();
    });

    /// <summary>The same at the left and at the right.</summary>
    protected void Pair(double x, double y, double size, Action draw, double shadow = 130) => BothSides(() => Put(x, y, size, draw, shadow));

    protected void GoggleEyes(double x, double y, double radius, double look)
    {
        foreach (int side in Sides)
        {
            Pen.Cel(Oval(x + side * radius * 1.1, y, radius, radius * 1.15), SKColors.White, 3, 0);
            Pen.Dot(x + side * radius * 1.1 + look * radius * .4, y, radius * .4, radius * .45, Ink);
        }
    }

    /// <summary>A guest in a sheet who has hung his head.</summary>
    protected void Wraith(SKColor sheet)
    {
        Rounded(sheet, (0, -400), (74, -350), (92, -200), Sharp(124, -10), Sharp(70, -36), Sharp(36, 0), Sharp(-6, -34), Sharp(-50, 0), Sharp(-76, -36),
            Sharp(-118, -12), (-88, -200), (-76, -350));
        GoggleEyes(-12, -306, 19, -1);
        foreach (int side in Sides) Pen.Line(7, (-12 + side * 8, -346), (-12 + side * 26, -336), (-12 + side * 46, -328));
        Pen.Line(6, (-36, -250), (-14, -262), (10, -250));
        BothSides(() => Angular(Velvet, (0, -212), (42, -232), (42, -190)));
    }

    protected void Plaster(double x, double y, double size) => At(x, y, 0, size, () =>
    {
        foreach (int turn in (int[])[-35, 40]) At(0, 0, turn, 1, () => Block(-40, -12, 80, 24, Bone, 9, 3));
    });
}

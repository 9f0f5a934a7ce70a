using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// The four views of a theme's place, put together from the parts that the theme paints. The origin is the middle of the picture.
/// A wide screen shows 1138 to each side and 664 up and down; an upright one shows 750 to each side and the whole height.
/// </summary>
abstract class ThemeRoom(Pen pen, int level) : Stagecraft(pen)
{
    public const int Width = 3000, Height = 2100;

    /// <summary>An upright screen is a little higher than the room: this much more is painted above and below.</summary>
    public const int Bleed = 60;

    /// <summary>Where the back wall meets the floor, and how far the doors stand from the middle.</summary>
    public const int Foot = 340, DoorDistance = 425;

    /// <summary>The rims of the fire baskets. They are painted cold; the screens light them.</summary>
    public static readonly Knot[] DoorFires = [(-800, -330), (0, -488), (800, -330)], CorridorFires = [(-660, -420), (600, -440)];
    public static readonly Knot[] RoomFires = [(-790, -400), (790, -400)];

    protected const int Left = -Width / 2, Right = Width / 2, Top = -Height / 2 - Bleed, Bottom = Height / 2 + Bleed, Horizon = -60;

    /// <summary>The doors screen moves some right doors by 11 and others not at all; their doorway lies halfway.</summary>
    const int RightDoorSlack = 5;

    const double Nearest = 3;

    protected static readonly Arch Entrance = new(200, 540);

    static readonly Arch Tunnel = new(370, 880), Gate = new(280, 760);

    /// <summary>Each floor's shadows lean toward a colour of their own.</summary>
    static readonly SKColor[] Moods = [Hex(0x6A5C90), Hex(0x44609C), Hex(0x6444A4), Hex(0x984458), Hex(0x3C7868)];

    bool isOutside;

    /// <summary>From 1 to 4; 5 is the second look of the last floor.</summary>
    protected int Level => level;

    /// <summary>What is left of a colour where no light falls.</summary>
    protected virtual SKColor Gloom => Moods[level - 1];

    protected virtual bool HasSky => false;

    /// <summary>Whether side walls run toward the viewer.</summary>
    protected virtual bool HasCorners => !HasSky;

    /// <summary>The walls and the floor inside a passage, and the light at its end.</summary>
    protected abstract (SKColor Wall, SKColor Floor, SKColor Light) Beyond { get; }

    /// <summary>One for each floor. They stand on the origin, at most 185 to each side and 840 high, to fit between the doors.</summary>
    protected abstract Action[] Landmarks { get; }

    /// <summary>Everything above <see cref="Foot"/>.</summary>
    protected abstract void Backdrop();

    /// <summary>Everything below <see cref="Foot"/>.</summary>
    protected abstract void Ground();

    /// <summary>What hangs into the picture from above.</summary>
    protected abstract void Overhead();

    protected abstract void Frame(Arch arch);

    /// <summary>The house around an opening, where there is no wall.</summary>
    protected virtual void Housing(Arch arch) { }

    /// <summary>Hangs around the origin where the wall has no door; about 200 to each side.</summary>
    protected abstract void WallPiece();

    /// <summary>The groups at the sides stand on the origin, about 220 to each side and 620 high.</summary>
    protected abstract void LeftGroup();

    protected abstract void RightGroup();

    /// <summary>A small thing that lies on the origin.</summary>
    protected abstract void Litter(int number);

    /// <summary>The place from outside. It stands on the origin, around <see cref="Entrance"/>: about 600 to each side and 1150 high.</summary>
    protected abstract void Building();

    /// <summary>The sky and the land around the building.</summary>
    protected virtual void Outdoors()
    {
        Ground();
        Backdrop();
    }

    /// <summary>The size of a wide screen, with the building left of the middle and a path that leads to it.</summary>
    public void PaintGate()
    {
        const int Middle = -500;
        isOutside = true;
        At(0, 110, 0, .78, () =>
        {
            Outdoors();
            At(Middle, Foot, () =>
            {
                Shadow(0, 0, 560);
                Building();
                Pen.Clip(Entrance.Outline(4), () => Depths(Entrance, ribs: 3));
                Frame(Entrance);
                Fill(Poly((-Entrance.Half, 0), (Entrance.Half, 0), (560, 420), (-420, 420)), Beyond.Light.Fade(.28));
                Lamp(0, -240, 260, Beyond.Light);
            });
            Prop(Middle - 800, Foot + 70, .8, LeftGroup);
            Landmark(Middle + 590, Foot + 190, .9);
            Prop(1120, Foot + 120, .9, RightGroup);
            foreach (var (i, x) in ((int[])[-900, -120, 500, 900]).Index()) At(x, Foot + 250 + i % 2 * 60, () => Litter(i));
        });
        Illuminate(new SKRect(-1140, -666, 1140, 666), Gloom.Lighter(.3), light => light.Glow(-380, 0, 1500, Hex(0xFFE4BC), .8));
    }

    public void PaintDoorRoom()
    {
        Shell(corner: 900);
        foreach (int side in Sides) Passage(side * DoorDistance + (side > 0 ? RightDoorSlack : 0), Arch.Door, ribs: 2, shines: false);
        Overhead();
        Landmark(0, Foot + 72, .98);
        Prop(-945, Foot + 130, 1, LeftGroup);
        Prop(945, Foot + 130, 1, RightGroup);
        Finish(DoorFires, focus: 0);
    }

    /// <summary>A monster or a container stands left of the middle, and the way on leads past it.</summary>
    public void PaintCorridor()
    {
        Shell(corner: 720);
        Passage(60, Tunnel, ribs: 4);
        Overhead();
        Landmark(830, Foot + 150, 1);
        Prop(-900, Foot + 170, 1.1, LeftGroup);
        Finish(CorridorFires, focus: -100);
    }

    /// <summary>A boss or a deposit stands in the middle, before a gate at the head of some steps.</summary>
    public void PaintHall()
    {
        const int Rise = 90;
        Shell(corner: 1040);
        At(620, -110, 0, .9, WallPiece);
        At(0, -Rise, () => Passage(0, Gate, ribs: 3));
        Stairs(Rise);
        Overhead();
        Landmark(-600, Foot + 80, .95);
        Prop(-1010, Foot + 170, 1, LeftGroup);
        Prop(980, Foot + 170, 1, RightGroup);
        Finish(RoomFires, focus: 0);
    }

    /// <summary>Whoever or whatever waits here stands on the rug at the left; the way out is at the right.</summary>
    public void PaintSideRoom()
    {
        Shell(corner: 900);
        Passage(DoorDistance, Arch.Door, ribs: 3);
        Rug(-320, Foot + 96);
        Overhead();
        Landmark(-920, Foot + 150, .92);
        Prop(945, Foot + 130, 1, RightGroup);
        Finish(RoomFires, focus: -250);
    }

    /// <summary>A point of the floor; the nearness is 1 at the wall and almost 3 at the picture's lower edge.</summary>
    protected static Knot OnGround(double x, double nearness) => new(x * nearness, Horizon + (Foot - Horizon) * nearness);

    protected static Shape Rows(double top, double bottom) => RoundBox(Left - 20, top, Width + 40, bottom - top, 0);

    protected static SKRect Across(float top, float bottom) => new(Left, top, Right, bottom);

    /// <summary>Slabs in rows; the step says how much nearer each row is than the last.</summary>
    protected void Tiles(double width, double step, SKColor even, SKColor odd)
    {
        Fill(Rows(Foot, Bottom), odd.Shade(1.5));
        for (int row = 0; Math.Pow(step, row) < Nearest; row++)
        {
            double far = Math.Pow(step, row);
            int reach = (int)(Right / width / far) + 1;
            for (int column = -reach; column <= reach; column++)
                Slab((column - .5) * width, width, far, far * step, (row + column) % 2 == 0 ? even : odd);
        }
    }

    protected void Boards(double width, SKColor colour)
    {
        Fill(Rows(Foot, Bottom), colour.Shade(2));
        for (double left = Left; left < Right; left += width)
        {
            for (double far = 1, near; far < Nearest; far = near)
            {
                near = far * Dice.Between(1.2, 1.9);
                Slab(left, width, far, near, colour);
                double grain = left + width * Dice.Between(.25, .75);
                Fill(Brush(5 * far, OnGround(grain, far * 1.04), OnGround(grain + 5, far * 1.12), OnGround(grain, near * .95)), colour.Shade(.7));
                Knot[] nails = [OnGround(left + width * .25, far * 1.03), OnGround(left + width * .75, far * 1.03)];
                foreach (var nail in nails) Dot(nail.X, nail.Y, 3 * far, Ink.Fade(.6));
            }
        }
    }

    /// <summary>Snow, sand or earth, in flat drifts.</summary>
    protected void Drifts(SKColor colour, SKColor hollow)
    {
        Fill(Rows(Foot, Bottom), colour);
        for (int i = 0; i < 70; i++)
        {
            double nearness = 1.04 + Math.Pow(Dice.Next(), 1.6) * 1.9;
            double half = Dice.Between(50, 130) * nearness;
            var (x, y, _) = OnGround(Dice.Swing(Right / nearness), nearness);
            Fill(Brush(13 * nearness, (x - half, y + 8), (x, y - 4), (x + half, y + 8)), hollow.Fade(.5));
            Fill(Brush(8 * nearness, (x - half * .8, y - 6), (x - 10, y - 13 * nearness), (x + half * .6, y - 8)), colour.Lighter(.45));
        }
    }

    /// <summary>A sky with a moon, and three rows of hills behind flat land.</summary>
    protected void Countryside(SKColor sky, SKColor haze, SKColor land)
    {
        Pen.GradientDown(Rows(Top, Foot), sky, sky.Mix(haze, .4), haze);
        for (int i = 0; i < 80; i++) Dot(Dice.Swing(Right), Dice.Between(Top, -200), Dice.Between(2, 5), White.Fade(.8));
        Pen.Glow(330, -720, 420, Warm.Fade(.4));
        Dot(330, -720, 150, Cream);
        foreach (var (x, y, radius) in new[] { (280, -770, 30), (390, -690, 22), (310, -640, 14) }) Dot(x, y, radius, Rope.Fade(.6));
        Lamp(330, -720, 200, Rim);
        foreach (var (x, y) in new[] { (560, -640), (1100, -420), (-1150, -700) }) Fill(Brush(64, (x - 340, y + 14), (x - 60, y - 12), (x + 340, y + 6)), sky.Mix(haze, .6).Fade(.8));
        for (int row = 0; row < 3; row++)
        {
            var colour = haze.Mix(land.Shade(1.2), .3 + row * .25);
            for (int x = Left; x < Right + 400; x += 620) Fill(Oval(x + row * 210, Foot, 520, Dice.Between(300, 440) - row * 110), colour);
        }
        Drifts(land, land.Shade());
    }

    /// <summary>A lit window that stands on the point.</summary>
    protected void Window(double x, double y, Arch pane, SKColor frame) => At(x, y, () =>
    {
        Part(pane.Outline(18).Moved(0, 12), frame);
        Plane(pane.Outline(), Lamplight, () => Eyes(0, -pane.Height * .3, pane.Half * .26, (-Math.Sign(x) * .7, .5), .3, Lamplight, 16));
        Cord(frame, 8, (-pane.Half, pane.Spring), (pane.Half, pane.Spring));
        Lamp(0, -pane.Height / 2, pane.Half * 1.6, Lamplight);
    });

    void Slab(double left, double width, double far, double near, SKColor colour)
    {
        const double Joint = 2.4;
        var tone = colour.Mix(Dice.Chance(.5) ? colour.Light() : colour.Shade(), Dice.Between(0, .3));
        var farLeft = OnGround(left + Joint, far * 1.005);
        var farRight = OnGround(left + width - Joint, far * 1.005);
        var nearLeft = OnGround(left + Joint, near * .997);
        var nearRight = OnGround(left + width - Joint, near * .997);
        Fill(Poly((SKPoint)farLeft, (SKPoint)farRight, (SKPoint)nearRight, (SKPoint)nearLeft), tone);
        Fill(Brush(3.5 * far, farLeft + (8, 4), farRight + (-20, 4)), tone.Light(.9));
    }

    void Shell(double corner)
    {
        Ground();
        if (!HasCorners)
        {
            Backdrop();
            return;
        }
        Pen.Clip(RoundBox(-corner, Top, corner * 2, Foot - Top, 0), Backdrop);
        Pen.GradientDown(RoundBox(-corner, Foot, corner * 2, 70, 0), Pitch.Fade(.5), Pitch.Fade(0));
        Cord(Ink, 0, (-corner, Foot), (corner, Foot));
        foreach (int side in Sides) SideWall(side, corner);
    }

    /// <summary>The backdrop once more, folded toward the viewer at the corner.</summary>
    void SideWall(int side, double corner)
    {
        var near = OnGround(side * corner, Right / corner);
        var wall = Smooth(Sharp(side * corner, Top), Sharp(side * corner, Foot), near with { Sharp = true }, Sharp(near.X, Top));
        float slope = -side / (float)Right, start = 1 + (float)corner / Right;
        var fold = new SKMatrix(0, 0, side * (float)corner, Horizon * slope, 1, Horizon * (start - 1), slope, 0, start);
        Line(Pitch.Fade(.3), 60, (side * corner, Foot + 10), near + (0, 20));
        Plane(wall, Beyond.Wall, () =>
        {
            Pen.Canvas.Concat(fold);
            Backdrop();
        });
        Fill(wall, Pitch.Fade(side < 0 ? .34 : .2));
    }

    void Passage(double x, Arch arch, int ribs, bool shines = true) => At(x, Foot, () =>
    {
        Housing(arch);
        Pen.Clip(arch.Outline(4), () => Depths(arch, ribs));
        Frame(arch);
        if (!shines) return;
        Pen.Glow(0, 30, arch.Half * 1.5, Beyond.Light.Fade(.3), .24);
        Lamp(0, Horizon - Foot, arch.Half * .8, Beyond.Light);
    });

    /// <summary>Frame behind frame, each paler than the one before it.</summary>
    void Depths(Arch arch, int ribs)
    {
        const double Shrink = .72, EyeHeight = Foot - Horizon;
        var (wall, floor, light) = Beyond;
        var opening = arch.Outline(4);
        Fill(opening, light.Lighter(.3));
        Pen.GradientDown(RoundBox(-arch.Half, -EyeHeight * .86, arch.Half * 2, EyeHeight * .86, 0), light.Lighter(.3), floor.Mix(light, .35), floor.Shade(.3));
        for (int joint = -3; joint <= 3; joint++) Fill(Brush(7, (joint * 22, -EyeHeight * .8), (joint * 130, 70)), floor.Shade().Fade(.5));
        for (int rib = ribs; rib >= 1; rib--)
        {
            double scale = Math.Pow(Shrink, rib);
            double haze = rib / (ribs + 1.0);
            Pen.Light = new LightTable("haze", 1, .6, .56, .7, haze * haze * .9 + haze * .1, light);
            At(0, -EyeHeight * (1 - scale), 0, scale, () =>
            {
                foreach (int side in Sides) Fill(Poly((side * arch.Half, -9), (side * arch.Half * 1.5, 190), (side * arch.Half * 1.5, -9)), wall);
                Fill(arch.Ring(arch.Half), wall);
                Frame(arch);
            });
            Pen.Light = LightTable.Day;
        }
        Pen.Stroke(arch.Outline().Moved(0, 30, 0, 1, 1.04), 56, Pitch.Fade(.35));
    }

    void Stairs(double rise)
    {
        const int Count = 3;
        var stone = Beyond.Floor;
        Shadow(0, Foot + 40, 480);
        for (int step = Count - 1; step >= 0; step--)
        {
            double top = Foot - rise + step * 46, half = 390 + step * 44;
            Pen.Cel(Box(-half, top, half, top + 54), stone.Shade(.5), 5, 8);
            Fill(Box(-half + 4, top + 2, half - 4, top + 20), stone.Light(.6));
        }
        var carpet = Poly((-170, Foot - rise), (170, Foot - rise), (205, Foot + 56), (520, Bottom + 20), (-520, Bottom + 20), (-205, Foot + 56));
        Plane(carpet, Brick, () =>
        {
            foreach (int side in Sides) Pen.Stroke(Curve(false, (side * 146, Foot - rise), Sharp(side * 178, Foot + 56), (side * 460, Bottom + 20)), 12, Gold);
            for (int step = 0; step < Count; step++) Pen.Box(-300, Foot - rise + step * 46 + 20, 600, 28, Pitch.Fade(.3));
        });
    }

    void Rug(double x, double y)
    {
        Plane(Disc(x, y, 440, 80), Brick.Darker(.1));
        Pen.Stroke(Disc(x, y, 400, 64), 9, Gold.Fade(.8));
        Pen.Stroke(Disc(x, y, 340, 48), 6, Cream.Fade(.4));
    }

    void Landmark(double x, double y, double scale)
    {
        Shadow(x, y, 180 * scale);
        Prop(x, y, scale, Landmarks[level - 1]);
        Lamp(x - 30, y - 520 * scale, 170, Warm.Times(.4));
    }

    /// <summary>Something that stands in the room. Its shadow on the wall sets it off; under the sky a heavier line does.</summary>
    void Prop(double x, double y, double scale, Action draw) => At(x, y, 0, scale, () =>
    {
        using var shadow = HasSky || isOutside ? SKImageFilter.CreateDropShadow(3, 3, 2, 2, Ink) : SKImageFilter.CreateDropShadow(20, 2, 9, 9, Pitch.Fade(.7));
        using var layer = new SKPaint { ImageFilter = shadow };
        Pen.Canvas.SaveLayer(new SKRect(-300, -870, 300, 90), layer);
        draw();
        Pen.Canvas.Restore();
    });

    void Finish(Knot[] fires, double focus)
    {
        Knot[] spots = [(-700, 650), (520, 560), (-480, 800), (420, 740), (660, 880), (-1250, 900), (1200, 820)];
        for (int i = 0; i < spots.Length; i++)
        {
            int number = i + level;
            At(spots[i].X, spots[i].Y, 0, (spots[i].Y - Horizon) / 620, () => Litter(number));
        }
        foreach (var fire in fires) At(fire.X, fire.Y, () => FireBasket(Top - fire.Y));
        Illuminate(new SKRect(Left, Top, Right, Bottom), Gloom, light =>
        {
            light.Glow(focus, -40, 1900, Hex(0xFFE4BC), .66);
            light.Glow(0, -760, 760, Hex(0x686048), .6);
            light.Glow(focus, Foot + 150, 1000, Hex(0xA08C58), .3);
            foreach (int side in Sides) light.Glow(side * 860, 60, 720, Hex(0x806438));
        });
    }

    void FireBasket(double ceiling)
    {
        Chain((0, ceiling), (0, -190), 24);
        foreach (int side in Sides) Cord(Iron.Colour, 5, (0, -176), (side * 50, -110), (side * 58, 0));
        Bit(Puff(0, -4, 50, 20, 3), Pitch.Lighter(.15));
        Part(Smooth(Sharp(-62, 0), Sharp(62, 0), (44, 38), Sharp(0, 62), (-44, 38)), Iron);
        Bit(Box(-68, -6, 68, 12), Brass);
    }
}

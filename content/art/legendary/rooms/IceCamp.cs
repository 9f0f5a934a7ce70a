/*
 * Paints a snowbound camp by overriding the drawing steps of ThemeRoom and offering four set
 * pieces through Landmarks. The room's level picks one aurora colour, used both for the sky and
 * for the light of the room beyond. Housing is an override that this class also calls itself:
 * Building ends with it, so the keep gets the same ice dome round its entrance. Later calls paint
 * over earlier ones, with y negative upwards, and snow usually comes late in a piece to hide its
 * joints and upper edges.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The camp of heroes who have been waiting before a wall of ice for the rest of their party.</summary>
sealed class IceCamp(Pen pen, int level) : ThemeRoom(pen, level)
{
    static readonly SKColor Ice = Hex(0x74B8E0), Snow = Hex(0xEAF4FF), Hide = Hex(0xC87848), Spruce = Hex(0x2C6C68), Wool = Hex(0x8A5434);
    /// <summary>
    /// Indexed with Level - 1, so levels 1 to 4 are valid and any other throws. A further level
    /// needs a further colour here.
    /// </summary>
    static readonly SKColor[] Auroras = [Hex(0x60F0B0), Hex(0x60D0FF), Hex(0xC880FF), Hex(0xFF7090)];

    protected override bool HasSky => true;
    /// <summary>
    /// Shifts the inherited colour towards blue instead of replacing it, so it still varies with
    /// whatever the base class returns.
    /// </summary>
    protected override SKColor Gloom => base.Gloom.Mix(Hex(0x88A8F0), .62);
    protected override (SKColor Wall, SKColor Floor, SKColor Light) Beyond => (Ice.Darker(.15), Snow.Mix(Ice, .4), Auroras[Level - 1]);
    protected override Action[] Landmarks => [SnowGuard, FrozenKnight, Mammoth, PenguinKing];

    protected override void Backdrop()
    {
        // Top edge of the ice wall. The mountains reach 40 below it so that the wall, painted
        // afterwards, hides their feet, and the icicles and snow are placed from it as well.
        const int Coping = -110;
        Pen.GradientDown(Rows(Top, Foot), Hex(0x101840), Hex(0x22387C), Hex(0x5C90C0));
        for (int i = 0; i < 120; i++) Dot(Dice.Swing(Right), Dice.Between(Top, -300), Dice.Between(1.5, 4), White);
        // Drawn over the stars and behind the mountains. Different seeds give the two curtains
        // different folds.
        Aurora(-760, 3);
        Aurora(-450, 8);
        foreach (var (x, height) in new[] { (-1250, 380), (-880, 440), (-100, 300), (250, 360), (930, 420), (1350, 340) })
        {
            // The pale face goes down first over the full base, then the shaded one from the same
            // peak over the right side. For a height of 440 the peak is at -550 and the left
            // shoulder at about -383.
            Fill(Poly((x - 420, Coping + 40), (x - 120, Coping - height * .62), (x, Coping - height), (x + 420, Coping + 40)), Ice.Mix(Snow, .45));
            Fill(Poly((x, Coping - height), (x + 420, Coping + 40), (x + 40, Coping + 40), (x + 80, Coping - height * .4), (x - 10, Coping - height * .6)),
                Ice.Shade(.7));
        }
        Fill(Rows(Coping, Foot), Ice.Shade(1.1));
        Courses(Across(Coping, Foot), 180, 90, Ice);
        Pen.Cel(Drips(Left, Coping, Right, Coping + 24, 90, 46, pointed: true), Glass, 3.5, 4);
        // Follows the icicles so that the snow, from -140 to -96, covers their upper ends at -110.
        Pen.Cel(Drips(Left, Coping - 30, Right, Coping + 14, 30, 130), Snow, 5, 10);
        for (int x = Left; x < Right; x += 210) Fill(Blob(x, Foot + 8, 150, Dice.Between(26, 50), x, .1), Snow.Mix(Ice, .15));
    }

    protected override void Ground()
    {
        Drifts(Snow.Mix(Ice, .15), Ice);
        for (int step = 0; step < 9; step++)
        {
            // The odd-step offset of 40 separates left and right feet: x goes -330, -264, -278,
            // -212. The second value rises from 1.12 to 2.48 while the prints grow from 18 to 34
            // wide, so the trail comes towards the viewer.
            var print = OnGround(-330 + step * 26 + step % 2 * 40, 1.12 + step * .17);
            Pen.Dot(print.X, print.Y, 18 + step * 2, 8 + step * 1.6, Ice.Shade(.3).Fade(.7));
        }
    }

    /// <summary>A rope for the fire baskets, with the washing frozen to it.</summary>
    protected override void Overhead()
    {
        Cord(Rope, 7, (Left, -1000), (0, -880), (Right, -1000));
        // Zero is left out, which keeps the middle clear. The stockings hang at -887, -896 and
        // -911 going outwards, because the rope is lowest at the centre.
        foreach (int i in (int[])[-3, -2, -1, 1, 2, 3])
        {
            At(i * 190, -884 - i * i * 3, Dice.Swing(8), 1, () =>
            {
                // The index i + 3 gives 0, 1, 2, 4, 5 and 6, so Gaudy must have at least seven
                // entries.
                Striped(Tube((0, 10, 25), (0, 96, 26), (44, 122, 22)), White, Gaudy[i + 3], 20, 90);
                Bit(Drips(-20, 134, 56, 140, 56, 24, pointed: true), Glass);
            });
        }
        // Comes last so that the flakes fall in front of the rope and the stockings.
        for (int i = 0; i < 90; i++) Dot(Dice.Swing(Right), Dice.Between(Top, Foot), Dice.Between(3, 6), White.Fade(.7));
    }

    protected override void Housing(Arch arch)
    {
        var dome = arch.Outline(150);
        // The bounds only size the rows of blocks. They are drawn in the dome's own callback,
        // together with the shape they belong to.
        Plane(dome, Ice.Shade(.7), () => Courses(dome.Bounds, 150, 84, Ice.Lighter(.25)));
        // Keeps the part that the raised dome and the dripping band have in common, so the snow
        // follows the curve on top and ends in drips 20 above the arch. The lift of 8 makes it
        // stand proud of the ice.
        Part(dome.Moved(0, -8) & Drips(-600, -1200, 600, -arch.Height - 20, 60, 110), Snow);
    }

    protected override void Frame(Arch arch)
    {
        Fill(arch.Ring(60), Ice.Shade());
        // The ring underneath shows through as joints. Blocks are 120 wide on the outside and 102
        // on the inside, 111 on average, which just fits the spacing of 112. Change the spacing
        // and the block width together.
        foreach (var (x, y, turn, _) in arch.Steps(112, 36))
            At(x, y, turn, 1, () => Pen.Cel(Poly((-60, -38, 0, 14), (60, -38, 0, 14), (51, 36, 0, 14), (-51, 36, 0, 14)),
                Snow.Mix(Ice, Dice.Between(.05, .35)), 4.5, 11));
    }

    protected override void WallPiece()
    {
        // The poles swap sides on the way up and cross at about y = 195. The shield reaches down
        // to 230 there, so it hides the crossing.
        foreach (int side in Sides) Cord(Timber, 14, (side * 130, 590), (-side * 120, -170));
        Part(Poly((-130, -90), (130, -90), (124, 90, -24), (0, 230, -24), (-124, 90)), Red, () => Pen.Thing(Things.Swords, 0, 40, 170));
        Part(Drips(-140, -112, 140, -84, 30), Snow);
    }

    /// <summary>A tent that is too short for its sleeper.</summary>
    /// <summary>A keep of ice, with a queue's worth of banners.</summary>
    protected override void Building()
    {
        // The middle tower comes first, so the lower side towers stand in front of it. The sign of
        // x chooses the flag: red on the left, yellow on the right, violet at zero.
        foreach (var (x, top, half) in new[] { (0, -900, 190), (-430, -700, 130), (430, -740, 130) })
        {
            var tower = Taper(top, half, 0, half + 36).Moved(x, 0);
            Plane(tower, Ice.Shade(.7), () => Courses(tower.Bounds, 120, 70, Ice.Lighter(.1)));
            Pen.Flag(x, top - 220, x < 0 ? Red : x > 0 ? Yellow : Violet, 1.6);
            // The roof's peak is 20 above the foot of the flag, so drawing it after the flag hides
            // where the pole begins.
            Part(Poly((x - half - 40, top, 20), (x, top - 240, 20), (x + half + 40, top)), Glossy(Blue));
            Part(Drips(x - half - 46, top - 16, x + half + 46, top + 14, 90, 44, pointed: true), Snow);
            // The middle tower gets no window, since the dome drawn at the end stands in front of
            // it.
            if (x != 0) Window(x, top + 330, new(50, 170), Snow);
        }
        // Must stay outside the loop and after it, so that the entrance covers the feet of the
        // towers.
        Housing(Entrance);
    }

    protected override void LeftGroup()
    {
        Shadow(0, 0, 230);
        // The poles cross at x = -20, about y = -484. That is below the tent's peak at -510, so
        // the hide covers the crossing and only the ends stick out.
        foreach (int side in Sides) Cord(Timber, 13, (-side * 20 - 20, -440), (side * 44 - 20, -580));
        Part(Poly((-20, -510, 22), (210, 0), (-250, 0, 22)), Hide, () =>
        {
            // Twelve corners, 34 apart from x = -200 to 174, alternate between -300 and -334.
            Pen.Stroke(Curve(false, [.. Enumerable.Range(0, 12).Select(i => Sharp(-200 + i * 34, -300 - i % 2 * 34))]), 13, Cream);
            Bit(Box(76, -150, 136, -90), Teal);
        });
        Plane(Poly((-20, -250, 16), (74, 0), (-114, 0, 16)), Lamplight);
        Part(Poly((-20, -520), (36, -400), (0, -414), (-26, -384), (-50, -416), (-78, -398)), Snow);
        // These come after the lit doorway so that the feet stick out of it, and the turn of side
        // * 14 splays them.
        foreach (int side in Sides)
            Striped(Smooth((-34, 20), (-36, -50), (-10, -96), (26, -76), (30, 20)).Moved(-20 + side * 42, 10, side * 14), White, Red, 17, 90);
        Lamp(-20, -90, 220, Lamplight);
    }

    protected override void RightGroup()
    {
        Shadow(0, 0, 200);
        Part(Box(20, -120, 76, -10), Wool);
        for (int tier = 0; tier < 4; tier++)
        {
            // Tiers shrink from 200 to 80 and rise by 130, but each is 220 tall, so neighbours
            // overlap by 90. Working upwards lets each tier hang over the tip of the one below:
            // the first tip is at -320 and the second hem at -230.
            double half = 200 - tier * 40, hem = -100 - tier * 130;
            var skirt = Poly((48, hem - 220, 20), (48 + half, hem, -26), (48 - half, hem, 20));
            Part(skirt, Spruce, () => Fill(Drips(-200, hem - 240, 300, hem - 70, 44, 56), Snow));
        }
        At(-120, -70, -14, 1, () =>
        {
            Part(Disc(0, 0, 88), Steel);
            Striped(Disc(0, 0, 72), Yellow, Blue, 30);
            Bit(Disc(0, 0, 22), Steel);
        });
        Part(Puff(-100, 10, 120, 28, 2, 11, .8), Snow);
    }

    protected override void Litter(int number)
    {
        Shadow(0, 0, 40);
        for (int i = -1; i <= 1; i++)
            At(i * 22, 0, i * 24, 1 - Math.Abs(i) * .35, () => Bit(Poly((-16, 0), (-18, -60), (0, -88), (18, -60), (16, 0)), Glossy(Ice)));
        Fill(Blob(0, 4, 54, 12, number, .15), Snow);
    }

    /// <summary>
    /// Builds a curtain of light from strips 20 wide set edge to edge. Both the hem and the height
    /// vary smoothly with x, so the strips join into one waving band, and a given seed keeps its
    /// own shape.
    /// </summary>
    void Aurora(double y, int seed)
    {
        var colour = Auroras[Level - 1];
        for (int x = Left; x < Right; x += 20)
        {
            double hem = y + Roll(seed, x, 520) * 130;
            // Dividing by 60.0 keeps the fraction. Integer division would give three neighbouring
            // strips the same height and make the top edge step.
            double height = 220 + Dice.Noise(seed, x / 60.0) * 80;
            // Transparent at both ends and strongest .85 of the way down. For a strip 220 high the
            // peak lies 187 below the top, so the light fades slowly upwards and quickly at the
            // hem.
            Pen.Gradient(RoundBox(x, hem - height, 20, height, 0), new Knot(x, hem - height), new Knot(x, hem),
                [colour.Fade(0), colour.Fade(.55), colour.Fade(0)], [0, .85f, 1]);
        }
    }

    void SnowGuard()
    {
        Cord(Timber, 13, (150, -10), (150, -700));
        Part(Poly((150, -820), (180, -710), (150, -680), (120, -710)), Steel);
        Part(Disc(-10, -140, 166, 146), Snow);
        Part(Disc(-10, -360, 124, 116), Snow);
        Cord(Wool, 10, (96, -390), (130, -370), (162, -400));
        // The term i / 2 * 50 is zero except for the last button. They sit at -380, -318 and -206,
        // and the jump carries the third past the joint onto the lower ball.
        for (int i = 0; i < 3; i++) Bit(Disc(-20, -380 + i * 62 + i / 2 * 50, 14), Pitch.Lighter(.1));
        Part(Disc(-10, -554, 104, 98), Snow);
        Striped(Tube((-100, -474, 22), (-10, -454, 26), (80, -474, 22)) + Tube((-80, -460, 24), (-112, -330, 26)), Red, Cream, 20, 40);
        Eyes(-12, -574, 24, (-.5, .1), .45, Glass, 10);
        Part(Tube((-14, -540, 19), (-70, -532, 13), (-140, -514, 3)), Orange);
        Bit(Poly((-128, -514), (-112, -516), (-121, -466)), Glass);
        // The row of coals is highest in the middle, -504 against -492 at the ends, so the mouth
        // turns down.
        for (int i = -2; i <= 2; i++) Dot(-2 + i * 19, -504 + i * i * 3, 6.5, Pitch);
        foreach (int side in Sides) Part(Tube((side * 80 - 10, -650, 22), (side * 126 - 10, -690, 16), (side * 120 - 10, -760, 3)), Bone);
        // The helmet covers the horns' roots, and the brass band then covers the helmet's lower
        // edge.
        Part(Smooth(Sharp(-116, -606), (-80, -680), (-10, -706), (60, -680), Sharp(96, -606)), Steel);
        Part(Box(-122, -628, 102, -598), Brass);
    }

    /// <summary>He only stopped for a hot drink.</summary>
    void FrozenKnight()
    {
        // Kept in a variable because it is used twice: as the container, and again as a thin tint
        // over the knight.
        var block = Poly((-150, -730), (-40, -790), (160, -740), (182, -300), (168, 0), (-172, 0), (-182, -380));
        Vessel(block, Ice, () =>
        {
            foreach (int side in Sides) Part(Tube((side * 40, -280, 38), (side * 70, -160 + side * 30, 32), (side * 60, -70 + side * 26, 36)), Steel);
            Part(Tube((70, -450, 30), (130, -400, 26), (120, -320, 28)), Steel);
            Part(Taper(-490, 88, -250, 74), Red, () => Fill(Spiked(0, -380, 46, 5, .45), Yellow));
            Part(Tube((-70, -450, 30), (-130, -440, 26), (-124, -520, 26)), Steel);
            Pen.Thing(Things.Mug, -118, -560, 110);
            Part(Tube((20, -660, 14), (50, -716, 26), (110, -700, 8)), Yellow);
            Part(Box(-62, -676, 102, -484, 66), Steel);
            Plane(Box(-44, -630, 84, -512, 30), Skin.Mix(Blue, .25));
            Eyes(20, -590, 25, (-.9, .2), .08, Skin, -20);
            Mouth(Box(-14, -550, 56, -524), 5);
            // Has to follow the figure. Pale ice over the whole block, a blue side face and two
            // glints on top make him look enclosed, not placed in front.
            Fill(block, Ice.Lighter(.3).Fade(.22));
            Fill(Poly((70, -770), (200, -740), (200, 0), (110, 0), (124, -330)), Blue.Fade(.22));
            foreach (int y in (int[])[-260, -200]) Line(White.Fade(.6), 14, (-150, y + 80), (-50, y));
        });
        Part(Puff(0, -760, 166, 44, 2, 11), Snow);
        Part(Puff(0, -6, 186, 30, 2, 13, .8), Snow);
    }

    void Mammoth()
    {
        foreach (int side in Sides) Part(Box(side * 80 - 56, -260, side * 80 + 56, 0, 30), Wool.Darker(.15), () => Pen.Dot(side * 80, 0, 44, 26, Bone));
        // Adding the fringe to the body gives one shape, so no edge shows between them. It covers
        // the tops of the legs drawn before.
        Part(Disc(0, -350, 172, 190) + Drips(-170, -340, 170, -210, 80, 34, pointed: true), Wool);
        foreach (int side in Sides) Part(Disc(side * 128, -550, 54, 84), Wool.Darker(.15));
        Part(Disc(0, -560, 128, 140), Wool.Lighter(.1));
        foreach (int side in Sides) Part(Tube((side * 64, -470, 24), (side * 104, -360, 22), (side * 162, -370, 15), (side * 170, -470, 3)), Glossy(Bone));
        // The trunk starts on the face at -530 in the head's own colour, and follows the tusks so
        // that it passes in front of them. Its tip at (66, -230) is where the red ball is placed.
        Part(Tube((0, -530, 46), (0, -380, 38), (-10, -250, 30), (30, -190, 26), (66, -230, 24)), Wool.Lighter(.1));
        Striped(Box(-48, -420, 48, -340, 20), Teal, White, 14, 84);
        Part(Disc(68, -240, 27), Glossy(Red.Lighter(.2)));
        Eyes(0, -590, 32, (0, .4), .5, Wool, -16);
        Striped(Smooth(Sharp(-104, -654), (-70, -740), (0, -770), (70, -740), Sharp(104, -654)), Red, White, 22, 90);
        // The cap's lower corners at -654 lie within this band, from -678 to -638, which hides the
        // edge.
        Part(Box(-114, -678, 114, -638, 18), White);
        Part(Puff(0, -790, 38, 36, 2), White);
    }

    void PenguinKing()
    {
        // The outer spikes go first, so the middle one ends up in front. Subtracting less height
        // with i * i gives tips at -830, -778 and -622 from the centre outwards.
        foreach (int i in (int[])[-2, 2, -1, 1, 0])
            Part(Poly((i * 68 - 40, -100), (i * 72 - 42, -720 + i * i * 46), (i * 74, -830 + i * i * 52), (i * 72 + 42, -720 + i * i * 46),
                (i * 68 + 40, -100)), Glossy(Ice));
        Part(Box(-176, -190, 176, 0, 16), Glossy(Ice.Lighter(.3)));
        Part(Drips(-182, -206, 182, -170, 80, 40, pointed: true), Snow);
        Part(Taper(-470, 100, -204, 156, 16), Red);
        Part(Smooth((0, -620), (84, -560), (124, -320), (80, -210), (-80, -210), (-124, -320), (-84, -560)), Night.Lighter(.12), () =>
        {
            Pen.Dot(0, -320, 88, 130, White);
            foreach (int side in Sides) Pen.Dot(side * 34, -516, 42, 54, White);
        });
        Eyes(0, -526, 25, (.5, .3), .5, Slate, 14);
        Part(Poly((-34, -492), (34, -492), (0, -446)), Orange);
        foreach (int side in Sides) Part(Disc(side * 56, -208, 48, 20), Orange);
        At(-120, -400, -12, 1, () => Part(Smooth(Sharp(0, -130), (30, -60), Sharp(8, 30), Sharp(32, 70), Sharp(-32, 70), Sharp(-8, 30), (-30, -60)),
            Glossy(Teal)));
        // The fish's eye is set in the coordinates of the whole piece, outside the turned At
        // above, so it has to be moved by hand whenever the fish is moved or turned.
        Eye(-140, -484, 10, (0, 0));
        // Drawn last, with its base at -596 below the top of the head at -620, so that the crown
        // sits on the head.
        Part(Poly((-50, -596), (-68, -690), (-28, -650), (0, -704), (28, -650), (68, -690), (50, -596)), Brass);
    }
}

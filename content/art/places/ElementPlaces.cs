/*
 * Paints five backdrops without people, looked up by name in one table. Each table entry is made
 * by a factory that takes the place's main colour and returns a painting waiting for a pen and a
 * seed; Draw works out the seed from the name and runs it. Every painting goes from back to front,
 * so a later shape covers an earlier one, and many steps rely on that to hide feet and seams.
 * Chance comes in two kinds: a Dice object is thrown in sequence, so an added or moved throw
 * shifts the later ones, while Dice.At and Dice.SwingAt are asked by seed and index.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Places without people: more worlds behind the portals, and the sky.</summary>
sealed class ElementPlaces : Place
{
    /// <summary>Painted with the place's own seed.</summary>
    static readonly Dictionary<string, Action<Pen, int>> paintings = new()
    {
        ["portal/4"] = Volcano(0x7A2A22, 0xFF6A1E),
        ["portal/6"] = Undersea(0x2A6AB0),
        ["portal/9"] = Graves(0x8A5A78),
        ["portal/11"] = Space(0x5A3A9A),
        ["sky"] = Clouds(0x8AB0F0),
    };

    /// <summary>
    /// Taken from the table's own keys, so a new entry there is both announced here and found by
    /// Draw.
    /// </summary>
    public override IEnumerable<string> Names => paintings.Keys;

    public override SKSizeI Size => Halls.Size;

    /// <summary>
    /// A name outside the table throws a KeyNotFoundException. The seed is folded letter by letter:
    /// for "sky" it goes 7, 332, 426, 3354. The remainder keeps the numbers far from overflow, and
    /// string.GetHashCode would not do here because it changes from one run to the next.
    /// </summary>
    public override void Draw(Pen pen, string name) => paintings[name](pen, Seed(name));

    /// <summary>The same for the same name, on every machine.</summary>
    static int Seed(string name) => name.Aggregate(7, (seed, letter) => seed * 31 % 9973 + letter);

    /// <summary>An old graveyard whose trees have seen better centuries.</summary>
    static Action<Pen, int> Graves(uint earth) => (pen, seed) =>
    {
        // The light is set before anything is painted, as the whole scene shares this pen.
        pen.Light = LightTable.Dusk;
        var ground = Hex(earth);
        var view = new Panorama(pen, Halls.Size, seed, 560).Sky(6).Mountains(4).Hills(ground.Light(.3), .5).Earth(ground.Light(1), ground.Light(.3), ground.Shade(.8))
            .Clearing(1180, 820, ground.Mix(Hex(0xD8C8A0), .4));
        view.Scatter(9, 760, 1180, 560, pen.DeadTree);
        var dice = new Dice(seed);
        view.Put(890, () => DrawCrypt(pen, Halls.Size.Width / 2d, 900));
        // Eleven graves stand in rows from y 800 to 1260, even ones between x 80 and 640, odd ones
        // between 1920 and 2480, which leaves the middle to the crypt.
        for (int i = 0; i < 11; i++)
        {
            double y = 800 + i * 46;
            double x = i % 2 == 0 ? dice.Between(80, 640) : dice.Between(1920, 2480);
            // The loop has a single i, shared by all closures made in it, so a drawing that runs
            // after the loop would read 11. This copy, like x and y, belongs to one round.
            int number = i;
            view.Put(y, () => Grave(pen, x, y, view.Scale(y) * 1.2, number));
        }
        view.Put(1290, () => pen.StreetLamp(500, 1290, 1.7));
        view.Put(1291, () => pen.StreetLamp(2080, 1290, 1.7));
        view.Finish(ground.Mix(Hex(0x6A8A5A), .5), 150, flowers: false);
        // Mist comes after Finish and so lies over the finished scene. The remainder is taken
        // before the product, so the heights repeat as 900, 1020, 1140.
        for (int i = 0; i < 6; i++) pen.Glow(430 * i + 180, 900 + i % 3 * 120, 520, Hex(0xC8C0F0).Fade(.16), .22, SKBlendMode.SrcOver);
    };

    /// <summary>The family's last house, with room for guests. Somebody is up.</summary>
    static void DrawCrypt(Pen pen, double x, double foot) => pen.At(x, foot, () =>
    {
        // The origin is the middle of the foot and up is negative. The wings come first because
        // the main house overlaps them: for a side of 1 the wing runs from 320 to 540 and the
        // house reaches 330, so the house hides the joint.
        var stone = Hex(0xB4AEC0);
        var slate = Hex(0x5A5A86);
        var light = Hex(0xB8FF8A);
        pen.GroundShadow(0, 6, 640, 40, .6);
        foreach (int side in Sides)
        {
            pen.Cel(RoundBox(side * 430 - 110, -470, 220, 470, 4), stone.Shade(.25), 6, 16);
            pen.Cel(Polygon(side + 3, 2, (side * 430 - 140, -460), (side * 430, -720, 0, 6), (side * 430 + 140, -460)), slate, 6, 16);
            pen.Cel(Blob(side * 430, -734, 20, 20), Gold, 5, 4);
            pen.Cel(RoundBox(side * 430 - 46, -390, 92, 190, 44), stone.Shade(.8), 5.5, 6);
            pen.FillUnlit(RoundBox(side * 430 - 32, -376, 64, 162, 31), light);
            foreach (int bar in (int[])[-12, 12]) pen.Line(6, (side * 430 + bar, -374), (side * 430 + bar, -214));
            pen.Glow(side * 430, -296, 200, light.Fade(.55));
        }
        pen.Cel(RoundBox(-330, -560, 660, 560, 4), stone, 7, 20);
        // Only blocks whose dice exceed .45 get an outline, which makes the wall look worn instead
        // of tiled. Odd rows shift by 30. The door comes afterwards and covers the blocks behind
        // it.
        for (int row = 0; row < 8; row++)
            for (int block = 0; block < 4; block++)
                if (Dice.At(row, block) > .45) pen.Stroke(RoundBox(-300 + block * 150 + row % 2 * 30, -530 + row * 66, 120, 50, 8), 4, Ink.Fade(.22));
        pen.Cel(Polygon(4, 0, (-130, 0), (-130, -400, 0, 120), (130, -400, 0, 120), (130, 0)), stone.Shade(.7), 6, 8);
        pen.Cel(Polygon(5, 0, (-104, 0), (-104, -370, 0, 100), (104, -370, 0, 100), (104, 0)), Hex(0x4A5A5A), 5.5, 10);
        pen.Line(6, (0, -348), (0, -22));
        foreach (int side in Sides) pen.Stroke(Oval(side * 34, -170, 17, 20), 8, Gold);
        // Pillars, beam and gable follow in this order so that each covers the end of the one
        // before: the pillars start at -548, exactly where the beam ends, and the gable's base at
        // -606 lies within the beam.
        foreach (int column in (int[])[-280, 280]) pen.Cel(RoundBox(column - 36, -548, 72, 548, 8), stone.Light(.5), 6, 10);
        pen.Cel(RoundBox(-380, -610, 760, 62, 8), stone.Light(.3), 6.5, 10);
        pen.Cel(Polygon(2, 2, (-400, -606), (0, -850, 0, 8), (400, -606)), slate, 7, 18);
        pen.Cel(Polygon(3, 2, (-270, -622), (0, -786), (270, -622)), stone.Shade(.2), 5.5, 8);
        pen.Skull(0, -630, .38, hasHorns: false);
        foreach (int side in Sides) pen.Crown(side * 350, 0, 90, 34, Hex(0x6A8A4A), side + 4, 4.6);
        // The bats share one outline, 140 wide and symmetrical about its own origin; only place
        // and turn differ.
        foreach (var (batX, batY, turn) in new[] { (-590, -640, -14), (-280, -800, 10), (570, -700, 16) })
            pen.At(batX, batY, turn, 1, 1, () =>
                pen.Fill(Smooth(Sharp(0, 12), (-24, -6), Sharp(-70, 10), (-50, -30), (-16, -16), Sharp(-9, -30), (0, -20), Sharp(9, -30), (16, -16), (50, -30), Sharp(70, 10), (24, -6)), Ink));
    });

    /// <summary>
    /// The seed is the grave's number, not the place's seed, and it settles shade, tilt and shape.
    /// Numbers divisible by three become crosses, so 0, 3, 6 and 9 of the eleven do.
    /// </summary>
    static void Grave(Pen pen, double x, double y, double size, int seed) => pen.Sized(x, y, size, () =>
    {
        var stone = Hex(0xA8A4B0).Shade(Dice.At(seed) * .4);
        pen.GroundShadow(8, 2, 54, 12);
        // Only the stone leans. Shadow and grass are painted outside this turn and stay level, and
        // the grass comes last to cover the spot where the stone meets the ground.
        pen.At(0, 0, Dice.SwingAt(seed, 2) * 9, 1, 1, () =>
        {
            if (seed % 3 == 0)
                pen.Cel(Polygon(seed, 1.5, (-10, 4), (-10, -56), (-34, -56), (-34, -78), (-10, -78), (-10, -104), (12, -104), (12, -78), (36, -78), (36, -56), (12, -56), (12, 4)), stone, 5, 7);
            else
            {
                pen.Cel(Polygon(seed, 1.5, (-34, 4), (-34, -64, -3, 20), (0, -98, 0, 34), (34, -64, -3, 20), (34, 4)), stone, 5, 8);
                // The right end moves in by 6 with each line, from 16 to 10 to 4, so the
                // inscription tapers downwards.
                for (int line = 0; line < 3; line++) pen.Stroke(Curve(false, (-18, -58 + line * 14), (2, -57 + line * 14), (16 - line * 6, -58 + line * 14)), 4, Ink.Fade(.5));
            }
        });
        pen.Crown(-26, 0, 20, 9, Hex(0x6A8A4A), seed, 3.6);
    });

    /// <summary>Above the weather, among columns that nobody remembers ordering.</summary>
    static Action<Pen, int> Clouds(uint glow) => (pen, seed) =>
    {
        double width = Halls.Size.Width, height = Halls.Size.Height;
        var light = Hex(glow);
        pen.GradientDown(RoundBox(0, 0, width, height, 0), Hex(0x5FA8E0).Mix(light, .15), Hex(0xB8DCF4).Mix(light, .3), light.Light(1.2));
        pen.Glow(width / 2, 420, 900, light.Light(2).Fade(.85), .9);
        // The beams fan out around 1.57, a quarter turn. Each is .2 wide and they stand .42 apart,
        // so the middle one runs from 1.47 to 1.67 and a gap of .22 stays between neighbours.
        for (int i = 0; i < 5; i++) pen.Shaft(width / 2, 300, 1.57 - (i - 2) * .42 - .1, 1.57 - (i - 2) * .42 + .1, 1300, SKColors.White, .22, 140);
        // Later rows lie lower and are larger, 460, 580, then 700, so they read as nearer. The
        // steps of 9 and 11 exceed the eight clouds in a row, so no two clouds share a swing index
        // or a seed.
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 8; i++) pen.Cloud(i * 360 + row * 130 + Dice.SwingAt(seed, i + row * 9) * 80, 640 + row * 100, 460 + row * 120, seed + i + row * 11);
        foreach (int side in Sides)
        {
            // From the far column to the near one the radius grows 42, 60, 78, while the height is
            // 13, 11, then 9 radii: 546, 660, 702. Near columns are thus taller but stouter. The
            // factor 13 - i * 2 appears again in the capital's place and must change with it.
            for (int i = 0; i < 3; i++)
            {
                double x = width / 2 + side * (560 + i * 280);
                double foot = 860 + i * 110;
                double radius = 42 + i * 18;
                pen.Tower(x, foot, radius, radius * .9, radius * (13 - i * 2), Hex(0xF4ECDC), seed + i, rows: 3);
                // The slab starts half a radius above the shaft and is .7 thick, so it overlaps
                // the shaft by .2 and leaves no gap.
                pen.Cel(RoundBox(x - radius * 1.4, foot - radius * (13 - i * 2) - radius * .5, radius * 2.8, radius * .7, 8), Hex(0xFFF8E8), 6, 8);
                // Painted after its column so that it hides the foot, which would otherwise stand
                // on nothing.
                pen.Cloud(x - 30, foot + 50, 300 + i * 80, seed + i * 3);
            }
        }
        var floor = Puff(width / 2, 1290, 1560, 330, seed, 34, .7);
        // The outline goes before the filling, which then covers whatever part of the line falls
        // inside the shape.
        pen.Ink(floor, 6);
        pen.GradientDown(floor, SKColors.White, Hex(0xF4F8FF), Hex(0xB8CCE8).Mix(light, .3));
        pen.Band(floor, 14, 20, Hex(0x8FAED4).Fade(.35));
        for (int i = 0; i < 12; i++) pen.Fill(Puff(Dice.At(seed, i) * width, 1080 + i * 30, 240, 44, i, 12, .7), (i % 2 == 0 ? SKColors.White : Hex(0xC8D8F0)).Fade(.45));
    };

    static Action<Pen, int> Volcano(uint rock, uint lava) => (pen, seed) =>
    {
        double width = Halls.Size.Width, height = Halls.Size.Height;
        var stone = Hex(rock);
        var fire = Hex(lava);
        pen.GradientDown(RoundBox(0, 0, width, height, 0), stone.Shade(1.8), stone.Mix(fire, .35), fire.Light(.6));
        pen.Glow(width / 2, 520, 900, fire.Fade(.7), .9);
        // Each puff sits 26 higher and is .5 larger than the last, so the smoke widens as it rises
        // from y 260 to 104.
        for (int i = 0; i < 7; i++) pen.Smoke(width / 2 + Dice.SwingAt(seed, i) * 160, 260 - i * 26, 3.6 + i * .5, stone.Mix(Hex(0x5A4A58), .5));
        // The large middle cone is last and overlaps its two neighbours. All three end at y 800,
        // where the ground painted later covers their feet.
        foreach (var (x, half, top) in new[] { (500, 520, 420), (2060, 560, 380), (1280, 620, 250) })
        {
            var cone = Polygon(x, 8, (x - half, 800), (x - half * .28, top + 60, 40, 30), (x - half * .13, top, 0, 14), (x + half * .13, top + 8, 0, 14),
                (x + half * .3, top + 70, 40, 30), (x + half, 800));
            pen.Cel(cone, stone.Mix(fire, .18), 6, 40);
            // The clip keeps the lava on its cone, since wide brushes would spill over the slopes.
            // Streams spread from .08 to .4 of the half width: on the middle cone the outer ones
            // start about 50 from the axis and end 248 from it. The bright core stops at 250 below
            // the top, so the lower run looks cooler.
            pen.Clip(cone, () =>
            {
                for (int i = -1; i <= 1; i++)
                {
                    pen.FillUnlit(Brush(40, (x + i * half * .08, top), (x + i * half * .2 + 14, top + 140), (x + i * half * .26 - 20, top + 260), (x + i * half * .4, 800)), fire);
                    pen.FillUnlit(Brush(17, (x + i * half * .08, top), (x + i * half * .2 + 14, top + 140), (x + i * half * .26 - 20, top + 250)), fire.Light(2.4));
                }
            });
            pen.Glow(x, top, 220, fire.Light(1).Fade(.8));
        }
        var ground = Ridge(width, 800, 26, seed, 500, height + 20);
        pen.Ink(ground, 6);
        pen.GradientDown(ground, stone.Mix(fire, .3), stone, stone.Shade(1.4));
        pen.Clip(ground, () =>
        {
            var dice = new Dice(seed);
            // A patch takes five throws, four for place and size and one for its colour, in the
            // order they are written.
            for (int i = 0; i < 60; i++)
                pen.Fill(Blob(dice.Between(0, width), dice.Between(820, height), dice.Between(60, 220), dice.Between(8, 22), i, .2), (dice.Chance(.5) ? stone.Light(1.2) : stone.Shade(1.3)).Fade(.35));
        });
        foreach (int side in Sides)
        {
            double x = width / 2 + side * 900;
            // The river widens from 50 to 340 as it nears the viewer. Its bends are mirrored by
            // side, lying 420, 840, 780, 1010 and 960 from the middle, while the seed differs so
            // the banks do not match exactly.
            var river = Track(seed + side, 12, (width / 2 + side * 420, 812, 50), (x - side * 60, 930, 110), (x - side * 120, 1100, 170), (x + side * 110, 1300, 260), (x + side * 60, 1500, 340));
            pen.Ink(river, 7);
            pen.FillUnlit(river, fire);
            pen.Band(river, 10, 12, stone.Shade(1.5).Fade(.6));
            pen.Clip(river, () =>
            {
                // The flecks grow as they come nearer, from 34 to 84 in half width. Every third
                // one is dark crust, 9 of the 26, and the clip trims those that reach over the
                // bank.
                for (int i = 0; i < 26; i++)
                    pen.FillUnlit(Blob(x + Dice.SwingAt(seed, i) * 260, 840 + i * 24, 34 + i * 2, 7 + i * .3, i, .2), (i % 3 == 0 ? stone.Shade(.6) : fire.Light(2.2)).Fade(.8));
            });
            pen.Glow(x, 1150, 620, fire.Fade(.45), .8);
        }
        foreach (var (x, y, size) in new[] { (250, 1050, 190), (2330, 1030, 210), (640, 920, 110), (1940, 930, 120) }) pen.Rock(x, y, size, x, stone.Light(.5));
        // Height is asked with seed + 1. With the same seed x and y would get the same number and
        // the sparks would line up on a slanting line.
        for (int i = 0; i < 60; i++) pen.FillUnlit(Oval(Dice.At(seed, i) * width, Dice.At(seed + 1, i) * 1200, 3 + i % 4, 3 + i % 4), fire.Light(1.8).Fade(.8));
    };

    static Action<Pen, int> Undersea(uint water) => (pen, seed) =>
    {
        double width = Halls.Size.Width, height = Halls.Size.Height;
        var sea = Hex(water);
        var dice = new Dice(seed);
        pen.GradientDown(RoundBox(0, 0, width, height, 0), sea.Light(2.2), sea, sea.Shade(1.5));
        for (int i = 0; i < 7; i++) pen.Shaft(width * (i + .5) / 7, -120, 1.62 - i * .06, 1.74 - i * .06, 1250, SKColors.White, .20, 60);
        // Layers run from far to near. Their ridges drop from 760 to 880 and grow smoother, 120,
        // 86, then 52, and only the last gets an outline and sand colours.
        for (int layer = 0; layer < 3; layer++)
        {
            // The wreck must come before the nearest reef, because the reef is what buries its
            // keel: the hull reaches about 140 below the foot at 900.
            if (layer == 2) DrawWreck(pen, width / 2, 900);
            var reef = Ridge(width, 760 + layer * 60, 120 - layer * 34, seed + layer * 7, 380, height + 20);
            if (layer < 2) pen.Fill(reef, sea.Shade(.5 + layer * .4));
            else
            {
                pen.Ink(reef, 6);
                pen.GradientDown(reef, Hex(0xE8D8A8).Mix(sea, .35), Hex(0xC8B080).Mix(sea, .45), sea.Shade(1.4));
                pen.Clip(reef, () =>
                {
                    for (int i = 0; i < 40; i++) pen.Stroke(Curve(false, (dice.Between(0, width), 900 + i * 14), (dice.Between(0, width), 906 + i * 14)), 6, sea.Light(1.5).Fade(.18));
                });
            }
            // Layer 0 grows no weed, yet its places are still thrown and move the dice on, so
            // skipping the loop there would rearrange everything after it. Pick throws only on
            // layer 2, because the other branch is not evaluated.
            for (int i = 0; i < 10; i++)
            {
                // The weed keeps to both edges, below 620 or above 1940, and leaves the wreck in
                // view.
                double x = dice.Chance(.5) ? dice.Between(0, 620) : dice.Between(1940, width);
                double foot = 860 + layer * 90 + dice.Between(0, 120);
                if (layer > 0) DrawWeed(pen, x, foot, .8 + layer * .5, seed + i, layer == 1 ? sea.Shade(.9) : dice.Pick(Hex(0x5AA05A), Hex(0x8ABA4A), Hex(0x3F8A70)), layer == 2);
            }
        }
        foreach (var (x, y, size, colour) in new[] { (330, 1190, 1.5, Hex(0xF08A8A)), (2260, 1180, 1.7, Hex(0xF0A84A)), (560, 1290, 1.1, Hex(0xB88AD8)), (2060, 1300, 1.0, Hex(0xF08A8A)) })
            DrawCoral(pen, x, y, size, colour, (int)x);
        for (int i = 0; i < 5; i++) DrawFish(pen, dice.Between(200, 2360), dice.Between(240, 640), dice.Between(.7, 1.3), dice.Pick(Hex(0xF0A030), Hex(0xE86A5A), Hex(0xF0E27A)), i % 2 == 0);
        for (int i = 0; i < 70; i++)
        {
            double size = dice.Between(4, 17);
            double x = dice.Between(0, width);
            double y = dice.Between(0, height);
            pen.Stroke(Oval(x, y, size, size), 3, SKColors.White.Fade(.55));
            // The shine sits up and to the left at .35 of the radius: a bubble of 10 has it 3.5
            // off centre and 2.2 in radius.
            pen.Dot(x - size * .35, y - size * .35, size * .22, size * .22, SKColors.White.Fade(.8));
        }
    };

    /// <summary>A proud ship that went the wrong way up to the last, and a little beyond. The sand hides how it ended.</summary>
    static void DrawWreck(Pen pen, double x, double foot) => pen.At(x, foot, -7, 1, 1, () =>
    {
        var wood = Hex(0x7A5A50);
        var linen = Hex(0xB8C8C0);
        var gold = Hex(0xE0B850);
        // Masts and sails come before the hull, whose side hides the mast feet at -250.
        foreach (var (mast, top, lean) in new[] { (-250, -600, -26), (90, -760, 18) })
        {
            pen.Cel(Strip(40, 22, (mast, -250), (mast + lean, top)), wood.Shade(.2), 6, 8);
            pen.Cel(Strip(20, 14, (mast - 190, top + 130), (mast + 190, top + 96)), wood, 5.5, 5);
            pen.Cel(Polygon(mast, 3, (mast - 176, top + 136), (mast + 180, top + 104), (mast + 150, top + 250), (mast + 172, top + 400), (mast + 84, top + 330),
                (mast + 30, top + 420), (mast - 40, top + 322), (mast - 130, top + 410), (mast - 146, top + 260)), linen.Shade(mast > 0 ? 0 : .3), 6, 16);
        }
        // The lookout is centred on 108, the tip of the second mast: 90 plus its lean of 18. It
        // does not follow if that mast is moved.
        pen.Cel(Polygon(4, 1, (38, -800), (178, -800), (160, -730), (56, -730)), wood.Light(.2), 6, 8);
        pen.Skull(94, -500, .42, hasHorns: false);
        pen.Cel(Strip(34, 14, (-500, -330), (-760, -470)), wood, 6, 8);
        var hull = Smooth(Sharp(-600, -390), (-380, -300), (0, -270), Sharp(250, -300), Sharp(270, -450), (420, -466), Sharp(600, -520), (560, -240), Sharp(480, 120), (0, 140), (-330, 110));
        pen.Cel(hull, wood, 7, 26);
        pen.Clip(hull, () =>
        {
            // The seams run to 620 on both sides, past the hull's ends, and the clip cuts them to
            // its outline. They spread by 62 at the bow, 56 amidships and 70 at the stern.
            for (int plank = 0; plank < 8; plank++)
                pen.Stroke(Curve(false, (-620, -340 + plank * 62), (0, -214 + plank * 56), (620, -400 + plank * 70)), 5, Ink.Fade(.42));
            pen.Fill(Blob(-350, -90, 96, 74, 5, .22), Ink.Fade(.85));
        });
        pen.Cel(RoundBox(246, -476, 372, 34, 8), gold.Shade(.3), 5.5, 6);
        for (int window = 0; window < 3; window++)
        {
            pen.Cel(RoundBox(300 + window * 88, -410, 62, 84, 20), gold.Shade(.2), 5, 5);
            pen.FillUnlit(RoundBox(311 + window * 88, -398, 40, 62, 14), Hex(0xFFE690));
        }
        pen.Glow(420, -370, 220, Hex(0xFFE690).Fade(.5));
        // Each port lies 6 higher than the one before, to follow the rise of the hull. The lid
        // ends 4 above the opening and so looks propped up.
        for (int port = 0; port < 5; port++)
        {
            pen.Cel(RoundBox(-210 + port * 140, -150 - port * 6, 66, 60, 8), wood.Shade(.9), 5, 4);
            pen.Cel(RoundBox(-214 + port * 140, -194 - port * 6, 74, 40, 6), Hex(0xA8483A), 5, 5);
        }
        for (int barnacle = 0; barnacle < 14; barnacle++)
            pen.Cel(Blob(-420 + barnacle * 66, 30 + Dice.SwingAt(5, barnacle) * 40, 15, 12, barnacle, .1), Hex(0xC8D0B8), 3.6, 3);
    });

    static void DrawWeed(Pen pen, double x, double foot, double size, int seed, SKColor colour, bool inked)
    {
        for (int blade = -1; blade <= 1; blade++)
        {
            // The added 4 and 9 keep the indexes positive and apart: lean asks 3 to 5, height asks
            // 8 to 10.
            double lean = Dice.SwingAt(seed, blade + 4) * 40 * size;
            double top = foot - (150 + 90 * Dice.At(seed, blade + 9)) * size;
            double from = x + blade * 22 * size;
            // The inner points lie at one and two thirds of the height and lean to opposite sides,
            // which gives an S. With foot 1000, size 1 and dice at .5 the top is 805 and the
            // points lie at 935 and 870.
            var leaf = Strip(22 * size, 7 * size, (from, foot), (from + lean, (foot * 2 + top) / 3), (from - lean * .6, (foot + top * 2) / 3), (from + lean, top));
            if (inked) pen.Cel(leaf, colour, 4.6, 5);
            else pen.Fill(leaf, colour);
        }
    }

    static void DrawCoral(Pen pen, double x, double y, double size, SKColor colour, int seed) => pen.Sized(x, y, size, () =>
    {
        pen.GroundShadow(8, 2, 70, 14);
        // Each branch leaves the middle at .12 of its reach, has covered .7 of it at .45 of the
        // height and then turns upwards. The thick stump is last and covers the joints. Adding 99
        // keeps the shade index positive, from 33 to 159.
        foreach (var (tipX, tipY, width) in new[] { (-66, -92, 22), (60, -104, 24), (-24, -136, 26), (24, -128, 24), (0, -80, 40) })
            pen.Cel(Strip(width, width * .7, (tipX * .12, 2), (tipX * .7, tipY * .45), (tipX, tipY)), colour.Shade(Dice.At(seed, tipX + 99) * .3), 5, 6);
    });

    static void DrawFish(Pen pen, double x, double y, double size, SKColor colour, bool mirrored) => pen.Sized(x, y, size, () =>
    {
        // The fish looks left unless mirrored. The tail is painted first so that the body covers
        // its root.
        pen.Cel(Smooth((40, 0), Sharp(84, -32), (74, 0), Sharp(84, 32)), colour.Shade(.4), 4.6, 5);
        pen.Cel(Smooth((-58, 4), (-30, -30), (14, -32), (52, 0), (14, 30), (-30, 30)), colour, 5, 8);
        pen.Cel(Smooth((-6, 2), (22, -6), (18, 16)), colour.Shade(.4), 3.6, 3);
        pen.Dot(-34, -6, 9, 10, SKColors.White);
        pen.Dot(-37, -5, 4.6, 6, Ink);
    }, mirrored);

    /// <summary>A rock that floats where there is no below.</summary>
    static Action<Pen, int> Space(uint night) => (pen, seed) =>
    {
        double width = Halls.Size.Width, height = Halls.Size.Height;
        var sky = Hex(night);
        pen.GradientDown(RoundBox(0, 0, width, height, 0), sky.Shade(2.2), sky.Shade(.8), Hex(0xE07AB8).Mix(sky, .4));
        foreach (var (x, y, radius, colour) in new[] { (700, 400, 760, 0x4A9AF0), (1900, 520, 820, 0xF06AB0), (1280, 300, 560, 0xB08AFF) }) pen.Glow(x, y, radius, Hex((uint)colour).Fade(.4), .6);
        var dice = new Dice(seed);
        for (int i = 0; i < 320; i++)
        {
            double size = dice.Between(1.5, 5);
            pen.FillUnlit(Oval(dice.Between(0, width), dice.Between(0, 1000), size, size), SKColors.White.Fade(dice.Between(.4, 1)));
        }
        foreach (var (x, y, radius, colour) in new[] { (430, 330, 130, 0xF0A860), (2120, 240, 84, 0x7AD0C8) })
        {
            pen.Cel(Blob(x, y, radius, radius, 2, .01, 16), Hex((uint)colour), 6, 24);
            pen.At(x, y, -16, 1, 1, () => pen.Stroke(Blob(0, 0, radius * 1.6, radius * .3, 1, .01, 16), 12, Hex(0xFFE9C0).Fade(.85)));
        }
        // Small islands first, so the large one in front can overlap them.
        foreach (var (x, y, half) in new[] { (300, 860, 170), (2290, 820, 200), (700, 700, 90), (1960, 660, 80) }) Island(x, y, half);
        Island(width / 2, 980, 1040);

        void Island(double x, double y, double half)
        {
            var rock = sky.Mix(Hex(0xA890B8), .55);
            // Jitter and shading scale with the half width, so small rocks are not torn apart by
            // roughness meant for the large one. The lowest point lies .64 of it below the
            // surface.
            pen.Cel(Polygon((int)x, half * .02, (x - half, y), (x - half * .7, y + half * .24, 0, 30), (x - half * .2, y + half * .5, 0, 30), (x + half * .1, y + half * .64, 0, 20),
                (x + half * .5, y + half * .36, 0, 30), (x + half, y)), rock.Shade(.5), 6, half * .06);
            // The top covers the rock's straight upper edge. The fixed 12 keeps small islands from
            // looking flat: a half width of 80 gives 23 instead of 11, while 1040 gives about 158.
            var top = Blob(x, y, half, half * .14 + 12, (int)half, .02, 16);
            pen.Ink(top, 6);
            pen.GradientDown(top, rock.Light(1.4), rock);
        }
    };
}

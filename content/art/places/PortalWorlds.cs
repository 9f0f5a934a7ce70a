/*
 * Paints the scenes for the portal names. Draw looks the name up in a table of static methods, and
 * the chosen one paints its whole picture from back to front, so the order of the calls decides
 * what covers what. Some scenes begin with a cave or a hall and paint straight onto it;
 * WindyHarvest and OrcCamp build a Panorama, put their things into it and close it with Finish.
 * Helpers such as Spire, Column and Nest draw one object each. No state is kept between calls:
 * what varies a shape is a constant, a loop counter or a position.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// Worlds behind the demon portal, each built by the demons who live there. The way back stands in the middle and covers it from 560 to 1200; the
/// landmark rises behind, and things to the left and right frame the fighters.
/// </summary>
sealed class PortalWorlds : Place
{
    /// <summary>
    /// Middle is the x on which the landmarks are centred, and Foot the y of the ground they stand
    /// on. Things nearer to the viewer have a larger y than Foot.
    /// </summary>
    const double Middle = 1280, Foot = 900;

    static readonly SKColor Bone = Hex(0xEFE4C8), Gloom = Hex(0x1C1028), Frost = Hex(0xBFE6FA), Timber = Hex(0x8A5730);

    /// <summary>
    /// The keys are also what Names reports. A number without an entry, such as portal/4, is
    /// therefore not found by Place, and Places paints the missing picture instead. A new world
    /// needs a method and an entry here.
    /// </summary>
    static readonly Dictionary<string, Action<Pen>> worlds = new()
    {
        ["portal/1"] = FrozenClub, ["portal/2"] = WindyHarvest, ["portal/3"] = MushroomWood, ["portal/5"] = HallOfTheSkull, ["portal/7"] = HornedTemple,
        ["portal/8"] = OrcCamp, ["portal/10"] = EngineRoom,
    };

    public override IEnumerable<string> Names => worlds.Keys;

    public override SKSizeI Size => Halls.Size;

    public override void Draw(Pen pen, string name) => worlds[name](pen);

    // ---- ghosts and ice

    /// <summary>Whoever is cold enough gets in.</summary>
    static void FrozenClub(Pen pen)
    {
        pen.Cave(Halls.Size, 31, Hex(0x5E8AC4), Hex(0xD8F4FF));
        // X counts from Middle. The list runs from back to front: the outer spires first, then the
        // great one at 0, and last the two small ones that stand before it.
        ReadOnlySpan<(int X, int Half, int Top)> spires =
            [(-500, 70, 470), (500, 76, 440), (-390, 96, 300), (400, 100, 330), (-250, 118, 190), (262, 122, 220), (0, 190, 70), (-130, 84, 420), (136, 88, 400)];
        foreach (var (x, half, top) in spires) Spire(pen, Middle + x, half, top);
        // The sign hangs on the great spire, whose tip is at y 70, so it has to be drawn after the
        // spires.
        pen.At(Middle, 330, () =>
        {
            pen.Glow(0, 0, 260, Hex(0xFF9AE0).Fade(.7));
            // Six equal arms, 60 degrees apart, make a snowflake; each is drawn pointing up and
            // then turned.
            for (int arm = 0; arm < 6; arm++)
                pen.At(0, 0, arm * 60, 1, 1, () =>
                {
                    pen.Cord(15, 8, Hex(0xFFD0F4), (0, 0), (0, -96));
                    foreach (int side in Sides) pen.Cord(12, 6, Hex(0xFFD0F4), (0, -56), (side * 30, -86));
                });
        });
        // The carpet widens from 420 at the foot of the spires to 860 at y 1450, which makes it
        // run towards the viewer.
        var carpet = Polygon(3, 1, (Middle - 210, Foot), (Middle + 210, Foot), (Middle + 430, 1450), (Middle - 430, 1450));
        pen.Cel(carpet, Hex(0xA83A6A), 5, 12);
        foreach (int side in Sides)
        {
            // The rope ends at y 960 and 1070, on the two posts set at 440 and 610 from the
            // middle. It is drawn first so that the posts cover its ends; move a post and the rope
            // must move too.
            pen.Cord(20, 11, Hex(0xD85A8A), (Middle + side * 440, 960), (Middle + side * 530, 1060), (Middle + side * 610, 1070));
            // The second post is nearer, so it stands lower and is 1.3 times as large.
            foreach (var (x, y, size) in new[] { (440, 1040, 1.0), (610, 1180, 1.3) })
            {
                pen.GroundShadow(Middle + side * x, y, 46 * size, 12 * size);
                pen.Cel(RoundBox(Middle + side * x - 10 * size, y - 120 * size, 20 * size, 120 * size, 6), Gold, 5, 5);
                pen.Cel(Blob(Middle + side * x, y - 124 * size, 20 * size, 20 * size), Gold, 5, 5);
                pen.Cel(Blob(Middle + side * x, y, 38 * size, 11 * size), Gold.Shade(.4), 5, 4);
            }
        }
        Snowman(pen, 330, 1210, 1.75, isDoctor: true);
        Snowman(pen, 2230, 1190, 1.95, isDoctor: false);
    }

    static void Spire(Pen pen, double x, double half, double top)
    {
        // The point is 1.7 times as high as the spire is half wide, so wide and narrow spires have
        // the same slope. With half 100 and top 330 the shoulder is at 500.
        double shoulder = top + half * 1.7;
        // Tint and outline are picked by x, so moving a spire sideways also changes how it looks.
        var ice = Frost.Mix(Hex(0x6AA8E8), Dice.At((int)x) * .45);
        var spire = Polygon((int)x, 2, (x - half, Foot + 20), (x - half, shoulder), (x, top), (x + half, shoulder), (x + half, Foot + 20));
        pen.Cel(spire, ice, 6, half * .2);
        // The clip holds facets and windows inside the outline. With half 100 and top 330 the
        // fourth window would begin at 925, below the base at 920, and is cut away.
        pen.Clip(spire, () =>
        {
            // A light face on the left and a dark one on the right, both up to the tip, turn the
            // flat outline into a crystal with its front between them.
            pen.Fill(Polygon(2, 1, (x - half, Foot + 20), (x - half, shoulder), (x, top), (x - half * .34, shoulder + half * .3), (x - half * .34, Foot + 20)), SKColors.White.Fade(.42));
            pen.Fill(Polygon(3, 1, (x + half, Foot + 20), (x + half, shoulder), (x, top), (x + half * .46, shoulder + half * .3), (x + half * .46, Foot + 20)), Hex(0x3A62B0).Fade(.34));
            for (int row = 0; row < 4; row++)
                pen.FillUnlit(RoundBox(x - half * .12, shoulder + half * (.8 + row * 1.15), half * .34, half * .56, half * .16), (row % 2 == 0 ? Hex(0xFFE08A) : Hex(0xFF9AE0)).Fade(.85));
        });
    }

    static void Snowman(Pen pen, double x, double y, double size, bool isDoctor) => pen.Sized(x, y, size, () =>
    {
        var snow = Hex(0xF2F8FF);
        pen.GroundShadow(10, 0, 96, 20);
        // The arms come before the snow, so the middle ball covers the ends at the shoulders.
        foreach (int side in Sides) pen.Cord(10, 5, Timber, (side * 50, -120), (side * 104, -162), (side * 128, -150));
        pen.Cel(Blob(0, -58, 80, 66, 1, .03), snow, 5, 12);
        pen.Cel(Blob(0, -144, 58, 50, 2, .03), snow, 5, 10);
        pen.Cel(Blob(0, -212, 44, 42, 3, .03), snow, 5, 8);
        pen.Cel(Smooth((-44, -186), (0, -170), (44, -186), (46, -168), (0, -150), (-46, -168)), isDoctor ? Brick : Sea, 4.6, 5);
        foreach (int side in Sides) pen.Dot(side * 16, -222, 5.5, 7, Ink);
        pen.Cel(Polygon(1, .4, (-4, -214), (4, -202), (54, -200, 0, 3)), Hex(0xF0902A), 4, 3);
        for (int button = 0; button < 3; button++) pen.Dot(0, -136 + button * 42, 6, 6, Ink);
        // The doctor gets a cap, then the flat board over it, then the tassel. The return keeps
        // the top hat below for the other snowman.
        if (isDoctor)
        {
            pen.Cel(Polygon(2, .6, (-34, -242), (34, -242), (30, -268), (-30, -268)), Hex(0x3A3A52), 4.6, 4);
            pen.Cel(Polygon(3, .6, (-66, -268), (0, -290), (66, -268), (0, -250)), Hex(0x4A4A66), 4.6, 4);
            pen.Cord(6, 3, Gold, (0, -270), (52, -262), (56, -228));
            return;
        }
        // Brim first, then the crown, which stands on it and hides its middle.
        pen.Cel(Smooth(Sharp(-62, -240), (0, -250), Sharp(62, -240), (0, -228)), Hex(0x3A3A52), 4.6, 4);
        pen.Cel(Polygon(4, .8, (-36, -244), (36, -244), (40, -304), (-38, -304)), Hex(0x4A4A66), 4.6, 6);
    });

    // ---- birds and those who are paid in bones

    static void WindyHarvest(Pen pen)
    {
        var sand = Hex(0xF0D48E);
        var straw = Hex(0xE6BC50);
        var view = new Panorama(pen, Halls.Size, 42, 560).Sky(7).Mountains(5, 190).Hills(Hex(0xD0B060), woods: 0).Earth(Hex(0xF2D27A), Hex(0xD8AE52), Hex(0xA47A3A))
            .Clearing(1190, 900, Hex(0xD8B478));
        // The landmark stands on Middle; the rows of sheaves below leave room for it.
        view.Put(890, () => pen.Windmill(Middle, 900, 2.15));
        foreach (var (x, y, sibling, size) in new[] { (620, 920, 0, 1.35), (360, 1000, 3, 1.5), (1960, 920, 1, 1.4), (2230, 1010, 2, 1.65) }) view.Put(y, () => pen.Scarecrow(x, y, size, sibling));
        for (int row = 0; row < 5; row++)
            for (int i = 0; i < 26; i++)
            {
                // Each row starts 37 further right than the one behind it, and each sheaf is
                // shifted a little more, so they do not line up in columns.
                double x = i * 100 + row * 37 + Dice.SwingAt(row, i) * 20;
                double y = 850 + row * 44;
                // Keeps x from 850 to 1710 free, for the windmill and whoever meets before it.
                if (Math.Abs(x - Middle) < 430) continue;
                // Counts through the rows, so row 2, place 3 is 55 and no two sheaves share a
                // number. The 26 must stay the same as in the loop above.
                int number = row * 26 + i;
                view.Put(y, () => Sheaf(pen, x, y, .62 + row * .13, straw, number));
            }
        foreach (var (x, y, size) in new[] { (250, 1270, 2.4), (470, 1310, 1.9), (2330, 1280, 2.5) }) view.Put(y, () => pen.HayBale(x, y, size, x));
        view.Put(1290, () => pen.Pumpkin(2090, 1300, 1.7));
        view.Finish(Hex(0xB89848), 120, flowers: false, foreground: false);
        // Comes after Finish, so that the dust blows across the finished view and not behind it.
        Gusts(pen, sand, 17);
    }

    static void Sheaf(Pen pen, double x, double y, double size, SKColor straw, int seed) => pen.Sized(x, y, size, () =>
    {
        // Five stalks fan out from the foot. Their tips run from -24 to 52, more to the right than
        // to the left, so they bend the way the gusts blow. The offsets 3 and 9 keep the picks for
        // bend and shade apart.
        for (int i = -2; i <= 2; i++) pen.Cel(Strip(9, 15, (i * 5, 0), (i * 11 + Dice.SwingAt(seed, i + 3) * 6, -64), (i * 19 + 14, -110)), straw.Shade(Dice.At(seed, i + 9) * .3), 3.4, 3);
        // Covers the stalks where they are narrowest and so seems to tie them.
        pen.Cel(RoundBox(-17, -46, 34, 13, 5), Brick, 3.4, 2);
    });

    /// <summary>
    /// Nearly the same as DrawDust in PlaceTable, with fewer and fainter strokes. That one is
    /// protected and cannot be called from here, so a change to one does not reach the other.
    /// </summary>
    static void Gusts(Pen pen, SKColor sand, int seed)
    {
        var dice = new Dice(seed);
        for (int i = 0; i < 80; i++)
        {
            // Strokes may begin left of the picture, so that some are already under way at its
            // edge. The draws come from one series: changing their order changes the whole storm.
            double x = dice.Between(-200, 2560);
            double y = dice.Between(300, 1300);
            double length = dice.Between(160, 620);
            pen.Fill(Brush(dice.Between(4, 13), (x, y), (x + length * .5, y - dice.Between(4, 40)), (x + length, y + dice.Swing(18))), sand.Light(1.2).Fade(dice.Between(.1, .32)));
        }
    }

    // ---- what grows in the dark

    static void MushroomWood(Pen pen)
    {
        pen.Cave(Halls.Size, 27, Hex(0x3E7A4E), Hex(0xB8F08A));
        // The two at the sides come first, because the great one in the middle and the small ones
        // at its foot stand before them.
        Toadstool(pen, 690, 880, 1.25, Hex(0x8A6AC8), 3);
        Toadstool(pen, 1890, 890, 1.4, Hex(0xE0A03A), 4);
        // At 2.7 the cap, 326 units high, reaches up to about y 50, so there is little room to
        // make it larger.
        Toadstool(pen, Middle, 930, 2.7, Hex(0xD8483A), 5);
        Toadstool(pen, 930, 960, .62, Hex(0xE0A03A), 6);
        Toadstool(pen, 1690, 970, .7, Hex(0x8A6AC8), 7);
        Toadstool(pen, 150, 1090, 1.3, Hex(0xD8483A), 8);
        Toadstool(pen, 2430, 1080, 1.2, Hex(0x4AA0B0), 9);
        Flytrap(pen, 420, 1240, 1.9, mirrored: false);
        Flytrap(pen, 2150, 1230, 1.7, mirrored: true);
        // Drawn last, so the specks float before everything else. Their radius runs through 4, 5,
        // 6 and 7.
        for (int i = 0; i < 44; i++) pen.FillUnlit(Oval(Dice.At(5, i) * 2560, 200 + Dice.At(6, i) * 900, 4 + i % 4, 4 + i % 4), Hex(0xE8FFA0).Fade(.75));
    }

    static void Toadstool(Pen pen, double x, double y, double size, SKColor hat, int seed) => pen.Sized(x, y, size, () =>
    {
        // Undoes the scaling for the outline, within limits: size 1.25 gives 4.8, which is drawn
        // as 6. The small one at .62 stops at 7, the great one at 2.4.
        double ink = Math.Clamp(6 / size, 2.4, 7);
        pen.GroundShadow(8, 2, 76, 14);
        pen.Cel(Smooth(Sharp(-52, 4), (-30, -60), (-26, -190), (26, -190), (32, -60), Sharp(56, 4), (0, 12)), Hex(0xF0E4C4), ink, 12);
        pen.Cel(Smooth((-46, -128), (0, -112), (46, -130), (34, -158), (-32, -158)), Hex(0xE0CFA4), ink * .8, 6);
        var gills = Blob(0, -184, 150, 26, seed, .01, 14);
        pen.Cel(gills, Hex(0xC8A888), ink, 4);
        pen.Clip(gills, () =>
        {
            // The lines start close together under the stem and spread to more than three times
            // that distance, as gills do. The outer ones leave the oval, and the clip trims them.
            for (int i = -9; i <= 9; i++) pen.Line(Hex(0x7A5648).Fade(.6), 3, (i * 5, -206), (i * 17, -160));
        });
        // Drawn over the gills, so only their lower part shows beneath the rim.
        var cap = Smooth(Sharp(-166, -184), (-150, -250), (-84, -310), (0, -326), (88, -306), (152, -246), Sharp(166, -184), (90, -204), (0, -208), (-90, -204));
        pen.Cel(cap, hat, ink, 16);
        // Spots near the rim are cut by the clip and seem to go on around the edge.
        pen.Clip(cap, () =>
        {
            foreach (var (spotX, spotY, radius) in new[] { (-92, -250, 23), (-30, -296, 19), (14, -242, 30), (86, -276, 20), (118, -222, 19), (-136, -206, 14), (-46, -222, 12) })
                pen.Cel(Blob(spotX, spotY, radius, radius * .78, seed + spotX, .06), Hex(0xFFF3D6), ink * .6, 4);
        });
    });

    /// <summary>Somebody has put it into a pot, which settles nothing.</summary>
    static void Flytrap(Pen pen, double x, double y, double size, bool mirrored) => pen.Sized(x, y, size, () =>
    {
        var leaf = Hex(0x6FB04A);
        var mouth = Hex(0xD84A6A);
        pen.GroundShadow(8, 2, 84, 16);
        // The leaves start at -70, behind the rim of the pot that is drawn at the end, so their
        // common root stays hidden.
        foreach (var (tipX, tipY) in new[] { (-110, -96), (104, -84), (-70, -140) })
            pen.Cel(Smooth(Sharp(0, -70), (tipX * .5, tipY - 24), Sharp(tipX, tipY), (tipX * .6, tipY + 34)), leaf.Shade(.3), 4.6, 6);
        pen.Cel(Strip(20, 15, (0, -60), (-26, -140), (8, -206)), leaf, 4.6, 5);
        pen.Cel(Smooth(Sharp(-6, -214), (40, -196), (100, -206), Sharp(132, -240), (70, -250), (10, -244)), mouth, 5, 6);
        pen.Cel(Smooth(Sharp(-16, -218), (-14, -276), (40, -312), (100, -300), Sharp(138, -262), (80, -266), (30, -246)), leaf, 5, 9);
        for (int tooth = 0; tooth < 5; tooth++)
        {
            // Five teeth hang from the upper jaw and four stand in the lower, shifted 8 to the
            // right. Their tips meet near y -230 and climb together to the right, along the slant
            // of the mouth.
            pen.Cel(Polygon(tooth, .3, (28 + tooth * 22, -252 - tooth * 4), (44 + tooth * 22, -255 - tooth * 4), (38 + tooth * 21, -230 - tooth * 5)), Bone, 3, 2);
            if (tooth < 4) pen.Cel(Polygon(tooth, .3, (36 + tooth * 22, -208 - tooth * 3), (52 + tooth * 22, -210 - tooth * 4), (44 + tooth * 21, -230 - tooth * 4)), Bone, 3, 2);
        }
        pen.Cel(Blob(34, -296, 17, 17), Hex(0xFFF9E0), 4, 3);
        pen.Dot(39, -294, 6, 7, Ink);
        // Pot and rim come last, since they cover the ends of leaves and stalk.
        pen.Cel(Polygon(3, .8, (-58, -66), (58, -66), (42, 4, 0, 6), (-42, 4, 0, 6)), Hex(0xC0683A), 5, 9);
        pen.Cel(RoundBox(-68, -84, 136, 26, 6), Hex(0xD07A48), 5, 5);
    }, mirrored);

    // ---- those who are only bones

    /// <summary>One enters by the mouth.</summary>
    static void HallOfTheSkull(Pen pen)
    {
        // Without arches the back wall stays plain behind the glow and the great skull.
        pen.Hall(new(Hex(0x6A6A74), Hex(0x747078), Hex(0xC8D0F0)) { Arches = [] }, 55);
        pen.Glow(Middle, 560, 760, Hex(0x9AA8F0).Fade(.4));
        // At 3.5 the skull spans about 441 to each side of the middle and nearly reaches the top
        // of the picture. The ribs begin at 620, clear of it.
        pen.Skull(Middle, 930, 3.5, hasHorns: false);
        foreach (int side in Sides)
        {
            for (int rib = 0; rib < 5; rib++)
            {
                double x = Middle + side * (620 + rib * 128);
                // Each rib stands 62 lower and is 22 taller than the one before, so the row comes
                // towards the viewer. Counting up from 0 draws the far ones first.
                double y = 980 + rib * 62;
                double high = 300 + rib * 22;
                pen.GroundShadow(x, y, 50, 12);
                // The rib bulges outwards and its tip bends back to the middle, so both rows close
                // like a chest. Every second one is darker, which keeps neighbours apart.
                pen.Cel(Strip(40, 12, (x, y), (x + side * 76, y - high * .5), (x + side * 30, y - high * .88), (x - side * 70, y - high)), Bone.Shade(.1 + rib % 2 * .16), 5.5, 8);
            }
            // Only the right one of the pair has horns.
            pen.Skull(Middle + side * 470, 1040, .42, hasHorns: side > 0);
        }
        pen.Skull(250, 1330, .62, hasHorns: false);
        pen.Candle(430, 1330, 2.2, 200);
        pen.Candle(2150, 1320, 2.4, 200);
        pen.Skull(2340, 1330, .7, hasHorns: true);
    }

    // ---- bulls, rams and columns

    /// <summary>The plan of the labyrinth is kept inside.</summary>
    static void HornedTemple(Pen pen)
    {
        // The y at which the columns end and the roof begins; wall, columns, beam and gable are
        // all measured from it.
        const double Cornice = 430;
        var marble = Hex(0xD8BE92);
        pen.Cave(Halls.Size, 61, Hex(0x8A6434), Hex(0xFFD87A));
        // The dark inside comes first, then its glow, so that the columns drawn later stand before
        // the light.
        pen.Cel(RoundBox(Middle - 540, Cornice, 1080, Foot - Cornice, 0), Hex(0x5A3A2A), 6, 0);
        pen.Glow(Middle, 720, 420, Hex(0xFFB84A).Fade(.75));
        // Runs from the lowest and widest step to the highest. They are 36 high but only 32 apart,
        // so each covers the upper edge of the one below and no gap shows.
        for (int step = 2; step >= 0; step--) pen.Cel(RoundBox(Middle - 600 - step * 46, Foot - 14 + step * 32, 1200 + step * 92, 36, 4), marble.Shade(step * .2), 5.5, 7);
        // The height is chosen so that the top comes out on the cornice: the foot is at 886, less
        // 456 gives 430. The wide gap between -290 and 290 is the entrance.
        foreach (int column in (int[])[-480, -290, 290, 480]) Column(pen, Middle + column, Foot - 14, 62, Foot - Cornice - 14, marble);
        // The horns come before the gable, which hides their roots, so they seem to grow from
        // behind the roof.
        foreach (int side in Sides)
            pen.Cel(Strip(104, 10, (Middle + side * 90, 262), (Middle + side * 330, 250), (Middle + side * 450, 130), (Middle + side * 400, 10)), Bone, 7, 20);
        pen.Cel(Polygon(4, 1.5, (Middle - 610, Cornice - 70), (Middle, 170), (Middle + 610, Cornice - 70)), marble.Light(.2), 7, 16);
        pen.Cel(Polygon(5, 1.5, (Middle - 470, Cornice - 92), (Middle, 216), (Middle + 470, Cornice - 92)), marble.Shade(.7), 5, 0);
        // The beam lies from 358 to 434 and covers both the lower edge of the gable and the tops
        // of the columns.
        pen.Cel(RoundBox(Middle - 620, Cornice - 72, 1240, 76, 6), marble, 6, 12);
        for (int i = -9; i <= 9; i++) pen.Cel(RoundBox(Middle + i * 64 - 13, Cornice - 58, 26, 46, 3), marble.Shade(.5), 4, 4);
        pen.At(Middle, 330, () =>
        {
            pen.Cel(Smooth((-96, -76), (0, -100), (96, -76), (74, 20), (52, 78), (0, 96), (-52, 78), (-74, 20)), marble.Light(.5), 6, 12);
            foreach (int side in Sides)
            {
                pen.Cel(Smooth(Sharp(side * 88, -60), (side * 150, -64), Sharp(side * 166, -20), (side * 110, -14)), marble, 5, 6);
                pen.Cel(Blob(side * 40, -26, 18, 15), Gold.Light(1), 4.6, 3);
                pen.Dot(side * 38, -24, 6, 8, Ink);
                pen.Line(8, (side * 66, -52), (side * 20, -38));
                pen.Dot(side * 20, 52, 8, 11, Ink);
            }
            // The ring is drawn last, over the muzzle and between the nostrils.
            pen.Stroke(Oval(0, 82, 26, 24), 9, Gold);
        });
        Column(pen, 420, 1200, 74, 330, marble, isBroken: true);
        Column(pen, 2190, 1190, 80, 210, marble, isBroken: true);
        foreach (var (x, y, turn) in new[] { (190, 1290, 12), (2390, 1300, -10) })
        {
            // The shadow stays outside the turned block, so it lies flat while the fallen drum
            // tilts.
            pen.GroundShadow(x, y + 60, 130, 22);
            pen.At(x, y, turn, 1, 1, () =>
            {
                pen.Cel(RoundBox(-110, -64, 200, 128, 12), marble.Shade(.25), 5.5, 14);
                for (int flute = 0; flute < 3; flute++) pen.Line(Ink.Fade(.4), 4, (-100, -32 + flute * 32), (70, -32 + flute * 32));
                pen.Cel(Oval(90, 0, 34, 64), marble.Light(.5), 5.5, 6);
            });
        }
    }

    static void Column(Pen pen, double x, double foot, double radius, double height, SKColor marble, bool isBroken = false)
    {
        pen.GroundShadow(x + 10, foot, radius * 1.6, radius * .3);
        double top = foot - height;
        // The broken shaft ends in a jagged edge with its peak at top. The whole one narrows to
        // .84 and stops 30 below top, where the capital, 38 high, hides the end.
        var shaft = isBroken
            ? Polygon((int)x, 2, (x - radius, foot - 20), (x - radius * .9, top + 40), (x - radius * .3, top), (x, top + 46), (x + radius * .5, top + 16),
                (x + radius * .9, top + 70), (x + radius, foot - 20))
            : Polygon((int)x, 1, (x - radius, foot - 20), (x - radius * .84, top + 30), (x + radius * .84, top + 30), (x + radius, foot - 20));
        pen.Cel(shaft, marble, 6, 14);
        pen.Clip(shaft, () =>
        {
            // Five flutes draw closer together towards the top, like the shaft. They run the full
            // height, and the clip ends them at the edge, jagged or not.
            for (int flute = -2; flute <= 2; flute++) pen.Line(Ink.Fade(.32), 5, (x + flute * radius * .38, foot), (x + flute * radius * .33, top));
        });
        // Comes after the flutes, so that the shading falls on them too.
        pen.Rounding(shaft, .7);
        pen.Cel(RoundBox(x - radius * 1.25, foot - 30, radius * 2.5, 32, 6), marble.Shade(.2), 5.5, 6);
        if (!isBroken) pen.Cel(RoundBox(x - radius * 1.25, top, radius * 2.5, 38, 6), marble.Light(.3), 5.5, 6);
    }

    // ---- orcs

    static void OrcCamp(Pen pen)
    {
        var hide = Hex(0xB0503C);
        var view = new Panorama(pen, Halls.Size, 83, 560).Sky().Mountains(5, 330).Hills(Hex(0x9A665A), woods: 0).Earth(Hex(0xC89A88), Hex(0x9A6A5C), Hex(0x6A4044))
            .Clearing(1190, 900, Hex(0xB08470));
        // Fence, towers and skull go into the view as one thing, so their order among themselves
        // is the order of the calls in here.
        view.Put(880, () =>
        {
            // 27 logs, 62 apart, span 806 to each side, so log 13 stands exactly in the middle.
            // Change the count and the 806 and the 13 have to change with it.
            for (int log = 0; log < 27; log++)
            {
                double x = Middle - 806 + log * 62;
                // Logs 8 to 18 are 110 taller and make the gate. Each top is shifted a little
                // more, so the fence is uneven.
                double top = 560 + Dice.SwingAt(8, log) * 26 - (Math.Abs(log - 13) < 6 ? 110 : 0);
                pen.Cel(Polygon(log, 1.4, (x - 30, 900), (x - 29, top + 60), (x, top, 0, 4), (x + 29, top + 60), (x + 30, 900)), Timber.Shade(Dice.At(9, log) * .45), 5.5, 9);
            }
            foreach (int y in (ReadOnlySpan<int>)[680, 800]) pen.Cel(RoundBox(Middle - 830, y, 1660, 26, 8), Timber.Light(.4), 5, 5);
            foreach (int side in Sides) Watchtower(pen, Middle + side * 560, 900, hide, side);
            pen.Skull(Middle, 560, 1.45, hasHorns: true);
        });
        // The x of a tent also serves as its seed, so a tent that is moved also changes its
        // outline.
        foreach (var (x, y, size, colour) in new[] { (330, 970, 1.75, hide), (2240, 980, 1.9, Hex(0x6E8A4A)) }) view.Put(y, () => pen.Tent(x, y, size, colour, x));
        view.Put(1260, () => Cauldron(pen, 470, 1270, 1.9));
        view.Put(1250, () => Drum(pen, 2080, 1260, 1.7, hide));
        view.Put(1300, () => Drum(pen, 2280, 1320, 1.35, Hex(0x6E8A4A)));
        view.Finish(Hex(0x7A5A4A), 130, flowers: false, foreground: false);
    }

    static void Watchtower(Pen pen, double x, double foot, SKColor hide, int seed)
    {
        // Only the lower ends of the legs follow foot. Platform, boards and roof have a fixed y,
        // so another foot makes the legs longer or shorter and leaves the rest where it is.
        foreach (int side in Sides) pen.Cel(Strip(26, 22, (x + side * 92, foot), (x + side * 66, 380)), Timber, 5.5, 6);
        pen.Cel(RoundBox(x - 120, 410, 240, 26, 5), Timber.Light(.3), 5.5, 5);
        for (int board = 0; board < 6; board++) pen.Cel(RoundBox(x - 112 + board * 38, 330, 34, 84, 4), Timber.Shade(board % 2 * .25), 4.6, 5);
        foreach (int side in Sides) pen.Cel(RoundBox(x + side * 96 - 9, 200, 18, 140, 3), Timber, 5, 4);
        pen.Cel(Polygon(seed + 4, 2, (x - 156, 232, 0, 6), (x, 90, 6, 8), (x + 156, 232, 6, 6)), hide, 6, 14);
        pen.Flag(x, 92, hide.Light(.3), 1.9);
    }

    static void Cauldron(Pen pen, double x, double y, double size) => pen.Sized(x, y, size, () =>
    {
        pen.GroundShadow(6, 2, 100, 18);
        // Each log lies 34 further right and is turned 28 degrees more: -42, -14, 14 and 42, a
        // loose heap under the pot.
        for (int log = 0; log < 4; log++) pen.At(log * 34 - 52, -8, log * 28 - 42, 1, 1, () => pen.Cel(RoundBox(-44, -10, 88, 20, 9), Timber, 4.6, 4));
        foreach (int flame in (int[])[-40, 0, 40]) pen.Flame(flame, -16, .8);
        foreach (int side in Sides) pen.Cel(Strip(12, 10, (side * 100, 6), (side * 8, -236)), Timber.Shade(.2), 4.6, 4);
        pen.Cord(7, 3, Hex(0x6A6A78), (0, -226), (0, -142));
        pen.Cel(Smooth(Sharp(-62, -136), (-76, -88), (-40, -46), (40, -46), (76, -88), Sharp(62, -136)), Hex(0x4A4A5A), 5, 10);
        // The brew is drawn over the upper edge of the pot, and the bone after it, so the bone
        // seems to stick in the liquid.
        pen.Cel(Blob(0, -136, 70, 16, 2, .02, 12), Hex(0x8FC04A), 5, 3);
        pen.Cel(Strip(14, 12, (26, -136), (44, -186)), Bone, 4, 3);
        foreach (int knob in Sides) pen.Cel(Blob(45 + knob * 8, -190, 10, 10), Bone, 4, 2);
    });

    static void Drum(Pen pen, double x, double y, double size, SKColor paint) => pen.Sized(x, y, size, () =>
    {
        pen.GroundShadow(6, 2, 84, 16);
        pen.Cel(Polygon(3, 1, (-66, -110), (66, -110), (54, -4, 0, 12), (-54, -4, 0, 12)), paint, 5, 10);
        // Each lace is a V. Its right end lies 2 units from the left end of the next, so the five
        // read as one zigzag; they stand closer below because the drum narrows there.
        for (int i = -2; i < 3; i++) pen.Line(Bone, 6, (i * 26 - 12, -106), (i * 22, -14), (i * 26 + 12, -106));
        // The skin lies over the upper ends of the laces and hides them.
        pen.Cel(Blob(0, -112, 70, 21, 3, .02, 12), Hex(0xF0DCB4), 5, 4);
        pen.Cel(Strip(9, 9, (-20, -118), (64, -164)), Timber, 4, 3);
        pen.Cel(Blob(-22, -118, 14, 12), Brick, 4, 3);
    });

    // ---- machines, and the birds who nest on them

    static void EngineRoom(Pen pen)
    {
        var steel = Hex(0x8AA0AC);
        var copper = Hex(0xC8783E);
        pen.Hall(new(Hex(0x4A7A8A), Hex(0x5A8A94), Hex(0xB0F4F0)) { Arches = [], HasColumns = false }, 77);
        // The turn is x % 20 degrees, so 560 gives 0 and 1990 gives 10; moving a wheel sideways
        // also turns it.
        foreach (var (x, y, teeth, size, metal) in new[]
        {
            (560, 330, 18, 1.0, steel), (880, 560, 13, .95, copper), (1990, 340, 20, 1.0, copper), (1700, 590, 12, 1.0, steel), (230, 640, 14, 1.1, copper), (2350, 660, 13, 1.1, steel),
        })
            pen.At(x, y, x % 20, size, size, () =>
            {
                pen.Cel(Clockwork.GearOutline(teeth), metal, 6, 12);
                pen.Cel(Oval(0, 0, 44, 44), metal.Light(.7), 5, 7);
            });
        foreach (int side in Sides)
        {
            // The pipes begin inside the outline of the boiler. It is drawn after them and covers
            // those ends, so they seem to come out of it.
            pen.Cel(Strip(74, 74, (Middle + side * 190, 330), (Middle + side * 200, 140), (Middle + side * 210, -30)), copper, 6, 16);
            pen.Cel(RoundBox(Middle + side * 198 - 54, 150, 108, 36, 8), copper.Light(.4), 5.5, 6);
            pen.Cel(Strip(50, 50, (Middle + side * 300, 640), (Middle + side * 520, 700), (Middle + side * 560, 910)), steel, 6, 12);
        }
        var boiler = Smooth(Sharp(Middle - 360, Foot), (Middle - 372, 560), (Middle - 300, 300), (Middle, 200), (Middle + 300, 300), (Middle + 372, 560), Sharp(Middle + 360, Foot));
        pen.GroundShadow(Middle, Foot + 10, 520, 50, .6);
        pen.Cel(boiler, copper.Light(.1), 8, 28);
        pen.Rounding(boiler, .8);
        foreach (int y in (ReadOnlySpan<int>)[480, 760])
        {
            // The band is 768 wide and the boiler at most 744, so it sticks out 12 on each side
            // and seems to run around it.
            pen.Cel(RoundBox(Middle - 384, y, 768, 40, 10), steel, 6, 8);
            for (int rivet = -6; rivet <= 6; rivet++) pen.Cel(Blob(Middle + rivet * 58, y + 20, 10, 10), steel.Light(.8), 3.4, 3);
        }
        pen.At(Middle, 372, () =>
        {
            pen.Cel(Oval(0, 0, 112, 112), steel.Light(.3), 7, 12);
            pen.Cel(Oval(0, 0, 88, 88), Hex(0xFFF6DC), 5, 0);
            // Nine marks stand 30 degrees apart, from -120 to 120. The last two, at 90 and 120,
            // are thick and red.
            for (int mark = 0; mark < 9; mark++)
                pen.At(0, 0, mark * 30 - 120, 1, 1, () => pen.Line(mark > 6 ? Brick : Ink, mark > 6 ? 10 : 6, (0, -78), (0, -60)));
            // The needle is drawn pointing up and turned to 104 degrees, between the two red
            // marks.
            pen.At(0, 0, 104, 1, 1, () => pen.Cel(Polygon(1, 0, (-8, 14), (0, -66), (8, 14)), Brick, 4, 0));
            pen.Dot(0, 0, 12, 12, Ink);
        });
        foreach (int side in Sides) pen.Smoke(Middle + side * 320, 300, 2.2, Hex(0xDDF2F4));
        Nest(pen, 380, 1230, 1.8);
        Nest(pen, 2200, 1220, 2);
        pen.Barrel(160, 1190, 2, 3);
        pen.Barrel(2420, 1180, 2.1, 5);
        // The puddles lie 420 apart and by turns 40 lower, so they do not form a straight row.
        for (int puddle = 0; puddle < 4; puddle++) pen.Fill(Blob(640 + puddle * 420, 1330 + puddle % 2 * 40, 120, 18, puddle, .12), Gloom.Fade(.55));
    }

    /// <summary>Built of what had fallen off.</summary>
    static void Nest(Pen pen, double x, double y, double size) => pen.Sized(x, y, size, () =>
    {
        pen.GroundShadow(6, 4, 130, 20);
        // The eggs come before the twigs, which cover their lower ends so that they seem to lie in
        // the nest. The middle one is last and overlaps the other two.
        foreach (var (eggX, eggY, turn) in new[] { (-44, -62, -14), (44, -60, 16), (0, -78, 2) })
            pen.At(eggX, eggY, turn, 1, 1, () =>
            {
                pen.Cel(Smooth((0, -62), (34, -18), (32, 22), (0, 40), (-32, 22), (-34, -18)), Hex(0xFBF0D8), 4.6, 8);
                foreach (var (spotX, spotY) in new[] { (-12, -20), (12, 2), (4, -38) }) pen.Dot(spotX, spotY, 6, 5, Hex(0x6AA0A8));
            });
        for (int twig = 0; twig < 26; twig++)
        {
            double from = Dice.SwingAt(4, twig) * 100;
            double y0 = -6 - Dice.At(5, twig) * 34;
            // Twigs 0, 5, 10 and so on, six in all, have the steel colour of the engine room; the
            // rest are wood in different shades.
            pen.Cord(11, 6, twig % 5 == 0 ? Hex(0x8AA0AC) : Timber.Light(Dice.At(6, twig) * .6), (from - 46, y0), (from, y0 + 12), (from + 46, y0 - 4));
        }
    });
}

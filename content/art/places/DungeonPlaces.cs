/*
 * Maps the dungeons' numbers to settings. Most rows call a shared kind of place, such as Stone or
 * Underground, with colours and things; the rest name a painter of their own below. Those painters
 * take the number as a seed, so that a place has its own details. Storm, pyramids and harbour
 * build a Panorama, put their pieces into it at a depth and close it with Finish, while skyline
 * and servers draw straight onto the pen.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// The fight grounds of the dungeons, 51 to 87. A new one is one line: where it is, and what lies about. Things stand left and right,
/// where they frame the fighters.
/// </summary>
sealed class DungeonPlaces : PlaceTable
{
    /// <summary>
    /// Each thing has a place and a size. Those on the left stand at x 320 to 540 and those on the
    /// right from 2180 on, so the middle stays free for the fighters. Backdrops looks up some of
    /// these keys by name, such as 53 and 74, so a key that is renamed here must be renamed there
    /// too.
    /// </summary>
    protected override IReadOnlyDictionary<string, Setting> Settings { get; } = new Dictionary<string, Setting>
    {
        ["51"] = Stone(0x6E7488, 0x7A7484, 0x8FE0B0, 0x3A3A5A, Things.Skull, (Things.Skull, 360, 1240, 120), (Things.Skull, 2210, 1200, 100), (Things.Skull, 2300, 1260, 130)),
        ["52"] = Underground(0x8A6A4A, 0xFFC46A, (Things.Wagon, 330, 1150, 260), (Things.Gem, 2180, 1190, 120), (Things.Gem, 2290, 1240, 90), (Things.Hammer, 520, 1290, 150)),
        ["53"] = Outdoors(0xC2B878, 0x8FA05A, 0x5E7A44, ruins: true),
        ["54"] = Underground(0x4E7A84, 0x8FE8E0, (Things.Chest, 330, 1190, 230), (Things.CoinPile, 510, 1250, 130), (Things.Swords, 2240, 1190, 170)),
        ["55"] = Stone(0x5E8A6A, 0x6A8A70, 0x8FF0A0, 0x2F6A4A, Things.Hydra, (Things.Egg, 340, 1200, 150), (Things.Gem, 2240, 1220, 120)),
        ["56"] = Underground(0x5A7A3E, 0xC8F05A, (Things.MushroomBunch, 330, 1190, 240), (Things.Mushroom, 2200, 1180, 180), (Things.Mushroom, 2320, 1260, 120), (Things.Cauldron, 540, 1280, 160)),
        ["57"] = Underground(0x7A3A2E, 0xFF8A2A, (Things.StoneBlocks, 320, 1200, 220), (Things.StoneBlocks, 2250, 1210, 230)),
        ["58"] = Stone(0x8FB4D8, 0x9AC0E0, 0xD8F4FF, 0x3F6FA8, Things.Splinter, (Things.Splinter, 330, 1180, 240), (Things.Splinter, 2240, 1190, 260)),
        ["59"] = new(DrawPyramids, (Things.Skull, 420, 1300, 110), (Things.RuneStone, 2240, 1220, 190)),
        ["60"] = Stone(0x4A4658, 0x5A5468, 0xE05A3A, 0x8A2A2A, Things.Skull, (Things.Skull, 320, 1220, 150), (Things.Axe, 2250, 1200, 180)),
        ["61"] = Cloth(0x8A2A3A, 0xE8D8B0, 0xFFC46A, Things.Mask, (Things.Tent, 320, 1180, 240), (Things.Mask, 2240, 1200, 170)),
        ["62"] = Underground(0x6A1E22, 0xFF5A22, (Things.HornedSkull, 320, 1190, 220), (Things.HornedSkull, 2250, 1190, 220)),
        ["63"] = Room(0x8A7A6A, 0x6E5A4A, 0xF0D8A0, (Things.Elevator, 330, 1150, 280), (Things.Television, 2230, 1200, 200)),
        ["64"] = Stone(0x8A8078, 0x8A7A6A, 0xFFD88A, 0x7A2A2A, Things.Crown, (Things.Swords, 330, 1200, 210), (Things.Crown, 2240, 1200, 170)),
        ["65"] = new(DrawStorm),
        ["66"] = Room(0x7A5A8A, 0x8A6A4A, 0xC8A0FF, (Things.Cauldron, 330, 1190, 230), (Things.Book, 2200, 1200, 140), (Things.Potion, 2320, 1210, 150)),
        ["67"] = Outdoors(0xB89A7A, 0x8A6A5A, 0x5A3E44, peak: true),
        ["68"] = Stone(0x7A6A8A, 0x8A6A5A, 0xFFD0A0, 0x5A2E6E, Things.TalkingPicture, (Things.TalkingPicture, 330, 1160, 260), (Things.TalkingPicture, 2240, 1160, 260)),
        ["69"] = Wooden(0x8A5A34, 0xFFB45A, Things.Axe, (Things.Mug, 330, 1200, 190), (Things.Shield, 2240, 1190, 210)),
        ["70"] = Stone(0xE2D8C8, 0xD8CCB8, 0xBFE4F4, 0x3F6C9A, Things.Laurel, (Things.Chalice, 330, 1190, 200), (Things.Laurel, 2240, 1190, 200)),
        ["71"] = Cloth(0xF0A8B8, 0xFFF0D8, 0xFFE08A, Things.Gift, (Things.Gift, 320, 1190, 220), (Things.Gift, 480, 1270, 140), (Things.Gift, 2240, 1190, 240)),
        ["72"] = Underground(0x7A5A4A, 0xFFB04A, (Things.Egg, 320, 1180, 200), (Things.Egg, 460, 1230, 150), (Things.CoinPile, 2230, 1200, 260)),
        ["73"] = Room(0x5A4E6A, 0x5A4438, 0x9AB0F0, (Things.Book, 330, 1180, 200), (Things.Doll, 2240, 1200, 180)),
        ["74"] = new(DrawSkyline, (Things.Mask, 330, 1240, 150)),
        ["75"] = Cloth(0xF0E4CC, 0xD8C8A4, 0xFFE8C0, Things.Palm, (Things.Target, 330, 1170, 230), (Things.Swords, 2240, 1190, 190)),
        ["76"] = new(DrawHarbour, (Things.Wagon, 330, 1230, 220)),
        ["77"] = Stone(0x6A7A8A, 0x7A8088, 0xD8E8FF, 0x3A4A7A, Things.Crown, (Things.Swords, 330, 1200, 210), (Things.Skull, 2240, 1210, 150)),
        ["78"] = Outdoors(0xE8CC8A, 0xD0A860, 0xA07A40, storm: true),
        ["79"] = Outdoors(0xA87A6A, 0x7A4E4A, 0x4A2E3A, peak: true),
        ["80"] = Room(0x6A7A8A, 0x5A5A66, 0xB0E0F0, (Things.Elevator, 330, 1150, 280), (Things.DoorOut, 2240, 1170, 240)),
        ["81"] = Outdoors(0xC8C878, 0x9CB05A, 0x6A8A44, (Things.Target, 330, 1160, 240), (Things.Target, 2240, 1170, 250)),
        ["82"] = Outdoors(0xE8CC8A, 0xD0A860, 0xA07A40, storm: true),
        ["83"] = Room(0x3A4A8A, 0x3A3A6A, 0x8AF0FF, (Things.Television, 330, 1170, 250), (Things.Television, 2240, 1170, 250)),
        ["84"] = new(DrawServers, (Things.Gear, 330, 1240, 160), (Things.Bolt, 2240, 1220, 170)),
        ["85"] = Wooden(0x6E5A44, 0xB0D88A, Things.Target, (Things.Axe, 330, 1190, 210), (Things.Boots, 2240, 1220, 160)),
        ["86"] = Room(0xA87A5A, 0x7A5A3A, 0xFFE0A0, (Things.Television, 330, 1170, 240), (Things.Mug, 2240, 1210, 150)),
        ["87"] = Room(0x7A9A9A, 0x8A7A66, 0xFFF0D0, (Things.Chart, 330, 1160, 260), (Things.Mug, 2190, 1220, 120), (Things.Mug, 2310, 1230, 120)),
    };

    static void DrawStorm(Pen pen, int number)
    {
        // The dusk is set before the sky is painted, so that the whole view is drawn in it.
        pen.Light = LightTable.Dusk;
        var view = new Panorama(pen, Halls.Size, number, 620).Sky(8).Mountains(4).Hills(Hex(0x7A8A7A), .4).Earth(Hex(0x9AA068), Hex(0x7A8450), Hex(0x4A5A44));
        view.Put(900, () =>
        {
            for (var ring = 0; ring < 22; ring++)
            {
                // The funnel is a stack of 22 flat rings, with t from 0 at the ground to 1 at the
                // top. The square makes it flare: the radius is 40 at y 900, 170 halfway up at y
                // 470, and 510 at y 40. The sine sways it by up to 46 to either side. Dividing by
                // 21.0 matters, since whole numbers would give 0 for all rings but the last.
                double t = ring / 21.0, y = 900 - t * 860, radius = 40 + t * t * 420 + 50 * t, x = 1280 + Math.Sin(ring * .7) * 46;
                pen.Stroke(Blob(x, y, radius, radius * .2, ring, .05, 12), 26, Hex(0xB8C0D8).Fade(.5));
                // A thinner, darker ring, slightly smaller and lower, gives each turn of the
                // funnel some depth.
                pen.Stroke(Blob(x + 6, y + 8, radius * .94, radius * .18, ring, .05, 12), 9, Hex(0x5A6080).Fade(.6));
            }
        });
        // House and wagon get depths just past the funnel's 900, so that they fly in front of it.
        view.Put(901, () => pen.Thing(Things.House, 1060, 420, 130, 34));
        view.Put(902, () => pen.Thing(Things.Wagon, 1540, 300, 120, -40));
        view.Finish(Hex(0x6A7A4A), 150);
        // The dust follows Finish, so it lies over the finished view.
        DrawDust(pen, Hex(0xA0A8C8), number);
    }

    static void DrawPyramids(Pen pen, int number)
    {
        var view = new Panorama(pen, Halls.Size, number, 620).Sky(3).Earth(Hex(0xF2D898), Hex(0xDDB868), Hex(0xA8803E), 50);
        // Two large pyramids at the sides and a small one between them, each given by its middle,
        // half its width and its height.
        foreach (var (x, half, height) in new[] { (560, 330, 400), (1980, 400, 480), (1300, 220, 250) })
        {
            // Each pass of the loop has its own x, half and height, so the drawing keeps the right
            // ones even when it runs later.
            view.Put(860, () =>
            {
                pen.Cel(Polygon(x, 2, (x - half, 870), (x, 870 - height, 0, 5), (x + half, 870)), Hex(0xE8C478), 6, 0);
                // The side away from the light: a triangle from the tip to the right foot, and
                // back to a point just right of the middle.
                pen.Fill(Polygon(x, 1, (x, 870 - height), (x + half, 870), (x + half * .16, 870)), Hex(0x8A5A3A).Fade(.5));
                // Lines between the courses of stone. Row n lies n ninths of the way down and is
                // as wide as the pyramid is there: with half 330 and height 400, row 3 is at y 603
                // and reaches 110 to each side. Rows 0 and 9 are left out, being the tip and the
                // foot.
                for (var row = 1; row < 9; row++)
                    pen.Stroke(Curve(false, (x - half * row / 9.0, 870 - height + height * row / 9.0), (x + half * row / 9.0, 870 - height + height * row / 9.0)), 3, Hex(0xA87A40).Fade(.7));
            });
        }
        view.Finish(Hex(0xB8A05A), 50, flowers: false, foreground: false);
    }

    static void DrawSkyline(Pen pen, int number)
    {
        pen.Light = LightTable.Dusk;
        pen.Heaven(2560, 1440, 900);
        var dice = new Dice(number);
        // Three rows of houses from far to near. Each row starts 110 lower than the last, so the
        // far roofs show above the near ones, and each is darker. Their feet at y 1100 are hidden
        // by the roof, which begins at 1030.
        for (var layer = 0; layer < 3; layer++)
        {
            for (double x = -60; x < 2600; x += dice.Between(110, 220))
            {
                double width = dice.Between(110, 210), top = dice.Between(300, 620) + layer * 110;
                var tone = Hex(0x7A84B0).Shade(layer * .7);
                // Only the nearest row has an outline.
                pen.Cel(RoundBox(x, top, width, 1100 - top, 4), tone, layer == 2 ? 5 : 0, 8);
                // A grid of windows, of which about four in ten are lit. It starts no window below
                // y 1000, where the parapet begins, and keeps at least 9 free at the right wall.
                // The lit ones ignore the dusk, and they are stronger in near rows: .35, .6 and
                // .85.
                for (double windowY = top + 26; windowY < 1000; windowY += 46)
                    for (double windowX = x + 18; windowX < x + width - 26; windowX += 36)
                        if (dice.Chance(.4)) pen.FillUnlit(RoundBox(windowX, windowY, 17, 24, 2), Hex(0xFFE08A).Fade(.35 + layer * .25));
            }
        }
        // The beam comes after the houses and before the parapet, so it shines across the town
        // from behind the roof's edge.
        pen.Shaft(420, 1000, -1.35, -1.22, 1000, Hex(0xFFF3C4), .5, 40);
        // The roof where the fight takes place, from y 1460 up to 1030 and 40 wider than the
        // picture on either side, so no edge shows.
        var roof = new Surface((u, v) => new Knot(-40 + u * 2640, 1460 - v * 430), number);
        pen.Wall(roof, Hex(0x6A6480), 7, 12);
        pen.Stones(roof, Hex(0x7A7490), 6, 18, .4);
        pen.Cel(RoundBox(-20, 1000, 2600, 46, 4), Hex(0x8A84A0), 6, 8);
        TownMap.Wash(pen, 2560, 1440);
    }

    static void DrawHarbour(Pen pen, int number)
    {
        var view = new Panorama(pen, Halls.Size, number, 560).Sky(5).Earth(Hex(0xC8B89A), Hex(0xA89274), Hex(0x7A6450));
        // The water starts at 560, the same height that the view is given above, so the two must
        // change together.
        view.Water(RoundBox(-40, 560, 2640, 420, 0), Hex(0x9ED6DA), Hex(0x2F7898));
        // One drawing serves both cranes, as lean turns it round. The left one's arm runs from x
        // 260 to 890 and the right one's from 2240 to 1610, so both loads hang towards the middle,
        // at 840 and 1660.
        foreach (var (x, lean) in new[] { (420, 1), (2080, -1) })
        {
            view.Put(1000, () =>
            {
                pen.Cel(Strip(46, 34, (x, 1010), (x + lean * 10, 700), (x + lean * 30, 330)), Hex(0xC8502E), 6, 9);
                pen.Cel(Strip(40, 20, (x - lean * 160, 360), (x + lean * 160, 340), (x + lean * 470, 380)), Hex(0xC8502E), 6, 8);
                pen.Cord(10, 4, Hex(0x8E9BB0), (x + lean * 420, 380), (x + lean * 420, 700));
                pen.Crate(x + lean * 420, 790, 2, 3);
            });
        }
        // The creature's depth of 760 is less than the cranes' 1000, which sets it behind them
        // although it is put in later. Its lower edge, at y 830, lies in the water.
        view.Put(760, () =>
        {
            pen.Cel(Smooth((1120, 800), (1150, 660), (1240, 600), (1330, 640), (1380, 780), (1350, 830), (1150, 830)), Hex(0x5E9A6A), 6, 18);
            foreach (int x in (ReadOnlySpan<int>)[1210, 1290])
            {
                pen.Cel(Blob(x, 690, 26, 30), Hex(0xFFF6D0), 4, 3);
                pen.Dot(x - 4, 696, 9, 13, Ink);
            }
        });
        view.Finish(Hex(0x8A9A5A), 30, flowers: false, foreground: false);
    }

    static void DrawServers(Pen pen, int number)
    {
        pen.Hall(new(Hex(0x5A6A84), Hex(0x6A7488), Hex(0x8AE8FF)) { IsWooden = true, HasColumns = false }, number);
        var dice = new Dice(number);
        foreach (int side in Sides)
        {
            for (var rack = 0; rack < 3; rack++)
            {
                // Racks grow towards the sides, as if they stood nearer. On the right, rack 0 is
                // at x 1760, is 190 wide and runs from y 300 to 950, while rack 2 is at 2340, is
                // 290 wide and runs from 120 to 1090.
                double x = 1280 + side * (480 + rack * 290), width = 190 + rack * 50, top = 300 - rack * 90, foot = 950 + rack * 70;
                pen.Cel(RoundBox(x - width / 2, top, width, foot - top, 10), Hex(0x3A4258), 6, 12);
                // Units are 36 high and 52 apart. None starts within 40 of the foot, so the last
                // one always ends inside the rack.
                for (double y = top + 30; y < foot - 40; y += 52)
                {
                    pen.Cel(RoundBox(x - width / 2 + 16, y, width - 32, 36, 5), Hex(0x5A6480), 3.4, 4);
                    // The colours are rolled in the order of drawing, so another rack, unit or
                    // lamp changes the lamps that follow.
                    for (var lamp = 0; lamp < 4; lamp++) pen.Dot(x - width / 2 + 36 + lamp * 20, y + 18, 5, 5, dice.Pick(Hex(0x8AF06A), Hex(0xFFC04A), Hex(0xE0553A), Hex(0x6AD0FF)));
                }
            }
        }
    }
}

/*
 * Paints six single figures and two groups of three by laying flat shapes over one another. The
 * order of the statements is the depth order: a later shape hides what lies under it, so moving a
 * call changes what is in front. Y grows downwards, so heights above the floor are negative, and
 * loops over Sides multiply x by the side to mirror a limb. Pig and Musician draw a shared body
 * and take the differing prop as an Action, which they run at a chosen point in their own
 * painting. The feet, fangs and maws come from MonsterCraft.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The monsters that have a special room to themselves, and the chest that bites. They stand on the origin, about 700 high.</summary>
sealed class Attractions(Pen pen) : MonsterCraft(pen)
{
    static readonly SKColor Deep = Hex(0x38487C), Coal = Hex(0x54343C), Pencil = Hex(0x4A78C0), Bacon = Hex(0xF4A8A8), Walnut = Hex(0x8A5434);

    public void Mimic()
    {
        var wood = Hex(0x9A5A42);
        foreach (int side in Sides) Claw(side * 150, 0, Violet);
        Part(Box(-200, -400, 200, -150), Throat);
        // A negative length turns these teeth upwards: 360 / 44 gives 8 fangs, 45 wide, with tips
        // at -250 and -232 in turn. They come before the front of the chest, whose edge at -210
        // hides their roots at -190.
        Fangs(-180, 180, -190, -60);
        Part(Taper(-200, 210, -40, 190), wood, () => Line(wood.Darker(.4), 6, (-210, -110), (210, -110)));
        Part(Box(-218, -212, 218, -176), Brass);
        foreach (int side in Sides) Part(Box(side * 144 - 22, -180, side * 144 + 22, -40), Brass);
        Part(Tube((30, -290, 56), (-50, -220, 56), (-90, -110, 46), (-190, -70, 30), (-250, -130, 14)), Glossy(Pink.Darker(.1)));
        Carried(Things.Coin, -256, -176, 84, -20);
        // The lid has its own origin at the hinge line, so the tilt of 7 carries fangs, straps and
        // eyes along with it. Its fangs start at y 0 and the brass rim, from -22 to 14, is painted
        // later to cover their roots.
        At(0, -390, 7, 1, () =>
        {
            Fangs(-196, 196, 0, 76);
            Part(Smooth(Sharp(-214, 0), (-206, -100), (-120, -166), (120, -166), (206, -100), Sharp(214, 0)), wood.Lighter(.08));
            foreach (int side in Sides) Part(Tube((side * 156, -10, 20), (side * 140, -148, 18)), Brass);
            Part(Box(-222, -22, 222, 14), Brass);
            Eyes(0, -88, 44, (-.4, .3), .3, wood, 20, Orange);
        });
    }

    /// <summary>A fish of the deep on legs, who has taken a post as a street lamp.</summary>
    public void LanternFish()
    {
        foreach (int side in Sides) Claw(side * 110 + 30, 0, Deep);
        Part(Poly((230, -250), (370, -400), (340, -250), (380, -120)), Teal);
        // The intersection with the box keeps just the upper right of the spiked ring, which
        // leaves a fin along the back and no spikes under the belly.
        Part(Spiked(60, -290, 270, 12, .8) & Box(0, -600, 340, -280), Teal);
        Part(Disc(30, -260, 240, 210), Deep, () => Fill(Oval(0, -70, 200, 80), Glass.Fade(.5)));
        Mouth(Smooth(Sharp(-204, -290), (-40, -260), Sharp(170, -280), (90, -140), (-120, -120)));
        // Seven fangs hang from the upper lip to -204 and -225 in turn. The five of the next call
        // rise from -128 to -212 and -187, so the two rows interlock.
        Fangs(-190, 130, -274, 70);
        Fangs(-150, 90, -128, -84);
        Eyes(-30, -360, 42, (-.6, -.4), .25, Deep, 18, Yellow);
        Part(Tube((0, -456, 18), (-20, -620, 12), (-170, -700, 10), (-280, -630, 8)), Deep);
        // The glow goes down before the lantern, so the glass, the flame and the iron stay crisp
        // on top of it.
        Pen.Glow(-280, -530, 150, Lamplight.Fade(.8), blend: SKBlendMode.SrcOver);
        Vessel(Taper(-590, 58, -470, 42).Moved(-280, 0), Yellow, () => Pen.Flame(-280, -484, 1.3));
        Part(Poly((-356, -584), (-280, -644), (-204, -584)), Iron);
        Part(Box(-330, -478, -230, -454), Iron);
    }

    /// <summary>A demon of coal and fire, who lets nobody by.</summary>
    public void Gatekeeper()
    {
        foreach (int side in Sides)
        {
            Part(Poly((side * 110, -440), (side * 330, -640, side * 20), (side * 370, -330, side * 30), (side * 270, -380, side * 20), (side * 200, -270)), Brick.Darker(.2));
            Claw(side * 100, 0, Coal);
        }
        // The flames are shaped around 0, 0 and then scaled and moved, so both sizes keep the same
        // centre at -560. The larger orange one must come first, or it would hide the yellow one.
        foreach (var (colour, size) in new[] { (Orange, 1), (Yellow, .8) }) Part(Spiked(0, 0, 210, 9, .66).Moved(0, -560, 0, size, size * 1.1), colour);
        Part(Smooth((0, -500), (180, -440), (170, -230), (110, -90), (-110, -90), (-170, -230), (-180, -440)), Coal);
        Part(Box(-84, -290, 84, -140, 30), Iron);
        Striped(Box(-62, -268, 62, -162, 18), Yellow, Pitch, 13);
        Part(Tube((160, -410, 52), (250, -300, 44), (160, -210, 40)), Coal);
        // The pole and its sign lie between the two arms: the second arm is painted after them, so
        // that its fist closes over the pole at x -250.
        Part(Box(-262, -520, -238, -60), Timber);
        Part(Disc(-250, -560, 104), Glossy(Red), () => Fill(Box(-324, -580, -176, -540), White));
        Part(Tube((-160, -410, 52), (-220, -300, 44), (-250, -320, 46)), Coal);
        foreach (int side in Sides) Part(Tube((side * 76, -570, 32), (side * 150, -620, 24), (side * 130, -720, 3)), Bone);
        Part(Disc(0, -500, 116, 104), Coal.Lighter(.12));
        Eyes(0, -526, 28, (-.4, .1), .35, Coal, 24, Orange);
        // The mouth is 132 wide, which gives exactly 3 fangs of 44. They start at -470, 2 above
        // the edge of the mouth, so no gap shows under the lip.
        Plane(Box(-66, -468, 66, -422, 16), Yellow, () => Fangs(-66, 66, -470, 34));
    }

    /// <summary>One half is painted; the other is still the drawing.</summary>
    public void Unfinished()
    {
        var body = Smooth((0, -620), (190, -540), (240, -260), (170, -80), (-170, -80), (-240, -260), (-190, -540));
        // The jagged left side of this polygon is the border between paint and drawing. Its other
        // sides lie well outside the body, so there the body's own outline decides.
        var sketched = body & Poly((40, -700), (400, -700), (400, 0), (70, 0), (10, -150), (70, -300), (10, -460));
        Claw(-110, 0, Green);
        Part(Box(96, -110, 124, 0), Timber.Lighter(.3));
        Part(Tube((-110, -560, 40), (-190, -650, 26), (-170, -740, 3)), Bone);
        Part(Tube((-200, -350, 46), (-310, -330, 38), (-330, -440, 42)), Green);
        Part(body, Green);
        // The white half goes over the finished green body. The grid inside is larger than the
        // half, with lines to x 260 and columns up to 528, and relies on being cut off at the
        // outline of the sketched shape.
        Plane(sketched, White, () =>
        {
            for (int line = 0; line < 12; line++)
            {
                Line(Pencil.Fade(.4), 3, (0, -620 + line * 48), (260, -620 + line * 48));
                Line(Pencil.Fade(.4), 3, (line * 48, -640), (line * 48, -60));
            }
            Pen.Stroke(Oval(110, -450, 50, 50), 6, Pencil);
            // The two passes swap the ends of the line, from 136 to 84 and from 84 to 136, and so
            // make a cross in the empty eye.
            foreach (int side in Sides) Line(Pencil, 5, (110 + side * 26, -476), (110 - side * 26, -424));
        });
        // Dots stand in for limbs not yet painted. The first three rise like the horn on the other
        // side, the last three bend up like the green arm.
        foreach (var dash in (Knot[])[(140, -600), (170, -650), (180, -704), (270, -340), (320, -330), (346, -380)]) Bit(Disc(dash.X, dash.Y, 10), Pencil);
        Eye(-80, -450, 56, (-.3, .2), .25, Green, 18, Red);
        Maw(0, -320, 170, 150);
        // Maw brings upper fangs only. These four stand on the lower lip, which Maw puts at -320 +
        // 150 * .9 = -185, and their roots at -178 lie just below it.
        Fangs(-96, 96, -178, -50);
        At(190, -150, 14, 1, () => Part(Box(-60, -56, 60, 56, 3), Yellow, () => Pen.Text("50%", 0, 16, 46, Pitch)));
    }

    /// <summary>
    /// The legs and aerials start inside the outline of the cabinet, which is painted over them
    /// later and hides where they join.
    /// </summary>
    public void Television()
    {
        foreach (int side in Sides)
        {
            Part(Tube((side * 130, -140, 24), (side * 190, -6, 13)), Walnut.Darker(.2));
            Part(Tube((0, -540, 7), (side * 130 + 20, -720, 5)), Steel);
            Part(Disc(side * 130 + 20, -724, 17), Glossy(Red));
        }
        Part(Tube((250, -220, 11), (340, -200, 11), (350, -330, 11), (320, -400, 11)), Pitch.Lighter(.2));
        // The prongs stand 16 to either side of x 318, the middle of the plug that follows and
        // covers their lower ends.
        foreach (int x in (int[])[302, 334]) Part(Box(x - 6, -490, x + 6, -430), Brass);
        Part(Box(284, -446, 352, -390, 16), Cream);
        Part(Disc(0, -536, 60, 36), Iron);
        Part(Box(-280, -530, 280, -120, 44), Walnut);
        Vessel(Box(-246, -494, 150, -156, 70), Teal.Lighter(.3), () =>
        {
            // Sixteen scan lines, 22 apart, run from -490 to -160. The face comes after them and
            // stays free of stripes.
            for (int y = -490; y < -150; y += 22) Pen.Box(-250, y, 400, 8, Pitch.Fade(.12));
            Eyes(-48, -400, 50, (-.3, .3), .35, Teal, 20, Red);
            Maw(-48, -306, 152, 120);
        });
        foreach (int y in (int[])[-440, -350]) Part(Disc(214, y, 32), Brass, () => Line(6, (200, y + 20), (228, y - 20)));
        for (int slit = 0; slit < 4; slit++) Line(7, (184, -270 + slit * 28), (246, -270 + slit * 28));
    }

    /// <summary>Each has kept a piece of his house.</summary>
    public void Pigs()
    {
        // The middle pig stands farther back: he is painted first, at .95 of the size, and the
        // other two overlap him.
        At(0, -300, 0, .95, () => Pig(Red, () => Part(Box(-60, -70, 60, 0), Brick)));
        At(-170, 0, -4, 1, () => Pig(Blue, () => Striped(Taper(-190, 50, 20, 16), Yellow, Timber, 5)));
        // A horizontal scale of -1 mirrors this pig, so his weapon is on the outer side like that
        // of his brother on the left.
        Pen.At(170, 0, 4, -1, 1, () => Pig(Green, () => Part(Tube((0, 30, 11), (-6, -100, 14), (10, -220, 20)), Timber)));
    }

    /// <summary>His helmet is a size too large, which explains his aim.</summary>
    public void Legionary()
    {
        foreach (int side in Sides)
        {
            Part(Tube((side * 50, -170, 26), (side * 70, -30, 20)), Skin);
            Striped(Smooth((side * 70 + 30, -60), Sharp(side * 70 + 34, 0), Sharp(side * 70 - 76, 0), (side * 70 - 30, -50)), Timber, Skin, 9, 30);
        }
        Part(Poly((60, -420), (250, -130, 20), (80, -110)), Red);
        Striped(Taper(-230, 100, -130, 130), Red, Timber, 18);
        Striped(Smooth(Sharp(-110, -410), Sharp(110, -410), (128, -290), Sharp(100, -210), Sharp(-100, -210), (-128, -290)), Steel, Slate.Fade(.6), 16, 90);
        Part(Disc(170, -260, 104), White, () =>
        {
            // The rings go from large to small, since each is a full disc that covers the middle
            // of the one before. On the shield of 104 this leaves bands of 20, 28 and 28 around a
            // centre of 28.
            foreach (var (radius, colour) in new[] { (84, Red), (56, White), (28, Red) }) Dot(170, -260, radius, colour);
        });
        Part(Tube((-200, -20, 10), (-214, -480, 10), (-250, -580, 10), (-330, -560, 9)), Timber);
        Part(Poly((-316, -596), (-400, -510), (-300, -530)), Steel);
        Part(Tube((-104, -380, 30), (-160, -300, 26), (-210, -330, 30)), Skin);
        Part(Disc(0, -470, 96, 90), Skin);
        Mouth(Smooth(Sharp(-56, -436), Sharp(44, -440), (-4, -398)), 3);
        // Plume, bowl and rim share one origin and tilt together by -9. They follow the face, so
        // the rim can sit low over it.
        At(0, -500, -9, 1, () =>
        {
            Striped(Smooth(Sharp(-60, -110), (-110, -200), (20, -250), (160, -170), Sharp(130, -50)), Red, Brick, 10, 16);
            Part(Smooth(Sharp(-124, 14), (-96, -96), (0, -140), (96, -96), Sharp(124, 14)), Brass);
            Part(Box(-144, -6, 134, 24), Brass);
        });
        // The nose waits until the helmet is on, so that it stays in front of the rim.
        Part(Disc(-22, -464, 30, 24), Skin.Mix(Red, .25));
    }

    /// <summary>Three cacti in hats, with trumpet, guitar and rattles.</summary>
    public void Band()
    {
        At(-240, -20, -5, .86, () => Musician(Red, () =>
        {
            Part(Tube((-10, -290, 8), (-110, -310, 12), (-170, -330, 40)), Brass);
            Part(Disc(-186, -334, 24, 58), Brass);
        }));
        At(250, -20, 6, .8, () => Musician(Violet, () =>
        {
            foreach (int side in Sides) Striped(Disc(side * 140, -330, 36, 46), Yellow, Red, 12, 90);
        }));
        // The guitarist comes last and largest, in front of the other two. The guitar is drawn
        // upright around its own origin and then laid across his belly by the turn of -62.
        At(0, 0, 0, 1.1, () => Musician(Orange, () => At(20, -170, -62, 1, () =>
        {
            Part(Box(-13, -230, 13, -40), Walnut.Darker(.3));
            Part(new Shape((Disc(0, 36, 76, 66) + Disc(0, -44, 56, 50)).Path, 90), Glossy(Orange.Darker(.15)), () => Dot(0, -14, 26, Pitch));
            foreach (int x in (int[])[-6, 6]) Line(Cream, 2.5, (x, -224), (x, 60));
        })));
        foreach (int side in Sides) Carried(Things.Note, side * 290, -600, 100, side * 14);
    }

    /// <summary>
    /// The weapon is drawn around the hand: 0, 0 in its action is the point -140, -220 of the pig,
    /// already turned by -16. It runs after the trousers but before the arm and head, so the fist
    /// closes over it.
    /// </summary>
    void Pig(SKColor trousers, Action weapon)
    {
        foreach (int side in Sides) Part(Tube((side * 56, -70, 32), (side * 60, -20, 26)), Bacon);
        Part(Disc(0, -140, 120, 104), Bacon, () => Pen.Box(-130, -140, 260, 120, trousers));
        At(-140, -220, -16, 1, weapon);
        Part(Tube((-90, -170, 28), (-140, -210, 24)), Bacon);
        foreach (int side in Sides) Part(Poly((side * 30, -340), (side * 104, -384), (side * 92, -290)), Bacon.Darker(.1));
        Part(Disc(0, -270, 102, 88), Bacon);
        Eyes(0, -298, 22, (-.4, .2), .35, Bacon, 24);
        Part(Disc(-6, -250, 46, 32), Pink);
        // The snout is centred on x -6, so the nostrils take the same shift and land at -22 and
        // 10.
        foreach (int side in Sides) Pen.Dot(side * 16 - 6, -250, 7, 11, Throat);
        Line(6, (-30, -198), (0, -206), (30, -198));
    }

    /// <summary>
    /// The instrument is drawn in the coordinates of the cactus itself, without a shift to the
    /// hand, and runs last. It therefore covers hands, belly and even the hat where they meet,
    /// unlike the weapon in Pig.
    /// </summary>
    void Musician(SKColor hat, Action instrument)
    {
        foreach (int side in Sides) Part(Tube((side * 50, -200, 28), (side * 130, -210, 28), (side * 140, -280, 26)), Green);
        Striped(Tube((0, -380, 84), (0, -110, 78)), Green, Green.Darker(.2), 14);
        Part(Taper(-100, 100, 0, 76), Brick, () => Pen.Box(-110, -100, 220, 30, Brick.Lighter(.2)));
        Eyes(0, -366, 24, (-.3, 0), .4, Green, 12);
        Mouth(Disc(0, -286, 26, 26));
        foreach (int side in Sides) Bit(Tube((side * 8, -322, 15), (side * 54, -312, 14), (side * 92, -342, 3)), Pitch.Lighter(.1));
        Part(Smooth(Sharp(-64, -440), (-40, -560), (40, -560), Sharp(64, -440)), hat);
        Part(Smooth(Sharp(-190, -480), (0, -456), Sharp(190, -480), (120, -416), (-120, -416)), hat, () => Line(Cream, 9, (-180, -456), (0, -430), (180, -456)));
        instrument();
    }
}

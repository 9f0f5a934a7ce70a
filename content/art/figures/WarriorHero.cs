/*
 * Draws a plate-armoured fighter with cape, sword and shield. Draw goes from the cape forwards,
 * and the methods add layers that rely on this order: Armour starts with the far arm so that the
 * breastplate covers its shoulder, Head puts the far shoulder plate behind the face, and Arms
 * finishes with weapons, near arm and near shoulder plate. One item style supplies the steel and
 * trim, so the equipment matches.
 */
namespace KestroGames.Content;

sealed class WarriorHero : Hero
{
    readonly ItemStyle gear;
    readonly Material steel;
    readonly SKColor red, blue;

    public WarriorHero(Figure figure) : base(figure)
    {
        gear = new ItemStyle(0xB9C6D2, 0xE0AE40, 0x2F62A0, 0x6E4526, 0xD8402E);
        // Built from gear, so gear must be assigned first. The flat line colours in Armour start
        // from the same Metal value, so changing it there recolours plate and engraving together.
        steel = Metal(gear.Metal);
        red = Hex(0xB8382C);
        blue = Hex(0x3A6EA8);
    }

    public override void Draw()
    {
        Cape();
        Legs();
        Armour();
        Tabard();
        Head();
        Arms();
    }

    void Cape()
    {
        // The cape uses a slightly darker red than its folds and the tabard, which keeps the two
        // cloths apart where they are seen together.
        Part(Smooth((-100, -470), (110, -476), (196, -390), (236, -230), Sharp(318, -84), (250, -100), Sharp(214, -40), (130, -74), Sharp(60, -24),
            (-20, -60), Sharp(-92, -40), (-120, -200)), red.Darker(.1), () => Folds(red, 9, (130, -420, 190, -260, 250, -110),
            (80, -380, 130, -220, 160, -80), (170, -440, 220, -300, 284, -120)));
    }

    void Legs()
    {
        Limb(blue.Darker(.25), 52, 46, 40, 56, -236, 92, -140, 100, -60);
        Limb(blue.Darker(.2), 54, 48, 42, -52, -236, -100, -140, -116, -56);
        foreach (int side in FarAndNear)
        {
            // The foot positions are set by hand to match the limbs above, which end at x 100 and
            // -116.
            double x = side > 0 ? 104 : -120;
            Boots(x, side > 0 ? -8 : 4, 46, side, steel, gear.Trim, side > 0 ? .86 : 1);
            // The knee plate is shifted 10 inwards from the foot, to x 94 and -110, nearer the
            // knees at 92 and -100. The star repeats the same centre, so change both expressions
            // together.
            Part(Oval(x - side * 10, side > 0 ? -128 : -120, 34, 30), steel, () => Fill(Star(x - side * 10, side > 0 ? -128 : -120, 17, 4, .4),
                Hex(gear.Trim)));
        }
    }

    void Armour()
    {
        // The hand end of this arm, (196, -270), gets no fist: the shield drawn later in Arms is
        // placed over it at (178, -262).
        Limb(blue, 46, 42, 36, 146, -424, 206, -350, 196, -270);
        Part(Smooth((-66, -486), (66, -486), (140, -446), (142, -340), (104, -240), (0, -214), (-104, -240), (-146, -340), (-148, -446)), steel, () =>
        {
            Line(Hex(gear.Metal).Darker(.5), 7, (-4, -470), (-8, -340), (-4, -224));
            Line(Hex(gear.Metal).Darker(.5), 7, (-134, -350), (-76, -310), (-8, -326), (66, -310), (132, -350));
            foreach (int i in new[] { 0, 1 })
                Line(Hex(gear.Metal).Darker(.45), 6, (-120, -284 + i * 30), (-4, -262 + i * 30), (118, -284 + i * 30));
            Line(Hex(gear.Metal).Lighter(.8).Fade(.9), 9, (-98, -440), (-110, -390), (-96, -350));
            // Fill comes before Stroke on an identical star, so the dark outline stays whole.
            Fill(Star(-4, -400, 34, 5, .5), Hex(gear.Trim));
            Stroke(Star(-4, -400, 34, 5, .5), 4, Hex(gear.Metal).Darker(.55));
        }, thickness: 210);
    }

    void Tabard()
    {
        // Two hip plates per side, outer first. For side 1 their top edges span x 72 to 122 and 38
        // to 92, so the inner plate overlaps the outer by 20. Counting i upwards would reverse the
        // overlap.
        foreach (int side in FarAndNear)
            for (int i = 1; i >= 0; i--)
                Part(Slab(12, (side * (38 + i * 34), -236), (side * (92 + i * 30), -232), (side * (100 + i * 34), -160 + i * 10),
                    (side * (46 + i * 36), -150 + i * 10)), steel, () => Line(Hex(gear.Trim), 9, (side * (30 + i * 34), -160 + i * 10),
                    (side * (120 + i * 34), -168 + i * 10)));
        // The cloth panel follows the steel plates to cover the gap between their inner edges, and
        // the belt then covers its top at y -230.
        Part(Smooth(Sharp(-44, -230), Sharp(44, -230), Sharp(54, -104), (4, -80), Sharp(-52, -104)), red, () =>
        {
            Fill(Star(0, -156, 28, 5, .5), Hex(gear.Trim));
            Folds(red, 6, (-30, -210, -36, -150, -34, -100), (30, -210, 36, -150, 34, -100));
        });
        Belt(112, -240, 18, 17, gear.Wrap, gear.Trim, 32);
        // A small wedge at the belt, built in layers that hide one another's edges: the green
        // strip covers the triangle's base near y 24, and the bar from y 30 to 42 covers the
        // strip's lower edge. The group can be moved or tilted as one.
        At(-86, -222, -14, 1, 1, () =>
        {
            Part(Polygon((-34, 24), (38, 26), (6, -34)), Hex(0xF4DCA0), () => Fill(Polygon((-40, 40), (50, 40), (44, 16), (-38, 14)), Hex(0xD8A050)));
            Part(Smooth((-34, 20), (-18, 12), (0, 20), (16, 12), (36, 22), (24, 34), (-20, 32)), Hex(0x7DB440), ink: 4, cast: .3);
            Part(Polygon((-36, 30), (40, 32), (36, 42), (-32, 40)), Hex(0xF4DCA0), ink: 4, cast: .3);
        });
    }

    void Head()
    {
        // The neck goes in before the collar so that the steel closes round it, and the face comes
        // last so that its beard hangs over the collar.
        Part(Tube((-2, -470, 44), (-4, -520, 42)), Hex(0xEDB284));
        Collar(-72, 68, -474, 22, 17, steel);
        Pauldron(136, -452, 72, 1, steel, gear.Trim);
        Face(new FaceFeatures { Race = Race.Human, HairColour = 3, Mouth = 3, Eyes = 3, Beard = 9, Mark = 11, Ears = 1 }, -6, -578, .88, -3,
            new(.2, 10, .18, .5, -.3, .02));
    }

    void Arms()
    {
        // The outer At sets position and tilt, while Hold stays at its own origin and only scales.
        // To move a weapon, change At, then the matching hand.
        At(178, -262, 7, 1, 1, () => Hold(0, 0, 0, .98, gear, w => w.Shield(), ("kind", 1, 6), ("field", 0, 4), ("emblem", 0, Emblems.Count)));
        At(-226, -322, -27, 1, 1, () => Hold(0, 0, 0, 1.28, gear, w => w.Sword(), ("shape", 0, Weapons.Swords), ("guard", 1, 5), ("pommel", 0, 3)));
        Limb(blue, 46, 44, 38, -140, -426, -212, -388, -222, -330);
        Cuff(-222, -334, 34, 4, steel, gear.Trim);
        // The gauntlet lies 10 below the sword's anchor at (-226, -322) and is drawn after it, so
        // the fingers cover the grip.
        Fist(-228, -312, 38, -18, steel);
        // Last, so that it hides the limb's open end at (-140, -426).
        Pauldron(-140, -452, 76, -1, steel, gear.Trim);
    }
}

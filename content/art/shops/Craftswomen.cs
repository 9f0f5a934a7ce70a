/*
 * Describes two shopkeepers as figures: a dwarf smith with a hammer and a goblin witch with a
 * flask. Their constructors set the face, colours, build and pose that Somebody works with, and
 * the overridden methods add the clothes and the tool that are their own.
 */
namespace KestroGames.Content;

/// <summary>Ingrith, the blacksmith, who talks to metal more than to people.</summary>
sealed class Smith : Somebody
{
    static readonly FaceFeatures Ingrith = new() { Race = Race.Dwarf, IsWoman = true, Skin = 1, Hair = 3, HairColour = 4, Brows = 1, Eyes = 2, Nose = 0, Ears = 0, Mouth = 6, Iris = 0, Mark = 7 };

    public Smith(Figure figure) : base(figure, Ingrith)
    {
        (Coat, Sleeve, Cuff, Glove, HasRobe) = (0x4E7A84, Skin, 0x8A5230, 0x8A5230, true);
        (Shoulder, Belly, Hip, Arm, FistSize) = (136, 106, 98, 42, 42);
        // The with expression copies the shared standing pose, so changes here don't reach other
        // figures.
        Pose = Pose.Stand with { Hand = (-206, -300), Blade = -28, Other = (176, -150) };
        Face = Mood.Sly with { LookX = -.5, LookY = .3 };
    }

    protected override void Over()
    {
        Part(Smooth(Sharp(-72, -140), Sharp(72, -140), (86, -40), (116, 40), Sharp(128, 176), Sharp(-128, 176), (-116, 40), (-86, -40)), 0x7A4628, () =>
        {
            foreach (var (x, y) in new[] { (-40, -70), (36, -20), (-14, 60), (50, 90) }) Fill(Oval(x, y, 17, 10), Hex(0x4A2818).Fade(.5));
        });
        // The straps start at -134, just inside the apron's upper edge at -140, so no gap shows
        // between them.
        foreach (int side in FarAndNear) Part(Tube((side * 62, -134, 11), (side * 82, -206, 11)), 0x7A4628);
        Belt(106, 0x4A2818, 0xA9B6C8);
    }

    protected override void Weapon()
    {
        // The haft ends at -130 and the head reaches down to -122, so the head has to come second
        // to cover the end.
        Part(Tube((0, 60, 12), (0, -130, 12)), 0x8A5A34);
        Part(Slab(10, (-64, -184), (64, -184), (64, -122), (-64, -122)), Metal(0x9AA8BC));
    }
}

/// <summary>Aunt Nettle, whose recipes begin with "take off your hat".</summary>
sealed class Witch : Somebody
{
    static readonly FaceFeatures Nettle = new() { Race = Race.Goblin, IsWoman = true, Skin = 1, Hair = 2, HairColour = 6, Brows = 5, Eyes = 7, Nose = 5, Ears = 1, Mouth = 3, Iris = 4, Mark = 5 };

    /// <summary>
    /// Kept from the constructor because the flask is only drawn later, in Weapon.
    /// </summary>
    readonly uint held;

    /// <param name="held">The colour of what is in the flask.</param>
    public Witch(Figure figure, uint held) : base(figure, Nettle)
    {
        this.held = held;
        (Coat, Sleeve, Cuff, HasRobe, Fold) = (0x4A2E5E, 0x4A2E5E, 0x7A4E9A, true, 0x9A6AC0);
        (Shoulder, Belly, Hip, Arm) = (92, 92, 80, 26);
        Pose = Pose.Stand with { Lean = -5, Hand = (-176, -262), Blade = -10, Other = (150, -206), Nod = -4 };
        Face = Mood.Happy;
    }

    protected override void Chest()
    {
        Fill(Smooth(Sharp(-30, -230), Sharp(30, -230), Sharp(46, 170), Sharp(-46, 170)), Hex(0x6FA03A));
        Buttons(0xF0C042, 5, -150, 46);
    }

    protected override void Over() => Belt(90, 0x2E2038, 0xF0C042, -20);

    protected override void Hat() => WizardHat(Hex(0x3A2A4A), 0x9AD04A);

    protected override void Weapon()
    {
        // The liquid is drawn wider than the glass, 70 against 52 to each side, so it belongs in
        // the flask's inner drawing and not in a part of its own.
        Part(Smooth((-18, -60), (-16, -96), (16, -96), (18, -60), (52, -22), (44, 26), (0, 40), (-44, 26), (-52, -22)), 0xD8F0F4,
            () => Fill(Smooth(Sharp(-70, -14), (0, -6), Sharp(70, -16), (50, 60), (-50, 60)), Hex(held)));
        // The cork reaches 4 below the top of the neck and closes it.
        Part(Slab(5, (-18, -112), (18, -112), (18, -92), (-18, -92)), 0xA8703E);
    }
}

/*
 * Paints square portraits by sketching somebody into a Figure and then putting that figure on the
 * canvas. Paint chooses between the doll, a stranger by number and a companion by name, and places
 * the doll differently from the others. Create is also open to other code that wants a companion
 * in a pose of its own.
 */
namespace KestroGames.Content;

/// <summary>Portraits of the three who come along into the tower, and of the doll: "companion/warrior". "special/7" is somebody nobody can make.</summary>
[Draws("companion", "special")]
sealed class Companions : RuledPainter
{
    const int Side = 512;
    const float Scale = 1.02f;

    public override IEnumerable<string> Examples => ["companion/warrior", "companion/mage", "companion/scout", "companion/doll", "special/1", "special/2", "special/3",
        "special/4", "special/5"];

    public override SKSizeI Size(ArtName name) => new(Side, Side);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var figure = new Figure(new Dice(name.Full));
        if (name[1] == "doll")
        {
            new TailorsDummy(figure).Draw();
            // The doll stands on the middle of the lower edge and is seen whole.
            canvas.Translate(Side / 2f, Side);
            figure.Draw(canvas, Scale);
            return;
        }
        // A name that Create does not know becomes the warrior.
        if (name.Word == "special") Stranger(figure, name.Number(1, 1));
        else Create(figure, name[1], ArmsDown).Draw();
        // Puts the point 482 above the feet at .56 of the height, 286.7, whatever the scale. The
        // feet land near y = 778, below the picture, which cuts the body off.
        canvas.Translate(Side / 2f + 10, Side * .56f + 482 * Scale);
        figure.Draw(canvas, Scale);
    }

    /// <param name="name">Whose trade it is: "warrior", "mage" or "scout".</param>
    public static Somebody Create(Figure figure, string name, Pose pose) => name switch
    {
        "mage" => new MageOutfit(figure, new()
        {
            Race = Race.Human, Skin = 1, Hair = 2, HairColour = 5, Brows = 1, Eyes = 3, Beard = 6, Nose = 1, Ears = 1, Mouth = 7,
            Mark = 8
        }, 0x3F6FA8, 0xE8E0CC, 0x60E0F0)
        { Pose = pose },
        "scout" => new ScoutOutfit(figure, new() { Race = Race.Human, IsWoman = true, Hair = 2, HairColour = 3, Nose = 3, Iris = 1, Mark = 1 }, 0xA8543A) { Pose = pose },
        _ => new WarriorOutfit(figure, new() { Race = Race.Dwarf, Skin = 1, Hair = 3, Brows = 2, Eyes = 5, Beard = 7, Nose = 4, Ears = 2, Iris = 2 }, 0x8A4A2E,
            0xE8C46A)
        { Pose = pose },
    };

    /// <summary>Hands low, so that nothing hides the face.</summary>
    static readonly Pose Arms = Pose.Stand with { Hand = (-230, -170), Other = (230, -160) };

    /// <summary>Weapon and shield stay out of the picture, whose edge would cut them.</summary>
    static readonly Pose ArmsDown = Pose.Stand with { Hand = (-200, -70), Blade = -120, Other = (200, -40) };

    static void Stranger(Figure figure, int number)
    {
        // Everything follows from the number: 7 gives race 7, iris 1 and, as 7 % 3 is 1, the
        // warrior's outfit. Multiples of 3 get both a woman's face and the mage's robe. Extra and
        // Iris replace what the dice chose.
        var face = FaceFeatures.Of(figure.Dice, (Race)(number % 8), number % 3 == 0) with { Extra = 4, Iris = number % 6 };
        Somebody somebody = (number % 3) switch
        {
            0 => new MageOutfit(figure, face, 0x7A3E8E, 0xF0C042) { Pose = Arms },
            1 => new WarriorOutfit(figure, face, 0xB5432F, 0xF0E2C0) { Pose = Arms },
            _ => new ScoutOutfit(figure, face, 0x2F6F8F) { Pose = Arms },
        };
        somebody.Draw();
    }
}

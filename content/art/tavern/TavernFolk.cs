/*
 * Holds the faces, clothes and poses of the tavern's people as ready-made sitters. The barkeeper
 * and the gambler at rest are built once, while guards and a gambler with another hand position
 * are made anew on each call. Hats are functions that take the figure they are drawn on.
 */
namespace KestroGames.Content;

/// <summary>The tavern's regulars.</summary>
static class TavernFolk
{
    public static readonly FaceFeatures OddnysFace = new()
    {
        Race = Race.Dwarf,
        IsWoman = true,
        Skin = 0,
        Hair = 2,
        HairColour = 4,
        Brows = 4,
        Eyes = 4,
        Nose = 0,
        Ears = 0,
        Mouth = 2,
        Iris = 1,
        Mark = 1
    };

    public static readonly FaceFeatures FerrosFace = new() { Race = Race.DarkElf, Skin = 2, Hair = 6, HairColour = 0, Brows = 5, Eyes = 7, Beard = 9, Nose = 5, Ears = 1, Mouth = 1, Iris = 0 };

    /// <summary>
    /// Static fields are set from top to bottom, so both faces have to stand above the sitters made
    /// from them.
    /// </summary>
    public static readonly Sitter Oddny = new(OddnysFace, Hex(0x8E3B2E))
    {
        Apron = Hex(0xF0E4CC), Sleeves = Hex(0xF2C8A0), Hands = ((-92, 0), (96, -6)),
    };

    public static readonly Sitter Ferro = FerroWith((118, 30));

    /// <param name="hand">Where his right hand is, as seen by the viewer.</param>
    public static Sitter FerroWith(Knot hand) => new(FerrosFace, Hex(0x5A2E6E))
    {
        Sleeves = Hex(0xE9E2D2), Turn = 9, Hands = ((-118, 34), hand), Hat = TopHat,
    };

    /// <summary>Hob, Nob and Gob, the city guard.</summary>
    public static Sitter Guard(int number)
    {
        var guard = Guards.Named(number);
        // The face is copied with the new skin colour, so the guard's own face stays as it was.
        // Guard 1 gets a turn of -11, guard 3 one of -19.
        return new(guard.Face with { SkinColour = Hex(guard.Skin) }, Hex(guard.Plume)) { Hat = figure => new GuardHead(figure, guard).Helmet(), Turn = -7 - number * 4 };
    }

    public static void TopHat(Figure figure)
    {
        var felt = Hex(0x3A2A4A);
        figure.Part(figure.Smooth((-150, -92), (0, -120), (152, -100), (120, -70), (0, -84), (-122, -64)), felt);
        figure.Part(figure.Slab(12, (-88, -112), (-96, -262), (92, -272), (92, -116)), felt, () => figure.Fill(figure.Slab(2, (-110, -146), (110, -152), (110, -118), (-110, -112)), Hex(0xC8402F)));
    }
}

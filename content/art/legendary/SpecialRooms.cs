/*
 * Finds the picture that belongs to a name such as "specialroom/12/2/overlay" and paints it. Find
 * splits the name into a key of the Scenes table and a variant; Size and Paint both go through it,
 * so they agree on the scene. Paint sets the origin, makes a Pen with dice of its own and hands
 * over to the scene's drawing. Examples, All and Extras read the same table, so a new entry shows
 * up there without further work.
 */
namespace KestroGames.Content;

/// <summary>
/// What stands in the special rooms of the legendary dungeon: "specialroom/7/overlay" as it is found, "specialroom/7/overlay2" after use. Some come in
/// variants: "specialroom/12/2/overlay".
/// </summary>
[Draws("specialroom")]
sealed partial class SpecialRooms : Painter
{
    /// <summary>Drawn around the middle of the picture's lower edge.</summary>
    /// <param name="Draw">Gets the variant, from 1.</param>
    sealed record Scene(int Width, int Height, Action<Pen, int> Draw)
    {
        /// <summary>
        /// With a single variant the listed names carry no variant number.
        /// </summary>
        public int Variants { get; init; } = 1;
    }

    const int RoomWidth = 1800, RoomHeight = 1260;

    /// <summary>
    /// Keys are the room's number and the part, never the variant. A part that ends in "s" is
    /// special: its variant goes at the end of the name, and All leaves it out of the count, so an
    /// ordinary part must not end that way. "12/overlay2" has two variants although its drawing
    /// ignores them, which gives both coffins a name for their opened state.
    /// </summary>
    static readonly Dictionary<string, Scene> Scenes = new()
    {
        ["1/overlay"] = new(900, 1000, Fountain) { Variants = 3 },
        ["2/room"] = new(RoomWidth, RoomHeight, (pen, _) => Hole(pen)),
        ["3/overlay"] = Deposit(Rocks), ["3/overlay2"] = Deposit(Rubble),
        ["4/overlay"] = new(RoomWidth, RoomHeight, (pen, _) => Lava(pen)), ["4/overlay2"] = new(RoomWidth, RoomHeight, (pen, _) => LavaSteps(pen)),
        ["5/overlay"] = new(580, 860, (pen, _) => Narrator(pen)),
        ["7/overlay"] = new(900, 1000, (pen, _) => Well(pen, false)), ["7/overlay2"] = new(900, 1000, (pen, _) => Well(pen, true)),
        ["8/overlay"] = new(584, 854, (pen, _) => Gambler(pen, false)), ["8/overlay2"] = new(730, 902, (pen, _) => Gambler(pen, true)),
        ["8/additionaloverlays"] = new(290, 320, Hand) { Variants = 3 },
        ["9/overlay"] = new(1022, 1050, (pen, _) => Sewer(pen)),
        ["10/overlay"] = new(500, 900, (pen, _) => pen.StreetLamp(0, -40, 3)),
        ["11/overlay"] = new(800, 1000, (pen, _) => ChangingRoom(pen, false)), ["11/overlay2"] = new(800, 1000, (pen, _) => ChangingRoom(pen, true)),
        ["12/overlay"] = new(900, 900, (pen, variant) => Coffin(pen, variant == 2)) { Variants = 2 },
        ["12/overlay2"] = new(900, 900, (pen, _) => OpenCoffin(pen)) { Variants = 2 },
        ["13/overlay"] = new(1000, 700, (pen, _) => Embers(pen)),
        ["14/overlay"] = Deposit(Tree), ["14/overlay2"] = Deposit(Stump),
        ["15/overlay"] = new(820, 755, (pen, _) => Merchant(pen, false)),
        ["16/overlay"] = new(315, 676, (pen, _) => WheelStand(pen)), ["16/overlay2"] = new(376, 205, (pen, _) => WheelStop(pen)),
        ["16/overlay3"] = new(620, 620, Wheel) { Variants = 3 },
        ["17/overlay"] = new(620, 926, (pen, _) => Web(pen)), ["17/overlay2"] = new(838, 705, (pen, _) => Spider(pen)),
        ["17/additionaloverlays"] = new(150, 136, Caught) { Variants = 3 },
        ["18/overlay"] = new(500, 500, (pen, _) => pen.Thing(Things.Unknown, 0, -250, 380)),
        ["19/overlay"] = new(1000, 700, (pen, _) => Unfinished(pen)),
        ["20/overlay"] = new(800, 800, (pen, _) => pen.Thing(Things.Television, 0, -400, 700)),
        ["21/overlay"] = Deposit(pen => Souls(pen, 11)), ["21/overlay2"] = Deposit(pen => Souls(pen, 1)),
        ["22/overlay"] = Deposit(pen => Crystals(pen, false)), ["22/overlay2"] = Deposit(pen => Crystals(pen, true)),
        ["23/overlay"] = new(701, 638, (pen, _) => Merchant(pen, true)),
        ["24/overlay"] = new(773, 1020, (pen, _) => Rainbow(pen)),
        ["25/overlay"] = new(1000, 500, (pen, _) => Mud(pen)),
        ["26/overlay"] = new(900, 1000, (pen, _) => Auction(pen, false)), ["26/overlay2"] = new(900, 1000, (pen, _) => Auction(pen, true)),
    };

    /// <summary>Something to gather, in the middle of a whole room.</summary>
    static Scene Deposit(Action<Pen> draw) => new(RoomWidth, RoomHeight, (pen, _) => pen.At(0, 40, 0, 1.5, 1.5, () => draw(pen)));

    /// <summary>The rooms' numbers, and how many variants each has.</summary>
    public static IEnumerable<(int Number, int Variants)> All => Scenes.GroupBy(scene => int.Parse(scene.Key.Split('/')[0]))
        .Select(room => (room.Key, room.Where(scene => !scene.Key.EndsWith('s')).Max(scene => scene.Value.Variants)));

    /// <summary>Small pictures that are put in where something is caught or shown.</summary>
    public static IEnumerable<string> Extras(int number) => Scenes.TryGetValue($"{number}/additionaloverlays", out var extra)
        ? Enumerable.Range(1, extra.Variants).Select(place => $"specialroom/{number}/additionaloverlays/{place}") : [];

    /// <summary>
    /// "10/overlay" is listed once as it stands, while "1/overlay" becomes
    /// "specialroom/1/1/overlay" to "specialroom/1/3/overlay".
    /// </summary>
    public override IEnumerable<string> Examples => from scene in Scenes
                                                    from variant in Enumerable.Range(1, scene.Value.Variants)
                                                    select scene.Value.Variants == 1 ? $"specialroom/{scene.Key}" : NameOf(scene.Key.Split('/'), variant);

    /// <summary>
    /// Must build what Find can take apart: "specialroom/12/2/overlay" for ordinary parts,
    /// "specialroom/8/additionaloverlays/2" for the small extras.
    /// </summary>
    static string NameOf(string[] scene, int variant) => scene[1].EndsWith('s') ? $"specialroom/{scene[0]}/{scene[1]}/{variant}" : $"specialroom/{scene[0]}/{variant}/{scene[1]}";

    /// <summary>
    /// An unknown name gets 8 by 8 instead of an error, and Paint then leaves that picture empty.
    /// </summary>
    public override SKSizeI Size(ArtName name) => Find(name) is var (scene, _) ? new(scene.Width, scene.Height) : new(8, 8);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        if (Find(name) is not var (scene, variant)) return;
        // A scene of 900 by 1000 gets its origin at (450, 1000), so its upper edge is at y -1000.
        // The drawings depend on this.
        canvas.Translate(scene.Width / 2f, scene.Height);
        // The dice start from the full name, so a picture does not depend on which others were
        // painted before it, and variants roll differently.
        scene.Draw(new Pen(canvas, new Dice(name.Full)), variant);
    }

    /// <summary>Nothing for a part that its room does not have; each set has room for all.</summary>
    static (Scene Scene, int Variant)? Find(ArtName name)
    {
        // A number in third place is a variant, one in fourth place belongs to an extra. For
        // "specialroom/7/overlay2" neither parses, as "overlay2" is no number as a whole, and the
        // variant becomes 1.
        bool isVariant = int.TryParse(name[2], out int variant), isListed = int.TryParse(name[3], out int place);
        // The key leaves the number out: "specialroom/12/2/overlay" looks up "12/overlay", and
        // "specialroom/8/additionaloverlays/3" looks up "8/additionaloverlays" with 3 as its
        // variant.
        return Scenes.GetValueOrDefault($"{name[1]}/{(isVariant ? name[3] : name[2])}") is { } scene ? (scene, isVariant ? variant : isListed ? place : 1) : null;
    }
}

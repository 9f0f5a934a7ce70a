/*
 * Registers four views of each floor for each theme, and one gate per theme. Places turns a theme
 * into a room for a given pen and floor, and Views says which method of the room paints the view.
 * A new room is made for each drawing.
 */
namespace KestroGames.Content;

/// <summary>Rooms of the legendary dungeon: "legendaryroom/wizard/3/doorroom" is theme, floor and view; "legendaryroom/wizard/gate" is the way in.</summary>
[Draws("legendaryroom")]
sealed class LegendaryRooms : ListedPainter
{
    public const int Floors = 4;

    /// <summary>The theme whose last floor has a second look, which is numbered as one more floor.</summary>
    public const string WithTwoLooks = "birthday";

    static readonly (string Name, Action<ThemeRoom> Paint)[] Views =
    [
        ("doorroom", room => room.PaintDoorRoom()), ("interactionroom", room => room.PaintCorridor()),
        ("eventroom", room => room.PaintHall()), ("rightdoorroom", room => room.PaintSideRoom()),
    ];

    /// <summary>
    /// The keys become part of the picture names, so changing one changes what must be asked for.
    /// </summary>
    static readonly Dictionary<string, Func<Pen, int, ThemeRoom>> Places = new()
    {
        ["treat"] = (pen, level) => new SweetShop(pen, level),
        ["vevuzu"] = (pen, level) => new ToyWorks(pen, level),
        ["wizard"] = (pen, level) => new Burrow(pen, level),
        [WithTwoLooks] = (pen, level) => new PartyBunker(pen, level),
        ["mmo"] = (pen, level) => new IceCamp(pen, level),
        ["cthulhu"] = (pen, level) => new Pier(pen, level),
        ["dragontemple"] = (pen, level) => new DragonTemple(pen, level),
        ["holiday"] = (pen, level) => new BeachOffice(pen, level),
    };

    public LegendaryRooms()
    {
        // The bleed is at the top and bottom, with none at the sides.
        var bleed = new SKRect(0, ThemeRoom.Bleed, 0, ThemeRoom.Bleed);
        foreach (var (theme, place) in Places)
        {
            // The theme in WithTwoLooks gets floors 1 to 5, the others 1 to 4.
            foreach (int floor in Enumerable.Range(1, theme == WithTwoLooks ? Floors + 1 : Floors))
                foreach (var (view, paint) in Views)
                    Add($"{theme}/{floor}/{view}", new(ThemeRoom.Width, ThemeRoom.Height), Stagecraft.Centred(pen => paint(place(pen, floor))), overflow: bleed);
            // The gate is painted by a room of floor 1, at the size Wide and without bleed.
            Add($"{theme}/gate", Wide, Stagecraft.Centred(pen => place(pen, 1).PaintGate()));
        }
    }

    public static IEnumerable<string> Themes => Places.Keys;
}

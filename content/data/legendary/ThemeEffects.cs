/*
 * Builds the lists of visual effects that LegendaryThemeShelf puts into a theme's data, by floor
 * in OfFloors and for the screens before the gate in Outside. The static fields are ready-made
 * effects that several themes and floors share, while Fires and Landmarks make glows in a colour
 * chosen by the floor. All of them end in anonymous objects whose property names become the data's
 * keys. A theme without a case of its own, such as "holiday", gets the last one.
 */
using static System.FormattableString;

namespace KestroGames.Content;

/// <summary>What falls, drifts and gleams in each theme. Places count from the middle of a room, y upwards.</summary>
static class ThemeEffects
{
    const string Doors = "Doors", Corridor = "Corridor", Hall = "Event1", SideRoom = "Event2";
    /// <summary>
    /// Repeats the four views above as text and adds two screens, so a renamed view has to change
    /// here as well.
    /// </summary>
    const string Everywhere = "Corridor Event1 Event2 Doors IntroScreen ContinueScreen";

    static readonly object Snow = Weather("Snow"), Rain = Weather("Rain"), Crumbs = Weather("CookieCrumbles"), Embers = Weather("Fire");
    /// <summary>
    /// Below the middle, since y points upwards here: -340 is near the floor, and the 470 of the
    /// lights is near the ceiling.
    /// </summary>
    static readonly object Mist = Effect("WaftsOfMist", Everywhere, At(0, -340)), GreenMist = Effect("GreenWaftsOfMist", Everywhere, At(0, -340));
    static readonly object Lights = Effect("ChristmasLights", Everywhere, At(0, 470, "2200 160"));
    /// <summary>
    /// Two effects on the same strip, kept in one array so that a floor takes both or neither.
    /// </summary>
    static readonly object[] Blinkers =
        [Effect("AlternatingLightA", Everywhere, At(0, 470, "2200 160")), Effect("AlternatingLightB", Everywhere, At(0, 470, "2200 160"))];

    static readonly object SideSparkles = Effect("GoldSparklesOnSides", Everywhere, At(0, -60, "2100 900"));
    static readonly object GateSparkles = Effect("GoldSparklesTPose", Everywhere, At(0, 130, "1300 800"));
    /// <summary>
    /// One effect in two places, mirrored about the middle of the room.
    /// </summary>
    static readonly object Icicles = Effect("IcePillar", Everywhere, At(-1020, 60, "160 900"), At(1020, 60, "160 900"));
    static readonly object Skeleton = Effect("Skeleton", Corridor, At(60, 10, "240"));
    static readonly object Flare = Effect("LensFlare", Everywhere, At(-520, 440, "620"));
    static readonly object Searchlights = Effect("RotatingGodRays", Everywhere, At(0, 620, "1000"));
    /// <summary>
    /// Three beams of different widths, each turned by the same 18 degrees so that they look
    /// parallel.
    /// </summary>
    static readonly object Sunbeams =
        Effect("GodRays", Everywhere, At(-560, 180, "240 1200", 18), At(-200, 220, "130 1100", 18), At(520, 200, "190 1200", 18));

    /// <summary>One list for all floors, or one for each; the party's last floor has two.</summary>
    public static object[][] OfFloors(string theme) => theme switch
    {
        "treat" => [[.. Fires("CandleGlowOrange"), Crumbs, GreenMist, Skeleton]],
        "vevuzu" => [[.. Fires("CandleGlowOrange"), Lights, Snow]],
        "wizard" => [[.. Landmarks("CandleGlowWhite"), Sunbeams, SideSparkles, Crumbs]],
        "birthday" =>
        [
            [.. Blinkers, GateSparkles], [.. Blinkers, .. Fires("CandleGlowBlue")], [.. Blinkers, Crumbs, Searchlights],
            [.. Blinkers, .. Fires("CandleGlowRed"), Embers], [.. Blinkers, .. Fires("CandleGlowRed"), Mist],
        ],
        "mmo" => [[.. Landmarks("CandleGlowBlue"), Icicles, Snow, Mist]],
        "cthulhu" => [[Mist], [Rain, Mist], [Rain, GreenMist], [.. Landmarks("CandleGlowBlue"), GreenMist, Skeleton]],
        "dragontemple" => [[Sunbeams], [.. Fires("CandleGlowOrange"), SideSparkles], [Mist, GateSparkles], [.. Fires("CandleGlowRed"), Embers]],
        _ => [[Sunbeams], [Flare, Searchlights], [Flare, SideSparkles], [.. Landmarks("CandleGlowWhite"), Embers]],
    };

    /// <summary>Before the gate.</summary>
    public static object[] Outside(string theme) => theme switch
    {
        "treat" => [GreenMist, Embers],
        "vevuzu" or "mmo" => [Snow],
        "wizard" => [Sunbeams, SideSparkles],
        "birthday" => [GateSparkles, Crumbs],
        "cthulhu" => [Rain, Mist],
        "dragontemple" => [Embers, Mist],
        _ => [Flare, Sunbeams],
    };

    /// <summary>
    /// Uses the baskets from which the torch positions are made too, so the glow moves along when a
    /// fire is moved. The side room gets none.
    /// </summary>
    static object[] Fires(string glow) =>
        [Glows(glow, Doors, ThemeRoom.DoorFires), Glows(glow, Corridor, ThemeRoom.CorridorFires), Glows(glow, Hall, ThemeRoom.RoomFires)];

    /// <summary>On the heads of the floor's landmark, which stands elsewhere in each view.</summary>
    static object[] Landmarks(string glow) =>
        [Glows(glow, Doors, (0, -100)), Glows(glow, Corridor, (830, -30)), Glows(glow, Hall, (-600, -70)), Glows(glow, SideRoom, (-920, 10))];

    /// <param name="spots">As the painter has them, y downwards.</param>
    static object Glows(string type, string views, params Knot[] spots) =>
        new { EffectType = type, RoomType = views, MinSize = "440", MaxSize = "560", Positions = spots.Select(spot => At(spot.X, -spot.Y)) };

    /// <summary>Fills the room, in front of whoever stands in it.</summary>
    static object Weather(string type) => new { EffectType = type, RoomType = Everywhere, RenderOnFront = true, Positions = new[] { At(0, 0) } };

    /// <summary>
    /// Leaves RenderOnFront out, which only Weather sets.
    /// </summary>
    static object Effect(string type, string views, params object[] places) => new { EffectType = type, RoomType = views, Positions = places };

    /// <summary>
    /// Size stays null for glows and weather: glows carry MinSize and MaxSize instead. Invariant
    /// keeps a decimal point in every culture, and only the last of the three angles is used, as in
    /// "0 0 18".
    /// </summary>
    static object At(double x, double y, string? size = null, int degrees = 0) =>
        new { Position = Invariant($"{x} {y}"), Size = size, Rotation = Invariant($"0 0 {degrees}") };
}

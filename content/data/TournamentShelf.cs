/*
 * Puts the pictures of the guild tournament, and the brackets and bands used for rankings, under
 * their bundle and asset names. Fill runs through them once, and AreaOfBand is the one table it
 * reads from this class, for the landings and for the number of area icons.
 */
namespace KestroGames.Content;

/// <summary>The guilds' tournament, and the rankings that all events share.</summary>
sealed class TournamentShelf : Shelf
{
    /// <summary>The area of each band of fifty floors.</summary>
    static readonly int[] AreaOfBand = [8, 1, 5, 6, 2, 7, 9, 4, 3, 8];

    public override void Fill()
    {
        Put($"gt/gtsnackssprites{Q}", $"gtsnackssprites{Q}", Data(new { Snacks = Arts("snack", Snacks.Count) }));
        Put($"gt/lustanger_introsprites{Q}", $"gtintrosprites{Q}", Data(new { Background = Art("hotel/crater") }));
        Put($"gt/gtelevator{Q}", $"gtelevator{Q}", Rest("elevator"));
        Put($"gt/gtdailyreward{Q}", $"gtdailyreward{Q}",
            Data(new { DailyReward = Arts("hotel/luggage/gold", "hotel/luggage/fortress", "hotel/luggage/blacksmith") }));
        // One landing for each band, in the order of the table. Area 8 stands first and last, so
        // its picture is used twice among the ten.
        Put($"gt/locations{Q}", $"gtlocations{Q}", Data(new { Sprites = Arts(AreaOfBand.Select(area => $"place/landing/{area}")) }));
        // A second asset in the same bundle. Its icons are counted by band, not looked up by area,
        // so a band added to AreaOfBand also needs one more hotel/area picture.
        Put($"gt/locations{Q}", $"gtlocationicons{Q}", Data(new { Sprites = Arts("hotel/area", AreaOfBand.Length) }));
        Put($"gt/gtinteractionframesprites{Q}", $"gtinteractionframesprites{Q}", Data(new
        {
            EpicBackground = Art("panel/slot/epic"), ShopBackground = Art("hotel/trolley"), SpecialOfferDisplay = Art("hotel/chalkboard"),
            Shopkeeper = Art("hotel/shopkeeper"),
            ShopCard = Art("hotel/tray"), ShopCardHover = Art("hotel/tray/hover"), ShopCardInactive = Art("hotel/tray/inactive"),
            EpicShopCard = Art("hotel/tray/epic"), EpicShopCardHover = Art("hotel/tray/epic/hover"), EpicShopCardInactive = Art("hotel/tray/epic/inactive"),
        }));
        // Tournament and circus show the same bracket pictures; only the names they are put under
        // differ.
        foreach (var (bundle, asset) in new[] { ("gt/gtbracketsprites", "gtbracketsprites"), ("circus/circusbracketsprites", "circusbracketsprites") })
            Put($"{bundle}{Q}", $"{asset}{Q}", Data(new { RankingIcon = Arts("bracket", BossThings.Brackets) }));
        Put($"events/eventrankingsprites{Q}", $"eventrankingsprites{Q}", Data(new
        {
            RankingBracketBg = Arts("band", BossThings.Brackets),
            RankingFinalBanner = Art("panel/ribbon"),
        }));
    }
}

namespace KestroGames.Content;

/// <summary>The guilds' tournament, and the rankings that all events share.</summary>
sealed class TournamentShelf : Shelf
{
    const int Bands = 10;

    public override void Fill()
    {
        Put($"gt/gtsnackssprites{Q}", $"gtsnackssprites{Q}", Data(new { Snacks = Arts("snack", Snacks.Count) }));
        Put($"gt/lustanger_introsprites{Q}", $"gtintrosprites{Q}", Data(new { Background = Art("place/tournament/0") }));
        Put($"gt/gtelevator{Q}", $"gtelevator{Q}", Rest("elevator"));
        Put($"gt/gtdailyreward{Q}", $"gtdailyreward{Q}", Data(new { DailyReward = Arts("container/2/closed", "container/101/closed", "container/1/closed") }));
        Put($"gt/locations{Q}", $"gtlocationicons{Q}", Data(new { Sprites = Arts("bracket", Bands) }));
        Put($"gt/gtinteractionframesprites{Q}", $"gtinteractionframesprites{Q}", Data(new
        {
            EpicBackground = Art("legendary/glowfront"), ShopBackground = Art("place/53"), SpecialOfferDisplay = Art("panel/paper"),
            Shopkeeper = Art("special/4"),
            ShopCard = Art("panel/panel"), ShopCardHover = Art("panel/row/chosen"), ShopCardInactive = Art("panel/dark"),
            EpicShopCard = Art("panel/slot/epic"), EpicShopCardHover = Art("panel/slot/chosen"), EpicShopCardInactive = Art("panel/slot/off"),
        }));
        foreach (var (bundle, asset) in new[] { ("gt/gtbracketsprites", "gtbracketsprites"), ("circus/circusbracketsprites", "circusbracketsprites") })
            Put($"{bundle}{Q}", $"{asset}{Q}", Data(new { RankingIcon = Arts("bracket", BossThings.Brackets) }));
        Put($"events/eventrankingsprites{Q}", $"eventrankingsprites{Q}", Data(new
        {
            RankingBracketBg = Arts("band", BossThings.Brackets),
            RankingFinalBanner = Art("panel/ribbon"),
        }));
    }
}

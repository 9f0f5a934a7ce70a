/*
 * Puts the pictures of the guild hall, of the idle game and of the stable's good and evil events
 * on the shelf. Some are borrowed from other screens, such as the two shopkeepers' pictures for
 * the completed idle game.
 */
namespace KestroGames.Content;

/// <summary>The guild's hall, and the features that go on while nobody looks.</summary>
sealed class GuildShelf : Shelf
{
    public override void Fill()
    {
        Put($"guild/guildhubsprites{Q}", $"GuildHubSprites{Q}", Rest("guildhall", new
        {
            CatapultLoad = Arts("guildhall/catapultload", GuildHall.CatapultLoads),
            Tick = Art("guildhall/mark/check"),
            BlueTick = Art("guildhall/mark/bluecheck"),
            Ring = Art("guildhall/mark/ring"),
        }));
        // The picture manager/shopitem/3 goes by icon_idlegame_3 in the list.
        Put($"idlegame/idlegameshopsprites{Q}", Rest("manager",
            new { ShopItems = Range(1, Managers.ShopItems).Select(number => Art($"manager/shopitem/{number}").As($"icon_idlegame_{number}")) }));
        Put($"idlegame/idlegamecompletedsprites{Q}",
            Rest("manager", new { Brannock = Art("shop/brannocktalks/3"), Quibbet = Art("shop/quibbetnormalsprite") }));
        // Both attitudes get the same hats; only bundle and asset names differ.
        foreach (string attitude in new[] { "evil", "good" })
            Put($"stable/{attitude}eventsprites{Q}", $"{attitude}animaleventsprites{Q}", Data(new { AnimalOverlays = Arts("manager/hat", Managers.Hats) }));
    }
}

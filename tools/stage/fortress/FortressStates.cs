/*
 * Drives a played client into the situations of the fortress and of the dialogs reached from it,
 * one per method, named by the State attribute above it. Except for NightAttack, Battle and
 * Attack, which build on Night or Drilled, the methods call AtFortress themselves; it grants the
 * buildings and goods and leaves the fortress open. From there Bless grants more, Do sends
 * requests, and Use, Choose and Scout click as a player would. Choose looks for its buttons on
 * whatever is on top, so each click depends on the one before it.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The fortress from the empty hill to the finished one, and its dialogs.</summary>
static class FortressStates
{
    /// <summary>
    /// AtFortress adds a third as much stone, so 9000 wood comes with 3000 stone.
    /// </summary>
    const int Plenty = 9000;

    [State("Fortress", "empty hill")]
    static void Empty(PlayedClient client) => client.AtFortress(0, level: 25).Host.Hover(FortressPlay.Building(BuildingType.Fortress).Object);

    [State("Fortress", "busy")]
    static void Busy(PlayedClient client)
    {
        client.AtFortress(8, wood: Plenty).Bless("fortressraid");
        client.Bless("soldiers", 14);
        client.Do(new FortressBuildUnitStartRequest(UnitType.Archer, 4, SkipFlag.None));
        client.Do(new FortressGemstoneStartRequest());
        // Waits 1500 seconds, 25 minutes, between the requests: the archers and the gemstones were
        // started before that time passes, while the building below is only just begun.
        client.Wait(1500);
        client.Do(new FortressBuildStartRequest(BuildingType.Fortress));
    }

    [State("Fortress", "finished, at night, with fireworks and fog")]
    static void Night(PlayedClient client)
    {
        client.AtFortress(20, level: 200, wood: 1_200_000, hour: 19).Bless("special", (long)SpecialEvent.Halloween);
        client.Bless("sub", (long)SpecialSubEvent.Fortress);
        client.Bless("underworld");
        // AtFortress has opened the fortress before the event was granted, so the client leaves it
        // and comes back, then runs two seconds more.
        client.Visit(NavigationSection.Underworld).Visit(NavigationSection.Fortress).Host.Run(seconds: 2);
    }

    [State("FortressAttack", "on a festive night")]
    static void NightAttack(PlayedClient client)
    {
        // Leaves the fortress on top, where Scout needs it to find attackButton.
        Night(client);
        client.Bless("drill", 20);
        client.Scout(soldiers: 60, sent: 40);
    }

    /// <summary>
    /// The name attackButton is clicked twice: Scout clicks it on the fortress to reach
    /// FortressAttack, then Choose clicks the one on that screen to start the fight.
    /// </summary>
    [State("Fight", "for a fortress")]
    static void Battle(PlayedClient client) => Drilled(client).Scout(soldiers: 36, sent: 36).Choose("attackButton").Await(ScreenType.Fight);

    [State("FortressBuildingInfoDialog", "estimate")]
    static void Estimate(PlayedClient client) => client.AtFortress(8, wood: Plenty).Use(BuildingType.Fortress);

    /// <summary>
    /// No wood is passed, so wood and stone are both 0, while the gold is there as ever.
    /// </summary>
    [State("FortressBuildingInfoDialog", "hindered")]
    static void Hindered(PlayedClient client) => client.AtFortress(14, level: 300).Use(BuildingType.Treasury);

    /// <summary>
    /// The building is clicked twice: first to reach buildButton, then again to reach finishButton
    /// once the work has been ordered.
    /// </summary>
    [State("FortressBuildingInfoDialog", "under way")]
    static void UnderWay(PlayedClient client) =>
        client.AtFortress(8, wood: Plenty).Use(BuildingType.Fortress).Choose("buildButton").Use(BuildingType.Fortress).Choose("finishButton");

    [State("FortressBuildingInfoDialog", "last level")]
    static void Last(PlayedClient client) => client.AtFortress(20).Use(BuildingType.Fortifications);

    [State("FortressTrainUnitsDialog", "soldiers")]
    static void Train(PlayedClient client) => client.AtFortress(8, wood: 3000).Click(FortressPlay.Bar(UnitType.Soldier).Object);

    /// <summary>
    /// Wood is left at 0, which makes the stone 0 as well; only gold is plentiful.
    /// </summary>
    [State("FortressTrainUnitsDialog", "too poor")]
    static void Poor(PlayedClient client) => client.AtFortress(20).Click(FortressPlay.Bar(UnitType.Mage).Object);

    [State("FortressUnitUpgradeDialog", "offers")]
    static void Upgrades(PlayedClient client)
    {
        // 300 wood brings 100 stone. Both upgrades are requested before the smithy is opened, so
        // its dialog is opened after them.
        client.AtFortress(2, wood: 300).Do(new FortressUpgradeRequest(UnitType.Mage));
        client.Do(new FortressUpgradeRequest(UnitType.Mage));
        client.Use(BuildingType.Smithy).Choose("smithyButton");
    }

    [State("FortressAttack", "good odds")]
    static void Attack(PlayedClient client) => Drilled(client).Scout(soldiers: 36, sent: 24);

    [State("FortressAttack", "the next one costs gold")]
    static void Another(PlayedClient client) => client.AtFortress(4).Scout(soldiers: 3, sent: 0).Choose("changeOpponentButton");

    [State("SecretResourceDepotDialog", "too much")]
    static void Depot(PlayedClient client)
    {
        client.AtFortress(8, wood: Plenty).Bless("depot", 2500);
        client.Use(BuildingType.Treasury).Choose("secretDepot", "maxButton");
        // Written after maxButton has been clicked, so that the click cannot overwrite it.
        PlayedClient.OnTop.Object.GetAllBelow<KestroInputField>().Last().Text = "900";
    }

    [State("HallOfKnightsDialog", "without a guild")]
    static void Knights(PlayedClient client) => client.AtFortress(8, wood: Plenty).Use(BuildingType.Fortress).Choose("knigthsButton");

    [State("MineSearchDialog", "ready")]
    static void Mine(PlayedClient client) => client.AtFortress(8).Use(BuildingType.GemMine).Choose("searchForGemsButton");

    [State("MineSearchDialog", "searching in a deep mine")]
    static void Searching(PlayedClient client) =>
        client.AtFortress(30).Use(BuildingType.GemMine).Choose("searchForGemsButton", "startMiningButton").Use(BuildingType.GemMine);

    /// <summary>
    /// Common start of Battle and Attack, which both scout with 36 soldiers but send 36 and 24 of
    /// them. It returns the client so that Scout can follow in the same chain.
    /// </summary>
    static PlayedClient Drilled(PlayedClient client)
    {
        client.AtFortress(12, level: 112).Bless("drill", 12);
        return client;
    }
}

namespace KestroGames.Varnquist.Stage;

/// <summary>The steps of somebody who has an underworld.</summary>
public static class UnderworldPlay
{
    /// <summary>A wealthy hero looks at an underworld whose buildings are all at a level.</summary>
    /// <param name="days">That have gone by since, with their thirst unused.</param>
    public static PlayedClient AtUnderworld(this PlayedClient client, int buildings, long souls = 0, int days = 0)
    {
        client.Enter(level: 130).CloseDialogs().Bless("underworld", buildings);
        client.Bless("gold", 100_000_000);
        client.Bless("souls", souls);
        if (days > 0) client.Bless("day", days);
        return client.Visit(NavigationSection.Underworld);
    }

    public static PlayedClient Use(this PlayedClient client, UnderworldBuildingType type) =>
        client.Use(Main.Root.GetAllBelow<UnderworldBuildingComponent>().First(building => building.BuildingType == type));

    public static PlayedClient Inspect(this PlayedClient client, UnderworldUnitType type)
    {
        client.Click(Main.Root.GetAllBelow<GuardBar>().First(bar => bar.UnitType == type).Object);
        return client.Await(ScreenType.UnderworldUnitDialog);
    }
}

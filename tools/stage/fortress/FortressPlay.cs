namespace KestroGames.Varnquist.Stage;

/// <summary>The steps of somebody who has a fortress.</summary>
public static class FortressPlay
{
    const int Purse = 100_000_000;

    /// <summary>A wealthy hero looks at a fortress whose buildings are all at a level.</summary>
    /// <param name="hour">Of the world's next day; nobody has raided him until then.</param>
    public static PlayedClient AtFortress(this PlayedClient client, int buildings, int level = 60, int wood = 0, int hour = 12)
    {
        client.Enter(level: level).CloseDialogs();
        client.Bless("day");
        client.Wait(hour * 3600);
        client.Bless("gold", Purse);
        client.Bless("fortress", buildings);
        client.Bless("wood", wood);
        client.Bless("stone", wood / 3);
        return client.Visit(NavigationSection.Fortress);
    }

    public static BuildingComponent Building(BuildingType type) => ((FortressScreen)ScreenManager.Instance!.CurrentScreen!).FindBuilding(type);

    public static UnitBar Bar(UnitType type) => Main.Root.GetAllBelow<UnitBar>().First(bar => bar.UnitType == type);

    /// <summary>Brings a building into view, and clicks it.</summary>
    public static PlayedClient Use(this PlayedClient client, ABuildingComponent building)
    {
        if (ScreenManager.IsPortrait) building.Object.GetAbove<VQScreenScroller>()!.FocusChild(building.Rect, 0, immediately: true);
        client.Click(building.Object);
        return client.Settle();
    }

    public static PlayedClient Use(this PlayedClient client, BuildingType type) => client.Use(Building(type));

    /// <summary>Clicks buttons of what is on top, one after the other.</summary>
    public static PlayedClient Choose(this PlayedClient client, params string[] buttons)
    {
        foreach (string button in buttons)
        {
            client.Click(PlayedClient.OnTop.Object.Find(button) ?? throw new InvalidOperationException($"{PlayedClient.OnTop.Type} has no {button}"));
            client.Settle();
        }
        return client;
    }

    /// <summary>Looks through the spyglass and chooses how many of so many soldiers to send.</summary>
    public static PlayedClient Scout(this PlayedClient client, int soldiers, int sent)
    {
        client.Bless("soldiers", soldiers);
        client.Choose("attackButton").Await(ScreenType.FortressAttack);
        PlayedClient.OnTop.Object.GetBelow<KestroSlider>()!.Value = sent;
        return client;
    }
}

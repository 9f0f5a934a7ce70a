namespace KestroGames.Varnquist.Stage;

/// <summary>The ways to the screens around a legendary run that example states and tests share.</summary>
public static class GatePlay
{
    static Dungeons Run => PlayedClient.Model.Dungeons;

    /// <summary>Goes through the town's portal, to wherever the run stands.</summary>
    public static PlayedClient ThroughPortal(this PlayedClient client, ScreenType arrival)
    {
        client.CloseDialogs();
        Features.Open(NavigationSection.LegendaryDungeon);
        return client.Await(arrival);
    }

    /// <summary>Before the two entrances, with so many mushrooms.</summary>
    public static PlayedClient AtEntrances(this PlayedClient client, long mushrooms)
    {
        client.MeetRun().WithMushrooms(mushrooms).ThroughPortal(ScreenType.DungeonIntro).Click("enterButton");
        return client.Await(ScreenType.DotModeSelect);
    }

    public static PlayedClient WithMushrooms(this PlayedClient client, long mushrooms)
    {
        client.Bless("mushrooms", mushrooms - PlayedClient.Model.Ressources.Mushrooms);
        return client;
    }

    public static PlayedClient ShowMap(this PlayedClient client, DotOverviewMode mode = DotOverviewMode.Default)
    {
        client.CloseDialogs();
        new OpenDotOverview(mode).Execute();
        return client.Await(ScreenType.DotOverview);
    }

    /// <summary>In a boss's room, before what he has left.</summary>
    public static PlayedClient BeforeRewards(this PlayedClient client, bool ultimate) =>
        client.StartRun(ultimate: ultimate).BeatBoss().ThroughPortal(ScreenType.DotMultiReward);

    /// <summary>An element of a reward's card.</summary>
    public static SceneObject OnCard(int index, string name) => ((DotMultiRewardScreen)PlayedClient.OnTop).OverviewCards[index].Object.Find(name)!;

    /// <summary>Before the doors of the next floor, with the boss's items sold and the first of his gems taken.</summary>
    public static PlayedClient WinFloor(this PlayedClient client, int bossRoom)
    {
        client.BeatBoss(bossRoom).MoveRewards(DragDropArea.WeaponShop).Do(new DungeonSelectGemOfFateRequest(Run.OfferedGemsOfFate[0].Type));
        return client.Interact(DungeonInteractionType.Proceed);
    }

    /// <summary>Robs the first boss until nothing more fits.</summary>
    public static PlayedClient FillBackpack(this PlayedClient client)
    {
        while (PlayedClient.Model.Players.Own.OwnInventory.FreeStorageSlots > 0) client.BeatBoss().MoveRewards(DragDropArea.Backpack);
        return client;
    }

    static PlayedClient MoveRewards(this PlayedClient client, DragDropArea target)
    {
        var request = new PlayerItemMoveMultipleRequest(DragDropArea.DOTMultiRewardScreen, target);
        Run.PendingItemRewards.ForEach(request.AddItem);
        client.Do(request);
        return client;
    }
}

/*
 * Brings the client to the states of the notice board, its rewards, the advent calendar and the
 * event panel in town. Board states enter through Enter, set progress by blessings or requests,
 * and only then open the board. The public helpers let other code take the same way. Calendar and
 * bell avoid the board: they are prepared in the arena and appear on the way back to town.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The notice board with its chests and its calendar, the advent calendar, and the crier's bell.</summary>
public static class TaskStates
{
    /// <summary>A hero for whom the board is open, and who knows it.</summary>
    public static PlayedClient Enter(PlayedClient client, int level = 12, bool isBeginner = false)
    {
        // A 1 makes the hero a beginner at the board, a 0 does not. The unlocks are accepted
        // before the remaining dialogs are closed, so the board can be visited straight away.
        client.Enter(level: level).Bless("tasks", isBeginner ? 1 : 0);
        client.AcceptUnlocks();
        return client.CloseDialogs();
    }

    public static void OpenBoard(PlayedClient client) => client.Visit(NavigationSection.DailyTasks).Await(ScreenType.DailyTasks);

    /// <summary>
    /// Tabs count from 0, unlike chests. The board must already be the topmost screen.
    /// </summary>
    public static void ShowTab(PlayedClient client, int tab) => client.Click(PlayedClient.OnTop.Object.GetBelow<TabController>()!.TabButtons[tab].Object);

    /// <param name="number">From 1.</param>
    public static SceneObject Chest(int number) => PlayedClient.OnTop.Object.GetAllBelow<ChestEntry>().ElementAt(number - 1).Object.Find("chestButton")!;

    static void ShowList(PlayedClient client, int tab = 0)
    {
        OpenBoard(client);
        ShowTab(client, tab);
    }

    [State("DailyTasks", "nothing done")]
    static void Fresh(PlayedClient client) => ShowList(Enter(client));

    [State("DailyTasks", "a chest waits")]
    static void Usual(PlayedClient client)
    {
        // Three finished tasks earn the first chest, which is claimed by request, and three more
        // leave another chest waiting beside the claimed one.
        Enter(client, level: 57).Bless("dailytaskcomplete", 3);
        client.Do(new DailyTaskClaimRequest(ChestType.DailyChest, 1));
        client.Bless("dailytaskcomplete", 3);
        ShowList(client);
    }

    [State("DailyTasks", "beginner")]
    static void Beginner(PlayedClient client) => ShowList(Enter(client, level: 2, isBeginner: true));

    [State("DailyTasks", "event with large numbers")]
    static void Event(PlayedClient client)
    {
        Enter(client, level: 400).Bless("taskevent", (long)DailyTaskTierType.Gold);
        client.Bless("dailytaskcomplete", 2);
        ShowList(client, tab: 1);
    }

    [State("DailyTasks", "calendar")]
    static void Calendar(PlayedClient client)
    {
        // No tab is chosen after opening, so the board itself decides what it shows for the seven
        // doors.
        Enter(client, level: 100).Bless("logindoors", 7);
        OpenBoard(client);
    }

    [State("DailyTasks", "no room for the potion")]
    static void NoRoom(PlayedClient client)
    {
        Enter(client).Bless("logindoors", 18);
        // The backpack is filled by turns of the wheel until no storage slot is free, before the
        // board opens.
        WheelStates.FillBackpack(client);
        OpenBoard(client);
    }

    [State("DailyTasksReward", "one chest")]
    static void OneChest(PlayedClient client) => Claim(client, 1);

    [State("DailyTasksReward", "three chests")]
    static void ThreeChests(PlayedClient client) => Claim(client, 3);

    /// <summary>
    /// The chest is the number of the one that is clicked, counted from 1, not how many clicks are
    /// made. The four seconds let the reward play out.
    /// </summary>
    static void Claim(PlayedClient client, int chest)
    {
        Enter(client, level: 200).Bless("dailytaskcomplete");
        ShowList(client);
        client.Click(Chest(chest));
        client.Await(ScreenType.DailyTasksReward).Host.Run(seconds: 4);
    }

    [State("AdventsCalendar", "open")]
    static void Advent(PlayedClient client)
    {
        // The blessing is given away from town, because the calendar comes up on arriving there.
        client.Enter(level: 12).Visit(NavigationSection.Arena).Bless("advent");
        client.Visit(NavigationSection.Town).Await(ScreenType.AdventsCalendar).Host.Run(seconds: 2);
    }

    [State("Town", "the crier's bell")]
    static void Bell(PlayedClient client)
    {
        client.Enter(level: 12).Visit(NavigationSection.Arena).Bless("special", (long)SpecialEvent.Generic);
        client.Bless("sub", (long)(SpecialSubEvent.XP | SpecialSubEvent.MushroomSale));
        // Dialogs met on arrival are closed first, or they would lie between the pointer and the
        // panel.
        client.Visit(NavigationSection.Town).CloseDialogs();
        client.Host.Hover(PanelManager.Instance!.Panel<EventInfo>()!.Object);
        client.Host.Run(seconds: 1);
    }
}

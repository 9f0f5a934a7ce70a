/*
 * Plays the daily and event tasks, their chests, the calendars and the event bell against a
 * practice world. Start enters with a given level, Bless then puts the world into the state a test
 * needs, such as finished tasks or a new day, and the screens are worked by clicks. What was
 * claimed is read back from the shared Model, so a test notes the old amounts before it claims.
 */
using KestroGames.PracticeWorld;
using static KestroGames.Varnquist.Stage.TaskStates;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The notice board, both calendars and the crier's bell.</summary>
public class TaskTests : WithClient
{
    static DailyTasks Tasks => Model.DailyTasks;

    void Start(int level = 57, bool isBeginner = false) => client = Enter(new PlayedClient(), level, isBeginner);

    void OpenList()
    {
        OpenBoard(client);
        ShowTab(client, 0);
    }

    [Fact]
    public void A_task_leads_to_its_place_counts_there_and_its_points_fly_on_return()
    {
        Start(isBeginner: true);
        OpenList();
        client.Click(OnTop.Object.GetAllBelow<TaskEntry>().Single(row => row.Task.Type == TaskType.WheelTurnNormal).Object.Find("goToButton")!);
        Await(ScreenType.Wheel);
        Click("spinButton");
        Click("spinButton");
        client.Bless("dailytaskcomplete", 2);
        OpenList();
        // The points are still on their way when the board opens. Once the chest can be clicked
        // they have landed, so the counter is compared again after that wait.
        Assert.NotEqual("3", TextOf("pointsCounter"));
        client.Host.Until(() => Chest(1).Get<KestroButton>()!.Interactable, what: "the chest's jump");
        Assert.Equal("3", TextOf("pointsCounter"));

        long coins = Model.Ressources.Coins;
        client.Click(Chest(1));
        Await(ScreenType.DailyTasksReward);
        // The gold reaches the purse only after the reward screen has been closed, hence a
        // comparison on both sides of Escape.
        Assert.Equal(coins, Model.Ressources.Coins);
        client.Host.Press(Key.Escape);
        Await(ScreenType.DailyTasks);
        Assert.Equal(coins + Tasks.Rewards[RewardType.Gold], Model.Ressources.Coins);
    }

    [Fact]
    public void The_third_chest_opens_all_and_its_new_level_leads_back_to_the_board()
    {
        Start(level: 3, isBeginner: true);
        client.Bless("day");
        Assert.Equal(7, Tasks.DailyTaskList.Count);
        client.Bless("dailytaskcomplete");
        OpenList();
        client.Click(Chest(3));
        Await(ScreenType.DailyTasksReward);
        Click("collectButton");
        Await(ScreenType.LevelUp);
        // Only the third chest was clicked, yet LastCollectedDailyChest goes straight to 3, so the
        // first two need no click of their own.
        Assert.Equal((10, 3, false), (Model.Ressources.LuckyCoins, Tasks.LastCollectedDailyChest, Model.Players.Own.IsInGameEntryTutorial));
        OnTop.OnCloseClicked();
        Await(ScreenType.DailyTasks);

        client.Bless("day");
        Assert.Equal((8, 2, 0), (Tasks.DailyTaskList.Count, Tasks.DailyTaskList.Count(task => task.IsSpecial), Tasks.LastCollectedDailyChest));
    }

    [Fact]
    public void Every_task_has_a_text_and_a_place_and_every_event_six_tasks_until_it_is_over()
    {
        Start(level: 2);
        foreach (var type in Enum.GetValues<TaskType>().Except(DailyTasksHelper.TasksWithoutActions))
        {
            var icon = new SceneObject("icon", Main.Root.Rect).Add<Image>();
            DailyTasksHelper.SetTaskIcon(type, icon);
            Assert.True(icon.Sprite != null, $"{type} has no place");
            Assert.DoesNotContain("task_", DailyTasksHelper.GetTaskDescription(type, 2, 1));
        }
        for (var tier = DailyTaskTierType.Daily; tier <= DailyTaskTierType.Christmas; tier++)
        {
            client.Bless("taskevent", (long)tier);
            // Counts distinct types, so six tasks with one type repeated would give 5 and fail.
            Assert.Equal((tier, 6), (Tasks.EventType, Tasks.EventTaskList.DistinctBy(task => task.Type).Count()));
        }
        client.Bless("day", 2);
        Assert.Equal((false, 0), (Tasks.HasEventRunning, Tasks.EventTaskList.Count));
    }

    [Fact]
    public void The_calendar_opens_by_itself_pays_every_door_once_and_begins_anew()
    {
        Start();
        client.Visit(NavigationSection.Arena).Visit(NavigationSection.Town).Await(ScreenType.DailyTasks);
        long coins = Model.Ressources.Coins;
        Click("claimButton");
        Assert.Equal((coins + Model.DailyLogin.LastRewardValue, false), (Model.Ressources.Coins, CanClick("claimButton")));

        long level = 0;
        while (Model.DailyLogin.Bonus < 20)
        {
            client.Bless("day", 2);
            // Read anew before each claim. After the loop it holds the level from just before the
            // claim that took Bonus to 20, so level + 1 belongs to that claim alone.
            level = Model.Players.Own.Level;
            client.Do(new PlayerOpenCalenderRequest());
        }
        Assert.Equal((level + 1, 3), (Model.Players.Own.Level, Model.Players.Own.OwnInventory.UsedStorageSlots));
        client.Bless("day");
        Assert.Equal(0, Model.DailyLogin.Bonus);
    }

    [Fact]
    public void The_bell_hangs_over_the_bare_town_and_leads_to_the_help()
    {
        client = new PlayedClient().Enter(level: 12).Visit(NavigationSection.Arena);
        client.Bless("special", (long)SpecialEvent.Generic);
        client.Bless("sub", (long)SpecialSubEvent.XP);
        var bell = PanelManager.Instance!.Panel<EventInfo>()!.Object;
        // The bell stays hidden in the arena, and later while the info screen is open; in town it
        // comes back once nothing covers it.
        Assert.False(bell.Active);
        client.Visit(NavigationSection.Town).CloseDialogs().Click(bell);
        Await(ScreenType.Info);
        Assert.False(bell.Active);
        client.CloseDialogs().Host.Run(seconds: 1);
        Assert.True(bell.Active);
        client.Bless("traveling", 2);
        Assert.False(bell.Active);
        client.Host.Press(Key.Escape);
        Assert.True(bell.Active);
    }

    [Theory]
    [EveryFault("DailyTaskClaim", "PlayerOpenCalender", "AdventsCalendarClaimReward")]
    public void A_claim_that_goes_wrong_is_rewarded_once_in_the_end(string command, FaultKind fault)
    {
        Start();
        client.Bless("dailytaskcomplete");
        client.Bless("logindoors", 2);
        client.Visit(NavigationSection.Arena);
        if (command == "AdventsCalendarClaimReward") client.Bless("advent");
        // Taken before the claim: the advent door is worth 10 mushrooms, each of the other two
        // claims 1.
        long expected = Model.Ressources.Mushrooms + (command == "AdventsCalendarClaimReward" ? 10 : 1);
        client.Visit(NavigationSection.Town);
        Suffer(command, fault, Claim);
        client.Bless("gold", 1);
        // With Lost and Late the claim has been carried out and its mushrooms are there; with the
        // other faults they are still missing.
        Assert.Equal(fault is FaultKind.Lost or FaultKind.Late, Model.Ressources.Mushrooms == expected);

        client.Visit(NavigationSection.Arena).Visit(NavigationSection.Town);
        // Claims again only where the first attempt paid nothing. A reward given twice would end
        // above the expected amount.
        if (Model.Ressources.Mushrooms != expected) Claim();
        Assert.Equal(expected, Model.Ressources.Mushrooms);

        // The command decides which button is clicked. The third chest may or may not open a
        // reward screen, since the claim can fail, so collectButton is clicked only if that screen
        // is there.
        void Claim()
        {
            client.Host.Run(seconds: 1);
            if (command != "DailyTaskClaim")
            {
                Click(command == "PlayerOpenCalender" ? "claimButton" : "okButton");
                return;
            }
            ShowTab(client, 0);
            client.Click(Chest(3));
            client.Settle();
            if (Dialog == ScreenType.DailyTasksReward) Click("collectButton");
        }
    }
}

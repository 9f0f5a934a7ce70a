using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>A guest who chooses at random walks through the legendary dungeon, by nothing but what its screens offer.</summary>
public class WholeRunTests : WithClient
{
    /// <summary>Longer than any scene, and enough for many tries at a door that stays shut.</summary>
    const double PatienceSeconds = 90;
    const double ThinkingSeconds = 0.3;

    /// <summary>Of the actions of an unlucky guest, one in so many meets a fault, and one in so many leads to the town.</summary>
    const int FaultOdds = 12, StrayOdds = 40;
    const int LateMilliseconds = 2500, UsualRuns = 3, Themes = 8;

    static readonly FaultKind[] faults = [FaultKind.Unsent, FaultKind.Lost, FaultKind.Late, FaultKind.Refused];

    /// <summary>What he presses, wherever he finds it.</summary>
    static readonly string[] buttons =
    [
        "okButton", "enterButton", "continueButton", "lifeFullButton", "confirmButton", "openButton", "takeButton",
        "phantomButton", "merchantBuff", "merchantBuyButton", "hand1", "hand2", "hand3",
    ];

    Random dice = null!;

    static Dungeons Run => Model.Dungeons;

    /// <summary>A hunt asks for more of them: VARNQUIST_RUNS=40.</summary>
    public static TheoryData<int> Seeds =>
        [.. Enumerable.Range(1, int.TryParse(Environment.GetEnvironmentVariable("VARNQUIST_RUNS"), out int runs) ? runs : UsualRuns)];

    /// <summary>The seed also decides theme, mode, orientation, animations and bad luck; the first few see both sides of each.</summary>
    [Theory]
    [MemberData(nameof(Seeds))]
    public void No_room_keeps_the_guest_from_the_prize(int seed)
    {
        dice = new Random(seed);
        Rand.Seed(seed);
        bool isUnlucky = seed % 2 == 0;
        client = new PlayedClient(portrait: seed % 3 == 0, seed: seed).StartRun((IADungeonType)(1 + seed % Themes), ultimate: seed % 5 < 2);
        client.Bless("mushrooms", 10_000);
        client.Bless("chest", 15);
        Model.Settings.EventAnimations = seed % 4 < 3;
        Visit(NavigationSection.LegendaryDungeon);
        var reached = Progress;
        double since = Time.Now;
        while (Screen != ScreenType.DotModeSelect)
        {
            if (isUnlucky) InviteTrouble();
            Act();
            double ready = Time.Now + ThinkingSeconds;
            client.Host.Until(() => Time.Now >= ready, look: false);
            if (Progress != reached)
            {
                reached = Progress;
                since = Time.Now;
            }
            if (Time.Now - since > PatienceSeconds) Assert.Fail($"Stuck in {Screen}, {Dialog}: room {Run.Room}, {Run.Status}, {Run.FirstStep()}");
        }
        Assert.Equal((DungeonStatus.DungeonCompleted, 1), (Run.Status, Run.CompleteRuns));
        Assert.Contains(Model.Players.Own.OwnInventory.Backpack, item => item.IsLegendary);
        Assert.Empty(Model.PostponedResponses.PostponedMessageTypes);
    }

    static (int, DungeonStatus, int) Progress => (Run.Room, Run.Status, Run.PendingItemRewards.Count(reward => reward.Handled));

    void InviteTrouble()
    {
        if (dice.Next(FaultOdds) == 0 && !client.World.Control.WillFail("*"))
            client.World.Control.Fail("*", faults[dice.Next(faults.Length)], LateMilliseconds, text: "server full");
        if (dice.Next(StrayOdds) == 0 && Dialog == ScreenType.None) Features.Open(NavigationSection.Town);
    }

    void Act()
    {
        if (ScreenManager.Instance!.IsLoading || ScreenManager.Instance.CurrentScreen == null) return;
        bool isInDungeon = OnTop is INavigationSectionHolder { NavigationSection: NavigationSection.LegendaryDungeonMain };
        if (Dialog == ScreenType.None && Screen == ScreenType.Town) Features.Open(NavigationSection.LegendaryDungeon);
        else if (Offered() is { Count: > 0 } offered) client.Host.Click(offered[dice.Next(offered.Count)]);
        else if (Dialog == ScreenType.None) client.Host.Press(dice.Next(2) == 0 ? Key.Left : Key.Right);
        else if (!isInDungeon) client.Host.Press(Key.Escape);
    }

    static List<SceneObject> Offered() =>
    [
        .. OnTop.Object.GetAllBelow<Selectable>()
            .Where(button => button is { Interactable: true, Locked: false, Object.ActiveInHierarchy: true } && IsWanted(button))
            .Select(button => button.Object).Where(IsWithinReach),
    ];

    /// <summary>He sells all but the prize, marks gems, and closes what a merchant offers as gladly as he buys it.</summary>
    static bool IsWanted(Selectable button) => button.Object.Name switch
    {
        "pocketButton" or "pocketAllButton" => Run.IsLastRoom,
        "sellButton" or "sellAllButton" => !Run.IsLastRoom,
        "closeButton" => OnTop.Type == ScreenType.DungeonRoom,
        var name => buttons.Contains(name) || (Dialog == ScreenType.DungeonGemOfFateScreen && button.Object.GetBelow<HighlightedImage>() != null),
    };

    static bool IsWithinReach(SceneObject target)
    {
        var hit = Pointer.HitsAt(target.Rect.ToScreen(target.Rect.Rect.Center)).FirstOrDefault();
        while (hit != null && hit != target) hit = hit.Rect.Parent?.Object;
        return hit != null;
    }
}

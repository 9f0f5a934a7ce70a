/*
 * Plays the dialogs for level-ups, unlocked features, news and handed-over items, and checks that
 * each is told as often as it should be even when a request fails. The constructor supplies the
 * client, and the tests enter with the level they need. Continue waits for a celebration and then
 * presses its button, while Press works on whatever dialog is open. Faults are set before the step
 * that sends the request.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>What celebrations and news lead to, whatever becomes of the answers they wait for.</summary>
public class CelebrationTests : WithClient
{
    public CelebrationTests() => client = new();

    static OwnPlayer Own => Model.Players.Own;
    static Messages Messages => Model.Messages;

    [Fact]
    public void The_level_that_opens_the_fortress_is_reported_once()
    {
        client.Enter(level: 24).CloseDialogs();
        var told = new List<string>();
        // A static hook, replaced before the level rises so that it catches every event reported
        // from then on.
        TrackAttributionCommand.TrackEventAction = (_, name, _) => told.Add(name);
        client.Bless("level", 25);
        Continue(ScreenType.LevelUp);
        Assert.Equal(["fortress_unlock"], told);
        Continue(ScreenType.FeatureUnlock);
        Assert.True(Building(NavigationSection.Fortress).IsInUnlockAnimation);
    }

    [Theory]
    [InlineData(null, 0)]
    [InlineData(FaultKind.Refused, 1)]
    [InlineData(FaultKind.Unsent, 1)]
    [InlineData(FaultKind.Lost, 0)]
    [InlineData(FaultKind.Late, 0)]
    public void What_has_opened_is_seen_in_the_town_and_told_until_the_server_knows(FaultKind? fault, int stillWaiting)
    {
        client.Enter(level: 9).CloseDialogs();
        // The high number makes repeated attempts fail too, so a retry cannot hide the fault.
        if (fault is { } kind) client.World.Control.Fail("UnlockFeature", kind, number: 20_000);
        client.Bless("level", 10);
        Continue(ScreenType.LevelUp);
        Continue(ScreenType.FeatureUnlock);
        client.Host.Until(() => Dialog == ScreenType.None, seconds: 25, what: "the end of the celebration");
        Assert.False(ARequest.IsRequestInProgress("UnlockFeature"));
        client.Host.Run(seconds: 0.4);
        Assert.True(Building(NavigationSection.ScrapbookLibrary).IsInUnlockAnimation);

        client.Host.Run(seconds: 20);
        client.Do(new PollRequest());
        // Refused or unsent, the unlock never reached the server's books and still waits. Lost or
        // late, the server knows it and only the answer was missing, so none is left.
        Assert.Equal((stillWaiting, ScreenType.None), (Own.FeatureUnlocks.Count(unlock => !unlock.IsDungeonUnlock), Dialog));
        Features.Open(NavigationSection.Adventure);
        client.Host.Run(seconds: 1);
        ScreenManager.Instance!.CloseCurrentDialog(callRefocus: false, isOpeningNewDialog: false);
        // Coming back to the town shows the celebration again only where the unlock is still
        // waiting.
        new OpenTownCommand().Execute();
        client.Settle();
        Assert.Equal(stillWaiting > 0 ? ScreenType.FeatureUnlock : ScreenType.None, Dialog);
    }

    [Fact]
    public void News_follow_one_another_past_one_that_cannot_be_had()
    {
        client.Enter(level: 3).CloseDialogs();
        client.Bless("day", 8);
        new OpenTownCommand().Execute();
        client.Host.Until(() => NewSystemMessageDialog.IsOpen, what: "the news");
        var news = Messages.NewsMessageList.ConvertAll(message => message.ID);
        Assert.Equal((3, news[0]), (news.Count, Shown));

        // The three messages are announced again while the first is open. Queued twice, they would
        // keep the dialog from closing after the second OK.
        foreach (long id in news) EventBus.Instance.OnNewSystemMessage(id);
        client.World.Control.Fail("PlayerNewsView", FaultKind.Refused, text: "no news");
        Press("okButton");
        // The request for the second message is refused, so OK leads straight to the third, and
        // the second stays unread.
        Assert.Equal(news[2], Shown);
        Press("okButton");
        Assert.False(NewSystemMessageDialog.IsOpen);
        Assert.Equal([true, false, true], Messages.NewsMessageList.Select(message => message.IsRead));

        // Whoever goes to the inbox reads the others there.
        foreach (long id in news) EventBus.Instance.OnNewSystemMessage(id);
        client.Host.Run(seconds: 1);
        Press("inboxButton");
        Assert.False(NewSystemMessageDialog.IsOpen);
    }

    [Theory]
    [InlineData(UnlockType.Pet, 0, "after")]
    [InlineData(UnlockType.Pet, 1, "unlockedContentImage after")]
    [InlineData(UnlockType.Pet, 2, "unlockedContentImage after")]
    [InlineData(UnlockType.Dungeon, 1, "itemImage after")]
    public void An_egg_or_a_key_is_handed_over_once(UnlockType type, int touches, string expected)
    {
        client.Enter(level: 12).CloseDialogs();
        var told = new List<string>();
        new OpenElementUnlockScreenCommand(new(type, 3), picture => told.Add(picture.Object.Name), () => told.Add("after"), null).Execute();
        client.Host.Until(() => ScreenManager.Instance!.CurrentDialog is { Type: ScreenType.ElementUnlock, Visible: true }, what: "the celebration");
        for (int i = 0; i < touches; i++)
        {
            client.Host.Click(Find("continueButton"));
            // Only one frame passes between touches, so the second comes while the first is still
            // being carried out. It must not hand the item over again.
            client.Host.Frame();
        }
        // Closed without a touch, nothing is handed over, but what comes afterwards still has to
        // run.
        if (touches == 0) new CloseCurrentScreenAction().Execute();
        client.Host.Run(seconds: 2);
        Assert.Equal((expected, ScreenType.None), (string.Join(' ', told), Dialog));
    }

    static long Shown => ((NewSystemMessageDialog)ScreenManager.Instance!.CurrentDialog!).Properties.ID;

    static TownNavigationButton Building(NavigationSection section) =>
        ScreenManager.Instance!.CurrentScreen!.Object.GetAllBelow<TownNavigationButton>(inactiveToo: true)
            .Single(building => building.NavigationSection == section);

    void Continue(ScreenType celebration)
    {
        Await(celebration);
        Press("continueButton");
    }

    void Press(string button)
    {
        // Searches inside the current dialog only, so a button of the same name on the screen
        // behind it is not hit.
        client.Host.Click(ScreenManager.Instance!.CurrentDialog!.Object.Find(button)!);
        client.Host.Run(seconds: 0.4);
    }
}

/*
 * Checks that a navigation button's news mark comes up for a reason and goes once that reason is
 * dealt with. The table pairs each section with an action that brings the mark about and one that
 * ends it, and its keys are the cases of the one theory. The theory makes a new client, runs the
 * first action, waits for the mark, runs the second and waits for the mark to go. The actions get
 * at the game through the test's client, which therefore has to be set before either runs.
 */
namespace KestroGames.Varnquist.PlayTests;

/// <summary>The menu's marks of news that a player of every day never leaves standing.</summary>
public sealed class NewsMarkTests : WithClient
{
    /// <summary>
    /// The actions take the test as a parameter because a static table has no instance to reach the
    /// client through.
    /// </summary>
    static readonly Dictionary<NavigationSection, (Action<NewsMarkTests> Begin, Action<NewsMarkTests> End)> marks = new()
    {
        [NavigationSection.Toilet] = (
            test => test.client.AtToilet().Bless("mana", 999),
            test => test.client.Do(new PlayerToiletFlushRequest())),
        [NavigationSection.Wheel] = (
            test =>
            {
                test.client.Enter(level: 100).CloseDialogs().Bless("feature", (long)UnlockType.WheelOfFortune);
                test.Await(ScreenType.FeatureUnlock);
                test.client.Host.Press(Key.Return);
            },
            test => test.Visit(NavigationSection.Wheel)),
        [NavigationSection.Chat] = (
            test =>
            {
                test.client.Enter().CloseDialogs();
                test.client.Do(new PlayerLookAtRequest("7"));
                test.client.Do(new PlayerWhisperRequest(Model.Players.CurrentPlayer!.Name, "Hello!"));
            },
            _ => ConsoleController.Instance!.Show()),
        [NavigationSection.CharacterSelect] = (
            test =>
            {
                // The adventure belongs to the first character. The player then changes to the
                // sister while an hour passes, so its end is news about somebody who is not logged
                // in, and logging back in ends the mark.
                test.client.Enter().Do(new PlayerAdventureStartRequest(1, true));
                const string sister = "Lady Barnaby";
                test.client.Do(new AccountCreateRequest(sister, PlayedClient.Password, "", Gender.Female, Race.Elf, Class.Scout, new(), 0, "", "en"));
                test.LogIn(sister);
                test.client.Wait(3600);
            },
            test => test.LogIn(PlayedClient.Name)),
        [NavigationSection.Events] = (
            test => test.client.Enter(level: 60).StartRun().Bless("legendary", 3),
            test => test.client.Bless("legendary", 0)),
    };

    public static TheoryData<NavigationSection> Sections => [.. marks.Keys];

    [Theory]
    [MemberData(nameof(Sections))]
    public void The_menu_marks_news_until_the_player_has_seen_to_it(NavigationSection section)
    {
        client = new();
        marks[section].Begin(this);
        client.Host.Until(() => IsMarked(section), what: "the mark");
        marks[section].End(this);
        // This proves something only because the mark was seen first; a mark that never came up
        // would pass here at once.
        client.Host.Until(() => !IsMarked(section), what: "the end of the mark");
    }

    static bool IsMarked(NavigationSection section) =>
        NavigationDataConfigurator.GetNavigationButtonData(section).ButtonState.HasFlag(NavigationButtonState.News);

    void LogIn(string name)
    {
        new OpenPlayerSelectAction(userTriggered: true).Execute();
        Await(ScreenType.PlayerSelect);
        new LoginCommand(name, PlayedClient.Password).Execute();
        client.Settle().CloseDialogs();
    }
}

/*
 * Looks at other players' sheets, reached from the hall of fame by rank. Start enters at level 30
 * and looks at rank 40; this also loads the ranking from which NameAt takes the neighbours' names,
 * so it has to run before Show. Show sends the request without waiting, which lets a test settle
 * it, overtake it or make it fail. The tests then check which sheet is in front, whose it is and
 * what it offers.
 */
using KestroGames.PracticeWorld;
using static KestroGames.Varnquist.Stage.ItemPlay;
using static KestroGames.Varnquist.Stage.SheetPlay;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The sheets of other players.</summary>
public class StrangerSheetTests : WithClient
{
    const string LookAt = "PlayerLookAt";
    /// <summary>
    /// The button's index counts from zero along the actions: Attack, Write a letter, Befriend,
    /// Compare.
    /// </summary>
    const int Rank = 40, CompareButton = 3;

    static string NameAt(int rank) => Model.Ranking.Hero.GetRank(rank)!.PlayerName;
    static string[] Actions => [.. OnSheet<LocaText>("label").Select(label => label.PlainText)];

    void Start(bool portrait = false) => client = new PlayedClient(portrait).Enter(level: 30).CloseDialogs().LookAt(Rank);

    static void Show(int rank, VQSourceScreenInfo? source = null) =>
        new ShowPlayerCommand(NameAt(rank), ScreenPosition.Right, CharacterScreenMode.Other, sourceScreenInfo: source).Execute();

    [Fact]
    public void A_stranger_offers_what_is_within_reach_and_Return_attacks_him()
    {
        Start();
        Assert.Empty(OnSheet<KestroButton>("increaseButtons"));
        client.TurnTo(CharacterTab.Interactions);
        Assert.Equal(["Attack", "Write a letter", "Befriend", "Compare", "Ignore", "Invite to guild"], Actions);
        client.Host.Press(Key.Return);
        Await(ScreenType.PvPPrefightDialog);
        client.CloseDialogs();

        // The same kind of sheet, reached from the global ranking, must offer just the two actions
        // that work from there.
        Show(Rank + 1, new() { SourceScreenType = ScreenType.GlobalHallOfFame, Ranking = RankingType.GlobalHeroes });
        client.Settle();
        Assert.Equal(["Watch last fight", "Compare"], Actions);
    }

    /// <summary>His state is a negative number, which some systems write with another sign.</summary>
    [Fact]
    public void He_is_ignored_on_a_Swedish_system_too()
    {
        // Set before Start, so that logging in and looking him up run under this culture as well.
        CultureInfo.DefaultThreadCurrentCulture = new("sv-SE");
        Start();
        new SetFriendStatusCommand(FriendStatus.Ignore, Sheet.Player!.ID, null).Execute();
        client.Settle();
        Assert.Equal(FriendStatus.Ignore, Model.Friends.GetFriend(NameAt(Rank))!.FriendStatus);
    }

    [Fact]
    public void The_own_sheet_stands_beside_him_until_Compare_is_clicked_again()
    {
        Start();
        var stranger = Sheet;
        client.TurnTo(CharacterTab.Interactions);
        // Sheet and button are fetched before the own sheet opens, since the helpers look at the
        // sheet in front, which is about to change.
        var compare = OnSheet<KestroButton>("interactionButtons").ElementAt(CompareButton);
        new ShowPlayerCommand(PlayedClient.Name, ScreenPosition.Left, CharacterScreenMode.Own,
            sourceScreenInfo: new() { SourceScreenType = ScreenType.HallOfFame }).Execute();
        client.Settle();
        Assert.True(Sheet.IsCompareView);
        Assert.Empty(OnSheet<KestroButton>("increaseButtons"));
        client.Click(compare.Object);
        Assert.Equal((stranger, Transition.SpriteSwap), (Sheet, compare.Transition));
    }

    [Fact]
    public void Upright_he_is_swiped_aside_for_the_next_and_compared_on_a_screen_of_its_own()
    {
        Start(portrait: true);
        // The drag starts on the portrait and goes 200 to the right, which brings rank 41 after
        // 40.
        client.Host.Drag(SlotAt(DragDropArea.Inventory, 0).Object, new(200, 0));
        client.Settle();
        Assert.Equal(NameAt(Rank + 1), Sheet.Player!.Name);
        client.TurnTo(CharacterTab.Interactions).ClickOnSheet("interactionButtons", CompareButton).Await(ScreenType.CharacterCompare);
        Click("closeButton");
        Await(ScreenType.CharacterPortrait);
        // Closing the comparison must return to the player swiped to, with the source rank moved
        // along to 41, not to the one first opened.
        Assert.Equal((NameAt(Rank + 1), Rank + 1), (Sheet.Player!.Name, Sheet.SourceScreenInfo!.Rank));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_late_answer_covers_nothing_that_was_opened_since(bool hasLeft)
    {
        Start();
        client.World.Control.Fail(LookAt, FaultKind.Late, 3000);
        Show(Rank + 1);
        if (hasLeft) Features.Open(NavigationSection.Adventure);
        else Show(Rank);
        // Five seconds outlast the delay of three, so the late answer has certainly come. It may
        // neither cover the adventure nor replace rank 40.
        client.Host.Run(seconds: 5);
        client.Settle();
        Assert.Equal(hasLeft ? [] : [NameAt(Rank)], Main.Root.GetAllBelow<CharacterPortraitScreen>().Select(sheet => sheet.Player!.Name));
    }

    [Theory]
    [EveryFault(LookAt)]
    public void He_can_be_asked_for_again(string command, FaultKind fault)
    {
        Start();
        // Whatever the fault did to the first request, the same one sent again must go through.
        Suffer(command, fault, () => Show(Rank + 1));
        Show(Rank + 1);
        client.Settle();
        Assert.Equal(NameAt(Rank + 1), Sheet.Player!.Name);
    }
}

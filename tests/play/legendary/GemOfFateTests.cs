/*
 * Plays the choice of a gem on its screens and checks the outcome against the gems the run has
 * kept. MarkThirdGem beats a boss, opens the choice and marks a gem without confirming it. The
 * tests then confirm it, escape from it, let the command fail, or send the request themselves
 * while another dialog is open.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The choice of a gem of fate in a beaten boss's room.</summary>
public class GemOfFateTests : WithClient
{
    static Dungeons Run => Model.Dungeons;
    /// <summary>
    /// Slots of type None are dropped, so an empty array means that no choice has been made yet.
    /// </summary>
    static DungeonGemOfFate[] Kept => [.. Run.GemsOfFate.Select(gem => gem.Type).Where(type => type != DungeonGemOfFate.None)];

    /// <returns>The gem that is marked.</returns>
    DungeonGemOfFate MarkThirdGem(int room = 25)
    {
        client.BeatBoss(room).OpenGemChoice();
        // The last highlighted image must belong to the offer at index 2, whose type is returned;
        // the click goes to the image's parent.
        client.Click(OnTop.Object.GetAllBelow<HighlightedImage>().Last().Rect.Parent!.Object);
        return Run.OfferedGemsOfFate[2].Type;
    }

    static void AssertDescribed(DungeonGemOfFate gem) => Assert.Equal(LocaProvider.Localize(DotLocaHelper.GetGemOfFateNameKey(gem)), TextOf("gemOfFateName"));

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_chosen_gem_is_kept_and_listed_at_the_next_doors(bool portrait)
    {
        client = new PlayedClient(portrait).StartRun();
        var gem = MarkThirdGem();
        AssertDescribed(gem);
        Click("confirmButton");
        Await(ScreenType.DotOverview);
        Assert.Equal([gem], Kept);

        client.CloseDialogs().OpenDoors();
        client.Click(DungeonUIPanel.Instance.Object.Find("gemOfFateInfoButton")!);
        Await(ScreenType.DungeonGemOfFateScreen);
        var row = Assert.Single(OnTop.Object.GetAllBelow<GemOfFateDescription>());
        Assert.Equal(DotLocaHelper.GetGemOfFateNameKey(gem), row.Object.GetBelow<LocaText>()!.TextID);
    }

    [Fact]
    public void Escape_leads_from_the_list_back_to_the_marked_gem_and_then_to_the_town()
    {
        client = new PlayedClient().StartRun();
        client.Bless("rungem", 7);
        var gem = MarkThirdGem(room: 50);
        Click("gemOfFateInfoButton");
        client.Host.Press(Key.Escape);
        Await(ScreenType.DungeonGemOfFateScreen);
        // The first Escape may close the list alone, so the marked gem is still described below
        // it.
        Assert.False(IsShown("overviewDialog"));
        AssertDescribed(gem);
        client.Host.Press(Key.Escape);
        Await(ScreenType.Town);
        Assert.NotEqual(ScreenType.Dialog, Dialog); // a second step back would ask whether to quit
        Assert.Single(Kept);
    }

    [Theory]
    [EveryFault("IADungeonSelectSoulStone")]
    public void A_choice_that_fails_is_offered_again_or_turns_out_to_be_made(string command, FaultKind fault)
    {
        client = new PlayedClient().StartRun();
        var gem = MarkThirdGem();
        Suffer(command, fault, () => Click("confirmButton"));
        client.Do(new PollRequest());
        // After the poll the model shows whether the choice went through in spite of the fault. If
        // it did, a second confirmation would find no choice to confirm.
        if (Kept.Length == 0)
        {
            Await(ScreenType.DungeonGemOfFateScreen);
            Click("confirmButton");
        }
        Await(ScreenType.DotOverview);
        Assert.Equal([gem], Kept);
    }

    [Fact]
    public void A_gem_that_arrives_behind_another_dialog_leads_on()
    {
        client = new PlayedClient().StartRun();
        var gem = MarkThirdGem();
        new OpenDialogAction(new() { ContentTextID = "ok" }).Execute();
        Await(ScreenType.Dialog);
        // Sent directly, because the dialog covers the confirm button. The map may follow once
        // that dialog is closed.
        client.Do(new DungeonSelectGemOfFateRequest(gem));
        Click("okButton");
        Await(ScreenType.DotOverview);
    }
}

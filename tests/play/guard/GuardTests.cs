/*
 * Follows a watch of the city guards from its start to its wage, undisturbed and with commands
 * failing. Each test opens the guards' screen, notes the coins, starts a watch and lets time pass
 * or gives up, then compares the purse or the buttons with the model. Waits are one second longer
 * than the watch, so that it is surely over.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

public sealed class GuardTests : WithClient
{
    [Fact]
    public void A_watch_is_paid_once_and_Return_belongs_to_the_view_that_is_shown()
    {
        client = new PlayedClient().Enter().Visit(NavigationSection.CityGuards);
        client.Host.Run(seconds: 1);
        long coins = Model.Ressources.Coins;
        // Right raises the watch from one hour to two, which the hours, the title and the wage
        // below all rely on.
        client.Host.Press(Key.Right);
        Click("startButton");
        // With the watch running, Return must neither open a dialog nor alter the hours.
        client.Host.Press(Key.Return);
        Assert.Equal((2, ScreenType.None), (Model.GameStateMachine.WorkingHours, Dialog));
        Assert.Matches(@"^1:59:\d\d - Varnquist", Device.Title);

        client.Wait(7201);
        client.Host.Until(() => IsShown("okButton"), what: "the wage");
        Assert.Equal(coins + 2 * Model.GameStateMachine.WagesPerHour, Model.Ressources.Coins);
        // The wage is closed first, so this Return goes to the view beneath, which must still
        // offer a start afterwards.
        client.CloseDialogs().Host.Press(Key.Return);
        client.Settle();
        Assert.True(IsShown("startButton"));
    }

    [Theory]
    [EveryFault("PlayerWorkFinished")]
    public void The_wage_of_a_watch_that_is_over_cannot_be_given_up(string command, FaultKind fault)
    {
        client = new PlayedClient().Enter().Visit(NavigationSection.CityGuards);
        long coins = Model.Ressources.Coins;
        Click("startButton");

        Suffer(command, fault, () => client.Wait(3601));
        // If the fault has left the running watch on the board, the player tries to give it up;
        // the wage is owed all the same.
        if (IsShown("cancelButton")) Click("cancelButton");

        Assert.Equal(coins + Model.GameStateMachine.WagesPerHour, Model.Ressources.Coins);
    }

    /// <summary>Its end gets lost, too.</summary>
    [Fact]
    public void The_wage_of_a_watch_that_ends_while_the_player_thinks_of_giving_up_is_paid()
    {
        client = new PlayedClient().Enter().Visit(NavigationSection.CityGuards);
        long coins = Model.Ressources.Coins;
        Click("startButton");
        // This only opens the question; the okButton clicked after the watch has ended is the
        // answer to it.
        Click("cancelButton");
        client.World.Control.Fail("PlayerWorkFinished", FaultKind.Unsent);
        client.Wait(3601);
        // Waits until the fault has been used up, so that the answer is given after the end was
        // lost.
        client.Host.Until(() => !client.World.Control.WillFail("PlayerWorkFinished"), what: "the end");
        client.Settle();
        Click("okButton");
        client.Host.Until(() => IsShown("okButton"), what: "the wage");
        Assert.Equal(coins + Model.GameStateMachine.WagesPerHour, Model.Ressources.Coins);
    }

    [Theory]
    [EveryFault("PlayerWorkStart", "PlayerWorkStop")]
    public void A_failed_command_leaves_the_truth_on_the_board(string command, FaultKind fault)
    {
        client = new PlayedClient().Enter().Visit(NavigationSection.CityGuards);
        Suffer(command, fault, () =>
        {
            Click("startButton");
            // A failed start leaves nothing to give up, so only the stop command goes on to cancel
            // and confirm.
            if (command == "PlayerWorkStart") return;
            Click("cancelButton");
            Click("okButton");
        });
        // The model decides which button is right, so one check serves both commands and every
        // fault.
        Assert.True(IsShown(Model.GameStateMachine.WorkState ? "cancelButton" : "startButton"));
    }
}

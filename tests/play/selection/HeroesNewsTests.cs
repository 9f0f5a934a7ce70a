/*
 * Lets one hero begin his work, logs in a second one, and reads from the navigation button whose
 * name it shows and that the first is done. Heroes and Tip search the screen anew at each use, so
 * they follow what is shown.
 */
namespace KestroGames.Varnquist.PlayTests;

public class HeroesNewsTests : WithClient
{
    const string Other = "Edna";

    static NavigationButton Heroes =>
        Main.Root.GetAllBelow<NavigationButton>().First(button => button.NavigationSection == NavigationSection.CharacterSelect);

    static string Tip => Heroes.Object.GetBelow<ToolTip>()!.ToolTipTextID;

    [Fact]
    public void The_menu_tells_who_plays_and_when_another_hero_is_done()
    {
        client = new PlayedClient().Enter();
        client.Do(new PlayerWorkStartRequest(1));
        new LogoutCommand("test").Execute();
        client.Do(new AccountCreateRequest(Other, PlayedClient.Password, "edna@example.com", Gender.Female, Race.Elf, Class.Mage, new FaceData(), 0, "", "en"));
        new LoginCommand(Other, PlayedClient.Password).Execute();
        client.Host.Until(() => Model.Server.IsConnected, what: "the login");
        client.Settle();
        Assert.StartsWith(Other, Tip, StringComparison.Ordinal);

        // The clock moves on only after the second login, by an hour and one second, so that the
        // news concerns a hero who is logged out.
        client.Wait(3601);
        client.Host.Run(seconds: 2);
        Assert.True(Heroes.ButtonState.HasFlag(NavigationButtonState.News));
        Assert.Equal(LocaProvider.Localize("news_other_account_action_available"), Tip.Trim());
    }
}

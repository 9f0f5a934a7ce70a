/*
 * Checks how stored service names map to sign-in methods, and how a row of sign-in buttons reports
 * a choice to its callback. The second test enters the game first, then opens the row under the
 * live screen container.
 */
using KestroGames.Tests;

namespace KestroGames.Varnquist.PlayTests;

public class SignOnTests : Fresh
{
    [Theory]
    [InlineData("GOOGLE_PLAY_GAMES", SsoAuthenticationMethods.GooglePlayGames)]
    [InlineData("Apple ID", SsoAuthenticationMethods.SignInWithApple)]
    [InlineData("steam_external", SsoAuthenticationMethods.Steam)]
    [InlineData("google", SsoAuthenticationMethods.None)]
    [InlineData("", SsoAuthenticationMethods.None)]
    public void Stored_names_of_services_are_recognised(string stored, SsoAuthenticationMethods method) => Assert.Equal(method, SsoComponent.MethodOf(stored));

    [Fact]
    public void A_way_of_signing_in_is_told_once()
    {
        using var client = new PlayedClient();
        client.Enter();
        var row = Templates.Open("parts/SignOnMethods", ScreenManager.ScreenContainer)!.Get<SSOContainer>()!;
        var told = new List<SsoAuthenticationMethods>();
        row.SetupSsoMethodButtons(told.Add, isCharacterImport: false);
        var shown = row.Object.GetAllBelow<SSOButton>().ToList();
        // Mail heads the expected row, followed by the available methods in the manager's own
        // order.
        Assert.Equal(SsoManager.Methods.Where(method => method.IsAvailable).Select(method => method.MethodType).Prepend(SsoAuthenticationMethods.Mail),
            shown.Select(button => button.Method));

        row.SelectedMethod(SsoAuthenticationMethods.Mail);
        foreach (var button in (SSOButton[])[shown[0], shown[^1], shown[^1]]) button.Click.Invoke();
        row.SelectedMethod(SsoAuthenticationMethods.GameCenter);
        // Two selections and three clicks must leave two reports: Mail once though both selected
        // and clicked, the last button once though clicked twice, GameCenter not at all.
        Assert.Equal([SsoAuthenticationMethods.Mail, shown[^1].Method], told);
    }
}

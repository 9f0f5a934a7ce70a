/*
 * Ties a streaming user to an account by a flag. Begin starts a sign-in with OtherServices and
 * redirects to ShowPage, which sets HasStreamUser; End clears it.
 */
namespace KestroGames.PracticeWorld;

/// <summary>The tie between an account and its owner's user at the streaming service, who bears the account's name.</summary>
static class StreamLink
{
    public static object? Record(Account account) => account.HasStreamUser ? new { id = 1, username = account.Name } : null;

    [Path("json/client/twitch/grant")]
    static object Begin(AccountCall call)
    {
        call.Refuse(call.Me.HasStreamUser, VQAccountErrorCodes.TWITCH_USER_ALREADY_CONNECTED);
        // The account's id is passed where a service's name is expected, so that ShowPage, which
        // does not read Me, can find the account again.
        return new { redirect = $"https://{BuildSettings.AccountHost}/stream/{call.Realm.OtherServices.Begin(call.Me.ID)}" };
    }

    [Path("stream/*")]
    static object ShowPage(AccountCall call)
    {
        var services = call.Realm.OtherServices;
        string id = call.Piece(1);
        call.Refuse(!services.Confirm(id), VQAccountErrorCodes.SSO_TOKEN_INVALID);
        // Needs Confirm first, since the token is empty until then. The token leads back to the id
        // given in Begin.
        call.Realm.Ledger.Part<Account>(services.ServiceOf(services.TokenOf(id))).HasStreamUser = true;
        return WebPage.Write("signon_en")!;
    }

    [Path("json/client/twitch/disconnect")]
    static object End(AccountCall call)
    {
        call.Refuse(!call.Me.HasStreamUser, VQAccountErrorCodes.TWITCH_USER_NOT_CONNECTED);
        call.Me.HasStreamUser = false;
        return SignIn.Status(call.Me);
    }
}

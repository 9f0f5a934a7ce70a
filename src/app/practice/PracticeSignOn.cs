namespace KestroGames.Varnquist.App;

/// <summary>What both practice kits do: ask the player for his consent, and the practice world for a token.</summary>
static class PracticeSignOn
{
    public static void Ask(SsoAuthenticationMethods method, string textID, params PracticeChoice[] choices) =>
        PracticeSheet.Show(LocaProvider.Localize(VQAccountLocaHelper.MethodName(method)), LocaProvider.Localize(textID), choices);

    /// <param name="onToken">Gets none after a failure.</param>
    public static void FetchToken(SsoAuthenticationMethods method, Action<string?> onToken) =>
        Web.Send(new WebRequest($"https://{BuildSettings.AccountHost}/kit/{VQAccountCredentials.MethodName(method)}"),
            answer => onToken(answer.Status == 200 ? answer.Text : null));
}

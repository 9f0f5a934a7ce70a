namespace KestroGames.Varnquist.View.Screens;

/// <summary>Pieces of text that several of the account's screens show.</summary>
static class AccountTexts
{
    public const string Paragraph = "<br><br>";

    public static string AccountPasswordLink => Link("vqapasswordrecovery", "password_recovery_title");
    public static string CharacterPasswordLink => Link("passwordrecovery", "password_recovery_title");
    public static string LoginLink => Link("vqalogin", "to_login_question");
    public static string AccountName => Stress(SsoManager.CurrentVQAccount.AccountName);

    public static string Link(string id, string textID) => $"<link=\"{id}\"><u>{LocaProvider.Localize(textID)}</u></link>";

    /// <summary>Something that a player wrote, standing out in a sentence.</summary>
    public static string Stress(string name) => RichText.Escape(name).MakeYellow();

    /// <summary>A world's short name and its country.</summary>
    public static string World(string domain)
    {
        string world = WorldSelectLocaHelper.GetShortWorldName(domain, out string? country);
        return country == "" ? world : $"{world}, {LocaProvider.Localize(WorldSelectLocaHelper.WorldCountryTextID(country))}";
    }

    /// <summary>Why a sign-in failed: in the account service's words where it has refused, else in those given.</summary>
    public static DialogScreenProperties Failure(string titleID = "", string textID = "")
    {
        int code = SsoManager.LastErrorCode;
        if (code == VQAccountErrorCodes.UNKNOWN && titleID != "" && textID != "") return new() { TitelTextID = titleID, ContentTextID = textID };
        VQAccountLocaHelper.MapErrorCode(code, out string? title, out string? text);
        return new() { TitelTextID = title, ContentTextID = text, ContentTextValues = [code.ToString(CultureInfo.InvariantCulture)] };
    }
}

using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.App;

/// <summary>Stands in for the player's mail box: shows each letter of the practice world, and opens its link if he confirms it.</summary>
static class PracticeMail
{
    public static void Show(ServiceLetter letter)
    {
        string id = "practice_letter_" + letter.Kind.ToString().ToLowerInvariant();
        string address = LocaProvider.Localize("practice_letter_to", RichText.Escape(letter.To));
        PracticeSheet.Show(LocaProvider.Localize(id + "_title"),
            $"<i>{address}</i><br><br>{LocaProvider.Localize(id + "_text", RichText.Escape(letter.Name), letter.Password)}",
            new PracticeChoice("practice_letter_confirm", () => Web.Send(new WebRequest(letter.Link), OnLinkOpened)),
            new PracticeChoice("practice_letter_later"));
    }

    /// <summary>No focus comes back from a mail box inside the game, so the account is read anew here.</summary>
    static void OnLinkOpened(WebAnswer answer)
    {
        if (answer.Status != 200)
            PracticeSheet.Show(LocaProvider.Localize("practice_letter_stale_title"), LocaProvider.Localize("practice_letter_stale_text"),
                new PracticeChoice("ok"));
        else if (SsoManager.CurrentVQAccount.IsLoggedIn) VQAccountRequest.GetAccountStatus(null, null);
    }
}

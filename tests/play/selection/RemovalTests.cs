/*
 * Walks through the deletion dialog and checks two separate results: whether the local list still
 * holds the hero, and whether the world still knows his name. Each test starts with the hero that
 * the constructor has entered and opens the dialog through Ask. Write fills the fields, and
 * LivesInWorld puts the question to the world itself. Faults are set by command name before the
 * request that is to meet them.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Heroes leave the device, or the world. The second takes the right password and the right words.</summary>
public class RemovalTests : WithClient
{
    public RemovalTests() => client = new PlayedClient().Enter();

    void Write(string field, string text)
    {
        client.Host.Click(Find(field));
        client.Host.Type(text);
    }

    /// <summary>
    /// Marks the hero as unsaved and gives him a temporary mail address. For him the dialog goes
    /// straight to the phrase, without checkbox, mail and password.
    /// </summary>
    static void MakeGuest()
    {
        PlayerPrefHandling.Local.SetPlayerUnsaved(PlayedClient.Name, Model.Server.CurrentServerDomain, true, savePrefs: true);
        PlayerPrefHandling.Local.GetCharacters()[0].TempMail = "barnaby@example.com";
    }

    void Ask()
    {
        new OpenPlayerSelectAction(userTriggered: true).Execute();
        Await(ScreenType.PlayerSelect);
        client.Host.Click("manageButton");
        Main.Root.GetAllBelow<CharacterSelectButton>().First().OnDeleteClicked();
        client.Host.Run(seconds: 1);
        Assert.Equal(ScreenType.RemoveLocalCharacterDialog, Dialog);
    }

    /// <summary>
    /// Success means that a new account could have the name, so the hero is gone, and the answer is
    /// turned round. The wait ends with whatever response Ended has stored, good or bad.
    /// </summary>
    bool LivesInWorld()
    {
        Response? answer = null;
        new AccountCheckRequest(PlayedClient.Name) { Ended = response => answer = response }.Execute();
        client.Host.Until(() => answer != null, what: "the answer");
        return !answer!.Success; // the name is taken
    }

    [Fact]
    public void A_hero_taken_off_the_device_lives_on()
    {
        // The first click takes him off the list, the second leaves no dialog open.
        Ask();
        Click("okButton");
        Assert.Empty(PlayerPrefHandling.Local.GetCharacters());
        Click("okButton");
        Assert.Null(ScreenManager.Instance!.CurrentDialog);
        Assert.True(LivesInWorld());
    }

    /// <summary>A guest has no other way off the device, so that one whom the world has forgotten must not stay for ever.</summary>
    [Theory]
    [InlineData(FaultKind.Unsent)]
    [InlineData(FaultKind.Refused)]
    [InlineData(FaultKind.Lost)]
    public void A_guest_can_be_deleted_whatever_fails_first(FaultKind fault)
    {
        MakeGuest();
        client.World.Control.Fail("AccountDelete", fault, text: "server full");
        // Both attempts take the same steps. After a lost answer the world may have deleted him
        // already, so the second must also succeed for a guest who is unknown there.
        for (int attempt = 0; attempt < 2; attempt++)
        {
            Ask();
            Write("safetyCheckInput", "DELETE CHARACTER FOREVER");
            Click("okButton");
            client.Settle();
            EscapeDialogs();
        }
        Assert.Empty(PlayerPrefHandling.Local.GetCharacters());
        Assert.False(LivesInWorld());
    }

    /// <summary>His deletion had no answer, and the dialog has been closed since. Only who is really gone leaves the device.</summary>
    [Theory]
    [InlineData(FaultKind.Lost, PlayedClient.Password, 0)]
    [InlineData(FaultKind.Unsent, "nonsense", 1)]
    public void The_password_of_a_hero_whom_the_world_has_forgotten_is_not_called_wrong(FaultKind fault, string password, int kept)
    {
        Ask();
        Prove(PlayedClient.Password);
        client.World.Control.Fail("AccountDelete", fault);
        Write("safetyCheckInput", "DELETE CHARACTER FOREVER");
        Click("okButton");
        client.Settle();
        EscapeDialogs();
        Ask();
        Prove(password);
        // Device and world have to agree: kept 0 expects (0, false), gone from both, and kept 1
        // expects (1, true), still in both.
        Assert.Equal((kept, kept == 1), (PlayerPrefHandling.Local.GetCharacters().Count, LivesInWorld()));

        void Prove(string typed)
        {
            Click("removeFromServerCheckbox");
            Write("mailInput", "barnaby@example.com");
            Write("passwordInput", typed);
            Click("okButton");
            client.Settle();
        }
    }

    [Fact]
    public void A_deletion_that_has_miscounted_is_sent_again()
    {
        MakeGuest();
        client.World.Control.Fail("AccountDelete", FaultKind.LoginCount, number: 12);
        Ask();
        Write("safetyCheckInput", "DELETE CHARACTER FOREVER");
        Click("okButton");
        // There is no second click: the dialog has to close by itself once the deletion has got
        // through.
        client.Host.Until(() => ScreenManager.Instance!.CurrentDialog == null, what: "the farewell");
        Assert.False(LivesInWorld());
    }

    [Fact]
    public void A_forgotten_password_is_asked_for_the_hero_who_shall_go()
    {
        Ask();
        Click("removeFromServerCheckbox");
        client.ClickLink(Find("forgottenPasswordText").Get<RichText>()!, "passwordrecovery");
        Assert.Equal(ScreenType.VQAccountPasswordForgotten, Dialog);
        // No name was typed before the link was clicked, so the dialog must bring it along. The
        // texts are joined to find it wherever it stands.
        Assert.Contains(PlayedClient.Name, string.Join(' ', OnTop.Object.GetAllBelow<RichText>().Select(text => text.PlainText)));
    }

    [Fact]
    public void Only_password_and_phrase_together_delete_a_hero()
    {
        Ask();
        Click("removeFromServerCheckbox");
        Write("mailInput", "barnaby@example.com");
        Write("passwordInput", "nonsense");
        Click("okButton");
        client.Host.Run(seconds: 2);
        // A wrong password empties its field and blocks the button.
        Assert.Equal(("", false), (Find("passwordInput").Get<KestroInputField>()!.Text, CanClick("okButton")));
        Write("passwordInput", PlayedClient.Password);
        Click("okButton");
        client.Host.Until(() => Find("safetyCheck").Active, what: "the last question");
        // The case of the letters counts: the right words in small ones do not free the button.
        Write("safetyCheckInput", "delete character forever");
        Assert.False(CanClick("okButton"));

        // The password was proved by a login, which ends when the player thinks better of it.
        Click("cancelButton");
        Assert.False(Model.IsLoggedIntoCharacter());
        Click("removeFromServerCheckbox");
        Write("mailInput", "barnaby@example.com");
        Write("passwordInput", PlayedClient.Password);
        Click("okButton");
        client.Host.Until(() => Find("safetyCheck").Active, what: "the last question again");
        // Write clicks and types but does not clear, so text left from the first round could spoil
        // the phrase.
        Find("safetyCheckInput").Get<KestroInputField>()!.Text = "";
        Write("safetyCheckInput", "DELETE CHARACTER FOREVER");
        // Up to the last click he must still be alive, as password and phrase alone delete
        // nothing.
        Assert.True(LivesInWorld());
        Click("okButton");
        client.Host.Until(() => ScreenManager.Instance!.CurrentDialog == null, what: "the farewell");
        Assert.Empty(PlayerPrefHandling.Local.GetCharacters());
        Assert.False(LivesInWorld());
    }
}

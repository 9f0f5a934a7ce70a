/*
 * Works the account forms in steps that return the client, so that a state can chain them. Follow
 * and the Open methods close all dialogs and then bring up a form; Fill, Press, Submit and Choose
 * act on whatever is topmost, so the form must be there before them. Steps that end in Settle
 * return after more than half a second without requests, loading or fading.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>What a player does at the registrar's counter.</summary>
public static class RegistryPlay
{
    /// <summary>
    /// Name and password differ from those that PlayedClient.SignIn registers, but the mail is the
    /// same, so the two accounts can clash only by their mail.
    /// </summary>
    public const string AccountName = "barnaby_the_late", Mail = "barnaby@example.com", Password = "Turnip123";
    public const string Heirloom = "Old Wendelin", HeirloomPassword = "heirloom";

    extension(PlayedClient client)
    {
        /// <summary>Replaces what a field of the topmost screen holds, and leaves it.</summary>
        public PlayedClient Fill(string field, string text)
        {
            var input = PlayedClient.OnTop.Object.Find(field)!;
            client.Host.Click(input);
            // With everything selected, the typed text replaces the old one instead of being added
            // to it.
            input.Get<KestroInputField>()!.SelectAll();
            client.Host.Type(text);
            Input.Selected = null;
            return client.Settle();
        }

        /// <summary>Clicks an element of the practice sheet, or else of the topmost screen.</summary>
        public PlayedClient Press(string name)
        {
            // While a practice sheet is up only the sheet is searched: a name that only the screen
            // below it has throws.
            client.Host.Click((PracticeSheet.Top ?? PlayedClient.OnTop.Object).Find(name) ?? throw new InvalidOperationException($"no {name} is offered"));
            return client.Settle();
        }

        public PlayedClient Submit() => client.Press("submitButtons");

        public PlayedClient Choose(SsoAuthenticationMethods method)
        {
            // Click lets one second pass but does not wait for calm, unlike Press, so an answer
            // may still be under way when this returns.
            client.Click(PlayedClient.OnTop.Object.GetAllBelow<SSOButton>().First(button => button.Method == method).Object);
            return client;
        }

        /// <summary>As a click on a link of that ID does.</summary>
        public PlayedClient Follow(string link)
        {
            client.CloseDialogs();
            LinkHandler.HandleLinkClick(link, "");
            return client.Settle();
        }

        public PlayedClient FillRegistration() => client.Follow("vqaregistration").Fill("accountNameInput", AccountName)
            .Fill("mailInput", Mail).Fill("mailRepeatInput", Mail).Fill("passwordInput", Password).Fill("passwordRepeatInput", Password);

        public PlayedClient FillSignIn(string password) => client.Fill("accountNameInput", AccountName).Fill("passwordInput", password);

        /// <summary>On the heirloom's world.</summary>
        public PlayedClient OpenImport()
        {
            client.CloseDialogs();
            new OpenScreenAction<LoginScreenProperties>(ScreenType.CharacterImport, new() { LocalPlayerData = PlayerPrefHandling.Local.GetCharacters() })
                .Execute();
            client.Await(ScreenType.CharacterImport);
            // The world is chosen after Await, when the import screen is already open.
            EventBus.Instance.OnSetWorld(Config.GetWorldDomain(2));
            return client.Settle();
        }

        public PlayedClient OpenConnect()
        {
            client.CloseDialogs();
            new VQAccountOpenCharacterConnectAction(automaticOpen: false, openCharacterSelectionOnClose: false).Execute();
            return client.Await(ScreenType.VQAccountCharacterConnect);
        }

        // The method is passed on in every mode: a caller that leaves it out, as for a change of
        // mail, still sends GooglePlayGames.
        public PlayedClient OpenChange(ChangeAccountMode mode, SsoAuthenticationMethods method = SsoAuthenticationMethods.GooglePlayGames)
        {
            client.CloseDialogs();
            string world = PlayedClient.Model.Server.CurrentServerDomain;
            new ChangeAccountCommand(new() { Mode = mode, Method = method, PlayerName = PlayedClient.Name, Server = world }).Execute();
            return client.Await(ScreenType.ChangeAccount);
        }

        public PlayedClient OpenDeletion()
        {
            client.CloseDialogs();
            new OpenDialogAction<NullScreenProperties>(ScreenType.VQAccountDelete, NullScreenProperties.Properties).Execute();
            return client.Await(ScreenType.VQAccountDelete);
        }
    }
}

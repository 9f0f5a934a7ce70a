namespace KestroGames.Varnquist.Stage;

/// <summary>A player of many heroes, who all live in their world and can be deleted there.</summary>
static class Heroes
{
    static readonly string[] guests = ["Old Turnip", "Grumbold", "Mimi"], ofAccount = ["Lady Lint", "Bertram", "Xenia"];

    /// <summary>At the choice among guests on the device and the heroes of an account.</summary>
    public static void GatherHeroes(this PlayedClient client)
    {
        var server = PlayedClient.Model.Server;
        foreach (string name in guests)
        {
            client.Do(new AccountCreateRequest(name, PlayedClient.Password, PlayedClient.Mail, Gender.Male, Race.Dwarf, Class.Scout, new(), 0, "", "en"));
            new LoginCommand(name, PlayedClient.Password).Execute();
            client.Settle();
            PlayerPrefHandling.Local.SetPlayerUnsaved(name, server.CurrentServerDomain, true, savePrefs: true);
            PlayerPrefHandling.Local.GetCharacters()[^1].TempMail = PlayedClient.Mail;
            Choose(client);
        }
        client.SignIn();
        // Of each world an account holds one.
        foreach (var (index, name) in ofAccount.Index())
        {
            server.CurrentServerDomain = Config.GetWorldDomain(index + 1);
            client.Do(new VQAccountCreateCharacterRequest(SsoManager.CurrentVQAccount.UserID, name, Gender.Female, Race.Elf, Class.Bard, new(), "", "en"));
        }
        VQAccountRequest.CharacterList(null, null);
        Choose(client);
    }

    /// <summary>Where each of them can be parted with.</summary>
    public static void ArrangeHeroes(this PlayedClient client)
    {
        new OpenPlayerSelectAction(userTriggered: true).Execute();
        client.Host.Run(seconds: 1);
        if (Main.Root.Find("manageButton") is { } button && Reach.Has(button)) client.Host.Click(button);
    }

    static void Choose(PlayedClient client)
    {
        new OpenPlayerSelectAction(userTriggered: true).Execute();
        client.Await(ScreenType.PlayerSelect);
    }
}

/*
 * Builds a hero whose entry on the device names a domain that has been merged into another, then
 * takes him two ways: into the account, and out of the world. The constructor signs in, rewrites
 * his entry and adds the merged world to the configuration before the selection screen is awaited.
 * The tests read the outcome from the local list and the account's list.
 */
namespace KestroGames.Varnquist.PlayTests;

/// <summary>A hero whose world has become part of another since he last played. The device still knows the old one.</summary>
public class MergedWorldTests : WithClient
{
    const string Old = "w9.varnquist.invalid";

    readonly string world;

    public MergedWorldTests()
    {
        client = new PlayedClient().Enter().SignIn();
        world = Model.Server.CurrentServerDomain;
        new OpenPlayerSelectAction(userTriggered: true).Execute();
        PlayerPrefHandling.Local.SetPlayerGameWorld(world, PlayedClient.Name, Old, savePrefs: true);
        // The first table leads from Old to 9, the second from 9 to an entry that names the living
        // world, dated one day back.
        Model.Config.GameWorldIDs[Old] = 9;
        Model.Config.GameWorlds[9] = new() { i = 9, d = Old, md = world, m = Clock.Utc.AddDays(-1) };
        client.Await(ScreenType.PlayerSelect).CloseDialogs().Press("localButton");
    }

    static PlayerData Kept => Assert.Single(PlayerPrefHandling.Local.GetCharacters());
    static CharacterSelectButton Card => OnTop.Object.GetAllBelow<CharacterSelectButton>().First(card => card.Object.ActiveInHierarchy);

    /// <summary>Until he has been proved in the new world, a login has to name the old one.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void He_joins_the_account_and_nothing_changes_before(bool byStatusIcon)
    {
        // Another world is made current, so that nothing below passes merely because the
        // connection already points to the hero's own.
        Model.Server.SetCurrentServerDomain(Config.GetWorldDomain(2));
        if (!byStatusIcon) client.Press("accountButton").Press("connectCharactersButton");
        Open();
        client.Host.Press(Key.Escape);
        client.Await(ScreenType.PlayerSelect);
        Assert.Equal(Old, Kept.Server);

        // The first opening was left with Escape and had to keep Old. This one goes through, and
        // the hero changes lists and domain together.
        Open();
        client.Fill("passwordInput", PlayedClient.Password).Press("addButton").Press("confirmationToggle").Press("addButton").Press("okButton");
        Assert.Empty(PlayerPrefHandling.Local.GetCharacters());
        Assert.Equal(world, Assert.Single(PlayerPrefHandling.VQAccount.GetCharacters()).Server);

        void Open()
        {
            if (byStatusIcon) Card.OnCharacterStatusClicked();
            else client.Click(Card.Object);
            client.Await(ScreenType.VQAccountCharacterConnect);
        }
    }

    [Fact]
    public void He_can_be_deleted()
    {
        Card.OnDeleteClicked();
        client.Settle().Press("removeFromServerCheckbox").Fill("mailInput", "barnaby@example.com").Fill("passwordInput", PlayedClient.Password)
            .Press("okButton").Fill("safetyCheckInput", "DELETE CHARACTER FOREVER").Press("okButton");
        Assert.Empty(PlayerPrefHandling.Local.GetCharacters());
    }
}

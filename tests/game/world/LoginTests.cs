/*
 * Walks an account through the practice world from outside: public pages, the community link,
 * registration, login, changes of name, password and mail, and deletion. Requests go through the
 * helpers inherited from WorldClient, and the client's Model is then read to see what the replies
 * have left there. Within a test the order matters, because each step alters the account that the
 * next one relies on.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

public class LoginTests : WorldClient
{
    [Theory]
    [InlineData("/res/vqgame3/legal/html/privacy_en.html", 200, "<h1>Privacy</h1>")]
    [InlineData("/res/vqgame3/legal/html/terms_xx.html", 200, "<h1>Terms of use</h1>")]
    [InlineData("/pages/gossip_en.html", 404, "")]
    public void Pages_for_the_browser_can_be_read(string path, int status, string part)
    {
        // ContentServer is asked directly, without a login. The 404 row expects an empty part,
        // which any text contains, so there the status alone decides.
        var answer = ContentServer.Handle(new WebRequest($"https://{BuildSettings.ContentHost}{path}"));
        Assert.Equal(status, answer.Status);
        Assert.Contains(part, answer.Text);
    }

    [Fact]
    public void The_link_to_the_community_leads_to_a_page()
    {
        Enter();
        Do(new GetVQHomeLinkRequest());
        Assert.Contains("<h1>Community</h1>", ContentServer.Handle(new WebRequest(Model.Server.VQHomeURL)).Text);
    }

    [Fact]
    public void A_new_character_enters_the_world()
    {
        Do(new GetServerVersionRequest());
        Assert.Equal("GB", Model.Server.Country);
        Do(new AccountCheckRequest(Name));
        Create(Class.Mage);
        // Names are compared without regard to case: the upper-case form of a taken name is
        // refused as well.
        Assert.Equal("character exists", Refusal(new AccountCheckRequest(Name.ToUpperInvariant())));
        Assert.Equal("name is not available", Refusal(new AccountCheckRequest("A&B")));
        Assert.Equal("wrong pass", Login(password: "another")!.ErrorMessage);

        Assert.True(Login()!.Success);
        var own = Model.Players.Own;
        Assert.Equal((Name, Class.Mage, 1), (own.Character.Name, own.Character.Class, own.Level));
        Assert.Equal((15, 100), (Model.Ressources.Mushrooms, Model.Ressources.Coins));
        Assert.Equal((10, 5), (own.Inventory.ItemsEquipped.Length, own.OwnInventory.Backpack.Length));
        // Login has already delivered the state, so a poll with nothing new to tell carries the
        // timestamp and no other message.
        Assert.Equal(["timestamp"], Do(new PollRequest()).Messages.Keys);
    }

    [Fact]
    public void A_player_changes_name_password_and_mail_and_leaves()
    {
        const string newName = "Zoe Example", newPassword = "anöther one";
        Enter();
        Do(new AccountUpdateUsernameRequest(newName));
        Assert.Equal(newName, Model.Players.Own.Name);
        // The number that went into the hash of the old password, here 1, travels beside it, while
        // the new password is sent salted only.
        Do(new AccountPasswordChangeRequest(newName, RequestHelper.HashPassword(Password, 1), 1, RequestHelper.HashPasswordSaltOnly(newPassword)));
        // Without a second argument Login still uses the old password, which must fail from now
        // on.
        Assert.Equal("wrong pass", Login(newName)!.ErrorMessage);
        Assert.True(Login(newName, newPassword)!.Success);

        string proof = RequestHelper.HashPassword(newPassword, 9);
        Assert.Equal("valid email required", Refusal(new AccountMailChangeRequest("", "nonsense", newName, proof, 9)));
        Do(new AccountMailChangeRequest("ann@example.com", "zoe/home@example.com", newName, proof, 9));
        // The former address no longer proves ownership; deletion needs the one set just before.
        Assert.Equal("mail is wrong", Refusal(new AccountDeleteRequest(newName, proof, 9, "ann@example.com")));
        Do(new AccountDeleteRequest(newName, proof, 9, "zoe/home@example.com"));
        Assert.Equal("cryptoid not found", Refusal(new PollRequest()));
        Model.Server.CryptoKey = [];
        // The same check refuses a name in use, so its success shows that deletion has set the
        // name free.
        Do(new AccountCheckRequest(newName));
    }
}

namespace KestroGames.Varnquist.Tests;

public class LoginTests : WorldClient
{
    [Fact]
    public void ANewCharacterEntersTheWorld()
    {
        Do(new GetServerVersionRequest());
        Assert.Equal("GB", Model.Server.Country);
        Do(new AccountCheckRequest(Name));
        Create(Class.Mage);
        Assert.Equal("character exists", Refusal(new AccountCheckRequest(Name.ToUpperInvariant())));
        Assert.Equal("name is not available", Refusal(new AccountCheckRequest("A&B")));
        Assert.Equal("wrong pass", Login(password: "another")!.ErrorMessage);

        Assert.True(Login()!.Success);
        var own = Model.Players.Own;
        Assert.Equal((Name, Class.Mage, 1), (own.Character.Name, own.Character.Class, own.Level));
        Assert.Equal((15, 100), (Model.Ressources.Mushrooms, Model.Ressources.Coins));
        Assert.Equal((10, 5), (own.Inventory.ItemsEquipped.Length, own.OwnInventory.Backpack.Length));
        Assert.Equal(["timestamp"], Do(new PollRequest()).Messages.Keys);
    }
}

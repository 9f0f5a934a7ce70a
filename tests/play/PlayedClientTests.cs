using KestroGames.Tests;
using KestroGames.Varnquist.Preview;

namespace KestroGames.Varnquist.PlayTests;

public class PlayedClientTests : Fresh
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheClientStartsAndEntersTheWorld(bool portrait)
    {
        using var client = new PlayedClient(portrait);
        client.Enter(Class.Bard, level: 12);
        client.Bless("gold", 400);
        Assert.Equal((PlayedClient.Name, "12", "5"), (Shown("nameText"), Shown("levelText"), Shown("goldText")));
    }

    static string Shown(string name) => Main.Root.GetAllBelow<RichText>().First(text => text.Object.Name == name).PlainText;
}

/*
 * Sends one command plain and once encrypted, and checks the order in which the game hears of the
 * answer.
 */
namespace KestroGames.Tests;

public class CommandTests : WorldClient
{
    /// <summary>The world's answer is in the model before the game goes on, and only then does each changed part tell its followers, once.</summary>
    [Theory]
    [InlineData(false, "req.php")]
    [InlineData(true, "cmd.php")]
    public void A_command_takes_the_same_road_in_plain_and_encrypted_form(bool isPlain, string page)
    {
        Enter();
        Model.Config.no_enc = isPlain;
        var heard = new List<string>();
        var addresses = new List<string>();
        // Notes the address and passes the request on to the world unchanged.
        Web.Route(PracticeWorld.World.HostEnding, request =>
        {
            addresses.Add(request.Address);
            return World.Handle(request);
        });
        // Follows all parts of the model, so one that tells twice or without reason shows up in
        // the row below.
        foreach (var property in typeof(GameModel).GetProperties())
            if (property.GetValue(Model) is IModel part) part.ModelChangedEvent += () => heard.Add(property.Name);

        // The callback writes the quest it finds in the model, so the leading "quest 2:" proves
        // that the answer was read before any follower was told.
        new TavernStartAdventureCommand(2, false, new ExecuteActionAction(() => heard.Add($"quest {Model.GameStateMachine.CurrentQuest}:"))).Execute();
        while (ARequest.RequestCount > 0) Main.Frame(0.04);
        Assert.Equal("quest 2: Tavern Dungeons Wheel Arena MagicShop Payment DailyLogin GameStateMachine", string.Join(' ', heard));
        Assert.Contains(page, Assert.Single(addresses));
    }
}

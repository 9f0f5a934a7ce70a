using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.Tests;

/// <summary>Whatever becomes of an answer, nothing is lost and the next one tells the truth.</summary>
public class FaultTests : WorldClient
{
    [Theory]
    [InlineData(FaultKind.Unsent, 0)]
    [InlineData(FaultKind.Lost, 1)]
    [InlineData(FaultKind.Broken, 1)]
    [InlineData(FaultKind.Status, 0)]
    [InlineData(FaultKind.Refused, 0)]
    public void TheNextAnswerTellsTheTruth(FaultKind kind, int bought)
    {
        Enter();
        var before = Model.Players.Own.Stats.Strength;
        World.Control.Fail("PlayerAttributIncrease", kind, number: 500, text: "need more gold");
        Send(new PlayerAttributeIncreaseRequest(1));
        // As a screen does that shows its wish at once.
        Model.Ressources.Coins = 7;
        Do(new PollRequest());
        Assert.Equal((before + bought, 100 - 25 * bought), (Model.Players.Own.Stats.Strength, Model.Ressources.Coins));
        IgnoreComplaints("Network/HTTP Error");
        IgnoreComplaints("Not enough values");
    }

    [Fact]
    public void ALateAnswerDoesNotBringBackThePast()
    {
        Enter();
        World.Control.Fail("PlayerAttributIncrease", FaultKind.Late, number: 3000);
        new PlayerAttributeIncreaseRequest(1).Execute();
        Do(new PollRequest());
        Do(new PlayerAttributeIncreaseRequest(1));
        while (ARequest.IsRequestInProgress("PlayerAttributIncrease")) Main.Frame(0.04);
        Do(new PollRequest());
        Assert.Equal(2, Model.Players.Own.AttributeBought[0]);
    }

    [Fact]
    public void ARefusalUndoesEverything()
    {
        Enter();
        World.Control.Bless("gold", -1000);
        Assert.Equal("need more gold", Refusal(new PlayerAttributeIncreaseRequest(1)));
        Assert.Equal("command not served yet", Refusal(new BlessRequest("tea", 1)));
        World.Control.Bless("gold", 1000);
        Do(new PollRequest());
        Assert.Equal(100, Model.Ressources.Coins);
    }

    [Fact]
    public void EveryAnsweredCommandSurvivesTheEndOfTheProgram()
    {
        Enter();
        Do(new PlayerAttributeIncreaseRequest(4));
        Reopen();
        // The session's key is gone as well; the client then takes the built-in one.
        Assert.Equal("cryptoid not found", Refusal(new PollRequest()));
        Model.Server.CryptoKey = [];
        Assert.Equal("sessionid invalid", Refusal(new PollRequest()));
        Assert.True(Login()!.Success);
        Assert.Equal((1, 75), (Model.Players.Own.AttributeBought[3], Model.Ressources.Coins));
    }
}

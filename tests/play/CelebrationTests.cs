/*
 * Checks that raising a hero from level 24 to 25, and closing the celebration that follows,
 * reports exactly one event.
 */
using KestroGames.Tests;
using KestroGames.Varnquist.Preview;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>What a celebration leads to, it leads to once.</summary>
public class CelebrationTests : Fresh
{
    [Fact]
    public void The_level_that_opens_the_fortress_is_reported_once()
    {
        using var client = new PlayedClient().Enter(level: 24).CloseDialogs();
        var told = new List<string>();
        // Hooked up only after the entry, so that events reported while the client starts and logs
        // in are not counted.
        TrackAttributionCommand.TrackEventAction = (_, name, _) => told.Add(name);
        client.Bless("level", 25);
        client.Host.Until(() => ScreenManager.Instance!.IsOpen(ScreenType.LevelUp), what: "the celebration");
        client.Host.Run(seconds: 2);
        client.Host.Click(ScreenManager.Instance!.CurrentDialog!.Object.Find("continueButton")!);
        client.Host.Run(seconds: 1);
        Assert.Equal(["fortress_unlock"], told);
    }
}

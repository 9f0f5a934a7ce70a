/*
 * Lets automatic players loose on the game and fails with the findings they bring back. The first
 * test plays a fixed number of steps for each start, seed, orientation and language; the second
 * has an inspector press the buttons of one arena state. The third holds a single case fast: a
 * sheet asked for twice.
 */
namespace KestroGames.Varnquist.PlayTests;

/// <summary>A short visit of the monkeys; tools/monkey lets them stay for long. And what they have found.</summary>
public class MonkeyTests : WithClient
{
    const int Steps = 450;

    [Theory]
    [InlineData("1", 1, false, "en")]
    [InlineData("60", 2, true, "de")]
    [InlineData(MonkeyRun.AsVeteran, 3, false, "de")]
    [InlineData(MonkeyRun.AsVeteran, 5, true, "en")]
    public void Nothing_breaks_and_the_town_is_always_found_again(string start, int seed, bool portrait, string language)
    {
        var run = new MonkeyRun(start, seed, portrait, language);
        var faults = run.Play(Steps).Faults;
        Assert.True(faults.Count == 0, $"monkey {run}\n{string.Join('\n', faults.Select(fault => $"{fault.Key}\n  {fault.Value}"))}");
    }

    [Fact]
    public void Whoever_presses_everything_finds_each_button_of_the_arena_alive()
    {
        List<string> findings = [];
        using var inspector = new Inspector(ForgetAllButFiles);
        // Has to be attached before Inspect, or findings raised during the inspection would not
        // reach the list.
        inspector.Found += (finding, story) => findings.Add($"{finding}\n  in {story}");
        inspector.Inspect(new MonkeyRun("Arena/comparing", Seed: 1));
        inspector.Conclude();
        Assert.True(findings.Count == 0, string.Join('\n', findings));
        // The lower bound keeps the test from passing when hardly anything was pressed.
        Assert.InRange(inspector.Presses, 10, 1000);
    }

    [Fact]
    public void Asking_for_the_sheet_while_it_loads_does_not_go_round_the_companions_for_ever()
    {
        client = new PlayedClient().Enter(level: 100);
        client.Bless("companions");
        client.CloseDialogs();
        Features.Open(NavigationSection.Character);
        // Follows the first call without letting the host run in between, so the sheet is asked
        // for again before it has opened.
        Features.Open(NavigationSection.Character);
        Await(ScreenType.Character);
    }
}

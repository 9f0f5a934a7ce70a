using KestroGames.Tests;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>
/// Replays every example state: wide in English, and upright in German, where the longer words meet the narrower page. Those of one class are
/// chosen by its name: "--filter DisplayName~ArenaStates".
/// </summary>
public class StateTests : Fresh
{
    public static IEnumerable<object[]> All =>
        from state in States.All
        from portrait in (bool[])[false, true]
        select new object[] { state.Holder, state.Screen, state.Name, portrait };

    [Theory]
    [MemberData(nameof(All))]
    public void It_is_shown_without_a_fault(string holder, string screen, string state, bool portrait)
    {
        using var shown = new ShownState(screen, state, portrait, language: portrait ? "de" : "en");
        string[] faults = [.. shown.Faults];
        string options = portrait ? " --portrait --language de" : "";
        Assert.True(faults.Length == 0, $"{holder}, preview {screen} --state \"{state}\"{options}\n{string.Join('\n', faults)}");
    }
}

using KestroGames.Content;

namespace KestroGames.Varnquist.Bench;

static class SoundFigures
{
    /// <summary>Twenty-four seconds of the town by day.</summary>
    [Figure("synth.loop", "ms")]
    static void Loop() => new GameContent().Sounds("sounds/ambient/town_day/town_day");
}

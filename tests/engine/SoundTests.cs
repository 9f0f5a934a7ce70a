using KestroGames.Content;
using KestroGames.Tests;

namespace KestroGames.Engine.Tests;

public class SoundTests : Fresh
{
    [Fact]
    public void Every_sound_can_be_heard_is_not_clipped_and_loops_without_a_crack()
    {
        var content = new GameContent();
        var names = Shelf.All.Where(e => e.Recipe is SoundRecipe).Select(e => $"{e.Bundle}/{e.Asset}").Where(n => !n.Contains("/voice/") || n.Contains("/en/"));
        var faults = new System.Collections.Concurrent.ConcurrentBag<string>();
        Parallel.ForEach(names, name =>
        {
            var samples = content.Sounds(name)!.Samples;
            double loudness = Math.Sqrt(samples.Average(s => (double)s * s));
            if (loudness < 0.005 || samples.Any(s => !float.IsFinite(s))) faults.Add($"{name} is silent");
            if (samples.Max(Math.Abs) > 1) faults.Add($"{name} is clipped");
            if (!name.Contains("/ambient/")) return;
            double usual = 0;
            for (int i = 1; i < samples.Length; i++) usual = Math.Max(usual, Math.Abs(samples[i] - samples[i - 1]));
            if (Math.Abs(samples[0] - samples[^1]) > usual) faults.Add($"{name} cracks where it begins again");
        });
        Assert.Empty(faults);
    }
}

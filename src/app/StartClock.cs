using System.Diagnostics;

namespace KestroGames.Varnquist.App;

/// <summary>With "--time-start" the program tells when its first scene was drawn and when the first screen could be used, for the measurements.</summary>
static class StartClock
{
    public const string Option = "--time-start";

    sealed class Witness : Component
    {
        protected override void OnEnabled() => Run(Watch());

        static IEnumerable<Wait> Watch()
        {
            yield return Wait.Until(() => Scenes.Current >= 0);
            yield return Wait.FrameEnd;
            Tell();
            yield return Wait.Until(() => ScreenManager.Instance?.CurrentScreen is { Visible: true } && !SceneLoader.IsShown);
            yield return Wait.FrameEnd;
            Tell();
        }

        static void Tell() =>
#pragma warning disable RS0030 // The true time since the process began.
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"start clock {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds:0}"));
#pragma warning restore RS0030
    }

    public static void Watch()
    {
        if (!Device.Arguments.Contains(Option)) return;
        var witness = new SceneObject("start clock", Main.Root.Rect) { KeepAcrossLoads = true };
        witness.Add<Witness>();
    }
}

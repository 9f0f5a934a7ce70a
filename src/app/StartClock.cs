using System.Diagnostics;

namespace KestroGames.Varnquist.App;

/// <summary>For the measurements the program tells when its first scene was drawn, and then, with "--time-start", when a button of the first screen
/// took a click, or with "--time-splash", when nothing of the splash was left over it.</summary>
static class StartClock
{
    public const string UntilClick = "--time-start", UntilSplashGone = "--time-splash";

    sealed class Witness : Component
    {
        bool clicked;

        protected override void OnEnabled() => Run(Watch());

        IEnumerable<Wait> Watch()
        {
            yield return Wait.Until(() => Scenes.Current >= 0);
            yield return Wait.FrameEnd;
            Tell();
            yield return Wait.Until(() => ScreenManager.Instance?.CurrentScreen is { Visible: true });
            yield return Wait.FrameEnd;
            if (Device.Arguments.Contains(UntilSplashGone)) yield return Wait.Until(() => !SceneLoader.IsShown);
            else
                while (!clicked)
                {
                    Click();
                    yield return Wait.Frame;
                }
            Tell();
        }

        /// <summary>Where a hand would: on the middle of a button, which whatever lies over it would keep from it.</summary>
        void Click()
        {
            var button = ScreenManager.Instance!.CurrentScreen!.Object.GetAllBelow<KestroButton>().First(b => b.IsInteractable);
            button.Click.AddListener(() => clicked = true);
            var middle = button.Rect.ToScreen(button.Rect.Rect.Center);
            Pointer.Press(middle);
            Pointer.Release(middle);
        }
    }

    static void Tell() =>
#pragma warning disable RS0030 // The true time since the process began.
        Terminal.Output.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"start clock {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds:0}"));
#pragma warning restore RS0030

    public static void Watch()
    {
        if (!Device.Arguments.Contains(UntilClick) && !Device.Arguments.Contains(UntilSplashGone)) return;
        new SceneObject("start clock", Main.Root.Rect) { KeepAcrossLoads = true }.Add<Witness>();
    }
}

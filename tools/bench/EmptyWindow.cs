using KestroGames.Engine;

namespace KestroGames.Varnquist.Bench;

/// <summary>The engine's window with nothing in it: what every screen's costs come on top of.</summary>
static class EmptyWindow
{
    public const string Option = "--empty-window";

    sealed class Witness : Component
    {
        protected override void OnStart() => Console.WriteLine($"{StartFigures.Report}0");
    }

    public static int Show() => WindowHost.Run("empty", () => new SceneObject("witness", Main.Root.Rect).Add<Witness>());
}

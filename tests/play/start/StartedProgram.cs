using KestroGames.PracticeWorld;
using KestroGames.Varnquist.App;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The program from its splash on. The test stands on the road to all its hosts.</summary>
sealed class StartedProgram : IDisposable
{
    /// <param name="road">Gets each request, and who would answer it.</param>
    public StartedProgram(Func<WebRequest, Func<WebRequest, WebAnswer>, WebAnswer> road, string worldFile = "")
    {
        SameDay.Begin();
        World = new World(worldFile, seed: 1);
        World.Control.GuidesNewcomers = World.Control.GrantsAchievements = false;
        ContentSource.Current = StageContent.Create();
        Wiring.OpenWorld = () => World;
        Wiring.Fill();
        Web.Route(World.HostEnding, request => road(request, World.Handle));
        Web.Route(BuildSettings.ContentHost, request => road(request, ContentServer.Handle));
        Host = StageContent.CreateHost(StageContent.UsualSize(portrait: false));
        Scenes.Load(Scenes.Splash);
    }

    public OffscreenHost Host { get; }
    public World World { get; }

    public void Dispose()
    {
        Host.Dispose();
        World.Dispose();
    }
}

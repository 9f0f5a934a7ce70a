using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.App;

partial class Wiring
{
    const string WorldFile = "world.db";

    static PracticeWorldHost? practiceWorld;

    /// <summary>Where the practice world keeps its state; a tool may choose another place before the wiring, or none.</summary>
    public static Func<World> OpenWorld { get; set; } = () => new World(Path.Combine(Files.Folder, WorldFile));

    /// <summary>At the program's end.</summary>
    public static void CloseWorld() => practiceWorld?.Dispose();

    /// <summary>The practice world answers for the hosts inside the program. Content has a worker of its own, so that a big bundle holds up no click.</summary>
    static void FillWorld()
    {
        practiceWorld = new PracticeWorldHost(() => OpenWorld());
        Web.Route(World.HostEnding, practiceWorld.Handle);
        Web.Route(FilmServer.Host, FilmServer.Handle);
        if (BuildSettings.ContentHost.HasSuffix(World.HostEnding)) Web.Route(BuildSettings.ContentHost, ContentServer.Handle);
    }
}

using System.Collections.Concurrent;

namespace KestroGames.PracticeWorld;

/// <summary>Films ("/NAME.avi") and their stills ("/NAME.jpg"), made when first asked for. A host of its own, so that nothing else waits for them.</summary>
public static class FilmServer
{
    public const string Host = "films" + World.HostEnding;

    static readonly ConcurrentDictionary<string, byte[]> made = [];

    public static string AddressOf(string film) => $"https://{Host}/{film}.avi";

    public static WebAnswer Handle(WebRequest request)
    {
        string path = new Uri(request.Address).AbsolutePath;
        return (Film.Named(Path.GetFileNameWithoutExtension(path)), Path.GetExtension(path)) switch
        {
            ({ } film, ".avi") => WebAnswer.Of(made.GetOrAdd(path, _ => film.Shoot())),
            ({ } film, ".jpg") => WebAnswer.Of(made.GetOrAdd(path, _ => film.Still())),
            _ => WebAnswer.Of("", 404),
        };
    }
}

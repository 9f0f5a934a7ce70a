using System.Collections.Concurrent;

namespace KestroGames.PracticeWorld;

/// <summary>Films ("/LANGUAGE/NAME.avi") and their stills (".jpg"), made when first asked for. A host of its own: nothing else waits for them.</summary>
public static class FilmServer
{
    public const string Host = "films" + World.HostEnding;

    static readonly ConcurrentDictionary<string, byte[]> made = [];

    /// <param name="language">English for films without words.</param>
    public static string AddressOf(string film, string language = "en") => $"https://{Host}/{language}/{film}.avi";

    public static WebAnswer Handle(WebRequest request)
    {
        string path = new Uri(request.Address).AbsolutePath;
        string language = Path.GetFileName(Path.GetDirectoryName(path))!;
        return (Film.Named(Path.GetFileNameWithoutExtension(path), language), Path.GetExtension(path)) switch
        {
            ({ } film, ".avi") => WebAnswer.Of(made.GetOrAdd(path, _ => film.Shoot())),
            ({ } film, ".jpg") => WebAnswer.Of(made.GetOrAdd(path, _ => film.Still())),
            _ => WebAnswer.Of("", 404),
        };
    }
}

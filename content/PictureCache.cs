using System.Globalization;

namespace KestroGames.Content;

/// <summary>
/// Painted pictures and fonts on disk, in a folder named after this assembly's build. Several running programs share it, so each file is
/// written whole and then renamed. A missing or broken file is painted again.
/// </summary>
static class PictureCache
{
    /// <summary>Builds whose pictures are kept; the oldest make room.</summary>
    const int KeptBuilds = 4;

    /// <summary>A build that ran so recently keeps its pictures in any case: several working copies on one machine would clear away each other's.</summary>
    static readonly TimeSpan InUse = TimeSpan.FromHours(1);

    static readonly SKPngEncoderOptions Fast = new(SKPngEncoderFilterFlags.Up, 1);
    static readonly Lazy<string> Folder = new(Open);

    public static SKImage? Read(ArtName name, float scale)
    {
        string file = PathOf(name, scale);
        if (!File.Exists(file)) return null;
        try
        {
            using var data = SKData.Create(file);
            return data == null ? null : SKImage.FromEncodedData(data)?.ToRasterImage(true);
        }
        catch (IOException)
        {
            return null;
        }
    }

    /// <summary>Writes in the background and hands the picture back.</summary>
    public static SKImage Keep(ArtName name, float scale, SKImage picture)
    {
        Store(name.Full, PathOf(name, scale), stream =>
        {
            using var pixels = picture.PeekPixels();
            using var data = pixels?.Encode(Fast);
            data?.SaveTo(stream);
        });
        return picture;
    }

    /// <summary>Fonts lie there, too: drawing one takes as long as many pictures.</summary>
    public static byte[] Font(string name, Func<byte[]> draw)
    {
        string file = Path.Combine(Folder.Value, $"{name}.ttf");
        try
        {
            if (File.Exists(file)) return File.ReadAllBytes(file);
        }
        catch (IOException)
        {
            // Drawn again.
        }
        byte[] font = draw();
        Store(name, file, stream => stream.Write(font));
        return font;
    }

    static void Store(string name, string file, Action<Stream> write) => Task.Run(() =>
    {
        string fresh = $"{file}.{Guid.NewGuid():N}";
        try
        {
            // A newer build may have cleared the folder away.
            Directory.CreateDirectory(Folder.Value);
            using (var stream = File.Create(fresh)) write(stream);
            if (new FileInfo(fresh).Length > 0) File.Move(fresh, file, overwrite: true);
            else File.Delete(fresh);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ObjectDisposedException)
        {
            Log.Warning($"cannot keep the picture {name}: {e.Message}");
        }
    });

    static string PathOf(ArtName name, float scale) =>
        Path.Combine(Folder.Value, string.Create(CultureInfo.InvariantCulture, $"{name.Full.Replace('/', '~')}@{scale:0.####}.png"));

    static string Open()
    {
        string all = Path.Combine(Files.UserFolder, "pictures");
        string own = Path.Combine(all, typeof(PictureCache).Module.ModuleVersionId.ToString("N"));
        try
        {
#pragma warning disable RS0030 // Files carry the true time, whatever the game plays.
            Directory.CreateDirectory(own).LastWriteTimeUtc = DateTime.UtcNow;
#pragma warning restore RS0030
            foreach (var old in new DirectoryInfo(all).GetDirectories().OrderByDescending(folder => folder.LastWriteTimeUtc).Skip(KeptBuilds))
                if (old.LastWriteTimeUtc < Directory.GetLastWriteTimeUtc(own) - InUse) old.Delete(recursive: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // Another program is just using an old one, or the disk takes nothing: then every picture is painted anew.
            Log.Warning($"kept pictures: {e.Message}");
        }
        return own;
    }
}

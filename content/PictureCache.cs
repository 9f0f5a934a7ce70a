using System.Globalization;
using System.Security.Cryptography;

namespace KestroGames.Content;

/// <summary>
/// Painted pictures and fonts on disk, in a folder named after this assembly's build. Several running programs share it, so each file is
/// written whole and then renamed. A missing or broken file is painted again.
/// </summary>
/// <param name="builds">Holds a folder for each build.</param>
sealed class PictureCache(string builds)
{
    /// <summary>Builds whose pictures are kept; the oldest make room.</summary>
    const int KeptBuilds = 4;

    /// <summary>A build that ran so recently keeps its pictures in any case: several working copies on one machine would clear away each other's.</summary>
    static readonly TimeSpan InUse = TimeSpan.FromHours(1);

    static readonly SKPngEncoderOptions Fast = new(SKPngEncoderFilterFlags.Up, 1);

    readonly Lazy<string> folder = new(() => Open(builds));

    /// <summary>Null unless the whole picture is there.</summary>
    public SKImage? Read(ArtName name, float scale)
    {
        using var codec = SKCodec.Create(PathOf(name, scale));
        if (codec == null) return null;
        using var bitmap = new SKBitmap(new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        if (codec.GetPixels(bitmap.Info, bitmap.GetPixels()) != SKCodecResult.Success) return null;
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }

    /// <summary>Writes a copy in the background, so the caller may dispose of the picture at once.</summary>
    public void Keep(ArtName name, float scale, SKImage picture)
    {
        var copy = SKBitmap.FromImage(picture);
        Store(PathOf(name, scale), stream =>
        {
            using (copy)
            using (var pixels = copy.PeekPixels())
            using (var data = pixels.Encode(Fast))
                data?.SaveTo(stream);
        });
    }

    /// <summary>Fonts lie there, too, behind their checksum: drawing one takes as long as many pictures.</summary>
    public byte[] Font(string name, Func<byte[]> draw)
    {
        const int Sum = SHA256.HashSizeInBytes;
        string file = Path.Combine(folder.Value, $"{name}.font");
        if (ReadFile(file) is { Length: > Sum } kept && SHA256.HashData(kept.AsSpan(Sum)).AsSpan().SequenceEqual(kept.AsSpan(0, Sum))) return kept[Sum..];
        byte[] font = draw();
        Store(file, stream => stream.Write([.. SHA256.HashData(font), .. font]));
        return font;
    }

    static byte[]? ReadFile(string file)
    {
        try
        {
            return File.Exists(file) ? File.ReadAllBytes(file) : null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    void Store(string file, Action<Stream> write) => Task.Run(() =>
    {
        string fresh = $"{file}.{Guid.NewGuid():N}";
        try
        {
            // A newer build may have cleared the folder away.
            Directory.CreateDirectory(folder.Value);
            using (var stream = File.Create(fresh)) write(stream);
            File.Move(fresh, file, overwrite: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"cannot keep {Path.GetFileName(file)}: {e.Message}");
            // A full disk would only get fuller.
            if (File.Exists(fresh)) File.Delete(fresh);
        }
    });

    string PathOf(ArtName name, float scale) =>
        Path.Combine(folder.Value, string.Create(CultureInfo.InvariantCulture, $"{name.Full.Replace('/', '~')}@{scale:0.####}.png"));

    static string Open(string all)
    {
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

using System.Security.Cryptography;
using System.Text;

namespace KestroGames.Engine;

/// <summary>Bundles on disk, by name and hash.</summary>
public static class BundleCache
{
    const string Folder = "bundles";

    /// <summary>From the cache, else from the address. An address beginning with "package:" means a file inside the program.
    /// The completion arrives in a later frame.</summary>
    /// <param name="hash">Empty: never from the cache, and not kept.</param>
    public static BundleLoad Load(string address, string name, string hash, Action<BundleLoad> done)
    {
        var load = new BundleLoad(name);
        if (hash != "" && Files.ReadBytes(FileOf(name, hash)) is { } kept && BundleRecord.Read(kept) is { } record)
            Main.Post(() => Finish(new Bundle(record), ""));
        else if (address.StartsWith("package:", StringComparison.Ordinal))
            Beside(() =>
            {
                BundleRecord? packed = null;
                Main.Guard(null, () => packed = BundleRecord.Read(ContentSource.Current.Package(address["package:".Length..]) ?? []));
                Main.Post(() => Take(packed));
            });
        else
            Web.Send(new WebRequest(address), answer =>
            {
                if (!answer.Success) Finish(null, answer.ErrorText);
                else if (Take(BundleRecord.Read(answer.Bytes)) && hash != "") Beside(() => Keep(answer.Bytes));
            });
        return load;

        // In place of its older versions, which nobody asks for any more.
        void Keep(byte[] bytes)
        {
            Drop(name);
            Files.Write(FileOf(name, hash), bytes);
        }

        bool Take(BundleRecord? read)
        {
            Finish(read == null ? null : new Bundle(read), read == null ? $"{name} is not a valid asset bundle." : "");
            return read != null;
        }

        void Finish(Bundle? bundle, string error)
        {
            load.End(bundle, error);
            done(load);
        }
    }

    /// <summary>Works on another thread; offscreen hosts wait for it, so that a played scene repeats exactly.</summary>
    static void Beside(Action work)
    {
        if (Web.RoutesInFrame) work();
        else Task.Run(work);
    }

    public static bool Has(string name, string hash) => Files.Exists(FileOf(name, hash));

    /// <summary>Drops every version of a bundle.</summary>
    public static void Drop(string name) => Delete($"{KeyOf(name)}-*");

    /// <summary>False when a file could not be deleted.</summary>
    public static bool Clear() => Delete("*");

    static bool Delete(string pattern)
    {
        try
        {
            string folder = Path.Combine(Files.Folder, Folder);
            if (!Directory.Exists(folder)) return true;
            foreach (string file in Directory.GetFiles(folder, pattern)) File.Delete(file);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    static string FileOf(string name, string hash) => $"{Folder}/{KeyOf(name)}-{KeyOf(hash)}";

    // Names come from a server, so they never become paths themselves.
    static string KeyOf(string name) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(name)), 0, 16);
}

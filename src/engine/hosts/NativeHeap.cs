using System.Runtime.InteropServices;

namespace KestroGames.Engine;

/// <summary>
/// The memory in which pictures lie. Left alone, the usual C library of Linux keeps what they have freed, for each thread that ever painted one:
/// hundreds of megabytes. Other systems need nothing of this.
/// </summary>
static unsafe class NativeHeap
{
    const int TrimThreshold = -1, MapThreshold = -3, MostArenas = -8;

    /// <summary>Above what the layers of a frame take, which come and go too often to be asked from the system each time.</summary>
    const int LargeBlock = 1 << 20;

    /// <summary>From now on a large block goes back to the system when it is freed.</summary>
    public static void BeThrifty()
    {
        var set = (delegate* unmanaged<int, int, int>)Find("mallopt");
        if (set == null) return;
        set(MapThreshold, LargeBlock);
        set(TrimThreshold, 3 * LargeBlock);
        set(MostArenas, Environment.ProcessorCount);
    }

    /// <summary>Gives back the gaps that smaller blocks have left.</summary>
    public static void Trim()
    {
        var trim = (delegate* unmanaged<nuint, int>)Find("malloc_trim");
        if (trim != null) trim(0);
    }

    static nint Find(string function) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out nint libc) && NativeLibrary.TryGetExport(libc, function, out nint found)
            ? found : 0;
}

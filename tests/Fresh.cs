[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace KestroGames.Tests;

/// <summary>Base of every test that touches the program's state: nothing is left of the test before, and the data folder is empty.</summary>
public abstract class Fresh : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("varnquist-test-").FullName;

    protected Fresh() => ForgetAllButFiles();

    /// <summary>As if the program had ended, and were started anew.</summary>
    protected void ForgetAllButFiles()
    {
        Statics.ForgetEverything();
        Files.Folder = folder;
        Log.On = false;
    }

    public virtual void Dispose()
    {
        Statics.ForgetEverything();
        Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
    }
}

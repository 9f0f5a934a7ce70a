[assembly: Xunit.v3.Parallelization(Mode = Xunit.Sdk.ParallelMode.None)]

namespace KestroGames.Tests;

/// <summary>
/// Base of every test that touches the program's state: nothing is left of the test before, and the data folder is empty.
/// An exception that the program catches in order to keep running fails the test at its end.
/// </summary>
public abstract class Fresh : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("varnquist-test-").FullName;
    readonly HashSet<string> caught = [];

    protected Fresh()
    {
        // As in the program, numbers are written alike on every machine.
        System.Globalization.CultureInfo.DefaultThreadCurrentCulture = System.Globalization.CultureInfo.InvariantCulture;
        ForgetAllButFiles();
    }

    /// <summary>Set by a test that throws on purpose, to see the program carry on.</summary>
    protected bool ExpectsExceptions { get; set; }

    /// <summary>As if the program had ended, and were started anew.</summary>
    protected void ForgetAllButFiles()
    {
        Statics.ForgetEverything();
        Files.Folder = folder;
        Log.On = false;
        Log.Caught += text => caught.Add(text);
    }

    public virtual void Dispose()
    {
        Statics.ForgetEverything();
        Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
        if (caught.Count > 0 && !ExpectsExceptions) Assert.Fail($"The program caught exceptions:\n{string.Join("\n\n", caught)}");
    }
}

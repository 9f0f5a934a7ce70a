using System.Reflection;

[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace KestroGames.Tests;

/// <summary>Base of every test that touches the program's state: nothing is left of the test before, and the data folder is empty.</summary>
public abstract class Fresh : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("varnquist-test-").FullName;

    protected Fresh()
    {
        ForgetEverything();
        Files.Folder = folder;
        Log.On = false;
    }

    public virtual void Dispose()
    {
        ForgetEverything();
        Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    /// <summary>Every class with changing statics has a "Forget".</summary>
    public static void ForgetEverything()
    {
        var classes =
            from assembly in AppDomain.CurrentDomain.GetAssemblies()
            let name = assembly.GetName().Name!
            where name.StartsWith("KestroGames") || name == "Varnquist"
            orderby name != "KestroGames.Engine", name
            from type in assembly.GetTypes()
            where !type.ContainsGenericParameters
            orderby type.FullName
            let forget = type.GetMethod("Forget", BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly, Type.EmptyTypes)
            where forget != null
            select forget;
        foreach (var forget in classes.ToArray()) forget.Invoke(null, null);
    }
}

using System.Reflection;

namespace KestroGames.Engine;

/// <summary>Finds by their names what classes do with their statics: "ForgetAssets" lets go of pictures and sounds, since their bundles go,
/// "Forget" of everything else that changes. Nothing has to be registered.</summary>
public static class Statics
{
    const BindingFlags OwnStatic = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Dictionary<(Assembly, string), MethodInfo[]> found = [];

    /// <summary>Before a restart that loads everything anew.</summary>
    public static void ForgetAssets() => CallAll(nameof(ForgetAssets));

    /// <summary>As if the program had just been started, even its wiring gone.</summary>
    public static void ForgetEverything()
    {
        CallAll("Forget");
        CallAll(nameof(ForgetAssets));
    }

    static void CallAll(string name)
    {
        var methods =
            from assembly in AppDomain.CurrentDomain.GetAssemblies()
            let title = assembly.GetName().Name!
            where title.StartsWith("KestroGames", StringComparison.Ordinal) || title == "Varnquist"
            orderby title != "KestroGames.Engine", title
            from method in Find(assembly, name)
            select method;
        foreach (var method in methods.ToArray()) method.Invoke(null, null);
    }

    static MethodInfo[] Find(Assembly assembly, string name)
    {
        if (found.TryGetValue((assembly, name), out var known)) return known;
        var methods =
            from type in assembly.GetTypes()
            where !type.ContainsGenericParameters && type != typeof(Statics)
            orderby type.FullName
            let method = type.GetMethod(name, OwnStatic, Type.EmptyTypes)
            where method != null
            select method;
        return found[(assembly, name)] = [.. methods];
    }
}

/*
 * Finds component classes by their simple name through reflection, and searches assemblies only
 * when a name is missing. Has looks the name up under the lock, runs Search if it is unknown, and
 * looks again. Find calls Has first, then turns no match or several into an error.
 */
namespace KestroGames.Engine;

/// <summary>All component classes of the program by name. Nothing has to be registered.</summary>
static class ComponentTypes
{
    static readonly Dictionary<string, List<Type>> byName = [];
    static readonly HashSet<System.Reflection.Assembly> searched = [];
    static readonly Lock gate = new();
    /// <summary>
    /// Number of loaded assemblies at the last search. Search takes the same number to mean that
    /// nothing new was loaded.
    /// </summary>
    static int assemblies;

    public static IEnumerable<string> Names => byName.Keys;

    /// <summary>Null for a name that no component has, and for one that several have.</summary>
    public static Type? Find(string name, Spot spot, TemplateErrors errors)
    {
        if (!Has(name) || !byName.TryGetValue(name, out var types))
        {
            errors.Add(spot, $"no component class \"{name}\"", name, Names);
            return null;
        }
        if (types.Count == 1) return types[0];
        errors.Add(spot, $"\"{name}\" may be {string.Join(" or ", types.Select(t => t.FullName))}");
        return null;
    }

    public static bool Has(string name)
    {
        lock (gate)
        {
            if (!byName.ContainsKey(name)) Search();
            return byName.ContainsKey(name);
        }
    }

    /// <summary>Looks through assemblies that use the engine and were loaded since the last search.</summary>
    static void Search()
    {
        var loaded = AppDomain.CurrentDomain.GetAssemblies();
        if (loaded.Length == assemblies) return;
        assemblies = loaded.Length;
        var engine = typeof(Component).Assembly;
        foreach (var assembly in loaded) Add(assembly);

        void Add(System.Reflection.Assembly assembly)
        {
            if (assembly.IsDynamic) return;
            var uses = assembly.GetReferencedAssemblies();
            // Marking comes last, so only assemblies that use the engine are noted. One that is
            // met again, in the list or by reference, ends here.
            if ((assembly != engine && !uses.Any(r => r.Name == engine.GetName().Name)) || !searched.Add(assembly)) return;
            foreach (var type in assembly.GetTypes())
            {
                if (type.IsAbstract || type.ContainsGenericParameters || !type.IsSubclassOf(typeof(Component))) continue;
                // Classes of the same name in different namespaces share one list, which Find
                // reports as ambiguous.
                if (!byName.TryGetValue(type.Name, out var types)) byName[type.Name] = types = [];
                types.Add(type);
            }
            // The runtime loads a referenced assembly only when it is first needed, so its
            // components could be missing from the loaded ones.
            foreach (var use in uses)
                if (use.Name!.StartsWith("KestroGames", StringComparison.Ordinal)) Add(System.Reflection.Assembly.Load(use));
        }
    }
}

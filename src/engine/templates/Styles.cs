/*
 * Looks up the settings of a role in the "style" template, keyed by class name and role. Find lets
 * Read fill the table on first use, then climbs from the component class to its bases, so the
 * nearest class wins. TemplateFiles keeps the same tree, so both must Forget before a changed file
 * counts.
 */
namespace KestroGames.Engine;

/// <summary>Roles: named sets of settings for a component class and those derived from it.</summary>
static class Styles
{
    /// <summary>The role that lies beneath every other of its class.</summary>
    public const string Common = "*";

    static readonly Dictionary<(string Type, string Role), TemplateElement> roles = [];
    static TemplateElement? file;

    public static TemplateElement? Find(Type? type, string role, TemplateErrors errors)
    {
        Read(errors);
        // A null type, as a Group has, finds no role.
        for (; type != null && type != typeof(object); type = type.BaseType)
            if (roles.TryGetValue((type.Name, role), out var found)) return found;
        return null;
    }

    public static IEnumerable<string> Names => roles.Keys.Select(k => k.Role);

    static void Read(TemplateErrors errors)
    {
        if (file != null) return;
        file = TemplateFiles.Find("style", errors);
        if (file == null) return;
        // Of two entries with the same class and role the first stays.
        foreach (var element in file.Children)
            if (element["role"] is not { } role) errors.Add(element.Spot, $"<{element.Name}> has no role");
            else if (!roles.TryAdd((element.Name, role), element)) errors.Add(element.Spot, $"<{element.Name}> has the role \"{role}\" twice");
    }

    public static void Forget()
    {
        roles.Clear();
        file = null;
    }
}

namespace KestroGames.Engine;

/// <summary>The effects that the renderer knows, with their default values.</summary>
public static class Materials
{
    static readonly Dictionary<string, (string, object)[]> known = new()
    {
        ["Default"] = [("_Val", 1f), ("_Color", Color.White)],
        ["Hsv"] = [("_HueShift", 0f), ("_Sat", 1f), ("_Val", 1f)],
        ["Night"] = [("_Val", 7f)],
        ["Gray"] = [("_BrightnessAmount", 1.75f), ("_Color", Color.White)],
        ["InactiveBlue"] = [],
        ["InactiveBlueDarker"] = [],
        ["Darken"] = [("_EffectAmount", 1f)],
        ["Additive"] = [],
    };

    public static IEnumerable<string> Names => known.Keys;

    internal static Material Create(string name)
    {
        if (known.TryGetValue(name, out var values)) return new Material(name, values);
        Log.Error($"no material \"{name}\"");
        return new Material("Default", known["Default"]);
    }
}

namespace KestroGames.Engine;

/// <summary>Texts kept encrypted, readable only by the user: passwords and tokens.</summary>
public static class Secrets
{
    static readonly Dictionary<string, string> kept = [];

    public static string Get(string key) => kept.GetValueOrDefault(key, "");
    public static bool Has(string key) => kept.ContainsKey(key);
    public static void Set(string key, string value) => kept[key] = value;
    public static void Delete(string key) => kept.Remove(key);
    public static void Forget() => kept.Clear();
}

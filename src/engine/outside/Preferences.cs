using System.Text;
using System.Text.Json.Nodes;

namespace KestroGames.Engine;

/// <summary>Small values kept between starts.</summary>
public static class Preferences
{
    internal const string FileName = "preferences.json";

    static readonly TwinFile file = new(FileName);
    static JsonObject? values;
    static string written = "";

    static JsonObject Values => values ??= Read();

    public static int GetInt(string key, int otherwise = 0) => Get(key, otherwise);
    public static float GetFloat(string key, float otherwise = 0) => Get(key, otherwise);
    public static string GetText(string key, string otherwise = "") => Get(key, otherwise);

    public static void SetInt(string key, int value) => Values[key] = value;
    /// <summary>Only what is a number: nothing else can be written.</summary>
    public static void SetFloat(string key, float value)
    {
        if (float.IsFinite(value)) Values[key] = value;
        else Log.Error($"the preference {key} cannot be {value}");
    }

    public static void SetText(string key, string value) => Values[key] = value;

    public static string[] Keys => [.. Values.Select(value => value.Key)];

    public static bool Has(string key) => Values.ContainsKey(key);
    public static void Delete(string key) => Values.Remove(key);
    public static void DeleteAll() => Values.Clear();

    /// <summary>Writes them to disk. The host also does so now and then, and at the end.</summary>
    public static void Save()
    {
        Secrets.Save();
        string text = Values.ToJsonString();
        if (text != written && file.Write(Encoding.UTF8.GetBytes(text))) written = text;
    }

    static T Get<T>(string key, T otherwise) =>
        Values.TryGetPropertyValue(key, out var node) && node is JsonValue value && value.TryGetValue(out T? found) ? found : otherwise;

    static JsonObject Read()
    {
        foreach (var bytes in file.Read())
        {
            if (JsonText.ReadObject(bytes) is { } found) return found;
            Log.Error("the stored preferences are damaged");
        }
        return [];
    }

    public static void Forget()
    {
        values = null;
        written = "";
    }
}

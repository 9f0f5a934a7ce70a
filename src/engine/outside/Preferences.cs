using System.Text.Json;
using System.Text.Json.Nodes;

namespace KestroGames.Engine;

/// <summary>Small values kept between starts.</summary>
public static class Preferences
{
    const string File = "preferences.json";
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

    public static bool Has(string key) => Values.ContainsKey(key);
    public static void Delete(string key) => Values.Remove(key);
    public static void DeleteAll() => Values.Clear();

    /// <summary>Writes them to disk. The host also does so now and then, and at the end.</summary>
    public static void Save()
    {
        string text = Values.ToJsonString();
        if (text != written && Files.Write(File, text)) written = text;
    }

    static T Get<T>(string key, T otherwise) =>
        Values.TryGetPropertyValue(key, out var node) && node is JsonValue value && value.TryGetValue(out T? found) ? found : otherwise;

    static JsonObject Read()
    {
        try
        {
            return JsonNode.Parse(Files.ReadText(File)) as JsonObject ?? [];
        }
        catch (JsonException)
        {
            return [];
        }
    }

    public static void Forget()
    {
        values = null;
        written = "";
    }
}

using System.Text;
using System.Text.Json.Nodes;

namespace KestroGames.Engine;

/// <summary>Small values kept between starts.</summary>
public static class Preferences
{
    internal const string FileName = "preferences.json";

    /// <summary>Seconds for which a virus scanner may hold a file. Several savings may fall into them.</summary>
    const double Moment = 5;

    static readonly TwinFile file = new(FileName);
    static JsonObject? values;
    static string written = "";
    static long saves;

    /// <summary>They are stored, and the system does not let us read them. Until it does, nothing is written.</summary>
    static bool isClosed;

    /// <summary>When the disk began to refuse every saving; never, once that has been told.</summary>
    static double? refusedSince;

    /// <summary>Hears when the disk has refused every saving for more than a moment.</summary>
    public static Action? OnRefused { get; set; }

    /// <inheritdoc cref="Secrets.CanBeRead"/>
    internal static bool CanBeRead => file.CanBeRead;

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

    /// <summary>Writes them and the <see cref="Secrets"/> to disk. The host also does so now and then, and at the end. False when the disk refused.</summary>
    public static bool Save()
    {
        bool areSecretsKept = Secrets.Save();
        string text = Values.ToJsonString();
        if (text != written && !isClosed)
        {
            saves++;
            if (file.Write(Encoding.UTF8.GetBytes(Seal.Put(text, saves)))) written = text;
        }
        bool areKept = areSecretsKept && text == written;
        if (areKept)
        {
            refusedSince = null;
            return true;
        }
        refusedSince ??= Time.Real;
        if (Time.Real - refusedSince > Moment)
        {
            refusedSince = double.PositiveInfinity;
            OnRefused?.Invoke();
        }
        return false;
    }

    static T Get<T>(string key, T otherwise) =>
        Values.TryGetPropertyValue(key, out var node) && node is JsonValue value && value.TryGetValue(out T? found) ? found : otherwise;

    static JsonObject Read()
    {
        byte[][] copies = file.Read();
        var found = copies.Select(Open).OfType<(JsonObject Values, long Saves)>().ToArray();
        if (found.Count(copy => copy.Saves >= 0) < copies.Length) Log.Error("the stored preferences are damaged");
        isClosed = found.Length == 0 && file.IsClosed;
        (var newest, saves) = found.Length > 0 ? found.MaxBy(copy => copy.Saves) : ([], 0);
        saves = Math.Max(0, saves);
        return newest;
    }

    static (JsonObject, long)? Open(byte[] bytes) =>
        Seal.TakeOff(bytes, out long number) is { } text && JsonText.ReadObject(Encoding.UTF8.GetBytes(text)) is { } values ? (values, number) : null;

    public static void Forget()
    {
        values = null;
        written = "";
        saves = 0;
        isClosed = false;
        refusedSince = null;
        OnRefused = null;
    }
}

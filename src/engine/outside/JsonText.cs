using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Unicode;

namespace KestroGames.Engine;

/// <summary>Reads JSON that may be damaged or come from a stranger.</summary>
public static class JsonText
{
    /// <summary>Of a name that stands there twice nobody knows which one counts.</summary>
    static readonly JsonDocumentOptions strict = new() { AllowDuplicateProperties = false };

    /// <summary>Nothing for what is no JSON object, or not wholly readable: whoever has the object can read all of it.</summary>
    public static JsonObject? ReadObject(ReadOnlySpan<byte> utf8)
    {
        // Where a text is decoded, its invalid bytes are replaced without a word.
        if (!Utf8.IsValid(utf8)) return null;
        try
        {
            var found = JsonNode.Parse(utf8, documentOptions: strict) as JsonObject;
            // Texts are decoded late: only now half a character shows.
            found?.ToJsonString();
            return found;
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            return null;
        }
    }
}

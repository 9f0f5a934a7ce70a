using System.Text.Json;
using System.Text.Json.Nodes;

namespace KestroGames.Engine;

/// <summary>Reads JSON that may be damaged or come from a stranger.</summary>
public static class JsonText
{
    /// <summary>Of a name that stands there twice nobody knows which one counts.</summary>
    static readonly JsonDocumentOptions strict = new() { AllowDuplicateProperties = false };

    /// <summary>Nothing for what is no JSON object, or not wholly readable: whoever has the object can read all of it.</summary>
    public static JsonObject? ReadObject(ReadOnlySpan<byte> utf8)
    {
        try
        {
            var found = JsonNode.Parse(utf8, documentOptions: strict) as JsonObject;
            // Texts are decoded late: only now a broken one shows.
            found?.ToJsonString();
            return found;
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            return null;
        }
    }
}

using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace KestroGames.Varnquist.Sso;

/// <summary>Reads members that may be missing, null or of another kind: those count as empty.</summary>
static class JsonReading
{
    /// <summary>Nothing for a text that is no JSON object.</summary>
    public static JsonObject? ParseObject(string text) => JsonText.ReadObject(Encoding.UTF8.GetBytes(text));

    public static JsonObject? Object(this JsonObject? owner, string name) => owner?[name] as JsonObject;

    public static IEnumerable<JsonNode?> List(this JsonObject? owner, string name) => owner?[name] as JsonArray ?? [];

    /// <summary>The text, or a number or truth as it stands.</summary>
    public static string Text(this JsonObject? owner, string name) => owner?[name] is JsonValue value ? value.ToString() : "";

    public static int Int(this JsonObject? owner, string name) => TryInt(owner?[name], out int number) ? number : 0;

    public static bool TryInt(JsonNode? node, out int number)
    {
        number = 0;
        return node is JsonValue && int.TryParse(node.ToString(), CultureInfo.InvariantCulture, out number);
    }

    public static bool Bool(this JsonObject? owner, string name) => owner?[name] is JsonValue value && value.GetValueKind() == JsonValueKind.True;
}

using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace KestroGames.Varnquist.Models;

/// <summary>Reads a server's documents into objects. A null is like a missing key, for a number as for a text or a list.</summary>
public static class ServerJson
{
    public static readonly JsonSerializerOptions Options = new() { IncludeFields = true, Converters = { new JsonStringEnumConverter() } };

    static readonly JsonDocumentOptions strict = new() { AllowDuplicateProperties = false };

    /// <summary>Nothing for a refusal, and for what cannot be read.</summary>
    public static T? Read<T>(string text) where T : class =>
        text.HasPrefix("error:") ? null : Read<T>(() => JsonNode.Parse(text, documentOptions: strict));

    /// <summary>Nothing for what cannot be read.</summary>
    public static T? Read<T>(JsonNode? document) where T : class => Read<T>(() => document);

    static T? Read<T>(Func<JsonNode?> parse) where T : class
    {
        try
        {
            var document = parse();
            RemoveNulls(document);
            return document.Deserialize<T>(Options);
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException)
        {
            Log.Error($"Unreadable {typeof(T).Name}: {error.Message}");
            return null;
        }
    }

    static void RemoveNulls(JsonNode? node)
    {
        if (node is JsonArray list) list.RemoveAll(element => element is null);
        else if (node is JsonObject owner)
            foreach (var (name, _) in owner.Where(member => member.Value is null).ToArray()) owner.Remove(name);
        foreach (var inner in node switch { JsonArray elements => elements, JsonObject members => members.Select(member => member.Value), _ => [] })
            RemoveNulls(inner);
    }
}

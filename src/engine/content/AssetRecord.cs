using System.Text.Json.Nodes;

namespace KestroGames.Engine;

/// <summary>
/// One asset of a bundle. The value is made with <see cref="AssetValue"/>; it names pictures and sounds and never holds their pixels or samples.
/// </summary>
public sealed record AssetRecord(string Name, JsonNode? Value);

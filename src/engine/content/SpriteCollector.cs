/*
 * Walks the JSON values of a bundle's assets and gathers their sprites in the order met. An object
 * with the picture key is read as one sprite and not searched any deeper.
 */
using System.Text.Json.Nodes;

namespace KestroGames.Engine;

/// <summary>Finds the sprites in a record, however deep they lie.</summary>
static class SpriteCollector
{
    public static IReadOnlyList<Sprite> Of(BundleRecord record) => [.. record.Assets.SelectMany(a => Of(a.Value))];

    public static IReadOnlyList<Sprite> Of(JsonNode? value) => value switch
    {
        JsonObject o when o.ContainsKey(AssetValue.PictureKey) => [(Sprite)AssetReader.Read(typeof(Sprite), o, "")!],
        JsonObject o => [.. o.SelectMany(field => Of(field.Value))],
        JsonArray list => [.. list.SelectMany(Of)],
        _ => [],
    };
}

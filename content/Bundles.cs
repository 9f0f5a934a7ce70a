/*
 * Turns the shelves' recipes into bundle records of JSON values. The shelf entries are grouped by
 * bundle once, on first use, and both the manifest and the packing read that lookup. Packing
 * writes one value per asset and descends through nested recipes, lists and plain objects; nothing
 * packed is kept, so each read packs anew.
 */
using System.Collections;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace KestroGames.Content;

/// <summary>All bundles, packed from the shelves when asked for. They hold names and numbers, never pixels or samples.</summary>
public static class Bundles
{
    const int HashDigits = 32;

    static readonly Lazy<ILookup<string, ShelfEntry>> Entries = new(() => Shelf.All.ToLookup(entry => entry.Bundle));

    /// <summary>
    /// Needs no packing, since a hash is made from the build's id and the bundle's name alone.
    /// </summary>
    static readonly Lazy<BundleManifest> Whole = new(() =>
        new BundleManifest(Entries.Value.Select(bundle => new BundleManifest.Entry(bundle.Key, HashOf(bundle.Key), []))));

    public static BundleManifest Manifest => Whole.Value;

    /// <summary>The packed bundle; null if no shelf fills it.</summary>
    public static byte[]? Read(string name) => Entries.Value.Contains(name) ? Pack(name).Write() : null;

    /// <summary>
    /// An unknown name gives a record without assets, which is why Read looks the name up first.
    /// </summary>
    public static BundleRecord Pack(string name)
    {
        // Two entries of one name in a bundle would be ambiguous, so they stop the packing with
        // both shelves named.
        var assets = Entries.Value[name].GroupBy(entry => entry.Asset).Select(same => same.Count() == 1
            ? same.First()
            : throw new InvalidOperationException($"{string.Join(" and ", same.Select(entry => entry.Shelf))} both put {same.Key} into {name}"));
        return new BundleRecord(name, [.. assets.Select(entry => new AssetRecord(entry.Asset, ValueOf(entry)))]);
    }

    /// <summary>
    /// Only an asset's own recipe is named here: a picture without a name takes the asset's, while
    /// one nested in a field keeps null.
    /// </summary>
    static JsonNode? ValueOf(ShelfEntry entry) => entry.Recipe switch
    {
        SoundRecipe => AssetValue.Sound($"{entry.Bundle}/{entry.Asset}"),
        ArtRecipe art => Write(art.Name == null ? art.As(entry.Asset) : art, entry),
        _ => Write(entry.Recipe, entry),
    };

    /// <summary>
    /// The order of the cases matters. Strings and maps are enumerable too, so they must come
    /// before the list case, and recipes before the last one, which writes any other object by its
    /// public properties. The entry is handed down unchanged, so nested pictures and sets get its
    /// bundle and twin flag.
    /// </summary>
    static JsonNode? Write(object? value, ShelfEntry entry) => value switch
    {
        null => null,
        ArtRecipe art => AssetValue.Picture(art.Picture.ToLowerInvariant(), art.Name, entry.Bundle, entry.IsTwin),
        ArtsRecipe arts => Write(arts.Items, entry),
        SetRecipe set => AssetValue.Set(set.Word, WriteFields(set.Fields, entry), entry.Bundle, entry.IsTwin),
        ClipRecipe clip => AssetValue.Sound(clip.Name),
        TemplateRecipe template => AssetValue.Template(template.Path),
        DataRecipe data => Write(data.Value, entry),
        string text => text,
        Enum choice => choice.ToString(),
        IDictionary map => WriteFields(map.Keys.Cast<object>().Select(key => KeyValuePair.Create(key.ToString()!, map[key])), entry),
        IEnumerable list => new JsonArray([.. list.Cast<object?>().Select(item => Write(item, entry))]),
        _ when value.GetType().IsPrimitive || value is decimal => JsonSerializer.SerializeToNode(value),
        _ => WriteFields(value.GetType().GetProperties().Where(property => property.GetIndexParameters().Length == 0)
            .Select(property => KeyValuePair.Create(property.Name, property.GetValue(value))), entry),
    };

    static JsonObject WriteFields(IEnumerable<KeyValuePair<string, object?>> fields, ShelfEntry entry) =>
        new(fields.Select(field => KeyValuePair.Create(field.Key, Write(field.Value, entry))));

    /// <summary>Changes with every build of the content, so that no client keeps an old bundle.</summary>
    static string HashOf(string name) =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes($"{typeof(Bundles).Module.ModuleVersionId}{name}")))[..HashDigits];
}

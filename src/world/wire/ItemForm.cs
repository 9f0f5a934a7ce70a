/*
 * Turns an item into a flat array of numbers and back. The JSON overrides go through the same
 * array as the messages do, so a change to the order of the numbers touches stored items as well
 * as the wire.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace KestroGames.PracticeWorld;

/// <summary>An item as 19 numbers, which is how it travels and how it is stored.</summary>
sealed class ItemForm : JsonConverter<Item>
{
    /// <summary>
    /// No item becomes zeros of the full length instead of an empty array, so that items laid end
    /// to end by Wire.Items keep their places.
    /// </summary>
    public static long[] Write(Item? item) => item is null or { Type: ItemType.None } ? new long[ItemResponseHandler.ItemLength] :
    [
        (long)item.Type, item.Socket, (long)item.EnchantmentType, item.RawPicIndex, item.EnchantmentPower, item.MinDamage, item.MaxDamage,
        .. item.AttributeTypes.Select(type => (long)type), .. item.AttributeValues.Select(value => (long)value),
        item.Coins, item.Mushrooms, item.UpgradeLevel, item.SocketPower, item.ItemQualityLevel, (long)item.Tags,
    ];

    public static Item Read(long[] numbers) => ItemResponseHandler.ParseItem(new Numbers(numbers));

    public override Item Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        Read(JsonSerializer.Deserialize<long[]>(ref reader, options)!);

    public override void Write(Utf8JsonWriter writer, Item item, JsonSerializerOptions options) =>
        JsonSerializer.Serialize(writer, Write(item), options);
}

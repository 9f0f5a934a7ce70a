/*
 * Builds the options for reading the configuration. KeepFields runs on a type's contract when the
 * serializer first needs it, drops the properties and passes the fields to WithoutNull, which
 * wraps their setters. UtcDate handles the dates.
 */
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace KestroGames.Varnquist.Models;

/// <summary>Reads the configuration's document: fields by their exact names, null like a missing key, enumerations by number or name, dates in UTC.</summary>
static class ConfigJson
{
    public static readonly JsonSerializerOptions Options = new()
    {
        IncludeFields = true,
        Converters = { new UtcDate(), new JsonStringEnumConverter() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepFields } },
    };

    static void KeepFields(JsonTypeInfo type)
    {
        // Runs backwards because RemoveAt shifts the later members down.
        for (int i = type.Properties.Count - 1; i >= 0; i--)
            if (type.Properties[i].AttributeProvider is PropertyInfo) type.Properties.RemoveAt(i);
            else type.Properties[i] = WithoutNull(type, type.Properties[i]);
    }

    static JsonPropertyInfo WithoutNull(JsonTypeInfo type, JsonPropertyInfo member)
    {
        if (member.Set is not { } set) return member;
        var kind = member.PropertyType;
        // A value type cannot hold null, so the document's value is read as its nullable form;
        // null then reaches the setter below, which skips it and leaves the field's initial value.
        var lenient = kind.IsValueType ? type.CreateJsonPropertyInfo(typeof(Nullable<>).MakeGenericType(kind), member.Name) : member;
        lenient.Set = (owner, value) =>
        {
            if (value != null) set(owner, value);
        };
        return lenient;
    }

    sealed class UtcDate : JsonConverter<DateTime>
    {
        public override DateTime Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            string? text = reader.GetString();
            // Empty text means an unset date.
            if (string.IsNullOrEmpty(text)) return default;
            // Text without an offset is taken as UTC, other text is converted: 12:00+02:00 becomes
            // 10:00.
            return DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var date)
                ? date : throw new JsonException($"no date: {text}");
        }

        public override void Write(Utf8JsonWriter writer, DateTime value, JsonSerializerOptions options) => writer.WriteStringValue(value);
    }
}

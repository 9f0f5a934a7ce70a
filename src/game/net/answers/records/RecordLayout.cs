using System.Collections.Concurrent;
using System.Reflection;

namespace KestroGames.Varnquist.Network.Messages;

enum FieldKind { Text, Long, Double, Short, Byte, Longs, Doubles, Bytes, Record, Records }

/// <summary>One field of a wire record: its place in the list and how its entries are read.</summary>
sealed class RecordField
{
    static readonly Dictionary<Type, FieldKind> kinds = new()
    {
        [typeof(string)] = FieldKind.Text,
        [typeof(long?)] = FieldKind.Long,
        [typeof(double?)] = FieldKind.Double,
        [typeof(short?)] = FieldKind.Short,
        [typeof(byte?)] = FieldKind.Byte,
        [typeof(long?[])] = FieldKind.Longs,
        [typeof(double?[])] = FieldKind.Doubles,
        [typeof(byte?[])] = FieldKind.Bytes,
    };

    readonly FieldInfo info;

    public RecordField(FieldInfo info, MessageOrderAttribute order)
    {
        this.info = info;
        Order = order;
        ElementType = info.FieldType.GetElementType() ?? info.FieldType;
        Kind = kinds.TryGetValue(info.FieldType, out var kind) ? kind
            : info.FieldType.IsArray ? FieldKind.Records : FieldKind.Record;
    }

    public MessageOrderAttribute Order { get; }
    public FieldKind Kind { get; }
    public bool IsList => Kind is FieldKind.Longs or FieldKind.Doubles or FieldKind.Bytes or FieldKind.Records;

    /// <summary>The class of a nested record.</summary>
    public Type ElementType { get; }

    /// <summary>The entry behind the field's last.</summary>
    public int EndSlot => Kind is FieldKind.Longs or FieldKind.Doubles ? Order.FirstSlot + Order.Amount : Order.LastIndex / 4 + 1;

    public object? Get(AComplexDataType record) => info.GetValue(record);

    public void Set(AComplexDataType record, object? value) => info.SetValue(record, value);
}

/// <summary>The position table of a record class, built when it is first read or written.</summary>
sealed class RecordLayout
{
    static readonly ConcurrentDictionary<Type, RecordLayout> layouts = new();

    /// <summary>The first field that covers each byte of the record's image.</summary>
    readonly RecordField?[] byByte;

    RecordLayout(Type type)
    {
        Fields = [.. from field in type.GetFields(BindingFlags.Public | BindingFlags.Instance)
                     let order = field.GetCustomAttribute<MessageOrderAttribute>()
                     where order is not null && field.FieldType != typeof(long[]) // Entries that stand free.
                     orderby order.FirstIndex
                     select new RecordField(field, order)];
        Slots = Fields.Max(field => field.EndSlot);
        byByte = new RecordField?[Fields.Max(field => field.Order.LastIndex) + 1];
        foreach (var field in Fields)
            for (int index = field.Order.FirstIndex; index <= field.Order.LastIndex; index++)
                byByte[index] ??= field;
    }

    public RecordField[] Fields { get; }

    /// <summary>The number of entries that the fields reach, which may be more than the record declares.</summary>
    public int Slots { get; }

    public static RecordLayout Of(Type type) => layouts.GetOrAdd(type, static type => new RecordLayout(type));

    public RecordField? At(long byteIndex) => byteIndex >= 0 && byteIndex < byByte.Length ? byByte[byteIndex] : null;
}

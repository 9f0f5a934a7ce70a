/*
 * Turns records into the text in which entries are separated by "/". Write takes the field layout
 * of each record's type, lets Fill put the field values into an array of entries, and appends that
 * array to one common list. Fill calls itself for nested records, on a slice of the same array, so
 * the result is flat. Shorts and bytes share entries, four bytes to one, which is the work of
 * Pack.
 */
namespace KestroGames.Varnquist.Network.Messages;

/// <summary>Writes wire records in full form, from the position tables that <see cref="RecordReader"/> reads by. Fields without a value are zeros.</summary>
public static class RecordWriter
{
    /// <summary>The record's entries, joined by "/".</summary>
    public static string Write(AComplexDataType record) => Write([record]);

    /// <summary>Several records of one kind, one after the other.</summary>
    public static string Write(IReadOnlyCollection<AComplexDataType> records)
    {
        var entries = new List<string>();
        foreach (var record in records)
        {
            var layout = RecordLayout.Of(record.GetType());
            // The larger of the two sizes gives each laid-out field a place and still pads the
            // record with zeros up to its LongSize.
            object?[] slots = new object?[Math.Max(record.LongSize, layout.Slots)];
            Fill(slots, record);
            // The invariant culture keeps the decimal point of a double the same on every machine.
            entries.AddRange(slots.Select(slot => Convert.ToString(slot ?? 0, CultureInfo.InvariantCulture)!));
        }
        return string.Join('/', entries);
    }

    static void Fill(Span<object?> slots, AComplexDataType record)
    {
        foreach (var field in RecordLayout.Of(record.GetType()).Fields)
        {
            object? value = field.Get(record);
            if (value is null) continue;
            int slot = field.Order.FirstSlot;
            int index = field.Order.FirstIndex;
            switch (field.Kind)
            {
                case FieldKind.Record:
                    // The slice starts at the nested record's first entry, so its own positions
                    // count from 0 there while it writes into the outer array.
                    Fill(slots[slot..], (AComplexDataType)value);
                    break;
                case FieldKind.Records:
                    foreach (AComplexDataType? nested in (Array)value)
                    {
                        // A missing record leaves its entries empty, but the position still moves
                        // on, so the ones after it keep their places.
                        if (nested is not null) Fill(slots[slot..], nested);
                        slot += field.Order.ElementLongLength;
                    }
                    break;
                case FieldKind.Longs or FieldKind.Doubles:
                    foreach (object? element in (Array)value) slots[slot++] = element;
                    break;
                case FieldKind.Short:
                    // The cast to ushort keeps the sign out of the neighbours' bits: -1 is packed
                    // as 65535, not as a long with all bits set.
                    Pack(slots, index, (ushort)(short)value);
                    break;
                case FieldKind.Byte:
                    Pack(slots, index, (byte)value);
                    break;
                case FieldKind.Bytes:
                    // A null byte counts as 0 and still uses up its index. Index 6, for example,
                    // lands in entry 1, shifted by 16 bits.
                    foreach (byte? element in (Array)value) Pack(slots, index++, element ?? 0);
                    break;
                default:
                    slots[slot] = value;
                    break;
            }
        }
    }

    /// <summary>Puts a small number into the entry that it shares with its neighbours.</summary>
    static void Pack(Span<object?> slots, int index, long value) =>
        slots[index / 4] = (slots[index / 4] as long? ?? 0) | value << (8 * (index % 4));
}

/*
 * Splits a record's text into entries and sets the fields by reflection, guided by the record's
 * RecordLayout. Full text is walked field by field, each looking up its entry; a delta is walked
 * change by change, each looking up its field. Both ways call themselves for nested records: the
 * full form passes on a slice of the entries, the delta form a run of changes and the slot where
 * the nested record begins. Slots count entries, while the layout counts bytes, four to a slot.
 */
using static KestroGames.Varnquist.Network.Messages.ComplexDataTypeHelper;

namespace KestroGames.Varnquist.Network.Messages;

/// <summary>
/// Fills wire records from their text. In full form every entry has its place; in delta form the text is a list of
/// pairs, the number of an entry and its new value. An entry that is missing leaves its field without a value.
/// </summary>
static class RecordReader
{
    /// <summary>Several records of one kind, each taking an equal share of the entries; none when there are fewer entries than records.</summary>
    public static T[] ParseAll<T>(ReadOnlySpan<char> content, int amount) where T : AComplexDataType, new()
    {
        // Closing slashes are cut off, so they don't count as empty entries and distort the
        // shares.
        var entries = new Entries(content.TrimEnd('/'));
        // Also keeps the division below from meeting an amount of 0.
        if (amount < 1 || amount > entries.Count) return [];
        // Entries left over by the division are ignored: 11 entries for 2 records give 5 each, and
        // the last one is not read.
        int share = entries.Count / amount;
        var records = new T[amount];
        for (int i = 0; i < amount; i++) ParseFull(records[i] = new T(), entries.Part(i * share, share));
        return records;
    }

    public static void Parse(AComplexDataType record, ReadOnlySpan<char> content, bool isDelta)
    {
        var entries = new Entries(content.TrimEnd('/'));
        // Slots in a delta count from the start of the outermost record, hence the 0.
        if (isDelta) ParseDelta(record, entries, Changes(entries), 0);
        else ParseFull(record, entries);
    }

    static void ParseFull(AComplexDataType record, Entries entries)
    {
        // Fields whose first entry did not come are not touched and stay null. A short text is
        // logged below, but what was read is kept.
        foreach (var field in RecordLayout.Of(record.GetType()).Fields)
            if (field.Order.FirstSlot < entries.Count)
                field.Set(record, field.IsList ? ParseMulti(field, entries) : ParseSingle(field, entries));
        if (entries.Count < record.LongSize)
            Log.Error($"Not enough values sent for {record.GetType().Name}: {entries.Count} of {record.LongSize}");
    }

    static object? ParseSingle(RecordField field, Entries entries)
    {
        int slot = field.Order.FirstSlot;
        // Small fields share an entry, so the remainder picks their bytes: a short that begins at
        // byte 6 has offset 2 and takes the upper half of its entry.
        int offset = field.Order.FirstIndex % 4;
        return field.Kind switch
        {
            FieldKind.Text => entries[slot].ToString(),
            FieldKind.Long => ParseLong(entries[slot]),
            FieldKind.Double => ParseDouble(entries[slot]),
            FieldKind.Short => ParseShort(offset, entries[slot]),
            FieldKind.Byte => ParseByte(offset, entries[slot]),
            _ => ParseComplexDataType(field, entries, slot),
        };
    }

    /// <summary>A list, in which elements that did not come have no value.</summary>
    static Array ParseMulti(RecordField field, Entries entries)
    {
        int slot = field.Order.FirstSlot;
        int amount = field.Order.Amount;
        switch (field.Kind)
        {
            // The array always has its declared length; elements past the last entry stay null.
            case FieldKind.Longs:
                long?[] longs = new long?[amount];
                for (int i = 0; i < amount && slot + i < entries.Count; i++) longs[i] = ParseLong(entries[slot + i]);
                return longs;
            case FieldKind.Doubles:
                double?[] doubles = new double?[amount];
                for (int i = 0; i < amount && slot + i < entries.Count; i++) doubles[i] = ParseDouble(entries[slot + i]);
                return doubles;
            case FieldKind.Bytes:
                byte?[] bytes = new byte?[amount];
                for (int i = 0; i < amount; i++)
                {
                    // Four bytes share an entry. With a first index of 8, element 5 is byte 13 and
                    // thus byte 1 of entry 3.
                    int index = field.Order.FirstIndex + i;
                    if (index / 4 < entries.Count) bytes[i] = ParseByte(index % 4, entries[index / 4]);
                }
                return bytes;
            default:
                // The element class is known only at run time, so the array can't be created with
                // new. Each record begins one element length behind the previous one.
                var records = Array.CreateInstance(field.ElementType, amount);
                for (int i = 0; i < amount; i++)
                    records.SetValue(ParseComplexDataType(field, entries, slot + i * field.Order.ElementLongLength), i);
                return records;
        }
    }

    static AComplexDataType? ParseComplexDataType(RecordField field, Entries entries, int slot)
    {
        // A list element that begins behind the last entry becomes null instead of an empty
        // record.
        if (slot >= entries.Count) return null;
        var record = New(field);
        // The last record may be cut short; the limit keeps the slice within the entries, and
        // ParseFull logs what is missing.
        ParseFull(record, entries.Part(slot, Math.Min(field.Order.ElementLongLength, entries.Count - slot)));
        return record;
    }

    /// <summary>
    /// Nested record classes need a public constructor without parameters.
    /// </summary>
    static AComplexDataType New(RecordField field) => (AComplexDataType)Activator.CreateInstance(field.ElementType)!;

    /// <summary>The new value of one entry: its slot, and where the value stands in the text.</summary>
    readonly record struct Change(long Slot, int Entry);

    static ReadOnlySpan<Change> Changes(Entries entries)
    {
        var changes = new List<Change>(entries.Count / 2);
        // "3/50/7/2" sets slot 3 to 50 and slot 7 to 2. A pair whose slot is not a number is
        // skipped, as is a last entry without a partner.
        for (int i = 0; i + 1 < entries.Count; i += 2)
            if (int.TryParse(entries[i], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int slot))
                changes.Add(new Change(slot, i + 1));
        return changes.ToArray();
    }

    static void ParseDelta(AComplexDataType record, Entries entries, ReadOnlySpan<Change> changes, long firstSlot)
    {
        // Lets handlers tell a field that did not change from one that was not sent in a full
        // record; CheckOld relies on it.
        record.IsDelta = true;
        var layout = RecordLayout.Of(record.GetType());
        for (int i = 0; i < changes.Length; i++)
        {
            // Makes the slot relative to this record and turns it into a byte position: slot 12 in
            // a record that starts at slot 10 is byte 8.
            long index = 4 * (changes[i].Slot - firstSlot);
            var value = entries[changes[i].Entry];
            var field = layout.At(index);
            switch (field?.Kind)
            {
                case null:
                    Log.Warning($"Could not find PropertyInfo for index {index} in Type {record.GetType().Name}");
                    break;
                case FieldKind.Text: field.Set(record, value.ToString()); break;
                case FieldKind.Long: field.Set(record, ParseLong(value)); break;
                case FieldKind.Double: field.Set(record, ParseDouble(value)); break;
                // The element is the distance from the list's first slot: relative slot 9 in a
                // list that starts at slot 7 is element 2.
                case FieldKind.Longs: SetArrayValue<long?>(record, field, (int)index / 4 - field.Order.FirstSlot, ParseLong(value)); break;
                case FieldKind.Doubles: SetArrayValue<double?>(record, field, (int)index / 4 - field.Order.FirstSlot, ParseDouble(value)); break;
                case FieldKind.Short or FieldKind.Byte or FieldKind.Bytes:
                    ParsePacked(record, layout, (int)index, value);
                    break;
                default:
                    // A nested record uses up its whole run of changes. One is taken off because
                    // the loop adds it again: after a run of 3, i moves by 2 here and by 1 there.
                    i += ParseNestedDelta(record, field, entries, changes[i..], firstSlot) - 1;
                    break;
            }
        }
    }

    /// <summary>All the small fields that share the entry beginning at a byte position.</summary>
    static void ParsePacked(AComplexDataType record, RecordLayout layout, int index, ReadOnlySpan<char> value)
    {
        for (int offset = 0; offset < 4; offset++)
        {
            var field = layout.At(index + offset);
            if (field is null) continue;
            // A short covers two bytes. The increment happens after the offset is passed on and
            // skips the second byte, which would otherwise lead to the same field again.
            if (field.Kind == FieldKind.Short) field.Set(record, ParseShort(offset++, value));
            else if (field.Kind == FieldKind.Byte) field.Set(record, ParseByte(offset, value));
            else SetArrayValue<byte?>(record, field, field.Order.FirstIndexDelta(index + offset), ParseByte(offset, value));
        }
    }

    /// <summary>Reads the changes of one nested record, which stand side by side, and says how many they were.</summary>
    static int ParseNestedDelta(AComplexDataType record, RecordField field, Entries entries, ReadOnlySpan<Change> changes, long firstSlot)
    {
        int length = field.Order.ElementLongLength;
        // For a list that starts at slot 10 with elements of 4 slots, slot 17 gives element 1,
        // which covers slots 14 to 17. A single nested record works the same way as element 0.
        int element = (int)(changes[0].Slot - firstSlot - field.Order.FirstSlot) / length;
        long start = firstSlot + field.Order.FirstSlot + (long)element * length;
        int run = 1;
        while (run < changes.Length && changes[run].Slot >= start && changes[run].Slot < start + length) run++;

        // Each run fills a new record, which replaces the one set before, so the changes of one
        // element must be neighbours. Fields without a change stay null.
        var nested = New(field);
        // The changes keep their outer slot numbers and entry positions, so only the starting slot
        // moves.
        ParseDelta(nested, entries, changes[..run], start);
        if (field.Kind == FieldKind.Record) field.Set(record, nested);
        else SetArrayValue(record, field, element, nested);
        return run;
    }

    static void SetArrayValue<T>(AComplexDataType record, RecordField field, int element, T value)
    {
        var list = (Array?)field.Get(record);
        // The first change creates the list at full length, so elements that no change names stay
        // null.
        if (list is null) field.Set(record, list = Array.CreateInstance(field.ElementType, field.Order.Amount));
        // An element beyond the declared length is dropped without a message.
        if (element < list.Length) list.SetValue(value, element);
    }

    /// <summary>The pieces of a "/"-separated text, or a stretch of them.</summary>
    readonly ref struct Entries
    {
        /// <summary>
        /// The pieces are ranges into the one text, so a number is parsed without first copying it
        /// to a string.
        /// </summary>
        readonly ReadOnlySpan<char> text;
        readonly ReadOnlySpan<Range> pieces;

        public Entries(ReadOnlySpan<char> text)
        {
            this.text = text;
            // One piece more than there are slashes, so the array fits exactly; an empty text
            // counts as one empty piece.
            var pieces = new Range[text.Count('/') + 1];
            text.Split(pieces, '/');
            this.pieces = pieces;
        }

        Entries(ReadOnlySpan<char> text, ReadOnlySpan<Range> pieces)
        {
            this.text = text;
            this.pieces = pieces;
        }

        public int Count => pieces.Length;

        public ReadOnlySpan<char> this[int entry] => text[pieces[entry]];

        /// <summary>
        /// Entry numbers in the part start again at 0. The stretch must lie within the pieces, or
        /// Slice throws.
        /// </summary>
        public Entries Part(int start, int count) => new(text, pieces.Slice(start, count));
    }
}

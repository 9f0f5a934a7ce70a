namespace KestroGames.Varnquist.Network.Messages;

/// <summary>
/// Fills wire records from their text. In full form every entry has its place; in delta form the text is a list of
/// pairs, the number of an entry and its new value. An entry that is missing leaves its field without a value.
/// </summary>
public static class RecordReader
{
    /// <summary>A record from its text.</summary>
    public static T Read<T>(ReadOnlySpan<char> content, bool isDelta = false) where T : AComplexDataType, new()
    {
        var record = new T();
        Fill(record, content, isDelta);
        return record;
    }

    /// <summary>Several records of one kind, each taking an equal share of the entries; none when there are fewer entries than records.</summary>
    public static T[] ReadAll<T>(ReadOnlySpan<char> content, int amount) where T : AComplexDataType, new()
    {
        var entries = new Entries(content.TrimEnd('/'));
        if (amount < 1 || amount > entries.Count) return [];
        var share = entries.Count / amount;
        var records = new T[amount];
        for (var i = 0; i < amount; i++) ReadFull(records[i] = new T(), entries.Part(i * share, share));
        return records;
    }

    public static void Fill(AComplexDataType record, ReadOnlySpan<char> content, bool isDelta)
    {
        var entries = new Entries(content.TrimEnd('/'));
        if (isDelta) ReadDelta(record, entries, Changes(entries), 0);
        else ReadFull(record, entries);
    }

    static void ReadFull(AComplexDataType record, Entries entries)
    {
        foreach (var field in RecordLayout.Of(record.GetType()).Fields)
            if (field.Order.FirstSlot < entries.Count)
                field.Set(record, ReadField(field, entries));
        if (entries.Count < record.LongSize)
            Log.Error($"Not enough values sent for {record.GetType().Name}: {entries.Count} of {record.LongSize}");
    }

    static object? ReadField(RecordField field, Entries entries)
    {
        var (slot, amount) = (field.Order.FirstSlot, field.Order.Amount);
        switch (field.Kind)
        {
            case FieldKind.Text: return entries[slot].ToString();
            case FieldKind.Long: return ParseLong(entries[slot]);
            case FieldKind.Double: return ParseDouble(entries[slot]);
            case FieldKind.Short: return ParseShort(field.Order.FirstIndex % 4, entries[slot]);
            case FieldKind.Byte: return ParseByte(field.Order.FirstIndex % 4, entries[slot]);
            case FieldKind.Longs:
                var longs = new long?[amount];
                for (var i = 0; i < amount && slot + i < entries.Count; i++) longs[i] = ParseLong(entries[slot + i]);
                return longs;
            case FieldKind.Doubles:
                var doubles = new double?[amount];
                for (var i = 0; i < amount && slot + i < entries.Count; i++) doubles[i] = ParseDouble(entries[slot + i]);
                return doubles;
            case FieldKind.Bytes:
                var bytes = new byte?[amount];
                for (var i = 0; i < amount; i++)
                {
                    var index = field.Order.FirstIndex + i;
                    if (index / 4 < entries.Count) bytes[i] = ParseByte(index % 4, entries[index / 4]);
                }
                return bytes;
            case FieldKind.Record:
                return ReadNested(field, entries, slot);
            default:
                var records = Array.CreateInstance(field.ElementType, amount);
                for (var i = 0; i < amount; i++)
                    records.SetValue(ReadNested(field, entries, slot + i * field.Order.ElementLongLength), i);
                return records;
        }
    }

    static AComplexDataType? ReadNested(RecordField field, Entries entries, int slot)
    {
        if (slot >= entries.Count) return null;
        var record = New(field);
        ReadFull(record, entries.Part(slot, Math.Min(field.Order.ElementLongLength, entries.Count - slot)));
        return record;
    }

    static AComplexDataType New(RecordField field) => (AComplexDataType)Activator.CreateInstance(field.ElementType)!;

    /// <summary>The new value of one entry: its slot, and where the value stands in the text.</summary>
    readonly record struct Change(long Slot, int Entry);

    static ReadOnlySpan<Change> Changes(Entries entries)
    {
        var changes = new List<Change>(entries.Count / 2);
        for (var i = 0; i + 1 < entries.Count; i += 2)
            if (int.TryParse(entries[i], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var slot))
                changes.Add(new Change(slot, i + 1));
        return changes.ToArray();
    }

    static void ReadDelta(AComplexDataType record, Entries entries, ReadOnlySpan<Change> changes, long firstSlot)
    {
        record.IsDelta = true;
        var layout = RecordLayout.Of(record.GetType());
        for (var i = 0; i < changes.Length; i++)
        {
            var index = 4 * (changes[i].Slot - firstSlot);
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
                case FieldKind.Longs: SetElement<long?>(record, field, (int)index / 4 - field.Order.FirstSlot, ParseLong(value)); break;
                case FieldKind.Doubles: SetElement<double?>(record, field, (int)index / 4 - field.Order.FirstSlot, ParseDouble(value)); break;
                case FieldKind.Short or FieldKind.Byte or FieldKind.Bytes:
                    ReadPacked(record, layout, (int)index, value);
                    break;
                default:
                    i += ReadNestedDelta(record, field, entries, changes[i..], firstSlot) - 1;
                    break;
            }
        }
    }

    /// <summary>All the small fields that share the entry beginning at a byte position.</summary>
    static void ReadPacked(AComplexDataType record, RecordLayout layout, int index, ReadOnlySpan<char> value)
    {
        for (var offset = 0; offset < 4; offset++)
        {
            var field = layout.At(index + offset);
            if (field is null) continue;
            if (field.Kind == FieldKind.Short) field.Set(record, ParseShort(offset++, value));
            else if (field.Kind == FieldKind.Byte) field.Set(record, ParseByte(offset, value));
            else SetElement<byte?>(record, field, field.Order.FirstIndexDelta(index + offset), ParseByte(offset, value));
        }
    }

    /// <summary>Reads the changes of one nested record, which stand side by side, and says how many they were.</summary>
    static int ReadNestedDelta(AComplexDataType record, RecordField field, Entries entries, ReadOnlySpan<Change> changes, long firstSlot)
    {
        var length = field.Order.ElementLongLength;
        var element = (int)(changes[0].Slot - firstSlot - field.Order.FirstSlot) / length;
        var start = firstSlot + field.Order.FirstSlot + (long)element * length;
        var run = 1;
        while (run < changes.Length && changes[run].Slot >= start && changes[run].Slot < start + length) run++;

        var nested = New(field);
        ReadDelta(nested, entries, changes[..run], start);
        if (field.Kind == FieldKind.Record) field.Set(record, nested);
        else SetElement(record, field, element, nested);
        return run;
    }

    static void SetElement<T>(AComplexDataType record, RecordField field, int element, T value)
    {
        var list = (Array?)field.Get(record);
        if (list is null) field.Set(record, list = Array.CreateInstance(field.ElementType, field.Order.Amount));
        if (element < list.Length) list.SetValue(value, element);
    }

    /// <summary>A whole number, in which a closing "k" stands for thousands and "m" for millions.</summary>
    public static long ParseLong(ReadOnlySpan<char> text)
    {
        if (long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number)) return number;
        var factor = text.Contains('k') ? 1000 : text.Contains('m') ? 1_000_000 : 1;
        if (factor > 1 && long.TryParse(text.TrimEnd("mk"), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out number))
            return number * factor;
        Log.Warning($"Could not parse long value from {text}");
        return 0;
    }

    public static double ParseDouble(ReadOnlySpan<char> text)
    {
        if (double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)) return number;
        Log.Warning($"Could not parse double value from {text}");
        return 0;
    }

    /// <summary>One byte of a number, counted from the lowest.</summary>
    public static byte ParseByte(int offset, ReadOnlySpan<char> text) => (byte)(ParseLong(text) >> (8 * offset));

    /// <summary>Two bytes of a number, counted from the lowest.</summary>
    public static short ParseShort(int offset, ReadOnlySpan<char> text) => (short)(ParseLong(text) >> (8 * offset));

    /// <summary>The pieces of a "/"-separated text, or a stretch of them.</summary>
    readonly ref struct Entries
    {
        readonly ReadOnlySpan<char> text;
        readonly ReadOnlySpan<Range> pieces;

        public Entries(ReadOnlySpan<char> text)
        {
            this.text = text;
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

        public Entries Part(int start, int count) => new(text, pieces.Slice(start, count));
    }
}

namespace KestroGames.Varnquist.Network.Responses;

/// <summary>Merges what a message named into what the model has. Entries without a value keep the old one.</summary>
public static class DeltaHelper
{
    public static long[]? AddDelta(long[]? oldArray, long?[]? array) => Merge(oldArray, array, value => value);

    /// <summary>Merges a list, which is made when there is none, or one of another length.</summary>
    public static T[]? Merge<T>(T[]? old, long?[]? changes, Func<long, T> convert)
    {
        if (changes is null) return old;
        var merged = old ?? [];
        if (merged.Length < changes.Length) Array.Resize(ref merged, changes.Length);
        for (var i = 0; i < changes.Length; i++)
            if (changes[i] is { } value) merged[i] = convert(value);
        return merged;
    }

    /// <summary>Merges a face. The hair's colour travels with the hair and again with the second special part.</summary>
    public static FaceData AddDelta(FaceData? oldFace, long?[]? array)
    {
        var face = oldFace ?? new FaceData();
        for (var i = 0; i < array?.Length; i++)
            if (array[i] is { } value) SetPart(face, i, (int)value);
        return face;
    }

    static void SetPart(FaceData face, int part, int value)
    {
        switch (part)
        {
            case 0: face.Mouth = value; break;
            case 1: face.Hair = value % 100; break;
            case 2: face.Brows = value % 100; break;
            case 3: face.Eyes = value; break;
            case 4: face.Beard = value % 100; break;
            case 5: face.Nose = value; break;
            case 6: face.Ears = value; break;
            case 7: face.Special = value; break;
            case 8: face.Special2 = value % 100; break;
            case 9: face.SpecialPortrait = value; break;
        }
        if (part is 1 or 8 && value / 100 > 0) face.HairColor = value / 100;
    }
}

namespace KestroGames.Varnquist.Network.Responses;

/// <summary>Merges what a message named into what the model has. Entries without a value keep the old one.</summary>
public static class DeltaHelper
{
    public static long[]? AddDelta(long[]? oldArray, long?[]? array) => Merge(oldArray, array, value => value);

    /// <summary>Merges a list, which is made when there is none, or one of another length.</summary>
    public static T[]? Merge<TSent, T>(T[]? old, TSent?[]? changes, Func<TSent, T> convert) where TSent : struct
    {
        if (changes is null) return old;
        var merged = old ?? [];
        if (merged.Length < changes.Length) Array.Resize(ref merged, changes.Length);
        for (int i = 0; i < changes.Length; i++)
            if (changes[i] is { } value) merged[i] = convert(value);
        return merged;
    }

    /// <summary>Merges the five attributes and their bonuses.</summary>
    public static void SetAttributes(this IStats stats, long?[]? attributes, long?[]? bonuses)
    {
        stats.Strength = (int?)attributes?[0] ?? stats.Strength;
        stats.Dexterity = (int?)attributes?[1] ?? stats.Dexterity;
        stats.Intelligence = (int?)attributes?[2] ?? stats.Intelligence;
        stats.Constitution = (int?)attributes?[3] ?? stats.Constitution;
        stats.Luck = (int?)attributes?[4] ?? stats.Luck;
        stats.StrengthBonus = (int?)bonuses?[0] ?? stats.StrengthBonus;
        stats.DexterityBonus = (int?)bonuses?[1] ?? stats.DexterityBonus;
        stats.IntelligenceBonus = (int?)bonuses?[2] ?? stats.IntelligenceBonus;
        stats.ConstitutionBonus = (int?)bonuses?[3] ?? stats.ConstitutionBonus;
        stats.LuckBonus = (int?)bonuses?[4] ?? stats.LuckBonus;
    }

    /// <summary>Merges three potions. A type, a time or a power that was not sent is the present potion's.</summary>
    public static void SetPotions(this Player player, long?[]? types, long?[]? times, long?[]? powers, bool removes)
    {
        if ((types ?? times ?? powers) is null) return;
        for (int i = 0; i < 3; i++)
        {
            var old = player.Potions[i];
            long? type = types?[i] is > 0 and { } sent ? sent : old?.RawType;
            long? time = times?[i] ?? old?.Time;
            int? power = (int?)powers?[i] ?? old?.Power;
            if (type is not null && time is not null && power is not null && (!removes || (type > 0 && time > 0 && power > 0)))
                player.Potions[i] = new Potion(type.Value, time.Value, power.Value);
            else if (removes) player.Potions[i] = null;
        }
    }

    /// <summary>Merges a face. The hair's colour travels with the hair and again with the second special part.</summary>
    public static FaceData AddDelta(FaceData? oldFace, long?[]? array)
    {
        var face = oldFace ?? new FaceData();
        for (int i = 0; i < array?.Length; i++)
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

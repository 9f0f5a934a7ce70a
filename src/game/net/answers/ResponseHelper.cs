namespace KestroGames.Varnquist.Network.Responses;

/// <summary>Reads messages. One of another kind than asked for, or none, gives the empty result.</summary>
public static class ResponseHelper
{
    public static long AsLong(ADataType? primitive) => primitive is LongDataType number ? number.Value : 0;

    /// <summary>A number that is too large is held at the limit, where its sign can still be turned.</summary>
    public static int AsInt(long value) => (int)Math.Clamp(value, -int.MaxValue, int.MaxValue);

    public static bool AsBool(ADataType? primitive) => AsBool(AsLong(primitive));

    public static bool AsBool(long value) => value != 0;

    public static long[]? AsLongArray(ADataType? primitive) => (primitive as LongArrayDataType)?.Value;

    /// <summary>A text with its "$" codes turned back.</summary>
    public static string? AsString(ADataType? primitive) => (primitive as StringDataType)?.Value.UnescapeString();

    /// <summary>Texts with their "$" codes turned back, except those that begin with "#".</summary>
    public static string[]? AsStringArray(ADataType? primitive) =>
        (primitive as StringArrayDataType)?.Value?.Select(text => text.StartsWith('#') ? text : text.UnescapeString()).ToArray();

    /// <summary>The pieces of a single text; separators at its end do not count.</summary>
    public static string[] AsListString(ADataType? primitive, char splitCharacter, bool unescape)
    {
        if (primitive is not StringDataType { Value: { } text }) return [];
        string[] pieces = text.TrimEnd(splitCharacter).Split(splitCharacter);
        return unescape ? [.. pieces.Select(piece => piece.UnescapeString())] : pieces;
    }

    public static ValidationState ToValidationState(long value) => (ValidationState)value;

    public static EmailValidationState ToEmailValidationState(long value) => (EmailValidationState)value;

    public static FaceData AsFaceData(long?[]? value) => DeltaHelper.AddDelta(new FaceData
    {
        Mouth = 0, Hair = 0, HairColor = 0, Brows = 0, Eyes = 0, Beard = 0, Nose = 0, Ears = 0, Special = 0, Special2 = 0,
    }, value);

    /// <summary>A face from its ten numbers.</summary>
    public static FaceData AsFaceData(int[] value)
    {
        if (value.Length < 9) Log.Warning("Sent face data incomplete");
        return AsFaceData(value.Length < 9 ? null : Array.ConvertAll(value, part => (long?)part));
    }
}

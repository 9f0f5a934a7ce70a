namespace KestroGames.Varnquist.Loca;

/// <summary>Text IDs that end in a number.</summary>
public static class LocaHelper
{
    /// <summary>Empty when the number lies outside the range.</summary>
    public static string GetTextIDFromBaseKey(string baseKey, int number, int minNumberInclusive = 0, int maxNumberInclusive = int.MaxValue,
        int padWithZeroesToAmount = 0) =>
        number < minNumberInclusive || number > maxNumberInclusive ? "" : baseKey + number.ToLeadingZeroesString(padWithZeroesToAmount);

    /// <summary>The same for an ID with "{0}" inside; an impossible number leaves nothing there.</summary>
    public static string GetTextIDFromTemplateKey(string templateKey, int number, int minNumberInclusive = 0, int maxNumberInclusive = int.MaxValue,
        int padWithZeroesToAmount = 0) =>
        templateKey.Replace("{0}", GetTextIDFromBaseKey("", number, minNumberInclusive, maxNumberInclusive, padWithZeroesToAmount));

    public static string Localize(string textID, params string[] values) => LocaProvider.Localize(textID, values);
}

using System.Diagnostics;
using System.Text;

namespace KestroGames.Core.Loca;

/// <summary>The texts of one language, read from a file that is a plain sequence of IDs and texts.</summary>
public sealed class Localization : ILocalization
{
    const int UsualCount = 5000;

    readonly Dictionary<string, LocaString> staticLocaStrings = new(UsualCount);

    Localization(string language) => Language = language;

    public string Language { get; }

    /// <summary>Fails on a file that is cut off or names an ID twice.</summary>
    public static Localization FromBytes(string language, byte[] bytes)
    {
        long start = Stopwatch.GetTimestamp();
        var table = new Localization(language);
        foreach (var text in Read(bytes))
            if (!table.staticLocaStrings.TryAdd(text.TextID, text)) throw new InvalidDataException($"\"{text.TextID}\" comes twice");
        Log.Info($"Loca parsing (binary): {Stopwatch.GetElapsedTime(start).TotalSeconds} sec");
        return table;
    }

    /// <summary>What was read before a damage stays merged.</summary>
    public void UpdateLoca(byte[] bytes)
    {
        foreach (var text in Read(bytes)) staticLocaStrings[text.TextID] = text;
    }

    public string GetTranslation(string textID)
    {
        if (!staticLocaStrings.TryGetValue(textID, out var text)) return "";
        if (!text.IsRichTextCorrected) text.UpdateWithRichTextCorrection(VQRichTextHelper.CorrectRichTextStatic(text.Text));
        return text.Text;
    }

    public bool HasTranslation(string textID) => staticLocaStrings.ContainsKey(textID);

    static IEnumerable<LocaString> Read(byte[] bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes), Encoding.UTF8);
        while (reader.BaseStream.Position < bytes.Length) yield return new(reader.ReadString(), reader.ReadString());
    }
}

using KestroGames.PracticeWorld;
using QRCoder;

namespace KestroGames.Varnquist.App;

/// <summary>The conversation with the practice support. Its last questions are kept on the device, each on a line behind its answer.</summary>
/// <param name="hero">Finds what he had begun to write when he comes back; another hero does not.</param>
/// <param name="handOver">Gets the picture of a code, and the address in it.</param>
sealed class PracticeConversation(string hero, string language, Action<byte[], string> handOver) : ISupportConversation
{
    const string Key = "practiceSupportConversation";
    const int MostExchanges = 20, PixelsPerModule = 16;

    readonly string hero = hero;

    public IReadOnlyList<(string Question, string AnswerTextID)> Exchanges =>
        [.. Preferences.GetText(Key).Split('\n').Select(line => line.Split(' ', 2)).Where(parts => parts.Length == 2).Select(parts => (parts[1], parts[0]))];

    public override bool Equals(object? other) => other is PracticeConversation conversation && conversation.hero == hero;
    public override int GetHashCode() => hero.GetHashCode(StringComparison.Ordinal);

    public void Ask(string question)
    {
        var all = Exchanges.Append((Question: question.ReplaceLineEndings(" "), AnswerTextID: SupportAnswers.To(question, language)));
        Preferences.SetText(Key, string.Join('\n', all.TakeLast(MostExchanges).Select(exchange => $"{exchange.AnswerTextID} {exchange.Question}")));
        Preferences.Save();
    }

    /// <summary>By mail, because a phone reaches no practice host.</summary>
    public void ContinueElsewhere()
    {
        string address = $"mailto:cuckoo@{BuildSettings.SupportDomain}";
        handOver(PngByteQRCodeHelper.GetQRCode(address, QRCodeGenerator.ECCLevel.M, PixelsPerModule), address);
    }
}

namespace KestroGames.Core.Tools;

/// <summary>Letters that stand for a text which must not be read yet. The same seed gives the same letters.</summary>
public static class RandomStringGenerator
{
    const string Letters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz";

    /// <param name="maxCharsInLine">The length of a line; 0 for a single line without end.</param>
    /// <param name="maxLineBreaks">How many lines may follow the first. Then the text ends.</param>
    public static string GetRandomString(int seed, int length, int maxCharsInLine, int maxLineBreaks)
    {
        var random = new Random(seed);
        var text = new StringFast(length);
        for (int step = 0, inLine = 0; step < length; step++)
        {
            if (maxCharsInLine == 0 || inLine < maxCharsInLine)
            {
                text.Append(Letters[random.Next(Letters.Length)]);
                inLine++;
                continue;
            }
            if (maxLineBreaks <= 0) break;
            maxLineBreaks--;
            text.Append('\n');
            inLine = 0;
        }
        return text.ToString();
    }
}

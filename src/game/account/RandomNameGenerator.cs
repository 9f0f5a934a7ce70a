/*
 * Draws names at random and throws away what does not suit, instead of repairing it. GetName joins
 * three syllables from the tables and draws again while the word is too odd, too thick with
 * consonants or contains a bad word. GetRandomName joins two such words and draws both again while
 * they are too long.
 */
namespace KestroGames.Varnquist.Sso;

/// <summary>Makes up names that can be pronounced, of two words.</summary>
public static class RandomNameGenerator
{
    /// <summary>
    /// Counts the space between the words too.
    /// </summary>
    const int LongestName = 16;

    static readonly string[] badWords = ["fuck", "cunt", "shit", "piss", "cock", "pedo", "dick", "sex", "yi"];
    static readonly string[] pairs = ["au", "eu", "ei", "qu", "ph", "pp"];

    // A text that stands in a table more than once is drawn more often.
    static readonly string[] onsets = Table("- b c d f g h j k l m n p qu s t v w x y z th ph ch sch au eu br gn kr kl pr st sp");
    static readonly string[] middles = Table("b r d k l m n p rd r st v w x ck l m n pp lp mp r rp lt ls rk nt nd x tz ss -");
    static readonly string[] middleVowels = Table("a e i o y au eu u");
    static readonly string[] lasts = Table("b ch chr d ph g k l m r st");
    static readonly string[] lastVowels = Table("a e i o y i o u");
    static readonly string[] endings = Table("ck d k n r s st x tz -");

    public static string GetRandomName()
    {
        string name;
        do name = $"{GetName()} {GetName()}";
        while (name.Length > LongestName);
        return name;
    }

    public static string GetName()
    {
        string word;
        // The first syllable always holds a vowel, so the word is never empty, which word[0] and
        // CountOddities rely on.
        do word = GetRandomSyllable(1) + GetRandomSyllable(2) + GetRandomSyllable(3);
        while (CountOddities(word) > 1 || CountClusters(word) > 1 || ContainsBadWord(word));
        return char.ToUpperInvariant(word[0]) + word[1..];
    }

    /// <param name="place">1 to 3.</param>
    public static string GetRandomSyllable(int place) => place switch
    {
        1 => WithVowel(Draw(onsets)),
        2 => Draw(middles) + Draw(middleVowels),
        3 => Draw(lasts) + Draw(lastVowels) + Draw(endings),
        _ => "",
    };

    /// <summary>
    /// Finds the bad word anywhere inside, but case counts, so GetName has to ask before it sets
    /// the capital.
    /// </summary>
    public static bool ContainsBadWord(string word) => badWords.Any(bad => word.Contains(bad, StringComparison.Ordinal));

    static string WithVowel(string onset)
    {
        if (onset is "au" or "eu") return onset;
        // The upper end is exclusive. "qu" gets only a, e, i or o, and "y" may also get u. For
        // others, 4 and 5 share a coin toss between u and y, so each of the six letters has the
        // same chance.
        int index = Rand.Shared.Range(0, onset switch { "qu" => 4, "y" => 5, _ => 6 });
        return onset + (index < 4 ? "aeio"[index] : onset == "y" || Rand.Shared.Range(0, 2) == 0 ? 'u' : 'y');
    }

    /// <summary>
    /// A letter can count twice, alone and in a pair: "quphy" has "qu", "ph" and y, which makes 3.
    /// </summary>
    static int CountOddities(string word) =>
        word.Count(letter => letter is 'x' or 'y') + Enumerable.Range(0, word.Length - 1).Count(i => pairs.Contains(word.Substring(i, 2)));

    /// <summary>
    /// Counts neighbouring consonants, so three in a row, as in "str", make 2.
    /// </summary>
    static int CountClusters(string word)
    {
        int clusters = 0;
        bool afterConsonant = false;
        foreach (char letter in word)
        {
            // Skipping y leaves the state as it was: the n and k of "nyk" still count as
            // neighbours.
            if (letter == 'y') continue;
            bool isConsonant = !"aeiou".Contains(letter);
            if (isConsonant && afterConsonant) clusters++;
            afterConsonant = isConsonant;
        }
        return clusters;
    }

    static string Draw(string[] table) => table[Rand.Shared.Range(0, table.Length)];

    /// <summary>
    /// A "-" in the list becomes an empty text, which lets a syllable go without that part.
    /// </summary>
    static string[] Table(string words) => [.. words.Split(' ').Select(word => word == "-" ? "" : word)];
}

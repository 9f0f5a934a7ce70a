/*
 * Keeps the number of recorded lines and greeting variants, and finds them by language and speaker
 * id. Both lookups walk their list, compare exactly, including case, and take the first match.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>How many lines each speaker has in each language.</summary>
public sealed class VoiceCounts
{
    public sealed class VoiceCount
    {
        public string language { get; set; } = "";
        public string id { get; set; } = "";
        public int count { get; set; }
    }

    public sealed class GreetingCount
    {
        public string language { get; set; } = "";
        public string id { get; set; } = "";
        public int genericVariants { get; set; }
        public int morningVariants { get; set; }
        public int dayVariants { get; set; }
        public int eveningVariants { get; set; }
        public int nightVariants { get; set; }
    }

    public List<VoiceCount> voiceCounts { get; set; } = [];
    public List<GreetingCount> greetingCounts { get; set; } = [];

    /// <summary>
    /// An unknown pair counts as 0 lines, so callers cannot tell it from an entry with none.
    /// </summary>
    public int GetVoiceCount(string language, string id) => voiceCounts.Find(c => c.language == language && c.id == id)?.count ?? 0;

    /// <summary>
    /// Unlike the voice count, an unknown pair gives null here, which callers must handle.
    /// </summary>
    public GreetingCount? GetGreetingCount(string language, string id) => greetingCounts.Find(c => c.language == language && c.id == id);
}

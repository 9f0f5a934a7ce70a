namespace KestroGames.PracticeWorld;

/// <summary>What the character has seen of the world's monsters and things.</summary>
sealed class Album : Part
{
    /// <summary>The places of the album's collection that are filled.</summary>
    public SortedSet<int> Found { get; set; } = [];

    public void Meet(int monster) => Found.Add(monster - 1);
}

partial class Hero
{
    public Album Album => Part<Album>();
}

sealed class PlayerPollScrapbook : Command
{
    const int CollectionPlaces = 4232, LegendaryPlaces = 383;

    public override void Run(Call call)
    {
        call.Reply("scrapbook", ".s:" + Flags(call.Me.Album.Found, CollectionPlaces));
        call.Reply("legendaries", ".s:" + Flags([], LegendaryPlaces));
    }

    /// <summary>A bit for each place, the highest first.</summary>
    static string Flags(IEnumerable<int> found, int places)
    {
        var bytes = new byte[(places + 7) / 8];
        foreach (var place in found) bytes[place / 8] |= (byte)(0x80 >> (place % 8));
        return Convert.ToBase64String(bytes).Replace('+', '-').Replace('/', '_');
    }
}

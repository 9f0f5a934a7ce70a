namespace KestroGames.PracticeWorld;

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

/*
 * Answers with both books of the album as bit flags in Base64 text.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerPollScrapbook : Command
{
    public override void Run(Call call)
    {
        var album = call.Me.Album;
        call.Reply("scrapbook", Flags(album.Found, AlbumPlaces.CollectionLength, isHighestFirst: true));
        call.Reply("legendaries", Flags(album.Legendaries, AlbumPlaces.LegendaryLength, isHighestFirst: false));
    }

    /// <summary>A bit for each place. The two books fill their bytes from opposite ends.</summary>
    static string Flags(IEnumerable<int> found, int places, bool isHighestFirst)
    {
        // Rounds up to whole bytes: 383 places need 48, with one bit to spare.
        byte[] bytes = new byte[(places + 7) / 8];
        // Place 10 lies in byte 1, as value 32 if highest first, else as 4.
        foreach (int place in found) bytes[place / 8] |= (byte)(1 << (isHighestFirst ? 7 - place % 8 : place % 8));
        return Wire.Raw(Convert.ToBase64String(bytes).Replace('+', '-').Replace('/', '_'));
    }
}

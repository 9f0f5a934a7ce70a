/*
 * Registers four signs that differ only in name and motif.
 */
namespace KestroGames.Content;

/// <summary>The four signs of a guild's strength: "guildstat/treasure".</summary>
[Draws("guildstat")]
sealed class GuildStats : ListedPainter
{
    public GuildStats()
    {
        AddSign("hallofknights", Things.Helmet);
        AddSign("instructor", Things.Book);
        AddSign("raidlevel", Things.HornedSkull);
        AddSign("treasure", Things.Chest);
    }

    /// <summary>
    /// The motif is placed at x = 64, half of 128, and y = 62, slightly above the middle.
    /// </summary>
    void AddSign(string name, Action<Pen> thing) => Add(name, new(128, 128), pen => pen.Thing(thing, 64, 62, 116));
}

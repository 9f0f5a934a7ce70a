/*
 * Holds one entry of the streaming service's answer; LiveStreamState looks at none of its values,
 * just at whether there is an entry.
 */
namespace KestroGames.Varnquist.Models;

public sealed class LiveStream
{
    public string? id { get; set; }
    public string? user_id { get; set; }
    public string? user_name { get; set; }
    public string? game_id { get; set; }
    public string? type { get; set; }
    public string? title { get; set; }
    public int viewer_count { get; set; }
    public string? started_at { get; set; }
    public string? language { get; set; }
    public string? thumbnail_url { get; set; }
}

/*
 * Looks the event up in the configuration's tracking table, reports it through
 * TrackAttributionCommand and then, if the entry has a url, lets Call fill in that address and
 * request it. An empty or unknown event, or one without data, ends in a logged error and is not
 * reported. The web answer is ignored.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Reports an event that the server names, and calls the address that the configuration gives for it.</summary>
public sealed class TrackingCommand(string trackingEvent) : AGameAction
{
    protected override void DoExecute()
    {
        if (trackingEvent == "") Log.Error("Tracking Command: Can't execute, TrackingEvent not set.");
        else if (!GameModel.Config.tracking.TryGetValue(trackingEvent, out var data)) Log.Error($"Unknown tracking event: '{trackingEvent}'");
        else if (data == null) Log.Error($"Tracking data is null for event '{trackingEvent}'");
        else
        {
            new TrackAttributionCommand(trackingEvent).Execute();
            // An address with platform=steam is not called, though the event has been reported by
            // then.
            if (data.TryGetValue("url", out string? address) && !address.Contains("platform=steam")) Call(address);
        }
    }

    void Call(string address)
    {
        string domain = GameModel.Server.CurrentServerDomain;
        // The world's number goes into both player_id and server_id, so without it no call is
        // made.
        if (!GameModel.Config.GameWorldIDs.TryGetValue(domain, out int world))
        {
            Log.Warning("No server ID found for current server, can't track.");
            return;
        }
        // Player 42 in world 7 gives the player_id 42_7.
        var values = new Dictionary<string, string>
        {
            ["server_domain"] = domain,
            ["cid"] = GameModel.Tracking.CID,
            ["player_id"] = FormattableString.Invariant($"{GameModel.Players.Own.ID}_{world}"),
            ["server_id"] = world.ToString(CultureInfo.InvariantCulture),
            ["screen"] = FormattableString.Invariant($"{Device.ScreenSize.X}x{Device.ScreenSize.Y}"),
            ["os"] = Uri.EscapeDataString(Device.Description),
            ["language"] = Uri.EscapeDataString(GameModel.Settings.Language),
            ["timezone"] = TimeZoneInfo.Local.GetUtcOffset(KestroDateTime.Now).TotalMinutes.ToString(CultureInfo.InvariantCulture),
        };
        // Each key is looked for between percent signs, such as %cid%; a placeholder without a key
        // here stays in the address.
        foreach (var (name, value) in values) address = address.Replace($"%{name}%", value);
        Web.Send(new WebRequest(address), _ => { });
    }
}

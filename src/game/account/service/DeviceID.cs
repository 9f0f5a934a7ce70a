/*
 * Pairs the device's id with its expiry and carries both to JSON and back. Text without a usable
 * id yields the invalid value, so a caller has to look at IsValid.
 */
using System.Text.Json.Nodes;

namespace KestroGames.Varnquist.Sso;

/// <summary>The name that the account service gave this device.</summary>
/// <param name="ValidUntil">Seconds since 1970, UTC.</param>
public sealed record DeviceID(string Id, long ValidUntil)
{
    public static DeviceID CreateInvalid() => new("", 0);

    internal bool IsValid => Id != "" && UnixTimestamp.UtcSeconds < ValidUntil;

    internal string ToJson() => new JsonObject { ["id"] = Id, ["valid_until"] = ValidUntil }.ToJsonString();

    /// <summary>
    /// An expiry that is missing or unreadable becomes 0: the id is kept but counts as expired.
    /// </summary>
    internal static DeviceID FromJson(string text) => JsonReading.ParseObject(text) is { } json && json.Text("id") is { Length: > 0 } id
        ? new(id, long.TryParse(json.Text("valid_until"), CultureInfo.InvariantCulture, out long until) ? until : 0)
        : CreateInvalid();
}

/*
 * Unpacks the settings by position and hands them over in one call.
 */
namespace KestroGames.Varnquist.Network.Responses;

public static class UserSettingsResponseHandler
{
    /// <summary>The settings that the server keeps.</summary>
    public static void UserSettings(GameModel model, Response response, string type)
    {
        // An answer without texts is read as an empty list.
        var p = new Fields(response.Texts(type) ?? []);
        model.UserSettings.SetValues(p.Text(0), p.Text(1), (PushNotificationStatus)p.Number(2), p.Raw(3) == "1", p.Text(4),
            p.Count > 5 ? p.Text(5) : "0", p.Raw(6) == "1");
    }
}

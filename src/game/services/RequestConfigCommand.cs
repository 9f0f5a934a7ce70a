/*
 * Reads the preference when the command runs, turns its number into the address of a config.json,
 * and hands the answer of that request to the callback given at construction.
 */
namespace KestroGames.Varnquist.Services;

/// <summary>Fetches the remote configuration from the environment that the preference "config" chooses.</summary>
public sealed class RequestConfigCommand(Action<WebAnswer> onRequestCompleted) : ACommand
{
    public const string Environment = "config";

    public override bool CanExecute => true;

    protected override void DoExecute()
    {
        string address = GetAddress(Preferences.GetInt(Environment));
        Log.Info($"CONFIG: {address}");
        Web.Send(new WebRequest(address), onRequestCompleted);
    }

    public static string GetAddress(int environment)
    {
        // Only -1 and -2 leave the normal path, so 0 and positive numbers use it too.
        string path = environment switch
        {
            -1 => WebConstants.TestConfigPath,
            -2 => WebConstants.DevConfigPath,
            _ => WebConstants.ConfigPath,
        };
        // Trimming first gives one slash whether or not the constant ends in one.
        return path.TrimEnd('/') + "/config.json";
    }
}

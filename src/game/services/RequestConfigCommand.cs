namespace KestroGames.Varnquist.Services;

/// <summary>Fetches the remote configuration from the environment that the preference "config" chooses.</summary>
public sealed class RequestConfigCommand(Action<WebAnswer> onRequestCompleted) : ACommand
{
    public const string Environment = "config";

    public override bool CanExecute => true;

    protected override void DoExecute()
    {
        var address = GetAddress(Preferences.GetInt(Environment));
        Log.Info($"CONFIG: {address}");
        Web.Send(new WebRequest(address), onRequestCompleted);
    }

    public static string GetAddress(int environment)
    {
        var host = BuildSettings.ConfigHost(environment switch { -1 => "test", -2 => "dev", _ => "" });
        if (!host.StartsWith("https://") && !host.StartsWith("http://")) host = "https://" + host;
        return host.TrimEnd('/') + "/config.json";
    }
}

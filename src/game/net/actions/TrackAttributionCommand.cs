namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Reports an event to the services that tell where players come from.</summary>
public sealed class TrackAttributionCommand(string eventName, IReadOnlyDictionary<string, string>? values = null) : AGameAction
{
    static readonly IReadOnlyDictionary<string, string> emptyDictionary = new Dictionary<string, string>();

    /// <summary>Takes the player, the event and its values; none until the service has started.</summary>
    public static Action<string, string, IReadOnlyDictionary<string, string>>? TrackEventAction { get; set; }

    protected override void DoExecute()
    {
        TrackEventAction?.Invoke(GameModel.PlayerIDString, eventName, values ?? emptyDictionary);
        PushAnalyticsManager.TrackAttributionEvent(eventName, values);
    }

    public static void Forget() => TrackEventAction = null;
}

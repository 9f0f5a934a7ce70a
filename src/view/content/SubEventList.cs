namespace KestroGames.Varnquist.View.Components;

/// <summary>The sub-events with their colours and factors.</summary>
public sealed class SubEventList
{
    public List<SpecialSubEventData> SubEvents { get; set; } = [];
}

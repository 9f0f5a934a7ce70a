namespace KestroGames.Varnquist.SpecialEventModel;

public sealed class SpecialSubEventData
{
    public SpecialSubEvent Type { get; set; }
    public Color Color { get; set; }

    /// <summary>The factor on what the event is about.</summary>
    public int Multiplicator { get; set; }
}

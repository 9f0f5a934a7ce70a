namespace KestroGames.Varnquist.View.Screens;

/// <summary>When a screen takes Return for its OK.</summary>
public enum ReturnKey
{
    Released,
    Pressed,

    /// <summary>When released, also from within an input field.</summary>
    EndsForm,
}

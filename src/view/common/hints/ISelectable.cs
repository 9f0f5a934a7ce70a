namespace KestroGames.Varnquist.View.Components;

/// <summary>One of several things of which at most one is chosen.</summary>
public interface ISelectable
{
    bool Selected { get; set; }

    /// <summary>Called before it chooses itself.</summary>
    Action? OnSelected { get; set; }
}

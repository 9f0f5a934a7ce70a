namespace KestroGames.Varnquist.View.Components;

/// <summary>Beside the links of its text, the pointer reaches what lies below: a card that is a button of its own.</summary>
public sealed class LinkHitFilter : Component, IHitFilter
{
    public bool Lets(Vector2 screenPoint) => Get<RichText>()?.LinkAt(screenPoint) != null;
}

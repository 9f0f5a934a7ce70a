namespace KestroGames.Varnquist.View.Components;

/// <summary>An offer in one of the shop's lists.</summary>
public interface IOfferItem
{
    /// <summary>The player has chosen it.</summary>
    event Action Clicked;
}

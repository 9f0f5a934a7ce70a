namespace KestroGames.Varnquist.View.Components;

/// <summary>Plays the film about the legendary dungeon, where there is one.</summary>
public sealed class DotVideoButton : Component
{
    AUIAction? wayBack;

    /// <param name="afterwards">Opens the screen again that the button is on.</param>
    public void Offer(IADungeonType theme, AUIAction afterwards) => (Object.Active, wayBack) = (DotVideo.HasVideo(theme), afterwards);

    public void OnPlayVideoClicked()
    {
        if (DotVideo.GetURL() is { Length: > 0 } address) new PlayVideoAction(address, wayBack).Execute();
    }
}

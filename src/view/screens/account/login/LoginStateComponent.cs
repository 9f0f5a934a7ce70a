/*
 * Shows the flag and short name of the world the player is connected to, read from the game model
 * whenever UpdateServerValues is called. Setup has to come first, because without a model the
 * update only hides the flag and empties the text.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>In the menu: the world on which the player is.</summary>
public sealed class LoginStateComponent : Component
{
    [Bound] Image worldFlagImage = null!;
    [Bound] KestroText worldText = null!;

    GameModel? gameModel;

    public void Setup(GameModel model) => gameModel = model;

    public void UpdateServerValues()
    {
        if (gameModel?.Server is not { IsConnected: true, CurrentServerDomain: not "" } server)
        {
            worldFlagImage.Object.Active = false;
            worldText.Text = "";
            return;
        }
        string name = server.CurrentWorldNameShort;
        worldText.Text = server.IsTest ? name.MakeYellow() : server.IsDev ? name.MakeRed() : name;
        worldFlagImage.Sprite = ContentManager.GetContent<FlagSprites>()?.GetCountrySprite(server.CurrentWorldISO, noFallback: false);
        // Only the image is switched here. An object made inactive by the branch above comes back
        // through SetLoggedIn(true).
        worldFlagImage.Enabled = worldFlagImage.Sprite != null;
    }

    public void SetLoggedIn(bool isLoggedIn) => worldFlagImage.Object.Active = worldText.Object.Active = isLoggedIn;
}

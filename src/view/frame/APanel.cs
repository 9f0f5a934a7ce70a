namespace KestroGames.Varnquist.View.Panels;

/// <summary>Base of what stays around the screens as long as the game scene lives. The <see cref="PanelManager"/> finds every panel
/// of the scene and tells it what it needs to know.</summary>
public abstract class APanel : Component
{
    GameModel? gameModel;

    public GameModel GameModel
    {
        get => gameModel ?? GameModelManager.CurrentGameModel;
        set
        {
            if (gameModel == value) return;
            if (gameModel != null) UnregisterEvents();
            gameModel = value;
        }
    }

    /// <summary>Opened once with the scene. The others are opened by screens.</summary>
    public virtual bool OpensWithScene => false;

    /// <summary>Follows the model only while a character is in the game.</summary>
    public virtual bool FollowsLogin => true;

    /// <summary>Once, when the scene is set up; the panel may be hidden.</summary>
    public virtual void Initialize() { }

    public virtual void OpenPanel() { }
    public virtual void ClosePanel() { }
    public virtual void RegisterEvents() { }
    public virtual void UnregisterEvents() { }

    /// <summary>A character entered the game, or left it.</summary>
    /// <param name="allowed">The world has started.</param>
    public virtual void OnNavigationEnabled(bool enabled, bool allowed) { }

    /// <summary>A new character is being made.</summary>
    public virtual void OnRegistrationMode(bool on) { }

    public virtual void Localize() => LocaText.LocalizeBelow(Object);

    protected override void OnDestroyed() => UnregisterEvents();
}

namespace KestroGames.Varnquist.View.Components;

/// <summary>Shows the body of some kinds of message. The desk asks each in turn whether a message is its own.</summary>
public abstract class MessagePresenter : Component
{
    /// <summary>Those that belong to this body; they lie on the counter, outside it.</summary>
    [Bound] SceneObject? buttons;

    protected static GameModel GameModel => GameModelManager.CurrentGameModel;

    /// <summary>Null while it is hidden.</summary>
    protected Message? Message { get; private set; }

    /// <summary>The numbers of the system messages that it shows; 0 stands for letters and news.</summary>
    protected abstract int[] SystemIdResponsibilities { get; }

    public bool CheckIfResponsible(Message message) => SystemIdResponsibilities.Contains(MailLocaHelper.GetSystemMessageID(message));

    public void Show(Message message)
    {
        SetMessage(message);
        Fill(message);
    }

    public void Hide() => SetMessage(null);

    protected abstract void Fill(Message message);

    void SetMessage(Message? message)
    {
        Message = message;
        Object.Active = message != null;
        buttons?.Active = message != null;
    }
}

namespace KestroGames.Varnquist.View.Components;

/// <summary>A button that begins a letter. Below the level for that it is grey, and says why.</summary>
public sealed class WriteButton : Component
{
    public void Refresh()
    {
        bool mayWrite = Restrictions.CanSendMail(GameModelManager.CurrentGameModel);
        Get<KestroButton>()!.Interactable = mayWrite;
        Get<ToolTip>()!.Enabled = !mayWrite;
    }
}

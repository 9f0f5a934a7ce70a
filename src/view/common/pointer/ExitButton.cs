namespace KestroGames.Varnquist.View.Components;

/// <summary>Makes the button beside it close what is open.</summary>
public sealed class ExitButton : SingletonBehaviour<ExitButton>
{
    public KestroButton? Button { get; private set; }

    public bool Interactable
    {
        get => Button?.Interactable == true;
        set
        {
            if (Button != null) Button.Interactable = value;
        }
    }

    /// <summary>A celebration that fills the whole screen goes on with what it was to lead to.</summary>
    public void OnClick()
    {
        if (ScreenManager.Instance is not { CurrentScreen: { Type: ScreenType.FeatureUnlock } celebration } manager)
        {
            new CloseCurrentScreenAction().Execute();
            return;
        }
        var next = celebration.AfterCloseClickedAction;
        manager.CloseCurrentScreen();
        next?.Execute();
    }

    protected override void OnWake()
    {
        base.OnWake();
        Button = Get<KestroButton>();
        Button?.Click.AddListener(OnClick);
    }
}

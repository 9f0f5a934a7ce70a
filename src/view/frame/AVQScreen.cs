namespace KestroGames.Varnquist.View.Screens;

/// <summary>Base of every screen and dialog of the game.</summary>
public abstract class AVQScreen<T> : AScreen<T>, INavigationSectionHolder where T : class, IScreenProperties
{
    const int KeysIgnoredAfterOpening = 3;

    public bool AutoPlayAmbientSound { get; set; } = true;

    public GameModel? GameModel => Model as GameModel;

    public virtual NavigationSection NavigationSection => NavigationSection.None;

    /// <summary>Name of the looping background sound; empty is silence.</summary>
    public virtual string AmbientSound => "";
    public virtual float AmbientVolumeFactor => 1;

    /// <summary>Reacts to the keys of this frame.</summary>
    public abstract void HandleKeyInput();

    /// <summary>Screens with keys of their own call this every frame.</summary>
    public void HandleInput() => HandleKeyInput();

    /// <summary>Screens with shortcuts call this first and then bind them.</summary>
    public override void SetKeyMappings()
    {
        InputHandler.IgnoreKeysTimer = KeysIgnoredAfterOpening;
        KeyInputHandler.GameModel = GameModel;
        KeyInputHandler.ClearScreenKeys();
        if (GameModel?.Server.AllowsGameplay == false) KeyInputHandler.ClearGeneralKeys();
        else GeneralKeys.Bind(GameModel);
    }

    public override void OnClosePanels() { }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (!IsDialog && AutoPlayAmbientSound) PlayAmbientSound();
    }

    public void PlayAmbientSound()
    {
        if (AmbientSound == "") SoundPlayer.StopAmbient();
        else SoundPlayer.LoadAndPlayAmbient($"sounds/ambient/{AmbientSound}/{AmbientSound}", AmbientVolumeFactor);
    }

    public override void UpdateNavigation()
    {
        if (IsSubscreen || PanelManager.Instance is not { } panels) return;
        var dialog = screenManager.CurrentDialog;
        bool dialogHasPlace = dialog is INavigationSectionHolder { NavigationSection: not NavigationSection.None } && dialog.Type != Type;
        if (!dialogHasPlace && panels.NavigationPanel is { } navigation) navigation.CurrentNavSection = NavigationSection;
        if (!ScreenManager.IsPortrait || dialog != null && dialog.Type != Type || panels.FramePanel is not { } frame) return;
        bool selecting = screenManager.CurrentScreenType == ScreenType.PlayerSelect || screenManager.CurrentDialogType == ScreenType.PlayerSelect;
        frame.NotAvailableTooltipEnabled = !selecting && GameModel?.Server is { IsConnected: true, AllowsGameplay: false };
    }
}

namespace KestroGames.Varnquist.View.Components;

/// <summary>Base of the tabs of the options. A tab shows the model without telling its controls' listeners, and saves when it is left.</summary>
public abstract class ASettingsTab : Component
{
    [Bound] ScrollRect scrollView = null!;

    bool haveSettingsChanged;

    public abstract SettingsTab TabType { get; }

    /// <summary>The player has just changed something.</summary>
    public Action? Adjusted { get; set; }

    protected GameModel GameModel { get; private set; } = null!;
    protected Settings Settings => GameModel.Settings;

    /// <summary>At every opening of the screen.</summary>
    public void Setup(GameModel gameModel)
    {
        bool isNew = GameModel == null;
        GameModel = gameModel;
        if (isNew) Build();
    }

    public void UpdateTab()
    {
        SaveChanges();
        ShowModel();
    }

    public virtual void CloseTab()
    {
        scrollView.StopMovement();
        scrollView.Content.AnchoredPosition = Vector2.Zero;
        SaveChanges();
    }

    /// <summary>Builds again, after a change of the language, what is no plain text ID.</summary>
    public virtual void UpdateLabels() { }

    /// <summary>The server has told what it keeps for the character.</summary>
    public virtual void OnUserSettingsChanged() { }

    public void OnSettingChanged()
    {
        haveSettingsChanged = true;
        Adjusted?.Invoke();
    }

    /// <summary>Makes, once, what the template leaves to the code.</summary>
    protected virtual void Build() { }

    protected abstract void ShowModel();

    /// <summary>Copies the controls into the settings, and stores those.</summary>
    protected virtual void SaveToSettings() { }

    protected void SaveChanges()
    {
        if (!haveSettingsChanged) return;
        haveSettingsChanged = false;
        SaveToSettings();
    }

    /// <summary>The window may be closed over an open tab.</summary>
    protected override void OnLateUpdate()
    {
        if (Device.Quitting) SaveChanges();
    }
}

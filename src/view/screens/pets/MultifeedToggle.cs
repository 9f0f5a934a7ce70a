namespace KestroGames.Varnquist.View.Components;

/// <summary>The big ladle: whether one drop feeds all that a pet still takes today. The choice is kept on this machine.</summary>
public sealed class MultifeedToggle : KestroToggle
{
    static Settings Settings => GameModelManager.CurrentGameModel.Settings;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        IsOn = Settings.PetsMultiFeedActive;
        Changed.AddListener(Keep);
    }

    protected override void OnDisabled()
    {
        Changed.RemoveListener(Keep);
        base.OnDisabled();
    }

    static void Keep(bool isOn)
    {
        Settings.PetsMultiFeedActive = isOn;
        Settings.SaveInPreferences();
    }
}

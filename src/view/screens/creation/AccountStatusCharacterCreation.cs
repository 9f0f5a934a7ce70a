namespace KestroGames.Varnquist.View.Components;

/// <summary>The way out of the creation of a character, for those who have played before.</summary>
public sealed class AccountStatusCharacterCreation : Component
{
    const float DisabledAlpha = 0.5f;

    [Bound] KestroText? label;
    [Bound] KestroButton button = null!;
    [Bound] CenterIconText action = null!;

    public KestroButton Button => button;

    /// <summary>Characters wait on this device or in the account: the selection is the way back to them.</summary>
    static bool HasCharacters => SsoManager.CurrentVQAccount.IsLoggedIn || PlayerPrefHandling.HasStoredPlayers();

    public void SetAccountSate()
    {
        var account = SsoManager.CurrentVQAccount;
        if (label != null)
            label.Text = account.IsLoggedIn
                ? LocaProvider.Localize("logged_in_as", RichText.Escape(account.AccountName).Colorize(ColorProvider.FontColors.Default))
                : LocaProvider.Localize("vqa_login");
        action.Icon.Sprite = HasCharacters ? IconProvider.CharacterSelectionIcon : IconProvider.Login;
        button.Text!.TextID = HasCharacters ? "vqa_back_character_selection" : "nav_login";
    }

    public void OnButtonClicked()
    {
        if (HasCharacters) new OpenPlayerSelectAction(userTriggered: true).Execute();
        else AccountStatusBar.OpenLogin(openedFromCharacterSelection: true);
    }

    public void SetButtonInteractable(bool isInteractable)
    {
        button.Interactable = isInteractable;
        action.SetIconColor(Color.White.WithAlpha(isInteractable ? 1 : DisabledAlpha));
    }
}

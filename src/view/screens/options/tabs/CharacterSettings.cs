/*
 * Shows the character in play, its ties to an account, its shop code and the preferences the
 * server keeps. ShowModel draws all of it, and OnUserSettingsChanged redraws just the server's
 * part from GameModel.UserSettings. Changes take three ways: server preferences go out through
 * Send, which redraws them when the request ends, auto login is stored through the account, and
 * hiding the shop code is saved locally. Changes of password and mail are handed to
 * ChangeAccountCommand.
 */
using static KestroGames.Varnquist.Network.Requests.UserSettingsUpdateRequest;

namespace KestroGames.Varnquist.View.Components;

/// <summary>Who is in play, how he logs in, and what the server keeps about him. Those switches are sent the moment they change.</summary>
public sealed class CharacterSettings : ASettingsTab
{
    const string FirstLevelWithQuests = "2";

    [Bound] KestroText statusText = null!;
    [Bound] InputField shopCodeField = null!;
    [Bound] KestroToggle hideShopCodeToggle = null!;
    [Bound] KestroToggle autoLoginToggle = null!;
    [Bound] KestroButton changePasswordButton = null!;
    [Bound] KestroButton changeEmailButton = null!;
    [Bound] KestroToggle groupInviteToggle = null!;
    [Bound] KestroToggle oldQuestsToggle = null!;
    [Bound] KestroToggle fightReportsToggle = null!;
    [Bound] KestroButton flagButton = null!;
    [Bound] Image flagImage = null!;
    [Bound] FlagPicker flagPicker = null!;

    public override SettingsTab TabType => SettingsTab.Character;

    Server Server => GameModel.Server;
    static VQAccount Account => SsoManager.CurrentVQAccount;

    public override void UpdateLabels()
    {
        ShowStatus();
        ShowAutoLogin();
    }

    /// <summary>
    /// The switches are set silently, because a handler run from here would send the server's own
    /// value back to it.
    /// </summary>
    public override void OnUserSettingsChanged()
    {
        var kept = GameModel.UserSettings;
        groupInviteToggle.SetIsOnSilently(kept.GroupInvite);
        oldQuestsToggle.SetIsOnSilently(kept.UseOldQuests);
        fightReportsToggle.SetIsOnSilently(kept.GuildFightReports);
        flagImage.Sprite = FlagPicker.SpriteOf(kept.Flag);
    }

    public void OnHideShopCodeChanged()
    {
        OnSettingChanged();
        MaskShopCode();
    }

    public void OnCopyShopCodeClicked() => Copying.ToClipboard(Server.VQHomeID);

    public void OnChangePasswordClicked() => OpenChange(ChangeAccountMode.ChangePasswordCharacter);

    public void OnChangeEmailClicked() => OpenChange(ChangeAccountMode.ChangeMailCharacter);

    public void OnAutoLoginChanged(bool isOn)
    {
        // Switching on passes this character's account ID. Switching off passes an empty string,
        // and so does switching on while no character data or ID is at hand. ShowAutoLogin then
        // reads the account again, so the switch follows what was stored and not the click.
        Account.SaveCharacterAutoLogin(isOn ? ACharacterPlayerPrefHandling.CurrentCharacterData?.VQAccountCharacterID ?? "" : "");
        ShowAutoLogin();
        Adjusted?.Invoke();
    }

    /// <summary>
    /// The setting says the opposite of the switch, so the value is turned round: on sends "0" for
    /// NoGroupInvite, off sends "1".
    /// </summary>
    public void OnGroupInviteChanged(bool isOn) => Send(groupInviteToggle, UserSettingsID.NoGroupInvite, isOn ? "0" : "1");

    public void OnOldQuestsChanged(bool isOn) => Send(oldQuestsToggle, UserSettingsID.UseOldQuests, isOn ? "b" : UserSettings.AbTestA);

    public void OnGroupFightReportsChanged(bool isOn) => Send(fightReportsToggle, UserSettingsID.GuildFightReports, isOn ? "1" : "0");

    public void OnFlagSelectionClicked() => flagPicker.Open(GameModel.UserSettings.Flag);

    public void OnConfirmSelectedFlag()
    {
        // Closing only hides the picker and leaves the marks on its tiles, so Selected still gives
        // the choice below.
        flagPicker.Close();
        flagImage.Sprite = FlagPicker.SpriteOf(flagPicker.Selected);
        SaveChanges();
        Send(flagButton, UserSettingsID.Flag, flagPicker.Selected);
    }

    public void OnVacationClicked() => new OpenVacationModeAction(VacationModeScreenMode.Default).Execute();

    protected override void ShowModel()
    {
        // A picker left open from an earlier visit would otherwise still lie over the tab.
        flagPicker.Close();
        ShowStatus();
        ShowShopCode();
        ShowAutoLogin();
        ShowLoginButtons();
        ShowQuestRule();
        // Without a guild or an own member in it the rank is null, which matches neither pattern,
        // so the row is hidden as it is for lower ranks.
        SettingRow.Show(fightReportsToggle, GameModel.Guilds.Own?.OwnMember?.Rank is GuildRankType.Leader or GuildRankType.Officier);
        OnUserSettingsChanged();
    }

    protected override void SaveToSettings()
    {
        Settings.HideShopID = hideShopCodeToggle.IsOn;
        Settings.SaveCharacterSettings();
    }

    /// <summary>However the request ends, the switches show what the server is known to keep.</summary>
    void Send(Selectable control, UserSettingsID setting, string value)
    {
        Adjusted?.Invoke();
        control.Send(new UserSettingsUpdateRequest(setting, value), _ => OnUserSettingsChanged());
    }

    void OpenChange(ChangeAccountMode mode) =>
        new ChangeAccountCommand(new() { Mode = mode, Server = Server.CurrentServerDomain, PlayerName = GameModel.Players.Own.Name }).Execute();

    /// <summary>
    /// Missing character data counts as saved, and a character connected to an account is never
    /// unsaved, whatever its data says. The warning in the status and the login buttons both depend
    /// on this.
    /// </summary>
    bool IsUnsaved => !Server.VQAccountConnected && ACharacterPlayerPrefHandling.CurrentCharacterData is { Unsaved: true };

    void ShowStatus()
    {
        // Names go into rich text, where unescaped characters in them could be read as tags.
        string character = $"{RichText.Escape(GameModel.Players.Own.Name)} ({AccountTexts.World(Server.CurrentServerDomain)})";
        string tie = Server.VQAccountConnected
            ? LocaProvider.Localize("character_connected_to_vqa", RichText.Escape(Account.AccountName).Bold())
            : LocaProvider.Localize("character_not_connected_to_vqa");
        string warning = IsUnsaved ? " " + LocaProvider.Localize("character_not_connected_to_vqa_hint").MakeRed() : "";
        statusText.Text = $"{LocaProvider.Localize("current_character", character.Bold())}<br>{tie}{warning}";
    }

    void ShowShopCode()
    {
        bool hasCode = Server.VQHomeID != "" && !BetaHelper.IsBeta;
        SettingRow.Show(shopCodeField, hasCode);
        SettingRow.Show(hideShopCodeToggle, hasCode);
        shopCodeField.SetSilently(Server.VQHomeID);
        hideShopCodeToggle.SetIsOnSilently(Settings.HideShopID);
        // The switch was set silently, so its handler has not run and the mask must be applied by
        // hand.
        MaskShopCode();
    }

    void MaskShopCode() => shopCodeField.ContentType = hideShopCodeToggle.IsOn ? ContentType.Password : ContentType.Standard;

    void ShowAutoLogin()
    {
        SettingRow.Show(autoLoginToggle, Server.VQAccountConnected);
        var hint = SettingRow.Of(autoLoginToggle).Hint;
        var chosen = Account.Characters.AutoLoginCharacter;
        string domain = chosen == null ? "" : Config.GetWorldDomain(chosen.server_id);
        // Name and world must both match. If the chosen character has the same name but lives on
        // another world, the switch stays off here and the hint names that other world.
        autoLoginToggle.SetIsOnSilently(chosen?.name == GameModel.Players.Own.Name && domain == Server.CurrentServerDomain);
        hint.Values = chosen == null ? null : [[RichText.Escape(chosen.name), AccountTexts.World(domain)]];
        hint.TextID = chosen == null ? "autologin_hint" : "autologin_selection";
    }

    /// <summary>For characters with a password of their own.</summary>
    void ShowLoginButtons()
    {
        bool isMailValid = Server.EmailValid == EmailValidationState.Validated;
        // An account connection or an unsaved character rules out both buttons. Otherwise a
        // validated mail shows both. Without one, SSOValidated decides: NotValidated and
        // ConnectedNoMail show neither, Validated shows both, and any other state shows only the
        // mail button.
        bool mayChangeMail = !Server.VQAccountConnected && !IsUnsaved
            && (isMailValid || Server.SSOValidated is not (ValidationState.NotValidated or ValidationState.ConnectedNoMail));
        SettingRow.Show(changeEmailButton, mayChangeMail);
        SettingRow.Show(changePasswordButton, mayChangeMail && (isMailValid || Server.SSOValidated == ValidationState.Validated));
    }

    /// <summary>Why the switch is locked stands in its row, where fingers find it too.</summary>
    void ShowQuestRule()
    {
        // This comes before the hint because PostProcess reads Interactable when it runs, and so
        // turns the text red just when the switch is locked.
        SettingRow.SetUsable(oldQuestsToggle, Restrictions.CanSwitchToOldQuests(GameModel));
        var hint = SettingRow.Of(oldQuestsToggle).Hint;
        hint.Values = [[FirstLevelWithQuests]];
        hint.PostProcess = text => oldQuestsToggle.Interactable ? text : text.MakeRed();
        // The level is asked first, so a character held back by both reasons reads the one about
        // the level.
        hint.TextID = Restrictions.SwitchToOldQuestsForbiddenDueToLevel(GameModel) ? "expedition_switch_info_level"
            : Restrictions.SwitchToOldQuestsForbiddenAluSpent(GameModel) ? "expedition_switch_info"
            : "setting_old_quests_hint";
    }
}

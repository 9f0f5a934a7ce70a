/*
 * Shows the current account of SsoManager and turns clicks into actions and commands. Refresh does
 * the drawing: it switches between the signed-in and signed-out parts and, when signed in, lets
 * ShowMethod sort one icon per sign-in method into the linked or the available row. ShowModel adds
 * a check by the service, and both of its callbacks lead back to Refresh. The status bar, the
 * streaming link and a returning focus go through the inherited UpdateTab instead.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The signed-in account: its mail, its ways in, its link to the streaming service. It stores nothing itself.</summary>
public sealed class AccountSettings : ASettingsTab
{
    [Bound] AccountStatusBar accountStatus = null!;
    [Bound] SceneObject signedOut = null!;
    [Bound] SceneObject signedIn = null!;
    [Bound] AccountMailBox mailBox = null!;
    [Bound] StreamingLink streamingLink = null!;
    [Bound] RectTransform linkedRow = null!;
    [Bound] RectTransform availableRow = null!;
    [Bound] SSOSettingsIcon iconTemplate = null!;

    readonly List<SSOSettingsIcon> ssoIcons = [];

    public override SettingsTab TabType => SettingsTab.Account;

    static VQAccount Account => SsoManager.CurrentVQAccount;

    public override void UpdateLabels() => Refresh();

    public void OnDeleteAccountClicked() =>
        new OpenDialogAction<NullScreenProperties>(ScreenType.VQAccountDelete, NullScreenProperties.Properties, PopupType.Automatic).Execute();

    protected override void Build() => streamingLink.Confirmed = UpdateTab;

    /// <summary>What is known shows at once. The service is asked only while somebody looks: a failed check signs the player out.</summary>
    protected override void ShowModel()
    {
        Refresh();
        // Without a secret no check is sent, and the tab keeps what the first Refresh drew.
        if (Object.Active && Account.Credentials.Secret != "") new VQAccountCheckStatusAction(fullAccountCheck: true, Refresh, Refresh).Execute();
    }

    /// <summary>The player may have confirmed something in the browser.</summary>
    protected override void OnFocus(bool focused)
    {
        if (focused && Object.ActiveInHierarchy) UpdateTab();
    }

    void Refresh()
    {
        // The check answers later, when the tab may already be gone and its bound objects with it.
        if (Destroyed) return;
        accountStatus.SetAccountSate(UpdateTab);
        signedIn.Active = Account.IsLoggedIn;
        signedOut.Active = !Account.IsLoggedIn;
        if (!Account.IsLoggedIn) return;
        streamingLink.Show();
        mailBox.Show();
        foreach (var (index, method) in SsoManager.Methods.Index())
        {
            // Icons are made once and reused by position: three methods add icons 0, 1 and 2 on
            // the first pass, and later passes only set them up again.
            if (index == ssoIcons.Count) ssoIcons.Add(Templates.Instantiate(iconTemplate, availableRow));
            ShowMethod(ssoIcons[index], method.MethodType);
        }
        // This must follow the loop, because ShowMethod decides the parent of each icon. A row
        // that no icon has as its parent is hidden together with its label.
        foreach (var row in (RectTransform[])[linkedRow, availableRow])
            row.Object.GetAbove<SettingRow>()!.Object.Active = ssoIcons.Exists(icon => icon.Rect.Parent == row);
    }

    /// <summary>A way in can be taken away only while a confirmed address remains to sign in with.</summary>
    void ShowMethod(SSOSettingsIcon icon, SsoAuthenticationMethods method)
    {
        bool isUsed = Account.UsedMethods.Contains(method);
        bool mayClick = !isUsed || Account.MailStatus is VQAccountMailStatus.ValidatedMail or VQAccountMailStatus.NotValidatedNewMail;
        string name = LocaProvider.Localize(VQAccountLocaHelper.MethodName(method));
        string toolTip = mayClick ? LocaProvider.Localize(isUsed ? "vqa_remove_sso_title" : "vqa_add_sso_title", name) : "";
        var mode = isUsed ? ChangeAccountMode.RemoveSSOAccount : ChangeAccountMode.AddSSOAccount;
        icon.Rect.SetParent(isUsed ? linkedRow : availableRow, keepWorldPosition: false);
        icon.Setup(SSOIcons.GetSprite(method), method, toolTip);
        icon.InteractionIcon.Sprite = isUsed ? IconProvider.DeleteIconGold : IconProvider.PlusIcon;
        icon.Button.Interactable = mayClick;
        // The icon is reused at each refresh. Without this, one click would run a command for
        // every earlier refresh, some with an outdated mode.
        icon.Button.Click.RemoveAllListeners();
        icon.Button.Click.AddListener(() => new ChangeAccountCommand(new() { Mode = mode, Method = method }).Execute());
        icon.Object.Active = true;
    }
}

/*
 * Chains the steps of RegistryPlay into one example state per method. Enter is there where a
 * logged-in hero is needed, SignIn where an account is. The world is fresh for each shown state,
 * so an account exists only if the chain itself has made one. The last step decides what is seen,
 * and States ignores what a method returns.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The forms on the registrar's counter, and the dialogs around them.</summary>
static class RegistryStates
{
    [State("VQAccountInfo", "guest")]
    static void Info(PlayedClient client) => client.Enter().Follow("vqainfo");

    /// <summary>
    /// Nobody has registered this account name, so the sign-in fails by its name as well as by its
    /// password.
    /// </summary>
    [State("VQAccountLogin", "refused")]
    static void Refused(PlayedClient client) => client.Enter().Follow("vqalogin").FillSignIn("nonsense").Submit();

    [State("VQAccountLogin", "browser")]
    static void Browser(PlayedClient client) => client.Follow("vqalogin").Choose(SsoAuthenticationMethods.Google);

    /// <summary>
    /// The password is neither repeated nor submitted: what is shown comes from filling and leaving
    /// the field.
    /// </summary>
    [State("VQAccountRegistration", "weak")]
    static void Weak(PlayedClient client) => client.Enter().Follow("vqaregistration").Fill("accountNameInput", RegistryPlay.AccountName)
        .Fill("mailInput", RegistryPlay.Mail).Fill("mailRepeatInput", RegistryPlay.Mail).Fill("passwordInput", "weak");

    /// <summary>
    /// SignIn has registered "Barnaby" with the same mail that FillRegistration enters for
    /// "barnaby_the_late", so the mail is what is taken.
    /// </summary>
    [State("VQAccountRegistration", "taken")]
    static void Taken(PlayedClient client) => client.SignIn().FillRegistration().Submit();

    /// <summary>
    /// Without SignIn before it, the same form meets no account that holds its mail.
    /// </summary>
    [State("VQAccountRegistration", "letter")]
    static void Letter(PlayedClient client) => client.FillRegistration().Submit();

    [State("VQAccountRegistration", "created")]
    static void Created(PlayedClient client) => client.Follow("vqaregistration").Choose(SsoAuthenticationMethods.GooglePlayGames)
        .Fill("accountNameInput", RegistryPlay.AccountName).Submit().Press("practice_allow");

    [State("VQAccountPasswordForgotten", "unknown")]
    static void Forgotten(PlayedClient client) =>
        client.Follow("vqalogin").Follow("vqapasswordrecovery").Fill("mailInput", RegistryPlay.Mail).Press("okButton");

    [State("CharacterImport", "wrong")]
    static void Import(PlayedClient client) => client.OpenImport().Fill("characterNameInput", RegistryPlay.Heirloom).Fill("passwordInput", "nonsense").Submit();

    [State("VQAccountCharacterConnect", "password")]
    static void Connect(PlayedClient client) => client.Enter().SignIn().OpenConnect();

    /// <summary>
    /// The password is the one with which Enter created the hero, not RegistryPlay's. The client is
    /// returned so that Sealed can go on from here.
    /// </summary>
    [State("VQAccountCharacterConnect", "vow")]
    static PlayedClient Vow(PlayedClient client) =>
        client.Enter().SignIn().OpenConnect().Fill("passwordInput", PlayedClient.Password).Press("addButton");

    /// <summary>
    /// Vow has pressed addButton once; the second press comes after the toggle is set.
    /// </summary>
    [State("VQAccountCharacterConnect", "sealed")]
    static void Sealed(PlayedClient client) => Vow(client).Press("confirmationToggle").Press("addButton");

    /// <summary>
    /// The two mails agree, so the wrong password is what is left to refuse.
    /// </summary>
    [State("ChangeAccount", "mail")]
    static void ChangeMail(PlayedClient client) => client.Enter().SignIn().OpenChange(ChangeAccountMode.ChangeMailAccount)
        .Fill("mailInput", "new@example.com").Fill("mailRepeatInput", "new@example.com").Fill("passwordInput", "nonsense").Submit();

    [State("ChangeAccount", "browser")]
    static void AddMethod(PlayedClient client) => client.Enter().SignIn().OpenChange(ChangeAccountMode.AddSSOAccount, SsoAuthenticationMethods.Google);

    [State("VQAccountDelete", "proof")]
    static void Delete(PlayedClient client) => client.Enter().SignIn().OpenDeletion().Press("deleteAccountCheckbox");
}

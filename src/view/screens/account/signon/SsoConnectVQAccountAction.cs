namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Creates an account whose way in is a sign-on method. The caller takes the loading cover away.</summary>
public sealed class SsoConnectVQAccountAction(ASsoMethod method, string accountName, Action onSuccessAction, VQAccountLoginAction.FailureAction onErrorAction)
    : ASsoAccountAction(method)
{
    protected override void Send(Action onSuccess, Action onFailure) =>
        VQAccountRequest.SignUpWithSSO(accountName, Method, LocaProvider.CurrentLanguage ?? "", onSuccess, onFailure);

    protected override void OnSuccess() => onSuccessAction();
    protected override void OnLoginFailure() => onErrorAction(Method.LocaKey, "connection_error", SsoManager.CancelledTextID(Method));
    protected override void OnRefused() => onErrorAction(Method.LocaKey, "", "");
}

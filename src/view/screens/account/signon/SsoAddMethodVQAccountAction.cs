namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Gives the signed-in account another way in. The caller takes the loading cover away.</summary>
public sealed class SsoAddMethodVQAccountAction(ASsoMethod method, Action onSuccessAction, Action onErrorAction) : ASsoAccountAction(method)
{
    protected override void Send(Action onSuccess, Action onFailure) => VQAccountRequest.AddSSO(Method, onSuccess, onFailure);
    protected override void OnSuccess() => onSuccessAction();
    protected override void OnLoginFailure() => onErrorAction();
    protected override void OnRefused() => onErrorAction();
}

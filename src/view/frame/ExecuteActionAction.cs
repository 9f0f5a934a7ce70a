namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Any code, where a command is wanted.</summary>
public sealed class ExecuteActionAction(Action? action) : AUIAction
{
    protected override void DoExecute() => action?.Invoke();
}

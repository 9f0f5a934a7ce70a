namespace KestroGames.Core.Commands;

/// <summary>Any code, where a command is asked for.</summary>
public sealed class ExecuteActionAction(Action? action) : AUIAction
{
    protected override void DoExecute() => action?.Invoke();
}

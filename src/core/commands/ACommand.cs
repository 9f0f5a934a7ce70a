namespace KestroGames.Core.Commands;

/// <summary>Something a user or the system does: constructed with all its inputs, then started once.</summary>
public abstract class ACommand
{
    public abstract bool CanExecute { get; }

    protected abstract void DoExecute();

    /// <summary>Runs the command; one that cannot run is skipped silently.</summary>
    public void Execute() => TryExecute();

    /// <summary>Runs the command and says whether it ran.</summary>
    public bool TryExecute()
    {
        if (!CanExecute) return false;
        DoExecute();
        return true;
    }
}

/// <summary>A command over a model: it can run while there is one.</summary>
public abstract class ACommand<T> : ACommand where T : class
{
    public abstract T? GameModel { get; }

    public override bool CanExecute => GameModel is not null;
}

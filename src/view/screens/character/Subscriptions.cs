namespace KestroGames.Varnquist.View.Components;

/// <summary>What a view listens to while it shows one thing, to be ended at once when it turns to another.</summary>
sealed class Subscriptions
{
    readonly Stack<Action> undoing = [];

    public void Follow(IModel? part, Action changed)
    {
        part.Register(changed);
        OnEnd(() => part.Unregister(changed));
    }

    public void OnEnd(Action undo) => undoing.Push(undo);

    public void End()
    {
        while (undoing.TryPop(out var undo)) undo();
    }
}

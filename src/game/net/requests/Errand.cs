namespace KestroGames.Varnquist.Network.Requests;

/// <summary>
/// All that a command has begun and its sender waits for: requests to a world or to a service, a sign-in elsewhere, a pause before another try.
/// What is begun when one of them ends belongs to it, too, so that a command of several steps is over only with the last.
/// </summary>
public sealed class Errand
{
    static Errand? current;

    readonly Func<bool> isAwaited;
    int steps;
    Response? answer;
    bool isIgnored;
    Action? ended;

    Errand(Func<bool> isAwaited) => this.isAwaited = isAwaited;

    /// <summary>Runs a command and waits for what it begins.</summary>
    /// <param name="isAwaited">Asked of what follows later: whether the sender still waits for it, or has been left.</param>
    /// <param name="unlock">Called when all has ended, in whatever way.</param>
    /// <param name="ended">Called after that, but not after a logout, with the answer to the command's own request, or null where none came.</param>
    /// <returns>Whether anything is under way; else neither is called.</returns>
    public static bool Run(ACommand command, Func<bool> isAwaited, Action unlock, Action<Response?>? ended)
    {
        var errand = new Errand(isAwaited);
        errand.Do(command.Execute);
        errand.ended = () =>
        {
            unlock();
            if (!errand.isIgnored) ended?.Invoke(errand.answer);
        };
        return errand.steps > 0;
    }

    /// <summary>Reports to the sender, if there is one, that something has begun whose end comes later.</summary>
    public static Step Begin()
    {
        if (current is not { } errand || (errand.ended != null && !errand.isAwaited())) return default;
        errand.steps++;
        return new(errand, errand.ended == null);
    }

    void Do(Action action)
    {
        var outer = current;
        current = this;
        try
        {
            action();
        }
        finally
        {
            current = outer;
        }
    }

    static void Forget() => current = null;

    /// <summary>One thing that has begun. Without a sender it is nobody's.</summary>
    /// <param name="isOwn">The command itself has begun it; it does not follow from another.</param>
    public readonly struct Step(Errand? errand, bool isOwn)
    {
        Errand? Owner => isOwn ? errand : null;

        /// <summary>Each of the two was begun by a command of its own.</summary>
        internal bool IsApartFrom(Step other) => Owner != null && other.Owner != null && Owner != other.Owner;

        /// <summary>Has to be called exactly once.</summary>
        /// <param name="then">Whatever follows from the end.</param>
        /// <param name="isIgnored">Nobody wants the answer any more.</param>
        public void End(Action then, Response? answer = null, bool isIgnored = false)
        {
            if (errand == null)
            {
                then();
                return;
            }
            if (isOwn) errand.answer = answer;
            errand.isIgnored |= isIgnored;
            try
            {
                errand.Do(then);
            }
            finally
            {
                errand.steps--;
                if (errand.steps == 0) errand.ended?.Invoke();
            }
        }
    }
}

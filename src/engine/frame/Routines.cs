namespace KestroGames.Engine;

/// <summary>All running routines, in starting order.</summary>
static class Routines
{
    static readonly List<Routine> running = [];

    public static Routine Start(Component owner, IEnumerable<Wait> steps)
    {
        var routine = new Routine(owner, steps);
        if (!owner.Running)
        {
            routine.Stop();
            return routine;
        }
        routine.Step();
        if (!routine.Ended) running.Add(routine);
        return routine;
    }

    public static void StopAll(Component owner)
    {
        // What a routine does at its end may start others.
        for (int i = running.Count - 1; i >= 0; i--)
            if (running[i].Owner == owner) running[i].Stop();
    }

    /// <summary>One step for every routine that was there when the frame's step began.</summary>
    public static void Step(bool frameEnd)
    {
        int count = running.Count;
        for (int i = 0; i < count; i++)
        {
            var routine = running[i];
            if (routine.Ended || routine.WaitsForFrameEnd != frameEnd) continue;
            bool ready = false;
            Main.Guard(routine.Owner, () => ready = routine.Ready);
            if (ready) routine.Step();
        }
        running.RemoveAll(r => r.Ended);
    }

    public static void Forget() => running.Clear();
}

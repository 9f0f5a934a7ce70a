namespace KestroGames.Engine;

/// <summary>Named states, each a function that builds a sequence. Enabling starts anew.</summary>
public class Animator : Component
{
    sealed record Movement(string Name, Func<Sequence> Build, string? Next);

    readonly List<Movement> states = [];
    readonly Dictionary<string, string> triggers = [];
    Sequence? playing;
    string? awaited;
    float speed = 1;

    public float Speed
    {
        get => speed;
        set
        {
            speed = value;
            if (playing != null) playing.TimeScale = value;
        }
    }

    public string State { get; private set; } = "";

    /// <summary>0 to 1 within the state's sequence; 1 when it has ended.</summary>
    public float NormalizedTime => playing == null ? 0 : (float)playing.Progress;

    /// <summary>Adds a state. <paramref name="next"/> follows when its sequence ends; the first state added is the one to begin with.</summary>
    public Animator Add(string state, Func<Sequence> build, string? next = null)
    {
        states.Add(new(state, build, next));
        if (Running && states.Count == 1) Enter(states[0], 0);
        return this;
    }

    /// <summary>A trigger that leads into a state within the same call.</summary>
    public Animator On(string trigger, string state)
    {
        triggers[trigger] = state;
        return this;
    }

    public void Trigger(string trigger)
    {
        if (triggers.TryGetValue(trigger, out string? state)) Jump(state);
    }

    /// <summary>Enters a state, at a part of its time. While disabled it is the one to begin with at the next enabling.</summary>
    public void Jump(string state, float normalizedTime = 0)
    {
        var found = states.Find(s => s.Name == state);
        if (found == null) Log.Error($"{Object.Path} has no animation \"{state}\"");
        else if (Running) Enter(found, normalizedTime);
        else awaited = state;
    }

    protected internal override void OnEnabled()
    {
        var first = states.Find(s => s.Name == awaited) ?? states.FirstOrDefault();
        awaited = null;
        if (first != null) Enter(first, 0);
    }

    protected internal override void OnDisabled() => playing?.Kill();

    void Enter(Movement state, float part)
    {
        playing?.Kill();
        State = state.Name;
        var sequence = playing = state.Build().SetTarget(this).SetTimeScale(speed);
        sequence.OnComplete(() =>
        {
            if (playing == sequence && state.Next != null) Jump(state.Next);
        });
        sequence.Seek(part);
    }
}

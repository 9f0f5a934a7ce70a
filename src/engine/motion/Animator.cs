namespace KestroGames.Engine;

/// <summary>Named states, each a function that builds a sequence. Enabling starts anew.</summary>
public class Animator : Component
{
    public float Speed { get; set; } = 1;
    public string State { get; private set; } = "";
    /// <summary>0 to 1 within the state's sequence; the whole part counts its loops.</summary>
    public float NormalizedTime { get; private set; }

    /// <summary>Adds a state. <paramref name="next"/> follows when its sequence ends; the first state added is the one to begin with.</summary>
    public Animator Add(string state, Func<Sequence> build, string? next = null) => this;

    /// <summary>A trigger that leads into a state within the same call.</summary>
    public Animator On(string trigger, string state) => this;
    /// <summary>A number that chooses the state.</summary>
    public Animator On(string number, int value, string state) => this;

    public void Trigger(string trigger) { }
    public void SetInteger(string number, int value) { }
    public void Jump(string state, float normalizedTime = 0) { }
}

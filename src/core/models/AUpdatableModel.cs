namespace KestroGames.Core.Models;

/// <summary>A model part that ticks about once a second.</summary>
public abstract class AUpdatableModel<T> : AModel<T> where T : class
{
    float passedTime;

    protected AUpdatableModel(T? model) : base(model) { }

    public virtual float UpdateInterval => 1;

    /// <summary>Called by the owner. The time beyond the interval is dropped, not carried over.</summary>
    public void Update()
    {
        passedTime += Time.Delta;
        if (passedTime <= UpdateInterval) return;
        DoUpdate();
        passedTime = 0;
    }

    public abstract void DoUpdate();
}

namespace KestroGames.Varnquist.View.Components;

/// <summary>Lays out the controls for one kind of answer and keeps every change in the account at once.</summary>
public abstract class SurveyAnswerPresenter : Component
{
    /// <summary>Where the answers are kept; set before <see cref="Setup"/>.</summary>
    public Surveys Surveys { get; set; } = null!;

    protected SurveySection Section { get; set; } = null!;

    /// <summary>By the player; restoring former answers does not count.</summary>
    public event Action? OnAnswerChanged;

    public abstract bool HasAnswer { get; }

    /// <param name="position">Where the controls begin.</param>
    /// <returns>Their height.</returns>
    public abstract float Setup(SurveySection surveySection, float position);

    public abstract string GetUsageBaseDescription(SurveySection surveySection);

    protected void TriggerOnAnswerChanged() => OnAnswerChanged?.Invoke();
}

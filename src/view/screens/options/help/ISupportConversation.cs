namespace KestroGames.Varnquist.View.Screens;

/// <summary>What the player and the support have written to each other.</summary>
public interface ISupportConversation : IScreenProperties
{
    /// <summary>The oldest first. A question is the player's own words, its answer a text ID.</summary>
    IReadOnlyList<(string Question, string AnswerTextID)> Exchanges { get; }

    void Ask(string question);

    /// <summary>Hands the conversation over to another device.</summary>
    void ContinueElsewhere();
}

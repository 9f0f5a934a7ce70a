namespace KestroGames.Core.Tools;

/// <summary>What a build with an analytics service hands over to <see cref="VQAnalytics"/>.</summary>
public interface IAnalyticsService
{
    /// <summary>It may also report how fast the game runs. Sessions are begun and ended by the game.</summary>
    void Start(string build);

    void DesignEvent(string name, float? value);
    void ErrorEvent(AnalyticsSeverity severity, string message);
    void ProgressionEvent(ProgressionStatus status, string level1, string level2, string level3, int value);

    /// <param name="number">From 1 to 3.</param>
    void SetCustomDimension(int number, string value);

    void SetCustomId(string userId);
    void StartSession();
    void EndSession();
}

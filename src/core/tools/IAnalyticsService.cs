namespace KestroGames.Core.Tools;

/// <summary>What a build with an analytics service hands over to <see cref="VQAnalytics"/>.</summary>
public interface IAnalyticsService
{
    void Start();
    void Send(string kind, string text, double? value = null);
}

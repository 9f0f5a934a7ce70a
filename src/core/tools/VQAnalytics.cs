namespace KestroGames.Core.Tools;

/// <summary>The one gate to the analytics service.</summary>
public static class VQAnalytics
{
    public static void NewDesignEvent(string name, float value, TrackingFrequencyType frequency = TrackingFrequencyType.Always) { }
    public static void NewDesignEvent(string name, TrackingFrequencyType frequency = TrackingFrequencyType.Always) { }
    public static void NewWarningEvent(string text1, string text2) { }
    public static void NewErrorEvent(string text1, string text2) { }

    public static void OnRestart() { }
}

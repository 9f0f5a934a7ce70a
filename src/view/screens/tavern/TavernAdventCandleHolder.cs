namespace KestroGames.Varnquist.View.Components;

/// <summary>Four candles on the tavern's counter, one more lit each Sunday before Christmas.</summary>
[LiesIn("tavern/events/advent", "TavernScreenCandleHolderAdvent", Kind = typeof(SceneObject))]
public sealed class TavernAdventCandleHolder : Component
{
    const int Sundays = 4, FirstMonth = 11, LastDay = 26;

    [Bound] List<SceneObject> candles = null!;

    /// <summary>How many of those Sundays have begun; 0 outside the season.</summary>
    public static int Advent
    {
        get
        {
            var now = KestroDateTime.Now;
            if (now.Month < FirstMonth || now is { Month: 12, Day: > LastDay }) return 0;
            var fourth = new DateTime(now.Year, 12, 24);
            fourth = fourth.AddDays(-(int)fourth.DayOfWeek);
            return Enumerable.Range(0, Sundays).Count(weeks => now >= fourth.AddDays(-7 * weeks));
        }
    }

    public void SetAdvent(int advent)
    {
        for (int i = 0; i < candles.Count; i++) candles[i].Active = i < advent;
    }
}

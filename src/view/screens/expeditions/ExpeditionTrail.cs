/*
 * Marks each milestone as passed, reached or ahead of the given crossroad. The three sprites must
 * be set before Show, which assigns them. The crossroad screen compares CrossroadNumber with the
 * model to learn whether its display is out of date.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The milestones above a crossroad: how far the expedition has come.</summary>
public sealed class ExpeditionTrail : Component
{
    const double PunchSeconds = 0.3;

    [Bound] List<Image> milestones = [];
    [Bound] List<KestroText> numbers = [];
    [Bound] LocaText progressCounterText = null!;

    public Sprite? PassedSprite { get; set; }
    public Sprite? HereSprite { get; set; }
    public Sprite? AheadSprite { get; set; }

    public int CrossroadNumber { get; private set; }

    public void Show(int crossroadNumber)
    {
        CrossroadNumber = crossroadNumber;
        progressCounterText.SetValues(crossroadNumber.ToNumberString().MakeYellow(), Expeditions.MaxCrossroadNumber.ToNumberString());
        foreach (var (index, milestone) in milestones.Index())
        {
            // At crossroad 3 the milestones give -2, -1, 0, 1 and so on: two passed without a
            // number, the third here, the rest ahead.
            int ahead = index + 1 - crossroadNumber;
            milestone.Sprite = ahead switch { < 0 => PassedSprite, 0 => HereSprite, _ => AheadSprite };
            numbers[index].Text = ahead < 0 ? "" : (index + 1).ToNumberString();
            // Ends a punch still running, so that a new one does not start from a swollen size.
            Tween.CompleteAll(milestone.Rect);
            if (ahead == 0) milestone.Rect.PunchScale(new(0.3f), PunchSeconds, vibrato: 5);
        }
    }
}

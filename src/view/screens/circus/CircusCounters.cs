namespace KestroGames.Varnquist.View.Components;

/// <summary>The day's points and both kinds of tickets, above the ring.</summary>
public sealed class CircusCounters : Component
{
    const double SecondsPerPoint = 0.1, ShortestCount = 0.5, LongestCount = 1.5;

    [Bound] KestroText pointsAmountText = null!;
    [Bound] KestroText ticketsAmountText = null!;
    [Bound] KestroText superTicketsAmountText = null!;
    [Bound] LocaText freeTicketTimerText = null!;

    /// <summary>What is shown, and where the next count begins.</summary>
    int previousPoints;

    static Circus Circus => GameModelManager.CurrentGameModel.Circus;

    public void Show(bool countUp)
    {
        ticketsAmountText.Text = $"{Circus.Tickets}/{Circus.MaxTicketAmount}";
        superTicketsAmountText.Text = $"{Circus.SuperTickets}/{Circus.MaxTicketAmount}";
        ShowTimer();
        Tween.KillAll(this);
        int points = Circus.RankingPointsDaily;
        ShowPoints(countUp ? Math.Min(previousPoints, points) : points);
        if (previousPoints == points) return;
        double seconds = Math.Clamp((points - previousPoints) * SecondsPerPoint, ShortestCount, LongestCount);
        Tween.Int(() => previousPoints, ShowPoints, points, seconds).SetEase(Ease.Linear).SetTarget(this);
    }

    protected override void OnUpdate()
    {
        ShowTimer();
        if (freeTicketTimerText.Object.Active && (long)Circus.SecondsLeftFreeTicket < 0) PollingSystem.Poll(force: false);
    }

    protected override void OnDisabled() => Tween.KillAll(this);

    void ShowPoints(int points) => pointsAmountText.Text = (previousPoints = points).ToNumberString();

    void ShowTimer()
    {
        freeTicketTimerText.Object.Active = Circus.Tickets < Circus.MaxTicketAmount;
        freeTicketTimerText.SetValues(Circus.TicketGeneratedAmount.ToNumberString(), CircusHelper.Countdown(Circus.SecondsLeftFreeTicket).MakeYellow());
    }
}

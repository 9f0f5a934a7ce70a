/*
 * Shows points and tickets when Show is called, and keeps the free-ticket countdown running by
 * itself in OnUpdate. The timer is visible only below the ticket limit, and that visibility also
 * decides whether a poll may go out.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The day's points and both kinds of tickets, above the ring.</summary>
public sealed class CircusCounters : Component
{
    [Bound] CountUpText points = null!;
    [Bound] KestroText ticketsAmountText = null!;
    [Bound] KestroText superTicketsAmountText = null!;
    [Bound] LocaText freeTicketTimerText = null!;

    static Circus Circus => GameModelManager.CurrentGameModel.Circus;

    public void Show(bool countUp)
    {
        ticketsAmountText.Text = $"{Circus.Tickets}/{Circus.MaxTicketAmount}";
        superTicketsAmountText.Text = $"{Circus.SuperTickets}/{Circus.MaxTicketAmount}";
        ShowTimer();
        points.Show(Circus.RankingPointsDaily, countUp);
    }

    protected override void OnUpdate()
    {
        ShowTimer();
        // Asks the server for the ticket that is due. The cast drops fractions, so -0.4 still
        // counts as 0 and polling begins at -1.
        if (freeTicketTimerText.Object.Active && (long)Circus.SecondsLeftFreeTicket < 0) PollingSystem.Poll(force: false);
    }

    void ShowTimer()
    {
        freeTicketTimerText.Object.Active = Circus.Tickets < Circus.MaxTicketAmount;
        freeTicketTimerText.SetValues(Circus.TicketGeneratedAmount.ToNumberString(),
            TimeLocaHelper.LocalizeCountdown(Circus.SecondsLeftFreeTicket).MakeYellow());
    }
}

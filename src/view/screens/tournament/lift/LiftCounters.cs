namespace KestroGames.Varnquist.View.Components;

/// <summary>The tickets and the points, in the corners of the cabin.</summary>
public sealed class LiftCounters : Component
{
    [Bound] CountUpText pointsAmountText = null!;
    [Bound] KestroText ticketsAmountText = null!;
    [Bound] LocaText freeTicketTimerText = null!;

    static GuildTournament Tournament => GameModelManager.CurrentGameModel.GuildTournament;

    public void Show(bool countUp)
    {
        bool isFull = Tournament.Tickets >= GuildTournament.MaxTicketAmount;
        string tickets = Tournament.Tickets.ToNumberString();
        ticketsAmountText.Text = $"{(isFull ? VQRichTextHelper.ToSize(tickets, 105).MakeYellow() : tickets)}/{GuildTournament.MaxTicketAmount}";
        freeTicketTimerText.Object.Active = !isFull;
        pointsAmountText.Show((int)Tournament.Points, countUp);
    }

    protected override void OnLateUpdate()
    {
        if (!freeTicketTimerText.Object.Active) return;
        freeTicketTimerText.SetValues(GuildTournament.TicketGeneratedAmount.ToNumberString(), LiftHelper.PolledCountdown(Tournament.SecondsLeftFreeTicket));
    }
}

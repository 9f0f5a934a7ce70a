using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Goes on expeditions, with hourglasses if he has plenty, and drinks beer for the mushrooms that the next mount does not need.</summary>
sealed class TavernHabit(DailyPlayer player) : Habit(player)
{
    const int SavedMushrooms = 40, SavedHourglasses = 100, LastHour = 18;

    /// <summary>The one that a task asks for, else the long one.</summary>
    ExpeditionOffer Chosen => Me.Expeditions.Offers.FirstOrDefault(offer => offer.Places.Any(Me.Tasks.SendsTo)) ?? Me.Expeditions.Offers[^1];

    /// <summary>False when he has had enough for today.</summary>
    public bool SetsOut()
    {
        var tavern = Me.Tavern;
        bool hasTime = Now % Balance.Day < LastHour * Balance.Hour;
        bool affordsBeer = Purse.Mushrooms > SavedMushrooms || Me.Celebrates(SpecialSubEvent.FreeBeer);
        if (tavern.Thirst == 0 && tavern.Beers < tavern.BeersADay && affordsBeer && hasTime) Send<PlayerBeerBuy>();
        if (tavern.Thirst < Chosen.Thirst(Me) || !hasTime) return false;
        Visit();
        return true;
    }

    public override void Visit()
    {
        Send<ExpeditionStart>(1 + Array.IndexOf(Me.Expeditions.Offers, Chosen));
        while (Me.Expeditions.Current is { } expedition)
        {
            if (expedition.State == ExpeditionState.Waiting && Purse.Hourglasses >= SavedHourglasses)
            {
                Send<ExpeditionTimeSkip>(SkipFlag.HourGlass);
                continue;
            }
            if (expedition.State == ExpeditionState.Waiting) Player.Wait(Me.Character.ActionEnd - Now);
            int choice = expedition.State == ExpeditionState.Crossroad ? Array.IndexOf(expedition.Ways, expedition.Ways.MaxBy(Story.PointsOf)) : 0;
            Send<ExpeditionProceed>(1 + choice);
        }
        Player.Wait(Balance.Minute);
    }
}

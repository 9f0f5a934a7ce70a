/*
 * Starts a holiday for a hero who is not busy, and sets its longest possible end by the mushrooms
 * left.
 */
namespace KestroGames.PracticeWorld;

sealed class VacationStart : Command
{
    public override void Run(Call call)
    {
        var own = call.Me.Vacation;
        call.Refuse(!call.Me.Character.IsFree, "too busy for a holiday");
        call.Refuse(own.Mushrooms < Vacation.Price, "need more coins");
        own.Mushrooms -= Vacation.Price;
        own.Began = call.Now;
        // The price covers the first day and the rest buys more: of 170 mushrooms 100 remain, so 1
        // + 100 / 50 gives 3 days. Vacation.End takes the daily price later.
        own.Until = call.Now + (1 + own.Mushrooms / Vacation.PricePerDay) * Balance.Day;
    }
}

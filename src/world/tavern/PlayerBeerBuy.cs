/*
 * Sells a beer, which raises the thirst and counts towards the day's limit and the drinking task.
 * On a free beer day the mushroom is neither asked for nor taken.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerBeerBuy : Command
{
    public override void Run(Call call)
    {
        var tavern = call.Me.Tavern;
        call.Refuse(!call.Me.Character.IsFree || tavern.Beers >= tavern.BeersADay || tavern.Thirst > Tavern.DrinkableThirst);
        if (!call.Me.Celebrates(SpecialSubEvent.FreeBeer))
        {
            call.Refuse(call.Me.Purse.Mushrooms < 1, "cannot afford beer");
            call.Pay(mushrooms: 1);
        }
        tavern.Beers++;
        tavern.Thirst += Tavern.BeerThirst;
        call.Me.Report(TaskType.DrinkBeerNormal);
    }
}

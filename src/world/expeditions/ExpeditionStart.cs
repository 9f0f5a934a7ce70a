/*
 * Sets out on the chosen offer once the hero is free and can pay its thirst.
 */
namespace KestroGames.PracticeWorld;

sealed class ExpeditionStart : Command
{
    public override void Run(Call call)
    {
        var me = call.Me;
        var offer = me.Expeditions.Offers[call.Index(0, me.Expeditions.Offers.Length)];
        // Taken once, before paying, because the price depends on the thirst that is left.
        int thirst = offer.Thirst(me);
        call.Refuse(!me.Character.IsFree || !me.Settings.PrefersExpeditions || me.Tavern.Thirst < thirst);
        me.Tavern.Thirst -= thirst;
        me.Expeditions.SetOut(offer, thirst);
        me.Report(TaskType.UseThirstNormal, thirst);
    }
}

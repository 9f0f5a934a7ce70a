/*
 * Cuts short the rest of a waiting expedition, for hourglasses or for free, and lets
 * Expeditions.EndRest lead on to the second half or home.
 */
using Rules = KestroGames.Varnquist.Models.Expeditions;

namespace KestroGames.PracticeWorld;

sealed class ExpeditionTimeSkip : Command
{
    public override void Run(Call call)
    {
        var me = call.Me;
        var skip = call.Enum<SkipFlag>(0);
        var expedition = call.Me.Expeditions.Current;
        call.Refuse(expedition is not { State: ExpeditionState.Waiting });
        long left = me.Character.ActionEnd - call.Now;
        // When the rest is already over, nothing is paid or reported, whatever the flag.
        if (left > 0)
        {
            if (skip == SkipFlag.HourGlass) me.Purse.Pay(hourglasses: Rules.GetHourglassesForSkip(left));
            else call.Refuse(skip != SkipFlag.Free || expedition.IsGuided || !IsFree(me));
            me.Report(TaskType.SkipAdventures);
        }
        me.Expeditions.EndRest(expedition);
    }

    /// <summary>
    /// The limit applies to the whole length of the rest, not to what is left of it.
    /// </summary>
    static bool IsFree(Hero me) => me.Celebrates(SpecialSubEvent.SkipAdventure)
        || (me.Character.Level < Rules.FreeSkipLevel && me.Character.ActionEnd - me.Character.ActionStart <= Rules.FreeSkipSeconds);
}

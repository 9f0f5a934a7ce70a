namespace KestroGames.PracticeWorld;

/// <summary>A command of somebody who rides the lift for a guild.</summary>
abstract class LiftCommand : Command
{
    /// <summary>Whether it is still served in the days of claiming.</summary>
    protected virtual bool OutlastsTheEnd => false;

    public sealed override void Run(Call call)
    {
        var lift = call.Me.Lift;
        var party = lift.Party;
        call.Refuse(party == null || (!lift.IsOpen && !OutlastsTheEnd));
        Run(call, lift, party);
    }

    protected abstract void Run(Call call, Lift lift, Party party);

    /// <summary>Hands over chests, or refuses if there are none.</summary>
    /// <returns>The level up to which they are now claimed.</returns>
    protected static int Unpack(Call call, Luggage luggage)
    {
        call.Refuse(luggage.IsEmpty);
        call.Me.Give(luggage.Contents);
        call.Reply("gtdailyrewardclaimed", Wire.Numbers(luggage.Numbers));
        return luggage.Reached;
    }
}

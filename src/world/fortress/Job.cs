namespace KestroGames.PracticeWorld;

/// <summary>Work that takes its time, unless mushrooms hurry it.</summary>
sealed record Job(long Start, long Finish)
{
    /// <summary>Seconds that the client's idea of the time may be ahead.</summary>
    const int Leeway = 3;

    public static Job Begin(Hero me, long seconds) => new(me.Realm.Now, me.Realm.Now + seconds);

    /// <summary>Charges for the time that is left, and never more than the player has agreed to.</summary>
    public void PayForRest(Call call, int offered)
    {
        call.Refuse(offered < Costs.SkipCost(Finish, call.Now + Leeway));
        call.Pay(mushrooms: Math.Min(offered, Costs.SkipCost(Finish, call.Now)));
    }
}

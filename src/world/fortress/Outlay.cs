namespace KestroGames.PracticeWorld;

/// <summary>What is paid for something in a fortress or an underworld.</summary>
sealed record Outlay(long Coins = 0, long Wood = 0, long Stone = 0, long Souls = 0)
{
    public static Outlay Of(FortressPrice price, int times = 1) => new(price.Gold * times, price.Wood * times, price.Stone * times);

    /// <summary>Takes all of it or refuses.</summary>
    public Outlay TakeFrom(Call call)
    {
        var purse = call.Me.Purse;
        call.Refuse(purse.Wood < Wood, "need more wood");
        call.Refuse(purse.Stone < Stone, "need more stone");
        call.Refuse(purse.Souls < Souls, "need more souls");
        call.Pay(Coins);
        Add(purse, -1);
        return this;
    }

    /// <summary>What comes back was not earned, so no task counts it.</summary>
    public void GiveBack(Purse purse)
    {
        purse.Coins += Coins;
        Add(purse, 1);
    }

    void Add(Purse purse, int sign)
    {
        purse.Wood += sign * Wood;
        purse.Stone += sign * Stone;
        purse.Souls += sign * Souls;
    }
}

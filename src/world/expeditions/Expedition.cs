using Rules = KestroGames.Varnquist.Models.Expeditions;

namespace KestroGames.PracticeWorld;

/// <summary>An expedition under way: five crossroads, a fight, a gift and a rest, then five more, a fight and the way home.</summary>
sealed class Expedition
{
    public const int LastCrossroad = Rules.MaxCrossroadNumber;
    const int ThirstPerWait = 4;

    public required ExpeditionOffer Offer { get; set; }
    public required Chronicle Chronicle { get; set; }
    public bool IsGuided { get; set; }

    /// <summary>The seconds that it has cost.</summary>
    public int Thirst { get; set; }

    /// <summary>What it would take on foot, and is paid for.</summary>
    public double Minutes { get; set; }

    public ExpeditionState State { get; set; }

    /// <summary>The last one reached, from 1.</summary>
    public int Crossroad { get; set; }

    public int[] Ways { get; set; } = [];
    public int Monster { get; set; }

    /// <summary>What the monster carries.</summary>
    public Item? Item { get; set; }

    public Reward[] Gifts { get; set; } = [];

    /// <summary>What its fights have paid so far.</summary>
    public List<Reward> Earned { get; set; } = [];

    public bool IsAtLastCrossroad => Crossroad == LastCrossroad;
    public int Place => Offer.Places[Crossroad > Rules.CrossroadFirstFight ? 1 : 0];
    public int Stars => Math.Max(Chronicle.Stars, IsGuided && IsAtLastCrossroad ? 1 : 0);

    public void ReachCrossroad(Hero me, int number)
    {
        State = ExpeditionState.Crossroad;
        Crossroad = number;
        Ways = Crossroads.Draw(this, me.Realm.Random);
        me.Character.Start(ActionStatus.Expeditions, index: 0, duration: 0);
    }

    /// <summary>Meets what waits on a way, and goes on to the next crossroad or to a monster.</summary>
    public void Take(Hero me, int way)
    {
        Chronicle.Meet(Ways[way], IsAtLastCrossroad);
        if (Crossroad is Rules.CrossroadFirstFight or LastCrossroad) MeetMonster(me);
        else ReachCrossroad(me, Crossroad + 1);
    }

    void MeetMonster(Hero me)
    {
        State = ExpeditionState.Fight;
        Monster = Bestiary.Quest[me.Realm.Random.Next(Bestiary.Quest.Count)];
        Item = IsGuided && !IsAtLastCrossroad ? me.Loot.Make(ItemType.Helmet, quality: 1) : me.Loot.QuestItem();
    }

    public void ReachHalftime(Hero me) => (State, Gifts) = (ExpeditionState.Halftime, new Prizes(me).Gifts());

    /// <summary>Beginners never rest longer than they may skip for nothing.</summary>
    public void Rest(Hero me)
    {
        int seconds = Math.Min(Thirst / ThirstPerWait, me.Character.Level < Rules.FreeSkipLevel ? Rules.FreeSkipSeconds : int.MaxValue);
        if (IsGuided) seconds = IsAtLastCrossroad ? FirstExpedition.LastWait : FirstExpedition.FirstWait;
        State = ExpeditionState.Waiting;
        me.Character.Start(ActionStatus.Expeditions, index: 0, me.QuestPay.Duration(seconds));
    }
}

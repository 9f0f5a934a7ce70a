namespace KestroGames.PracticeWorld;

/// <summary>The offer wall's notes of the day, and which of them a character has done.</summary>
sealed class OfferWall : Part
{
    const int OffersADay = 3;

    /// <summary>In mushrooms, by the notes' numbers.</summary>
    static readonly int[] pay = [2, 4, 3, 2, 5, 3, 4];

    public HashSet<int> DoneToday { get; set; } = [];

    public WallOffer[] Offers =>
    [
        .. from place in Enumerable.Range(0, OffersADay)
           let index = (int)((Me.Realm.Today * OffersADay + place) % pay.Length)
           select new WallOffer(index + 1, pay[index], DoneToday.Contains(index + 1)),
    ];

    /// <summary>Pays for a note of today, once.</summary>
    public void Finish(int number)
    {
        if (Array.Find(Offers, offer => offer.Number == number) is not { IsDone: false } open) return;
        DoneToday.Add(number);
        Me.Give(new Reward(RewardType.Mushrooms, open.Mushrooms));
        Me.Custom.Tell("offerwall_done");
    }

    public override void NewDay() => DoneToday.Clear();
}

partial class Hero
{
    public OfferWall OfferWall => Part<OfferWall>();
}

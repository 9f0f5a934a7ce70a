namespace KestroGames.PracticeWorld;

/// <summary>The expeditions on offer, and the one under way.</summary>
sealed class Expeditions : Part
{
    public ExpeditionOffer[] Offers { get; set; } = [];
    public Expedition? Current { get; set; }

    /// <summary>A <see cref="TutorialStep"/>; 0 for a hero who never had a tutorial, or has finished its list of tasks.</summary>
    public int TutorialProgress { get; set; }

    bool IsGuidanceDue => TutorialProgress is > 0 and <= (int)TutorialStep.ExpeditionsEndScore;

    public override void Settle(long now)
    {
        if (Offers.Length == 0 && Me.Settings.PrefersExpeditions) Renew();
    }

    public override void Review() => Settle(Me.Realm.Now);

    public override void Renew()
    {
        if (!Me.Settings.PrefersExpeditions) return;
        var usual = ExpeditionOffer.Make(Me.Realm.Random, Me.Tasks.SendsTo);
        Offers = IsGuidanceDue ? [.. usual.Select(FirstExpedition.Offer)] : usual;
    }

    /// <summary>A new hero begins with the comics and a guided expedition.</summary>
    public void Welcome()
    {
        Me.Settings.SeesComics = true;
        Me.Settings.PrefersExpeditions = true;
        TutorialProgress = (int)TutorialStep.TutorialStarted;
    }

    public void SetOut(ExpeditionOffer offer, int thirst)
    {
        Current = new()
        {
            Offer = offer,
            Chronicle = Chronicle.Begin(offer.Mission),
            IsGuided = IsGuidanceDue,
            Thirst = thirst,
            Minutes = thirst / Me.Character.TravelShare / Balance.Minute,
        };
        if (Current.IsGuided) Current.Chronicle.Wanted = FirstExpedition.RollsOfPaper;
        Current.ReachCrossroad(Me, 1);
    }

    /// <summary>Goes on to the second half, or comes home.</summary>
    public void EndRest(Expedition expedition)
    {
        if (!expedition.IsAtLastCrossroad)
        {
            expedition.ReachCrossroad(Me, expedition.Crossroad + 1);
            return;
        }
        if (expedition.IsGuided) TutorialProgress = (int)TutorialStep.ExpeditionsEndScore + 1;
        Current = null;
        Offers = [];
        Me.Character.Stop();
    }
}

partial class Hero
{
    public Expeditions Expeditions => Part<Expeditions>();
}

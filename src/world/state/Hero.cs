namespace KestroGames.PracticeWorld;

/// <summary>A player's character: its parts, each loaded when it is first used.</summary>
sealed partial class Hero(Realm realm, string world, int id)
{
    /// <summary>The achievements come last: they judge what the others have done.</summary>
    static readonly Func<Hero, Part>[] All =
        [.. from property in typeof(Hero).GetProperties()
            where property.PropertyType.IsSubclassOf(typeof(Part))
            orderby property.PropertyType == typeof(Achievements), property.Name
            select property.GetMethod!.CreateDelegate<Func<Hero, Part>>()];

    public Realm Realm => realm;
    public string World => world;
    public int ID => id;
    public string Owner => $"{world}:{id}";
    public IEnumerable<Part> Parts => All.Select(part => part(this));

    /// <summary>Lets the time pass that has gone by since somebody looked.</summary>
    public void Settle()
    {
        if (Character.Day < realm.Today)
        {
            Character.Day = realm.Today;
            foreach (var part in Parts) part.NewDay();
        }
        foreach (var part in Parts) part.Settle(realm.Now);
        Review();
    }

    /// <inheritdoc cref="PracticeWorld.Part.Review"/>
    public void Review()
    {
        foreach (var part in Parts) part.Review();
    }

    /// <inheritdoc cref="PracticeWorld.Part.Renew"/>
    public void Renew()
    {
        foreach (var part in Parts) part.Renew();
    }

    /// <summary>Hands each reward to the part that keeps its kind.</summary>
    public void Give(params IEnumerable<Reward> rewards)
    {
        foreach (var reward in rewards)
            if (!Parts.Any(part => part.Receive(reward))) throw new InvalidOperationException($"No part keeps a reward of type {reward.Type}.");
    }

    T Part<T>() where T : Part, new() => realm.Ledger.Part<T>(Owner, part => part.Me = this);
}

namespace KestroGames.PracticeWorld;

partial class Blessings
{
    /// <summary>Whether the comics are shown where they are due.</summary>
    [Word] void Comics(Hero me, long isOn) => me.Settings.SeesComics = isOn != 0;

    /// <summary>1 for expeditions in the tavern, 0 for quests.</summary>
    [Word] void Expeditions(Hero me, long isOn) => me.Settings.PrefersExpeditions = isOn != 0;

    /// <summary>From 1 to 11 the next expedition is the guided one.</summary>
    [Word]
    void Tutorial(Hero me, long progress)
    {
        me.Expeditions.TutorialProgress = (int)progress;
        me.Expeditions.Renew();
    }

    /// <summary>The story of the first offer, by its number.</summary>
    [Word]
    void Mission(Hero me, long story)
    {
        if (me.Expeditions.Offers is [var first, ..] offers && Story.Missions.Contains(new((int)story))) offers[0] = first with { Mission = new((int)story) };
    }

    /// <summary>Takes the expedition under way to a crossroad.</summary>
    [Word] void Crossroad(Hero me, long number) => me.Expeditions.Current?.ReachCrossroad(me, (int)Math.Clamp(number, 1, Expedition.LastCrossroad));

    /// <summary>What waits on the left way.</summary>
    [Word]
    void Encounter(Hero me, long id)
    {
        if (me.Expeditions.Current is { } expedition && Story.Knows((int)id)) expedition.Ways[0] = (int)id;
    }

    [Word] void Heroism(Hero me, long points) => me.Expeditions.Current?.Chronicle.Score = (int)points;
}

namespace KestroGames.Varnquist.Stage;

/// <summary>Takes a played client to the stations of an expedition.</summary>
public static class Wayfarer
{
    public const int UsualLevel = 12;

    static Expeditions Expeditions => PlayedClient.Model.Expeditions;

    /// <summary>A hero who prefers expeditions, with the tutorial behind him.</summary>
    public static PlayedClient EnterForExpeditions(this PlayedClient client, int mission = 2, int level = UsualLevel)
    {
        client.Enter(level: level).CloseDialogs().Bless("expeditions", 1);
        client.Bless("mission", mission);
        return client;
    }

    /// <summary>A new hero, as the real game makes him.</summary>
    public static PlayedClient EnterAsNewcomer(this PlayedClient client)
    {
        client.World.Control.GuidesNewcomers = true;
        return client.Enter();
    }

    public static PlayedClient HearOffers(this PlayedClient client)
    {
        client.Visit(NavigationSection.Adventure).CloseDialogs();
        new OpenExpeditionsQuestGiverAction().Execute();
        return client.Await(ScreenType.ExpeditionsQuestGiver);
    }

    /// <summary>Starts the first offer, unseen.</summary>
    public static PlayedClient SetOut(this PlayedClient client)
    {
        client.Do(new ExpeditionStartRequest(0));
        return client;
    }

    /// <summary>Meets these encounters one after the other, unseen.</summary>
    public static PlayedClient Meet(this PlayedClient client, params EncounterID[] encounters)
    {
        foreach (var encounter in encounters)
        {
            client.Bless("encounter", (int)encounter);
            client.Do(new ExpeditionProceedRequest(0));
        }
        return client;
    }

    /// <summary>From a crossroad with a fight behind it on to a later state, unseen.</summary>
    public static PlayedClient TravelTo(this PlayedClient client, ExpeditionState state, int crossroad = Expeditions.CrossroadFirstFight)
    {
        client.Bless("crossroad", crossroad);
        while (Expeditions.State != state) client.Do(new ExpeditionProceedRequest(0));
        return client;
    }

    /// <summary>Opens the screen of the expedition's state.</summary>
    public static PlayedClient Resume(this PlayedClient client) => client.Visit(NavigationSection.Adventure);

    /// <summary>Does what the tutorial's step asks for.</summary>
    public static PlayedClient FollowGuide(this PlayedClient client)
    {
        if (FtaPanel.Instance!.HasJustOpened) client.Host.Run(seconds: 0.6);
        client.Click(FtaPanel.Instance.Object.Find("clickArea")!);
        return client;
    }
}

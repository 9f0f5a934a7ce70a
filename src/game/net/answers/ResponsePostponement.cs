namespace KestroGames.Varnquist.Network.Responses;

/// <summary>Holds messages of postponed types back and applies them later.</summary>
public static class ResponsePostponement
{
    /// <summary>Whether every held message is being applied right now.</summary>
    public static bool IsCurrentlyHandlingAllPostponements { get; private set; }

    /// <summary>Keeps a message for later when its type is postponed.</summary>
    public static bool HandlePostponement(GameModel model, string messageType, ADataType? data, string? group)
    {
        if (!model.PostponedResponses.IsPostponed(messageType)) return false;
        model.PostponedResponses.Hold(new Response(messageType, data, group));
        Log.Info("Postponed: " + messageType);
        return true;
    }

    public static bool HasPostponedResponse(GameModel model, string messageType) =>
        model.PostponedResponses.Responses.Any(held => held.HasMessage(messageType));

    /// <summary>Applies the held messages of some types. The types stay postponed.</summary>
    public static void HandlePostponedResponses(GameModel model, params string[] messageTypes)
    {
        if (!IsCurrentlyHandlingAllPostponements)
            Handle(model, model.PostponedResponses.Take(held => messageTypes.Any(held.HasMessage)), "Handling postponed: ");
    }

    public static void HandleAllPostponedResponses(GameModel model)
    {
        if (IsCurrentlyHandlingAllPostponements) return;
        IsCurrentlyHandlingAllPostponements = true;
        try
        {
            Handle(model, model.PostponedResponses.Take(_ => true), "Handling postponed response: ");
        }
        finally
        {
            IsCurrentlyHandlingAllPostponements = false;
        }
    }

    static void Handle(GameModel model, List<Response> responses, string logText)
    {
        foreach (var response in responses)
        {
            Log.Info(logText + response.GetMessageType());
            ResponseHandling.HandleResponse(model, response, false);
            response.HandleDirtyModels();
        }
    }
}

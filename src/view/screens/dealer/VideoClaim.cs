namespace KestroGames.Varnquist.View.Screens;

/// <summary>
/// Times the command that spends a watched video. The server may learn of the video later than the client, so it is asked again, silently,
/// for a while. After that, or after any other refusal, the reward is given up and the player is told why.
/// </summary>
sealed class VideoClaim
{
    const double SecondsBetweenTries = 1;
    const int MostTries = 10;

    double nextTry;
    int tries;

    /// <summary>The server is being asked, or has agreed.</summary>
    public bool IsTaken { get; private set; }

    /// <summary>An earlier try for this video got no answer, and may have spent it.</summary>
    public bool WasUnanswered { get; private set; }

    /// <summary>Says whether the command is to be sent now. Its end must then go to <see cref="End"/>.</summary>
    public bool TryBegin()
    {
        if (IsTaken || Time.Real < nextTry) return false;
        IsTaken = true;
        nextTry = Time.Real + SecondsBetweenTries;
        tries++;
        return true;
    }

    public void End(Response? response)
    {
        if (response is { Success: true }) return;
        Log.Info($"video skip error: {response?.ErrorMessage}");
        IsTaken = false;
        WasUnanswered |= response == null;
        // A refusal that follows a lost answer only says that the video has been spent already.
        bool mayStillCome = response == null || (response.ErrorMessage == ErrorLocaHelper.MORE_VIDEOS_NEEDED && !WasUnanswered);
        bool asksAgain = mayStillCome && tries < MostTries;
        response?.ErrorHandled = asksAgain || WasUnanswered;
        if (asksAgain) return;
        if (WasUnanswered) PollingSystem.Poll(force: true);
        Reset();
    }

    /// <summary>Forgets the last video, whatever it was watched for.</summary>
    public void Reset()
    {
        IsTaken = false;
        nextTry = 0;
        tries = 0;
        WasUnanswered = false;
        GameModelManager.CurrentGameModel.TV.RewardedPlacement = PlacementType.Undefined;
    }
}

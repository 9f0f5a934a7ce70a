namespace KestroGames.Varnquist.View.Screens;

/// <summary>Asks before the effect of a potion is given up.</summary>
public sealed class RemovePotionDialog : AVQScreen<RemovePotionDialogProperties>
{
    const string Pouring = "PlayerPotionKill";

    /// <summary>Seconds by which the clock here may be behind the server's, with the way of a command.</summary>
    const double LongestWay = 10;

    [Bound] LocaText potionName = null!;
    [Bound] Image potionImage = null!;
    [Bound] KestroText contentText = null!;
    [Bound] KestroButton removeButton = null!;

    public override ScreenType Type => ScreenType.RemovePotionDialog;

    Server Server => GameModel.Server;
    Potion?[] Active => GameModel.Players.Own.Potions;

    /// <summary>Another one is being poured away, or runs out. The rest move up then, and must not be counted before.</summary>
    bool AreMovingUp => ARequest.IsRequestInProgress(Pouring) || EndsWithin(LongestWay);

    public override void OnOpenScreen()
    {
        var potion = new ItemIdentifier(ItemType.Potion, Properties.Potion.RawType);
        potionName.OnlyFirstPart = true;
        potionName.TextID = ItemLocaHelper.ItemNameTextID(potion);
        ItemSprites.LoadItem(potionImage, potion);
    }

    public override void OnLocalize() => contentText.Text = ItemLocaHelper.GetEquippedPotionDescriptionText(GameModel, Properties.Potion, isOwnPlayer: true);

    protected override void OnReturn() => OnRemoveClicked();

    protected override void OnUpdate()
    {
        if (EndsWithin(0)) PollingSystem.Poll(force: false);
        removeButton.Interactable = !AreMovingUp;
        HandleInput();
    }

    void OnRemoveClicked()
    {
        if (AreMovingUp) return;
        CloseDialog();
        PourAway();
    }

    /// <summary>What the server still names after the end keeps its place.</summary>
    bool EndsWithin(double seconds) => Active.Any(potion => potion?.Time >= Server.LastTimeStamp && potion.Time <= Server.EstimatedServerTime + seconds);

    void PourAway()
    {
        if (ARequest.Requests.FirstOrDefault(request => request.RequestName == Pouring) is { } other)
        {
            other.Ended += _ =>
            {
                if (!other.IsIgnored) PourAway();
            };
            return;
        }
        if (ARequest.IsNewsMissing)
        {
            PourAwayAfterNews();
            return;
        }
        int place = Array.FindIndex(Active, potion => potion?.RawType == Properties.Potion.RawType);
        if (place >= 0 && !AreMovingUp) new PlayerRemovePotionCommand(place + 1).Execute();
    }

    /// <summary>Without news nothing is poured away: the list is not what it was.</summary>
    void PourAwayAfterNews() => new PollRequest
    {
        ResponseAction = response =>
        {
            if (response.Success) PourAway();
        },
    }.Execute();
}

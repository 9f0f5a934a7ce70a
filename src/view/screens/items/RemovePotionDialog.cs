namespace KestroGames.Varnquist.View.Screens;

/// <summary>Asks before the effect of a potion is given up.</summary>
public sealed class RemovePotionDialog : AVQScreen<RemovePotionDialogProperties>
{
    const string Pouring = "PlayerPotionKill";

    [Bound] LocaText potionName = null!;
    [Bound] Image potionImage = null!;
    [Bound] KestroText contentText = null!;
    [Bound] KestroButton removeButton = null!;

    public override ScreenType Type => ScreenType.RemovePotionDialog;

    /// <summary>Another one is being poured away. The rest move up then, and must not be counted before.</summary>
    static bool IsPouring => ARequest.IsRequestInProgress(Pouring);

    Potion?[] Active => GameModel.Players.Own.Potions;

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
        removeButton.Interactable = !IsPouring;
        HandleInput();
    }

    void OnRemoveClicked()
    {
        if (IsPouring) return;
        CloseDialog();
        // They have also moved up if one has run out since the last news.
        if (Active.Any(potion => potion?.Time <= GameModel.Server.EstimatedServerTime)) PourAwayAfterNews();
        else PourAway();
    }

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
        if (place >= 0) new PlayerRemovePotionCommand(place + 1).Execute();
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

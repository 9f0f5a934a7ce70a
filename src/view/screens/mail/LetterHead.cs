/*
 * Fills the head of a message in one of two layouts: labels with a stamp for letters and guild
 * notices, a banner for the rest. Show picks the layout; ShowLabels writes the texts and requests
 * the sender's data, and SetPlayer puts in the face once they arrive. The name last requested ties
 * an answer to its letter, so it has to be reset with each message. OnUpdate only watches for a
 * new day.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What stands over a message: sender, date and subject, with his face on the stamp; over a message of the system, a banner.</summary>
public sealed class LetterHead : Component
{
    /// <summary>Begins the name of a sender who no longer exists.</summary>
    const string NoPlayerPrefix = "ID:";

    /// <summary>
    /// As the whole subject, this brings up the labels even for a message that is not a letter.
    /// </summary>
    const string GuildNotice = "0";

    [Bound] SceneObject labels = null!;
    [Bound] Image banner = null!;
    [Bound] KestroText senderText = null!;
    [Bound] KestroText subjectText = null!;
    [Bound] KestroText dateText = null!;
    [Bound] KestroButton portraitButton = null!;
    [Bound] SceneObject portraitContainer = null!;
    [Bound] PortraitComponent portrait = null!;
    [Bound] Image classIcon = null!;
    [Bound] KestroText levelText = null!;
    [Bound] Image levelProgress = null!;
    [Bound] Image nonPlayerImage = null!;

    string lastRequestedPlayerName = "";
    Message? letter;
    /// <summary>On which the date was written: a letter may lie open past midnight.</summary>
    DateTime today;

    public Sprite? NoPlayer { get; set; }

    /// <summary>Whether it looks like a letter from somebody, and not like a notice.</summary>
    public static bool IsLetter(Message message) => message.Type == MessageType.Player || (message.Type == MessageType.Guild
        && MailLocaHelper.GetSystemMessageID(message) is MailLocaHelper.GuildDissolved or MailLocaHelper.GuildKick or MailLocaHelper.GuildInvitation);

    /// <summary>
    /// Decides whether a player is looked up at all. Names that begin with "ID:" or, in whatever
    /// case, with the admin's name get no face.
    /// </summary>
    public static bool HasPersonalSender(Message message) => IsLetter(message) && !message.Sender.HasPrefix(NoPlayerPrefix)
        && !message.Sender.StartsWith(MailLocaHelper.Admin, StringComparison.OrdinalIgnoreCase);

    public void Show(Message message)
    {
        letter = message;
        labels.Active = IsLetter(message) || message.Subject == GuildNotice;
        banner.Object.Active = !labels.Active;
        // An answer still on its way for the message before then matches nothing, even if this one
        // shows a banner.
        lastRequestedPlayerName = "";
        if (labels.Active) ShowLabels(message);
        else ShowBanner(message);
    }

    void ShowLabels(Message message)
    {
        var model = GameModelManager.CurrentGameModel;
        senderText.Text = MailLocaHelper.LocalizeSender(message.Sender);
        subjectText.Text = message.Subject == "" ? LocaProvider.Localize("no_subject") : MailLocaHelper.LocalizeSubject(message, showPrefixIcon: true);
        ShowDate(message);
        nonPlayerImage.Sprite = IsLetter(message) ? NoPlayer : IconProvider.GuildIcon;
        // The picture for non-players stands until SetPlayer replaces it, and remains if the
        // sender is not a person or the request fails.
        ShowFace(false);
        if (!HasPersonalSender(message)) return;
        // Set before the request, because an answer from memory could come at once and would be
        // dropped if the name did not match yet.
        lastRequestedPlayerName = message.Sender;
        model.Players.GetPlayerFromMemoryOrRequest(message.Sender, SetPlayer, invokeWithNullOnError: true, alwaysSend: true);
    }

    void ShowDate(Message message)
    {
        // Remembering the day lets OnUpdate rewrite the date once per change of day instead of in
        // every frame.
        today = KestroDateTime.Now.Date;
        dateText.Text = TimeLocaHelper.LocalizeMessageDateAndTime(GameModelManager.CurrentGameModel.Server.ToLocalDateTime(message.Date));
    }

    protected override void OnUpdate()
    {
        if (labels.Active && letter != null && today != KestroDateTime.Now.Date) ShowDate(letter);
    }

    /// <summary>The answer may be late, and belong to the letter before.</summary>
    void SetPlayer(Player? player)
    {
        // A failed request brings null, whose name is null and never equals the string, so the
        // code below has a real player.
        if (player?.Name != lastRequestedPlayerName) return;
        ShowFace(true);
        portrait.SetPlayer(player, ScreenType.Mail);
        classIcon.Sprite = ContentManager.GetContent<PlayerIconSprites>()?.GetClassIconSprite(player.Character.Class, large: false);
        levelText.Text = $"{player.Level}";
        // The cast avoids whole-number division: 30 of 120 points fill 0.25. The lower bound of 1
        // prevents a division by zero.
        levelProgress.FillAmount = player.XP / (float)Math.Max(1, player.XPNext);
    }

    void ShowFace(bool isKnown)
    {
        // The portrait can be clicked only while a known player is shown.
        portraitContainer.Active = portraitButton.Interactable = isKnown;
        nonPlayerImage.Object.Active = !isKnown;
    }

    void ShowBanner(Message message)
    {
        // A message that carries no rewards counts as None and still gets the banner for that
        // kind.
        var kind = (message as PendingRewardsMessage)?.RewardMessageType ?? RewardMessageType.None;
        banner.Sprite = ContentManager.GetContent<MailBannerSprites>(message.Type == MessageType.Guild
            ? ContentIdentifierHelper.GetGuildMessageBannerSprite()
            : ContentIdentifierHelper.GetRewardMailBannerSprite(kind))?.BannerSprite;
        // The banner chosen above is already in place, and it is handed along as the picture to
        // fall back on.
        if (message.Type == MessageType.News && SystemMessageImageHelper.GetImagePath(message) is { } url)
            SystemMessageImageHelper.Fetch(url, banner, otherwise: banner.Sprite);
    }
}

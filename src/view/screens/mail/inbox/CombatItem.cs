/*
 * Fills a row of the battle log from its entry: date, opponent, kind, result, icons and pin. Show
 * runs whenever the row is given an entry, and a click leads through Open to ShowCombat, which
 * InboxScreen also calls after a change of mark. The pin toggle goes the other way, from
 * OnMarkedChanged to the inbox screen, which changes the log and redraws the lists. ShowResult
 * also writes FightGlow back to the entry.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A battle on the cork board, with its pin.</summary>
public sealed class CombatItem : AInboxItem<CombatLogEntry>
{
    /// <summary>Stands for the opponent where the hero met his own mirror image.</summary>
    const string Mirror = "-1";

    static readonly ItemIdentifier habitatEgg = new(ItemType.Egg, 22, 1, Class.Warrior);

    [Bound] Image fightType = null!;
    [Bound] Image fightTypeGlow = null!;
    [Bound] Image fightTypeRevenge = null!;
    [Bound] Image pin = null!;
    [Bound] KestroText opponentText = null!;
    [Bound] KestroText fightTypeText = null!;
    [Bound] Toggle keepEntryToggle = null!;

    public Color WinColor { get; set; }
    public Color AlternateWinColor { get; set; }
    public Color LossColor { get; set; }
    public Sprite? Quest { get; set; }
    public Sprite? Raid { get; set; }
    public Sprite? FortressAttack { get; set; }
    public Sprite? RevengeIcon { get; set; }
    public Sprite? PinStraight { get; set; }
    public Sprite? PinTilted { get; set; }

    /// <summary>
    /// The mirror's "-1" is replaced by the player's own name before the text is built for the kind
    /// of fight.
    /// </summary>
    public static string OpponentOf(CombatLogEntry entry) =>
        MailLocaHelper.GetOpponentText(entry.Enemy == Mirror ? GameModel.Players.Own.Name : entry.Enemy, entry.FightType);

    public static string KindOf(CombatLogEntry entry) => MessageSummary.NameOf(entry.FightType);

    public static bool IsAgainstPlayer(CombatLogEntry entry) =>
        entry.FightType.IsFortAttack() || entry.FightType is FightType.PVP or FightType.PetsAttack or FightType.PetsDefend or FightType.Underworld;

    /// <summary>Shows the opponent beside the list; in portrait, the battle's menu.</summary>
    public static void ShowCombat(CombatLogEntry entry)
    {
        // The arms are tried from the top, so their order decides. In portrait the first one takes
        // every fight, and a PVP fight gets the menu instead of the player's sheet. Kinds that
        // match nothing leave the desk empty, so no earlier opponent stays beside the newly chosen
        // row.
        ACommand command = entry.FightType switch
        {
            _ when ScreenManager.IsPortrait => new OpenCombatLogContextMenuAction(entry),
            _ when IsAgainstPlayer(entry) => new ShowPlayerCommand(entry.Enemy, ScreenPosition.Right, CharacterScreenMode.Other),
            var type when ShowLoggedMonsterCommand.HasMonster(type) => new ShowLoggedMonsterCommand(entry, ScreenPosition.Right),
            FightType.Battle => new ShowGuildCommand(entry.Enemy, null),
            FightType.DungeonOfTerror or FightType.Empty2 => new ShowPlayerCommand(entry.Enemy, ScreenPosition.Right, CharacterScreenMode.None),
            _ => new OpenMailCommand(MailScreenMode.Empty),
        };
        command.Execute();
    }

    public void OnMarkedChanged(bool value)
    {
        // A row that has not been filled yet has no entry to mark.
        if (Entry != null) InboxScreen.Current?.OnMarkCombatLogClicked(Entry.ID, value);
    }

    protected override void Show(CombatLogEntry entry)
    {
        ShowDate(entry.Date);
        opponentText.Text = OpponentOf(entry);
        ShowIcons(entry.FightType);
        ShowResult(entry);
        // Set without notifying, because filling a reused row is not a choice by the player and
        // must not send a mark request.
        keepEntryToggle.Set(entry.IsMarked, notify: false);
        // A pinned row can still be released when the limit is reached, otherwise no place could
        // be freed here. With 99 pinned an unpinned row can be pinned; with 100 it is locked.
        keepEntryToggle.Interactable = entry.IsMarked || GameModel.CombatLog.PinnedCount < InboxScreen.MaxPinBattles;
        pin.Sprite = entry.IsMarked ? PinStraight : PinTilted;
        // The tooltip is on just for a locked pin.
        toolTip?.Enabled = !keepEntryToggle.Interactable;
    }

    protected override void Open(CombatLogEntry entry) => ShowCombat(entry);

    /// <summary>How a guild's fight ended stays a secret until it has been watched.</summary>
    void ShowResult(CombatLogEntry entry)
    {
        // Fights other than Battle and Raid show their result at once. Those two need a read
        // status, which the inbox screen sets when the replay has been fetched successfully.
        entry.FightGlow = entry.FightType is not (FightType.Battle or FightType.Raid)
            || entry.Status is CombatLogStatus.MarkedRead or CombatLogStatus.UnmarkedRead;
        fightTypeGlow.Enabled = entry.FightGlow;
        // A loss has the same colour in both modes; the accessibility setting changes only the
        // colour of a win.
        fightTypeGlow.Color = !entry.Won ? LossColor : GameModel.Settings.RedGreenAccessibility ? AlternateWinColor : WinColor;
        string result = entry.FightGlow ? LocaProvider.Localize(entry.Won ? "lists_won" : "lists_lost") : "";
        // Empty parts are left out, so an unwatched guild fight shows its kind alone, without a
        // dangling dot.
        fightTypeText.Text = string.Join(" · ", new[] { KindOf(entry), result }.Where(text => text != ""));
    }

    void ShowIcons(FightType type)
    {
        fightType.Sprite = type switch
        {
            FightType.PVP => IconProvider.ArenaFightIcon,
            FightType.Quest => Quest,
            FightType.Battle => IconProvider.GuildIcon,
            FightType.Raid => Raid,
            FightType.ClassicDungeon or FightType.Tower or FightType.PlayerPortal or FightType.Shadow or FightType.TrainingCampDungeon
                or FightType.Twister or FightType.Sandstorm or FightType.Idol => IconProvider.DungeonsIcon,
            FightType.FortAttack => FortressAttack,
            FightType.FortDefend or FightType.FortDefendNoRevenge => IconProvider.FortressIcon,
            FightType.PetsDungeon or FightType.PetsAttack or FightType.PetsDefend => IconProvider.PetIcon,
            FightType.GuildTournament => IconProvider.GroupTournament,
            _ => null,
        };
        // Without a sprite the image is switched off, as a reused row could otherwise show an
        // empty picture.
        fightType.Enabled = fightType.Sprite != null;
        // A pets dungeon gets the pet icon above first, and the habitat egg is then loaded into
        // the same image.
        if (type == FightType.PetsDungeon) ItemSprites.LoadItem(fightType, habitatEgg);
        // FortDefendNoRevenge shares the large icon of FortDefend but gets no small one here, just
        // as the revenge button is offered for FortDefend alone.
        fightTypeRevenge.Sprite = type switch
        {
            FightType.FortDefend => RevengeIcon,
            FightType.PetsAttack => IconProvider.GuildAttackStatusIcon,
            FightType.PetsDefend => IconProvider.GuildDefenceStatusIcon,
            _ => null,
        };
        fightTypeRevenge.Enabled = fightTypeRevenge.Sprite != null;
    }
}

/*
 * Draws the person in the window from Properties. SetScreenMode prepares the slots and then calls
 * ShowSubject, which redraws everything here and runs again when the followed player, the
 * companion or the language changes. When only items change, UpdateInventory is enough. Player
 * remains the hero while a companion or the doll is shown, so the methods go by CurrentCompanion
 * or the type of the subject to tell who is meant.
 */
namespace KestroGames.Varnquist.View.Screens;

// The upper half of the sheet: who is shown, with name, class, level and equipment.
partial class CharacterPortraitScreen
{
    [Bound] SceneObject characterContainer = null!;
    [Bound] PortraitComponent portrait = null!;
    /// <summary>The face, which wears and drinks what is dropped on it. Its tool tip offers the own hero another.</summary>
    [Bound] Slot drinkSlot = null!;
    [Bound] CompanionPortrait companionPortrait = null!;
    [Bound] SceneObject companionButtonsContainer = null!;
    [Bound] List<CharacterCompanionButton> companionButtons = null!;
    [Bound] KestroButton nameButton = null!;
    [Bound] KestroText nameText = null!;
    [Bound] KestroText guildText = null!;
    [Bound] CharacterInfoIcon classIcon = null!;
    [Bound] CharacterInfoIcon roleInfo = null!;
    [Bound] ProgressBar levelBar = null!;
    [Bound] LocaText levelText = null!;
    /// <summary>Dims the landscape around a framed face.</summary>
    [Bound] SceneObject portraitPlayerFrameOverlay = null!;
    [Bound] SceneObject goldInventoryOverlay = null!;
    /// <summary>The part of the gilding around the second hand, or around what the weapon sends out.</summary>
    [Bound] SceneObject goldSecondHand = null!;

    /// <summary>
    /// The own guild's name comes from the guild itself, a stranger's from his player data.
    /// Companions and missing guilds give "", so ShowName has only that to test for.
    /// </summary>
    string GuildName => CurrentCompanion != CompanionType.None ? "" : (Properties.IsOwnPlayer ? Properties.Guild?.Name : Player?.GuildName) ?? "";

    /// <summary>Shows what is worn, and tells everybody who compares with it.</summary>
    public void UpdateInventory()
    {
        FillEquipment();
        // Sheets of strangers answer this event with FillEquipment alone. If they called this
        // method instead, a stranger's sheet would answer its own event with another, without end.
        if (Player != null && CurrentCompanion == CompanionType.None) EventBus.Instance.OnInventoryDisplayChanged(CompanionType.None);
    }

    /// <summary>Takes a drop on the places for potions, while the hero himself is shown.</summary>
    public void Drink(PointerEvent e)
    {
        if (drinkSlot.Running) ((IDrop)drinkSlot).OnDrop(e);
    }

    void SetScreenMode()
    {
        // Comes before ShowSubject, which fills these slots.
        inventoryView.InitSlots(GameModel, enabled: Player != null, Position, Mode);
        inventoryView.Object.Active = Player != null;
        drinkSlot.GameModel = GameModel;
        // Items can be dropped on the face only on the own sheet.
        drinkSlot.CanDrop = IsOwnSheet;
        ShowSubject();
    }

    void ShowSubject()
    {
        var subject = Properties.GetSubject();
        // ShowCompanionCommand steps on from this value. Only the own sheet writes it, so a look
        // at a stranger does not move the starting point.
        if (IsOwnSheet) CharacterScreenProperties.LastCompanion = CurrentCompanion;
        ShowName();
        // The cast gives null for a companion, the doll or nobody, and ShowFace then hides the
        // hero's face.
        ShowFace(subject as Player);
        ShowClass(Player == null ? Class.None : PlayerHelper.GetCompanionClass(CurrentCompanion, Player));
        ShowLevel(subject);
        companionPortrait.Show(CurrentCompanion);
        // Also decides about the keys: HandleKeyInput steps through the companions only while this
        // container is active.
        companionButtonsContainer.Active = ScreenManager.IsLandscape && IsOwnSheet && Restrictions.HasCompanions(GameModel);
        foreach (var button in companionButtons) button.Selected = button.CompanionType == CurrentCompanion;
        UpdateInventory();
    }

    void ShowName()
    {
        bool isPlayer = CurrentCompanion == CompanionType.None;
        nameButton.Object.Active = Player != null;
        // The own hall of fame would show a namesake of somebody from another world, or nobody.
        nameButton.Interactable = guildText.Get<KestroButton>()!.Interactable = isPlayer && Player is { World: "" };
        // A player's name is escaped so that characters in it are not read as markup. Others get a
        // text by their number, so companion 2 is named by "tower_goto_2".
        nameText.Text = isPlayer ? RichText.Escape(Player?.Name ?? "") : LocaProvider.Localize($"tower_goto_{(int)CurrentCompanion}");
        guildText.Object.Active = GuildName != "";
        guildText.Text = $"[{RichText.Escape(GuildName)}]";
    }

    /// <param name="player">None while somebody else, or nobody, stands in the window.</param>
    void ShowFace(Player? player)
    {
        characterContainer.Active = player != null;
        portraitPlayerFrameOverlay.Active = player?.ShowFrame == true;
        bool isGilded = player?.ActiveFrame == FrameType.Gold;
        goldInventoryOverlay.Active = isGilded;
        inventoryView.SetGoldenOverlay(isGilded);
        ShowRole(player?.SpecialFlags ?? PlayerSpecialFlags.None);
        // Only now, because frame, gilding and role of the hero shown before must also disappear
        // when a companion or nobody follows.
        if (player == null) return;
        portrait.SetPlayer(player, Type);
        drinkSlot.ToolTip!.Enabled = Properties.IsOwnPlayer;
        goldSecondHand.Active = player.Class.HasSecondarySlot() || player.Class.HasFXSlot();
    }

    void ShowRole(PlayerSpecialFlags flags)
    {
        // Somebody with both flags is shown as creator, since there is one icon for the two roles.
        bool isCreator = flags.HasFlag(PlayerSpecialFlags.OfficalCreator);
        roleInfo.Object.Active = isCreator || flags.HasFlag(PlayerSpecialFlags.DiscordModerator);
        roleInfo.Icon.Sprite = isCreator ? IconProvider.OfficialContentCreator : IconProvider.DiscordModerator;
        roleInfo.ToolTip.ToolTipTextID = isCreator ? "character_verification_tooltip" : "character_discord_tooltip";
    }

    void ShowClass(Class shown)
    {
        classIcon.Object.Active = shown != Class.None;
        if (shown == Class.None) return;
        classIcon.Icon.Sprite = ContentManager.GetContent<PlayerIconSprites>()?.GetClassIconSprite(shown, large: true);
        classIcon.ToolTip.ToolTipTextID = CharacterLocaHelper.GetClassNameTextID(shown);
    }

    void ShowLevel(IAttributeHolder? subject)
    {
        // The doll has no bar, yet it goes on below, where its level text is still set.
        levelBar.Object.Active = subject is not (null or Doll);
        if (subject == null) return;
        // Neither a player nor a companion means no experience, so the doll gets (0, 0).
        var (experience, needed) = subject switch
        {
            Player player => (player.XP, player.XPNext),
            Companion companion => (companion.XP, companion.XPNext),
            _ => (0, 0),
        };
        levelText.SetValues(subject.Level.ToNumberString());
        // The needed experience can be 0, as in the case above; at least 1 keeps the bar's range
        // from being empty.
        levelBar.Max = Math.Max(1, needed);
        levelBar.Value = experience;
        var levelToolTip = levelBar.Get<ToolTip>()!;
        levelToolTip.Enabled = subject is Player;
        // The texts are made when the tool tip asks for them, but from the numbers of this call.
        // New experience shows there only after ShowLevel has run again.
        levelToolTip.GetValues = () => [experience.ToNumberString(), needed.ToNumberString(), CharacterLocaHelper.LocalizeClassName(subject.Class)];
    }

    void FillEquipment()
    {
        // With nobody to dress the slots stay untouched; SetScreenMode hides the whole view while
        // there is no player.
        if (Properties.GetSubject() is not { } wearer) return;
        // Shared by all sheets and read at each filling, so a changed context shows only after
        // another one. That is why the sheet calls UpdateInventory when the context changes.
        var context = ItemSlotHelper.ItemEvaluationContext;
        inventoryView.SetArea(PlayerHelper.GetDragDropArea(CurrentCompanion));
        // A hero's slots are filled by his class, those of a companion or the doll by
        // CompanionType. Prices are left out only for a hero who is not the own player.
        if (wearer is Player) inventoryView.SetInventory(wearer.Inventory, wearer.Class, canDrag: IsOwnSheet, context, showPrice: Properties.IsOwnPlayer);
        else inventoryView.SetInventory(wearer.Inventory, CurrentCompanion, canDrag: IsOwnSheet, context, showPrice: true);
    }

    protected override void OnWake() => drinkSlot.OnPointerClick += OnPortraitClicked;

    void OnPortraitClicked(PointerEvent e, Slot face)
    {
        // Neither a drag nor the right button counts as the wish for another face.
        if (!e.Dragging && e.PointerId != PointerEvent.Right) Properties.ChangeAppearance();
    }

    void OnPlayerNameClicked()
    {
        if (Player is { Name: not "" }) new OpenRankingForPlayerCommand(Player.Name, RankingType.Heroes, openIfPlayerNotFound: false).Execute();
    }

    /// <summary>
    /// ShowName hides the guild text while the name is empty, and makes its button idle for a
    /// companion or a player from another world, so those cases do not get here by a click.
    /// </summary>
    void OnGuildNameClicked() => new OpenRankingForGuildCommand(GuildName, RankingType.Guilds, openIfGuildNotFound: false).Execute();
}

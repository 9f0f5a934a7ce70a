/*
 * Puts the two fighters of the current fight, their place and the queues behind them on the
 * screen. SetFight sets the background, has SetCombatants decide whether a side appears as player,
 * monster or companion, and then fills the life panels. SetUnitPanels keeps the queues: filled at
 * fight 0, then shortened by the loser of the fight before, so it has to run once per fight and in
 * order. These methods read currentFightIdx, which must already name the fight that is passed in.
 */
namespace KestroGames.Varnquist.View.Screens;

// Who fights whom, where, and who is still waiting.
partial class FightScreen
{
    /// <summary>
    /// Companions are remembered as their class times minus a million, which keeps them apart from
    /// monsters, remembered as minus their number: class value 3 gives -3000000, monster 12 gives
    /// -12.
    /// </summary>
    const int FirstWithOneName = 400, CompanionFactor = -1_000_000;

    /// <summary>Between a name and its level.</summary>
    const string Quieter = " <size=86%><color=#7A5A36>";

    /// <summary>Between a name and its place in the queue.</summary>
    const string QuieterOnDark = " <color=#D2B67E>";

    static readonly Vector3 facingRight = new(-1, 1, 1);

    /// <summary>Pictures of figures that were asked for beforehand, so that the fight does not wait for them.</summary>
    [Bound] FightWardrobe wardrobe = null!;
    [Bound] List<WaitingFighters> waitingFighters = [];

    /// <summary>
    /// lastLifeUpdateRoundIndex goes back to 0 because rounds count anew in each fight. The panels
    /// get their stats after SetCombatants, which may have put somebody else there.
    /// </summary>
    void SetFight(Fight fight, bool resetHealth, bool isEndOfBattle)
    {
        lastLifeUpdateRoundIndex = 0;
        SetBackground();
        SetCombatants(fight, isEndOfBattle);
        foreach (var side in waitingFighters) side.Show(CurrentBattle!, currentFightIdx, GameModel.Players.Own.ID);
        if (fight.LeftCombatant is { } left) leftPanel.SetStats(left, resetHealth);
        if (fight.RightCombatant is { } right) rightPanel.SetStats(right, resetHealth);
    }

    void SetBackground()
    {
        if (CurrentBattle?.GetFight(currentFightIdx) is not { } fight) return;
        var place = FightScreenContentHelper.GetBackgroundIdentifier(fight, GameModel);
        // The same picture in the next fight needs no loading and keeps its overlay.
        if (background.Sprite is { } shown && shown == ContentManager.GetContent<Sprite>(place)) return;
        var show = background.ShowLater();
        ContentManager.LoadContent(place, () =>
        {
            show(ContentManager.GetContent<Sprite>(place));
            // The layout depends on the proportions of the sprite, so it is worked out once the
            // new one is in place.
            PositionBackground();
        });
        BgOverlayProvider.SetupOverlay(place, overlayContainer);
    }

    /// <summary>Places of expeditions are square and show more of the sky.</summary>
    void PositionBackground()
    {
        // Up to a tenth wider than high still counts as square: 1050 by 1000 does, 1400 by 1000
        // does not. Without a sprite the wide layout is used.
        bool isPortrait = ScreenManager.IsPortrait, isSquare = background.Sprite is { } sprite && sprite.Size.X <= sprite.Size.Y * 1.1f;
        var (size, at) = (isSquare, isPortrait) switch
        {
            (true, true) => (new Vector2(2000), new Vector2(-379, 130)),
            (true, false) => (new(2000), new(0, 166.6f)),
            (false, true) => (new(2484, 1740), new(Properties.FightType == FightType.Quest ? AdventureScreen.PortraitModeBackgroundOffset : -621, 0)),
            _ => (new(2000, 1400), Vector2.Zero),
        };
        background.Rect.SetSize(size);
        background.Rect.AnchoredPosition = at;
    }

    // ---- combatants

    void SetCombatants(Fight fight, bool isEndOfBattle)
    {
        // SetAsPlayer may have mirrored this name for the last opponent, and the other cases do
        // not turn it back themselves.
        rightPanel.nameText.Rect.LocalScale = Vector3.One;
        SetPlayerPortraitOrientation(rightPanel, 1, Vector3.One);
        if (fight is not { LeftCombatant: { } left, RightCombatant: { } right }) return;
        var type = fight.FightType;
        bool isDuel = type is FightType.PVP or FightType.Battle;
        leftPanel.SetClassIcon(isDuel ? left.Class : null, isLeft: true);
        rightPanel.SetClassIcon(isDuel ? right.Class : null, isLeft: false);

        // A Tower or Shadow fighter with an ID of 1 or more matches no special case and is shown
        // as a player, like the own hero in a GuildPet fight.
        switch (type)
        {
            case FightType.Tower or FightType.Shadow when left.ID < 1:
                SetLeftAsCompanion(left);
                break;
            case FightType.FortAttack or FightType.FortDefend or FightType.PetsDungeon or FightType.PetsAttack or FightType.FortDefendNoRevenge
                or FightType.Underworld:
            case FightType.GuildPet when left.ID != GameModel.Players.Own.ID:
                SetAsUnit(left, isLeft: true, fight);
                break;
            default:
                SetAsPlayer(left, isLeft: true, useFreshData: !isEndOfBattle);
                break;
        }
        // The order matters: PVP, Battle and Underworld show a player even when Portrait.Mouth is
        // negative, which makes a monster of the rest. In Tower or Shadow, ID 0 with a mouth of 0
        // or more falls to the default and gets the own player's frame.
        switch (type)
        {
            case FightType.PVP or FightType.Battle or FightType.Underworld:
                SetAsPlayer(right, isLeft: false, useFreshData: !isEndOfBattle);
                break;
            case FightType.FortAttack or FightType.FortDefend or FightType.PetsDungeon or FightType.PetsAttack or FightType.FortDefendNoRevenge
                or FightType.GuildPet:
            case FightType.Tower or FightType.Shadow when right.ID != 0:
            case var _ when right.Portrait.Mouth < 0:
                SetAsUnit(right, isLeft: false, fight);
                break;
            default:
                SetAsPlayer(right, isLeft: false, useFreshData: right.ID == 0 && !isEndOfBattle, withOwnFrame: right.ID == 0);
                break;
        }
    }

    (FighterPanel Panel, FighterBody Body, int Side) SideOf(bool isLeft) => isLeft ? (leftPanel, leftBody, 0) : (rightPanel, rightBody, 1);

    /// <summary>Somebody else has come onto a side.</summary>
    bool Change(FighterPanel panel, bool isLeft, long id)
    {
        // A fighter who stays for the next fight has the same ShownID, so his side is not reset.
        if (panel.ShownID == id) return false;
        controller.ResetPlayer(isLeft);
        panel.ShownID = id;
        return true;
    }

    void SetAsPlayer(Combatant combatant, bool isLeft, bool useFreshData, bool withOwnFrame = false)
    {
        var (panel, body, side) = SideOf(isLeft);
        Change(panel, isLeft, combatant.ID);
        panel.ShowAsPlayer(true);
        panel.unitBackground.Sprite = SpriteProvider.PortraitGlowSprite;
        panel.unitBackground.Color = ColorProvider.PortraitDefault;
        panel.portrait.Character = new Character
        {
            Name = combatant.Name,
            Level = combatant.Level,
            Class = combatant.Class,
            Race = combatant.Race,
            Gender = combatant.Gender,
            Portrait = combatant.Portrait
        };
        panel.portrait.TrySetFrameAndBgAsync(GameModel, withOwnFrame ? GameModel.Players.Own.ID : combatant.ID, useFreshData);
        if (withOwnFrame) panel.nameText.Rect.LocalScale = facingRight;
        // The sides need opposite looks: the picture is mirrored for a left fighter who faces left
        // and for a right one who does not.
        SetPlayerPortraitOrientation(panel, side, combatant.FacesLeft == isLeft ? facingRight : Vector3.One);
        // The label may still hold the text IDs from SetAsUnit; they are cleared before the plain
        // name goes in.
        panel.nameText.TextID = "";
        panel.nameText.Text = NameAndLevel(RichText.Escape(combatant.Name), combatant);
        wardrobe.Dress(body, combatant, isOwn: combatant.ID == GameModel.Players.Own.ID);
    }

    void SetPlayerPortraitOrientation(FighterPanel panel, int side, Vector3 orientation)
    {
        panel.playerPicture.LocalScale = orientation;
        // On the ground everybody faces his opponent, whichever way the portrait looks.
        statusEffectAnimators[side].SetPortraitSpecialMaskOrientation(Vector3.One);
        if (panel.portrait.FrameRect is { } frame) frame.LocalScale = orientation;
    }

    void SetAsUnit(Combatant combatant, bool isLeft, Fight fight)
    {
        var (panel, body, side) = SideOf(isLeft);
        // Portrait.Mouth carries the monster's number, with either sign.
        int monster = Math.Abs(combatant.Portrait.Mouth);
        Change(panel, isLeft, -monster);
        panel.ShowAsPlayer(false);
        panel.portrait.SelectedFrame = 0;
        panel.portrait.DisableSpecialBackground();
        statusEffectAnimators[side].Reset();
        // Properties describe the opponent's side, so a unit on the left gets neutral values.
        var (dungeon, isShadow, level, isReplay) = isLeft
            ? (DungeonType.None, false, 0, false)
            : (Properties.DungeonType, Properties.IsShadow, Properties.Level, Properties.IsReplay);
        MonsterBackgroundSprites.LoadFightBackground(panel.unitBackground, monster, GameModel, fight.FightType, dungeon, isShadow, level, isReplay);
        bool isDark = fight.FightType == FightType.DungeonOfTerror;
        MonsterSprites.Load(panel.unitPicture, monster, isDark);
        // A body that is over keeps its figure, while the panel still changes.
        if (!body.IsOver) MonsterSprites.Load(body.ShowMonster(), monster, isDark);
        panel.nameText.Settings = Math.Abs(combatant.ID) >= FirstWithOneName ? LocaSettings.FirstPart : null;
        panel.nameText.Separator = Quieter;
        // One list for each text ID: the name takes no value, the level takes one.
        panel.nameText.Values = [[], [$"{combatant.Level}"]];
        panel.nameText.SetTextIDs(QuestLocaHelper.MonsterTextID(monster), "level");
    }

    void SetLeftAsCompanion(Combatant combatant)
    {
        Change(leftPanel, isLeft: true, (long)combatant.Class * CompanionFactor);
        leftPanel.ShowAsPlayer(false);
        leftPanel.portrait.SelectedFrame = 0;
        leftPanel.portrait.DisableSpecialBackground();
        statusEffectAnimators[0].Reset();
        leftPanel.unitPicture.Sprite = ContentManager.GetContent<CompanionSprites>()?.GetCompanion(combatant.Class);
        leftPanel.nameText.TextID = "";
        leftPanel.nameText.Text = NameAndLevel(LocaProvider.Localize($"companion_name_{combatant.Class.ToIndex()}"), combatant);
        wardrobe.Dress(leftBody, combatant, isOwn: false);
    }

    /// <summary>
    /// Quieter leaves its tags open, so the level has to come last.
    /// </summary>
    static string NameAndLevel(string name, Combatant combatant) => $"{name}{Quieter}{LocaProvider.Localize("level", $"{combatant.Level}")}";

    // ---- who waits

    void SetUnitPanels()
    {
        if (CurrentBattle is not { } battle) return;
        if (currentFightIdx == 0)
        {
            InitUnitPanel(leftPanel, battle.LeftFighters, isRight: false);
            InitUnitPanel(rightPanel, battle.RightFighters, isRight: true);
        }
        else if (battle.GetFight(currentFightIdx - 1) is { RightCombatant: { } right } before)
        {
            // WinnerID may be the right fighter's ID or his monster number: with ID -312 and mouth
            // -312, a winner 312 also counts as him.
            bool rightWon = before.WinnerID == right.ID || before.WinnerID == Math.Abs(right.Portrait.Mouth);
            (rightWon ? leftPanel : rightPanel).RemoveFirstUnit();
        }
        leftPanel.unitList.Active = battle.LeftFighters.Count > 1;
        rightPanel.unitList.Active = battle.RightFighters.Count > 1;
    }

    void InitUnitPanel(FighterPanel panel, List<Fighter> fighters, bool isRight)
    {
        panel.ClearUnits();
        // The first of the list is already fighting, so a list of one has no queue.
        if (fighters.Count <= 1) return;
        int number = 1, known = fighters.Count(fighter => fighter.IsFirstRound);
        foreach (var fighter in fighters.Skip(1).Where(fighter => fighter.IsFirstRound)) Add(GetFighterName(fighter, isRight), fighter);
        if (fighters[^1] is not { IsAdditional: true, IsFirstRound: true } last) return;
        // The last fighter can stand for others that are not listed. Three first-round fighters
        // and a Total of 5 give entries 2 and 3, then 4 and 5 under the last one's name.
        for (int missing = last.Total - fighters.Count; missing > 0; missing--) Add(MonsterName(last), last);

        void Add(string name, Fighter fighter) =>
            panel.AddUnit($"{name}{QuieterOnDark}{LocaProvider.Localize("unit_create_button", $"{++number}", $"{Math.Max(known, fighter.Total)}")}");
    }

    string GetFighterName(Fighter fighter, bool isRight) => IsShownAsMonster(fighter, isRight) ? MonsterName(fighter) : RichText.Escape(fighter.Name);

    static string MonsterName(Fighter fighter) => LocaProvider.Localize(QuestLocaHelper.MonsterTextID(Math.Abs(fighter.ID)), LocaSettings.FirstPart);

    bool IsShownAsMonster(Fighter fighter, bool isRight)
    {
        if (fighter.Name == "") return true;
        // A name that is not merely the ID is a real one. For ID 57, the names 57 and -57 leave it
        // open, and the kind of battle decides.
        if (fighter.Name != $"{fighter.ID}" && fighter.Name != $"-{fighter.ID}") return false;
        var battle = CurrentBattle!;
        // Where isRight decides, one side holds players and the other monsters; in Underworld the
        // monsters are on the left, as in SetCombatants.
        return battle.FightType switch
        {
            var type when type.IsFortAttack() || type.IsPetFight() => true,
            FightType.Battle => false,
            FightType.Raid or FightType.GuildTournamentRaid => isRight,
            _ when battle.IsTimeMachineBattle => isRight,
            FightType.Underworld => !isRight,
            _ => true,
        };
    }
}

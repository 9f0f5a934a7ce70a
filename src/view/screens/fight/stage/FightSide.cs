namespace KestroGames.Varnquist.View.Components;

/// <summary>One side of a fight: the board with his name and face, the body on the ground, and who it is that both of them show.</summary>
sealed class FightSide(bool isLeft, FighterPanel board, FightCharacterAnimations fighter, FightWardrobe wardrobe)
{
    const int FirstWithOneName = 400, CompanionFactor = -1_000_000;

    /// <summary>Between a name and its level.</summary>
    const string Quieter = " <size=86%><color=#7A5A36>";

    static readonly Vector3 mirrored = new(-1, 1, 1);

    public FighterPanel Board => board;
    public FightCharacterAnimations Fighter => fighter;

    /// <param name="withOwnFrame">A double of the own hero bears his frame.</param>
    public void ShowPlayer(Combatant combatant, Battle battle, GameModel model, bool useFreshData, bool withOwnFrame = false)
    {
        ChangeTo(combatant.ID);
        board.ShowAsPlayer(true);
        board.unitBackground.Sprite = SpriteProvider.PortraitGlowSprite;
        board.unitBackground.Color = ColorProvider.PortraitDefault;
        board.portrait.Character = new Character
        {
            Name = combatant.Name,
            Level = combatant.Level,
            Class = combatant.Class,
            Race = combatant.Race,
            Gender = combatant.Gender,
            Portrait = combatant.Portrait
        };
        long ownID = battle.OwnID(model);
        // What players of another world have earned, this one does not know.
        if (battle.IsFromElsewhere) board.portrait.Decoration.Clear();
        else board.portrait.Decoration.TrySetFrameAndBgAsync(model, withOwnFrame ? ownID : combatant.ID, useFreshData);
        if (withOwnFrame) board.nameText.Rect.LocalScale = mirrored;
        Turn(isMirrored: combatant.FacesLeft == isLeft);
        ShowName(RichText.Escape(combatant.Name), combatant);
        wardrobe.Dress(fighter.body, combatant, isOwn: combatant.ID == ownID);
    }

    /// <param name="opening">What the screen was opened for: the background of some opponents depends on it.</param>
    public void ShowMonster(Combatant combatant, FightType type, GameModel model, FightScreenProperties opening)
    {
        int monster = Math.Abs(combatant.Portrait.Mouth);
        ChangeTo(-monster);
        ShowNoPlayer();
        var (dungeon, isShadow, level, isReplay) = isLeft
            ? (DungeonType.None, false, 0, false)
            : (opening.DungeonType, opening.IsShadow, opening.Level, opening.IsReplay);
        MonsterBackgroundSprites.LoadFightBackground(board.unitBackground, monster, model, type, dungeon, isShadow, level, isReplay);
        bool isDark = type == FightType.DungeonOfTerror;
        MonsterSprites.Load(board.unitPicture, monster, isDark);
        if (!fighter.body.IsOver) MonsterSprites.Load(fighter.body.ShowMonster(), monster, isDark);
        board.nameText.Settings = Math.Abs(combatant.ID) >= FirstWithOneName ? LocaSettings.FirstPart : null;
        board.nameText.Separator = Quieter;
        board.nameText.Values = [[], [$"{combatant.Level}"]];
        board.nameText.SetTextIDs(QuestLocaHelper.MonsterTextID(monster), "level");
    }

    public void ShowCompanion(Combatant combatant)
    {
        ChangeTo((long)combatant.Class * CompanionFactor);
        ShowNoPlayer();
        board.unitPicture.Sprite = ContentManager.GetContent<CompanionSprites>()?.GetCompanion(combatant.Class);
        ShowName(LocaProvider.Localize($"companion_name_{combatant.Class.ToIndex()}"), combatant);
        wardrobe.Dress(fighter.body, combatant, isOwn: false);
    }

    /// <summary>Turns the portrait. On the ground everybody faces his opponent, whichever way the portrait looks.</summary>
    public void Turn(bool isMirrored)
    {
        board.playerPicture.LocalScale = board.portrait.Decoration.FrameRect.LocalScale = isMirrored ? mirrored : Vector3.One;
        fighter.statusAnimator.SetPortraitSpecialMaskOrientation(Vector3.One);
    }

    /// <summary>What marked the one before does not pass on to the next.</summary>
    void ChangeTo(long id)
    {
        if (board.ShownID == id) return;
        fighter.statusAnimator.HideMarkers();
        board.ShownID = id;
    }

    void ShowNoPlayer()
    {
        board.ShowAsPlayer(false);
        board.portrait.Decoration.Clear();
        fighter.statusAnimator.Reset();
    }

    void ShowName(string name, Combatant combatant)
    {
        board.nameText.TextID = "";
        board.nameText.Text = $"{name}{Quieter}{LocaProvider.Localize("level", $"{combatant.Level}")}";
    }
}

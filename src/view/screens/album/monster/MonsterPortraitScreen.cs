/*
 * Shows a fight's opponent from the properties it was opened with. OnOpenScreen picks by fight
 * type and dungeon which facts the report bears, and calls Show with those alone; what is left out
 * takes its empty default. ShowClass and ShowElement fill the icons, while DungeonTitle and
 * DungeonDescription build the texts and are reached only when the report names a dungeon.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The opponent of a fight report on a wanted poster, with as much about him as the report tells.</summary>
public sealed class MonsterPortraitScreen : AVQScreen<MonsterPortraitScreenProperties>
{
    /// <summary>The floors that an extended dungeon has before its own begin.</summary>
    const int FloorsBeforeExtension = 10;

    /// <summary>Where the two parts of an element's frame lie against their corners.</summary>
    static readonly Dictionary<ElementalType, Vector2[]> framePositions = new()
    {
        [ElementalType.Fire] = [new(-42, -40), new(25, 26)],
        [ElementalType.Ice] = [new(-27, -24), new(25, 21)],
        [ElementalType.Lightning] = [new(-21, -15), new(25, 28)],
    };

    [Bound] LocaText fightTypeText = null!;
    [Bound] LocaText titleText = null!;
    [Bound] LocaText descriptionText = null!;
    [Bound] KestroText monsterNameText = null!;
    [Bound] DungeonEnemyPicture monster = null!;
    [Bound] Image elementalIcon = null!;
    [Bound] List<Image> frameElementalIcons = [];
    [Bound] Image classIcon = null!;

    public override ScreenType Type => ScreenType.MonsterPortrait;
    public override NavigationSection NavigationSection => NavigationSection.Mail;

    public override ContentIdentifier[] PreloadList =>
    [
        ElementalSprites.GetContentIdentifier(), ContentManager.IdentifierHelper(typeof(PlayerIconSprites)),
        .. DungeonEnemyPicture.ContentOf([MonsterBackgroundSprites.FromRaid(Properties.MonsterID)]),
    ];

    CombatLogDungeonInfo Info => Properties.CombatLogDungeonInfo;

    /// <summary>A report counts dungeons from 1; the guild's portal is none.</summary>
    DungeonType Dungeon => Info.DungeonId - 1;

    public override void OnOpenScreen()
    {
        fightTypeText.TextID = FightLocaHelper.GetFightTypeTextID(Properties.FightType);
        // The order matters, as the first match wins. A report without a monster class gets only
        // name and picture, even of a raid, and the check for no dungeon must precede the default,
        // whose texts need one.
        switch (Properties.FightType)
        {
            case var _ when Info.MonsterClass == Class.None: Show(); break;
            case FightType.Raid: Show(title: LocaProvider.Localize(GuildLocaHelper.RaidTitleTextID(Properties.RaidLevel))); break;
            case FightType.PetsDungeon: Show(hasLevel: true, hasClass: true); break;
            case FightType.GuildTournament: Show(hasLevel: true, element: Info.MonsterElement); break;
            case var _ when Dungeon == DungeonType.None: Show(hasLevel: true, hasClass: true, element: Info.MonsterElement); break;
            default: Show(DungeonTitle(), DungeonDescription(), hasLevel: true, hasClass: true, Info.MonsterElement, Dungeon); break;
        }
    }

    /// <summary>Sets every part, so that nothing stays of the monster before.</summary>
    void Show(string title = "", string description = "", bool hasLevel = false, bool hasClass = false, ElementalType element = ElementalType.None,
        DungeonType dungeon = DungeonType.None)
    {
        int id = Properties.MonsterID;
        // The mirror image bears the player's own name. It is escaped, so that signs in it which
        // look like markup are shown as text; the line break added below is real markup.
        string name = id == DungeonEnemyPicture.Mirror ? RichText.Escape(GameModel.Players.Own.Name) : LocaProvider.Localize(QuestLocaHelper.MonsterTextID(id));
        monsterNameText.Text = hasLevel ? $"{name}<br>({LocaProvider.Localize("level", Info.MonsterLevel.ToNumberString())})" : name;
        titleText.ShowAsItIs(title);
        descriptionText.ShowAsItIs(description);
        titleText.Object.Active = title != "";
        descriptionText.Object.Active = description != "";
        monster.Show(id, dungeon, Properties.IsShadow);
        ShowClass(hasClass);
        ShowElement(element);
    }

    void ShowClass(bool hasClass)
    {
        classIcon.Object.Active = hasClass;
        // The old sprite may stay, as the icon is hidden.
        if (!hasClass) return;
        classIcon.Sprite = ContentManager.GetContent<PlayerIconSprites>()?.GetClassIconSprite(Info.MonsterClass, large: true);
        classIcon.Get<ToolTip>()!.ToolTipTextID = CharacterLocaHelper.GetClassNameTextID(Info.MonsterClass);
    }

    void ShowElement(ElementalType element)
    {
        // Runs for None as well; None has no frame positions, so the method ends after it.
        ContentManager.GetContent<ElementalSprites>(ElementalSprites.GetContentIdentifier())
            ?.SetElementalInfos(element, elementalIcon, frameElementalIcons, elementalIcon.Object);
        if (!framePositions.TryGetValue(element, out var positions)) return;
        elementalIcon.Get<ToolTip>()!.GetText = () => DungeonLocaHelper.GetMonsterElementalTooltip(element);
        // Matched by order: for fire the first part goes to (-42, -40), the second to (25, 26).
        foreach (var (part, position) in frameElementalIcons.Zip(positions)) part.Rect.AnchoredPosition = position;
    }

    string DungeonTitle()
    {
        int max = DungeonHelper.GetMaxLevel(Dungeon, Properties.IsShadow);
        // Level 14 in a dungeon whose highest is 10 is shown as 10.
        int level = Math.Min(Info.DungeonLevel, max);
        string nameID = DungeonLocaHelper.BuildTitleLocalizationId(Dungeon);
        // The first two arms take the tower and the portal only when they are not shadows; as
        // shadows they fall to the third, which titles them like the training camp. The portal's
        // act and floor come from the player's own dungeons, not from level.
        return Dungeon switch
        {
            DungeonType.Tower when !Properties.IsShadow => DungeonHelper.BuildSimpleTitle(level, max, "tower_name"),
            DungeonType.SinglePortal when !Properties.IsShadow => DungeonHelper.BuildTitleWithActAndFloor(GameModel.Dungeons),
            DungeonType.Tower or DungeonType.SinglePortal or DungeonType.TrainingCamp or DungeonType.Sandstorm =>
                DungeonHelper.BuildSimpleTitle(level, max, nameID, LocaSettings.FirstPart),
            _ => DungeonHelper.BuildTitleWithOrderNumber(Dungeon, level, max, nameID, withLineBreak: false),
        };
    }

    string DungeonDescription()
    {
        bool isShadow = Properties.IsShadow;
        // An empty text makes Show hide the description.
        if (Dungeon == DungeonType.SinglePortal && !isShadow) return "";
        // In a dungeon that was extended, level 13 becomes 3 and level 10 stays 10. In others 13
        // stays 13.
        int level = Dungeon.WasExtendedDungeon() && Info.DungeonLevel > FloorsBeforeExtension ? Info.DungeonLevel - FloorsBeforeExtension : Info.DungeonLevel;
        // Shadows of tower and portal keep the regular wording around the text, though isShadow
        // still helps to choose the text itself.
        bool isDarkTwin = isShadow && Dungeon is not (DungeonType.Tower or DungeonType.SinglePortal);
        return LocaProvider.Localize(isDarkTwin ? "dungeon_enemy_text_shadow" : "dungeon_enemy_text_regular",
            LocaProvider.Localize(DungeonLocaHelper.DungeonDescriptionTextID(Dungeon, level, isShadow)));
    }
}

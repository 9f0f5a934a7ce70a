using static KestroGames.Varnquist.DungeonModel.DungeonStep;

namespace KestroGames.Varnquist.View.Components;

/// <summary>What the screens of the legendary dungeon share: names, questions about steps and buffs, and ways to other screens.</summary>
public static partial class DotTools
{
    public static readonly Color SubtitleColor = Color.Parse("#FF7600");

    static readonly string[] numerals = ["I", "II", "III", "IV", "V"];

    // ---- texts

    /// <summary>What the content of a theme is called; empty for none.</summary>
    public static string GetName(IADungeonType type) => type != IADungeonType.None && Enum.IsDefined(type) ? type.ToString().ToLowerInvariant() : "";

    public static string GetSubtitleTextID(GameModel model) => DotLocaHelper.GetSubtitleTextID(model.Dungeons.DungeonType);

    public static void SetupSubtitle(GameModel model, LocaText subTitleText)
    {
        subTitleText.Color = SubtitleColor;
        subTitleText.TextID = GetSubtitleTextID(model);
    }

    public static void SetRoomCounter(KestroText roomLabel, int currentRoom, int totalRooms) =>
        roomLabel.Text = string.Create(CultureInfo.InvariantCulture, $"<color=#F0C042FF><b>{currentRoom}</b></color>/{totalRooms}");

    public static void SetChallengeDoorStepCount(DungeonStep type, KestroText doorCount)
    {
        doorCount.Object.Active = true;
        doorCount.Color = doorCount.Color.WithAlpha(1);
        doorCount.Text = numerals.ElementAtOrDefault(type - ChallengeDoor1) ?? numerals[0];
    }

    // ---- steps

    /// <summary>Any foe but a boss.</summary>
    public static bool HasMonster(DungeonStep type) => type.IsPlainMonster() || type.IsSpecialMonster();

    public static bool HasBoss(DungeonStep type) => type.IsBoss();
    public static bool HasBoss(DungeonStep leftType, DungeonStep rightType) => HasBoss(leftType) || HasBoss(rightType);
    public static bool IsLockedDoor(DungeonStep type) => DotRules.KeysNeeded(type, hasTwoLeftHands: false) > 0;
    public static bool Any(DungeonStep step1, DungeonStep step2, DungeonStep value) => step1 == value || step2 == value;

    /// <summary>In which of a floor's views the step takes place.</summary>
    public static DotRoomCategory GetRoomCategory(DungeonStep stepType) => stepType switch
    {
        MiniBoss or Boss or Special or Special_Rocks or Special_Lava or Special_Water or Special_Wood or Special_Souls or Special_Arcane =>
            DotRoomCategory.Event1,
        _ when stepType.IsSpecialRoom() && stepType != Special_Hole && !HasMonster(stepType) => DotRoomCategory.Event2,
        _ => DotRoomCategory.Corridor,
    };

    // ---- keys and buffs

    public static bool HasBuff(Dungeons dungeons, DungeonBuffType type) => IsActive(dungeons.Buffs, type);
    public static bool HasDebuff(Dungeons dungeons, DungeonBuffType type) => IsActive(dungeons.Debuffs, type);
    public static bool WasBuffUsed(Dungeons dungeons, DungeonBuffType type) => dungeons.UsedBuffs.Contains(type);
    public static bool WasDebuffUsed(Dungeons dungeons, DungeonBuffType type) => dungeons.UsedDebuffs.Contains(type);
    public static bool IsDebuff(DungeonBuffType type) => type >= DungeonBuffType.BrokenArmor;

    /// <summary>Also finds one that has run out; -1 for none.</summary>
    public static int GetBuffIndex(DungeonBuffType type, DungeonBuff[] buffs) => Array.FindIndex(buffs, buff => buff.Type == type);

    /// <summary>A crowbar opens everything; two left hands need twice the keys for a lock.</summary>
    public static bool CanOpenDoor(Dungeons dungeons, DungeonStep type) =>
        HasBuff(dungeons, DungeonBuffType.Crowbar) || dungeons.Keys >= DotRules.KeysNeeded(type, HasDebuff(dungeons, DungeonBuffType.TwoLeftHands));

    static bool IsActive(DungeonBuff[] buffs, DungeonBuffType type) => buffs.Any(buff => buff.Type == type && buff.Duration > 0);

    // ---- other screens

    public static void OpenScreen(ScreenType type) => new OpenScreenAction<NullScreenProperties>(type, NullScreenProperties.Properties).Execute();

    public static void OpenVictoryScreen() => OpenScreen(ScreenType.DungeonEnd);

    public static void OpenStatistics(ScreenType previousScreenType) =>
        new OpenScreenAction<DungeonStatsScreenProperties>(ScreenType.DungeonStats, new(previousScreenType)).Execute();

    /// <summary>To the choice of a new run, or out, where none can be begun any more.</summary>
    public static void OpenEntrances()
    {
        if (!new OpenDotModeSelectCommand(openedFromEndScreen: false).TryExecute()) Leave();
    }

    /// <summary>Whoever is still inside when the dungeon has gone is shown out: without a theme there is nothing to see, and nothing to do.</summary>
    public static void LeaveIfOver()
    {
        var model = GameModelManager.CurrentGameModel;
        if (model.Dungeons.DungeonType == IADungeonType.None && model.IsLoggedIntoCharacter()) Leave();
    }

    static void Leave()
    {
        new OpenTownCommand().Execute();
        new OpenDialogAction(new()
        {
            TitelTextID = "error_the_dungeon_is_closed_title",
            ContentTextID = "error_the_dungeon_is_closed_text",
        }, PopupType.Automatic).Execute();
    }

    public static void OpenDeathDialog()
    {
        if (ScreenManager.Instance?.IsOpen(ScreenType.DungeonDeath) == true) return;
        new OpenDialogAction<NullScreenProperties>(ScreenType.DungeonDeath, NullScreenProperties.Properties, PopupType.Automatic, hideChat: false).Execute();
    }

    public static void OpenGemOfFateSelectionDialog(Action? onGemOfFateSelected)
    {
        SoundPlayer.StopVoice();
        var properties = new DungeonGemOfFateScreenProperties(GemOfFateScreenState.Selection, onGemOfFateSelected);
        new OpenDialogAction<DungeonGemOfFateScreenProperties>(ScreenType.DungeonGemOfFateScreen, properties, hideChat: false).Execute();
    }

    /// <summary>For loot that found no room. Either way leads out of the dungeon, where the loot waits.</summary>
    public static void OpenBackpackDialog()
    {
        var properties = new DialogScreenProperties
        {
            TitelTextID = "error_need_a_free_slot_title",
            ContentTextID = "error_need_a_free_slot_text",
            OkTextID = "ok",
            OKAction = () => new OpenCharacterCommand { SourceScreenInfo = new() { SourceScreenType = ScreenType.DungeonRoom } }.Execute(),
            CloseAction = () => new OpenTownCommand().Execute(),
        };
        new OpenDialogAction(properties, PopupType.Automatic).Execute();
    }
}

namespace KestroGames.Varnquist.View.Screens;

/// <summary>Whom a character sheet shows, and how.</summary>
public sealed class CharacterScreenProperties : IScreenProperties
{
    /// <summary>An own sheet that names no companion begins with the one shown last, if he is still there.</summary>
    public CharacterScreenProperties(Player? player, Guild? guild, CharacterScreenMode mode, CompanionType companion = CompanionType.None,
        CharacterTab tab = CharacterTab.None, CharacterAttributeTab.Actions attributeTabActions = CharacterAttributeTab.Actions.Default)
    {
        Player = player;
        Guild = guild;
        Mode = mode;
        ForceTab = tab;
        AttributeTabActions = attributeTabActions;
        Companion = mode == CharacterScreenMode.Own && companion == CompanionType.None && IsThere(LastCompanion) ? LastCompanion : companion;
    }

    /// <summary>Who was shown last on an own sheet.</summary>
    public static CompanionType LastCompanion { get; set; }

    public Player? Player { get; }
    public Guild? Guild { get; }
    public CharacterScreenMode Mode { get; }
    public CharacterAttributeTab.Actions AttributeTabActions { get; }

    /// <summary>Shown instead of the own player.</summary>
    public CompanionType Companion { get; set; }

    /// <summary>Opened once, instead of the remembered tab.</summary>
    public CharacterTab ForceTab { get; set; }
    public VQSourceScreenInfo? SourceScreenInfo { get; set; }

    /// <summary>The own sheet, opened beside that of another player.</summary>
    public bool IsCompareView { get; set; }

    public bool IsOwnPlayer => Player is OwnPlayer;

    /// <summary>Only the hero's own sheet lets him buy, write and pour away.</summary>
    public bool ReadonlyView => !IsOwnPlayer || Mode != CharacterScreenMode.Own || Companion != CompanionType.None || IsCompareView;

    /// <summary>Whether the own sheet can show that one.</summary>
    public static bool IsThere(CompanionType companion) => companion switch
    {
        CompanionType.None => true,
        CompanionType.Doll => Restrictions.HasDoll(GameModelManager.CurrentGameModel),
        _ => Restrictions.HasCompanions(GameModelManager.CurrentGameModel),
    };

    static void Forget() => LastCompanion = CompanionType.None;
}

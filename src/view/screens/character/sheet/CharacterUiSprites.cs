/*
 * Holds the tab sprites in one list per button state and finds the one for a companion by using
 * the number of its type as the index. The remaining sprites are plain properties.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The tabs of the player and the three companions on the character sheet, and the boxes of its info tab.</summary>
[LiesIn("characteruisprites", "CharacterUiSprites")]
public sealed class CharacterUiSprites
{
    /// <summary>
    /// This list and the three after it must follow the numeric order of CompanionType.
    /// </summary>
    public List<Sprite> CharacterTabs { get; set; } = [];
    public List<Sprite> CharacterTabsHover { get; set; } = [];
    public List<Sprite> CharacterTabsSelected { get; set; } = [];
    public List<Sprite> CharacterTabsSelectedNoHover { get; set; } = [];

    public Sprite? InfoContainer { get; set; }
    public Sprite? ButtonPanelNormal { get; set; }
    public Sprite? InfoContainerInactive { get; set; }
    public Sprite? ContainerInfoSmall { get; set; }
    public Sprite? ContainerInfoSmallInactive { get; set; }

    public Sprite GetNormalCompanionTabSprite(CompanionType type) => Of(CharacterTabs, type);
    public Sprite GetHoverCompanionTabSprite(CompanionType type) => Of(CharacterTabsHover, type);
    public Sprite GetSelectedCompanionTabSprite(CompanionType type) => Of(CharacterTabsSelected, type);
    public Sprite GetSelectedNoHoverTabSprite(CompanionType type) => Of(CharacterTabsSelectedNoHover, type);

    public static int GetCompanionTabIndex(CompanionType type) => (int)type;

    /// <summary>
    /// An index outside the list or an empty entry gives the default sprite, so an incomplete list
    /// does not throw.
    /// </summary>
    static Sprite Of(List<Sprite> tabs, CompanionType type) => tabs.ElementAtOrDefault(GetCompanionTabIndex(type)) ?? SpriteProvider.DefaultSprite;
}

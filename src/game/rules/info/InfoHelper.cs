/*
 * Translates classes, folks and companions into page types and fetches headers and tabs for them
 * from GameDataProvider.InfoConfigs. InfoType.None means that there is no page, and
 * GetTabListBatch skips it, so callers can pass results on unchecked.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>Finds the pages of the help screen.</summary>
public static class InfoHelper
{
    /// <summary>
    /// Bert shares the warrior's page, and Warlock leads to the battlemage's.
    /// </summary>
    public static InfoType ConvertClassToInfoType(Class characterClass) => characterClass switch
    {
        Class.Warrior or Class.Bert => InfoType.Warrior,
        Class.Mage => InfoType.Mage,
        Class.Scout => InfoType.Scout,
        Class.Assassin => InfoType.Assassin,
        Class.Warlock => InfoType.Battlemage,
        Class.Berserker => InfoType.Berserker,
        Class.DemonHunter => InfoType.Demonhunter,
        Class.Druid => InfoType.Druid,
        Class.Bard => InfoType.Bard,
        Class.Necromancer => InfoType.Necromancer,
        Class.Paladin => InfoType.Paladin,
        _ => InfoType.None,
    };

    /// <summary>
    /// Counts on from Folk1 by the distance to Human, so the folk pages must follow each other in
    /// the same order as the races. Human gives Folk1, the next race the page after it.
    /// </summary>
    public static InfoType ConvertFolkToInfoType(Race race) =>
        race is >= Race.Human and <= Race.Demon ? InfoType.Folk1 + ((int)race - (int)Race.Human) : InfoType.None;

    public static InfoType ConvertCompanionTypeToBaseInfoType(CompanionType companionType, bool isOwnPlayer) => companionType switch
    {
        CompanionType.Bert => InfoType.Companion1,
        CompanionType.Mark => InfoType.Companion2,
        CompanionType.Kunigunde => InfoType.Companion3,
        _ => isOwnPlayer ? InfoType.Character : InfoType.OtherCharacter,
    };

    /// <summary>
    /// Tower companions have no page of actions.
    /// </summary>
    public static InfoType ConvertCompanionTypeToActionsType(CompanionType companionType, bool isOwnPlayer) =>
        companionType.IsTowerCompanion() ? InfoType.None : isOwnPlayer ? InfoType.CharacterActions : InfoType.OtherCharacterAction;

    /// <summary>The tabs of several pages; a page that does not exist has none.</summary>
    public static List<InfoTabBatch> GetTabListBatch(IEnumerable<InfoType> infoTypes) =>
        [.. infoTypes.Where(t => t != InfoType.None).SelectMany(t => GameDataProvider.InfoConfigs.GetConfig(t)?.TabBatches ?? [])];

    /// <summary>
    /// Without a configuration the header has empty texts and an empty picture instead of being
    /// null, so the builders can copy it straight away.
    /// </summary>
    internal static InfoHeaderDefinition GetHeader(InfoType type) =>
        GameDataProvider.InfoConfigs.GetConfig(type)?.HeaderDefinition ?? new(type, "", "", new());
}

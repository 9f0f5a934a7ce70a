/*
 * Chooses the header and tabs for a character or tower companion. InfoHelper turns companion type,
 * class and folk into page types, then fetches the tabs of those pages.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>Puts the help page of a character or a companion together.</summary>
public static class CharacterInfoBuilder
{
    public static IInfoScreenDataProvider GetDataProvider(Player player, CompanionType companionType)
    {
        bool isOwn = player is OwnPlayer;
        bool isCompanion = companionType.IsTowerCompanion();
        var baseType = InfoHelper.ConvertCompanionTypeToBaseInfoType(companionType, isOwn);
        var classType = InfoHelper.ConvertClassToInfoType(PlayerHelper.GetCompanionClass(companionType, player));
        var header = InfoHelper.GetHeader(baseType);
        // Characters show their class's picture, while companions keep that of their own page. The
        // copy leaves the shared configuration untouched.
        if (!isCompanion) header = header with { HeaderImage = InfoHelper.GetHeader(classType).HeaderImage };
        // The order here is the order of the tabs; None entries are dropped by GetTabListBatch.
        return new InfoScreenDataProvider(header, InfoHelper.GetTabListBatch(
        [
            baseType,
            isCompanion ? InfoType.CompanionsGeneral : InfoType.None,
            InfoHelper.ConvertFolkToInfoType(PlayerHelper.GetCompanionFolk(companionType, player)),
            classType,
            InfoHelper.ConvertCompanionTypeToActionsType(companionType, isOwn),
        ]));
    }
}

/*
 * Numbers the kinds of snack from 1 to 14, so that a default GuildTournamentSnack, with type 0, is
 * Invalid.
 */
namespace KestroGames.Varnquist.Models;

public enum GuildTournamentSnackType
{
    Invalid = 0,
    ChocoChillis = 1,
    PeppermintChocolate = 2,
    ElectroShock = 3,
    ChiliIce = 4,
    MagicGum = 5,
    MintGum = 6,
    BeerBiscuits = 7,
    GingerBreadHeart = 8,
    FortuneCookie = 9,
    Spinach = 10,
    StoneBuiscuit = 11,
    GranolaBar = 12,
    ChocolateCoin = 13,
    ProteinShake = 14,
}

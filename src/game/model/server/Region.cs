/*
 * Config.GetNewestServer treats None like Europe; Config.GetRegionForCountry returns only Americas
 * or Europe.
 */
namespace KestroGames.Varnquist.Models;

public enum Region
{
    None = 0,
    Europe = 1,
    Asia = 2,
    Americas = 3,
    Africa = 4,
    Oceania = 5,
}

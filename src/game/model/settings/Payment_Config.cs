/*
 * Wraps the payment extras, created up front with their empty defaults.
 */
namespace KestroGames.Varnquist.Models;

public sealed class Payment_Config
{
    public Extras extras = new();
}

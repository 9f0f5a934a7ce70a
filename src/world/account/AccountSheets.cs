/*
 * Supplies the character's invoice mail, or null while there is none, and a home id: hero 17 of
 * world w2 gives ":W2-17".
 */
namespace KestroGames.PracticeWorld;

sealed class AccountSheets : Sheets
{
    protected override IEnumerable<Sheet> List =>
    [
        new("mailinvoice", me => me.Character.InvoiceMail is { Length: > 0 } mail ? ":" + mail : null),
        new("vqhomeid", me => FormattableString.Invariant($":{me.World.ToUpperInvariant()}-{me.ID}")),
    ];
}

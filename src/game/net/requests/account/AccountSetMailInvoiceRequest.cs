namespace KestroGames.Varnquist.Network.Requests;

public sealed class AccountSetMailInvoiceRequest(string mail, string mailRepeat)
    : ARequest("AccountSetMailInvoice", mail.EscapeString(), mailRepeat.EscapeString());

namespace KestroGames.Varnquist.View.Screens;

/// <summary>The small changes to an account, or to a character that has a password of its own.</summary>
public enum ChangeAccountMode
{
    None = 0,
    ChangeMailCharacter = 1,
    ChangePasswordCharacter = 2,
    ChangeMailAccount = 3,
    ChangePasswordAccount = 4,
    AddMailAccount = 5,
    RemoveSSOAccount = 6,
    AddSSOAccount = 7,
    ChangeInvoiceMailVQA = 8,
    AddInvoiceMailVQA = 9,
    ChangeInvoiceMailCharacter = 10,
    AddInvoiceMailCharacter = 11,
}

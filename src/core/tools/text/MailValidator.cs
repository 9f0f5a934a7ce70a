namespace KestroGames.Core.Tools;

/// <summary>Whether a text can be a mail address at all.</summary>
public static class MailValidator
{
    public static bool IsValidMail(string? mail) =>
        mail is not null && !mail.Contains(',') && !mail.Contains(' ') && mail.Split('@') is [var name, var domain]
            && IsValidName(name) && IsValidDomain(domain);

    public static bool IsValidName(string name) =>
        name.Length > 0 && ((name[0] == '"' && name[^1] == '"') || (name[0] != '.' && name[^1] != '.' && !name.Contains("..") && !name.Contains('"')));

    /// <summary>At least two parts, the last of two letters or more.</summary>
    public static bool IsValidDomain(string domain) =>
        domain.Length >= 3 && char.IsLetterOrDigit(domain[0]) && domain[^1] != '.' && domain.LastIndexOf('.') is >= 0 and var dot && dot < domain.Length - 2;
}

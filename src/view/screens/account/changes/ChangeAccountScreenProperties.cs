namespace KestroGames.Varnquist.View.Screens;

/// <summary>Which change of mail, password or sign-on method the player wants to make.</summary>
public sealed record ChangeAccountScreenProperties : IScreenProperties
{
    public ChangeAccountMode Mode { get; init; }

    /// <summary>The character's world, for a change of his own mail or password.</summary>
    public string Server { get; init; } = "";

    public string PlayerName { get; init; } = "";

    /// <summary>The one to add or to remove.</summary>
    public SsoAuthenticationMethods Method { get; init; }

    /// <summary>What was typed, in the order of the fields, when the dialog comes back after an error.</summary>
    public IReadOnlyList<string> PreviousInputs { get; init; } = [];
    public bool KeepPreviousInputs => PreviousInputs.Count > 0;

    /// <summary>Runs once the player has read that his invoices go to the new address.</summary>
    public Action? FollowUpAction { get; init; }
}

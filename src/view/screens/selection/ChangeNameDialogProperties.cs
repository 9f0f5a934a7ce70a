namespace KestroGames.Varnquist.View.Screens;

/// <summary>What <see cref="ChangeNameDialog"/> is to rename.</summary>
public sealed class ChangeNameDialogProperties : DialogScreenProperties
{
    public string CurrentName { get; set; } = "";

    /// <summary>The guild's name, not the character's.</summary>
    public bool IsGuildName { get; set; }

    /// <summary>A character of an account logs in anew instead.</summary>
    public Action? OnSuccessAction { get; set; }

    /// <summary>Goes on after that login.</summary>
    public ACommand<GameModel>? FollowCommand { get; set; }
}

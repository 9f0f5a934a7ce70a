namespace KestroGames.Varnquist.View.Screens;

/// <summary>Where the player picks the character to play.</summary>
public sealed class VQAccountCharacterSelectionScreen : AVQScreen<NullScreenProperties>
{
    /// <summary>Whose password a link would recover.</summary>
    public static PlayerData? LastClickedPlayer { get; set; }

    public override ScreenType Type => ScreenType.PlayerSelect;

    /// <summary>Shows whether the game's streaming channel is live.</summary>
    public void SetupTwitch() { } // shell

    public override void HandleKeyInput() { }
    public override void RegisterEvents() { }
    public override void UnregisterEvents() { }
    public override void OnOpenScreen() { }
    public override void OnCloseScreen() { }
    public override void OnRefocusScreen() { }
}

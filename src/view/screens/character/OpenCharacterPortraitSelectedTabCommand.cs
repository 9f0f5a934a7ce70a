namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the own sheet at a certain tab.</summary>
public sealed class OpenCharacterPortraitSelectedTabCommand(CharacterTab tab) : OpenCharacterCommand
{
    protected override CharacterTab ForceTab => tab;
}

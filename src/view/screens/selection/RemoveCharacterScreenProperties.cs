/*
 * Hands the removal dialogs their character, without which they cannot be opened.
 */
namespace KestroGames.Varnquist.View.Screens;

public sealed class RemoveCharacterScreenProperties : IScreenProperties
{
    public required PlayerData SelectedCharacter { get; init; }
}

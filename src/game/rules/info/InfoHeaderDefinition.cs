/*
 * Describes a help page's header; as a record it can be copied with changes.
 */
namespace KestroGames.Varnquist.Models;

public sealed record InfoHeaderDefinition(InfoType Type, string TitleID, string TextID, ImageDefinition HeaderImage);

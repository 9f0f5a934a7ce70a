/*
 * Names the comic whose config, pictures and entrances ComicScreen looks up.
 */
namespace KestroGames.Varnquist.View.Screens;

public sealed record ComicScreenProperties(ComicType ComicType) : IScreenProperties;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>Where the album, or the library's table of contents, opens.</summary>
public sealed record AlbumScreenProperties(ScrapbookEncyclopediaType Encyclopedia = ScrapbookEncyclopediaType.None,
    ScrapbookVolumeType Volume = ScrapbookVolumeType.None, ScrapbookChapterType Chapter = ScrapbookChapterType.None) : IScreenProperties;

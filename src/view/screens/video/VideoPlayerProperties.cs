namespace KestroGames.Varnquist.View.Screens;

/// <param name="VideoAssetPath">The film's address, without a query.</param>
public sealed record VideoPlayerProperties(AUIAction? FollowAction, string VideoAssetPath) : IScreenProperties;

/*
 * Carries the id by which the news dialog looks up its message.
 */
namespace KestroGames.Varnquist.View.Screens;

public sealed class NewSystemMessageProperties(long id) : IScreenProperties
{
    public long ID { get; } = id;
}

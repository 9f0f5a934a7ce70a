using System.Text;

namespace KestroGames.Engine;

/// <summary>What the program says on the terminal. Its reader may have gone, or the disk behind it be full: that ends no game.</summary>
public sealed class Terminal : TextWriter
{
    readonly Func<TextWriter> console;

    Terminal(Func<TextWriter> console) => this.console = console;

    public static Terminal Output { get; } = new(() => Console.Out);
    public static Terminal Errors { get; } = new(() => Console.Error);

    public override Encoding Encoding => Encoding.UTF8;

    public override void Write(char value) => Write(value.ToString());

    public override void Write(string? value)
    {
        try
        {
            console().Write(value);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
        }
    }

    /// <summary>In one piece, since several threads may speak.</summary>
    public override void WriteLine(string? value) => Write(value + Environment.NewLine);
}

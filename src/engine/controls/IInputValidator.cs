namespace KestroGames.Engine;

/// <summary>Decides what becomes of a typed character; may insert it itself. 0 refuses it.</summary>
public interface IInputValidator
{
    char Validate(ref string text, ref int position, char character);
}

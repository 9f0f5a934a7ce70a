/*
 * Checks one typed character at a time and, if it passes, inserts it into the text and moves the
 * position on by itself.
 */
namespace KestroGames.Core.UI;

/// <summary>Letters, digits, and white space inside: the characters of names.</summary>
public sealed class NameValidator : IInputValidator
{
    public int MaxLength { get; set; }
    public bool MultipleWhitespaces { get; set; }

    public void Init(int maxLength, bool multipleWhitespaces)
    {
        MaxLength = maxLength;
        MultipleWhitespaces = multipleWhitespaces;
    }

    public char Validate(ref string text, ref int position, char character)
    {
        // White space needs a position of at least 1, and without MultipleWhitespaces a text like
        // "Ann Lee" takes no more of it. While MaxLength is 0 nothing is accepted.
        bool accepted = text.Length < MaxLength && (char.IsLetterOrDigit(character)
            || (char.IsWhiteSpace(character) && position >= 1 && (MultipleWhitespaces || !text.Contains(' '))));
        // On refusal, text and position stay untouched.
        if (!accepted) return '\0';
        text = text.Insert(position, character.ToString());
        position++;
        return character;
    }
}

namespace KestroGames.Core.UI;

/// <summary>Switches a field between two content types: shows or hides a password.</summary>
public class InputFieldModeToggle : Component
{
    public ContentType Mode01 { get; set; } = ContentType.Password;
    public ContentType Mode02 { get; set; } = ContentType.Standard;

    public void SwitchMode(InputField inputField)
    {
        inputField.ContentType = inputField.ContentType == Mode01 ? Mode02 : Mode01;
        inputField.MoveCaretToEnd();
    }
}

namespace KestroGames.Engine;

public enum ContentType
{
    Standard, Autocorrected, IntegerNumber, DecimalNumber, Alphanumeric, Name, EmailAddress, Password, Pin, Custom,
}

/// <summary>Decides what becomes of a typed character; may insert it itself. 0 refuses it.</summary>
public interface IInputValidator
{
    char Validate(ref string text, ref int position, char character);
}

public class InputField : Selectable, IClick, IDrag, IWheel
{
    [Bound] protected RichText textComponent = null!;
    [Bound] protected Graphic? placeholder;

    public virtual string Text { get; set; } = "";
    public ContentType ContentType { get; set; }
    public bool MultiLine { get; set; }
    public bool ReadOnly { get; set; }
    /// <summary>0: no limit.</summary>
    public int CharacterLimit { get; set; }
    public IInputValidator? Validator { get; set; }
    public float CaretWidth { get; set; } = 4;
    /// <summary>Times a second.</summary>
    public float CaretBlinkRate { get; set; } = 1;
    public int CaretPosition { get; set; }
    public Scrollbar? VerticalBar { get; set; }
    public bool IsFocused { get; private set; }

    public UIEvent<string> Selected { get; set; } = new();
    public UIEvent<string> Deselected { get; set; } = new();
    public UIEvent<string> Changed { get; set; } = new();
    public UIEvent<string> Submitted { get; set; } = new();
    public UIEvent<string> EndEdited { get; set; } = new();

    public virtual void SetSilently(string text) => Text = text;
    public void Activate() => Input.Selected = Object;
    public void MoveCaretToEnd() { }
    public void SelectAll() { }

    public virtual void OnPointerClick(PointerEvent e) { }
    public virtual void OnBeginDrag(PointerEvent e) { }
    public virtual void OnDrag(PointerEvent e) { }
    public virtual void OnEndDrag(PointerEvent e) { }
    public virtual void OnScroll(PointerEvent e) { }
}

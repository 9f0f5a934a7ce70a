/*
 * Edits a text through keyboard, pointer and clipboard, and shows it in a text component. The
 * text, caret and selection live in a TextEdit shared with InputMarks, which draws the marks and
 * scrolls. Selecting the field subscribes it to typed text and keys; deselecting or disabling it
 * ends that. Changes end in Tell, which refreshes the display and raises Changed if the text
 * differs, while caret moves end in marks.Follow.
 */
namespace KestroGames.Engine;

/// <summary>An editable text. The parent of its text component is the window that the text scrolls behind.</summary>
public class InputField : Selectable, IClick, IDrag, IWheel
{
    const double DoubleClickSeconds = 0.4;

    /// <summary>Characters, in a field without a limit. A whole book on the clipboard would take minutes to come in letter by letter.</summary>
    const int LongestTyped = 10_000;

    [Bound] protected RichText textComponent = null!;
    [Bound] protected Graphic? placeholder;

    readonly TextEdit edit = new();
    ContentType contentType;
    int characterLimit;
    /// <summary>
    /// Created when the field is first enabled and kept from then on; calls that come earlier skip
    /// it.
    /// </summary>
    InputMarks? marks;
    Scrollbar? verticalBar;
    /// <summary>
    /// The first press is infinitely far from this, so it cannot pass for a double click.
    /// </summary>
    double lastClick = double.NegativeInfinity;
    /// <summary>
    /// Narrower than being selected: a read-only field is selected without it, and so can move the
    /// caret and copy but not change its text.
    /// </summary>
    bool focused;
    // Whoever hears of a submitted text may ask for the next one.
    bool keepsFocus;

    public virtual string Text { get => edit.Text; set => Replace(value, notify: true); }

    public ContentType ContentType
    {
        get => contentType;
        set
        {
            contentType = value;
            ShowText();
        }
    }

    public bool MultiLine { get; set; }

    /// <summary>Can be read and copied. Its markup counts, so its links work.</summary>
    public bool ReadOnly { get; set; }

    /// <summary>0: no limit.</summary>
    public int CharacterLimit
    {
        get => characterLimit;
        set
        {
            characterLimit = value;
            // Assigning the text to itself sends it through Replace, which cuts it to the new
            // limit and raises Changed.
            if (value > 0 && edit.Text.Length > value) Text = edit.Text;
        }
    }

    public IInputValidator? Validator { get; set; }
    public float CaretWidth { get; set; } = 4;
    /// <summary>Times a second; 0 stands still.</summary>
    public float CaretBlinkRate { get; set; } = 1;
    /// <summary>None: the colour of the text.</summary>
    public Color? CaretColor { get; set; }
    public Color SelectionColor { get; set; } = new(0.95f, 0.7f, 0.2f, 0.45f);

    public int CaretPosition
    {
        get => edit.Caret;
        set => Move(value, select: false);
    }

    public string SelectedText => edit.Selected;

    /// <summary>0 at the top.</summary>
    public Scrollbar? VerticalBar
    {
        get => verticalBar;
        set
        {
            verticalBar?.Changed.RemoveListener(OnBarMoved);
            verticalBar = value;
            if (Running) verticalBar?.Changed.AddListener(OnBarMoved);
        }
    }

    /// <summary>Being edited: typed text and keys belong to it.</summary>
    public bool IsFocused => focused;

    public RichText TextComponent { get => textComponent; set => textComponent = value; }
    public Graphic? Placeholder { get => placeholder; set => placeholder = value; }

    public UIEvent<string> Selected { get; set; } = new();
    public UIEvent<string> Deselected { get; set; } = new();
    public UIEvent<string> Changed { get; set; } = new();
    public UIEvent<string> Submitted { get; set; } = new();
    public UIEvent<string> EndEdited { get; set; } = new();

    public virtual void SetSilently(string text) => Replace(text, notify: false);

    public void Activate()
    {
        // Tells the Return branch in Change that a listener of Submitted wants to go on editing.
        keepsFocus = true;
        Input.Selected = Object;
    }

    public void MoveCaretToEnd() => Move(edit.Text.Length, select: false);

    public void SelectAll()
    {
        edit.Select(0, edit.Text.Length);
        marks?.Follow();
    }

    /// <summary>Back to the beginning of the text.</summary>
    public void ScrollToStart() => marks?.ScrollTo(0);

    // ---- life

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        marks ??= new InputMarks(this, edit);
        // The VerticalBar setter may have added this listener already; removing it first keeps a
        // single registration.
        verticalBar?.Changed.RemoveListener(OnBarMoved);
        verticalBar?.Changed.AddListener(OnBarMoved);
        ShowText();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        // A destroyed field is no longer told that it was deselected.
        StopListening();
        verticalBar?.Changed.RemoveListener(OnBarMoved);
    }

    protected internal override void OnLateUpdate() => marks?.Update();

    public override void OnSelect()
    {
        base.OnSelect();
        focused = !ReadOnly && IsInteractable;
        Input.Typed += OnTyped;
        Input.Edited += OnKey;
        marks?.Follow();
        Selected.Invoke(Text);
    }

    public override void OnDeselect()
    {
        // Read before StopListening clears it, since EndEdited is raised only for a field that was
        // being edited.
        bool edited = focused;
        StopListening();
        edit.MoveTo(edit.Caret);
        marks?.Follow();
        if (edited) EndEdited.Invoke(Text);
        base.OnDeselect();
        Deselected.Invoke(Text);
    }

    void StopListening()
    {
        Input.Typed -= OnTyped;
        Input.Edited -= OnKey;
        focused = false;
    }

    // ---- pointer

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        if (e.PointerId == PointerEvent.Right || !IsInteractable || marks == null) return;
        int at = marks.At(e.Position);
        bool again = Time.Real - lastClick < DoubleClickSeconds;
        lastClick = Time.Real;
        // The first press left the caret at its character, so a word is selected only when the
        // second press comes within 0.4 seconds and hits the same place.
        if (again && at == edit.Caret) edit.SelectWord(at);
        else edit.MoveTo(at, select: IsShiftHeld);
        marks.Follow();
    }

    public virtual void OnPointerClick(PointerEvent e) { }
    public virtual void OnBeginDrag(PointerEvent e) { }

    public virtual void OnDrag(PointerEvent e)
    {
        if (e.PointerId != PointerEvent.Right && IsInteractable && marks != null) Move(marks.At(e.Position), select: true);
    }

    public virtual void OnEndDrag(PointerEvent e) { }
    public virtual void OnScroll(PointerEvent e) => marks?.Turn(e.Wheel.Y);

    void OnBarMoved(float value) => marks?.ScrollTo(value);

    // ---- keys

    static bool IsShiftHeld => Input.Held(Key.LeftShift) || Input.Held(Key.RightShift);

    static bool IsCommandHeld =>
        Input.Held(Key.LeftControl) || Input.Held(Key.RightControl) || Input.Held(Key.LeftMeta) || Input.Held(Key.RightMeta);

    /// <summary>
    /// Empty, so that the base class's answer to a direction does not run here; OnKey gives the
    /// arrow keys their meaning.
    /// </summary>
    public override void OnMove(Vector2 direction) { }

    void OnTyped(string text)
    {
        if (focused) Insert(text);
    }

    void OnKey(Key key)
    {
        bool shift = IsShiftHeld, command = IsCommandHeld;
        switch (key)
        {
            // These two arms must precede the plain arrows: without shift, an arrow goes to the
            // edge of the selection instead of one step from the caret.
            case Key.Left when edit.HasSelection && !shift: Move(edit.Start, false); break;
            case Key.Right when edit.HasSelection && !shift: Move(edit.End, false); break;
            case Key.Left: Move(command ? edit.PreviousWord(edit.Caret) : edit.Previous(edit.Caret), shift); break;
            case Key.Right: Move(command ? edit.NextWord(edit.Caret) : edit.Next(edit.Caret), shift); break;
            // Without lines to move between, up means the start of the text and down its end.
            case Key.Up: Move(MultiLine && marks != null ? marks.Line(-1) : 0, shift); break;
            case Key.Down: Move(MultiLine && marks != null ? marks.Line(1) : edit.Text.Length, shift); break;
            // On the first line the search gives -1, so the result is 0. In "ab\ncd" with the
            // caret at 4, the break at 2 gives 3, the start of "cd".
            case Key.Home: Move(command || !MultiLine ? 0 : edit.Text.AsSpan(0, edit.Caret).LastIndexOf('\n') + 1, shift); break;
            // Goes to the next line break at or after the caret, or to the end of the text when
            // none follows.
            case Key.End: Move(command || !MultiLine || edit.Text.IndexOf('\n', edit.Caret) is not (>= 0 and var end) ? edit.Text.Length : end, shift); break;
            case Key.A when command: SelectAll(); break;
            case Key.C when command: Copy(); break;
            default:
                // Keys that alter the text, submit it or leave the field need focus; those above
                // also work in a read-only field.
                if (focused) Change(key, command);
                break;
        }
    }

    void Change(Key key, bool command)
    {
        switch (key)
        {
            case Key.Backspace: Delete(command ? edit.PreviousWord(edit.Caret) : edit.Previous(edit.Caret)); break;
            case Key.Delete: Delete(command ? edit.NextWord(edit.Caret) : edit.Next(edit.Caret)); break;
            case Key.X when command:
                // Copy refuses a hidden text or an empty selection, and then nothing is cut.
                if (Copy()) Delete(edit.Caret);
                break;
            case Key.V when command: Insert(Device.Clipboard); break;
            case Key.Return or Key.KeypadEnter when MultiLine: Insert("\n"); break;
            case Key.Return or Key.KeypadEnter:
                // Cleared first, so that only an Activate during Submitted keeps the field
                // selected. The second test leaves alone a selection that a listener has moved
                // elsewhere.
                keepsFocus = false;
                Submitted.Invoke(Text);
                if (!keepsFocus && Input.Selected == Object) Input.Selected = null;
                break;
            case Key.Escape: Input.Selected = null; break;
        }
    }

    /// <summary>A hidden text is not given away.</summary>
    bool Copy()
    {
        if (!edit.HasSelection || contentType.IsHidden()) return false;
        // The caret can stand behind what is seen: markup is longer.
        string text = ReadOnly ? textComponent.PlainText : edit.Text;
        Device.Clipboard = text[Math.Min(edit.Start, text.Length)..Math.Min(edit.End, text.Length)];
        return true;
    }

    void Delete(int to)
    {
        string before = edit.Text;
        edit.DeleteTo(to);
        Tell(before, notify: true);
    }

    /// <summary>Types a text character by character, so that every rule counts.</summary>
    void Insert(string text)
    {
        // Taken before the selection is deleted, so a whole paste raises Changed once at most, and
        // not at all if it restores the same text.
        string before = edit.Text;
        edit.Delete();
        int longest = characterLimit > 0 ? characterLimit : LongestTyped;
        foreach (char typed in text.ReplaceLineEndings("\n"))
        {
            char c = typed;
            // Pasting "a\r\nb" gives "ab" in a single-line field, while a multi-line one keeps the
            // break as "\n".
            if (char.IsControl(c) && !(c == '\n' && MultiLine)) continue;
            // A high surrogate counts as two, so a pair is not begun without room for both halves:
            // at length 4 with a limit of 5, typing stops before it.
            if (edit.Text.Length + (char.IsHighSurrogate(c) ? 2 : 1) > longest) break;
            if (Validator == null) c = contentType.Accept(edit.Text, edit.Caret, c);
            else
            {
                string own = edit.Text;
                int position = edit.Caret;
                c = Validator.Validate(ref own, ref position, c);
                // The validator has edited the text itself, so its text and position are taken
                // over and the character it returned is ignored.
                if (own != edit.Text)
                {
                    edit.Replace(own);
                    edit.MoveTo(position);
                    continue;
                }
            }
            if (c != '\0') edit.Insert(c.ToString());
        }
        Tell(before, notify: true);
    }

    void Move(int position, bool select)
    {
        edit.MoveTo(position, select);
        marks?.Follow();
    }

    void Replace(string? text, bool notify)
    {
        text ??= "";
        // Steps back one place if the cut would split a surrogate pair: with a limit of 5 and a
        // high surrogate at index 4, four characters remain.
        if (characterLimit > 0 && text.Length > characterLimit)
            text = text[..(char.IsHighSurrogate(text[characterLimit - 1]) ? characterLimit - 1 : characterLimit)];
        string before = edit.Text;
        edit.Replace(text);
        if (!focused) edit.MoveTo(text.Length);
        Tell(before, notify);
    }

    /// <summary>
    /// The display is refreshed even when nothing changed or the caller wants silence; only the
    /// event depends on both.
    /// </summary>
    void Tell(string before, bool notify)
    {
        ShowText();
        if (notify && before != edit.Text) Changed.Invoke(edit.Text);
    }

    void ShowText()
    {
        // Properties may be set before the component is bound; OnEnabled calls this again.
        if (textComponent == null) return;
        textComponent.RichTags = ReadOnly;
        // One dot for each char of the text keeps positions in the shown text equal to those in
        // the edited one, on which caret and clicks rely.
        textComponent.Markup = contentType.IsHidden() ? new string('•', edit.Text.Length) : edit.Text;
        if (placeholder != null) placeholder.Enabled = edit.Text == "";
        marks?.Follow();
    }
}

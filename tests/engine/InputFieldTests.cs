/*
 * Types, presses keys and points at an input field in an offscreen scene, then checks its text,
 * caret, selection and events. Field builds the object and records its events in heard, in the
 * order in which they are raised; Chord adds held keys. A test activates or clicks the field
 * before typing, because typing goes to whatever is selected. Several tests clear heard halfway,
 * so that it holds just the events of the last step.
 */
using System.Numerics;
using KestroGames.Tests;

namespace KestroGames.Engine.Tests;

public class InputFieldTests : Fresh
{
    readonly OffscreenHost host = new(600, 300);
    readonly List<string> heard = [];

    public override void Dispose()
    {
        host.Dispose();
        base.Dispose();
    }

    InputField Field(float width = 500, float height = 40, Action<InputField>? setUp = null, string name = "field")
    {
        // Kept inactive until the text component, the listeners and the caller's setUp are in
        // place, so the field wakes fully wired.
        var o = new SceneObject(name) { Active = false };
        o.Rect.SetParent(Main.Root.Rect, keepWorldPosition: false);
        o.Rect.AnchorMin = o.Rect.AnchorMax = o.Rect.Pivot = Vector2.Zero;
        o.Rect.AnchoredPosition = new(20, 20);
        o.Rect.SizeDelta = new(width, height);
        o.Add<Painted>();
        var text = Scene.Box<RichText>("text", o.Rect, 0, 0, width, height);
        text.Align = TextAlign.Left;
        var field = o.Add<InputField>();
        field.TextComponent = text;
        field.Changed.AddListener(t => heard.Add(t));
        field.Submitted.AddListener(t => heard.Add("submit " + t));
        field.EndEdited.AddListener(t => heard.Add("end " + t));
        setUp?.Invoke(field);
        o.Active = true;
        return field;
    }

    /// <summary>
    /// The held key is let go after the last of the keys, so one chord can repeat a move: Shift
    /// with Right twice selects two characters.
    /// </summary>
    void Chord(Key held, params Key[] keys)
    {
        Input.Press(held);
        foreach (var key in keys) host.Press(key);
        Input.Release(held);
        host.Frame();
    }

    /// <summary>
    /// Unfit characters are dropped one by one and the rest is kept. A minus counts at the front
    /// alone, so "-1-2.a3" gives -123; a comma becomes the decimal point, and a second separator is
    /// dropped. Name drops a leading blank, joins double blanks and sets the capitals itself,
    /// though not after an apostrophe. EmailAddress lets through one @ and no two dots in a row.
    /// </summary>
    [Theory]
    [InlineData(ContentType.Standard, "a<b>1 é", "a<b>1 é")]
    [InlineData(ContentType.IntegerNumber, "-1-2.a3", "-123")]
    [InlineData(ContentType.DecimalNumber, "1,5.5x", "1.55")]
    [InlineData(ContentType.Alphanumeric, "aB 3-é", "aB3")]
    [InlineData(ContentType.Name, " annA  o'neill bos", "Anna O'neill Bos")]
    [InlineData(ContentType.EmailAddress, "a b..c@d@e.x", "ab.c@de.x")]
    [InlineData(ContentType.Pin, "1a2", "12")]
    public void Each_content_type_takes_its_characters(ContentType type, string typed, string text)
    {
        var field = Field(setUp: f => f.ContentType = type);
        host.Click(field.Object);
        host.Type(typed);
        Assert.Equal(text, field.Text);
        // A pin is masked in what is shown, while Text keeps the digits. For Standard the equality
        // also proves that a typed tag is shown as it is and not taken as markup.
        Assert.Equal(type == ContentType.Pin ? "••" : text, field.TextComponent.PlainText);
    }

    [Fact]
    public void Keys_edit_select_copy_and_end()
    {
        var field = Field(setUp: f => f.CharacterLimit = 14);
        field.Activate();
        // The limit of 14 cuts the name after "Bristleb"; Backspace, Home and Delete then leave
        // "erta Bristle" with the caret at 0.
        host.Type("Berta Bristlebeard");
        Assert.Equal("Berta Bristleb", field.Text);
        host.Press(Key.Backspace);
        host.Press(Key.Home);
        host.Press(Key.Delete);
        // Jumps over the first word and its blank to index 5, so the D lands right before the B.
        Chord(Key.LeftControl, Key.Right);
        host.Type("D");
        Assert.Equal("erta DBristle", field.Text);

        // The caret stands at 6, behind the D, so two steps select "Br", which the cut moves to
        // the clipboard and the paste puts at the end.
        Chord(Key.LeftShift, Key.Right, Key.Right);
        Chord(Key.LeftControl, Key.X);
        host.Press(Key.End);
        Chord(Key.LeftControl, Key.V);
        Assert.Equal(("erta DistleBr", "Br"), (field.Text, Device.Clipboard));

        heard.Clear();
        // In a field of one line the line break submits instead of being inserted. Submitted comes
        // before EndEdited, and afterwards nothing is selected, so the x goes nowhere.
        host.Type("\n");
        Assert.Equal(["submit erta DistleBr", "end erta DistleBr"], heard);
        host.Type("x");
        Assert.Equal((null, "erta DistleBr"), (Input.Selected, field.Text));
    }

    /// <summary>
    /// The handler calls Activate while the submit is still being dealt with. The end of the edit
    /// that follows a submit must not undo this, or "two" would be lost.
    /// </summary>
    [Fact]
    public void A_field_that_asks_for_the_next_text_keeps_the_keys()
    {
        var field = Field(setUp: f => f.Submitted.AddListener(_ =>
        {
            f.Text = "";
            f.Activate();
        }));
        field.Activate();
        host.Type("one\n");
        host.Type("two");
        Assert.Equal("two", field.Text);
    }

    [Fact]
    public void What_is_pasted_keeps_its_lines_but_no_whole_book_comes_in()
    {
        var field = Field(setUp: f => f.MultiLine = true);
        field.Activate();
        // Windows line ends shrink to a single character, and the total is cut at 10,000 although
        // no CharacterLimit is set. The first nine characters cover both lines, their breaks and
        // one x.
        Device.Clipboard = "one\r\ntwo\r\n" + new string('x', 20_000);
        Chord(Key.LeftControl, Key.V);
        Assert.Equal(("one\ntwo\nx", 10_000), (field.Text[..9], field.Text.Length));
    }

    /// <summary>
    /// The mushroom takes two UTF-16 units. "abc" leaves room for one, so it is left out whole,
    /// both when set and when typed; after Backspace two units are free and it fits exactly.
    /// </summary>
    [Fact]
    public void A_limit_leaves_no_half_of_a_character()
    {
        var field = Field(setUp: f => f.CharacterLimit = 4);
        field.Text = "abc🍄";
        Assert.Equal("abc", field.Text);
        field.Activate();
        host.Type("🍄");
        Assert.Equal("abc", field.Text);
        host.Press(Key.Backspace);
        host.Type("🍄");
        Assert.Equal("ab🍄", field.Text);
    }

    [Fact]
    public void A_caret_within_a_character_stands_before_it()
    {
        var field = Field(setUp: f => f.Text = "🍄🍄");
        field.Activate();
        // Index 1 lies between the two units of the first mushroom. Delete has to take a whole
        // pair, so that one intact mushroom is left.
        field.CaretPosition = 1;
        host.Press(Key.Delete);
        Assert.Equal("🍄", field.Text);
    }

    [Fact]
    public void The_home_key_stays_on_its_line()
    {
        var field = Field(height: 100, setUp: f => f.MultiLine = true);
        field.Activate();
        // The breaks are at 0 and 4, so the last line starts at 5. The empty first line is the
        // edge case: there Home has nowhere to go and stays at 0.
        host.Type("\none\ntwo");
        host.Press(Key.Home);
        Assert.Equal(5, field.CaretPosition);
        field.CaretPosition = 0;
        host.Press(Key.Home);
        Assert.Equal(0, field.CaretPosition);
    }

    [Fact]
    public void A_destroyed_field_hears_no_more_typing()
    {
        Field().Activate();
        Input.Selected!.Destroy();
        host.Type("lost");
        // The list is empty altogether, so destroying the field raises no EndEdited either.
        Assert.Empty(heard);
    }

    [Fact]
    public void The_pointer_places_the_caret_and_selects()
    {
        var field = Field();
        field.Text = "one two three";
        host.Frame();
        Vector2 At(int character)
        {
            var place = field.TextComponent.CharacterPlace(character);
            // One unit right of the character's left edge, which places the caret before that
            // character.
            return field.TextComponent.Rect.ToScreen(new(place.X + 1, place.Center.Y));
        }

        // From before the t at 4 to before the blank at 7 selects "two", and typing replaces it.
        Pointer.Press(At(4));
        Pointer.Move(At(7));
        Pointer.Release(At(7));
        host.Frame();
        Assert.Equal("two", field.SelectedText);
        host.Type("2");
        Assert.Equal("one 2 three", field.Text);

        // A second goes by, which sets the drag's press apart from the double press below. Index 8
        // is inside "three", and the double press takes the whole word.
        host.Run(1);
        for (int i = 0; i < 2; i++)
        {
            Pointer.Press(At(8));
            Pointer.Release(At(8));
        }
        host.Frame();
        Assert.Equal("three", field.SelectedText);

        // Whoever is pressed next ends the edit first.
        heard.Clear();
        var button = Scene.Box<Button>("button", null, 0, 200, 100, 50);
        button.Click.AddListener(() => heard.Add("click"));
        host.Click(button.Object);
        Assert.Equal(["end one 2 three", "click"], heard);
    }

    [Fact]
    public void A_long_text_scrolls_with_its_caret_and_its_bar()
    {
        var bar = Scene.Box<Scrollbar>("bar", null, 560, 20, 20, 100);
        var field = Field(height: 100, setUp: f =>
        {
            f.MultiLine = true;
            f.VerticalBar = bar;
        });
        field.Activate();
        // Digit n stands at index 2(n - 1), so 0 is the first line and 14 the last. Up goes from
        // 15, behind the 8, to 13, behind the 7.
        host.Type("1\n2\n3\n4\n5\n6\n7\n8");
        Assert.Equal("1\n2\n3\n4\n5\n6\n7\n8", field.Text);
        Assert.InRange(bar.Size, 0.2f, 0.6f);
        Assert.Equal(1, bar.Value, 0.01f);
        Assert.True(Seen(14) && !Seen(0));
        host.Press(Key.Up);
        Assert.Equal(13, field.CaretPosition);
        Chord(Key.LeftControl, Key.Home);
        Assert.Equal((0, 0), (field.CaretPosition, bar.Value));
        Assert.True(Seen(0) && !Seen(14));
        // Moves the text through the bar alone: the caret is still at 0, yet the last line comes
        // into view.
        bar.Value = 1;
        host.Frame();
        Assert.True(Seen(14));

        // Compares screen places, since text that is scrolled away still has a place, but one
        // outside the field's rectangle.
        bool Seen(int character)
        {
            var place = field.TextComponent.CharacterPlace(character);
            return field.Rect.ContainsScreenPoint(field.TextComponent.Rect.ToScreen(place.Center));
        }
    }
}

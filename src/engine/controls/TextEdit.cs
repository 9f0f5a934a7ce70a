using System.Globalization;

namespace KestroGames.Engine;

/// <summary>A text with a caret and the other end of its selection. Steps never split a visible character.</summary>
sealed class TextEdit
{
    public string Text { get; private set; } = "";
    public int Caret { get; private set; }
    public int Anchor { get; private set; }

    public int Start => Math.Min(Caret, Anchor);
    public int End => Math.Max(Caret, Anchor);
    public bool HasSelection => Caret != Anchor;
    public string Selected => Text[Start..End];

    public void Replace(string text)
    {
        Text = text;
        Caret = Place(Caret);
        Anchor = Place(Anchor);
    }

    /// <param name="select">Keeps the other end where it is.</param>
    public void MoveTo(int position, bool select = false)
    {
        Caret = Place(position);
        if (!select) Anchor = Caret;
    }

    public void Select(int from, int to)
    {
        Anchor = Place(from);
        Caret = Place(to);
    }

    public void Insert(string part)
    {
        Delete();
        Text = Text.Insert(Caret, part);
        MoveTo(Caret + part.Length);
    }

    /// <summary>The selection, if any.</summary>
    public bool Delete()
    {
        if (!HasSelection) return false;
        int start = Start;
        Text = Text.Remove(start, End - start);
        MoveTo(start);
        return true;
    }

    /// <summary>The selection, else what lies between the caret and a position.</summary>
    public void DeleteTo(int position)
    {
        if (!HasSelection) Caret = Place(position);
        Delete();
    }

    public int Next(int from) => from >= Text.Length ? Text.Length : from + StringInfo.GetNextTextElementLength(Text, from);

    public int Previous(int from)
    {
        int at = 0;
        while (at < from && Next(at) is var next && next < from) at = next;
        return at;
    }

    public int NextWord(int from)
    {
        while (from < Text.Length && !IsGap(Text[from])) from++;
        while (from < Text.Length && IsGap(Text[from])) from++;
        return from;
    }

    public int PreviousWord(int from)
    {
        while (from > 0 && IsGap(Text[from - 1])) from--;
        while (from > 0 && !IsGap(Text[from - 1])) from--;
        return from;
    }

    public void SelectWord(int at)
    {
        int start = at, end = at;
        while (start > 0 && !IsGap(Text[start - 1])) start--;
        while (end < Text.Length && !IsGap(Text[end])) end++;
        Select(start, end);
    }

    /// <summary>The nearest place in the text that is not within one of its characters: a new text or a click may name any.</summary>
    int Place(int position)
    {
        position = Math.Clamp(position, 0, Text.Length);
        bool isWithin = position > 0 && position < Text.Length && char.IsSurrogatePair(Text[position - 1], Text[position]);
        return isWithin ? position - 1 : position;
    }

    static bool IsGap(char c) => char.IsWhiteSpace(c) || char.IsPunctuation(c);
}

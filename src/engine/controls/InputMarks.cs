namespace KestroGames.Engine;

/// <summary>Caret and selection of an input field, and the scrolling that keeps the caret in sight.</summary>
sealed class InputMarks
{
    /// <summary>Lines a notch of the wheel.</summary>
    const float LinesPerNotch = 3;
    const string Name = "marks";

    readonly InputField input;
    readonly TextEdit edit;
    readonly Painted painted;
    Vector2 scrolled, extent, seen;
    double moved;
    bool following, caretShown;

    public InputMarks(InputField input, TextEdit edit)
    {
        this.input = input;
        this.edit = edit;
        var text = input.TextComponent.Rect;
        // A copied field already has the object, but not what it paints.
        var marks = text.Parent!.Children.FirstOrDefault(c => c.Object.Name == Name)?.Object ?? new SceneObject(Name, text.Parent);
        painted = marks.Get<Painted>() ?? marks.Add<Painted>();
        painted.HitTarget = false;
        painted.Rect.Free = true;
        painted.Rect.SiblingIndex = text.SiblingIndex;
        painted.Paint = Paint;
    }

    RichText Text => input.TextComponent;
    RectTransform View => Text.Rect.Parent!;
    bool CaretWanted => input.IsFocused && (input.CaretBlinkRate <= 0 || (Time.Real - moved) * input.CaretBlinkRate % 1 < 0.5);

    /// <summary>The caret moved or the text changed: shows it at once and scrolls to it in this frame.</summary>
    public void Follow()
    {
        moved = Time.Real;
        following = true;
        painted.MarkDirty();
    }

    /// <summary>The character under a point of the screen.</summary>
    public int At(Vector2 screenPoint) =>
        Text.Rect.ToLocal(screenPoint, out var point) ? Math.Min(Text.CharacterAt(point), edit.Text.Length) : edit.Caret;

    /// <summary>The place above or below the caret.</summary>
    public int Line(int step)
    {
        var place = Text.CharacterPlace(edit.Caret);
        float y = place.Center.Y - step * place.Height;
        var first = Text.CharacterPlace(0);
        if (y > first.Top) return 0;
        return y < Text.CharacterPlace(edit.Text.Length).Y ? edit.Text.Length : Text.CharacterAt(new(place.X, y));
    }

    public void Turn(float notches) => Scroll(new(scrolled.X, scrolled.Y - notches * LinesPerNotch * Text.FontSize));

    /// <param name="share">0 is the top.</param>
    public void ScrollTo(float share)
    {
        following = false;
        Scroll(new(0, share * extent.Y));
    }

    public void Update()
    {
        var view = View.Size;
        if (following || view != seen)
        {
            seen = view;
            Fit(view);
            if (following && input.IsFocused) Scroll(scrolled + WayTo(Text.CharacterPlace(edit.Caret)));
            else Scroll(scrolled);
            following = false;
        }
        if (caretShown == CaretWanted) return;
        caretShown = CaretWanted;
        painted.MarkDirty();
    }

    /// <summary>Gives the text all the room it needs, so that nothing of it is left out.</summary>
    void Fit(Vector2 view)
    {
        Text.Wrap = input.MultiLine;
        if (input.MultiLine) Text.VAlign = VerticalAlign.Top;
        var needed = Text.PreferredSize(new(input.MultiLine ? view.X : 1e6f, 1e6f));
        extent = Vector2.Max(Vector2.Zero, new(input.MultiLine ? 0 : needed.X + input.CaretWidth - view.X, input.MultiLine ? needed.Y - view.Y : 0));
        if (input.VerticalBar is not { } bar) return;
        bar.Size = extent.Y <= 0.5f ? 1 : view.Y / (view.Y + extent.Y);
    }

    void Scroll(Vector2 wish)
    {
        scrolled = Vector2.Clamp(wish, Vector2.Zero, extent);
        foreach (var rect in new[] { Text.Rect, painted.Rect })
        {
            rect.AnchorMin = Vector2.Zero;
            rect.AnchorMax = Vector2.One;
            rect.OffsetMin = new(-scrolled.X, scrolled.Y - extent.Y);
            rect.OffsetMax = new(extent.X - scrolled.X, scrolled.Y);
        }
        painted.Rect.Pivot = Text.Rect.Pivot;
        input.VerticalBar?.Set(extent.Y <= 0 ? 0 : scrolled.Y / extent.Y, notify: false);
        painted.MarkDirty();
    }

    /// <summary>How far to scroll until a place of the text is in sight.</summary>
    Vector2 WayTo(Area place)
    {
        if (!View.ToLocal(Text.Rect.ToScreen(new(place.X, place.Y)), out var at)) return default;
        var view = View.Rect;
        float right = at.X + input.CaretWidth, top = at.Y + place.Height;
        return new(
            at.X < view.X ? at.X - view.X : MathF.Max(0, right - view.Right),
            top > view.Top ? view.Top - top : MathF.Max(0, view.Y - at.Y));
    }

    void Paint(SKCanvas canvas, Vector2 size)
    {
        if (Input.Selected != input.Object) return;
        var area = Text.Rect.Rect;
        using var paint = new SKPaint();
        if (edit.HasSelection)
        {
            paint.Color = input.SelectionColor.ToSkia();
            for (int i = edit.Start; i < edit.End; i++) Fill(Text.CharacterPlace(i), 0);
        }
        if (!caretShown) return;
        paint.Color = (input.CaretColor ?? Text.Color).ToSkia();
        Fill(Text.CharacterPlace(edit.Caret) with { Width = 0 }, input.CaretWidth);

        void Fill(Area place, float extra) =>
            canvas.DrawRect(place.X - area.X, area.Top - place.Top, place.Width + extra, place.Height, paint);
    }
}

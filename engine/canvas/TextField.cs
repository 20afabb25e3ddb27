namespace Corvane.Engine;

/// <summary>A line that the player types into. While it has the focus, keys do nothing else.</summary>
public sealed class TextField : Label
{
    const float BlinkTime = 0.5f;

    bool isCaretOn;
    int caret;

    /// <summary>What the player types next takes the place of the whole text.</summary>
    bool isSelected;

    /// <summary>The text was offered, and the player has not gone into it yet.</summary>
    bool isOffer;

    public TextField() => (IsPlain, TakesTouch, Across) = (true, true, Align.Start);

    /// <summary>Shown, in a quieter way, while nothing is typed.</summary>
    public string Hint { get; set => Repaint(ref field, value); } = "";

    public Color HintColor { get; set => Repaint(ref field, value); } = Color.White.WithAlpha(0.4f);
    public Color CaretColor { get; set => Repaint(ref field, value); } = Color.White;
    public int MaxLength { get; set; } = 100;

    /// <summary>Raised with the text after every change by the player.</summary>
    public event Action<string>? Changed;

    /// <summary>Raised with the text when the player ends the line.</summary>
    public event Action<string>? Submitted;

    /// <summary>Raised when the player turns away from the line by the escape key.</summary>
    public event Action? Left;

    public bool HasFocus => App.Canvas.Focus == this;

    int Caret => Math.Min(caret, Text.Length);

    public void TakeFocus()
    {
        (caret, isSelected) = (Text.Length, false);
        App.Touches.Keys.LiftAll();
        App.Canvas.Focus = this;
    }

    public void SelectAll()
    {
        isSelected = true;
        Repaint();
    }

    /// <summary>Offers a text that the first key replaces, also after a click on it. Whoever wants to keep a part of it clicks once more.</summary>
    public void Offer(string text)
    {
        Text = text;
        TakeFocus();
        SelectAll();
        isOffer = true;
    }

    internal void Type(string typed)
    {
        var (rest, at) = isSelected ? ("", 0) : (Text, Caret);
        typed = string.Concat(typed.Where(c => !char.IsControl(c)));
        var length = Math.Clamp(MaxLength - rest.Length, 0, typed.Length);
        if (length > 0 && char.IsHighSurrogate(typed[length - 1])) length--;
        typed = typed[..length];
        if (typed.Length > 0) Change(rest.Insert(at, typed), at + typed.Length);
    }

    internal void Press(Key key)
    {
        switch (key)
        {
            case Key.Backspace or Key.Delete when isSelected: Change("", 0); break;
            case Key.Backspace when Caret > 0: Change(Text.Remove(Before, Caret - Before), Before); break;
            case Key.Delete when Caret < Text.Length: Change(Text.Remove(Caret, After - Caret), Caret); break;
            case Key.Left: MoveTo(Before); break;
            case Key.Right: MoveTo(After); break;
            case Key.Home: MoveTo(0); break;
            case Key.End: MoveTo(Text.Length); break;
            case Key.Escape:
                App.Canvas.Focus = null;
                Left.Raise();
                break;
            case Key.Enter:
                App.Canvas.Focus = null;
                Submitted.Raise(Text);
                break;
        }
    }

    protected override void OnClick(Finger finger)
    {
        TakeFocus();
        if (isOffer)
        {
            SelectAll();
            isOffer = false;
            return;
        }
        var (text, start, scale) = Fit(Laid);
        var x = (FromPixels(finger.Position).X - start.X) / scale;
        var index = 0;
        while (index < text.Glyphs.Length && x > Middle(text, index)) index++;
        if (text.Glyphs.Length == Text.Length) MoveTo(index);
    }

    protected override void OnFrame()
    {
        var isOn = HasFocus && (int)(App.Time.RealNow / BlinkTime) % 2 == 0;
        if (isOn != isCaretOn) Repaint(ref isCaretOn, isOn);
    }

    protected internal override void Paint(Painter painter, Rect area)
    {
        var (text, start, scale) = Fit(area);
        var isWhole = isSelected && HasFocus && Text.Length > 0;
        if (isWhole) painter.Box(new Rect(start, text.Size * scale), 4, CaretColor.WithAlpha(0.35f));
        base.Paint(painter, area);
        if (Text.Length == 0) painter.Text(Hint, TypeSize, Weight, start, HintColor);
        if (!isCaretOn || isWhole) return;
        var x = Caret < text.Glyphs.Length ? text.Glyphs[Caret].At.X : text.Size.X;
        painter.Box(new Rect(start.X + x * scale, start.Y, 3, text.Size.Y * scale), 1, CaretColor);
    }

    /// <summary>A character beyond the basic plane is two in a text, and one to the player.</summary>
    int Before => Caret - (Caret > 1 && char.IsLowSurrogate(Text[Caret - 1]) ? 2 : Math.Min(1, Caret));
    int After => Caret + (Caret < Text.Length - 1 && char.IsHighSurrogate(Text[Caret]) ? 2 : Math.Min(1, Text.Length - Caret));

    static float Middle(TextBlock text, int index) =>
        (text.Glyphs[index].At.X + (index + 1 < text.Glyphs.Length ? text.Glyphs[index + 1].At.X : text.Size.X)) / 2;

    void Change(string text, int newCaret)
    {
        Text = text;
        MoveTo(newCaret);
        Changed.Raise(text);
    }

    void MoveTo(int index)
    {
        (caret, isSelected, isOffer) = (index, false, false);
        Repaint();
    }
}

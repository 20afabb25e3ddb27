namespace Corvane.UI;

/// <summary>A number between two buttons: how many to buy, or which page to show. It never leaves its range, and the button that would is disabled.</summary>
public sealed class Stepper : Component
{
    readonly CVButton less = new() { disableAfterClick = false, enableOnShow = false }, more = new() { disableAfterClick = false, enableOnShow = false };
    readonly Label label = new() { Size = new(160, 60), TypeSize = Style.Heading, Weight = TypeWeight.Bold, Color = Style.Text };

    /// <summary>Raised with the new value, whoever set it.</summary>
    public event Action<int>? Changed;

    /// <summary>Leafs through pages, and says how many there are, instead of counting.</summary>
    public bool IsForPages { get; init; }

    public int Least { get; private set; } = 1;
    public int Most { get; private set; } = 1;
    public int Value { get; private set; } = 1;

    public SceneObject Build() =>
        new SceneObject("stepper", new Element { Size = new(400, Style.Tap), Flow = new Row { Gap = 16, Along = Align.Middle } }, this).With(
            Parts.Sign(IsForPages ? Icons.Back : Icons.Minus, less), new SceneObject("value", label), Parts.Sign(IsForPages ? Icons.Next : Icons.Plus, more));

    public void SetRange(int least, int most)
    {
        (Least, Most) = (least, Math.Max(least, most));
        Set(Value);
    }

    public void Set(int value)
    {
        value = Math.Clamp(value, Least, Most);
        var isNew = value != Value;
        Value = value;
        Show();
        if (isNew) Changed.Raise(value);
    }

    protected override void OnCreated()
    {
        less.Clicked.Add(() => Set(Value - 1));
        more.Clicked.Add(() => Set(Value + 1));
    }

    protected override void OnStart() => Show();

    void Show()
    {
        label.Text = IsForPages ? $"{Value} / {Most}" : $"{Value}";
        less.Switch(Value > Least);
        more.Switch(Value < Most);
    }
}

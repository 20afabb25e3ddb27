using Corvane.UI;

/// <summary>A line in a list of stats: the sign and the name, below the name a note if there is one, and the value at the end.</summary>
public abstract class StatLine : Component
{
    public const string Unknown = "???", Nothing = "-";

    public readonly Label _stat = new() { FitsWidth = true, TypeSize = Style.Body, LineHeight = 0.8f, Weight = TypeWeight.Bold, Color = Style.Text,
        Across = Align.End };
    /// <summary>A long name takes two lines rather than a smaller type.</summary>
    public readonly Label _stat_title = new() { TypeSize = Style.Small, LineHeight = 0.9f, Weight = TypeWeight.Medium, Color = Style.Quiet,
        Across = Align.Start, Wraps = true, FitsHeight = true };
    public readonly ImageBox _icon = new() { Size = new(34), Color = Style.Quiet };

    readonly Panel ground = new() { Corner = 12, Color = Style.Line.WithAlpha(0.28f), TakesTouch = false, Flow = new Row { Gap = 12, Padding = new(12, 0) } };
    readonly Label note = Parts.Text("", Style.Small, weight: TypeWeight.Bold);

    public required ModifierStatType modifierStatType { get; init; }

    /// <summary>Takes the place of the stat's own name.</summary>
    public string? customStatTitle { get; init; }

    public StatData statData => DataStore.StatDataLookup[modifierStatType];

    /// <summary>What guns differ in is told in its own unit, everything else in percent.</summary>
    public string GetDifferenceValueString(float difference)
    {
        var isOfGuns = modifierStatType is ModifierStatType.Range or ModifierStatType.Fire_Rate or ModifierStatType.Reload_Time or ModifierStatType.Clip_Size;
        var (format, unit) = isOfGuns ? (statData.formatString, statData.suffix) : ("0.00", "% ");
        return $"{(difference > 0 ? "+" : "")}{difference.ToString(format)} {unit.TrimStart()}";
    }

    /// <summary>A longer reload is the one difference upwards that nobody wants.</summary>
    Color ColorOf(StatColor color) => (color, modifierStatType) switch
    {
        (StatColor.Positive, not ModifierStatType.Reload_Time) or (StatColor.Negative, ModifierStatType.Reload_Time) => Style.Good,
        (StatColor.Positive or StatColor.Negative, _) => Style.Danger,
        _ => Style.Quiet,
    };

    /// <summary>What says whether a difference is good: the note, unless a line has none.</summary>
    protected virtual Label Judged => note;

    public SceneObject Build(float height = 64)
    {
        (_stat.Size, ground.Size) = (_stat.Size with { Y = height }, new(0, height));
        return new SceneObject(modifierStatType.ToString(), ground, this).With(
            new SceneObject("icon", _icon),
            new SceneObject("words", new Element { Share = 1, FitsHeight = true, Flow = new Column() }).With(
                new SceneObject("title", _stat_title),
                new SceneObject("note", note) { IsActive = false }),
            new SceneObject("value", _stat));
    }

    public void ShowColorOnShipValue(StatColor color)
    {
        if (color != StatColor.None) Judged.Color = ColorOf(color);
    }

    public void SetAsUnknown()
    {
        ShowColorOnShipValue(StatColor.Neutral);
        Write(Unknown);
    }

    public void ShowNone() => Write(Nothing);
    public void ShowEmpty() => Write("");
    public void Hide() => Object.IsActive = false;

    protected override void OnCreated()
    {
        _icon.Image = statData.HasIcon ? statData.icon : null;
        _stat_title.Object.Add(new Wording(customStatTitle ?? statData.displayName));
    }

    protected void Write(string value, string text = "")
    {
        _stat.Text = value;
        Annotate(text);
    }

    /// <summary>Without a text the name stands alone in the middle of the line.</summary>
    protected void Annotate(string text)
    {
        note.Text = text;
        note.Object.IsActive = text.Length > 0;
    }
}

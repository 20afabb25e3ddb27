/// <summary>Something that a pad offers to whoever stands on it.</summary>
public sealed class InteractiveAction
{
    /// <summary>The term of its name.</summary>
    public string title = "";

    public Image? icon;
    public Signal action { get; init; } = new();

    public string Title { get => CVLocalization.GetTranslation(title); set => title = value; }
    public Image? Icon => icon;

    public void InvokeAction() => action.Raise();
}

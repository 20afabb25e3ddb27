namespace Corvane;

/// <summary>What is shown together over everything, such as a dialog.</summary>
public sealed class ModalView(modalViewName name)
{
    public readonly modalViewName name = name;
    public readonly List<ViewElement> elements = [];
}

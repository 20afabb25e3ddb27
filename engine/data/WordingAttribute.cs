namespace Corvane.Engine;

/// <summary>
/// Marks a text of a <see cref="Definition"/> that players read. Its file holds it in the first language, and nobody writes it again: there it is found by
/// itself, <c>App.Texts.Find(item.displayName)</c>, and by its place, as in <c>"pet_volt_description"</c>. Files of other languages translate it under the text
/// itself.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class WordingAttribute : Attribute;

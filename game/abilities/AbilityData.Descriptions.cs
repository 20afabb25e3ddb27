/*
 * Builds the title and description of an ability from translations looked up by its id. A
 * description is filled in two steps: first from the ability's own fields, then from a table of
 * fixed values for certain ids. The table is built once per run and holds no translated words, so
 * it does not tie a description to one language.
 */
using static Corvane.CVLocalization;

public sealed partial class AbilityData
{
    /// <summary>What some descriptions say about abilities that measure it by themselves.</summary>
    static readonly Dictionary<string, (string Name, string Value)[]> measures = new()
    {
        ["C1A2"] = [("DISTANCE", GetValue(15)), ("DURATION", GetValue(8))],
        ["C1A5"] = [("DISTANCE", GetValue(40)), ("DURATION", GetValue(15))],
        ["C1A6"] = [("TARGET_AMOUNT", GetValue(3)), ("MAX_STACKS", GetValue(3))],
        ["C1A7"] = [("DISTANCE", GetValue(20))],
        ["C1A8"] = [("DISTANCE", GetValue(15))],
        ["C1A9"] = [("SPEED_INCREASE", GetPercentageValue(150, ModifierType.Multiplicative)), ("DURATION", GetValue(10))],
        ["C1A11"] = [("DISTANCE", GetValue(30)), ("DURATION", GetValue(8))],
        ["C2A3"] = [("DURATION", GetValue(8))],
    };

    public string GetTitle() => GetTranslation(id + "Title");

    /// <summary>The text named after the id, with the values of this ability.</summary>
    public string GetDescription()
    {
        // Factors become percentages here: a damageMultiplier of 1.5 reads 150% [x], a
        // statusChance of 0.25 reads 25% [+].
        var text = Texts.Fill(GetTranslation(id),
            ("DAMAGE", GetPercentageValue(damageMultiplier * 100, ModifierType.Multiplicative)),
            ("STATUS_DAMAGE", GetPercentageValue(statusDamageMultiplier * 100, ModifierType.Multiplicative)),
            ("STATUS_CHANCE", GetPercentageValue(statusChance * 100, ModifierType.Additive)),
            ("STATUS_EFFECT", GetEffect(StatusEffect)),
            ("STATUS_DURATION", GetValue(statusDuration)),
            ("QUANTITY", GetValue(quantity)));
        // An id without an entry gets an empty list, so its text stays as the fields left it.
        foreach (var (name, value) in measures.GetValueOrDefault(id, [])) text = Texts.Fill(text, (name, value));
        return text;
    }
}

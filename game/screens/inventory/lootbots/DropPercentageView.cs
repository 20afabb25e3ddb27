/*
 * Shows a table with a row for each loot bot and a column for each rarity, holding the chance that
 * a bot contains at least one such item. Build makes the labels row by row and collects them in
 * _gridSlots; Setup later fills them by position alone, so the drop data must come in the same
 * order.
 */
using Corvane.UI;

/// <summary>What the three items of a loot bot are likely to be: the odds as the server rolls them.</summary>
public sealed class DropPercentageView : UIPanel
{
    /// <summary>
    /// The exponent in ChanceInBot; the three items are treated as independent rolls.
    /// </summary>
    const int ItemsInside = 3;

    static readonly ViewPart Part = new(() => new DropPercentageView().Build(), viewName.dropPercentageView);

    /// <summary>
    /// The order of the columns, and so of the entries within a row of the drop data.
    /// </summary>
    static readonly (string Term, Color Color)[] rarities =
        [("Common", Style.Common), ("Rare", Style.Rare), ("Epic", Style.Epic), ("Legendary", Style.Legendary), ("Mythic", Style.Mythic)];

    /// <summary>Row by row, a bot after the other.</summary>
    public readonly List<Label> _gridSlots = [];

    /// <summary>Each entry is the chance of a single item.</summary>
    public void Setup(List<RollRarity> dropData)
    {
        // Zip ends with the shorter list: labels without an entry keep their text, and surplus
        // entries are ignored.
        foreach (var (label, entry) in _gridSlots.Zip(dropData)) label.Text = Describe(entry.percentage);
    }

    /// <summary>
    /// Takes a fraction, not a percentage: 0.1 gives 1 - 0.9³ = 0.271 and so "27.10%". Zero becomes
    /// a dash.
    /// </summary>
    public static string Describe(float chanceOfOne) => ChanceInBot(chanceOfOne) is > 0 and var chance ? chance.ToString("0.00") + "%" : "-";

    /// <summary>In percent, that at least one of the items is of a rarity.</summary>
    public static double ChanceInBot(float chanceOfOne) => (1 - Math.Pow(1 - chanceOfOne, ItemsInside)) * 100;

    SceneObject Build()
    {
        var table = Parts.Card(Line(new SceneObject("corner", Cell()),
            rarities.Select(rarity => Parts.Words(rarity.Term, Style.Body, rarity.Color, TypeWeight.Bold))));
        table.Get<Panel>()!.FitsHeight = false;
        // The order of Bots is the order of the rows, which the drop data has to follow.
        foreach (var module in LootBotModule.Bots)
        {
            var line = Line(NameOf(module), rarities.Select(rarity => MakeSlot(rarity.Color)));
            line.Get<Element>()!.FitsHeight = false;
            table.With(new SceneObject("line", new Panel { Size = new(0, 2), Color = Style.Line }), line.Wide());
        }
        return Screens.Full(viewName.dropPercentageView, this, table.Wide(), Parts.Words("DropChancesMeaning", Style.Small, Style.Quiet, wraps: true),
            Parts.Words("DropChancesSure", Style.Small, Style.Quiet, wraps: true));
    }

    SceneObject MakeSlot(Color color)
    {
        var label = Parts.Text("", Style.Body, Color.Lerp(color, Color.White, 0.4f), TypeWeight.Bold);
        // Adding to the list is a side effect of a lazy Select. Line walks through the cells once;
        // a second walk would add labels twice and shift the positions.
        _gridSlots.Add(label);
        return new SceneObject("chance", label);
    }

    static SceneObject NameOf(LootBotData bot) => new SceneObject("bot", Cell()).With(
        new SceneObject("picture", new ImageBox { Image = bot.icon, Size = new(132) }),
        Parts.Words(bot.displayName, Style.Body, bot.rarityData.color, TypeWeight.Bold));

    static Element Cell() => new() { Size = new(0, 100), Flow = new Row { Gap = 18 } };

    static SceneObject Line(SceneObject first, IEnumerable<SceneObject> cells)
    {
        var line = Parts.Row(first.Wide(2));
        foreach (var cell in cells)
        {
            // Cells must carry a Label; only the first element of a line may be something else.
            var label = cell.Get<Label>()!;
            (label.FitsWidth, label.Size) = (false, new(0, 48));
            line.With(cell.Wide());
        }
        return line;
    }
}

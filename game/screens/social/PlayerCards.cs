using Corvane.UI;

namespace Corvane;

/// <summary>The page on which players stand side by side, or which says why nobody does.</summary>
static class PlayerCards
{
    const int Columns = 5;

    public static SceneObject Parent() =>
        new("players", new Element { Flow = new Grid { Columns = Columns, Cell = new(0, PlayerProfileModule.Height), Gap = 22 } });

    public static Label Hint() => new() { Spot = Spot.All, IsFree = true, TypeSize = Style.Body, Color = Style.Quiet, Wraps = true, TakesTouch = false };

    /// <summary>Puts a card on the page for each of some players, and says why there is none.</summary>
    public static void Show<T>(SceneObject page, List<PlayerProfileModule> cards, IEnumerable<T> players, Action<PlayerProfileModule, T> setup, Label hint,
        string reason)
    {
        cards.Clear();
        page.Fill(players, player =>
        {
            var card = new PlayerProfileModule();
            var built = card.Build();
            setup(card, player);
            cards.Add(card);
            return built;
        });
        hint.Text = cards.Count == 0 ? CVLocalization.GetTranslation(reason) : "";
    }

    public static SceneObject Build(Component list, SceneObject cards, Label hint) =>
        new SceneObject(list.GetType().Name, new Element { Share = 1, Flow = new Column() }, list).With(Parts.Scroll(cards), new SceneObject("hint", hint));
}

using Corvane.Server.Contract;

namespace Corvane.Server;

/// <summary>All that the server knows from data files. It is read and checked once, at the start, and never changes.</summary>
public sealed class GameContent
{
    public GameContent(string folder)
    {
        var content = new ContentReader(folder);
        Rules = content.Read<GameRules>("server/game.json");
        Catalog = new Catalog(content, Rules.CatalogVersion);
        Stores = new StoreShelves(content, Catalog);
        DropTables = new DropTables(content, Catalog);
        TitleData = new TitleData(content);
        Seasons = SeasonSchedule.Read(content);
        Boards = BoardRules.Read(content, Catalog);
        NewAccount = NewAccount.Read(content);
        Recipes = CraftingRecipe.Read(content, Catalog);
        News = [.. content.Read<List<NewsItem>>("server/news.json").OrderByDescending(news => news.Published)];
        RefusedNames = content.Read<List<string>>("server/refused-names.json");
    }

    public GameRules Rules { get; }
    public Catalog Catalog { get; }
    public StoreShelves Stores { get; }
    public DropTables DropTables { get; }
    public TitleData TitleData { get; }
    public SeasonSchedule Seasons { get; }
    public IReadOnlyList<BoardRules> Boards { get; }
    public NewAccount NewAccount { get; }
    public IReadOnlyList<CraftingRecipe> Recipes { get; }
    public IReadOnlyList<NewsItem> News { get; }

    /// <summary>Parts of words that no display name may hold.</summary>
    public IReadOnlyList<string> RefusedNames { get; }
}

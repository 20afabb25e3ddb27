namespace Corvane;

/// <summary>The words that random player names are put together from. A word that stands twice comes twice as often.</summary>
public sealed class PlayerNameWords : Definition
{
    public List<string> adjectives = [];
    public List<string> nouns = [];
}

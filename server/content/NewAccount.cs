/*
 * Reads the starting balances from JSON and refuses them with a ContentException unless they cover
 * exactly the known currency codes.
 */
namespace Corvane.Server;

/// <summary>What a player starts with.</summary>
public sealed record NewAccount(Dictionary<string, int> Balances)
{
    public static NewAccount Read(ContentReader content)
    {
        const string file = "server/new-account.json";
        var account = content.Read<NewAccount>(file);
        // Sorting both sides makes the file's order irrelevant; a missing or an extra code fails.
        if (!account.Balances.Keys.Order().SequenceEqual(Currencies.Codes.Order()) || account.Balances.Values.Any(amount => amount < 0))
            throw new ContentException(file, "$.balances", $"an amount, 0 or more, for each of {string.Join(", ", Currencies.Codes)}");
        return account;
    }
}

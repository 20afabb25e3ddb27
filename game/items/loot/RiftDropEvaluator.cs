using Corvane.Models.Playfab;

/// <summary>What a run can give by chance, and how likely each of it is.</summary>
public sealed class RiftDropEvaluator
{
    /// <summary>The chance of each id, as a part of the whole.</summary>
    public Dictionary<string, float> rollableItems = [];

    public List<Prize> rollablePrizes = [];
    public int totalWeights;

    public void GenerateRollables(IReadOnlyList<ResultTableNode> nodes)
    {
        totalWeights = nodes.Sum(node => node.Weight);
        rollableItems = nodes.ToDictionary(node => node.ResultItem, node => (float)node.Weight / totalWeights);
        rollablePrizes = [.. rollableItems.Keys.Select(Prize.BuildSinglePrize)];
    }

    /// <summary>Draws so many prizes, of which one may come several times; nothing when there is nothing to draw.</summary>
    public List<Prize>? Roll(int prizeCount)
    {
        var prizes = new List<Prize>();
        while (prizes.Count < prizeCount)
        {
            if (Draw() is not { } id) return null;
            prizes.Add(Prize.BuildSinglePrize(id));
        }
        return prizes;
    }

    string? Draw()
    {
        var draw = (float)App.Chance.Part();
        foreach (var (id, chance) in rollableItems.OrderByDescending(item => item.Value))
        {
            draw -= chance;
            if (draw < 0) return id;
        }
        return null;
    }
}

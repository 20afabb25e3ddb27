/// <summary>What each rank of an artifact adds; those that the player does not have are dim.</summary>
public sealed class RankDisplay : Component
{
    const int Ranks = 3;
    const float SecondsBetween = 0.3f;

    /// <summary>
    /// Ranks count from 1 and the array from 0, so modules[0] is the line of rank 1.
    /// </summary>
    public readonly AbilityRankModule[] modules = [.. Enumerable.Range(1, Ranks).Select(rank => new AbilityRankModule(rank))];

    public SceneObject Build()
    {
        var list = new SceneObject("ranks", new Element { FitsHeight = true, Flow = new Column { Gap = 12 } }, this);
        foreach (var line in modules) list.With(line.Build());
        return list;
    }

    /// <summary>
    /// Fills in all lines and lights those up to the rank: rank 2 lights indexes 0 and 1 and leaves
    /// 2 dim. A rank without an attribute gets an empty text.
    /// </summary>
    public void Setup(int rank, ArtifactData data)
    {
        for (var i = 0; i < modules.Length; i++)
        {
            modules[i].Setup(data.attributeDictionary.GetValueOrDefault(i + 1)?.GetDescription(100) ?? "");
            modules[i].SetActive(rank > i);
        }
    }

    /// <summary>
    /// Equal ranks start nothing, and then the lines are not filled in either.
    /// </summary>
    public void AnimateDisplayButton(int startRank, int endRank, ArtifactData data, float startDelay)
    {
        if (startRank != endRank) StartRoutine(AnimateDisplay(startRank, endRank, data, startDelay));
    }

    public void Clean()
    {
        StopRoutines();
        foreach (var line in modules) line.SetActive(false);
    }

    /// <summary>
    /// Shows the old rank first, then lights the gained ones in turn. From 1 to 3, index 1 lights
    /// after startDelay and index 2 a further 0.3 seconds later. The smaller bound keeps an end
    /// rank above the number of lines inside the array.
    /// </summary>
    IEnumerator<Wait> AnimateDisplay(int startRank, int endRank, ArtifactData data, float startDelay)
    {
        Setup(startRank, data);
        yield return Wait.RealSeconds(startDelay);
        for (var i = startRank; i < Math.Min(endRank, modules.Length); i++)
        {
            modules[i].SetActive(true);
            yield return Wait.RealSeconds(SecondsBetween);
        }
    }
}

using static EnvironmentType;

/// <summary>Lets a piece of a room change into what another environment is made of, without being built anew.</summary>
public sealed class EnvironmentTypeHelper : Component
{
    /// <summary>What each environment has in the place of the others' surfaces.</summary>
    public Dictionary<EnvironmentType, Surface[]> dic = [];

    /// <summary>All that lies below the object changes too.</summary>
    public bool isTerrain;

    internal static EnvironmentTypeHelper ForLand() => new()
    {
        isTerrain = true,
        dic = { [DEFAULT] = Of(Corvane.Soil.Deck), [DEEP_SPACE] = Of(Corvane.Soil.Space), [ICE] = Of(Corvane.Soil.Ice), [VOLCANO] = Of(Corvane.Soil.Lava) },
    };

    public void SetMaterials(EnvironmentType eType)
    {
        var figures = new List<Figure>();
        if (isTerrain) Object.CollectBelow(figures, withInactive: true);
        else if (Get<Figure>() is { } own) figures.Add(own);
        foreach (var figure in figures)
            foreach (var surfaces in dic.Values)
                for (var i = 0; i < surfaces.Length; i++) figure.Replace(surfaces[i], dic[eType][i]);
    }

    static Surface[] Of(Corvane.Soil soil) => [soil.Ground, soil.Edge, soil.Shore];
}

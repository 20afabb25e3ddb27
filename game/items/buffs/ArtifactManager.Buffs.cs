// What a run gives back of the artifacts: the player carries none of their effects into an operation, and earns them there again, rank by rank.
public static partial class ArtifactManager
{
    const int CardsInOffer = 3;

    /// <summary>How often each was picked in this run, which is also the rank that is at work.</summary>
    public static readonly Dictionary<ArtifactData, int> chosenArtifacts = [];

    /// <summary>Those of the loadout that have a rank left to give. A new one always has its first, whether owned or not.</summary>
    public static List<ArtifactData> GetPossibleArtifacts() =>
        GetLoadoutArtifactList(serverData.loadoutDictionary)
            .FindAll(artifact => chosenArtifacts.GetValueOrDefault(artifact) < GetMostPicks(artifact) && !IsCarried(artifact));

    /// <summary>Up to three different ones.</summary>
    public static List<StatPortal> GetRiftBuffRolls()
    {
        var possible = GetPossibleArtifacts();
        var offer = new List<StatPortal>();
        while (possible.Count > 0 && offer.Count < CardsInOffer)
        {
            var index = RandomHelper.GetInRange(0, possible.Count);
            offer.Add(new StatPortal { artifactData = possible[index] });
            possible.RemoveAt(index);
        }
        return offer;
    }

    public static ArtifactData? GetRandomPossibleArtifact() =>
        GetPossibleArtifacts() is { Count: > 0 } possible ? possible[RandomHelper.GetInRange(0, possible.Count)] : null;

    /// <summary>Puts the next rank of an artifact to work for the rest of the run.</summary>
    public static void AddArtifact(ArtifactData artifact)
    {
        var rank = chosenArtifacts[artifact] = chosenArtifacts.GetValueOrDefault(artifact) + 1;
        var attribute = artifact.attributeDictionary[rank];
        AttributeManager.AddAttribute(new ActiveAttribute(attribute, AttributeType.GAME_MODE, 1, attribute.ID, artifact.localItemID));
        BuffHUD.onArtifactAdded.Raise(artifact, rank);
    }

    /// <summary>Into the arena the hero takes what is at work on it, and a card for that would do nothing.</summary>
    static bool IsCarried(ArtifactData artifact) => Game.CurrentGameMode == GameMode.Arena && AttributeManager.ActiveAttributeList.Exists(
        active => active.attributeType == AttributeType.WORLD && active.artifactID == artifact.localItemID);

    /// <summary>Its owned rank, as far as there are ranks to give.</summary>
    static int GetMostPicks(ArtifactData artifact) => Math.Min(Math.Max(1, artifact.GetRank() ?? artifact.MaxRank), artifact.MaxRank);
}

using System.Text.Json.Serialization;

public static partial class ArtifactManager
{
    /// <summary>The saved loadouts: an artifact's id in each slot, an empty text where there is none. Slots are never added or taken away.</summary>
    public sealed class ArtifactServerData
    {
        [JsonPropertyName("l")]
        public Dictionary<int, string> loadoutDictionary = new()
        {
            [0] = "artifact_55", [1] = "artifact_45", [2] = "", [3] = "", [4] = "artifact_66", [5] = "artifact_68", [6] = "", [7] = "",
        };

        [JsonPropertyName("sl")]
        public Dictionary<int, string> seasonLoadoutDictionary = new() { [0] = "", [1] = "", [2] = "", [3] = "", [4] = "", [5] = "" };

        /// <summary>The artifact that has made room for the pet that comes along, if one had to.</summary>
        [JsonPropertyName("p"), JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
        public string? replacedByPet;

        /// <summary>What everybody begins with.</summary>
        public ArtifactServerData() { }

        /// <summary>A copy with all slots and no others, whatever the given one holds.</summary>
        public ArtifactServerData(ArtifactServerData data)
        {
            Take(data.loadoutDictionary, loadoutDictionary);
            Take(data.seasonLoadoutDictionary, seasonLoadoutDictionary);
            replacedByPet = data.replacedByPet;
        }

        static void Take(Dictionary<int, string> from, Dictionary<int, string> slots)
        {
            foreach (var slot in slots.Keys) slots[slot] = from.GetValueOrDefault(slot, "");
        }
    }
}

using System.Text.Json.Serialization;

/// <summary>So many of something: what quests, floors, seasons and stores hand out.</summary>
public class Prize
{
    [JsonIgnore] public ServerObject? serverObject;
    public int quantity;

    public Prize() { }

    public Prize(ServerObject? serverObject, int quantity) => (this.serverObject, this.quantity) = (serverObject, quantity);

    /// <summary>The id in the game's data. Only a prize with an object has one.</summary>
    [JsonIgnore] public string ID => serverObject!.localItemID;

    public static Prize BuildSinglePrize(string catalogId) => BuildPrize(catalogId, 1);

    /// <summary>An id that the catalogue does not know gives a prize without an object.</summary>
    public static Prize BuildPrize(string catalogId, int quantity) => new(DataStore.GetServerObjectById(catalogId), quantity);
}

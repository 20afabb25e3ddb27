using System.Text.Json;
using Corvane.Server.Contract;

/// <summary>Keeps which vehicle the player has chosen. Whoever has chosen none rides the one that everybody has, and nothing is saved for that.</summary>
public static class VehicleManager
{
    public const string VEHICLE_DATA_KEY = UserDataKeys.VehicleData;
    public const string Default_Vehicle_ID = "vehicle_4";

    static readonly KeptRecord<VehicleServerData> kept = new(() => ServerDictionary);

    /// <summary>With the vehicle's id.</summary>
    public static event Action<string>? OnVehicleEquipped, OnVehicleUnequipped;

    public static VehicleServerData serverData => kept.Data;

    /// <summary>The choice has changed since it was saved.</summary>
    public static bool IsDirty => kept.Slot.IsDirty;

    public static bool ServerDataInitialized { get; private set; }

    public static Dictionary<string, string> ServerDictionary => new() { [VEHICLE_DATA_KEY] = SerializeData() };

    public static void Initialise(IReadOnlyDictionary<string, UserDataSlot> userData)
    {
        if (kept.Slot.HasToRead()) DeserializeData(userData);
        ServerDataInitialized = true;
    }

    public static void DeserializeData(IReadOnlyDictionary<string, UserDataSlot> userData)
    {
        kept.Slot.Clear();
        kept.Data = kept.Slot.Read<VehicleServerData>(userData, VEHICLE_DATA_KEY) ?? new();
    }

    public static string SerializeData() => JsonSerializer.Serialize(serverData, Wire.Json);

    /// <summary>Writes the choice if it has changed.</summary>
    public static void Push(Action? callback = null) => kept.Slot.Push(callback);

    public static void ForcePush(Action? callback = null) => kept.Slot.ForcePush(callback);

    /// <summary>The screen on which vehicles are chosen calls it when it closes.</summary>
    public static void PushVehicleState(bool forcePush)
    {
        if (forcePush) ForcePush();
        else Push();
    }

    public static bool IsEquipped(string id) => serverData.vehicleID == id;

    /// <summary>Makes a vehicle the current one, in place of the one before.</summary>
    public static void EquipVehicle(string id, bool SetDirty)
    {
        if (serverData.vehicleID.Length > 0) Clear(serverData.vehicleID);
        serverData.vehicleID = id;
        OnVehicleEquipped.Raise(id);
        kept.Slot.IsDirty |= SetDirty;
    }

    public static void UnequipVehicle(string id)
    {
        Clear(id);
        kept.Slot.IsDirty = true;
    }

    /// <summary>The local player stands in the world and needs what it has chosen. What this version does not know stays saved for one that does.</summary>
    public static void EquipCurrentVehicle() =>
        EquipVehicle(DataStore.VehicleLookup[serverData.vehicleID]?.localItemID ?? Default_Vehicle_ID, SetDirty: false);

    static void Clear(string id)
    {
        serverData.vehicleID = "";
        OnVehicleUnequipped.Raise(id);
    }
}

public sealed class VehicleData : ItemData;

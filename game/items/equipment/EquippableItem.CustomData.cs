using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;
using Corvane.Server.Contract;
using Stat = ModifierStatType;

public sealed partial class EquippableItem
{
    /// <summary>What the server keeps of an item. Its written members are keys of the saved record, in this order.</summary>
    public sealed class CustomData
    {
        /// <summary>The stats that are saved, by their keys and in their order.</summary>
        static readonly (Stat Type, string Key)[] keys =
        [
            (Stat.Shield_Regen, "SR"), (Stat.Attack_Speed, "AS"), (Stat.Crit_Chance, "CC"), (Stat.Shield, "S"), (Stat.Health, "H"), (Stat.Armor, "A"),
            (Stat.Damage, "D"), (Stat.Fire_Rate, "FR"), (Stat.Reload_Time, "RT"), (Stat.Range, "R"), (Stat.Clip_Size, "CS"),
        ];

        readonly Dictionary<Stat, float> rolls = [];

        public CustomData() { }

        /// <summary>The record of a new item. The player has to identify legendary ones first.</summary>
        public CustomData(EquippableItemData item, int level)
        {
            (CustomId, PlayfabItemId, Level) = (item.localItemID, item.serverID, level);
            State = item.rarityData.rarity == Rarity.RarityKey.legendary ? ItemState.unidentified : ItemState.none;
        }

        /// <summary>The roll of the attribute in percent.</summary>
        public float? Attribute { get; set; }

        public string CustomId { get; private set; } = "";
        public int Level { get; private set; }

        /// <summary>The rolls of the stats as JSON text: {"S":12.5,"H":80.25}.</summary>
        public string Stats
        {
            get => JsonSerializer.Serialize(keys.Where(stat => rolls.ContainsKey(stat.Type)).ToDictionary(stat => stat.Key, stat => rolls[stat.Type]));
            private set
            {
                rolls.Clear();
                if (value.Length == 0 || !Json.TryRead<Dictionary<string, float>>(value, out var saved)) return;
                foreach (var (type, key) in keys)
                    if (saved.TryGetValue(key, out var roll)) rolls[type] = roll;
            }
        }

        [JsonConverter(typeof(JsonStringEnumConverter<ItemState>))]
        public ItemState State { get; private set; }

        /// <summary>The id in the server's catalogue.</summary>
        public string PlayfabItemId { get; private set; } = "";

        /// <summary>Which one of the player's items it is. The server names it once it has the item.</summary>
        public string? PlayFabInstanceId { get; set; }

        /// <summary>Names the call by which the item gets to the server: made again, it adds no second one.</summary>
        [JsonIgnore] internal string AdditionId => field ??= Guid.NewGuid().ToString("N");

        /// <summary>The server has the item, or is being told of it.</summary>
        [JsonIgnore] public bool SyncedWithServer { get; private set; }

        /// <summary>Changed since it was last sent.</summary>
        [JsonIgnore] public bool IsDirty { get; private set; }

        /// <summary>The roll of a stat in percent; nothing when the item does not have it. Stats that are not saved are ignored.</summary>
        public float? this[Stat type]
        {
            get => rolls.TryGetValue(type, out var roll) ? roll : null;
            set
            {
                if (IsSaved(type)) rolls[type] = value!.Value;
            }
        }

        public static bool IsSaved(Stat type) => Array.Exists(keys, stat => stat.Type == type);

        /// <summary>Reads what the server keeps with an inventory item: a text under each key.</summary>
        public static bool TryRead(IReadOnlyDictionary<string, string> saved, [NotNullWhen(true)] out CustomData? data)
        {
            data = null;
            var attribute = Text("Attribute");
            var roll = 0f;
            if (attribute.Length > 0 && !float.TryParse(attribute, NumberStyles.Float, CultureInfo.InvariantCulture, out roll)) return false;
            if (!int.TryParse(Text("Level"), NumberStyles.None, CultureInfo.InvariantCulture, out var level)) return false;
            if (!Enum.TryParse<ItemState>(Text("State"), out var state) || !Enum.IsDefined(state)) return false;
            data = new CustomData
            {
                Attribute = attribute.Length > 0 ? roll : null, CustomId = Text("CustomId"), Level = level, Stats = Text("Stats"), State = state,
                PlayfabItemId = Text("PlayfabItemId"), PlayFabInstanceId = Text("PlayFabInstanceId"),
            };
            return true;

            string Text(string key) => saved.GetValueOrDefault(key, "");
        }

        public string ToJson() => JsonSerializer.Serialize(this, Wire.Json);

        public void SetState(ItemState state)
        {
            if (State == state) return;
            State = state;
            IsDirty |= SyncedWithServer;
        }

        public void SetLevel(int level)
        {
            if (Level == level) return;
            Level = level;
            IsDirty |= SyncedWithServer;
        }

        /// <summary>The same record with another level, to be offered to the server before the item itself changes.</summary>
        public CustomData AtLevel(int level)
        {
            var copy = (CustomData)MemberwiseClone();
            copy.Level = level;
            return copy;
        }

        public void SetSyncedWithServer(bool isSynced) => SyncedWithServer = isSynced;
        public void SetDirtyExplicit(bool isDirty) => IsDirty = isDirty;
        public void ClearStats() => rolls.Clear();
    }
}

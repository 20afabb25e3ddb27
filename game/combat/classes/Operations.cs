using System.Text.Json.Serialization;

/// <summary>The operations that a hero class has completed, as records of old keep them. The game reads them once, to take them over.</summary>
public sealed class Operations
{
    [JsonIgnore] public bool IsDirty { get; set; }

    public List<CompletedOperation> CompletedOperations { get; set; } = [];
    public int TotalAttempts { get; set; }

    public sealed class CompletedOperation
    {
        public RiftType OperationName { get; set; }
        public int Attempts { get; set; }
    }
}

/// <summary>The operations that a key can open.</summary>
public enum RiftType { NONE, OPERATION_1, OPERATION_2, OPERATION_3, OPERATION_4, OPERATION_5, OPERATION_6, INFINTIE }

public enum RiftType
{
    NONE = 0,
    OPERATION_1 = 1,
    OPERATION_2 = 2,
    OPERATION_3 = 3,
    OPERATION_4 = 4,
    OPERATION_5 = 5,
    OPERATION_6 = 6,
    INFINTIE = 7,
}

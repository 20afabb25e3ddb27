/// <summary>Rooms of operations to be cleared.</summary>
public sealed class TimedQuestCompleteRiftRooms : TimedQuest
{
    public override string GetDescription() => Describe("RiftRoomQuest");

    protected override void SubscribeToEvents() => RiftManager.E_RoomComplete += OnRoomComplete;
    protected override void UnsubscribeFromEvents() => RiftManager.E_RoomComplete -= OnRoomComplete;

    /// <summary>
    /// The room is not looked at, so each completion the event reports counts, whatever kind of
    /// room it was.
    /// </summary>
    void OnRoomComplete(Room room) => EvaluateQuestCondition();
}

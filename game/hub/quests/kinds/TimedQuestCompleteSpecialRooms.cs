/// <summary>Rooms with an area that has to be held or survived in.</summary>
public sealed class TimedQuestCompleteSpecialRooms : TimedQuest
{
    public override string GetDescription() => Describe("SpecialRoomQuest");

    protected override void SubscribeToEvents() => RiftManager.E_RoomComplete += OnRoomComplete;
    protected override void UnsubscribeFromEvents() => RiftManager.E_RoomComplete -= OnRoomComplete;

    void OnRoomComplete(Room room)
    {
        if (room is DefendAreaRoom or SurviveWavesRoom) EvaluateQuestCondition();
    }
}

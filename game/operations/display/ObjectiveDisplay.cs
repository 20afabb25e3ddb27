using Corvane.UI;

/// <summary>
/// What the two displays of a room's objectives share: they go when the hero goes on, and come a moment after a room has said what there is to do.
/// </summary>
public abstract class ObjectiveDisplay : UIPanel
{
    public readonly OperationObjectiveModule mainObjective = new(), bonusObjective = new();
    public readonly Label levelText = new() { FitsWidth = true, Weight = TypeWeight.Bold, Color = Style.Accent };

    /// <summary>What is shown, and hidden between rooms.</summary>
    public SceneObject parentObject = null!;

    /// <summary>Seconds until the lines are filled, and until they come in.</summary>
    public float showDelayTime = 1, pulseDelayTime = 1.2f;

    protected abstract string LevelFormat { get; }

    public void OnTransitionToRoom()
    {
        StopRoutines();
        parentObject.IsActive = false;
    }

    public virtual void OnAssignedObjectives(Room room)
    {
        ShowLevel();
        this.PerformActionAfterDelay(() =>
        {
            parentObject.IsActive = true;
            mainObjective.Setup(room.mainObjectiveValue);
            bonusObjective.Setup(room.bonusObjectiveValue);
            mainObjective.Place.LocalScale = bonusObjective.Place.LocalScale = Vector3.Zero;
        }, showDelayTime);
        this.PerformActionAfterDelay(EntryAnimation, pulseDelayTime);
    }

    public abstract void EntryAnimation();

    protected override void OnCreated()
    {
        RiftManager.E_StartTransitionToRoom += OnTransitionToRoom;
        RiftManager.E_RiftEnded += OnTransitionToRoom;
        RiftManager.E_AssignedObjectives += OnAssignedObjectives;
        Object.Add(new OnLanguageChanged { changeEvent = new Signal().Bind(Translate) });
    }

    protected override void OnDestroyed()
    {
        RiftManager.E_StartTransitionToRoom -= OnTransitionToRoom;
        RiftManager.E_RiftEnded -= OnTransitionToRoom;
        RiftManager.E_AssignedObjectives -= OnAssignedObjectives;
    }

    void ShowLevel() => levelText.Text = string.Format(LevelFormat, RiftManager.Instance.currentRiftLevel);

    void Translate()
    {
        if (!RiftManager.InstanceIsInitialized) return;
        ShowLevel();
        mainObjective.Refresh();
        bonusObjective.Refresh();
    }
}

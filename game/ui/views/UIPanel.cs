/// <summary>
/// The base of every panel of a screen. It stands beside the <see cref="ViewElement"/> that shows and hides it, and fills itself when it opens.
/// Touches reach it once it is shown in full.
/// </summary>
public class UIPanel : Component
{
    /// <summary>Runs <see cref="UpdateRoutine"/> for as long as the panel is open.</summary>
    public bool hasUpdateRoutine;

    /// <summary>The panel covers the world, which need not be drawn below it.</summary>
    public bool disableMainCamera;

    /// <summary>They are there while the panel is open.</summary>
    public List<SceneObject> ObjectsToEnableDisable = [];

    Routine? updateRoutine;

    protected override void OnStart()
    {
        if (Get<ViewElement>() is not { } view) return;
        Get<Element>()!.IsTouchable = false;
        view.InStarted += () =>
        {
            OnPanelOpen();
            OnInAnimationsStart();
        };
        view.InFinished += OnInAnimationsFinished;
        view.OutStarted += () =>
        {
            OnPanelClose();
            OnOutAnimationsStart();
        };
        view.OutFinished += OnOutAnimationsFinished;
    }

    protected virtual void OnPanelOpen()
    {
        if (hasUpdateRoutine) StartUpdateRoutine();
        foreach (var shown in ObjectsToEnableDisable) shown.IsActive = true;
    }

    protected virtual void OnPanelClose()
    {
        StopUpdateRoutine();
        foreach (var shown in ObjectsToEnableDisable) shown.IsActive = false;
    }

    protected virtual void OnInAnimationsStart() { }

    protected virtual void OnInAnimationsFinished()
    {
        Get<Element>()!.IsTouchable = true;
        if (disableMainCamera) App.Cameras.IsOn = false;
    }

    protected virtual void OnOutAnimationsStart()
    {
        if (disableMainCamera) App.Cameras.IsOn = true;
    }

    protected virtual void OnOutAnimationsFinished() { }

    protected virtual IEnumerator<Wait> UpdateRoutine()
    {
        yield return Wait.NextFrame;
    }

    protected void StartUpdateRoutine()
    {
        StopUpdateRoutine();
        updateRoutine = StartRoutine(UpdateRoutine());
    }

    protected void StopUpdateRoutine()
    {
        updateRoutine?.Stop();
        updateRoutine = null;
    }
}

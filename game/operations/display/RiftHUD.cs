using Corvane;
using Corvane.UI;

/// <summary>What the kind of the room is measured by: the enemies that are left, the wave, or the time for which a zone has to be held.</summary>
public sealed class RiftHUD : UIPanel
{
    const float ScaleTime = 0.2f, SecondsToFirstLook = 1;

    static readonly ViewPart Part = new(() => new RiftHUD().Build(), viewName.riftView);

    public readonly Label enemiesRemainingLabel = Number(), waveCounterLabel = Number(), defendZoneTimeLabel = Number(), riftLevelLabel = Number();
    public readonly ImageBox icon = new();
    public Image enemyIcon = Icons.Skull, completeIcon = Icons.Check;
    public SceneObject enemiesRemainingHud = null!, waveHud = null!, defendZoneHud = null!;
    public RoomType currentRoomType = RoomType.REGULAR;
    public SurviveWavesRiftArea? surviveWavesRiftArea;
    public DefendAreaRoom? defendAreaRoom;
    public MiniBossRoom? miniBossRoom;

    public static RiftHUD Instance { get; private set; } = null!;

    /// <summary>The time of the zone is shown as it runs.</summary>
    public bool timerActive { get; set; }

    /// <summary>Goes by another room from now on.</summary>
    public void SetUIType(Room room)
    {
        currentRoomType = room.roomType;
        (miniBossRoom, defendAreaRoom, surviveWavesRiftArea) = (room as MiniBossRoom, room as DefendAreaRoom, (room as SurviveWavesRoom)?.SurviveWavesArea);
        timerActive = currentRoomType == RoomType.DEFEND;
        waveHud.IsActive = currentRoomType is RoomType.MINI_BOSS or RoomType.SURVIVE_WAVES;
        defendZoneHud.IsActive = timerActive;
        enemiesRemainingHud.IsActive = !waveHud.IsActive && !timerActive;
        UpdateDisplay();
    }

    public void UpdateDisplay(Unit unit) => UpdateDisplay();
    public void UpdateDisplay(Room room) => SetUIType(room);

    public void UpdateDisplay()
    {
        UpdateHud(currentRoomType);
        if (currentRoomType == RoomType.MINI_BOSS && miniBossRoom is { WaveSpawner: { } waves }) ShowWave(waves.WavesRemaining, waves.WaveNumber, waves.WaveKillTarget);
        var left = UnitManager.Instance.OrNone()?.activeUnits.Count ?? 0;
        (enemiesRemainingLabel.Text, icon.Image) = (left.ToString(), left == 0 ? completeIcon : enemyIcon);
        riftLevelLabel.Text = RiftManager.Instance.OrNone()?.currentRiftLevel.ToString() ?? "";
    }

    public void UpdateHud(RoomType roomType)
    {
        if (roomType == RoomType.SURVIVE_WAVES && surviveWavesRiftArea is { } area) ShowWave(area.WavesRemaining(), area.WaveNumber, area.WaveKillTarget);
        if (roomType == RoomType.DEFEND && defendAreaRoom is { DefendRiftArea: { } zone })
            defendZoneTimeLabel.Text = zone is { Completed: false, _timeRemaining: > 0 and var left } ? FormattableString.Invariant($"{left:0.0}s") : CVLocalization.GetTranslation("Complete");
    }

    public SceneObject GetHud(RoomType room) => room switch { RoomType.SURVIVE_WAVES => waveHud, RoomType.DEFEND => defendZoneHud, _ => enemiesRemainingHud };

    public void ToggleHudVisibility(RoomType roomType, bool visible, bool animated)
    {
        var hud = GetHud(roomType).Place;
        hud.StopTweens();
        if (animated) hud.ScaleTo(visible ? 1 : 0, ScaleTime).Ease(Ease.OutBack);
        else hud.LocalScale = new Vector3(visible ? 1 : 0);
        if (visible) UpdateHud(roomType);
    }

    protected override void OnCreated() => Instance = this;

    protected override void OnEnabled()
    {
        UnitManager.SE_UnitDied += UpdateDisplay;
        RiftManager.E_RoomChanged += UpdateDisplay;
        this.PerformActionAfterDelay(UpdateDisplay, SecondsToFirstLook);
    }

    protected override void OnDisabled()
    {
        UnitManager.SE_UnitDied -= UpdateDisplay;
        RiftManager.E_RoomChanged -= UpdateDisplay;
    }

    protected override void OnFrame()
    {
        if (timerActive) UpdateHud(RoomType.DEFEND);
    }

    SceneObject Build()
    {
        icon.Image = enemyIcon;
        (enemiesRemainingHud, waveHud, defendZoneHud) = (Pill(icon, enemiesRemainingLabel, Style.Quiet), Pill(new() { Image = Icons.Blades }, waveCounterLabel, Style.Warm), Pill(new() { Image = Icons.Shield }, defendZoneTimeLabel, Style.Accent));
        (waveHud.IsActive, defendZoneHud.IsActive) = (false, false);
        return Screens.Display(this, Spot.TopRight, new(-268, 40), new(420, 60), new Row { Gap = 14, Along = Align.End },
            enemiesRemainingHud, waveHud, defendZoneHud, Pill(new() { Image = Icons.Burst }, riftLevelLabel, Style.Legendary));
    }

    void ShowWave(int left, int number, int target) => waveCounterLabel.Text = left <= 0 ? CVLocalization.GetTranslation("Complete") : $"Wave {number}/{target}";

    static SceneObject Pill(ImageBox icon, Label text, Color color)
    {
        (icon.Size, icon.Color) = (new(32), color);
        return new SceneObject("pill", new Panel { Size = new(0, 56), FitsWidth = true, Corner = 28, Color = Style.Panel.WithAlpha(0.72f), Border = Style.Line, Flow = new Row { Gap = 10, Padding = new(16, 0, 20, 0) }, TakesTouch = false }).With(
            new SceneObject("icon", icon), new SceneObject("text", text));
    }

    static Label Number() => new() { TypeSize = 28, Weight = TypeWeight.Bold, Color = Style.Text, FitsWidth = true, Size = new(0, 36) };
}

using Corvane.UI;

/// <summary>A cell of the map. It shows what its room is, what became of it, and whether the hero can go there now.</summary>
public sealed class RoomModule : Component
{
    public const float Size = 112, Gap = 24;

    const float PopTime = 0.2f;
    const float LinkWidth = 8;

    static readonly Color plain = Color.Lerp(Style.Line, Style.Quiet, 0.12f), done = Color.Lerp(Style.Line, Style.Good, 0.42f);

    public readonly Panel background = new() { Spot = Spot.All, Corner = 26, BorderWidth = 4, TakesTouch = false };
    public readonly ImageBox typeIcon = new() { Size = new(64) };

    /// <summary>The hero is here.</summary>
    public readonly ImageBox currentImage = new() { Spot = Spot.Top with { Pivot = new(0.5f) }, Position = new(0, -4), Size = new(44), Image = Icons.Marker, Color = Style.Accent };

    public readonly CVButton goToButton = new() { showDisabledAlpha = false, enableOnShow = false, IsInteractive = false };

    /// <summary>All that an empty cell does not have.</summary>
    public readonly SceneObject bgEffect;

    public readonly SceneObject glowPulse;

    readonly Panel linkUp = Link(new Spot(new(0.5f, 0), new(0.5f, 0), new(0.5f, 1)), new(LinkWidth, Gap)), linkRight = Link(new Spot(new(1, 0.5f), new(1, 0.5f), new(0, 0.5f)), new(Gap, LinkWidth));

    public RoomModule()
    {
        var glow = new Panel { Spot = Spot.All, Corner = 26, Color = Color.Clear, Border = Style.Accent, BorderWidth = 5, Shadow = Style.Accent.WithAlpha(0.5f), ShadowSize = 30, TakesTouch = false };
        glowPulse = new SceneObject("glow", glow, new GlowPulse { glowImage = glow, scaleAmount = 1.22f }) { IsActive = false };
        bgEffect = new SceneObject("links", new Element { Spot = Spot.All }).With(new SceneObject("up", linkUp), new SceneObject("right", linkRight));
    }

    /// <summary>The cell that it stands for; nothing for an empty one.</summary>
    public GridPosition? gp { get; private set; }

    public bool IsAccessible => goToButton.IsInteractive;

    public SceneObject Build()
    {
        goToButton.Clicked.Bind(TravelToRoom);
        return new SceneObject("room", new Element { Size = new(Size), TakesTouch = true }, goToButton, new UIInteractionSoundPlayer(), this).With(
            bgEffect, glowPulse, new SceneObject("ground", background), new SceneObject("type", typeIcon), new SceneObject("here", currentImage));
    }

    /// <summary>While another screen is on its way it goes nowhere: that may be a pick, for which time stands still.</summary>
    public void TravelToRoom()
    {
        if (gp is not null && !ViewManager.IS_IN_TRANSITION) RiftManager.Instance.EnterRoom(gp);
    }

    public void SetState(GridPosition cell)
    {
        var isEmpty = cell.roomKey == RoomKeys.NONE;
        background.Opacity = isEmpty ? 0 : 1;
        bgEffect.IsActive = typeIcon.Object.IsActive = currentImage.Object.IsActive = !isEmpty;
        goToButton.IsInteractive = glowPulse.IsActive = false;
        if (isEmpty) return;
        gp = cell;
        var run = RiftManager.Instance;
        var isHere = run.current_floor!.current_room == cell.room && cell.room is not null;
        var isOpen = run.current_grid_position is { completed: true } && !run.current_room!.roomExitBlockingQuestActive && (cell == run.current_grid_position_up || cell == run.current_grid_position_right);
        (background.Color, background.LowerColor) = cell.completed ? (done, Color.Lerp(done, Style.Ground, 0.4f)) : (plain, Style.Line);
        background.Border = isHere || isOpen ? Style.Accent : cell.completed ? Style.Good.WithAlpha(0.7f) : Style.Quiet.WithAlpha(0.3f);
        glowPulse.IsActive = isOpen;
        goToButton.IsInteractive = isOpen || run.devMode;
        linkUp.IsHidden = run.current_floor.GetGridPosition(cell.x, cell.y + 1) is not { roomKey: not RoomKeys.NONE };
        linkRight.IsHidden = run.current_floor.GetGridPosition(cell.x + 1, cell.y) is not { roomKey: not RoomKeys.NONE };
        ShowWhetherHere(isHere);
        ShowTypeIcon(cell);
    }

    void ShowWhetherHere(bool isHere)
    {
        var marker = currentImage.Object.Place;
        marker.StopTweens();
        marker.LocalScale = Vector3.Zero;
        if (isHere) marker.ScaleTo(1, PopTime).Ease(Ease.OutBack).Delay(0.4f).RealTime();
    }

    void ShowTypeIcon(GridPosition cell)
    {
        (typeIcon.Image, typeIcon.Color) = cell.roomType switch
        {
            RoomType.MINI_BOSS => (Icons.Skull, Style.Warm),
            RoomType.BOSS => (Icons.Crown, Style.Danger),
            RoomType.SURVIVE_WAVES or RoomType.DEFEND => (Icons.Question, Style.Epic),
            RoomType.SHOP => (Icons.Bag, Style.Legendary),
            _ => (Icons.Blades, Style.Quiet.WithAlpha(0.75f)),
        };
        if (cell.completed) (typeIcon.Image, typeIcon.Color) = (Icons.Check, Style.Good);
        var place = typeIcon.Object.Place;
        place.StopTweens();
        place.LocalScale = Vector3.Zero;
        place.ScaleTo(1, PopTime).Ease(Ease.OutBack).Delay(PopTime).RealTime();
    }

    static Panel Link(Spot spot, Vector2 size) => new() { Spot = spot, Size = size, Color = Style.Quiet.WithAlpha(0.35f), TakesTouch = false };
}

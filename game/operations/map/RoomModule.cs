using Corvane.UI;

/// <summary>A cell of the map. It shows what its room is, what became of it, and whether the hero can go there now.</summary>
public sealed class RoomModule : Component
{
    public const float Size = 112, Gap = 24;

    /// <summary>What is more than a fight is larger.</summary>
    const float SpecialSize = 1.3f, FightSign = 40, SpecialSign = 60, BossSign = 124;

    const float PopTime = 0.2f;
    const float LinkWidth = 10;

    static readonly Color far = new(0.7f, 0.7f, 0.76f), gone = new(0.6f, 0.6f, 0.66f);

    /// <summary>The island that the room lies on.</summary>
    public readonly ImageBox background = new() { Size = new(Size) };

    public readonly ImageBox typeIcon = new() { Position = new(0, -8) };

    /// <summary>The sign of a boss, for whoever knows only that from the list beside the map.</summary>
    readonly ImageBox crown = new() { Spot = Spot.Bottom with { Pivot = new(0.5f) }, Position = new(0, 2), Size = new(44),
        Image = SignOf(RoomType.BOSS).Icon, Color = SignOf(RoomType.BOSS).Color };

    /// <summary>The hero is here.</summary>
    public readonly ImageBox currentImage = new() { Spot = Spot.Top with { Pivot = new(0.5f) }, Position = new(0, -4), Size = new(44), Image = Icons.Marker,
        Color = Style.Accent };

    public readonly CVButton goToButton = new() { showDisabledAlpha = false, enableOnShow = false, IsInteractive = false };

    /// <summary>All that an empty cell does not have.</summary>
    public readonly SceneObject bgEffect;

    public readonly SceneObject glowPulse;

    /// <summary>From middle to middle; the islands lie over their ends.</summary>
    readonly Panel linkUp = Link(new(0.5f, 1), new(LinkWidth, Size + Gap)), linkRight = Link(new(0, 0.5f), new(Size + Gap, LinkWidth));

    KeyTouch? key;
    SceneObject? keyCap;

    readonly (Image Fight, Image Special) islets;
    readonly Image? boss;

    /// <param name="islets">How small and large rooms look in this operation.</param>
    /// <param name="boss">Who waits in the last one.</param>
    public RoomModule((Image Fight, Image Special) islets, Image? boss)
    {
        (this.islets, this.boss) = (islets, boss);
        var glow = new Panel { Spot = Spot.All, Corner = Size / 2, Color = Color.Clear, Border = Style.Accent, BorderWidth = 5,
            Shadow = Style.Accent.WithAlpha(0.5f), ShadowSize = 30, TakesTouch = false };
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
            bgEffect, glowPulse, new SceneObject("ground", background), new SceneObject("type", typeIcon).With(new SceneObject("crown", crown)),
            new SceneObject("here", currentImage));
    }

    /// <summary>What the map shows for a kind of room.</summary>
    public static (Icon Icon, Color Color) SignOf(RoomType type) => type switch
    {
        RoomType.MINI_BOSS => (Icons.Skull, Style.Warm),
        RoomType.BOSS => (Icons.Crown, Style.Danger),
        RoomType.SURVIVE_WAVES or RoomType.DEFEND => (Icons.Question, Style.Epic),
        RoomType.SHOP => (Icons.Shop, Style.Legendary),
        _ => (Icons.Blades, Style.Quiet),
    };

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
        TakeKey();
        if (isEmpty) return;
        gp = cell;
        var run = RiftManager.Instance;
        var isHere = run.current_floor!.current_room == cell.room && cell.room is not null;
        var isOpen = run.current_grid_position is { completed: true } && !run.current_room!.roomExitBlockingQuestActive
            && (cell == run.current_grid_position_up || cell == run.current_grid_position_right);
        var isSpecial = cell.roomType is not (RoomType.REGULAR or RoomType.DESTROY_TARGETS);
        (background.Image, background.Size) = isSpecial ? (islets.Special, new Vector2(Size * SpecialSize)) : (islets.Fight, new Vector2(Size));
        background.Color = isHere || isOpen ? Color.White : cell.completed ? gone : far;
        glowPulse.IsActive = isOpen;
        goToButton.IsInteractive = isOpen || run.devMode;
        if (isOpen) GiveKey(cell == run.current_grid_position_up ? Key.W : Key.D);
        ShowLink(linkUp, cell, run.current_floor.GetGridPosition(cell.x, cell.y + 1));
        ShowLink(linkRight, cell, run.current_floor.GetGridPosition(cell.x + 1, cell.y));
        ShowWhetherHere(isHere);
        ShowTypeIcon(cell, isSpecial, isOpen);
    }

    /// <summary>One walks on as in the world: up or to the right.</summary>
    void GiveKey(Key way)
    {
        Object.Add(key = new KeyTouch { Key = way });
        Object.With(keyCap = Parts.KeyCap(way));
        // Below it the marker of the hero may stand.
        keyCap.Get<Element>()!.Spot = Spot.Top with { Pivot = new(0.5f) };
    }

    void TakeKey()
    {
        key?.Destroy();
        keyCap?.Destroy();
        (key, keyCap) = (null, null);
    }

    /// <summary>Nobody ever goes back, so the way walked so far leads through all neighbours that the hero has seen.</summary>
    static void ShowLink(Panel link, GridPosition from, GridPosition? to)
    {
        link.IsHidden = to is not { roomKey: not RoomKeys.NONE };
        link.Color = from.room is not null && to?.room is not null ? Style.Accent : Style.Quiet.WithAlpha(0.3f);
    }

    void ShowWhetherHere(bool isHere)
    {
        var marker = currentImage.Object.Place;
        marker.StopTweens();
        marker.LocalScale = Vector3.Zero;
        if (isHere) marker.ScaleTo(1, PopTime).Ease(Ease.OutBack).Delay(0.4f).RealTime();
    }

    void ShowTypeIcon(GridPosition cell, bool isSpecial, bool isOpen)
    {
        (typeIcon.Image, typeIcon.Color) = cell.roomType == RoomType.BOSS && boss is not null ? (boss, Color.White) : SignOf(cell.roomType);
        if (!isSpecial) typeIcon.Color = isOpen ? Style.Accent : Style.Text.WithAlpha(0.5f);
        typeIcon.Size = new(cell.roomType == RoomType.BOSS && !cell.completed ? BossSign : isSpecial ? SpecialSign : FightSign);
        crown.IsHidden = cell.roomType != RoomType.BOSS || boss is null || cell.completed;
        if (cell.completed) (typeIcon.Image, typeIcon.Color) = (Icons.Check, Style.Good);
        var place = typeIcon.Object.Place;
        place.StopTweens();
        place.LocalScale = Vector3.Zero;
        place.ScaleTo(1, PopTime).Ease(Ease.OutBack).Delay(PopTime).RealTime();
    }

    static Panel Link(Vector2 pivot, Vector2 size) =>
        new() { Spot = Spot.Middle with { Pivot = pivot }, Size = size, Color = Style.Quiet.WithAlpha(0.35f), TakesTouch = false };
}

/// <summary>
/// Small notices that float over things in the world: numbers of hits, words, and the names of what lies there. Each kind has a fixed number of them,
/// made once: when all are busy, a further one is not shown.
/// </summary>
public sealed class NotifLayer : Component
{
    public enum NotifType { TEXT, ITEM, RESOURCE }

    const float TopMargin = 130;
    const int Texts = 32, Items = 20, Resources = 4;

    public static NotifLayer Instance { get; private set; } = null!;

    public readonly List<Notif> hpNotifs = [];
    public readonly List<ItemNotif> itemNotifs = [];
    public readonly List<ResourceNotif> resourceNotifs = [];

    /// <summary>How fast a notice drifts after its target.</summary>
    public float smoothing = 1;

    public static SceneObject Build()
    {
        var layer = new NotifLayer();
        var built = new SceneObject("Notices", new Element { Spot = Spot.All, IsTouchable = false }, layer);
        Fill(built, layer.itemNotifs, Items);
        Fill(built, layer.resourceNotifs, Resources);
        Fill(built, layer.hpNotifs, Texts);
        return built;
    }

    /// <summary>A free notice, if there is one.</summary>
    public Notif? GetNotif(NotifType type) => type switch
    {
        NotifType.ITEM => Free(itemNotifs),
        NotifType.RESOURCE => Free(resourceNotifs),
        _ => Free(hpNotifs),
    };

    /// <summary>Where there is no such layer, or none of it is free, nothing is shown.</summary>
    public static Notif? ShowNotif(string text, NotifType notifType, Color color, Component target, Vector3 offset, Image? sprite = null,
        Action? disableAction = null)
    {
        var notice = Instance.OrNone()?.GetNotif(notifType);
        notice?.Setup(text, color, target.Place, offset, sprite, 1, disableAction);
        return notice;
    }

    /// <summary>Whether something by this name lies within a distance of a point, and shows it.</summary>
    public bool IsNamed(string text, Vector3 point, float distance)
    {
        foreach (var notice in itemNotifs)
            if (notice.isActive && notice.label.Text == text && notice.target.Exists()
                && Vector3.Distance(notice.target.Position, point) < distance) return true;
        return false;
    }

    /// <summary>Puts an element of this layer over a point of the world, or lets it drift there.</summary>
    public void SetPosition(Element notice, Place target, Vector3 offset, bool instant)
    {
        if (!TryPlace(target.Position + offset, out var goal)) return;
        // What is over something at the upper edge stays in the picture.
        if (goal.Y < TopMargin && TryPlace(target.Position, out var foot) && foot.Y > 0) goal.Y = TopMargin;
        notice.Position = instant ? goal : Vector2.Lerp(notice.Position, goal, Math.Clamp(App.Time.Delta * smoothing, 0, 1));
    }

    protected override void OnCreated() => Instance = this;

    /// <summary>The point of the canvas at one of the world, if that lies before the camera.</summary>
    static bool TryPlace(Vector3 point, out Vector2 place)
    {
        var view = App.Cameras.Main;
        var pixel = view.ToScreen(point);
        place = new Vector2(pixel.X, pixel.Y) / view.ScreenSize * App.Canvas.Size;
        return pixel.Z > 0;
    }

    static void Fill<T>(SceneObject layer, List<T> notices, int count) where T : Notif, new()
    {
        for (; count > 0; count--)
        {
            var notice = new T();
            notices.Add(notice);
            layer.With(notice.Build());
        }
    }

    static T? Free<T>(List<T> notices) where T : Notif
    {
        foreach (var notice in notices)
            if (!notice.Object.IsActive) return notice;
        return null;
    }
}

/// <summary>Stands on a grid of tiles, and shows the name of the one under the mouse. Elsewhere names would only cover the pictures.</summary>
public sealed class NameUnderMouse : Component
{
    Vector2 cursor;
    Label? shown;

    /// <summary>Another tile is under the mouse, or none.</summary>
    public event Action<SceneObject?>? Pointed;

    protected override void OnFrame()
    {
        if (App.Touches.Keys.Cursor == cursor) return;
        cursor = App.Touches.Keys.Cursor;
        var tile = App.Canvas.Under(cursor)?.Object;
        var name = tile?.Parent == Object ? tile.Find("name")?.Get<Label>() : null;
        if (name == shown) return;
        shown.OrNone()?.IsHidden = true;
        name?.IsHidden = false;
        shown = name;
        Pointed.Raise(name is null ? null : tile);
    }
}

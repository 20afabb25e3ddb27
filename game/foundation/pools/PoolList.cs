/// <summary>All copies of one template, busy and idle.</summary>
public sealed class PoolList(Template template, SceneObject home)
{
    public readonly List<PoolableObject> list = [];

    /// <summary>Game seconds since the start of the program.</summary>
    public double lastTimeUsed = App.Time.Now;

    /// <summary>The newest idle copy, or a new one when all are busy.</summary>
    public PoolableObject Take()
    {
        lastTimeUsed = App.Time.Now;
        for (var i = list.Count - 1; i >= 0; i--)
        {
            var copy = list[i];
            // What clung to something that was destroyed went with it.
            if (copy.IsGone) list.RemoveAt(i);
            else if (!copy.Object.IsActiveInScene)
            {
                copy.GoHome();
                return copy;
            }
        }
        return Add();
    }

    public PoolableObject Add()
    {
        var made = template.Create(new Vector3(0, 999, 0), Quaternion.Identity, home);
        var copy = made.Get<PoolableObject>()
            ?? throw new InvalidOperationException($"Template {template} has no {nameof(PoolableObject)}, so it cannot be pooled");
        copy.Home = home;
        made.IsActive = false;
        list.Add(copy);
        return copy;
    }
}

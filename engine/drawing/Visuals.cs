namespace Corvane.Engine;

/// <summary>All visuals of the scene: tells them when they come into view and leave it, and gathers a picture's drawing.</summary>
public sealed class Visuals
{
    /// <summary>Shadows reach into the picture from outside it.</summary>
    const float ShadowReach = 25;

    readonly List<Visual> all = [];

    /// <summary>Those that lie together are drawn as one.</summary>
    internal List<Marker> Markers { get; } = [];

    internal void Add(Visual visual)
    {
        all.Add(visual);
        if (visual is Marker marker) Markers.Add(marker);
    }

    internal void Remove(Visual visual)
    {
        all.Remove(visual);
        if (visual is Marker marker) Markers.Remove(marker);
        Tell(visual, isSeen: false);
    }

    internal void Look(View view)
    {
        // A hook may add or remove visuals; what is passed over this time is looked at in the next frame.
        for (var i = 0; i < all.Count; i++)
        {
            var visual = all[i];
            var (centre, radius) = visual.Reach;
            Tell(visual, !visual.IsHidden && view.Shows(visual.Object.Layer) && view.Sees(centre, radius));
        }
    }

    public void Gather(DrawList list, View view)
    {
        foreach (var visual in all)
        {
            if (visual.IsHidden || !view.Shows(visual.Object.Layer)) continue;
            var (centre, radius) = visual.Reach;
            if (view.Sees(centre, radius + ShadowReach)) visual.Draw(list);
        }
    }

    static void Tell(Visual visual, bool isSeen)
    {
        if (visual.IsSeen == isSeen) return;
        visual.IsSeen = isSeen;
        if (visual.IsGone) return;
        foreach (var component in visual.Object.Components)
            if ((component.Hooks & HookKinds.Visibility) != 0) component.RunVisibility(isSeen);
    }
}

using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>For every template with an animator all its clips, each as a strip of poses from the beginning to the end.</summary>
sealed class Moves : Sheet
{
    const int Poses = 9;
    const float Gap = 7;

    public override IEnumerable<Picture> Draw()
    {
        Player.Load();
        foreach (var template in App.Templates.All.Where(t => t.Prototype.Get<Animator>() is not null))
        {
            if (!Next(template.Name)) continue;
            var rows = template.Get<Animator>()!.States.DistinctBy(s => s.Name).ToList();
            var shown = new List<SceneObject>();
            // Whoever comes first has moved furthest in the end.
            for (var pose = Poses - 1; pose >= 0; pose--)
            {
                for (var row = 0; row <= rows.Count; row++) shown.Add(Start(template, pose, row, rows[Math.Max(0, row - 1)]));
                App.RunFor(1f / Poses);
            }
            var names = rows.Select((state, row) => (state.Name.ToString(), new Vector3(-Gap, 0, -(row + 0.7f) * Gap)))
                .Prepend(("Moving", new Vector3(-Gap, 0, 0.3f * Gap)));
            yield return FigureStage.Draw((Poses - 1) * Gap, rows.Count * Gap, names);
            foreach (var copy in shown) copy.Destroy();
            App.RunFrame(0);
        }
    }

    /// <summary>The top row runs; the others stand and play one state each, all at the pace of one second.</summary>
    static SceneObject Start(Template template, int pose, int row, (Handle Name, Clip Clip) state)
    {
        var copy = template.Create(new Vector3(pose * Gap, 0, -row * Gap), Turn.Yaw(130));
        var animator = copy.Get<Animator>()!;
        if (row == 0) animator.Set("VelZ", 20f);
        else animator.Speed = state.Clip.Length;
        animator.Play(state.Name, blend: 0);
        animator.Set(state.Name, true);
        return copy;
    }
}

/*
 * Lays out a grid for each template whose name ends in " Look": a row for each clip, and in it
 * seven copies held at even steps through the clip. The pose is set by hand, with the animator
 * off. The copies are destroyed before the next species, which uses the same ground.
 */
using Corvane.Engine.Desktop;

namespace Corvane.Pictures;

/// <summary>Every species as it goes and attacks, in a strip of moments for each movement.</summary>
sealed class EnemySheet : Sheet
{
    const int Moments = 7;
    const float NormalGap = 7.5f;

    public override IEnumerable<Picture> Draw()
    {
        foreach (var template in App.Templates.All.Where(t => t.Name.EndsWith(" Look")))
        {
            // Cuts the five characters of " Look" from the name.
            if (!Next(template.Name[..^5])) continue;
            var clips = template.Get<Animator>()!.States.DistinctBy(state => state.Name).ToList();
            var shown = new List<SceneObject>();
            // A reach of 10 gives a gap of 13; below about 5.8 the normal gap holds.
            var gap = MathF.Max(NormalGap, template.Prototype.Get<Figure>()!.Reach.Radius * 1.3f);
            for (var row = 0; row < clips.Count; row++)
                for (var moment = 0; moment < Moments; moment++)
                {
                    var copy = template.Create(new Vector3(moment * gap, 0, -row * gap), Turn.Yaw(150));
                    shown.Add(copy);
                    // An animator at rest leaves the pose as the clip sets it.
                    copy.Get<Animator>()!.IsEnabled = false;
                    // Moment 0 shows the start, 3 the half and 6 the end of the clip.
                    clips[row].Clip.Show(copy.Get<Figure>()!, clips[row].Clip.Length * moment / (Moments - 1));
                }
            App.RunFrame(0);
            yield return FigureStage.Draw((Moments - 1) * gap, (clips.Count - 1) * gap,
                clips.Select((state, row) => (state.Name.ToString(), new Vector3(-gap * 0.4f, 0, -row * gap))), margin: 6);
            foreach (var copy in shown) copy.Destroy();
            App.RunFrame(0);
        }
    }
}

using Corvane.UI;

/// <summary>Points from the local hero to whoever has just hit it.</summary>
public sealed class HitDirections : UIPanel
{
    const int Most = 5;
    const float Radius = 230, Width = 240, SecondsShown = 0.9f;

    /// <summary>Degrees between two hits that count as from one side: they share a mark.</summary>
    const float Apart = 40;

    /// <summary>A blast under the hero's own feet has no direction.</summary>
    const float Nearest = 1;

    static readonly ViewPart Part = new(() => new HitDirections().Build(), ViewPart.OverPlay);

    readonly Element[] marks = new Element[Most];
    readonly float[] angles = new float[Most];
    int next;

    SceneObject Build()
    {
        var built = Screens.Display(this, Spot.All, default, default);
        for (var i = 0; i < Most; i++)
        {
            marks[i] = new Element { Spot = Spot.TopLeft with { Pivot = new(0.5f) }, Size = new(2 * Radius), Opacity = 0 };
            built.With(new SceneObject("hit", marks[i])
                .With(new SceneObject("sign", new ImageBox { Spot = Spot.Top, Image = Icons.HitFrom, Size = new(Width), Color = Style.Danger })));
        }
        return built;
    }

    protected override void OnStart()
    {
        base.OnStart();
        HeroUnit.E_TakeHealthDamage += Show;
    }

    protected override void OnDestroyed() => HeroUnit.E_TakeHealthDamage -= Show;

    void Show(HeroUnit hero, bool isLocal, float damage)
    {
        if (!isLocal || hero.LastHit?.origin is not { } origin) return;
        var middle = hero.centralBodyTransform.Position;
        var way = (origin - middle) with { Y = 0 };
        if (way.Length() < Nearest) return;
        // The camera looks down: only a near point of the way is surely in front of it.
        var (from, to) = (App.Cameras.Main.ToScreen(middle), App.Cameras.Main.ToScreen(middle + Vector3.Normalize(way)));
        var mark = Take(90 + MathF.Atan2(to.Y - from.Y, to.X - from.X) * 180 / MathF.PI);
        mark.StopTweens();
        mark.Place.StopTweens();
        mark.Position = Get<Element>()!.FromPixels(new Vector2(from.X, from.Y));
        mark.Place.LocalScale = new Vector3(1.15f);
        mark.Place.ScaleTo(1, 0.12f);
        mark.Opacity = 1;
        mark.FadeTo(0, SecondsShown).Ease(Ease.InQuad);
    }

    /// <summary>The mark that still shows this side, or else the oldest one.</summary>
    Element Take(float angle)
    {
        var found = 0;
        while (found < Most && (marks[found].Opacity == 0 || MathF.Abs(MathF.IEEERemainder(angle - angles[found], 360)) > Apart)) found++;
        if (found == Most) (found, next) = (next, (next + 1) % Most);
        angles[found] = angle;
        marks[found].Place.LocalRotation = Turn.Euler(0, 0, angle);
        return marks[found];
    }
}

namespace Corvane;

/// <summary>Makes the templates of what stands about in the world: how it looks, how it moves by itself, and how much room it takes.</summary>
static class Piece
{
    /// <summary>Higher than any shot flies.</summary>
    const float Height = 8;

    /// <summary>Something in nobody's way.</summary>
    public static Template Free(string name, Model look, Clip? motion = null, Func<Component>? extra = null) => Make(name, look, motion, extra, (_, _) => { });

    /// <summary>Something to walk around.</summary>
    public static Template Round(string name, float radius, Model look, Clip? motion = null, Func<Component>? extra = null,
        Action<SceneObject>? fill = null) => Make(name, look, motion, extra, (piece, height) =>
    {
        fill?.Invoke(piece);
        // Its round top ends where the piece does.
        piece.Add(new CapsuleCollider { Radius = radius, Height = height + radius, Centre = new(0, (height - radius) / 2, 0) });
        piece.Add(Obstacle.Round(radius));
    });

    /// <summary>Something to walk around that is broad; <paramref name="ahead"/> is how far its middle lies before its object.</summary>
    public static Template Square(string name, float width, float depth, Model look, Clip? motion = null, Func<Component>? extra = null, float ahead = 0,
        Action<SceneObject>? fill = null) => Make(name, look, motion, extra, (piece, height) =>
    {
        fill?.Invoke(piece);
        piece.Add(new BoxCollider { Size = new(width, height, depth), Centre = new(0, height / 2, ahead) });
        piece.Add(new Obstacle { Outline = Array.ConvertAll(Outlines.Rectangle(width, depth), corner => corner + new Vector2(0, ahead)) });
    });

    /// <summary>Something to walk through: two posts, with so much room between them.</summary>
    public static Template Gate(string name, float passage, float post, Model look, Clip? motion = null) => Make(name, look, motion, null, (gate, _) =>
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            gate.With(new SceneObject("Post", new BoxCollider { Size = new(post, Height, post), Centre = new(0, Height / 2, 0) },
                Obstacle.Rectangle(post, post)).At(new(side * (passage + post) / 2, 0, 0)));
    });

    /// <summary>Shots pass over what is low. What hangs its looks on itself later, such as a tree, is high.</summary>
    static float HeightOf(Model look) => look.Parts.Count + look.Models.Count == 0 ? Height : MathF.Min(Height, TopOf(look));

    static float TopOf(Model look) => look.Position.Y + look.Models.Select(TopOf)
        .Concat(look.Parts.Select(part => part.Mesh.Positions.Max(corner => Vector3.Transform(corner, part.Matrix).Y))).Max();

    static Template Make(string name, Model look, Clip? motion, Func<Component>? extra, Action<SceneObject, float> fill)
    {
        Model? merged = null;
        var height = 0f;
        return new Template(name, () =>
        {
            if (merged is null) (merged, height) = (look.Merge(), HeightOf(look));
            var piece = new SceneObject(name, new Figure(merged));
            if (motion is not null) piece.Add(new SceneryMotion(motion));
            if (extra is not null) piece.Add(extra());
            fill(piece, height);
            return piece;
        });
    }
}

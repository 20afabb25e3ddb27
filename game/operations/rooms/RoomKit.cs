using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>
/// What somebody has built into the rooms of operations, in the colours of a place. Pieces of the edge are <see cref="Width"/> wide and look into the room with
/// their back.
/// </summary>
sealed class RoomKit
{
    public const float Width = 8;

    /// <summary>Of the plates that lie on the ground.</summary>
    public const float DeckRadius = 11.5f;

    /// <summary>How far walls reach down, so that they stand in whatever is below.</summary>
    const float Foot = 3.4f;

    public static readonly RoomKit Space = new("Space", Paint.Lined("#4A4290"), Paint.Lined("#8B7FE0"), Paint.Frame, Paint.Faint(Paint.VioletLight));
    public static readonly RoomKit Ice = new("Ice", Paint.Lined("#C4D8EC"), Paint.Lined("#4F93C8"), Paint.Lined("#3A5C86"), Paint.Faint(Paint.CyanLight));
    public static readonly RoomKit Volcano = new("Volcano", Paint.Lined("#5A4A54"), Paint.Lined("#C2502E"), Paint.Lined("#2B2430"),
        Paint.Faint(Paint.OrangeLight));

    readonly string place;
    readonly Surface body, trim, frame, light;

    RoomKit(string place, Surface body, Surface trim, Surface frame, Surface light)
    {
        (this.place, this.body, this.trim, this.frame, this.light) = (place, body, trim, frame, light);
        Wall = Edge("Wall", 5.4f, new Model("Wall")
        {
            Box(Width + 0.5f, 4.4f + Foot, 1.7f, 0.1f, 0.94f).At(0, (4.4f - Foot) / 2, 0).In(body),
            Box(Width + 0.7f, 0.8f, 2.3f, 0.2f).At(0, 4.6f, 0).In(trim), Box(Width + 0.6f, 0.7f, 2.2f, 0.2f).At(0, 0.3f, 0).In(frame),
            Box(Width - 2.4f, 0.3f, 0.3f).At(0, 3.4f, -0.86f).In(light), Box(1.5f, 1.6f, 0.4f, 0.1f).At(-2.2f, 1.9f, -0.86f).In(frame),
            Box(1.5f, 1.6f, 0.4f, 0.1f).At(2.2f, 1.9f, -0.86f).In(frame),
        });
        Bulwark = Edge("Bulwark", 9, new Model("Bulwark")
        {
            Box(Width + 0.5f, 6 + Foot, 2.2f, 0.12f, 0.9f).At(0, (6 - Foot) / 2, 0).In(body), Box(Width + 0.6f, 0.7f, 2.5f, 0.2f).At(0, 0.3f, 0).In(frame),
            Box(3, 8.6f, 3, 0.16f, 0.76f).At(0, 4.2f, 0).In(trim), Box(0.5f, 5.4f, 0.3f).At(0, 4.2f, -1.46f).In(light),
            Box(2.8f, 0.8f, 2.8f, 0.2f).At(0, 8.7f, 0).In(frame), Sphere(0.8f, 10).At(0, 9.6f, 0).In(light),
        });
        Vent = Edge("Vent", 5.4f, new Model("Vent")
        {
            Box(Width + 0.5f, 2.6f + Foot, 1.7f, 0.1f, 0.94f).At(0, (2.6f - Foot) / 2, 0).In(body), Box(Width + 0.6f, 0.7f, 2.2f, 0.2f).At(0, 0.3f, 0)
                .In(frame),
            Cylinder(1.5f, 1.2f, sides: 12).At(-2.1f, 3, 0).Turned(90, 0, 0).In(trim), Cylinder(1, 1.4f, sides: 12).At(-2.1f, 3, 0).Turned(90, 0, 0).In(light),
            Cylinder(1.5f, 1.2f, sides: 12).At(2.1f, 3, 0).Turned(90, 0, 0).In(trim), Cylinder(1, 1.4f, sides: 12).At(2.1f, 3, 0).Turned(90, 0, 0).In(light),
        });
        Curb = Piece.Free($"{place} Curb", new Model("Curb")
        {
            Box(Width + 0.3f, 1 + Foot, 1.4f, 0.1f).At(0, (0.9f - Foot) / 2, 0).In(body), Box(Width - 1, 0.24f, 0.5f).At(0, 0.96f, 0).In(light),
            Box(1.1f, 1.7f, 1.7f, 0.2f).At(Width / 2, 0.5f, 0).In(trim),
        });
        Barricade = Piece.Square($"{place} Barricade", 6.4f, 1.8f, new Model("Barricade")
        {
            Box(6.4f, 2.3f, 1.3f, 0.16f, 0.9f).At(0, 1.2f, 0).In(body), Box(6.6f, 0.5f, 1.6f, 0.2f).At(0, 2.3f, 0).In(trim),
            Box(1, 2.9f, 1.8f, 0.16f).At(-2.9f, 1.4f, 0).In(frame), Box(1, 2.9f, 1.8f, 0.16f).At(2.9f, 1.4f, 0).In(frame),
            Box(3.6f, 0.24f, 1.5f).At(0, 1.4f, 0).In(light),
        });
        Beacon = Piece.Round($"{place} Beacon", 1.5f, new Model("Beacon")
        {
            Cylinder(1.7f, 0.8f, 0.86f, sides: 8).At(0, 0.4f, 0).In(frame), Cylinder(1, 5, 0.6f, 0.06f, 8).At(0, 3, 0).In(body),
            Ring(1.2f, 0.5f, 0.7f, 8).At(0, 2.4f, 0).In(trim), Ring(0.96f, 0.3f, 0.7f, 8).At(0, 4.2f, 0).In(light), Sphere(0.9f, 10).At(0, 6.1f, 0).In(light),
            Ring(1.5f, 0.3f, 0.8f, 12).At(0, 6.1f, 0).In(trim),
        });
        Engine = Piece.Square($"{place} Engine", 7.4f, 5, new Model("Engine")
        {
            Box(7.6f, 0.7f, 5.2f, 0.2f).At(0, 0.3f, 0).In(frame), Box(6.4f, 2.6f, 3.8f, 0.14f, 0.9f).At(0, 1.9f, 0).In(body),
            Cylinder(1.5f, 6.8f, sides: 12).At(0, 3.6f, 0).Turned(0, 0, 90).In(trim), Ring(1.66f, 0.8f, 0.8f, 12).At(-1.8f, 3.6f, 0).Turned(0, 0, 90)
                .In(frame), Ring(1.66f, 0.8f, 0.8f, 12).At(1.8f, 3.6f, 0).Turned(0, 0, 90).In(frame),
            Ring(1.62f, 0.5f, 0.8f, 12).At(0, 3.6f, 0).Turned(0, 0, 90).In(light), Box(4.4f, 0.3f, 0.3f).At(0, 1.8f, 1.9f).In(light),
            Box(4.4f, 0.3f, 0.3f).At(0, 1.8f, -1.9f).In(light),
        });
        Deck = Piece.Free($"{place} Deck", new Model("Deck")
        {
            Cylinder(11, 0.12f, soft: 0, sides: 6).At(0, 0.04f, 0).In(Flat(body)), Ring(11.2f, 0.16f, 0.94f, 6).At(0, 0.06f, 0).In(Flat(frame)),
            Ring(7, 0.18f, 0.95f, 6).At(0, 0.05f, 0).In(Glimmer(light)),
        });
        Arrival = Piece.Free($"{place} Arrival", new Model("Arrival")
        {
            Cylinder(5.4f, 0.16f, soft: 0, sides: 12).At(0, 0.06f, 0).In(Flat(frame)), Ring(5, 0.22f, 0.88f, 12).At(0, 0.08f, 0).In(Glimmer(light)),
            Ring(2.6f, 0.22f, 0.82f, 6).At(0, 0.08f, 0).In(Glimmer(light)),
        });
    }

    /// <summary>High pieces for the edges that lie behind the fight.</summary>
    public Template Wall { get; }

    public Template Bulwark { get; }
    public Template Vent { get; }

    /// <summary>A low one for the edges that lie before it.</summary>
    public Template Curb { get; }

    /// <summary>Cover, and landmarks to fight around.</summary>
    public Template Barricade { get; }

    public Template Beacon { get; }
    public Template Engine { get; }

    /// <summary>Lies on the ground, as does the place where the hero arrives.</summary>
    public Template Deck { get; }

    public Template Arrival { get; }

    /// <summary>
    /// Stands along the border of round ground: high where it lies behind the fight, low where it would hide it. Where a way leads on there is nothing.
    /// </summary>
    /// <param name="flatness">At which part of the radius the sides lie.</param>
    /// <param name="isOpen">Asked with the middle of a piece, and the way from there to its end.</param>
    public IEnumerable<SceneObject> Fence(Vector3 middle, float radius, float flatness, Func<Template> high, Func<Vector3, Vector3, bool> isOpen)
    {
        var pieces = Math.Max(3, (int)MathF.Round(MathF.Tau * radius / Width));
        for (var i = 0; i < pieces; i++)
        {
            var yaw = 360f * i / pieces;
            var outward = Turn.Direction(yaw);
            var at = middle + outward * (radius * flatness + 0.9f);
            if (!isOpen(at, Turn.Direction(yaw + 90) * (Width / 2))) yield return (outward.Z > 0.1f ? high() : Curb).Build().At(at, yaw);
        }
    }

    /// <summary>A piece that shots do not pass. It stands outside of the ground, so that nobody has to walk around it.</summary>
    Template Edge(string name, float height, Model look)
    {
        var free = Piece.Free($"{place} {name}", look);
        return new Template(free.Name, () =>
        {
            var piece = free.Build();
            piece.Add(new BoxCollider { Size = new(Width, height, 1.6f), Centre = new(0, height / 2, 0) });
            return piece;
        });
    }

    static Surface Flat(Surface surface) => surface with { OutlineWidth = 0, Rim = Color.Clear };

    /// <summary>Light in the ground: bright enough to see by, too faint to be taken for a danger.</summary>
    static Surface Glimmer(Surface light) => new(light.Glow.Times(0.5f)) { Glow = light.Glow.Times(0.3f), Rim = Color.Clear };
}

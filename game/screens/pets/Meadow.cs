using Corvane.UI;
using static Corvane.Engine.Shapes;

namespace Corvane;

/// <summary>
/// A piece of meadow in the sky, on which all pets live. The chosen one is in front; of those that nobody has yet one sees a shadow behind a bush.
/// </summary>
sealed class Meadow
{
    const float Radius = 11.5f;

    /// <summary>Each pet has a place of its own, in a half circle about the one in front.</summary>
    static readonly Vector3[] homes = [new(8.4f, 0, 0), new(-7.2f, 0, -1.4f), new(4.6f, 0, -5.4f), new(-4.6f, 0, -5.8f), new(0, 0, -7.6f)];

    static readonly Surface grass = Paint.Lined("#58C96A"), blade = new(Color.Hex("#8BE07A")), earth = Paint.Lined("#8A5A4A"),
        darkEarth = Paint.Lined("#6B4340"), water = new(Color.Hex("#5FD8F0")) { Rim = Color.White.WithAlpha(0.8f) };
    static readonly Surface[] petals = [new(Color.Hex("#FFD24A")), new(Color.Hex("#FF7FB4")), new(Color.Hex("#FFFFFF"))];

    static readonly Model island = new Model("Meadow")
    {
        Cylinder(Radius, 1.2f, 0.97f, 0.4f, 30).At(0, -0.6f, 0).In(grass), Cylinder(Radius * 0.78f, 2.4f, 1.24f, 0.1f, 18).At(0, -2.3f, 0).In(earth),
        Cylinder(Radius * 0.3f, 5, 2.4f, 0.1f, 12).At(0, -5.8f, 0).In(darkEarth),
        Enumerable.Range(0, 150)
            .Select(i => Cone(0.09f, 0.5f + 0.1f * (i % 4), 4).At(Scatter(i, 0.15f).X, 0.16f, Scatter(i, 0.15f).Z).Turned(i * 37 % 30 - 15, 0, i * 53 % 30 - 15)
            .In(blade)),
        Enumerable.Range(0, 46).Select(i => Sphere(0.17f, 6).At(Scatter(i * 3 + 1, 0.3f).X, 0.24f, Scatter(i * 3 + 1, 0.3f).Z).In(petals[i % petals.Length])),
        Cylinder(2.2f, 0.1f, sides: 18).At(-7.4f, 0.02f, 4).In(water),
        Enumerable.Range(0, 9).Select(i => Rock(i, 0.7f, 0.5f, 0.7f).At(-7.4f + 2.3f * MathF.Sin(i * 0.7f), 0.1f, 4 + 2.3f * MathF.Cos(i * 0.7f))
            .In(Paint.PaleStone)),
        Cylinder(0.5f, 5.4f, 0.7f, sides: 8).At(9, 2.6f, -6).In(Paint.Wood), Rock(4, 3.6f, 2.8f, 3.4f).At(9.4f, 6.6f, -6).In(Paint.Leaf),
        Rock(9, 2.4f, 2, 2.4f).At(7.8f, 5.9f, -5.4f).In(Paint.YoungLeaf),
    }.Merge();

    static readonly Model bush = new Model("Bush")
        { Rock(3, 3, 2.2f, 1.8f).At(0, 0.8f, 0).In(Paint.Leaf), Rock(7, 2, 1.8f, 1.5f).At(1.5f, 0.6f, 0.2f).In(Paint.YoungLeaf),
        Rock(5, 2, 1.6f, 1.5f).At(-1.5f, 0.5f, 0.3f).In(Paint.Leaf) }.Merge();
    static readonly Model cloud = new Model("Cloud")
        { Enumerable.Range(0, 5)
        .Select(i => Rock(i + 2, 4 - MathF.Abs(i - 2), 2.2f - 0.5f * MathF.Abs(i - 2), 2).At(i * 2 - 4, 0, 0)
        .In(new(Color.Hex("#FFFFFF")) { Glow = Color.Hex("#C9DBFF").Times(0.25f) })) }.Merge();

    readonly SceneObject view;
    readonly List<PetOnMeadow> pets = [];

    public Meadow()
    {
        var stage = new ModelBox { Spot = Spot.All };
        view = new SceneObject("meadow", stage, new RoomCamera(stage.View, 13, (new(-7.4f, 2.2f, 0), 48), (new(-5.6f, 2.2f, 0), 60)));
    }

    public SceneObject Build()
    {
        view.With(new SceneObject("island", new Figure(island)), Cloud(14, 9, -16, 1), Cloud(-16, 11, -20, 1.3f), Cloud(2, -7, 4, 0.8f));
        return new SceneObject("sky", new Panel { Spot = Spot.All, Color = Color.Hex("#4FA9F0"), LowerColor = Color.Hex("#F9C9DE"), TakesTouch = false })
            .With(view);
    }

    /// <summary>Where the next pet lives.</summary>
    public PetOnMeadow AddPet()
    {
        var pet = new PetOnMeadow(homes[pets.Count % homes.Length], new SceneObject("bush", new Figure(bush)));
        pets.Add(pet);
        view.With(new SceneObject("pet", pet));
        view.With(pet.Bush);
        return pet;
    }

    /// <summary>Calls one to the front, and sends home who was there.</summary>
    public void Call(int index)
    {
        for (var i = 0; i < pets.Count; i++) pets[i].IsChosen = i == index;
    }

    static SceneObject Cloud(float x, float y, float z, float size)
    {
        var made = new SceneObject("cloud", new Figure(cloud) { CastsShadow = false }).At(new(x, y, z));
        made.Place.LocalScale = new(size);
        made.Place.LocalMoveTo(new(x + 3, y, z), 14 + z / 4).Ease(Ease.InOutSine).BackAndForth().RealTime();
        return made;
    }

    /// <summary>As evenly as the seeds of a sunflower, and with some room at the edge.</summary>
    static Vector3 Scatter(int number, float edge) => Turn.Direction(number * 137.5f) * ((Radius - edge * 4) * MathF.Sqrt((number % 150 + 0.5f) / 150));
}

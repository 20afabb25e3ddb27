using System.Runtime.InteropServices;

namespace Corvane.Engine;

/// <summary>
/// A model in the world, with a pose and a look of its own. What it wears is exchanged slot by slot while it lives:
/// a worn model's joints join those of the same name, and bring along the ones that the figure lacks.
/// </summary>
public sealed class Figure : Visual
{
    /// <summary>How far a moving limb reaches beyond the figure at rest.</summary>
    const float Stride = 1.3f;

    readonly List<(Handle Name, Model Model, Handle On, bool IsShown)> slots = [];
    readonly List<(int Joint, Matrix4x4 Matrix, Mesh Mesh, Surface Own)> parts = [];
    readonly List<(Surface From, Surface To)> replaced = [];
    readonly List<(Handle Joint, SceneObject Holder)> holders = [];
    Rig rig = null!;
    Matrix4x4[] matrices = [];
    Quaternion[] rotations = [];
    Surface[] surfaces = [];
    Vector3 middle;
    float radius;
    bool isLookStale = true;

    public Figure(Model model)
    {
        Model = model;
        Assemble();
    }

    /// <summary>What it was made from, without what it wears.</summary>
    public Model Model { get; }

    /// <summary>
    /// The joints as they are now. An <see cref="Animator"/> sets them anew each frame; call <see cref="Settle"/> after changing them by hand.
    /// </summary>
    public Pose Pose { get; private set; } = null!;

    /// <summary>Multiplies every colour.</summary>
    public Color Tint { get; set { field = value; isLookStale = true; } } = Color.White;

    /// <summary>Covers the figure with light of this colour, as strong as the colour is opaque: for hits.</summary>
    public Color Flash { get; set { field = value; isLookStale = true; } } = Color.Clear;

    public float Opacity { get; set { field = value; isLookStale = true; } } = 1;

    /// <summary>Takes the place of every part's own outline colour.</summary>
    public Color? Outline { get; set { field = value; isLookStale = true; } }

    /// <summary>Multiplies the width of the outlines.</summary>
    public float OutlineScale { get; set { field = value; isLookStale = true; } } = 1;

    /// <summary>Takes the place of every part's own rim light.</summary>
    public Color? Rim { get; set { field = value; isLookStale = true; } }

    /// <summary>One surface for everything, such as that of a thing nobody has identified yet.</summary>
    public Surface? Cover { get; set { field = value; isLookStale = true; } }

    public bool CastsShadow { get; set; } = true;

    /// <summary>The colour in which the figure shows through whatever covers it. Only one figure in a picture can.</summary>
    public Color? Silhouette { get; set; }

    public override (Vector3 Centre, float Radius) Reach
    {
        get
        {
            var scale = Vector3.Abs(Place.Scale);
            return (Place.ToWorld(middle), radius * Stride * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z)));
        }
    }

    /// <summary>Puts a model into a slot in place of what was there, on the joint named; without a model the slot is empty.</summary>
    public void Wear(Handle slot, Model? worn, Handle on = default)
    {
        var at = slots.FindIndex(s => s.Name == slot);
        if (worn is null)
        {
            if (at < 0) return;
            slots.RemoveAt(at);
        }
        else if (at < 0) slots.Add((slot, worn, on, true));
        else slots[at] = (slot, worn, on, slots[at].IsShown);
        Assemble();
    }

    public Model? Worn(Handle slot) => slots.Find(s => s.Name == slot).Model;

    /// <summary>Hides what a slot holds, or shows it again. Its joints stay.</summary>
    public void Show(Handle slot, bool isShown)
    {
        var at = slots.FindIndex(s => s.Name == slot);
        if (at < 0 || slots[at].IsShown == isShown) return;
        slots[at] = slots[at] with { IsShown = isShown };
        Assemble();
    }

    /// <summary>Shows one surface in place of another, wherever it occurs on this figure.</summary>
    public void Replace(Surface from, Surface to)
    {
        replaced.RemoveAll(r => r.From == from);
        if (from != to) replaced.Add((from, to));
        isLookStale = true;
    }

    public bool Has(Handle joint) => rig.Find(joint) >= 0;

    /// <summary>Where a joint is in the world.</summary>
    public Vector3 PositionOf(Handle joint) => Place.ToWorld(matrices[Index(joint)].Translation);

    public Quaternion RotationOf(Handle joint) => Quaternion.Normalize(Place.Rotation * rotations[Index(joint)]);

    /// <summary>Turns a joint so that it has this rotation in the world, whatever the joints above do.</summary>
    public void SetRotation(Handle joint, Quaternion rotation)
    {
        var at = Index(joint);
        var above = rig.Parent(at) is >= 0 and var parent ? rotations[parent] : Quaternion.Identity;
        Pose.Turn(joint, Quaternion.Normalize(Quaternion.Inverse(Place.Rotation * above * rig.Rotation(at)) * rotation));
        Settle();
    }

    /// <summary>An object that goes with a joint; what is put below it is held there. It bears the joint's name.</summary>
    public SceneObject Holder(Handle joint)
    {
        foreach (var (name, known) in holders)
            if (name == joint && !known.IsGone) return known;
        Index(joint);
        var holder = new SceneObject(joint.ToString()) { Layer = Object.Layer };
        holders.Add((joint, holder));
        MoveHolders();
        holder.SetParent(Object, keepWorldPlace: false);
        return holder;
    }

    /// <summary>Brings the joints and all that is held on them to where the pose wants them.</summary>
    public void Settle()
    {
        var joints = Pose.Joints;
        for (var i = 0; i < joints.Length; i++)
        {
            ref var joint = ref joints[i];
            var rotation = Quaternion.Normalize(rig.Rotation(i) * joint.Turn);
            var matrix = Matrix4x4.CreateFromQuaternion(rotation);
            if (joint.Scale != Vector3.One) matrix = Matrix4x4.CreateScale(joint.Scale) * matrix;
            matrix.Translation = rig.Position(i) + joint.Shift;
            var parent = rig.Parent(i);
            matrices[i] = parent < 0 ? matrix : matrix * matrices[parent];
            rotations[i] = parent < 0 ? rotation : rotations[parent] * rotation;
        }
        if (holders.Count > 0) MoveHolders();
    }

    public override void Draw(DrawList list)
    {
        if (isLookStale) RefreshLook();
        var place = Place.Matrix;
        var all = CollectionsMarshal.AsSpan(parts);
        var world = Matrix4x4.Identity;
        var joint = -1;
        list.ShownThrough ??= Silhouette;
        for (var i = 0; i < all.Length; i++)
        {
            ref var part = ref all[i];
            if (part.Joint != joint)
            {
                joint = part.Joint;
                world = matrices[joint] * place;
            }
            list.Add(part.Mesh, part.Matrix * world, surfaces[i], CastsShadow, Silhouette is not null);
        }
    }

    int Index(Handle joint) =>
        rig.Find(joint) is >= 0 and var at ? at : throw new ArgumentException($"{Model.Name} has no joint \"{joint}\"");

    void Assemble()
    {
        var (oldRig, oldPose) = (rig, Pose);
        rig = new Rig();
        parts.Clear();
        Join(Model, -1, isShown: true);
        foreach (var (_, worn, on, isShown) in slots) Join(worn, on == default ? 0 : Index(on), isShown);

        Pose = new Pose(rig);
        for (var i = 0; oldPose is not null && i < oldRig.Count; i++)
            if (rig.Find(oldRig.NumberOf(i)) is >= 0 and var at) Pose.Joints[at] = oldPose.Joints[i];
        matrices = new Matrix4x4[rig.Count];
        rotations = new Quaternion[rig.Count];
        surfaces = new Surface[parts.Count];
        isLookStale = true;
        Settle();
        Measure();
    }

    void Join(Model piece, int parent, bool isShown)
    {
        var joint = rig.Find(piece.Name);
        if (joint < 0) joint = rig.Add(piece, parent);
        if (isShown)
            foreach (var part in piece.Parts) parts.Add((joint, part.Matrix, part.Mesh, part.Surface));
        foreach (var below in piece.Models) Join(below, joint, isShown);
    }

    void Measure()
    {
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var (joint, matrix, mesh, _) in parts)
        {
            var centre = (matrix * matrices[joint]).Translation;
            var size = new Vector3(mesh.Radius * MathF.Max(matrix.GetRow(0).Length(), MathF.Max(matrix.GetRow(1).Length(), matrix.GetRow(2).Length())));
            low = Vector3.Min(low, centre - size);
            high = Vector3.Max(high, centre + size);
        }
        (middle, radius) = parts.Count == 0 ? default : ((low + high) / 2, Vector3.Distance(low, high) / 2);
    }

    void MoveHolders()
    {
        holders.RemoveAll(static h => h.Holder.IsGone);
        foreach (var (joint, holder) in holders)
        {
            if (rig.Find(joint) is not (>= 0 and var at)) continue;
            holder.Place.LocalPosition = matrices[at].Translation;
            holder.Place.LocalRotation = Quaternion.Normalize(rotations[at]);
        }
    }

    void RefreshLook()
    {
        isLookStale = false;
        for (var i = 0; i < surfaces.Length; i++)
        {
            var surface = Cover ?? parts[i].Own;
            foreach (var (from, to) in replaced)
                if (surface == from) { surface = to; break; }
            var color = surface.Color;
            surfaces[i] = surface with
            {
                Color = new Color(color.ToVector() * Tint.ToVector() * new Vector4(1, 1, 1, Opacity)),
                Glow = Color.Lerp(surface.Glow, Flash.WithAlpha(1), Flash.A),
                Rim = Rim ?? surface.Rim,
                Outline = Outline ?? surface.Outline,
                OutlineWidth = surface.OutlineWidth * OutlineScale,
            };
        }
    }
}

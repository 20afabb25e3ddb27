/// <summary>Lets the model on its object go with the joints of another figure, as gear does: for what is made apart from whoever wears it.</summary>
public sealed class MapBones : Component
{
    public required Figure target;

    /// <summary>Joints of the same name become one. Those that the other figure lacks come along.</summary>
    public void MapBonesCall()
    {
        var own = Get<Figure>()!;
        target.Wear(Object.Name, own.Model);
        own.IsHidden = true;
    }
}

/// <summary>A definition that is looked up by an id.</summary>
public interface ILookupable
{
    string LookupId { get; }
}

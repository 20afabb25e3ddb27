/// <summary>Several things that are sold or won together.</summary>
public sealed class ServerBundleData : ServerObject
{
    /// <summary>The class in the server's catalogue, where it is not that of a bundle.</summary>
    public string itemClass = "";
}

/// <summary>Something that the stores sell: mostly several things together.</summary>
public sealed class ServerBundleData : ServerObject;

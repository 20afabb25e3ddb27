/// <summary>The plain tile of one thing.</summary>
public sealed class SingleItemModule : StoreModule
{
    public static readonly Template Template = new("Store Item", () => new SingleItemModule().BuildTile());
}

namespace Corvane;

/// <summary>Who awaits the player at the end of each operation, in its own world, as the operation's definition names it.</summary>
static class OperationPictures
{
    public static readonly Image Metalon = Diorama.Of(MetalonLook.Steel, Outskirts.Starfall);
    public static readonly Image MindReader = Diorama.Of(MindReaderLook.Template, Outskirts.Starfall);
    public static readonly Image Roach = Diorama.Of(RoachLook.Template, Outskirts.Frostreach);
    public static readonly Image Golem = Diorama.Of(GolemLook.Template, Outskirts.Cinder);
    public static readonly Image Elemental = Diorama.Of(ElementalLook.Template, Outskirts.Starfall);
    public static readonly Image Tentacle = Diorama.Of(TentacleLook.Template, Outskirts.Frostreach);
    public static readonly Image Dragon = Diorama.Of(DragonLook.Template, Outskirts.Cinder);
    public static readonly Image Endless = new Icon().Ring(6.8f, 12, 4.4f, 2.2f).Ring(17.2f, 12, 4.4f, 2.2f);
}

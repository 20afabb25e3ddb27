namespace Corvane;

/// <summary>Who awaits the player at the end of each operation, as its definition names it.</summary>
static class OperationPictures
{
    public static readonly Image Metalon = Of(MetalonLook.Steel);
    public static readonly Image MindReader = Of(MindReaderLook.Template);
    public static readonly Image Roach = Of(RoachLook.Template);
    public static readonly Image Golem = Of(GolemLook.Template);
    public static readonly Image Elemental = Of(ElementalLook.Template);
    public static readonly Image Tentacle = Of(TentacleLook.Template);
    public static readonly Image Dragon = Of(DragonLook.Template);
    public static readonly Image Endless = new Icon().Ring(6.8f, 12, 4.4f, 2.2f).Ring(17.2f, 12, 4.4f, 2.2f);

    static ModelImage Of(Template look) => ModelImage.Of(look, yaw: 155, pitch: 10);
}

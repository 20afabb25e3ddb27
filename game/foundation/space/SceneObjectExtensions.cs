/// <summary>Changes to all that is seen of an object.</summary>
public static class SceneObjectExtensions
{
    public static void DisableMeshRendererCastShadows(this SceneObject scene) => scene.GetBelow<Figure>()?.CastsShadow = false;
}

/// <summary>Changes to all that is seen of an object.</summary>
public static class SceneObjectExtensions
{
    /// <summary>Puts the object and all that is active below it on a layer.</summary>
    public static void SetChildLayers(this SceneObject scene, string layerName) => scene.SetLayerBelow(App.Layers.Number(layerName));

    public static void DisableMeshRendererCastShadows(this SceneObject scene) => scene.GetBelow<Figure>()?.CastsShadow = false;
}
